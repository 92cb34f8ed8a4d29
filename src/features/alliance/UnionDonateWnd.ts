// One science of the alliance: members bring it on by what they give, leader and deputies raise its level.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { GO, HIGHEST_REACHED, LV_SHORT, ONLY_OFFICERS } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { CMath } from '#core/runtime/CMath';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import type { Row } from '#core/tables/Tables';
import { UnionMgr } from '#data/alliance/UnionMgr';
import { getCostCfgID } from '#data/items/amounts';
import { tell } from '#data/tell';
import { DEAREST_DONATION, Donation, type ItemPair, type Time, TokenType } from '#protocol/index';
import { e } from '#types/events';
import { UI_UnionDonateWnd } from '#ui/bindings/UnionRes';
import { UIWindow } from '#ui/framework/UIWindow';
import { isFree } from './scienceTree';

/**
 * Shows one science with its level, points, rewards and prices, and lets the player donate, raise
 * the level or begin the science. refresh finds the row of the current level first, because
 * prices, lock and donations all read it from this.level. A donation event redraws everything,
 * while e99999 renews just the two waits. When the wait for the next level runs out, the server is
 * asked once for the list of sciences.
 */
const NOW = 30111;
const NEXT = 30112;
const TIMES = 'alliance.times';
const NEEDS = 30107;
const BEGIN = 'alliance.science.begin';
const LEFT_TODAY = 30113;
const WITHOUT_LIMIT = 30114;
const LEFT = 30115;
const NONE_LEFT = 30116;
const UPGRADE = 20134;
const COOLS = 30160;
/** Donations for cash that are counted; more are without a limit. */
const COUNTED = 100_000;

/** Pages of `lock`. */
const enum State {
  Learnt = 0,
  Locked = 1,
  /** It can be raised. */
  Full = 2,
  Highest = 3,
}

/** "Next donation in {0}" */
const NEXT_GIFT = 'alliance.nextGift';

/**
 * Only the first pair of a cell counts. A cell without one gives item 0 and amount 0, so callers
 * needn't check.
 */
const pair = (cell: string): Readonly<ItemPair> => listCell<ItemPair>(cell)[0] ?? [0, 0];

export class UnionDonateWnd extends UIWindow<UI_UnionDonateWnd> {
  static {
    this.register(UI_UnionDonateWnd, { is: ['membersOnly'] });
  }

  private shown!: Row<'GangScienceListUI'>;
  /**
   * The row of the level reached, or the science's first row while it isn't learnt. refresh alone
   * sets it, and it is null if the table has no such row.
   */
  private level: Row<'GangScienceSkill'> | null = null;
  /** When the next level can follow; 0 if it can at once. */
  private cools: Time = 0;
  /** Of this moment the server has been asked what has come of it. */
  private asked: Time = 0;

  override onInit(_id: number, shown: Row<'GangScienceListUI'>): void {
    const { view } = this;
    this.shown = shown;
    this.frame.setTitle(LMgr.TC(shown.Name));
    this.captions({
      donateBtn1: 30105,
      donateBtn2: 30105,
      hitLabel1: 30159,
      hitLabel2: 30108,
      upHitLabel: 30158,
    });
    view.skillIcon.imgLoader.url = shown.Icon;
    view.skillDesLabel.text = LMgr.TC(shown.Des);
    App.U.setCommonCostInfo(view.costItem, getCostCfgID(TokenType.GangContr));
    this.refresh();
  }

  protected override regEvent(): void {
    const { donateBtn1, donateBtn2, upSkillBtn, goOnBtn } = this.view;
    this.listen(e.e33004, (multiplier) => {
      this.refresh();
      // An event without a multiplier counts as 1, for which nothing is played.
      this.celebrate(multiplier ?? 1);
    });
    this.listen(e.e11000, this.showBalance);
    this.listen(e.e99999, this.tick);
    donateBtn1.onClick(() => this.donate(Donation.Cash), this);
    donateBtn2.onClick(() => this.donate(Donation.Resources), this);
    upSkillBtn.onClick(() => this.level && UnionMgr.it().sendC2S_GangSkillUp(this.level.Id), this);
    goOnBtn.onClick(this.goOn, this);
  }

  // ---- what it shows -----------------------------------------------------------------------------------------------

