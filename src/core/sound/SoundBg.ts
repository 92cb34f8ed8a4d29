// Plays one piece of music at a time, always from its beginning.
import { resources, type Sound, type SoundChannel } from '#engine/index';
import { BaseSound } from './BaseSound';

export class SoundBg extends BaseSound {
  private _currBg = '';
  private _currSoundChannel: SoundChannel | null = null;
  private loops = 0;

  /** 0 loops repeat without end. */
  play(key: string, loops = 0): void {
    this.stop();
    this._currBg = key;
    this.loops = loops;
    const sound = this.getSound(key);
    if (sound) this._currSoundChannel = this.start(sound, loops);
  }

  stop(): void {
    this.pause();
    this._currBg = '';
  }

  /** Silent, but still the current music. */
  pause(): void {
    this._currSoundChannel?.stop();
    this._currSoundChannel = null;
  }

  setVolume(volume: number): void {
    this._volume = volume;
    if (this._currSoundChannel) this._currSoundChannel.volume = volume;
  }

  /** Music is large, and what the player sees comes first. */
  protected override load(key: string): void {
    resources.loadLast(key, this.onResourceLoadComplete, this);
  }

  /** Other music may have been asked for while this was loading. */
  protected loadedPlay(key: string): void {
    const sound = key === this._currBg && resources.get<Sound>(key);
    if (sound) this._currSoundChannel = this.start(sound, this.loops);
  }

  protected override checkCanClear(key: string): boolean {
    return key !== this._currBg;
  }
}
