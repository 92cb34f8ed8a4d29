// Passwords kept on the device, encrypted. They are opened once while the game starts and then read in the same call.
// Where the page has no safe place for the key (an unsafe page, a private window) they last as long as the page.
import { findSecretKey } from './secretKey';
import { storage } from './storage';

const PREFIX = 'secret_';
/** ms: some web views never answer when asked for their database, and the game must start all the same. */
const PATIENCE = 2000;

const toText = (bytes: Uint8Array): string => btoa(String.fromCharCode(...bytes));
const toBytes = (text: string): Uint8Array<ArrayBuffer> =>
  Uint8Array.from(atob(text), (char) => char.charCodeAt(0));

async function lock(key: CryptoKey, text: string): Promise<string> {
  const iv = crypto.getRandomValues(new Uint8Array(12));
  const data = await crypto.subtle.encrypt({ name: 'AES-GCM', iv }, key, new TextEncoder().encode(text));
  return `${toText(iv)}.${toText(new Uint8Array(data))}`;
}

async function unlock(key: CryptoKey, locked: string): Promise<string> {
  const [iv = '', data = ''] = locked.split('.');
  const plain = await crypto.subtle.decrypt({ name: 'AES-GCM', iv: toBytes(iv) }, key, toBytes(data));
  return new TextDecoder().decode(plain);
}

export class Secrets {
  private readonly opened = new Map<string, string>();
  private key: CryptoKey | null = null;
  private readiness: Promise<void> | null = null;

  /** Wait for this before the first `get`. Never fails. */
  ready(): Promise<void> {
    this.readiness ??= Promise.race([
      this.open().catch(() => {}),
      new Promise<void>((resolve) => setTimeout(resolve, PATIENCE)),
    ]);
    return this.readiness;
  }

  private async open(): Promise<void> {
    this.key = await findSecretKey();
    for (const place of Object.keys(localStorage).filter((key) => key.startsWith(PREFIX))) {
      const name = place.slice(PREFIX.length);
      try {
        const text = await unlock(this.key, storage.get(place) ?? '');
        // Meanwhile it may have been removed or set anew.
        if (storage.get(place) && !this.opened.has(name)) this.opened.set(name, text);
      } catch {
        storage.remove(place);
      }
    }
  }

  get(name: string): string | null {
    return this.opened.get(name) ?? null;
  }

  set(name: string, text: string): void {
    this.opened.set(name, text);
    void this.save(name, text);
  }

  private async save(name: string, text: string): Promise<void> {
    await this.ready();
    if (!this.key) return;
    const locked = await lock(this.key, text);
    if (this.opened.get(name) === text) storage.set(PREFIX + name, locked);
  }

  remove(name: string): void {
    this.opened.delete(name);
    storage.remove(PREFIX + name);
  }
}

export const secrets = new Secrets();
