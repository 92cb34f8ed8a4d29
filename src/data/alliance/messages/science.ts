// What the alliance learns, and what members give for it.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { Net } from '#core/net/Net';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import { type GameReplies, type ItemPair, type Received, TokenType } from '#protocol/index';
import { e } from '#types/events';
import { getItemName } from '../../items/names';
import type { Topic } from '../../manager';
import { tell } from '../../tell';

/** "{0} +{1}" */
const REWARDED = 20987;

/**
 * Sciences are kept in App.F and what the player has donated in App.P. The list reply replaces all
 * sciences, the other replies put in a single one, and e33004 then tells listeners to redraw. A
 * donation touches both sides and also asks for the alliance's boxes.
 */
export const science = {
  handlers: {
    S2C_GangSkillList({ Ret, List }) {
      if (Ret !== 1) return;
      App.F.setAllGangSkills(List);
      CGame.dispatchEvent(e.e33004);
    },
    S2C_GangSkillNew({ Ret, GangSkill, Bei, ...member }) {
      // Result 2 changes nothing here except that the whole list is fetched anew; the next line
      // then ends the handler.
      if (Ret === 2) Net.ask('C2S_GangSkillList', {});
      if (Ret !== 1) return;
      if (GangSkill) {
        // Without a multiplier the reward counts once. The event further down gets Bei as it came,
        // possibly undefined.
        tellReward(GangSkill.ConfID, Bei ?? 1);
        App.F.setGangSkill(GangSkill);
      }
      // The rest of the reply carries the same donation fields as S2C_NUserGangSkillFree, so both
      // are stored the same way.
      takeDonations(member);
      // Only this reply brings the paid part; takeDonations doesn't touch it.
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
    S2C_NGangContribution({ Contribution = 0 }) {
      // The value must be stored before the event, which names only the token and not its amount.
      App.P.getTokenData().setToken(TokenType.GangContr, Contribution);
      CGame.dispatchEvent(e.e11000, TokenType.GangContr);
    },
  },
  requests: {
    C2S_GangSkillList(): void {
      Net.ask('C2S_GangSkillList', {});
    },
    /** 1 for free, 2 for a price. */
    C2SGangSkillNew(Type: 1 | 2, CId: number): void {
      Net.askAlone('C2S_GangSkillNew', { Type, CId });
    },
    sendC2S_GangSkillOpen(CId: number): void {
      Net.askAlone('C2S_GangSkillOpen', { CId });
    },
    sendC2S_GangSkillUp(CId: number): void {
      Net.askAlone('C2S_GangSkillUp', { CId });
    },
  },
} satisfies Topic;

/** What the giver himself gets for it: the second pair. */
function tellReward(science: number, multiplier: number): void {
  // The first pair of the cell is skipped. With a second pair of [7, 50] and a multiplier of 2,
  // the player reads the name of item 7 and +100. A missing row or a single pair tells nothing.
  const [, reward] = listCell<ItemPair>(csvMgr.getCsvData('GangScienceSkill')?.[science]?.Award1);
  if (reward) tell(REWARDED, getItemName(reward[0]), multiplier * reward[1]);
}

/**
 * Fields that are missing overwrite the stored ones with 0 and an empty list; they don't leave the
 * old values standing.
 */
function takeDonations({
  MemberSkillFree = 0,
  MemberSkillFreeLook = [],
}: Received<GameReplies['S2C_NUserGangSkillFree']>) {
  App.P.setMemberSkillFree(MemberSkillFree);
  App.P.setMemberSkillFreeLook(MemberSkillFreeLook);
}

/**
 * Opening and raising a science are answered alike, so one function serves both. A refusal changes
 * nothing and isn't told.
 */
function takeScience({ Ret, GangSkill }: Received<GameReplies['S2C_GangSkillUp']>): void {
  if (Ret !== 1 || !GangSkill) return;
  App.F.setGangSkill(GangSkill);
  CGame.dispatchEvent(e.e33004);
}
