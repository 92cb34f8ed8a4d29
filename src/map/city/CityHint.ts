// The tutorial's hint to merge: a line of arrows between two that are alike, and a hand that drags along it.
import { CGame } from '#core/hub/CGame';
import { Armature } from '#core/movie/Armature';
import { Point, Tween } from '#engine/index';
import type { MapObjType } from '#protocol/index';
import { ARMDef } from '#types/ARMDef';
import { e } from '#types/events';
import { cityBuildings } from '../data/cityBuildings';
import type { MapUnitData } from '../data/MapUnitData';
import { mapFiles } from '../data/mapFiles';
import { tutorial } from '../data/tutorial';
import { GMapViewLineEx } from '../layers/GMapViewLineEx';
import { footprintBox } from '../view/footprint';
import type { Box } from '../world/freePlace';
import type { CityScene } from './CityScene';

/** Share of the screen at each side in which a finger that carries something moves the map, and some more. */
const EDGE = 0.25;
const ARROWS = 'guide_arrow';
const SPEED = 3;
/** Of the hand, for a pixel of the map. */
const MS = 10;

type Place = [x: number, y: number];

const scratch = new Point();

/** How far the middle between two may lie beside that of the view, in pixels of the map. */
const ASIDE = [0, 80, 160, 240].flatMap((down) =>
  [0, -80, 80, -160, 160].map((across) => [across, -down] as const),
);

/** Shares of its ground, from the rear: further down, what stands before it is more often in the way. */
const SPOTS = [1 / 8, 1 / 3, 2 / 3] as const;

function placeOn({ xTile, yTile, resSize }: MapUnitData, spot = SPOTS[0]): Place {
  const [x, y] = mapFiles.getMapCellPosXY(xTile, yTile);
  const box = footprintBox(resSize, mapFiles.getTileWidth(), mapFiles.getTileHeight());
  return [x + box.x + box.width / 2, y + box.y + box.height * spot];
}

/** Along which the hand drags, and whom. */
interface Way {
  from: Place;
  to: Place;
  held: MapUnitData;
}

export class CityHint {
  private wanted: readonly [type: MapObjType, cfgId: number] | null = null;
  private way: Way | null = null;
  private line: GMapViewLineEx | null = null;
  private hand: Armature | null = null;
  private isHidden = false;

  constructor(private readonly scene: CityScene) {}

  get isPointing(): boolean {
    return this.way !== null;
  }

  /** Who carries one to the other must move the city along. */
  get isFar(): boolean {
    return this.way !== null && this.viewOf(this.way) === null;
  }

  listen(): void {
    const { event } = CGame;
    event.on(e.e21004, this.show, this);
    event.on(e.e21005, this.clear, this);
    for (const moved of [e.e20012, e.e20013] as const) event.on(moved, this.redraw, this);
    event.on(e.e99999, this.eachSecond, this);
  }

  ignore(): void {
    CGame.event.clear(this);
    this.clear();
  }

  private show(type: number, cfgId: number): void {
    this.wanted = [type, cfgId];
    this.redraw();
    this.bringIntoSight();
  }

  private eachSecond(): void {
    if (!this.way || this.isHidden) return;
    // Who has swept it off the screen in a lesson wouldn't find it again.
    if (tutorial.isLed) this.bringIntoSight();
    // Only now that the view is there it's seen what stands before him.
    if (!this.isSeenAt(this.way.held, this.way.from)) this.redraw();
  }

  /** Twins that are far from each other don't fit: who carries one to the edge moves the map along. */
  private bringIntoSight(): void {
    if (!this.way) return;
    const { from, to } = this.way;
    const { x, y } = this.scene.camera;
    const edges = this.edges;
    if (this.isFree(from, [x, y], edges) && this.isFree(to, [x, y], edges)) return;
    this.scene.camera.easeTowards(...(this.viewOf(this.way) ?? from));
  }

  /** The middle of a view in which both ends lie free; null where there's none. */
  private viewOf({ from, to }: Way): Place | null {
    const edges = this.edges;
    const [x, y] = [(from[0] + to[0]) / 2, (from[1] + to[1]) / 2];
    for (const [across, down] of ASIDE) {
      const middle: Place = [x + across, y + down];
      if (this.isFree(from, middle, edges) && this.isFree(to, middle, edges)) return middle;
    }
    return null;
  }

