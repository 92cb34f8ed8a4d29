// Brings the player's resources into the alliance's warehouse, or back: how much of each, and an army carries it.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { CMath } from '#core/runtime/CMath';
import { Transfer } from '#data/alliance/messages/vault';
import { UnionMgr } from '#data/alliance/UnionMgr';
import { itemInfo } from '#data/items/itemInfo';
import { choose, getOneCollectWeightValue, type Load } from '#data/items/loads';
import { getItemName } from '#data/items/names';
import { tell } from '#data/tell';
import { checks } from '#features/world/armies/marchChecks';
import { CMapData } from '#map/data/CMapData';
import type { WorldMapUnitData } from '#map/data/WorldMapUnitData';
import { worldObjects } from '#map/data/worldObjects';
import { ArrowType, MarchType, type Time } from '#protocol/index';
import type { Reply } from '#types/eventArgs';
import { e } from '#types/events';
import {
  type UI_BagResourceCell,
  type UI_BagResourceListCell,
  UI_UnionBagSaveWnd,
} from '#ui/bindings/UnionRes';
import { GreenGroupSlider, SliderTitle } from '#ui/common/controls/CommonGroupSlider';
import { CItemIcon } from '#ui/common/icons/CItemIcon';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import { UIWindow } from '#ui/framework/UIWindow';
import { isStorable } from './warehouseAmounts';

/**
 * Lets the player choose how much of each item an army carries into the warehouse or out of it,
 * and sends that army. Each answer of the server goes to takeState, which rebuilds the loads and
 * puts earlier choices back through take; the sliders end in take as well, so one place applies
 * the limit on weight. While an own army is still under way here, send only tells why it has to
 * wait.
 */
const enum Mode {
  Store = 0,
  TakeOut = 1,
}

const TITLES = { [Mode.Store]: 54221, [Mode.TakeOut]: 54222 } as const;
const SEND = { [Mode.Store]: 54213, [Mode.TakeOut]: 54214 } as const;
const RULE = 10057;
const BRINGS_ALREADY = 54227;
const FETCHES_ALREADY = 54240;
const ALL_FULL = 54229;
const DAY_FULL = 54228;
const HAS_NONE = 54230;
const NONE_THERE = 54236;

export class UnionBagSaveWnd extends UIWindow<UI_UnionBagSaveWnd> {
  static {
    this.register(UI_UnionBagSaveWnd, { coversMap: true, is: ['membersOnly'] });
  }

  private unitId = '';
  private mode = Mode.Store;
  /**
   * Empty until the first answer. Each missing limit counts as 0, so there is no room for storing
   * before then.
   */
  private state: Reply<'S2C_GangBagQur'> = {};
  private loads: Load[] = [];
  private showLoads!: ShowRows<Load>;

  override onInit(unitId: string, mode: Mode): void {
    const { view } = this;
    this.unitId = unitId;
    this.mode = mode;
    this.frame.setTitle(LMgr.TN(TITLES[mode]));
    this.captions({ desStr_3: 54223, desStr: 54224, desStr_1: 54225, desStr_2: 54226, btn: SEND[mode] });
    view.saveType.selectedIndex = mode;
    view.loadIcon.url = this.unit ? CMapData.it().getResURL(this.unit.type, this.unit.cfgID) : '';
    this.showLoads = this.rowsOf(view.list, BagResourceListCell, (cell, load) =>
      cell.show(
        load,
        (amount) => this.take(load, amount),
        () => this.tellWhy(load),
      ),
    );
    // The rows appear only with the answer, because takeState builds the loads. It draws through
    // showLoads, which therefore has to be set before.
    this.reQuireGangBagQur();
  }

  protected override regEvent(): void {
    const { btn, btnRule } = this.view;
    this.listen(e.e33034, this.takeState);
    this.listen(e.e99999, this.tick);
    // The player's own warehouse army can change what is stored and what is owned, so the state is
    // asked for again. Other players' armies and other kinds of march are passed over.
    this.listen(e.e20037, ({ type, userID }) => {
      if (type === MarchType.GangBag && userID === App.P.getUserId()) this.reQuireGangBagQur();
    });
    btn.onClick(this.send, this);
    btnRule.onClick(() => CGame.ui.showPanel('ComRuleWnd', RULE), this);
  }

