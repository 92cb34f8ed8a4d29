// Rows of the city's tables as the server needs them.
import { cityTables } from '../../../content/city/tables';
import { researchTables } from '../../../content/progress/research';

type TableName = keyof typeof cityTables;
type Row<Name extends TableName> = (typeof cityTables)[Name][number];

/**
 * The map is built once for each table, when the module loads, and the returned function only
 * looks up. An id without a row gives undefined, which callers must handle.
 */
function byId<Name extends TableName>(name: Name): (id: number) => Row<Name> | undefined {
  const rows = new Map<number, Row<Name>>(cityTables[name].map((row) => [row.Id, row]));
  return (id) => rows.get(id);
}

export const building = byId('Build');
export const troops = byId('Arms');
export const picture = byId('MapRes');
export const area = byId('MapMask');
export const unlocking = byId('MapUnlock');
/**
 * College belongs to researchTables, not cityTables, so byId can't take its name and the map is
 * built here.
 */
const levels = new Map(researchTables.College.map((row) => [row.Id, row]));
export const research = (id: number) => levels.get(id);
export const harvester = byId('Harvester');

export type Troops = NonNullable<ReturnType<typeof troops>>;
export type Building = NonNullable<ReturnType<typeof building>>;
