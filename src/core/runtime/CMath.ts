// Angles, curves and shuffles for maps and windows, and numbers as players read them. Screen coordinates grow to the
// right and downwards; angles are in degrees unless a name says radian.
import { Point } from '#engine/index';
import { LMgr } from '../language/LMgr';

type Coordinates = { readonly x: number; readonly y: number };

const EN_UNITS: readonly [size: number, unit: string][] = [
  [1, ''],
  [1e3, 'K'],
  [1e6, 'M'],
  [1e9, 'G'],
  [1e12, 'T'],
];
const TEN_THOUSAND = 10103;
const HUNDRED_MILLION = 10104;

const toRadian = (angle: number): number => (angle * Math.PI) / 180;
const toAngle = (radian: number): number => (radian * 180) / Math.PI;
const point = ([x, y]: [number, number]): Point => new Point(x, y);

export const CMath = {
  /** Steps of a thousand (K, M, G) instead of the Chinese steps of ten thousand. */
  IsEnNumber: false,

  // ---- distances and angles --------------------------------------------------------------------------------------

  getPointDiance: (x1: number, y1: number, x2: number, y2: number): number => Math.hypot(x1 - x2, y1 - y2),

  /** From the second point to the first. */
  getPointRadian: (x1: number, y1: number, x2: number, y2: number): number => Math.atan2(y1 - y2, x1 - x2),

  getPointAngle: (x1: number, y1: number, x2: number, y2: number): number =>
    toAngle(CMath.getPointRadian(x1, y1, x2, y2)),

  /** From the first point to the second, counter-clockwise from the right, 0 to 360. */
  getArrowAngle: (x1: number, y1: number, x2: number, y2: number): number =>
    (toAngle(Math.atan2(y1 - y2, x2 - x1)) + 360) % 360,

  radianToAngle: toAngle,
  angleToRadian: toRadian,

  /** From the line through two points. */
  getMinDistance(p1: Coordinates | null, p2: Coordinates | null, p: Coordinates | null): number {
    if (!p1 || !p2 || !p) return 0;
    const [dx, dy] = [p2.x - p1.x, p2.y - p1.y];
    if (dx === 0) return Math.abs(p.x - p1.x);
    return Math.abs(dx * (p.y - p1.y) - dy * (p.x - p1.x)) / Math.hypot(dx, dy);
  },

  /** Points on the edge are outside. */
  isInsideTriangle(x: number, y: number, xs: readonly number[], ys: readonly number[]): boolean {
    const [ax = 0, bx = 0, cx = 0] = xs;
    const [ay = 0, by = 0, cy = 0] = ys;
    const [sx, sy, tx, ty, wx, wy] = [cx - ax, cy - ay, bx - ax, by - ay, x - ax, y - ay];
    const area = sx * ty - sy * tx;
    const u = (wx * ty - wy * tx) / area;
    const v = (sx * wy - sy * wx) / area;
    return u > 0 && v > 0 && u + v < 1;
  },

  // ---- points ----------------------------------------------------------------------------------------------------

  /** At a distance from the second point in the direction of the first. */
  getPointByDiance(x1: number, y1: number, x2: number, y2: number, distance: number): [number, number] {
    const radian = CMath.getPointRadian(x1, y1, x2, y2);
    return [x2 + distance * Math.cos(radian), y2 + distance * Math.sin(radian)];
  },

  getCirclePoint: (cx: number, cy: number, r: number, angle: number): Point =>
    CMath.getEllipsePoint(cx, cy, r, r, angle),

  getEllipsePoint: (cx: number, cy: number, rx: number, ry: number, angle: number): Point =>
    point(CMath.getEllipsePointXY(cx, cy, rx, ry, angle)),

  getEllipsePointXY: (cx: number, cy: number, rx: number, ry: number, angle: number): [number, number] => [
    cx + rx * Math.cos(toRadian(angle)),
    cy + ry * Math.sin(toRadian(angle)),
  ],

  /** Evenly spaced from one angle on; the other end isn't included. */
  getEllipsePoints(
    cx: number,
    cy: number,
    rx: number,
    ry: number,
    count: number,
    from = 0,
    to = 360,
  ): Point[] {
    const span = Math.abs(from - to);
    const length = Math.max(1, Math.min(count, span));
    return Array.from({ length }, (_, i) =>
      CMath.getEllipsePoint(cx, cy, rx, ry, from + (i * span) / length),
    );
  },

  getRotatePoint(cx: number, cy: number, x: number, y: number, angle: number): Point {
    const [cos, sin] = [Math.cos(toRadian(angle)), Math.sin(toRadian(angle))];
    const [dx, dy] = [x - cx, y - cy];
    return new Point(cx + dx * cos - dy * sin, cy + dy * cos + dx * sin);
  },

  /** `count + 1` points of the curve. */
  CreateBezierPoints: (points: readonly (Coordinates | null)[], count: number): Point[] =>
    Array.from({ length: count + 1 }, (_, i) => CMath.MultiPointBezier(points, i / count)),

  /** The point of the curve at t from 0 to 1. */
  MultiPointBezier(points: readonly (Coordinates | null)[], t: number): Point {
    const result = new Point(0, 0);
    const degree = points.length - 1;
    points.forEach((control, i) => {
      const weight = (1 - t) ** (degree - i) * t ** i * CMath.erxiangshi(degree, i);
      result.x += (control?.x ?? 0) * weight;
      result.y += (control?.y ?? 0) * weight;
    });
    return result;
  },

  /** The binomial coefficient. */
  erxiangshi(n: number, k: number): number {
    let result = 1;
    for (let i = 1; i <= k; i++) result = (result * (n - k + i)) / i;
    return result;
  },

  /** Points of a line about `step` apart, without its end. */
  getBresenhamLine(x1: number, y1: number, x2: number, y2: number, step = 4): Point[] {
    const length = Math.floor(CMath.getPointDiance(x1, y1, x2, y2) / step);
    return Array.from(
      { length },
      (_, i) => new Point(x1 + ((x2 - x1) * i) / length, y1 + ((y2 - y1) * i) / length),
    );
  },

  // ---- lists -----------------------------------------------------------------------------------------------------

  getNumberArray: (length: number, start = 0, step = 1): number[] =>
    Array.from({ length }, (_, i) => start + i * step),

  /** Shuffles in place; no element keeps its place. */
  sortArrayRandom<T>(list: T[]): T[] {
    for (let k = list.length - 1; k > 0; k--) {
      const other = Math.floor(Math.random() * k);
      [list[k], list[other]] = [list[other] as T, list[k] as T];
    }
    return list;
  },

  getRandomSortArray: (length: number): number[] => CMath.sortArrayRandom(CMath.getNumberArray(length)),

  // ---- numbers ---------------------------------------------------------------------------------------------------

  floor: (x: number): number => Math.trunc(x),

  /** Of a goal, never more than all of it. What asks for nothing is reached. */
  percentOf: (reached: number, goal: number): number =>
    goal > 0 ? Math.min(100, (100 * reached) / goal) : 100,

  /** Cut, not rounded. */
  getNumRoundString(value: number, digits = 1): string {
    const [whole = '', decimals] = String(value).split('.');
    return decimals && digits !== 0 ? `${whole}.${decimals.slice(0, digits)}` : String(value);
  },

  /** The short form for large amounts. */
  numToString(value: number, digits = 1, english = false): string {
    const [amount, unit] =
      english || CMath.IsEnNumber
        ? englishForm(Math.abs(value), digits)
        : chineseForm(Math.abs(value), digits);
    return `${value < 0 ? '-' : ''}${amount.replace(/\.0$/, '')}${unit}`;
  },
};

function englishForm(n: number, digits: number): [amount: string, unit: string] {
  const step = EN_UNITS.find(([size]) => n < size * 1000);
  if (step) return [CMath.getNumRoundString(n / step[0]), step[1]];
  const units = Math.floor(n / 1e15);
  return [units > 1000 ? CMath.numToString(units, digits) : CMath.numToString(n / 1e15), 'P'];
}

function chineseForm(n: number, digits: number): [amount: string, unit: string] {
  if (n < 1e4) return [CMath.getNumRoundString(n, digits), ''];
  if (n < 1e8) return [CMath.getNumRoundString(n / 1e4), LMgr.TN(TEN_THOUSAND)];
  return [CMath.numToString(n / 1e8), LMgr.TN(HUNDRED_MILLION)];
}
