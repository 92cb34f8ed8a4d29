// Asking the alliance for help, and helping.
import type { ItemPair } from '#protocol/common';
import type { Answers } from '../../answers';
import type { Player } from '../../players';
import { earn } from '../../purse';
import { noteGift } from '../../world/contributions';
import { callForHelp, helpAllies, tendHelps } from '../../world/helps';
import { type World, worldOf, worldsOf } from '../../world/World';
import type { Services } from '../index';
import { stir } from './zeal';

const SECOND = 1000;
/** What the alliance gives whoever helps. */
const THANKS: ItemPair = [490001, 50];

export function answers(services: Services): Answers {
  setInterval(() => {
    for (const world of worldsOf(services).values()) tendHelps(world);
  }, SECOND).unref();

  const worldFor = (player: Player): World => worldOf(services, player);

  return {
    C2S_GangSendHelp(player, { Type, MarchId }) {
      const Help = callForHelp(worldFor(player), player, Type, MarchId);
      return Help ? { Ret: 1, Help } : { Ret: 0 };
    },
    C2S_GangSupplyHelp(player, { HId }, push) {
      const world = worldFor(player);
      if (!helpAllies(world, player, HId)) return { Ret: 0, HId, Award: [] };
      earn(player, [THANKS], push);
      noteGift(player, THANKS[1]);
      stir(world, player.user.GangId);
      return { Ret: 1, HId, Award: [THANKS] };
    },
  };
}
