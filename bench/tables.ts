// Reading configuration tables, beside the well-known parser.
import Papa from 'papaparse';
import { Table } from '#core/tables/Table';
import { average, median, ROUNDS } from './measure';
import type { BenchRow } from './row';

const SIZE = 5_000_000;
const NUMBERS = 'Id Type Quality Price';

/** Rows as design tables have them: numbers, keys of texts, and lists in quotes. */
function tableText(): string {
  const rows = ['Id,Name,Type,Quality,Price,Award,Desc'];
  let length = 0;
  for (let id = 1; length < SIZE; id++) {
    const row = `${id},item_name_${id},${id % 40},${id % 7},${id * 3},"[[${id},10],[110019,${id % 9}]]",item_desc_${id}`;
    length += row.length + 2;
    rows.push(row);
  }
  return rows.join('\r\n');
}

async function run(): Promise<BenchRow[]> {
  const text = tableText();
  const ours: number[] = [];
  const bare: number[] = [];
  for (let round = 0; round < ROUNDS; round++) {
    ours.push(average(() => new Table(text, NUMBERS), 1));
    bare.push(average(() => Papa.parse(text, { delimiter: ',', newline: '\r\n', header: true }), 1));
    await new Promise((resolve) => setTimeout(resolve));
  }
  return [{ label: '5 MB of text into records', ours: median(ours), bare: median(bare), limit: 1 }];
}

export default { run };