  /**
   * Looked up at each use instead of being kept, so a unit that has left the world's data shows up
   * as null.
   */
  private get unit(): WorldMapUnitData | null {
    return worldObjects.getWorldUnitByID(this.unitId);
  }

  /** Also when an army of the player's has come or gone. */
  reQuireGangBagQur(): void {
    UnionMgr.it().C2SGangBagQur();
  }

  private get isStoring(): boolean {
    return this.mode === Mode.Store;
  }

  /** Weight that still fits, today and at all. */
  private get room(): number {
    const { MaxWeightDay = 0, WeightDay = 0, MaxWeight = 0, Weight = 0 } = this.state;
    // The tighter limit decides: with 500 left today and 200 left in all, 200 still fits. Taking
    // out isn't held back by weight, hence the largest safe integer.
    return this.isStoring ? Math.min(MaxWeightDay - WeightDay, MaxWeight - Weight) : Number.MAX_SAFE_INTEGER;
  }

  private takeState(state: Reply<'S2C_GangBagQur'>): void {
    if (!this.unit) {
      this.hiddenSelf();
      return;
    }
    this.state = state;
    const { BagItems = {} } = state;
    const goods = Global.it().getGangBagItemId();
    const { view } = this;
    // Cells and items are paired by position. An item beyond the fourth has no cell, and showStock
    // skips it.
    const there = [view.resourceCell_0, view.resourceCell_1, view.resourceCell_2, view.resourceCell_3];
    const here = [
      view.useResourceCell_0,
      view.useResourceCell_1,
      view.useResourceCell_2,
      view.useResourceCell_3,
    ];
    for (const [i, item] of goods.entries()) {
      showStock(there[i], item, BagItems[item] ?? 0);
      showStock(here[i], item, App.U.getTotalAmount(item));
    }
    // What the player has chosen stays, as far as it can.
    const chosen = new Map(this.loads.map((load) => [load.itemId, load.chosen]));
    // Storing leaves out what isStorable refuses, while taking out offers every configured item.
    const movable = goods.filter((item) => !this.isStoring || isStorable(item));
    // The old choices have to be read before this line replaces the loads. The zeros are only a
    // start, as take passes the list to choose and keeps what that returns.
    this.loads = movable.map((itemId) => {
      const owned = this.isStoring ? App.U.getTotalAmount(itemId) : (BagItems[itemId] ?? 0);
      return { itemId, owned, chosen: 0, most: 0 };
    });
    // take replaces this.loads in each round, but the loop goes on over the array it began with.
    // That does no harm, since take uses nothing but the itemId of the load it gets.
    for (const load of this.loads) this.take(load, chosen.get(load.itemId) ?? 0);
    this.tick();
  }

  /**
   * Every change of an amount comes through here. The load only names the item, as the row may
   * hold an older object than the one now in the list; limits and rows are then drawn from the new
   * list.
   */
  private take({ itemId }: Load, amount: number): void {
    this.loads = choose(this.loads, itemId, amount, this.room);
    const { WeightDay = 0, MaxWeightDay = 0, Weight = 0, MaxWeight = 0 } = this.state;
    // The weight of all that is chosen, not just of the item that changed: 30 pieces of weight 2
    // and 10 of weight 5 make 110.
    const added = this.loads.reduce((sum, one) => sum + one.chosen * getOneCollectWeightValue(one.itemId), 0);
    this.view.dayLimitValue.text = share(WeightDay + added, MaxWeightDay);
    this.view.allLimitValue.text = share(Weight + added, MaxWeight);
    this.showLoads(this.loads);
  }

  /**
   * Explains why no more can be added, and stays silent while the slider can still move. When
   * storing, the player's own stock is checked before the limits, so someone who has nothing left
   * isn't told that the warehouse is full.
   */
  private tellWhy({ itemId }: Load): void {
    const load = this.loads.find((one) => one.itemId === itemId);
    if (!load || load.chosen < load.most) return;
    if (!this.isStoring) tell(NONE_THERE);
    else if (load.owned === 0 || load.chosen >= load.owned) tell(HAS_NONE);
    else {
      const { MaxWeight = 0, Weight = 0 } = this.state;
      // room is the smaller of the two remainders, so the total limit is to blame if its own
      // remainder is no larger. With 200 left in all and 500 today ALL_FULL is told, with 800 and
      // 500 DAY_FULL; if both are equal it is ALL_FULL.
      tell(MaxWeight - Weight <= this.room ? ALL_FULL : DAY_FULL);
    }
  }

