// The player's heroes.
import type { Hero, Time } from '#protocol/index';
import { HeroInfoData } from './HeroInfoData';

export class HeroData {
  /** End of the hero gift activity. */
  heroGiftTime: Time = 0;
  /** The gift of the day hasn't been shown yet. */
  isShowHeroGiftTip = false;
  private readonly heroes = new Map<number, HeroInfoData>();

  constructor(hero: Hero | undefined) {
    for (const one of hero?.List ?? []) this.heroes.set(one.Id, new HeroInfoData(one));
  }

  getDataByID(id: number): HeroInfoData | null {
    return this.heroes.get(id) ?? null;
  }
}
