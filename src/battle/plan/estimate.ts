// What a plan is worth: its power beside the enemy's, and what its troops can carry home.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { csvMgr } from '#core/tables/csvMgr';
import { AttributeData } from '#data/attributes/AttributeData';
import { getCurHeroBaseAttrDataAdd, getHeroDangeSkillFightAttrDataAdd } from '#data/heroes/bonus';
import type { ArmType, CollectType } from '#protocol/index';
import { type LineUp, sumOf } from './lineUp';
import type { Enemies } from './PlanKind';
import type { Lead } from './Planning';

/** Attributes are ten-thousandths. */
const WHOLE = 10_000;

/** Pages of `BattleView`: what the window says about the plan. */
export const enum Odds {
  Unknown = 0,
  Good = 1,
  Bad = 2,
  Even = 3,
  /** Of troops that fight on their own: a hero is out, or soldiers are missing. */
  GroupIncomplete = 4,
  HuntIncomplete = 6,
  Ready = 7,
}

/** The fight is even between a quarter more of theirs and twice as much of ours. */
export function oddsOf(own: number, enemy: number): Odds {
  if (own <= 0) return Odds.Unknown;
  if (own > 2 * enemy) return Odds.Good;
  return enemy > 1.25 * own ? Odds.Bad : Odds.Even;
}

/** Power of a list of troops. */
export const strengthOf = (troops: Enemies): number =>
  troops.reduce((sum, [id = 0, count = 0]) => sum + (csvMgr.getDataById('Arms', id)?.Power ?? 0) * count, 0);

/** Few good soldiers are worth as much as many bad ones, and leaders count for as much as the march is full. */
export function powerOf(troops: LineUp, leaders: Lead): number {
  if (troops.capacity <= 0) return 0;
  const own = sumOf(troops, ({ power }) => power);
  const kinds: { [Kind in ArmType]?: boolean } = {};
  for (const { info } of troops.chosen) kinds[info.armyType] = true;
  const lead = leaders.power + App.C.countArmSkillAllPower(kinds) + App.C.countArmPartAllPower(kinds);
  return own + Math.ceil((lead * troops.used) / troops.capacity);
}

/** With what the player and his heroes add. */
export function loadOf(weight: number, heroes: readonly number[]): number {
  const sum = new AttributeData();
  sum.addData(App.P.getAttrib());
  for (const id of heroes) {
    const hero = App.P.getHeroData().getDataByID(id);
    if (!hero) continue;
    getCurHeroBaseAttrDataAdd(sum, hero);
    for (const skill of hero.lstSkills) getHeroDangeSkillFightAttrDataAdd(hero, skill, sum);
  }
  return weight + (weight * sum.getAttr('Weight')) / WHOLE;
}

/** Iron is heavier than grain. */
export const amountOf = (load: number, type: CollectType): number =>
  Math.floor(load / (Global.it().getResourceWeight(type) || 1));
