/** The game's pictures, ready to be drawn. One that is not there takes up its room and shows nothing. */
import { Rectangle, Texture } from 'pixi.js';
import { sizes } from '../game/craft/pictures';
import type { Pictures } from '../stage';
import { type DrawnCells, readDrawnCells } from '../stage/drawn-cells';
import type { File, Files } from './files';
import { type Keeper, LoadedSheet, type Sheet } from './sheet';

export class LoadedPictures implements Pictures {
  private readonly sheets: readonly LoadedSheet[];
  private readonly textures = new Map<string, Texture>();
  readonly covers: Pictures['covers'];
  /** What may be needed next. */
  private next: readonly LoadedSheet[] = [];

  constructor(sheets: readonly Sheet[], drawnCells: DrawnCells, files: Files, keep: Keeper) {
    this.covers = readDrawnCells(drawnCells);
    this.sheets = sheets.map((sheet) => new LoadedSheet(sheet, files, keep));
    for (const { sheet, source } of this.sheets) {
      for (const [id, place] of Object.entries(sheet.pictures)) {
        const [frame, orig] = [new Rectangle(...place), new Rectangle(0, 0, ...sizes[id])];
        this.textures.set(id, new Texture({ source, frame, orig }));
      }
    }
  }

  /** Makes the pictures of a scene ready to be drawn, and after them those of the next. All others leave the memory. */
  async hold(scene: string, next = ''): Promise<void> {
    const wanted = this.of(scene);
    this.next = this.of(next);
    for (const sheet of this.sheets) if (!wanted.includes(sheet) && !this.next.includes(sheet)) sheet.letGo();
    await Promise.all(wanted.map((sheet) => sheet.bring()));
    // Whoever needs them will see whether they came.
    for (const sheet of this.next) sheet.bring().catch(() => {});
  }

  /** Whether the scene can be drawn. */
  areHere(scene: string): boolean {
    return this.of(scene).every(({ isHere }) => isHere);
  }

  filesOf(scene: string): File[] {
    return this.of(scene).map(({ sheet }) => sheet);
  }

  /** Brings back what the keeper has lost. */
  async restore(): Promise<void> {
    await Promise.all(this.sheets.map((sheet) => sheet.restore()));
  }

  size(id: string): readonly [width: number, height: number] | undefined {
    return Object.hasOwn(sizes, id) ? sizes[id] : undefined;
  }

  /** All of them, by name. */
  get all(): Record<string, Texture> {
    return Object.fromEntries(this.textures);
  }

  texture(id: string): Texture | undefined {
    return this.textures.get(id);
  }

  /** On the development server any scene may come to show any picture at any moment. */
  private of(scene: string): LoadedSheet[] {
    return this.sheets.filter(({ sheet }) => import.meta.hot || sheet.scenes.includes(scene));
  }
}
