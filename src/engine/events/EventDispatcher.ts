// Listeners known by event, function and owner. Registering twice runs once; they run in the order added.

type Args = Record<string, unknown[]>;

interface Listener {
  fn: (...args: never[]) => unknown;
  owner: object | undefined;
  once: boolean;
}

/**
 * Lists are replaced, never changed: an event under way still reaches listeners that an earlier one removed, and
 * not those added meanwhile.
 */
export class EventDispatcher<Events extends Args> {
  private readonly lists = new Map<keyof Events, readonly Listener[]>();

  on<Type extends keyof Events>(type: Type, fn: (...args: Events[Type]) => unknown, owner?: object): this {
    return this.add(type, { fn, owner, once: false });
  }

  once<Type extends keyof Events>(type: Type, fn: (...args: Events[Type]) => unknown, owner?: object): this {
    return this.add(type, { fn, owner, once: true });
  }

  private add(type: keyof Events, listener: Listener): this {
    const list = this.lists.get(type) ?? [];
    if (list.some(({ fn, owner }) => fn === listener.fn && owner === listener.owner)) return this;
    this.lists.set(type, [...list, listener]);
    this.onListening(type, true);
    return this;
  }

  off<Type extends keyof Events>(type: Type, fn: (...args: Events[Type]) => unknown, owner?: object): this {
    return this.keep(type, (other) => other.fn !== fn || other.owner !== owner);
  }

  /** Removes an owner's listeners, or all. */
  offAll(owner?: object): this {
    for (const type of [...this.lists.keys()])
      this.keep(type, (other) => owner !== undefined && other.owner !== owner);
    return this;
  }

  private keep(type: keyof Events, stays: (listener: Listener) => boolean): this {
    const list = this.lists.get(type);
    if (!list) return this;
    const rest = list.filter(stays);
    if (rest.length === list.length) return this;
    if (rest.length > 0) this.lists.set(type, rest);
    else {
      this.lists.delete(type);
      this.onListening(type, false);
    }
    return this;
  }

  has(type: keyof Events): boolean {
    return this.lists.has(type);
  }

  emit<Type extends keyof Events>(type: Type, ...args: Events[Type]): void {
    const list = this.lists.get(type);
    if (!list) return;
    for (const listener of list) {
      if (listener.once) this.keep(type, (other) => other !== listener);
      try {
        listener.fn.call(listener.owner, ...(args as unknown as never[]));
      } catch (error) {
        console.error(error);
      }
    }
  }

  /** Told when the first listener of a type comes and when the last one goes. */
  protected onListening(_type: keyof Events, _listening: boolean): void {}
}
