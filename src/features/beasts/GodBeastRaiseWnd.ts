// Feeds a divine beast: plain food, free at times, or the best, once or ten times.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { HIGHEST } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { CMath } from '#core/runtime/CMath';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import type { Row } from '#core/tables/Tables';
import { GodBeastMgr } from '#data/beasts/GodBeastMgr';
import { Meal, priceOfMeals } from '#data/beasts/meals';
import { itemInfo } from '#data/items/itemInfo';
import { getItemName } from '#data/items/names';
import { tell } from '#data/tell';
import { createView } from '#kit/index';
import { type GodBeastObj, type ItemPair, MEALS_FOR_A_FEAST } from '#protocol/index';
import { MergeEventType } from '#types/cdef/items';
import { e } from '#types/events';
import { UI_ExpAddText, UI_GodBeastRaiseWnd } from '#ui/bindings/GodBeastRes';
import { UIWindow } from '#ui/framework/UIWindow';
import { BeastView, neededAt } from './BeastView';

/**
 * Feeds one of the player's beasts and plays the experience gained step by step. A tap goes to
 * feedPlain or feedBest, which either send the meal or start a purchase; a finished purchase comes
 * back as an event and feeds again without buying a second time. The answer reaches onFed, which
 * queues the gains, and playGain takes one from the queue every few ticks. While the queue holds
 * anything, the bar follows the shown copy instead of the stored beast; when it runs empty,
 * refresh takes the stored figures over again.
 */
const FREE = 54758;
const PLAIN = 54759;
const ONCE = 54760;
const TEN_TIMES = 54761;
const MEALS = 54762;
const FREE_A_DAY = 20994;
const OWNED = 20995;
const LEFT = 20996;
const UNTIL_FEAST = 20997;
const FEAST = 20998;
const NO_MORE = 20999;
const TEN = 10;
/** Ticks of 30 ms from one gain to the next. */
const PAUSE = 5;

/** Experience, and how many times the usual that is. */
type Gain = readonly [experience: number, times: number];

export class GodBeastRaiseWnd extends UIWindow<UI_GodBeastRaiseWnd> {
  static {
    this.register(UI_GodBeastRaiseWnd, { title: 20984, coversMap: true });
  }

  private beasts: readonly number[] = [];
  private selected = 0;
  /**
   * Best meals allowed by the player's Vip row, read once when the window opens. Without such a
   * row it's 0, and feedBest refuses each best meal.
   */
  private most = 0;
  private beast!: BeastView;
  /** What meals brought and the bar hasn't shown yet, and what it shows meanwhile. */
  private gains: Gain[] = [];
  /**
   * A copy of its own, replaced by refresh and changed by playGain, so playing gains never alters
   * the stored beast.
   */
  private shown = { level: 0, experience: 0 };
  private ticks = 0;

  override onInit(beastId: number): void {
    const { view } = this;
    this.frame.setExtendBackgroundVisible(true);
    this.frame.setExtendBackground('bgHeroInfo_4_png');
    // The map makes a new array, so sorting by id doesn't reorder the list that the store
    // returned.
    this.beasts = App.P.getGodBeastData()
      .getGodBeastList()
      .map(({ CId }) => CId)
      .sort((a, b) => a - b);
    // A beast that isn't in the list gives -1, which becomes the first one.
    this.selected = Math.max(0, this.beasts.indexOf(beastId));
    this.most = csvMgr.getCsvData('Vip')?.[App.P.getVip()]?.GodBeastHighEat ?? 0;
    this.beast = this.own(new BeastView(view));
    this.captions({ btnOnce: ONCE, btnTen: TEN_TIMES });
    view.btnPrevPage.visible = view.btnNextPage.visible = this.beasts.length > 1;
    this.captions({ desStr_0: MEALS, desStr_1: HIGHEST });
    view.btnFree.shownPrice = view.iconFreeItem;
  }

