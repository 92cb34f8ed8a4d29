// Angles seen from the first of two points.
import { CMath } from './CMath';

export class MathUtils {
  private static readonly instance = new MathUtils();

  static it(): MathUtils {
    return MathUtils.instance;
  }

  getAngle(radian: number): number {
    return CMath.radianToAngle(radian);
  }

  getRadian(angle: number): number {
    return CMath.angleToRadian(angle);
  }

  getRadian2(x1: number, y1: number, x2: number, y2: number): number {
    // Swapped, because `getPointRadian` measures from its second point to its first. From (0, 0)
    // to (0, 5) this is atan2(5, 0), a quarter turn: downwards on the screen.
    return CMath.getPointRadian(x2, y2, x1, y1);
  }

  getDistance(x1: number, y1: number, x2: number, y2: number): number {
    return CMath.getPointDiance(x1, y1, x2, y2);
  }
}
