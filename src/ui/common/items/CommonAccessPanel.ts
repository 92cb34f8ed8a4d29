// Where an item can be had: boxes that hold it, shops that sell it, windows that lead to it.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { BUY, GO, USE } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { CMath } from '#core/runtime/CMath';
import { listCell } from '#core/tables/listCell';
import { getEMoneyCfgID } from '#data/items/amounts';
import { itemInfo } from '#data/items/itemInfo';
import { aboutItem } from '#data/items/names';
import type { Jump } from '#data/jumps/jump';
import { NewJumpData } from '#data/jumps/NewJumpData';
import { FunOpen } from '#data/progress/FunOpen';
import { NewShopData } from '#data/shops/NewShopData';
import { FuncType, Item_Type } from '#protocol/index';
import { e } from '#types/events';
import type { EasyBuyData } from '#types/records';
import { type UI_AccessCell, UI_CommonAccessPanel } from '#ui/bindings/CommonRes';
import { CAwardIcon } from '#ui/common/icons/CAwardIcon';
import { CItemIcon } from '#ui/common/icons/CItemIcon';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import { UIWindow, type WindowArgs } from '#ui/framework/UIWindow';

/** Kinds of ways that rows show in their own manner. */
const enum Way {
  Cash = 7,
  OwnedItem = 9,
  Shop = 10,
}

/** Pages of `ButtonModel`. */
const enum Look {
  Jump = 0,
  Cash = 1,
  Use = 2,
  Shop = 3,
}

/**
 * Ways that aren't listed here take the plain jump look in setData.
 */
const LOOKS: Partial<Record<number, Look>> = {
  [Way.Cash]: Look.Cash,
  [Way.OwnedItem]: Look.Use,
  [Way.Shop]: Look.Shop,
};

const wayOf = (jump: Jump): number => jump.cfg.HandleType;

/**
 * One row of the list. setData keeps the way and picks its look, and the buttons later act on that
 * kept way: go follows jumps and cash offers, useOrBuy handles boxes and shops.
 */
export class CommonAccessCell extends UIComponent<UI_AccessCell> {
  static {
    register('CommonAccessCell', this);
  }

  private jump: Jump | null = null;
  /**
   * The item the window is about, which buyIn looks for among a shop's goods.
   */
  private wantedId = 0;
  private icon!: CAwardIcon;

  override onInit(): void {
    this.icon = this.own(CAwardIcon.on(this.view.iconItem, { tip: false }));
    this.captions({ btnJump: GO, btnEMoney: BUY });
    App.U.setCommonCostInfo(this.view.btnEMoney.costCom, getEMoneyCfgID());
  }

  protected override regEvent(): void {
    const { btnJump, btnEMoney, btnUse } = this.view;
    btnJump.onClick(this.go, this);
    btnEMoney.onClick(this.go, this);
    btnUse.onClick(this.useOrBuy, this);
  }

  setData(jump: Jump, wantedId: number): void {
    this.jump = jump;
    this.wantedId = wantedId;
    const { view } = this;
    const look = LOOKS[wayOf(jump)] ?? Look.Jump;
    view.ButtonModel.selectedIndex = look;
    // Only the jump and cash looks, 0 and 1, can carry the mark; boxes and shops never do,
    // whatever their flag says.
    view.IsRecommend.isOn = look < Look.Use && jump.cfg.FlagRec === 1;
    view.btnUse.title = LMgr.TN(look === Look.Shop ? BUY : USE);
    view.iconLoader.url = look === Look.Jump ? jump.cfg.Icon : '';
    // For an owned box the first entry of needData is the box's item id. For a shop the same entry
    // is the shop's type, so it isn't looked up as an item here.
    const box = look === Look.Use ? itemInfo(Number(jump.needData[0])) : undefined;
    view.txtTitle.text = box ? LMgr.TC(box.row.Name) : (jump.ui[1] ?? '');
    // A box shows itself; shops and cash offers show the wanted item.
    this.showIcon(look, box?.id ?? wantedId);
    // The offer sits one level down, because quickWay wraps it in an object together with its
    // type.
    const offer = jump.otherData as { otherData?: EasyBuyData } | undefined;
    if (look === Look.Cash) view.btnEMoney.txtCost.text = CMath.numToString(offer?.otherData?.eMoney ?? 0);
  }

  private showIcon(look: Look, itemId: number): void {
    const { iconItem } = this.view;
    iconItem.visible = look !== Look.Jump;
    // The icon is hidden for plain jumps, so it isn't filled for them.
    if (look !== Look.Jump) this.icon.setConfigData(itemId, 1);
  }

  private go(): void {
    if (this.jump) NewJumpData.commonJumpUI(this.jump);
  }

  private useOrBuy(): void {
    const { jump } = this;
    if (!jump) return;
    const first = Number(jump.needData[0]);
    // The first entry of needData means a shop or an item depending on the way, so the kind has to
    // be checked before it's used.
    if (wayOf(jump) === Way.Shop) this.buyIn(first);
    else this.use(first);
  }

