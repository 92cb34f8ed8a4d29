// The windows that buy: in shops, in the alliance's shop, in an activity, and whatever has a recipe with a price.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { EXCHANGE, SOLD_OUT } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import type { Row } from '#core/tables/Tables';
import { ActivityMgr } from '#data/activities/ActivityMgr';
import { UnionMgr } from '#data/alliance/UnionMgr';
import { BagMgr } from '#data/bag/BagMgr';
import { itemInfo } from '#data/items/itemInfo';
import { discounted, discountedForMembers } from '#data/shops/discount';
import { leftOf, stockOf } from '#data/shops/goods';
import { ShopMgr } from '#data/shops/ShopMgr';
import { tell } from '#data/tell';
import type { DShopShow, ItemPair } from '#protocol/index';
import { e } from '#types/events';
import { UI_CommonBuyPanel } from '#ui/bindings/CommonRes';
import { affordable, BuyWindow, offerOf } from './BuyWindow';

const BOUGHT = 20322;
const LEFT = 21086;
const HOW_MANY_TO_EXCHANGE = 51220;

const pairs = (cell: string): readonly ItemPair[] => listCell<ItemPair>(cell);

/** An offer of a shop. */
export class CommonBuyPanel extends BuyWindow {
  static {
    this.register(UI_CommonBuyPanel);
  }

  private row: Row<'NewShop'> | null = null;
  private slot = 0;
  private isSingle = false;

  /** `most` 1 buys one piece without asking how many; `slot` is the place in the shop that opens for a while. */
  override onInit(goodsId: number | string, most = -1, slot = -1): void {
    super.onInit();
    this.row = csvMgr.getDataById('NewShop', goodsId);
    this.slot = Math.max(0, slot);
    this.isSingle = Number(most) === 1;
    if (ShopMgr.it().isShopExchangeState(this.row)) this.prepare(EXCHANGE, HOW_MANY_TO_EXCHANGE);
    else this.prepare();
    this.view.SingleModel.isOn = this.isSingle;
    this.listen(e.e16001, this.hiddenSelf);
    this.fill();
    // He may come back with more money.
    this.listenToGoods(this.limit);
  }

  private fill(): void {
    const { row } = this;
    if (!row) return;
    const offer = offerOf(pairs(row.Item), pairs(row.Cost), (cost) => discounted(cost, row.Discount));
    if (!offer) return;
    this.showOffer(offer);
    if (this.leftToBuy(row) <= 0) {
      this.hiddenSelf();
      tell(SOLD_OUT);
    } else this.limit();
  }

  private limit(): void {
    const { offer, row } = this;
    if (offer && row) this.setMost(Math.min(affordable(offer), this.leftToBuy(row)), Math.max(1, this.count));
  }

  /** What the limit still allows; of what isn't counted by days or weeks, no more than one purchase may take. */
  private leftToBuy(cfg: Row<'NewShop'>): number {
    const left = leftOf({ cfg });
    return cfg.LimitType > 0 ? left : Math.min(left, Global.it().getMaxFastBuyCount());
  }

  protected override get count(): number {
    return this.isSingle ? 1 : super.count;
  }

  protected buy(count: number): void {
    if (this.row) ShopMgr.it().sendShopBuy(this.row.Id, count, this.slot);
  }
}

/** What `CommonBuyPanel_2` is told of its activity. */
export interface ActivityPurchase {
  /** Proposed at first. */
  canBuyNum: number;
  curData: { cfg: { Id: string } };
}

/** For the game of hero cards; who opens it knows the price and how many can be paid. */
export class CommonBuyPanel_2 extends BuyWindow {
  static {
    this.register(UI_CommonBuyPanel, { name: 'CommonBuyPanel_2' });
  }

  static readonly type_1 = 1;
  private purchase: ActivityPurchase | null = null;

  override onInit(
    itemId: number,
    currency: number,
    price: number,
    most = 0,
    type = CommonBuyPanel_2.type_1,
    purchase: ActivityPurchase | null = null,
  ): void {
    super.onInit();
    this.purchase = type === CommonBuyPanel_2.type_1 ? purchase : null;
    this.prepare();
    this.showOffer({ itemId, amount: 1, currency, price });
    this.setMost(most, this.purchase?.canBuyNum ?? 1);
  }

