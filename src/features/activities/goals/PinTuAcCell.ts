// The jigsaw: sixteen pieces over a picture. Each is a goal, and is turned over for its reward; whole lines and the whole
// picture bring more.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import type { Armature } from '#core/movie/Armature';
import { register } from '#core/registry';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import type { Row } from '#core/tables/Tables';
import { ActivityData } from '#data/activities/ActivityData';
import { ActivityMgr } from '#data/activities/ActivityMgr';
import type { Entry } from '#data/activities/entries';
import { countedIn } from '#data/activities/goals';
import { delay } from '#engine/index';
import { type ActivityGoal, AwardStatu, type ItemPair } from '#protocol/index';
import { ActivityPage } from '#types/activities';
import { e } from '#types/events';
import { UI_PinTuAcCell, type UI_TuKuaiCell } from '#ui/bindings/ActivityRes';
import { Preview } from '#ui/common/dialogs/awardPreviews';
import { lightUp } from '#ui/common/effects/lightUp';
import { CItemIcon } from '#ui/common/icons/CItemIcon';
import type { ShowRows } from '#ui/framework/Owner';
import { activityPage, viewOf } from '../hubPages';
import { BtnGetState } from '../parts/boxes';
import { EventPage, type Frame } from '../parts/EventPage';
import { hasClosed } from '../parts/isClosed';

/**
 * Keeps every goal of the jigsaw in one record by place: 1 to 16 for pieces, -1 to -8 for lines, 0
 * for the whole. `upData` rebuilds that record and `draw` shows it. Taps on pieces and lines open
 * dialogs, the box claims directly, and e50001 names a piece to turn. Such a piece first plays its
 * animation and is claimed afterwards; `isTurning` holds off a second one, and `draw` leaves a
 * moving piece alone.
 */
const [PIECES, LINES] = [16, 8];
/** The box for the whole picture; lines count down from -1. */
const WHOLE = 0;
/**
 * Goes to `setState` in the place of an award state, only while a piece turns; no goal has it.
 */
const TURNING = 3;
/** Seconds after which a piece lies there again if its claim was refused or got lost. */
const PATIENCE = 5;

/** A glint on the pieces. */
const LIGHT = 'xuanzhong';

const WHAT_TO_DO = 51212;
const LINE = 51213;
const PIECE = 51214;
const GOAL = 51215;

/**
 * A row of the table with the player's progress on it; a stage exists only where both were found.
 */
interface Stage {
  curCfg: Row<'ActivityHZLH'>;
  curInfo: ActivityGoal;
}

const claim = ({ curCfg: { Id, SwitchId } }: Stage): unknown =>
  ActivityMgr.it().C2SActivityHZLHAward(Id, SwitchId);

const rewardOf = ({ curCfg }: Stage): readonly ItemPair[] => listCell<ItemPair>(curCfg.Reward);

export class PinTuAcCell extends EventPage<UI_PinTuAcCell> {
  static {
    register('PinTuAcCell', this);
  }

  /** By their place: pieces from 1, lines from -1 down. */
  private stages: Record<number, Stage> = {};
  private pieces: UI_TuKuaiCell[] = [];
  private lights: Armature[] = [];
  private lines: BtnGetState[] = [];
  private isTurning = false;
  private showAwards!: ShowRows<Readonly<ItemPair>>;

  override onInit(): void {
    const { view } = this;
    view.desStr.text = LMgr.TN(WHAT_TO_DO);
    // Builds the names tuKuaiBtn_0 to tuKuaiBtn_15. The cast is for the compiler only and lends
    // each the type of the first.
    this.pieces = Array.from({ length: PIECES }, (_, i) => view[`tuKuaiBtn_${i}` as 'tuKuaiBtn_0']);
    // Each at its own pace, so that they seldom glint at once.
    const paceOf = (piece: number): number => 0.7 + ((piece * 7) % PIECES) / 30;
    // Piece 0 gets 0.7, piece 1 gets 0.7 + 7/30 ≈ 0.93. As 7 and 16 share no factor, all sixteen
    // paces differ, between 0.7 and 1.2.
    this.lights = this.pieces.map(({ tukuaiIR }, i) => lightUp(tukuaiIR.loadIcon, LIGHT, paceOf(i)));
    this.lines = Array.from({ length: LINES }, (_, i) =>
      this.own(BtnGetState.on(view[`awardBtn_${i}` as 'awardBtn_0'])),
    );
    this.showAwards = this.rowsOf(view.list, CItemIcon, null, { amount: true });
  }

  protected override regEvent(): void {
    super.regEvent();
    for (const [i, piece] of this.pieces.entries()) {
      piece.tukuaiIR.titleStr.text = `${i + 1}`;
      piece.onClick(() => this.openPiece(i + 1), this);
    }
    // Index 0 becomes -1 and index 7 becomes -8. The extra 1 keeps the first line off 0, the place
    // of the whole picture.
    for (const [i, line] of this.lines.entries()) line.setCB(this.openLine, this, -i - 1);
    this.view.boxGetStateBtn.onClick(this.openWhole, this);
    this.listen(e.e50001, this.turn);
  }

  protected override get frame(): Frame {
    const { ruleBtn, timeStr_0, timeStr_1 } = this.view;
    return { rules: ruleBtn, period: timeStr_0, left: timeStr_1 };
  }

