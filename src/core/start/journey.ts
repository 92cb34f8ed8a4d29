// Where the player stands on his way into the game, and how long each step may take. A step that takes too long, or a
// line that is lost in the game, leads to another try after a pause; the pauses grow, and after a few the player decides.
import { cancelDelay, delay, now } from '#engine/index';
import { SceneConsts } from '#types/screens';
import { ChannelMgr } from '../channel/ChannelMgr';
import { GameConfig } from '../config/GameConfig';
import { CGame } from '../hub/CGame';
import { service } from '../hub/services';
import { LMgr } from '../language/LMgr';
import type { LineWatcher } from '../net/Connection';
import { Net } from '../net/Net';
import { ResourceMgr } from '../resources/ResourceMgr';
import { SceneManager } from '../scenes/SceneManager';
import { backToLogin } from './backToLogin';

export const enum Step {
  /** The next move is the player's. */
  Resting,
  DialsLogin,
  LogsIn,
  DialsGame,
  /** Waits for the player's record. */
  Enters,
  /** Waits for files. */
  Loads,
  Joins,
  Plays,
  /** Waits before another try. */
  Pauses,
}

/** ms until a step counts as failed. */
const LIMITS: Readonly<Partial<Record<Step, number>>> = {
  [Step.DialsLogin]: 10_000,
  [Step.LogsIn]: 10_000,
  [Step.DialsGame]: 10_000,
  [Step.Enters]: 20_000,
  [Step.Joins]: 15_000,
};

/** ms before each try that the client makes by itself. */
const PAUSES = [0, 2000, 5000];
/** ms of play after which a line was a good one. */
const STEADY = 60_000;

const LOST = 10019;
const NO_NETWORK = 10022;
const NO_ANSWER = 20825;

class Journey implements LineWatcher {
  private current = Step.Resting;
  /** When the step began. */
  private since = 0;
  /** When the player began to wait; 0 while he needn't. */
  private waitsSince = 0;
  private timer = 0;
  private tries = 0;
  private returning = false;
  /** The way back began in the game, not at the login. */
  private wasInside = false;
  /** The player reads why the way has ended. */
  private asks = false;

  get step(): Step {
    return this.current;
  }

  /** ms that the player has been waiting, over all steps; 0 while the next move is his. */
  get waited(): number {
    return this.waitsSince && now() - this.waitsSince;
  }

  get isUnderWay(): boolean {
    return this.waitsSince > 0;
  }

  /** He was on his way into the game before: he needn't choose anything again. */
  get isReturning(): boolean {
    return this.returning;
  }

  /** He has played before his line broke: what he left is still his. */
  get comesBack(): boolean {
    return this.returning && this.wasInside;
  }

  /** On his way, or still behind the clouds at its end: no result would be heard, nor what it has won be seen. */
  get isAway(): boolean {
    return this.isUnderWay || SceneManager.it().isCovered;
  }

  go(step: Step): void {
    cancelDelay(this.timer);
    // Whoever has come by himself has a fresh line.
    if (step === Step.Plays && !this.returning) this.tries = 0;
    this.current = step;
    this.since = now();
    const isWaiting = step !== Step.Resting && step !== Step.Plays;
    this.waitsSince = isWaiting ? this.waitsSince || this.since : 0;
    if (!isWaiting) this.returning = false;
    else if (this.asks) {
      // A host has logged in by itself.
      this.asks = false;
      service('CommonTip')?.hideNetErrorTip();
    }
    const limit = LIMITS[step];
    if (limit) this.timer = delay(limit, this.onTooLate, this);
  }

  // ---- the line ------------------------------------------------------------------------------------------------------

  onClose(): void {
    ResourceMgr.it().setConnectError();
  }

  onLost(mayReturn: boolean): void {
    this.goOn(mayReturn, LOST);
  }

  /** A close follows. */
  onError(): void {
    this.goOn(true, NO_NETWORK);
  }

  private goOn(mayReturn: boolean, error: number): void {
    if (this.current === Step.Pauses) return;
    if (mayReturn && (this.returning || isInCity())) this.tryAgain();
    else this.ask(error);
  }

  /** The line is open, yet nothing comes through it. */
  onSilence(): void {
    Net.getConnection().closeSocket(false);
    this.onLost(true);
  }

  private onTooLate(): void {
    if (!isInCity()) service('CommonTip')?.showLabelTip(LMgr.TN(NO_ANSWER));
    this.tryAgain();
  }

  // ---- another try ---------------------------------------------------------------------------------------------------

  private tryAgain(): void {
    const played = this.current === Step.Plays ? now() - this.since : 0;
    if (played > STEADY) this.tries = 0;
    const pause = PAUSES[this.tries++];
    if (pause === undefined) {
      this.ask(LOST);
      return;
    }
    const returns = this.returning || this.current >= Step.DialsGame;
    this.wasInside = this.comesBack || this.current === Step.Plays;
    this.go(Step.Pauses);
    this.returning = returns;
    if (isInCity()) {
      CGame.ui.showDelayPanel();
      service('CommonTip')?.showLabelTip(LMgr.TN('login.returning'));
    }
    this.timer = delay(pause, () => {
      if (returns) service('LoginMgr')?.autoConnect();
      else service('LoginMgr')?.loginConnect();
    });
  }

  /** The way ends here until the player says how it goes on. */
  stop(text: string, onOk: () => void): void {
    this.go(Step.Resting);
    CGame.ui.hiddenDelayPanel();
    this.asks = true;
    const goOn = (): void => {
      this.asks = false;
      this.tries = 0;
      onOk();
    };
    service('CommonTip')?.showNetErrorTip(text, goOn, this);
  }

  private ask(error: number): void {
    this.stop(GameConfig.getError(error), startOver);
  }
}

export const journey = new Journey();

const isInCity = (): boolean => SceneManager.it().getCurSceneConst() === SceneConsts.City;

/** From the login screen, or at once where there is none. */
export function startOver(): void {
  service('CMapManage')?.clear();
  if (ChannelMgr.it().isWxGameAc()) {
    CGame.ui.hideAllPanel(true);
    service('LoginMgr')?.loginConnect();
  } else backToLogin();
}
