/** Bimsy hops into the bathroom with ketchup on her dress, comes out clean, and in the end goes home. */
import { indoors } from '../../../craft/indoors';
import { clip, type Layer } from '../../../craft/symbol';
import { hopping, hoppingOutdoors } from '../../../rigs/friend/side/hopping';
import { ownDress } from '../../../rigs/friend/side/own-dress';

const hops = [5, 9, 14, 18] as const;
const [up, down, upAgain, there] = hops;
export const friendnormallfcopy2 = hopping({ dress: { part: 'friendbodycopy2' } }, hops);
export const bimsyHopsOut = hopping(ownDress, hops);
export const friendnormalgoing = hoppingOutdoors(ownDress, hops);

/** The door frames, seen from where she stands. */
const bathroom = indoors(110);
const frontDoor = indoors(-104.3, 'right');

/** She hops from one place to another with her shadow, which is smaller while she is in the air. */
function through(doorFrame: Layer, who: string, from: number, to: number, mirrored = 0): readonly Layer[] {
  const below = (frame: number, size = 1) => ({ x: 12.4 + from + ((to - from) * frame) / there, sx: size, sy: size });
  const shown = { inside: 'indoors', on: [0, there] } as const;
  return [
    doorFrame,
    {
      ...shown,
      part: 'FriendWalkShadow',
      at: {
        0: { ...below(0), y: 124.5 },
        [up]: below(up, 0.8),
        [down]: below(down),
        [upAgain]: below(upAgain, 0.8),
        [there]: below(there),
      },
    },
    { ...shown, part: who, at: { 0: [from, -2.9, 1, 1, 0, 0, mirrored], [there]: { x: to } } },
  ];
}

export const frndgoingcopy = clip({
  frames: 21,
  bounds: [-91, -159.9, 182.6, 296.8],
  layers: through(bathroom, 'friendnormallfcopy2', 0, 191.7, 180),
  scripts: {
    20: ({ self, game }) => {
      self.stop();
      game.endSound('appearSND');
      game.bathAct = true;
      game.startSound('doorCloseSND');
      game.currentStep?.part('door').gotoAndStop(0);
    },
  },
});

/** Zuli comes out with her, and her clip shuts the door. */
export const coming = clip({
  frames: 20,
  bounds: [100.2, -159.9, 9.8, 296.7],
  layers: through(bathroom, 'bimsyHopsOut', 191.7, 0),
  scripts: {
    19: ({ self, game }) => {
      self.stop();
      game.endSound('appearSND');
      game.startSound('doorCloseSND');
      game.currentGirl?.gotoAndStop('normal');
    },
  },
});

/** Zuli is left alone, and thinks of what else there is to clean. */
export const gocopy = clip({
  frames: 20,
  bounds: [-91.6, -159.9, 181.6, 296.4],
  layers: through(frontDoor, 'friendnormalgoing', 0, -191.3),
  scripts: {
    19: ({ self, game }) => {
      self.stop();
      game.currentStep?.part('door1').gotoAndStop(0);
      game.startSound('doorCloseSND');
      game.showTalkHint('kitchendiag', { scaleX: -1, x: 480, y: 140 });
      game.currentBaby?.gotoAndStop('think');
    },
  },
});
