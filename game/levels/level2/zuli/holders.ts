/** Zuli on her feet, by her chips and by the radio: each of her poses by its label. */
import { onHerFeet } from '../../../rigs/baby/front/holder';
import { atRadio } from '../../../rigs/baby/quarter/by-radio';

export const Mc_Babystandingstep02 = onHerFeet({
  poses: [
    ['eatchips', 'bodyBabychips'],
    // These three turn sad one after the other, from frame to frame.
    ['Expnormalchips', 'bodyBabynormalchips'],
    ['Exptensechips', 'bodyBabywatchtensechips'],
    ['Expsobbingchips', 'bodyBabysobbingchips'],
    ['offerchips', 'bodyBabyofferchips'],
    ['takechips', 'bodyBabytakechips'],
    ['lookfrnd', 'bodyBabynormalchipslookfrnd'],
    ['lookbimsy', 'bodyBabynormallokbimsy'],
    ['sayyes', 'bodyBabynormalsayyes'],
    ['blank'],
  ],
});

export const Mc_Babystandingstep21 = atRadio({
  hit: 'zulihit',
  front: [{ name: 'bubbles', part: 'flyingBubbles', at: [-40.4, -53.2, 2.35, 2.35, 0, 0, 180] }],
  poses: [
    ['removetoys', 'bodyBaby34removingtoy'],
    ['bubble', 'bodyBaby34normalbubble'],
    // These three, too.
    ['Expnormalbubble', 'bodyBaby34normsl'],
    ['Exptensebubble', 'bodyBaby34tense_copy3'],
    ['Expsobbingbubble', 'bodyBaby34sobingcopy3'],
    ['pokebubble', 'bodyBaby34normalcopy3'],
    ['radio', 'bodyBaby34onmusicsystem'],
    ['lookatfriend', 'bodyBaby34willlookathercopy'],
    ['dancing', 'bodyBaby34dancing'],
    ['let’s dance on sofa', 'bodyBaby34letsdanceonsofa'],
    ['blank'],
    ['stopdancing', 'zuliStopsDancing'],
  ],
});
