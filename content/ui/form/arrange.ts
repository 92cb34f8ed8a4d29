// Works out where every box of a layout stands, and what happens to it when its component is resized.
import type {
  ChildDescription,
  Hold,
  PageDescription,
  RankDescription,
  RankPart,
  RelationDescription,
  TransitionDescription,
} from '#kit/description';
import { type Room, spread } from '#kit/spread';
import {
  type Box,
  boxOf,
  FILL,
  type Flow,
  type Leaf,
  type MovieBox,
  type PageSet,
  type Place,
  type Step,
} from './box';
import { SCREEN } from './style';

/**
 * Turns a tree of boxes into a flat list of children with pixel positions, and works out the
 * relations, pages, ranks and transitions that go with them. The walk starts at the root: each
 * flow divides the span it was given among its boxes, and leaves and groups are pushed as
 * children. Ranks, groups and transitions refer to children by index, so the order of the list
 * must not change once a child has been pushed. Hanging children and transitions are resolved
 * after the walk, when every box has its places.
 */
type Sides = RelationDescription['sides'];

/**
 * One axis of a box: where it begins, counted from the component's edge, how long it is, and what
 * it does when the component is resized.
 */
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
  /**
   * Conditions gathered on the way down. All must agree, so a leaf carries those of the flows
   * around it besides its own.
   */
  show: PageSet[];
  /**
   * Index of the nearest group's entry among the children.
   */
  group?: number;
  /** The box covers a screen from edge to edge, which may be wider than it's drawn. */
  isScreen?: boolean;
}

/**
 * Relations to the component's edges for each hold; start needs none, as a child keeps its x and y
 * anyway. holdsIn reads the table backwards, so a side may stand under only one hold of an axis.
 */
const SIDES = {
  x: { start: [], center: ['center'], end: ['right-right'], grow: ['width'] },
  y: { start: [], center: ['middle'], end: ['bottom-bottom'], grow: ['height'] },
} satisfies Record<'x' | 'y', Record<Hold, Sides>>;

/** Of a px, from rounding. */
const TOLERANCE = 1;

export interface Arranged extends Size {
  children: ChildDescription[];
  transitions: TransitionDescription[];
  ranks: RankDescription[];
  /** Places of children that stand below the component. */
  hanging: number[];
  /** What doesn't fit into its row or column. */
  faults: string[];
}

/**
 * The root grows on both axes, which lets its contents take any hold. Only a root of exactly the
 * screen's size gets the special treatment for wider screens.
 */
export function arrange(root: Box): Arranged {
  const { w, h } = measure(root);
  const layout = new Layout();
  const isScreen = w === SCREEN.w && h === SCREEN.h;
  layout.put(
    root,
    { at: 0, size: w, hold: 'grow' },
    { at: 0, size: h, hold: 'grow' },
    { show: [], isScreen },
  );
  const { children, ranks, faults } = layout;
  return { w, h, children, transitions: layout.transitions(), ranks, faults, hanging: layout.hanging(h) };
}

/** The size that a box wants. */
export function measure(box: Box): Size {
  const { w, h } = box.place;
  if (w !== undefined && h !== undefined) return { w, h };
  // One side may be given alone; the other then comes from the contents.
  const own = ownSize(box);
  return { w: w ?? own.w, h: h ?? own.h };
}

/**
 * Sizes add up along a flow, and the largest counts across it. A row of three boxes of 50 x 40
 * with gap 10 and pad [4, 8] wants 150 + 20 + 16 = 186 px in width and 40 + 8 = 48 px in height. A
 * stack takes the largest on both sides.
 */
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

/**
 * Distances count as part of what a box needs: 100 px with left 6 and right 6 ask for 112.
 */
function edges(box: Box | undefined, side: 'w' | 'h'): number {
  const { left = 0, right = 0, top = 0, bottom = 0 } = box?.place ?? {};
  return side === 'w' ? left + right : top + bottom;
}

/**
 * Movies take no room, so they must not add a gap either.
 */
