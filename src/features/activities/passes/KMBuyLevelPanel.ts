// Buys levels of the king's manual, or points.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { CMath } from '#core/runtime/CMath';
import { ActivityMgr } from '#data/activities/ActivityMgr';
import { isAmong } from '#data/activities/changedTabs';
import type { Entry } from '#data/activities/entries';
import { type Pass, passOf, priceOfLevels } from '#data/activities/passLevels';
import { itemInfo } from '#data/items/itemInfo';
import { tell } from '#data/tell';
import type { ItemPair } from '#protocol/index';
import { e } from '#types/events';
import { type UI_KMBuyLevelCell, UI_KMBuyLevelPanel, type UI_KMGroupSlider } from '#ui/bindings/ActivityRes';
import type { TextKey } from '#ui/bindings/texts';
import { AmountSlider, SliderTitle } from '#ui/common/controls/CommonGroupSlider';
import { BtnCostIcon_2 } from '#ui/common/controls/priceButtons';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import { UIWindow } from '#ui/framework/UIWindow';
import { payFor } from '#ui/utils/payFor';

/**
 * Offers levels or points of a pass with a slider each, and pays for the one that is selected.
 * refresh builds the offers when the pass has moved on, choose replaces them with a new count, and
 * both end in draw, which shows the offers and the price. The getter `price` works from `selected`
 * and `offers`, so the total shown and the amount paid come from the same sum.
 */
const MOST = 52117;
const FIRST = 52111;
const MISSING = 52113;
const BANNER = 'km_banner_b_png';

/** What is bought, as the server names it. */
const [LEVELS, POINTS] = [0, 1] as const;

interface Offer {
  what: 0 | 1;
  name: TextKey;
  note: string;
  most: number;
  /** Points of a step. */
  step: number;
  /**
   * Counted in steps, as `most` is: 3 chosen at a step of 100 are 300 points.
   */
  chosen: number;
}

class KMGroupSlider extends AmountSlider<UI_KMGroupSlider> {
  static {
    register('KMGroupSlider', this);
  }

  get valueLabel() {
    return this.view.txtValue;
  }

  protected get hideTitle() {
    return this.view.ShowTitle;
  }

  /**
   * Going past the maximum is told to the player; the value then goes on to the base class
   * unchanged.
   */
  protected override choose(value: number): void {
    if (value > this.max) tell(MOST);
    super.choose(value);
  }
}

class KMBuyLevelCell extends UIComponent<UI_KMBuyLevelCell> {
  static {
    register('KMBuyLevelCell', this);
  }

  private slider!: KMGroupSlider;

  private what: 0 | 1 = LEVELS;

  override onInit(onChoose: (what: 0 | 1, count: number) => void): void {
    this.slider = this.own(KMGroupSlider.on(this.view.comGroupBar));
    this.slider.titleType = SliderTitle.Own;
    // Reads `what` at the time of the call, so it reports the offer that show set last.
    const choose = () => onChoose(this.what, this.slider.value);
    this.slider.setChangeFunction(choose, this);
    // Its number, too.
    this.view.onClick(choose, this);
  }

  show({ what, name, note, most, step, chosen }: Offer, isSelected: boolean): void {
    const { view, slider } = this;
    this.what = what;
    view.desStr.text = LMgr.TN(name);
    view.txtDesc.text = note;
    view.IsSelected.isOn = isSelected;
    slider.setRange(1, most, chosen);
    // The slider moves in steps while the label shows units: 3 steps of 100 read 300. For levels
    // the step is 1 and both agree.
    slider.valueLabel.text = chosen * step;
  }
}

export class KMBuyLevelPanel extends UIWindow<UI_KMBuyLevelPanel> {
  static {
    this.register(UI_KMBuyLevelPanel, { title: 52106, closedBy: ['bgMask'] });
  }

  private entry!: Entry;
  /**
   * Also the place in `offers`, so LEVELS and POINTS have to match the order in offersFor.
   */
  private selected: 0 | 1 = LEVELS;
  private offers: Offer[] = [];
  /** For which the offers are. */
  private standing = '';
  private buyButton!: BtnCostIcon_2;
  private showOffers!: ShowRows<Offer>;

  override onInit(entry: Entry): void {
    const { view } = this;
    this.entry = entry;
    this.captions({ desStr: 52110, txt: 51504 });
    view.adImage.url = BANNER;
    this.buyButton = this.own(BtnCostIcon_2.on(view.btnBuy));
    this.showOffers = this.rowsOf(
      view.list,
      KMBuyLevelCell,
      (cell, offer: Offer) => cell.show(offer, offer.what === this.selected),
      (what: 0 | 1, count: number) => this.choose(what, count),
    );
    this.refresh();
  }

