// Whose land lies where: alliances claim it with their lands and towers, and build the rest on it.
import { TMapSpace } from '#map/data/TMapSpace';
import type { Point } from '#protocol/common';
import { MapObjType, type WorldMapData, type WorldMapGang } from '#protocol/records/world';
import settings from '../../../../content/settings/limits/alliance.json' with { type: 'json' };
import { coverOf, sizeAt } from '../footprints';
import { type BuildingType, infoOf } from './alliances';

/** Steps from the building to the border. */
const REACH: Partial<Record<MapObjType, number>> = {
  [MapObjType.GangLand]: settings.Family.LandRange,
  [MapObjType.GangPagoda]: settings.Family.GangPagodaRange,
};

interface Claim {
  gang: WorldMapGang;
  /** Nothing can be built on it before, nor while its building is torn down. */
  isFirm: boolean;
  tiles: ReadonlySet<string>;
}

/** By building and place: each world has its own. */
const claimed = new Map<string, ReadonlySet<string>>();

function tilesAround({ Id, Type, CId, Pos }: WorldMapData, reach: number): ReadonlySet<string> {
  const building = `${Id}_${Pos.X}_${Pos.Y}`;
  const known = claimed.get(building);
  if (known) return known;
  const around = TMapSpace.getBuildRecFullArray(Pos.X, Pos.Y, sizeAt({ Type, CId }), reach).values;
  const tiles = new Set(around.map(({ x, y }) => `${x}_${y}`));
  claimed.set(building, tiles);
  return tiles;
}

function claimOf(building: WorldMapData): Claim | [] {
  const reach = REACH[building.Type];
  const { Gang } = building;
  if (!reach || !Gang) return [];
  const info = infoOf(building);
  const isFirm = Boolean(info?.BGood && !info.Check);
  const { Id, Name, Code, Flag, Color } = Gang;
  return { gang: { Id, Name, Code, Flag, Color }, isFirm, tiles: tilesAround(building, reach) };
}

/** New land must be nobody's; everything else stands on the alliance's own. */
export function isOnRightLand(
  all: readonly WorldMapData[],
  gang: number,
  Type: BuildingType,
  Pos: Point,
): boolean {
  const claims = all.flatMap(claimOf);
  const tiles = coverOf({ Type, CId: 0, Pos });
  if (Type === MapObjType.GangLand)
    return !claims.some((claim) => tiles.some((tile) => claim.tiles.has(tile)));
  const own = claims.filter((claim) => claim.gang.Id === gang && claim.isFirm);
  return tiles.every((tile) => own.some((claim) => claim.tiles.has(tile)));
}

/** Towns that another alliance owns now, or none: those on whose land they lie have them. */
export function ownedTowns(all: readonly WorldMapData[]): WorldMapData[] {
  const firm = all.flatMap(claimOf).filter(({ isFirm }) => isFirm);
  return all.flatMap((town) => {
    if (town.Type !== MapObjType.GangResource) return [];
    const tile = `${town.Pos.X}_${town.Pos.Y}`;
    const owner = firm.find(({ tiles }) => tiles.has(tile))?.gang;
    if ((owner?.Id ?? 0) === (town.Gang?.Id ?? 0)) return [];
    const { Gang: _, ...rest } = town;
    return [owner ? { ...rest, Gang: owner } : rest];
  });
}
