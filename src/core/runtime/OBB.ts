// A convex polygon that tells whether it overlaps another.
import { Point } from '#engine/index';

/** The extent of a polygon along an axis. */
export class Projection {
  constructor(
    readonly min: number,
    readonly max: number,
  ) {}

  getMin(): number {
    return this.min;
  }

  getMax(): number {
    return this.max;
  }

  /** Touching counts. */
  overlap(other: Projection): boolean {
    return this.min <= other.max && other.min <= this.max;
  }
}

export class OBB {
  /** In order around the polygon. */
  readonly pList: Point[] = [];

  setVertex(i: number, x: number, y: number): void {
    this.pList[i] ??= new Point();
    this.pList[i].set(x, y);
  }

  getVertex(i: number): Point | undefined {
    return this.pList[i];
  }

  /** The direction across each edge. */
  getAxies(): Point[] {
    return this.pList.map((end, i) => {
      const start = this.pList[(i + 1) % this.pList.length] as Point;
      const [dx, dy] = [end.x - start.x, end.y - start.y];
      const length = Math.hypot(dx, dy);
      return new Point(-dy / length, dx / length);
    });
  }

  getProjection(axis: Point): Projection {
    const places = this.pList.map(({ x, y }) => x * axis.x + y * axis.y);
    return new Projection(Math.min(...places), Math.max(...places));
  }

  isCollidWithOBB(other: OBB): boolean {
    const isApart = (axis: Point): boolean => !this.getProjection(axis).overlap(other.getProjection(axis));
    return !this.getAxies().some(isApart) && !other.getAxies().some(isApart);
  }
}
