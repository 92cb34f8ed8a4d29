// The orders in which heroes are listed.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { csvMgr } from '#core/tables/csvMgr';
import type { HeroInfoData } from './HeroInfoData';

type Compare = (a: number, b: number) => number;

const heroOf = (id: number): HeroInfoData | null => App.P.getHeroData().getDataByID(id);

/** Who can be improved comes first, then the best; of the unknown the best. */
export function inHeroOrder(heroes: readonly number[]): number[] {
  const ranks = new Map(heroes.map((id) => [id, rankOf(id)]));
  return heroes.toSorted((a, b) => (ranks.get(b) ?? 0) - (ranks.get(a) ?? 0));
}

/** One number for what is compared in turn, so that each hero is asked only once. */
function rankOf(id: number): number {
  const hero = heroOf(id);
  const row = csvMgr.getCsvData('Hero')?.[id];
  const parts: [value: number, most: number][] = [
    [hero ? countNeed(hero) : 0, 3],
    [row?.Quality ?? 0, 9],
    [hero?.level ?? 0, 999],
    [hero?.star ?? 0, 99],
    [9 - (row?.Type ?? 0), 9],
  ];
  return parts.reduce((rank, [value, most]) => rank * (most + 1) + value, 0);
}

/** A star counts more than a skill, but while the tutorial teaches skills. */
function countNeed(hero: HeroInfoData): number {
  const { guild } = CGame;
  const isLearning = guild?.IsHeroLearnSkillGuide() && !guild.IsHeroUpgradeLevelGuide();
  const [star, skill] = [Number(hero.IsCanUpgradeStar()), Number(hero.IsCanLearnSkill())];
  return isLearning ? 2 * skill + star : 2 * star + skill;
}

/** For battles. */
export const sortHerosByWar: Compare = (a, b) => {
  const [heroA, heroB] = [heroOf(a), heroOf(b)];
  if (!heroA || !heroB) return b - a;
  return heroB.attWar - heroA.attWar || heroB.quality - heroA.quality || heroB.level - heroA.level || b - a;
};
