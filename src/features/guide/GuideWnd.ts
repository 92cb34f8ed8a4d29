// Lies over the whole game and shows the step of the tutorial that is due: it darkens what isn't meant, points with a
// hand and tells why. `GuideManage` decides which step that is. It also flashes while somebody marches to the player.
import { CGame } from '#core/hub/CGame';
import { Armature } from '#core/movie/Armature';
import { SceneManager } from '#core/scenes/SceneManager';
import { FightData } from '#data/battle/FightData';
import type { GuideStep } from '#data/guide/GuideStep';
import { guideSteps } from '#data/guide/guideSteps';
import { cancelDelay, DOUBLE_TAP, delay, endDoubleTap, now, type Point } from '#engine/index';
import { CMapManage } from '#map/CMapManage';
import { worldMarches } from '#map/data/worldMarches';
import { e } from '#types/events';
import { GuideActType, GuideModel, GuideType } from '#types/guide';
import { UI_GuideWnd } from '#ui/bindings/GuideRes';
import { UIWindow } from '#ui/framework/UIWindow';
import { Balloons } from './Balloons';
import { isCelebrating } from './celebrations';
import type { GuideManage } from './GuideManage';
import { isOnTab } from './isDoneAlready';
import { GuideBgMask, GuideBgMaskEx } from './masks';
import { PointingHand } from './PointingHand';
import { hereOrWayThere } from './redirect';
import { DISPLAYS, type Display, isOnStage, isUnderIcons, Page } from './targets';

const VICTORY = 'FightVictoryWnd';
/** ms: prizes are looked at before the hand comes. */
const CHEER = 1500;
/** ms until what was beside the screen is looked for again. */
const LOOK_AGAIN = 500;
/** ms, and pixels: what moves is followed until it rests. */
const FOLLOW = 100;
const RESTS = 8;
/** ms that a step may hold the player though its target isn't there. */
const PATIENCE = 6000;
const HIDDEN = -1000;
const NEW_CITY = { light: 'xinshou', warning: 'heian' };

const LEVEL_UP = 'PlayerUpgradePanel';

const enum Flash {
  None = 0,
  Attack = 1,
  Help = 2,
}

export class GuideWnd extends UIWindow<UI_GuideWnd> {
  static {
    this.register(UI_GuideWnd, { layer: 'UIGuide', is: ['background', 'lasting', 'overBattles'] });
  }

  private touchMask: GuideBgMask | null = null;
  private darkness: GuideBgMaskEx | null = null;
  private hand: PointingHand | null = null;
  private balloons!: Balloons;
  private newCity: Partial<Record<keyof typeof NEW_CITY, Armature>> = {};
  /** Of the step on show; null for none. */
  private step: GuideStep | null = null;
  private target = 0;
  private isWaiting = false;
  private again = 0;
  private lastX = 0;
  private lastY = 0;
  private isAtRest = false;
  /** Engine times: since when the target has been missing, and when a victory's prizes came; 0 for neither. */
  private missingSince = 0;
  private victoryAt = 0;
  private isDrawn = false;
  /** Engine time at which the step came up. */
  private drawnAt = 0;
  /** The hand has come to its place on the map: from now on the player may look around, and the hand stays there. */
  private hasArrived = false;
  /** It has let the player go, since its target didn't come. */
  private hasLetGo = false;

  private get guide(): GuideManage | null {
    return CGame.guild as GuideManage | null;
  }

  override onInit(): void {
    const { view } = this;
    const place = view.comNull.displayListContainer;
    this.touchMask = new GuideBgMask();
    this.darkness = new GuideBgMaskEx();
    this.touchMask.alpha = 0.01;
    place.addChild(this.touchMask);
    place.addChild(this.darkness);
    this.hand = new PointingHand(view);
    this.balloons = new Balloons(view);
    view.GuildType.selectedIndex = Page.Black;
  }

  protected override regEvent(): void {
    const { view } = this;
    for (const cover of [view.sprMask, view.comNull]) cover.onClick(this.onCoverTapped, this);
    view.btnJump.onClick(this.skip, this);
    this.listen(e.e99999, this.eachSecond);
    this.listen(e.e21001, this.onWindowShown);
    this.listen(e.e21002, this.onWindowClosed);
    this.listen(e.e21020, this.onFilled);
    this.listen(e.e10023, this.syncFlash);
    this.listen(e.e10014, this.syncDisplay);
    this.listen(e.e10009, this.onMapTouched);
    this.listen(e.e21012, () => this.flash(Flash.Attack));
    this.listen(e.e21013, () => this.flash(Flash.None));
    this.listen(e.e21014, this.lightNewCity);
    this.listen(e.e21015, () => this.endNewCity('light'));
    this.listen(e.e21016, this.warnNewCity);
    this.listen(e.e21017, () => this.endNewCity('warning'));
  }

