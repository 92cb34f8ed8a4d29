// What armies fight that isn't a player, as reports and the chat show it.
import { App } from '#core/hub/App';
import { GREAT_CITY, SMALL_CITY } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import { MapObjType } from '#protocol/index';
import { MingChenType } from '#types/cdef/world';

export interface Target {
  name: string;
  /** Its level, or what kind of city it is. */
  title: string;
  /** Where a player's head would be; empty for what has a figure of its own on the map. */
  picture: string;
}

const LEVEL = 10131;

const firstOf = (cell: string | undefined): number => listCell<readonly number[]>(cell)[0]?.[0] ?? 0;

function troops(id: number): Target | null {
  const row = csvMgr.getDataById('Arms', id);
  const picture = row && csvMgr.getDataById('MapRes', row.MapResId)?.UiIcon;
  return row && { name: LMgr.TC(row.Name), title: '', picture: picture ?? '' };
}

function hero(id: number): Target | null {
  const row = id > 0 ? csvMgr.getDataById('Hero', id) : null;
  return row && { name: LMgr.TC(row.Name), title: '', picture: row.HeadIcon };
}

const KINDS: { readonly [Type in MapObjType]?: (id: number) => Target | null } = {
  [MapObjType.FamousCity](id) {
    const row = csvMgr.getDataById('FamousCity', id);
    const title = row?.Type === MingChenType.TYPE_1 ? SMALL_CITY : GREAT_CITY;
    return row && { name: LMgr.TC(row.Name), title: LMgr.TN(title), picture: '' };
  },
  [MapObjType.Monster]: beast,
  [MapObjType.DragonComing]: beast,
  [MapObjType.Ruins]: (id) => troops(firstOf(csvMgr.getDataById('RuinsProbe', id)?.Mons)),
  [MapObjType.DarkFortress]: (id) => hero(firstOf(csvMgr.getDataById('WorldMapDarkFortress', id)?.Hero)),
  [MapObjType.Treasure](id) {
    const row = csvMgr.getDataById('Treasure', id);
    const picture = App.M?.getCfgTypeAnimationOrIconData(MapObjType.Treasure, id)?.loadIconStr ?? '';
    return row && { name: LMgr.TC(row.Des), title: '', picture };
  },
};

function beast(id: number): Target | null {
  const row = csvMgr.getDataById('WorldMapMonster', id);
  return row && { name: LMgr.TC(row.Name), title: LMgr.Targs(LEVEL, row.Level), picture: '' };
}

/** Null for players, and for what the tables don't know. */
export const targetOf = (type: MapObjType, id: number): Target | null =>
  id > 0 ? (KINDS[type]?.(id) ?? null) : null;
