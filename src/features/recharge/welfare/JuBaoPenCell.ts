// The treasure bowl: who fills it while it's sold takes out more when that time is over.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { CLAIM, CLAIMED } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { CMath } from '#core/runtime/CMath';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import type { Row } from '#core/tables/Tables';
import { periodOf } from '#core/time/periodOf';
import { timeLeft } from '#core/time/timeLeft';
import { ActivityData } from '#data/activities/ActivityData';
import type { Entry } from '#data/activities/entries';
import { RechargeMgr } from '#data/recharge/RechargeMgr';
import { SpecialMallMgr } from '#data/recharge/SpecialMallMgr';
import { AwardStatu } from '#protocol/index';
import { e } from '#types/events';
import type { UI_JuBaoPenAwardCell, UI_JuBaoPenCell } from '#ui/bindings/WelfareRes';
import { Rewards } from '#ui/common/rows/Rewards';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import type { WelfareTab } from './tabs';

/**
 * Shows a timed recharge activity as a list of bowls, each joining a DayRecharge row with its shop
 * goods and the player's state for it. upData picks the activity entry and writes the texts that
 * stay, then showPhase builds the list for the current phase. Each e99999 event works out the
 * phase again, so the list is rebuilt only when the phase changes, and otherwise just the
 * countdown is written. A row cell gets state and phase together in its Bowl, and these two decide
 * whether its button buys, claims or does nothing.
 */
const CLAIM_TIME = 51701;
const BUY_TIME = 51702;
const TIME = 51707;
const FILL_NOW = 51703;
const TAKE_NOW = 51704;
const NOTHING = 'welfare.bowl.none';
const BUY = 51705;
const BOUGHT = 30129;
const AT_ONCE = 51706;

export const enum Phase {
  Buying = 0,
  Claiming = 1,
  /** Nothing is sold, and nothing waits any more. */
  Over = 2,
}

/**
 * The closing time is tested first, so the reward time plays no part while selling goes on. With 0
 * seconds left to CloseTime and 3600 to RewardTime the result is Claiming; with 0 left to both it
 * is Over.
 */
export function phaseOf({ serverData: { CloseTime, RewardTime } }: Entry): Phase {
  if (CGame.time.getLastSec(CloseTime) > 0) return Phase.Buying;
  return CGame.time.getLastSec(RewardTime) > 0 ? Phase.Claiming : Phase.Over;
}

/** What stands first in each phase. */
const ORDER: { readonly [Name in Phase]: readonly AwardStatu[] } = {
  [Phase.Buying]: [AwardStatu.Running, AwardStatu.Claimable, AwardStatu.Claimed],
  [Phase.Claiming]: [AwardStatu.Claimable, AwardStatu.Running, AwardStatu.Claimed],
  [Phase.Over]: [AwardStatu.Claimable, AwardStatu.Running, AwardStatu.Claimed],
};

/**
 * The phase travels with each bowl because the row cell has no activity to work it out from. A
 * change of phase therefore needs new bowls, which showPhase makes.
 */
interface Bowl {
  row: Row<'DayRecharge'>;
  goods: Row<'RechargeShop'>;
  state: AwardStatu;
  phase: Phase;
}

export class JuBaoPenCell extends UIComponent<UI_JuBaoPenCell> {
  private activity: Entry | null = null;
  private phase = Phase.Buying;
  private showBowls!: ShowRows<Bowl>;

  override onInit(): void {
    this.showBowls = this.rowsOf(this.view.list, JuBaoPenAwardCell);
  }

  protected override regEvent(): void {
    this.listen(e.e99999, this.everySecond);
  }

  /** A new round is another record of the same activity. */
  upData({ activity: opened }: WelfareTab): void {
    // Without an activity the last one stays in place, together with its texts and countdown.
    if (!opened) return;
    const { IsMain, UIMaxType, ActivityId, UIMinType } = opened.cfg;
    // When the lookup finds nothing, the entry that came with the tab is used, so the activity is
    // not null from here on.
    const activity = ActivityData.it().getCurTypeAcData(IsMain, UIMaxType, ActivityId, UIMinType) ?? opened;
    this.activity = activity;
    const { cfg, serverData } = activity;
    const { loadBg, buyGiftTime, desStr, timeStr_0 } = this.view;
    loadBg.url = cfg.AcTypeBg;
    buyGiftTime.text = LMgr.TC(cfg.UITwoTitle);
    // Only the first part of the rule's text is shown. A missing rule row passes an empty text,
    // and the default covers a list that has no first part.
    const [about = ''] = LMgr.list(csvMgr.getDataById('Rule', cfg.RuleId)?.Value ?? '');
    desStr.text = about;
    // The period runs to RewardTime and not to CloseTime, so it takes in the days of claiming too.
    timeStr_0.text = periodOf(serverData.OpenTime, serverData.RewardTime);
    this.showPhase(phaseOf(activity));
  }

  private everySecond(): void {
    if (!this.activity) return;
    const phase = phaseOf(this.activity);
    // A change of phase alters the order, the hint and which buttons are open, so it needs the
    // full redraw.
    if (phase === this.phase) this.showTimeLeft();
    else this.showPhase(phase);
  }

