import { afterEach, beforeAll, expect, test, vi } from 'vitest';
import '#data/index';
import { App } from '#core/hub/App';
import { openLine } from '#core/net/testing';
import { AutoBattData } from '#data/battle/AutoBattData';
import { FightData } from '#data/battle/FightData';
import { FightMgr } from '#data/battle/FightMgr';
import { useTables } from '#data/testing';
import { CMapData } from '#map/data/CMapData';
import { cityArmies } from '#map/data/cityArmies';
import { openCity, unit } from '#map/data/testing';
import { MapMgr } from '#map/messages/MapMgr';
import { ArmType } from '#protocol/index';
import { ConstFightOpenType as Kind } from '#types/ConstFightOpenType';
import { Odds } from './estimate';
import { toPlan } from './lineUp';
import { NO_ROOM, Planning } from './Planning';
import { planKinds, roomIn } from './planKinds';

const SOLDIERS = 2001;
const RECRUITS = 2002;
const TOO_MANY = 21403;
const LEAD = { heroes: [0, 0], beast: 0, power: 0, isAway: false };

beforeAll(() => {
  openCity(Array.from({ length: 9 }, (_, i) => unit(`a${i}`, SOLDIERS, [4 + i, 12])));
  useTables({ ArmAttr: [{ Id: SOLDIERS }] });
});

afterEach(() => void vi.restoreAllMocks());

test('who fills the plan before it is known how many can go sends as many as can, unless he chooses otherwise', () => {
  const planning = new Planning(Kind.Type_8_WorldBattlePlayerCity, '', null, LEAD);
  const answer = (capacity: number): number => {
    planning.learn(capacity);
    return planning.troops.used;
  };
  answer(8);
  planning.fill();
  expect(answer(5)).toBe(5);
  const choose = (count: number): void => {
    const [row] = planning.troops.rows;
    if (row) planning.choose(row, count);
  };
  // All places are taken: nothing changes.
  choose(9);
  expect(answer(7)).toBe(7);
  choose(2);
  expect(answer(9)).toBe(2);
});

test('a plan waits for the number of its own heroes, whatever else was asked and never answered', () => {
  vi.spyOn(FightMgr.it(), 'sendPlanNum').mockReturnValue();
  const [planning] = [
    [1, 2],
    [2, 0],
  ].map((heroes) => {
    const plan = new Planning(Kind.Type_8_WorldBattlePlayerCity, '', null, { ...LEAD, heroes });
    plan.fill();
    plan.askCapacity();
    return plan;
  });
  const isAwaitedAfter = (heroes: number[]) => {
    FightData.it().setPlanNumArr(heroes, 5);
    planning?.hear();
    return planning?.isAwaited;
  };
  expect(
    [
      [3, 1],
      [2, 0],
      [2, 1],
    ].map(isAwaitedAfter),
  ).toEqual([true, true, false]);
});

test('the answer to the last question counts, whomever the server names in it', () => {
  vi.spyOn(FightMgr.it(), 'sendPlanNum').mockReturnValue();
  FightData.it().asked = 0;
  const planning = new Planning(Kind.Type_8_WorldBattlePlayerCity, '', null, { ...LEAD, heroes: [1, 2] });
  planning.fill();
  const isAwaitedAfter = (capacity: number) => {
    FightData.it().countAnswer();
    FightData.it().setPlanNumArr([1], capacity);
    planning.hear();
    return planning.isAwaited;
  };
  planning.askCapacity();
  planning.askCapacity();
  // The other answer is lost.
  const isStuck = isAwaitedAfter(4);
  planning.askAnew();
  expect([isStuck, isAwaitedAfter(5), planning.troops.capacity]).toEqual([true, false, 5]);
});

test('a team keeps soldiers who are out while it is edited, as far as its heroes can lead them', () => {
  const Plan = [
    { CId: RECRUITS, Num: 5, Hp: 0 },
    { CId: SOLDIERS, Num: 12, Hp: 0 },
  ];
  App.P.getWarHall().updateTeamInfo(0, { CId: 0, Idx: -1, Name: '', Info: { GodId: 0, Plan } });
  const out = (CId: number, Num: number) => ({ CId, Num, SetOut: Num, Standby: 0, Hurt: 0 });
  cityArmies.updateSchoolYard([out(SOLDIERS, 3), out(RECRUITS, 5)]);
  const planning = new Planning(Kind.TYPE_26_BattleTeamEdit, 0, null, LEAD);
  planning.learn(17);
  expect([planning.fault, toPlan(planning.troops)]).toEqual([0, Plan]);
  planning.learn(16);
  expect(planning.fault).toBe(TOO_MANY);

  // Since they were merged, only those who are there fill it.
  cityArmies.deleteSchoolYard([SOLDIERS, RECRUITS]);
  const later = new Planning(Kind.TYPE_26_BattleTeamEdit, 0, null, LEAD);
  later.learn(17);
  later.fill();
  expect(toPlan(later.troops)).toEqual([{ CId: SOLDIERS, Num: 9, Hp: 0 }]);
});

