// In a war between servers each city stands on an island of its own.
import { Armature } from '#core/movie/Armature';
import { BaseSpriteLayer } from '#core/scenes/layers';
import type { DisplayObject } from '#engine/index';
import { MapObjType } from '#protocol/index';
import { mapFiles } from '../data/mapFiles';
import type { WorldMapUnitData } from '../data/WorldMapUnitData';
import { worldObjects } from '../data/worldObjects';
import type { Ground } from '../world/Ground';
import type { Sight } from '../world/Sight';

export const ISLAND = 'kuafudikuai';
/** Pixels from its middle to its shores. */
const SHORE = { x: 210, y: 120 } as const;

const byDepth = (a: DisplayObject, b: DisplayObject): number => a.y - b.y || a.x - b.x;

export class GMapSubCSSucffleIslandLayer extends BaseSpriteLayer implements Ground {
  readonly isBare = false;
  private readonly islands = new Map<string, Armature>();

  constructor() {
    super('islandLayer');
    this.touchEnabled = this.touchChildren = false;
  }

  /** After the view has moved on, and after cities have come, gone or moved. */
  look(sight: Sight): void {
    const { tileWidth, tileHeight } = mapFiles.land;
    const wanted = new Map<string, WorldMapUnitData>();
    for (const unit of worldObjects.getWorldUnits().values()) {
      const { type, xTile, yTile } = unit;
      if (type === MapObjType.Player && sight.has(xTile * tileWidth, (yTile * tileHeight) / 2))
        wanted.set(`bgIsland_${xTile}_${yTile}`, unit);
    }
    for (const [name, island] of this.islands) {
      if (wanted.has(name)) continue;
      island.destroy();
      this.islands.delete(name);
    }
    const before = this.islands.size;
    for (const [name, unit] of wanted) if (!this.islands.has(name)) this.raise(name, unit);
    if (this.islands.size > before) this.sortChildren(byDepth);
  }

  /** Its middle lies under the middle of the city's ground. */
  private raise(name: string, { xTile, yTile }: WorldMapUnitData): void {
    const [left, top] = mapFiles.getMapCellPosXY(xTile, yTile);
    const island = Armature.create(this, ISLAND, ISLAND, left + mapFiles.land.tileWidth / 2, top, 0);
    island.name = name;
    this.islands.set(name, island);
  }

  /** Whether one of them lies at a point of the map. */
  reach(x: number, y: number): boolean {
    for (const island of this.islands.values())
      if (Math.hypot((x - island.x) / SHORE.x, (y - island.y) / SHORE.y) < 1) return true;
    return false;
  }

  clear(): void {
    for (const island of this.islands.values()) island.destroy();
    this.islands.clear();
  }
}
