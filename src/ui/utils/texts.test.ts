// How numbers of attributes, troops, buildings, research and times become texts.
import { beforeEach, expect, test, vi } from 'vitest';
import '#data/index';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { AttributeData } from '#data/attributes/AttributeData';
import { percentOf } from '#data/attributes/armsList';
import { takeLogin } from '#data/player/newRecord';
import { forgetTables, useService, useTables } from '#data/testing';
import { ArmType, BuildType, type MarchData, MarchType } from '#protocol/index';
import { sampleUser } from '#protocol/samples/user';
import { armies } from './armies';
import { attributeRows } from './attributeRows';
import { descriptions } from './descriptions';
import { durations } from './durations';
import { links } from './links';

beforeEach(() => {
  forgetTables();
  vi.restoreAllMocks();
  vi.spyOn(LMgr, 'Targs').mockImplementation((id, ...args) => `${id}(${args.join()})`);
});

test('attributes are compared line by line, in their units', () => {
  const before = new AttributeData({ AAtt: 250, MarchNum: 3, Hospital: 50_000 });
  const after = new AttributeData({ AAtt: 250, MarchNum: 2 });
  const lines = attributeRows.getAttributeCompare_2(before, after, 1, 2);
  expect(Object.keys(lines)).toHaveLength(79);
  expect(lines.AAtt).toMatchObject({ aSortAttrValue: '2.5%', bSortAttrValue: '5%', addState: 1 });
  expect(lines.MarchNum).toMatchObject({ aSortAttrValue: 3, bSortAttrValue: 4, addSortAttrValue: 1 });
  expect(lines.Hospital).toMatchObject({ aSortAttrValue: '5', addSortAttrValue: '-5', addState: 2 });
  expect(lines.Gold).toMatchObject({ addSortAttrValue: '0%', addState: 0 });
  expect(attributeRows.getAttributeCompare(null)).toEqual({});
});

test('what is taken from the player shows below zero, and a little isn’t nothing', () => {
  const shown = [-2700, 1, 0].map((value) => `${percentOf(value)}%`);
  expect(shown).toEqual(['-27%', '0.1%', '0%']);
});

test.each([
  [ArmType.Infantry, ArmType.Long, true, '51907'],
  [ArmType.Cavalry, ArmType.Infantry, true, '51909'],
  [ArmType.Long, ArmType.Cavalry, true, '51905'],
  [ArmType.Infantry, ArmType.Cavalry, false, '51906'],
  [ArmType.Cavalry, ArmType.Long, false, '51908'],
  [ArmType.Long, ArmType.Infantry, false, '51910'],
  [ArmType.Long, ArmType.Long, false, ''],
])('troops %i against %i', (a, b, keZhiState, desStr) => {
  expect(armies.armyKeZhiData(a, b)).toEqual({ keZhiState, desStr, aArmyIcon: `${a}`, bArmyIcon: `${b}` });
});

test('line-ups are counted and weighed by the troops that the tables know', () => {
  useTables({
    Arms: [{ Id: 10, Power: 3, ArmAttrId: 4 }],
    ArmAttr: [{ Id: 4, Hp: 400 }],
    WorldMapMonster: [{ Id: 1, Arms: [[10, 5], [99, 7], [10]] }],
    Hero: [
      {
        Id: 1,
        BaseAttr: [1, 2, 3],
        StarAttr: [
          [0, 0, 0],
          [10, 10, 10],
        ],
        SkillId: [50, 0],
      },
    ],
    HeroSkillLevel: [
      { Id: 1, SkillId: 50, Level: 1, Power: 70 },
      { Id: 2, SkillId: 50, Level: 2, Power: 90 },
    ],
  });
  expect([armies.getWorldMonsterForce(1), armies.getWorldMonsterTotalArms(1)]).toEqual([15, 5]);
  expect([armies.getHeroConfigForce(1), armies.getHeroConfigForce(1, 2)]).toEqual([36, 0]);
  expect([armies.getHeroConfigSkillForce(1), armies.getArmyBaseHp(10)]).toEqual([70, 400]);
  const report = armies.getPVPBattleInfoArms({
    Plan: [{ Arm: { CId: 1, Hurt: 2, Loss: 1 } }, { Arm: { CId: 2, Alive: 5 } }],
  });
  expect(report.map(({ CId, Alive, Hurt, Loss }) => [CId, Alive, Hurt, Loss])).toEqual([
    [2, 5, 0, 0],
    [1, 0, 2, 0],
    [1, 0, 0, 1],
  ]);
  expect([armies.getSortAttrTime(1000, 0), armies.getSortAttrTime(1000, 1000)]).toEqual([1000, 890]);
});

test('buildings and research tell their own numbers', () => {
  const Desc = '{0} {1}';
  useTables({
    Arms: [{ Id: 10, Name: 'spears' }],
    Attribute: [{ Id: 5, Gold: 100, BAtt: 1500 }],
    College: [{ Id: 2, Value: 50_000 }],
  });
  const build = (Type: BuildType, more = {}) =>
    descriptions.getBuildDescInfo({ Type, Value: 20_000, Desc, ...more } as never);
  expect(build(BuildType.InfantryCamp, { Production: 10 })).toBe('20000 spears');
  expect(build(BuildType.MainCity, { AttrId: 5 })).toBe('20000 15%');
  expect(build(BuildType.Hospital)).toBe('2 {1}');
  const research = (Type: number, NextId: number) =>
    descriptions.getCollegeDescInfo({ Type, Value: 300, NextId, Desc: '{0}' } as never);
  expect([research(16, 2), research(2, 0), research(101, 2)]).toEqual(['5', '300', '3']);
});

test.each([
  [86_400, '21688(1)'],
  [86_399, '21689(23)'],
  [3600, '21689(1)'],
  [60, '21690(1)'],
  [59, '00:59'],
])('%i seconds are %s', (seconds, text) => {
  expect(durations.formatSecByLastTime(seconds)).toBe(text);
});

test('marches: the way with its speed-ups, or the stay', () => {
  CGame.time.syncServerTime(1000);
  const march = { Type: MarchType.Player, STime: 900, ETime: 5000, Sec: 300, SpeedUp: [[10, 50], [60]] };
  const left = (Type: MarchType) => durations.getMarchLastSec({ ...march, Type } as MarchData, false);
  expect([left(MarchType.Player), left(MarchType.Collection)]).toEqual([150, 3950]);
  expect(durations.getMarchLastSec(march as MarchData)).toBe(1150);
});

test('the first week ends after its seventh calendar day', () => {
  const opened = CGame.time.getZeroTime(1_700_000_000) + 80_000;
  const isOver = (days: number): boolean => {
    CGame.time.syncServerTime(CGame.time.getZeroTime(opened) + days * 86_400 + 5, opened);
    return durations.IsOpeenServerWeek();
  };
  expect([isOver(6), isOver(7)]).toEqual([false, true]);
});

test('a link in a mail leads to its tile, unless it is damaged', () => {
  takeLogin(sampleUser());
  const sent = vi.fn();
  const hideAllPanel = vi.fn();
  useService('UIManage', { hideAllPanel });
  useService('MapMgr', { sendWorldMapInfo: sent });
  for (const link of ['2#12', '2#12,', '2', '', '9#1,2']) links.getTextHref(link);
  expect(sent).not.toHaveBeenCalled();
  links.getTextHref('2#12,34');
  expect(sent).toHaveBeenCalledWith(12, 34, true);
  expect(hideAllPanel).toHaveBeenCalled();
});
