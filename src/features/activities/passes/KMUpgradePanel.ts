// Buys the golden rewards of the king's manual. It closes by itself once they are there.
import { Global } from '#core/config/Global';
import { LMgr } from '#core/language/LMgr';
import { ActivityData } from '#data/activities/ActivityData';
import { passOf } from '#data/activities/passLevels';
import { RechargeMgr } from '#data/recharge/RechargeMgr';
import { RechType } from '#protocol/index';
import { ActivityGroup, ActivityPage } from '#types/activities';
import { e } from '#types/events';
import { UI_KMUpgradePanel } from '#ui/bindings/ActivityRes';
import { UIWindow } from '#ui/framework/UIWindow';

/**
 * Shows what the golden track brings and starts its purchase. A tap only asks RechargeMgr for the
 * payment; the panel stays open until an e50000 event finds a pass that is bought.
 */
const BUY_FOR = 51705;
const BANNER = 'km_banner_b_png';

export class KMUpgradePanel extends UIWindow<UI_KMUpgradePanel> {
  static {
    this.register(UI_KMUpgradePanel, { title: 52114, closedBy: ['bgMask'] });
  }

  /**
   * The first product of this type, looked up once when the panel is made. If there is none it's
   * null, and the button gets no price.
   */
  private readonly goods = RechargeMgr.it().getRechargeCfg(RechType.GJJB)[0] ?? null;

  override onInit(): void {
    const { view } = this;
    this.captions({ desStr: 52115 });
    view.adImage.url = BANNER;
    const promises = LMgr.list(LMgr.keyOf(Global.it().getForbesDes()));
    view.txtInfo.text = promises.map((promise) => `• ${promise}`).join('\n');
    if (this.goods) view.buyBtn.title = LMgr.Targs(BUY_FOR, this.goods.UIMoney);
  }

  protected override regEvent(): void {
    this.view.buyBtn.onClick(() => RechargeMgr.it().requireRechangeAc(this.goods), this);
    this.listen(e.e50000, () => {
      const passes = ActivityData.it().getUITypeAllAcData(ActivityGroup.Hub, ActivityPage.LevelPass);
      // Looks at all level passes of the hub, not at a certain one: the first that is bought
      // closes the panel.
      if (passes.some(({ cfg }) => passOf(cfg).isBought)) this.hiddenSelf();
    });
  }
}
