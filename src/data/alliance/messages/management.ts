// What leaders and their deputies decide: who belongs to the alliance, in which post, and how it presents itself.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { FAILED } from '#core/language/commonTexts';
import { Net } from '#core/net/Net';
import type { Flag, GangApplyInfo, GangMember, GangPosition, ItemPair } from '#protocol/index';
import { e } from '#types/events';
import type { Topic } from '../../manager';
import { tell } from '../../tell';
import { type NewAlliance, takeBase } from './membership';

const TOO_LATE = 'alliance.tooLate';
const FULL = 50175;
const MAIL_SENT = 'alliance.mailSent';

type Member = Pick<GangMember, 'MemberId' | 'MemberName'>;

/**
 * Requests name the alliance by the name stored in App.F, and most replies carry little more than
 * Ret. So handlers patch what they can at once and then ask the server for the lists. A GangShow
 * request reloads everything through the handlers in membership.
 */
export const management = {
  handlers: {
    S2C_GangApplyList(reply) {
      if (reply.Ret !== 1) return;
      App.F.setUnionApplyListData(reply.ApplyMap);
      CGame.dispatchEvent(e.e33031, reply);
      CGame.dispatchEvent(e.e33017);
    },
    S2C_GangDoApply({ Ret = 0, ApplyId = 0 }) {
      if (Ret !== 1) {
        // The reply doesn't say why it was refused, so the reason is worked out from the stored
        // head count. With 50 of 50 members the alliance is full, with 49 of 50 somebody else was
        // quicker. Without stored data the defaults compare 0 with 1, which also gives TOO_LATE.
        const { Count = 0, Limit = 1 } = App.F.getGangDataBase() ?? {};
        tell(Count >= Limit ? FULL : TOO_LATE);
        // The list on show still holds an applicant who can't be decided on, so it is fetched
        // anew.
        askForApplicants();
        return;
      }
      // Builds a new map without this applicant, whether he was taken in or turned down. An id
      // that isn't listed changes nothing.
      const { [ApplyId]: _, ...others } = App.F.getUnionApplyListData();
      App.F.setUnionApplyListData(others);
      // Shaped like a reply to C2S_GangApplyList, because listeners of this event also get that
      // reply itself.
      CGame.dispatchEvent(e.e33031, { Ret: 1, ApplyMap: others });
      CGame.dispatchEvent(e.e33017);
      askForMembers();
    },
    // What is refused here has been decided by somebody else meanwhile: the lists come anew in any case.
    S2C_GangPos({ Ret, MemberId = 0, Position = 0 }) {
      // The entry in the stored list is changed in place, so the new post is there before the
      // lists arrive. If the member isn't listed, only the reload shows it.
      const member: GangMember | undefined = App.F.getMyFamilyMemberList()?.[MemberId];
      if (Ret !== 1) tell(FAILED);
      else if (member) member.Position = Position;
      askAgain();
    },
    S2C_GangKickOut({ Ret }) {
      if (Ret !== 1) tell(FAILED);
      askAgain();
    },
    S2C_GangDemise({ Ret }) {
      if (Ret === 1) CGame.dispatchEvent(e.e33032);
      else tell(FAILED);
      askAgain();
    },
    S2C_GangWilderness({ Ret }) {
      // Unlike the handlers above, this one reloads only after a success.
      if (Ret === 1) askAgain();
      else tell(FAILED);
    },
    S2C_GangChangeBase({ Ret, GangDataBase: base }) {
      if (Ret !== 1 || !base) {
        tell(FAILED);
        return;
      }
      // Goes through takeBase because a change of name must also reach App.F's alliance name,
      // which later requests send.
      takeBase(base);
      tell('alliance.changed');
    },
    // If the reply leaves out the notice, the text kept by C2SGangModifyFlag stands in. An empty
    // notice in the reply is kept as empty, since a default only replaces undefined.
    S2C_GangModifyFlag({ Ret, Notice = App.F.sentNotice }) {
      if (Ret !== 1) {
        tell(FAILED);
        return;
      }
      App.F.updateNotice(Notice);
      CGame.dispatchEvent(e.e33018);
    },
    S2C_GangMail({ Ret }) {
      // After a refusal the mail window stays open, so the text isn't lost.
      if (Ret === 1) CGame.ui.hidePanelByName('UnionMailWnd');
      tell(Ret === 1 ? MAIL_SENT : FAILED);
    },
    S2C_GMRank({ Ret, Type = 0, List = [] }) {
      if (Ret === 1) CGame.dispatchEvent(e.e33024, List, Type);
    },
    S2C_GangUploadImage({ Ret, Id = '' }) {
      if (Ret === 1) CGame.dispatchEvent(e.e33049, { Id });
      else tell(FAILED);
    },
    S2C_GangDownloadImage(reply) {
      // An answer without a picture is dropped silently; nothing is stored and no event is sent.
      if (reply.Ret !== 1 || !reply.Id || !reply.Image) return;
      App.F.setGangQQunImgStrData(reply.Id, reply.Image);
      CGame.dispatchEvent(e.e33048, reply);
    },
  },
  requests: {
    C2SGangApplyList: askForApplicants,
    /** 1 takes the applicant in. */
    C2SGangDoApply({ ApplyName, ApplyId }: GangApplyInfo, Do: Flag): void {
      Net.askAlone('C2S_GangDoApply', { ApplyName, ApplyId, GangName: App.F.getFamilyName(), Do });
    },
    C2SGangPos({ MemberName, MemberId }: Member, Position: GangPosition): void {
      Net.askAlone('C2S_GangPos', { GangName: App.F.getFamilyName(), MemberName, MemberId, Position });
    },
    C2SGangKickOut({ MemberName, MemberId }: Member): void {
      Net.askAlone('C2S_GangKickOut', { MemberName, MemberId, GangName: App.F.getFamilyName() });
    },
    /** Makes somebody else the leader. */
    C2SGangDemise({ MemberName, MemberId }: Member): void {
      Net.askAlone('C2S_GangDemise', { GangName: App.F.getFamilyName(), MemberName, MemberId });
    },
    /** Takes the place of a leader who hasn't been seen for days. */
    C2SGangWilderness(cost: readonly ItemPair[]): void {
      // The cost is readonly here, so the message gets a copy of its own.
      Net.askAlone('C2S_GangWilderness', { Cost: [...cost] });
    },
    C2SGangChangeBase({ name, code, sets, cost, symbol, ground }: NewAlliance): void {
      const base = { Name: name, Code: code, Flag: symbol, Color: ground };
      Net.askAlone('C2S_GangChangeBase', { ...base, Sets: sets, Cost: [...cost] });
    },
    C2SGangModifyFlag(Notice: string): void {
      // The message carries name, flag and tag along with the notice, so they are repeated from
      // the stored data.
      const { Name = '', Flag = 1, Code = '' } = App.F.getGangDataBase() ?? {};
      // The text is remembered only if the request really went out; otherwise a later reply could
      // store a notice that was never sent.
      if (Net.askAlone('C2S_GangModifyFlag', { GangName: Name, Flag, Notice, Code }))
        App.F.sentNotice = Notice;
    },
    C2SGangMail(Title: string, Text: string): void {
      Net.askAlone('C2S_GangMail', { Title, Text });
    },
    /** 0 to 3: which of the rankings. */
    C2S_GMRank(Type: number): void {
      Net.ask('C2S_GMRank', { Type });
    },
    /** As Base64 text. */
    C2SGangUploadImage(Image: string): void {
      Net.askAlone('C2S_GangUploadImage', { Image });
    },
    C2SGangDownloadImage(Id: string): void {
      Net.ask('C2S_GangDownloadImage', { Id });
    },
  },
} satisfies Topic;

function askForApplicants(): void {
  Net.ask('C2S_GangApplyList', { GangName: App.F.getFamilyName() });
}

function askForMembers(): void {
  Net.ask('C2S_GangMemberList', { GangId: App.P.getGangId(), Flag: 0 });
}

/** Members or posts have changed, also the player's own: the alliance counts them. */
function askAgain(): void {
  // The answer is handled by S2C_GangShow in membership, which for the player's own alliance goes
  // on to ask for members, applicants and the rest.
  Net.ask('C2S_GangShow', { GangId: App.P.getGangId() });
}
