// How each kind of step shows itself: where its target is now, what the hand does there, and what else happens.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { GuideMgr } from '#data/guide/GuideMgr';
import type { GuideStep } from '#data/guide/GuideStep';
import { type Point, stage } from '#engine/index';
import { ownersOf } from '#kit/index';
import { CMapManage } from '#map/CMapManage';
import { MapObjType } from '#protocol/index';
import { e } from '#types/events';
import { GuideActType, GuideModel, GuideType } from '#types/guide';

/** Pages of the overlay. */
export const enum Page {
  None = 0,
  /** The stage is dark but for a hole. */
  Click = 1,
  Story = 2,
  Black = 3,
  Action = 4,
}

export interface Display {
  page?(step: GuideStep): Page;
  /** Null while it's missing. Without this nothing is pointed at. `brings`: the view may move there. */
  find?(step: GuideStep, target: number, brings: boolean): Point | null;
  /** Places beside the screen count as missing for a moment; what can be done about it? */
  whenBeside?(target: number): void;
  /** Windows cover it. */
  isOnMap?: true;
  /** What is beside the screen is pointed at, too. */
  goesAnywhere?: true;
  /** The hand alone, or along a slider. */
  hand?: 'only' | 'slides';
  /** It is looked at again each second, though nothing is pointed at. */
  follows?: true;
  /** Said in place of the step's own text; undefined where that fits. */
  words?(): string | undefined;
  /** What happens besides, each time that it's shown. */
  also?(step: GuideStep, target: number): void;
}

/** The view may still move there. */
const ON_MAP = { isOnMap: true, goesAnywhere: true } as const;

const black = (): Page => Page.Black;

export const isOnStage = ({ x, y }: Point): boolean =>
  x >= 0 && y >= 0 && x <= CGame.stageWidth && y <= CGame.stageHeight;

/** A tap there wouldn't reach the map. */
export function isUnderIcons({ x, y }: Point): boolean {
  const hit = stage.hitTest(x, y);
  return hit !== null && ownersOf(hit).some((owner) => owner === CGame.ui.getPanel('HudWnd'));
}

/** Pixels that the main screen's icons take at the edges of the city, with half of what is pointed at. */
const ICONS = { start: 150, end: 240, above: 290, below: 340 };

function isFree({ x, y }: Point): boolean {
  const [left, right] = App.isRTFModel ? [ICONS.end, ICONS.start] : [ICONS.start, ICONS.end];
  return x > left && x < CGame.stageWidth - right && y > ICONS.above && y < CGame.stageHeight - ICONS.below;
}

/** The view only moves when it must. */
function inSight(brings: boolean, find: (moves: boolean) => Point | null): Point | null {
  const place = find(false);
  return brings && place && (!isFree(place) || isUnderIcons(place)) ? find(true) : place;
}

const button = ({ PanelName, BtnName }: GuideStep): Point | null =>
  CGame.ui.getPanelByName(PanelName)?.getButtonPos(BtnName) ?? null;
const numbered = (step: GuideStep, target: number): Point | null =>
  button({ ...step, BtnName: `${step.BtnName}${target}` });

const overBuilding = (type: number, name: string, brings: boolean): Point | null =>
  inSight(brings, (moves) => CMapManage.it().getGuideBuildObjectPosByType(type, name, moves));
/** Its sign gives way to the icons at the edges, so it's brought into the middle. */
const overArea = (area: number, name: string, brings: boolean): Point | null =>
  CMapManage.it().getGuideMapUnlockTilePos(area, name, brings);

/** The city draws the way from one to the other. */
const merge = (kind: MapObjType, byStep: boolean): Display => ({
  also: ({ BuildType }, target) => CGame.dispatchEvent(e.e21004, kind, byStep ? BuildType : target),
  words: () => (CMapManage.it().isMergeFar ? 'guide.merge.far' : undefined),
});

const area: Display = {
  find: ({ BuildType, BuildBtn }, target, brings) => overArea(target || BuildType, BuildBtn, brings),
  ...ON_MAP,
};

export const DISPLAYS: { readonly [Type in GuideActType]?: Display } = {
  [GuideActType.TYPE_TALK]: { page: ({ Model }) => (Model === GuideModel.COMPEL ? Page.Story : Page.Click) },
  [GuideActType.TYPE_CLICK_BTN]: { find: button },
  [GuideActType.TYPE_GUIDE_BATTLE]: {
    page: ({ GuideType: kind }) => (kind === GuideType.GUIDE_TYPE_MAIN ? Page.Black : Page.Click),
    also: () => void GuideMgr.it().sendPlayGuideBattle(),
  },
  [GuideActType.TYPE_BUILD_BTN]: {
    find: ({ BuildType, BuildBtn }, _, brings) => overBuilding(BuildType, BuildBtn, brings),
    ...ON_MAP,
  },
  [GuideActType.TYPE_TIP_INFO]: {},
  [GuideActType.TYPE_MAP_UNLOCK]: area,
  [GuideActType.TYPE_GOTO_DUPLICATE]: area,
  [GuideActType.TYPE_SOFT_UNLOCK_MAP]: area,
  [GuideActType.TYPE_MAP_UNLOCK_COMPLETE]: {
    find: ({ BuildType, BuildBtn, BtnName }, _, brings) =>
      overArea(BuildType, BuildBtn, brings) ?? overArea(BuildType, BtnName, brings),
    ...ON_MAP,
  },
  [GuideActType.TYPE_DRAG_ARMY]: { page: () => Page.Action, ...merge(MapObjType.Arm, true) },
  [GuideActType.TYPE_DRAG_BUILD]: { page: () => Page.Action, ...merge(MapObjType.Build, true) },
  [GuideActType.TYPE_COMP_ARMY]: merge(MapObjType.Arm, false),
  [GuideActType.TYPE_COMP_BUILD]: merge(MapObjType.Build, false),
  [GuideActType.TYPE_REPAIR]: {
    find: ({ BuildType, BuildBtn }, _, brings) =>
      inSight(brings, (moves) =>
        CMapManage.it().getGuideBuildObjectPosByCfgID(BuildType, BuildBtn, true, moves),
      ),
    ...ON_MAP,
  },
  [GuideActType.TYPE_OPEN_BOX]: {
    find: (_step, _target, brings) => inSight(brings, (moves) => CMapManage.it().getGuideBoxPos(moves)),
    ...ON_MAP,
  },
  [GuideActType.TYPE_CITY_MENU]: {
    find: ({ PanelName, BtnName }) => CMapManage.it().getGuideCityMapSpecialMenuPos(PanelName, BtnName),
  },
  [GuideActType.TYPE_CREATE_BUILD]: {
    find: numbered,
    whenBeside: (target) => CGame.dispatchEvent(e.e10018, target),
  },
  [GuideActType.TYPE_CREATE_ARMY]: {
    // Whoever trains many stays with his camp.
    find: ({ BuildType, BuildBtn }, target) => overBuilding(target || BuildType, BuildBtn, true),
    ...ON_MAP,
  },
  [GuideActType.TYPE_UPGRADE_COLLEGE]: { find: numbered, goesAnywhere: true },
  [GuideActType.TYPE_AUTO_UNLOCK]: {
    page: black,
    also: ({ BuildType }) => CGame.dispatchEvent(e.e21009, BuildType),
  },
  [GuideActType.TYPE_AUTO_BATTLE_INTO]: { page: black, follows: true },
  [GuideActType.TYPE_CLICK_ALPHA_BTN]: { page: () => Page.Story, find: button, hand: 'only' },
  [GuideActType.TYPE_DRAG_SLIDER]: { find: button, hand: 'slides' },
};
