// Leads players through the game: knows where each stands in the tutorial, shows the step that is due and goes on when
// it's done. Who notices that are `Triggers`; `functionGuides` and `taskGuides` begin guides besides the main tutorial.
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { Global } from '#core/config/Global';
import { CGame } from '#core/hub/CGame';
import type { Ports } from '#core/hub/ports';
import { service } from '#core/hub/services';
import { Net } from '#core/net/Net';
import { register } from '#core/registry';
import { SceneManager } from '#core/scenes/SceneManager';
import { journey } from '#core/start/journey';
import { GuideMgr } from '#data/guide/GuideMgr';
import { GuidePosition } from '#data/guide/GuidePosition';
import type { GuideStep } from '#data/guide/GuideStep';
import { guideSteps } from '#data/guide/guideSteps';
import { FunOpen } from '#data/progress/FunOpen';
import { FirstRechargeData } from '#data/recharge/FirstRechargeData';
import { delay, now } from '#engine/index';
import { cityAreas } from '#map/data/cityAreas';
import { type ChapterObj, MTaskType } from '#protocol/index';
import type { UnionTaskModel } from '#types/cdef/index';
import { e } from '#types/events';
import { FunOpenType } from '#types/features';
import { GuideActType, GuideKey, GuideSoftType, GuideType } from '#types/guide';
import { TipsRedBagView } from '#ui/common/effects/TipsRedBagView';
import type { UIManage } from '#ui/framework/UIManage';
import { isCelebrating } from './celebrations';
import { FunctionGuides } from './FunctionGuides';
import { GuideAnswers } from './GuideAnswers';
import { IdleHints } from './IdleHints';
import { hasGivenWay, isDoneAlready } from './isDoneAlready';
import { isWithinMeans } from './means';
import { canWin } from './nextBattle';
import { offerLifeCard } from './offerLifeCard';
import { hereOrWayThere } from './redirect';
import { TaskGuides } from './TaskGuides';
import { Triggers } from './Triggers';
import { TaskLine } from './taskPlaces';

type Port = Ports['GuideManage'];

const FIRST_BATTLE = 3;
/** Seconds after which a story counts as broken off. */
const LONGEST_SILENCE = 8;

/** Steps that are done one by one until there's enough, and ms that an answer takes. */
const ONE_BY_ONE: readonly GuideActType[] = [
  GuideActType.TYPE_CREATE_ARMY,
  GuideActType.TYPE_COMP_ARMY,
  GuideActType.TYPE_COMP_BUILD,
];
const ANSWER = 400;

const isOver = (ui: UIManage): boolean =>
  ['FightVictoryWnd', 'FightDefeatWnd'].some((window) => ui.getPanelByName(window) !== null);

/** The window tells him to grow stronger first: no hand points into the battle. */
const isAdvisedAgainst = ({ PanelName }: GuideStep): boolean =>
  PanelName === 'BuildUnlockInfoPanel' &&
  CGame.ui.getPanel('BuildUnlockInfoPanel')?.view?.Guards.isOn === true;

export class GuideManage extends GuideAnswers implements Port {
  static {
    register('GuideManage', this);
  }

  private static readonly instance = new GuideManage();

  readonly position = new GuidePosition();
  readonly functions = new FunctionGuides(this);
  readonly hints = new IdleHints(this);
  readonly tasks = new TaskGuides(this);
  private readonly triggers = new Triggers(this);
  private isListening = false;
  /** A map is ready: hints and guides of functions may come. */
  isMapReady = false;
  /** Engine time at which the whole city had loaded; 0 before. */
  cityReadyAt = 0;
  /** Engine time until which no step comes up: what was celebrated has just closed, and there may be more, or news come. */
  restsUntil = 0;
  private hasOpenedMainScreen = false;

  /** The lesson of the main tutorial that he has left, since he lacked the means for it; 0 for none. */
  private waiting = 0;
  /** Seconds of a story in which nobody has said anything. */
  private silence = 0;

