// Alliances that are in every world from the start, with their land and what they've built on it.
import type { Point } from '#protocol/common';
import type { GangBuildInfo } from '#protocol/records/alliance';
import { MapObjType, type WorldMapData, type WorldMapGang } from '#protocol/records/world';
import { homes, type Place, wilds } from '../../../content/world/places';
import { ALLIANCE_ROWS, worldTables } from '../../../content/world/tables';
import { now } from '../players';
import { distance } from './ways';

/** `seat`: the place for a city where their land is. */
const ALLIANCES = [
  { seat: 5, gang: { Id: 9001, Name: 'Crane Banner', Code: 'CRN', Flag: 1, Color: 1 } },
  { seat: 21, gang: { Id: 9002, Name: 'Iron Lotus', Code: 'LOT', Flag: 2, Color: 2 } },
  { seat: 45, gang: { Id: 9003, Name: 'Night Lanterns', Code: 'NLT', Flag: 3, Color: 3 } },
  { seat: 81, gang: { Id: 9004, Name: 'Salt Road Company', Code: 'SRC', Flag: 4, Color: 4 } },
] as const;

/** Widths of a tile around their seat in which rulers belong to them. */
const FAR = 11;

const placeOf = ({ x, y }: Place): Point => ({ X: x, Y: y });
const seatOf = (seat: number): Point => placeOf(homes[seat] as Place);

export const allianceAt = (place: Point): WorldMapGang | undefined =>
  ALLIANCES.find(({ seat }) => distance(seatOf(seat), place) < FAR)?.gang;

/** One that takes new members. */
export const openAlliance = (): WorldMapGang =>
  (ALLIANCES[Math.floor(Math.random() * ALLIANCES.length)] ?? ALLIANCES[0]).gang;

/** However far it is. */
export const nearestAlliance = (place: Point): WorldMapGang =>
  ALLIANCES.map(({ seat, gang }) => ({ gang, far: distance(seatOf(seat), place) })).reduce((best, one) =>
    one.far < best.far ? one : best,
  ).gang;

export const allianceOf = (id: number): WorldMapGang | undefined =>
  ALLIANCES.find(({ gang }) => gang.Id === id)?.gang;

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

const TROOPS = 500;

/** `share` of it stands already; `speed`: points a second. */
function stateOf(CId: number, share: number, speed: number): GangBuildInfo {
  const HpMax = worldTables.GangBuild.find(({ Id }) => Id === CId)?.BuildValue ?? 1;
  const HpCur = Math.floor(HpMax * share);
  return { BGood: share === 1, HpCur, Do: speed, DoTime: now(), HpMax, Check: 0, Arms: 0, MaxArms: TROOPS };
}

export function allianceBuilding(
  gang: WorldMapGang,
  Type: BuildingType,
  CId: number,
  Pos: Point,
  { share = 1, speed = 0 } = {},
): WorldMapData {
  const Id = `alliance_${gang.Id}_${Pos.X}_${Pos.Y}`;
  const record = { Id, CId, Pos, BuildInfo: stateOf(CId, share, speed), Time: now(), Exp: 0, Save: 0 };
  return { Id, Type, CId, Pos, Gang: { ...gang, [PARTS[Type]]: record } };
}

/** Next to their land. The last tower is still being built. */
const AROUND: readonly [type: BuildingType, row: number, state?: { share: number; speed: number }][] = [
  [MapObjType.GangPagoda, ALLIANCE_ROWS.tower],
  [MapObjType.GangIron, ALLIANCE_ROWS.mines],
  [MapObjType.GangBag, ALLIANCE_ROWS.warehouse],
  [MapObjType.GangPagoda, ALLIANCE_ROWS.tower, { share: 0.3, speed: 2 }],
];

export function allianceBuildings(): WorldMapData[] {
  return ALLIANCES.flatMap(({ seat, gang }) => {
    const seatPlace = seatOf(seat);
    const near = [...wilds].sort((a, b) => distance(placeOf(a), seatPlace) - distance(placeOf(b), seatPlace));
    return [
      allianceBuilding(gang, MapObjType.GangLand, ALLIANCE_ROWS.land, seatPlace),
      ...AROUND.map(([type, row, state], i) =>
        allianceBuilding(gang, type, row, placeOf(near[i] as Place), state),
      ),
    ];
  });
}
