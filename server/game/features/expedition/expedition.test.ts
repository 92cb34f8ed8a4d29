// The expedition pays for victories, brings troops back, and grows its spoils while nobody looks.
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { playWith } from '../../testing';
import { homeWorldOf } from '../../world/World';
import * as road from '../road';
import * as tasks from '../tasks';
import * as camp from './camp';
import * as expedition from './expedition';
import * as fame from './fame';

/**
 * Plays the expedition through its requests on a fake clock, from battles and the camp to fame,
 * ranks and the watch. Each test gets its own game from play(), whose fight() begins a battle and
 * reports its result at once. Tests set state and user directly to skip ahead, then move the clock
 * to see what time brings. The clock runs in milliseconds, the game's times in seconds, hence
 * START / 1000.
 */
const START = Date.UTC(2026, 2, 4, 8);
const MINUTE = 60_000;
const MERIT = 11;
/**
 * One hero and 50 troops: few enough for a fresh pool, and the number that the losses below are
 * measured by.
 */
const Info = { GodId: 0, Hero: [{ CId: 1001 }], Plan: [{ CId: 1001, Num: 50 }] };

beforeEach(() => void vi.useFakeTimers({ now: START }));
afterEach(() => void vi.useRealTimers());

function play() {
  const game = playWith([expedition, camp, fame, tasks, road], { MainLv: 8, GangId: 0 });
  const fight = (Win: boolean, Loss: number) => {
    const { BattleToken } = game.ask('C2S_ExpeditionBattleEx', { Info, RentHeroId: '' });
    return game.ask('C2S_ExpeditionBattleRet', { BattleToken: String(BattleToken), Win, Loss });
  };
  // state is the player's own record, not a copy: what a test writes into it, the next request
  // sees.
  return { ...game, fight, state: game.user.Expedition };
}

test('troops fall only with a result, once, and come back one by one', () => {
  const { ask, fight, state, pushed } = play();
  const before = state.ArmNum;
  // This battle gets no result, so its troops must stay in the pool.
  ask('C2S_ExpeditionBattleEx', { Info, RentHeroId: '' });
  expect(state.ArmNum).toBe(before);
  expect(fight(false, 50)).toMatchObject({ Ret: 1, CId: 0 });
  expect(state.ArmNum).toBe(before - 50);
  vi.setSystemTime(START + 11 * MINUTE);
  // Drops what the battles pushed, so that the next check sees the pool's message alone.
  pushed.length = 0;
  // Any request would do: the troops are gathered after it. In 660 seconds two came back at 300
  // seconds each, so Time moves on by 600 and the other 60 count towards the third.
  ask('C2S_ExpeditionWeekHero', {});
  expect(pushed).toEqual([
    ['S2C_ExpeditionGetArm', { Ret: 2, ArmNum: before - 48, Time: START / 1000 + 600 }],
  ]);
  // One fewer than the 50 in the plan.
  state.ArmNum = 49;
  expect(ask('C2S_ExpeditionBattleEx', { Info, RentHeroId: '' }).Ret).toBe(0);
});

test('the camp pays for the time that it had, up to its limit, and chapters once', () => {
  const { ask, fight, state, user } = play();
  // Without a checkpoint taken there is nothing to sweep.
  expect(ask('C2S_ExpeditionFast', { ShareId: 0 }).Ret).toBe(0);
  fight(true, 0);
  expect([state.CId, state.FastTime]).toEqual([1, START / 1000]);
  expect(ask('C2S_ExpeditionFastGet', {}).Ret).toBe(0);
  vi.setSystemTime(START + 24 * 60 * MINUTE);
  const merit = user.Tokens[MERIT] ?? 0;
  // A whole day has passed, but the camp stops at 43200 seconds; at one merit a minute that makes
  // the 720 below.
  expect(ask('C2S_ExpeditionFastGet', {})).toMatchObject({ Ret: 1, FastSec: 43_200 });
  expect(user.Tokens[MERIT]).toBe(merit + 720);
  expect(ask('C2S_ExpeditionFastGet', {}).Ret).toBe(0);

  // The first sweep of the day is free, the second isn't.
  user.Tokens[2] = 150;
  const sweep = () => ask('C2S_ExpeditionFast', { ShareId: 0 }).Ret;
  // The second sweep takes 100 of the 150, and the 50 left don't pay for a third.
  expect([sweep(), sweep(), sweep(), user.Tokens[2]]).toEqual([1, 1, 0, 50]);
  // Videos pay for three more, and no others.
  const watch = () => ask('C2S_ExpeditionFast', { ShareId: 5 }).Ret;
  expect([watch(), watch(), watch(), watch()]).toEqual([1, 1, 1, 0]);
  // Refused sweeps count nowhere: two paid and three shared make 5.
  expect([state.FastNum, user.WXShareList[5], user.Tokens[2]]).toEqual([5, 3, 50]);

  const claim = (CId: number) => ask('C2S_ExpeditionChapterGet', { CId }).Ret;
  expect(claim(30)).toBe(0);
  state.CId = 30;
  // 29 ends no chapter, and 30 pays just once.
  expect([claim(29), claim(30), claim(30)]).toEqual([0, 1, 0]);
});

test('who takes a famous checkpoint first is remembered, and everybody is paid for it', () => {
  const { ask, fight, state, user } = play();
  const conquerors = () => ask('C2S_ExpeditionMingQuery', {}).MingAward;
  // Others may be remembered already, so the test goes past the highest of them. With 20 as the
  // highest, next is 21, the player stands at 29 and fights for 30.
  const next = 1 + Math.max(0, ...Object.keys(conquerors()).map(Number));
  state.CId = next + 8;
  user.Plot = 9;
  fight(true, 0);
  expect(conquerors()[next + 9]?.Name).toBe(user.Name);
  // The first of all who are beyond has taken what nobody remembers.
  state.CId = 170;
  expect(conquerors()[170]?.Name).toBe(user.Name);
  const claim = () => ask('C2S_ExpeditionMingGet', { CId: next + 9 }).Ret;
  // The second claim finds the award taken, and nobody is remembered at 300.
  expect([claim(), claim(), ask('C2S_ExpeditionMingGet', { CId: 300 }).Ret]).toEqual([1, 0, 0]);
});

test('ranks tell when somebody took his last checkpoint, and who was there first leads', () => {
  const { fight, ask, player, services, user, welcome } = play();
  fight(true, 0);
  const later = welcome({ UserID: 1 });
  Object.assign(later.user.Expedition, { CId: 1, FastTime: START / 1000 + 60 });
  vi.setSystemTime(START + 24 * 60 * MINUTE);
  // Collecting moves FastTime to the next day; the rank must still show the time of the victory.
  ask('C2S_ExpeditionFastGet', {});
  const ranks = fame.expeditionRanks(homeWorldOf(services, player), 0);
  // Rulers whom nobody plays are ranked too, so the two players are picked out.
  const both = ranks.filter(({ U }) => [user.UserID, later.user.UserID].includes(U));
  expect(both.map(({ U, T }) => [U, T])).toEqual([
    [user.UserID, START / 1000],
    [1, START / 1000 + 60],
  ]);
});

test('heroes of the player watch over the camp, none twice', () => {
  const { ask, state } = play();
  const set = (HeroArr: number[]) => ask('C2S_ExpeditionSetHero', { HeroArr }).Ret;
  // Refused for naming a hero twice, refused for one he doesn't have, then accepted with two empty
  // places.
  expect([set([1001, 1001, 0]), set([9, 0, 0]), set([0, 1001, 0])]).toEqual([0, 0, 1]);
  expect(state.HeroArr).toEqual([0, 1001, 0]);
});
