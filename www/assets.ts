/** Brings the game's pictures and sounds to the page. */
import type { SoundId } from '../audio/sound-ids';
import type { SoundEntry } from '../audio/studio/master';
import type { OutlineData } from '../stage/outline';
import { doAll, fetchFile } from './files';
import type { LoadingScreen } from './loading';
import { type Keeper, LoadedPictures, type PackList, type PictureList } from './pictures';

export type SoundList = Partial<Record<SoundId, SoundEntry>>;

export interface Assets {
  pictures: LoadedPictures;
  sounds: SoundList;
  /** The sounds as they came, by file. */
  soundFiles: Map<string, ArrayBuffer>;
}

/** The game starts without a sound that never came, or a picture that is broken, but not without its pictures. */
export async function loadAssets(loading: LoadingScreen, keep: Keeper): Promise<Assets> {
  const [packs, pictureList, outlines, sounds] = await loading.insist(() =>
    Promise.all([
      fetchList<PackList>('packs'),
      fetchList<PictureList>('pictures'),
      fetchList<OutlineData>('outlines'),
      fetchList<SoundList>('sounds'),
    ]),
  );
  const pictures = new LoadedPictures(pictureList, outlines, keep);
  const soundFiles = new Map<string, ArrayBuffer>();

  const wanted = new Map<string, () => Promise<void>>();
  for (const [file, places] of Object.entries(packs)) {
    const address = `packs/${file}`;
    wanted.set(address, async () => pictures.unpack(await fetchFile(address, (answer) => answer.blob()), places));
  }
  for (const { file } of Object.values(sounds)) {
    const address = `sounds/${file}`;
    wanted.set(
      address,
      async () => void soundFiles.set(file, await fetchFile(address, (answer) => answer.arrayBuffer())),
    );
  }

  const total = wanted.size;
  await loading.insist(async () => {
    await doAll(
      [...wanted].map(([address, load]) => async () => {
        try {
          await load();
          wanted.delete(address);
        } catch {
          // It stays on the list.
        }
        loading.show(1 - wanted.size / total);
      }),
    );
    const missing = [...wanted.keys()].filter((address) => address.startsWith('packs/'));
    if (missing.length) throw new Error(`These pictures did not arrive: ${missing.join(', ')}`);
  });
  for (const address of wanted.keys()) console.warn(`${address} did not arrive. The game goes on without it.`);
  return { pictures, sounds, soundFiles };
}

/** Lists change with every build, so an old copy never serves. */
const fetchList = <T>(name: string): Promise<T> => fetchFile(`${name}.json`, (answer) => answer.json(), 'no-cache');
