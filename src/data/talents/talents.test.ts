/*
 * Checks the talent trees and the skills that come from talents, from the buffs in the login and
 * from god beasts. Before each test the same small tables, a fixed server time and a login with
 * two trees are put in place, in that order. The tests then read the store through
 * App.P.getPlayerSkillData(), change it as a server message would, and read it again.
 */
import { beforeEach, expect, test } from 'vitest';
import '../index';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { sampleUser } from '#protocol/samples/user';
import { takeLogin } from '../player/newRecord';
import { forgetTables, useTables } from '../testing';

beforeEach(() => {
  forgetTables();
  // The buff times below are measured against this moment: at 1000, buff 50 runs until 1500, while
  // buff 60 ended at 900 but cools down until 1100.
  CGame.time.syncServerTime(1000);
  useTables({
    PlayerCollege: [
      { Id: 1, Type: 2, Level: 3, AttrId: 7, OpenLimit: [] },
      { Id: 2, Type: 1, Level: 5, AttrId: 7, OpenLimit: [1, 3] },
      { Id: 3, Type: 1, Level: 2, AttrId: 7, OpenLimit: [1], PlayerBuff: 50 },
      { Id: 4, Type: 3, Level: 1, PlayerBuff: 51 },
    ],
    PlayerBuff: [
      { Id: 50, UIType: 3 },
      { Id: 51, UIType: 1 },
    ],
    Identity: [{ Id: 12, PlayerCollegePoint: 10 }],
    Attribute: [{ Id: 7, BAtt: 100 }],
    GodBeast: [{ Id: 9, UseSkill: 90 }],
    GodBeastSkill: [{ Id: 90, PlayerBuff: 60, Level: 1 }],
  });
  takeLogin(
    sampleUser({
      IdentityLv: 12,
      PlayerCollege: {
        Arr: [
          { Name: 'War', UsePoint: 10, List: { 1: { CId: 1, Lv: 3 } } },
          { Name: '', UsePoint: 2, List: { 1: { CId: 1, Lv: 2 } } },
        ],
        SelArr: [1],
      },
      PlayerBuff: {
        List: { 50: { CId: 50, KeepTime: 1500, CDTime: 2000 }, 60: { CId: 60, KeepTime: 900, CDTime: 1100 } },
      },
    }),
  );
  App.P.initBaseData();
});

test('a talent opens when one before it is complete in the same tree', () => {
  const talents = App.P.getPlayerSkillData();
  const isOpen = (tree: number) => [1, 2, 3, 77].map((id) => talents.getCollegeIsUnlock(tree, id));
  expect(isOpen(0)).toEqual([true, true, true, false]);
  // Talent 1 has only level 2 of 3 in this tree, so 2 and 3, which name it in OpenLimit, stay
  // shut. Talent 77 has no row.
  expect(isOpen(1)).toEqual([true, false, false, false]);
  talents.updateTalentCollege({ Idx: 1, UsePoint: 3, Obj: { CId: 1, Lv: 3 } });
  // There are only trees 0 and 1, so an update for index 9 must pass without effect.
  talents.updateTalentCollege({ Idx: 9, UsePoint: 3, Obj: { CId: 1, Lv: 3 } });
  expect(isOpen(1)).toEqual([true, true, true, false]);
});

test('trees: points, the chosen ones, and what they are shown as', () => {
  const talents = App.P.getPlayerSkillData();
  // The identity gives 10 points: tree 0 has used them all, tree 1 only 2.
  expect([
    talents.getTalentRedHotFlag(0),
    talents.getTalentRedHotFlag(1),
    talents.IsShowRedHotFlag(),
  ]).toEqual([false, true, true]);
  expect([
    talents.getDefaultTalentInfo()?.talentIndex,
    talents.getCityDefineTalentInfo()?.talentName,
  ]).toEqual([1, 'War']);
  const tree = talents.getTalentTree(0);
  tree?.updateCollegeInfo(2, 3);
  // Branches 1 and 2 now have 3 levels each, and the lower number wins the tie.
  expect([tree?.viewType, tree?.getUsePointByType(2)]).toEqual([1, 3]);
  expect(talents.getTalentTree(1)?.talentName).toBe('22077');
  expect(talents.addTalentTree({ Name: 'New', UsePoint: 0 })).toBe(2);
});

test('skills run, cool down and end', () => {
  const talents = App.P.getPlayerSkillData();
  talents.updateTalentCollege({ Idx: 0, Obj: { CId: 4, Lv: 1 } });
  // Talent 3 is listed although the tree doesn't hold it, with level 0.
  expect(talents.getTalentSkills(0).map((skill) => [skill.collegeID, skill.collegeLevel])).toEqual([
    [4, 1],
    [3, 0],
  ]);
  expect(talents.getRunSkills().map(({ playerBuffID }) => playerBuffID)).toEqual([50]);
  const [beast] = talents.getAllGodBeastSkills();
  expect([beast?.godBeastID, beast?.isUnlocked, beast?.IsRunSkill(), beast?.IsCDTime()]).toEqual([
    9,
    false,
    false,
    true,
  ]);
  talents.clearPlayerSkillInfo(50);
  expect([talents.getRunSkills(), talents.getPlayerBuffByID(50)]).toEqual([[], null]);
});
