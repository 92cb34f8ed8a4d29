// What blesses the city: how long it still lasts, and the items that bring it.
import { platform } from '#core/channel/platform';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { NOTICE } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import { BagMgr } from '#data/bag/BagMgr';
import { itemInfo } from '#data/items/itemInfo';
import { aboutItem, getItemName } from '#data/items/names';
import { tell } from '#data/tell';
import { wars } from '#map/data/wars';
import type { ItemPair } from '#protocol/index';
import { MergeEventType } from '#types/cdef/items';
import { CityBuffType } from '#types/cdef/world';
import { e } from '#types/events';
import type { UI_RoleBuffCell, UI_RoleBuffItemCell } from '#ui/bindings/RoleInfoRes';
import { CommonTip, TipType } from '#ui/common/CommonTip';
import { CItemIcon } from '#ui/common/icons/CItemIcon';
import { askForBuff } from '#ui/common/items/askForBuff';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';

/**
 * Draws one row for each city buff, with its state and remaining time, and in an opened row the
 * items that start it. The owner passes the buff and whether it is open to setBuffCfgID; a tap
 * only reports the wish to turn through onTurned, and the owner draws the row again. An open row
 * hands pairs of buff and item to the item cells, which use or buy the item. Both kinds of cell
 * work out running and resting time from the same two helpers.
 */
const USE = 23316;
const BUY = 23315;
const RESTING = 20721;
const BUY_ANYWAY = 20722;
const NOT_IN_WAR = 21773;
const BUY_AGAIN = 51803;
const BUY_NEW = 51804;
/** By page of `RunModel`. */
const STATES = [23317, 23319, 23318] as const;
/** Heights of a row, and of an item in it. */
const [CLOSED, ITEM] = [140, 118] as const;
const [DOWN, UP] = [1, 3] as const;

/**
 * The values are both the pages of RunModel and the places in STATES, so all three have to keep
 * one order.
 */
const enum Run {
  Idle = 0,
  Running = 1,
  Resting = 2,
}

const titleOf = (buff: number): string => LMgr.TC(csvMgr.getDataById('CityBuff', buff)?.Title ?? '');
/**
 * Seconds until the buff ends; anything above 0 counts as running.
 */
const leftOf = (buff: number): number => CGame.time.getLastSec(App.P.getCityBuffEndTimeByType(buff));
/**
 * Seconds until the buff may be started again; anything above 0 counts as resting.
 */
const restOf = (buff: number): number => CGame.time.getLastSec(App.P.getCityBuffCDTimeByType(buff));

const ask = (text: string, onOk: () => void): unknown =>
  CommonTip.showTip({ text, title: LMgr.TN(NOTICE), type: TipType.TIP_TYPE_2, onOk });

/** A truce means nothing in a war between servers. */
function isRefused(buff: number): boolean {
  // Only this one buff is ever refused, and only on that map. The player is told here, so callers
  // just stop when they get true.
  if (buff !== CityBuffType.TYPE_1 || !wars.IsInCrossServiceSucffleMap) return false;
  tell(NOT_IN_WAR);
  return true;
}

export class RoleInfoBuffItemCell extends UIComponent<UI_RoleBuffItemCell> {
  static {
    register('RoleInfoBuffItemCell', this);
  }

  private buff = 0;
  private itemId = 0;
  private icon!: CItemIcon;

  override onInit(): void {
    this.icon = this.own(CItemIcon.on(this.view.itemIcon));
    this.icon.isShowNum = true;
    this.captions({ btnUse: USE, btnBuy: BUY });
  }

  protected override regEvent(): void {
    this.view.btnUse.onClick(this.use, this);
    this.view.btnBuy.onClick(this.buy, this);
    for (const event of [e.e23001, e.e23002, e.e23003] as const) this.listen(event, this.draw);
  }

  /**
   * Takes the pair that RoleInfoBuffCell builds, because the item alone doesn't say whose rest
   * time and title apply.
   */
  setData([buff, itemId]: readonly [buff: number, itemId: number]): void {
    this.buff = buff;
    this.itemId = itemId;
    this.draw();
  }

  private get price(): ItemPair | undefined {
    // The item's BuyId names a MergeItem recipe, and the first pair of its Cost is the price. A
    // Cost starting with [1, 200] means 200 of item 1. Undefined means there is no price to show,
    // and buy then does nothing.
    const recipe = csvMgr.getCsvData('MergeItem')?.[itemInfo(this.itemId)?.row.BuyId ?? 0];
    return listCell<ItemPair>(recipe?.Cost)[0];
  }

  private draw(): void {
    const { view, itemId, price } = this;
    const item = itemInfo(itemId);
    if (!item) return;
    const owned = App.B.getItemNum(itemId);
    this.icon.setConfigData(itemId, owned);
    view.txtTitle.text = getItemName(itemId);
    view.txtDesc.text = aboutItem(item.row);
    // On only when the player has none of the item and it has a price. An item that is neither
    // owned nor sold keeps the other page, where use answers with the tip that there isn't enough.
    view.UseModel.isOn = owned === 0 && price !== undefined;
    if (!price) return;
    App.U.setCommonCostInfo(view.btnBuy.costIcon, price[0]);
    view.btnBuy.txtCost.text = price[1];
  }

  private use(): void {
    const { buff, itemId } = this;
    // The request needs the id of the stack in the bag, not the item's id, so the stack is looked
    // up at the moment of the tap.
    const [item, stack] = [itemInfo(itemId), App.B.getBagItemDataByItemID(itemId)];
    if (!item || !stack) App.U.showItemNotEnoughTip(itemId);
    else if (restOf(buff) > 0) tell(RESTING);
    else if (!isRefused(buff)) askForBuff(item, () => BagMgr.it().sendUseItem(stack.id, 1));
  }

