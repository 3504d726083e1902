/** The words that rules, clips, controller and page share. They know nothing of any of these. */
import type { PointData } from 'pixi.js';

export type Character = 'baby' | 'mother' | 'friend';
export type Mood = 'watch' | 'tense' | 'sobbing';

/** What each character can ask for by a picture in her thought bubble, level by level. */
interface Wishes {
  baby: Words<
    | 'h_zuli h_movecrib h_drawer h_magzine h_specs h_paper1 h_paper2 h_specs1 h_zuli1 h_crayon h_zuli2 h_plane h_phone'
    | 'h_chips h_door h_friend h_drawer h_zuli h_zuli1 h_blanket'
    | 'h_burger h_sauce h_water h_glass h_zuli h_spoon h_cloth h_move'
    | 'h_door h_zuli h_cloth h_zuli1 h_drawer h_toy1 h_toy2 h_toy3'
    | 'h_sauce h_glass h_cloth h_zuli h_broom'
    | 'h_crib h_blanket'
  >;
  mother: Words<'h_zuli h_blanket h_bag h_door h_mom'>;
  friend: Words<
    | 'h_swing h_zuli h_radio h_bimsy h_sheet h_remove'
    | 'h_fries h_sauce h_juice h_bimsy h_rub'
    | 'h_door h_dustbin h_plane h_crib h_sheet h_blanket h_door1 h_bimsy1'
  >;
}
export type Wish<Who extends Character = Character> = Wishes[Who];

/** What a child asks for without a picture: only the pointing hand shows it, once `game.invite` has opened it. */
export type Cue = Words<'blowBubbles wriggle wriggleToo answerPhone'>;

/** A way onwards, for which nobody waits. `game.invite` opens it too. */
export type Way = Words<'openCupboard followArrow'>;

/** What the dialogue balloon can say. */
export type Caption = Words<
  | 'shopdiag hurray whatdiag magzinediag planediag clockdiag callbimsy talkbimsy talkbimsy1'
  | 'fundiag dancediag flydiag sorrydiag itsok fooddiag'
  | 'shout cookiediag okdiag ohno needdiag byediag kitchendiag momcome momdiag'
>;

type Words<Text extends string> = Text extends `${infer Word} ${infer More}` ? Word | Words<More> : Text;

/** What a child sees and can do now: all that somebody needs who plays without a list of steps. */
export interface View {
  /** The button that leads on from a screen or from the level-complete panel. */
  button?: PointData;
  /** The pictures in the thought bubbles that are open. */
  wishes: { who: Character; picture?: string }[];
  /** Where pointing hands touch the stage. */
  fingertips: PointData[];
  /** What can be tapped. */
  taps: Spot[];
  /** What is being carried, and where it is wanted. */
  carried?: string;
  drops: Spot[];
  /** What is to be rubbed with the thing carried. */
  rubs: Spot[];
}

/** A thing in the scene, and a point of the stage that lies on it; none while it can't be reached. */
export interface Spot {
  name: string;
  at?: PointData;
}
