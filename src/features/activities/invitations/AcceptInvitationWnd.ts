// Who has a friend's code says so here, once, and gets a gift for it.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CLAIMED } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { ReferrerMgr } from '#data/activities/ReferrerMgr';
import { tell } from '#data/tell';
import { e } from '#types/events';
import { UI_AcceptInvitationWnd } from '#ui/bindings/ActivityRes';
import { placeholder } from '#ui/common/controls/placeholder';
import { CItemIcon } from '#ui/common/icons/CItemIcon';
import { UIWindow } from '#ui/framework/UIWindow';

const BOUND = 54505;
const NOT_BOUND = 54506;
const BIND = 54510;
const CLAIM = 20449;
const NO_CODE = 54509;
const WRONG_CODE = 54508;

export class AcceptInvitationWnd extends UIWindow<UI_AcceptInvitationWnd> {
  static {
    this.register(UI_AcceptInvitationWnd, { title: 54501 });
  }

  override onInit(): void {
    const { editTitle, ShowPromptTitle, list } = this.view;
    this.captions({ desStr_1: 54502, desCell_0: 54503, desCell_1: 54504, desCell_2: 54523, desStr_2: 54507 });
    placeholder(editTitle, ShowPromptTitle);
    this.rowsOf(list, CItemIcon, null, { amount: true })(
      App.U.getSortAwardList(Global.it().getInvationBindingAward()),
    );
    this.draw();
  }

  protected override regEvent(): void {
    this.view.btn.onClick(this.onTap, this);
    this.listen(e.e50011, this.draw);
    this.listen(e.e50014, this.draw);
  }

  private get isBound(): boolean {
    return App.P.getReferrer() > 0;
  }

  private draw(): void {
    const { isBinding, desStr_0, desStr_3, btn } = this.view;
    const isClaimed = App.P.getReferrerAward() === 1;
    isBinding.isOn = this.isBound;
    desStr_0.text = LMgr.TN(this.isBound ? BOUND : NOT_BOUND);
    desStr_3.text = this.isBound ? ReferrerMgr.it().getInvationCode16(App.P.getReferrer()) : '';
    btn.title = LMgr.TN(!this.isBound ? BIND : isClaimed ? CLAIMED : CLAIM);
    btn.grayed = this.isBound && isClaimed;
  }

  private onTap(): void {
    const code = this.view.editTitle.text.trim();
    const manager = ReferrerMgr.it();
    if (this.isBound) {
      if (!this.view.btn.grayed) manager.C2SReferrerBindAward();
    } else if (!code) tell(NO_CODE);
    else if (manager.getSortAccId(code, true) !== 0) tell(WRONG_CODE);
    else manager.C2SReferrerBind(manager.getSortAccId(code));
  }
}
