// A small film of a component: changes of its children over time, with points at which code can hook in.
import { Ease, now, ticker } from '#engine/index';
import type { Component } from './Component';
import type { TransitionStep } from './description';
import type { KitObject } from './KitObject';

interface Step extends TransitionStep {
  object: KitObject;
  /** The kit's name of the property. */
  key: string;
  /** What the property is before the step. */
  start: number;
  lasts: number;
}

/** Places count from where the layout has the child, or from where the component itself stands. */
const OF_CHILD: Record<string, string> = { x: 'laidX', y: 'laidY', width: 'laidWidth', height: 'laidHeight' };
const OF_ITSELF: Record<string, string> = { x: 'shiftX', y: 'shiftY' };

/** One showing of the film. */
interface Showing {
  steps: readonly Step[];
  backwards: boolean;
  /** Passes to go; -1 without end. */
  passes: number;
  /** ms in the present pass; below 0 it waits. */
  elapsed: number;
  /** How far the present pass has been shown. */
  shown: number;
  /** Time of the last frame. */
  last: number;
  done: (() => void) | null;
}

const playing = new Set<Transition>();

function runAll(time: number): void {
  for (const transition of [...playing]) transition.run(time);
  if (playing.size === 0) ticker.remove(runAll);
}

export class Transition {
  timeScale = 1;
  private readonly steps: readonly Step[];
  private readonly length: number;
  private readonly hooks = new Map<string, () => void>();
  private showing: Showing | null = null;
  private disposed = false;

  constructor(
    readonly name: string,
    component: Component,
    steps: readonly TransitionStep[],
  ) {
    this.steps = makeSteps(component, steps);
    this.length = this.steps.reduce((end, { at, lasts }) => Math.max(end, at + lasts), 0);
  }

  get playing(): boolean {
    return this.showing !== null;
  }

  /** From the beginning, `times` passes or without end (-1). `done` comes once, after the last. */
  play(done?: () => unknown, owner?: object, times = 1, delaySeconds = 0): void {
    this.start(false, times, delaySeconds, done && (() => done.call(owner)));
  }

  playReverse(done?: () => unknown, owner?: object): void {
    this.start(true, 1, 0, done && (() => done.call(owner)));
  }

  private start(
    backwards: boolean,
    passes: number,
    delaySeconds: number,
    done: (() => void) | undefined,
  ): void {
    if (this.disposed) return;
    const { length } = this;
    const steps = backwards ? this.steps.toSorted((a, b) => b.at + b.lasts - a.at - a.lasts) : this.steps;
    const elapsed = -delaySeconds * 1000;
    this.showing = { steps, backwards, passes, elapsed, shown: -1, last: now(), done: done ?? null };
    playing.add(this);
    ticker.add(runAll);
    if (elapsed >= 0) this.show(this.showing, Math.min(0, length));
  }

  /** A stopped film calls nobody. */
  stop(toEnd = false): void {
    const { showing } = this;
    this.showing = null;
    playing.delete(this);
    if (!showing || !toEnd) return;
    for (const step of showing.steps) change(step, showing.backwards ? 0 : 1);
  }

  /** Called when the film comes to the label; a film without it gets there at its end. */
  setHook(label: string, fn: () => unknown, owner?: object): void {
    this.hooks.set(label, () => fn.call(owner));
  }

  run(time: number): void {
    const { showing, length } = this;
    if (!showing) return;
    showing.elapsed += (time - showing.last) * this.timeScale;
    showing.last = time;
    while (showing.elapsed >= 0) {
      if (!this.show(showing, Math.min(showing.elapsed, length)) || showing.elapsed < length) return;
      if (showing.passes > 0) showing.passes--;
      if (showing.passes === 0) {
        this.end(showing);
        return;
      }
      showing.elapsed -= length;
      showing.shown = -1;
      // A film without any length has one pass in a frame.
      if (length === 0) return;
    }
  }

  /** Everything up to this time that wasn't shown yet. False if a hook has stopped the film or begun it anew. */
  private show(showing: Showing, time: number): boolean {
    const { steps, backwards, shown } = showing;
    showing.shown = time;
    for (const step of steps) {
      const { at, lasts, label } = step;
      const begin = backwards ? this.length - at - lasts : at;
      if (begin > time) break;
      if (begin > shown && label) this.hooks.get(label)?.();
      if (this.showing !== showing) return false;
      if (begin + lasts < shown) continue;
      const share = lasts > 0 ? Math.min(1, (time - begin) / lasts) : 1;
      change(step, backwards ? 1 - share : share);
    }
    return true;
  }

  private end(showing: Showing): void {
    for (const [label, call] of this.hooks) {
      if (!this.steps.some((step) => step.label === label)) call();
      if (this.showing !== showing) return;
    }
    this.stop();
    showing.done?.();
  }

  dispose(): void {
    this.stop();
    this.disposed = true;
  }
}

function makeSteps(component: Component, steps: readonly TransitionStep[]): Step[] {
  const made: Step[] = [];
  for (const step of steps.toSorted((a, b) => a.at - b.at)) {
    const object = component.childOfLayout(step.target);
    const { property = '', lasts = 0 } = step;
    const key = (object === component ? OF_ITSELF : OF_CHILD)[property] ?? property;
    const before = made.findLast((other) => other.object === object && other.key === key);
    const present = Number((object as unknown as Record<string, unknown>)[key] ?? 0);
    made.push({ ...step, object, key, lasts, start: step.from ?? before?.to ?? present });
  }
  return made;
}

/** 0 is the beginning of the step, 1 its end, both exact. */
function change({ object, key, start, to, ease = 'linear' }: Step, share: number): void {
  if (to === undefined || key === '' || object.disposed) return;
  const eased = share === 1 ? 1 : Ease[ease](share);
  const value = eased === 1 ? to : start + (to - start) * eased;
  (object as unknown as Record<string, number | boolean>)[key] = key === 'visible' ? value !== 0 : value;
}