  private buy(): void {
    const { buff, itemId, price } = this;
    // Takes away the chat platform's own button first, so that it doesn't lie over the questions
    // that follow.
    void platform.removeShouQuanBtnAc(2);
    if (!price || isRefused(buff)) return;
    // While the buff rests the item can be bought but not started, so the player is asked first
    // and the purchase goes out with NONE instead of BUY_AND_USE.
    if (restOf(buff) > 0) {
      const recipe = itemInfo(itemId)?.row.BuyId ?? 0;
      ask(LMgr.TN(BUY_ANYWAY), () => BagMgr.it().sendMergeItem(recipe, 1, MergeEventType.NONE));
      return;
    }
    const [currency, amount] = price;
    const words = [amount, getItemName(currency, true), getItemName(itemId, true)] as const;
    // Both texts take amount, currency and item in this order. Only the one for a buff that isn't
    // running also names the buff.
    const question =
      leftOf(buff) > 0 ? LMgr.Targs(BUY_AGAIN, ...words) : LMgr.Targs(BUY_NEW, ...words, titleOf(buff));
    // Shared state in the bag data, set to this item before the purchase begins.
    App.B.speedBuyItem = itemId;
    App.U.speedyBuyByUse(itemId, 1, MergeEventType.BUY_AND_USE, TipType.TIP_TYPE_2, question);
  }
}

export class RoleInfoBuffCell extends UIComponent<UI_RoleBuffCell> {
  static {
    register('RoleInfoBuffCell', this);
  }

  private buff = 0;
  /**
   * A copy of what the owner decided. The cell never turns it by itself, which lets the owner
   * close one row when another opens.
   */
  private isOpen = false;
  private showItems!: ShowRows<readonly [number, number]>;
  /** Tells the list that the row has another height. */
  onTurned: (buff: number, isOpen: boolean) => void = () => {};

  override onInit(): void {
    this.showItems = this.rowsOf(this.view.lstSub, RoleInfoBuffItemCell);
  }

  protected override regEvent(): void {
    // The whole background turns the row, not just the arrow button. The handler reads the fields
    // when tapped, so it follows the buff drawn last.
    for (const part of [this.view.bg, this.view.btnOpen])
      part.onClick(() => this.onTurned(this.buff, !this.isOpen), this);
    this.listen(e.e99999, this.showTime);
  }

  setBuffCfgID(buff: number, isOpen: boolean): void {
    this.buff = buff;
    this.isOpen = isOpen;
    this.draw();
  }

  private get items(): readonly number[] {
    return listCell<number>(csvMgr.getDataById('CityBuff', this.buff)?.Items);
  }

  private draw(): void {
    const { view, buff, isOpen, items } = this;
    const row = csvMgr.getDataById('CityBuff', buff);
    if (!row) return;
    view.iconImg.url = row.Icon;
    view.txtTitle.text = LMgr.TC(row.Title);
    view.txtDesc.text = LMgr.TC(row.Desc);
    view.OpenModel.isOn = isOpen;
    view.btnOpen.Arrow.selectedIndex = isOpen ? UP : DOWN;
    // A closed row passes on an empty list, so no item cells are filled for it.
    const shown = isOpen ? items : [];
    // Three items make the list 3 × 118 = 354 high and the row 140 + 354 + 10 = 504. A closed row
    // is 140 high, and its list keeps a height of 1 rather than 0.
    view.lstSub.height = Math.max(1, shown.length * ITEM);
    view.setSize(view.width, CLOSED + shown.length * ITEM + (isOpen ? 10 : 0));
    this.showItems(shown.map((item) => [buff, item] as const));
    this.showTime();
  }

  /** The whole time of what runs. */
  private get seconds(): number {
    // The length of this buff comes from the player's data instead of the table.
    if (this.buff === CityBuffType.TYPE_1) return App.P.getWorldCoverTotalSec();
    const times = listCell<number>(csvMgr.getDataById('CityBuff', this.buff)?.Time);
    // Idx picks one of the lengths listed in the table; without a buff object the first is taken.
    // A place outside the list gives 0, which showTime makes up for.
    return times[App.P.getCityBuffObj(this.buff)?.Idx ?? 0] ?? 0;
  }

  private showTime(): void {
    const { view, buff } = this;
    const [left, rest] = [leftOf(buff), restOf(buff)];
    // Running goes before resting: with 30 seconds left and 500 of rest, the row shows the 30
    // seconds. The rest appears once the buff is over.
    const state = left > 0 ? Run.Running : rest > 0 ? Run.Resting : Run.Idle;
    view.RunModel.selectedIndex = state;
    view.txtInfo.text = LMgr.TN(STATES[state]);
    view.useItemIcon.url =
      state === Run.Running ? (itemInfo(App.P.getCityBuffUseItem(buff))?.row.Icon ?? '') : '';
    if (state === Run.Running) {
      // The bar's end is never below the time left. With 90 seconds left and a listed length of 60
      // the end is 90, so the bar is full and not beyond it.
      view.timeBar.max = Math.max(left, this.seconds);
      view.timeBar.value = left;
      view.timeBar.titleStr.text = CGame.time.formatSec(left);
    } else if (state === Run.Resting) view.txtCDTime.text = CGame.time.formatSec(rest);
  }
}
