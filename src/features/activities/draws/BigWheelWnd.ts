// The wheel of fortune: the server draws, and the light runs to what was won.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { CMath } from '#core/runtime/CMath';
import { DateUtils } from '#core/time/DateUtils';
import { ActivityDZPData } from '#data/activities/ActivityDZPData';
import { ActivityMgr } from '#data/activities/ActivityMgr';
import type { Entry } from '#data/activities/entries';
import { filled } from '#data/activities/filled';
import { progressOf } from '#data/activities/goals';
import { tell } from '#data/tell';
import { AwardStatu, type GameReplies, type ItemPair, type Received, type Time } from '#protocol/index';
import { e } from '#types/events';
import {
  type UI_BigWheelBoxCell,
  type UI_BigWheelTabBtnCell,
  UI_BigWheelWnd,
} from '#ui/bindings/BigWheelRes';
import type { UI_ItemCostButton } from '#ui/bindings/CommonRes';
import { CommonTip } from '#ui/common/CommonTip';
import { BadgedButton } from '#ui/common/controls/BadgedButton';
import { ComProgressbar } from '#ui/common/controls/ComProgressbar';
import { RewardKind } from '#ui/common/effects/CommonGetRewardPanel';
import { UIComponent } from '#ui/framework/UIComponent';
import { UIWindow } from '#ui/framework/UIWindow';
import { Countdown } from '../parts/Countdown';
import { isClosed } from '../parts/isClosed';
import { TabRow } from '../parts/TabRow';
import { Wheel } from './Wheel';

const ONE = 56202;
const TEN = 56203;
const DAY = 56201;
const TURNS = 56204;
const BOX = 56205;
const STILL_TURNING = 56012;
const PREVIEW = 21083;
const TIME_LEFT = 51206;
/** Where the boxes stand on the bar. */
const PLACES = [0.177, 0.45, 0.715, 1];

type Kind = ReturnType<ActivityDZPData['getDZPAcData']>[number];
type Draw = Received<GameReplies['S2C_DZPBuy']>;

export class BigWheelWnd extends UIWindow<UI_BigWheelWnd> {
  static {
    this.register(UI_BigWheelWnd, { closedBy: ['closeBtn'] });
  }

  private entry!: Entry;
  private kinds: readonly Kind[] = [];
  private open = 0;
  private wheel!: Wheel;
  private bar!: ComProgressbar;
  private tabs!: TabRow;
  private boxes: readonly BigWheelBoxCell[] = [];

  override onInit(entry: Entry): void {
    const { view } = this;
    const { OpenTime, CloseTime, RewardTime } = entry.serverData;
    this.entry = entry;
    this.kinds = ActivityDZPData.it().getDZPAcData(entry.cfg.Id);
    view.loadMaxBg.url = 'bigWheelBg_1_png';
    view.loadMinBg.url = 'bigWheelBg_2_png';
    view.loadTitle.url = 'bigWheelTitle_1_png';
    view.loadDesIcon.url = 'bigWheelTitle_2_png';
    view.timeDes.text = [OpenTime, RewardTime].map(dayText).join(' – ');
    this.captions({ btnOne: ONE, btnOneKey: TEN });
    this.own(Countdown.on(view.timeDes_2)).until(RewardTime, {
      text: TIME_LEFT,
      closes: CloseTime,
      onEnd: () => this.hiddenSelf(),
    });
    this.bar = this.own(ComProgressbar.on(view.progressBar));
    this.bar.label = '';
    this.bar.max = 1;
    this.wheel = this.own(Wheel.on(view.itemGroupCell));
    this.boxes = [view.boxCell_0, view.boxCell_1, view.boxCell_2, view.boxCell_3].map((box) =>
      this.own(BigWheelBoxCell.on(box)),
    );
    this.tabs = this.own(TabRow.on(view.tabList, BigWheelTabBtnCell, (index) => this.choose(index)));
    this.choose(0);
  }

  protected override regEvent(): void {
    const { view } = this;
    this.listen(e.e72001, this.take);
    for (const news of [e.e72002, e.e50000] as const) this.listen(news, this.drawTurns);
    view.btnOne.onClick(() => this.turn(1), this);
    view.btnOneKey.onClick(() => this.turn(10), this);
    view.ruleBtn.onClick(() => CGame.ui.showPanel('ComRuleWnd', this.entry.cfg.RuleId), this);
    for (const [i, box] of this.boxes.entries()) box.view.onClick(() => this.openBox(i), this);
  }

  private get kind(): Kind | undefined {
    return this.kinds[this.open];
  }

  private progressIn({ cfg }: Kind) {
    return progressOf(this.entry.cfg)?.Datas?.[cfg.Id];
  }

