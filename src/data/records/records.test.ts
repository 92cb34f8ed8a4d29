/*
 * Checks the small record classes on their own: texts of beast skills, days of activities, ends of
 * buffs, readiness of the city, rounding and merging of troops. Tables are emptied before each
 * test, and those that need rows or a login supply them before they build a record, since the
 * skill and troop records read their row in the constructor.
 */
import { beforeEach, expect, test } from 'vitest';
import '../index';
import { CGame } from '#core/hub/CGame';
import { ArmType } from '#protocol/index';
import { sampleUser } from '#protocol/samples/user';
import { CollegeType } from '#types/CollegeType';
import { takeLogin } from '../player/newRecord';
import { forgetTables, useTables } from '../testing';
import { CAttribValue } from './CAttribValue';
import { GodBeastAttribData } from './GodBeastAttribData';
import { HUDBuffData } from './HUDBuffData';
import { MapInitData, MapInitStep } from './MapInitData';
import { SYArmyInfo } from './SYArmyInfo';
import { TodayActData } from './TodayActData';

beforeEach(forgetTables);

// At level 2, a base of 300 and a growth of 100 make 500, shown as +5%, and 600 at the next level.
// Attribute 3 fills another column than attribute 1, so the two can't be added and both texts stay
// empty.
test.each([
  ['attributes', { AttrId: 1, LvAttrId: 2 }, ['+5%', '+6%']],
  ['different attributes', { AttrId: 1, LvAttrId: 3 }, ['', '']],
  ['a limit', { Limit: [0, 150, 9], ExtLv: 25 }, ['2%', '2.25%']],
  ['a player skill', { Limit: [0, 150, 9], ExtLv: 25, PlayerBuff: 4 }, ['', '']],
])('a beast skill by %s tells this level and the next', (_, cells, texts) => {
  useTables({
    GodBeastSkill: [{ Id: 1, Level: 3, ...cells }],
    Attribute: [
      { Id: 1, BAtt: 300 },
      { Id: 2, BAtt: 100 },
      { Id: 3, BDef: 100 },
    ],
  });
  const skill = new GodBeastAttribData(1, 2);
  expect([skill.currentAttrib, skill.nextAttrib]).toEqual(texts);
  // The skill needs level 3 and the beast has 2; the texts are there all the same.
  expect(skill.isUnlocked).toBe(false);
});

test('an activity runs on its first and its last day', () => {
  const noon = CGame.time.getZeroTime(1_700_000_000) + 43_200;
  const day = 86_400;
  const activity = Object.assign(new TodayActData(), { startTime: noon, endTime: noon + day });
  // Start and end are at noon, but whole days count. Midnight before the start is inside, and so
  // is a time 40,000 seconds after the end's noon; a day before the start and a day after the end
  // are outside.
  const runs = [-day, -43_200, 0, day + 40_000, 2 * day].map((offset) => activity.IsRun(noon + offset));
  expect(runs).toEqual([false, true, true, true, false]);
});

test('a buff without an end never runs out', () => {
  CGame.time.syncServerTime(1000);
  // At time 1000 an end of 900 has passed and 1900 hasn't, while 0 stands for no end at all.
  expect([0, 900, 1900].map((end) => new HUDBuffData(1, '', end).IsOverTime)).toEqual([false, true, false]);
  expect(new HUDBuffData(1, '').getLastTimeDesc()).toBe('');
});

test('the city is ready when its last part is, and stays so', () => {
  const city = Object.assign(new MapInitData(), {
    initBgImage: MapInitStep.Done,
    initWellImage: MapInitStep.Done,
    initTileCell: MapInitStep.Done,
  });
  Object.assign(city, {
    initCloudCell: MapInitStep.Done,
    initObjectCell: MapInitStep.Done,
    initMenuCell: MapInitStep.Running,
  });
  expect(city.IsComplete).toBe(false);
  city.initMenuCell = MapInitStep.Done;
  expect(city.IsComplete).toBe(true);
  // The step back comes after a reading that gave true, and that reading is what makes the answer
  // last.
  city.initMenuCell = MapInitStep.Running;
  expect(city.IsComplete).toBe(true);
});

test('shares of the profile are rounded up to a decimal', () => {
  // 1234 becomes 123.4, is raised to 124 and shown as 12.4. 1230 divides evenly and stays 12.3,
  // and even 5 still shows as 0.1.
  expect([1234, 1230, 5].map((value) => new CAttribValue('', value).value)).toEqual([12.4, 12.3, 0.1]);
  expect(new CAttribValue('', 5, false).value).toBe(5);
});

test('troops can be merged up to the level that research allows for their kind', () => {
  useTables({
    Arms: [
      { Id: 1, Type: ArmType.Cavalry, Level: 1, NextId: 2 },
      { Id: 2, Type: ArmType.Cavalry, Level: 2, NextId: 3 },
      { Id: 3, Type: ArmType.Cavalry, Level: 1, NextId: 0 },
      { Id: 4, Type: ArmType.Long, Level: 1, NextId: 5 },
    ],
    College: [{ Id: 30, Value: 2 }],
  });
  const cavalry = { Type: CollegeType.TYPE_3, CId: 30, Time: 0 };
  takeLogin(sampleUser({ College: { MaxNum: 1, List: { [CollegeType.TYPE_3]: cavalry } } }));
  // Research allows cavalry level 2. Troop 1 is below that and has a successor; troop 2 has
  // reached it; troop 3 has no successor; troop 4 is of a kind without research, so its highest
  // level is 0.
  expect([1, 2, 3, 4].map((id) => new SYArmyInfo(id, 10).IsCanUpgrade())).toEqual([
    true,
    false,
    false,
    false,
  ]);
});