  // ---- the army ----------------------------------------------------------------------------------------------------

  private get ownMarch() {
    const { unit } = this;
    // Looks only at the unit's own tile and for this kind of march, so without a unit there is no
    // march either.
    return unit && CMapData.it().getSelfMarchByPos(unit.xTile, unit.yTile, MarchType.GangBag);
  }

  /** Until the last army is back. */
  private get waitsUntil(): Time {
    const { ownMarch: march } = this;
    if (!march) return 0;
    // On the way out the journey home is still to come, so its length is added: an arrival at 1000
    // with 120 seconds of travel means waiting until 1120. Otherwise endTime is already the end.
    return march.arrow === ArrowType.Go ? march.endTime + march.totalSec : march.endTime;
  }

  private tick(): void {
    // Without a march waitsUntil is 0, which leaves a negative rest and clears the text.
    const left = this.waitsUntil - CGame.time.serverTime;
    this.view.txtWait.text = left > 0 ? CGame.time.formatSec(left) : '';
  }

  private send(): void {
    const { unit, ownMarch } = this;
    if (!unit) return;
    if (ownMarch) {
      // The message follows what the army under way is doing, not the mode in which this window
      // was opened.
      tell(ownMarch.gangBagT === Transfer.Store ? BRINGS_ALREADY : FETCHES_ALREADY);
      return;
    }
    // The message carries one amount for each configured item, in that order, and 0 for an item
    // without a load. With items 1, 2 and 3 and 50 chosen of the second it is [0, 50, 0].
    const chosen = (item: number): number => this.loads.find(({ itemId }) => itemId === item)?.chosen ?? 0;
    const amounts = Global.it().getGangBagItemId().map(chosen);
    // Checked from left to right: mayFight is asked only when there is a slot and something has
    // been chosen. If one of them fails, the window stays open with its choices.
    if (!checks.hasSlot() || !amounts.some((amount) => amount > 0) || !checks.mayFight()) return;
    const transfer = this.isStoring ? Transfer.Store : Transfer.TakeOut;
    UnionMgr.it().C2SWMGangBag(unit.xTile, unit.yTile, transfer, amounts);
    this.hiddenSelf();
  }
}

const share = (amount: number, most: number): string =>
  `${CMath.numToString(amount)}/${CMath.numToString(most)}`;

function showStock(cell: UI_BagResourceCell | undefined, item: number, amount: number): void {
  if (!cell) return;
  cell.loadIcon.url = itemInfo(item)?.row.Icon ?? '';
  cell.numStr.text = CMath.numToString(amount);
}

class BagResourceListCell extends UIComponent<UI_BagResourceListCell> {
  private icon!: CItemIcon;
  private slider!: GreenGroupSlider;
  private onTake = (_amount: number): void => {};
  private onFull = (): void => {};

  override onInit(): void {
    const { itemCell, comGroupBar } = this.view;
    this.icon = this.own(CItemIcon.on(itemCell));
    this.slider = this.own(GreenGroupSlider.on(comGroupBar));
    this.slider.titleType = SliderTitle.Value;
    // The slider reports through the field, so show can exchange the handler without setting up
    // the slider again.
    this.slider.setChangeFunction(() => this.onTake(this.slider.value), this);
    comGroupBar.btnAdd.onClick(() => this.onFull(), this);
  }

  show({ itemId, most, chosen }: Load, onTake: (amount: number) => void, onFull: () => void): void {
    // Both handlers belong to the load of this row, so they have to change together with what the
    // cell shows.
    this.onTake = onTake;
    this.onFull = onFull;
    this.icon.setConfigData(itemId, 1);
    this.view.itemName.text = getItemName(itemId);
    this.slider.setRange(0, most, chosen);
    // Also a full one says why.
    this.view.comGroupBar.btnAdd.touchable = true;
  }
}