  private refresh(): void {
    const { view, shown } = this;
    const learnt = App.F.getGangSkillByType(shown.SkillType);
    // A result of -1 means not learnt. The Id of the science then serves as the id of a level row,
    // so prices and rewards can be shown before it has begun.
    const level = csvMgr.getDataById('GangScienceSkill', learnt === -1 ? shown.Id : learnt);
    this.level = level;
    if (!level) return;
    const points = Math.max(0, App.F.getGangSkillExplById(level.Id));
    // The next level is the row with the following id, so the levels of a science need consecutive
    // ids with a gap after the last one. No row there means that the highest level is reached.
    const next = csvMgr.getDataById('GangScienceSkill', level.Id + 1);
    const needed = level.UpExp;
    view.skillLvLabel.text = learnt === -1 ? LMgr.Targs(LV_SHORT, 0) : `${level.Lv}/${shown.Lv}`;
    // The maximum is held at 1 or more. At the highest level with an UpExp of 0 this makes 1 of 1,
    // a full bar.
    Object.assign(view.scienceProgress, { min: 0, max: Math.max(1, needed), value: next ? points : 1 });
    view.scienceProgress.titleStr.text = next ? `${points}/${needed}` : '';
    view.nowLvLabel.text = LMgr.TN(NOW) + LMgr.TC(level.AddStr);
    view.nextLvLabel.text = next ? LMgr.TN(NEXT) + LMgr.TC(next.AddStr) : LMgr.TN(HIGHEST_REACHED);
    view.lock.selectedIndex = stateOf(learnt !== -1, next !== null, points >= needed);
    this.showRewards(level);
    this.showCosts(level);
    this.showLock(level);
    this.showBalance();
    // Has to be set before tick, which reads it. A negative time becomes 0, which stands for no
    // wait.
    this.cools = Math.max(0, App.F.getGangSkillUpCd(level.Id));
    this.tick();
  }

  private showBalance(): void {
    this.view.coinNum.text = CMath.numToString(App.P.getGangContr());
  }

  private showRewards({ Award1 }: Row<'GangScienceSkill'>): void {
    const { view } = this;
    const places = [
      [view.getItem1, view.getItemNum1],
      [view.getItem2, view.getItemNum2],
    ] as const;
    const rewards = listCell<ItemPair>(Award1);
    for (const [i, [icon, amount]] of places.entries()) {
      // There are two places. One without a reward gets item 0 and is hidden along with its
      // amount, and a third reward isn't shown.
      const [item, count] = rewards[i] ?? [0, 0];
      icon.visible = amount.visible = item > 0;
      App.U.setCommonCostInfo(icon, item);
      amount.text = `+${CMath.numToString(count)}`;
    }
  }

  private showCosts(level: Row<'GangScienceSkill'>): void {
    const { donateBtn1, donateBtn2, donateNum1, donateNum2 } = this.view;
    for (const [button, gift] of [
      [donateBtn1, Donation.Cash],
      [donateBtn2, Donation.Resources],
    ] as const) {
      // Prices come from the same method that donate uses, so the button shows what will be asked
      // for.
      const [item, amount] = this.costOf(gift);
      App.U.setCommonCostInfo(button.costCom, item);
      button.txtCost.text = CMath.numToString(amount);
    }
    const most = level.Num1;
    // Exactly 100,000 is still shown as a number; only more than that reads as without a limit.
    donateNum1.text = LMgr.TN(LEFT_TODAY) + (most > COUNTED ? LMgr.TN(WITHOUT_LIMIT) : most);
    donateNum2.text = LMgr.TN(LEFT) + this.resourcesLeft;
  }

  private showLock({ Unlock }: Row<'GangScienceSkill'>): void {
    const { lockLabel, lockhit, goOnBtn } = this.view;
    const before = csvMgr.getDataById('GangScienceSkill', Unlock);
    const canBegin = this.level !== null && isFree(this.level);
    lockhit.isOn = !canBegin;
    // Set when the science could begin but the player is no officer, which turns the button off.
    // If it can't begin yet, the button leads to the science needed before and stays on for
    // everyone.
    const isLeaders = canBegin && !App.F.IsUnionManageUser();
    const needs = before ? LMgr.Targs(NEEDS, LMgr.TC(before.Name), before.Lv) : '';
    lockLabel.text = isLeaders ? LMgr.TN(ONLY_OFFICERS) : needs;
    goOnBtn.title = LMgr.TN(canBegin ? BEGIN : GO);
    goOnBtn.enabled = !isLeaders;
  }

