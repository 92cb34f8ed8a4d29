import { beforeEach, expect, test } from 'vitest';
import '#data/index';
import { App } from '#core/hub/App';
import { resetStores } from '#data/stores';
import { forgetTables, useTables } from '#data/testing';
import { Lock, lockOf, treePages } from './scienceTree';

const shown = (SkillType: number, Sort: number, LocalH: number, LocalV: number) => ({
  Id: 100_000 + SkillType * 1000,
  SkillType,
  Lv: 10,
  Name: '',
  Des: '',
  Icon: '',
  Type: 1,
  Sort,
  LocalH,
  LocalV,
});
const [top, left, war] = [shown(1, 1, 0, 1), shown(12, 1, 1, 0), shown(3, 2, 1, 2)];

beforeEach(() => {
  forgetTables();
  resetStores();
  useTables({
    GangScienceSkill: [
      { Id: 101_000, Type: 1, Unlock: 0 },
      { Id: 101_002, Type: 1, Unlock: 0 },
      { Id: 112_000, Type: 12, Unlock: 101_002 },
    ],
  });
});

test('sciences stand in lines of three, page by page', () => {
  expect(treePages([top, left, war])).toEqual([
    [
      [0, top, 0],
      [left, 0, 0],
    ],
    [[0, 0, war]],
  ]);
});

test('a science opens with the level that it needs', () => {
  const learn = (ConfID: number) => App.F.setAllGangSkills([{ ConfID, CurExp: 0, CD: 0 }]);
  expect([lockOf(top), lockOf(left)]).toEqual([Lock.Free, Lock.Locked]);
  learn(101_000);
  expect([lockOf(top), lockOf(left)]).toEqual([Lock.Learnt, Lock.Locked]);
  learn(101_002);
  expect(lockOf(left)).toBe(Lock.Free);
});
