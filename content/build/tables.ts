// All tables by name: what is written by hand in `tables/`, and what is made.
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { readCsv, TABLE_FORMAT } from '../../src/core/tables/readCsv';
import { madeTables } from '../sets';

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
  for (const [name, made] of Object.entries(madeTables())) {
    const rows = made.map((row) =>
      Object.fromEntries(Object.entries(row).map(([column, value]) => [column, asText(value)])),
    );
    tables[name] = [...(tables[name] ?? []), ...rows];
  }
  return tables;
}