  upData(entry: Entry): void {
    this.showFrame(entry);
    this.view.loadBg.url = entry.cfg.MainIcon;
    // Emptied first, so that no place keeps a stage that is missing from the new data.
    this.stages = {};
    for (const curInfo of countedIn(ActivityData.it().leafOf(entry.cfg))) {
      const curCfg = csvMgr.getDataById('ActivityHZLH', curInfo.DataID);
      // Goals without a row in the table are left out, and their place then counts as running.
      if (curCfg) this.stages[curCfg.SX] = { curCfg, curInfo };
    }
    this.draw();
  }

  protected override onDestroyChildren(): void {
    // The lights were not handed to `own` as the lines were, so they are destroyed here, before
    // the rest is cleaned up.
    for (const light of this.lights) light.destroy();
    super.onDestroyChildren();
  }

  private stateOf(place: number): AwardStatu {
    // A place without a stage counts as running, so nothing can be claimed there.
    return this.stages[place]?.curInfo.AwardStatu ?? AwardStatu.Running;
  }

  private draw(): void {
    for (const [i, piece] of this.pieces.entries()) {
      const state = this.stateOf(i + 1);
      // Set even for a moving piece, so one whose reward has come vanishes at once.
      piece.visible = state !== AwardStatu.Claimed;
      // New data may arrive in the middle of a turn; going on would reset the scale, opacity and
      // state under the animation.
      if (piece.tukuaiIR.fanzhuan.playing) continue;
      // Undoes what a turn may have left behind, so a piece that was not claimed is whole again.
      piece.tukuaiIR.setScale(1, 1);
      piece.tukuaiIR.alpha = 1;
      setState(piece, state);
    }
    for (const [i, line] of this.lines.entries()) line.setBoxState(this.stateOf(-i - 1));
    const { boxGetStateBtn } = this.view;
    const state = this.stateOf(WHOLE);
    // The state's number picks both the look of the button and the picture of the box.
    boxGetStateBtn.getState.selectedIndex = state;
    boxGetStateBtn.loadIcon.url = `pinTu_box_${state}_png`;
    const whole = this.stages[WHOLE];
    this.showAwards(whole ? App.U.getSortAwardList(rewardOf(whole)) : []);
  }

  // ---- taps ----------------------------------------------------------------------------------------------------------

  private openPiece(place: number): void {
    const stage = this.stages[place];
    if (!stage || this.stateOf(place) === AwardStatu.Claimed) return;
    const { curCfg, curInfo } = stage;
    const goal = curCfg.Value;
    // Progress past the goal is cut off: 12 of 10 shows as 10/10 and a full bar.
    const value = Math.min(curInfo.Value, goal);
    const progress = {
      titleStr: LMgr.TN(PIECE),
      minTitleStr: LMgr.TN(GOAL),
      desStr: LMgr.TC(curCfg.Lab),
      progressBarValue: value,
      progressBarMaxValue: goal,
      progressBarDes: `${value}/${goal}`,
      awardData: rewardOf(stage),
      jumpId: hasClosed(curCfg.SwitchId) ? 0 : curCfg.JumpData,
    };
    CGame.ui.showPanel('ComCheckJinDuWnd', progress, Preview.Puzzle, stage);
  }

  private openLine(place: number): void {
    const stage = this.stages[place];
    if (stage) CGame.ui.showPanel('ComCheckAwardWnd', rewardOf(stage), LMgr.TN(LINE), Preview.Puzzle, stage);
  }

  private openWhole(): void {
    const stage = this.stages[WHOLE];
    // There is no dialog for the box: in any other state a tap does nothing.
    if (stage?.curInfo.AwardStatu === AwardStatu.Claimable) claim(stage);
  }

  /** Turns a piece over, then claims its reward. One at a time. */
  private turn(place: number): void {
    // Pieces count from 1 but their array from 0. For the whole or a line the index is negative,
    // no piece is found, and the next line returns.
    const [stage, piece] = [this.stages[place], this.pieces[place - 1]];
    if (!stage || !piece || this.isTurning || this.stateOf(place) !== AwardStatu.Claimable) return;
    // Set before the animation starts, so that a second event during it is turned away.
    this.isTurning = true;
    setState(piece, TURNING);
    piece.tukuaiIR.fanzhuan.play(() => {
      this.isTurning = false;
      // Uses the stage found at the start, even if `upData` has replaced the record during the
      // animation.
      claim(stage);
      // By then a claimed piece is hidden and stays so, while an unclaimed one is drawn anew.
      // Nothing is drawn if the page is no longer shown or another piece is turning.
      delay(PATIENCE * 1000, () => this.isShow() && !this.isTurning && this.draw());
    });
  }
}

function setState(piece: UI_TuKuaiCell, state: number): void {
  // The piece and its inner part each have a state of their own, and the two must not drift apart.
  piece.getState.selectedIndex = piece.tukuaiIR.getState.selectedIndex = state;
}

activityPage(ActivityPage.Jigsaw, {
  make: () => PinTuAcCell.on(viewOf(UI_PinTuAcCell)),
  backdrop: ({ cfg }) => cfg.AcTypeBg,
});
