// The alliance's shop: members pay with what they have contributed.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { CMath } from '#core/runtime/CMath';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import type { Row } from '#core/tables/Tables';
import { getCostCfgID } from '#data/items/amounts';
import { getItemName } from '#data/items/names';
import { stockOf } from '#data/shops/goods';
import { tell } from '#data/tell';
import { type DShopShow, type ItemPair, TokenType } from '#protocol/index';
import { e } from '#types/events';
import { type UI_UnionShopCell, UI_UnionShopWnd } from '#ui/bindings/UnionRes';
import { CItemIcon } from '#ui/common/icons/CItemIcon';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import { UIWindow } from '#ui/framework/UIWindow';

const NEW_GOODS = 21088;
const SOLD_OUT = 21155;
const ENOUGH = 21087;
const LEFT_FOR_YOU = 21086;
const STOCK = 'alliance.shop.stock';
const DISCOUNT = 'alliance.shop.discount';

/**
 * The numbers are the pages of the view's `PageIndex`, which is read back as this enum.
 */
const enum Page {
  Always = 0,
  /** Its goods change, and some are limited for each member. */
  Changing = 1,
}

/**
 * Keeps no page of its own: the view's `PageIndex` is the single source, and changing it draws the
 * goods anew. Offers come from `App.F`, their prices and limits from the GDShop table, and each
 * cell does its own purchase checks.
 */
export class UnionShopWnd extends UIWindow<UI_UnionShopWnd> {
  static {
    this.register(UI_UnionShopWnd, { title: 30050, is: ['closedInWar', 'membersOnly'] });
  }

  private showGoods!: ShowRows<DShopShow>;

  override onInit(page = Page.Always): void {
    const { view } = this;
    this.captions({ btnPage1: 23027, btnPage2: 23028, hitLabel: 30049, txtNone: 'alliance.shop.empty' });
    App.U.setCommonCostInfo(view.costIcon, getCostCfgID(TokenType.GangContr));
    // Set before the first `refresh`, since the `page` getter reads it to choose the list and the
    // timer.
    view.PageIndex.selectedIndex = Number(page);
    this.showGoods = this.rowsOf(view.itemList, UnionShopCell, (cell, offer, place) =>
      cell.setData(place, offer, this.page === Page.Changing),
    );
    this.refresh();
  }

  /**
   * Events cost as much as they need: new goods or another page redraw the lot, a change of
   * balance only the number, and the tick only the countdown.
   */
  protected override regEvent(): void {
    this.listen(e.e33003, this.refresh);
    this.listen(e.e11000, this.showBalance);
    this.listen(e.e99999, this.tick);
    this.view.PageIndex.onChange(this.refresh, this);
  }

  private get page(): Page {
    return this.view.PageIndex.selectedIndex;
  }

  private refresh(): void {
    const isAlways = this.page === Page.Always;
    const offers = isAlways ? App.F.getDShopShows() : App.F.getDRandomShopShows();
    // Counts the offers that have a row in the table, only to decide on the empty notice. The
    // cells get the full list, so `place` stays the index among all offers: if the second of three
    // has no row, its cell hides itself and the third still passes place 2 when buying.
    const known = offers.filter(({ DShopId }) => csvMgr.getDataById('GDShop', DShopId));
    this.view.IsNone.isOn = known.length === 0;
    this.showGoods(offers);
    this.showBalance();
    this.tick();
  }

  private showBalance(): void {
    this.view.numLabel.text = CMath.numToString(App.P.getGangContr());
  }

  private tick(): void {
    const { time } = CGame;
    const next = this.page === Page.Always ? App.F.getNextShopTime() : App.F.getNextDShopTime();
    // A time of 0 or less means that no change is known; the countdown then shows zero seconds.
    const left = next > 0 ? time.getLastSec(next) : 0;
    this.view.txtNextRefreshTime.text = LMgr.Targs(NEW_GOODS, time.formatSec(left));
  }
}

