/** Bimsy in her everyday dress, and in the one that the ketchup has hit. */
import { breathing, laughing, sobbing, watching, worrying } from './moods';

export const friendnormallf = breathing({});
export const friendhappyst2lf = laughing({});
export const friendnormalwatchlf = watching({});
export const friendwatchtenself = worrying({});
export const friendsobbinglf = sobbing({});

/** Her bow is on the other side. */
export const friendsobbingcopy = sobbing({
  frontHair: { at: [-7.1, -83.6, 0.98, 0.98] },
  dress: { part: 'friendbodycopy4' },
});
