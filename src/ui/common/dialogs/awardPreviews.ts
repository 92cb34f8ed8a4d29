// Small windows that show rewards before they are won, and may let the player claim them.
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { CLAIM, CLAIMED, GO, OK } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import type { Row } from '#core/tables/Tables';
import { ActivityMgr } from '#data/activities/ActivityMgr';
import { NewJumpData } from '#data/jumps/NewJumpData';
import { OneFlag, OneFlagData } from '#data/player/OneFlagData';
import type { Button, Component, List } from '#kit/index';
import type { ItemPair } from '#protocol/index';
import { e } from '#types/events';
import {
  type UI_ComAwardIcon,
  UI_ComCheckAwardWnd,
  UI_ComCheckAwardWnd_2,
  UI_ComCheckJinDuWnd,
} from '#ui/bindings/CommonRes';
import { ComProgressbar } from '#ui/common/controls/ComProgressbar';
import { CAwardIcon } from '#ui/common/icons/CAwardIcon';
import type { ShowRows } from '#ui/framework/Owner';
import { UIWindow } from '#ui/framework/UIWindow';

/**
 * The windows here share a base that sorts the awards and draws each as an icon with name and
 * amount. Two of them can also be tied to a stage of the jigsaw, whose state sets the button's
 * caption and is read again when the button is pressed. The third handles the desktop offer, where
 * a flag and the player's `getWeiDuan` value decide what its two buttons say and do.
 */
type Pair = Readonly<ItemPair>;

/** What the windows are for. */
export const enum Preview {
  Plain = 0,
  /** A stage of the jigsaw activity. */
  Puzzle = 1,
}

/** A stage of the jigsaw and how far the player is with it. */
export interface PuzzleStage {
  curCfg: Row<'ActivityHZLH'>;
  curInfo: { AwardStatu: number };
}

/** `AwardStatu` */
const enum Award {
  Ready = 1,
  Taken = 2,
}

/**
 * Subclasses call `listAwards` from their `onInit`. Their view must have a `list` of award icons,
 * which the type parameter enforces.
 */
abstract class AwardWindow<V extends Component & { list: List<UI_ComAwardIcon> }> extends UIWindow<V> {
  private showAwards!: ShowRows<Pair>;

  protected listAwards(pairs: readonly Pair[]): void {
    this.showAwards = this.rowsOf(this.view.list, CAwardIcon, this.drawAward, { name: true, amount: true });
    this.showAwards(App.U.getSortAwardList(pairs));
  }

  private drawAward(icon: CAwardIcon, pair: Pair): void {
    icon.setConfigData(pair[0], pair[1]);
  }
}

/**
 * The caller must set the usual caption first: this replaces it only for state 1 (claim) or 2
 * (claimed). Any other state, or no stage, leaves the caption alone. Graying is set each time, and
 * only state 2 turns it on.
 */
function showStage(button: Button, stage: PuzzleStage | null): void {
  const state = stage?.curInfo.AwardStatu;
  if (state === Award.Ready) button.title = LMgr.TN(CLAIM);
  if (state === Award.Taken) button.title = LMgr.TN(CLAIMED);
  button.grayed = state === Award.Taken;
}

export class ComCheckAwardWnd extends AwardWindow<UI_ComCheckAwardWnd> {
  static {
    this.register(UI_ComCheckAwardWnd);
  }

  private stage: PuzzleStage | null = null;

  override onInit(
    pairs: readonly Pair[],
    title = '',
    kind = Preview.Plain,
    stage: PuzzleStage | null = null,
  ): void {
    super.onInit();
    const { btn } = this.view;
    this.frame.setTitle(title);
    // A stage handed over with another kind is ignored, which makes the button a plain OK.
    this.stage = kind === Preview.Puzzle ? stage : null;
    btn.title = LMgr.TN(OK);
    showStage(btn, this.stage);
    this.listAwards(pairs);
  }

  protected override regEvent(): void {
    this.view.btn.onClick(this.accept, this);
  }

  private accept(): void {
    const { stage } = this;
    this.hiddenSelf();
    // Without a stage the left side is undefined, so this also guards the uses of `stage` below. A
    // stage in state 2 merely closes the window.
    if (stage?.curInfo.AwardStatu !== Award.Ready) return;
    ActivityMgr.it().C2SActivityHZLHAward(stage.curCfg.Id, stage.curCfg.SwitchId);
  }
}

/** Offers a reward for putting the game on the desktop. */
export class ComCheckAwardWnd_2 extends AwardWindow<UI_ComCheckAwardWnd_2> {
  static {
    this.register(UI_ComCheckAwardWnd_2);
  }

  private static readonly TEXTS = { put: 53207, take: 23008, taken: 21475, notYet: 51519 } as const;
  private isDesktopOffer = false;

