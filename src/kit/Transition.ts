// A small film of a component: changes of its children over time, with points at which code can hook in.
import { Ease, now, ticker } from '#engine/index';
import type { Component } from './Component';
import type { TransitionStep } from './description';
import type { KitObject } from './KitObject';

type Numbers = Record<string, number | boolean>;

interface Step extends TransitionStep {
  object: KitObject;
  /** Value at the beginning of the change. */
  start: number;
}

const playing = new Set<Transition>();

function runAll(): void {
  for (const transition of [...playing]) transition.run(now());
}

export class Transition {
  timeScale = 1;
  private readonly steps: Step[];
  private readonly length: number;
  private readonly hooks = new Map<string, () => void>();
  private elapsed = 0;
  private last = 0;
  private passes = 0;
  private backwards = false;
  private done: (() => void) | null = null;

  constructor(
    readonly name: string,
    component: Component,
    steps: readonly TransitionStep[],
  ) {
    this.steps = steps
      .map((step) => ({ ...step, object: component.childOfLayout(step.target), start: 0 }))
      .sort((a, b) => a.at - b.at);
    this.length = steps.reduce((end, { at, lasts = 0 }) => Math.max(end, at + lasts), 0);
  }

  get playing(): boolean {
    return playing.has(this);
  }

  /** From the beginning, `times` passes or without end (-1). `done` comes once, after the last. */
  play(done?: () => void, owner?: object, times = 1, delaySeconds = 0): void {
    this.start(done, owner, times, delaySeconds, false);
  }

  playReverse(done?: () => void, owner?: object): void {
    this.start(done, owner, 1, 0, true);
  }

  private start(
    done: (() => void) | undefined,
    owner: object | undefined,
    times: number,
    delaySeconds: number,
    backwards: boolean,
  ): void {
    this.done = done ? () => done.call(owner) : null;
    this.passes = times;
    this.backwards = backwards;
    this.elapsed = -delaySeconds * 1000;
    this.last = now();
    playing.add(this);
    ticker.add(runAll);
    if (this.elapsed >= 0) this.show(-1, 0);
  }

  /** A stopped film calls nobody. */
  stop(toEnd = false): void {
    this.done = null;
    if (this.playing && toEnd) this.show(this.elapsed, this.length);
    playing.delete(this);
  }

  /** Called when the film comes to the label. */
  setHook(label: string, fn: () => void, owner?: object): void {
    this.hooks.set(label, () => fn.call(owner));
  }

  run(time: number): void {
    const before = this.elapsed;
    this.elapsed += (time - this.last) * this.timeScale;
    this.last = time;
    if (this.elapsed < 0) return;
    this.show(before, Math.min(this.elapsed, this.length));
    if (this.elapsed < this.length || !this.playing) return;
    if (this.passes > 0) this.passes--;
    if (this.passes !== 0) {
      this.elapsed = this.length > 0 ? this.elapsed % this.length : 0;
      this.show(-1, this.elapsed);
      return;
    }
    playing.delete(this);
    const { done } = this;
    this.done = null;
    done?.();
  }

  /** Everything that happens after `before`, up to and at `time`. */
  private show(before: number, time: number): void {
    for (const step of this.steps) {
      const { at, lasts = 0, label } = step;
      const begin = this.backwards ? this.length - at - lasts : at;
      if (time < begin) continue;
      if (before < begin || (before <= 0 && begin === 0 && before < 0)) {
        if (label) this.hooks.get(label)?.();
        step.start = step.from ?? Number((step.object as unknown as Numbers)[step.property ?? ''] ?? 0);
      }
      if (before <= begin + lasts) this.change(step, lasts > 0 ? Math.min(1, (time - begin) / lasts) : 1);
    }
  }

  private change({ object, property, start, to, ease = 'linear' }: Step, share: number): void {
    if (!property || to === undefined || object.disposed) return;
    const eased = Ease[ease](this.backwards ? 1 - share : share);
    const value = eased === 1 ? to : start + (to - start) * eased;
    (object as unknown as Numbers)[property] = property === 'visible' ? value !== 0 : value;
  }
}
