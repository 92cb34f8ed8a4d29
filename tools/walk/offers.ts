// What the game offers on the screen, the most inviting first: the hand, the buttons of what is open, the story's line.
// No step and no task is known by name.
import { CGame } from '#core/hub/CGame';
import { nameOf } from '#core/registry';
import { Container, type DisplayObject, Point, stage } from '#engine/index';
import type { Button } from '#kit/Button';
import { type KitObject, TextView } from '#kit/index';
import { isButton, ownerOf, ownersOf } from '#kit/touched';
import { CMapManage } from '#map/CMapManage';
import type { CityBoard } from '#map/city/CityBoard';
import type { CityMapMain } from '#map/city/CityMapMain';
import { cityUnits } from '#map/data/cityUnits';
import { mapFiles } from '#map/data/mapFiles';
import { UIWindow } from '#ui/framework/UIWindow';

export type Spot = readonly [x: number, y: number];

export interface Offer {
  name: string;
  /** The most inviting has the lowest. */
  rank: number;
  /** The place to tap. */
  from: Spot;
  /** Where to draw it: the map may move along. */
  to?: () => Spot;
  /** The hand, and the story's line: the same one leads to one thing after another. */
  leads?: boolean;
  /** A window is there for it. */
  isMain?: boolean;
}

/** Always there, and battles go on by themselves: of it only the story's line invites. */
const FURNITURE = ['HudWnd', 'HUDBannerWnd', 'GuideWnd', 'FightPVEWnd'];
const STORY_LINE = 'btnTaskInfo';
const MAP = 'the map';

export const offers = (): Offer[] =>
  [...hand(), ...buttons(), ...boxes(), anywhere()].filter(({ from }) => isOnScreen(from));

const isOnScreen = ([x, y]: Spot): boolean =>
  x >= 0 && y >= 0 && x <= CGame.stageWidth && y <= CGame.stageHeight;

const enum Rank {
  Hand,
  Story,
  /** Buttons by their colours, from here on. */
  Coloured = 2,
  /** They glow. */
  Box = 2,
  /** Out of a window, for who has what he came for: only what can be claimed comes before it. */
  Home = 2.5,
  Main,
  Closes = 6,
  Anywhere,
  /** What floats on the map. */
  OnMap = 12,
}

// ---- the hand ----------------------------------------------------------------------------------------------------------

function hand(): Offer[] {
  const overlay = CGame.ui.getPanel('GuideWnd');
  if (!overlay?.visible || !overlay.view.ShowHand.isOn) return drawingHand();
  const { x, y } = overlay.view.comHand;
  const from = [x, y + CGame.uiTopOffset] as const;
  return [{ name: `the hand at ${nameAt(from)}`, from, rank: Rank.Hand, leads: true }];
}

interface Drawing {
  readonly hint: { way: { from: Spot; to: Spot } | null };
  readonly camera: CityMapMain['camera'];
  readonly board: CityBoard;
}

/** In the city itself a hand draws one thing onto another. */
function drawingHand(): Offer[] {
  const city = CMapManage.it().cityMap as unknown as Drawing | null;
  if (!city?.hint.way) return [];
  const { from, to } = city.hint.way;
  const { camera } = city;
  const onStage = ([x, y]: Spot): Spot => stageSpot(camera, x, y);
  // Something may lie over one of them.
  const ways = [[from, to] as const, [to, from] as const];
  return ways.map(([here, there], i) => ({
    name: `the hand that draws from ${nameAt(onStage(here))}`,
    rank: Rank.Hand + i,
    leads: true,
    from: onStage(here),
    to: () => onStage(there),
  }));
}

function stageSpot(camera: Drawing['camera'], x: number, y: number): Spot {
  const { x: left, y: top } = camera.toStage(x, y, new Point());
  return [left, top];
}

/** Boxes that stand about in the city. */
function boxes(): Offer[] {
  const city = CMapManage.it().cityMap as unknown as Drawing | null;
  if (!city || !mapFiles.IsInCityMap || CGame.ui.hasPanelOpen()) return [];
  return [...cityUnits.getAllUnit().values()].flatMap((unit) => {
    if (!unit.IsMapBox) return [];
    const [x, y] = mapFiles.getMapCellPosXY(unit.xTile, unit.yTile);
    const from = stageSpot(city.camera, x + mapFiles.getTileWidth() / 2, y + mapFiles.getTileHeight() / 2);
    const isFree =
      isOnScreen(from) &&
      city.board.unitAt(...from)?.objId === unit.objId &&
      nameAt(from) === `cityMapLayer of ${MAP}`;
    return isFree ? [{ name: `box ${unit.objId}`, from, rank: Rank.Box }] : [];
  });
}

