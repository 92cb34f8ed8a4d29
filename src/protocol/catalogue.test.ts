// The names are the wire format: a message that is misspelt or missing never arrives, and nothing would tell.
import { readdirSync, readFileSync } from 'node:fs';
import { expect, test } from 'vitest';

const read = (path: string): string => readFileSync(`${import.meta.dirname}/${path}`, 'utf8');

const declared = ['game', 'supplement'].flatMap((folder) =>
  readdirSync(`${import.meta.dirname}/${folder}`).flatMap((file) =>
    [...read(`${folder}/${file}`).matchAll(/^ {4}([CS]2[CS]_\w+):/gm)].map(([, name]) => name),
  ),
);

test("every message of the game server is declared, in the server's own spelling", () => {
  const known = new Set(declared);
  const names = read('fixtures/serverNames.txt').trim().split('\n');
  expect(names.filter((name) => !known.has(name))).toEqual([]);
});

test('none is declared twice', () => {
  expect(declared.filter((name, place) => declared.indexOf(name) !== place)).toEqual([]);
});
