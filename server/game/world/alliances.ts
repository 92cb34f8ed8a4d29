// Alliances that are in every world from the start, with their land and what they've built on it.
import type { Point } from '#protocol/common';
import type { GangBuildInfo } from '#protocol/records/alliance';
import { MapObjType, type WorldMapData, type WorldMapGang } from '#protocol/records/world';
import { homes, type Place, wilds } from '../../../content/world/places';
import { ALLIANCE_ROWS, worldTables } from '../../../content/world/tables';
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

const finished = (CId: number): GangBuildInfo => {
  const HpMax = worldTables.GangBuild.find(({ Id }) => Id === CId)?.BuildValue ?? 1;
  return { BGood: true, HpCur: HpMax, Do: 0, DoTime: 0, HpMax, Check: 0, Arms: 0, MaxArms: 50 };
};

/** Next to their land: what they have, and the kind of record that tells of it. */
const AROUND: readonly [type: MapObjType, row: number, part: 'Pagoda' | 'Iron' | 'Bag'][] = [
  [MapObjType.GangPagoda, ALLIANCE_ROWS.tower, 'Pagoda'],
  [MapObjType.GangIron, ALLIANCE_ROWS.mines, 'Iron'],
  [MapObjType.GangBag, ALLIANCE_ROWS.warehouse, 'Bag'],
  [MapObjType.GangPagoda, ALLIANCE_ROWS.tower, 'Pagoda'],
];

export function allianceBuildings(): WorldMapData[] {
  return ALLIANCES.flatMap(({ seat, gang }, number) => {
    const Pos = seatOf(seat);
    const build = (Type: MapObjType, CId: number, at: Point, part: 'Land' | 'Pagoda' | 'Iron' | 'Bag') => {
      const Id = `alliance_${gang.Id}_${at.X}_${at.Y}`;
      const record = { Id, CId, Pos: at, BuildInfo: finished(CId), Time: number + 1, Exp: 0, Save: 0 };
      return { Id, Type, CId, Pos: at, Gang: { ...gang, [part]: record } };
    };
    const near = [...wilds].sort((a, b) => distance(placeOf(a), Pos) - distance(placeOf(b), Pos));
    return [
      build(MapObjType.GangLand, ALLIANCE_ROWS.land, Pos, 'Land'),
      ...AROUND.map(([type, row, part], i) => build(type, row, placeOf(near[i] as Place), part)),
    ];
  });
}
