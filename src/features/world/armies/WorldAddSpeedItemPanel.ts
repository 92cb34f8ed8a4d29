// Shortens the way of one of the player's marches by items. Who has none buys one, which is used at once.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { CMath } from '#core/runtime/CMath';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import { itemInfo } from '#data/items/itemInfo';
import { aboutItem } from '#data/items/names';
import { CMapData } from '#map/data/CMapData';
import { MapMgr } from '#map/messages/MapMgr';
import { Item_Type, type ItemPair, MarchType } from '#protocol/index';
import { MergeEventType } from '#types/cdef/items';
import { e } from '#types/events';
import { UI_WorldAddSpeedPanel, type UI_WorldSpeedItem } from '#ui/bindings/SceneRes';
import { TipType } from '#ui/common/CommonTip';
import { CItemIcon } from '#ui/common/icons/CItemIcon';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import { UIWindow } from '#ui/framework/UIWindow';

/**
 * Lists the items that shorten a march, under a bar with the time that is left. The panel hands
 * the march's id to each row, and the row sends the order to use an item itself. For a purchase
 * the row only leaves march and item in `CMapData` and starts the buying. Events and changes of
 * goods redraw the rows, and `updateTime` moves the bar and closes the window when there is
 * nothing left to shorten.
 */
const HINT = 23234;
const USE = 23180;
const BUY = 23181;

/** Pages of a row. */
const enum Stock {
  Held = 0,
  Buyable = 1,
  Missing = 2,
}

/** In a war between servers all items of the kind count. */
const itemsFor = (isWar: boolean): number[] =>
  isWar
    ? (csvMgr.getCsvDataArray('Item') ?? [])
        .filter(({ Type }) => Type === Item_Type.MarchSpeed)
        .map(({ Id }) => Id)
    : Global.it()
        .getWorldSpeedItemList()
        .map(([id]) => id);

class WorldSpeedItemCell extends UIComponent<UI_WorldSpeedItem> {
  static {
    register('WorldSpeedItemCell', this);
  }

  private item = 0;
  private march = '';
  private icon!: CItemIcon;

  override onInit(): void {
    const { itemIcon } = this.view;
    this.icon = this.own(CItemIcon.on(itemIcon));
    this.icon.isShowNum = true;
    this.captions({ btnUse: USE, btnBuy: BUY });
  }

  protected override regEvent(): void {
    this.view.btnUse.onClick(this.use, this);
    this.view.btnBuy.onClick(this.buy, this);
  }

  setData(item: number, march: string): void {
    this.item = item;
    this.march = march;
    const row = itemInfo(item)?.row;
    // An item that isn't in the table leaves the row's view as it was.
    if (!row) return;
    const { IsCanUse, btnBuy, txtName, txtDesc } = this.view;
    const owned = App.U.getTotalAmount(item);
    this.icon.setConfigData(item, owned);
    txtName.text = LMgr.TC(row.Name);
    txtDesc.text = aboutItem(row);
    // Only the first cost of the `MergeItem` row is used: `price[0]` is the item to pay with,
    // `price[1]` how many of it.
    const [price] = listCell<ItemPair>(csvMgr.getCsvData('MergeItem')?.[row.BuyId]?.Cost);
    // Owning comes before buying: 3 owned with a price is `Held`, 0 owned with a price `Buyable`,
    // 0 owned without one `Missing`.
    IsCanUse.selectedIndex = owned > 0 ? Stock.Held : price ? Stock.Buyable : Stock.Missing;
    btnBuy.costCom.visible = btnBuy.txtCost.visible = price !== undefined;
    // The cost parts were hidden just before, so there is nothing to fill in without a price.
    if (!price) return;
    App.U.setCommonCostInfo(btnBuy.costCom, price[0]);
    btnBuy.txtCost.text = CMath.numToString(price[1]);
  }

  private use(): void {
    // The amount is read again, since the last item may have been spent after the row was drawn.
    if (App.U.getTotalAmount(this.item) > 0) MapMgr.it().sendWorldMarchFast(this.march, this.item);
  }

  /** What is bought is used on this march once it's there. */
  private buy(): void {
    // Relies on the page that `setData` chose; off the `Buyable` page the player only gets the tip
    // that the item is lacking.
    if (this.view.IsCanUse.selectedIndex !== Stock.Buyable) {
      App.U.showItemNotEnoughTip(this.item);
      return;
    }
    // Must come before the purchase: the call below is given the item but not the march, so the
    // march has to be left where it can be found afterwards.
    Object.assign(CMapData.it(), { curActionMarchID: this.march, curAddSpeedItemCfgID: this.item });
    App.U.speedyBuyByUse(this.item, 1, MergeEventType.WORLD_ADD_SPEED, TipType.TIP_TYPE_3);
  }
}

export class WorldAddSpeedItemPanel extends UIWindow<UI_WorldAddSpeedPanel> {
  static {
    this.register(UI_WorldAddSpeedPanel, {
      name: 'WorldAddSpeedItemPanel',
      title: 20605,
      closedBy: ['bgMask'],
    });
  }

  private march = '';
  private items: readonly number[] = [];
  private showItems!: ShowRows<number>;

  override onInit(_mode: number, march: string): void {
    this.march = march;
    const { txtInfo, lstItems, CSModel } = this.view;
    txtInfo.text = LMgr.TN(HINT);
    const isWar = CMapData.it().IsInCSMap;
    CSModel.isOn = isWar;
    // The choice of items is settled on opening; later redraws go over the same ids and only
    // refresh their amounts and prices.
    this.items = itemsFor(isWar);
    this.showItems = this.rowsOf(lstItems, WorldSpeedItemCell, (cell, item) =>
      cell.setData(item, this.march),
    );
    this.syncDisplay();
    this.updateTime();
  }

  protected override regEvent(): void {
    this.listen(e.e99999, this.updateTime);
    this.listen(e.e20041, this.syncDisplay);
    this.listenToGoods(this.syncDisplay);
    this.listen(e.e23006, (kind) => {
      // The event comes with its kind, and other kinds don't concern these rows.
      if (kind === MergeEventType.WORLD_ADD_SPEED) this.syncDisplay();
    });
    this.listen(e.e20039, (id) => {
      if (id === this.march) this.hiddenSelf();
    });
  }

  private syncDisplay(): void {
    this.showItems(this.items);
    this.updateTime();
  }

  /** Closes itself once the army has arrived. */
  private updateTime(): void {
    const march = CMapData.it().getSelfMarchByID(this.march);
    // Without the march the bar stays as it is; closing is then left to the event that carries the
    // march's id.
    if (!march) return;
    const { timeBar } = this.view;
    // The time may run below 0 before the march is updated. Held at 0, it makes the bar end
    // exactly full: of 100 seconds with 30 left it stands at 70.
    const left = Math.max(0, march.getLastSec());
    timeBar.max = march.totalSec;
    timeBar.value = march.totalSec - left;
    timeBar.titleStr.text = CGame.time.formatSec(left);
    // A stopped march of type `Muster` closes the window too, whatever time is left.
    if (left === 0 || (march.IsStopModel && march.type === MarchType.Muster)) this.hiddenSelf();
  }
}
