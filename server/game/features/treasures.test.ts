// Two allies at one treasure: they explore it, dig it out together, and everybody gets his share once.
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { ItemPair } from '#protocol/common';
import { ArmType } from '#protocol/records/battle';
import { sampleBag, sampleUser } from '#protocol/samples/user';
import { SysMsgId } from '#protocol/supplement/numbers';
import { troopRow } from '../../../content/city/troops';
import { now, type Player } from '../players';
import { owned } from '../purse';
import { playWith } from '../testing';
import * as chat from './chat';
import * as mail from './mail';
import * as treasures from './treasures';
import * as marches from './world/marches';
import * as world from './world/world';

const INFANTRY = troopRow(ArmType.Infantry, 8);
const [GRAIN, TIMBER, MAP, PIECE] = [120_001, 120_002, 220_001, 220_013];
const ALLIANCE = 20_002;

// The clock has to be a fake one before play() reads now(); from then on it moves as the tests
// advance it.
beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

function play() {
  const game = playWith([world, marches, mail, chat, treasures], { GangId: ALLIANCE, Name: 'Mei' });
  const friend: Player = {
    world: 1,
    features: {},
    lastSeen: now(),
    user: sampleUser({ UserID: game.user.UserID + 2, GangId: ALLIANCE, Name: 'Bo' }, now()),
  };
  world.begin(friend);
  game.others.push(friend);
  // Both get a map of their own, so that the end can show whose was used up.
  for (const { user } of [game.player, friend]) {
    user.Bags = sampleBag({ [GRAIN]: 20, [TIMBER]: 20, [MAP]: 1 });
    user.MainCity.Square = {
      [INFANTRY]: { CId: INFANTRY, Num: 9999, Standby: 9999, SetOut: 0, Hurt: 0 },
    };
  }
  // Asks anew at each call, and the request itself brings the world up to date before it answers.
  const all = () => Object.values(game.ask('C2S_TreasureList', {}).TreasurMap);
  return { ...game, friend, all };
}

const army = (Num: number) => ({ Plan: [{ CId: INFANTRY, Num, Hp: 0 }], GodId: 0 });
/**
 * The item ids from the mails titled as treasure mails; the amounts aren't looked at.
 */
const boxes = (player: Player): number[] =>
  Object.values(
    (player.features.mails ?? {}) as Record<string, { title: { Title: string }; items: ItemPair[] }>,
  )
    .filter(({ title }) => title.Title === 'mail.treasure')
    .flatMap(({ items }) => items.map(([item]) => item));

/**
 * Goes on in steps of 5 seconds, 600 at most, and gives up in silence. Whoever calls it has to
 * check afterwards that what he waited for did happen.
 */
function stepUntil(isDone: () => boolean): void {
  for (let seconds = 0; seconds < 3000 && !isDone(); seconds += 5) vi.advanceTimersByTime(5000);
}

