// The puzzle of two colours: both sides hold the same eight prizes. The blue side takes jade, the red one tickets.

import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { Armature } from '#core/movie/Armature';
import { register } from '#core/registry';
import { CMath } from '#core/runtime/CMath';
import { TimerManager } from '#core/runtime/TimerManager';
import { ActivityMgr } from '#data/activities/ActivityMgr';
import type { Entry } from '#data/activities/entries';
import { progressOf } from '#data/activities/goals';
import { getTotalAmount } from '#data/items/amounts';
import { GlobalData } from '#data/player/GlobalData';
import { now } from '#engine/index';
import type { GameReplies, ItemPair, Received } from '#protocol/index';
import { ARMDef } from '#types/ARMDef';
import { ActivityPage } from '#types/activities';
import { e } from '#types/events';
import { UI_RedBlueSupperzzleCell } from '#ui/bindings/ActivityRes';
import { numbered } from '#ui/common/controls/numbered';
import { CItemButton } from '#ui/common/controls/priceButtons';
import { payFor } from '#ui/utils/payFor';
import { activityPage, viewOf } from '../hubPages';
import { Countdown } from '../parts/Countdown';
import { EventPage, type Frame } from '../parts/EventPage';
import { isClosed } from '../parts/isClosed';
import { LightRun } from './LightRun';
import { RedBlueAwardIcon } from './RedBlueAwardIcon';
import { wayAround } from './turning';

/**
 * These numbers are more than names: they index the server's rows, where slot[BLUE] and slot[RED]
 * tell whether that side is won, they're sent with the purchase, and they're compared with Type in
 * the answer. They can't be renumbered here alone.
 */
const [BLUE, RED] = [1, 2] as const;
type Side = typeof BLUE | typeof RED;
const [YELLOW, VERMILION] = [1, 0];

const DRAW = 21470;
const FREE = 21686;
const ASK = 21474;
const ENDS = 21469;
const NARRATOR = 200000;
const RULES = 10040;
/** What the player is told once: to try the other side, too. */
const TRY = { [BLUE]: 21633, [RED]: 21632 } as const;
const READING = 100_000;

/** ms for which the prize shines, and after which the page shows news again though no answer has come. */
const [SHINES, PATIENCE] = [400, 3000];

/**
 * A draw goes through several steps: buy sends the request and notes the time, take stores the
 * answer in drawn and starts the light, and finish hands the prize over and redraws. In between,
 * upDataUI holds back news that would give the result away. leave cuts this short at any step.
 */
export class RedBlueSupperzzleCell extends EventPage<UI_RedBlueSupperzzleCell> {
  static {
    register('RedBlueSupperzzleCell', this);
  }

  private slots!: Record<Side, readonly RedBlueAwardIcon[]>;
  private buttons!: Record<Side, CItemButton>;
  private ends!: Countdown;
  private hand: Armature | null = null;
  /** What the light runs to. */
  private drawn: { side: Side; place: number; reward: readonly ItemPair[] } | null = null;
  /**
   * Minus infinity means that no answer is awaited: the time since then is infinite, so upDataUI's
   * check against PATIENCE passes at once.
   */
  private asked = Number.NEGATIVE_INFINITY;
  private readonly run = new LightRun(
    (place) => this.light(place),
    () => TimerManager.it().doTimer(SHINES, 1, this.finish, this),
  );

  override onInit(): void {
    const { view } = this;
    // The index in the list is the place of the prize. The server's rows, the answer's Idx and the
    // steps of the light all use it, so the numbering of the views must follow the same order.
    const side = (name: string) =>
      numbered<typeof view.leftIcon_1>(view, name).map((slot) => this.own(RedBlueAwardIcon.on(slot)));
    this.slots = { [BLUE]: side('leftIcon_'), [RED]: side('rightIcon_') };
    this.buttons = {
      [BLUE]: this.own(CItemButton.on(view.btnBuyLeft)),
      [RED]: this.own(CItemButton.on(view.btnBuyRight)),
    };
    this.buttons[BLUE].buttonColor = YELLOW;
    this.buttons[RED].buttonColor = VERMILION;
    this.ends = this.own(Countdown.on(view.txtLastTime, this));
    this.captions({ txtDesc: 21468, txtEndDesc: 21476 });
  }

  protected override regEvent(): void {
    super.regEvent();
    const { btnBuyLeft, btnBuyRight, btnAdd, btnRule } = this.view;
    btnRule.onClick(() => CGame.ui.showPanel('ComRuleWnd', RULES), this);
    btnBuyLeft.onClick(this.buyBlue, this);
    btnBuyRight.onClick(this.buyRed, this);
    btnAdd.onClick(this.openPacks, this);
    this.listen(e.e50017, this.take);
    this.listenToGoods(this.drawCosts);
  }

