/** Between two scenes the game stands still until the pictures of the new one are there. */
import type { Game } from '../game/game';
import type { Files } from './files';
import type { LoadingScreen } from './loading';
import type { LoadedPictures } from './pictures';

export class Curtain {
  private scene = '';
  /** Its pictures come early. */
  private next: string | undefined;
  private isUp = false;

  constructor(
    private readonly game: Game,
    private readonly sceneAhead: () => string | undefined,
    private readonly pictures: LoadedPictures,
    private readonly files: Files,
    private readonly loading: LoadingScreen,
  ) {}

  /**
   * Keeps up with the game: has the pictures of a new scene brought, and early those of the next one. Tells whether the
   * scene can be played and drawn. Until then the last one stays in sight, and after a moment Zuli waves.
   */
  follow(): boolean {
    const { currentScreen } = this.game;
    if (currentScreen && currentScreen.symbolName !== this.scene) void this.openFor(currentScreen.symbolName);
    else if (this.isUp && this.sceneAhead() !== this.next) void this.bring();
    return this.isUp;
  }

  /** Resolves when the scene's pictures are ready. */
  async openFor(scene: string): Promise<void> {
    this.scene = scene;
    const needed = this.pictures.filesOf(scene);
    for (const { file } of needed) this.files.hurry(file);
    this.isUp = this.pictures.areHere(scene);
    if (this.isUp) return void this.bring();
    await this.loading.wait(
      () => this.bring(),
      () => this.files.share(needed),
    );
    if (scene === this.scene) this.isUp = true;
  }

  private bring(): Promise<void> {
    this.next = this.sceneAhead();
    return this.pictures.hold(this.scene, this.next);
  }
}
