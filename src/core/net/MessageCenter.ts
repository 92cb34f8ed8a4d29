// Hands messages of the login and game servers to their handlers, in the order in which they came. They wait in a
// queue that runs once per frame and leaves the rest for the next frame when it takes too long.
import { now } from '#engine/index';
import type { GameReplies, LoginReplies, Received } from '#protocol/index';
import { CEventDispatcher } from '../events/CEventDispatcher';
import { attempt } from '../runtime/attempt';
import { TimerManager } from '../runtime/TimerManager';
import { questions } from './questions';

/** ms that one frame gives to messages. */
const BUDGET = 5;
/** After a longer gap (a slow frame, a page in the background) everything is handled at once. */
const GAP = 100;

/** A manager's handlers in one table: `{ S2C_Hero({ HeroObj }) { … } }`. */
export type Handlers<Messages> = {
  readonly [Name in keyof Messages]?: (message: Received<Messages[Name]>) => unknown;
};

/** Messages by name; of names that two servers share, handlers get either. */
export class MessageQueue<Messages> {
  private handlers = new CEventDispatcher();
  private queue: (() => void)[] = [];
  /** Where the queue begins: taking messages out one by one would copy the rest each time. */
  private first = 0;
  private lastRun = -Infinity;
  /** Null: messages are handled as they come. */
  private held: (() => void)[] | null = null;
  private urgent: ReadonlySet<string> = new Set();

  constructor() {
    TimerManager.it().doFrame(1, 0, this.run, this);
  }

  on<Name extends keyof Messages & string>(
    name: Name,
    fn: (message: Received<Messages[Name]>) => unknown,
    owner: object,
  ): void {
    this.handlers.on(name, fn, owner);
  }

  /** Registering the same table again adds nothing. */
  onAll(handlers: Handlers<Messages>): void {
    for (const [name, fn] of Object.entries(handlers)) this.handlers.on(name, fn as () => unknown, handlers);
  }

  off<Name extends keyof Messages & string>(
    name: Name,
    fn: (message: Received<Messages[Name]>) => unknown,
    owner: object,
  ): void {
    this.handlers.off(name, fn, owner);
  }

  offAll(owner: object): void {
    this.handlers.clear(owner);
  }

  /** Queues a message; one that nobody handles now only counts as an answer. */
  dispatch(name: string, message: unknown): void {
    const isHandled = this.handlers.has(name);
    const deliver = (): void => {
      this.onAnswer(name);
      if (isHandled) this.handlers.event(name, [message]);
    };
    this.queue.push(() => (this.held && !this.urgent.has(name) ? this.held.push(deliver) : deliver()));
  }

  /** From now on all but these messages wait for `release`. */
  holdAllBut(urgent: ReadonlySet<string>): void {
    this.urgent = urgent;
    this.held = [];
  }

  release(): void {
    const held = this.held ?? [];
    this.held = null;
    held.forEach(attempt);
  }

  /** Right before the handlers, which may ask again. */
  protected onAnswer(_name: string): void {}

  /** What follows from a closed line has to wait for the last that came through it. */
  afterMessages(call: () => void): void {
    this.queue.push(call);
  }

  private run(): void {
    const start = now();
    const catchUp = start - this.lastRun > GAP;
    this.lastRun = start;
    while (this.first < this.queue.length) {
      attempt(this.queue[this.first++] as () => void);
      if (!catchUp && now() - start > BUDGET) break;
    }
    if (this.first < this.queue.length) return;
    this.clearMsgCache();
  }

  /** Forgets the messages that still wait. */
  clearMsgCache(): void {
    this.queue = [];
    this.first = 0;
  }

  clear(): void {
    this.handlers = new CEventDispatcher();
    this.held = null;
    this.clearMsgCache();
  }
}

export type ServerMessages = GameReplies & Omit<LoginReplies, keyof GameReplies>;

export class MessageCenter extends MessageQueue<ServerMessages> {
  private static instance: MessageCenter | null = null;

  static it(): MessageCenter {
    MessageCenter.instance ??= new MessageCenter();
    return MessageCenter.instance;
  }

  protected override onAnswer(name: string): void {
    questions.answered(name);
  }
}
