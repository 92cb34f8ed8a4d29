// The game with the files of an operator: he has the texts that have numbers, under keys of his own, and those that his
// tables name. All others travel with the client.
import { readFileSync } from 'node:fs';
import { deflateSync, inflateSync } from 'node:zlib';
import { expect } from 'vitest';
import { textsIn } from '../../content/build/readTexts';
import type { GamePage } from '../../tools/GamePage';
import { gameTest } from '../../tools/gameTest';
import type { Container, DisplayObject, TextField } from '../engine/index';

const TABLES = 'public/resource/config/game.cfg';

const isNumber = (key: string): boolean => /^\d+$/.test(key);
const keyOf = (number: string): string => `Text_${number}`;

const table = (columns: string, rows: readonly (readonly string[])[]): string =>
  [columns, ...rows.map((row) => row.map((cell) => `"${cell.replaceAll('"', '""')}"`).join())].join('\r\n');
const pack = (files: object): Buffer => deflateSync(JSON.stringify(files));

const texts = textsIn('en');
const keys = new Set(texts.map(([key]) => key));
const tables: Record<string, string> = JSON.parse(inflateSync(readFileSync(TABLES)).toString());
const inTables = new Set(Object.values(tables).flatMap((text) => text.split(/[",|\r\n]+/)));

const ids = texts.flatMap(([key]) => (isNumber(key) ? [[key, keyOf(key)]] : []));
const operatorsTables = pack({ ...tables, clientlanguage_txt: table('Id,Value', ids) });
const operatorsTexts = pack({
  data: table(
    'Key,Value',
    texts.flatMap(([key, text]) =>
      isNumber(key) ? [[keyOf(key), text]] : inTables.has(key) ? [[key, text]] : [],
    ),
  ),
});

/** Keys and numbers that a player sees in the place of their words. */
async function bareKeys(game: GamePage): Promise<string[]> {
  const shown = await game.ask(({ CGame }) => {
    const found: string[] = [];
    const nodes: DisplayObject[] = [CGame.stageMain];
    for (const node of nodes) {
      if (!node.visible) continue;
      found.push((node as TextField).text ?? '');
      nodes.push(...((node as Container).children ?? []));
    }
    return found;
  });
  expect(shown.join('')).not.toBe('');
  return shown.filter((text) => text.split(/[\s:,()]+/).some((word) => keys.has(word)));
}

gameTest(
  'with an operator’s files no key and no number stands in the place of its words',
  async ({ open, servers }) => {
    const game = await open();
    await game.page.route('**/Language_en.cfg*', (route) => route.fulfill({ body: operatorsTexts }));
    await game.page.route('**/game.cfg*', (route) => route.fulfill({ body: operatorsTables }));
    await game.page.reload();
    await game.see('LoginWindow', 'btnLogin');
    expect(await bareKeys(game)).toEqual([]);
    await game.enterAs(servers.newPlayer());
    expect(await bareKeys(game)).toEqual([]);
  },
);
