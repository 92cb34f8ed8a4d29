// Rules for a velocity, each a half-plane: the velocity's share along (nx, ny) must be at least `least`. Finds the
// velocity that keeps them all and is nearest to the one wished for, or the one that breaks them least.

const TINY = 1e-9;
/** A wish so far away that only its direction counts. */
const FAR = 1e6;

export class Rules {
  count = 0;
  // Fields, since numbers that are handed from function to function are thrown away by the thousand.
  wishX = 0;
  wishY = 0;
  speed = 0;
  bestX = 0;
  bestY = 0;
  /** By how much the best velocity breaks the rule that was looked at last; negative when it keeps it. */
  private breach = 0;
  readonly nx: Float64Array;
  readonly ny: Float64Array;
  readonly least: Float64Array;

  constructor(max: number) {
    this.nx = new Float64Array(max);
    this.ny = new Float64Array(max);
    this.least = new Float64Array(max);
  }

  private look(rule: number): void {
    this.breach = this.least[rule]! - this.nx[rule]! * this.bestX - this.ny[rule]! * this.bestY;
  }

  /** Finds the best velocity; gives the first rule that can't be kept together with those before it. */
  findNearest(): number {
    const { wishX, wishY, speed } = this;
    const shrink = Math.min(1, speed / Math.max(TINY, Math.sqrt(wishX * wishX + wishY * wishY)));
    this.bestX = wishX * shrink;
    this.bestY = wishY * shrink;
    for (let rule = 0; rule < this.count; rule++) {
      this.look(rule);
      if (this.breach > 0 && !this.moveToBorder(rule)) return rule;
    }
    return this.count;
  }

  /** The best velocity now lies on the border of this rule, between where the speed and the rules before it end. */
  private moveToBorder(rule: number): boolean {
    const nx = this.nx[rule]!;
    const ny = this.ny[rule]!;
    const least = this.least[rule]!;
    const reach = this.speed * this.speed - least * least;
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
    const place = Math.min(end, Math.max(start, this.wishY * nx - this.wishX * ny));
    this.bestX = nx * least - ny * place;
    this.bestY = ny * least + nx * place;
    return true;
  }

  /** When not all rules can be kept: from the first such rule on, makes the worst breach as small as it can be. */
  breakLeast(first: number, spare: Rules): void {
    let worst = 0;
    for (let rule = first; rule < this.count; rule++) {
      this.look(rule);
      if (this.breach <= worst) continue;
      // Wherever the rules before are broken no more than this one.
      spare.count = 0;
      for (let other = 0; other < rule; other++) {
        const x = this.nx[other]! - this.nx[rule]!;
        const y = this.ny[other]! - this.ny[rule]!;
        const length = Math.sqrt(x * x + y * y);
        if (length <= TINY) continue;
        spare.nx[spare.count] = x / length;
        spare.ny[spare.count] = y / length;
        spare.least[spare.count++] = (this.least[other]! - this.least[rule]!) / length;
      }
      spare.wishX = this.nx[rule]! * FAR;
      spare.wishY = this.ny[rule]! * FAR;
      spare.speed = this.speed;
      spare.findNearest();
      this.bestX = spare.bestX;
      this.bestY = spare.bestY;
      this.look(rule);
      worst = this.breach;
    }
  }
}
