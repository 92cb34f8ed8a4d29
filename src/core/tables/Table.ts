// One configuration table: its records by first column and in the order of the text.
import { readCsv, TABLE_FORMAT } from './readCsv';

/** Cells stay texts; who reads them converts them. */
export type Row = Record<string, string>;

export class Table<R extends object = Row> {
  readonly list: readonly R[];
  /** Whole numbers first, rising. Of two rows with the same key the later one is found. */
  readonly byId: Readonly<Record<string, R>>;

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
}
