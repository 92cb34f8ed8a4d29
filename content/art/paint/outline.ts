// Follows the outline of a path.

export type Point = readonly [x: number, y: number];

/** A command and its numbers: "e" stands in numbers only. */
const COMMAND = /([a-df-z])([^a-df-z]*)/gi;
const ARC = 7;
/** How many numbers a command takes at a time. */
const SIZE: Record<string, number> = { M: 2, L: 2, H: 1, V: 1, C: 6, S: 4, Q: 4, T: 2, A: ARC };
const NUMBER = /[-+]?(?:\d+\.?\d*|\.\d+)(?:e[-+]?\d+)?/gi;
const FLAG = /[01]/g;

/** The two flags of an arc may stand without a space behind them. */
function numbersIn(list: string, isArc: boolean): number[] {
  const numbers: number[] = [];
  let at = 0;
  while (true) {
    const form = isArc && [3, 4].includes(numbers.length % ARC) ? FLAG : NUMBER;
    form.lastIndex = at;
    const found = form.exec(list);
    if (!found) return numbers;
    numbers.push(Number(found[0]));
    at = form.lastIndex;
  }
}

/** Corners of a square in which an arc between two points lies. */
function aroundArc([fromX, fromY]: Point, [toX, toY]: Point, [rx = 0, ry = 0, , isLarge]: number[]): Point[] {
  const [long, short] = [Math.max(rx, ry), Math.min(rx, ry)];
  const half = (Math.hypot(toX - fromX, toY - fromY) / 2) * (long / short || 1);
  const far = isLarge ? Math.max(2 * long, half) : half;
  const [x, y] = [(fromX + toX) / 2, (fromY + toY) / 2];
  return [
    [x - far, y - far],
    [x + far, y + far],
  ];
}

/** Points between which all of a path lies. */
export function pointsAround(path: string): Point[] {
  const points: Point[] = [];
  let pen: Point = [0, 0];
  let start = pen;
  /** Where a smooth curve goes on. */
  let ahead = pen;
  for (const [, command = '', list = ''] of path.matchAll(COMMAND)) {
    const kind = command.toUpperCase();
    const size = SIZE[kind];
    if (!size) pen = start;
    const numbers = size ? numbersIn(list, kind === 'A') : [];
    for (let i = 0; size && i + size <= numbers.length; i += size) {
      const own = numbers.slice(i, i + size);
      const [x, y] = command === kind ? [0, 0] : pen;
      const pairs = kind === 'A' ? own.slice(5) : own;
      const passed = pairs.flatMap((value, k): Point[] =>
        k % 2 ? [[x + (pairs[k - 1] as number), y + value]] : [],
      );
      if (kind === 'H') passed.push([x + (own[0] as number), pen[1]]);
      if (kind === 'V') passed.push([pen[0], y + (own[0] as number)]);
      if (kind === 'S' || kind === 'T') passed.unshift(ahead);
      const end = passed.at(-1) as Point;
      if (kind === 'A') points.push(...aroundArc(pen, end, own));
      const turn = 'CSQT'.includes(kind) ? (passed.at(-2) as Point) : end;
      ahead = [2 * end[0] - turn[0], 2 * end[1] - turn[1]];
      pen = end;
      if (kind === 'M' && i === 0) start = pen;
      points.push(...passed);
    }
  }
  return points;
}
