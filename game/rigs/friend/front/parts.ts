/** What Bimsy is made of, seen from the front. Arms and legs hang from their upper ends; poses pick a frame of each. */
import { clip, type Placement, sheet } from '../../../craft/symbol';

/** She sticks out her tongue. */
export const bimsyTongueOut = clip({
  bounds: [-14.8, -7.7, 29.6, 26.4],
  layers: [
    {
      shape: [
        {
          path: 'M-13-6.5C-5-3.5 5-3.5 13-6.5 16-6 12.5 6 0 6.5-12.5 6-16-6-13-6.5Z',
          fill: '#8E2A3A',
          stroke: '#8E2A3A',
          width: 1.4,
        },
        {
          path: 'M-7.5 1C-7.5-2.5 7.5-2.5 7.5 1 8.5 10 6.5 18 0 18-6.5 18-8.5 10-7.5 1Z',
          fill: '#F0757E',
          stroke: '#B24B45',
          width: 1.4,
        },
        { path: 'M0 3C.4 7 .4 9 0 12', stroke: '#D2525F', width: 1.4 },
      ],
    },
  ],
});

/** She is sorry, and says so. */
export const bimsySadWords = clip({
  bounds: [-9.8, -6.1, 19.6, 12.2],
  layers: [
    {
      shape: [
        {
          path: 'M-9 4.2C-8.5-8.2 8.5-8.2 9 4.2 5 6 -5 6-9 4.2Z',
          fill: '#8E2A3A',
          stroke: '#8E2A3A',
          width: 1.5,
        },
        { path: 'M-5.5 4.8C-3.5 1 3.5 1 5.5 4.8 2 5.5-2 5.5-5.5 4.8Z', fill: '#F0757E' },
      ],
    },
  ],
});

export const bimsylips = sheet(5, [-14.8, -7, 28.5, 14.2], {
  0: ['_301', [-14.8, -7, 0.174, 0.172]], // smiling
  1: ['_302', [-14.9, -7.1, 0.172, 0.172]], // talking
  2: ['_303', [-14.8, -5.3, 0.215, 0.215]], // sad
  3: ['bimsyTongueOut', [0, 0]], // making a face
  4: ['bimsySadWords', [0, 0]],
});

/** Head and front hair with its bow; the hair behind is a part of its own. */
export const bimsyhead = clip({
  bounds: [-56.7, -53.9, 113.2, 107.7],
  layers: [
    { part: '_304', at: [-56.7, -46.6, 0.482, 0.482] },
    { part: '_305', at: [-56, -53.6, 0.482, 0.482] },
    { part: 'Bow', at: [35, -37.2, 0.681, 0.644] },
  ],
});

const sleeve = ['_230', [-13.7, -15.3, 0.409, 0.37, 0, -4.6, -1.8]] as const;

export const bimsyarm01 = sheet(2, [-13.7, -16.1, 27.4, 31.4], {
  0: [['_308', [-12.6, -14.3, 0.249, 0.249]], sleeve], // hanging
  1: [['_308', [-9.2, -9.2, 0.249, 0.249]], sleeve], // clapping, and on the sofa
});

/** The upper arm of the hand that waves. */
export const bimsyarm01copy2 = sheet(2, [-21.8, -15.8, 38.6, 32.6], {
  0: [
    ['_329', [-6.4, -1.3, 0.196, 0.196]],
    ['_308', [-9.4, -12.1, 0.245, 0.245, -7.2]],
    ['_330', [-21.8, -15.8, 0.213, 0.213]],
  ],
  1: [
    ['_308', [-9.4, -8.4, 0.245, 0.245, -1.8]],
    ['_230', [-13.1, -17.1, 0.411, 0.41, 0, 0, 0.2]],
  ],
});

export const bimsyhand = sheet(4, [-14.2, -20.3, 28.6, 42.8], {
  0: ['_309', [-14.2, -20.3, 0.332, 0.332]], // forearm, hanging
  1: ['_320', [-14.7, -20.7, 0.336, 0.336]], // clapping
  2: ['_322', [-13.6, -20.1, 0.336, 0.336]], // raised
  3: ['_331', [-14.6, -16.8, 0.319, 0.319]], // offering
});

const bar = (at: Placement) =>
  [
    ['chocolat1q', at],
    ['_333', [-8.5, -9.8, 0.225, 0.225]],
  ] as const;

export const bimsyplam = sheet(6, [-8.5, -9.9, 17.2, 20.2], {
  0: ['_314', [-8.5, -9.9, 0.14, 0.14]], // hand, hanging
  1: ['_321', [-7, -12.1, 0.216, 0.216]], // flat
  2: ['_283', [-5.2, -10, 0.212, 0.212]], // gripping
  3: ['_328', [-10.6, -12.1, 0.249, 0.249]], // waving
  // the chocolate, handed over and held
  4: bar([-5, 6, 0.62, 0.634, 0, -43.9, 148.1]),
  5: bar([5, 7, 0.62, 0.634, 0, 17.6, -150.5]),
});

/** Lower leg and foot. */
export const bimsyleg = sheet(2, [-10.9, -21.5, 27.6, 46.9], {
  // standing
  0: [
    ['_316', [-10.9, -21.5, 0.403, 0.403]],
    ['_317', [-8.2, 6, 0.21, 0.21]],
  ],
  // sitting on the sofa
  1: [
    ['_318', [-11, -21.8, 0.437, 0.437]],
    ['_319', [-9.6, -15.8, 0.441, 0.441]],
  ],
});

/** Her dress, with her phone in the pocket at the viewer's left. */
export const bimsydresscopy4 = clip({
  bounds: [-42.7, -46.8, 87.4, 111.5],
  layers: [
    { part: '_228', at: [-22.6, -46.8, 0.574, 0.576, 10.7] },
    { part: '_306', at: [-42.7, -33.7, 0.511, 0.505] },
    { part: 'Symbol1', at: [23, 36.4] },
    { part: 'Symbolphone', at: [-21.4, 36.4, 1, 1, 0, 0, 180] },
  ],
});
