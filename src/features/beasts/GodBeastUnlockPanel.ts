// Hatches a divine beast; what is missing, and the time that it takes, can be paid for.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import type { Row } from '#core/tables/Tables';
import { GodBeastMgr } from '#data/beasts/GodBeastMgr';
import { hatchPrice, hurryPrice } from '#data/beasts/hatching';
import { getEMoneyCfgID, getTotalAmount } from '#data/items/amounts';
import { getItemName } from '#data/items/names';
import type { ItemPair } from '#protocol/index';
import { e } from '#types/events';
import { UI_GodBeastUnlockPanel } from '#ui/bindings/GodBeastRes';
import type { TextKey } from '#ui/bindings/texts';
import { CommonTip } from '#ui/common/CommonTip';
import { UIWindow } from '#ui/framework/UIWindow';
import { BeastGifts } from './BeastView';
import { counted } from './counted';

/**
 * Hatches one beast, or shortens a hatching that is under way, for a price in cash. The refresh
 * decides by the stored record: without one it prices what is missing, with one it prices the time
 * left and shows the countdown. Both cases leave their result in price, which pay reads on a tap,
 * so refresh must have run before a button is used. When the time is up, the panel hides itself
 * and announces the hatching with an event.
 */
const GIFTS = 54764;
const HATCH = 54767;
const AT_ONCE = 20108;
/** Of `desStr_0` and so on; the second one is the button's. */
const WHY = 54765;
const NEEDS = 54766;
const TO_PAY = 54768;
const LEFT = 54769;
const HURRY = 54770;
const ITEM = 20987;
const OTHER_BEAST = 20988;
const ASK_HATCH = 20989;
const ASK_AT_ONCE = 20990;
const MINUTE = 60;

/** Pages of `ViewType`. */
const enum Page {
  Short = 0,
  Ready = 1,
  Hatching = 2,
  Free = 3,
}

/**
 * Turns the table's cells into lists and hands them to hatchPrice, together with two lookups: what
 * the player owns of an item, and the level of another beast, which is 0 if he doesn't have it.
 */
const priceOf = ({ HatchCost, HatchCostCash, HatchLimit, HatchLimitCash }: Row<'GodBeast'>): number =>
  hatchPrice(
    {
      HatchCost: listCell<ItemPair>(HatchCost),
      HatchCostCash: listCell<number>(HatchCostCash),
      HatchLimit: listCell<number>(HatchLimit),
      HatchLimitCash,
    },
    getTotalAmount,
    (id) => App.P.getGodBeastData().getData(id)?.Lv ?? 0,
  );

export class GodBeastUnlockPanel extends UIWindow<UI_GodBeastUnlockPanel> {
  static {
    this.register(UI_GodBeastUnlockPanel, { title: 20983, closedBy: ['bgMask'] });
  }

  private row!: Row<'GodBeast'>;
  /**
   * What the player would pay now, for hatching or for hurrying, depending on the page. It's the
   * same number that the labels show.
   */
  private price = 0;
  private gifts!: BeastGifts;

  override onInit(row: Row<'GodBeast'>): void {
    this.row = row;
    const { view } = this;
    this.gifts = this.own(new BeastGifts(view, true));
    view.titleCell.title = `${LMgr.TC(row.Name)} · ${LMgr.TN(GIFTS)}`;
    this.captions({ btnUnlock: HATCH, btnFast: AT_ONCE });
    for (const [label, text] of [
      [view.desStr_0, WHY],
      [view.desStr_1, NEEDS],
      [view.desStr_3, TO_PAY],
      [view.desStr_4, LEFT],
      [view.desStr_5, HURRY],
    ] as const)
      label.text = LMgr.TN(text);
  }

