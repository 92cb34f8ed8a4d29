// Says something in passing and goes by itself.
import { App } from '#core/hub/App';
import { LMgr } from '#core/language/LMgr';
import { UnionMgr } from '#data/alliance/UnionMgr';
import type { GuideStep } from '#data/guide/GuideStep';
import { guideSteps } from '#data/guide/guideSteps';
import { now } from '#engine/index';
import { e } from '#types/events';
import { GuideKey } from '#types/guide';
import { UI_GuideTipPanel } from '#ui/bindings/GuideRes';
import { UIWindow } from '#ui/framework/UIWindow';

export class GuideTipPanel extends UIWindow<UI_GuideTipPanel> {
  static {
    this.register(UI_GuideTipPanel, { is: ['background'] });
  }

  private tip: GuideStep | null = null;
  /** Engine time; 0 when it's going already. */
  private endsAt = 0;

  override onInit(stepId = 0, _touch = false): void {
    this.tip = guideSteps.byId(stepId);
  }

  protected override regEvent(): void {
    const { bgClick, btnClose } = this.view.comInfo;
    bgClick.onClick(this.follow, this);
    btnClose.onClick(this.leave, this);
    this.listen(e.e99999, () => this.endsAt > 0 && now() > this.endsAt && this.leave());
  }

  protected override onShowDone(): void {
    super.onShowDone();
    const { tip, view } = this;
    if (!tip) return;
    this.endsAt = now() + tip.Value;
    view.comInfo.txtName.text = LMgr.TC(tip.RoleName);
    view.comInfo.txtInfo.text = LMgr.TC(tip.TalkText);
    view.show.play();
  }

  /** Who is told of alliances can join one right here. */
  private follow(): void {
    if (this.tip?.NodeIndex !== GuideKey.TIP_JOIN_GUIDE) return;
    if (this.leave()) UnionMgr.it().C2SRandomGang(App.P.getRoleLev());
  }

  private leave(): boolean {
    if (this.endsAt === 0) return false;
    this.endsAt = 0;
    this.view.hidden.play(() => this.hiddenSelf());
    return true;
  }
}
