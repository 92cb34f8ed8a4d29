// Packs with what it takes to turn the oracle's cards, for money.
import { App } from '#core/hub/App';
import { PRICE } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import type { Row } from '#core/tables/Tables';
import type { Entry } from '#data/activities/entries';
import { RechargeMgr } from '#data/recharge/RechargeMgr';
import { type ItemPair, RechType } from '#protocol/index';
import { type UI_DivinationBuyCell, UI_DivinationBuyWnd } from '#ui/bindings/ActivityRes';
import { CItemIcon } from '#ui/common/icons/CItemIcon';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import { UIWindow } from '#ui/framework/UIWindow';

interface Pack {
  goods: Row<'RechargeShop'>;
  award: readonly ItemPair[];
  /** Ground, sign, box, title, words. */
  looks: readonly string[];
}

export class DivinationBuyWnd extends UIWindow<UI_DivinationBuyWnd> {
  static {
    this.register(UI_DivinationBuyWnd, { closedBy: ['btnClose'] });
  }

  override onInit({ cfg }: Entry): void {
    const packs = csvMgr.getDataArr('ActivityStarRechargeAward', { SwitchId: cfg.Id });
    for (const [i, view] of [this.view.buyCell_0, this.view.buyCell_1].entries()) {
      const pack = packs[i];
      const goods = pack && RechargeMgr.it().getRechargeCfg(RechType.Star, pack.ActivityIndex)[0];
      view.visible = goods !== undefined;
      if (!goods) continue;
      const award = listCell<ItemPair>(pack.Award);
      this.own(DivinationBuyCell.on(view)).upData({ goods, award, looks: LMgr.list(pack.OtherData) });
    }
  }
}

export class DivinationBuyCell extends UIComponent<UI_DivinationBuyCell> {
  static {
    register('DivinationBuyCell', this);
  }

  private goods: Row<'RechargeShop'> | null = null;
  private showAwards!: ShowRows<Readonly<ItemPair>>;

  override onInit(): void {
    this.showAwards = this.rowsOf(this.view.list, CItemIcon, null, { amount: true });
  }

  protected override regEvent(): void {
    this.view.btn.onClick(() => RechargeMgr.it().requireRechangeAc(this.goods), this);
  }

  upData({ goods, award, looks: [ground = '', sign = '', box = '', title = '', words = ''] }: Pack): void {
    const { loadBg, loadIcon, loadBox, loadTex, desStr, btn } = this.view;
    this.goods = goods;
    loadBg.url = ground;
    loadIcon.url = sign;
    loadBox.url = box;
    loadTex.url = title;
    desStr.text = words;
    btn.title = LMgr.Targs(PRICE, goods.UIMoney);
    this.showAwards(App.U.getSortAwardList_3(award).map(({ awardData }) => awardData));
  }
}
