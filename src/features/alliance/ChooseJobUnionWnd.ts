// Gives a member another post.
import { App } from '#core/hub/App';
import { ONLY_OFFICERS } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { playerText } from '#core/language/playerText';
import { UnionMgr } from '#data/alliance/UnionMgr';
import { getPlayerHeadUrl } from '#data/items/names';
import { tell } from '#data/tell';
import type { GangMember, GangPosition } from '#protocol/index';
import { UI_ChooseJobUnionWnd, type UI_JobNameUnionCell } from '#ui/bindings/UnionRes';
import { CommonTip, TipType } from '#ui/common/CommonTip';
import { numbered } from '#ui/common/controls/numbered';
import { ComPlayerHeadIcon } from '#ui/common/icons/ComPlayerHeadIcon';
import { UIWindow } from '#ui/framework/UIWindow';

/**
 * Shows a member with his present post and a badge for each post to choose from. The view's `Page`
 * controller holds the choice: badges turn it, and `ask` reads it as the number of the post.
 * `isRefused` is asked twice, before the question and again on consent, and the request goes out
 * only if both let it pass.
 */
const TITLE = 50133;
const APPOINT = 23133;
const ASK = 50135;
const NOT_YOURSELF = 50136;
const HAS_IT = 50137;
const FULL = 50185;

export class ChooseJobUnionWnd extends UIWindow<UI_ChooseJobUnionWnd> {
  static {
    this.register(UI_ChooseJobUnionWnd, { title: TITLE, closedBy: ['bgMask'], is: ['membersOnly'] });
  }

  override onInit(member: GangMember): void {
    const { view } = this;
    this.own(ComPlayerHeadIcon.on(view.headIR)).setIcon(getPlayerHeadUrl(member.HeadId));
    this.captions({ changeJobBtn: APPOINT });
    view.playerNameStr.text = member.MemberName;
    view.curJobStr.Type.selectedIndex = member.Position;
    view.curJobStr.typeNameStr.text = App.F.getJobNameStr(member.Position);
    // A badge's place in the row is the number of its post, starting at 0, so the badges in the
    // view must stand in the order of the posts.
    for (const [post, badge] of numbered<UI_JobNameUnionCell>(view, 'jobIconType_').entries()) {
      badge.typeNameStr.text = App.F.getJobNameStr(post);
      badge.opaque = true;
      badge.onClick(() => {
        // A click merely marks the post; nothing is sent until the button is pressed and the
        // question agreed to.
        view.Page.selectedIndex = post;
      }, this);
    }
    // Starts at the post that he has, so pressing the button without choosing ends in a refusal.
    view.Page.selectedIndex = member.Position;
    view.changeJobBtn.onClick(() => this.ask(member), this);
  }

  private ask(member: GangMember): void {
    // Fixed here and handed on to `appoint`, so the post sent is the one named in the question,
    // even if `Page` were turned meanwhile.
    const post: GangPosition = this.view.Page.selectedIndex;
    if (isRefused(member, post)) return;
    const text = LMgr.Targs(ASK, playerText(member.MemberName), App.F.getJobNameStr(post));
    const onOk = (): void => this.appoint(member, post);
    CommonTip.showTip({ text, title: LMgr.TN(TITLE), type: TipType.TIP_TYPE_2, onOk });
  }

  /** While he was asked, others may have appointed somebody, too. */
  private appoint(member: GangMember, post: GangPosition): void {
    if (isRefused(member, post)) return;
    UnionMgr.it().C2SGangPos(member, post);
    this.hiddenSelf();
  }
}

/** Tells what speaks against it. */
function isRefused({ MemberId, Position }: GangMember, post: GangPosition): boolean {
  // A limit of 0 or less means that the post may be held by any number. With a limit of 2, one
  // holder leaves room and two make it full.
  const limit = App.F.getPosTypeLimitNum(post);
  // Higher numbers are higher posts, and one can give just those below one's own: who has post 3
  // can give 2 but not 3. The first reason that applies is told, and the others aren't looked at.
  if (App.F.getMyUnionJob() <= post) tell(ONLY_OFFICERS);
  else if (MemberId === App.P.getUserId()) tell(NOT_YOURSELF);
  else if (post === Position) tell(HAS_IT);
  else if (limit > 0 && App.F.getPosTypeNum(post) >= limit) tell(FULL);
  else return false;
  return true;
}
