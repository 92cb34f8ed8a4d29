// What opening and closing windows means for the step that is due.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import type { GuideStep } from '#data/guide/GuideStep';
import { delay, now } from '#engine/index';
import { e } from '#types/events';
import { GuideActType, GuideSoftType, GuideType } from '#types/guide';
import { isCelebration } from './celebrations';
import type { GuideManage } from './GuideManage';
import { awaitsDeed } from './isDoneAlready';

/** Steps that are done in a window. */
const IN_WINDOWS: readonly GuideActType[] = [
  GuideActType.TYPE_CLICK_BTN,
  GuideActType.TYPE_CREATE_BUILD,
  GuideActType.TYPE_UPGRADE_COLLEGE,
  GuideActType.TYPE_CLICK_UI,
];
const TOLD: readonly GuideActType[] = [GuideActType.TYPE_TALK, GuideActType.TYPE_STORY];

/**
 * ms: what has waited behind a closed window, or is asked for then, shows before a lesson goes on, which may close all that
 * is open.
 */
const NEXT = 300;

const DAY_LIST = 'TodayFunListPanel';
const WAITING = 'CommonDelayPanel';
const VICTORY = 'FightVictoryWnd';
const DEFEAT = 'FightDefeatWnd';
const BATTLE = 'FightPVEWnd';

const takesScreen = (window: string): boolean => window === BATTLE || CGame.ui.is(window, 'presentation');

const isDoneIn = (step: GuideStep | null, window: string): boolean =>
  step !== null && IN_WINDOWS.includes(step.Type) && window.includes(step.PanelName);

export class WindowTriggers {
  constructor(private readonly guide: GuideManage) {}

  listen(): void {
    CGame.event.on(e.e21001, this.onShown, this);
    CGame.event.on(e.e21020, this.onShown, this);
    CGame.event.on(e.e21002, this.onClosed, this);
  }

  private end(): void {
    this.guide.hideGuideInfo(true);
    this.guide.stopGuideStep();
  }

  // ---- a window opens ----------------------------------------------------------------------------------------------

  private onShown(window: string): void {
    if (CGame.ui.is(window, 'passing')) return;
    const { guide } = this;
    if (guide.functions.checkFunGuide(window)) return;
    if (window === DAY_LIST) guide.hideGuideInfo();
    if (window === DAY_LIST || window === WAITING) return;
    const step = guide.getCurrentConfig();
    if (step) this.goOnIn(window, step);
    else if (guide.position.isIdle || guide.position.isInTasks) guide.hints.hide();
  }

  /** Whichever way he took to the next step's window. */
  private hasArrived(window: string, { Type, PanelName }: GuideStep): boolean {
    if (window === 'BuildUnlockInfoPanel' && Type === GuideActType.TYPE_MAP_UNLOCK_COMPLETE) return true;
    const isElsewhere = !TOLD.includes(Type) && PanelName !== window;
    return this.guide.position.isMain && isElsewhere && isDoneIn(this.guide.getNextStepConfig(), window);
  }

  private goOnIn(window: string, step: GuideStep): void {
    const { guide } = this;
    if (this.hasArrived(window, step)) guide.checkNextStep(true);
    else if (isCelebration(window) && (guide.position.isMain || step.Type === GuideActType.TYPE_TALK))
      guide.hideGuideInfo();
    else if (!guide.isInSoftGuide && takesScreen(window)) CGame.ui.setPanelVisible('GuideWnd', false);
    else if (step.Type === GuideActType.TYPE_GOTO_DUPLICATE) this.goToBattle(window, step);
    else this.keepOrEnd(window, step);
  }

  /** Of some areas it's shown first what they hold. */
  private goToBattle(window: string, step: GuideStep): void {
    const { guide } = this;
    const isPlan = window.includes('FightNewPlanWnd');
    if (!isPlan && !isDoneIn(guide.getNextStepConfig(), window)) {
      this.keepOrEnd(window, step);
      return;
    }
    guide.checkNextStep(true);
    const isLater =
      !isDoneIn(guide.getCurrentConfig(), window) && isDoneIn(guide.getNextStepConfig(), window);
    if (isLater) guide.checkNextStep(true);
  }

  /** Any window but the one that is meant ends a guide besides the main tutorial. */
  private keepOrEnd(window: string, step: GuideStep): void {
    const { guide } = this;
    if (guide.position.isMain || !CGame.ui.hasPanelOpen() || TOLD.includes(step.Type)) return;
    const next = guide.getNextStepConfig();
    if (isDoneIn(step, window)) guide.showGuideInfo();
    else if (next && TOLD.includes(next.Type)) return;
    else if (isDoneIn(next, window)) {
      CGame.ui.setPanelVisible('GuideWnd', true);
      // He has taken another way there, such as a hero of his choice.
      guide.checkNextStep(true);
    } else this.end();
  }

  // ---- a window closes ---------------------------------------------------------------------------------------------

  private onClosed(window: string): void {
    if (CGame.ui.is(window, 'passing')) return;
    const { guide } = this;
    guide.functions.checkFunGuide();
    const step = guide.getCurrentConfig();
    if (step) this.leave(window, step);
    guide.checkSpaceGuideInfo();
    if (isCelebration(window)) {
      guide.restsUntil = now() + NEXT;
      delay(NEXT, () => guide.position.isSoft || guide.resume());
    }
    guide.tasks.resume();
  }

  private leave(window: string, step: GuideStep): void {
    const { guide } = this;
    if (window === DEFEAT && step.PanelName === VICTORY) guide.sendJumpMessage();
    else if (window === 'PlotTaskOpenWnd' && step.Type === GuideActType.TYPE_SHOW_PLOT_OPEN)
      guide.checkNextStep(true);
    else if (window === step.PanelName) {
      if (awaitsDeed(step)) guide.syncGuildInfo();
      else this.leaveOwn(window);
    } else if (guide.position.isMain || this.mayEnd(window, step)) this.afterwards(window);
  }

  private leaveOwn(window: string): void {
    const { guide } = this;
    if (!guide.getNextStepConfig() || window === VICTORY) guide.checkNextStep(true);
    else if (!guide.position.isMain) {
      guide.stopGuideStep();
      guide.hideGuideInfo();
    }
  }

  /** False when the closed window leaves the step as it is. */
  private mayEnd(window: string, step: GuideStep): boolean {
    const { guide } = this;
    const isOpen = step.PanelName !== '' && CGame.ui.getPanelByName(step.PanelName) !== null;
    if (step.Type === GuideActType.TYPE_TALK || isDoneIn(step, window) || isOpen) return false;
    const isSoftStep = step.GuideType === GuideType.GUIDE_TYPE_SOFT;
    if (isSoftStep && step.NodeIndex !== GuideSoftType.BATTLE_MONSTER_EX) {
      guide.stopGuideStep();
      guide.hideGuideInfo();
    }
    return true;
  }

  private afterwards(window: string): void {
    const { guide } = this;
    if (CGame.ui.hasPanelOpen()) return;
    if (window === 'CommonGetRewardPanel' && App.P.getTaskMData().getFirstMainTask()) guide.hideGuideInfo();
    if (guide.position.isIdle) guide.showGuideInfo();
  }
}
