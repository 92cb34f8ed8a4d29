// Plays of the time before the game opens: the reservation service counts them, and lines to it may fail.
import { LMgr } from '#core/language/LMgr';
import { reservationSettings } from '#data/reservation/YuYueData';
import { YuYueMgr } from '#data/reservation/YuYueMgr';
import { e } from '#types/events';
import { CommonTip, TipType } from '#ui/common/CommonTip';
import { Owner } from '#ui/framework/Owner';
import type { StartView } from './HallPlays';
import type { Game, Plays } from './Plays';

/**
 * Keeps the start button and the count in step with the reservation service, and tells the game
 * when to begin and to finish. Requests go out through the manager, and what comes back arrives as
 * events that the constructor listens for. A result is sent once for each game, unless the player
 * agrees to another try.
 */
const PLAYS = 21068;
const NO_PLAYS = 21076;
const NOT_SENT = 'memory.notSent';

export class ReservedPlays extends Owner(Object) implements Plays {
  readonly renewal = null;
  readonly isAsked = false;
  private readonly settings = reservationSettings()?.Game;
  /** Of today; null until the service has told. */
  private left: number | null = null;
  /** All that the player has won so far. */
  private points = 0;
  /**
   * True from the sending of a result until the next game begins; it keeps the calls of each
   * second from sending it again.
   */
  private isTold = false;
  private isGone = false;

  constructor(
    private readonly view: StartView,
    private readonly game: Game,
  ) {
    super();
    view.txtCostNum.text = '';
    this.listen(e.e66007, ({ GameNum = 0, GamePoint = 0 }) => {
      this.points = GamePoint;
      this.show(GameNum);
    });
    this.listen(e.e28006, ({ GameNum = 0 }) => {
      this.left = GameNum;
      this.isTold = false;
      this.game.begin();
    });
    this.listen(e.e28007, ({ GamePoint = 0 }) => {
      this.points = GamePoint;
      this.game.finish();
    });
    // The service has said why there is no game.
    this.listen(e.e21002, (name) => name === 'TipPanel' && this.refresh());
    // Asked only after the listeners are in place, so the answer can't go unheard.
    YuYueMgr.it().C2SGameQuery();
  }

  needsHelp(): boolean {
    return this.points === 0;
  }

  refresh(): void {
    this.show(this.left);
  }

  private show(left: number | null): void {
    const { txtLastCount, btnStart } = this.view;
    this.left = left;
    // Both null and 0 lock the button, but null leaves the text empty while 0 says that no plays
    // are left.
    btnStart.enabled = Boolean(left);
    if (left === null) txtLastCount.text = '';
    else
      txtLastCount.text =
        left > 0 ? LMgr.Targs(PLAYS, left, this.settings?.MaxNum ?? left) : LMgr.TN(NO_PLAYS);
  }

  /** The button waits for the answer. */
  start(): void {
    this.view.btnStart.enabled = false;
    // After onDestroy the callback leaves the view alone; before, it draws the last known count,
    // which frees the button if plays are left.
    YuYueMgr.it().C2SGameStart(() => this.isGone || this.refresh());
  }

  report(score: number, pairs: number): void {
    if (this.isTold) return;
    this.isTold = true;
    // Takes the last threshold that was reached, so they must ascend: with 4, 8 and 12, nine pairs
    // give 8. Below the first it is 0.
    const level = this.settings?.difficulty.filter((needed) => needed <= pairs).at(-1) ?? 0;
    YuYueMgr.it().C2SGameEnd(score, pairs, String(level), () => this.isGone || this.askAgain());
  }

  private askAgain(): void {
    CommonTip.showTip({
      text: LMgr.TN(NOT_SENT),
      type: TipType.TIP_TYPE_2,
      // Clearing the mark is enough: the next call of report sends the result. Until the player
      // answers it stays set, so no second question opens.
      onOk: () => {
        this.isTold = false;
      },
      onCancel: () => this.game.rest(),
    });
  }

  onDestroy(): void {
    this.isGone = true;
    this.giveBack();
  }
}