  /** Others tell how far the opening is. */
  isInitMovieComplete = false;
  isGuildBegin = false;
  isFirstTouchReplair = false;
  lockedCompLevel = 0;

  static it(): GuideManage {
    return GuideManage.instance;
  }

  // ---- a login -----------------------------------------------------------------------------------------------------

  initGuidInfo(): void {
    if (this.isListening) return;
    this.isListening = true;
    this.triggers.listen();
  }

  /** Full: also what the player has behind him. */
  cleanData(full = false): void {
    this.hasOpenedMainScreen = this.isInitMovieComplete = this.isGuildBegin = false;
    this.isFirstTouchReplair = this.isMapReady = false;
    this.lockedCompLevel = this.cityReadyAt = this.waiting = 0;
    Object.assign(this.position, { softNode: 0, softStep: 0, target: 0 });
    this.hints.forget();
    this.functions.forget();
    this.triggers.forget();
    if (full) this.position.forget();
    this.hideGuideInfo(true);
  }

  updateGuidHistory(finished: readonly number[]): void {
    if (this.position.restore(finished)) this.stopGuideStep();
    this.isInitMovieComplete = this.position.mainNode > GuideKey.NEW_ROLE_GUILD;
  }

  clearTestInfo(): void {}

  /** The battle of the first areas needs the area to be open. */
  checkFirstDuplicateInfo(): void {
    const { position } = this;
    if (!position.isMain || position.node !== GuideKey.FirstDuplicateCheckIdx) return;
    if (cityAreas.getCurrentDuplicateUnlockIndex() === FIRST_BATTLE) position.node--;
  }

  /** A map view is ready. */
  startHandCheck(): void {
    this.isMapReady = true;
    this.showGuideInfo();
  }

  /** Everything of the city is there. */
  startExGuideCheck(): void {
    this.cityReadyAt = now();
    this.functions.checkSpaceGuideInfo();
  }

  checkAndShowGuideInfo(): void {
    if (this.position.isSoft) this.position.softNode = GuideSoftType.BASE;
    this.showGuideInfo();
  }

  // ---- showing a step ----------------------------------------------------------------------------------------------

  /** On the way back into the game the line leads to other servers for a while. */
  get isHeard(): boolean {
    return Net.getConnection().getIsConnect() && !journey.isReturning;
  }

  showGuideInfo(): void {
    if (!SceneManager.it().isLoginGame) return;
    const { position } = this;
    if (!this.isHeard) {
      this.hideGuideInfo();
      return;
    }
    if (!this.hints.mayShow()) return;
    const step = position.current;
    if (step) this.show(step);
    else if (!position.isSoft && !this.isNewUser) {
      this.rest();
      this.showGuideInfo();
    }
  }

  private show(step: GuideStep): void {
    const { position } = this;
    if (step.GuideType !== GuideType.GUIDE_TYPE_SOFT) this.remember(step);
    if (!position.isSoft) TipsRedBagView.it().destroy();
    if (isDoneAlready(step) && position.isMain) this.passLesson();
    else if (hasGivenWay(step, position.next)) this.checkNextStep(true);
    else if (this.lacksMeans) this.hideGuideInfo();
    else if (!position.isMain && isAdvisedAgainst(step)) this.giveUp();
    else if (step.Type === GuideActType.TYPE_NEW_GUIDE) CGame.ui.showPanel('GuideBeginPanel');
    else if (step.Type === GuideActType.TYPE_STORY) this.tell(step);
    else if (this.isWordsBeforeNews(step)) this.hideGuideInfo();
    else this.point(step);
  }

  /** Until he can pay for what the lesson teaches, or win it, the screen is his. */
  protected get lacksMeans(): boolean {
    const step = this.position.current;
    return this.position.isMain && step !== null && !isWithinMeans(step);
  }

  /** He wants to be led elsewhere: only a lesson for which he lacks the means lets him go. */
  letGo(): boolean {
    if (this.lacksMeans) {
      this.waiting = this.position.node;
      this.rest();
    }
    return !this.position.isMain;
  }

