// A tile of a map in sets of tiles, such as the land of an alliance.

export class TMapTile {
  constructor(
    private column: number,
    private row: number,
    /** Which piece of a border stands on it; 0 for none. */
    public arrow = 0,
  ) {}

  get x(): number {
    return this.column;
  }

  set x(x: number) {
    this.column = x;
  }

  get y(): number {
    return this.row;
  }

  set y(y: number) {
    this.row = y;
  }

  get key(): string {
    return tileKey(this.column, this.row);
  }
}

export const tileKey = (x: number, y: number): string => `${x}_${y}`;
