// A gift of a VIP level: what's in it, what it is worth, and what it costs.
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { CMath } from '#core/runtime/CMath';
import { getItemCfg } from '#data/items/names';
import type { ItemPair } from '#protocol/index';
import type { TextKey } from '#ui/bindings/texts';
import type { UI_vipGiftCell } from '#ui/bindings/VipRes';
import { CAwardIcon } from '#ui/common/icons/CAwardIcon';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';

/**
 * Draws one gift of a VIP level and passes taps back to its maker. The VipGift given to show
 * brings the finished price text, the state of the button and a take function, so the cell itself
 * knows no rules about who may have what. show keeps the gift in a field, because the handlers are
 * set once and read it at the tap.
 */
const CONTENT = 51213;
const OF_LEVEL = 'vip.levelGift';
const OF_DAY = 'vip.dayGift';
const MOST_SHOWN = 4;

const iconOf = (item: number): string => getItemCfg(item)?.Icon ?? '';

export interface VipGift {
  isDaily: boolean;
  content: readonly ItemPair[];
  /**
   * Undefined if the table names no worth for this gift; icon and amount are then left empty.
   */
  worth: ItemPair | undefined;
  price: string;
  /** An item; nothing stands beside what is paid in money or free. */
  currency?: number;
  button: TextKey;
  /** "waiting" has a red point; of another level's gift of the day there is no button. */
  state: 'open' | 'waiting' | 'closed' | 'hidden';
  take(): unknown;
}

export class vipGiftCell extends UIComponent<UI_vipGiftCell> {
  private gift: VipGift | null = null;
  private showContent!: ShowRows<ItemPair>;

  override onInit(): void {
    this.captions({ desStr: 51504, desStr_2: 51505 });
    this.showContent = this.rowsOf(this.view.lstAwards, CAwardIcon, null, { amount: true });
  }

  protected override regEvent(): void {
    const { buyBtn, iconCheck } = this.view;
    // A closed gift is grayed, and its take is not called.
    buyBtn.onClick(() => buyBtn.grayed || this.gift?.take(), this);
    // Passes on the whole content, as the cell may show only part of it.
    iconCheck.onClick(
      () => this.gift && CGame.ui.showPanel('ComCheckAwardWnd', this.gift.content, LMgr.TN(CONTENT)),
      this,
    );
  }

  show(gift: VipGift): void {
    this.gift = gift;
    const { view } = this;
    const { isDaily, content, worth, price, currency = 0, button, state } = gift;
    view.giftType.isOn = isDaily;
    view.vipLv.text = LMgr.TN(isDaily ? OF_DAY : OF_LEVEL);
    view.buyBtn.title = LMgr.TN(button);
    view.buyBtn.visible = state !== 'hidden';
    // Only "closed" grays the button; "waiting" leaves it usable and adds the red point.
    view.buyBtn.grayed = state === 'closed';
    view.buyBtn.ShowRedDot.isOn = state === 'waiting';
    view.xianJiaValue.text = price;
    view.xianJiaIcon.url = iconOf(currency);
    view.xianJiaIcon.visible = currency > 0;
    view.shiJiaIcon.url = worth ? iconOf(worth[0]) : '';
    view.shiJiaValue.text = worth ? CMath.numToString(worth[1]) : '';
    // Of six rewards the first four appear here; the other two are seen through iconCheck.
    this.showContent(content.slice(0, MOST_SHOWN));
  }
}