  /** The lesson that he has left goes on as soon as he can and has nothing else to do. */
  takeUpLesson(): void {
    const steps = guideSteps
      .ofKind(GuideType.GUIDE_TYPE_MAIN)
      .filter(({ NodeIndex }) => NodeIndex === this.waiting);
    const [first] = steps;
    const isFree = this.position.isIdle && !this.isBusy && !service('BattleMgr')?.getGoFight();
    if (!first || !isFree || !isWithinMeans(first)) return;
    this.waiting = 0;
    this.position.begin(GuideType.GUIDE_TYPE_MAIN, first.NodeIndex);
    // Nobody explains what he has done meanwhile.
    this.position.step = (steps.find(isDoneAlready) ?? first).Step;
    this.showGuideInfo();
  }

  /** What a level has opened is told first: the next words would only flash up before it. `resume` brings them. */
  private isWordsBeforeNews({ Type }: GuideStep): boolean {
    const areNewsComing = Net.isAsked('C2S_OpenFlag') || now() < this.restsUntil;
    return this.position.isMain && Type === GuideActType.TYPE_TALK && areNewsComing;
  }

  private giveUp(): void {
    this.hideGuideInfo(true);
    this.stopGuideStep();
  }

  /** What the lesson leads to has happened. */
  private passLesson(): void {
    const { position } = this;
    // A battle's buttons go with it.
    if (position.current?.Type === GuideActType.TYPE_MAP_UNLOCK_COMPLETE)
      while (position.next?.Type === GuideActType.TYPE_CLICK_BTN) position.step++;
    this.checkNextStep(true);
  }

  /** A guide of another kind counts as done with its second step. */
  private remember({ Id, GuideType: kind, Step, NodeIndex }: GuideStep): void {
    const { finished } = this.position;
    const seen = GuideSoftType.GUIDE_STEP_HEAD + Id;
    if (!finished.has(seen)) this.saveGuideStep(seen);
    if (kind !== GuideType.GUIDE_TYPE_MAIN && Step > 1 && !finished.has(NodeIndex))
      this.saveGuideStep(NodeIndex);
  }

  /** The map plays the story and calls `checkNextStep` at its end. */
  private tell({ Value }: GuideStep): void {
    if (Value > 0) {
      this.hideGuideInfo();
      CGame.dispatchEvent(e.e20058, Value);
    } else {
      this.position.step++;
      this.showGuideInfo();
    }
  }

  private point(step: GuideStep): void {
    const { position } = this;
    const overlay = CGame.ui.getPanel('GuideWnd') ?? CGame.ui.showPanel('GuideWnd');
    const waits = position.isMain || step.Type === GuideActType.TYPE_TALK;
    if (!overlay || (waits && isCelebrating())) return;
    const isOnMainScreen = step.PanelName.includes('HudWnd');
    if (
      step.NodeIndex === Global.it().getUnlockHUDGuideStepIndex() &&
      isOnMainScreen &&
      !this.hasOpenedMainScreen
    ) {
      this.hasOpenedMainScreen = true;
      CGame.dispatchEvent(e.e21003);
    }
    const hasTarget = position.isSoft ? !position.isIdle && !position.isInTasks : this.isInFunGuide;
    overlay.visible = true;
    overlay.showGuideInfo(step, hasTarget ? position.target : 0);
  }

  /** `clean`: the overlay forgets the step as well. */
  hideGuideInfo(clean = false): void {
    CGame.ui?.getPanel('GuideWnd')?.clean(clean);
    CGame.dispatchEvent(e.e21005);
  }

  /** Something that the hand points at has moved. */
  syncGuildInfo(): void {
    CGame.ui.getPanel('GuideWnd')?.syncDisplay();
  }

