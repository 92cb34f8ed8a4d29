// Who may found, join, lead and leave alliances.
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { GangPosition, type GangSets } from '#protocol/records/alliance';
import { TokenType } from '#protocol/records/item';
import { sampleTokens, sampleUser } from '#protocol/samples/user';
import { now, type Player } from '../../players';
import { playWith } from '../../testing';
import { postOf } from '../../world/alliances/members';
import * as world from '../world/world';
import * as alliance from './alliance';
import * as leading from './leading';
import * as membership from './membership';

/**
 * The second entry, 0, makes applications wait for a decision; the third, 0, is the least level
 * and shuts nobody out.
 */
const DECIDES: GangSets = [0, 0, 0];
const RICH = sampleTokens({ [TokenType.Cash]: 1000 });

beforeEach(() => {
  // Outside the war for the famous cities, which begins ten minutes after the hour.
  vi.useFakeTimers({ now: new Date('2026-12-01T12:00:00Z') });
});
// Without this the frozen clock would leak into whatever runs next in the same process.
afterEach(() => void vi.useRealTimers());

/**
 * Starts a game with one main player, whom changes can alter, and two more rulers in the same
 * world. The tokens are copied, so paying in one test doesn't drain RICH for the next.
 */
function begin(changes = {}) {
  const game = playWith([world, alliance, membership, leading], {
    UserID: 100_001,
    Name: 'Ada',
    IdentityLv: 20,
    MainLv: 6,
    Tokens: { ...RICH },
    ...changes,
  });
  // Both are at level 20 with a hall of 6, and belong to no alliance until a test lets them apply.
  const others = [100_002, 100_003].map((UserID): Player => {
    const user = sampleUser({ UserID, Name: `${UserID}`, IdentityLv: 20, MainLv: 6 }, now());
    const other: Player = { world: 1, user, features: {}, lastSeen: now() };
    world.begin(other);
    game.others.push(other);
    return other;
  }) as [Player, Player];
  // Cost is empty by default, which together with a high enough level makes founding free; below
  // that level the fee is due all the same.
  const found = (Name = 'Heron', Code = 'HER', Cost: [number, number][] = []) =>
    game.ask('C2S_CreateGang', { Name, Code, Cost, Notice: '', Sets: DECIDES, Flag: 1, Color: 1 }).Ret;
  return { ...game, friend: others[0], stranger: others[1], found };
}

test('founding needs a level, a free name and a good tag; below level 20 it costs', () => {
  const { user, found } = begin({ IdentityLv: 19 });
  // The tag 'a b' fails because of its space. 'lot' is well formed but taken: tags are compared
  // without regard to case, and one of the world's own alliances has it.
  expect([found('Iron Lotus'), found('Heron', 'a b'), found('Heron', 'lot')]).toEqual([7, 7, 6]);
  // The default tag is fine here, so the 7 comes from the names: one hides a zero-width space, the
  // other looks like markup.
  expect([found('Her\u200Bon'), found('[b]')]).toEqual([7, 7]);
  expect(found()).toBe(1);
  // The fee is 100: 1000 - 100 leaves 900. The refusals above cost nothing, as payment comes after
  // the checks of name and tag.
  expect([user.Tokens[TokenType.Cash], user.GangId >= 10_000, user.GangName]).toEqual([900, true, 'Heron']);
  // Level 5 is one short of the 6 that LEAST asks for, so the answer is Locked.
  expect(begin({ IdentityLv: 5 }).found()).toBe(4);
  // One coin less than the fee.
  expect(begin({ IdentityLv: 19, Tokens: sampleTokens({ [TokenType.Cash]: 99 }) }).found()).toBe(3);
});

