// Goals, tasks and settings ask for levels of buildings that can be reached.
import { expect, test } from 'vitest';
import { BuildType } from '../src/protocol/records/city';
import { ItemId } from '../src/protocol/samples/items';
import { activities } from './activities';
import { readLimits } from './build/limits';
import { readTables } from './build/tables';
import { cityTables } from './city/tables';

const tables = readTables();
/**
 * Highest level by building type. Types without a row are missing, and the tests count them as 0.
 */
const highest = new Map<number, number>();
for (const { Type, Level } of tables.Build ?? [])
  highest.set(Number(Type), Math.max(highest.get(Number(Type)) ?? 0, Number(Level)));
const palace = highest.get(BuildType.MainCity) ?? 0;

// Needs at least one goal that raises something, so an empty list cannot pass unnoticed. A goal
// without a target counts as type 0.
test('goals ask for no higher building than there is', () => {
  const goals = activities.flatMap(({ name, goals: all = [] }) => all.map((goal) => ({ name, ...goal })));
  const raised = goals.filter(({ feat }) => feat === 'raise');
  expect(raised.length).toBeGreaterThan(0);
  expect(raised.filter(({ target = 0, count }) => count > (highest.get(target) ?? 0))).toEqual([]);
});

// Here `TarId` is compared with the Id of a row in Build, not with a type and level as in the
// goals.
test('tasks ask for buildings that have a row', () => {
  const rows = new Set(tables.Build?.map(({ Id }) => Id));
  const tasks = Object.entries(tables).flatMap(([name, all]) => (name.includes('Task') ? all : []));
  const raised = tasks.filter(({ Deed }) => Deed === 'raise');
  expect(raised.length).toBeGreaterThan(0);
  expect(raised.filter(({ TarId = 0 }) => !rows.has(TarId))).toEqual([]);
});

/** Columns and settings that name a level of the palace. */
const COLUMNS = ['MainLv', 'MLevel', 'LimitLv', 'growfundAward.Id'];
const SETTINGS = ['College.ArmPart', 'MaiDianData.MainLvData', 'SeniorPlayerMainLv'];

test('nothing waits for a palace that nobody can build', () => {
  // A column counts by its bare name in every table, or with its table in front where the name
  // alone, such as Id, would match far too much.
  const inTables = Object.entries(tables).flatMap(([table, rows]) =>
    rows.flatMap((row) =>
      Object.entries(row).flatMap(([column, level]) =>
        COLUMNS.includes(column) || COLUMNS.includes(`${table}.${column}`)
          ? [[`${table} ${row.Id}`, Number(level)] as const]
          : [],
      ),
    ),
  );
  const limits = readLimits();
  const inSettings = SETTINGS.flatMap((path) => {
    // Walks down the path one key at a time. A missing step in the middle throws; a missing last
    // key becomes NaN below.
    const value = path.split('.').reduce<unknown>((at, key) => (at as Record<string, unknown>)[key], limits);
    // Makes one list out of a single level, a list, or a list of lists.
    return [value].flat(2).map((level) => [path, Number(level)] as const);
  });
  // NaN fails here as well, so a setting that has vanished is noticed.
  expect(Math.max(...inSettings.map(([, level]) => level))).toBeGreaterThan(1);
  // Written as a negation because NaN is neither above nor below: `level > palace` would let it
  // pass.
  expect([...inTables, ...inSettings].filter(([, level]) => !(level <= palace))).toEqual([]);
});

test('what the palace costs can be gathered by then', () => {
  const { UnLockLev } = readLimits().Collection as { UnLockLev: number[] };
  // The position of an item here is its position in `UnLockLev`. Items not listed count as
  // unlocked from level 0.
  const goods = [0, ItemId.Food, ItemId.Wood, ItemId.Iron, ItemId.Gold];
  const costs = cityTables.Build.filter(({ Type }) => Type === BuildType.MainCity).flatMap(
    ({ Level, LvCost }) => LvCost.map(([item]) => ({ item, Level })),
  );
  // Without a cost in iron the comparison below could pass with little to compare.
  expect(costs.some(({ item }) => item === ItemId.Iron)).toBe(true);
  expect(costs.filter(({ item, Level }) => (UnLockLev[goods.indexOf(item)] ?? 0) > Level)).toEqual([]);
});
