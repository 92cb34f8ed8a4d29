// What is asked of adventures near a member's city: scouts go there, and who has seen one through is paid.
import { MarchType } from '#protocol/records/world';
import settings from '../../../../content/settings/limits/alliance.json' with { type: 'json' };
import type { Answers } from '../../answers';
import { earn } from '../../purse';
import {
  adventureOf,
  adventureRow,
  endAdventure,
  isSeenThrough,
  tellAdventure,
} from '../../world/adventures';
import { helpsFor } from '../../world/alliances/helps';
import { spoilsOf } from '../../world/arrivals';
import { hasFreeMarch } from '../../world/departures';
import { setOut } from '../../world/marches';
import { homeWorldOf, worldOf } from '../../world/World';
import type { Services } from '../index';

/**
 * Lets a member send scouts to an adventure, collect its award, and see it along with the
 * alliance's helps. All three handlers get the adventure from adventureOf, and its event decides
 * what is possible: scouts leave only while it is 0, and the award is paid only for a ProbeId
 * equal to it. Paying also ends the adventure.
 */
export function answers(services: Services): Answers {
  return {
    C2S_GangProbeMarch(player, { Pos }) {
      const world = worldOf(services, player);
      const { place, event } = adventureOf(world, player);
      const isThere = place.X === Pos.X && place.Y === Pos.Y;
      // The position asked for must be the adventure's own, so a request cannot send scouts
      // elsewhere.
      if (!isThere || event > 0 || !hasFreeMarch(player) || player.user.GangId === 0) return { Ret: 0 };
      setOut(world, player, { type: MarchType.Probe, at: place });
      return { Ret: 1 };
    },

    C2S_GangProbeEnd(player, { ProbeId }, push) {
      const world = homeWorldOf(services, player);
      const adventure = adventureOf(world, player);
      const row = adventureRow(ProbeId);
      // The limit itself is already too many: once seen equals Limit, nothing more is paid.
      const isDue =
        adventure.event === ProbeId &&
        isSeenThrough(adventure) &&
        adventure.seen < settings.Family.Probe.Limit;
      if (!row || !isDue)
        return { Ret: 0, Award: [], ProbeId, ProbePos: adventure.place, ProbeNUm: adventure.seen };
      const Award = spoilsOf(row.Award);
      earn(player, Award, push);
      endAdventure(world, adventure);
      // Read after endAdventure, so the push and the reply carry the place, end and count as that
      // call leaves them.
      const { place: ProbePos, end: ProbeOver, seen: ProbeNUm } = adventure;
      push.after('S2C_NGangProbe', { Do: 1, ProbePos, ProbeOver });
      return { Ret: 1, Award, ProbeId: 0, ProbePos, ProbeNUm };
    },

    /** Members hear of it as soon as they ask for what their alliance has. */
    C2S_GangHelpList(player, _, push) {
      const world = homeWorldOf(services, player);
      if (player.user.GangId > 0) tellAdventure(adventureOf(world, player), push);
      return { Ret: 1, HelpMap: helpsFor(world, player) };
    },
  };
}
