// All tables by name: what is written by hand in `tables/`, and what is made.
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { readCsv, TABLE_FORMAT } from '../../src/core/tables/readCsv';
import { madeTables } from '../sets';

/** Lists are JSON texts. An empty cell may be missing. */
export type SparseRow = Record<string, string | number>;

const FOLDER = join(import.meta.dirname, '../tables');

/** Ids of activities travel as texts; prices are shown as they stand. */
const TEXT_COLUMNS = ['ActivitySwitch.Id', 'SwitchId', 'RechargeShop.UIMoney'];

const readsAsNumber = (cell: string): boolean => cell === '' || String(Number(cell)) === cell;

/** Columns in which all cells read as numbers are numbers. */
function readFile(file: string): SparseRow[] {
  const text = readFileSync(join(FOLDER, file), 'utf8').trimEnd();
  const [columns = [], ...rows] = readCsv(text, { ...TABLE_FORMAT, rowdelim: '\n' });
  const areNumbers = columns.map((_, i) => rows.every(({ [i]: cell = '' }) => readsAsNumber(cell)));
  return rows.map((cells) =>
    Object.fromEntries(
      cells.flatMap((cell, i) => (cell ? [[columns[i] ?? '', areNumbers[i] ? Number(cell) : cell]] : [])),
    ),
  );
}

const isNumber = (table: string, column: string, value: unknown): value is number =>
  typeof value === 'number' && !TEXT_COLUMNS.includes(column) && !TEXT_COLUMNS.includes(`${table}.${column}`);

const asText = (value: unknown): string =>
  typeof value === 'object' ? JSON.stringify(value) : String(value);

export function readTables(): Record<string, SparseRow[]> {
  const files = readdirSync(FOLDER).filter((file) => file.endsWith('.csv'));
  const tables = Object.fromEntries(files.map((file) => [file.replace('.csv', ''), readFile(file)]));
  for (const [name, made] of Object.entries(madeTables())) {
    const rows = made.map((row) =>
      Object.fromEntries(
        Object.entries(row).map(([column, value]) => [
          column,
          isNumber(name, column, value) ? value : asText(value),
        ]),
      ),
    );
    tables[name] = [...(tables[name] ?? []), ...rows];
  }
  return tables;
}

export const columnsOf = (rows: readonly SparseRow[]): string[] => [...new Set(rows.flatMap(Object.keys))];

/** An empty cell says nothing. */
export const isOfNumbers = (rows: readonly SparseRow[], column: string): boolean => {
  const cells = rows.flatMap(({ [column]: cell = '' }) => (cell === '' ? [] : cell));
  return cells.length > 0 && cells.every((cell) => typeof cell === 'number');
};
