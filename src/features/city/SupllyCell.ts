// A row of the supply house: what it gives from time to time, or a door to other gifts.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { CLAIM } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import type { Row } from '#core/tables/Tables';
import { ActivityData } from '#data/activities/ActivityData';
import { ShopMgr } from '#data/shops/ShopMgr';
import type { ItemPair } from '#protocol/index';
import { e } from '#types/events';
import { GiftShopPage } from '#types/shops';
import type { UI_SupllyCell } from '#ui/bindings/SceneRes';
import { CItemIcon } from '#ui/common/icons/CItemIcon';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';

const GO = 20129;
const SUPPLIES = 23486;
/** Pages of the button's colour. */
const RED = 0;
const BLUE = 2;

/**
 * The numbers also choose the banner picture, so changing one changes the picture of its row.
 */
export const enum SupllyType {
  TYPE_ITEM_SUPPLY = 0,
  TYPE_LIMIT_SUPPLY = 1,
  TYPE_Daily_Check = 2,
}

/**
 * The panel hands one to each row. The activity gives a daily row its title, its red dot and the
 * gift to open.
 */
export interface Supply {
  type: SupllyType;
  /** Of a daily gift. */
  activity?: Row<'ActivitySwitch'>;
}

/**
 * Draws three sorts of row with one view. Only the item supply has goods and a waiting time; the
 * others serve as doors to another window.
 */
export class SupllyCell extends UIComponent<UI_SupllyCell> {
  static {
    register('SupllyCell', this);
  }

  /**
   * A harmless default, so that an event that comes before setType finds something to draw.
   */
  private supply: Supply = { type: SupllyType.TYPE_ITEM_SUPPLY };
  private showItems!: ShowRows<ItemPair>;
  /** Server time of the next supplies, or 0. */
  private next = 0;

  override onInit(): void {
    this.showItems = this.rowsOf(this.view.lstItems, CItemIcon, this.drawItem);
  }

  protected override regEvent(): void {
    this.view.btnEnter.onClick(this.enter, this);
    this.listen(e.e16003, this.draw);
    this.listen(e.e99999, () => {
      // Counts down only while a time is set; rows without one skip the work.
      if (this.next > 0) this.showWait();
    });
  }

  setType(supply: Supply): void {
    this.supply = supply;
    this.draw();
  }

  private draw(): void {
    const { view } = this;
    const { type, activity } = this.supply;
    const isOwn = type === SupllyType.TYPE_ITEM_SUPPLY;
    // Only the item supply reads the player's supply data. For the other types the list is empty
    // and next is 0.
    const supplies = isOwn ? App.P.getSupplyData() : null;
    this.next = supplies?.Time ?? 0;
    // Types count from 0 and pictures from 1, so type 2 shows banner3_png.
    view.imgLoader.url = `banner${type + 1}_png`;
    // drawItem spreads a pair into id and amount, so entries of another length are left out.
    this.showItems((supplies?.Items ?? []).filter((pair) => pair.length === 2));
    view.btnEnter.ButtonColor.selectedIndex = isOwn ? RED : BLUE;
    view.btnEnter.ShowRedDot.isOn = activity !== undefined && waitsIn(activity);
    // The title for a row that isn't waiting; showWait may replace it with the countdown.
    view.btnEnter.title = LMgr.TN(isOwn ? CLAIM : GO);
    view.txtTitle.text = activity ? LMgr.TC(activity.UIMaxTitle) : LMgr.TN(SUPPLIES);
    view.txtAbout.text = LMgr.TN(activity ? 'supply.daily' : 'build.about.12');
    // Must come last, since it overwrites the button's title with the time while the supplies are
    // not due.
    this.showWait();
  }

  private drawItem(icon: CItemIcon, item: ItemPair): void {
    icon.isShowNum = true;
    if (item) icon.setConfigData(...item);
  }

  private showWait(): void {
    const { btnEnter } = this.view;
    const left = CGame.time.getLastSec(this.next);
    const isDue = left === 0;
    // During the wait the button takes no touch, which is why enter doesn't look at the time
    // again.
    btnEnter.touchable = isDue;
    btnEnter.grayed = !isDue;
    if (!isDue) btnEnter.title = CGame.time.formatSec(left);
    else if (this.next > 0) btnEnter.title = LMgr.TN(CLAIM);
    // Cleared after the test above, which still needs it. From then on the timed event leaves the
    // row alone until draw reads a new time.
    if (isDue) this.next = 0;
  }

  private enter(): void {
    const { type, activity } = this.supply;
    // The request is sent without changing the row; the next drawing shows the new time.
    if (type === SupllyType.TYPE_ITEM_SUPPLY) ShopMgr.it().sendSupplyGet();
    else if (type === SupllyType.TYPE_LIMIT_SUPPLY)
      CGame.ui.showPanel('GiftShopWnd', GiftShopPage.PAGE_LIMIT_TIME);
    else if (activity) openDailyGift(activity);
  }
}

function openDailyGift({ IsMain, UIMaxType, ActivityId, UIMinType }: Row<'ActivitySwitch'>): void {
  const gift = ActivityData.it().getCurTypeAcData(IsMain, UIMaxType, ActivityId, UIMinType);
  // An activity for which no current data is found opens nothing.
  if (gift) CGame.ui.showPanel('DailySignInWnd', gift);
}

function waitsIn({ IsMain, UIMaxType, ActivityId }: Row<'ActivitySwitch'>): boolean {
  // The red dot shows exactly when the recharge data reports a red state for this activity.
  return App.P.getlimitRechargeData().getDailyBuJiTypeRPData(IsMain, UIMaxType, ActivityId).redState;
}
