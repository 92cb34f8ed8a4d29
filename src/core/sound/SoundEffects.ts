// Plays short sounds, beside each other or, when they are exclusive, one in place of the other.
import { now, resources, type Sound, type SoundChannel } from '#engine/index';
import { BaseSound } from './BaseSound';

/** ms: what waited and comes at once, such as twenty mails, is heard as one. */
const ECHO = 50;

export class SoundEffects extends BaseSound {
  /** Whether the last request for a sound was exclusive. */
  private readonly _isCoverEft = new Map<string, boolean>();
  /** By key. */
  private readonly lastStart = new Map<string, number>();
  private _curSoundChannel: SoundChannel | null = null;

  play(key: string, exclusive = false): void {
    this._isCoverEft.set(key, exclusive);
    const sound = this.getSound(key);
    if (sound) this.playOnce(key, sound, exclusive);
  }

  protected loadedPlay(key: string): void {
    const sound = resources.get<Sound>(key);
    if (sound) this.playOnce(key, sound, this._isCoverEft.get(key) ?? false);
    else console.warn('Sound missing:', key);
  }

  private playOnce(key: string, sound: Sound, exclusive: boolean): void {
    if (now() - (this.lastStart.get(key) ?? -ECHO) < ECHO) return;
    this.lastStart.set(key, now());
    if (exclusive) this.stop();
    const channel = this.start(sound, 1);
    if (exclusive) this._curSoundChannel = channel;
  }

  /** Only the exclusive one. */
  stop(): void {
    this._curSoundChannel?.stop();
    this._curSoundChannel = null;
  }

  /** For the sounds that start from now on. */
  setVolume(volume: number): void {
    this._volume = volume;
  }
}
