// Hears of what the player does, and tells the tutorial when a step is done or its guide is in the way.
import { CGame } from '#core/hub/CGame';
import { questions } from '#core/net/questions';
import { SceneManager } from '#core/scenes/SceneManager';
import type { GuideStep } from '#data/guide/GuideStep';
import { TaskPlotData } from '#data/tasks/TaskPlotData';
import { delay, now, type TouchEvent } from '#engine/index';
import type { KitObject } from '#kit/index';
import { cityBuildings } from '#map/data/cityBuildings';
import { cityUnits } from '#map/data/cityUnits';
import { BuildType, type GameReplies, type Received } from '#protocol/index';
import { e } from '#types/events';
import { GuideActType, GuideSoftType, GuideType } from '#types/guide';
import type { GuideManage } from './GuideManage';
import { hasGivenWay, isButtonSeen } from './isDoneAlready';
import { isMergedFor } from './mergeRules';
import { offerLifeCard } from './offerLifeCard';
import { Match, matchTouch } from './touchRules';
import { WindowTriggers } from './WindowTriggers';

/** Pixels after which a finger means to move the map. */
const MOVED = 5;
/** ms until an answer is looked for again. */
const ANSWER = 100;
/**
 * onBuilt counts how many of these three kinds stand in the city.
 */
const GROUNDS: readonly number[] = [
  BuildType.InfantryGround,
  BuildType.CavalryGround,
  BuildType.ArcherGround,
];

/**
 * Turns events into one of three outcomes for the current step: it is completed through
 * checkNextStep, its guide is ended, or it is shown again. The step is asked for anew in each
 * handler, since an earlier event may have changed it.
 */
export class Triggers {
  /**
   * Where the finger went down, in stage coordinates; onTouchMove measures from here.
   */
  private touchX = 0;
  private touchY = 0;
  /** The last touch didn't fit: the click that follows may. */
  private awaitsClick = false;
  /** The step whose button has made room for others; 0 for none. */
  private gaveWay = 0;
  private readonly windows: WindowTriggers;

  constructor(private readonly guide: GuideManage) {
    this.windows = new WindowTriggers(guide);
  }

  /**
   * Clears what is remembered of earlier touches and steps, so that none of it is applied to
   * another guide.
   */
  forget(): void {
    this.awaitsClick = false;
    this.gaveWay = 0;
  }

  listen(): void {
    const { event, stageMain: stage } = CGame;
    // Handlers passed as methods need the third argument to keep their this; the arrows below hold
    // it already and mostly drop what the event carries.
    const { guide } = this;
    stage.on('touchBegin', this.onTouchBegin, this);
    stage.on('touchMove', this.onTouchMove, this);
    stage.on('touchEnd', this.onTouchEnd, this);
    event.on(e.e96666, this.onClick, this);
    event.on(e.e99999, this.eachSecond, this);
    this.windows.listen();

    event.on(e.e21019, this.onSliderAtEnd, this);
    event.on(e.e21006, this.onMerged, this);
    event.on(e.e21007, this.onRepaired, this);
    event.on(e.e20018, () => this.completeIf(GuideActType.TYPE_OPEN_BOX), this);
    event.on(e.e21008, this.onAreaUnlocked, this);
    event.on(e.e20017, this.onBuilt, this);
    event.on(e.e20100, () => this.completeIf(GuideActType.TYPE_MATCH_RETURN), this);
    event.on(e.e17001, this.onTasks, this);
    event.on(e.e17004, this.onStory, this);
    event.on(e.e63007, () => guide.checkSpaceGuideInfo(), this);
    event.on(e.e17005, (isStory) => guide.hints.onTaskPage(isStory), this);
    event.on(e.e20088, (area) => guide.functions.onAreaOpened(area), this);

    event.on(e.e10017, this.onBuildList, this);
    event.on(e.e10030, this.onBuildListIn, this);
    event.on(e.e20004, this.onBuildingChosen, this);
    event.on(e.e10009, () => this.endIf(GuideActType.TYPE_CREATE_BUILD), this);
    // These two events end a guide whatever its step, while the one before ends it just at a step
    // of its own type. The main tutorial is spared by all three.
    event.on(e.e20002, () => this.endUnlessMain(), this);
    event.on(e.e21011, () => this.endUnlessMain(), this);
  }

