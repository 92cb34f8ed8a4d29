// Tables that are made rather than written by hand. Add yours to the list; tables of one name are joined.
import { weeklyTables } from './activities';
import { battleTables } from './battle/monsters';
import { subtitleTables } from './battle/subtitles';
import { skinTables } from './city/skins';
import { cityTables } from './city/tables';
import { battleTables as storyBattle } from './guide/battle';
import { guideTables } from './guide/steps';
import { heroSets } from './heroes';
import { progressSets } from './progress';
import { ruleTables } from './rules';
import { warTables } from './war/tables';
import { worldTables } from './world/tables';
import { townTables } from './world/towns';

/**
 * Gathers tables built by other modules into one record keyed by table name. The sets are read in
 * the order of this list, so where two share a table name, the rows of the earlier set come first.
 * Rows are only appended: two with the same id would both stay.
 */
const SETS: readonly object[] = [
  cityTables,
  skinTables,
  worldTables,
  townTables,
  warTables,
  ruleTables,
  weeklyTables,
  battleTables,
  subtitleTables,
  guideTables,
  storyBattle,
  ...heroSets,
  ...progressSets,
];

export function madeTables(): Record<string, object[]> {
  const tables: Record<string, object[]> = {};
  // Spreading makes a new array each time, so the arrays inside the sets stay unchanged.
  for (const [name, rows] of SETS.flatMap((set) => Object.entries(set)))
    tables[name] = [...(tables[name] ?? []), ...rows];
  return tables;
}
