// Something stirs near a member's city: scouts go there, bandits are driven off, and it's paid once.
import { afterEach, expect, test, vi } from 'vitest';
import type { GameReplies } from '#protocol/catalogue';
import { ArmType } from '#protocol/records/battle';
import { TaskState } from '#protocol/records/task';
import { ArrowType, MapObjType } from '#protocol/records/world';
import { troopRow } from '../../../content/city/troops';
import * as adventures from '../features/alliance/adventures';
import * as marches from '../features/world/marches';
import * as world from '../features/world/world';
import { now } from '../players';
import { playWith } from '../testing';

const INFANTRY = troopRow(ArmType.Infantry, 6);
const DAY = 86_400;

afterEach(() => void vi.useRealTimers());

test('an adventure is found by scouts, seen through by arms, and rewarded once; too late nothing is there', () => {
  vi.useFakeTimers();
  const { ask, news, user } = playWith([world, marches, adventures], {
    UserID: 100_001,
    GangId: 20_002,
    MonsterLv: 3,
  });
  user.MainCity.Square = { [INFANTRY]: { CId: INFANTRY, Standby: 90, SetOut: 0, Hurt: 0 } } as never;
  user.Strength = { Value: 50, Max: 100, Time: now() };
  const last = <Name extends keyof GameReplies>(name: Name) => news(name).at(-1);
  const march = () => Object.values(user.WorldMap.Marches ?? {})[0];
  const arrive = (): void => void vi.advanceTimersByTime(((march()?.ETime ?? 0) - now() + 1) * 1000);
  const explore = () =>
    ask('C2S_GangProbeMarch', { Pos: last('S2C_NGangProbe')?.ProbePos ?? { X: 0, Y: 0 }, Info: null }).Ret;
  const end = (ProbeId: number) => ask('C2S_GangProbeEnd', { ProbeId }).Ret;
  ask('C2S_GangHelpList', {});

  expect([explore(), last('S2C_NGangProbeUp')]).toEqual([1, undefined]);
  arrive();
  expect(march()?.Arrow).toBe(ArrowType.Return);
  expect(last('S2C_NGangProbeUp')).toMatchObject({
    ProbeId: 1,
    ProbeTask: { CurC: 0, Do: TaskState.Running },
  });
  expect([explore(), end(1)], 'found already, and not yet done').toEqual([0, 0]);
  arrive();

  const { Pos } = ask('C2S_WMSearch', { Type: MapObjType.Monster, SType: 1, CId: -1 });
  ask('C2S_WMAttack', { Pos, Info: { Plan: [{ CId: INFANTRY, Num: 90, Hp: 0 }], GodId: 0 } });
  arrive();
  expect(last('S2C_NGangProbeUp')).toMatchObject({ ProbeTask: { Do: TaskState.Done } });
  expect([end(1), end(1)]).toEqual([1, 0]);
  arrive();

  explore();
  const scouts = march();
  if (scouts) scouts.ETime += DAY;
  arrive();
  expect(last('S2C_NGangProbeUp')?.ProbeId, 'it was over before they came').toBe(1);
});
