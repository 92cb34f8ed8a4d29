// Changes numbers of an object over time, in steps that follow each other. Several run side by side on one object.
import { now } from './clock';
import { Ease, type EaseFunction } from './Ease';

type Target = Record<string, unknown>;

type Step =
  | { kind: 'to'; ms: number; keys: string[]; ends: number[]; starts: number[] | null; ease: EaseFunction }
  | { kind: 'wait'; ms: number }
  | { kind: 'set'; ms: 0; values: Target }
  | { kind: 'call'; ms: 0; fn: (...args: never[]) => unknown; owner: object | undefined; args: unknown[] };

export interface TweenOptions {
  /** Starts again from the first values, without end. */
  loop?: boolean;
  /** With `loop`: goes back the way it came. */
  yoyo?: boolean;
  /** Takes the place of the target's other tweens. */
  override?: boolean;
  /** Called on every change. */
  onChange?: () => void;
  owner?: object;
}

const running: Tween[] = [];

export class Tween {
  private readonly steps: Step[] = [];
  private current = 0;
  private elapsed = 0;
  private last = now();
  private backwards = false;
  private stopped = false;

  private constructor(
    private readonly target: Target,
    private readonly options: TweenOptions,
  ) {}

  static get(target: object, options: TweenOptions = {}): Tween {
    if (options.override) Tween.removeAll(target);
    const tween = new Tween(target as Target, options);
    running.push(tween);
    return tween;
  }

  /** Ends all tweens of an object; their pending calls don't come. */
  static removeAll(target: object): void {
    for (const tween of running) if (tween.target === target) tween.stopped = true;
  }

  to(values: object, ms = 0, ease: EaseFunction = Ease.linear): this {
    const keys = Object.keys(values);
    const ends = keys.map((key) => Number((values as Target)[key]));
    this.steps.push({ kind: 'to', ms, keys, ends, starts: null, ease });
    return this;
  }

  wait(ms: number): this {
    this.steps.push({ kind: 'wait', ms });
    return this;
  }

  set(values: object): this {
    this.steps.push({ kind: 'set', ms: 0, values: values as Target });
    return this;
  }

  call<Args extends unknown[]>(fn: (...args: Args) => unknown, owner?: object, args?: Args): this {
    this.steps.push({
      kind: 'call',
      ms: 0,
      fn: fn as (...args: never[]) => unknown,
      owner,
      args: args ?? [],
    });
    return this;
  }

  stop(): void {
    this.stopped = true;
  }

  /** False when the tween has ended. */
  run(time: number): boolean {
    // A tween that began in this very frame may be younger than the frame.
    let left = Math.max(0, time - this.last);
    this.last = Math.max(time, this.last);
    // An endless loop of steps without duration turns once a frame.
    let turns = 0;
    while (!this.stopped) {
      const step = this.steps[this.current];
      if (!step) {
        if (!this.options.loop || this.steps.length === 0) return false;
        this.turn();
        if (left <= 0 || ++turns > 1) return true;
        continue;
      }
      this.elapsed += left;
      left = this.elapsed - step.ms;
      this.play(step, left >= 0 ? 1 : this.elapsed / step.ms);
      if (left < 0) return true;
      this.elapsed = 0;
      this.current++;
    }
    return false;
  }

  private turn(): void {
    this.current = 0;
    if (!this.options.yoyo) return;
    this.backwards = !this.backwards;
    this.steps.reverse();
  }

  private play(step: Step, share: number): void {
    const { target } = this;
    if (step.kind === 'call') step.fn.call(step.owner, ...(step.args as never[]));
    else if (step.kind === 'set') Object.assign(target, step.values);
    else if (step.kind === 'to') this.change(step, share);
    if (step.kind !== 'wait') this.options.onChange?.call(this.options.owner);
  }

  private change(step: Extract<Step, { kind: 'to' }>, share: number): void {
    const { keys, ends } = step;
    // Read once, when the step begins; later passes of a loop come back to it.
    step.starts ??= keys.map((key) => Number(this.target[key]));
    const eased = step.ease(this.backwards ? 1 - share : share);
    for (let i = 0; i < keys.length; i++) {
      const start = step.starts[i] as number;
      this.target[keys[i] as string] = eased === 1 ? ends[i] : start + ((ends[i] as number) - start) * eased;
    }
  }

  get isStopped(): boolean {
    return this.stopped;
  }
}

export function runTweens(time: number): void {
  const count = running.length;
  let kept = 0;
  for (let i = 0; i < count; i++) {
    const tween = running[i] as Tween;
    let alive = !tween.isStopped;
    try {
      alive &&= tween.run(time) && !tween.isStopped;
    } catch (error) {
      console.error(error);
      alive = false;
    }
    if (alive) running[kept++] = tween;
  }
  // Tweens that were made meanwhile stay behind those that go on.
  for (let i = count; i < running.length; i++) running[kept++] = running[i] as Tween;
  running.length = kept;
}
