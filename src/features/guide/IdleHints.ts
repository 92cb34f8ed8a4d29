// Who does nothing for a while is pointed at his next task, and now and then told something in passing.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { FightData } from '#data/battle/FightData';
import { guideSteps } from '#data/guide/guideSteps';
import { FunOpen } from '#data/progress/FunOpen';
import { TaskPlotData } from '#data/tasks/TaskPlotData';
import { now } from '#engine/index';
import { FunOpenType } from '#types/features';
import { GuideKey, GuideSoftType, GuideType } from '#types/guide';
import type { GuideManage } from './GuideManage';

/** Chapters of the story whose tasks are pointed at. */
const TAUGHT_CHAPTERS = 3;
/** ms that a player does nothing but look at his city before he's asked to join others. */
const SETTLING = 5000;
const TASKS = 'TaskWnd';

const seconds = (): number => CGame.time.serverTime;

function hasTask(): boolean {
  const tasks = TaskPlotData.it();
  const isTaught = App.P.getPlot() <= TAUGHT_CHAPTERS;
  return isTaught && (tasks.getFirstTaskData() !== null || tasks.getPlotCompleteData() !== null);
}

export class IdleHints {
  /** Server times of the last touch, and since when a hint shows; 0 for none. */
  private touched = 0;
  private shown = 0;
  /** Engine time at which he was last seen busy. */
  private busyAt = 0;
  /** The window of tasks shows the story. */
  private isAtStory = false;

  constructor(private readonly guide: GuideManage) {}

  forget(): void {
    this.touched = this.shown = 0;
  }

  /** False where a hint would be in the way; other steps may always show. */
  mayShow(): boolean {
    const { guide } = this;
    const { isIdle, isInTasks } = guide.position;
    if (!isIdle && !isInTasks) return true;
    if (isInTasks && !this.isAtStory) return false;
    if (isIdle && (guide.isBusy || !guide.isMapReady || !hasTask())) {
      guide.hideGuideInfo();
      return false;
    }
    if (isInTasks && CGame.ui.getTopPanelName() !== TASKS) {
      this.hide();
      return false;
    }
    this.touched = seconds();
    return true;
  }

  /** Nothing shows, and there is a task to point at. */
  isDue(): boolean {
    return this.shown === 0 && this.touched > 0 && hasTask();
  }

  show(): void {
    this.guide.showGuideInfo();
    this.shown = seconds();
  }

  hide(): void {
    this.guide.hideGuideInfo();
    this.restart();
  }

  /** The wait begins anew. */
  restart(): void {
    this.shown = 0;
    this.touched = seconds();
  }

  onMove(): void {
    this.touched = seconds();
  }

  /** What shows stays for its full time again. */
  stay(): void {
    if (this.shown > 0) this.shown = seconds();
  }

  private get hasWaited(): boolean {
    return seconds() - this.touched > Global.it().getGuideSoftDelayTime();
  }

  private get isOver(): boolean {
    return seconds() - this.shown > Global.it().getGuideHandLightShowTime();
  }

  // ---- each second -------------------------------------------------------------------------------------------------

  eachSecond(): void {
    const { position } = this.guide;
    if (this.guide.isBusy) this.busyAt = now();
    if (this.isJoinDue()) {
      App.F.showJoinFamilyTip = false;
      this.showTip(GuideKey.TIP_JOIN_GUIDE, true, true);
    } else if (position.isIdle) this.remind();
    else if (position.isInTasks && !this.isDue()) position.softNode = GuideSoftType.BASE;
  }

  private remind(): void {
    if (this.guide.isBusy) this.hide();
    else if (this.isDue()) {
      if (this.hasWaited) this.show();
    } else if (this.isOver && !TaskPlotData.it().IsHasTaskComplete()) this.hide();
  }

  private isJoinDue(): boolean {
    const { cityReadyAt, position } = this.guide;
    return (
      App.F.showJoinFamilyTip &&
      position.isIdle &&
      cityReadyAt > 0 &&
      now() - Math.max(cityReadyAt, this.busyAt) >= SETTLING &&
      App.P.getGangId() === 0 &&
      !FightData.it().isDuplicateModel &&
      FunOpen.it().IsFunOpen(FunOpenType.TYPE_1004)
    );
  }

  // ---- the window of tasks -----------------------------------------------------------------------------------------

  onTaskPage(isStory: boolean): void {
    const { position } = this.guide;
    if ((!position.isIdle && !position.isInTasks) || App.P.getPlot() > TAUGHT_CHAPTERS) return;
    this.isAtStory = isStory;
    if (CGame.ui.getTopPanelName() !== TASKS) {
      this.hide();
      return;
    }
    position.softNode = GuideSoftType.TASK_PLOT_BASE;
    if (isStory && this.shown === 0 && this.touched > 0 && this.hasWaited) this.show();
    else if (!isStory || (this.shown > 0 && this.isOver)) this.hide();
  }

  // ---- tips --------------------------------------------------------------------------------------------------------

  /** Once, unless it's forced. */
  showTip(node: GuideKey, force = false, touch = false): void {
    const { guide } = this;
    if (!force && guide.position.finished.has(node)) return;
    const step = guideSteps.at(GuideType.GUIDE_TYPE_TIP, node, 1);
    if (!step) return;
    guide.saveGuideStep(node);
    CGame.ui.showPanel('GuideTipPanel', step.Id, touch);
    guide.stopGuideStep();
    guide.hideGuideInfo();
  }
}
