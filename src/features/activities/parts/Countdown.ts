// How long something still goes on, told anew each second: `this.own(Countdown.on(view.timeDes)).until(CloseTime)`.
// Pages of the hub give themselves, too, as those that are hidden stand still: `Countdown.on(view.timeDes, this)`.
import { CGame } from '#core/hub/CGame';
import { timeLeft } from '#core/time/timeLeft';
import type { TextView } from '#kit/index';
import type { Time } from '#protocol/index';
import { e } from '#types/events';
import type { TextKey } from '#ui/bindings/texts';
import { isPast } from './isClosed';

const ONLY_REWARDS = 'activity.onlyRewards';

interface Ending {
  text?: TextKey;
  /** For texts that don't take days, hours, minutes and seconds. */
  tell?: (secondsLeft: number) => string;
  /** From here on nothing is left but rewards, and the countdown says so. */
  closes?: Time;
  /** What stands there afterwards. */
  over?: string;
  /** Called once. */
  onEnd?: () => unknown;
}

interface Page {
  readonly isVisible: boolean;
}

export class Countdown {
  private end = 0;
  private ending: Ending = {};

  private constructor(
    private readonly view: TextView,
    private readonly page: Page | null,
  ) {
    CGame.event.on(e.e99999, this.tick, this);
  }

  static on(view: TextView, page: Page | null = null): Countdown {
    return new Countdown(view, page);
  }

  until(end: Time, ending: Ending = {}): void {
    this.end = Number(end);
    this.ending = ending;
    this.draw();
  }

  private get isOver(): boolean {
    return this.end <= CGame.time.serverTime;
  }

  private tick(): void {
    if (this.end === 0 || this.page?.isVisible === false) return;
    this.draw();
    if (!this.isOver) return;
    this.end = 0;
    this.ending.onEnd?.();
  }

  private draw(): void {
    const { text, over = '', closes } = this.ending;
    const saying = isPast(closes) ? ONLY_REWARDS : text;
    const { tell = (left: number) => timeLeft(left, saying) } = this.ending;
    this.view.text = this.isOver ? over : tell(CGame.time.getLastSec(this.end));
  }

  onDestroy(): void {
    CGame.event.off(e.e99999, this.tick, this);
  }
}
