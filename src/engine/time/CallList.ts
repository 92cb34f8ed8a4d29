// Callbacks run strictly in the order added. One removed before its turn isn't called; a new one waits for the next
// run; one that fails doesn't stop the others.

interface Call<Args extends unknown[]> {
  fn: (...args: Args) => unknown;
  owner: object | undefined;
  removed: boolean;
}

export class CallList<Args extends unknown[] = []> {
  private calls: Call<Args>[] = [];
  private running = 0;
  private holes = false;

  add(fn: (...args: Args) => unknown, owner?: object): void {
    if (!this.find(fn, owner)) this.calls.push({ fn, owner, removed: false });
  }

  remove(fn: (...args: Args) => unknown, owner?: object): void {
    const call = this.find(fn, owner);
    if (!call) return;
    call.removed = true;
    this.holes = true;
    if (this.running === 0) this.tidy();
  }

  /** None is called any more, not even by a run under way. */
  clear(): void {
    for (const call of this.calls) call.removed = true;
    this.holes = true;
    if (this.running === 0) this.tidy();
  }

  private find(fn: (...args: Args) => unknown, owner?: object): Call<Args> | undefined {
    for (const call of this.calls) if (call.fn === fn && call.owner === owner && !call.removed) return call;
    return undefined;
  }

  private tidy(): void {
    this.calls = this.calls.filter((call) => !call.removed);
    this.holes = false;
  }

  run(...args: Args): void {
    const count = this.calls.length;
    this.running++;
    for (let i = 0; i < count; i++) {
      const call = this.calls[i] as Call<Args>;
      if (call.removed) continue;
      try {
        call.fn.apply(call.owner, args);
      } catch (error) {
        console.error(error);
      }
    }
    this.running--;
    if (this.holes && this.running === 0) this.tidy();
  }
}
