/**
 * The kitchen, while Mom is out. Zuli and Bimsy have burgers and fries; then ketchup, water and flour go where they
 * shouldn't. Between the steps the clips play on and ask for the next one where no `ask` stands here.
 */
import type { Rules } from '../rules';

export const rules: Rules = {
  tune: ['ingame3MSC', 0.6],
  page: 2,
  setUp: {
    baby: 'zuli',
    friend: 'friend',
    hide: ['zuli1', 'friend1', 'fallglass', 'saucepatch', 'flour'],
    to: { zuli1: 'blank', friend1: 'blank' },
  },
  opening: { ask: { baby: 'h_burger' } },
  // Bimsy is told off and sobs until Zuli thinks of the cookies.
  sounding: { shoutsobbing: 'sobbing' },

  steps: [
    // At the table
    {
      baby: 'h_burger',
      waitsToo: 'friend',
      tap: { on: 'burger', hand: 1, takes: 'Dburger', hide: ['burger'], to: { burger: 1 } },
      drop: { on: 'zulihit', hand: 12, to: { zuli: 'burger' }, ask: { friend: 'h_fries' } },
    },
    {
      friend: 'h_fries',
      tap: { on: 'fries', hand: 2, takes: 'Dfries', to: { fries: 1 } },
      drop: { on: 'fhit', hand: 13, to: { friend: 'Expnormalfries' }, ask: { friend: 'h_sauce' } },
    },
    {
      friend: 'h_sauce',
      tap: { on: 'sauce', hand: 14, takes: 'Dsauce', to: { sauce: 1 } },
      drop: { on: 'fhit', hand: 13, to: { friend: 'fries', sauce: 2 } },
    },
    {
      // She takes it out of Bimsy's hand. Her clip draws both of them.
      baby: 'h_sauce',
      waitsToo: 'friend',
      tap: { on: 'fhit2', hand: 3, to: { zuli: 'grabsauce', friend: 'blank' } },
    },
    {
      friend: 'h_juice',
      tap: { on: 'juice', hand: 15, takes: 'Djuice', to: { juice: 1 } },
      drop: { on: 'fhit', hand: 13, to: { friend: 'juice' }, loop: ['girlDrinkSND'], ask: { baby: 'h_water' } },
    },
    {
      baby: 'h_water',
      waitsToo: 'friend',
      tap: { on: 'water', hand: 4, hide: ['glass'], to: { zuli: 'normalsauce', water: 1 } },
    },
    {
      baby: 'h_glass',
      waitsToo: 'friend',
      tap: { on: 'glass', hand: 5, takes: 'Dglass', to: { glass: 1, Dglass: 1 } },
      drop: { on: 'zulihit', hand: 12, to: { zuli: 'drink' }, loop: ['drinkSND'] },
    },

    // Over to the cupboard
    {
      baby: 'h_zuli',
      waitsToo: 'friend',
      tap: { on: 'zulihit', hand: 12, lifts: 'Dbaby', to: { zuli: 'blank' } },
      drop: {
        on: ['zuli1', 'door'],
        hand: 18,
        baby: 'zuli1',
        show: ['zuli1'],
        to: { zuli1: 'normal' },
        ask: { friend: 'h_bimsy' },
      },
    },
    {
      friend: 'h_bimsy',
      tap: { on: 'fhit', hand: 19, lifts: 'Dgirl', to: { friend: 'blank' } },
      drop: {
        on: ['friend1', 'door'],
        hand: 11,
        friend: 'friend1',
        show: ['friend1'],
        to: { friend1: 'normal' },
        invite: 'openCupboard',
      },
    },
    {
      way: 'openCupboard',
      tap: {
        on: 'door',
        hand: 7,
        show: ['flour'],
        to: { zuli1: 'normal', swingingDoor: 1 },
        play: ['doorOpenSND'],
        move: { bubbleH: [530, 200, -1] },
        ask: { baby: 'h_spoon' },
      },
    },
    {
      baby: 'h_spoon',
      waitsToo: 'friend',
      tap: { on: 'spoon', hand: 6, takes: 'Dspoon', to: { spoon: 1 } },
      // Her clip draws the shelf until the boxes fall.
      drop: { on: 'zuli1', hand: 10, hide: ['flour'], to: { zuli1: 'jumping' } },
    },

    // Two white faces
    {
      baby: 'h_cloth',
      waitsToo: 'friend',
      tap: {
        on: 'cloth',
        hand: 8,
        takes: 'Dcloth',
        to: { cloth: 1, zuli1: 'Expnormalflour' },
        // She thinks on without a pause.
        also: (game) => {
          game.bubbleCntH = 10;
        },
        ask: { baby: 'h_move' },
      },
    },
    {
      baby: 'h_move',
      waitsToo: 'friend',
      rub: {
        on: 'flourhit',
        hand: 16,
        moves: 60,
        meanwhile: {
          to: { zuli1: 'Expnormalflour' },
          // She keeps still for it.
          also: (game) => {
            game.zuliHintCalled = false;
          },
        },
        to: { zuli1: 'normal' },
        move: { bubbleF: [280, 220] },
        ask: { friend: 'h_rub' },
      },
    },
    {
      friend: 'h_rub',
      rub: {
        on: 'flourhit1',
        hand: 17,
        moves: 60,
        meanwhile: {
          to: { friend1: 'Expnormalflour' },
          also: (game) => {
            game.friendHintCalled = false;
          },
        },
        park: true,
        to: { cloth: 0, friend1: 'laugh', zuli1: 'laugh' },
        play: ['laughSND', 'girlLaughSND'],
      },
    },

    {
      way: 'followArrow',
      tap: {
        on: 'hintArrow',
        hand: 9,
        hide: ['hintArrow'],
        to: { zuli1: 'happy', friend1: 'laugh' },
        play: ['laughSND', 'girlLaughSND'],
        click: true,
        also: (game) => {
          game.isHappy = true;
        },
      },
    },
  ],
};
