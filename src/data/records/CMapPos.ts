// A tile, with how far it is from where one looks.
import { Point } from '#engine/index';
import type { Point as ServerPoint } from '#protocol/index';

export class CMapPos {
  dis = 0;

  constructor(
    readonly xTile: number,
    readonly yTile: number,
  ) {}

  getDBPoint(): ServerPoint {
    return { X: this.xTile, Y: this.yTile };
  }

  getPoint(): Point {
    return new Point(this.xTile, this.yTile);
  }
}
