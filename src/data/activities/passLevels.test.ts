// The king's manual: which rewards wait, and what levels cost.
import { beforeEach, expect, test } from 'vitest';
import type { Row } from '#core/tables/Tables';
import '../index';
import { useSettings } from '#core/config/settings';
import { sampleUser } from '#protocol/samples/user';
import settings from '../../../content/settings/limits/activities.json' with { type: 'json' };
import { takeLogin } from '../player/newRecord';
import { resetStores } from '../stores';
import { forgetTables, useTables } from '../testing';
import { milestoneOf, passLevels, passOf, placeToShow, priceOfLevels, waitingLevels } from './passLevels';

/**
 * `ActivityType` and `Id` must match the keys 38 and 5 in the login's progress, and `Id` the
 * `SwitchId` of the table rows.
 */
const PASS = { Id: '5', ActivityType: 38 } as Row<'ActivitySwitch'>;

function levelsAt(level: number, isBought = false, common: number[] = [], golden: number[] = []) {
  // In the order that `passOf` reads: level, points, discounts used, one it skips, and whether
  // golden rewards are bought; then the claimed levels of both sides.
  const InNode = { InV: [level, 0, 0, 0, Number(isBought)], InF: [common, golden] };
  takeLogin(sampleUser({ UserID: 7, ActivityCommMap: { 38: { List: { 5: { Id: '5', InNode } } } } }));
  return passLevels(PASS);
}

beforeEach(() => {
  forgetTables();
  resetStores();
  useSettings(settings);
  // Level 2 has no common reward.
  const row = (Lev: number) => ({
    Id: Lev,
    SwitchId: 5,
    Lev,
    Exp: 20,
    CAward: Lev === 2 ? [] : [[1, 1]],
    GAward: [[2, 1]],
  });
  // Levels 0 to 51. `passLevels` drops the first, which leaves 51 rows, the last being the endless
  // one.
  useTables({ Forbes: Array.from({ length: 52 }, (_, Lev) => row(Lev)) });
});

test('golden rewards wait for who has bought them', () => {
  // Two digits for each level, common then golden: 0 is running, 1 claimable, 2 claimed.
  const states = (levels: ReturnType<typeof passLevels>) =>
    levels.slice(0, 4).map(({ common, golden }) => `${common.state}${golden.state}`);
  expect(states(levelsAt(3, false, [1]))).toEqual(['20', '00', '10', '00']);
  expect(states(levelsAt(3, true, [1], [2]))).toEqual(['21', '02', '11', '00']);
  // Golden 1, common 3 and golden 3; level 2 has no common reward to wait for.
  expect(waitingLevels(levelsAt(3, true, [1], [2]))).toBe(3);
  expect([placeToShow(levelsAt(0), 0), placeToShow(levelsAt(3, false, [1]), 3)]).toEqual([0, 2]);
});

test('beyond the last level every third one brings its rewards again', () => {
  const all = Array.from({ length: 50 }, (_, i) => i + 1);
  // The endless row starts at 50 + 3. At level 58 that makes 53 and 56 due, and with 53 claimed
  // only 56 waits.
  const last = levelsAt(58, false, [...all, 53]).at(-1);
  expect(last?.common).toMatchObject({ state: 1, waiting: 1, claims: 56 });
  expect(levelsAt(52).at(-1)?.common).toMatchObject({ state: 0, waiting: 0, claims: 53 });
  // From 48 the next multiple of three is 51, past the last level, so the endless row is taken.
  expect([46, 47, 48].map((level) => milestoneOf(levelsAt(level), level)?.level)).toEqual([48, 48, 51]);
});

test('a discount loses no jade', () => {
  // At 100 a level and a factor of 0.67, 300 becomes exactly 201.
  expect([3, 6].map((count) => priceOfLevels(count, true)[1])).toEqual([201, 402]);
  expect(priceOfLevels(3, false)).toEqual([300, 300]);
});

test('only the day’s first levels have a discount', () => {
  const isCheap = (bought: number) => {
    // The third number decides: any discounted level already bought ends the discount.
    const InNode = { InV: [bought, 0, bought, 0, 0] };
    takeLogin(sampleUser({ UserID: 7, ActivityCommMap: { 38: { List: { 5: { Id: '5', InNode } } } } }));
    return passOf(PASS).hasDiscount;
  };
  expect([isCheap(0), isCheap(1)]).toEqual([true, false]);
});