/**
 * First pair of a table cell that holds a list; an empty one gives item 0 and amount 0, so callers
 * can take it apart without a test.
 */
const first = (cell: string): Readonly<ItemPair> => listCell<ItemPair>(cell)[0] ?? [0, 0];

/**
 * One offer on sale. `setData` keeps the offer, its place and its page, and `buy` works from these
 * kept values at the click, reading limits and balance afresh.
 */
export class UnionShopCell extends UIComponent<UI_UnionShopCell> {
  private icon!: CItemIcon;
  private place = 0;
  private offer: DShopShow | null = null;
  private isLimited = false;

  override onInit(): void {
    this.icon = this.own(CItemIcon.on(this.view.itemIcon));
    this.icon.isShowNum = true;
    this.captions({ noCostBtn: 23029, txtComplete: SOLD_OUT });
  }

  protected override regEvent(): void {
    this.view.costBtn.onClick(this.buy, this);
  }

  /** `isLimited`: it stands on the page where members may have limits. */
  setData(place: number, offer: DShopShow, isLimited: boolean): void {
    const { view } = this;
    this.place = place;
    this.offer = offer;
    this.isLimited = isLimited;
    // `row` looks up through `this.offer`, so the offer must be stored first. Without a row the
    // cell hides and the rest isn't touched.
    const row = this.row;
    view.visible = row !== null;
    if (!row) return;
    const [item, amount] = first(row.Item);
    const [currency, price] = first(row.Cost);
    const { DShopOdd: percent, DNum: stock } = offer;
    // With DShopOdd 85 the text gets 8.5 and 15, the tenths that remain and the percent taken off.
    // At 100 or more the group is hidden.
    view.disGroup.visible = percent < 100;
    view.hitlabel3.text = LMgr.Targs(DISCOUNT, (percent / 10).toFixed(1), 100 - percent);
    view.ShowLimit.isOn = isLimited && row.Limit > 0;
    view.itemLimit.text = LMgr.Targs(LEFT_FOR_YOU, this.ownLeft(row), row.Limit);
    view.itemNameLabel.text = getItemName(item);
    this.icon.setConfigData(item, amount);
    view.CostType.isOn = true;
    App.U.setCommonCostInfo(view.costBtn.costIcon, currency);
    view.costBtn.title = CMath.numToString(price);
    // A negative stock means there is no count to show, while exactly 0 marks the offer as sold
    // out.
    view.ShowMaxNum.isOn = stock >= 0;
    view.numLabel.text = LMgr.Targs(STOCK, stock);
    view.SellType.isOn = stock === 0;
  }

  private get row(): Row<'GDShop'> | null {
    return this.offer && csvMgr.getDataById('GDShop', this.offer.DShopId);
  }

  private ownLeft({ Id, Limit }: Row<'GDShop'>): number {
    // With a limit of 5 and 3 bought, 2 are left; more bought than the limit gives 0 instead of a
    // negative number.
    return Math.max(0, Limit - App.F.getSelfDShopBuyTimes(Id));
  }

  private buy(): void {
    const { row, offer, place, isLimited } = this;
    if (!row || !offer) return;
    const most = isLimited && row.Limit > 0 ? this.ownLeft(row) : stockOf(offer.DNum);
    const [currency, price] = first(row.Cost);
    // The order picks the message: an empty stock comes first, so "enough" is left for a player
    // who has used up his own share. The balance is tested for a single purchase only, as the
    // number is chosen later in the panel.
    if (offer.DNum === 0) tell(SOLD_OUT);
    else if (most <= 0) tell(ENOUGH);
    else if (App.U.getTotalAmount(currency) < price) App.U.showItemNotEnoughTip(currency);
    else CGame.ui.showPanel('CustomBuyPanel', isLimited ? 1 : 0, currency, most, row, place, offer);
  }
}