// ---- buttons -----------------------------------------------------------------------------------------------------------

/** Pages of `ButtonColor`: gold, vermilion, jade, blue. */
const COLOURS = [1, 0, 3, 2];

const buttons = (): Offer[] =>
  [...buttonsIn(stage)].flatMap((button) => {
    const window = windowOf(button.displayObject);
    const rank = rankOf(button, window);
    if (rank === null) return [];
    const name = `${placeOf(button)}${button.title && ` "${button.title}"`} of ${window}`;
    return { rank, name, from: middleOf(button), leads: rank === Rank.Story, isMain: rank === Rank.Main };
  });

/** With the part that holds it, "btnTen/btn", and what stands on that: rows of a list have no names of their own. */
function placeOf({ name, parent }: Button): string {
  if (!parent || parent instanceof UIWindow) return name;
  const told = parent.children.find((child) => child instanceof TextView && child.isShown && child.text);
  // Clocks and amounts go on by themselves.
  const text = told instanceof TextView ? told.text.replace(/\d+/g, '') : '';
  return `${[parent.name, text].filter(Boolean).join(' ')}/${name}`;
}

/** Null for what nobody has to press. */
function rankOf(button: Button, window: string): number | null {
  if (FURNITURE.includes(window)) return button.name === STORY_LINE ? Rank.Story : null;
  if (/close/i.test(button.name)) return isStoryDone() ? Rank.Home : Rank.Closes;
  const colour = COLOURS.indexOf(button.getController('ButtonColor')?.selectedIndex ?? -1);
  if (colour >= 0) return Rank.Coloured + colour;
  return window === MAP ? Rank.OnMap : null;
}

/** All that can be seen and touched. */
function* buttonsIn(parent: Container): Generator<Button> {
  for (const child of parent.children) {
    if (!child.visible || child.alpha === 0) continue;
    const owner = ownerOf(child);
    if (owner?.displayObject === child && isButton(owner)) {
      if (isFree(owner as Button)) yield owner as Button;
    } else if (child instanceof Container && child.touchChildren) yield* buttonsIn(child);
  }
}

function isFree(button: Button): boolean {
  const middle = middleOf(button);
  const hit = button.enabled && isOnScreen(middle) ? stage.hitTest(...middle) : null;
  return hit !== null && ownersOf(hit).includes(button);
}

function middleOf(object: KitObject): Spot {
  const { x, y } = object.localToGlobal(object.width / 2, object.height / 2);
  return [x, y];
}

// ---- clocks ------------------------------------------------------------------------------------------------------------

const CLOCK = /(\d+):(\d\d):(\d\d)/;

/** Seconds on the clocks that he sees: marches, and whatever is being made. */
export const clocks = (): number[] =>
  [...textsIn(stage)].flatMap((text) => {
    const [, hours, minutes, seconds] = CLOCK.exec(text) ?? [];
    return seconds ? [Number(hours) * 3600 + Number(minutes) * 60 + Number(seconds)] : [];
  });

function* textsIn(parent: Container): Generator<string> {
  for (const child of parent.children) {
    if (!child.visible || child.alpha === 0) continue;
    const owner = ownerOf(child);
    if (owner instanceof TextView) yield owner.text;
    else if (child instanceof Container) yield* textsIn(child);
  }
}

// ---- the rest ----------------------------------------------------------------------------------------------------------

/** Talks and greetings go on by a tap anywhere, and battles by themselves. */
function anywhere(): Offer {
  const from = [CGame.stageWidth / 2, CGame.stageHeight / 2] as const;
  return { name: `a tap at ${nameAt(from)}`, from, rank: Rank.Anywhere };
}

function nameAt([x, y]: Spot): string {
  const hit = stage.hitTest(x, y);
  if (!hit) return 'nothing';
  return `${ownersOf(hit).find(({ name }) => name)?.name ?? hit.name} of ${windowOf(hit)}`;
}

const windowOf = (part: DisplayObject): string =>
  ownersOf(part).flatMap((owner) => (owner instanceof UIWindow ? nameOf(owner) : []))[0] ?? MAP;

/** No button lies over the map there. */
export function isOverMap([x, y]: Spot): boolean {
  const hit = stage.hitTest(x, y);
  return !hit || windowOf(hit) === MAP;
}

const lineOfStory = (): Button | null => {
  const line = CGame.ui.getPanel('HudWnd')?.find(STORY_LINE) as Button | null;
  return line?.isShown ? line : null;
};

/** What the story's line says; "" while it isn't there. */
export const storyLine = (): string => lineOfStory()?.title ?? '';
/** Its reward waits. */
const isStoryDone = (): boolean => lineOfStory()?.getController('IsComplete')?.selectedIndex === 1;
