// What strengthens a ruler for a while ends with its time.
import { afterEach, expect, test, vi } from 'vitest';
import { BuildType } from '#protocol/records/city';
import { now } from '../players';
import { playWith } from '../testing';
import * as bag from './bag';
import * as profile from './profile';
import * as talents from './talents';

const DRUMS = 190;
const BANNER = 130_121;
/** An offer, and what it costs. */
const [WEEK_IN_GOLD, GOLDEN_KEY] = [2, 130_202];

// The first test moves the clock, and the next one must not inherit that.
afterEach(() => void vi.useRealTimers());

test('skills, blessings and rented looks add to the attack while they last', () => {
  const { user, ask, did } = playWith([talents, bag, profile], {
    CastleInfos: {},
    PlayerBuff: {},
    Buff: {},
    Castle: { CId: 0, MCId: 0 },
  });
  user.PlayerCollege.Arr = [{ Name: '', UsePoint: 1, List: { [DRUMS]: { CId: DRUMS, Lv: 1 } } }];
  user.Bags = { 1: { ProData: [BANNER, 1], Bind: 0 }, 2: { ProData: [GOLDEN_KEY, 1], Bind: 0 } };
  // Any deed would do, as follow in the profile ignores which it was. It settles the attributes
  // before the first reading.
  did('C2S_Sex', {}, {});
  const start = user.Attr.AAtt ?? 0;
  // Measured from the start, so what the sample user has anyway doesn't matter.
  const gained = () => (user.Attr.AAtt ?? 0) - start;
  ask('C2S_PlayerCollegeUse', { CId: DRUMS });
  expect(gained()).toBe(1000);
  ask('C2S_BagUseItem', { Id: '1', Num: 1, Choice: 0 });
  expect(gained()).toBe(2000);
  ask('C2S_ToCastle', { ConfId: WEEK_IN_GOLD });
  ask('C2S_CastleState', { ConfId: 1, State: 1 });
  // The skill gives 1000, the banner another 1000 and the worn castle 300; they add up.
  expect(gained()).toBe(2300);
  // Eight days are more than the week that was bought.
  vi.useFakeTimers({ now: Date.now() + 8 * 86_400_000 });
  // Nothing ends by a timer: the next deed finds what is over, drops the skin and takes its bonus
  // away.
  did('C2S_Sex', {}, {});
  expect([gained(), user.CastleInfos, user.Castle.CId]).toEqual([0, {}, 0]);
});

test('camps keep the pace of their training', () => {
  // One unit takes 3 seconds before the bonuses; with both speeds counted it takes 2.
  const supply = { Cur: 0, Max: 100, Time: now(), Second: 3 };
  const { user, did, pushed } = playWith([profile], {
    ArmVal: { List: { [BuildType.InfantryCamp]: supply } },
    Attr: { ArmSpeed: 2000, BArmSpeed: 3000 },
  });
  did('C2S_Sex', {}, {});
  expect(user.ArmVal.List?.[BuildType.InfantryCamp]?.Second).toBe(2);
  // The new pace must also reach the client, not just the stored data.
  expect(pushed.map(([name]) => name)).toContain('S2C_ArmVal');
});
