// The rules of the mine's game: the miner runs down his line, turns into every way across that he meets, and stops at
// rocks. All places are pixels from the corner of the grid.
import { CArrow } from '#core/movie/CArrow';
import { CMath } from '#core/runtime/CMath';

/** Of the grid's cells, which also say in their hundreds to which group a place for a rock belongs. */
const enum Tile {
  Across = 1,
  Line = 2,
  WayLeft = 4,
  WayRight = 5,
}

const GROUP = 100;
/** Rocks of each group. */
const ROCKS = 3;
/** Pixels a tick. */
const PACE = 4;
/** More than any way down has. */
const MOST_STEPS = 5000;

export interface Size {
  w: number;
  h: number;
}

export interface Box extends Size {
  x: number;
  y: number;
}

/** `id`: the rock's number, or what kind of pot it is. */
export type Met = { what: 'rock' | 'pot'; id: number } | null;

type Grid = readonly (readonly number[])[];

export const kindOf = (cell: number): number => cell % GROUP;

/** Where rocks lie: some of each group's places, by chance. */
export function placeRocks(grid: Grid): [column: number, row: number][] {
  const groups: [number, number][][] = [];
  for (const [row, cells] of grid.entries())
    for (const [column, cell] of cells.entries())
      if (cell > GROUP) {
        const group = Math.floor(cell / GROUP);
        groups[group] = [...(groups[group] ?? []), [column, row]];
      }
  return groups.flatMap((places = []) =>
    CMath.getRandomSortArray(places.length)
      .slice(0, ROCKS)
      .flatMap((place) => [places[place] ?? []] as [number, number][]),
  );
}

export class MineWalk {
  x = 0;
  y = 0;
  arrow: number = CArrow.BOTTOM;
  /** Those that are broken are taken out. */
  readonly rocks = new Map<number, Box>();
  /** He stands at a rock. */
  private isBarred = false;
  private column = 0;
  private row = 0;

  constructor(
    private readonly grid: Grid,
    private readonly tile: Size,
    private readonly pots: readonly (Box & { id: number })[],
  ) {}

  /** `path`: which of the lines, from the left, from 1. False if there is none. */
  start(path: number): boolean {
    const lines = (this.grid[0] ?? []).flatMap((cell, column) => (cell > 0 ? [column] : []));
    const column = lines[path - 1];
    if (column === undefined) return false;
    this.column = column;
    this.row = 0;
    this.x = (column + 0.5) * this.tile.w;
    this.y = 0;
    this.arrow = CArrow.BOTTOM;
    return true;
  }

  /** The rock has won: back to the line he came from, and down there. */
  turnBack(): void {
    this.isBarred = false;
    this.arrow = this.arrow === CArrow.LEFT ? CArrow.RIGHT : CArrow.LEFT;
  }

  /** Where he ends if he breaks no further rock. */
  get nextPot(): number {
    const walk = Object.assign(new MineWalk(this.grid, this.tile, this.pots), this);
    if (walk.isBarred) walk.turnBack();
    for (let steps = 0; steps < MOST_STEPS; steps++) {
      const met = walk.step();
      if (met?.what === 'pot') return met.id;
      if (met) walk.turnBack();
    }
    return 0;
  }

  step(): Met {
    if (this.arrow === CArrow.BOTTOM) this.y += PACE;
    else this.x += this.arrow === CArrow.LEFT ? -PACE : PACE;
    const [column, row] = this.entered();
    const cell = this.grid[row]?.[column];
    if ((column === this.column && row === this.row) || cell === undefined) return null;
    const met = this.meet(kindOf(cell));
    this.isBarred = met?.what === 'rock';
    if (!met) {
      this.column = column;
      this.row = row;
    }
    return met;
  }

  /** A tile counts from its middle on. */
  private entered(): [column: number, row: number] {
    const { w, h } = this.tile;
    let column = Math.floor(this.x / w);
    let row = Math.floor(this.y / h);
    if (column > this.column && this.x < (column + 0.5) * w) column--;
    else if (column < this.column && this.x > (column + 0.5) * w) column++;
    if (row !== this.row && this.y < (row + 0.5) * h) row--;
    return [column, row];
  }

  private meet(kind: number): Met {
    if (kind === Tile.Across) return this.meetRock();
    if (kind === Tile.Line) return this.meetPot();
    const isDown = this.arrow === CArrow.BOTTOM;
    if (kind === Tile.WayLeft) this.arrow = isDown ? CArrow.LEFT : CArrow.BOTTOM;
    if (kind === Tile.WayRight) this.arrow = isDown ? CArrow.RIGHT : CArrow.BOTTOM;
    return null;
  }

  private meetRock(): Met {
    const { x, y } = this;
    for (const [id, rock] of this.rocks)
      if (rock.x < x && x < rock.x + rock.w && rock.y < y && y <= rock.y + rock.h)
        return { what: 'rock', id };
    return null;
  }

  private meetPot(): Met {
    const pot = this.pots.find(({ x, y, w }) => this.x >= x && this.y >= y && this.x <= x + w);
    return pot ? { what: 'pot', id: pot.id } : null;
  }
}
