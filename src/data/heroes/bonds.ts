// Bonds: heroes who belong together add to the player's attributes by their stars and levels, as many of them as he has.
import { App } from '#core/hub/App';
import { listCell } from '#core/tables/listCell';
import type { Row } from '#core/tables/Tables';
import { AttributeData } from '../attributes/AttributeData';

/** `LvAttrId` counts for this many levels. */
const LEVELS = 100;

export const heroesOfBond = (bond: Row<'HeroJB'>): readonly number[] => listCell<number>(bond.HeroList);

export function gainsOfBond(bond: Row<'HeroJB'>): AttributeData {
  const sum = new AttributeData();
  for (const hero of heroesOfBond(bond).flatMap((id) => App.P.getHeroData().getDataByID(id) ?? [])) {
    sum.addAttr(bond.StarAttrId, hero.starBig);
    sum.addAttr(bond.LvAttrId, hero.level / LEVELS);
  }
  return sum;
}
