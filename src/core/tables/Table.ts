// One configuration table: its records by first column and in the order of the text.
import { readCsv, TABLE_FORMAT } from './readCsv';

type Cell = string | number;
type Cells = Record<string, Cell>;
/** Cells by column. A number also matches a text that reads as it. */
export type Filter<R> = { readonly [Column in keyof R]?: R[Column] | number };
/** The first row for each cell of a column, as text and as number. */
type Index = Map<Cell, object>;

/** Questions for a column after which an index pays. */
const OFTEN = 3;

const fits = (cell: Cell | undefined, wanted: Cell): boolean =>
  cell === wanted || (typeof wanted === 'number' && cell !== undefined && Number(cell) === wanted);

const ZERO = 48;
/** So many digits are exact. */
const EXACT = 15;

/**
 * An empty cell is 0; what doesn't read as a number stays a text. Nearly all are whole numbers, which a loop reads several
 * times faster than `Number`.
 */
function numberIn(cell: string): Cell {
  let whole = 0;
  for (let i = 0; i < cell.length; i++) {
    const digit = cell.charCodeAt(i) - ZERO;
    if (digit < 0 || digit > 9 || i >= EXACT) {
      const number = Number(cell);
      return Number.isNaN(number) ? cell : number;
    }
    whole = 10 * whole + digit;
  }
  return whole;
}

export class Table<R extends object = Cells> {
  readonly list: readonly R[];
  /** Whole numbers first, rising. Of two rows with the same key the later one is found. */
  readonly byId: Readonly<Record<string, R>>;
  private sorted: readonly R[] | null = null;
  private readonly questions = new Map<string, number>();
  private readonly indexes = new Map<string, Index>();

  /** Cells are texts, but for those of number columns, which are named with spaces between them. */
  constructor(text: string, numberColumns = '') {
    const rows = readCsv(text).filter((row) => !row[0]?.startsWith(TABLE_FORMAT.comment));
    const columns = rows.shift() ?? [];
    const numbers = new Set(numberColumns.split(' '));
    const isNumber = columns.map((column) => numbers.has(column));
    const byId: Record<string, R> = Object.create(null);
    this.list = rows.map((cells) => {
      const record: Cells = {};
      for (let i = 0; i < columns.length && i < cells.length; i++) {
        const cell = cells[i] as string;
        record[columns[i] as string] = isNumber[i] ? numberIn(cell) : cell;
      }
      byId[cells[0] ?? ''] = record as R;
      return record as R;
    });
    this.byId = byId;
  }

  /** By rising id. */
  get inOrder(): readonly R[] {
    this.sorted ??= Object.values(this.byId);
    return this.sorted;
  }

  /** The first row whose cells fit. */
  find(filter: Filter<R>): R | null {
    const columns = Object.keys(filter);
    const [column = ''] = columns;
    if (columns.length === 1 && this.isAskedOften(column))
      return (this.indexOf(column).get((filter as Cells)[column] ?? '') as R | undefined) ?? null;
    return this.inOrder.find((row) => this.fitsAll(row, columns, filter)) ?? null;
  }

  /** All rows whose cells fit. */
  findAll(filter: Filter<R>): R[] {
    const columns = Object.keys(filter);
    return this.inOrder.filter((row) => this.fitsAll(row, columns, filter));
  }

  private fitsAll(row: R, columns: readonly string[], filter: Filter<R>): boolean {
    for (const column of columns) {
      if (!fits((row as Cells)[column], (filter as Cells)[column] as Cell)) return false;
    }
    return true;
  }

  private isAskedOften(column: string): boolean {
    const asked = (this.questions.get(column) ?? 0) + 1;
    this.questions.set(column, asked);
    return asked > OFTEN;
  }

  private indexOf(column: string): Index {
    let index = this.indexes.get(column);
    if (index) return index;
    index = new Map();
    for (const row of this.inOrder) {
      const cell = (row as Cells)[column];
      if (cell === undefined) continue;
      if (!index.has(cell)) index.set(cell, row);
      const number = Number(cell);
      if (!Number.isNaN(number) && !index.has(number)) index.set(number, row);
    }
    this.indexes.set(column, index);
    return index;
  }
}
