// Pages of a component. Changing the page changes what depends on it in the same call.
import { CallList } from '#engine/index';

export class Controller {
  private index: number;
  private readonly changes = new CallList();
  private readonly followers: ((page: number) => void)[] = [];

  constructor(
    readonly name: string,
    private readonly pages: readonly string[],
    start = 0,
  ) {
    this.index = start;
  }

  get pageCount(): number {
    return this.pages.length;
  }

  get selectedIndex(): number {
    return this.index;
  }

  /** Any number is taken: a page that doesn't exist shows nothing of its own. */
  set selectedIndex(index: number) {
    if (index === this.index) return;
    this.index = index;
    for (const follow of this.followers) follow(index);
    this.changes.run();
  }

  get selectedPage(): string {
    return this.pages[this.index] ?? '';
  }

  set selectedPage(page: string) {
    const index = this.pages.indexOf(page);
    if (index >= 0) this.selectedIndex = index;
  }

  onChange(fn: () => unknown, owner?: object): void {
    this.changes.add(fn, owner);
  }

  offChange(fn: () => unknown, owner?: object): void {
    this.changes.remove(fn, owner);
  }

  /** Runs now and at every change, before those who listen. */
  follow(fn: (page: number) => void): void {
    this.followers.push(fn);
    fn(this.index);
  }
}
