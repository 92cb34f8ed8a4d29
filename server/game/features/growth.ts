// All that adds to a ruler's attributes. It's counted anew before his record goes out, so that rulers of long ago have what
// tables say today.
import { marchesAt } from '../../../content/rules/vip';
import type { Push } from '../answers';
import { giveBonus } from '../bonuses';
import { countBlessings } from '../buffs';
import { countResearch } from '../city/research';
import { countAttributes } from '../city/standing';
import type { Done } from '../deeds';
import { countEquipment } from '../equipment';
import { countHeroes } from '../heroes/gains';
import { countPosts } from '../heroes/postBonus';
import type { Player } from '../players';
import { countSkins, endSkins } from '../skins';
import { countCaptivity } from '../world/captives';
import type { World } from '../world/World';
import { countBeasts } from './beasts';
import { countParts } from './research';
import { countTalents } from './talents';

const countVip = (player: Player, push?: Push): void =>
  giveBonus(player, 'vip', { MarchQueue: marchesAt(player.user.Vip) }, push);

/** They change in many ways. */
const CHANGING = { heroes: countHeroes, beasts: countBeasts, vip: countVip };

/** Beside buildings, by the name under which it's kept. */
export const SOURCES = {
  research: countResearch,
  armyParts: countParts,
  equipment: countEquipment,
  talents: countTalents,
  skins: countSkins,
  postBonus: countPosts,
  blessings: countBlessings,
  captivity: countCaptivity,
  ...CHANGING,
};

export function newDay(player: Player, push: Push): void {
  for (const count of [countAttributes, ...Object.values(SOURCES)]) count(player, push);
}

/** What ends by itself ends for who is away, too: others may march against him. */
export function everySecond(world: World): void {
  for (const player of world.citizens) {
    const push = world.push(player);
    endSkins(player, push);
    countBlessings(player, push);
    countBeasts(player, push);
  }
}

export function follow(player: Player, _: Done, push: Push): void {
  for (const count of Object.values(CHANGING)) count(player, push);
}