  /**
   * The phase is stored before anything else because showTimeLeft, called at the end, reads it
   * from the field.
   */
  private showPhase(phase: Phase): void {
    this.phase = phase;
    const order = ORDER[phase];
    const bowls = bowlsOf(this.activity, phase);
    const isWaiting = bowls.some(({ state }) => state === AwardStatu.Claimable);
    this.view.desStr_2.text = LMgr.TN(phase === Phase.Buying ? FILL_NOW : isWaiting ? TAKE_NOW : NOTHING);
    // bowlsOf returns a fresh array, so sorting in place disturbs no shared data. In Claiming, a
    // claimable bowl has index 0 and a running one 1, and 0 - 1 puts the claimable one first.
    // Equal states give 0, which hands the choice to the lower row Id.
    this.showBowls(
      bowls.sort((a, b) => order.indexOf(a.state) - order.indexOf(b.state) || a.row.Id - b.row.Id),
    );
    this.showTimeLeft();
  }

  private showTimeLeft(): void {
    const { activity, phase } = this;
    if (!activity || phase === Phase.Over) return;
    const { CloseTime, RewardTime } = activity.serverData;
    const isBuying = phase === Phase.Buying;
    // The countdown aims at the end of the current phase: CloseTime while buying, RewardTime while
    // claiming.
    const left = timeLeft(CGame.time.getLastSec(isBuying ? CloseTime : RewardTime), TIME);
    this.view.titleStr.text = LMgr.Targs(isBuying ? BUY_TIME : CLAIM_TIME, left);
  }
}

function bowlsOf(activity: Entry | null, phase: Phase): Bowl[] {
  // Any missing step in this chain, including no activity, ends as undefined and so as an empty
  // list below.
  const states = App.P.getlimitRechargeData().getDayRech()?.DaRecList?.[activity?.cfg.Id ?? '']?.DayRechData;
  // An entry whose row or goods can't be found returns an empty array, which flatMap drops from
  // the list.
  return Object.values(states ?? {}).flatMap(({ AwardID, AwardStatu: state }): Bowl[] => {
    const row = csvMgr.getDataById('DayRecharge', AwardID);
    const goods = row && RechargeMgr.it().goodsOf(row);
    return goods ? [{ row, goods, state, phase }] : [];
  });
}

class JuBaoPenAwardCell extends UIComponent<UI_JuBaoPenAwardCell> {
  private bowl: Bowl | null = null;
  private rewards!: Rewards;

  override onInit(): void {
    this.rewards = this.own(Rewards.on(this.view.list));
  }

  protected override regEvent(): void {
    this.view.buyBtn.onClick(this.act, this);
  }

  show(bowl: Bowl): void {
    this.bowl = bowl;
    const { row, goods } = bowl;
    const [first = '', second = ''] = LMgr.list(row.MoreDes);
    // Money is turned into a number and multiplied by the rate: 6 with a rate of 10 gives 60.
    const experience = CMath.numToString(Number(goods.Money) * Global.it().getRechargeVipAdds());
    const { buyBtn, giftName, desStr, desStr_2, buyDesStr } = this.view;
    giftName.text = LMgr.TC(goods.Name);
    desStr.text = first;
    desStr_2.text = second;
    buyDesStr.text = LMgr.Targs(AT_ONCE, goods.Cash, experience);
    this.rewards.show(listCell(row.Reward));
    buyBtn.grayed = !this.isOpen;
    buyBtn.ShowRedDot.isOn = this.isOpen && bowl.state === AwardStatu.Claimable;
    buyBtn.title = caption(bowl);
  }

  /**
   * Running is open only in Buying, and Claimable only in Claiming; Claimed is never open. Before
   * the first show both values are undefined, which gives false.
   */
  private get isOpen(): boolean {
    const { state, phase } = this.bowl ?? {};
    if (state === AwardStatu.Running) return phase === Phase.Buying;
    return state === AwardStatu.Claimable && phase === Phase.Claiming;
  }

  private act(): void {
    const { bowl } = this;
    // The tap is checked by the same rule that grays the button, so nothing is sent for a bowl
    // that isn't open.
    if (!bowl || !this.isOpen) return;
    if (bowl.state === AwardStatu.Running) RechargeMgr.it().requireRechangeAc(bowl.goods);
    else SpecialMallMgr.it().sendC2S_DayRecharge(bowl.row.SwitchId, bowl.row.Id);
  }
}

/**
 * The state is asked before the phase. While buying, claimable and claimed bowls both read BOUGHT,
 * since neither can be claimed yet; later the two get captions of their own.
 */
function caption({ state, phase, goods }: Bowl): string {
  if (state === AwardStatu.Running) return LMgr.Targs(BUY, goods.UIMoney);
  if (phase === Phase.Buying) return LMgr.TN(BOUGHT);
  return LMgr.TN(state === AwardStatu.Claimable ? CLAIM : CLAIMED);
}
