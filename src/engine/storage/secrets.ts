// Passwords kept on the device. They are read once while the game starts, and then at hand in the same call. Where there
// is no place for them (a private window) they last as long as the page.
import { LockedStorage } from './LockedStorage';

/** Where secrets lie. Hosts with a safer place than the browser's storage bring their own. */
export interface SecretStore {
  readAll(): Promise<Map<string, string>>;
  /** Answers whether the text will be there after a restart. */
  write(name: string, text: string): Promise<boolean>;
  remove(name: string): void;
}

/** ms: some web views never answer when asked for their database, and the game must start all the same. */
const PATIENCE = 2000;

export class Secrets {
  private readonly opened = new Map<string, string>();
  private readiness: Promise<void> | null = null;

  constructor(private store: SecretStore = new LockedStorage()) {}

  /** Before the first `ready`. */
  keepIn(store: SecretStore): void {
    this.store = store;
  }

  /** Wait for this before the first `get`. Never fails. */
  ready(): Promise<void> {
    this.readiness ??= this.refresh();
    return this.readiness;
  }

  /** Another window may have written something. Never fails. */
  refresh(): Promise<void> {
    const before = new Map(this.opened);
    const take = (texts: Map<string, string>): void => {
      for (const [name, text] of texts) {
        // What was set or removed meanwhile is newer.
        if (this.opened.get(name) === before.get(name)) this.opened.set(name, text);
      }
    };
    const reading = this.store.readAll().then(take, () => {});
    return Promise.race([reading, new Promise<void>((resolve) => setTimeout(resolve, PATIENCE))]);
  }

  get(name: string): string | null {
    return this.opened.get(name) ?? null;
  }

  /** Answers whether the text will be there after a restart. */
  async set(name: string, text: string): Promise<boolean> {
    this.opened.set(name, text);
    await this.ready();
    if (this.get(name) !== text) return true;
    return this.store.write(name, text).catch(() => false);
  }

  remove(name: string): void {
    this.opened.delete(name);
    this.store.remove(name);
  }
}

export const secrets = new Secrets();
