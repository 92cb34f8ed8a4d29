// Loads sounds when they are first asked for, and lets go of those that nobody has heard for a while.
import { now, resources, type Sound, type SoundChannel } from '#engine/index';
import { TimerManager } from '../runtime/TimerManager';

/** ms */
const LOOK_EVERY = 60_000;
export const CLEAR_TIME = 180_000;

export abstract class BaseSound {
  /** What this player has loaded, with the time of its last use. */
  private readonly _cache = new Map<string, number>();
  private readonly _loadingCache = new Set<string>();
  /** 0 to 1; the engine's own until it is set. */
  protected _volume: number | null = null;

  constructor() {
    TimerManager.it().doTimer(LOOK_EVERY, 0, this.dealSoundTimer, this);
  }

  protected abstract loadedPlay(key: string): void;

  protected checkCanClear(_key: string): boolean {
    return true;
  }

  /** The sound, or null while it loads: `loadedPlay` follows. Who asks again meanwhile starts nothing. */
  protected getSound(key: string): Sound | null {
    const sound = resources.get<Sound>(key);
    if (sound) {
      if (this._cache.has(key)) this._cache.set(key, now());
    } else if (!this._loadingCache.has(key)) {
      this._loadingCache.add(key);
      this.load(key);
    }
    return sound;
  }

  protected load(key: string): void {
    resources.load(key, this.onResourceLoadComplete, this);
  }

  protected onResourceLoadComplete(_sound: unknown, key: string): void {
    this._loadingCache.delete(key);
    this._cache.set(key, now());
    this.loadedPlay(key);
  }

  protected start(sound: Sound, loops: number): SoundChannel {
    const channel = sound.play(0, loops);
    if (this._volume !== null) channel.volume = this._volume;
    return channel;
  }

  private dealSoundTimer(): void {
    for (const [key, lastUse] of this._cache) {
      if (now() - lastUse < CLEAR_TIME || !this.checkCanClear(key)) continue;
      this._cache.delete(key);
      resources.release(key);
    }
  }
}