  protected override onShowDone(): void {
    super.onShowDone();
    this.syncDisplay();
  }

  // ---- what the tutorial asks --------------------------------------------------------------------------------------

  /** `target`: the building, army or area that the guide is about. */
  showGuideInfo(step: GuideStep | null, target: number): void {
    if (!this.isDrawn || step?.Id !== this.step?.Id) this.drawnAt = now();
    if (step?.Id !== this.step?.Id || target !== this.target) {
      this.forgetWait();
      this.hasArrived = false;
    }
    this.step = step;
    this.target = target;
    this.isDrawn = step !== null;
    this.syncDisplay();
  }

  /** `forget`: until another step is given. */
  clean(forget = false): void {
    this.isWaiting = this.isDrawn = false;
    cancelDelay(this.again);
    if (forget) {
      this.step = null;
      this.forgetWait();
    }
    if (!this.isInited) return;
    const { GuildType, ShowJump } = this.view;
    GuildType.selectedIndex = ShowJump.selectedIndex = 0;
    this.balloons.hide();
    this.hand?.hide();
    if (forget) for (const effect of Object.keys(NEW_CITY)) this.endNewCity(effect as keyof typeof NEW_CITY);
  }

  private forgetWait(): void {
    this.missingSince = 0;
    this.hasLetGo = false;
  }

  /** A step is drawn where the player can see it. */
  get isShowing(): boolean {
    return this.isDrawn && this.visible;
  }

  /** Whoever taps then has had time to see its words. */
  isSeenBy(time: number): boolean {
    return time - this.drawnAt >= DOUBLE_TAP;
  }

  IsWaitModel(): boolean {
    return this.isWaiting || this.step !== null;
  }

  // ---- showing a step ----------------------------------------------------------------------------------------------

  syncDisplay(): void {
    if (!this.isInited) return;
    const { step, view } = this;
    if (!step) view.GuildType.selectedIndex = Page.None;
    else if (step.GuideType === GuideType.GUIDE_TYPE_SOFT) {
      view.GuildType.selectedIndex = Page.None;
      this.balloons.hide();
      this.run(step, true);
    } else this.showCompulsory(step);
    if (this.guide?.isInSoftGuide) this.syncFlash();
  }

  private showCompulsory(step: GuideStep): void {
    const { GuildType, comNull } = this.view;
    if (step.ClearUI === 1 && CGame.ui.hasPanelOpen()) CGame.ui.hideAllPanel();
    if (step.ClearUI === 1) CMapManage.it().hideAllMenus();
    this.isWaiting = false;
    const isFree = step.IsCanAction === 1;
    comNull.touchable = !isFree;
    GuildType.selectedIndex = step.Model === GuideModel.COMPEL ? Page.Click : Page.None;
    this.balloons.hide();
    this.run(step, isFree);
  }

  private run(given: GuideStep, isFree: boolean): void {
    const { ShowJump, GuildType } = this.view;
    ShowJump.isOn = given.ShowJump === 1 && given.Model === GuideModel.COMPEL;
    const step = hereOrWayThere(given);
    const isWayThere = step !== given;
    const display: Display = DISPLAYS[step.Type] ?? {};
    const shade = step.PanelName === VICTORY ? 0 : step.MaskAlpha;
    if (this.darkness) this.darkness.alpha = (shade + 1) / 100;
    if (display.page) GuildType.selectedIndex = display.page(step);
    display.also?.(step, this.target);
    if (step.Type === GuideActType.TYPE_TALK) this.tell(step);
    else if (display.find) this.point(step, display, isFree, isWayThere);
    else this.showAlone(step, display, isFree);
  }

  private tell({ RoleName, TalkText }: GuideStep): void {
    this.cutHole(HIDDEN, HIDDEN);
    this.hand?.hide();
    this.balloons.tell(RoleName, TalkText);
  }

  /** Nothing is pointed at, but something may be said. */
  private showAlone(step: GuideStep, { follows, words }: Display, isFree: boolean): void {
    this.hideLight(isFree);
    this.balloons.show(step, null, words?.());
    if (follows) this.isWaiting = true;
    if (follows || this.isHeldAlone) this.checkPatience(step, null);
  }

