/**
 * Runs before all else: the title's pictures are on their way while the rest of the script is worked out, and right after
 * them its tune and click. The script waits for the page's styles, since without them the stage has no place.
 */
import { after } from '../platform/after';
import { sheets, sounds } from './assets';
import { Files } from './files';

export const files = new Files();

for (const { file, scenes } of sheets) {
  if (scenes[0] !== 'Welcome') continue;
  files.hurry(file);
  void files.get(file);
}
for (const sound of [sounds.welcomeSound, sounds.clickSound]) if (sound) void files.get(sound.file);

const hasStyles = () => getComputedStyle(document.documentElement).getPropertyValue('--sky');
while (!hasStyles()) await after(100);

// Without styles, the page's own way out may be the only one. Over a later loading screen, a tap on it would cost a child
// all that she has played.
document.getElementById('again')?.remove();
