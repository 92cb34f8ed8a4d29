// Asks for what stands around the view before it gets there: the slower the line and the quicker the finger, the farther
// ahead of it.
import { now } from '#engine/index';
import { mapFiles } from '../data/mapFiles';
import { worldSight } from '../data/worldSight';
import { MapMgr } from '../messages/MapMgr';
import type { MapCamera } from '../view/MapCamera';

interface Place {
  readonly x: number;
  readonly y: number;
}

/** Tiles that the view may move before the next question: on its way, and where it comes to rest. */
const MOVING = { columns: 4, rows: 12 };
const RESTING = { columns: 1, rows: 2 };
/** Tiles ahead of the view at most: what is told there reaches back to what is known. */
const AHEAD = { columns: 14, rows: 56 };

/** ms between two questions, and after which a new one is worth it although none was answered. */
const APART = 400;
const PATIENCE = 6000;
/** ms over which the speed of the view is taken, and after which a view that stands still doesn't go on at once. */
const SAMPLE = 150;
const PAUSE = 600;

/** Of a tile at least 0 and below `count`, at most `limit` away from `from`. */
const ahead = (from: number, way: number, limit: number, count: number): number =>
  Math.max(0, Math.min(count - 1, from + Math.round(Math.max(-limit, Math.min(limit, way)))));

export class WorldStream {
  /** The middle of the last question: around it everything is known, or on its way. */
  private asked: Place = { x: 0, y: 0 };
  private askedAt = Number.NEGATIVE_INFINITY;
  /** Questions on their way, oldest first. */
  private readonly waiting: { place: Place; since: number }[] = [];
  /** ms that the last answer took. */
  private delay = 1000;

  /** The view when it last moved, and pixels of the map a millisecond. */
  private readonly last = { x: 0, y: 0, time: 0 };
  private readonly speed = { x: 0, y: 0 };

  /** The view begins anew: around this place everything is known. */
  begin(place: Place): void {
    this.waiting.length = 0;
    this.asked = place;
  }

  /** The view has gone elsewhere at once, which tells nothing of where it will be next. */
  jump({ x, y }: MapCamera): void {
    Object.assign(this.last, { x, y, time: now() });
    this.speed.x = this.speed.y = 0;
  }

  /** A list has come. */
  hear({ x, y }: Place): void {
    const { waiting } = this;
    const index = waiting.findIndex(({ place }) => place.x === x && place.y === y);
    const [answered] = waiting.splice(0, index + 1).slice(-1);
    if (answered) this.delay = now() - answered.since;
    else if (waiting.length === 0) this.asked = { x, y };
  }

  /** `tile`: in the middle of the view. */
  follow(tile: Place, camera: MapCamera): void {
    const time = now();
    this.measure(camera, time);
    if (time - this.askedAt < APART) return;
    const { asked } = this;
    const isResting = time - this.last.time > PAUSE;
    const { x, y } = isResting ? tile : this.goal(tile);
    const far = isResting ? RESTING : MOVING;
    const isFar = Math.abs(x - asked.x) >= far.columns || Math.abs(y - asked.y) >= far.rows;
    const isLost = this.waiting.length > 0 && time - this.askedAt > PATIENCE;
    if (isFar || isLost) this.ask({ x, y }, time);
  }

  /** Where the view will be when the answer comes. */
  private goal({ x, y }: Place): Place {
    const { tileWidth, tileHeight, mapRow, mapCol } = mapFiles.land;
    const time = this.delay + APART;
    return {
      x: ahead(x, (this.speed.x * time) / tileWidth, AHEAD.columns, mapRow),
      y: ahead(y, (this.speed.y * time) / (tileHeight / 2), AHEAD.rows, mapCol),
    };
  }

  private measure({ x, y }: MapCamera, time: number): void {
    const { last, speed } = this;
    const passed = time - last.time;
    if (passed < SAMPLE || (x === last.x && y === last.y)) return;
    speed.x = (x - last.x) / passed;
    speed.y = (y - last.y) / passed;
    last.x = x;
    last.y = y;
    last.time = time;
  }

  private ask(place: Place, time: number): void {
    this.asked = place;
    this.askedAt = time;
    this.waiting.push({ place, since: time });
    worldSight.isOnlyRefreshData = true;
    MapMgr.it().sendWorldMapRefresh(place.x, place.y);
  }
}
