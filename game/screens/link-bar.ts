/** The links that stand in the same places on every screen and in every scene. */
import { clip, type Layer, part } from '../craft/symbol';

export const linkBar: readonly Layer[] = [
  { name: 'moreBtn', part: 'moreGamescopyzuliGames', at: [48.8, 433.8, 0.741, 0.733] },
  { name: 'BtnFacebook', part: 'Symbol30_1', at: [38.8, 35] },
  { name: 'BtnYouTube', part: 'Symbol9copy3', at: [114.6, 35] },
  { name: 'BtnBrand', part: 'Symbol1copy2', at: [650.1, 35.1, 0.9, 0.9, 0, 0, 0, 0.1, 0.1] },
  { name: 'fullScreenBtn', part: 'Symbol19copy3', at: [190.3, 35] },
];

/** The maker's logo sparkles under the mouse. */
export const Symbol1copy2 = clip({
  frames: 4,
  bounds: [-161.5, -36.5, 323, 73],
  button: true,
  stops: 0,
  layers: [
    {
      part: 'lim1',
      at: [-161.5, -36.5],
      on: [
        [0, 0],
        [2, 3],
      ],
    },
    { part: 'lim2', at: [-162, -37], on: 1 },
    { part: 'Mc_logoTotal_Linkcopynw', at: [-56.3, -2, 1, 1, 0, 0, 0, -12, 5.9], on: 1 },
  ],
});

/** The way into full screen and out of it. */
export const Symbol19copy3 = clip({
  frames: 2,
  bounds: [-30.2, -30.3, 62, 61],
  stops: true,
  whole: true,
  layers: [
    { name: 'btn1', part: 'Symbol21_1', at: [0.8, 0.2], on: 0 },
    { name: 'btn2', part: 'Symbol22_1', at: [-0.5, 0.3], on: 1 },
  ],
});

export const moreGamescopyzuliGames = { ...part('FlowerLogo', [-65.5, -73.4, 0.462, 0.462]), whole: true };

// These two have no pictures: they keep their places.
export const Symbol30_1 = { ...part('fb', [-30.5, -29.7, 0.401, 0.401], [-30.5, -29.7, 61, 59.4]), whole: true };
export const Symbol9copy3 = { ...part('utube', [-31.1, -30.3, 0.41, 0.41], [-31.1, -30.3, 62.3, 60.6]), whole: true };
