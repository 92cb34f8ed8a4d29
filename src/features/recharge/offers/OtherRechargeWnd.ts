// Tells what a purchase over the channel's other way of payment brings on top.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import type { List } from '#kit/index';
import type { ItemPair } from '#protocol/index';
import { GiftShopPage } from '#types/shops';
import type { UI_ComItemIcon } from '#ui/bindings/CommonRes';
import { UI_OtherRechargeWnd } from '#ui/bindings/FirstTopUpRes';
import { CItemIcon } from '#ui/common/icons/CItemIcon';
import { UIWindow } from '#ui/framework/UIWindow';

/**
 * Shows two lists of rewards, the first award and the one for every time, both read from the
 * global settings, and leads on to the gift shop. onInit sends both lists through fill, which
 * sorts the rewards before it shows them. The button opens the shop on its PAGE_EMONEY page and
 * then hides this window; bgMask and btnClose close it through the options given at registration.
 */
export class OtherRechargeWnd extends UIWindow<UI_OtherRechargeWnd> {
  static {
    this.register(UI_OtherRechargeWnd, { closedBy: ['bgMask', 'btnClose'] });
  }

  override onInit(): void {
    const { loadBg, list, list_2 } = this.view;
    loadBg.url = 'otherRechange_1_png';
    this.captions({ btn: 51517, titleStr: 51516, desStr: 51514, desStr_2: 51515 });
    this.fill(list, Global.it().getKrvGameFirstAward());
    this.fill(list_2, Global.it().getKrvGameEveryTimeAwardAward());
  }

  private fill(list: List<UI_ComItemIcon>, rewards: readonly ItemPair[]): void {
    // Each call makes a row function bound to the list it was given, so one method serves both.
    const show = this.rowsOf(list, CItemIcon, null, { amount: true });
    show(App.U.getSortAwardList(rewards) as readonly ItemPair[]);
  }

  protected override regEvent(): void {
    const { btn } = this.view;
    btn.onClick(() => {
      CGame.ui.showPanel('GiftShopWnd', GiftShopPage.PAGE_EMONEY);
      this.hiddenSelf();
    }, this);
  }
}
