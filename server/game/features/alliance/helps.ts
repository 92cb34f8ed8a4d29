// Asking the alliance for help, and helping.
import type { Answers } from '../../answers';
import type { Player } from '../../players';
import { callForHelp, helpAllies, tendHelps } from '../../world/helps';
import { type World, worldOf, worldsOf } from '../../world/World';
import type { Services } from '../index';

const SECOND = 1000;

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
    C2S_GangSupplyHelp: (player, { HId }) => ({
      ...{ Ret: helpAllies(worldFor(player), player, HId) ? 1 : 0, HId, Award: [] },
    }),
  };
}