  protected buy(count: number): void {
    const { offer, purchase } = this;
    if (!offer || !purchase) return;
    ActivityMgr.it().C2SActivityHeroLineBuy(
      purchase.curData.cfg.Id,
      [[offer.currency, this.total]],
      [[offer.itemId, count]],
    );
  }
}

/** The alliance's shop, which has only so much of everything. */
export class CustomBuyPanel extends BuyWindow {
  static {
    this.register(UI_CommonBuyPanel, { name: 'CustomBuyPanel', is: ['membersOnly'] });
  }

  private page = 0;
  private place = 0;
  /** That the player may have bought in all when this closes. */
  private last = 0;
  private row: Row<'GDShop'> | null = null;
  private known = -1;

  /** `page` 1 has the limited offers; `place` is that of the offer on it. */
  override onInit(
    page: number,
    _offerId: unknown,
    most: number,
    row: Row<'GDShop'>,
    place: number,
    show: DShopShow,
  ): void {
    super.onInit();
    this.page = page;
    this.place = place;
    this.row = row;
    this.last = this.bought(row) + most;
    this.prepare();
    const offer = offerOf(pairs(row.Item), pairs(row.Cost), (cost) =>
      discountedForMembers(cost, show.DShopOdd),
    );
    if (!offer) return;
    this.showOffer(offer);
    this.onBuySuccess();
    this.listen(e.e33003, this.onBuySuccess);
  }

  private bought({ Id }: Row<'GDShop'>): number {
    return App.F.getSelfDShopBuyTimes(Id);
  }

  /** Closes when nothing is left for the player. Until he has seen that it's bought, he can't mean to buy more. */
  onBuySuccess(): void {
    this.view.btnBuy.costCom.comeUp();
    const bought = this.row ? this.bought(this.row) : 0;
    // News of the shop leave his choice as it is; after a purchase he chooses anew.
    const count = bought === this.known ? Math.max(1, this.count) : 1;
    this.known = bought;
    const left = this.row ? this.last - bought : 0;
    const limit = Number(this.row?.Limit);
    if (limit > 0 && Number.isFinite(left))
      this.view.txtLimit.text = LMgr.Targs(LEFT, Math.max(0, left), limit);
    const most = Math.min(this.getBuyNum(), left);
    if (most <= 0) this.hiddenSelf();
    else this.setMost(most, count);
  }

  private getBuyNum(): number {
    const { offer, row } = this;
    if (!offer || !row) return 0;
    const stock = App.F.getDShopShows().find(({ DShopId }) => DShopId === row.Id)?.DNum ?? row.Num;
    return Math.min(stockOf(stock), Math.max(1, affordable(offer)), Global.it().getMaxFastBuyCount());
  }

  /** The server knows offers by their places only: other goods may stand there by now. */
  protected buy(count: number): void {
    const offers = this.page === 1 ? App.F.getDRandomShopShows() : App.F.getDShopShows();
    if (this.row && offers[this.place]?.DShopId === this.row.Id)
      UnionMgr.it().sendC2S_GDShopBuy(this.place, count, this.page);
    else this.hiddenSelf();
  }
}

/** An item whose recipe needs nothing but money. */
export class CommonMergeBuyPanel extends BuyWindow {
  static {
    this.register(UI_CommonBuyPanel, { name: 'CommonMergeBuyPanel' });
  }

  private recipe = 0;

  override onInit(itemId: number): void {
    super.onInit();
    this.prepare();
    this.recipe = itemInfo(itemId)?.row.BuyId ?? 0;
    const cost = csvMgr.getDataById('MergeItem', this.recipe)?.Cost ?? '';
    const offer = offerOf([[itemId, 1]], pairs(cost), (price) => price);
    if (!offer) return;
    this.showOffer(offer);
    const most = Math.min(affordable(offer), Global.it().getMaxFastBuyCount());
    this.slider.setRange(1, most, 1);
    this.showTotal();
    this.listen(e.e23006, this.bought);
  }

  private bought(): void {
    tell(BOUGHT);
    this.hiddenSelf();
  }

  protected buy(count: number): void {
    BagMgr.it().sendMergeItem(this.recipe, count);
  }
}
