// Reads delimited text into rows. Fields may be quoted; inside quotes a doubled quote stands for one.

export interface CsvFormat {
  /** One character, like the quote. */
  delim: string;
  quote: string;
  rowdelim: string;
  /** Rows that begin with it are left out. */
  comment: string;
}

/** Of all tables and language texts. */
export const TABLE_FORMAT: CsvFormat = { delim: ',', quote: '"', rowdelim: '\r\n', comment: '#' };

/** What can't be read is told, and costs the rest of its row at most. */
export function readCsv(text: string, { delim, quote, rowdelim } = TABLE_FORMAT): string[][] {
  const rows: string[][] = [];
  const end = text.length;
  const quoteCode = quote.charCodeAt(0);
  const delimCode = delim.charCodeAt(0);
  const find = (what: string, from: number): number => {
    const found = text.indexOf(what, from);
    return found < 0 ? end : found;
  };
  let at = 0;
  let nextDelim = -1;
  while (at < end) {
    const row: string[] = [];
    let rowEnd = find(rowdelim, at);
    for (;;) {
      if (text.charCodeAt(at) === quoteCode) {
        const close = closingQuote(text, at, quote);
        const field = text.slice(at + 1, close);
        row.push(field.includes(quote) ? field.replaceAll(quote + quote, quote) : field);
        at = close + 1;
        if (at > rowEnd) rowEnd = find(rowdelim, at);
      } else {
        if (nextDelim < at) nextDelim = find(delim, at);
        const fieldEnd = Math.min(nextDelim, rowEnd);
        row.push(text.slice(at, fieldEnd));
        at = fieldEnd;
      }
      if (at >= rowEnd) break;
      if (text.charCodeAt(at) !== delimCode) {
        console.warn(`Error: line ${rows.length + 1}: ${text.slice(Math.max(0, at - 5), at + 5)}`);
        break;
      }
      at++;
    }
    rows.push(row);
    at = rowEnd + rowdelim.length;
  }
  return rows;
}

function closingQuote(text: string, open: number, quote: string): number {
  let at = text.indexOf(quote, open + 1);
  while (at >= 0 && text[at + 1] === quote) at = text.indexOf(quote, at + 2);
  if (at >= 0) return at;
  console.warn('Error: missing close quote', text.slice(open, open + 20));
  return text.length;
}
