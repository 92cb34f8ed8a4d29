// Secrets in the browser's storage, each locked for itself.
import { type Cipher, findCipher } from './cipher';
import type { SecretStore } from './secrets';
import { storage } from './storage';

const PREFIX = 'secret_';
const IV_BYTES = 12;

const toText = (bytes: Uint8Array): string => btoa(String.fromCharCode(...bytes));
const toBytes = (text: string): Uint8Array<ArrayBuffer> =>
  Uint8Array.from(atob(text), (char) => char.charCodeAt(0));

export class LockedStorage implements SecretStore {
  private cipher: Promise<Cipher> | null = null;

  private findCipher(): Promise<Cipher> {
    this.cipher ??= findCipher();
    return this.cipher;
  }

  async readAll(): Promise<Map<string, string>> {
    const cipher = await this.findCipher();
    const texts = new Map<string, string>();
    for (const place of Object.keys(localStorage).filter((key) => key.startsWith(PREFIX))) {
      const [iv = '', data = ''] = (storage.get(place) ?? '').split('.');
      try {
        const text = await cipher.unlock(toBytes(iv), toBytes(data));
        texts.set(place.slice(PREFIX.length), new TextDecoder().decode(text));
      } catch {
        storage.remove(place);
      }
    }
    return texts;
  }

  async write(name: string, text: string): Promise<boolean> {
    const iv = crypto.getRandomValues(new Uint8Array(IV_BYTES));
    const cipher = await this.findCipher();
    const locked = await cipher.lock(iv, new TextEncoder().encode(text));
    return storage.set(PREFIX + name, `${toText(iv)}.${toText(locked)}`);
  }

  remove(name: string): void {
    storage.remove(PREFIX + name);
  }
}
