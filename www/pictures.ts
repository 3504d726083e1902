/** The game's pictures, ready to be drawn. One that is not there takes up its room and shows nothing. */
import { ImageSource, Rectangle, Texture } from 'pixi.js';
import { pictures, unpictured } from '../game/craft/pictures';
import type { Pictures } from '../stage';
import { type OutlineData, readOutlines } from '../stage/outline';

/** The sheets on which the pictures lie. */
export interface Atlas {
  sheets: readonly Sheet[];
}

export interface Sheet {
  file: string;
  /** Pixels of the sheet for each of a picture's own. */
  density: number;
  /** Where each picture begins on the sheet, and its nominal size. */
  pictures: Readonly<Record<string, readonly [x: number, y: number, width: number, height: number]>>;
}

/** Takes a sheet to where it is drawn from. Tells whether that is a copy. */
export type Keeper = (sheet: ImageSource) => boolean;

const sizes: Readonly<Record<string, readonly [width: number, height: number]>> = { ...pictures, ...unpictured };

export class LoadedPictures implements Pictures {
  private readonly textures = new Map<string, Texture>();
  private readonly files = new Map<ImageSource, Blob>();
  private readonly outlines;

  constructor(
    outlines: OutlineData,
    private readonly keep: Keeper,
  ) {
    this.outlines = readOutlines(outlines);
  }

  /** Throws if the file is no picture. */
  async add({ density, pictures }: Sheet, file: Blob): Promise<void> {
    const source = new ImageSource({
      resource: await createImageBitmap(file),
      resolution: density,
      alphaMode: 'premultiply-alpha-on-upload',
    });
    // Once there, always there: play must not wait for a sheet that was long out of sight.
    source.autoGarbageCollect = false;
    this.files.set(source, file);
    this.store(source);
    for (const [id, [x, y, width, height]] of Object.entries(pictures)) {
      const frame = new Rectangle(x / density, y / density, width, height);
      this.textures.set(id, new Texture({ source, frame }));
    }
  }

  /** Brings back what the keeper has lost. */
  async restore(): Promise<void> {
    await Promise.all(
      [...this.files].map(async ([source, file]) => {
        source.resource = await createImageBitmap(file);
        this.store(source);
      }),
    );
  }

  size(id: string): readonly [width: number, height: number] | undefined {
    return Object.hasOwn(sizes, id) ? sizes[id] : undefined;
  }

  texture(id: string): Texture | undefined {
    return this.textures.get(id);
  }

  covers(id: string, x: number, y: number): boolean {
    return this.outlines.covers(id, x, y);
  }

  // The sheets fill more than 100 MB when they are decoded: a cheap phone has no room for two copies.
  private store(source: ImageSource): void {
    if (this.keep(source)) (source.resource as ImageBitmap).close();
  }
}
