// How skins look in windows, what they are called, and how long they last.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import type { Row } from '#core/tables/Tables';
import { timeLeft } from '#core/time/timeLeft';
import { AttributeData } from '#data/attributes/AttributeData';
import { CMapData } from '#map/data/CMapData';
import { MapObjType } from '#protocol/index';
import { ConstUI } from '#types/ConstUI';
import { CMovieActionType, CMovieUnitType } from '#types/guide';
import type { ComAnimotionAndImgCell } from '#ui/common/icons/ComAnimotionAndImgCell';

const FOREVER = 51613;
const TIME_LEFT = 51614;

export const enum SkinKind {
  City = 1,
  March = 2,
}

export const kindOf = ({ SkinType }: Row<'Castle'>): SkinKind => SkinType;

/** `inCity`: as it stands in the player's city rather than in the world. */
export function showSkin(
  cell: ComAnimotionAndImgCell,
  skin: Row<'Castle'>,
  scale: number,
  inCity = false,
): void {
  if (kindOf(skin) === SkinKind.March)
    cell.setData_2(CMovieUnitType.SKIN, skin.Res, CMovieActionType.RUN, undefined, scale);
  else if (inCity) cell.setData_3(ConstUI.getBuildResPath(skin.Res));
  else cell.setData_3(CMapData.it().getResURL(MapObjType.Player, skin.Id));
}

/** Of a skin that the player owns; empty when its time has passed, or for others. */
export function timeOf(id: number | string): string {
  const ends = App.P.getCastleInfo()[Number(id)]?.EndTime;
  if (ends === undefined) return '';
  if (ends === 0) return LMgr.TN(FOREVER);
  const left = CGame.time.getLastSec(ends);
  return left > 0 ? timeLeft(left, TIME_LEFT) : '';
}

/** A line for each attribute of a row of table Attribute. */
export const gainsOf = (attributeId: number): string =>
  Object.values(App.U.getAttributeCompare(new AttributeData().formatFromConfigID(Number(attributeId))))
    .filter(({ aSortValue }) => aSortValue > 0)
    .map(({ attrName, aSortAttrValue }) => `${attrName} +${aSortAttrValue}`)
    .join('\n');
