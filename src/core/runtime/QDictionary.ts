// A map by text keys that remembers its list of values. Whole numbers come first, rising; other keys follow in the
// order in which they came.

export class QDictionary<T> {
  private data: Record<string, T> = Object.create(null);
  private list: readonly T[] | null = null;

  set(key: string | number, value: T): void {
    this.data[key] = value;
    this.list = null;
  }

  get(key: string | number | null | undefined): T | null {
    return key === null || key === undefined ? null : (this.data[key] ?? null);
  }

  contentsKey(key: string | number | null | undefined): boolean {
    return key !== null && key !== undefined && key in this.data;
  }

  remove(key: string | number): boolean {
    if (!this.contentsKey(key)) return false;
    delete this.data[key];
    this.list = null;
    return true;
  }

  /** Takes out the first value. */
  shift(): T | null {
    return this.take(this.keys[0]);
  }

  /** Takes out the last value. */
  pop(): T | null {
    return this.take(this.keys.at(-1));
  }

  private take(key: string | undefined): T | null {
    const value = this.get(key);
    if (key !== undefined && value !== null) this.remove(key);
    return value;
  }

  clear(): void {
    this.data = Object.create(null);
    this.list = null;
  }

  get keys(): string[] {
    return Object.keys(this.data);
  }

  /** One list until the next change: only read it. */
  get values(): readonly T[] {
    this.list ??= Object.values(this.data);
    return this.list;
  }

  get datas(): Readonly<Record<string, T>> {
    return this.data;
  }

  get length(): number {
    return this.values.length;
  }

  toString(): string {
    return this.keys.map((key) => `[${key} : ${this.data[key]}]\n`).join('');
  }
}
