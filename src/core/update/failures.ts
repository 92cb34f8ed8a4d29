// What the player is told when an update fails: try again a few times, then only leave.
import type { VersionTip } from '#hosts/update/VersionDialog';
import { callShell } from '../channel/shell';
import { GameConfig } from '../config/GameConfig';
import { CGame } from '../hub/CGame';
import type { DownType } from './CheckVersion';

const enum Text {
  OK = 20011,
  /** Of the five failures that may heal. */
  FirstFailure = 20013,
  Leave = 20018,
  NoMoreTries = 20019,
  NoPackage = 20020,
  AskToLeave = 20021,
}

const HEALING_FAILURES = 5;
const NO_PACKAGE = 6;
const TRIES = 3;

const leave = (): void => callShell('c2n_exitGame');

export class Failures {
  private count = 0;

  constructor(private readonly tryAgain: (type: DownType) => void) {}

  tell(error: number, type: DownType, tries = TRIES): void {
    if (this.count >= tries) {
      show(Text.NoMoreTries, { onOk: leave, mustAnswer: true });
      return;
    }
    this.count++;
    if (error === NO_PACKAGE) this.tellNoPackage();
    else if (error >= 1 && error <= HEALING_FAILURES) {
      const text = Text.FirstFailure + error - 1;
      const onOk = (): void => this.tryAgain(type);
      show(text, { onOk, onCancel: leave, cancelName: GameConfig.getError(Text.Leave), mustAnswer: true });
    }
  }

  /** The server has a new version, but no way to it from this one. */
  tellNoPackage(): void {
    show(Text.NoPackage, { onOk: leave, okName: GameConfig.getError(Text.Leave), mustAnswer: true });
  }

  /** The player has pressed the phone's back key. */
  askToLeave(): void {
    const text = GameConfig.getError(Text.AskToLeave);
    CGame.ui.showPanel('CheckExitGameTipPanel', { text, onOk: leave, onCancel: () => {}, mustAnswer: true });
  }
}

function show(text: number, tip: Omit<VersionTip, 'text'>): void {
  CGame.ui.showPanel('CheckVersionTipPanel', { ...tip, text: GameConfig.getError(text) });
}