  protected override get frame(): Frame {
    const { bgLoader, titleLoader } = this.view;
    return { picture: bgLoader, sign: titleLoader };
  }

  upData(entry: Entry): void {
    // Comes first, because tellOfOther works from this.entry, which is set on the way.
    this.upDataUI(entry);
    this.tellOfOther();
  }

  upDataUI(entry: Entry): void {
    this.showFrame(entry);
    const tell = (left: number): string => LMgr.Targs(ENDS, CGame.time.formatSec(left));
    this.ends.until(entry.serverData.CloseTime, { tell, over: tell(0) });
    // The new entry may already hold the prize the light is still running to, so it isn't drawn
    // during a run or shortly after a request. Asked at 10000, news at 10400 waits and news at
    // 13000 is drawn. What was held back isn't lost: finish redraws from the entry stored by then.
    if (this.drawn === null && now() - this.asked >= PATIENCE) this.redraw();
  }

  /** The player goes elsewhere: he sees at once what the light ran to. */
  leave(): void {
    // The run keeps its timers under its own name, so it's stopped separately. The next line
    // removes the wait after the light has come to rest, which would otherwise call finish on a
    // page already left.
    this.run.stop();
    TimerManager.it().removeAll(this);
    this.handOver();
    // Without this, coming back within PATIENCE would leave the old drawing on the page.
    this.asked = Number.NEGATIVE_INFINITY;
    this.point(null);
  }

  // ---- drawing -------------------------------------------------------------------------------------------------------

  private get state() {
    const progress = this.entry && progressOf(this.entry.cfg);
    // A row needs three numbers: the row in the prize table, then blue, then red. [7, 1, 0] is
    // prize 7, won on the blue side only. Shorter rows are dropped.
    const slots = (progress?.InNode?.InF ?? []).filter(({ length }) => length >= 3);
    // The free draw needs a FlagMap: before any progress is there it counts as not free, while a
    // map without the entry counts as not yet used.
    return {
      slots,
      draws: progress?.InNode?.InV?.[0] ?? 0,
      isFree: progress?.FlagMap != null && (progress.FlagMap.free ?? 0) < 1,
    };
  }

  private priceOf(side: Side): ItemPair {
    const { draws, isFree } = this.state;
    const { getRedBlueSupperzzleBlueCost, getRedBluesupperzzleRedCost } = Global.it();
    const [item = 0, amount = 0] =
      side === BLUE ? getRedBlueSupperzzleBlueCost(draws) : getRedBluesupperzzleRedCost();
    // A free draw keeps its item and only sets the amount to 0, so the button still has an item to
    // show and buyRed needs no case of its own.
    return [item, side === RED && isFree ? 0 : amount];
  }

  private redraw(): void {
    const { slots } = this.state;
    for (const side of [BLUE, RED] as const)
      for (const [place, slot] of slots.entries()) {
        // Won on both sides, so the prize looks complete on the left and on the right alike.
        const isComplete = slot[BLUE] === 1 && slot[RED] === 1;
        this.slots[side][place]?.setData(slot[0] ?? 0, slot[side] === 1, isComplete);
      }
    this.drawCosts();
    // Has to follow the loop above: it looks at isSelected, which setData has just brought up to
    // date.
    this.drawButtons();
    this.point(this.other);
  }

  private drawButtons(): void {
    const { btnBuyLeft, btnBuyRight } = this.view;
    const hasMore = (side: Side): boolean => this.slots[side].some(({ isSelected }) => !isSelected);
    for (const [side, button] of [[BLUE, btnBuyLeft] as const, [RED, btnBuyRight] as const]) {
      // While a prize is on its way both sides are locked, not just the one that was played.
      // Otherwise a side is open as long as one of its prizes isn't won.
      button.touchable = this.drawn === null && hasMore(side);
      button.grayed = !button.touchable;
    }
  }

  private drawCosts(): void {
    for (const side of [BLUE, RED] as const) {
      const [item, amount] = this.priceOf(side);
      this.buttons[side].setData(item, amount);
      this.buttons[side].setText(LMgr.TN(amount > 0 ? DRAW : FREE));
    }
    const [ticket = 0] = Global.it().getRedBluesupperzzleRedCost();
    App.U.setCommonCostInfo(this.view.iconCost, ticket);
    this.view.txtLastCost.text = CMath.numToString(getTotalAmount(ticket));
  }

  // ---- the other side ------------------------------------------------------------------------------------------------

  /** Who has played one side only is shown the other one, if that can be had. */
  private get other(): Side | null {
    const { slots, isFree } = this.state;
    // Blue won and red not gives RED, but only while the red draw is free. Red won and blue not
    // gives BLUE whatever it costs. With both sides played, or neither, nobody is pointed
    // anywhere.
    const [blue, red] = [BLUE, RED].map((side) => slots.some((slot) => slot[side] === 1));
    if (!blue && red) return BLUE;
    return blue && !red && isFree ? RED : null;
  }