const placed = (flow: Flow) => flow.boxes.filter((box) => box.type !== 'movie');

class Layout {
  readonly children: ChildDescription[] = [];
  readonly ranks: RankDescription[] = [];
  readonly faults: string[] = [];
  /**
   * Candidates only; hanging decides once the component's height is known.
   */
  private readonly mayHang: number[] = [];
  private readonly scrolling = new Set<number>();
  /**
   * Index in ranks of each flow that closes, by which the rank of an outer column refers to an
   * inner one.
   */
  private readonly rankPlaces = new Map<Box, number>();
  private readonly movies: MovieBox[] = [];
  /**
   * Indexes of all children that came from a box, entries of groups included.
   */
  private readonly places = new Map<Box, number[]>();

  put(box: Box, x: Span, y: Span, around: Around): void {
    if (box.type === 'movie') {
      // Kept until the walk is over, because a step may name a box that is put later.
      this.movies.push(box);
      return;
    }
    const first = this.children.length;
    const inside = { ...around, show: [...around.show, ...[box.place.show ?? []].flat()] };
    if (box.type === 'leaf') this.putLeaf(box, x, y, inside);
    else if (box.type === 'group') this.putGroup(box.name, box.box, x, y, inside);
    else this.putFlow(box, x, y, inside);
    // Contents are pushed without a break, so everything from first onwards belongs to this box.
    this.places.set(
      box,
      this.children.slice(first).map((_, i) => first + i),
    );
  }

  private putLeaf(leaf: Leaf, x: Span, y: Span, { show, group }: Around): void {
    // Before the push, the length is the index that this leaf will get.
    if (leaf.scrolls) this.scrolling.add(this.children.length);
    if (leaf.hangs || leaf.child.kind === 'text') this.mayHang.push(this.children.length);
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
    // The group's entry has to come before its contents, which point to it by this index.
    const index = this.children.length;
    const frame = { kind: 'group', x: x.at, y: y.at, width: x.size, height: y.size } as const;
    const pages = pagesOf(around.show);
    this.children.push({
      ...frame,
      ...(name !== undefined && { name }),
      ...(around.group !== undefined && { group: around.group }),
      ...(pages.length > 0 && { pages }),
    });
    // The conditions stay on the group's entry: hiding it hides the contents, so they start again
    // with none.
    this.put(box, x, y, { show: [], group: index, isScreen: around.isScreen });
  }

  private putFlow(flow: Flow, x: Span, y: Span, around: Around): void {
    const [padY, padX] = flow.pad;
    const inX = { ...x, at: x.at + padX, size: x.size - 2 * padX };
    const inY = { ...y, at: y.at + padY, size: y.size - 2 * padY };
    // Taken out here so that only a stack can pass it on; what stands in a row or column never
    // counts as a screen.
    const { isScreen, ...inside } = around;
    if (flow.type === 'stack') {
      for (const box of flow.boxes) {
        // A box of the screen's full size is tied to all edges, whatever its place says, so that
        // it grows with a wider screen.
        const place = isScreen && isWholeScreen(box) ? FILL : box.place;
        const size = measure(box);
        const covers = isScreen && place.left === 0 && place.right === 0;
        // A room held in the centre hands that hold to everything inside, so the parts keep their
        // distances from each other.
        const roomX = isScreen && !covers && isContent(box) ? { ...inX, hold: 'center' as const } : inX;
        this.put(
          box,
          inStack(roomX, place.left, place.right, size.w),
          inStack(inY, place.top, place.bottom, size.h),
          { ...inside, isScreen: covers },
        );
      }
      return;
    }
    const isRow = flow.type === 'row';
    const room = isRow ? inX : inY;
    const closes = closesUp(flow);
    // Must happen before the boxes are put, since each inner column decides on its own rank when
    // its turn comes.
    if (closes && !isRow) letColumnsClose(flow);
    const along = spansAlong(flow, room, isRow ? 'w' : 'h');
    for (const box of flow.boxes) {
      // Movies have no span along the flow; put ignores the empty one they get here.
      const main = along.get(box) ?? { at: 0, size: 0, hold: 'start' };
      const cross = spanAcross(box, isRow ? inY : inX, isRow ? 'h' : 'w');
      this.put(box, isRow ? main : cross, isRow ? cross : main, inside);
    }
    const over = missingRoom(flow, room);
    if (over > TOLERANCE) this.faults.push(`${nameOf(flow)} needs ${Math.ceil(over)} px more`);
    if (!closes) return;
    // Ranked after its boxes, because the rank needs their indexes and the ranks of inner columns.
    this.rankPlaces.set(flow, this.ranks.length);
    this.ranks.push(this.rankOf(flow, room));
  }

