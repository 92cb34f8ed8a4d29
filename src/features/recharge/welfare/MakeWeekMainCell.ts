// The card whose gifts the player chooses himself. A better card has room for better gifts.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { CLAIM, PRICE } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import type { Row } from '#core/tables/Tables';
import { daysUntil } from '#data/recharge/cards';
import { MakeWeekData, WeekCard } from '#data/recharge/MakeWeekData';
import { RechargeMgr } from '#data/recharge/RechargeMgr';
import { WelfareMgr } from '#data/recharge/WelfareMgr';
import { tell } from '#data/tell';
import { type ItemPair, RechType } from '#protocol/index';
import { e } from '#types/events';
import type {
  UI_MakeWeekAwardGroupCell,
  UI_MakeWeekItemCell,
  UI_MakeWeekMainCell,
} from '#ui/bindings/WelfareRes';
import { TabBar } from '#ui/common/controls/TabBar';
import { CItemIcon, IconClick } from '#ui/common/icons/CItemIcon';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import { Picks, PLACES, PLAIN, placesOf } from './Picks';

/**
 * Lets the player fill the places of a card with gifts, buy the card of the selected tier with
 * them, and then claim from it. The choice lives in a Picks object: taps on a shelf go through
 * pick, taps on the chosen row through putBack, and a change redraws the whole view with upData.
 * While a card runs, its own tier and gifts replace the local choice, and choosing or changing
 * tiers is refused. begin drops the local choice, whereas upData keeps it.
 */
const TIERS = [56102, 56103, 56104] as const;
const RULE = 10053;
const RUNS = 56106;
const CHOOSE_ALL = 56107;
const DAYS_LEFT = 50404;

/** Pages of `iconState`. */
const enum Slot {
  Open = 0,
  Picked = 1,
  Empty = 2,
  Locked = 3,
  Closed = 4,
  Chosen = 5,
}

interface SlotView {
  state: Slot;
  gift: ItemPair | null;
}

/** Five gifts of table MakeWeek, by their place. */
type Shelf = readonly (ItemPair | null)[];

const shelves = (): Shelf[] =>
  MakeWeekData.it()
    .getAllCfgData()
    .map(({ reward_0, reward_1, reward_2 }) => {
      // Missing gifts become null rather than closing the gap, so an index is still a place. Two
      // gifts a and b in reward_0, with c and d in the others, give [a, b, null, c, d].
      const [first = null, second = null, third = null] = reward_0;
      return [first, second, third, reward_1[0] ?? null, reward_2[0] ?? null];
    });

export class MakeWeekMainCell extends UIComponent<UI_MakeWeekMainCell> {
  private tier = 0;
  private picks = new Picks();
  private tabs!: TabBar;
  private chosen!: MakeWeekAwardGroupCell;
  private showShelves!: ShowRows<Shelf>;

  override onInit(): void {
    const { tabList, list, chooseAwardCell, loadBg } = this.view;
    loadBg.url = 'makeWeekBg_png';
    this.captions({ desStr: 56105 });
    const tabs = TIERS.map((title, tier) => ({
      title,
      // News belongs to the running card alone, so the tabs of other tiers stay quiet. Being a
      // function, it reads the state when asked and not when the tabs are built.
      hasNews: () => this.runningTier === tier && MakeWeekData.it().getRPState(),
    }));
    this.tabs = this.own(TabBar.on(tabList, tabs, (tier) => this.turnTo(tier)));
    this.chosen = this.own(MakeWeekAwardGroupCell.on(chooseAwardCell, (place) => this.putBack(place)));
    // Shelf cells get no tap handler here, since theirs depends on the shelf they show; drawShelf
    // sets it.
    this.showShelves = this.rowsOf(list, MakeWeekAwardGroupCell, this.drawShelf, null);
  }

  protected override regEvent(): void {
    this.view.buyBtn.onClick(this.act, this);
    this.view.ruleBtn.onClick(() => CGame.ui.showPanel('ComRuleWnd', RULE), this);
    this.listen(e.e99999, this.showButton);
  }

  /** -1 without a card. */
  private get runningTier(): number {
    // The index counts from 1 while tiers count from 0: 2 becomes tier 1, and 0 becomes -1.
    const tier = MakeWeekData.it().getCurTopUpIndex();
    return tier > 0 ? tier - 1 : -1;
  }

  /** Choices that weren't bought are dropped. */
  begin(): void {
    this.picks = new Picks(this.runningTier >= 0 ? App.P.getWeekSAward() : []);
  }

  upData(): void {
    const { runningTier } = this;
    // A running card overrules whatever tier and gifts were selected before, and its picks are
    // read anew on each call.
    if (runningTier >= 0) {
      this.tier = runningTier;
      this.picks = new Picks(App.P.getWeekSAward());
    }
    this.view.tabList.selectedIndex = this.tier;
    this.tabs.refresh();
    this.showShelves(shelves());
    // All five places are passed even for a small card, so that those beyond its tier can be drawn
    // as locked.
    this.chosen.show(Array.from({ length: PLACES }, (_, place) => this.chosenAt(place)));
    this.showButton();
  }

  private turnTo(tier: number): void {
    // The redraw below runs after a refusal too, because upData sets the tab bar back to the
    // running tier.
    if (this.runningTier >= 0 && tier !== this.runningTier) tell(RUNS);
    else this.tier = tier;
    this.upData();
  }

  // ---- choosing ------------------------------------------------------------------------------------------------------

