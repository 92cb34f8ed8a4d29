// Named events with listeners that know their owners. A listener removed before its turn doesn't run; one added while
// the event is under way still does.
import { Handler } from '../runtime/Handler';

type Fn = (...args: never[]) => unknown;
type Name = string | number;

export class CEventDispatcher {
  private readonly lists = new Map<string, Handler[]>();

  on(name: Name, fn: Fn, owner: object, leading?: readonly unknown[] | null): void {
    this.add(name, fn, owner, leading ?? null, false);
  }

  /** Runs at the next raising only. */
  once(name: Name, fn: Fn, owner: object, leading?: readonly unknown[] | null): void {
    this.add(name, fn, owner, leading ?? null, true);
  }

  private add(name: Name, fn: Fn, owner: object, leading: readonly unknown[] | null, once: boolean): void {
    const list = this.lists.get(String(name)) ?? [];
    this.lists.set(String(name), list);
    const known = list.find((handler) => handler.caller === owner && handler.listener === fn);
    if (known) known.updateParames(leading, once);
    else list.push(new Handler(owner, fn, leading, once));
  }

  /** Without a function all listeners of the owner go, without an owner those of the function, without both all. */
  off(name: Name, fn: Fn | null = null, owner: object | null = null): void {
    this.drop(
      String(name),
      (handler) => (!fn || handler.listener === fn) && (!owner || handler.caller === owner),
    );
  }

  /** Removes an owner's listeners of all events. */
  clear(owner: object): void {
    for (const name of [...this.lists.keys()]) {
      this.drop(name, (handler) => handler.caller === owner);
      if (this.lists.get(name)?.length === 0) this.lists.delete(name);
    }
  }

  private drop(name: string, goes: (handler: Handler) => boolean): void {
    const list = this.lists.get(name);
    if (!list) return;
    for (let i = list.length - 1; i >= 0; i--) {
      const handler = list[i] as Handler;
      if (!goes(handler)) continue;
      list.splice(i, 1);
      this.onRemoved(list, i);
    }
  }

  /** Walks under way: the list and the place of the listener whose turn it is. */
  private readonly walks: { list: Handler[]; at: number }[] = [];

  private onRemoved(list: Handler[], index: number): void {
    for (const walk of this.walks) if (walk.list === list && index <= walk.at) walk.at--;
  }

  event(name: Name, args: readonly unknown[] = []): void {
    const list = this.lists.get(String(name));
    if (!list) return;
    const walk = { list, at: 0 };
    this.walks.push(walk);
    for (; walk.at < list.length; walk.at++) {
      const handler = list[walk.at] as Handler;
      if (handler.isOnce) {
        list.splice(walk.at, 1);
        this.onRemoved(list, walk.at);
      }
      try {
        handler.runWith(args);
      } catch (error) {
        console.error(error);
      }
    }
    this.walks.splice(this.walks.indexOf(walk), 1);
    if (list.length === 0) this.lists.delete(String(name));
  }
}
