// Hands messages of the login and game servers to their handlers, in the order in which they came. They wait in a
// queue that runs once per frame and leaves the rest for the next frame when it takes too long.
import { now } from '#engine/index';
import type { GameReplies, LoginReplies, Received } from '#protocol/index';
import { TimerManager } from '../runtime/TimerManager';

/** ms that one frame gives to messages. */
const BUDGET = 5;
/** After a longer gap (a slow frame, a page in the background) everything is handled at once. */
const GAP = 100;

interface Entry {
  fn: (message: never) => unknown;
  owner: object;
  removed: boolean;
}

/** Messages by name; of names that two servers share, handlers get either. */
export class MessageQueue<Messages> {
  private readonly handlers = new Map<string, Entry[]>();
  private queue: { name: string; message: unknown }[] = [];
  /** Where the queue begins: taking messages out one by one would copy the rest each time. */
  private first = 0;
  private lastRun = -Infinity;

  constructor() {
    TimerManager.it().doFrame(1, 0, this.run, this);
  }

  on<Name extends keyof Messages & string>(
    name: Name,
    fn: (message: Received<Messages[Name]>) => unknown,
    owner: object,
  ): void {
    const list = this.handlers.get(name) ?? [];
    if (list.some((entry) => entry.fn === fn && entry.owner === owner)) return;
    list.push({ fn, owner, removed: false });
    this.handlers.set(name, list);
  }

  off<Name extends keyof Messages & string>(
    name: Name,
    fn: (message: Received<Messages[Name]>) => unknown,
    owner: object,
  ): void {
    this.drop(name, (entry) => entry.fn === fn && entry.owner === owner);
  }

  offAll(owner: object): void {
    for (const name of [...this.handlers.keys()]) this.drop(name, (entry) => entry.owner === owner);
  }

  private drop(name: string, goes: (entry: Entry) => boolean): void {
    const list = this.handlers.get(name);
    if (!list) return;
    for (let i = list.length - 1; i >= 0; i--) {
      const entry = list[i] as Entry;
      if (!goes(entry)) continue;
      entry.removed = true;
      list.splice(i, 1);
    }
    if (list.length === 0) this.handlers.delete(name);
  }

  /** Queues a message; one that nobody handles now is dropped. */
  dispatch(name: string, message: unknown): void {
    if (this.handlers.has(name)) this.queue.push({ name, message });
  }

  private run(): void {
    const start = now();
    const catchUp = start - this.lastRun > GAP;
    this.lastRun = start;
    while (this.first < this.queue.length) {
      const { name, message } = this.queue[this.first++] as { name: string; message: unknown };
      this.handle(name, message);
      if (!catchUp && now() - start > BUDGET) break;
    }
    if (this.first < this.queue.length) return;
    this.clearMsgCache();
  }

  /** Each handler once, those added meanwhile too; one removed before its turn isn't called. */
  private handle(name: string, message: unknown): void {
    const called = new Set<Entry>();
    for (let next = this.nextOf(name, called); next; next = this.nextOf(name, called)) {
      called.add(next);
      try {
        next.fn.call(next.owner, message as never);
      } catch (error) {
        console.error(name, error);
      }
    }
  }

  private nextOf(name: string, called: ReadonlySet<Entry>): Entry | undefined {
    return this.handlers.get(name)?.find((entry) => !called.has(entry));
  }

  /** Forgets the messages that still wait. */
  clearMsgCache(): void {
    this.queue = [];
    this.first = 0;
  }

  clear(): void {
    this.handlers.clear();
    this.clearMsgCache();
  }
}

export class MessageCenter extends MessageQueue<GameReplies & Omit<LoginReplies, keyof GameReplies>> {
  private static instance: MessageCenter | null = null;

  static it(): MessageCenter {
    MessageCenter.instance ??= new MessageCenter();
    return MessageCenter.instance;
  }
}
