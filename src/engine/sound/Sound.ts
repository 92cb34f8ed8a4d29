// A loaded sound. Browsers stay silent until the first tap; what plays then is heard from where it has got to.

let context: AudioContext | null = null;

function audio(): AudioContext {
  if (context) return context;
  context = new AudioContext();
  const wake = (): void => void context?.resume();
  for (const type of ['pointerdown', 'pointerup', 'keydown']) globalThis.addEventListener?.(type, wake);
  return context;
}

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

export class SoundChannel {
  private readonly source: AudioBufferSourceNode;
  private readonly gain: GainNode;
  private readonly began: number;
  private ended: (() => void) | null = null;

  constructor(
    private readonly context: AudioContext,
    private readonly buffer: AudioBuffer,
    private readonly from: number,
    loops: number,
  ) {
    this.source = context.createBufferSource();
    this.source.buffer = buffer;
    this.source.loop = loops !== 1;
    this.gain = context.createGain();
    this.source.connect(this.gain).connect(context.destination);
    this.began = context.currentTime;
    this.source.start(0, from % buffer.duration);
    if (loops > 1) this.source.stop(context.currentTime + buffer.duration * loops - from);
    this.source.onended = () => this.ended?.();
  }

  get volume(): number {
    return this.gain.gain.value;
  }

  set volume(volume: number) {
    this.gain.gain.value = volume;
  }

  /** Seconds into the sound. */
  get position(): number {
    return (this.from + this.context.currentTime - this.began) % this.buffer.duration;
  }

  /** Called when it has played to its end, not when it is stopped. */
  onEnd(fn: () => void, owner?: object): void {
    this.ended = () => fn.call(owner);
  }

  stop(): void {
    this.ended = null;
    this.source.stop();
  }
}