  // ---- touches -----------------------------------------------------------------------------------------------------

  private onTouchBegin({ stageX, stageY }: TouchEvent): void {
    this.touchX = stageX;
    this.touchY = stageY;
  }

  /** Who moves the map wants to look for himself. */
  private onTouchMove({ stageX, stageY }: TouchEvent): void {
    const { guide } = this;
    const { isSoft, isIdle, isInTasks, softNode } = guide.position;
    // Guides that aren't soft go on while the map is moved.
    if (!isSoft) return;
    if (isIdle || isInTasks) {
      // With nothing but hints to disturb, a move merely starts the wait for the next hint again.
      guide.hints.onMove();
      return;
    }
    if (softNode === 0) return;
    // The longer of the two axes counts, not the diagonal: 4 across and 4 down is still a tap, 5
    // across with 0 down ends the guide.
    const far = Math.max(Math.abs(stageX - this.touchX), Math.abs(stageY - this.touchY));
    if (far < MOVED) return;
    const type = guide.getCurrentConfig()?.Type;
    // Merging is done by moving.
    const isMerge = type === GuideActType.TYPE_COMP_BUILD || type === GuideActType.TYPE_COMP_ARMY;
    // Without a step the type is undefined, and there is nothing to end.
    if (type !== undefined && !isMerge) this.end();
  }

  /** Before the click that the same touch makes. */
  private onTouchEnd({ target, time }: TouchEvent): void {
    // A touch gets the first try at the step. If it doesn't fit, or checkNextStep returns false,
    // awaitsClick gives the button's click a second try in onClick.
    if (!this.guide.getCurrentConfig()) this.guide.hideGuideInfo();
    else this.awaitsClick = !this.check(CGame.getFullPath(target), false, time);
    // Put off so that the click of this same touch is handled before the buttons are looked at.
    delay(0, this.followButtons, this);
  }

  /** Once the touch has done its work: on to battle when soldiers are chosen, and back when they are let go again. */
  private followButtons(): void {
    const { guide } = this;
    const { previous, current, next } = guide.position;
    // Say step 7 has a button that gives way to the next step's: 7 is noted and the guide shown
    // anew. When 7 has become the previous step and its button is seen again, the guide goes back
    // to it. The note keeps that from happening to a previous step that was simply done.
    if (current && hasGivenWay(current, next)) {
      this.gaveWay = current.Id;
      guide.showGuideInfo();
    } else if (!previous || !current) this.gaveWay = 0;
    else if (hasGivenWay(previous, current)) this.gaveWay = previous.Id;
    else if (previous.Id === this.gaveWay && isButtonSeen(previous)) guide.goBackTo(previous);
  }

  private onClick(button: KitObject): void {
    // The step may have gone between touch and click, and then there is nothing to end.
    const isDue = this.awaitsClick && this.guide.getCurrentConfig() !== null;
    // Neither touch nor click fitted, so the player is doing something else and the guide ends.
    if (isDue && !this.check(CGame.getFullPath(button), true)) this.end();
  }

  /** Whether the touch belongs to the step. */
  private check(path: string, isButton: boolean, time = now()): boolean {
    const { guide } = this;
    const step = guide.getCurrentConfig();
    if (!step) return false;
    const { target } = guide.position;
    // The rules also get the following step, so a match can depend on what comes next.
    const match = matchTouch(step, { path, isButton, time, target, next: guide.getNextStepConfig() });
    const isWayThere =
      step.GuideType === GuideType.GUIDE_TYPE_SOFT &&
      (step.NodeIndex === GuideSoftType.GOTO_CITY_SCENE || step.NodeIndex === GuideSoftType.GOTO_WORLD_SCENE);
    // The two soft steps that lead to another scene aren't completed by their touch. A full match
    // there only shows the guide again, and still counts as fitting.
    if (match === Match.Done && !isWayThere) {
      // A plain touch completes the step at once and passes on the result; a button's click may
      // have to wait, so it is reported as fitting straight away.
      if (!isButton) return guide.checkNextStep(true);
      this.goOnAfterClick(step);
      return true;
    }
    // The touch belongs to the step but doesn't finish it, so the pointer is put up again.
    if (match === Match.Again || match === Match.Done) guide.showGuideInfo();
    return match !== Match.None;
  }

