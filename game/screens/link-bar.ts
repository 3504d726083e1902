/** The links that stand in the same places on every screen and in every scene. */
import type { Layer } from '../library/symbol';

export const linkBar: readonly Layer[] = [
  { name: 'moreBtn', part: 'moreGamescopyzuliGames', at: [48.8, 433.8, 0.741, 0.733] },
  { name: 'BtnFacebook', part: 'Symbol30_1', at: [38.8, 35] },
  { name: 'BtnYouTube', part: 'Symbol9copy3', at: [114.6, 35] },
  { name: 'BtnBrand', part: 'Symbol1copy2', at: [650.1, 35.1, 0.9, 0.9, 0, 0, 0, 0.1, 0.1] },
  { name: 'fullScreenBtn', part: 'Symbol19copy3', at: [190.3, 35] },
];
