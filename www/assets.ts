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

/** Files that are fetched side by side. With more, a slow network would have none of them ready for minutes. */
const atOnce = 6;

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
  const fetchAll = async () => {
    const waiting = [...sheets, ...tracks];
    const fetchOneByOne = async () => {
      for (let next = waiting.shift(); next; next = waiting.shift()) {
        const [file, fetched] = next;
        try {
          await fetched();
          sheets.delete(file);
          tracks.delete(file);
        } catch {
          // It stays on its list.
        }
        loading.show(1 - (sheets.size + tracks.size) / total);
      }
    };
    await Promise.all(Array.from({ length: atOnce }, fetchOneByOne));
  };
  await loading.insist(async () => {
    await fetchAll();
    if (sheets.size) throw new Error(`These pictures did not arrive: ${[...sheets.keys()].join(', ')}`);
  });
  for (const file of tracks.keys()) console.warn(`${file} did not arrive. The game goes on without it.`);
  return { pictures, sounds, soundFiles };
}

/** Lists change with every build, so an old copy never serves. */
const fetchList = <T>(name: string): Promise<T> => fetchFile(`${name}.json`, (answer) => answer.json(), 'no-cache');
