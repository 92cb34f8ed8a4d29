// The whole battle as the story has it, without pictures: who falls is what the script says, and it doesn't take long.
import { beforeAll, expect, test } from 'vitest';
import { FrameSheets } from '#battle/show/frames';
import { CGame } from '#core/hub/CGame';
import { useTables } from '#data/testing';
import { Bitmap, Container } from '#engine/index';
import { e } from '#types/events';
import type { UI_ArmyFlag } from '#ui/bindings/FightNewRes';
import { readTables } from '../../../content/build/tables';
import { battle as script } from '../../../content/guide/battle';
import { stationOf } from '../../../content/ui/FightNewRes/stations';
import { Battle } from './Battle';
import { GuideFightNewGroupObject } from './GuideFightNewGroupObject';
import { GuideFightNewRoleAI } from './GuideFightNewRoleAI';
import { GuideFightNewRoleObject } from './GuideFightNewRoleObject';
import { GuideFightNewSkillInfo } from './GuideFightNewSkillInfo';
import type { ArmyRow } from './script';

const TICKS_A_SECOND = 1000 / 30;

beforeAll(() => {
  // The battle looks up kinds of troops in the real tables, so the ids in the script are tested
  // against them too.
  const { Arms = [], ArmAttr = [] } = readTables();
  useTables({ Arms, ArmAttr } as unknown as Parameters<typeof useTables>[0]);
});

/**
 * Has just what GuideFightNewRoleAI touches on a leader's flag; anything more used there must be
 * added here.
 */
const flag = () =>
  ({
    ArmyType: {},
    selfBar: {},
    enemyBar: {},
    movLight: { play() {} },
    setXY() {},
    removeFromParent() {},
    dispose() {},
  }) as unknown as UI_ArmyFlag;

function begin() {
  const sheets = new FrameSheets();
  const field = new Container();
  const told = { times: 0 };
  const battle = new Battle(
    script,
    {
      placeOf: (slot, isAttacker) => stationOf(isAttacker ? 'atk' : 'def', slot),
      makeRole: (id, type, isAttacker, isLeader) => {
        const soldier = new GuideFightNewRoleObject(type, isAttacker, isLeader, sheets, field);
        return new GuideFightNewRoleAI(id, 100, soldier, new Bitmap(), isLeader ? flag() : null);
      },
      // Arrows land at once, so the times measured below contain no flight.
      shoot: (_from, _to, onLanded) => onLanded(),
      onPhaseOver: () => told.times++,
    },
    () => 0.5,
  );
  return { battle, told };
}

function fight({ battle, told }: ReturnType<typeof begin>): number {
  // The counter runs on through both phases, so each fight waits for it to rise above what it was
  // at the start.
  const before = told.times;
  let ticks = 0;
  // Gives up after 180 seconds of battle, about 6000 ticks. A phase that never ends then fails the
  // limit of 60 seconds instead of hanging the test.
  while (told.times === before && ticks < 180 * TICKS_A_SECOND) {
    battle.step();
    battle.animate();
    ticks++;
  }
  return ticks / TICKS_A_SECOND;
}

function fallen(roles: readonly GuideFightNewRoleAI[]): Record<number, number> {
  const dead: Record<number, number> = {};
  // Counts by army, and armies without losses have no entry; toEqual below therefore also catches
  // deaths in an army that the script doesn't name.
  for (const { IsDead, armyID } of roles) if (IsDead) dead[armyID] = (dead[armyID] ?? 0) + 1;
  return dead;
}

const sumOf = (...lists: (readonly ArmyRow[])[]): Record<number, number> => {
  const sum: Record<number, number> = {};
  // An army named in several lists is added up: [1, 2] and [1, 3] give 5 for army 1.
  for (const [id = 0, count = 0] of lists.flat()) sum[id] = (sum[id] ?? 0) + count;
  return sum;
};

test('those fall whom the script names, before the heroes come and after', () => {
  const game = begin();
  const { attacker, defender, roles } = game.battle;
  // Filters anew at each call, so soldiers added later are counted as well.
  const ofSide = (isAttacker: boolean) => fallen(roles.filter(({ isAtkRole }) => isAtkRole === isAttacker));
  const { deadInfo = { atk: [], def: [] }, heroInfo } = script;
  expect(roles).toHaveLength(374);

  expect(fight(game)).toBeLessThan(60);
  // The enemy's losses must match exactly; for the attacker the script only sets an upper limit.
  expect(ofSide(false)).toEqual(sumOf(deadInfo.def));
  expect(attacker.deaths.fallen).toBeLessThanOrEqual(attacker.deaths.total);

  game.battle.createNewArms();
  game.battle.createNewArms();
  // The same array as before has grown by the 102 who came with both calls.
  expect(roles).toHaveLength(374 + 102);
  expect(fight(game)).toBeLessThan(60);
  // The dead of the first phase remain among the roles, so the second check expects both lists
  // together.
  expect(ofSide(false)).toEqual(sumOf(deadInfo.def, heroInfo.killArms));
  expect([defender.isBeaten, attacker.isBeaten]).toEqual([false, false]);
  const mayFall = sumOf(deadInfo.atk, heroInfo.deadArms, heroInfo.newDead);
  // An army that the three lists don't name may lose nobody.
  for (const [id, count] of Object.entries(ofSide(true)))
    expect(count).toBeLessThanOrEqual(mayFall[Number(id)] ?? 0);
});

test('a group glides to its place and stops there', () => {
  const group = new GuideFightNewGroupObject(new FrameSheets(), [{ x: 0, y: 0 }]);
  group.setArmy(Number(script.armInfo.atkRow[0]?.[0]), true);
  group.moveToPos(200, -100);
  // The group moves by this event and not by a clock; 99 of them must suffice to come within 5
  // pixels of the goal in both directions.
  for (let tick = 0; tick < 99; tick++) CGame.dispatchEvent(e.e97777);
  expect([group.numChildren, Math.abs(group.x - 200) <= 5, Math.abs(group.y + 100) <= 5]).toEqual([
    1,
    true,
    true,
  ]);
  group.onDestroy();
  expect(group.numChildren).toBe(0);
});

// Expected answers stand in the order damage, strengthening one's own, healing one's own,
// weakening the enemy. The last row strengthens the enemy and fits none of them.
test.each([
  [{ ViewType: 1, Target: 1 }, [false, true, false, false]],
  [{ ViewType: 2, Target: 2 }, [false, false, false, true]],
  [{ ViewType: 3, Target: 2 }, [true, false, false, false]],
  [{ ViewType: 4, Target: 1 }, [false, false, true, false]],
  [{ ViewType: 1, Target: 2 }, [false, false, false, false]],
])('what a skill with %o does', (effect, expected) => {
  useTables({
    HeroSkillBuff: [{ Id: 5, EffectId: 6 }],
    HeroSkillBuffEffect: [{ Id: 6, ...effect }],
    HeroSkillLevel: [{ Id: 5, SkillId: 7 }],
  });
  const skill = new GuideFightNewSkillInfo(1001, 5);
  // Skill 5 has a row that leads to 7; skill 8 has none and stays 8.
  expect([skill.getSkillBaseID(), new GuideFightNewSkillInfo(1001, 8).getSkillBaseID()]).toEqual([7, 8]);
  expect([
    skill.IsDamageSkill(),
    skill.IsSelfBuffSkill(),
    skill.IsSelfCureSkill(),
    skill.IsEnemyBuffSkill(),
  ]).toEqual(expected);
});
