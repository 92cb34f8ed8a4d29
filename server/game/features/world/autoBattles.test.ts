// Teams that fight on their own march out one time after the other, and no more often than ordered.
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { ArmType } from '#protocol/records/battle';
import { ArmState, BuildType } from '#protocol/records/city';
import { type AutoMonsterComSet, MapObjType } from '#protocol/records/world';
import { rowOf } from '../../../../content/city/buildings';
import { troopRow } from '../../../../content/city/troops';
import { addUnit } from '../../city/board';
import { giveTroops, playWith } from '../../testing';
import { finish } from '../../world/marches';
import { worldOf } from '../../world/World';
import * as autoBattles from './autoBattles';
import * as marches from './marches';
import * as world from './world';

const INFANTRY = troopRow(ArmType.Infantry, 6);
const QUARRY = 103;
const STAMINA = 130004;

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

const orders = { TarCId: QUARRY, Hospital: 0, Fail: 1, MNum: 2, Strength: 0 } as const;
const MINUTES = 60_000;

/** A ruler with some soldiers, who orders them to hunt. */
function huntWith(changes: Partial<AutoMonsterComSet>, soldiers = 60) {
  const game = playWith([world, marches, autoBattles], {
    UserID: 100_001,
    Name: 'Mira',
    MonsterLv: 8,
    IdentityLv: 18,
  });
  const { user, player, ask } = game;
  giveTroops(player, INFANTRY, soldiers);
  ask('C2S_AutoMonsterComInfo', {
    Info: { Plan: [{ CId: INFANTRY, Num: soldiers, Hp: 0 }], GodId: 0 },
  });
  const order = () => ask('C2S_AutoMonsterComSet', { Open: 1, Set: { ...orders, ...changes } })['Ret'];
  const hunt = () => user.AutoMonsterCom;
  return { ...game, order, hunt };
}

test('the hunt goes on until it has had its battles, and not without a team', () => {
  const { user, order, hunt } = huntWith({ Fail: 0 });
  const team = hunt()?.Info;
  Object.assign(hunt() ?? {}, { Info: null });
  expect(order()).toBe(0);

  Object.assign(hunt() ?? {}, { Info: team });
  expect(order()).toBe(1);
  vi.advanceTimersByTime(4000);
  expect([hunt()?.Set?.Num, Object.keys(user.WorldMap.Marches ?? {}).length]).toEqual([0, 1]);
  vi.advanceTimersByTime(180 * MINUTES);
  expect([hunt()?.Set?.Num, hunt()?.Open, hunt()?.MarchId]).toEqual([2, 0, '']);
});

test('a team whose hero leads another army waits for him', () => {
  const { user, ask, order } = huntWith({});
  const [hero] = user.Hero.List ?? [];
  const Info = { Hero: [{ CId: hero?.Id ?? 0 }], Plan: [{ CId: INFANTRY, Num: 20, Hp: 0 }], GodId: 0 };
  Object.assign(user, { FuncUnlock: [1], Attr: { ...user.Attr, MarchQueue: 3 } });
  ask('C2S_AutoMonsterInfo', { Info });
  ask('C2S_AutoMonsterComInfo', { Info });
  ask('C2S_AutoMonsterSet', { Open: 1, Set: { ...orders, TarLv: 0 } });
  order();
  vi.advanceTimersByTime(10_000);
  const armies = Object.values(user.WorldMap.Marches ?? {}).map((march) => march.Info?.Hero?.length);
  expect(armies).toEqual([1]);
});

test('only who has the feature or the card sends teams out; everybody may call them off', () => {
  const { user, ask, order, hunt } = huntWith({});
  user.AutoMonster = { Open: 0, MarchId: '', Info: hunt()?.Info };
  const rally = (Open: 0 | 1) => ask('C2S_AutoMonsterSet', { Open, Set: { ...orders, TarLv: 0 } })['Ret'];
  user.FuncUnlock = [0];
  const without = rally(1);
  user.FuncUnlock = [1];
  expect([without, rally(1), order()]).toEqual([0, 1, 1]);
  user.FuncUnlock = [0];
  user.IdentityLv = 17;
  expect([rally(0), ask('C2S_AutoMonsterComSet', { Open: 0 })['Ret'], order()]).toEqual([1, 1, 0]);
  user.Vip = 4;
  expect(order()).toBe(1);
});

test.each([
  ['ends a hunt', 0, [1, 0]],
  ['is borne where the ruler has said so', 1, [2, 0]],
] as const)('a defeat %s', (_, Fail, outcome) => {
  const { order, hunt } = huntWith({ Fail, TarCId: QUARRY + 5 }, 1);
  order();
  vi.advanceTimersByTime(180 * MINUTES);
  expect([hunt()?.Set?.Num, hunt()?.Open]).toEqual(outcome);
});

test('it goes on where others were faster', () => {
  const { user, player, services, order, hunt } = huntWith({ Fail: 0 });
  order();
  vi.advanceTimersByTime(4000);
  const [march] = Object.values(user.WorldMap.Marches ?? {});
  const land = worldOf(services, player);
  const bandits = march && land.at(march.End);
  if (bandits) land.remove(bandits, 90);
  vi.advanceTimersByTime(180 * MINUTES);
  expect([bandits?.Type, hunt()?.Set?.Num]).toEqual([MapObjType.Monster, 2]);
});

test('tired hunters eat what restores them, if they may', () => {
  const { user, order, hunt } = huntWith({ MNum: 1 });
  user.Strength = { Value: 0, Max: 100, Time: Math.floor(Date.now() / 1000) };
  user.Bags = { 1: { ProData: [STAMINA, 2], Bind: 0 } };
  order();
  vi.advanceTimersByTime(4000);
  expect(hunt()?.MarchId).toBe('');
  Object.assign(hunt()?.Set ?? {}, { Strength: 1 });
  vi.advanceTimersByTime(4000);
  expect([hunt()?.MarchId === '', user.Bags[1]?.ProData[1]]).toEqual([false, 1]);
});

test('a hunt goes on after a restart of the server, once the wounded are well', () => {
  const { user, player, hunt } = huntWith({}, 4);
  user.Attr.Hospital = 100_000;
  addUnit(player, { Type: MapObjType.Build, CId: rowOf(BuildType.Hospital, 1), Pos: { X: 0, Y: 4 } });
  for (const unit of Object.values(user.MainCity.List ?? {}))
    if (unit.Type === MapObjType.Arm) unit.ArmState = ArmState.Hurt;
  const Time = Math.floor(Date.now() / 1000) + 24 * 3600;
  Object.assign(hunt() ?? {}, { Open: 1, Set: { ...orders, Hospital: 1, MNum: 1, Num: 0, Time } });
  vi.advanceTimersByTime(4000);
  expect(hunt()?.MarchId).toBe('');
  vi.advanceTimersByTime(180 * MINUTES);
  expect([hunt()?.Set?.Num, hunt()?.Open]).toEqual([1, 0]);
});

test('who comes home while the server rests has had his battle', () => {
  const { user, player, services, order, hunt } = huntWith({ MNum: 1 });
  order();
  vi.advanceTimersByTime(4000);
  const world = worldOf(services, player);
  for (const march of world.marches.values()) finish(world, march);
  user.AutoMonsterCom = structuredClone(user.AutoMonsterCom);
  vi.advanceTimersByTime(4000);
  expect([hunt()?.Set?.Num, hunt()?.Open, hunt()?.MarchId]).toEqual([1, 0, '']);
});