  // ---- drawing -------------------------------------------------------------------------------------------------------

  private choose(index: number): boolean {
    if (this.isBusy()) return false;
    this.open = index;
    const { kind, view } = this;
    if (!kind) return true;
    showPrice(view.btnOne, kind.oneCost[0]);
    showPrice(view.btnOneKey, kind.tenCost[0]);
    this.wheel.show(kind.sortReward);
    this.drawTurns();
    return true;
  }

  private drawTurns(): void {
    const { kind, view } = this;
    if (!kind) return;
    const turns = this.progressIn(kind)?.Value ?? 0;
    const needed = kind.sortNumReward.map(({ times }) => times);
    view.desStr_2.text = LMgr.Targs(TURNS, turns);
    this.bar.value = filled(turns, needed, PLACES);
    for (const [i, box] of this.boxes.entries())
      if (needed[i] !== undefined) box.show(needed[i], this.stateOf(kind, needed[i]));
    const news = ActivityDZPData.it().RPData[this.entry.cfg.ActivityId];
    this.tabs.show(
      this.kinds.map(({ cfg }) => ({
        title: LMgr.TC(cfg.Name),
        hasNews: news?.[cfg.Type]?.redState ?? false,
      })),
      this.open,
    );
  }

  private stateOf(kind: Kind, needed: number): AwardStatu {
    const { Value = 0, Info = {} } = this.progressIn(kind) ?? {};
    if (Info[needed]) return AwardStatu.Claimed;
    return Value >= needed ? AwardStatu.Claimable : AwardStatu.Running;
  }

  // ---- turning -------------------------------------------------------------------------------------------------------

  private isBusy(): boolean {
    if (this.wheel.isTurning) tell(STILL_TURNING);
    return this.wheel.isTurning;
  }

  private turn(times: 1 | 10): void {
    const { kind } = this;
    if (!kind || this.isBusy() || isClosed(this.entry)) return;
    const [cost] = times === 1 ? kind.oneCost : kind.tenCost;
    if (!cost) return;
    if (App.U.getTotalAmount(cost[0]) < cost[1]) App.U.showItemNotEnoughTip(cost[0]);
    else if (ActivityMgr.it().C2SDZPBuy(kind.cfg.SwitchId, kind.cfg.Id, times))
      ActivityDZPData.it().paid = kind;
  }

  /** Ten turns are one for the eye: the light rests on the last prize, and all ten are handed over. */
  private take({ Ids = [] }: Draw): void {
    const wheels = ActivityDZPData.it();
    const won = wheels.prizesOf(Ids);
    const gifts = won.flatMap(({ prize }) => prize.gifts ?? []);
    const last = won.at(-1);
    const handOver = (): void => void CommonTip.showGetAwardTip(gifts, '', RewardKind.Wheel);
    if (last && wheels.paid === this.kind) this.wheel.turnTo(last.index, handOver);
    else handOver();
    this.drawTurns();
  }

  private openBox(index: number): void {
    const { kind } = this;
    const box = kind?.sortNumReward[index];
    if (!kind || !box || this.isBusy()) return;
    if (this.stateOf(kind, box.times) === AwardStatu.Claimable)
      ActivityMgr.it().C2SDZPGet(kind.cfg.SwitchId, kind.cfg.Id, box.times);
    else if (box.gifts.length > 0) CGame.ui.showPanel('ComCheckAwardWnd', box.gifts, LMgr.TN(PREVIEW));
  }
}

function dayText(time: Time): string {
  const { month, days } = DateUtils.it().getFormatBySecond9(Number(time) * 1000);
  return LMgr.Targs(DAY, month, days);
}

function showPrice({ costIcon, txtCost }: UI_ItemCostButton, cost: ItemPair | undefined): void {
  if (!cost) return;
  App.U.setCommonCostInfo(costIcon, cost[0]);
  txtCost.text = `x${CMath.numToString(cost[1])}`;
}

/** One of the wheels; each has prizes of its own. */
class BigWheelTabBtnCell extends BadgedButton<UI_BigWheelTabBtnCell> {
  setTabName(name: string): void {
    this.view.desStr_1.text = this.view.desStr_2.text = name;
  }
}

/** Opens after so many turns. */
class BigWheelBoxCell extends UIComponent<UI_BigWheelBoxCell> {
  show(turns: number, state: AwardStatu): void {
    const { desStr, getState, loadBox } = this.view;
    desStr.text = LMgr.Targs(BOX, turns);
    getState.selectedIndex = state;
    loadBox.grayed = state === AwardStatu.Claimed;
  }
}
