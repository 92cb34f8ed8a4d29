// The player's heroes.
import type { Hero, HeroObj, Time } from '#protocol/index';

export class HeroData {
  /** End of the hero gift activity. */
  heroGiftTime: Time = 0;
  /** The gift of the day hasn't been shown yet. */
  isShowHeroGiftTip = false;
  private readonly heroes = new Map<number, HeroObj>();

  constructor(hero: Hero | undefined) {
    for (const one of hero?.List ?? []) this.heroes.set(one.Id, one);
  }

  getDataByID(id: number): HeroObj | null {
    return this.heroes.get(id) ?? null;
  }
}