  protected override regEvent(): void {
    const { btnFree, btnOnce, btnTen, btnPrevPage, btnNextPage } = this.view;
    btnFree.onClick(this.feedPlain, this);
    btnOnce.onClick(() => this.feedBest(Meal.Once), this);
    btnTen.onClick(() => this.feedBest(Meal.Ten), this);
    btnPrevPage.onClick(() => this.turn(-1), this);
    btnNextPage.onClick(() => this.turn(1), this);
    this.listen(e.e29004, this.onFed);
    this.listen(e.e97777, this.playGain);
    // A purchase for best food has ended. The kind tells which meal it was meant for, and true
    // keeps feedBest from starting another purchase if the food still falls short.
    this.listen(e.e29006, (kind) =>
      this.feedBest(kind === MergeEventType.BUY_GODBEAST_EXP_TEN ? Meal.Ten : Meal.Once, true),
    );
    for (const changed of [e.e23001, e.e23002] as const) this.listen(changed, this.refresh);
  }

  protected override onShowDone(): void {
    super.onShowDone();
    this.refresh();
  }

  private get beastId(): number {
    return this.beasts[this.selected] ?? 0;
  }

  private get current(): GodBeastObj | null {
    return App.P.getGodBeastData().getData(this.beastId);
  }

  private get row(): Row<'GodBeast'> | null {
    return csvMgr.getDataById('GodBeast', this.beastId);
  }

  private turn(step: number): void {
    // Wraps at both ends: with 3 beasts, a step of -1 from 0 gives (0 - 1 + 3) % 3 = 2.
    this.selected = (this.selected + step + this.beasts.length) % this.beasts.length;
    // Waiting gains belong to the beast that was left and would otherwise be added to the bar of
    // the next one.
    this.gains = [];
    this.refresh();
  }

  private refresh(): void {
    const { view, current, row } = this;
    if (!current || !row) return;
    // A need of 0 for the next level stands for the highest level; it switches the page and
    // disables all three feeding buttons.
    const isFull = neededAt(row, current.Lv) === 0;
    const food = row.HighEatCost;
    const [[plain = 0, plainPrice = 0] = []] = listCell<ItemPair>(row.LowEatCost10);
    this.beast.present(row, current, true);
    // The stored level and experience are taken over only when no gain waits. Otherwise the bar
    // would jump to the end before playGain has shown the steps.
    if (this.gains.length === 0) this.shown = { level: current.Lv, experience: current.Exp };
    else this.showGrowth();
    view.Model.selectedIndex = isFull ? 1 : 0;
    // A FreeNum of 0 or less means that the next plain meal is free. The button's title, its red
    // flag and the check in feedPlain all follow this same rule.
    view.NormalModel.selectedIndex = current.FreeNum > 0 ? 1 : 0;
    view.btnFree.title = LMgr.TN(current.FreeNum > 0 ? PLAIN : FREE);
    App.U.setCommonCostInfo(view.iconFreeItem, plain);
    const gold = CMath.numToString(App.U.getTotalAmount(plain));
    view.txtNormalCount.text = `${gold}/${CMath.numToString(plainPrice)}`;
    App.U.setGObjectRedFlag(view.btnFree, current.FreeNum <= 0);
    for (const button of [view.btnFree, view.btnOnce, view.btnTen]) button.enabled = !isFull;
    view.txtFreeDesc.text = LMgr.Targs(FREE_A_DAY, Global.it().getGodBeastRaiseFreeTimes());
    // Kept at 0 when more best meals were eaten than the limit read at opening allows.
    view.txtLastTime.text = LMgr.Targs(LEFT, Math.max(0, this.most - current.HighNum));
    view.txtTipDesc.text = LMgr.Targs(UNTIL_FEAST, MEALS_FOR_A_FEAST - current.CritNum);
    view.txtItemCount.text = LMgr.Targs(OWNED, getItemName(food), App.U.getTotalAmount(food));
    for (const [button, meal] of [
      [view.btnOnce, Meal.Once],
      [view.btnTen, Meal.Ten],
    ] as const) {
      button.iconItem.url = itemInfo(food)?.row.Icon ?? '';
      button.txtCount.text = this.priceOf(meal);
    }
  }

  private priceOf(meal: Meal.Once | Meal.Ten): number {
    const limits = Global.it();
    const [base, shareForTen] = [limits.getGodBeastRaiseBaseCount(), limits.getGodBeastRaiseTenDis()];
    // The price depends on how many best meals this beast has already had, so it's worked out anew
    // for each refresh and each tap.
    return priceOfMeals(meal, this.current?.HighNum ?? 0, { base, shareForTen });
  }