test('a team that sets out while the player changes it isn’t cut down to those who stayed at home', () => {
  const all = [{ CId: SOLDIERS, Num: 9, Hp: 0 }];
  const home = vi.spyOn(CMapData.it(), 'getStandArms');
  const hunt = (isOut: boolean): void => {
    const Info = { GodId: 0, Plan: [{ CId: SOLDIERS, Num: 7, Hp: 0 }] };
    AutoBattData.it().updateMonsterInfo({ Open: 1, MarchId: isOut ? 'march' : '', Info });
    home.mockReturnValue({ [SOLDIERS]: isOut ? 2 : 9 });
  };
  const open = (): Planning => {
    const planning = new Planning(Kind.TYPE_37_AutoBattleMonsterSet, null, null, LEAD);
    planning.learn(20);
    return planning;
  };
  const seen = (planning: Planning) => {
    planning.look();
    return [toPlan(planning.troops), planning.odds];
  };
  hunt(false);
  const [kept, filled] = [open(), open()];
  filled.fill();
  hunt(true);
  const late = open();
  expect([kept, filled, late].map(seen)).toEqual([
    [[{ CId: SOLDIERS, Num: 7, Hp: 0 }], Odds.Ready],
    [all, Odds.Ready],
    [[], Odds.Unknown],
  ]);
  hunt(false);
  seen(late);
  late.fill();
  hunt(true);
  expect(seen(late)).toEqual([all, Odds.Ready]);
});

test('a team that is still on its way to the server is in its plan already', () => {
  openLine();
  const Plan = [{ CId: SOLDIERS, Num: 4, Hp: 0 }];
  AutoBattData.it().updateMonsterInfo({ Open: 0, MarchId: '', Info: { GodId: 0 } });
  MapMgr.it().sendMonsterAutoBattleTeamSet({ GodId: 0, Plan });
  const { troops } = new Planning(Kind.TYPE_37_AutoBattleMonsterSet, null, null, LEAD);
  expect(toPlan(troops)).toEqual(Plan);
});

test('nobody marches to a place that is full; where there is a little room, a few do', () => {
  const planning = new Planning(Kind.Type_4_Help, { xTile: 1, yTile: 2 }, null, LEAD);
  const counts = [{ Num: 30, MNum: 30 }, { Num: 25, MNum: 30 }, {}];
  const sent = counts.map((count) => {
    planning.room = roomIn(count);
    planning.learn(8);
    planning.fill();
    return planning.fault || planning.troops.used;
  });
  expect(sent).toEqual([NO_ROOM, 5, 8]);
});

test('few good soldiers aren’t taken for weaker than many bad ones', () => {
  useTables({
    Arms: [
      { Id: RECRUITS, Power: 10 },
      { Id: SOLDIERS, Power: 100 },
    ],
  });
  planKinds[Kind.Type_5_WorldMonster] = { title: 0, enemies: () => [[RECRUITS, 40]], send: () => false };
  const planning = new Planning(Kind.Type_5_WorldMonster, '', null, LEAD);
  planning.learn(9);
  planning.fill();
  expect(planning.odds).toBe(Odds.Good);
});

test('troops that defend the arena stay in its plan when research knows better ones', () => {
  vi.spyOn(App.C, 'getArmyMaxGroupLev').mockImplementation((kind) => (kind === ArmType.Infantry ? 1 : 0));
  useTables({
    College: [{ Id: 1, Level: 2 }],
    Arms: [
      { Id: RECRUITS, Type: ArmType.Infantry, SType: 1, Level: 1 },
      { Id: SOLDIERS, Type: ArmType.Infantry, SType: 1, Level: 2 },
    ],
  });
  const Plan = [{ CId: RECRUITS, Num: 6 }];
  App.P.setArenaArmInfo({ Plan: Plan.map((Arm) => ({ Arm })) });
  const planning = new Planning(Kind.TYPE_24_Arena, null, null, LEAD);
  const sent = (capacity: number) => {
    planning.learn(capacity);
    return planning.troops.used;
  };
  expect([planning.isAwaited, sent(4), sent(9), planning.isAwaited]).toEqual([true, 4, 6, false]);
  expect(toPlan(planning.troops)).toMatchObject(Plan);
  expect(planning.troops.rows.map(({ info }) => [info.armyCfgID, info.armyCount])).toEqual([
    [SOLDIERS, 9],
    [RECRUITS, 9],
  ]);

  const [, recruits] = planning.troops.rows;
  if (recruits) planning.choose(recruits, 8);
  expect([sent(4), sent(9)]).toEqual([4, 8]);
});
