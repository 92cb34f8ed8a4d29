// Works out where every box of a layout stands, and what happens to it when its component is resized.
import type {
  ChildDescription,
  PageDescription,
  RelationDescription,
  TransitionDescription,
} from '#kit/description';
import {
  type Box,
  boxOf,
  type Flow,
  type Leaf,
  type MovieBox,
  type PageSet,
  type Place,
  type Step,
} from './box';

/** How an extent follows the component's: stays, keeps its distance from the middle or the far edge, or grows. */
type Hold = 'start' | 'center' | 'end' | 'grow';
type Sides = RelationDescription['sides'];

interface Span {
  at: number;
  size: number;
  hold: Hold;
}

interface Size {
  w: number;
  h: number;
}

/** Set by the boxes around a leaf. */
interface Around {
  show: PageSet[];
  group?: number;
}

const SIDES = {
  x: { start: [], center: ['center'], end: ['right-right'], grow: ['width'] },
  y: { start: [], center: ['middle'], end: ['bottom-bottom'], grow: ['height'] },
} satisfies Record<'x' | 'y', Record<Hold, Sides>>;

export interface Arranged extends Size {
  children: ChildDescription[];
  transitions: TransitionDescription[];
}

export function arrange(root: Box): Arranged {
  const { w, h } = measure(root);
  const layout = new Layout();
  layout.put(root, { at: 0, size: w, hold: 'grow' }, { at: 0, size: h, hold: 'grow' }, { show: [] });
  return { w, h, children: layout.children, transitions: layout.transitions() };
}

/** The size that a box wants. */
export function measure(box: Box): Size {
  const { w, h } = box.place;
  if (w !== undefined && h !== undefined) return { w, h };
  const own = ownSize(box);
  return { w: w ?? own.w, h: h ?? own.h };
}

function ownSize(box: Box): Size {
  if (box.type === 'leaf') return { w: box.width ?? 0, h: box.height ?? 0 };
  if (box.type === 'group') return measure(box.box);
  if (box.type === 'movie') return { w: 0, h: 0 };
  const boxes = placed(box);
  const sizes = boxes.map(measure);
  const gaps = Math.max(0, boxes.length - 1) * box.gap;
  const along = (side: 'w' | 'h') => sizes.reduce((sum, size) => sum + size[side], gaps);
  const across = (side: 'w' | 'h') =>
    Math.max(0, ...sizes.map((size, i) => size[side] + edges(boxes[i], side)));
  return {
    w: (box.type === 'row' ? along('w') : across('w')) + 2 * box.pad[1],
    h: (box.type === 'column' ? along('h') : across('h')) + 2 * box.pad[0],
  };
}

function edges(box: Box | undefined, side: 'w' | 'h'): number {
  const { left = 0, right = 0, top = 0, bottom = 0 } = box?.place ?? {};
  return side === 'w' ? left + right : top + bottom;
}

const placed = (flow: Flow) => flow.boxes.filter((box) => box.type !== 'movie');

class Layout {
  readonly children: ChildDescription[] = [];
  private readonly movies: MovieBox[] = [];
  private readonly places = new Map<Box, number[]>();

  put(box: Box, x: Span, y: Span, around: Around): void {
    if (box.type === 'movie') {
      this.movies.push(box);
      return;
    }
    const first = this.children.length;
    const inside = { ...around, show: [...around.show, ...[box.place.show ?? []].flat()] };
    if (box.type === 'leaf') this.putLeaf(box, x, y, inside);
    else if (box.type === 'group') this.putGroup(box.name, box.box, x, y, inside);
    else this.putFlow(box, x, y, inside);
    this.places.set(
      box,
      this.children.slice(first).map((_, i) => first + i),
    );
  }

  private putLeaf(leaf: Leaf, x: Span, y: Span, { show, group }: Around): void {
    const sides = [...SIDES.x[x.hold], ...SIDES.y[y.hold]];
    const pages = pagesOf(show, leaf.changes);
    this.children.push({
      ...leaf.child,
      x: Math.round(x.at),
      y: Math.round(y.at),
      width: Math.round(x.size),
      height: Math.round(y.size),
      ...(group !== undefined && { group }),
      ...(sides.length > 0 && { relations: [{ target: -1, sides }] }),
      ...(pages.length > 0 && { pages }),
    });
  }

  private putGroup(name: string | undefined, box: Box, x: Span, y: Span, around: Around): void {
    const index = this.children.length;
    const frame = { kind: 'group', x: x.at, y: y.at, width: x.size, height: y.size } as const;
    const pages = pagesOf(around.show);
    this.children.push({
      ...frame,
      ...(name !== undefined && { name }),
      ...(around.group !== undefined && { group: around.group }),
      ...(pages.length > 0 && { pages }),
    });
    this.put(box, x, y, { show: [], group: index });
  }