  /** Icons of the main screen. */
  private get edges(): readonly Box[] {
    return CGame.ui.getPanel('HudWnd')?.edges ?? [];
  }

  /** Far enough from the edges of the screen and under no icon, while the view's middle is there. */
  private isFree([x, y]: Place, [middleX, middleY]: Place, edges: readonly Box[]): boolean {
    const { scale, stageWidth, stageHeight } = this.scene.camera;
    const [across, down] = [(x - middleX) * scale, (y - middleY) * scale];
    if (Math.max(Math.abs(across) / stageWidth, Math.abs(down) / stageHeight) > 0.5 - EDGE) return false;
    const [left, top] = [stageWidth / 2 + across, stageHeight / 2 + down];
    return !edges.some((box) => left > box.left && left < box.right && top > box.top && top < box.bottom);
  }

  private redraw(): void {
    const before = String([this.way?.from, this.way?.to]);
    this.way = this.findWay();
    if (this.way && String([this.way.from, this.way.to]) !== before) this.draw(this.way);
  }

  /** Between two in view, else the nearest to each other, from one that a finger can take. */
  private findWay(): Way | null {
    if (!this.wanted) return null;
    const { x, y } = this.scene.camera;
    const edges = this.edges;
    const standing = cityBuildings.getUnitListByType(...this.wanted, false, true).map((unit) => {
      const at = placeOn(unit);
      return { unit, at, isInView: this.isFree(at, [x, y], edges) };
    });
    const pairs = standing.flatMap((one, i) => standing.slice(i + 1).map((other) => [one, other] as const));
    const lengthOf = ([{ at: one }, { at: other }]: (typeof pairs)[number]): number =>
      Math.hypot(other[0] - one[0], other[1] - one[1]);
    const areInView = (pair: (typeof pairs)[number]): number =>
      Number(pair.every(({ isInView }) => isInView));
    pairs.sort((one, other) => areInView(other) - areInView(one) || lengthOf(one) - lengthOf(other));
    for (const [one, other] of pairs)
      for (const [held, goal] of [[one, other] as const, [other, one] as const]) {
        const spot = SPOTS.find((one) => this.isSeenAt(held.unit, placeOn(held.unit, one)));
        // What is held keeps its distance from the finger.
        if (spot) return { held: held.unit, from: placeOn(held.unit, spot), to: placeOn(goal.unit, spot) };
      }
    const [nearest] = pairs;
    return nearest ? { held: nearest[0].unit, from: nearest[0].at, to: nearest[1].at } : null;
  }

  /** Whom the hand takes there, though a building may hide him. */
  unitAt(x: number, y: number): MapUnitData | null {
    const held = this.isHidden ? null : this.way?.held;
    return held && this.scene.board.cellOf(held.objId)?.IsTouch(x, y) ? held : null;
  }

  /** Nobody stands before him there. Of what is far from the screen nobody knows yet. */
  private isSeenAt({ objId }: MapUnitData, [x, y]: Place): boolean {
    const { board, camera } = this.scene;
    camera.toStage(x, y, scratch);
    const seen = board.unitAt(scratch.x, scratch.y);
    return seen === null || seen.objId === objId;
  }

  private draw({ from, to }: Way): void {
    const { hand: layer } = this.scene;
    this.line ??= new GMapViewLineEx(ARROWS);
    layer.addChildAt(this.line, 0);
    this.line.drawLine(...from, ...to, 0, SPEED);
    this.hand ??= Armature.create(layer, ARMDef.SHOUZHI, 'shouzhi1', ...from, 0);
    [this.hand.x, this.hand.y] = from;
    Tween.get(this.hand, { override: true, loop: true })
      .to({ x: from[0], y: from[1] })
      .to({ x: to[0], y: to[1] }, Math.hypot(to[0] - from[0], to[1] - from[1]) * MS);
  }

  /** Not while the player does it himself. */
  set isShown(shown: boolean) {
    this.isHidden = !shown;
    if (this.line) this.line.visible = shown;
    if (this.hand) this.hand.visible = shown;
  }

  private clear(): void {
    this.wanted = this.way = null;
    this.line?.onDestroy();
    this.line = null;
    if (this.hand) Tween.removeAll(this.hand);
    this.hand?.destroy();
    this.hand = null;
  }
}
