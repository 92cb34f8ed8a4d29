// What things on the world map are called in front of their name.
import { GREAT_CITY, LV, SMALL_CITY } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { csvMgr } from '#core/tables/csvMgr';
import { MapObjType } from '#protocol/index';
import { MingChenType } from '#types/cdef/world';

/** "[{0}]" */
const TITLE = 20812;

/**
 * Null stands both for a type that has no title and for an id without a table row; getHeadDesc
 * turns either into an empty text, so callers can put the result in front of a name unchecked.
 */
function titleOf(type: MapObjType, id: number): string | null {
  switch (type) {
    case MapObjType.Monster:
    case MapObjType.DragonComing: {
      const row = csvMgr.getCsvData('WorldMapMonster')?.[id];
      return row ? LMgr.Targs(LV, row.Level) : null;
    }
    case MapObjType.FamousCity: {
      const row = csvMgr.getCsvData('FamousCity')?.[id];
      // Cities of any type but TYPE_1 count as great ones, so a newly added type would get that
      // title too.
      return row ? LMgr.TN(row.Type === MingChenType.TYPE_1 ? SMALL_CITY : GREAT_CITY) : null;
    }
    case MapObjType.EmperorCity:
    case MapObjType.EmperorCityTa: {
      const row = csvMgr.getCsvData('FamousCity')?.[id];
      return row ? LMgr.TC(row.Name) : null;
    }
    default:
      return null;
  }
}

/** Empty where there is none. */
export function getHeadDesc(type: MapObjType, id: number): string {
  const title = titleOf(type, id);
  // Tested against null, not for emptiness, so a title that is an empty text would still get its
  // brackets.
  return title === null ? '' : LMgr.Targs(TITLE, title);
}
