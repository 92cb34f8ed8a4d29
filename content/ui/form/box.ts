// What a layout is made of: boxes in rows, columns and stacks. Positions are worked out from them at build time.
import type { ChildDescription, PageDescription, TransitionStep } from '#kit/description';

/** Where a box stands and when it shows. */
export interface Place {
  w?: number;
  h?: number;
  /** Takes the room that is left in its row or column, also when the component is resized. */
  grow?: boolean;
  /** Across its row or column. */
  align?: 'start' | 'center' | 'end' | 'fill';
  /** Distances from the edges of a stack; without any, the box is centred. */
  left?: number;
  right?: number;
  top?: number;
  bottom?: number;
  /** Pages on which it shows; of several controllers, all must agree. */
  show?: PageSet | PageSet[];
}

/** Some pages of one controller: `Page('login')`, `IsMax(1)`. */
export interface PageSet {
  controller: string;
  pages: number[];
}

/** One thing on the screen. */
export interface Leaf {
  type: 'leaf';
  place: Place;
  child: Omit<ChildDescription, 'x' | 'y'>;
  /** Its own size, if it has one. */
  width?: number;
  height?: number;
  isButton?: boolean;
  /** What it shows may be longer than it is. */
  scrolls?: boolean;
  /** Something in it may stand below it: the name of an icon. */
  hangs?: boolean;
  /** Fills its column's width or row's height unless it is told a size. */
  stretches?: boolean;
  /** What pages change beside its visibility. */
  changes?: PageDescription[];
}

export interface Flow {
  type: 'row' | 'column' | 'stack';
  place: Place;
  gap: number;
  /** Above and below, left and right. */
  pad: [number, number];
  justify: 'start' | 'center' | 'end' | 'between';
  boxes: Box[];
  /** What is hidden leaves no gap. */
  closes?: boolean;
  /** Stands around them, and is only as high as they are at the moment. */
  frame?: Box;
}

/** A named group: moving or hiding it moves or hides what is in it. */
export interface GroupBox {
  type: 'group';
  name?: string;
  box: Box;
  place: Place;
}

/** A transition; it takes no room and may stand anywhere in the layout. */
export interface MovieBox {
  type: 'movie';
  name?: string;
  auto?: number;
  steps: Step[];
  place: Place;
}

/** `from` and `to` of x and y count from the place in the layout. */
export interface Step extends Omit<TransitionStep, 'target'> {
  /** A box of the layout; the whole component if absent. */
  box?: Part;
}

export type Box = Leaf | Flow | GroupBox | MovieBox;

/** A box, or a piece that needs no options. */
export type Part = Box | (() => Box);

export interface FlowOptions extends Place {
  gap?: number;
  pad?: number | [number, number];
  justify?: Flow['justify'];
  /** What is hidden leaves no gap. Buttons, and what stands in the middle or at the end, do that anyway. */
  closes?: true;
}

const made = new WeakMap<() => Box, Box>();

/** A piece written without brackets is one box, also where a transition names it again. */
export function boxOf(part: Part): Box {
  if (typeof part !== 'function') return part;
  const box = made.get(part) ?? part();
  made.set(part, box);
  return box;
}

function flow(type: Flow['type'], first: FlowOptions | Part, rest: Part[]): Flow {
  const isPart = typeof first === 'function' || 'type' in first;
  const { gap = 0, pad = 0, justify = 'start', closes, ...place } = isPart ? {} : first;
  const boxes = (isPart ? [first, ...rest] : rest).map(boxOf);
  return {
    type,
    place,
    gap,
    pad: typeof pad === 'number' ? [pad, pad] : pad,
    justify,
    boxes,
    ...(closes && { closes }),
  };
}

/** One beside the other. */
export const row = (first: FlowOptions | Part, ...rest: Part[]): Flow => flow('row', first, rest);

/** One below the other. */
export const column = (first: FlowOptions | Part, ...rest: Part[]): Flow => flow('column', first, rest);

/** One over the other; each says its distance from the edges. */
export const stack = (first: FlowOptions | Part, ...rest: Part[]): Flow => flow('stack', first, rest);

/** Rows of equal cells. */
export function grid(columns: number, options: FlowOptions, ...parts: Part[]): Flow {
  const rows = [];
  for (let i = 0; i < parts.length; i += columns) {
    rows.push(row({ gap: options.gap }, ...parts.slice(i, i + columns)));
  }
  return column(options, ...rows);
}

/** An empty place. */
export const gap = (size?: number): Flow => stack(size === undefined ? { grow: true } : { w: size, h: size });

/** Stretches over the whole stack. */
export const FILL = { left: 0, right: 0, top: 0, bottom: 0 } as const;
