// What the player can do about a member below him: talk to him, remove him, give him a post.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { playerText } from '#core/language/playerText';
import { UnionMgr } from '#data/alliance/UnionMgr';
import { getPlayerHeadUrl } from '#data/items/names';
import { tell } from '#data/tell';
import type { GangMember } from '#protocol/index';
import { UI_ManagementJobUnionWnd } from '#ui/bindings/UnionRes';
import { CommonTip, TipType } from '#ui/common/CommonTip';
import { ComPlayerHeadIcon } from '#ui/common/icons/ComPlayerHeadIcon';
import { UIWindow } from '#ui/framework/UIWindow';
import { talkTo } from './talkTo';

/**
 * Shows a member with his post and three buttons: talking, removing and appointing. Talking is
 * open to all who get here, while the other two pass through `unlessOfSystem`, which drops the
 * click in a system alliance. Removing asks first and checks the rank on consent; appointing is
 * handed over to `ChooseJobUnionWnd` together with the member.
 */
const TALK = 50141;
const REMOVE = 50142;
const APPOINT = 50143;
const ASK_REMOVE = 50144;
const REMOVING = 50145;
const MAY_NOT_REMOVE = 50146;

export class ManagementJobUnionWnd extends UIWindow<UI_ManagementJobUnionWnd> {
  static {
    this.register(UI_ManagementJobUnionWnd, { title: 50140, is: ['membersOnly'] });
  }

  override onInit(member: GangMember): void {
    const { view } = this;
    this.own(ComPlayerHeadIcon.on(view.headIR)).setIcon(getPlayerHeadUrl(member.HeadId));
    this.captions({ chatBtn: TALK, zuChuBtn: REMOVE, changeJobBtn: APPOINT });
    view.playerNameStr.text = member.MemberName;
    view.jobIR.Type.selectedIndex = member.Position;
    view.jobIR.typeNameStr.text = App.F.getJobNameStr(member.Position);
    // This is for the eye; what stops the two actions is `unlessOfSystem`, which asks again at
    // each click.
    view.zuChuBtn.grayed = view.changeJobBtn.grayed = App.P.getIsSystemFamily();
    view.chatBtn.onClick(() => talkTo(member), this);
    view.zuChuBtn.onClick(() => this.unlessOfSystem(() => this.askRemove(member)), this);
    view.changeJobBtn.onClick(() => this.unlessOfSystem(() => this.appoint(member)), this);
  }

  private unlessOfSystem(act: () => void): void {
    if (!App.P.getIsSystemFamily()) act();
  }

  private appoint(member: GangMember): void {
    // This window closes first, so the player doesn't come back to a post that may have changed by
    // then.
    this.hiddenSelf();
    CGame.ui.showPanel('ChooseJobUnionWnd', member);
  }

  private askRemove(member: GangMember): void {
    const onOk = (): void => {
      // Checked on consent, so a post lost while the question stood open counts. Being an officer
      // isn't enough: one with post 3 can remove a member with post 2, but not another with 3.
      const may = App.F.IsUnionManageUser() && App.F.getMyUnionJob() > member.Position;
      if (!may) {
        // A refusal leaves this window open, while a request that is sent closes it.
        tell(MAY_NOT_REMOVE);
        return;
      }
      UnionMgr.it().C2SGangKickOut(member);
      this.hiddenSelf();
    };
    const text = LMgr.Targs(ASK_REMOVE, playerText(member.MemberName));
    CommonTip.showTip({ text, title: LMgr.TN(REMOVING), type: TipType.TIP_TYPE_2, onOk });
  }
}
