/** What Bimsy is made of, seen from the side: arms, mouth, front hair and dresses. Poses pick a frame of each sheet. */
import { clip, type GameSymbol, type Placement, type Rect, sheet } from '../../../craft/symbol';

/** An upper arm under its puff sleeve. */
const upperArm = (picture: string, at: Placement, bounds: Rect): GameSymbol =>
  clip({
    bounds,
    layers: [
      { part: picture, at },
      { part: '_230', at: [-12.6, -16.6, 0.398, 0.398] },
    ],
  });

export const friendhand = upperArm('_231', [-11.9, -14.2, 0.404, 0.404], [-12.6, -16.6, 24.7, 31.9]); // hanging
export const friendhandcopy2 = upperArm('_268', [-11.9, -14, 0.256, 0.256], [-12.6, -16.6, 28.6, 39.9]); // bent

export const girllips = sheet(8, [-18.3, -9.1, 37.1, 15.9], {
  0: ['_225', [-18.3, -9.1, 0.387, 0.387]], // smiling
  1: ['_270', [-18.3, -9.6, 0.2, 0.2]], // a little open
  2: ['_285', [-20, -9.8, 0.26, 0.26]], // talking
  3: ['_269', [-20.2, -10.7, 0.259, 0.259]], // laughing
  4: ['_239', [-15.9, -5.4, 0.249, 0.249]], // sad
});

/** Front hair with the bow at the viewer's right, and the same mirrored. */
export const friendhairf = clip({
  bounds: [-49.9, -39.7, 100.1, 78.5],
  layers: [
    { part: '_217', at: [50.2, -34.6, 0.686, 0.686, 0, 0, 180] },
    { part: 'Bow', at: [24.4, -20.7, 0.65, 0.65, -6.5] },
  ],
});
export const friendhairfcopy = clip({
  bounds: [-49.9, -39.7, 100.1, 78.5],
  layers: [
    { part: '_217', at: [-49.9, -34.6, 0.686, 0.686] },
    { part: 'Bow', at: [-24.3, -20.7, 0.65, 0.65, 0, 6.5, -173.5] },
  ],
});

/** A dress pocket out of which her phone looks. */
export const Symbolphone = clip({
  bounds: [-20.8, -21.4, 40.8, 38.1],
  layers: [
    { part: 'mobilecopy2', at: [-1.7, -10.5, 0.295, 0.295, 0, 168, -12] },
    { part: '_226', at: [-20.8, -17.3, 0.303, 0.305, 0, -10.5, 2.7] },
  ],
});

const plain = 'Symbol1';
const phone = 'Symbolphone';

/** Her dress as she stands: the pockets at the viewer's right and left, and whether ketchup has hit it. */
export const dress = (right: typeof plain | typeof phone, left: typeof plain | typeof phone, stained = false) =>
  clip({
    bounds: [-44.4, -47.2, 89, 111.8],
    layers: [
      { part: '_228', at: [-22.6, -47.2, 0.578, 0.578, 10.7] },
      { part: '_267', at: [-40.9, -34.2, 0.577, 0.577] },
      { part: right, at: [15.6, 34.4] },
      { part: left, at: [-28.2, 32.8, 0.709, 1.008, 0, 7.1, 177.5] },
      ...(stained ? [{ part: '_364', at: [-25.3, -24.5, 0.399, 0.401] as const }] : []),
    ],
  });

export const friendbody = dress(phone, plain);
export const friendbodycopy2 = dress(phone, plain, true);
export const friendbodycopy4 = dress(plain, phone, true);

/** The same dress as she sits on the swing: it lies over her lap. */
export const friendbodycopy = clip({
  bounds: [-37.8, -39, 77.8, 108.5],
  layers: [
    { part: '_228', at: [-31, -39, 0.578, 0.578] },
    { part: '_227', at: [-37.8, -33.6, 0.665, 0.665] },
    { part: phone, at: [12, 24.5, 0.8, 0.62, 0, 6] },
    { part: plain, at: [-20.5, 25, 0.56, 0.66, 0, 8, 177.5] },
  ],
});
