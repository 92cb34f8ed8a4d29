// What the world can be searched for: each choice has a ladder of levels or names, and the player may climb part of it.
import { Global } from '#core/config/Global';
import { service } from '#core/hub/services';
import { LV } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { csvMgr } from '#core/tables/csvMgr';
import type { Row } from '#core/tables/Tables';
import type { CWorldSearchData } from '#data/records/CWorldSearchData';
import { CMapData } from '#map/data/CMapData';
import { MapObjType } from '#protocol/index';
import { WorldMonsterType, WSearchSubType } from '#types/cdef/world';

/** Codes of enemies follow the others. */
const MONSTERS = WSearchSubType.MONSTER_TYPE_1 - WorldMonsterType.TYPE_1;
const MONSTER_TYPES = [WorldMonsterType.TYPE_1, WorldMonsterType.TYPE_2, WorldMonsterType.TYPE_3];

/** A row of one of the tables. */
export interface Found {
  Id: number;
  Type?: number;
  Level?: number;
}

export interface Quarry {
  object: MapObjType;
  /** Steps of the ladder, how many of them are open, and where one begins. */
  steps: number;
  open: number;
  first: number;
  /** Where the last choice is remembered. */
  saved: keyof CWorldSearchData;
  at(step: number): Found | null;
  nameOf(step: number): string;
}

const byLevel = (a: Row<'WorldMapMonster'>, b: Row<'WorldMapMonster'>): number => a.Level - b.Level;

const monstersOf = (type: WorldMonsterType): Row<'WorldMapMonster'>[] =>
  csvMgr.getDataArr('WorldMapMonster', { Type: type }).sort(byLevel);

/** Those that the server's milestones have let in. */
function arrived(monsters: readonly Row<'WorldMapMonster'>[]): Row<'WorldMapMonster'>[] {
  const reached = service('MilestoneData')?.getOverMilestoneId() ?? 0;
  return monsters.filter(({ Milestone }) => Milestone <= reached);
}

export const codeOfMonster = (type: number): WSearchSubType => type + MONSTERS;
export const monsterOfCode = (code: WSearchSubType): number => code - MONSTERS;
export const isMonster = (code: WSearchSubType): boolean => code >= WSearchSubType.MONSTER_TYPE_1;

const levelText = (level: number | string | undefined): string => LMgr.Targs(LV, level ?? 0);

/** One level more than the player has beaten. */
function monsters(Type: number): Quarry {
  const ladder = MONSTER_TYPES.map(monstersOf).find(({ length }) => length > 0) ?? [];
  const steps = Math.min(Global.it().getWorldMaxMonsterLevel(), arrived(ladder).length);
  const open = Math.min(CMapData.it().searchData.maxBattleMonsterLev + 1, steps);
  return {
    object: MapObjType.Monster,
    steps,
    open,
    first: open,
    saved: 'saveMonsterLev',
    at: (Level) => csvMgr.getDataBy('WorldMapMonster', { Type: Math.max(1, Type), Level }),
    nameOf: levelText,
  };
}

function fields(Type: number): Quarry {
  const steps = Global.it().getWorldMaxResourceLevel();
  const first = Global.it().getWorldSearchResDefaultLevel();
  return {
    object: MapObjType.Resource,
    steps,
    open: steps,
    first,
    saved: 'saveResourceLev',
    at: (Level) => csvMgr.getDataBy('WorldMapResource', { Type, Level }),
    nameOf: levelText,
  };
}

/** Steps are places in a list of rows. */
const listed = <Row extends Found>(
  object: MapObjType,
  saved: keyof CWorldSearchData,
  rows: readonly Row[],
  nameOf: (row: Row) => string,
): Quarry => ({
  object,
  saved,
  steps: rows.length,
  open: rows.length,
  first: 1,
  at: (step) => rows[step - 1] ?? null,
  nameOf(step) {
    const row = rows[step - 1];
    return row ? nameOf(row) : '';
  },
});

export function quarryOf(code: WSearchSubType): Quarry {
  switch (code) {
    case WSearchSubType.BOSS: {
      const camps = arrived(monstersOf(WorldMonsterType.TYPE_4));
      return listed(MapObjType.Monster, 'saveBossLev', camps, ({ Level }) => levelText(Level));
    }
    case WSearchSubType.RUINS: {
      const ruins = csvMgr.getDataArr('WorldMapRuins', {});
      return listed(MapObjType.Ruins, 'saveRuinsLev', ruins, ({ Name }) => LMgr.TC(Name));
    }
    case WSearchSubType.DARK_FORTRESS: {
      const forts = csvMgr.getDataArr('WorldMapDarkFortress', {});
      return listed(MapObjType.DarkFortress, 'saveDarkFortressLev', forts, ({ Lev }) => levelText(Lev));
    }
    default:
      return isMonster(code) ? monsters(monsterOfCode(code)) : fields(code);
  }
}
