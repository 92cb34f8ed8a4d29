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

  /** Any number is taken: on a page that doesn't exist nothing is shown that belongs to a page. */
  set selectedIndex(index: number) {
    if (index === this.index) return;
    this.index = index;
    // A follower may turn the page again; the others then see the newest.
    for (const follow of this.followers) follow(this.index);
    this.changes.run();
  }

  /** For controllers that switch something: page 1 is on. */
  get isOn(): boolean {
    return this.index === 1;
  }

  set isOn(on: boolean) {
    this.selectedIndex = on ? 1 : 0;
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

  /** Runs now and at every change, before those who listen. */
  follow(fn: (page: number) => void): void {
    this.followers.push(fn);
    fn(this.index);
  }

  dispose(): void {
    this.followers.length = 0;
    this.changes.clear();
  }
}
