// Alliances as their members and others see them: who belongs to one, and what it has learnt.
import type { Result } from '#protocol/common';
import type { Answers } from '../../answers';
import type { Player } from '../../players';
import { allianceOf, openAlliance } from '../../world/alliances';
import { asSeen, baseOf, membersOf, ownMembership, postsOf } from '../../world/members';
import { type World, worldOf } from '../../world/World';
import type { Services } from '../index';

const forMembers = ({ user }: Player): Result => ({ Ret: user.GangId > 0 ? 1 : 0 });

export function answers(services: Services): Answers {
  const worldFor = (player: Player): World => worldOf(services, player);

  return {
    C2S_RandomGang({ user }) {
      const { Id, Name, Code } = openAlliance();
      return {
        Ret: user.GangId > 0 ? 0 : 1,
        GangId: Id,
        GangName: Name,
        GangCode: Code,
        OwnerHead: 'head_2',
      };
    },
    C2S_GangShow(player, { GangId }) {
      const gang = allianceOf(GangId);
      const none = { Ret: 0, GangName: '', GangData: {} as never, PosNum: {}, GangId };
      if (!gang) return none;
      const members = membersOf(worldFor(player), GangId);
      const Power = members.reduce((sum, member) => sum + member.Power, 0);
      return {
        ...none,
        Ret: 1,
        PosNum: postsOf(members),
        GangName: gang.Name,
        GangData: { GangDataBase: baseOf(gang, members), Power },
      };
    },
    C2S_GangMemInfo: (player) => ({ Ret: player.user.GangId > 0 ? 1 : 0, MemberInfo: ownMembership(player) }),
    C2S_GangMemberList(player, { GangId }) {
      const members = membersOf(worldFor(player), GangId).map(asSeen);
      return { Ret: 1, GangId, MemberMap: Object.fromEntries(members.map((one) => [one.MemberId, one])) };
    },
    // Nobody applies, gives or wishes here, and nothing has been learnt.
    C2S_GangSkillList: (player) => ({ ...forMembers(player), List: [] }),
    C2S_GangApplyList: (player) => ({ ...forMembers(player), ApplyMap: {} }),
    C2S_GangGiftList: (player) => ({
      ...forMembers(player),
      ...{ GiftsPT: [], GiftsGJ: [], GiftMap: {}, GiftId: 1, GiftExp: 0, GiftKey: 0 },
    }),
    C2S_GLRedBag: (player) => ({ ...forMembers(player), RedLogList: [] }),
    C2S_GLWish: (player) => ({ ...forMembers(player), List: [] }),
  };
}

/** Who has played for months has long been asked to move next to his alliance. */
export function enrich({ user }: Player): void {
  user.GangInfo.MoveCityOneFlag = 1;
}
