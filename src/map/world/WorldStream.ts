// Asks for what stands around the view as it moves on, early enough that nobody sees it come.
import { now } from '#engine/index';
import { worldSight } from '../data/worldSight';
import { MapMgr } from '../messages/MapMgr';

/** Tiles that the view may move before the next question: on its way, and where it comes to rest. */
const MOVING = { columns: 4, rows: 12 };
const RESTING = { columns: 1, rows: 2 };
/** ms between two questions. */
const APART = 400;

export class WorldStream {
  /** Around this tile everything is known, or asked for. */
  private known = { x: 0, y: 0 };
  private askedAt = 0;

  isKnown(place: { x: number; y: number }): void {
    this.known = place;
  }

  follow(x: number, y: number, isResting: boolean): void {
    const far = isResting ? RESTING : MOVING;
    const { known } = this;
    const isFar = Math.abs(x - known.x) >= far.columns || Math.abs(y - known.y) >= far.rows;
    if (!isFar || now() - this.askedAt < APART) return;
    this.known = { x, y };
    this.askedAt = now();
    worldSight.isOnlyRefreshData = true;
    MapMgr.it().sendWorldMapRefresh(x, y);
  }
}
