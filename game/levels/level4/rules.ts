/**
 * The house room after two days of fun. Zuli and Bimsy wash, then put everything back in its place, until Bimsy has to go
 * home. A sign leads to the kitchen. Between the steps the clips play on and ask for the next one where no `ask` stands here.
 */
import type { Rules, Step, Tap } from '../rules';
import { putToyAway, thinksOfToy, toys } from './toys';

const tidiesToy = (wish: (typeof toys)[number], hand: number): Step => {
  const toy = wish.slice(2);
  return {
    baby: wish,
    tap: { on: toy, hand, takes: `D${toy}`, to: { [toy]: 1 } },
    // She reaches past a radio of her own.
    drop: { on: ['radiozuli', 'drawer'], hand: 18, hide: ['radio'], to: { radiozuli: toy } },
  };
};

const plane = (on: string, hand: number): Tap => ({ on, hand, takes: 'Dplane', to: { [on]: 1 } });

export const rules: Rules = {
  tune: ['ingame4MSC', 0.4],
  page: 3,
  setUp: {
    baby: 'zuli',
    friend: 'friend',
    hide: [
      ...['bathroomzuli', 'wallzuli', 'radiozuli', 'bathroomfriend', 'dustbinfriend', 'cribfriend', 'doorfriend'],
      ...['drawer.toys.toy11', 'drawer.toys.toy22', 'drawer.toys.toy33'],
    ],
    to: {
      ...{ zuli: 'lookfloor', bathroomzuli: 'blank', wallzuli: 'blank', radiozuli: 'blank' },
      ...{ bathroomfriend: 'blank', dustbinfriend: 'blank', cribfriend: 'blank', doorfriend: 'blank' },
      ...{ drawer: 1, crib: 1 },
    },
    also: (game) => {
      game.orderArray = [...toys];
    },
  },
  // Both have had their bath.
  timers: [
    {
      flag: 'bathAct',
      count: 'timeCounter3',
      ticks: 50,
      then: {
        to: { door: 1, bathroomzuli: 'coming', bathroomfriend: 'coming' },
        play: ['doorOpenSND', 'appearSND'],
      },
    },
  ],
  eachTick: thinksOfToy,
  checkComplete: putToyAway,

  steps: [
    // Clean again
    {
      baby: 'h_door',
      tap: {
        on: 'door',
        hand: 1,
        to: { door: 1, zuli: 'Expnormalsauce' },
        play: ['doorOpenSND'],
        ask: { baby: 'h_zuli' },
      },
    },
    {
      baby: 'h_zuli',
      tap: { on: 'zuli', hand: 2, lifts: 'Dbaby', to: { zuli: 'blank' } },
      drop: {
        on: 'hitDoor',
        hand: 3,
        baby: 'bathroomzuli',
        show: ['bathroomzuli'],
        to: { bathroomzuli: 'going' },
        play: ['appearSND'],
      },
    },
    {
      friend: 'h_door',
      tap: { on: 'friend', hand: 4, lifts: 'Dgirl', to: { friend: 'blank' } },
      drop: {
        on: 'hitDoor',
        hand: 3,
        friend: 'bathroomfriend',
        show: ['bathroomfriend'],
        to: { bathroomfriend: 'going' },
        play: ['appearSND'],
      },
    },

    // The cat on the wall
    {
      baby: 'h_cloth',
      tap: { on: 'cloth', hand: 5, takes: 'Dcloth', to: { cloth: 1 } },
      drop: { on: 'bathroomzuli', hand: 27, to: { bathroomzuli: 'Expnormalcloth' }, ask: { baby: 'h_zuli1' } },
    },
    {
      baby: 'h_zuli1',
      tap: { on: 'bathroomzuli', hand: 6, lifts: 'Dbaby1', to: { bathroomzuli: 'blank' } },
      drop: {
        on: 'hitNearDoor',
        hand: 7,
        baby: 'wallzuli',
        show: ['wallzuli'],
        // Her clip wipes a cat of its own.
        hide: ['painting'],
        to: { wallzuli: 'clean' },
        loop: ['wallCleanSND'],
      },
    },

    // Paper planes
    {
      friend: 'h_dustbin',
      tap: { on: 'bathroomfriend', hand: 14, lifts: 'Dgirl1', to: { bathroomfriend: 'blank' } },
      drop: {
        on: ['dustbinfriend', 'dustbin'],
        hand: 15,
        friend: 'dustbinfriend',
        show: ['dustbinfriend'],
        to: { dustbinfriend: 'normal' },
        move: { bubbleF: [590, 270] },
        ask: { friend: 'h_plane' },
      },
    },
    {
      // Twice
      friend: 'h_plane',
      tap: [plane('plane1', 21), plane('plane2', 22)],
      hands: 8,
      drop: {
        on: ['dustbinfriend', 'dustbin'],
        hand: 15,
        // Her clip draws the dustbin too.
        hide: ['dustbin'],
        to: { dustbinfriend: 'dropplane', dustbin: 1 },
        also: (game) => {
          game.dropplaneCount++;
        },
      },
    },

    // The crib
    {
      friend: 'h_crib',
      tap: { on: 'dustbinfriend', hand: 9, lifts: 'Dgirl1', to: { dustbinfriend: 'blank' } },
      drop: {
        on: ['hitNearCrib', 'crib'],
        hand: 26,
        friend: 'cribfriend',
        show: ['cribfriend'],
        to: { cribfriend: 'normal' },
        move: { bubbleF: [230, 230] },
        ask: { friend: 'h_sheet' },
      },
    },
    {
      friend: 'h_sheet',
      tap: { on: 'sheet', hand: 16, takes: 'Dsheet', to: { sheet: 1 } },
      drop: { on: ['cribfriend', 'crib'], hand: 10, hide: ['crib', 'cribShadow'], to: { cribfriend: 'placesheet' } },
    },

    // The toys, and the blanket after the second of them
    {
      baby: 'h_drawer',
      tap: { on: 'wallzuli', hand: 17, lifts: 'Dbaby2', to: { wallzuli: 'blank' } },
      drop: {
        on: ['hitNearRadio', 'drawer'],
        hand: 18,
        baby: 'radiozuli',
        show: ['radiozuli'],
        to: { radiozuli: 'normal' },
        move: { bubbleH: [560, 180, 0.902] },
        also: (game) => {
          game.busy = false;
        },
      },
    },
    ...toys.map((toy, i) => tidiesToy(toy, 23 + i)),
    {
      friend: 'h_blanket',
      tap: { on: 'blanket', hand: 19, takes: 'Dblanket', to: { blanket: 1 } },
      drop: { on: ['cribfriend', 'crib'], hand: 10, hide: ['crib', 'cribShadow'], to: { cribfriend: 'placeblanket' } },
    },

    // Bimsy has to go home
    {
      friend: 'answerPhone',
      tap: { on: 'cribfriend', hand: 11, stop: ['ringSND'], to: { cribfriend: 'receive' } },
    },
    {
      friend: 'h_door1',
      tap: {
        on: 'door1',
        hand: 12,
        to: { door1: 1, cribfriend: 'normal' },
        play: ['doorOpenSND'],
        ask: { friend: 'h_bimsy1' },
      },
    },
    {
      friend: 'h_bimsy1',
      tap: { on: 'cribfriend', hand: 11, lifts: 'Dgirl1', to: { cribfriend: 'blank' } },
      drop: {
        on: 'door1',
        hand: 12,
        show: ['doorfriend'],
        hide: ['shoes'],
        to: { doorfriend: 'going' },
        play: ['appearSND'],
      },
    },
    { way: 'followArrow', tap: { on: 'hintArrow', hand: 13, click: true, goOn: true } },
  ],
};