  override onInit(pairs: readonly Pair[], title = '', text = '', isDesktopOffer = false): void {
    super.onInit();
    const { desStr, btnType } = this.view;
    this.frame.setTitle(title);
    this.isDesktopOffer = isDesktopOffer;
    desStr.text = text;
    btnType.isOn = isDesktopOffer;
    this.listAwards(pairs);
    // The event redraws just the buttons; awards and text stay as set here.
    this.listen(e.e10037, this.drawButtons);
    this.drawButtons();
  }

  protected override regEvent(): void {
    this.view.btn.onClick(this.put, this);
    this.view.getBtn.onClick(this.take, this);
  }

  private get isOnDesktop(): boolean {
    // The flag is kept as text, so it is compared with '1' and not with a number.
    return OneFlagData.it().getCurTypeFlag(OneFlag.Desktop) === '1';
  }

  /**
   * Taken wins over the flag. `getWeiDuan()` 1 gives a gray "taken"; otherwise flag '1' gives an
   * active "take", and any other flag a gray "not yet".
   */
  private drawButtons(): void {
    const { btn, getBtn } = this.view;
    const { put, take, taken, notYet } = ComCheckAwardWnd_2.TEXTS;
    btn.title = LMgr.TN(this.isDesktopOffer ? put : OK);
    const isTaken = App.P.getWeiDuan() === 1;
    getBtn.title = LMgr.TN(isTaken ? taken : this.isOnDesktop ? take : notYet);
    getBtn.grayed = isTaken || !this.isOnDesktop;
  }

  /**
   * As long as the flag isn't '1', a press on the offer asks for it to be set and keeps the window
   * open, so that the reward can be taken here. With the flag set, or without an offer, the press
   * closes the window.
   */
  private put(): void {
    if (this.isDesktopOffer) ChannelMgr.it().SendToDesktop();
    if (!this.isDesktopOffer || this.isOnDesktop) this.hiddenSelf();
    else OneFlagData.it().requireOneFlagData(OneFlag.Desktop, '1');
  }

  private take(): void {
    // The gray state drawn by `drawButtons` doubles as the check that the reward can be taken.
    if (!this.isDesktopOffer || this.view.getBtn.grayed) return;
    ChannelMgr.it().weiDuanRet(true);
    this.drawButtons();
  }
}

/**
 * The texts arrive ready to show; the window adds only the caption of its button.
 */
export interface Progress {
  titleStr: string;
  minTitleStr: string;
  desStr: string;
  progressBarValue: number;
  progressBarMaxValue: number;
  progressBarDes: string;
  /**
   * Left out, it gives an empty list.
   */
  awardData?: readonly Pair[];
  /** Row of table NewJump that leads to where progress is made; 0 is none. */
  jumpId: number;
}

/** How far the player is with a goal, what it brings, and the way to it. */
export class ComCheckJinDuWnd extends AwardWindow<UI_ComCheckJinDuWnd> {
  static {
    this.register(UI_ComCheckJinDuWnd);
  }

  private jumpId = 0;
  private stage: PuzzleStage | null = null;

  override onInit(progress: Progress, kind = Preview.Plain, stage: PuzzleStage | null = null): void {
    super.onInit();
    const { titleLabelIR, desStr, progressBar, jumpBtn } = this.view;
    this.frame.setTitle(progress.titleStr);
    this.jumpId = progress.jumpId;
    this.stage = kind === Preview.Puzzle ? stage : null;
    titleLabelIR.title = progress.minTitleStr;
    desStr.text = progress.desStr;
    const bar = this.own(ComProgressbar.on(progressBar));
    bar.max = progress.progressBarMaxValue;
    bar.value = progress.progressBarValue;
    bar.label = progress.progressBarDes;
    jumpBtn.title = LMgr.TN(this.jumpId > 0 ? GO : OK);
    // Has to follow the caption above, which it overrides when the stage is ready or taken.
    showStage(jumpBtn, this.stage);
    this.listAwards(progress.awardData ?? []);
  }

  protected override regEvent(): void {
    this.view.jumpBtn.onClick(this.goOn, this);
  }

  /**
   * The stage comes before the jump. State 1 dispatches e50001 with the stage's `SX` and sends no
   * claim itself; state 2 only closes. No stage counts as 0, so a `jumpId` of 12 then leads to row
   * 12, and a `jumpId` of 0 leaves it at closing.
   */
  private goOn(): void {
    const state = this.stage?.curInfo.AwardStatu ?? 0;
    this.hiddenSelf();
    if (state === Award.Ready) CGame.dispatchEvent(e.e50001, this.stage?.curCfg.SX ?? 0);
    else if (state !== Award.Taken && this.jumpId > 0) NewJumpData.jumpByID(this.jumpId);
  }
}
