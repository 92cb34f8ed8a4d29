// Who wants to join the alliance; its officers decide.
import { App } from '#core/hub/App';
import { LV_SHORT, ONLY_OFFICERS, POWER } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { labelled } from '#core/language/labelled';
import { UnionMgr } from '#data/alliance/UnionMgr';
import { getPlayerHeadUrl } from '#data/items/names';
import { tell } from '#data/tell';
import type { Flag, GangApplyInfo } from '#protocol/index';
import { e } from '#types/events';
import { UI_ApplyMemberListUnionWnd, type UI_ApplyMemberUnionCell } from '#ui/bindings/UnionRes';
import { ComPlayerHeadIcon } from '#ui/common/icons/ComPlayerHeadIcon';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import { UIWindow } from '#ui/framework/UIWindow';

/**
 * Lists the applicants and sends the verdict of an officer on each. `refresh` draws from the data
 * in `App.F`, first with what is there when the window opens and again whenever `e33031` is heard,
 * while `onInit` also requests the list from the server. A tap in a cell goes through `decide` to
 * `UnionMgr`; the cell does not remove the row itself, so the list changes only with the next
 * `refresh`.
 */
const NOBODY = 54155;
const REFUSE = 'alliance.refuse';
const ACCEPT = 50122;

export class ApplyMemberListUnionWnd extends UIWindow<UI_ApplyMemberListUnionWnd> {
  static {
    this.register(UI_ApplyMemberListUnionWnd, { title: 50120, is: ['membersOnly'] });
  }

  private showApplicants!: ShowRows<GangApplyInfo>;

  override onInit(): void {
    const { view } = this;
    this.captions({ desStr: NOBODY });
    view.list.setVirtual();
    this.showApplicants = this.rowsOf(view.list, ApplyMemberUnionCell);
    // Draws what is already known, so that the window need not wait for the answer to the request
    // below.
    this.refresh();
    UnionMgr.it().C2SGangApplyList();
  }

  protected override regEvent(): void {
    this.listen(e.e33031, this.refresh);
  }

  private refresh(): void {
    const applicants = Object.values(App.F.getUnionApplyListData());
    // Set on each refresh, so the view also switches when the last applicant goes or the first one
    // comes.
    this.view.hasAny.isOn = applicants.length > 0;
    this.showApplicants(applicants);
  }
}

class ApplyMemberUnionCell extends UIComponent<UI_ApplyMemberUnionCell> {
  private head!: ComPlayerHeadIcon;
  /**
   * The buttons are wired once in `onInit`, while the list may give the cell another row later.
   * The handlers therefore read this field at the tap, not an applicant fixed beforehand.
   */
  private applicant: GangApplyInfo | null = null;

  override onInit(): void {
    const { playerIR, passBtn, refuseBtn } = this.view;
    this.head = this.own(ComPlayerHeadIcon.on(playerIR));
    this.captions({ passBtn: ACCEPT, refuseBtn: REFUSE });
    passBtn.onClick(() => this.decide(1), this);
    refuseBtn.onClick(() => this.decide(0), this);
  }

  show(applicant: GangApplyInfo): void {
    this.applicant = applicant;
    this.head.setIcon(getPlayerHeadUrl(applicant.HeadId));
    this.view.playerNameStr.text = applicant.ApplyName;
    this.view.lvStr.text = LMgr.Targs(LV_SHORT, applicant.ApplyLevel);
    this.view.powerStr.text = labelled(LMgr.TN(POWER), applicant.Power);
  }

  /**
   * A verdict of 1 accepts and 0 refuses. Without an applicant or the player's own member data
   * nothing happens; a member who is no officer gets a message and nothing is sent.
   */
  private decide(verdict: Flag): void {
    if (!this.applicant || !App.F.getMyFamilyMemberInfo()) return;
    if (App.F.IsUnionManageUser()) UnionMgr.it().C2SGangDoApply(this.applicant, verdict);
    else tell(ONLY_OFFICERS);
  }
}
