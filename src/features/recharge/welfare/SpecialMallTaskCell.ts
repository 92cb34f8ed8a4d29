// A level of the growth fund, or a sum that a player pays in a day, and what it brings.
import { App } from '#core/hub/App';
import { CLAIM } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { listCell } from '#core/tables/listCell';
import type { Row } from '#core/tables/Tables';
import type { Offer } from '#data/recharge/LimitRechargeData';
import { SpecialMallMgr } from '#data/recharge/SpecialMallMgr';
import { tell } from '#data/tell';
import { AwardStatu } from '#protocol/index';
import type { UI_RechCell } from '#ui/bindings/WelfareRes';
import { Rewards } from '#ui/common/rows/Rewards';
import { UIComponent } from '#ui/framework/UIComponent';

/**
 * Draws one goal as a row with its progress, its rewards and a button. show splits the two kinds
 * of goal, and both branches then fill the same labels, rewards and button state through write and
 * showButton. Each branch also stores its own action in onTap, so the single click handler acts
 * for the goal shown last, even when a cell is used again for another.
 */
const NOT_YET = 30136;
const PALACE = 30135;
const JADE = 30072;
const FOR_OWNERS = 30138;

/** Pages of `isGet`. */
const enum State {
  Open = 0,
  Claimed = 1,
  Later = 2,
}

/**
 * Each side declares the other's key as undefined, which lets the test of offer in show tell the
 * two apart for the type checker as well.
 */
export type Goal =
  { level: Row<'growfundAward'>; isBought: boolean; offer?: undefined } | { offer: Offer; level?: undefined };

/**
 * Turns a status from the server into a page: a running goal is Later, a claimable one Open.
 */
const PAGES = {
  [AwardStatu.Running]: State.Later,
  [AwardStatu.Claimable]: State.Open,
  [AwardStatu.Claimed]: State.Claimed,
};

export class SpecialMallTaskCell extends UIComponent<UI_RechCell> {
  private rewards!: Rewards;
  private onTap: () => void = () => {};

  override onInit(): void {
    this.rewards = this.own(Rewards.on(this.view.rewardList));
  }

  protected override regEvent(): void {
    // The wrapper reads onTap at the tap; passing the field itself would bind the empty function
    // it starts with.
    this.view.getBtn.onClick(() => this.onTap(), this);
  }

  show(goal: Goal): void {
    if (goal.offer) this.showSum(goal.offer);
    else this.showLevel(goal.level, goal.isBought);
  }

  private showSum({ Des, RechargeVal, Condition, Award, Status, other }: Offer): void {
    // In full: "1.9K of 1.9K" may still lack some.
    this.write(LMgr.TC(Des), String(RechargeVal), Condition + LMgr.TN(JADE));
    this.rewards.show(Award);
    this.showButton(PAGES[Status], Status !== AwardStatu.Running);
    this.onTap = () => SpecialMallMgr.it().sendC2S_DayRecharge(other.SwitchId, other.Id);
  }

  private showLevel({ Id, Reward }: Row<'growfundAward'>, isBought: boolean): void {
    const status = App.P.getlimitRechargeData().statusChange(Id);
    this.write(LMgr.TN(PALACE), String(App.P.getMainCityLev()), String(Id));
    this.rewards.show(listCell(Reward));
    // Without the fund every level is Later, whatever the player has reached. A claimable level
    // then has a gray button and no red dot, yet its caption still reads CLAIM, because that
    // follows the status alone.
    const state = isBought ? PAGES[status] : State.Later;
    this.showButton(state, status !== AwardStatu.Running);
    this.onTap = () => {
      if (state === State.Open) SpecialMallMgr.it().sendC2S_GrowFund(Id);
      else tell(FOR_OWNERS);
    };
  }

  /** What is counted, how far the player is, and how far he must come. */
  private write(counted: string, reached: string, needed: string): void {
    const { strLabel1, strLabel3, strLabel4 } = this.view;
    strLabel1.text = counted;
    // From right to left the two would change places, while "5/7" doesn't.
    strLabel3.text = App.isRTFModel ? '' : reached;
    // With 5 reached of 7, the labels normally hold "5" and "/7"; in the other case this one holds
    // "5/7" and strLabel3 is empty.
    strLabel4.text = App.isRTFModel ? `${reached}/${needed}` : `/${needed}`;
  }

  /**
   * The caption follows isReached, while the page, the gray and the red dot follow state, so the
   * two may differ for a fund that isn't bought.
   */
  private showButton(state: State, isReached: boolean): void {
    const { isGet, getBtn } = this.view;
    isGet.selectedIndex = state;
    getBtn.title = LMgr.TN(isReached ? CLAIM : NOT_YET);
    getBtn.grayed = state === State.Later;
    getBtn.ShowRedDot.isOn = state === State.Open;
  }
}
