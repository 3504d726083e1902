/** Brings the game's pictures and sounds to the page. */
import type { SoundId } from '../audio/sound-ids';
import type { SoundEntry } from '../audio/studio/master';
import type { OutlineData } from '../stage/outline';
import { fetchFile } from './files';
import type { LoadingScreen } from './loading';
import { type Atlas, type Keeper, LoadedPictures } from './pictures';

export type SoundList = Partial<Record<SoundId, SoundEntry>>;

export interface Assets {
  pictures: LoadedPictures;
  sounds: SoundList;
  /** The sounds as they came, by file. */
  soundFiles: Map<string, ArrayBuffer>;
}

/** Without a sound the game starts all the same. Every step needs pictures: it waits for them. */
export async function loadAssets(loading: LoadingScreen, keep: Keeper): Promise<Assets> {
  const [atlas, outlines, sounds] = await loading.insist(() =>
    Promise.all([fetchList<Atlas>('atlas'), fetchList<OutlineData>('outlines'), fetchList<SoundList>('sounds')]),
  );
  const pictures = new LoadedPictures(outlines, keep);
  const soundFiles = new Map<string, ArrayBuffer>();

  const sheets = new Map(
    atlas.sheets.map((sheet) => [
      sheet.file,
      () => fetchFile(sheet.file, async (answer) => pictures.add(sheet, await answer.blob())),
    ]),
  );
  const tracks = new Map(
    Object.values(sounds).map(({ file }) => [
      `sounds/${file}`,
      () => fetchFile(`sounds/${file}`, async (answer) => void soundFiles.set(file, await answer.arrayBuffer())),
    ]),
  );

  const total = sheets.size + tracks.size;
  const load = (wanted: Map<string, () => Promise<void>>) =>
    [...wanted].map(async ([file, fetched]) => {
      try {
        await fetched();
        wanted.delete(file);
      } catch {
        // It stays on the list.
      }
      loading.show(1 - (sheets.size + tracks.size) / total);
    });
  await loading.insist(async () => {
    await Promise.all([...load(sheets), ...load(tracks)]);
    if (sheets.size) throw new Error(`These pictures did not arrive: ${[...sheets.keys()].join(', ')}`);
  });
  for (const file of tracks.keys()) console.warn(`${file} did not arrive. The game goes on without it.`);
  return { pictures, sounds, soundFiles };
}

/** Lists change with every build, so an old copy never serves. */
const fetchList = <T>(name: string): Promise<T> => fetchFile(`${name}.json`, (answer) => answer.json(), 'no-cache');
