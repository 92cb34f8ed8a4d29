// Heroes whom the player's allies lend: who can be hired, and in what order they stand.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { csvMgr } from '#core/tables/csvMgr';
import { getHeroExpeditionAttrData } from '#data/heroes/bonus';
import type { GangRentHeroObj } from '#protocol/index';
import type { RentedHero } from '#ui/common/rows/ComHeroRentCell';

export interface ForHire extends RentedHero {
  armType: number;
  quality: number;
  name: string;
}

export const isSamePick = (one: GangRentHeroObj | null, other: GangRentHeroObj | null): boolean =>
  one !== null && other !== null && one.Id === other.Id && one.Hero.Id === other.Hero.Id;

/** What he adds to an army, line by line. */
export function bonusOf(heroId: number, attributes: readonly number[]): string[] {
  const row = csvMgr.getDataById('Hero', heroId);
  if (!row) return [];
  const bonus = getHeroExpeditionAttrData([...attributes], row.Type, row.RentAttrId);
  return Object.values(App.U.getAttributeCompare(bonus))
    .filter(({ aSortValue }) => aSortValue > 0)
    .map(({ attrName, aSortAttrValue }) => `${attrName} +${aSortAttrValue}`);
}

/** All that members lend, whoever may hire them. */
export const lentHeroes = (lent: readonly GangRentHeroObj[]): ForHire[] =>
  lent.flatMap((itemData) => {
    const { Hero, Name } = itemData;
    const row = Hero && csvMgr.getDataById('Hero', Hero.Id);
    if (!row) return [];
    const [armType, quality] = [row.ArmType, row.Quality];
    const attrListData = bonusOf(Hero.Id, Hero.Attr ?? []);
    return [{ itemData, sortName: Name, attrListData, armType, quality, name: row.Name }];
  });

/** The player's own heroes aren't for him, nor those who have been out too often today. */
export function heroesForHire(lent: readonly GangRentHeroObj[]): ForHire[] {
  const [me, most] = [App.P.getUserId(), Global.it().getRentHeroNum()];
  return lentHeroes(lent.filter(({ UId, Num }) => UId !== me && Num < most));
}

/** The best first, below who is `pinned`. */
export const inOrder = (heroes: readonly ForHire[], pinned: GangRentHeroObj | null): ForHire[] =>
  [...heroes].sort(
    (a, b) =>
      Number(isSamePick(b.itemData, pinned)) - Number(isSamePick(a.itemData, pinned)) ||
      b.itemData.Hero.Lv - a.itemData.Hero.Lv ||
      b.quality - a.quality ||
      b.itemData.UId - a.itemData.UId,
  );
