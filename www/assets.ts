/** The build's lists of pictures and sounds. They are part of the script, which so knows at once what to fetch. */
import type { DrawnCells } from '../stage/drawn-cells';
import type { Atlas } from './sheet';
import type { SoundList } from './sounds';

const lists = import.meta.glob('../built/{atlas,drawn-cells,sounds}.json', { eager: true, import: 'default' });

/** While somebody is still drawing, a list may be missing: then the game has none of it. */
const list = <List>(name: string) => (lists[`../built/${name}.json`] ?? {}) as List;

export const { sheets = [] } = list<Partial<Atlas>>('atlas');
export const drawnCells = list<DrawnCells>('drawn-cells');
export const sounds = list<SoundList>('sounds');