  private buyIn(shop: number): void {
    const goods = Object.values(NewShopData.it().getShopTypeData(shop));
    // Goods are matched by the id in their first pair alone, and the first match is taken. Without
    // one nothing opens and a warning is logged.
    const found = goods.find(({ sortItem }) => Number(sortItem[0]?.[0]) === this.wantedId);
    if (found) NewJumpData.gotoShopBuyAc(found);
    else console.warn(`商店没有这个道具id${this.wantedId}`);
  }

  private use(itemId: number): void {
    const item = itemInfo(itemId);
    if (!item) return;
    // A choice box needs the window where its content is picked; other items go to the plain
    // window for use.
    const isChoice = item.type === Item_Type.Function && item.itemType === FuncType.ChoiceBox;
    if (isChoice) CGame.ui.showPanel('CommonItemSelectPanel', itemId, false);
    else CGame.ui.showPanel('CommonItemUsePanel', itemId);
  }
}

/**
 * Opening and reopening both pass through show, which stores the item, the need and the offer and
 * then refreshes. The events listened to call refresh again, so amounts and ways follow what the
 * player owns while the window is open.
 */
export class CommonAccessPanel extends UIWindow<UI_CommonAccessPanel> {
  static {
    this.register(UI_CommonAccessPanel, { title: 20574, closedBy: ['bgMask'] });
  }

  private itemId = 0;
  private needed = 0;
  /**
   * A function and not a value, since quickWay asks it again at each refresh and the offer may
   * have changed or gone by then.
   */
  private offerNow: () => EasyBuyData | null = () => null;
  private showWays!: ShowRows<Jump>;
  private icon!: CItemIcon;

  /** `offerNow`: cash buys what is still missing. */
  override onInit(itemId: number, needed?: number, offerNow?: () => EasyBuyData | null): void {
    const { itemIcon, lstAccess } = this.view;
    this.icon = this.own(CItemIcon.on(itemIcon));
    this.icon.touchEnabled = false;
    // Has to be ready before show at the end of onInit, whose refresh already fills the list.
    this.showWays = this.rowsOf(lstAccess, CommonAccessCell, this.drawWay);
    this.listen(e.e20029, this.hiddenSelf);
    this.listenToGoods(this.refresh);
    this.listen(e.e23003, this.refresh);
    this.show(itemId, needed, offerNow);
  }

  protected override onOpenedAgain(...args: WindowArgs<'CommonAccessPanel'>): void {
    this.show(...args);
  }

  /**
   * The defaults matter on reopening: a call with the item alone clears the need and the offer of
   * the time before.
   */
  private show(itemId: number, needed = 0, offerNow: () => EasyBuyData | null = () => null): void {
    this.itemId = Number(itemId);
    this.needed = needed;
    this.offerNow = offerNow;
    this.refresh();
  }

  private refresh(): void {
    const { txtName, txtDesc, txtAmount, IsNeedModel } = this.view;
    const row = itemInfo(this.itemId)?.row;
    // For an unknown item the texts and icon stay as they were, but the list is still filled anew.
    if (row) {
      this.icon.setConfigData(this.itemId, 1);
      txtName.text = LMgr.TC(row.Name);
      txtDesc.text = aboutItem(row);
      IsNeedModel.isOn = this.needed > 0;
      const owned = App.U.getTotalAmount(this.itemId);
      // What is owned stands before what is needed; a need of 0 leaves the text empty.
      txtAmount.text = this.needed > 0 ? `${CMath.numToString(owned)}/${CMath.numToString(this.needed)}` : '';
    }
    this.showWays(
      this.sorted([...this.quickWay(), ...NewJumpData.getJumpData(listCell<number>(row?.JumpUI))]),
    );
  }

  private quickWay(): Jump[] {
    const { TS_ID_70001, TS_Type_ComResLine } = NewJumpData;
    const offer = this.offerNow();
    // No offer gives an empty list, so the spread in refresh adds no row.
    return offer
      ? NewJumpData.getJumpData([TS_ID_70001], { type: TS_Type_ComResLine, otherData: offer })
      : [];
  }

  /** What the player has at hand comes first, what isn't open yet last; boxes that he hasn't are left out. */
  private sorted(ways: readonly Jump[]): Jump[] {
    // A LvId of 0 or less has no condition, so such a way counts as open.
    const isClosed = ({ cfg }: Jump): boolean => cfg.LvId > 0 && !FunOpen.it().IsFunOpen(cfg.LvId);
    const isBox = (way: Jump): boolean => wayOf(way) === Way.OwnedItem;
    const isOwned = ({ needData: [id] }: Jump): boolean => App.U.getTotalAmount(Number(id)) > 0;
    // Given owned box A, closed jump B, box C that he lacks, open shop D and owned box E, the
    // result is E, A, D, B. Only the boxes are reversed; the other groups keep their order, so
    // within its group the quick way stays ahead of those from the table.
    return [
      ...ways.filter((way) => isBox(way) && isOwned(way)).reverse(),
      ...ways.filter((way) => !isBox(way) && !isClosed(way)),
      ...ways.filter((way) => !isBox(way) && isClosed(way)),
    ];
  }

  private drawWay(cell: CommonAccessCell, way: Jump): void {
    // Reads itemId when the row is drawn, so rows follow the item last passed to show.
    cell.setData(way, this.itemId);
  }
}
