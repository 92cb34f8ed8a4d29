// Alliances as everybody sees them: who they are, and who belongs to them.
import type { GangNode } from '#protocol/records/alliance';
import type { Answers } from '../../answers';
import { anyOf } from '../../chance';
import type { Player } from '../../players';
import { type Alliance, allianceOf, alliancesOf } from '../../world/alliances/allianceBook';
import {
  asSeen,
  baseOf,
  type Member,
  MOST_MEMBERS,
  membersOf,
  ownMembership,
  postsOf,
} from '../../world/alliances/members';
import { homeWorldOf, type World } from '../../world/World';
import type { Services } from '../index';

/**
 * Shows alliances to players who look for one, pick one at random or open one, together with their
 * members. The full list, the search and the random pick all draw on listFor, which filters, sorts
 * and cuts the nodes that nodeOf builds. Counts, power and posts are worked out from membersOf at
 * each request; nothing is stored here.
 */
const MOST_LISTED = 50;

const powerOf = (members: readonly Member[]): number => members.reduce((sum, { Power }) => sum + Power, 0);

/** As somebody sees it who looks for one. */
function nodeOf(world: World, alliance: Alliance, { user }: Player): GangNode {
  const members = membersOf(world, alliance.Id);
  // The applicants are keyed by user id; State is 1 for a player who has applied and 0 otherwise.
  const isWaiting = user.UserID in alliance.applicants;
  return { GangDataBase: baseOf(alliance, members), Power: powerOf(members), State: Number(isWaiting) };
}

/** The strongest first; full ones last. */
function listFor(world: World, player: Player, text = ''): GangNode[] {
  // An empty text is contained in every name, so the plain list is a search without a filter.
  const wanted = text.trim().toLowerCase();
  const isFull = ({ GangDataBase: { Count } }: GangNode): number => Number(Count >= MOST_MEMBERS);
  // Fullness goes before power: a full alliance of 900 stands behind one of 100 that has room. The
  // cut comes after sorting, so it drops the full and the weak first.
  return alliancesOf(world)
    .filter(({ Name, Code }) => [Name, Code].some((one) => one.toLowerCase().includes(wanted)))
    .map((alliance) => nodeOf(world, alliance, player))
    .sort((a, b) => isFull(a) - isFull(b) || b.Power - a.Power)
    .slice(0, MOST_LISTED);
}

export function answers(services: Services): Answers {
  const worldFor = (player: Player): World => homeWorldOf(services, player);

  return {
    C2S_GangsListShow: (player) => ({ Ret: 1, List: listFor(worldFor(player), player) }),
    C2S_GangFind: (player, { FindStr }) => ({ Ret: 1, List: listFor(worldFor(player), player, FindStr) }),

    /** One that lets everybody in. */
    C2S_RandomGang(player) {
      const { IdentityLv, GangId } = player.user;
      // Chosen from the list already cut, so an alliance beyond the first 50 is not offered.
      const all = listFor(worldFor(player), player).filter(({ GangDataBase: { Sets, Count } }) => {
        // Sets is read by position: the second entry must be 1, the third is the lowest IdentityLv
        // admitted. Without Sets an alliance counts as closed.
        const [, isOpen = 0, least = 0] = Sets ?? [];
        return isOpen === 1 && least <= IdentityLv && Count < MOST_MEMBERS;
      });
      const found = anyOf(all)?.GangDataBase;
      // Takes the first member as the leader, and so relies on the order in which membersOf
      // returns them.
      const leader = found && membersOf(worldFor(player), found.GangId)[0];
      return {
        Ret: found && GangId === 0 ? 1 : 0,
        GangId: found?.GangId ?? 0,
        GangName: found?.Name ?? '',
        GangCode: found?.Code ?? '',
        OwnerHead: leader?.Head ?? '',
      };
    },

    C2S_GangShow(player, { GangId }) {
      const alliance = allianceOf(worldFor(player), GangId);
      if (!alliance) return { Ret: 0, GangName: '', GangData: {} as never, PosNum: {}, GangId };
      // One list feeds the count, the power and the posts, so the three agree within a reply.
      const members = membersOf(worldFor(player), GangId);
      const GangData = { GangDataBase: baseOf(alliance, members), Power: powerOf(members) };
      return { Ret: 1, GangName: alliance.Name, GangData, PosNum: postsOf(members), GangId };
    },
    C2S_GangMemInfo: (player) => ({ Ret: player.user.GangId > 0 ? 1 : 0, MemberInfo: ownMembership(player) }),
    C2S_GangMemberList(player, { GangId }) {
      const members = membersOf(worldFor(player), GangId).map(asSeen);
      return { Ret: 1, GangId, MemberMap: Object.fromEntries(members.map((one) => [one.MemberId, one])) };
    },
  };
}

/** Who has played for months has long been asked to move next to his alliance. */
export function enrich({ user }: Player): void {
  user.GangInfo.MoveCityOneFlag = 1;
}
