// Buys a skin, for a while or for good.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import { getEMoneyCfgID, getTotalAmount } from '#data/items/amounts';
import { itemInfo } from '#data/items/itemInfo';
import { aboutItem, getItemName } from '#data/items/names';
import { RoleInfoMgr } from '#data/player/RoleInfoMgr';
import type { ItemPair } from '#protocol/index';
import { e } from '#types/events';
import { type UI_RoleBuildJiHuoCell, UI_RoleBuildSkinWnd } from '#ui/bindings/RoleInfoRes';
import { CItemIcon } from '#ui/common/icons/CItemIcon';
import { ComAnimotionAndImgCell } from '#ui/common/icons/ComAnimotionAndImgCell';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import { UIWindow } from '#ui/framework/UIWindow';
import { payFor } from '#ui/utils/payFor';
import { kindOf, showSkin, timeOf } from './skinLooks';

/**
 * Lists the ways to pay for one skin and carries out the purchase the player picks. The window
 * keeps the skin's id, turns the matching CastleCost rows into offers and gives each offer to a
 * cell of the list. A tap in a cell comes back through its onBuy, which the window sets while
 * drawing the row, and ends in buy. Skin events then either redraw the window or close it.
 */
const GET = 'skin.get';
const ASK = 'skin.ask';

/**
 * The id is that of the CastleCost row and is what the purchase request carries. The price is a
 * count of the item, not of one fixed currency.
 */
interface Offer {
  id: number;
  item: number;
  price: number;
}

export class RoleBuildJiHuoCell extends UIComponent<UI_RoleBuildJiHuoCell> {
  static {
    register('RoleBuildJiHuoCell', this);
  }

  private icon!: CItemIcon;

  override onInit(): void {
    this.icon = this.own(CItemIcon.on(this.view.itemIcon));
    this.icon.isShowNum = true;
    this.captions({ useBtn: GET });
    this.view.useBtn.onClick(() => this.onBuy(), this);
  }

  /**
   * Replaced each time the window draws the row. The button looks it up at the moment of the tap,
   * so it buys the offer shown last in this cell.
   */
  onBuy: () => unknown = () => {};

  setData({ item, price }: Offer): void {
    this.icon.setConfigData(item, getTotalAmount(item));
    const info = itemInfo(item);
    // A price of 5 reads "name × 5", while a price of 1 shows the bare name.
    this.view.itemName.text = price > 1 ? `${getItemName(item)} × ${price}` : getItemName(item);
    this.view.itemDes.text = info ? aboutItem(info.row) : '';
  }
}

export class RoleBuildSkinWnd extends UIWindow<UI_RoleBuildSkinWnd> {
  static {
    this.register(UI_RoleBuildSkinWnd, { title: GET, closedBy: ['bgMask'] });
  }

  /**
   * Set before the first refresh, because the offers, the look and the time are all read by this
   * id.
   */
  private skin = 0;
  private look!: ComAnimotionAndImgCell;
  private showOffers!: ShowRows<Offer>;

  override onInit(skin: number): void {
    const { view } = this;
    this.skin = skin;
    this.look = this.own(ComAnimotionAndImgCell.on(view.comAnimotionAndImgCell));
    this.showOffers = this.rowsOf(view.list, RoleBuildJiHuoCell, (cell, offer: Offer) => {
      cell.setData(offer);
      cell.onBuy = () => this.buy(offer);
    });
    this.refresh();
  }

  protected override regEvent(): void {
    this.listen(e.e99999, this.showTime);
    this.listen(e.e63001, this.onSkins);
    this.listenToGoods(this.refresh);
  }

  private get offers(): Offer[] {
    // Only the first pair in Ok counts as the price. A first pair of [501, 3] gives an offer of 3
    // pieces of item 501; a row with no pair, or with an item that itemInfo doesn't know, drops
    // out of the list.
    return csvMgr.getDataArr('CastleCost', { CastleId: this.skin }).flatMap(({ Id, Ok }) => {
      const [price] = listCell<ItemPair>(Ok);
      if (!price || !itemInfo(price[0])) return [];
      return [{ id: Id, item: price[0], price: price[1] }];
    });
  }

  /** What is owned for good needs nothing more. */
  private onSkins(): void {
    // An EndTime of 0 stands for ownership without end. A skin that isn't owned gives undefined
    // here, which is not 0, so the window stays open and is redrawn.
    if (App.P.getCastleInfo()[this.skin]?.EndTime === 0) this.hiddenSelf();
    else this.refresh();
  }

  private refresh(): void {
    const { view } = this;
    const row = csvMgr.getDataById('Castle', this.skin);
    const owned = App.P.getCastleInfo()[this.skin];
    if (!row) return;
    // Kinds count from 1 and the pages from 0, so kind 1 shows page 0.
    view.buildType.selectedIndex = kindOf(row) - 1;
    // A skin owned only for a while counts as owned here too.
    view.jiHuoType.isOn = owned !== undefined;
    view.buildName.text = LMgr.TC(row.Name);
    showSkin(this.look, row, 1.2);
    this.showTime();
    this.showOffers(this.offers);
  }

  private showTime(): void {
    this.view.timeStr.text = timeOf(this.skin);
  }

  /** Jade isn't taken without a question. */
  private buy({ id, item, price }: Offer): void {
    const get = () => RoleInfoMgr.it().C2SToCastle(id);
    // The shortage comes first, so the question is put only to a player who can pay. With 2 pieces
    // against a price of 3, the access panel opens and no request is sent.
    if (getTotalAmount(item) < price) CGame.ui.showPanel('CommonAccessPanel', item, price);
    else if (item === getEMoneyCfgID()) payFor({ price: [item, price], question: LMgr.TN(ASK) }, get);
    else get();
  }
}
