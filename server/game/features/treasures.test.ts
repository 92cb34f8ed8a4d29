import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { ArmType } from '#protocol/records/battle';
import type { TreasureData } from '#protocol/records/world';
import { troopRow } from '../../../content/city/troops';
import { playWith } from '../testing';
import * as mail from './mail';
import * as treasures from './treasures';
import * as marches from './world/marches';
import * as world from './world/world';

const INFANTRY = troopRow(ArmType.Infantry, 8);

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

test('a treasure that was dug out is gone for the alliance, and the next is found there later', () => {
  const { user, ask, pushed } = playWith([world, marches, mail, treasures], { GangId: 20_002 });
  user.MainCity.Square = { [INFANTRY]: { CId: INFANTRY, Num: 9999, Standby: 9999, SetOut: 0, Hurt: 0 } };
  const own = () => Object.values(ask('C2S_TreasureList', {}).TreasurMap as Record<string, TreasureData>);
  const [first] = own();
  const isKnown = () => own().some(({ Id }) => Id === first?.Id);
  const Info = { Plan: [{ CId: INFANTRY, Num: 3000, Hp: 0 }], GodId: 0 };
  expect(ask('C2S_WMTreasure', { Pos: first?.Pos ?? { X: 0, Y: 0 }, Info }).Ret).toBe(1);
  const news = () =>
    pushed.flatMap(([name, message]) =>
      name === 'S2C_NTreasureInfo' ? [(message as { Do: number }).Do] : [],
    );
  for (let seconds = 0; seconds < 1200 && isKnown(); seconds += 5) vi.advanceTimersByTime(5000);
  expect([isKnown(), news()], 'begun, and gone').toEqual([false, [0, 2]]);
  vi.advanceTimersByTime(1_801_000);
  expect([isKnown(), news().at(-1)]).toEqual([true, 0]);
});