  private point(step: GuideStep, display: Display, isFree: boolean, isWayThere: boolean): void {
    const isAsked = CGame.ui.openOf('question').some(({ visible }) => visible);
    if (this.isBattleOn || this.isTravelling || isAsked) {
      this.letLookOn();
      if (this.isTravelling) this.syncAfter(FOLLOW);
      return;
    }
    if (display.isOnMap && CGame.ui.hasPanelOpen()) {
      if (this.guide?.position.isMain && this.visible && !isCelebrating()) CGame.ui.hideAllPanel();
      this.hideLight(isFree);
      this.isWaiting = true;
      this.hasArrived = false;
      return;
    }
    // Who has gone elsewhere is led there anew.
    if (isWayThere) this.hasArrived = false;
    const isHeld = !isFree && this.view.GuildType.selectedIndex !== Page.None;
    const looksAround = this.hasArrived && !isHeld;
    const place = display.find?.(step, this.target, !looksAround) ?? null;
    if (looksAround && place && isUnderIcons(place)) {
      this.letLookOn();
      return;
    }
    if (place) place.y -= CGame.uiTopOffset;
    const isThere = place !== null && isOnStage(place);
    if (place && (isThere || display.goesAnywhere || isWayThere)) this.showAt(step, place, display);
    else {
      this.hideLight(isFree);
      this.isWaiting = true;
      if (place) this.lookAgain(display);
      // It may still open, or be filled.
      else if (!this.hasLetGo && CGame.ui.getPanelByName(step.PanelName)) this.syncAfter(FOLLOW);
    }
    this.checkPatience(step, isThere || looksAround ? place : null);
  }

  /** From asking for a battle until its result is left. */
  private get isInBattle(): boolean {
    return FightData.it().isDuplicateModel;
  }

  /** Until he has seen what the battle brought, however long its pictures take. */
  private get isBattleOn(): boolean {
    return this.isInBattle && (this.victoryAt === 0 || now() - this.victoryAt < CHEER);
  }

  /** The way into the world and the way home begin at one place: a hand that stayed there would send him back. */
  private get isTravelling(): boolean {
    return SceneManager.it().isCovered && this.guide?.position.isMain === false;
  }

  private letLookOn(): void {
    this.hideLight(true);
    this.balloons.hide();
    this.view.ShowJump.isOn = false;
    this.forgetWait();
    this.isWaiting = true;
  }

  private lookAgain({ whenBeside }: Display): void {
    whenBeside?.(this.target);
    this.syncAfter(LOOK_AGAIN);
  }

  private syncAfter(ms: number): void {
    cancelDelay(this.again);
    this.again = delay(ms, this.syncDisplay, this);
  }

  /** What is pointed at may still move, so each second it's looked for again. */
  private showAt(step: GuideStep, place: Point, { hand, isOnMap }: Display): void {
    const { x, y } = place;
    this.isWaiting = true;
    if (hand === 'slides') {
      this.balloons.show(step, { x: x - 100, y: y + 100 });
      const [left, top, width, height] = [x - 275, y - 25, 550, 50];
      this.touchMask?.showRectangleMask(left, top, width, height);
      this.darkness?.showRectangleMask(left, top, width, height);
      this.hand?.slide(x, y);
      return;
    }
    if (isOnStage(place)) this.balloons.show(step, place);
    else this.balloons.hide();
    if (hand !== 'only') this.cutHole(x, y);
    this.hand?.point(x, y, step.ShowHand === 1 ? Math.abs(step.HandAngle) : 0, hand !== 'only');
    this.followTo(x, y);
    if (isOnMap && this.isAtRest && isOnStage(place)) this.hasArrived = true;
  }

  /** Windows still open and the map still glides when the hand comes; later the player may drag it. */
  private followTo(x: number, y: number): void {
    this.isAtRest = Math.max(Math.abs(x - this.lastX), Math.abs(y - this.lastY)) < RESTS;
    this.lastX = x;
    this.lastY = y;
    if (!this.isAtRest || CMapManage.it().isTouched) this.syncAfter(FOLLOW);
  }

  private onMapTouched(): void {
    if (this.hasArrived && this.isDrawn) this.syncAfter(FOLLOW);
  }

  private cutHole(x: number, y: number): void {
    this.touchMask?.showCircleMask(x, y);
    this.darkness?.showCircleMask(x, y);
  }

  private hideLight(isFree: boolean): void {
    this.cutHole(HIDDEN, HIDDEN);
    this.hand?.hide();
    if (isFree) this.view.GuildType.selectedIndex = Page.None;
  }

  // ---- when the target doesn't come --------------------------------------------------------------------------------

  /** Nobody is held for long by something that isn't there; the step itself stays. */
  private checkPatience(step: GuideStep, place: Point | null): void {
    // While something else is shown, nobody is held.
    if (place || !this.visible) {
      this.forgetWait();
      return;
    }
    this.missingSince ||= now();
    if (now() - this.missingSince < PATIENCE) return;
    if (!this.hasLetGo) console.warn(`Step ${step.Id} of the tutorial: ${nameOf(step)} isn't there.`);
    this.hasLetGo = true;
    this.view.GuildType.selectedIndex = Page.None;
    this.showWayBack(step);
  }

