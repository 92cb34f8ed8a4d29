// What famous cities and shrines give all members of the alliance that has taken them, wherever they fight.
import { bondTables } from '../../../../content/heroes/bonds';
import settings from '../../../../content/settings/limits/alliance.json' with { type: 'json' };
import { worldTables } from '../../../../content/world/tables';
import { townTables } from '../../../../content/world/towns';
import { type Attributes, addTo, giveBonus } from '../../bonuses';
import { townsOf } from '../alliances/vaults';
import type { World } from '../World';
import { heldCities } from './famousCities';

/**
 * Held cities include those that the alliance hasn't taken yet. They have no owner, so no row is
 * found for them and they add nothing.
 */
function gainsOfCities(world: World, alliance: number): Attributes {
  const gains: Attributes = {};
  for (const [id, { owner }] of heldCities(world, alliance)) {
    const town = owner && townTables.FamousCity.find(({ Id }) => Id === id);
    addTo(gains, bondTables.Attribute.find(({ Id }) => Id === town?.AttrId) ?? {});
  }
  return gains;
}

function gainsOfShrines(world: World, alliance: number): Attributes {
  const gains: Attributes = {};
  // Goes town by town, so two towns with the same CId add their attributes twice.
  for (const { CId } of townsOf(world, alliance)) {
    const supply = settings.Family.Supplys.find(({ SupplyId }) => SupplyId === CId);
    addTo(gains, worldTables.Attribute.find(({ Id }) => Id === supply?.SupplyAttrId) ?? {});
  }
  return gains;
}

/**
 * The gains are worked out once for each alliance and then given to its members. Empty gains are
 * passed on as well, so a ruler without an alliance, or whose alliance has just lost its last
 * city, isn't skipped. Cities and shrines go under separate names and so stay apart.
 */
export function strengthen(world: World): void {
  const { citizens } = world;
  for (const alliance of new Set(citizens.map(({ user }) => user.GangId))) {
    const [cities, shrines] = [gainsOfCities(world, alliance), gainsOfShrines(world, alliance)];
    for (const player of citizens.filter(({ user }) => user.GangId === alliance)) {
      giveBonus(player, 'famousCities', cities, world.push(player));
      giveBonus(player, 'shrines', shrines, world.push(player));
    }
  }
}