  protected override regEvent(): void {
    const { btnUnlock, btnFast } = this.view;
    // Needs the row that onInit stores, so the events can be registered only after it.
    const id = this.row.Id;
    btnUnlock.onClick(() => this.pay(ASK_HATCH, () => GodBeastMgr.it().sendGodBeastHatch(id)), this);
    btnFast.onClick(() => this.pay(ASK_AT_ONCE, () => GodBeastMgr.it().sendGodBeastHatchFast(id)), this);
    this.listen(e.e29004, this.refresh);
    this.listenToGoods(this.refresh);
    // The clock matters only on the hatching page, where time and price change each second; on the
    // other pages the tick is ignored.
    this.listen(e.e99999, () => this.view.ViewType.selectedIndex === Page.Hatching && this.refresh());
  }

  protected override onShowDone(): void {
    super.onShowDone();
    this.refresh();
  }

  private refresh(): void {
    const { view, row } = this;
    const beast = App.P.getGodBeastData().getData(row.Id);
    this.gifts.show(row);
    if (!beast) {
      this.price = priceOf(row);
      const needs = this.tellNeeds();
      // A price above 0 means something is missing and has to be paid for. At 0 the page depends
      // on tellNeeds: Ready if there are conditions to list, Free if there are none.
      view.ViewType.selectedIndex = this.price > 0 ? Page.Short : needs ? Page.Ready : Page.Free;
    } else {
      const left = CGame.time.getLastSec(beast.Time);
      // No time left: the panel closes, tells the others and returns, so no price or bar is
      // written for a beast that is done.
      if (left === 0) {
        this.hiddenSelf();
        CGame.dispatchEvent(e.e29001);
        return;
      }
      // Worked out from the seconds left at each refresh, so the price in pay follows the
      // countdown.
      this.price = hurryPrice(left, row.HatchTimeCash);
      view.ViewType.selectedIndex = Page.Hatching;
      view.timeBar.max = MINUTE * row.HatchTime;
      view.timeBar.value = view.timeBar.max - left;
      view.timeBar.titleStr.text = CGame.time.formatSec(left);
    }
    view.txtCost.text = view.btnFast.txtCost.text = this.price;
  }

  /** Says whether it takes anything. */
  private tellNeeds(): boolean {
    const { txtUnlockDesc1, txtUnlockDesc2 } = this.view;
    const [[item = 0, needed = 0] = []] = listCell<ItemPair>(this.row.HatchCost);
    const [other = 0, level = 0] = listCell<number>(this.row.HatchLimit);
    // A beast number of 0 means that no other beast is asked for, and a number that isn't in the
    // table adds no line either.
    const before = other > 0 ? csvMgr.getDataById('GodBeast', other) : null;
    const needs: string[] = [];
    if (item)
      needs.push(LMgr.Targs(ITEM, getItemName(item, true), progress(App.U.getTotalAmount(item), needed)));
    if (before) {
      const has = App.P.getGodBeastData().getData(other)?.Lv ?? 0;
      needs.push(LMgr.Targs(OTHER_BEAST, LMgr.TC(before.Name), level, progress(has, level)));
    }
    // Fills the two labels from the list, with an empty text where an entry is lacking. If only
    // another beast is needed, its line moves up to the first label and the second is cleared.
    [txtUnlockDesc1.text = '', txtUnlockDesc2.text = ''] = needs;
    return needs.length > 0;
  }

  private pay(question: TextKey, send: () => void): void {
    const cash = getEMoneyCfgID();
    // Three ways: too little cash leads to the shop, a price above 0 asks first and sends on
    // consent, and a price of 0 sends at once. With a price of 50 and 30 in cash, the question
    // never appears.
    if (App.U.getTotalAmount(cash) < this.price) App.U.gotoShopUI();
    else if (this.price > 0) CommonTip.showItemTip(LMgr.TN(question), cash, this.price, undefined, send);
    else send();
  }
}

/**
 * Gives for example 5/5; below the need, the part before the slash is the red text from counted.
 */
const progress = (has: number, needed: number): string => `${counted(has, needed)}/${needed}`;
