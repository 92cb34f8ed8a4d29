// Gives medals to the treasury, or to the policy that is being funded.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { CMath } from '#core/runtime/CMath';
import { EmperorData } from '#data/emperor/EmperorData';
import { EmperorMgr } from '#data/emperor/EmperorMgr';
import { getTotalAmount } from '#data/items/amounts';
import { getItemName } from '#data/items/names';
import type { EmperorCityGCZL, ItemPair } from '#protocol/index';
import { e } from '#types/events';
import { UI_EmperorDonateWnd } from '#ui/bindings/EmperorCityRes';
import { UIWindow } from '#ui/framework/UIWindow';
import { inTreasury } from './medals';

export const enum Purse {
  Treasury = 0,
  Policy = 1,
}

const DONATE = 54955;
const TREASURY = 54963;
const OWN = 54954;
const TIMES = 54965;
const POLICY = 1;
const [HALL, CHEST] = ['emperorBg_0_png', 'emperorBg_1_png'];

export class EmperorDonateWnd extends UIWindow<UI_EmperorDonateWnd> {
  static {
    this.register(UI_EmperorDonateWnd);
  }

  /**
   * `unit` chooses its price by this, so `onInit` has to set it before it reads the item and the
   * amount.
   */
  private purse = Purse.Treasury;

  override onInit(purse: number = Purse.Treasury): void {
    const { view } = this;
    this.purse = purse;
    const [item, amount] = this.unit;
    const name = getItemName(item);
    this.frame.setTitle(LMgr.Targs(DONATE, name));
    view.desStr.text = LMgr.Targs(TREASURY, name);
    view.myMoneyDes.text = LMgr.Targs(OWN, name);
    view.loadIcon.url = HALL;
    view.loadBox.url = CHEST;
    for (const cost of [view.costCell, view.costCell_2]) App.U.setCommonCostInfo(cost, item);
    // Each button shows the price of its whole batch: at 50 a donation, the second one shows 10 ×
    // 50 = 500.
    for (const [button, times] of this.buttons) {
      button.title = LMgr.Targs(TIMES, times);
      button.txtCost.text = times * amount;
      App.U.setCommonCostInfo(button.costCom, item);
    }
  }

  protected override regEvent(): void {
    // News of the realm may close the window through `upData`, while a change in what the player
    // owns only redraws the two sums.
    this.listen(e.e71005, this.upData);
    this.listen(e.e11000, this.showMoney);
    for (const [button, times] of this.buttons) button.onClick(() => this.donate(times), this);
    this.view.jumpBtn.onClick(() => CGame.ui.showPanel('CommonAccessPanel', this.unit[0]), this);
  }

  /**
   * The sums are first filled in here and not in `onInit`. The same call hides the window again if
   * it was opened for a policy that takes no more money.
   */
  protected override onShowDone(): void {
    super.onShowDone();
    this.upData();
  }

  /**
   * `as const` keeps each entry a pair of button and number, so that the loops can take it apart
   * with the right types. Titles, prices and click handlers all come from this one list.
   */
  private get buttons() {
    const { oneDonationBtn, tenDonationBtn } = this.view;
    return [
      [oneDonationBtn, 1],
      [tenDonationBtn, 10],
    ] as const;
  }

  /** What one donation pays. */
  private get unit(): Readonly<ItemPair> {
    const settings = Global.it();
    const costs =
      this.purse === Purse.Treasury ? settings.getGuoKuDonationCost() : settings.getGuoCeDonationCost();
    // Without a configured cost the pair is item 0 and amount 0, so callers needn't check for a
    // missing one.
    return costs[0] ?? [0, 0];
  }

  /** The policy that still needs money. */
  private get funded(): EmperorCityGCZL | null {
    const policy = EmperorData.it().getGCZLData(POLICY);
    // The upper bound is strict: a policy with 1000 of 1000 counts as paid up and gives null, one
    // with 999 is still open.
    return policy?.State === 0 && policy.Money < policy.MaxMoney ? policy : null;
  }

  /**
   * A policy can be filled by others while the window is open; then there is nothing left to give
   * to, and it closes.
   */
  private upData(): void {
    if (this.purse === Purse.Policy && !this.funded) this.hiddenSelf();
    else this.showMoney();
  }

  private showMoney(): void {
    this.view.allMoney.text = CMath.numToString(inTreasury());
    this.view.myMoney.text = CMath.numToString(getTotalAmount(this.unit[0]));
  }

  private donate(times: number): void {
    const [item, each] = this.unit;
    const amount = times * each;
    // Read once, so that the check below and the `Id` that is sent belong to the same policy.
    const { funded } = this;
    if (this.purse === Purse.Policy && !funded) return;
    // Owning exactly the amount is enough: 500 owned pays for 10 × 50. With less, the panel for
    // that item opens and nothing is sent. A gift to the treasury goes out with the id 0.
    if (amount > getTotalAmount(item)) CGame.ui.showPanel('CommonAccessPanel', item);
    else EmperorMgr.it().C2SEmperorCityMoney(amount, this.purse === Purse.Policy && funded ? funded.Id : 0);
  }
}
