// Seven days of goals. Each day opens its own; every reward fills a chest that opens in the end, and a market takes what
// the goals bring.
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { csvMgr } from '#core/tables/csvMgr';
import type { Row } from '#core/tables/Tables';
import { timeLeft } from '#core/time/timeLeft';
import { ActivityData } from '#data/activities/ActivityData';
import { ActivityMgr } from '#data/activities/ActivityMgr';
import type { Entry, Leaf, Part, Parts } from '#data/activities/entries';
import { type Goal, goalsOf, inClaimOrder } from '#data/activities/goals';
import { tell } from '#data/tell';
import { AwardStatu } from '#protocol/index';
import { ActivityPage } from '#types/activities';
import { UI_SevenDayCell } from '#ui/bindings/ActivityRes';
import { CommonTip } from '#ui/common/CommonTip';
import { ComProgressbar } from '#ui/common/controls/ComProgressbar';
import { ComRedDot, DotLook } from '#ui/common/controls/ComRedDot';
import { SecondTabButton } from '#ui/common/controls/TabButton';
import { activityPage, viewOf } from '../hubPages';
import { Countdown } from '../parts/Countdown';
import { EventPage, type Frame } from '../parts/EventPage';
import { claimGoal, GoalList } from '../parts/GoalList';
import { SubMenuButton, TabRow } from '../parts/TabRow';

const OPENS_ON_DAY = 51205;
const OPENS_IN = 51204;
const TOO_EARLY = 51216;
const REACHED = 51203;
/** Parts that are no days. */
const [CHEST, MARKET] = [-1, -2];

const inNumbers = (a: { UIMinType: number }, b: { UIMinType: number }): number => a.UIMinType - b.UIMinType;

export class SevenDayCell extends EventPage<UI_SevenDayCell> {
  static {
    register('SevenDayCell', this);
  }

  private days!: TabRow;
  private groups!: TabRow;
  private goals!: GoalList;
  private chestOpens!: Countdown;
  private bar!: ComProgressbar;
  private badge!: ComRedDot;
  /** The first is 0, also from right to left. */
  private day = 0;
  private group = 0;

  override onInit(): void {
    const { view } = this;
    this.days = this.own(TabRow.on(view.maxTitleList, SecondTabButton, (day) => this.openDay(day)));
    this.groups = this.own(TabRow.on(view.minTitleList, SubMenuButton, (group) => this.openGroup(group)));
    this.goals = this.own(GoalList.on(view.awardTypeList, claimGoal, { isClosed: () => this.isClosed }));
    this.chestOpens = this.own(Countdown.on(view.getTimeStr, this));
    this.bar = this.own(ComProgressbar.on(view.progressBar));
    this.badge = this.own(ComRedDot.on(view.getNumStr));
    this.badge.setRedType(DotLook.Number);
    view.exchangeIcon.url = 'activityMarket_sign_png';
  }

  protected override regEvent(): void {
    super.regEvent();
    this.view.boxIcon.onClick(this.openChest, this);
    this.view.exchangeIcon.onClick(this.openMarket, this);
  }

  protected override get frame(): Frame {
    const { loadBg, loadTitle, ruleBtn, timeStr } = this.view;
    return { picture: loadBg, sign: loadTitle, rules: ruleBtn, period: timeStr };
  }

  upData(entry: Entry): void {
    this.day = this.group = 0;
    this.upDataUI(entry);
    this.view.awardTypeList.scrollToRow(0);
  }

  upDataUI(entry: Entry): void {
    this.entry = entry;
    this.showFrame(entry, this.leafIn(CHEST)?.acData);
    this.showDays();
    this.showGoals();
    this.showChest();
    this.view.exchangeRP.visible = this.leafIn(MARKET)?.rpData.redState ?? false;
  }

  // ---- days and their lists ------------------------------------------------------------------------------------------

  private get parts(): Parts {
    const { IsMain = '', UIMaxType = '', ActivityId = '' } = this.entry?.cfg ?? {};
    return ActivityData.it().getUITypeData(IsMain, UIMaxType, ActivityId) ?? {};
  }

  private get openDays(): Part[] {
    return Object.values(this.parts)
      .filter(({ acData }) => acData.cfg.UIMinType >= 0)
      .sort((a, b) => inNumbers(a.acData.cfg, b.acData.cfg));
  }

