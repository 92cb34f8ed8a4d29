// Buying a pass for money, and points for it.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { PRICE } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { CMath } from '#core/runtime/CMath';
import { UnionMgr } from '#data/alliance/UnionMgr';
import { UnionTaskData } from '#data/alliance/UnionTaskData';
import { RechargeMgr } from '#data/recharge/RechargeMgr';
import { RechType } from '#protocol/index';
import { e } from '#types/events';
import { UI_UnionTaskExAwardBuyPanel, UI_UnionTaskExAwardScoreBuyPanel } from '#ui/bindings/UnionRes';
import { CommonTip } from '#ui/common/CommonTip';
import { GreenGroupSlider } from '#ui/common/controls/CommonGroupSlider';
import { CAwardIcon } from '#ui/common/icons/CAwardIcon';
import { UIWindow } from '#ui/framework/UIWindow';

const TITLE_PICTURE = 'unionTaskTitle_1_png';

export class UnionTaskExAwardBuyPanel extends UIWindow<UI_UnionTaskExAwardBuyPanel> {
  static {
    this.register(UI_UnionTaskExAwardBuyPanel, { title: 21886, closedBy: ['bgMask'], is: ['membersOnly'] });
  }

  override onInit(): void {
    const { view } = this;
    this.captions({ txtTitle0: 21888, txtTitle1: 21882, txtTitle2: 21883 });
    view.imgBg1.url = view.imgBg2.url = TITLE_PICTURE;
    view.imgIcon1.url = 'unionTaskIcon_1_png';
    view.imgIcon2.url = 'unionTaskIcon_2_png';
    const limits = Global.it();
    this.rowsOf(view.lstAward1, CAwardIcon, null, { amount: true })(limits.getGangForbesViewCAward());
    this.rowsOf(view.lstAward2, CAwardIcon, null, { amount: true })(limits.getGangForbesViewGAward());
  }

  protected override regEvent(): void {
    const { btnBuy1, btnBuy2 } = this.view;
    this.listen(e.e33042, () => UnionTaskData.it().IsNeedBuyForbes() || this.hiddenSelf());
    for (const [button, type] of [
      [btnBuy1, RechType.GangTaskCJB],
      [btnBuy2, RechType.GangTaskGJB],
    ] as const) {
      const [goods] = RechargeMgr.it().getRechargeCfg(type);
      if (!goods) continue;
      button.title = LMgr.Targs(PRICE, goods.UIMoney);
      button.onClick(() => RechargeMgr.it().requireRechangeAc(goods), this);
    }
  }
}

export class UnionTaskExAwardScoreBuyPanel extends UIWindow<UI_UnionTaskExAwardScoreBuyPanel> {
  static {
    this.register(UI_UnionTaskExAwardScoreBuyPanel, {
      title: 21887,
      closedBy: ['bgMask'],
      is: ['membersOnly'],
    });
  }

  private amount!: GreenGroupSlider;

  override onInit(): void {
    const { view } = this;
    this.captions({ txtTitle: 21890 });
    view.imgBg.url = TITLE_PICTURE;
    view.imgIcon.url = `unionTaskIcon_${UnionTaskData.it().getForbesFlag()}_png`;
    App.U.setCommonCostInfo(view.btnBuy.costIcon, this.cost[0]);
    this.amount = this.own(GreenGroupSlider.on(view.comGroupBar));
    this.amount.setChangeFunction(this.showPrice, this);
    this.refresh();
  }

  protected override regEvent(): void {
    const { btnBuy } = this.view;
    this.listen(e.e33044, this.refresh);
    this.listenToGoods(this.showPrice);
    btnBuy.onClick(this.buy, this);
  }

  private get cost(): readonly [item: number, price: number] {
    const [item = 0, price = 0] = Global.it().getGangForbesPointCost() ?? [];
    return [item, price];
  }

  private refresh(): void {
    const most = Global.it().getGangForbesPointLimit();
    const left = Math.max(0, most - UnionTaskData.it().getForbesBuyPoint());
    this.amount.setRange(0, left, 0);
    this.view.txtInfo.text = LMgr.Targs(21891, most, left);
    this.showPrice();
  }

  private showPrice(): void {
    const { value } = this.amount;
    const score = App.P.getGangForbesPoint();
    this.view.txtLeftScore.text = score;
    this.view.txtRightScore.text = score + value;
    this.view.btnBuy.title = CMath.numToString(value * this.cost[1]);
  }

  private buy(): void {
    const { value } = this.amount;
    const [item, price] = this.cost;
    if (value <= 0) return;
    if (App.U.getTotalAmount(item) < value * price) App.U.showItemNotEnoughTip(item);
    else
      CommonTip.showItemTip(LMgr.Targs(21892, value), item, value * price, undefined, () =>
        UnionMgr.it().sendGangForberBuyPoint(value),
      );
  }
}
