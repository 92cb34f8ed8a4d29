// The mine pays once for what could have been done, and a stone changes hands only if both rulers have theirs.
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { sampleUser } from '#protocol/samples/user';
import { SysMsgId } from '#protocol/supplement/numbers';
import { now, type Player } from '../players';
import { owned } from '../purse';
import { playWith } from '../testing';
import * as chat from './chat';
import * as mine from './mine';

const [BLUESTONE, BLACK_IRON] = [110013, 110014];

// The mine compares the start of a game with now(), so the clock is held still here and moved by
// wait alone.
beforeEach(() => void vi.useFakeTimers({ now: new Date('2030-05-01T10:00:00+08:00') }));
afterEach(() => void vi.useRealTimers());

const wait = (seconds: number): void => void vi.advanceTimersByTime(seconds * 1000);

test('all plays at once win three times as much, and once', () => {
  // MiningNum starts at 0, so the whole allowance of the day is left.
  const { player, user, ask } = playWith([mine], { MiningNum: 0, Bags: {} });
  const end = (Stone: number, GoldPos: number) => ask('C2S_MiningEnd', { Stone, GoldPos });
  // Four plays are more than the allowance, so no run begins, and an end without a run is refused
  // as well.
  expect([ask('C2S_MiningStart', { PlayNum: 4 }).Ret, end(0, 1).Ret]).toEqual([0, 0]);
  expect(ask('C2S_MiningStart', { PlayNum: 3 })).toEqual({ Ret: 1, MiningNum: 3 });
  // Two rocks need 8 + 2 = 10 seconds; 20 are plenty.
  wait(20);
  // For three plays, 12 and 3 mean 4 and 1 for each play, pot and rocks together.
  const won = {
    Ret: 1,
    Award: [
      [BLUESTONE, 12],
      [BLACK_IRON, 3],
    ],
  };
  // The same end told twice gets the same answer, but the second one is read from memory and pays
  // nothing.
  expect([end(2, 1), end(2, 1)]).toEqual([won, won]);
  // Still 12 stones and not 24. An end with three rocks differs from the remembered one, finds no
  // run and is refused.
  expect([owned(player, BLUESTONE), end(3, 1).Ret, user.MiningNum]).toEqual([12, 0, 3]);
});

// Each case breaks one rule: 5 seconds are less than the 8 of the way down; 99 are enough for ten
// rocks, so their number decides; 60 are enough, so the pot decides.
test.each([
  ['faster than anybody can run', 5, 0, 1],
  ['more rocks than there are', 99, 10, 1],
  ['a pot that there isn’t', 60, 0, 5],
])('what can’t be is refused: %s', (_, seconds, rocks, pot) => {
  const { ask } = playWith([mine], { MiningNum: 0 });
  ask('C2S_MiningStart', { PlayNum: 1 });
  wait(seconds);
  expect(ask('C2S_MiningEnd', { Stone: rocks, GoldPos: pot }).Ret).toBe(0);
});

test('an offer of the chat is taken once, by an ally who has the other stone', () => {
  const game = playWith([chat, mine], { UserID: 1, GangId: 9, Bags: {} });
  // A bag with 0 stones stands for a ruler who has none.
  const ally = (UserID: number, GangId: number, stones: number): Player => {
    const Bags = { 1: { ProData: [BLACK_IRON, stones], Bind: 0 } };
    const user = sampleUser({ UserID, GangId, Bags: Bags as never }, now());
    const player = { world: 1, user, features: {}, lastSeen: now() };
    game.others.push(player);
    return player;
  };
  const [poor, stranger, rich, late] = [ally(2, 9, 0), ally(3, 8, 5), ally(4, 9, 5), ally(5, 9, 5)];
  // The stone offered, the stone wanted, and in third place the mark that turns from 0 to 1 when
  // the offer is taken.
  const Ex = [BLUESTONE, BLACK_IRON, 0, 'Noor', 'Crane', 1].map(String);
  game.ask('C2S_ChatShare', { SysMsgId: SysMsgId.MiningEx, Ex });
  const ExStr = game.news('S2C_Chat').at(-1)?.ChatInfos[0]?.Id ?? '';
  // The empty Cost and Award don't matter, since the handler reads ExStr alone and takes the
  // stones from the offer.
  const take = (player: Player) =>
    game.askAs(player, 'C2S_MiningEx', { ExStr, NeedUser: 1, Cost: [], Award: [] }).Ret;
  // The first has no black iron, the second belongs to another alliance, and the third could pay,
  // but the poster's bags are empty. None of these uses up the offer.
  expect([poor, stranger, rich].map(take)).toEqual([0, 4, 2]);
  game.user.Bags = { 1: { ProData: [BLUESTONE, 1], Bind: 0 } };
  // With a bluestone in the poster's bag the exchange works. The next ally finds it taken, while
  // the poster is told that it's closed, as his own offers are checked before the mark.
  expect([take(rich), take(late), take(game.player)]).toEqual([1, 3, 4]);
  // The poster gave his one bluestone for a black iron; the ally got it and has 5 - 1 = 4 left.
  const stones = [game.player, rich].map((player) => [owned(player, BLUESTONE), owned(player, BLACK_IRON)]);
  expect(stones).toEqual([
    [0, 1],
    [1, 4],
  ]);
  expect(game.pushed).toContainEqual(['S2C_NChatInfoOut', { ChatIds: [], Others: [ExStr] }]);
});