  /**
   * In the main tutorial the button does its work first, since the next step may close its window. Other guides would end
   * with the window that the button closes.
   */
  private goOnAfterClick({ Id }: GuideStep): void {
    const { guide } = this;
    // The id is carried along because the step may have changed by the time the delayed call runs.
    if (!guide.position.isMain) guide.checkNextStep(true);
    else delay(0, () => this.goOnFrom(Id));
  }

  /** What a lesson's last click brings comes first: the next words would only flash up before it. */
  private goOnFrom(id: number): void {
    const { guide } = this;
    // Another step has taken over meanwhile; completing that one would skip it.
    if (guide.getCurrentConfig()?.Id !== id) return;
    // Applies to the last step, which has no next. While the player waits for an answer this looks
    // again after 100 ms, until the answer is in or the step has changed.
    if (!guide.position.next && questions.isPlayerWaiting) delay(ANSWER, () => this.goOnFrom(id));
    else guide.checkNextStep(true);
  }

  // ---- ends --------------------------------------------------------------------------------------------------------

  private end(): void {
    // Hides the pointer and then drops the step, whichever guide is running; callers that must
    // spare the main tutorial check for it themselves.
    this.guide.hideGuideInfo(true);
    this.guide.stopGuideStep();
  }

  private endUnlessMain(): void {
    if (!this.guide.position.isMain) this.end();
  }

  private endIf(type: GuideActType): void {
    if (!this.guide.position.isMain && this.guide.getCurrentConfig()?.Type === type) this.end();
  }

  /**
   * For events that prove by themselves that a step of this type is done; no other detail is
   * compared.
   */
  private completeIf(type: GuideActType): void {
    if (this.guide.getCurrentConfig()?.Type === type) this.guide.checkNextStep(true);
  }

  // ---- what happens in the city ------------------------------------------------------------------------------------

  private onSliderAtEnd(name: string): void {
    const step = this.guide.getCurrentConfig();
    // The step's BtnName need only contain the slider's name.
    if (step?.Type === GuideActType.TYPE_DRAG_SLIDER && step.BtnName.includes(name))
      this.guide.checkNextStep(true);
  }

  private onMerged(merged: Received<GameReplies['S2C_MCMerge']>['Objs']): void {
    const { guide } = this;
    const step = guide.getCurrentConfig();
    // A reply without a list counts as one with no results.
    const results = (merged ?? []) as Parameters<typeof isMergedFor>[2];
    if (!step || !isMergedFor(step, guide.position.target, results)) return;
    // The lock on a level belongs to this step and must be gone before the next one begins.
    if (step.Type === GuideActType.TYPE_DRAG_ARMY) guide.lockedCompLevel = 0;
    CGame.dispatchEvent(e.e21005);
    guide.checkNextStep(true);
  }

  private onRepaired(id: string): void {
    const unit = cityUnits.getCityUnitByID(id);
    const step = this.guide.position.current;
    // The id may belong to no unit, or to one that isn't a building; neither completes the step.
    if (step?.Type !== GuideActType.TYPE_REPAIR || !unit?.IsBuildUnit) return;
    if (unit.cfgID === step.BuildType) this.guide.checkNextStep(true);
  }

  private onAreaUnlocked(area: number): void {
    const { guide } = this;
    const step = guide.getCurrentConfig();
    if (!step) return;
    // For this type BuildType holds the number of the area: a step with 4 is completed by area 4
    // alone. TYPE_AUTO_UNLOCK below takes whichever area was unlocked.
    const isMeant = step.Type === GuideActType.TYPE_MAP_UNLOCK && step.BuildType === area;
    if (isMeant || step.Type === GuideActType.TYPE_AUTO_UNLOCK) guide.checkNextStep(true);
    else if (guide.isInSoftGuide) {
      // He was led here.
      if (step.Type === GuideActType.TYPE_SOFT_UNLOCK_MAP) this.end();
      // Told of the area whether or not a guide led here, and after that guide has ended.
      guide.functions.onAreaUnlocked(area);
    } else guide.showGuideInfo();
  }

