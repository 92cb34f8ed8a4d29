// All tables by name: what is written by hand in `tables/`, and what is made from the city's kinds.
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { readCsv, TABLE_FORMAT } from '../../src/core/tables/readCsv';
import { battleTables } from '../battle/monsters';
import { cityTables } from '../city/tables';
import { heroSets } from '../heroes';
import { progressSets } from '../progress';
import { ruleTables } from '../rules';

/** Tables of one name are joined. */
const SETS: readonly object[] = [cityTables, ruleTables, battleTables, ...heroSets, ...progressSets];

export type Row = Record<string, string>;

const FOLDER = join(import.meta.dirname, '../tables');

function readFile(file: string): Row[] {
  const text = readFileSync(join(FOLDER, file), 'utf8').trimEnd();
  const [columns = [], ...rows] = readCsv(text, { ...TABLE_FORMAT, rowdelim: '\n' });
  return rows.map((cells) => Object.fromEntries(columns.map((column, i) => [column, cells[i] ?? ''])));
}

const asText = (value: unknown): string =>
  typeof value === 'object' ? JSON.stringify(value) : String(value);

export function readTables(): Record<string, Row[]> {
  const files = readdirSync(FOLDER).filter((file) => file.endsWith('.csv'));
  const tables = Object.fromEntries(files.map((file) => [file.replace('.csv', ''), readFile(file)]));
  for (const [name, made] of SETS.flatMap((set) => Object.entries(set))) {
    const rows = (made as readonly object[]).map((row) =>
      Object.fromEntries(Object.entries(row).map(([column, value]) => [column, asText(value)])),
    );
    tables[name] = [...(tables[name] ?? []), ...rows];
  }
  return tables;
}
