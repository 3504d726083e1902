/** The game's pictures, ready to be drawn. One that never came takes up its room and shows nothing. */
import { ImageSource, Texture } from 'pixi.js';
import { unpictured } from '../game/library/pictures';
import type { Pictures } from '../stage';
import { type OutlineData, readOutlines } from '../stage/outline';

/** Nominal size, pixels for each of its own, and file of every picture, by id. */
export type PictureList = Record<string, { w: number; h: number; density: number; file: string }>;

/** Where each picture lies in the files that hold many of them: its first byte, and the one after its last. */
export type PackList = Record<string, Record<string, readonly [start: number, end: number]>>;

/** Keeps a picture where it can be drawn from at once. Tells whether it has a copy of its own. */
export type Keeper = (picture: ImageSource) => boolean;

export class LoadedPictures implements Pictures {
  private readonly textures = new Map<string, Texture>();
  private readonly files = new Map<ImageSource, Blob>();
  private readonly outlines;

  constructor(
    private readonly list: PictureList,
    outlines: OutlineData,
    private readonly keep: Keeper,
  ) {
    this.outlines = readOutlines(outlines);
  }

  /** Takes all pictures out of a file that holds many. */
  async unpack(pack: Blob, places: PackList[string]): Promise<void> {
    await Promise.all(
      Object.entries(places).map(async ([id, [start, end]]) => {
        try {
          await this.add(id, pack.slice(start, end));
        } catch {
          console.warn(`The picture ${id} is broken. The game goes on without it.`);
        }
      }),
    );
  }

  private async add(id: string, file: Blob): Promise<void> {
    const source = new ImageSource({
      resource: await createImageBitmap(file),
      resolution: this.list[id].density,
      alphaMode: 'premultiply-alpha-on-upload',
    });
    // Once there, always there: play must not wait for a picture that was long out of sight.
    source.autoGarbageCollect = false;
    this.files.set(source, file);
    this.store(source);
    this.textures.set(id, new Texture({ source }));
  }

  /** Brings back what the keeper has lost. */
  async restore(): Promise<void> {
    for (const [source, file] of this.files) {
      source.resource = await createImageBitmap(file);
      this.store(source);
    }
  }

  size(id: string): readonly [width: number, height: number] | undefined {
    const picture = this.list[id];
    return picture ? [picture.w, picture.h] : (unpictured as Record<string, readonly [number, number]>)[id];
  }

  texture(id: string): Texture | undefined {
    return this.textures.get(id);
  }

  covers(id: string, x: number, y: number): boolean {
    return this.outlines.covers(id, x, y);
  }

  // Decoded, the pictures fill more than 100 MB: a cheap phone has no room for two copies.
  private store(source: ImageSource): void {
    if (this.keep(source)) (source.resource as ImageBitmap).close();
  }
}
