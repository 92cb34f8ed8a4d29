// Texts kept on the device. Where the browser refuses, they last as long as the page.

const unsaved = new Map<string, string>();

function shelf(): Storage | null {
  try {
    return globalThis.localStorage ?? null;
  } catch {
    return null;
  }
}

export const storage = {
  /** Null when never written. */
  get(key: string): string | null {
    return unsaved.get(key) ?? shelf()?.getItem(key) ?? null;
  },

  /** False when the text won't survive the page. */
  set(key: string, text: string): boolean {
    try {
      const kept = shelf();
      kept?.setItem(key, text);
      unsaved.delete(key);
      if (kept) return true;
    } catch {
      // Full, or forbidden in this window.
    }
    unsaved.set(key, text);
    return false;
  },

  remove(key: string): void {
    unsaved.delete(key);
    shelf()?.removeItem(key);
  },
};
