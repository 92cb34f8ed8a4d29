// One march: its way, and the army on it, where the server's clock says it is.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { BaseSpriteLayer } from '#core/scenes/layers';
import { Point } from '#engine/index';
import { MarchType } from '#protocol/index';
import { CMovieActionType } from '#types/guide';
import { mapFiles } from '../data/mapFiles';
import { ownCity } from '../data/ownCity';
import type { WorldMarchData } from '../data/WorldMarchData';
import { GMapViewLine } from './GMapViewLine';
import { GMapViewWorldMarchArmy, skinOf } from './GMapViewWorldMarchArmy';
import { wordsOf } from './marchWords';
import type { Sight } from './Sight';
import { WorldUnitTalkObject } from './WorldUnitTalkObject';

/** A finger hits the army this near to its middle, and its way this near to the line. */
const REACH = { army: 60, middle: 15, line: 14 } as const;

/** The signs of scouts, and of a march that was sped up, creep so much faster. */
const HURRY = 2.5;

/** The way of the march whose menu is open glows: ms of a wave, and how far it fades. */
const GLOW = { wave: 700, depth: 0.5 } as const;

/** ms between two calls of an army, and how far above it they stand. */
const TALK = { pause: 10_000, above: 60 } as const;

/** Signs of the way by whose march it is. */
const SIGNS = {
  own: 'arrow_1',
  scout: 'arrow_2',
  hostile: 'arrow_3',
  ally: 'arrow_4',
  other: 'arrow_5',
} as const;

function signOf(march: WorldMarchData): string {
  const gang = ownCity.getBanner();
  if (march.type === MarchType.Look) return SIGNS.scout;
  if (march.IsOwn) return SIGNS.own;
  if (gang > 0 && march.gangID === gang) return SIGNS.ally;
  const isAtUs = march.endUserId === App.P.getUserId() || (gang > 0 && march.endGangId === gang);
  return isAtUs && march.type !== MarchType.ZSFreeGift ? SIGNS.hostile : SIGNS.other;
}

/** Of a large target the army stops at the edge, not in the middle: half tiles upwards by its size. */
const RAISE: Readonly<Record<number, number>> = { 4: 0.5, 9: 1, 16: 1.5, 64: 2.5 };

/** A new list brings the same marches again: what decides how one looks. */
const looksOf = (march: WorldMarchData): string =>
  [
    ...[march.type, march.arrow, march.xStart, march.yStart, march.xEnd, march.yEnd],
    ...[signOf(march), skinOf(march)],
  ].join();

/** What all marches follow, in one object: numbers handed over one by one leave garbage in each frame. */
export interface Moment {
  /** Of the server's clock. */
  seconds: number;
  /** Pixels that the signs of all ways have crept since they began. */
  crept: number;
  time: number;
  /** Whether boats stay behind there, in pixels of the map. */
  isLand(x: number, y: number): boolean;
}

/** Most armies move by less in a frame. What hasn't moved isn't worked out anew. */
const inQuarters = (pixels: number): number => Math.round(pixels * 4) / 4;

export class GMapViewWorldMarchObject extends BaseSpriteLayer {
  /** Lies below the names of places, while the army passes over them. */
  readonly line = new GMapViewLine();
  private readonly army = new GMapViewWorldMarchArmy();
  private talk: WorldUnitTalkObject | null = null;
  private talkedAt = Number.NEGATIVE_INFINITY;
  private looks = '';
  march: WorldMarchData | null = null;
  /** Ends of its way, in pixels of the map. */
  from = { x: 0, y: 0 };
  private to = { x: 0, y: 0 };
  private readonly spot = new Point();
  /** A battle is shown in its place. */
  isFighting = false;
  /** Its menu is open. */
  isLit = false;

  constructor() {
    super('march');
    this.touchEnabled = this.touchChildren = false;
    this.addChild(this.army);
  }

  setData(march: WorldMarchData): void {
    this.march = march;
    const looks = looksOf(march);
    if (looks === this.looks) return;
    this.looks = looks;
    const middle = (x: number, y: number, raise: number) => {
      const [left, top] = mapFiles.getMapCellPosXY(x, y);
      const { tileWidth, tileHeight } = mapFiles.land;
      return { x: left + tileWidth / 2, y: top + tileHeight * (0.5 - raise) };
    };
    const target = RAISE[march.targetSize] ?? 0;
    const [start, end] = march.IsReturn ? [target, 0.5] : [0.5, target];
    this.from = middle(march.xStart, march.yStart, start);
    this.to = middle(march.xEnd, march.yEnd, end);
    this.line.drawLine(this.from.x, this.from.y, this.to.x, this.to.y, signOf(march));
    if (this.army.isThere) this.showArmy();
    if (march.IsReturn) this.talk?.clean();
  }

