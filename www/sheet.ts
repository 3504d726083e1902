/** A sheet of pictures. Its file stays once it has come; its pixels are in the memory only while it is wanted. */
import { ImageSource } from 'pixi.js';
import type { File, Files } from './files';

/** Takes a sheet to where it is drawn from. Tells whether that is a copy. */
export type Keeper = (sheet: ImageSource) => boolean;

/** The sheets on which the pictures lie, in the order in which the game comes to need them. */
export interface Atlas {
  sheets: readonly Sheet[];
}

export interface Sheet extends File {
  /** The screens and scenes that need it, in the order in which a game comes to them. */
  scenes: readonly string[];
  width: number;
  height: number;
  /** Where each picture lies on it. One may have more pixels here than it has units on the stage. */
  pictures: Readonly<Record<string, readonly [x: number, y: number, width: number, height: number]>>;
}

export class LoadedSheet {
  readonly source: ImageSource;
  /** Whether it can be drawn from. */
  isHere = false;
  private isWanted = false;
  private coming: Promise<void> | undefined;

  constructor(
    readonly sheet: Sheet,
    private readonly files: Files,
    private readonly keep: Keeper,
  ) {
    const { width, height } = sheet;
    // The chip keeps smaller copies: Zuli's lashes and the rims of her eyes would else be jagged, and flicker as she moves.
    this.source = new ImageSource({
      width,
      height,
      alphaMode: 'premultiply-alpha-on-upload',
      autoGenerateMipmaps: true,
    });
    // What is wanted stays, also while it is out of sight for long.
    this.source.autoGarbageCollect = false;
    this.empty();
  }

  bring(): Promise<void> {
    this.isWanted = true;
    this.coming ??= this.load().catch((error) => {
      this.coming = undefined;
      throw error;
    });
    return this.coming;
  }

  letGo(): void {
    this.isWanted = false;
    if (this.isHere) this.empty();
  }

  /** Brings back what the keeper has lost. */
  async restore(): Promise<void> {
    if (this.isHere) await this.load();
  }

  private async load(): Promise<void> {
    const picture = await this.files.read(this.sheet.file, (file) => createImageBitmap(file));
    const { source } = this;
    source.unload();
    source.resource = picture;
    source.uploadMethodId = 'image';
    this.isHere = true;
    // Decoded, the sheets of a level fill more than 60 MB: a cheap phone has no room for two copies.
    if (this.keep(source)) picture.close();
    if (!this.isWanted) this.empty();
  }

  /** Whoever draws from it now sees nothing. */
  private empty(): void {
    const { source } = this;
    source.unload();
    source.uploadMethodId = 'unknown';
    (source.resource as ImageBitmap | undefined)?.close();
    this.isHere = false;
    this.coming = undefined;
  }
}
