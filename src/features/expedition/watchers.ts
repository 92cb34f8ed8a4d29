// The heroes who watch over the camp, and what they are worth this week.
import { App } from '#core/hub/App';
import { ExpeditionData } from '#data/expedition/ExpeditionData';
import { ExpeditionMgr } from '#data/expedition/ExpeditionMgr';
import type { HeroInfoData } from '#data/heroes/HeroInfoData';

export const expeditionMaxHeroNum = 3;

/** By slot; 0 is an empty one. */
export function watchingHeroes(): number[] {
  const chosen = App.P.getExpedition()?.HeroArr ?? [];
  return Array.from({ length: expeditionMaxHeroNum }, (_, slot) => chosen[slot] ?? 0);
}

export const ownHero = (id: number): HeroInfoData | null =>
  id > 0 ? App.P.getHeroData().getDataByID(id) : null;

export function watchOf(hero: HeroInfoData): number {
  const isRecommended = ExpeditionMgr.it().getWeekHeroListData().includes(hero.cfgID);
  return ExpeditionData.it().getJianJunValue(hero.star, hero.level, hero.quality, isRecommended);
}

export const watchOfAll = (heroes: readonly number[]): number =>
  heroes.reduce((sum, id) => {
    const hero = ownHero(id);
    return hero ? sum + watchOf(hero) : sum;
  }, 0);
