// What a march tells of its way and its troops.
import { afterEach, expect, test, vi } from 'vitest';
import '#data/index';
import { CGame } from '#core/hub/CGame';
import { useTables } from '#data/testing';
import { ArrowType, MarchType } from '#protocol/index';
import { WorldMarchData } from './WorldMarchData';

// Gives the real clock back, so the time fixed in one test doesn't reach the next.
afterEach(() => vi.restoreAllMocks());

/**
 * A way of 100 seconds from 1000, with one speed-up that gains 30.
 */
const way = { STime: 1000, Sec: 100, SpeedUp: [[10, 30]] as [number, number][] };

test('a list’s short record tells the same way as the full one, which keeps its troops', () => {
  // 20 seconds after the start.
  vi.spyOn(CGame.time, 'serverTime', 'get').mockReturnValue(1020);
  const Info = { Plan: [{ Arm: { CId: 1, Num: 4 } }] };
  const full = WorldMarchData.from({ Id: 'm', Arrow: ArrowType.Go, ...way, Info });
  const short = WorldMarchData.fromList({ A: 'm', C: ArrowType.Return, F: 1000, H: 200, J: [] });
  // 100 - 20 - 30 = 50 seconds are left; the share is 20 / 100, as it ignores the speed-up.
  expect([full.getLastSec(), full.getPercent(), full.getTotalArmyCount()]).toEqual([50, 0.2, 4]);
  expect(short.getLastSec()).toBe(180);
  full.updateBaseData(short);
  // The short record brings 200 seconds but no speed-ups, so the old gain still counts: 200 - 20 -
  // 30 = 150.
  expect([full.IsReturn, full.getLastSec(), full.getTotalArmyCount(), full.isFullInfo]).toEqual([
    true,
    150,
    4,
    true,
  ]);
});

// The last column is the sign: the squad of 9 beats that of 4, and its arms type 2 gives 2 + 1 =
// 3.
test.each([
  ['gathers wood', { Collect: { Type: 0, CId: 1 } }, 5],
  ['digs for treasure', { Collect: { Type: 1, CId: 1 } }, 8],
  ['at a treasure', { Type: MarchType.Treasure }, 8],
  ['its largest squad', { Info: { Plan: [{ Arm: { CId: 1, Num: 4 } }, { Arm: { CId: 2, Num: 9 } }] } }, 3],
  ['nothing known', {}, 0],
] as const)('its sign when it stands: %s', (_, march, icon) => {
  useTables({
    WorldMapResource: [{ Id: 1, Type: 2 }],
    Arms: [
      { Id: 1, Type: 0 },
      { Id: 2, Type: 2 },
    ],
  } as never);
  expect(
    WorldMarchData.from({ Id: 'm', Arrow: ArrowType.Stop, ...way, ...march } as never).getStatueIcon(),
  ).toBe(icon);
});
