// Whether a touch is what a step asks for, told by the names of what lies under the finger.
import { CGame } from '#core/hub/CGame';
import type { GuideStep } from '#data/guide/GuideStep';
import { GuideActType } from '#types/guide';
import { awaitsDeed } from './isDoneAlready';

export const enum Match {
  None,
  /** It's the step's own business, such as moving the map. */
  Belongs,
  /** Close by: the step shows once more. */
  Again,
  Done,
}

export interface Touch {
  /** Names from the stage down to what was touched. */
  path: string;
  /** A click of a button, which comes after the touch. */
  isButton: boolean;
  /** When the finger was lifted, in engine time. */
  time: number;
  /** What the guide is about; 0 for what the step says. */
  target: number;
  next: GuideStep | null;
}

type Rule = (step: GuideStep, touch: Touch) => Match;

const MAPS = ['mapLayer', 'cityMapLayer'];
const hasAll = (path: string, ...names: readonly string[]): boolean =>
  names.every((name) => path.includes(name));

const always =
  (match: Match): Rule =>
  () =>
    match;

const button: Rule = ({ PanelName, BtnName }, { path, isButton }) => {
  const name = BtnName.slice(BtnName.lastIndexOf('#') + 1);
  if (!isButton) return Match.None;
  if (hasAll(path, PanelName, name)) return Match.Done;
  return CGame.ui.getTopPanelName().includes(PanelName) ? Match.Again : Match.None;
};

const map: Rule = (_, { path }) => (MAPS.some((name) => path.includes(name)) ? Match.Belongs : Match.None);

/** Where a window follows, the window takes the guide on. */
const cityMenu: Rule = ({ PanelName, BtnName }, { path, isButton, next }) => {
  const opensWindow = next?.Type === GuideActType.TYPE_CLICK_BTN && !CGame.ui.getPanelByName(next.PanelName);
  return isButton && !opensWindow && hasAll(path, PanelName, BtnName) ? Match.Done : Match.None;
};

const camp: Rule = ({ BuildType, BuildBtn }, { path, isButton, target }) => {
  if (!isButton) return Match.None;
  return hasAll(path, `objMenu_${target || BuildType}_`, BuildBtn) ? Match.Done : Match.Again;
};

/** Whoever taps twice on what the lesson before asked for still hears what comes next. */
const talk: Rule = (_, { time }) => {
  const overlay = CGame.ui.getPanel('GuideWnd');
  if (!overlay?.isShowing) return Match.None;
  return overlay.isSeenBy(time) ? Match.Done : Match.Belongs;
};

const research: Rule = ({ PanelName, BtnName }, { path, target }) =>
  hasAll(path, PanelName, `${BtnName}${target}`) ? Match.Done : Match.None;

const RULES: { readonly [Type in GuideActType]?: Rule } = {
  [GuideActType.TYPE_CLICK_BTN]: button,
  [GuideActType.TYPE_CREATE_BUILD]: button,
  [GuideActType.TYPE_BUILD_BTN]: ({ BuildBtn }, { path, isButton }) =>
    isButton && path.includes(BuildBtn) ? Match.Done : Match.None,
  [GuideActType.TYPE_MAP_UNLOCK]: map,
  [GuideActType.TYPE_SOFT_UNLOCK_MAP]: map,
  [GuideActType.TYPE_MAP_UNLOCK_COMPLETE]: map,
  [GuideActType.TYPE_GOTO_DUPLICATE]: map,
  [GuideActType.TYPE_CITY_MENU]: cityMenu,
  [GuideActType.TYPE_CREATE_ARMY]: camp,
  [GuideActType.TYPE_UPGRADE_COLLEGE]: research,
  [GuideActType.TYPE_TALK]: talk,
  [GuideActType.TYPE_REPAIR]: always(Match.Again),
  [GuideActType.TYPE_CLICK_ALPHA_BTN]: always(Match.Done),
};

export const matchTouch: Rule = (step, touch) => {
  const match = RULES[step.Type]?.(step, touch) ?? Match.None;
  return match === Match.Done && awaitsDeed(step) ? Match.Again : match;
};
