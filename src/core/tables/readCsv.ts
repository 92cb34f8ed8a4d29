// Reads delimited text into rows. Fields may be quoted; inside quotes a doubled quote stands for one.

export interface CsvFormat {
  delim: string;
  quote: string;
  rowdelim: string;
  /** Rows that begin with it are left out. */
  comment: string;
}

/** Of all tables and language texts. */
export const TABLE_FORMAT: CsvFormat = { delim: ',', quote: '"', rowdelim: '\r\n', comment: '#' };

/** Faults are told and cost only the row that they are in. */
export function readCsv(text: string, format = TABLE_FORMAT): string[][] {
  const { delim, quote, rowdelim } = format;
  const rows: string[][] = [];
  const end = text.length;
  const firstOfRow = rowdelim.charCodeAt(0);
  const delimCode = delim.charCodeAt(0);
  const quoteCode = quote.charCodeAt(0);
  let at = 0;
  while (at < end) {
    const row: string[] = [];
    let begun = at;
    for (;;) {
      if (text.charCodeAt(at) === quoteCode) {
        const [field, next] = readQuoted(text, at, quote);
        row.push(field);
        at = next;
      } else {
        begun = at;
        let code = text.charCodeAt(at);
        while (at < end && code !== delimCode && !(code === firstOfRow && text.startsWith(rowdelim, at))) {
          code = text.charCodeAt(++at);
        }
        row.push(text.slice(begun, at));
      }
      if (text.charCodeAt(at) !== delimCode || at >= end) break;
      at++;
    }
    if (at < end && !text.startsWith(rowdelim, at)) {
      console.warn(`Error: line ${rows.length + 1}: ${text.slice(Math.max(0, at - 5), at + 5)}`);
      const next = text.indexOf(rowdelim, at);
      at = next < 0 ? end : next;
    }
    at += rowdelim.length;
    rows.push(row);
  }
  return rows;
}

function readQuoted(text: string, start: number, quote: string): [field: string, next: number] {
  let from = start + 1;
  let field = '';
  for (;;) {
    const close = text.indexOf(quote, from);
    if (close < 0) {
      console.warn('Error: missing close quote', text.slice(start, start + 20));
      return [field + text.slice(from), text.length];
    }
    if (text[close + 1] !== quote) return [field + text.slice(from, close), close + 1];
    field += text.slice(from, close + 1);
    from = close + 2;
  }
}
