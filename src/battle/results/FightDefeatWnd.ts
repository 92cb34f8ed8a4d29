// Lost: how to come back stronger, or to try again.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { GO } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import { ExpeditionData } from '#data/expedition/ExpeditionData';
import { FunOpen } from '#data/progress/FunOpen';
import { CMapData } from '#map/data/CMapData';
import { BuildType } from '#protocol/index';
import { ConstFightOpenType as Kind } from '#types/ConstFightOpenType';
import { FunOpenType } from '#types/features';
import { type UI_BtnUpgradeForce, UI_FightDefeat } from '#ui/bindings/FightRes';
import type { TextKey } from '#ui/bindings/texts';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import type { WindowName } from '#ui/framework/UIWindow';
import { UIWindow } from '#ui/framework/UIWindow';
import { bringUp } from './bringUp';
import { Emblem } from './Emblem';
import { backToStart, leaveBattle, openCheckpoint, showWhatWaited } from './leave';

const BACK = 54722;
const AGAIN = 52544;
const CHECKPOINT_AGAIN = 52545;
/** With wounded in the infirmary, and without. */
const ADVICE = 54723;
/**
 * Used when no wounded are in the infirmary and the kind has no entry in ELSEWHERE.
 */
const TRAIN = 'battle.trainMore';
/** Where the city's soldiers don't fight. */
const ELSEWHERE: { readonly [kind: number]: TextKey | undefined } = {
  [Kind.TYPE_22_Expedition]: 'battle.recruitMore',
  [Kind.TYPE_25_Arena_Challenge]: 'battle.riseMore',
};
/** A mini game with a score to reach. */
const SCORE_GAME = 2;

/**
 * A null from the map data means that there is no building to send the player to, so the way is
 * not offered.
 */
const isUsable = (type: BuildType): boolean => CMapData.it().getBuildUnitByType(type, false, true) !== null;

/**
 * One row of the list: what its cell shows, the window that a tap opens, and whether the row
 * appears. isOpen is a function, so the answer is taken when the ways are shown and not when the
 * module loads.
 */
interface Way {
  /** Page of `Model`. */
  page: number;
  text: TextKey;
  window: WindowName;
  isOpen(): boolean;
}

/** Ways to become stronger, in the order in which they are offered. */
const WAYS: readonly Way[] = [
  {
    page: 2,
    text: 54720,
    window: 'HeroMainWnd',
    isOpen: () => FunOpen.it().IsFunOpen(FunOpenType.TYPE_1003),
  },
  {
    page: 3,
    text: 54721,
    window: 'GodBeastMainWnd',
    // The feature is asked first, so the god beast data is only read once the feature is open.
    isOpen: () => FunOpen.it().IsFunOpen(FunOpenType.TYPE_1026) && App.P.getGodBeastData().IsComplete,
  },
  {
    page: 1,
    text: 54719,
    window: 'CollegeWnd',
    isOpen: () => isUsable(BuildType.Research),
  },
];

class WayCell extends UIComponent<UI_BtnUpgradeForce> {
  override onInit(): void {
    this.view.btn.title = LMgr.TN(GO);
    // The button is just a caption here. A tap on it should count as a tap on the row, which is
    // what the window listens to.
    this.view.btn.touchable = false;
  }

  show({ page, text }: Way): void {
    this.view.Model.selectedIndex = page;
    this.view.txtInfo.text = LMgr.TN(text);
  }
}

/**
 * onInit keeps kind and result, onShowDone starts the emblem, and the emblem calls showWays, which
 * lists the ways and brings up the buttons. Each way out runs leave first and opens its next
 * window after that.
 */
export class FightDefeatWnd extends UIWindow<UI_FightDefeat> {
  static {
    this.register(UI_FightDefeat, { name: 'FightDefeatWnd' });
  }

  private kind: Kind = Kind.Type_0_Report;
  /**
   * Read only for mini games. exData is a level counted from 1.
   */
  private result: { gameID: number; score: number; exData: number } | null = null;
  /**
   * The rows as they were last listed. A tapped row is found here by its index, so this array and
   * the list must change together.
   */
  private ways: readonly Way[] = [];
  private listWays!: ShowRows<Way>;
  private emblem: Emblem | null = null;

