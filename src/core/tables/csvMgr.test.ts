import { beforeEach, expect, test, vi } from 'vitest';
import { csvMgr } from './csvMgr';
import { readCsv } from './readCsv';
import { Table } from './Table';

const TABLE = 'clientlanguage_txt';
let warn: ReturnType<typeof vi.spyOn>;

function fill(...rows: string[]): void {
  csvMgr.txt[TABLE] = rows.join('\r\n');
  delete csvMgr.tables[TABLE];
}

beforeEach(() => {
  warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  warn.mockClear();
});

test.each([
  [
    'a,b\r\nc,d\r\n',
    [
      ['a', 'b'],
      ['c', 'd'],
    ],
  ],
  ['a,\r\n\r\n,b', [['a', ''], [''], ['', 'b']]],
  [
    '"[[1,10],[2,5]]",x\r\n"two\r\nlines, a ""word""",y',
    [
      ['[[1,10],[2,5]]', 'x'],
      ['two\r\nlines, a "word"', 'y'],
    ],
  ],
  ['one\nrow,6" long', [['one\nrow', '6" long']]],
  ['""\r\n""""', [[''], ['"']]],
])('reads %j', (text, rows) => {
  expect(readCsv(text)).toEqual(rows);
  expect(warn).not.toHaveBeenCalled();
});

test('damaged rows are told and leave the others whole', () => {
  expect(readCsv('a,b\r\n"x"y,z\r\nc,d')).toEqual([['a', 'b'], ['x'], ['c', 'd']]);
  expect(readCsv('a,b\r\nc,"never closed\r\nd')).toEqual([
    ['a', 'b'],
    ['c', 'never closed\r\nd'],
  ]);
  expect(warn).toHaveBeenCalledTimes(2);
});

test('rows are found by id and by their cells, comments apart', () => {
  fill('#notes', 'Id,Value', '10,ten', '2,old', '# more', '7,5', '2,two', 'x, 5 ');
  expect(csvMgr.getDataById('ClientLanguage', 2)).toEqual({ Id: 2, Value: 'two' });
  expect(csvMgr.getCsvDataArray('ClientLanguage')?.map(({ Id }) => Id)).toEqual([10, 2, 7, 2, 'x']);
  expect(csvMgr.getDataArr('ClientLanguage', {}).map(({ Id }) => Id)).toEqual([2, 7, 10, 'x']);
  expect(csvMgr.getDataArr('ClientLanguage', { Value: 5 }).map(({ Id }) => Id)).toEqual([7, 'x']);
  expect(csvMgr.getDataBy('ClientLanguage', { Value: '5' })?.Id).toBe(7);
  expect(csvMgr.getDataLen('ClientLanguage')).toBe(4);
});

test('only columns of numbers are read as numbers, and only what is one', () => {
  const text = ['Id,Name,Level,Award,New', '007,12,,"[[1,10]]",3', '8,007,many,, 5 ', '9,, 2.50 '].join(
    '\r\n',
  );
  const { list, byId } = new Table(text, 'Id Level');
  expect(list).toEqual([
    { Id: 7, Name: '12', Level: 0, Award: '[[1,10]]', New: '3' },
    { Id: 8, Name: '007', Level: 'many', Award: '', New: ' 5 ' },
    { Id: 9, Name: '', Level: 2.5 },
  ]);
  expect(Object.keys(byId)).toEqual(['8', '9', '007']);
});

test('a column that is asked often gives the same answers', () => {
  fill('Id,Value', '9,5', '3, 5', '4,5', '1,', '2');
  const ids = (): unknown[] =>
    [5, '5', ' 5', 0, '', 7, Number.NaN].map(
      (Value) => csvMgr.getDataBy('ClientLanguage', { Value })?.Id ?? null,
    );
  const first = ids();
  expect(first).toEqual([3, 4, 3, 1, 1, null, null]);
  expect(ids()).toEqual(first);
  const rowOf = (Id: number) => csvMgr.getDataBy('ClientLanguage', { Id })?.Value ?? null;
  expect(Array.from({ length: 8 }, () => rowOf(9))).toEqual(Array(8).fill('5'));
});

test('what is missing has harmless answers, and is told only where someone asked for it', () => {
  delete csvMgr.txt[TABLE];
  delete csvMgr.tables[TABLE];
  expect(csvMgr.hasData('ClientLanguage')).toBe(false);
  expect(warn).not.toHaveBeenCalled();
  expect(csvMgr.getDataArr('ClientLanguage', { Id: 1 })).toEqual([]);
  expect(csvMgr.getDataById('ClientLanguage', 3)).toBeNull();
  fill('Id,Value', '1,one');
  expect(csvMgr.getDataById('ClientLanguage', 1)?.Value).toBe('one');
  warn.mockClear();
  expect(csvMgr.getDataById('ClientLanguage', 0)).toBeNull();
  expect(csvMgr.getDataById('ClientLanguage', 'constructor')).toBeNull();
  expect(warn).not.toHaveBeenCalled();
});

test('a JSON file of the bundle is parsed once; a damaged one counts as missing', () => {
  csvMgr.txt['guidestory_json'] = '{"1":[]}';
  expect(csvMgr.getJsonData('GuideStory_json')).toBe(csvMgr.getJsonData('GuideStory_json'));
  csvMgr.txt['broken_json'] = '{';
  expect(csvMgr.getJsonData('Broken_json')).toBeUndefined();
  expect(warn).toHaveBeenCalledWith('config file <Broken_json> error!');
});
