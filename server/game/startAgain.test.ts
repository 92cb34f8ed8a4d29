// Who hasn't heard that his game began gets it once he's back, for what he has paid already; others pay for each.
import { expect, test } from 'vitest';
import type { GameRequests } from '#protocol/catalogue';
import type { Result } from '#protocol/common';
import * as hunting from './features/alliance/hunting';
import * as games from './features/games';
import * as mine from './features/mine';
import { playWith } from './testing';

const COIN = 400_008;

test.each<[name: keyof GameRequests, request: object, other: object]>([
  ['C2S_CircusTroupeStart', { Id: 2, PlayNum: 3, Flag: 0 }, { Id: 2, PlayNum: 1, Flag: 0 }],
  ['C2S_MiningStart', { PlayNum: 1 }, { PlayNum: 2 }],
  ['C2S_HuntingStart', { CId: 0 }, { CId: 0 }],
])('%s', (name, request, other) => {
  const { user, ask, did } = playWith([games, hunting, mine], { GangId: 20_002 });
  user.Bags = { 1: { ProData: [COIN, 9], Bind: 0 } };
  const spent = (): number =>
    (user.CircusTroupeMap[2]?.Free ?? 0) +
    (user.CircusTroupeMap[2]?.Play ?? 0) +
    user.MiningNum +
    user.HuntingNum;
  const start = (wanted: object): number => {
    const before = spent();
    expect((ask(name, wanted as never) as Result).Ret).toBe(1);
    return spent() - before;
  };
  const first = start(request);
  expect(first).toBeGreaterThan(0);
  did('C2S_JoinGame', {}, {});
  expect(start(request)).toBe(0);
  did('C2S_JoinGame', {}, {});
  expect(start(other)).toBeGreaterThan(0);
});