  /** One row for each day that hasn't come yet. */
  private get lockedDays(): Row<'ActivitySwitch'>[] {
    const days = new Map<number, Row<'ActivitySwitch'>>();
    for (const row of csvMgr.getCsvDataArray('ActivitySwitch') ?? []) {
      const isOfEvent =
        row.UIMaxType === ActivityPage.SevenDays && row.ActivityId === this.entry?.cfg.ActivityId;
      if (isOfEvent && row.UIMinType >= this.openDays.length) days.set(row.UIMinType, row);
    }
    return [...days.values()].sort(inNumbers);
  }

  private get leaves(): Leaf[] {
    const leaves = Object.values(this.openDays[this.day]?.listData ?? {});
    return leaves.sort((a, b) => a.acData.cfg.UIThreeType - b.acData.cfg.UIThreeType);
  }

  private showDays(): void {
    const open = this.openDays.map(({ acData: { cfg } }) => ({
      title: LMgr.TC(cfg.UITwoTitle),
      hasNews: ActivityData.it().getUITypeAcTwoRP(cfg.IsMain, cfg.UIMaxType, cfg.ActivityId, cfg.UIMinType)
        .redState,
    }));
    const locked = this.lockedDays.map(({ UITwoTitle }) => ({ title: LMgr.TC(UITwoTitle), isLocked: true }));
    this.days.show([...open, ...locked], this.day);
  }

  private openDay(day: number): boolean {
    const locked = this.lockedDays[day - this.openDays.length];
    if (locked) {
      tell(OPENS_ON_DAY, locked.Day);
      return false;
    }
    this.day = day;
    this.group = 0;
    this.showGoals();
    this.view.awardTypeList.scrollToRow(0);
    return true;
  }

  private openGroup(group: number): void {
    this.group = group;
    this.showGoals();
    this.view.awardTypeList.scrollToRow(0);
  }

  // ---- goals ---------------------------------------------------------------------------------------------------------

  private get isClosed(): boolean {
    const closes = this.leaves[this.group]?.acData.serverData.CloseTime ?? 0;
    return closes < CGame.time.serverTime;
  }

  private showGoals(): void {
    const { leaves } = this;
    this.groups.show(
      leaves.map(({ acData, rpData }) => ({
        title: LMgr.TC(acData.cfg.UIThreeTitle),
        hasNews: rpData.redState && rpData.redNum,
      })),
      this.group,
    );
    const goals = goalsOf(leaves[this.group]);
    this.goals.show(this.isClosed ? inClaimOrder(goals.map(missed)) : goals);
  }

  // ---- chest and market ----------------------------------------------------------------------------------------------

  private leafIn(part: number): Leaf | undefined {
    return this.parts[part]?.listData[0];
  }

  private showChest(): void {
    const chest = this.leafIn(CHEST);
    const [gifts] = goalsOf(chest);
    if (!chest || !gifts) return;
    const { desStr, proGressBarValue } = this.view;
    desStr.text = gifts.title;
    proGressBarValue.text = LMgr.Targs(REACHED, gifts.value, gifts.count);
    this.bar.max = gifts.count;
    this.bar.value = gifts.value;
    this.badge.isVisible = gifts.state !== AwardStatu.Claimed && gifts.value > 0;
    this.badge.setNumStr(gifts.value);
    this.chestOpens.until(chest.acData.serverData.CloseTime, {
      text: OPENS_IN,
      onEnd: () => this.showGoals(),
    });
  }

  private openChest(): void {
    const chest = this.leafIn(CHEST);
    if (!chest) return;
    const wait = CGame.time.getLastSec(chest.acData.serverData.CloseTime);
    const [gifts] = goalsOf(chest);
    if (wait > 0) CommonTip.showTip({ text: timeLeft(wait, TOO_EARLY) });
    else if (gifts && gifts.value > 0 && gifts.state !== AwardStatu.Claimed)
      ActivityMgr.it().C2SActivityTaskNumAward(gifts.id, gifts.switchId);
  }

  private openMarket(): void {
    const market = this.leafIn(MARKET);
    if (market) CGame.ui.showPanel('SevenDayExChangeWnd', market);
  }
}

/** What wasn't claimed in time can't be any more. */
const missed = (goal: Goal): Goal =>
  goal.state === AwardStatu.Claimable ? { ...goal, state: AwardStatu.Running } : goal;

activityPage(ActivityPage.SevenDays, { make: () => SevenDayCell.on(viewOf(UI_SevenDayCell)) });
