// The pictures that the map on show holds. They go together when the map closes; a few stay for the next time.
import { register } from '#core/registry';
import { LoadAsync } from '#core/resources/LoadAsync';
import { resources } from '#engine/index';

interface Held {
  keep: boolean;
  /** References that are this cache's own: others may hold the picture besides. */
  count: number;
}

export class CMapResCache {
  static {
    register('CMapResCache', this);
  }

  private static readonly instance = new CMapResCache();
  private readonly held = new Map<string, Held>();

  static it(): CMapResCache {
    return CMapResCache.instance;
  }

  /** One more reference; names that no index knows are passed over. */
  addRes(name: string, keep = false): void {
    if (!name || !resources.has(name)) return;
    const held = this.held.get(name) ?? { keep, count: 0 };
    this.held.set(name, held);
    held.count++;
    LoadAsync.it().addResReference(name);
  }

  /** Gives one reference back, or all of them. */
  clearRes(name: string, force = false): void {
    const held = this.held.get(name);
    if (!held) return;
    for (let i = force ? held.count : Math.min(1, held.count); i > 0; i--) {
      held.count--;
      LoadAsync.it().delResReference(name);
    }
    if (held.count === 0) this.held.delete(name);
  }

  /** Holds a picture once for as long as the map is shown, however many show it. */
  hold(name: string, keep = false): void {
    if (!this.held.has(name)) this.addRes(name, keep);
  }

  /** The map closes: all it holds goes, but for what is to be kept. */
  clearAllRes(): void {
    for (const [name, { keep }] of this.held) if (!keep) this.clearRes(name, true);
  }
}
