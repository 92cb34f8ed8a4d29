// Angles seen from the first of two points.

export class MathUtils {
  private static readonly instance = new MathUtils();

  static it(): MathUtils {
    return MathUtils.instance;
  }

  getAngle(radian: number): number {
    return (radian * 180) / Math.PI;
  }

  getRadian(angle: number): number {
    return (angle * Math.PI) / 180;
  }

  getRadian2(x1: number, y1: number, x2: number, y2: number): number {
    return Math.atan2(y2 - y1, x2 - x1);
  }

  getDistance(x1: number, y1: number, x2: number, y2: number): number {
    return Math.hypot(x2 - x1, y2 - y1);
  }
}
