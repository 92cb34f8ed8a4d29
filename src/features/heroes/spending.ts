// Which items raise a hero or a skill to a level.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import type { HeroInfoData } from '#data/heroes/HeroInfoData';
import type { HeroSkillInfoData } from '#data/heroes/HeroSkillInfoData';
import { heroLevelRow, skillLevelRow } from '#data/heroes/levelRows';
import type { ItemPair } from '#protocol/index';

type Items = readonly Readonly<ItemPair>[];

export interface Learner {
  name: string;
  level: number;
  exp: number;
  /** The highest level for his stars. */
  cap: number;
  items: Items;
  /** What fills the level; 0 where the table ends. */
  neededAt(level: number): number;
  /** A skill fills the bar of the chosen level as far as items fit; a hero just reaches the level. */
  fillsBar: boolean;
}

export const heroAsLearner = (hero: HeroInfoData): Learner => ({
  name: hero.getName(),
  level: hero.level,
  exp: hero.exp,
  cap: Global.it().getHeroMaxLevelByStar(hero.starBig),
  items: Global.it().getHeroUpgradeLevelItems(),
  neededAt: (level) => heroLevelRow(hero.quality, level)?.Exp ?? 0,
  fillsBar: false,
});

export const skillAsLearner = (hero: HeroInfoData, skill: HeroSkillInfoData): Learner => ({
  name: skill.getName(),
  level: skill.level,
  exp: skill.exp,
  cap: Global.it().getHeroSkillMaxLevelByStar(hero.starBig),
  items: Global.it().getHeroUpgradeSkillItems(),
  neededAt: (level) => skillLevelRow(skill.cfgID, level)?.Exp ?? 0,
  fillsBar: true,
});

/** With all items that the player has. */
export function reachable({ level, exp, cap, items, neededAt }: Learner): number {
  let left = exp + items.reduce((sum, [item, each]) => sum + App.U.getTotalAmount(item) * each, 0);
  let reached = level;
  while (reached < cap && neededAt(reached) > 0 && left >= neededAt(reached)) {
    left -= neededAt(reached);
    reached++;
  }
  return reached;
}

/** The largest first. For a hero a small one at last fills the rest; a skill takes nothing that doesn't fit. */
export function itemsFor({ level, exp, items, neededAt, fillsBar }: Learner, target: number): ItemPair[] {
  let needed = fillsBar ? neededAt(target) - exp : 1 - exp;
  for (let passed = level; passed < target; passed++) needed += neededAt(passed);
  const held = items.map(([item, each]) => ({ item, each, left: App.U.getTotalAmount(item), used: 0 }));
  const use = (stack: (typeof held)[number], count: number): void => {
    stack.left -= count;
    stack.used += count;
    needed -= count * stack.each;
  };
  for (const stack of held.toReversed())
    use(stack, Math.min(stack.left, Math.max(0, Math.floor(needed / stack.each))));
  const last = held.find(({ left }) => left > 0);
  if (last && needed > 0 && !fillsBar) use(last, 1);
  return held.filter(({ used }) => used > 0).map(({ item, used }) => [item, used]);
}

export const allItems = ({ items }: Learner): ItemPair[] =>
  items.flatMap(([item]) => (App.U.getTotalAmount(item) > 0 ? [[item, App.U.getTotalAmount(item)]] : []));
