// What the kit's tests share: small packages, fingers, and time that passes only when told.
import { resources, stage, stepFrame, stopClock } from '#engine/index';
import { touchBegin, touchCancel, touchEnd, touchMove } from '../engine/stage/touches';
import type { ChildDescription, ComponentDescription, NestedDescription } from './description';
import { type Component, packages, root } from './index';

type Layout = Partial<Omit<ComponentDescription, 'name' | 'children'>> & { children?: ChildDescription[] };

export const PACKAGE_ID = 'testpack';

/** Puts a package in and takes it into the kit; a component's id is its name in lower case. */
export function addPackage(components: Record<string, Layout>, name = 'TestRes', id = PACKAGE_ID): void {
  putPackage(components, name, id);
  packages.remove(name);
  packages.add(name);
}

export function putPackage(components: Record<string, Layout>, name = 'TestRes', id = PACKAGE_ID): void {
  const made = Object.entries(components).map(([component, layout]) => ({
    id: component.toLowerCase(),
    name: component,
    kind: 'component',
    width: 100,
    height: 100,
    children: [],
    ...layout,
  }));
  resources.put(name, { id, name, components: made, pictures: {} });
}

/** A visible square that takes touches. */
export const square = (more: Partial<ChildDescription> = {}): ChildDescription => ({
  kind: 'drawing',
  drawing: { shape: 'rect' },
  x: 0,
  y: 0,
  width: 100,
  height: 100,
  ...more,
});

/** Another component of the package. */
export const part = (
  component: string,
  more: Partial<ChildDescription> = {},
  instance: Partial<NestedDescription> = {},
): ChildDescription => ({
  kind: 'component',
  component: { src: `ui://TestRes/${component}`, ...instance },
  x: 0,
  y: 0,
  ...more,
});

/** Makes a component and shows it at the corner of the stage. */
export function show<View extends Component = Component>(component: string): View {
  const view = packages.create('TestRes', component) as View;
  if (!root.displayObject.stage) root.attach(stage);
  return root.addChild(view);
}

export function clearStage(): void {
  root.removeChildren(true);
}

stopClock();

/** Lets time pass in frames of a 60th of a second. */
export function pass(ms: number): void {
  for (let left = ms; left > 0.001; left -= 1000 / 60) stepFrame(Math.min(left, 1000 / 60));
}

type Place = readonly [x: number, y: number];

export const finger = { down: touchBegin, move: touchMove, up: touchEnd, cancel: touchCancel };

export function tap(x: number, y: number): void {
  touchBegin(1, x, y);
  touchEnd(1, x, y);
}

/** Moves the finger in steps of a frame; it rests at the end unless it flicks. */
export function drag(from: Place, to: Place, { ms = 200, flick = false } = {}): void {
  const steps = Math.ceil(ms / (1000 / 60));
  touchBegin(1, ...from);
  for (let step = 1; step <= steps; step++) {
    pass(1000 / 60);
    const share = step / steps;
    touchMove(1, from[0] + (to[0] - from[0]) * share, from[1] + (to[1] - from[1]) * share);
  }
  if (!flick) pass(200);
  touchEnd(1, ...to);
}