test('what a post doesn’t allow is refused', () => {
  const game = begin();
  game.found();
  const { user, friend, stranger, askAs } = game;
  const id = friend.user.UserID;
  const own = { GangName: user.GangName, MemberName: '' };
  // The first application waits (1), the second of the same ruler is recognised as a repeat (5).
  for (const one of [friend, stranger]) {
    expect(askAs(one, 'C2S_GangApply', { GangId: user.GangId }).Ret).toBe(1);
    expect(askAs(one, 'C2S_GangApply', { GangId: user.GangId }).Ret).toBe(5);
  }
  const admit = (who: Player, ApplyId: number) =>
    askAs(who, 'C2S_GangDoApply', { ApplyId, Do: 1, ApplyName: '', GangName: '' }).Ret;
  // The order matters: the stranger has no post, then the founder admits the friend, who is
  // thereby a member but, with the lowest post, can't admit others.
  expect([admit(stranger, id), admit(game.player, id), admit(friend, stranger.user.UserID)]).toEqual([
    0, 1, 0,
  ]);
  expect([friend.user.GangId, postOf(friend).position]).toEqual([user.GangId, GangPosition.People]);
  admit(game.player, stranger.user.UserID);

  const appoint = (who: Player, MemberId: number, Position: GangPosition) =>
    askAs(who, 'C2S_GangPos', { ...own, MemberId, Position }).Ret;
  // An ordinary member appoints nobody, ownership isn't handed out as a post, and a number that is
  // no post is refused.
  expect([
    appoint(friend, stranger.user.UserID, GangPosition.Elites),
    appoint(game.player, id, GangPosition.Owner),
    appoint(game.player, id, -1 as GangPosition),
  ]).toEqual([0, 0, 0]);
  // The friend becomes an elder first; the same post is then refused to the stranger.
  expect([
    appoint(game.player, id, GangPosition.Elders),
    appoint(game.player, stranger.user.UserID, GangPosition.Elders),
  ]).toEqual([1, 0]);
  // An elder may appoint below himself, but whoever he has raised can't demote him in turn.
  expect([
    appoint(friend, stranger.user.UserID, GangPosition.Tanger),
    appoint(stranger, id, GangPosition.People),
  ]).toEqual([1, 0]);

  const remove = (who: Player, MemberId: number) => askAs(who, 'C2S_GangKickOut', { ...own, MemberId }).Ret;
  // Only the last succeeds: nobody removes someone above him, and the owner can't be removed by an
  // elder.
  expect([remove(stranger, id), remove(friend, user.UserID), remove(friend, stranger.user.UserID)]).toEqual([
    0, 0, 1,
  ]);
  expect(stranger.user).toMatchObject({ GangId: 0, GangName: '', GangCode: '' });

  const leave = (who: Player) => askAs(who, 'C2S_GangExit', { GangName: '' }).Ret;
  const disband = (who: Player) => askAs(who, 'C2S_GangSeverance', { GangName: '' }).Ret;
  // The owner can't simply walk out, and an elder can't disband. The clock set in beforeEach keeps
  // the war from being the reason.
  expect([leave(game.player), disband(friend)]).toEqual([0, 0]);
  expect(askAs(game.player, 'C2S_GangDemise', { ...own, MemberId: id }).Ret).toBe(1);
  expect([postOf(friend).position, postOf(game.player).position]).toEqual([
    GangPosition.Owner,
    GangPosition.People,
  ]);
  // After the handover the founder has lost the right to disband and the friend has it. Disbanding
  // also clears the alliance of the founder, who is by then an ordinary member.
  expect([disband(game.player), disband(friend), user.GangId]).toEqual([0, 1, 0]);
});

test('rulers from nearby join a young alliance, as its founder has decided', () => {
  const game = begin();
  game.found();
  // New applicants come at least 12 seconds apart, so 40 seconds leave room for more than one. As
  // DECIDES lets nobody in directly, they stay on the list.
  vi.advanceTimersByTime(40_000);
  const applicants = Object.keys(game.ask('C2S_GangApplyList', { GangName: '' }).ApplyMap);
  expect(applicants.length).toBeGreaterThan(1);
});