  /** In words only once. */
  private tellOfOther(): void {
    const { other } = this;
    // The flag is used up only when there's a side to tell of. A player who has none yet keeps his
    // one telling for a later visit.
    if (other === null || !GlobalData.IsShowRedBlueTalkInfo) return;
    GlobalData.IsShowRedBlueTalkInfo = false;
    const talk = { arrow: 1, faceUrl: 'talk_101', soundUrl: '', autoPlayDelayTime: READING };
    CGame.ui.showPanel('GuideTalkPanel', [{ ...talk, name: LMgr.TN(NARRATOR), info: LMgr.TN(TRY[other]) }]);
  }

  private point(side: Side | null): void {
    const { comHand, btnBuyLeft, btnBuyRight } = this.view;
    // The hand lies over the middle of a button and would otherwise catch the taps meant for it.
    comHand.touchable = false;
    comHand.visible = side !== null;
    if (side === null) {
      this.hand?.destroy();
      this.hand = null;
      return;
    }
    const button = side === BLUE ? btnBuyLeft : btnBuyRight;
    comHand.setXY(button.x + button.width / 2, button.y + button.height / 2);
    // An existing hand is only moved when the side changes. It's destroyed above when nothing is
    // pointed at.
    this.hand ??= Armature.create(comHand.displayListContainer, ARMDef.SHOUZHI, 'shouzhi', 0, 0, 0);
  }

  // ---- draws ---------------------------------------------------------------------------------------------------------

  private buy(side: Side): void {
    // Checked here too, since for blue this runs as payFor's callback and a draw may have come in
    // by then.
    if (!this.entry || this.drawn) return;
    // The time is noted only if the request really went out. A refused one must not hold back the
    // next redraw.
    if (ActivityMgr.it().sendRedBlueBuy(this.entry.cfg.Id, side)) this.asked = now();
  }

  private buyBlue(): void {
    if (!this.entry || isClosed(this.entry)) return;
    payFor({ price: this.priceOf(BLUE), question: LMgr.TN(ASK), asks: 'IsAskRedBlueCostBuy' }, () =>
      this.buy(BLUE),
    );
  }

  private buyRed(): void {
    if (!this.entry || isClosed(this.entry)) return;
    const [ticket, amount] = this.priceOf(RED);
    // A free draw has the amount 0, so it passes even without tickets. Whoever has too few is led
    // to the packs instead.
    if (getTotalAmount(ticket) >= amount) this.buy(RED);
    else this.openPacks();
  }

  private openPacks(): void {
    if (this.entry) CGame.ui.showPanel('RedBluePayPanel', this.entry);
  }

  private take({ Type, Idx = 0, Reward = [] }: Received<GameReplies['S2C_RedBlueBuy']>): void {
    const side = Type === BLUE ? BLUE : RED;
    // An answer for a place the page doesn't have is dropped before anything has changed.
    if (!this.slots[side][Idx]) return;
    this.point(null);
    // Set before drawButtons, which locks the buttons because of it.
    this.drawn = { side, place: Idx, reward: Reward };
    // Nobody would see the light, so the prize is handed over at once.
    if (!this.isVisible) {
      this.handOver();
      return;
    }
    this.drawButtons();
    // The light visits only places not yet won on this side: with 0 and 2 won out of eight it goes
    // over 1, 3, 4, 5, 6 and 7. isSelected dates from the last redraw, which is why the new prize
    // is normally still among them.
    const open = this.slots[side].flatMap(({ isSelected }, place) => (isSelected ? [] : [place]));
    this.run.start(wayAround(open, Idx));
  }

  private light(place: number): void {
    if (this.drawn)
      for (const [i, slot] of this.slots[this.drawn.side].entries()) slot.isPassed = i === place;
  }

  private finish(): void {
    this.asked = Number.NEGATIVE_INFINITY;
    // Before redraw, because it clears drawn, and the buttons would stay locked while that is set.
    this.handOver();
    this.redraw();
  }

  private handOver(): void {
    const { drawn } = this;
    // Cleared before the window opens, so a second call, as from leave after finish, finds nothing
    // and can't show the prize twice.
    this.drawn = null;
    const prize = drawn && this.slots[drawn.side][drawn.place];
    if (prize && drawn.reward.length > 0)
      CGame.ui.showPanel('RedBlueGetAwardPanel', prize.configID, drawn.reward);
  }

  protected override onDestroyChildren(): void {
    // Before the base class cleans up, since handing over and hiding the hand still use the slots
    // and the view.
    this.leave();
    super.onDestroyChildren();
  }
}

activityPage(ActivityPage.RedBlue, {
  make: () => RedBlueSupperzzleCell.on(viewOf(UI_RedBlueSupperzzleCell)),
});