  protected override regEvent(): void {
    this.view.btnBuy.onClick(this.buy, this);
    // The event may concern other activities; only news about this pass refreshes the panel.
    this.listen(e.e50000, (changed) => isAmong(changed, this.entry.cfg) && this.refresh());
  }

  private get pass(): Pass {
    return passOf(this.entry.cfg);
  }

  private refresh(): void {
    const { view, pass } = this;
    // Joined to one string so that a single comparison covers all three, such as "12,40,true".
    // When any of them changes the offers are rebuilt with a count of 1, while the selected offer
    // stays selected.
    const standing = [pass.level, pass.points, pass.hasDiscount].join();
    // Other progress leaves what the player has chosen.
    if (standing !== this.standing) {
      this.standing = standing;
      this.offers = offersFor(pass);
      // What was bought is there at once: a second tap would buy the next level at its full price.
      view.btnBuy.costIcon.comeUp();
    }
    // The index is added to the level: at level 12 the icons read 12 and 13.
    [view.iconCurrent, view.iconNext].forEach(({ Type, txtNormal, txtSpecial }, i) => {
      Type.isOn = pass.isBought;
      txtNormal.text = txtSpecial.text = pass.level + i;
    });
    this.draw();
  }

  private choose(what: 0 | 1, count: number): void {
    this.selected = what;
    // Only the offer in hand keeps its count; the other falls back to 1. The offers are copied,
    // not changed in place.
    this.offers = this.offers.map((offer, i) => ({ ...offer, chosen: i === what ? count : 1 }));
    this.draw();
  }

  private draw(): void {
    const { view } = this;
    const [full, [item, price]] = this.price;
    this.showOffers(this.offers);
    // On only when the price is below the full one, which for points never happens, as both are
    // the same there.
    view.hideZheKou.isOn = price < full;
    view.txtTotal.text = CMath.numToString(full);
    App.U.setCommonCostInfo(view.costCell, item);
    const currency = itemInfo(item);
    if (currency) this.buyButton.setNoDisCountBtn(CMath.numToString(price), currency.row);
  }

  /**
   * The full price and what is really paid, with the item to pay in. Levels get their discount
   * from priceOfLevels. Points cost a fixed amount per step: 3 steps at 20 make 60 for both.
   */
  private get price(): readonly [full: number, price: ItemPair] {
    const count = this.offers[this.selected]?.chosen ?? 0;
    const limits = Global.it();
    if (this.selected === LEVELS) {
      const [full, price] = priceOfLevels(count, this.pass.hasDiscount);
      return [full, [limits.getForbesLCost()[0]?.[0] ?? 0, price]];
    }
    const [item, each] = limits.getForbeFCost()[0] ?? [0, 0];
    return [count * each, [item, count * each]];
  }

  private buy(): void {
    const offer = this.offers[this.selected];
    if (!offer) return;
    // The request wants units, not steps: 3 steps of 100 points are sent as 300, 3 levels as 3.
    // The price above is worked out from the steps.
    const count = offer.chosen * offer.step;
    payFor({ price: this.price[1] }, () =>
      ActivityMgr.it().C2SForbesBuy(this.selected, this.entry.cfg.Id, count),
    );
  }
}

/**
 * Both offers start at one step. Their order in the array matters, since `selected` and choose use
 * `what` as the place.
 */
function offersFor({ hasDiscount, needed, points }: Pass): Offer[] {
  const limits = Global.it();
  const most = limits.getForbesLMax();
  // In ten-thousandths: 6700 gives 6700 / 1000 = 6.7, and 100 - 6700 / 100 = 33 for the note
  // below.
  const factor = limits.getForbesLYHZK();
  // Points are sold in lots of this size, so the maximum is divided by it: 1000 points at 100 a
  // step let the slider go to 10.
  const step = limits.getForbesFPer();
  return [
    {
      what: LEVELS,
      name: 52106,
      step: 1,
      chosen: 1,
      most,
      // The same in two manners: 6.7 of 10, or 33 % less.
      note: hasDiscount ? LMgr.Targs(FIRST, factor / 1000, most, Math.round(100 - factor / 100)) : '',
    },
    {
      what: POINTS,
      name: 52112,
      step,
      chosen: 1,
      most: limits.getForbesFMax() / step,
      note: LMgr.Targs(MISSING, needed - points),
    },
  ];
}