  private showArmy(): void {
    if (this.march) this.army.show(this.march, CMovieActionType.RUN, this.from, this.to);
  }

  // ---- what is seen ----------------------------------------------------------------------------------------------

  look(sight: Sight): void {
    this.visible = !this.isFighting && !(this.march?.IsHiddenMember ?? true);
    this.line.visible = this.visible;
    if (this.visible) this.line.look(sight);
  }

  /** Where the army is now, in pixels of the map. Always the same object. */
  get place(): Readonly<{ x: number; y: number }> {
    return this.placeAt(CGame.time.serverUTime / 1000);
  }

  /** `seconds` of the server's clock. */
  private placeAt(seconds: number): Readonly<{ x: number; y: number }> {
    const { march, from, to, spot } = this;
    const share = march?.progressAt(seconds - march.startTime) ?? 0;
    spot.x = from.x + (to.x - from.x) * share;
    spot.y = from.y + (to.y - from.y) * share;
    return spot;
  }

  /** Moves on: once a frame. */
  follow(sight: Sight, { seconds, crept, time, isLand }: Moment): void {
    const { march } = this;
    if (!march || !this.visible) return;
    const hurries = march.type === MarchType.Look || march.addSpeedReport.length > 0;
    this.line.creep(crept * (hurries ? HURRY : 1));
    this.line.alpha = this.isLit
      ? 1 - (GLOW.depth * (1 + Math.cos((time / GLOW.wave) * 2 * Math.PI))) / 2
      : 1;
    const { x, y } = this.placeAt(seconds);
    if (!sight.has(x, y)) {
      this.dropArmy();
      return;
    }
    if (!this.army.isThere) this.showArmy();
    this.army.x = inQuarters(x);
    this.army.y = inQuarters(y);
    if (this.army.boat) this.army.boat.visible = !isLand(x, y);
    if (march.IsOwn && !march.IsReturn) this.speak(march, time);
  }

  /** Calls out now and then; the bubble goes with the army. */
  private speak(march: WorldMarchData, time: number): void {
    if (time - this.talkedAt > TALK.pause) {
      this.talkedAt = time;
      const words = wordsOf(march);
      if (!words) return;
      this.talk ??= this.takeTalk();
      this.talk?.setInfo(words);
      this.talk?.playMovie();
    }
    this.talk?.standAt(this.army.x, this.army.y - TALK.above);
  }

  private takeTalk(): WorldUnitTalkObject | null {
    const talk = WorldUnitTalkObject.make();
    if (talk?.displayObject) this.addChild(talk.displayObject);
    return talk;
  }

  private dropArmy(): void {
    this.talk?.clean();
    this.army.clear();
  }

  // ---- touches ---------------------------------------------------------------------------------------------------

  /** Points are pixels of the map. */
  isArmyAt(x: number, y: number): boolean {
    const { army } = this;
    if (!army.isThere || !this.visible) return false;
    return Math.abs(x - army.x) <= REACH.army && Math.abs(y - army.y + REACH.middle) <= REACH.army;
  }

  isLineAt(x: number, y: number): boolean {
    const { from, to } = this;
    const [dx, dy] = [to.x - from.x, to.y - from.y];
    const length = Math.hypot(dx, dy);
    if (!this.visible || length === 0) return false;
    const along = ((x - from.x) * dx + (y - from.y) * dy) / length;
    const aside = Math.abs((x - from.x) * dy - (y - from.y) * dx) / length;
    return along >= 0 && along <= length && aside <= REACH.line;
  }

  onDestroy(): void {
    this.dropArmy();
    this.talk?.onDestroy();
    this.talk = null;
    this.talkedAt = Number.NEGATIVE_INFINITY;
    this.line.clear();
    this.line.removeFromParent();
    this.march = null;
    this.looks = '';
    this.isFighting = this.isLit = false;
    this.removeFromParent();
  }
}
