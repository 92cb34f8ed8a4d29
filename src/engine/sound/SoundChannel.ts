// One playing of a sound.

/** ms: an effect that was asked for longer before the first tap is out of place by then. */
const TOO_LATE = 500;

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
    if (loops > 0 && context.state !== 'running') this.dropWhenLate();
  }

  private dropWhenLate(): void {
    const asked = performance.now();
    const onAwake = (): void => {
      if (performance.now() - asked > TOO_LATE) this.source.stop();
    };
    this.context.addEventListener('statechange', onAwake, { once: true });
  }

  /** 0 to 1. */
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
