/*
 * Lets two players, Mira and Lin, use the friend handlers on each other and reads the results from
 * their answers. The steps share state: points need the friendship seeded at the start, and
 * blocking comes after it has ended.
 */
import { expect, test } from 'vitest';
import { TokenType } from '#protocol/records/item';
import { sampleUser } from '#protocol/samples/user';
import { kept, now, type Player } from '../players';
import { playWith } from '../testing';
import * as friends from './friends';

test('who ends a friendship ends it for both; he can block anybody but himself', () => {
  const { player, others, ask, askAs } = playWith([friends], { UserID: 100_001, Name: 'Mira' });
  const lin: Player = {
    ...{ world: 1, user: sampleUser({ UserID: 100_002, Name: 'Lin' }, now()), features: {}, lastSeen: 0 },
  };
  others.push(lin);
  // Seeds the stored list itself, on both sides, because a friendship is kept once per player.
  kept(player, 'friends', () => [100_002]);
  kept(lin, 'friends', () => [100_001]);
  const seen = () => [
    ask('C2S_ShowFriendList', {}).FriendMap,
    askAs(lin, 'C2S_ShowFriendList', {}).FriendMap,
  ];
  expect(seen()).toMatchObject([{ 100002: { FriendName: 'Lin' } }, { 100001: { FriendName: 'Mira' } }]);
  const point = (Type: number) => ask('C2S_FriendPointOne', { UId: 100_002, Type }).Ret;
  expect([point(1), point(1), point(2)], 'once a day, and only what was sent').toEqual([1, 0, 0]);
  // Lin sends and takes in one request, so Mira's point reaches Lin and Lin's now waits for Mira.
  askAs(lin, 'C2S_FriendPointAll', {});
  expect([point(2), point(2), lin.user.Tokens[TokenType.FriendPoint]]).toEqual([1, 0, 1]);

  const end = () => ask('C2S_FriendDel', { DelId: 100_002 }).Ret;
  expect([end(), end(), seen()]).toEqual([1, 0, [{}, {}]]);

  const block = (BlackUserId: number, Do: 0 | 1) => ask('C2S_BlackList', { BlackUserId, Do }).Ret;
  // Nobody has the id 7, so there is no card and nothing to block.
  expect([block(100_001, 0), block(100_002, 0), block(7, 0)]).toEqual([0, 1, 0]);
  expect(ask('C2S_ShowBlackList', {}).BlackMap).toMatchObject({ 100002: { FriendName: 'Lin' } });
  expect([block(100_002, 1), block(100_002, 1)]).toEqual([1, 0]);
});
