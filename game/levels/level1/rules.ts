/**
 * The nursery. The mother puts Zuli to bed and leaves; Zuli wakes up, reads, folds paper planes, draws on the wall and
 * phones her friend. Between the steps the clips play on and ask for the next one where no `ask` stands here.
 */
import { bounces } from '../../rigs/props/crib-in-room';
import type { Rules } from '../rules';

export const rules: Rules = {
  tune: ['ingame1MSC', 0.6],
  page: 0,
  setUp: {
    baby: 'sleepzuli',
    hide: [
      ...['sleepzuli', 'wallzuli', 'zuli', 'mom1'],
      ...['fallbook', 'wallplane', 'floorplane', 'dropplane', 'painting'],
    ],
    to: { sleepzuli: 'blank', wallzuli: 'blank', zuli: 'blank', mom1: 'blank', movingcrib: 'blank' },
    loop: ['sleepSND'],
  },
  opening: { ask: { mother: 'h_zuli' } },
  // The mother has left the room.
  timers: [{ flag: 'wakeup', count: 'hintCount1', ticks: 80, then: { to: { sleepzuli: 'wakeupbaby' } } }],

  steps: [
    {
      mother: 'h_zuli',
      tap: { on: 'babyPickHit', hand: 1, lifts: 'Dbaby', stop: ['sleepSND'], to: { mom: 'normal', blanket: 0 } },
      drop: {
        on: 'cribhit',
        hand: 2,
        show: ['sleepzuli'],
        to: { sleepzuli: 'sleep' },
        loop: ['sleepSND'],
        also: bounces(-16),
        ask: { mother: 'h_blanket' },
      },
    },
    { mother: 'h_blanket', tap: { on: 'blankethit', hand: 3, to: { blanket: 'up' } } },
    {
      mother: 'h_bag',
      tap: { on: 'bag', hand: 4, takes: 'Dbag', to: { bag: 1 } },
      drop: {
        on: ['babyPickHit', 'mom'],
        hand: 5,
        to: { mom: 'withbag' },
        // Her bubble made room for the bag; now it would hide the door.
        move: { bubbleM: [399.7, 184.9, 1] },
        ask: { mother: 'h_door' },
      },
    },
    {
      mother: 'h_door',
      tap: { on: 'door', hand: 7, to: { door: 1 }, play: ['doorOpenSND'], ask: { mother: 'h_mom' } },
    },
    {
      mother: 'h_mom',
      tap: { on: 'mom', hand: 5, lifts: 'Dmummy', to: { mom: 'blank' } },
      drop: { on: 'door', hand: 6, show: ['mom1'], to: { mom1: 'walkout' }, play: ['appearSND'] },
    },

    {
      baby: 'h_zuli',
      tap: { on: 'szulihit', hand: 8, to: { sleepzuli: 'normal', blanket: 'down' }, also: bounces(36) },
    },
    {
      baby: 'h_movecrib',
      tap: {
        on: 'cribhit',
        hand: 9,
        hide: ['crib', 'crib1'],
        to: { sleepzuli: 'blank' },
        loop: ['laughSND', 'cribSND'],
        also: (game) => {
          game.currentStep?.part('movingcrib').gotoAndPlay(0);
        },
      },
    },
    {
      baby: 'h_drawer',
      tap: {
        on: 'drawerHit',
        hand: 10,
        to: { sleepzuli: 'normal', drawer: 2 },
        play: ['drawerSND'],
        ask: { baby: 'h_magzine' },
      },
    },
    {
      baby: 'h_magzine',
      tap: { on: 'magzinehit', hand: 11, takes: 'Dmagzine', to: { drawer: 0 } },
      drop: { on: 'szulihit', hand: 8, to: { sleepzuli: 'Expnormalbook' }, also: bounces(8), ask: { baby: 'h_specs' } },
    },
    {
      baby: 'h_specs',
      tap: { on: 'specs', hand: 12, takes: 'Dspecs', to: { specs: 1 } },
      drop: { on: 'szulihit', hand: 22, to: { sleepzuli: 'readbook' }, also: bounces(8) },
    },
    {
      baby: 'h_paper1',
      tap: { on: 'sleepzuli.paper1', hand: 13, takes: 'Dpaper', to: { 'sleepzuli.paper1': 1 } },
      drop: { on: 'szulihit', hand: 8, to: { sleepzuli: 'makeplane1' }, also: bounces(8) },
    },
    {
      baby: 'h_paper2',
      tap: { on: 'sleepzuli.paper2', hand: 20, takes: 'Dpaper2', to: { 'sleepzuli.paper2': 1 } },
      drop: { on: 'szulihit', hand: 8, to: { sleepzuli: 'makeplane2' }, also: bounces(8) },
    },
    {
      baby: 'h_specs1',
      tap: {
        on: 'specshit',
        hand: 14,
        takes: 'Dspecs1',
        to: { sleepzuli: 'normal' },
        // Rid of them, she only looks about until they are put away.
        also: (game) => {
          game.zuliHintCalled = false;
        },
      },
      drop: { on: 'hitPlaceSpec', hand: 12, to: { specs: 0, sleepzuli: 'lookwall' } },
    },

    {
      baby: 'h_zuli1',
      tap: { on: 'szulihit', hand: 8, lifts: 'Dbaby1', to: { sleepzuli: 'blank' } },
      drop: { on: 'wallzuli', hand: 15, baby: 'wallzuli', show: ['wallzuli'], to: { wallzuli: 'lookcrayon' } },
    },
    {
      baby: 'h_crayon',
      tap: { on: 'crayon', hand: 16, takes: 'Dcrayon', to: { crayon: 1 } },
      drop: { on: 'wallzuli', hand: 15, to: { wallzuli: 'painting' } },
    },
    {
      baby: 'h_zuli2',
      tap: { on: 'wallzuli', hand: 15, lifts: 'Dbaby1', to: { wallzuli: 'blank' } },
      drop: {
        on: 'zuli',
        hand: 17,
        baby: 'zuli',
        show: ['zuli'],
        to: { zuli: 'normal' },
        move: { bubbleH: [457, 170] },
        ask: { baby: 'h_plane' },
      },
    },
    {
      baby: 'h_plane',
      tap: { on: 'floorplane', hand: 18, takes: 'Dfloorplane', to: { floorplane: 1 } },
      drop: { on: 'zuli', hand: 21, to: { zuli: 'plane' } },
    },
    {
      baby: 'h_phone',
      tap: { on: 'phone', hand: 19, takes: 'Dphone', hide: ['phone'], to: { phone: 1 } },
      drop: { on: 'zuli', hand: 21, to: { zuli: 'phone' } },
    },
  ],
};
