// What a window says of itself where it registers.
import type { LayerDefine } from '#core/scenes/LayerDefine';
import type { KitObject } from '#kit/index';
import type { TextKey } from '#ui/bindings/texts';

export type UILayer = Extract<
  keyof LayerDefine,
  'UIMain' | 'TweenLayer' | 'UITips' | 'UIRollContent' | 'UIGuide' | 'UINetTip' | 'UIMinGameBtn'
>;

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
}

/** Members that can be tapped. */
export type Tappable<View> = string &
  { [Name in keyof View]: View[Name] extends KitObject ? Name : never }[keyof View];