  /** The stage is covered though nothing is pointed at: something was asked for that hasn't come yet. */
  private get isHeldAlone(): boolean {
    const { step } = this;
    if (!step || step.Type === GuideActType.TYPE_TALK || !this.isShowing) return false;
    return this.view.GuildType.selectedIndex !== Page.None && !DISPLAYS[hereOrWayThere(step).Type]?.find;
  }

  /** To what was asked for before: a window that has closed opens there again. */
  private showWayBack({ GuideType: kind, NodeIndex, Step }: GuideStep): void {
    // A battle may be long on its way, and nobody has to ask for it twice.
    if (this.isInBattle) return;
    for (let before = Step - 1; before > 0; before--) {
      const step = guideSteps.at(kind, NodeIndex, before);
      const place = step && DISPLAYS[step.Type]?.find?.(step, this.target, true);
      if (!place || !isOnStage(place) || isOnTab(step)) continue;
      if (kind === GuideType.GUIDE_TYPE_MAIN) {
        this.guide?.goBackTo(step);
        return;
      }
      this.hand?.point(place.x, place.y - CGame.uiTopOffset, Math.abs(step.HandAngle), true);
      return;
    }
  }

  // ---- what happens meanwhile --------------------------------------------------------------------------------------

  private eachSecond(): void {
    if (this.isWaiting) this.syncDisplay();
    else if (this.step && this.isHeldAlone) this.checkPatience(this.step, null);
    this.syncFlash();
  }

  private onWindowShown(window: string): void {
    if (window === 'LoginWindow') return;
    if (CGame.ui.is(window, 'presentation')) this.visible = false;
  }

  private onFilled(window: string): void {
    if (window === VICTORY && CGame.ui.getPanel(VICTORY)?.view.BtnBack.isShown) this.victoryAt = now();
  }

  private onWindowClosed(window: string): void {
    if (CGame.ui.is(window, 'presentation') || window === LEVEL_UP) this.visible = true;
    if (window === VICTORY) this.victoryAt = 0;
  }

  /** It may be gone now, and its words with it. */
  private onCoverTapped(): void {
    endDoubleTap();
    this.closePopups();
  }

  /** They would stand between the player and his step. Those that wait behind them have their turn. */
  private closePopups(): void {
    const seen = CGame.ui
      .openOf('celebration')
      .filter((window) => window.isInited && window.visible && window.view.visible);
    for (const window of seen) window.hiddenSelf();
  }

  private skip(): void {
    this.clean(true);
    this.guide?.sendJumpMessage(true);
  }

  // ---- marches towards the player ----------------------------------------------------------------------------------

  private syncFlash(): void {
    if (this.guide?.isNewUser) return;
    const isAttacked = worldMarches.IsHasFSAttack(false) || worldMarches.IsHasFSRuinsProbeAttack(false);
    this.flash(isAttacked ? Flash.Attack : worldMarches.IsHasFSHelp(false) ? Flash.Help : Flash.None);
  }

  private flash(light: Flash): void {
    const { ShowFSLight, t1 } = this.view;
    if (ShowFSLight.selectedIndex === light) return;
    ShowFSLight.selectedIndex = light;
    if (light === Flash.None) t1.stop();
    else t1.play(undefined, undefined, -1);
  }

  // ---- a new city --------------------------------------------------------------------------------------------------

  private lightNewCity(): void {
    this.newCity.light ??= Armature.create(
      this.view.comEffect.displayListContainer,
      ...([NEW_CITY.light, '1', 0, 0, 1, 1, false, null, null] as const),
      () => this.newCity.light?.setAction('2', -1),
      this,
    );
  }

  private warnNewCity(): void {
    const { warning } = NEW_CITY;
    const place = this.view.comWarring.displayListContainer;
    this.newCity.warning ??= Armature.create(place, warning, warning, 0, 0, 1, 1);
  }

  private endNewCity(effect: keyof typeof NEW_CITY): void {
    this.newCity[effect]?.destroy();
    delete this.newCity[effect];
  }

  protected override onDestroyChildren(): void {
    this.clean(true);
    this.touchMask?.onDestroy();
    this.darkness?.onDestroy();
    this.hand?.onDestroy();
  }
}

const nameOf = ({ PanelName, BtnName, BuildType, BuildBtn }: GuideStep): string =>
  [PanelName, BtnName, BuildType || '', BuildBtn].filter(Boolean).join(' ');
