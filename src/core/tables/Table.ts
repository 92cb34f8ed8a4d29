// One configuration table: its records by first column and in the order of the text.
import { readCsv, TABLE_FORMAT } from './readCsv';

/** Cells stay texts; who reads them converts them. */
export type Row = Record<string, string>;
/** Cells by column. A number also matches a text that reads as it. */
export type Filter = Record<string, string | number>;
/** The first row for each cell of a column, as text and as number. */
type Index = Map<string | number, object>;

/** Questions for a column after which an index pays. */
const OFTEN = 3;

const fits = (cell: string | undefined, wanted: string | number): boolean =>
  typeof wanted === 'number' ? cell !== undefined && Number(cell) === wanted : cell === wanted;

export class Table<R extends object = Row> {
  readonly list: readonly R[];
  /** Whole numbers first, rising. Of two rows with the same key the later one is found. */
  readonly byId: Readonly<Record<string, R>>;
  private sorted: readonly R[] | null = null;
  private readonly questions = new Map<string, number>();
  private readonly indexes = new Map<string, Index>();

  constructor(text: string) {
    const rows = readCsv(text).filter((row) => !row[0]?.startsWith(TABLE_FORMAT.comment));
    const columns = rows.shift() ?? [];
    const byId: Record<string, R> = Object.create(null);
    this.list = rows.map((cells) => {
      const record: Row = {};
      for (let i = 0; i < columns.length && i < cells.length; i++)
        record[columns[i] as string] = cells[i] as string;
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
  find(filter: Filter): R | null {
    const columns = Object.keys(filter);
    const [column = ''] = columns;
    if (columns.length === 1 && this.isAskedOften(column))
      return (this.indexOf(column).get(filter[column] ?? '') as R | undefined) ?? null;
    return this.inOrder.find((row) => this.fitsAll(row, columns, filter)) ?? null;
  }

  /** All rows whose cells fit. */
  findAll(filter: Filter): R[] {
    const columns = Object.keys(filter);
    return this.inOrder.filter((row) => this.fitsAll(row, columns, filter));
  }

  private fitsAll(row: R, columns: readonly string[], filter: Filter): boolean {
    for (const column of columns) {
      if (!fits((row as Row)[column], filter[column] as string | number)) return false;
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
      const cell = (row as Row)[column];
      if (cell === undefined) continue;
      if (!index.has(cell)) index.set(cell, row);
      const number = Number(cell);
      if (!Number.isNaN(number) && !index.has(number)) index.set(number, row);
    }
    this.indexes.set(column, index);
    return index;
  }
}