  /**
   * Each second of the main tutorial: whatever has hidden its step or broken off a story, it goes on once nothing else is
   * in the way.
   */
  resume(): void {
    const { ui } = CGame;
    const step = this.position.current;
    const type = step?.Type;
    const isFighting = ui.getPanelByName('FightPVEWnd') !== null && !isOver(ui);
    const isShowing = ui.getPanel('GuideWnd')?.isShowing === true;
    if (isCelebrating() && isShowing) this.hideGuideInfo();
    if (isFighting || isCelebrating() || now() < this.restsUntil) return;
    if (type === GuideActType.TYPE_NEW_GUIDE && ui.getPanel('GuideBeginPanel')) return;
    if (type === GuideActType.TYPE_STORY) {
      const isTold = ui.getPanel('GuideTalkPanel')?.visible || ui.hasPanelOpen();
      this.silence = isTold ? 0 : this.silence + 1;
      if (this.silence < LONGEST_SILENCE) return;
      this.silence = 0;
      CGame.dispatchEvent(e.e20059);
    }
    if (!isShowing || this.lacksMeans || (step && isDoneAlready(step))) this.showGuideInfo();
  }

  getCurrentConfig(): GuideStep | null {
    const step = this.position.current;
    return step && hereOrWayThere(step);
  }

  getNextStepConfig(): GuideStep | null {
    return this.position.next;
  }

  // ---- going on ----------------------------------------------------------------------------------------------------

  /** True when a step was completed. `force`: it's known to be done; otherwise only talks go on. */
  checkNextStep(force = false): boolean {
    const { position } = this;
    const step = position.current;
    if (position.isSoft) return force && step !== null && this.goOnSoftly(step);
    const isTold = step?.Type === GuideActType.TYPE_TALK || step?.Type === GuideActType.TYPE_TIP_INFO;
    if (!step || !(force || isTold)) return false;
    if (step.IsPrimary === 1) this.finish(step);
    if (position.next) position.step++;
    else this.leaveNode(step);
    if (position.current) this.showGuideInfo();
    else this.endGuide(step.NodeIndex);
    return true;
  }

  /** What a step led to is gone, such as a battle that didn't count: it's done once more. */
  goBackTo(step: GuideStep): void {
    this.position.goTo(step);
    this.showGuideInfo();
  }

  private finish({ GuideType: kind, NodeIndex }: GuideStep): void {
    const { position } = this;
    if (kind === GuideType.GUIDE_TYPE_MAIN) position.mainNode = Math.max(position.mainNode, NodeIndex);
    this.saveGuideStep(NodeIndex);
  }

  private leaveNode({ PlotTask }: GuideStep): void {
    const { position } = this;
    position.step = 1;
    if (position.isMain) {
      position.node++;
      const next = this.getCurrentConfig();
      if (next?.GuideType === GuideType.GUIDE_TYPE_MAIN) position.mainNode = next.NodeIndex;
      return;
    }
    const isOfTask = position.kind === GuideType.GUIDE_TYPE_PLOT;
    const next = isOfTask ? guideSteps.at(position.kind, position.node + 1, 1) : null;
    if (next?.PlotTask === PlotTask) position.node++;
    else position.node = position.step = 0;
  }

  private endGuide(node: number): void {
    const { position } = this;
    const { isMain } = position;
    if (this.isInFunGuide && node === GuideKey.FUN_ARMY_SCHOOL) offerLifeCard();
    this.hideGuideInfo(true);
    position.kind = GuideType.GUIDE_TYPE_SOFT;
    this.stopGuideStep();
    // Else the hand would point at his task for a moment, and only then at what is new.
    const goesOn = isMain && this.checkSpaceGuideInfo();
    if (!goesOn && this.hints.isDue()) this.hints.show();
    this.offerFirstRecharge(node);
    CGame.dispatchEvent(e.e21003);
    CGame.dispatchEvent(e.e21010);
  }

  private goOnSoftly({ NodeIndex, Step, Type }: GuideStep): boolean {
    if (guideSteps.at(GuideType.GUIDE_TYPE_SOFT, NodeIndex, Step + 1)) {
      this.position.softStep = Step + 1;
      this.showGuideInfo();
    } else {
      this.hideGuideInfo(true);
      this.stopGuideStep();
      if (ONE_BY_ONE.includes(Type)) delay(ANSWER, () => this.tasks.goOn());
    }
    return true;
  }

