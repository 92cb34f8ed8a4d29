// What famous cities give all members of the alliance that has taken them, wherever they fight.
import { bondTables } from '../../../content/heroes/bonds';
import { townTables } from '../../../content/world/towns';
import { type Attributes, addTo, giveBonus } from '../bonuses';
import { heldCities } from './famousCities';
import type { World } from './World';

function gainsOf(world: World, alliance: number): Attributes {
  const gains: Attributes = {};
  for (const [id, { owner }] of heldCities(world, alliance)) {
    const town = owner && townTables.FamousCity.find(({ Id }) => Id === id);
    addTo(gains, bondTables.Attribute.find(({ Id }) => Id === town?.AttrId) ?? {});
  }
  return gains;
}

export function strengthen(world: World): void {
  for (const player of world.citizens)
    giveBonus(player, 'famousCities', gainsOf(world, player.user.GangId), world.push(player));
}
