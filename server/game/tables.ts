// The game's tables as clients get them.
import { numberColumns } from '#core/tables/made/numberColumns';
import type { Row, TableName } from '#core/tables/Tables';
import { columnsOf, readTables } from '../../content/build/tables';

type WholeTables = { readonly [Name in TableName]: readonly Row<Name>[] };

/** An empty cell of a number column is 0. */
const whole = Object.entries(readTables()).map(([name, rows]) => {
  const numbers = numberColumns[name as TableName].split(' ');
  const empty = Object.fromEntries(
    columnsOf(rows).map((column) => [column, numbers.includes(column) ? 0 : '']),
  );
  return [name, rows.map((row) => ({ ...empty, ...row }))];
});

export const tables = Object.fromEntries(whole) as WholeTables;
