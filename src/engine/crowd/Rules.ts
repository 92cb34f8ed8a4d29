// Rules for a velocity, each a half-plane: the velocity's share along (nx, ny) must be at least `least`. Finds the
// velocity that keeps them all and is nearest to the one wished for, or the one that breaks them least.

interface Velocity {
  x: number;
  y: number;
}

const TINY = 1e-9;
/** A wish so far away that only its direction counts. */
const FAR = 1e6;

export class Rules {
  count = 0;
  private readonly nx: Float64Array;
  private readonly ny: Float64Array;
  private readonly least: Float64Array;

  constructor(max: number) {
    this.nx = new Float64Array(max);
    this.ny = new Float64Array(max);
    this.least = new Float64Array(max);
  }

  add(nx: number, ny: number, least: number): void {
    this.nx[this.count] = nx;
    this.ny[this.count] = ny;
    this.least[this.count++] = least;
  }

  /** By how much a velocity breaks a rule; negative when it keeps it. */
  excess(rule: number, { x, y }: Velocity): number {
    return this.least[rule]! - this.nx[rule]! * x - this.ny[rule]! * y;
  }

  /** Writes the best velocity up to the speed; gives the first rule that can't be kept together with those before it. */
  findNearest(wishX: number, wishY: number, speed: number, best: Velocity): number {
    const shrink = Math.min(1, speed / Math.sqrt(wishX * wishX + wishY * wishY));
    best.x = wishX * shrink || 0;
    best.y = wishY * shrink || 0;
    for (let rule = 0; rule < this.count; rule++) {
      if (this.excess(rule, best) > 0 && !this.moveToBorder(rule, wishX, wishY, speed, best)) return rule;
    }
    return this.count;
  }

  /** The best velocity now lies on the border of this rule, between where the speed and the rules before it end. */
  private moveToBorder(rule: number, wishX: number, wishY: number, speed: number, best: Velocity): boolean {
    const nx = this.nx[rule]!;
    const ny = this.ny[rule]!;
    const least = this.least[rule]!;
    const reach = speed * speed - least * least;
    if (reach < 0) return false;
    let end = Math.sqrt(reach);
    let start = -end;
    for (let other = 0; other < rule; other++) {
      const gain = this.ny[other]! * nx - this.nx[other]! * ny;
      const missing = this.least[other]! - least * (this.nx[other]! * nx + this.ny[other]! * ny);
      if (Math.abs(gain) > TINY) {
        if (gain > 0) start = Math.max(start, missing / gain);
        else end = Math.min(end, missing / gain);
      }
      if (start > end || (Math.abs(gain) <= TINY && missing > 0)) return false;
    }
    const place = Math.min(end, Math.max(start, wishY * nx - wishX * ny));
    best.x = nx * least - ny * place;
    best.y = ny * least + nx * place;
    return true;
  }

  /** When not all rules can be kept: from the first such rule on, makes the worst breach as small as it can be. */
  breakLeast(first: number, speed: number, spare: Rules, best: Velocity): void {
    let worst = 0;
    for (let rule = first; rule < this.count; rule++) {
      if (this.excess(rule, best) <= worst) continue;
      // Wherever the rules before are broken no more than this one.
      spare.count = 0;
      for (let other = 0; other < rule; other++) {
        const x = this.nx[other]! - this.nx[rule]!;
        const y = this.ny[other]! - this.ny[rule]!;
        const length = Math.sqrt(x * x + y * y);
        if (length > TINY)
          spare.add(x / length, y / length, (this.least[other]! - this.least[rule]!) / length);
      }
      spare.findNearest(this.nx[rule]! * FAR, this.ny[rule]! * FAR, speed, best);
      worst = this.excess(rule, best);
    }
  }
}
