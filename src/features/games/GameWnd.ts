// What the small games have in common: a start page, a count-in, a game against the clock, and its result.
import { CGame } from '#core/hub/CGame';
import { NOTICE } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { journey } from '#core/start/journey';
import { forgetGame } from '#data/games/cutOff';
import { cancelDelay, delay, now } from '#engine/index';
import type { Component } from '#kit/index';
import type { MiniGameType } from '#types/cdef/screens';
import { e } from '#types/events';
import type { UI_GameMagicBallWnd } from '#ui/bindings/GameHallRes';
import type { CommonFullScreenWnd } from '#ui/common/CommonFullScreenWnd';
import { CommonTip, TipType } from '#ui/common/CommonTip';
import { UIWindow } from '#ui/framework/UIWindow';
import type { StartView } from './HallPlays';
import type { Plays } from './Plays';

const GROUND = 'gameHall_bg_jpg';
const PLAY = 10028;
const RANKS = 23468;
const REWARDS = 23458;
const HOW = 'game.how';
const NEW_PLAYS = 21080;
const LEAVE = 21077;
/** ms after which those who play for the first time see how it goes. */
const HELP_LATER = 200;
const RESULTS = ['FightVictoryWnd', 'FightDefeatWnd'];

const enum Page {
  Start = 0,
  Ready = 1,
  Game = 2,
}

export type GameView = Component &
  StartView &
  Pick<
    UI_GameMagicBallWnd,
    | 'PageIndex'
    | 'comPanel'
    | 'btnRule'
    | 'btnRank'
    | 'btnAwardView'
    | 'btnGameHelp'
    | 'txtActivityTime'
    | 'mcTime'
  >;

export interface GameLook {
  type: MiniGameType;
  rule: number;
  /** Above the start page, and above the game. */
  banners: readonly [string, string];
}

export abstract class GameWnd<V extends GameView = GameView> extends UIWindow<V> {
  protected plays!: Plays;
  /** Engine time at which the game is over; 0 while none runs. */
  private endsAt = 0;
  /** Score and figure as they were when the time ran out. */
  private result: readonly [score: number, figure: number] | null = null;
  private helpLater = 0;

  protected abstract readonly look: GameLook;
  /** How long a game takes. */
  protected abstract readonly seconds: number;
  protected abstract choosePlays(): Plays;
  /** The first cards or balls come; nothing is left of the last game. */
  protected abstract deal(): void;
  protected abstract showTime(left: number): void;
  /** The time is up: nothing moves any longer. */
  protected abstract stop(): void;
  protected abstract readonly reached: readonly [score: number, figure: number];
  protected abstract clear(): void;
  protected abstract showRewards(): void;

  override onInit(): void {
    const { view } = this;
    const frame = this.frame as CommonFullScreenWnd;
    frame.setCloseFunction(this.leave, this);
    frame.setWhiteBgVisible(false);
    frame.setExtendBackground(GROUND);
    frame.setExtendBackgroundVisible(true);
    frame.setAdImageVisible(true);
    view.btnStart.title = LMgr.TN(PLAY);
    view.btnRank.title = LMgr.TN(RANKS);
    view.btnAwardView.title = LMgr.TN(REWARDS);
    view.btnGameHelp.title = LMgr.TN(HOW);
    this.plays = this.own(this.choosePlays());
    this.listen(e.e99999, this.tick);
    this.listen(e.e21002, this.onWindowClosed);
    this.rest();
    this.tick();
  }

  protected override regEvent(): void {
    const { view, look } = this;
    view.btnStart.onClick(() => this.plays.start(), this);
    view.btnRule.onClick(() => CGame.ui.showPanel('ComRuleWnd', look.rule), this);
    view.btnGameHelp.onClick(this.help, this);
    view.btnAwardView.onClick(this.showRewards, this);
  }

  /** The clock runs meanwhile, and plays may be spent before anybody hears of it. */
  override get outlivesLine(): boolean {
    return this.isInited && (this.view.PageIndex.selectedIndex !== Page.Start || this.plays.isAsked);
  }

  private turnTo(page: Page): void {
    this.view.PageIndex.selectedIndex = page;
    (this.frame as CommonFullScreenWnd).setAdImage(this.look.banners[page === Page.Start ? 0 : 1]);
  }

  private help(): void {
    CGame.ui.showPanel('GameHelpPanel', this.look.type);
  }

  // ---- from the start page to the result ----------------------------------------------------------------------------------

  /** Back to the start page, from where another game is one tap away. */
  rest(): void {
    this.endsAt = 0;
    this.result = null;
    this.clear();
    this.turnTo(Page.Start);
    this.plays.refresh();
  }

  /** A game was granted. */
  begin(): void {
    if (this.view.PageIndex.selectedIndex !== Page.Start) return;
    this.turnTo(Page.Ready);
    if (this.plays.needsHelp()) this.helpLater = delay(HELP_LATER, this.help, this);
    else this.countIn();
  }

  private countIn(): void {
    const { MovieStart } = this.view.mcTime;
    if (!MovieStart.playing) MovieStart.play(this.run, this);
  }

  private run(): void {
    this.endsAt = now() + this.seconds * 1000;
    this.turnTo(Page.Game);
    this.deal();
    this.showTime(this.seconds);
  }

  private tick(): void {
    const { renewal } = this.plays;
    this.view.txtActivityTime.text =
      renewal === null ? '' : LMgr.Targs(NEW_PLAYS, CGame.time.formatSec(renewal));
    if (this.endsAt === 0) return;
    const left = Math.max(0, Math.ceil((this.endsAt - now()) / 1000));
    if (!this.result) {
      this.showTime(left);
      this.plays.note?.(...this.reached);
    }
    if (left > 0) return;
    if (!this.result) {
      this.stop();
      this.result = this.reached;
    }
    if (!journey.isAway) this.plays.report(...this.result);
  }

  /** The result is known. */
  finish(): void {
    this.endsAt = 0;
  }

  private onWindowClosed(name: string): void {
    const page = this.view.PageIndex.selectedIndex;
    if (RESULTS.includes(name) && page === Page.Game) this.rest();
    else if (name === 'GameHelpPanel' && page === Page.Ready) this.countIn();
  }

  private leave(): void {
    if (this.endsAt === 0 || this.result) this.hiddenSelf();
    else
      CommonTip.showTip({
        text: LMgr.TN(LEAVE),
        title: LMgr.TN(NOTICE),
        type: TipType.TIP_TYPE_2,
        onOk: () => {
          forgetGame();
          this.hiddenSelf();
        },
      });
  }

  protected override onDestroyChildren(): void {
    cancelDelay(this.helpLater);
  }
}
