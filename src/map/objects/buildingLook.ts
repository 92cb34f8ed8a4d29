// Which picture a building shows: ruins, a skin, or what the table says.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { csvMgr } from '#core/tables/csvMgr';
import type { Row } from '#core/tables/Tables';
import { BuildType, MapObjType } from '#protocol/index';
import { ConstUI } from '#types/ConstUI';
import type { MapUnitData } from '../data/MapUnitData';
import { objectTables } from '../data/objectTables';

const pictureOf = (id: number): string => objectTables.getResURL(MapObjType.Build, id);

/** `castleId`: the skin that the palace wears; 0 is none. */
export function buildingPicture(row: Row<'Build'>, unit: MapUnitData | null, castleId: number): string {
  const id = row.Id;
  const type = row.Type;
  if (type === BuildType.MainCity && castleId > 0) {
    const skin = csvMgr.getDataById('Castle', castleId);
    if (skin) return ConstUI.getBuildResPath(skin.Res);
  }
  if (type === BuildType.GiftShop) return shopPicture(row);
  if (unit?.IsNeedRepair) {
    const ruin = Global.it().getCityMapBuilingResID(objectTables.getResSize(MapObjType.Build, id));
    return ConstUI.getBuildResPath(Number(ruin));
  }
  return pictureOf(id);
}

/** While it has a sale the shop looks as on its second level. */
function shopPicture(row: Row<'Build'>): string {
  const level = App.P.getShopData().IsTimeLimitOpen() ? 2 : 1;
  const shown = row.Level === level ? row : csvMgr.getDataBy('Build', { Type: row.Type, Level: level });
  return pictureOf((shown ?? row).Id);
}

/** The row's level, where there's more than one. */
export const buildingLevel = ({ NextId, Level }: Row<'Build'>): number =>
  NextId > 0 || Level > 1 ? Level : 0;
