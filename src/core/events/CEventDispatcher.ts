// Named events with listeners that know their owners.
import { type AnyFunction, type Bound, LiveList } from '../runtime/LiveList';

type Name = string | number;

interface Listener extends Bound {
  /** Arguments that come before the event's own. */
  leading: readonly unknown[] | null;
  once: boolean;
}

export class CEventDispatcher {
  private readonly lists = new Map<string, LiveList<Listener>>();

  on(name: Name, fn: AnyFunction, owner: object, leading?: readonly unknown[] | null): void {
    this.add(name, fn, owner, leading ?? null, false);
  }

  /** Runs at the next raising only. */
  once(name: Name, fn: AnyFunction, owner: object, leading?: readonly unknown[] | null): void {
    this.add(name, fn, owner, leading ?? null, true);
  }

  private add(
    name: Name,
    fn: AnyFunction,
    owner: object,
    leading: readonly unknown[] | null,
    once: boolean,
  ): void {
    const list = this.lists.get(String(name)) ?? new LiveList<Listener>();
    this.lists.set(String(name), list);
    const known = list.find(fn, owner);
    if (known) Object.assign(known, { leading, once, removed: false });
    else list.add({ fn, owner, leading, once, removed: false });
  }

  has(name: Name): boolean {
    return (this.lists.get(String(name))?.length ?? 0) > 0;
  }

  /** Without a function all listeners of the owner go, without an owner those of the function, without both all. */
  off(name: Name, fn: AnyFunction | null = null, owner: object | null = null): void {
    this.lists.get(String(name))?.remove(fn, owner);
  }

  /** Removes an owner's listeners of all events. */
  clear(owner: object): void {
    for (const list of this.lists.values()) list.remove(null, owner);
  }

  event(name: Name, args: readonly unknown[] = []): void {
    this.lists.get(String(name))?.walk(call, args);
  }
}

function call(listener: Listener, args: readonly unknown[]): void {
  const { fn, owner, leading } = listener;
  if (listener.once) listener.removed = true;
  if (owner) fn.apply(owner, (leading ? [...leading, ...args] : args) as unknown[]);
}
