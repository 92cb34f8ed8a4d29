// What the alliance learns, and what members give for it.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { Net } from '#core/net/Net';
import type { GameReplies, Received } from '#protocol/index';
import { e } from '#types/events';
import type { Topic } from '../../manager';

export const science = {
  handlers: {
    S2C_GangSkillList({ Ret, List }) {
      if (Ret !== 1) return;
      App.F.setAllGangSkills(List);
      CGame.dispatchEvent(e.e33004);
    },
    S2C_GangSkillNew({ Ret, GangSkill, Bei, ...member }) {
      if (Ret === 2) Net.ask('C2S_GangSkillList', {});
      if (Ret !== 1) return;
      if (GangSkill) App.F.setGangSkill(GangSkill);
      takeDonations(member);
      App.P.setMemberSkillCash(member.MemberSkillCash ?? 0);
      CGame.dispatchEvent(e.e33004, Bei);
      Net.ask('C2S_GangBox', {});
    },
    S2C_GangSkillOpen: (reply) => takeScience(reply),
    S2C_GangSkillUp: (reply) => takeScience(reply),
    S2C_NUserGangSkillFree(member) {
      takeDonations(member);
      CGame.dispatchEvent(e.e33004);
    },
  },
  requests: {},
} satisfies Topic;

function takeDonations({
  MemberSkillFree = 0,
  MemberSkillFreeLook = [],
}: Received<GameReplies['S2C_NUserGangSkillFree']>) {
  App.P.setMemberSkillFree(MemberSkillFree);
  App.P.setMemberSkillFreeLook(MemberSkillFreeLook);
}

function takeScience({ Ret, GangSkill }: Received<GameReplies['S2C_GangSkillUp']>): void {
  if (Ret !== 1 || !GangSkill) return;
  App.F.setGangSkill(GangSkill);
  CGame.dispatchEvent(e.e33004);
}