  stopGuideStep(): void {
    this.position.rest();
    if (!this.position.isMain) this.hints.restart();
  }

  /** Nothing but hints from here on. */
  private rest(): void {
    this.position.kind = GuideType.GUIDE_TYPE_SOFT;
    this.position.softNode = GuideSoftType.BASE;
    this.hints.restart();
  }

  saveGuideStep(id: number): void {
    GuideMgr.it().sendUpdateGuideInfo(id);
    this.position.finished.add(id);
  }

  /** The running guide counts as done. */
  sendJumpMessage(byButton = false): void {
    const { position } = this;
    const { node, isMain } = position;
    if (node <= 0) return;
    const nodes = isMain
      ? new Set(guideSteps.ofKind(GuideType.GUIDE_TYPE_MAIN).map(({ NodeIndex }) => NodeIndex))
      : [node];
    for (const id of nodes) GuideMgr.it().sendUpdateGuideInfo(id);
    this.updateGuidHistory([...nodes]);
    if (byButton) {
      this.stopGuideStep();
      this.hideGuideInfo();
      this.offerFirstRecharge(node);
      CGame.dispatchEvent(e.e21003);
      return;
    }
    position.node = position.step = 0;
    this.rest();
    this.showGuideInfo();
    CGame.dispatchEvent(e.e21003);
    CGame.dispatchEvent(e.e21005);
    this.functions.checkSpaceGuideInfo();
  }

  private offerFirstRecharge(node: number): void {
    if (node !== GuideKey.FIRST_RECHARGE_GUILD || !FunOpen.it().IsFunOpen(FunOpenType.TYPE_1006)) return;
    const offer = FirstRechargeData.it();
    if (!ChannelMgr.it().hidesPayment() && offer.IsCanShowIcon() && !offer.IsRecharged())
      CGame.ui.showPanel('FirstRechargWnd');
  }

  // ---- guides that others begin ------------------------------------------------------------------------------------

  checkUnlockMapGuide(): boolean {
    return this.functions.checkUnlockMapGuide();
  }

  checkSpaceGuideInfo(force = false): boolean {
    return this.functions.checkSpaceGuideInfo(force);
  }

  tellOfFeatures(ids: readonly number[]): void {
    this.functions.onFeaturesOpened(ids);
  }

  showDesktopIconGuide(): boolean {
    return this.functions.showDesktopIconGuide();
  }

  checkSmallTip(node: GuideKey, force = false, touch = false): void {
    this.hints.showTip(node, force, touch);
  }

  resetGuideHandTime(): void {
    this.hints.stay();
  }

  showTaskGuide(id: number): void {
    this.tasks.main(id);
  }

  showTaskDayGuide(id: number): void {
    this.tasks.daily(id);
  }

  showTeamTaskGuide(id: number): void {
    this.tasks.team(id);
  }

  showUnionTaskGuide(model: UnionTaskModel, id: number): void {
    this.tasks.alliance(model, id);
  }

  showGangProbeTaskGuide(id: number): void {
    this.tasks.exploration(id);
  }

  showPlotTaskDayGuide(id: number): void {
    this.tasks.story(id);
  }

  showRoadTaskGuide(id: number): void {
    this.tasks.road(id);
  }

  showPlotOpenGuideInfo(buildId: number): void {
    this.tasks.lead(MTaskType.BuildUp, buildId, TaskLine.Main);
  }

  showCreateBuildGuild(buildType: number): void {
    this.tasks.lead(MTaskType.MBuild, buildType, TaskLine.Main);
  }

  showWayToNextArea(): void {
    this.tasks.nextArea();
  }

  canWin(battle: ChapterObj): boolean {
    return canWin(battle);
  }

  checkPlotTaskFirstOpen(): void {
    this.tasks.openChapter();
  }

  setTmpTaskGuideInfo(type: number, target: number, _count: number, kind: TaskLine): void {
    this.tasks.lead(type, target, kind);
  }
}
