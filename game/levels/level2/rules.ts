/**
 * The house room. Zuli eats chips until Bimsy rings the bell. The two share them, blow bubbles, dance and play heroes on the
 * sofa, until Bimsy makes a face. Between the steps the clips play on and ask for the next one where no `ask` stands here.
 */
import type { Rules } from '../rules';

export const rules: Rules = {
  tune: ['ingame2MSC', 0.6],
  page: 1,
  setUp: {
    baby: 'zuli',
    friend: 'doorfriend',
    hide: [
      ...['doorfriend', 'friend', 'radiozuli', 'radiofriend', 'sofazuli', 'sofafriend'],
      ...['shoes', 'toy1', 'toy2', 'toy3', 'candy'],
    ],
    to: {
      ...{ doorfriend: 'blank', friend: 'blank', radiozuli: 'blank' },
      ...{ radiofriend: 'blank', sofazuli: 'blank', sofafriend: 'blank' },
    },
    ask: { baby: 'h_chips' },
  },
  moods: { lookfrnd: 'Exptensechips', lookcrib: 'tense' },
  sounding: { afraid: 'sobbing', offerchocolate: 'sobbing', givechocolate: 'sobbing' },

  steps: [
    {
      baby: 'h_chips',
      tap: { on: 'chipshit', hand: 1, takes: 'Dchips', to: { chips: 1 } },
      drop: { on: 'zuli', hand: 8, to: { zuli: 'eatchips' } },
    },
    {
      baby: 'h_door',
      tap: {
        on: 'door',
        hand: 2,
        show: ['doorfriend'],
        to: { door: 1, bell: 0, zuli: 'Expnormalchips', doorfriend: 'come' },
        play: ['doorOpenSND', 'appearSND'],
      },
    },
    {
      baby: 'h_friend',
      waitsToo: 'friend',
      tap: {
        on: 'doorfriend',
        hand: 3,
        lifts: 'Dgirl',
        waits: true,
        to: { doorfriend: 'blank', zuli: 'Expnormalchips' },
        // Her bubble makes room for Bimsy.
        move: { bubbleH: [456, 165] },
      },
      drop: {
        on: ['friend', 'zuli'],
        hand: 4,
        friend: 'friend',
        show: ['friend'],
        to: { zuli: 'offerchips', friend: 'normal' },
        move: { bubbleH: [453, 188.2] },
      },
    },
    {
      friend: 'h_swing',
      tap: { on: 'friend', hand: 5, lifts: 'Dgirl', to: { friend: 'blank' } },
      drop: { on: 'swinghit', hand: 6, friend: 'swing', to: { swing: 'swingplay' }, ask: { baby: 'h_drawer' } },
    },

    {
      baby: 'h_drawer',
      tap: {
        on: 'drawer',
        hand: 7,
        to: { zuli: 'normal', drawer: 1 },
        play: ['drawerSND'],
        ask: { baby: 'h_zuli' },
      },
    },
    {
      baby: 'h_zuli',
      tap: { on: 'zuli', hand: 8, lifts: 'Dbaby', to: { zuli: 'blank' } },
      drop: {
        on: 'radiozuli',
        hand: 9,
        baby: 'radiozuli',
        show: ['radiozuli'],
        // The clip draws the drawer itself while she empties it.
        hide: ['drawer'],
        to: { radiozuli: 'removetoys' },
      },
    },
    { baby: 'blowBubbles', tap: { on: 'radiozuli', hand: 10, to: { radiozuli: 'bubble' } } },
    {
      friend: 'h_zuli',
      tap: { on: 'swinghit', hand: 11, lifts: 'Dgirl', to: { swing: 'blank' } },
      drop: {
        on: ['radiofriend', 'radiozuli'],
        hand: 12,
        friend: 'radiofriend',
        show: ['radiofriend'],
        // This clip draws Bimsy too.
        to: { radiozuli: 'pokebubble' },
      },
    },
    {
      friend: 'h_radio',
      // Zuli switches it on, whichever of the two is tapped.
      tap: ['radio', 'radiozuli'].map((on) => ({
        on,
        hand: 23,
        to: { radiozuli: 'radio', radiofriend: 'normal' },
      })),
    },

    {
      friend: 'h_bimsy',
      tap: { on: 'radiofriend', hand: 14, lifts: 'Dgirl', to: { radiofriend: 'blank' } },
      drop: {
        on: ['sofafriend', 'sofahit'],
        hand: 15,
        friend: 'sofafriend',
        show: ['sofafriend'],
        to: { sofafriend: 'jump', radiozuli: 'stopdancing' },
        loop: ['jumpSND'],
        move: { bubbleH: [600, 132, -1] },
        ask: { baby: 'h_zuli1' },
      },
    },
    {
      baby: 'h_zuli1',
      tap: { on: 'radiozuli', hand: 13, lifts: 'Dbaby', to: { radiozuli: 'blank' } },
      drop: {
        on: ['sofazuli', 'sofahit'],
        hand: 16,
        baby: 'sofazuli',
        show: ['sofazuli'],
        to: { sofazuli: 'jump', radio: 0 },
      },
    },
    // Both want a cape at the same time.
    {
      friend: 'h_sheet',
      tap: { on: 'sheethit', hand: 18, takes: 'Dsheet', to: { 'crib.b2': 'blank' } },
      drop: { on: 'sofafriend', hand: 20, to: { sofafriend: 'blanket' } },
    },
    {
      baby: 'h_blanket',
      tap: { on: 'blankethit', hand: 17, takes: 'Dblanket', hide: ['crib.b1'] },
      drop: { on: 'sofazuli', hand: 19, to: { sofazuli: 'blanket' } },
    },
    { baby: 'wriggle', tap: { on: 'sofazuli', hand: 19, to: { sofazuli: 'somemove' } } },
    { friend: 'wriggleToo', tap: { on: 'sofafriend', hand: 20, to: { sofafriend: 'somemove' } } },
    { friend: 'h_remove', tap: { on: 'sofafriendHit', hand: 22, to: { sofazuli: 'removecloth' } } },
  ],
};
