import { car } from './car';
import { bell, clock, ring } from './chimes';
import { crib, swing } from './creaks';
import { doorClose, doorOpen, drawer } from './doors';
import { jump } from './jump';
import { eat, flour } from './kitchen';
import { paperDrop, plane } from './paper';
import { broom, paint, wallClean } from './strokes';
import { appear, clap, click, drop } from './touches';
import { bubbles, drink, juiceDrop, poke, sauce, spit } from './water';

/** The foley of the house, by the name each sound is played under. */
export const effects = {
  appearSound: appear,
  bellSound: bell,
  broomSound: broom,
  bubbleSound: bubbles,
  carSound: car,
  clapSound: clap,
  clickSound: click,
  clockSound: clock,
  cribSound: crib,
  doorCloseSound: doorClose,
  doorOpenSound: doorOpen,
  drawerSound: drawer,
  drinkSound: drink,
  dropSound: drop,
  eatSound: eat,
  flourSound: flour,
  juiceDropSound: juiceDrop,
  jumpSound: jump,
  paintSound: paint,
  paperDropSound: paperDrop,
  planeSound: plane,
  pokeSound: poke,
  ringSound: ring,
  sauceSound: sauce,
  spitSound: spit,
  swingSound: swing,
  wallCleanSound: wallClean,
};
