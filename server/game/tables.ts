// The game's tables as clients get them.
import type { Row, TableName } from '#core/tables/Tables';
import { columnsOf, isOfNumbers, readTables } from '../../content/build/tables';

type WholeTables = { readonly [Name in TableName]: readonly Row<Name>[] };

/** An empty cell of a number column is 0. */
const whole = Object.entries(readTables()).map(([name, rows]) => {
  const empty = Object.fromEntries(
    columnsOf(rows).map((column) => [column, isOfNumbers(rows, column) ? 0 : '']),
  );
  return [name, rows.map((row) => ({ ...empty, ...row }))];
});

export const tables = Object.fromEntries(whole) as WholeTables;
