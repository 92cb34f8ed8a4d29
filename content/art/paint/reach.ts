// How far shapes reach. Filters that work only there take a third of the time.
import { type Point, pointsAround } from './outline';

export interface Box {
  left: number;
  top: number;
  right: number;
  bottom: number;
}

type Attributes = Record<string, string | undefined>;

const corners = (x: number, y: number, w: number, h: number): string => `M${x} ${y}h${w}v${h}h${-w}`;

/** Paths around the elements that pictures are drawn with. */
const PATHS: Record<string, (attributes: Attributes) => string | undefined> = {
  path: ({ d }) => d,
  polygon: ({ points }) => `M${points}`,
  rect: ({ x = 0, y = 0, width, height }) => corners(+x, +y, Number(width), Number(height)),
  circle: ({ cx = 0, cy = 0, r }) => corners(+cx - Number(r), +cy - Number(r), 2 * Number(r), 2 * Number(r)),
  ellipse: ({ cx = 0, cy = 0, rx, ry }) =>
    corners(+cx - Number(rx), +cy - Number(ry), 2 * Number(rx), 2 * Number(ry)),
};

type Move = (point: Point) => Point;

const MOVES: Record<string, (...by: number[]) => Move> = {
  translate: (right = 0, down = 0) => {
    return ([x, y]) => [x + right, y + down];
  },
  scale: (across = 1, along = across) => {
    return ([x, y]) => [x * across, y * along];
  },
  rotate: (degrees = 0, middleX = 0, middleY = 0) => {
    const [sin, cos] = [Math.sin((degrees * Math.PI) / 180), Math.cos((degrees * Math.PI) / 180)];
    return ([x, y]) => [
      middleX + (x - middleX) * cos - (y - middleY) * sin,
      middleY + (x - middleX) * sin + (y - middleY) * cos,
    ];
  },
};

/** What holds for all that stands in a group. */
interface Group {
  /** From the innermost. */
  moves: readonly Move[];
  stroke: number;
}

function groupIn(outer: Group, { transform = '', stroke, 'stroke-width': width }: Attributes): Group {
  const moves = [...transform.matchAll(/(\w+)\(([^)]*)\)/g)].map(([, name = '', by = '']) => {
    const move = MOVES[name];
    if (!move) throw new Error(`Shapes are moved by "${name}", which reach.ts doesn't know.`);
    return move(
      ...by
        .trim()
        .split(/[\s,]+/)
        .map(Number),
    );
  });
  return {
    moves: [...moves.reverse(), ...outer.moves],
    stroke: width ? Number(width) : outer.stroke || (stroke ? 1 : 0),
  };
}

const boxOf = (points: readonly Point[]): Box => {
  const [across, down] = [points.map(([x]) => x), points.map(([, y]) => y)];
  return {
    left: Math.min(...across),
    top: Math.min(...down),
    right: Math.max(...across),
    bottom: Math.max(...down),
  };
};

/** Widths of a line that its sharpest corner stands out. */
const CORNER = 2;

function cornersOf(path: string, { moves, stroke }: Group): Point[] {
  const { left, top, right, bottom } = boxOf(pointsAround(path));
  const room = stroke * CORNER;
  const corners: Point[] = [left - room, right + room].flatMap((x) => [
    [x, top - room],
    [x, bottom + room],
  ]);
  return corners.map((corner) => moves.reduce((point, move) => move(point), corner));
}

const DEFINITIONS = /<defs>.*?<\/defs>/gs;
const ELEMENT = /<(\/?)(\w+)([^>]*?)(\/?)>/g;
const ATTRIBUTE = /([\w-]+)="([^"]*)"/g;

/** Nothing where something is drawn that has no outline of its own, such as a picture or what is blurred itself. */
export function reachOf(shapes: string): Box | undefined {
  const groups: Group[] = [{ moves: [], stroke: 0 }];
  const points: Point[] = [];
  for (const [, isEnd, name = '', written = '', isSingle] of shapes
    .replace(DEFINITIONS, '')
    .matchAll(ELEMENT)) {
    if (isEnd) {
      groups.pop();
      continue;
    }
    const attributes: Attributes = Object.fromEntries(
      [...written.matchAll(ATTRIBUTE)].map(([, key, value]) => [key, value]),
    );
    const group = groupIn(groups.at(-1) as Group, attributes);
    if (!isSingle) groups.push(group);
    const path = PATHS[name]?.(attributes);
    if (path) points.push(...cornersOf(path, group));
    if (attributes.filter || (!path && name !== 'g')) return undefined;
  }
  const box = boxOf(points);
  return Object.values(box).every(Number.isFinite) ? box : undefined;
}
