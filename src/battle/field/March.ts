// A way that a soldier goes whatever stands in it: the advance, the charge, a throw, a flight.

interface Leg {
  x: number;
  y: number;
  ms: number;
  eased: boolean;
  arrived: (() => void) | undefined;
}

interface Walker {
  x: number;
  y: number;
}

export class March {
  private readonly legs: Leg[] = [];
  private elapsed = 0;
  private startX: number;
  private startY: number;

  constructor(private readonly walker: Walker) {
    this.startX = walker.x;
    this.startY = walker.y;
  }

  /** Straight to a place; eased, he slows down before it. */
  to(x: number, y: number, ms: number, arrived?: () => void, eased = false): this {
    this.legs.push({ x, y, ms, eased, arrived });
    return this;
  }

  /** True when the whole way is behind him. */
  go(ms: number): boolean {
    this.elapsed += ms;
    let leg = this.legs[0];
    while (leg && this.elapsed >= leg.ms) {
      this.elapsed -= leg.ms;
      this.startX = this.walker.x = leg.x;
      this.startY = this.walker.y = leg.y;
      this.legs.shift();
      leg.arrived?.();
      leg = this.legs[0];
    }
    if (!leg) return true;
    const share = leg.eased ? 1 - (1 - this.elapsed / leg.ms) ** 3 : this.elapsed / leg.ms;
    this.walker.x = this.startX + (leg.x - this.startX) * share;
    this.walker.y = this.startY + (leg.y - this.startY) * share;
    return false;
  }
}