  private onBuilt(type: number): void {
    const { guide } = this;
    const step = guide.getCurrentConfig();
    if (guide.position.isMain) {
      // In the main tutorial a finished building can complete the step but has no further effect,
      // hence the return.
      if (step?.Type === GuideActType.TYPE_CITY_MENU && step.BuildType === type) guide.checkNextStep(true);
      return;
    }
    // Being led to build ends here, without an offer. Otherwise a new training ground brings the
    // offer once at least two kinds stand: infantry alone gives 1 and no offer, infantry and
    // archers give 2.
    if (step?.NodeIndex === GuideSoftType.CREATE_BUILD) {
      guide.hideGuideInfo();
      guide.stopGuideStep();
    } else if (
      GROUNDS.includes(type) &&
      GROUNDS.filter((ground) => cityBuildings.isHasBuildBuilding(ground)).length > 1
    )
      offerLifeCard();
  }

  private onTasks(): void {
    const step = this.guide.getCurrentConfig();
    if (step?.Type !== GuideActType.TYPE_TASK_COMPLETE) return;
    const task = TaskPlotData.it().getFirstTaskData();
    // The step names its task in Value. Both must hold: that task is the first one now, and it is
    // finished.
    if (task?.Id === step.Value && TaskPlotData.it().IsPlotTaskFinish(task)) this.guide.checkNextStep(true);
  }

  private onStory(): void {
    const { position, tasks } = this.guide;
    // Idle and in the tasks' window the position is soft too, but there he isn't being led
    // anywhere.
    const isLed = position.isSoft && !position.isIdle && !position.isInTasks;
    // Done before the check below, which then finds the finished errand's guide already gone.
    if (isLed && tasks.isErrandDone) this.end();
    this.guide.checkSpaceGuideInfo();
  }

  // ---- the list of buildings ---------------------------------------------------------------------------------------

  private onBuildList(): void {
    const step = this.guide.getCurrentConfig();
    // A step that points at a button with "create" in its name keeps its guide while the list
    // opens; otherwise the guide is hidden until onBuildListIn.
    const isMeant = step?.Type === GuideActType.TYPE_CLICK_BTN && step.BtnName.includes('create');
    if (!isMeant) this.guide.hideGuideInfo();
  }

  /** What is in it can be pointed at. */
  private onBuildListIn(): void {
    // The call also ends a soft guide that doesn't fit. When it returns false, which includes
    // having no step, the guide is shown again.
    if (!this.onBuildingChosen()) this.guide.showGuideInfo();
  }

  /** True when the player goes his own way. */
  private onBuildingChosen(): boolean {
    const step = this.guide.getCurrentConfig();
    // Only a soft guide can be left this way, and not at the step that is itself about putting up
    // a building.
    const isLeft =
      step?.GuideType === GuideType.GUIDE_TYPE_SOFT && step.Type !== GuideActType.TYPE_CREATE_BUILD;
    if (!isLeft) return false;
    this.guide.stopGuideStep();
    this.guide.hideGuideInfo();
    CGame.dispatchEvent(e.e20059);
    return true;
  }

  // ---- each second -------------------------------------------------------------------------------------------------

  private eachSecond(): void {
    const { guide } = this;
    // Outside the game proper, or while the guide isn't heard, the pointer is hidden anew each
    // second and nothing below runs.
    if (!SceneManager.it().isLoginGame || !guide.isHeard) {
      guide.hideGuideInfo();
      return;
    }
    if (!guide.isMapReady) return;
    guide.takeUpLesson();
    // Buttons can also come and go without a touch, so they are looked at here as well.
    this.followButtons();
    if (guide.position.isMain) guide.resume();
    // The order gives precedence: a guide to a function is tried if the first check returns false,
    // and hints get their turn only when both do.
    if (!guide.checkSpaceGuideInfo() && !guide.functions.checkFunGuide()) guide.hints.eachSecond();
  }
}
