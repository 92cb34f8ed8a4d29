// Writes what the columns of all tables hold: their types, and which the client reads as numbers.
import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Made } from './step';
import { columnsOf, isOfNumbers, readTables, type SparseRow } from './tables';

const NOTES = join(import.meta.dirname, '../tables/notes');

/** Text ids are their own keys: this table is made with the texts. */
const TEXT_IDS: SparseRow = { Id: 1, Value: '1' };

export async function build(folder: string): Promise<Made[]> {
  // Sorted by name, so that the files don't change with the order in which the tables are read.
  const tables = Object.entries({ ...readTables(), ClientLanguage: [TEXT_IDS] }).sort();
  writeFileSync(join(folder, 'Tables.ts'), tableTypes(tables));
  writeFileSync(join(folder, 'numberColumns.ts'), numberColumns(tables));
  return [];
}

type Named = readonly [name: string, rows: readonly SparseRow[]];

function numberColumns(tables: readonly Named[]): string {
  const lines = tables.map(([name, rows]) => {
    const numbers = columnsOf(rows).filter((column) => isOfNumbers(rows, column));
    return `  ${name}: '${numbers.join(' ')}',\n`;
  });
  return [
    '// Columns of numbers by table, made by `npm run content`.\n',
    `export const numberColumns = {\n${lines.join('')}};\n`,
  ].join('');
}

function tableTypes(tables: readonly Named[]): string {
  const notes = readNotes();
  const written = tables.map(([name, rows]) => {
    const columns = columnsOf(rows).map((column) => {
      const type = isOfNumbers(rows, column) ? 'number' : 'string';
      return `${comment(notes, `${name}.${column}`, '    ')}    ${column}: ${type};\n`;
    });
    return `${comment(notes, name, '  ')}  ${name}: {\n${columns.join('')}  };\n`;
  });
  // `comment` has taken out each note it wrote, so what remains belongs to no table or column,
  // such as a misspelt one. This holds only after all tables have been written above. Just the
  // first is named.
  const [lost] = notes.keys();
  if (lost) throw new Error(`content/tables/notes tells of ${lost}, which isn't there.`);
  return [
    '// Rows of all tables, made from content/ by `npm run content`. Lists are JSON texts.\n',
    `export interface Tables {\n${written.join('')}}\n`,
  ].join('');
}

/** By "Table" and "Table.Column". */
function readNotes(): Map<string, string> {
  const notes = new Map<string, string>();
  for (const file of readdirSync(NOTES)) {
    let table = '';
    for (const line of readFileSync(join(NOTES, file), 'utf8').split('\n')) {
      // `Table: note` at the margin opens a table; indented, `A B: note` gives one note to both
      // `Table.A` and `Table.B`. A name without a note is allowed. A line that doesn't fit, even
      // an empty one, closes the table: indented notes after it become `.A` and stop the build.
      const [, indent, names = '', note] = /^( *)([\w ]+)(?:: (.*))?$/.exec(line) ?? [];
      if (!indent) table = names;
      const subjects = indent ? names.split(' ').map((column) => `${table}.${column}`) : [table];
      if (note) for (const subject of subjects) notes.set(subject, note);
    }
  }
  return notes;
}

function comment(notes: Map<string, string>, subject: string, indent: string): string {
  const note = notes.get(subject);
  // Taking the note out is what lets `tableTypes` find those that nothing used, so each subject
  // can be asked for only once.
  notes.delete(subject);
  return note ? `${indent}/** ${note} */\n` : '';
}
