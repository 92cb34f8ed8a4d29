// Asking the alliance for help, and helping.
import type { ItemPair } from '#protocol/common';
import { ItemId } from '#protocol/samples/items';
import type { Answers } from '../../answers';
import type { Player } from '../../players';
import { earn } from '../../purse';
import { noteGift, THANKS_FOR_HELP } from '../../world/alliances/contributions';
import { callForHelp, helpAllies, tendHelps } from '../../world/alliances/helps';
import { homeWorldOf, type World } from '../../world/World';
import type { Services } from '../index';
import { stir } from './zeal';

/**
 * Keeps the helps up to date each second, whether or not a member asks.
 */
export const everySecond = tendHelps;

export function answers(services: Services): Answers {
  const worldFor = (player: Player): World => homeWorldOf(services, player);

  return {
    C2S_GangSendHelp(player, { Type, MarchId }) {
      // Without a call there is no `Help` in the reply, and `Ret` is 0.
      const Help = callForHelp(worldFor(player), player, Type, MarchId);
      return Help ? { Ret: 1, Help } : { Ret: 0 };
    },
    C2S_GangSupplyHelp(player, { HId }, push) {
      const world = worldFor(player);
      const helped = helpAllies(world, player, HId);
      // Nobody was helped, so nothing is earned, noted or counted for the alliance.
      if (helped === 0) return { Ret: 0, HId, Award: [] };
      // Thanks grow with the number of helps: three at once bring three times `THANKS_FOR_HELP`,
      // and `stir` gets the 3 as well.
      const thanks = helped * THANKS_FOR_HELP;
      const Award: ItemPair[] = [[ItemId.Contribution, thanks]];
      earn(player, Award, push);
      noteGift(player, thanks);
      stir(world, player.user.GangId, helped);
      return { Ret: 1, HId, Award };
    },
  };
}
