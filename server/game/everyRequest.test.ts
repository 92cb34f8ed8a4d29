// Whoever asks gets an answer, whatever he asks for: without one his button stays locked for twenty seconds.
import { readFileSync } from 'node:fs';
import { expect, test, vi } from 'vitest';
import type { GameRequests } from '#protocol/catalogue';
import { emptyQuestions } from '../../content/build/records';
import { filesIn } from '../../content/build/sources';
import { openLeague } from './league';

const CLIENT = new URL('../../src', import.meta.url).pathname;
const NAME = /'(C2S_\w+)'/g;

/** It offers nothing that leads to these: recorded battles, repairs, help that has to be fetched. */
const NEVER = [
  ...['C2S_Auth', 'C2S_PlayBack', 'C2S_VersionRepair', 'C2S_GangRecHelp'],
  ...['C2S_DTaskRefresh', 'C2S_DragonComingVipAward'],
];
const questions = emptyQuestions();

const asked = new Set(
  filesIn(CLIENT)
    .filter((file) => file.endsWith('.ts') && !file.includes('.test.'))
    .flatMap((file) => [...readFileSync(file, 'utf8').matchAll(NAME)].map(([, name = '']) => name))
    .filter((name) => name in questions && !NEVER.includes(name)),
);

/** Nobody and nothing is called that. */
const odd = (value: unknown): unknown =>
  typeof value === 'number' ? -7 : typeof value === 'string' ? 'nobody' : value;

test.each([
  ['empty', (value: unknown) => value],
  ['odd', odd],
])('each question of the client is answered, also with %s values', async (_, change) => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  const league = await openLeague();
  const player = league.enter(1, 1);
  const silent = [...asked].flatMap((name) => {
    const values = Object.entries(questions[name] ?? {}).map(([field, value]) => [field, change(value)]);
    league.forgetNews();
    try {
      const reply = league.ask(player, name as keyof GameRequests, Object.fromEntries(values));
      return reply || league.news(player, name.replace('C2S', 'S2C') as never).length > 0 ? [] : name;
    } catch (error) {
      return `${name}: ${error}`;
    }
  });
  expect(silent).toEqual([]);
});
