// A loaded sound, played as often and as much at once as wanted.
import { audio } from './audio';
import { SoundChannel } from './SoundChannel';

export class Sound {
  private constructor(private readonly buffer: AudioBuffer) {}

  static async decode(bytes: ArrayBuffer): Promise<Sound> {
    return new Sound(await audio().decodeAudioData(bytes));
  }

  /** From a position in seconds; 0 loops play without end. */
  play(position = 0, loops = 1): SoundChannel {
    return new SoundChannel(audio(), this.buffer, position, loops);
  }
}
