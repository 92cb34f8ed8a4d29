// The emperor fills the baggage of one ruler from the imperial box: as much as it holds, and as he can still receive today.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { SURE } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { CMath } from '#core/runtime/CMath';
import { mentioned } from '#data/emperor/chronicle';
import { EmperorData } from '#data/emperor/EmperorData';
import { EmperorMgr } from '#data/emperor/EmperorMgr';
import { choose, getOneCollectWeightValue, heaviness, type Load } from '#data/items/loads';
import { getItemName } from '#data/items/names';
import { tell } from '#data/tell';
import type { ItemPair } from '#protocol/index';
import { e } from '#types/events';
import {
  type UI_EmperorResDistributionCell,
  UI_EmperorResDistributionWnd,
} from '#ui/bindings/EmperorCityRes';
import { CommonGroupSlider } from '#ui/common/controls/CommonGroupSlider';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import { UIWindow } from '#ui/framework/UIWindow';
import type { Candidate } from './candidates';
import { EmperorResCell_2 } from './cells';
import { amountIn, showBox } from './EmperorSubResPage';

const BOX = 55013;
const RECEIVER = 54995;
const RECEIVED = 54998;
const DAY_FULL = 54999;
const BOX_EMPTIED = 55001;
const NOT_THAT_MANY = 55002;
const NONE_OF_THIS = 55003;

/** Its plus also answers at the end of the slider: whoever hears of it says why there is no more. */
class EmperorResGroupSlider extends CommonGroupSlider {
  static {
    register('EmperorResGroupSlider', this);
  }

  /**
   * Does nothing until the owner sets it, so a plus at the end of the slider is silent by default.
   */
  onMore: () => void = () => {};

  protected override add(): void {
    // With max at 5, a tap at 4 goes on to the usual step, and a tap at 5 calls onMore and leaves
    // the value alone.
    if (this.value < this.max) super.add();
    else this.onMore();
  }

  protected override draw(): void {
    super.draw();
    // Has to follow super.draw, so that the button can be touched whatever the base class has set;
    // otherwise a tap at the end might never reach add.
    this.view.btnAdd.touchable = true;
  }
}

type Choose = (load: Load, amount: number) => void;

/**
 * One resource with its slider. The cell decides nothing: it reports the wished amount through
 * take, and the window answers by giving it a new load.
 */
class EmperorResDistributionCell extends UIComponent<UI_EmperorResDistributionCell> {
  private slider!: EmperorResGroupSlider;
  private load: Load | null = null;

  /**
   * The two functions arrive in the order in which the window hands them to rowsOf.
   */
  override onInit(take: Choose, explain: (load: Load) => void): void {
    this.slider = this.own(EmperorResGroupSlider.on(this.view.sliderCell));
    this.slider.isWideTitle = true;
    // Until upData has brought a load there is nothing to report on, so changes are dropped.
    this.slider.setChangeFunction(() => this.load && take(this.load, this.slider.value), this);
    this.slider.onMore = () => this.load && explain(this.load);
  }

  upData(load: Load): void {
    // Set before the slider is touched, so that a change reported during setRange would name this
    // load and not the one shown before.
    this.load = load;
    this.view.nameStr.text = getItemName(load.itemId);
    App.U.setCommonCostInfo(this.view.costCell, load.itemId);
    // The end of the slider is what can still be given, not what the box holds; explain tells the
    // difference when the player asks for more.
    this.slider.setRange(0, load.most, load.chosen);
  }
}

/**
 * The loads are the state of the window: take turns them into new ones with choose, and show
 * stores and draws them. A choice for one resource uses up room for the others, so the whole list
 * is drawn again after each change. The goods leave with send, and the next e71005 brings the new
 * state back through upData.
 */
export class EmperorResDistributionWnd extends UIWindow<UI_EmperorResDistributionWnd> {
  static {
    this.register(UI_EmperorResDistributionWnd, { title: 54904, coversMap: true });
  }

  /**
   * Player id of the one who gets the goods; it picks his entry in BoxUserMap and goes along with
   * the request.
   */
  private receiver = 0;
  private loads: Load[] = [];
  /** By the receiver, when the amounts were last shown. */
  private shownReceived = 0;
  private cells!: EmperorResCell_2[];
  private showLoads!: ShowRows<Load>;

