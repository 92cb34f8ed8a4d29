// The light that lamps and windows throw into the air around them. It's soft, so a coarse grid holds it.

const CELL = 4;
/** Pixels of the game that it reaches. */
const REACH = 4;

export class Halo {
  private readonly columns: number;
  private readonly rows: number;
  private light: Float32Array;
  private readonly found = [0, 0, 0] as [number, number, number];
  private isDark = true;

  constructor(
    width: number,
    height: number,
    private readonly density: number,
  ) {
    this.columns = Math.ceil(width / CELL) + 1;
    this.rows = Math.ceil(height / CELL) + 1;
    this.light = new Float32Array(this.columns * this.rows * 3);
  }

  add(x: number, y: number, red: number, green: number, blue: number): void {
    const at = (Math.floor(y / CELL) * this.columns + Math.floor(x / CELL)) * 3;
    const { light } = this;
    light[at] = (light[at] as number) + red / CELL ** 2;
    light[at + 1] = (light[at + 1] as number) + green / CELL ** 2;
    light[at + 2] = (light[at + 2] as number) + blue / CELL ** 2;
    this.isDark = false;
  }

  /** Near and strong, and far and weak. */
  spread(): void {
    if (this.isDark) return;
    const reach = Math.max(1, Math.round((REACH * this.density) / CELL));
    const near = this.blurred(this.light, reach);
    const wide = this.blurred(near, reach * 3);
    this.light = near.map((light, i) => light * 0.35 + (wide[i] as number) * 0.75);
  }

  /** The same list each time, so take its numbers at once. */
  at(x: number, y: number): readonly [red: number, green: number, blue: number] {
    const { light, columns, found } = this;
    if (this.isDark) return found;
    const column = Math.max(0, (x - CELL / 2) / CELL);
    const row = Math.max(0, (y - CELL / 2) / CELL);
    const [u, v] = [column - Math.floor(column), row - Math.floor(row)];
    const at = (Math.floor(row) * columns + Math.floor(column)) * 3;
    for (let i = 0; i < 3; i++) {
      const top = (light[at + i] as number) * (1 - u) + (light[at + 3 + i] as number) * u;
      const below = at + columns * 3 + i;
      const bottom = (light[below] ?? 0) * (1 - u) + (light[below + 3] ?? 0) * u;
      found[i] = top * (1 - v) + bottom * v;
    }
    return found;
  }

  /** Twice along both ways, which is smooth enough. */
  private blurred(light: Float32Array, reach: number): Float32Array {
    const { columns, rows } = this;
    let from = light;
    for (let pass = 0; pass < 4; pass++) {
      const [lines, length, step, stride] =
        pass % 2 ? [columns, rows, columns * 3, 3] : [rows, columns, 3, columns * 3];
      const to = new Float32Array(light.length);
      for (let line = 0; line < lines * 3; line++) {
        const start = Math.floor(line / 3) * stride + (line % 3);
        let sum = 0;
        for (let i = 0; i <= reach && i < length; i++) sum += from[start + i * step] as number;
        for (let i = 0; i < length; i++) {
          to[start + i * step] = sum / (2 * reach + 1);
          if (i + reach + 1 < length) sum += from[start + (i + reach + 1) * step] as number;
          if (i >= reach) sum -= from[start + (i - reach) * step] as number;
        }
      }
      from = to;
    }
    return from;
  }
}
