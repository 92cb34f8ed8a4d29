// How members of an alliance compare: by their power, and by what they have given.
import type { Answers } from '../../answers';
import { givenBy, givenByRuler } from '../../world/alliances/contributions';
import { membersOf } from '../../world/alliances/members';
import { homeWorldOf } from '../../world/World';
import type { Services } from '../index';

/** By kind; 0 is the power. */
const SPANS = [null, 'today', 'thisWeek', 'total'] as const;

/**
 * Players and rulers whom nobody plays stand in one list, built anew on each request and sorted by
 * the chosen span.
 */
export const answers = (services: Services): Answers => ({
  C2S_GMRank(player, { Type }) {
    const world = homeWorldOf(services, player);
    // Type 0 yields null, which stands for power, while a number outside 0 to 3 yields undefined.
    // That is why the next line compares with undefined: a test for falsy values would refuse
    // power as well.
    const span = SPANS[Type];
    if (player.user.GangId <= 0 || span === undefined) return { Ret: 0, Type, List: [] };
    const List = membersOf(world, player.user.GangId).map((member) => {
      // A member without a citizen is a ruler whom nobody plays; his gifts are looked up by id,
      // and his Location stays empty.
      const ally = world.citizen(member.Id);
      const given = ally ? givenBy(ally) : givenByRuler(member.Id);
      return {
        MemberId: member.Id,
        Name: member.Name,
        Head: member.Head,
        Position: member.Position,
        IdentityLv: member.Level,
        Location: ally?.user.Pos ?? '',
        RankV: span ? given[span] : member.Power,
      };
    });
    // Largest first. map has made a new array, so sorting in place leaves the order of the members
    // themselves alone.
    return { Ret: 1, Type, List: List.sort((a, b) => b.RankV - a.RankV) };
  },
});
