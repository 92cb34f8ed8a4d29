// Functions with their owners, in a list that may change while it is walked: one that is removed before its turn isn't
// called, removing skips nobody, one added meanwhile still has its turn, and one that fails doesn't stop the others.

// biome-ignore lint/suspicious/noExplicitAny: who adds a function knows what it takes
export type AnyFunction = (...args: any[]) => unknown;

export interface Bound {
  readonly fn: AnyFunction;
  readonly owner: object | null;
  removed: boolean;
}

export class LiveList<T extends Bound> {
  private items: T[] = [];
  private walks = 0;

  get length(): number {
    let count = 0;
    for (const item of this.items) if (!item.removed) count++;
    return count;
  }

  add(item: T): void {
    this.items.push(item);
  }

  /** During a walk it also finds one that was removed in it: taking that back gives it no second turn. */
  find(fn: AnyFunction, owner: object | null): T | undefined {
    for (const item of this.items) if (item.fn === fn && item.owner === owner) return item;
    return undefined;
  }

  /** Without a function all of the owner go, without an owner all of the function, without both everything. */
  remove(fn: AnyFunction | null = null, owner: object | null = null): void {
    for (const item of this.items) {
      if ((!fn || item.fn === fn) && (!owner || item.owner === owner)) item.removed = true;
    }
    this.tidy();
  }

  /** `argument` goes along, so that no walk needs a function of its own. */
  walk<A>(visit: (item: T, argument: A) => void, argument: A): void {
    this.walks++;
    for (let i = 0; i < this.items.length; i++) {
      const item = this.items[i] as T;
      if (item.removed) continue;
      try {
        visit(item, argument);
      } catch (error) {
        console.error(error);
      }
    }
    this.walks--;
    this.tidy();
  }

  private tidy(): void {
    if (this.walks > 0) return;
    for (const item of this.items) {
      if (!item.removed) continue;
      this.items = this.items.filter(({ removed }) => !removed);
      return;
    }
  }
}
