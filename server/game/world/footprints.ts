// The tiles that things of the world cover.
import { footprintOf } from '#map/data/TMapSpace';
import type { Point } from '#protocol/common';
import { MapObjType, type WorldMapData } from '#protocol/records/world';
import { DRAGON_ROWS } from '../../../content/world/tables';

type Thing = Pick<WorldMapData, 'Type' | 'CId'>;
export type Placed = Thing & Pick<WorldMapData, 'Pos'>;

const SIZES: Partial<Record<MapObjType, number>> = {
  [MapObjType.Player]: 4,
  [MapObjType.FamousCity]: 9,
  [MapObjType.EmperorCity]: 16,
  [MapObjType.EmperorCityTa]: 4,
  [MapObjType.GangLand]: 4,
  [MapObjType.GangIron]: 4,
  [MapObjType.GangBag]: 4,
  [MapObjType.DarkFortress]: 4,
};

export const sizeAt = ({ Type, CId }: Thing): number =>
  Type === MapObjType.DragonComing && CId === DRAGON_ROWS.old ? 4 : (SIZES[Type] ?? 1);

export const tilesAt = ({ X, Y }: Point, size: number): string[] =>
  footprintOf(Y, size).map(([dx, dy]) => `${X + dx}_${Y + dy}`);
export const coverOf = (object: Placed): string[] => tilesAt(object.Pos, sizeAt(object));