  // ---- meals ---------------------------------------------------------------------------------------------------------

  private feedPlain(): void {
    const { current, row } = this;
    const [[item = 0, amount = 0] = []] = listCell<ItemPair>(row?.LowEatCost10);
    if (!current) return;
    // A free meal is sent without looking at the goods; otherwise the full amount must be owned,
    // or the purchase opens.
    if (current.FreeNum <= 0 || App.U.getTotalAmount(item) >= amount)
      GodBeastMgr.it().sendGodBeastEat(current.CId, Meal.Plain);
    else App.U.speedyBuyByUse(item, amount, MergeEventType.BUY_AND_USE);
  }

  /** What has just been bought for it isn't bought again. */
  private feedBest(meal: Meal.Once | Meal.Ten, justBought = false): void {
    const { current, row } = this;
    if (!current || !row) return;
    const isTen = meal === Meal.Ten;
    const [food, price] = [row.HighEatCost, this.priceOf(meal)];
    // The limit is tested before the goods, so nobody is led to buy food for a meal that would be
    // refused. With a limit of 12 and 5 eaten, ten more make 15 and are refused, while one more
    // makes 6 and goes on.
    if (current.HighNum + (isTen ? TEN : 1) > this.most) tell(NO_MORE);
    else if (App.U.getTotalAmount(food) >= price) GodBeastMgr.it().sendGodBeastEat(current.CId, meal);
    else if (justBought) App.U.showItemNotEnoughTip(food);
    else {
      const { BUY_GODBEAST_EXP_ONCE: once, BUY_GODBEAST_EXP_TEN: ten } = BUYS;
      App.U.speedyBuyByUse(food, price, isTen ? ten : once);
    }
  }

  private onFed(beast: GodBeastObj | null, gains: readonly Gain[]): void {
    // An answer for another beast is dropped, since its gains don't belong on this bar. An answer
    // without a beast is taken as meant for the current one.
    if (beast && beast.CId !== this.beastId) return;
    this.gains.push(...gains);
    this.refresh();
  }

  // ---- growth --------------------------------------------------------------------------------------------------------

  /** Gains rise over the bar, one after the other, and fill it. */
  private playGain(): void {
    // Ticks are counted only while a gain waits, because the first test ends the line early. With
    // a PAUSE of 5, the gains are played on ticks 5, 10, 15 and so on.
    if (this.gains.length === 0 || ++this.ticks % PAUSE !== 0) return;
    const { row } = this;
    const [experience = 0, times = 1] = this.gains.shift() ?? [];
    if (!row) return;
    this.float(`+${times > 1 ? LMgr.Targs(FEAST, experience, times) : experience}`);
    const { shown } = this;
    shown.experience += experience;
    // One gain can pass several levels. If level 3 needs 100 and level 4 needs 150, then 80 shown
    // plus 200 gained is 280: 180 remain at level 4 and 30 at level 5. A need of 0 ends the loop
    // at the highest level, where subtracting nothing would go on forever.
    for (let needed = neededAt(row, shown.level); needed > 0 && shown.experience >= needed; ) {
      shown.experience -= needed;
      needed = neededAt(row, ++shown.level);
    }
    // After the last gain a full refresh replaces the figures summed up here with the stored ones.
    if (this.gains.length > 0) this.showGrowth();
    else this.refresh();
  }

  private showGrowth(): void {
    const { row, shown } = this;
    if (row) this.beast.showExperience(row, shown.level, shown.experience);
  }

  private float(text: string): void {
    const label = createView(UI_ExpAddText);
    if (!label) return;
    label.txtValue.text = text;
    // Half the width to the left centres the text on the origin of comSpace; the label is disposed
    // of when its movie ends.
    label.setXY(-label.width / 2, 0);
    this.view.comSpace.addChild(label);
    label.showMovie.play(() => label.dispose(), this);
  }
}

/**
 * Stands below the class that uses it, which works because feedBest reads it only when called,
 * after the module has been loaded.
 */
const BUYS = {
  BUY_GODBEAST_EXP_ONCE: MergeEventType.BUY_GODBEAST_EXP_ONCE,
  BUY_GODBEAST_EXP_TEN: MergeEventType.BUY_GODBEAST_EXP_TEN,
} as const;
