// Who wins in the arena climbs; attempts are used by results and come back.
import { afterEach, expect, test, vi } from 'vitest';
import { type Done, deedOf } from '../../deeds';
import { playWith } from '../../testing';
import * as arena from './arena';
import { climb, opponentsFor } from './ladder';

/**
 * Plays the arena through its client requests, and tests the rules of the ladder directly with a
 * small one of 20 places. Fights are begun and then reported with the token from the first answer,
 * as a client would do it. Only the first test stops the clock, because it checks exact times at
 * which attempts come back; afterEach restores real time.
 */
const START = Date.UTC(2026, 2, 4, 8);
afterEach(() => void vi.useRealTimers());

const Info = { GodId: 0, Hero: [], Plan: [{ CId: 1001, Num: 30 }] };

test('a newcomer beats the last, then the next; a defeat changes nothing', () => {
  vi.useFakeTimers({ now: START });
  const { ask, user, pushed } = playWith([arena]);
  const rank = () => ask('C2S_ArenaGSR', {}).Rank;
  // The last one offered is the next one up, since opponentsFor puts him behind the randomly
  // chosen ones.
  const weakest = () => ask('C2S_ArenaOL', {}).ArenaObjs.at(-1);
  const fight = (Win: boolean) => {
    const { BattleToken } = ask('C2S_ArenaBattleEx', { AttInfo: Info, OtherId: weakest()?.UserId ?? 0 });
    return ask('C2S_ArenaBattleRet', { Win, BattleToken: String(BattleToken) });
  };
  // Rank 0 means no place yet; the 50 places are all held by rulers.
  expect([rank(), weakest()?.Rank]).toEqual([0, 50]);
  fight(false);
  expect([rank(), user.ArenaUseFree]).toEqual([0, 1]);
  expect(fight(true)).toMatchObject({ Ret: 1, Point: 20, ArenaUseFree: 2 });
  fight(true);
  expect(rank()).toBe(49);
  const log = ask('C2S_ArenaLog', {}).Logs;
  // Newest first: from 50 to 49 by swapping, from 0 to 50 by pushing the last one down, and the
  // defeat that left him without a place.
  expect(log.map(({ RankOld, RankNew }) => [RankOld, RankNew])).toEqual([
    [50, 49],
    [0, 50],
    [0, 0],
  ]);

  // All free attempts are used and none is bought, so no fight begins and the report has nothing
  // to end.
  user.ArenaUseFree = 10;
  expect(fight(true).Ret).toBe(0);
  // Enough for one attempt but not for two. The bought one is then used up while ArenaUseFree
  // stays at 10.
  user.Tokens[2] = 150;
  expect([ask('C2S_ArenaBuy', { Num: 1 }).Ret, ask('C2S_ArenaBuy', { Num: 1 }).Ret]).toEqual([1, 0]);
  expect(fight(true)).toMatchObject({ Ret: 1, ArenaUseFree: 10, ArenaBuyNum: 0 });

  pushed.length = 0;
  // Three free attempts were used at START, due after 1, 2 and 3 times 7200 seconds. After 2.5 of
  // these two are back, so 10 becomes 8 and one time remains.
  vi.setSystemTime(START + 2.5 * 7_200_000);
  ask('C2S_ArenaLog', {});
  expect(pushed[0]).toEqual([
    'S2C_NArenaInfo',
    { ArenaBuyNum: 0, ArenaUseFree: 8, ArenaFreeTime: [START / 1000 + 3 * 7200] },
  ]);
});

test('who has set up no defence is met with the army that he came with', () => {
  const { ask, askAs, others } = playWith([arena], { UserID: 1 });
  const { player: rival } = playWith([arena], { UserID: 2, ArenaArmInfo: {} });
  others.push(rival);
  const [weakest] = ask('C2S_ArenaOL', {}).ArenaObjs.slice(-1);
  // Beginning the fight is enough to remember the rival's army; he need not report a result.
  askAs(rival, 'C2S_ArenaBattleEx', { AttInfo: Info, OtherId: weakest?.UserId ?? 0 });
  const { DefInfo } = ask('C2S_ArenaBattleEx', { AttInfo: Info, OtherId: 2 });
  expect(DefInfo).toMatchObject({ Info: { Plan: Info.Plan } });
});

test('opponents stand near the player, also at both ends of the ladder', () => {
  const places = Array.from({ length: 20 }, (_, i) => i + 1);
  const ladder = { places, rivals: [] };
  const offered = (user: number) => opponentsFor(ladder, user, () => 0).toSorted((a, b) => a - b);
  expect([offered(99).length, offered(99).at(-1)]).toEqual([5, 20]);
  // The first place has nobody above and gets the five below. Place 11 gets nobody beneath him, so
  // 10 is the last.
  expect([offered(1), offered(2).includes(1), offered(11).at(-1)]).toEqual([[2, 3, 4, 5, 6], true, 10]);
  // The winner already stands above the loser, so nothing moves; the next call swaps places 20 and
  // 5.
  climb(ladder, 2, 9);
  climb(ladder, 20, 5);
  expect([places[1], places[4], places[19]]).toEqual([2, 20, 5]);
});

test('who reports a fight again, since the answer got lost, gets the same one, and it counts once', () => {
  const duels: number[] = [];
  const tasks = { answers: {}, follow: (_: unknown, done: Done) => void duels.push(deedOf(done)?.[1] ?? 0) };
  const { ask, user } = playWith([arena, tasks]);
  const [{ UserId = 0 } = {}] = ask('C2S_ArenaOL', {}).ArenaObjs;
  const BattleToken = String(ask('C2S_ArenaBattleEx', { AttInfo: Info, OtherId: UserId }).BattleToken);
  // Drops what beginning the fight has noted, so that only the two reports are counted.
  duels.length = 0;
  const report = () => ask('C2S_ArenaBattleRet', { Win: true, BattleToken });
  expect(report()).toEqual(report());
  expect([user.ArenaUseFree, duels]).toEqual([1, [1, 0]]);
});
