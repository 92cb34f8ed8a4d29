// The tiles that things of the world cover.
import { footprintOf } from '#map/data/TMapSpace';
import { MapObjType, type WorldMapData } from '#protocol/records/world';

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

export const sizeAt = ({ Type }: Thing): number => SIZES[Type] ?? 1;

export const coverOf = (object: Placed): string[] =>
  footprintOf(object.Pos.Y, sizeAt(object)).map(([dx, dy]) => `${object.Pos.X + dx}_${object.Pos.Y + dy}`);
