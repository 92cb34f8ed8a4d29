// Alliances that are in every world from the start, with their land and what they've built on it.
import type { Point, Time } from '#protocol/common';
import type { GangBuildInfo } from '#protocol/records/alliance';
import { MapObjType, type WorldMapData, type WorldMapGang } from '#protocol/records/world';
import { VILLAGES } from '../../../../content/world/looks';
import { homes, type Place } from '../../../../content/world/places';
import { ALLIANCE_ROWS, worldTables } from '../../../../content/world/tables';
import { isOpenGround } from '../../../../content/world/terrain';
import { now } from '../../players';
import { coverOf, sizeAt } from '../footprints';
import { distance } from '../ways';

/** `seat`: the place for a city where their land is. */
const ALLIANCES = [
  { seat: 5, gang: { Id: 20001, Name: 'Crane Banner', Code: 'CRN', Flag: 1, Color: 1 } },
  { seat: 21, gang: { Id: 20002, Name: 'Iron Lotus', Code: 'LOT', Flag: 2, Color: 2 } },
  { seat: 45, gang: { Id: 20003, Name: 'Night Lanterns', Code: 'NLT', Flag: 3, Color: 3 } },
  { seat: 81, gang: { Id: 20004, Name: 'Salt Road Company', Code: 'SRC', Flag: 4, Color: 4 } },
] as const;

/** Widths of a tile around their seat in which rulers belong to them. */
const FAR = 40;

const placeOf = ({ x, y }: Place): Point => ({ X: x, Y: y });
const seatOf = (seat: number): Point => placeOf(homes[seat] as Place);

export const allianceSeats = ALLIANCES.map(({ seat, gang }) => ({ gang, seat: seatOf(seat) }));

const nearest = (place: Point) =>
  allianceSeats
    .map(({ seat, gang }) => ({ gang, far: distance(seat, place) }))
    .reduce((best, one) => (one.far < best.far ? one : best));

export function allianceAt(place: Point): WorldMapGang | undefined {
  const { gang, far } = nearest(place);
  return far < FAR ? gang : undefined;
}

/** However far it is. */
export const nearestAlliance = (place: Point): WorldMapGang => nearest(place).gang;

// ---- buildings -----------------------------------------------------------------------------------------------

/** The record of each kind that tells of the building. */
export const PARTS = {
  [MapObjType.GangLand]: 'Land',
  [MapObjType.GangPagoda]: 'Pagoda',
  [MapObjType.GangIron]: 'Iron',
  [MapObjType.GangBag]: 'Bag',
} as const;
export type BuildingType = keyof typeof PARTS;

export const isBuilding = (type: MapObjType): type is BuildingType => type in PARTS;

export const infoOf = ({ Type, Gang }: WorldMapData): GangBuildInfo | undefined =>
  isBuilding(Type) ? Gang?.[PARTS[Type]]?.BuildInfo : undefined;

const TROOPS = 500;

/** `share` of it stands already; `speed`: points a second. */
function stateOf(CId: number, share: number, speed: number, since: Time): GangBuildInfo {
  const HpMax = worldTables.GangBuild.find(({ Id }) => Id === CId)?.BuildValue ?? 1;
  const HpCur = Math.floor(HpMax * share);
  return { BGood: share === 1, HpCur, Do: speed, DoTime: since, HpMax, Check: 0, Arms: 0, MaxArms: TROOPS };
}

export function allianceBuilding(
  gang: WorldMapGang,
  Type: BuildingType,
  CId: number,
  Pos: Point,
  { share = 1, speed = 0, since = now() } = {},
): WorldMapData {
  const Id = `alliance_${gang.Id}_${Type}_${Pos.X}_${Pos.Y}`;
  const BuildInfo = stateOf(CId, share, speed, since);
  const own = { CId, Pos, BuildInfo, Time: since, Exp: BuildInfo.HpCur, Save: 0 };
  const record = Type === MapObjType.GangPagoda ? { Id, ...own } : own;
  return { Id, Type, CId, Pos, Gang: { ...gang, [PARTS[Type]]: record } };
}

/**
 * Around their land, as far as the ground allows: what they've built, and a town. The last tower waits for members who
 * go on building it.
 */
const AROUND: readonly { type: MapObjType; row: number; aside: Point; share?: number }[] = [
  { type: MapObjType.GangPagoda, row: ALLIANCE_ROWS.tower, aside: { X: 3, Y: -6 } },
  { type: MapObjType.GangIron, row: ALLIANCE_ROWS.mines, aside: { X: -4, Y: -2 } },
  { type: MapObjType.GangBag, row: ALLIANCE_ROWS.warehouse, aside: { X: 4, Y: 3 } },
  { type: MapObjType.GangPagoda, row: ALLIANCE_ROWS.tower, aside: { X: -3, Y: 7 }, share: 0.3 },
  { type: MapObjType.GangResource, row: VILLAGES[0] ?? 0, aside: { X: 5, Y: -2 } },
];
/** Tiles from there in which a free place is looked for. */
const SEARCHED = 4;
const STEPS = Array.from({ length: 2 * SEARCHED + 1 }, (_, i) => i - SEARCHED);
const SPOTS = STEPS.flatMap((X) => STEPS.map((Y): Point => ({ X, Y: 2 * Y })));

function freeSpot(near: Point, type: MapObjType, taken: ReadonlySet<string>): Point | undefined {
  const size = sizeAt({ Type: type, CId: 0 });
  const spots = SPOTS.map(({ X, Y }): Point => ({ X: near.X + X, Y: near.Y + Y }));
  return spots
    .sort((a, b) => distance(a, near) - distance(b, near))
    .find(
      (Pos) =>
        isOpenGround(Pos.X, Pos.Y, size) &&
        !coverOf({ Type: type, CId: 0, Pos }).some((tile) => taken.has(tile)),
    );
}

/** Since the world has opened. */
export function allianceBuildings(since: Time): WorldMapData[] {
  const cities = homes.map((home) => ({ Type: MapObjType.Player, CId: 0, Pos: placeOf(home) }));
  const taken = new Set(cities.flatMap(coverOf));
  return ALLIANCES.flatMap(({ seat, gang }) => {
    const middle = seatOf(seat);
    const built = [allianceBuilding(gang, MapObjType.GangLand, ALLIANCE_ROWS.land, middle, { since })];
    for (const { type, row, aside, share } of AROUND) {
      const spot = freeSpot({ X: middle.X + aside.X, Y: middle.Y + aside.Y }, type, taken);
      if (!spot) continue;
      const building = isBuilding(type)
        ? allianceBuilding(gang, type, row, spot, { share, since })
        : { Id: `village_of_${gang.Id}`, Type: type, CId: row, Pos: spot };
      for (const tile of coverOf(building)) taken.add(tile);
      built.push(building);
    }
    return built;
  });
}