test('a map leads to a treasure that two explore and dig out; the map is gone with it', () => {
  const { player, friend, ask, askAs, all } = play();
  // The request wants the key under which the map lies in the bag, while ProData[0] tells what
  // kind of item it is.
  const map = Object.keys(player.user.Bags).find((id) => player.user.Bags[id]?.ProData[0] === MAP) ?? '';
  const { Ret, TreasureInfo } = ask('C2S_UseTreasure', { Id: map, Num: 1 });
  const { Id, Pos } = TreasureInfo;
  const known = () => all().find((one) => one.Id === Id);
  // State 0 is a place still being explored. The second use of the same map is refused although
  // the map is still in the bag.
  expect([Ret, known()?.State, ask('C2S_UseTreasure', { Id: map, Num: 1 }).Ret]).toEqual([1, 0, 0]);
  expect(ask('C2S_WMTreasure', { Pos, Info: army(100) }).Ret, 'not found yet').toBe(0);

  const give = (item: number) => ask('C2S_TreasureTS', { Pos, Cost: [[item, 1]] });
  // The sixth and seventh are refused because the place has all the grain it needs, and refusals
  // cost nothing: 20 - 5 = 15 are left.
  const gifts = Array.from({ length: 7 }, () => give(GRAIN).Ret);
  expect(gifts, 'five are needed').toEqual([1, 1, 1, 1, 1, 0, 0]);
  // Timber is still wanted from the same player, so it was the grain that had run full and not his
  // own limit. A map isn't among the provisions at all.
  expect([give(TIMBER).Ret, give(MAP).Ret, owned(player, GRAIN)]).toEqual([1, 0, 15]);
  // His two make three with the one given before and complete the provisions: the second brings
  // the award, and the third comes too late.
  const last = [1, 2, 3].map(() => askAs(friend, 'C2S_TreasureTS', { Pos, Cost: [[TIMBER, 1]] }));
  expect(last.map((reply) => [reply.Ret, reply.Award])).toEqual([
    [1, []],
    [1, [[120_042, 1]]],
    [0, []],
  ]);
  expect([known()?.State, boxes(player)], 'for beginning and exploring').toEqual([1, [120_041, 120_042]]);

  // The friend comes with more than may dig.
  expect(ask('C2S_WMTreasure', { Pos, Info: army(100) }).Ret).toBe(1);
  // The first army must be digging before the friend sets out, or the order and size of the shares
  // below could differ.
  stepUntil(() => known()?.Arms === 100);
  vi.advanceTimersByTime(20_000);
  expect(askAs(friend, 'C2S_WMTreasure', { Pos, Info: army(3000) }).Ret).toBe(1);
  stepUntil(() => (known()?.Arms ?? 0) > 100);
  const diggers = Object.values(known()?.UserMap ?? {});
  // 500 may dig in all. With 100 there already, the friend's 3000 are cut down to 400.
  expect([known()?.Arms, diggers.map(({ Arms }) => Arms)]).toEqual([500, [100, 400]]);

  stepUntil(() => !known());
  // The map that led here is gone; the friend's own one, which he didn't use, is still in his bag.
  expect([known(), owned(player, MAP), owned(friend, MAP)]).toEqual([undefined, 0, 1]);
  // Both armies are given time to come home before the finds are counted.
  stepUntil(() => Object.keys(friend.user.WorldMap.Marches ?? {}).length === 0);
  stepUntil(() => Object.keys(player.user.WorldMap.Marches ?? {}).length === 0);
  expect([owned(player, 120_043), owned(friend, 120_043)]).toEqual([1, 2]);
});

test('a treasure that simply lay there is found again later', () => {
  const { ask, all } = play();
  const [first] = all().filter(({ GangId }) => GangId === ALLIANCE);
  const isKnown = () => all().some(({ Id }) => Id === first?.Id);
  expect(ask('C2S_WMTreasure', { Pos: first?.Pos ?? { X: 0, Y: 0 }, Info: army(500) }).Ret).toBe(1);
  stepUntil(() => !isKnown());
  expect(isKnown()).toBe(false);
  // 1801 seconds, one more than half an hour.
  vi.advanceTimersByTime(1_801_000);
  expect(isKnown()).toBe(true);
});

test('a piece of a map is asked for once, and given once', () => {
  const { player, friend, ask, askAs, news } = play();
  friend.user.Bags = sampleBag({ [PIECE]: 2 });
  // The demand names its piece inside a JSON text. The request that answers it further down leaves
  // Cost and Award empty, so the piece must come from the demand.
  const Ex = [JSON.stringify({ Cost: [[PIECE, 1]], isExChange: 0, itemCfg: { Name: 'map' } })];
  const demand = () => ask('C2S_ChatShare', { SysMsgId: SysMsgId.GangTSEx, Ex }).Ret;
  // The second demand while the first is still open is answered with 2.
  expect([demand(), demand()]).toEqual([1, 2]);
  const lines = news('S2C_Chat').flatMap(({ ChatInfos }) => ChatInfos);
  // The chat line's Id is what an ally sends back as ExStr to answer the demand.
  const ExStr = lines.at(-1)?.Id ?? '';
  const request = { ExStr, NeedUser: 1, Cost: [], Award: [] };
  const own = ask('C2S_TreasureSEx', request).Ret;
  const given = [1, 2].map(() => askAs(friend, 'C2S_TreasureSEx', request).Ret);
  // He can't answer his own demand, and the friend can do so once: his pieces go from 2 to 1, the
  // other's from 0 to 1.
  expect([own, given, owned(friend, PIECE), owned(player, PIECE)]).toEqual([0, [1, 0], 1, 1]);
  expect(news('S2C_NChatInfoOut').at(-1)).toEqual({
    ChatIds: [],
    Others: [ExStr],
  });
});