  private rankOf(flow: Flow, room: Span): RankDescription {
    // The frame must have been put earlier in the walk; otherwise no leaves are found for it. With
    // a frame, the rank is centred whatever the flow's own justify says.
    const frame = flow.frame && this.leavesOf(flow.frame);
    return {
      side: flow.type === 'row' ? 'x' : 'y',
      ...roomOf(flow, room),
      parts: placed(flow).map((box) => this.rankPart(box, flow.type === 'row' ? 'w' : 'h', fillsRoom(flow))),
      ...(frame && { frame, justify: 'center' }),
    };
  }

  /**
   * Describes one box for the rank: its leaves, its measured size, and whether that size may
   * change. Fixed boxes keep it, growing ones share what is left, and inner columns that close
   * bring their own rank.
   */
  private rankPart(box: Box, side: 'w' | 'h', fills: boolean): RankPart {
    const children = this.leavesOf(box);
    const part = { children, size: measure(box)[side] };
    const inner = this.rankPlaces.get(box);
    if (side === 'h' && box.type === 'column' && inner !== undefined && hasOwnHeight(box))
      return { ...part, inner };
    if (!box.place.grow) return side === 'w' && isWriting(box) ? { ...part, holdsOnly: 'texts' } : part;
    const others = children.filter((place) => !this.scrolling.has(place));
    // A growing part may become as small as its rows if it has a scrolling leaf and nothing beside
    // it but the kinds in BESIDE_ROWS. A list over a picture qualifies; in a flow that itself
    // fills its parent's room, none does.
    const isScrolling =
      side === 'h' &&
      !fills &&
      others.length < children.length &&
      others.every((place) => BESIDE_ROWS.includes(this.children[place]?.kind));
    return {
      ...part,
      grows: true,
      ...(box.type !== 'leaf' && { holds: holdsIn(box, side) }),
      ...(isScrolling && { holdsOnly: 'scrolled' }),
    };
  }

  /**
   * Gives an empty list for a box that hasn't been put.
   */
  private leavesOf(box: Box): number[] {
    return (this.places.get(box) ?? []).filter((place) => this.children[place]?.kind !== 'group');
  }

