// Gifts for the first seven days with a login, taken one after the other.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import { OnlineGiftMgr } from '#data/activities/OnlineGiftMgr';
import { GrandLoginData } from '#data/recharge/GrandLoginData';
import { tell } from '#data/tell';
import type { ItemPair } from '#protocol/index';
import { e } from '#types/events';
import { type UI_ServerDayGiftCell, UI_ServerDayGiftWnd } from '#ui/bindings/OnlineGiftRes';
import { CItemIcon } from '#ui/common/icons/CItemIcon';
import { UIComponent } from '#ui/framework/UIComponent';
import { UIWindow } from '#ui/framework/UIWindow';

/**
 * Shows seven fixed cells, each tied to one day and filled from that day's row in GrandLog. No
 * cell keeps its state: stateOf asks GrandLoginData at each drawing and again at each tap, so a
 * cell only needs a refresh when e10032 comes. A tap on a ready day either sends the claim or
 * tells the player that an earlier one comes first.
 */
const RULE = 10035;
const DAY = 21259;
const EARLIER_FIRST = 21274;
const SIZE = { usual: 28, rightToLeft: 18 };

/** Pages of `Statue`. */
const enum State {
  Later = 0,
  Ready = 1,
  Claimed = 2,
}

/**
 * Claimed is tested first, so a day that is complete counts as such even if the store would also
 * call it ready.
 */
function stateOf(day: number): State {
  const store = GrandLoginData.it();
  if (store.IsComplete(day)) return State.Claimed;
  return store.IsCanGetReward(day) ? State.Ready : State.Later;
}

export class ServerDayGiftWnd extends UIWindow<UI_ServerDayGiftWnd> {
  static {
    this.register(UI_ServerDayGiftWnd, { closedBy: ['btnClose', 'bgMask'] });
  }

  private cells: ServerDayGiftCell[] = [];

  override onInit(): void {
    const { view } = this;
    view.imgBg.url = 'bgServerDay_png';
    const days = [view.gift_1, view.gift_2, view.gift_3, view.gift_4, view.gift_5, view.gift_6, view.gift_7];
    // Days count from 1 and the array from 0, so gift_1 gets day 1 and gift_7 day 7.
    this.cells = days.map((cell, i) => this.own(ServerDayGiftCell.on(cell, i + 1)));
  }

  protected override regEvent(): void {
    const { btnRule } = this.view;
    btnRule.onClick(() => CGame.ui.showPanel('ComRuleWnd', RULE), this);
    this.listen(e.e10032, () => {
      for (const cell of this.cells) cell.refresh();
    });
    this.listen(e.e31018, () => App.U.buyHeroGiftAc());
  }
}

class ServerDayGiftCell extends UIComponent<UI_ServerDayGiftCell> {
  private day = 0;
  private icon!: CItemIcon;

  override onInit(day: number): void {
    this.day = day;
    this.icon = this.own(CItemIcon.on(this.view.itemIcon));
    // Only the first item of the award is shown. The default [] stands in when the list is empty,
    // so item becomes undefined and the cell is hidden, where destructuring nothing would throw.
    const [[item, amount] = []] = listCell<ItemPair>(csvMgr.getDataById('GrandLog', day)?.Award);
    this.isVisible = item !== undefined;
    if (item === undefined || amount === undefined) return;
    this.view.txtDay.text = LMgr.Targs(DAY, day);
    this.icon.isShowNum = true;
    this.icon.fontSizeNumber = App.isRTFModel ? SIZE.rightToLeft : SIZE.usual;
    this.icon.setConfigData(item, amount);
    this.refresh();
  }

  protected override regEvent(): void {
    this.view.onClick(this.claim, this);
  }

  refresh(): void {
    const state = stateOf(this.day);
    this.view.Statue.selectedIndex = state;
    this.icon.isShowDefaultTip = state !== State.Ready;
    // The animation marks a gift that waits; the refresh after a claim finds another state and
    // stops it.
    if (state === State.Ready) this.view.t0.play(undefined, undefined, -1);
    else this.view.t0.stop();
  }

  private claim(): void {
    if (stateOf(this.day) !== State.Ready) return;
    // Several days can be ready at once, but only the one that getLastRewardDay() names is sent. A
    // tap on another ready day just brings the notice.
    if (GrandLoginData.it().getLastRewardDay() === this.day)
      OnlineGiftMgr.it().sendGrandLoginGetAward(this.day);
    else tell(EARLIER_FIRST);
  }
}