  /** Both waits: until a donation comes back, and until the next level can follow. */
  private tick(): void {
    const { time } = CGame;
    const { donateTimer, donateTime, upSkillBtn } = this.view;
    const next = App.F.getGangSkillDonateCd();
    // A time of 0 means that no donation is being waited for.
    const wait = next ? time.getLastSec(next) : 0;
    donateTime.isOn = wait > 0;
    donateTimer.text = LMgr.Targs(NEXT_GIFT, time.formatSec(wait));
    const cools = this.cools > 0 ? time.getLastSec(this.cools) : 0;
    // Asks once for each end of a wait: the time is noted in asked, so later ticks with the same
    // one stay quiet. A new wait has another time and is asked about in its turn.
    if (this.cools > 0 && cools <= 0 && this.cools !== this.asked) {
      this.asked = this.cools;
      UnionMgr.it().C2S_GangSkillList();
    }
    upSkillBtn.title = cools > 0 ? `${LMgr.TN(COOLS)}  ${time.formatSec(cools)}` : LMgr.TN(UPGRADE);
    upSkillBtn.enabled = cools <= 0 && App.F.IsUnionManageUser();
  }

  // ---- what a tap does ---------------------------------------------------------------------------------------------

  private get resourcesLeft(): number {
    // Held at 0, so a count above Num2 doesn't give a negative rest: 20 allowed and 23 counted
    // leave 0. donate compares with 0 and depends on that.
    return Math.max(0, (this.level?.Num2 ?? 0) - App.P.getMemberSkillFree());
  }

  private costOf(gift: Donation): Readonly<ItemPair> {
    const { level } = this;
    if (!level) return [0, 0];
    if (gift === Donation.Resources) return pair(level.Item2);
    const [item, amount] = pair(level.Item1);
    // Each cash donation makes the next one dearer. With a base price of 2 and a count of 3 it is
    // 2 * 4 = 8, and DEAREST_DONATION is the ceiling.
    return [item, Math.min(DEAREST_DONATION, amount * (App.P.getMemberSkillCash() + 1))];
  }

  private donate(gift: Donation): void {
    const [item, amount] = this.costOf(gift);
    // The limit comes before the player's stock, so someone with no donations left isn't told to
    // get more resources.
    if (gift === Donation.Resources && this.resourcesLeft === 0) tell(NONE_LEFT);
    else if (App.U.getTotalAmount(item) < amount) App.U.showItemNotEnoughTip(item);
    else UnionMgr.it().C2SGangSkillNew(gift, this.level?.Id ?? 0);
  }

  /** Begins it, or shows what has to be learnt before. */
  private goOn(): void {
    const { level } = this;
    if (!level) return;
    if (isFree(level)) {
      UnionMgr.it().sendC2S_GangSkillOpen(this.shown.Id);
      return;
    }
    // Goes from the level that is required to the type of its science, and from there to the row
    // that the window needs.
    const type = App.F.getGangSkillMinType(level.Unlock);
    const before = csvMgr.getCsvDataArray('GangScienceListUI')?.find(({ SkillType }) => SkillType === type);
    // The window for the other science has the same name, so this one closes before that one is
    // opened.
    this.hiddenSelf();
    if (before) CGame.ui.showPanel('UnionDonateWnd', before.Id, before);
  }

  /** A lucky donation counts several times. */
  private celebrate(multiplier: number): void {
    if (multiplier < 2) return;
    const { beiNum, txtBei, beiShow } = this.view;
    // Three pages by size: 2 to 4 is page 0, 5 to 9 page 1, and 10 or more page 2, so 7 gives page
    // 1.
    beiNum.selectedIndex = multiplier < 5 ? 0 : multiplier < 10 ? 1 : 2;
    txtBei.text = LMgr.Targs(TIMES, multiplier);
    beiShow.play();
  }
}

/**
 * The order decides. Points alone don't make a science Full: with 120 of 100 it is Locked if not
 * learnt, Highest if no level follows, and Full only if it is learnt and can go on.
 */
function stateOf(isLearnt: boolean, hasNext: boolean, isFull: boolean): State {
  if (!isLearnt) return State.Locked;
  if (!hasNext) return State.Highest;
  return isFull ? State.Full : State.Learnt;
}