  /** Icons in a row hang below it as far as their names; texts only if they begin below. */
  hanging(height: number): number[] {
    return this.mayHang.filter((place) => {
      const child = this.children[place];
      return child && (child.kind !== 'text' || child.y >= height);
    });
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
    // Boxes are found by identity, so a step must name the very object that stands in the layout,
    // not an equal one.
    if (!this.places.has(boxOf(box))) throw new Error('A transition moves a box that is not in the layout.');
    return this.leavesOf(boxOf(box)).map((target) => {
      const { property, from, to } = step;
      // Other properties need no shift, nor does a child at 0. For a child at x 100, a step from
      // -20 to 0 becomes 80 to 100.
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

const isWholeScreen = ({ place }: Box): boolean => place.w === SCREEN.w && place.h === SCREEN.h;

/** On a wider screen frames grow and single parts keep their edge; what belongs together stays so, in the middle. */
function isContent(box: Box): boolean {
  const { left, right } = box.place;
  return box.type !== 'leaf' && left !== undefined && right !== undefined;
}

/**
 * With both distances given, the box's own size is ignored. In a room of 200 px, near 10 and far
 * 10 give 180 px at 10; far 20 alone puts a box of 50 px at 130; with neither, it stands at 75.
 */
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

const roomOf = ({ gap, justify }: Flow, { at, size }: Pick<Span, 'at' | 'size'>): Room => ({
  at,
  size,
  gap,
  justify,
});

function spansAlong(flow: Flow, room: Span, side: 'w' | 'h'): Map<Box, Span> {
  const boxes = placed(flow);
  const extents = spread(
    roomOf(flow, room),
    boxes.map((box) => ({ size: measure(box)[side], grows: box.place.grow })),
  );
  const grows = boxes.some((box) => box.place.grow);
  const spans = new Map<Box, Span>();
  // Up to the first growing box all keep to the start, and those behind it move with the end. If
  // none grows, a flow that is centred or set to the end moves as a whole.
  let hold: Hold = !grows && (flow.justify === 'center' || flow.justify === 'end') ? flow.justify : 'start';
  boxes.forEach((box, i) => {
    const extent = extents[i] ?? { at: 0, size: 0 };
    // When the component is resized, the first takes it all.
    const isFirst = Boolean(box.place.grow) && hold !== 'end';
    spans.set(box, { ...extent, hold: held(room, isFirst ? 'grow' : hold) });
    if (box.place.grow) hold = 'end';
  });
  return spans;
}

/** Buttons do, and what stands in the middle or at the end; columns of a table keep their places. */
const closesUp = (flow: Flow): boolean =>
  flow.closes === true ||
  (flow.frame !== undefined && !hasTabs(flow)) ||
  (placed(flow).length > 1 &&
    (flow.justify === 'center' || flow.justify === 'end' || placed(flow).every(isButton)));

/** Columns in a column that closes do so, too, unless they have been given a height. */
function letColumnsClose(flow: Flow): void {
  for (const box of flow.boxes) if (box.type === 'column' && hasOwnHeight(box)) box.closes = true;
}

/** Its lists do so, too, also with few rows. */
const fillsRoom = ({ place, frame }: Flow): boolean => Boolean(place.grow) && !frame;

const hasOwnHeight = ({ place: { h, grow } }: Box): boolean => h === undefined && !grow;

/** A dialog keeps its height while the player looks through its tabs. */
function hasTabs(box: Box): boolean {
  if (box.type === 'leaf') return box.child.component?.tab !== undefined;
  if (box.type === 'group') return hasTabs(box.box);
  return box.type !== 'movie' && box.boxes.some(hasTabs);
}

function isButton(box: Box): boolean {
  if (box.type === 'leaf') return Boolean(box.isButton);
  if (box.type === 'group') return isButton(box.box);
  // An empty flow is no button; without the check on length, every would say yes to it.
  return box.type !== 'movie' && placed(box).length > 0 && placed(box).every(isButton);
}

/** What doesn't mind when a list becomes as small as its rows. */
const BESIDE_ROWS: (ChildDescription['kind'] | undefined)[] = ['picture', 'drawing', 'text'];

/** What each leaf does when the box grows. */
function holdsIn(box: Box, side: 'w' | 'h'): Hold[] {
  // A trial layout of size 0, in which only the relations matter. Just the asked axis grows, so a
  // leaf's relation tells its hold there, and none means start. Groups are dropped as in leavesOf,
  // which keeps the holds in step with the part's children.
  const alone = new Layout();
  const [still, growing] = [
    { at: 0, size: 0, hold: 'start' } as const,
    { at: 0, size: 0, hold: 'grow' } as const,
  ];
  alone.put(box, side === 'w' ? growing : still, side === 'w' ? still : growing, { show: [] });
  const holds = Object.entries(SIDES[side === 'w' ? 'x' : 'y']) as [Hold, Sides][];
  return alone.children
    .filter(({ kind }) => kind !== 'group')
    .map(({ relations }) => {
      const own = relations?.[0]?.sides ?? [];
      return holds.find(([, sides]) => sides.some((name) => own.includes(name)))?.[0] ?? 'start';
    });
}

/** Texts alone, or below each other; those in the middle of their place need all of it. */
function isWriting(box: Box): boolean {
  if (box.type === 'leaf') return box.child.kind === 'text' && box.child.text?.align !== 'center';
  return box.type === 'column' && box.boxes.length > 0 && box.boxes.every(isWriting);
}

/** How far the parts of a row stick out; where gaps close, only those count that are seen together. */
function missingRoom(flow: Flow, room: Span): number {
  const boxes = placed(flow);
  const together = closesUp(flow) ? seenTogether(boxes) : [boxes];
  const over = together.map((some) => {
    const last = [...spansAlong({ ...flow, boxes: some }, room, flow.type === 'row' ? 'w' : 'h').values()].at(
      -1,
    );
    return last ? last.at + last.size - room.at - room.size : 0;
  });
  // Spare room comes out negative and counts as nothing missing.
  return Math.max(0, ...over);
}

/** For each page of each controller that shows some of them. */
function seenTogether(boxes: Box[]): Box[][] {
  const sets = boxes.flatMap(({ place }) => [place.show ?? []].flat());
  if (sets.length === 0) return [boxes];
  // With A on page 0, B on page 1 and C without conditions, this gives [A, C] and [B, C], so A and
  // B are never added up. Conditions on other controllers are taken as met.
  return sets.flatMap(({ controller, pages }) =>
    pages.map((page) =>
      boxes.filter(({ place }) =>
        [place.show ?? []].flat().every((set) => set.controller !== controller || set.pages.includes(page)),
      ),
    ),
  );
}

/** How faults call a box. */
function nameOf(box: Box): string {
  if (box.type === 'leaf') return box.child.name ?? box.child.picture?.src ?? box.child.kind;
  if (box.type === 'group' || box.type === 'movie') return box.name ?? box.type;
  return `${box.type}(${placed(box).map(nameOf).join(', ')})`;
}

function spanAcross(box: Box, room: Span, side: 'w' | 'h'): Span {
  const wanted = measure(box)[side];
  // A component of 300 px in a column of 230 is narrowed to 230. Other boxes keep their size and
  // stick out: 340 px, centred, begin 55 px before the column.
  const own = side === 'w' && canNarrow(box) ? Math.min(wanted, room.size) : wanted;
  // An align or a size of its own keeps a box from being stretched.
  const fills = box.place.align === undefined && box.place[side] === undefined && stretches(box, side);
  const align = fills ? 'fill' : (box.place.align ?? 'center');
  if (align === 'fill') return room;
  const spare = room.size - own;
  const at = room.at + (align === 'center' ? spare / 2 : align === 'end' ? spare : 0);
  return { at, size: own, hold: held(room, align) };
}

/** What is laid out itself, rather than drawn. */
const canNarrow = (box: Box): boolean => box.type === 'leaf' && box.child.component !== undefined;

function stretches(box: Box, side: 'w' | 'h'): boolean {
  // Its own height keeps a leaf from stretching in a row, but not from taking a column's width.
  if (box.type === 'leaf') return Boolean(box.stretches) && (side === 'w' || box.height === undefined);
  return box.type === 'group' ? stretches(box.box, side) : box.type !== 'movie';
}

function pagesOf(show: PageSet[], changes: PageDescription[] = []): PageDescription[] {
  // Copied, because visible is set below and holdsIn may lay out the same leaf again.
  const all = changes.map((change) => ({ ...change }));
  for (const { controller, pages } of show) {
    const known = all.find((page) => page.controller === controller);
    // Only pages on which all conditions agree remain: 0, 1, 2 and 1, 2, 3 leave 1 and 2. Without
    // a common page the list is empty, and the child shows on none of that controller's pages.
    const both = known?.visible?.filter((page) => pages.includes(page)) ?? pages;
    if (known) known.visible = both;
    else all.push({ controller, visible: both });
  }
  return all;
}

export type { Place };
