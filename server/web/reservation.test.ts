/*
 * Leads one guest through the reservation service, with a second one as his invited team mate. It
 * calls `reservation.answer` directly, without HTTP, and the steps build on each other because the
 * service keeps its guests between calls.
 */
import { expect, test, vi } from 'vitest';
import { envelope } from '#protocol/frame';
import type { PosReplies, PosRequests } from '#protocol/reservation';
import { reservation } from './reservation';

function ask<Name extends keyof PosRequests>(
  name: Name,
  request: PosRequests[Name],
  Token = 'lin',
): PosReplies[Name] | null {
  const body = encodeURIComponent(envelope(name, { ...request, Token }));
  const { data } = reservation.answer({ path: '', body }) as { data?: string };
  // Fields that are 0 are left out of the reply, so a failed request arrives without `Ret`; the
  // default puts the 0 back.
  return data ? { Ret: 0, ...JSON.parse(data) } : null;
}

test('a guest reserves once, shares, plays and leads the team that he has invited', () => {
  vi.spyOn(console, 'log').mockImplementation(() => {});
  ask('C2S_Login', { OpenId: 'lin', UId: 'lin', InviteId: '' });
  ask('C2S_Login', { OpenId: 'bo', UId: 'bo', InviteId: 'lin' });
  expect(ask('C2S_QueryBag', {}, '')).toBeNull();
  ask('C2S_GetPhoneCode', { Phone: 13800001234, GameId: '0' });
  // `State` is missing here because the guest's state is still unchanged.
  expect(ask('C2S_SubPhoneCode', { PhoneCode: '0000', GameId: '0' })).toEqual({ Ret: 2 });
  expect(ask('C2S_SubPhoneCode', { PhoneCode: '1234', GameId: '0' })).toEqual({ Ret: 1, State: 1 });
  expect([1, 2].map(() => ask('C2S_PhoneCodeAward', {})?.Ret)).toEqual([1, 0]);
  ask('C2S_Share', {});
  // One share earns award 1 once; the repeat and award 5 are refused.
  expect([1, 1, 5].map((id) => ask('C2S_ShareAward', { CId: String(id) })?.Ret)).toEqual([1, 0, 0]);
  // What the reservation's windows promise.
  expect(ask('C2S_QueryBag', {})?.Bags).toEqual([
    [400001, 60_000],
    [400004, 100],
  ]);
  expect(ask('C2S_TeamQuery', {}, 'bo')?.List.map(({ Name }) => Name)).toEqual(['lin', 'bo']);
  ask('C2S_GameStart', {});
  ask('C2S_GameEnd', { Point: 40, Ex: 6, CId: '5' });
  // One of five plays is spent.
  expect(ask('C2S_GameQuery', {})).toEqual({ Ret: 1, GameNum: 4, GamePoint: 40 });
  expect(ask('C2S_GameRank', {})?.Arrs).toMatchObject([{ J: 'lin', V: 40 }]);
});
