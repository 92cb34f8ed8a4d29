// The names are the wire format: a message that is misspelt or missing never arrives, and nothing would tell.
import { readdirSync, readFileSync } from 'node:fs';
import { expect, test } from 'vitest';

/** Requests that the game server leaves without a name; ours are in `supplement/`. */
const OWN_NAMES = [
  'C2S_AddMark',
  'C2S_DarkFortressShowInfo',
  'C2S_DelMark',
  'C2S_Harveste',
  'C2S_HarvesterHuiFu',
  'C2S_HarvesterUp',
  'C2S_HuntingEnd',
  'C2S_HuntingEx',
  'C2S_HuntingRank',
  'C2S_HuntingStart',
  'C2S_LookAttr',
  'C2S_QueryMark',
  'C2S_WMRuins',
];

function declaredIn(folder: string): string[] {
  const files = readdirSync(`${import.meta.dirname}/${folder}`);
  const sources = files.map((file) => readFileSync(`${import.meta.dirname}/${folder}/${file}`, 'utf8'));
  return [...sources.join('\n').matchAll(/^ {2}([CS]2[CS]_\w+):/gm)].map(([, name = '']) => name);
}

test("every message of the game server is declared once, in the server's own spelling", () => {
  const names = readFileSync(`${import.meta.dirname}/fixtures/serverNames.txt`, 'utf8')
    .trim()
    .split('\n');
  const declared = [...declaredIn('game'), ...declaredIn('supplement')];
  expect(declared.sort()).toEqual([...names, ...OWN_NAMES].sort());
});