  override onInit(kind: Kind = Kind.Type_0_Report, result: FightDefeatWnd['result'] = null): void {
    const { view } = this;
    // Must be set before the captions, because the advice getter reads it.
    this.kind = kind;
    this.result = result;
    this.captions({
      BtnBack: BACK,
      BtnClose: BACK,
      BtnAttack: kind === Kind.TYPE_22_Expedition ? CHECKPOINT_AGAIN : AGAIN,
      desStr: this.advice,
    });
    this.listWays = this.rowsOf(view.lstJump, WayCell);
    view.BtnBack.visible = false;
    this.showScore();
  }

  protected override regEvent(): void {
    const { view } = this;
    view.BtnBack.onClick(this.goBack, this);
    view.BtnClose.onClick(this.goBack, this);
    view.BtnAttack.onClick(this.tryAgain, this);
    view.lstJump.onRowClick((_, index) => this.goWay(this.ways[index]), this);
  }

  protected override onShowDone(): void {
    super.onShowDone();
    const place = this.view.effLoader.displayListContainer;
    // Whichever comes first, the movie's callback or the emblem's timer of 1000 ms, calls
    // showWays, and a second call is ignored.
    this.emblem = new Emblem(place, 'shibai', () => this.showWays());
  }

  private get advice(): TextKey {
    // An expedition gets 'battle.recruitMore' and an arena challenge 'battle.riseMore' without a
    // look at the infirmary. Other kinds have no entry, so the wounded decide between ADVICE and
    // TRAIN.
    return ELSEWHERE[this.kind] ?? (CMapData.it().HasHospitalWoundedArmy() ? ADVICE : TRAIN);
  }

  private showScore(): void {
    const { result } = this;
    const game =
      this.kind === Kind.TYPE_29_MiniGame && result && csvMgr.getDataById('CircusTroupe', result.gameID);
    if (!game || game.Type !== SCORE_GAME) return;
    // Level 3 reads index 2. A level outside the list gives a target of 0, so a score of 40 would
    // read "40/0".
    const target = listCell<number>(game.Lev)[result.exData - 1] ?? 0;
    this.view.MiniGameModel.selectedIndex = 1;
    this.view.txtMiniScore.text = `${result.score}/${target}`;
  }

  private showWays(): void {
    const { view } = this;
    // Chooses both the page of TypeControl and the transition below, so the two agree.
    const canRetry = this.kind === Kind.TYPE_22_Expedition && !ExpeditionData.it().getCurFightData().isMax;
    view.TypeControl.selectedIndex = canRetry ? 1 : 0;
    // The game before the opening has no city yet in which anybody could grow stronger.
    const hasWays = this.kind !== Kind.TYPE_29_MiniGame && Boolean(App.P.getUserData());
    // Filtered anew each time, in the order of WAYS. With no way left, ShowUpgrade goes to page 0
    // and the list is drawn empty.
    this.ways = hasWays ? WAYS.filter((way) => way.isOpen()) : [];
    view.ShowUpgrade.selectedIndex = this.ways.length > 0 ? 1 : 0;
    this.listWays(this.ways);
    view.BtnBack.visible = true;
    bringUp(canRetry ? view.moveNext : view.movEnd, [view.BtnBack, view.BtnAttack]);
  }

  /**
   * The index may point past the list, hence the undefined.
   */
  private goWay(way: Way | undefined): void {
    if (!way) return;
    this.leave();
    CGame.ui.showPanelByName(way.window);
  }

  private goBack(): void {
    this.leave();
    backToStart(this.kind);
  }

  private leave(): void {
    leaveBattle(this.kind, 'FightDefeatWnd');
    showWhatWaited();
  }

  /**
   * Only an expedition opens something here; for other kinds the button just leaves the battle.
   */
  private tryAgain(): void {
    this.leave();
    if (this.kind === Kind.TYPE_22_Expedition) openCheckpoint();
  }

  protected override onDestroyChildren(): void {
    // Cancels the timer too, so showWays can't run on a window that is gone. The emblem is null if
    // the window goes before it was fully shown.
    this.emblem?.destroy();
  }
}
