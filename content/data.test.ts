// What tables and settings name must be there: a missing picture, text or item shows as a hole in the game.
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import papa from 'papaparse';
import { expect, test } from 'vitest';
import { sheets } from './art/sheets';
import { readTexts } from './build/data';

type Row = Record<string, string>;

const folder = (name: string): string => join(import.meta.dirname, name);
const tables = Object.fromEntries(
  readdirSync(folder('tables'))
    .filter((file) => file.endsWith('.csv'))
    .map((file) => {
      const text = readFileSync(join(folder('tables'), file), 'utf8').trimEnd();
      return [file.replace('.csv', ''), papa.parse<Row>(text, { header: true }).data];
    }),
);
const items = new Set(tables.Item?.map((row) => Number(row.Id)));
const pictures = new Set(Object.values(sheets).flatMap(Object.keys));
const texts = new Set(readTexts().map(([key]) => key));

/** Item ids of all lists of [item, amount] pairs in a value. */
function itemsIn(value: unknown): number[] {
  if (!value || typeof value !== 'object') return [];
  const [id, amount, ...more] = Array.isArray(value) ? value : [];
  if (typeof id === 'number' && typeof amount === 'number') return more.length > 0 || id === 0 ? [] : [id];
  return Object.values(value).flatMap(itemsIn);
}

const jsonCells = Object.entries(tables).flatMap(([table, rows]) =>
  rows.flatMap((row) =>
    Object.values(row)
      .filter((cell) => cell.startsWith('[['))
      .map((cell): [string, unknown] => [`${table} ${row.Id}`, JSON.parse(cell)]),
  ),
);

test('items have a picture, a name and a description', () => {
  const holes = (tables.Item ?? []).flatMap(({ Id, Icon = '', Name, Description }) => [
    ...(pictures.has(Icon) ? [] : [`${Id}: picture ${Icon}`]),
    ...[Name, Description].filter((key) => !texts.has(key)).map((key) => `${Id}: text ${key}`),
  ]);
  expect(holes).toEqual([]);
});

test('rewards and costs of the tables are items', () => {
  const unknown = jsonCells.flatMap(([place, value]) =>
    itemsIn(value)
      .filter((id) => !items.has(id))
      .map((id) => `${place}: ${id}`),
  );
  expect(unknown).toEqual([]);
});

test('rulers have the portraits that the table of heads names', () => {
  expect(tables.Head?.filter(({ Head = '' }) => !pictures.has(Head))).toEqual([]);
});

test('a text is translated for every language or for none', () => {
  const gaps = readTexts().filter(([, chinese, taiwanese, , japanese, arabic]) => {
    const translated = [chinese, taiwanese, japanese, arabic].filter(Boolean).length;
    return translated !== 0 && translated !== 4;
  });
  expect(gaps).toEqual([]);
});
