import { beforeAll, expect, test } from 'vitest';
import { readLimits } from '../../../content/build/limits';
import { register } from '../registry';
import { Global } from './Global';
import { limits } from './limits';
import { useSettings } from './settings';

const global = Global.it();
const sample = readLimits();

beforeAll(() => global.setData(sample));

/** Tells every key that is asked for and isn't there. */
function watched(section: object, path: string, missing: string[]): object {
  // Sections are wrapped again as they are read, so a missing key is told with its full path, such
  // as "Tax.Num". Arrays are handed out bare: an index past their end is no missing key.
  return new Proxy(section, {
    get(target, key) {
      const value: unknown = Reflect.get(target, key);
      if (value === undefined) missing.push(`${path}${String(key)}`);
      return value && typeof value === 'object' && !Array.isArray(value)
        ? watched(value, `${path}${String(key)}.`, missing)
        : value;
    },
  });
}

test('every accessor reads a key of the settings file, and none needs the file', () => {
  const missing: string[] = [];
  useSettings(watched(sample, '', missing) as typeof sample);
  // The two zeros serve accessors that take an index or two; the others ignore them.
  for (const ask of Object.values(limits)) ask(0, 0);
  expect(missing).toEqual([]);
  useSettings(null);
  expect([global.getTaxCash(), global.getHeroPubNormalSingle(), global.getHeroLookCost()]).toEqual([
    0,
    [],
    [],
  ]);
  global.setData(sample);
});

test('lists are read by index, and prices stay at their last one', () => {
  expect(global.getCollegePartUnlockLevel(2, 3)).toBe(6);
  expect(global.getHeroMaxLevelByStar(5)).toBe(120);
  expect(global.getHeroMaxLevelByStar(6)).toBe(0);
  expect([global.getRedBlueSupperzzleBlueCost(), global.getRedBlueSupperzzleBlueCost(10)]).toEqual([
    [420001, 0],
    [420001, 400],
  ]);
  expect(global.getArmyFastEMoneyCost()).toBe(60);
  expect(global.getMarchReturnItem()).toEqual({ itemCfgID: 110035, amount: 1 });
});

test('towns are found by number, whatever the file writes', () => {
  expect([global.checkIsWorldResTown(300017), global.checkIsWorldResTown(300020)]).toEqual([true, false]);
  expect([global.getWorldResTownName(300017), global.getWorldBuffTownName(300017)]).toEqual(['54009', '']);
  expect(global.getWorldResTownMemberProduct(1)).toEqual([]);
  expect(global.getWorldResTownMemberAttribId(300021)).toBe(127);
});

test('the next building queue is offered by VIP level first, then by research', () => {
  const player = { getVip: () => 3, getCollegeData: () => research, getWeekTime: () => 0 };
  const research = { getData: (): { CId: number } | null => null };
  register<string>(
    'Player',
    class {
      static it = () => player;
    },
  );
  const offer = (): unknown[] => {
    global.setAddQueueData();
    const { desStr, jumpId, type } = Global.addQueueData;
    return [desStr, jumpId, type];
  };
  expect(offer()).toEqual(['54001', 1, 0]);
  // No VIP row lies above 4, so the research rows are asked, with null counting as 0. Once 130003
  // is reached, nothing is left.
  player.getVip = () => 4;
  expect(offer()).toEqual(['54003', 40007, 0]);
  research.getData = () => ({ CId: 130003 });
  expect(offer()).toEqual(['', 0, -1]);
});