  override onInit({ playerId, nameStr, gangCode }: Candidate): void {
    const { view } = this;
    this.receiver = playerId;
    this.captions({ btn: SURE, titleStr: BOX });
    view.getPlayerStr.text = LMgr.Targs(RECEIVER, mentioned(gangCode, nameStr));
    const { costCell_0, costCell_1, costCell_2, costCell_3 } = view;
    this.cells = [costCell_0, costCell_1, costCell_2, costCell_3].map((cell) =>
      this.own(EmperorResCell_2.on(cell)),
    );
    this.showLoads = this.rowsOf(
      view.list,
      EmperorResDistributionCell,
      null,
      (load: Load, amount: number) => this.take(load, amount),
      (load: Load) => this.explain(load),
    );
    this.upData();
  }

  protected override regEvent(): void {
    this.listen(e.e71005, this.upData);
    this.view.btn.onClick(this.send, this);
  }

  // ---- what can be given -------------------------------------------------------------------------------------------

  /** Weight that the receiver has had today. */
  private get received(): number {
    // A ruler without an entry has had nothing, and so has everyone while the city's data is
    // absent.
    return EmperorData.it().getEmperorCityData()?.BoxUserMap?.[this.receiver] ?? 0;
  }

  private get roomToday(): number {
    // Never below 0: with a daily sum of 1000 and 1200 received, the room is 0 and not -200.
    return Math.max(0, Global.it().getDayResSum() - this.received);
  }

  private get boxWeight(): number {
    const box = EmperorData.it().getEmperorCityData()?.Box ?? [];
    // Adds amount times weight: 10 pieces of weight 2 and 5 of weight 4 make 40. It counts the
    // whole box, including what is chosen at the moment.
    return box.reduce((sum, [item, amount]) => sum + amount * getOneCollectWeightValue(item), 0);
  }

  /** What was chosen stays, as far as it can still be given; once it has been received it's done. */
  private upData(): void {
    const city = EmperorData.it().getEmperorCityData();
    // Without the city's data the window stays as it was, choices included.
    if (!city) return;
    showBox(this.cells);
    const { received, roomToday } = this;
    // Taken from the old loads before show replaces them.
    const chosen = new Map(this.loads.map((load) => [load.itemId, load.chosen]));
    // A changed sum means that goods have reached him since the last drawing, so the old choices
    // are dropped rather than offered a second time. At opening there are no choices to lose.
    if (received !== this.shownReceived) chosen.clear();
    this.shownReceived = received;
    const items = Global.it().getResItemData();
    // Starts from nothing chosen and no range; the passes of choose below work out both from what
    // is owned and the room left today.
    const loads = items.map((itemId) => ({ itemId, owned: amountIn(city.Box, itemId), chosen: 0, most: 0 }));
    // The pair of zeros makes sure that choose runs at least once. With no choices the reduce
    // would return the loads untouched, and each slider would keep a range that ends at 0.
    const choices = [[0, 0] as const, ...chosen];
    this.show(choices.reduce<Load[]>((all, [item, amount]) => choose(all, item, amount, roomToday), loads));
  }

  private show(loads: Load[]): void {
    this.loads = loads;
    // Starts from what he has had, so the text already counts the choice: 300 received and loads
    // of 50 and 20 give 370.
    const given = loads.reduce((sum, load) => sum + heaviness(load), this.received);
    const share = [given, Global.it().getDayResSum()].map((weight) => CMath.numToString(weight)).join('/');
    this.view.desStr.text = LMgr.Targs(RECEIVED, share);
    this.showLoads(loads);
  }

  /**
   * Only the itemId is used, because the load in the cell is a snapshot; the current amounts are
   * in this.loads.
   */
  private take({ itemId }: Load, amount: number): void {
    this.show(choose(this.loads, itemId, amount, this.roomToday));
  }

  /** Why there is no more of it. */
  private explain({ owned, chosen }: Load): void {
    // The order of the cases matters, since an owned amount of 0 would also pass the second test.
    // In the last case the smaller limit is named: a box of weight 400 with room for 500 is
    // emptied, while one of 600 meets the limit of the day.
    if (owned === 0) tell(NONE_OF_THIS);
    else if (chosen >= owned) tell(NOT_THAT_MANY);
    else tell(this.boxWeight <= this.roomToday ? BOX_EMPTIED : DAY_FULL);
  }

  private send(): void {
    // Resources left at 0 are not sent, and with nothing chosen there is no request at all. The
    // choices stay in place until upData sees a new received sum.
    const goods = this.loads
      .filter(({ chosen }) => chosen > 0)
      .map(({ itemId, chosen }): ItemPair => [itemId, chosen]);
    if (goods.length > 0) EmperorMgr.it().C2SEmperorCityDayBox(goods, this.receiver);
  }
}
