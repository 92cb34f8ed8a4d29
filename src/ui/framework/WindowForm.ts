// What a window says of itself where it registers.
import type { LayerDefine } from '#core/scenes/LayerDefine';
import type { KitObject } from '#kit/index';
import type { TextKey } from '#ui/bindings/texts';

export type UILayer = Extract<
  keyof LayerDefine,
  'UIMain' | 'TweenLayer' | 'UITips' | 'UIRollContent' | 'UIGuide' | 'UINetTip' | 'UIMinGameBtn'
>;

/** What others ask of a window before they open, close or wait for it. */
export type WindowKind =
  /** Part of the screen: the player isn't "in a window" while it's open. */
  | 'background'
  /** Crosses whatever the player is in: no other window notices it. */
  | 'passing'
  /** Stays when all windows close. */
  | 'lasting'
  /** Isn't hidden while a battle takes the screen. */
  | 'overBattles'
  /** Doesn't open while the player fights in the war between servers. */
  | 'closedInWar'
  /** Closes when the player leaves his alliance. */
  | 'membersOnly'
  /** Something good has happened: the tutorial waits until the player has seen it. */
  | 'celebration'
  /** Shows something new, one after the other, and nothing else is seen meanwhile. */
  | 'presentation'
  /** A small game that tells its own end, also after a broken line. */
  | 'game'
  /** The player answers it before the tutorial points at anything. */
  | 'question';

export interface WindowForm<Member extends string = string> {
  /** What it's opened by, where its layout has another name. */
  name?: string;
  /** What only the arguments tell, `onInit` writes: `this.frame.setTitle(…)`. */
  title?: TextKey;
  /** Members that close it at a tap, beside the frame's own button. */
  closedBy?: readonly Member[];
  /** Where it lies, if not on `UIMain`. */
  layer?: UILayer;
  /** Fills the screen: what lies behind needn't be drawn. */
  coversMap?: boolean;
  is?: readonly WindowKind[];
}

/** Members that can be tapped. */
export type Tappable<View> = string &
  { [Name in keyof View]: View[Name] extends KitObject ? Name : never }[keyof View];