  private putFlow(flow: Flow, x: Span, y: Span, around: Around): void {
    const [padY, padX] = flow.pad;
    const inX = { ...x, at: x.at + padX, size: x.size - 2 * padX };
    const inY = { ...y, at: y.at + padY, size: y.size - 2 * padY };
    if (flow.type === 'stack') {
      for (const box of flow.boxes) {
        const { place } = box;
        const size = measure(box);
        this.put(
          box,
          inStack(inX, place.left, place.right, place.w ?? size.w),
          inStack(inY, place.top, place.bottom, place.h ?? size.h),
          around,
        );
      }
      return;
    }
    const isRow = flow.type === 'row';
    const along = spansAlong(flow, isRow ? inX : inY, isRow ? 'w' : 'h');
    for (const box of flow.boxes) {
      const main = along.get(box) ?? { at: 0, size: 0, hold: 'start' };
      const cross = spanAcross(box, isRow ? inY : inX, isRow ? 'h' : 'w');
      this.put(box, isRow ? main : cross, isRow ? cross : main, around);
    }
  }

  transitions(): TransitionDescription[] {
    return this.movies.map(({ name = '', auto, steps }) => ({
      name,
      ...(auto !== undefined && { auto }),
      steps: steps.flatMap((step) => this.stepsOf(step)),
    }));
  }

  /** One step for every child of the box; x and y count from the child's place. */
  private stepsOf({ box, ...step }: Step) {
    if (!box) return [{ ...step, target: -1 }];
    const targets = this.places.get(boxOf(box));
    if (!targets) throw new Error('A transition moves a box that is not in the layout.');
    return targets
      .filter((target) => this.children[target]?.kind !== 'group')
      .map((target) => {
        const { property, from, to } = step;
        const base = (property === 'x' || property === 'y') && this.children[target]?.[property];
        if (!base) return { ...step, target };
        return {
          ...step,
          target,
          ...(from !== undefined && { from: base + from }),
          ...(to !== undefined && { to: base + to }),
        };
      });
  }
}

function inStack(room: Span, near: number | undefined, far: number | undefined, size: number): Span {
  if (near !== undefined && far !== undefined) {
    return { at: room.at + near, size: room.size - near - far, hold: room.hold };
  }
  if (near !== undefined) return { at: room.at + near, size, hold: held(room, 'start') };
  if (far !== undefined) return { at: room.at + room.size - far - size, size, hold: held(room, 'end') };
  return { at: room.at + (room.size - size) / 2, size, hold: held(room, 'center') };
}

/** Inside something that doesn't grow, everything moves along with it. */
const held = (room: Span, hold: Hold): Hold => (room.hold === 'grow' ? hold : room.hold);

function spansAlong(flow: Flow, room: Span, side: 'w' | 'h'): Map<Box, Span> {
  const boxes = placed(flow);
  const sizes = boxes.map((box) => measure(box)[side]);
  const used = sizes.reduce((sum, size) => sum + size, 0) + Math.max(0, boxes.length - 1) * flow.gap;
  const growing = boxes.filter((box) => box.place.grow).length;
  const left = Math.max(0, room.size - used);
  const share = growing > 0 ? left / growing : 0;
  const spare = growing > 0 ? 0 : left;
  const between = flow.justify === 'between' && boxes.length > 1 ? spare / (boxes.length - 1) : 0;

  const spans = new Map<Box, Span>();
  let at = room.at + (flow.justify === 'center' ? spare / 2 : flow.justify === 'end' ? spare : 0);
  let hold: Hold =
    growing === 0 && (flow.justify === 'center' || flow.justify === 'end') ? flow.justify : 'start';
  boxes.forEach((box, i) => {
    const grows = Boolean(box.place.grow);
    const size = (sizes[i] ?? 0) + (grows ? share : 0);
    // When the component is resized, the first takes it all.
    const isFirst = grows && hold !== 'end';
    spans.set(box, { at, size, hold: held(room, isFirst ? 'grow' : hold) });
    if (grows) hold = 'end';
    at += size + flow.gap + between;
  });
  return spans;
}

function spanAcross(box: Box, room: Span, side: 'w' | 'h'): Span {
  const own = measure(box)[side];
  const fills = box.place.align === undefined && box.place[side] === undefined && stretches(box, side);
  const align = fills ? 'fill' : (box.place.align ?? 'center');
  if (align === 'fill') return room;
  const spare = room.size - own;
  const at = room.at + (align === 'center' ? spare / 2 : align === 'end' ? spare : 0);
  return { at, size: own, hold: held(room, align) };
}

function stretches(box: Box, side: 'w' | 'h'): boolean {
  if (box.type === 'leaf') return Boolean(box.stretches) && (side === 'w' || box.height === undefined);
  return box.type === 'group' ? stretches(box.box, side) : box.type !== 'movie';
}

function pagesOf(show: PageSet[], changes: PageDescription[] = []): PageDescription[] {
  const all = changes.map((change) => ({ ...change }));
  for (const { controller, pages } of show) {
    const known = all.find((page) => page.controller === controller);
    const both = known?.visible?.filter((page) => pages.includes(page)) ?? pages;
    if (known) known.visible = both;
    else all.push({ controller, visible: both });
  }
  return all;
}

export type { Place };
