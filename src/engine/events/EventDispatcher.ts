// Listeners known by event, function and owner. Registering twice runs once; they run in the order added.

type Args = Record<string, unknown[]>;

interface Listener {
  fn: (...args: never[]) => unknown;
  owner: object | undefined;
  once: boolean;
}

interface Listeners {
  list: Listener[];
  /** How many runs are under way. */
  runs: number;
}

/**
 * While an event runs, its list is replaced instead of changed: the event still reaches listeners that an earlier one
 * removes, and not those that it adds.
 */
export class EventDispatcher<Events extends Args> {
  /** Made with the first listener: most objects have none. */
  private listeners: Map<keyof Events, Listeners> | null = null;

  on<Type extends keyof Events>(type: Type, fn: (...args: Events[Type]) => unknown, owner?: object): this {
    return this.add(type, { fn, owner, once: false });
  }

  once<Type extends keyof Events>(type: Type, fn: (...args: Events[Type]) => unknown, owner?: object): this {
    return this.add(type, { fn, owner, once: true });
  }

  private add(type: keyof Events, listener: Listener): this {
    this.listeners ??= new Map();
    const listeners = this.listeners.get(type);
    if (!listeners) {
      this.listeners.set(type, { list: [listener], runs: 0 });
      this.onListening(type, true);
    } else if (indexOf(listeners.list, listener.fn, listener.owner) < 0) {
      changeable(listeners).push(listener);
    }
    return this;
  }

  off<Type extends keyof Events>(type: Type, fn: (...args: Events[Type]) => unknown, owner?: object): this {
    const listeners = this.listeners?.get(type);
    const index = listeners ? indexOf(listeners.list, fn, owner) : -1;
    if (!listeners || index < 0) return this;
    changeable(listeners).splice(index, 1);
    this.forgetIfEmpty(type, listeners);
    return this;
  }

  /** Removes an owner's listeners, or all. */
  offAll(owner?: object): this {
    for (const [type, listeners] of this.listeners ?? []) {
      listeners.list = listeners.list.filter((other) => owner !== undefined && other.owner !== owner);
      this.forgetIfEmpty(type, listeners);
    }
    return this;
  }

  private forgetIfEmpty(type: keyof Events, { list }: Listeners): void {
    if (list.length > 0) return;
    this.listeners?.delete(type);
    this.onListening(type, false);
  }

  has(type: keyof Events): boolean {
    return this.listeners?.has(type) ?? false;
  }

  emit<Type extends keyof Events>(type: Type, ...args: Events[Type]): void {
    const listeners = this.listeners?.get(type);
    if (!listeners) return;
    const { list } = listeners;
    listeners.runs++;
    for (let i = 0; i < list.length; i++) {
      const { fn, owner, once } = list[i] as Listener;
      if (once) this.off(type, fn as (...args: unknown[]) => unknown, owner);
      try {
        fn.apply(owner, args as unknown as never[]);
      } catch (error) {
        console.error(error);
      }
    }
    listeners.runs--;
  }

  /** Told when the first listener of a type comes and when the last one goes. */
  protected onListening(_type: keyof Events, _listening: boolean): void {}
}

function indexOf(list: Listener[], fn: Listener['fn'], owner: object | undefined): number {
  for (let i = 0; i < list.length; i++) {
    const listener = list[i] as Listener;
    if (listener.fn === fn && listener.owner === owner) return i;
  }
  return -1;
}

function changeable(listeners: Listeners): Listener[] {
  if (listeners.runs > 0) listeners.list = listeners.list.slice();
  return listeners.list;
}
