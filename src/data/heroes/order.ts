// The orders in which heroes are listed.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { csvMgr } from '#core/tables/csvMgr';
import type { HeroInfoData } from './HeroInfoData';

type Compare = (a: number, b: number) => number;

const heroOf = (id: number): HeroInfoData | null => App.P.getHeroData().getDataByID(id);

/** Who can be improved comes first, then the best. Made anew for each sorting: it asks each hero only once. */
export function byHeroOrder(): Compare {
  const needs = new Map<number, number>();
  const needOf = (hero: HeroInfoData): number => {
    const known = needs.get(hero.cfgID) ?? countNeed(hero);
    needs.set(hero.cfgID, known);
    return known;
  };
  return (a, b) => {
    const [heroA, heroB] = [heroOf(a), heroOf(b)];
    if (!heroA || !heroB) return compareRows(a, b);
    return (
      needOf(heroB) - needOf(heroA) ||
      heroB.quality - heroA.quality ||
      heroB.level - heroA.level ||
      heroB.star - heroA.star ||
      heroA.type - heroB.type
    );
  };
}

export const sortHeros: Compare = (a, b) => byHeroOrder()(a, b);

/** A star counts more than a skill, but while the tutorial teaches skills. */
function countNeed(hero: HeroInfoData): number {
  const { guild } = CGame;
  const isLearning = guild?.IsHeroLearnSkillGuide() && !guild.IsHeroUpgradeLevelGuide();
  const [star, skill] = [Number(hero.IsCanUpgradeStar()), Number(hero.IsCanLearnSkill())];
  return isLearning ? 2 * skill + star : 2 * star + skill;
}

function compareRows(a: number, b: number): number {
  const rows = csvMgr.getCsvData('Hero');
  const [rowA, rowB] = [rows?.[a], rows?.[b]];
  return rowA && rowB
    ? Number(rowB.Quality) - Number(rowA.Quality) || Number(rowA.Type) - Number(rowB.Type)
    : 0;
}

/** For battles. */
export const sortHerosByWar: Compare = (a, b) => {
  const [heroA, heroB] = [heroOf(a), heroOf(b)];
  if (!heroA || !heroB) return b - a;
  return heroB.attWar - heroA.attWar || heroB.quality - heroA.quality || heroB.level - heroA.level || b - a;
};