  private chosenAt(place: number): SlotView {
    const gift = this.picks.at(place);
    // The lock is asked before the gift is shown. A gift picked for place 4 in tier 2 is hidden in
    // tier 0, which has 3 places, but it stays in the picks and is back when tier 2 is selected
    // again.
    if (place >= placesOf(this.tier)) return { state: Slot.Locked, gift: null };
    return { state: gift ? Slot.Chosen : Slot.Empty, gift };
  }

  private drawShelf(cell: MakeWeekAwardGroupCell, shelf: Shelf): void {
    // The handler is replaced on each draw, so that a tap picks from the shelf the cell shows now.
    cell.onTap = (place) => this.pick(place, shelf[place] ?? null);
    cell.show(
      shelf.map((gift, place) => {
        const isPicked = gift !== null && this.picks.has(gift[0]);
        // Tier 0 has 3 places, so shelf places 3 and 4 are closed; tier 1 closes only place 4, and
        // tier 2 none. Closed wins over Picked.
        const state = place >= placesOf(this.tier) ? Slot.Closed : isPicked ? Slot.Picked : Slot.Open;
        return { gift, state };
      }),
      shelf.slice(0, PLAIN).filter((gift) => gift !== null).length,
    );
  }

  /**
   * The place is the one on the shelf; toggle finds the place in the card itself. False means that
   * there was no room, so nothing needs redrawing.
   */
  private pick(place: number, gift: ItemPair | null): void {
    if (this.runningTier >= 0 || !gift || place >= placesOf(this.tier)) return;
    if (this.picks.toggle(place, gift)) this.upData();
  }

  /**
   * Here the place is the card's own, unlike in pick. Tapping an empty one removes nothing and so
   * causes no redraw.
   */
  private putBack(place: number): void {
    if (this.runningTier >= 0 || place >= placesOf(this.tier)) return;
    if (this.picks.remove(place)) this.upData();
  }

  // ---- buying and claiming -------------------------------------------------------------------------------------------

  private get goods(): Row<'RechargeShop'> | null {
    // Shop rows count tiers from 1, hence the + 1. As a getter it follows the selected tier.
    return RechargeMgr.it().getRechargeCfg(RechType.WeekS, this.tier + 1)[0] ?? null;
  }

  private showButton(): void {
    const { buyBtn } = this.view;
    // A tier other than the running one counts as having no card, so its button shows the price.
    const state = this.runningTier === this.tier ? MakeWeekData.it().getMakeWeekGetState() : WeekCard.None;
    buyBtn.grayed = state === WeekCard.Claimed;
    if (state === WeekCard.Claimable) buyBtn.title = LMgr.TN(CLAIM);
    else if (state === WeekCard.Claimed)
      buyBtn.title = LMgr.Targs(DAYS_LEFT, daysUntil(App.P.getWeekSTime()));
    else if (this.goods) buyBtn.title = LMgr.Targs(PRICE, this.goods.UIMoney);
  }

  private act(): void {
    // With a running card the button can only claim; the return keeps it from reaching the
    // purchase even when nothing is waiting.
    if (this.runningTier >= 0) {
      if (MakeWeekData.it().getRPState()) WelfareMgr.it().C2SWeekSAwardDay();
      return;
    }
    // Picks beyond the tier are left out, and one empty place within it gives null. Tier 1 needs
    // four gifts: three plain ones and the one for place 3.
    const chosen = this.picks.complete(this.tier);
    if (!chosen) tell(CHOOSE_ALL);
    else RechargeMgr.it().requireRechangeAc(this.goods, chosen);
  }
}

class MakeWeekAwardGroupCell extends UIComponent<UI_MakeWeekAwardGroupCell> {
  private slots: MakeWeekItemCell[] = [];
  onTap: (place: number) => void = () => {};

  override onInit(onTap: ((place: number) => void) | null): void {
    if (onTap) this.onTap = onTap;
    const { awardCell_0, awardCell_1, awardCell_2, awardCell_3, awardCell_4 } = this.view;
    const cells = [awardCell_0, awardCell_1, awardCell_2, awardCell_3, awardCell_4];
    // The inner function looks up onTap at the moment of the tap, so a handler that drawShelf sets
    // later still takes effect.
    this.slots = cells.map((cell, place) => this.own(MakeWeekItemCell.on(cell, () => this.onTap(place))));
  }

  show(slots: readonly SlotView[], plain = PLAIN): void {
    this.view.blueNum.selectedIndex = plain;
    for (const [place, cell] of this.slots.entries()) {
      const slot = slots[place];
      if (slot) cell.show(slot);
    }
  }
}

class MakeWeekItemCell extends UIComponent<UI_MakeWeekItemCell> {
  private icon!: CItemIcon;

  override onInit(onTap: () => void): void {
    this.icon = this.own(CItemIcon.on(this.view.itemCell.itemCell));
    this.icon.isShowNum = true;
    this.icon.isCBValue = IconClick.TellOnHold;
    this.icon.setCB(onTap, this);
  }

  show({ state, gift }: SlotView): void {
    const { isGrayed, itemCell } = this.view;
    itemCell.iconState.selectedIndex = state;
    isGrayed.isOn = state === Slot.Picked || state === Slot.Closed;
    this.icon.setItemGray(state === Slot.Picked || state === Slot.Closed);
    // A slot without a gift leaves the icon's earlier data alone; the page set above is what marks
    // it.
    if (gift) this.icon.setConfigData(gift[0], gift[1]);
  }
}
