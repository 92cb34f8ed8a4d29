// A function bound to its owner and to leading arguments. Without an owner it never runs.
import type { AnyFunction } from './LiveList';

export class Handler {
  constructor(
    private owner: object | null,
    private fn: AnyFunction | null,
    private leading: readonly unknown[] | null = null,
    private once = false,
  ) {}

  get caller(): object | null {
    return this.owner;
  }

  get listener(): AnyFunction | null {
    return this.fn;
  }

  get isOnce(): boolean {
    return this.once;
  }

  updateParames(leading: readonly unknown[] | null, once: boolean): void {
    this.leading = leading;
    this.once = once;
  }

  run(): void {
    this.runWith();
  }

  /** Further arguments follow the leading ones; a value that is no list counts as one. */
  runWith(args?: unknown): void {
    const { owner, fn, leading, once } = this;
    if (!owner || !fn) return;
    const further = args === undefined ? [] : Array.isArray(args) ? args : [args];
    fn.apply(owner, [...(leading ?? []), ...further]);
    if (once) this.clear();
  }

  clear(): void {
    this.owner = null;
    this.fn = null;
    this.leading = null;
  }
}
