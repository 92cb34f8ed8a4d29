import { expect, test } from 'vitest';
import { breakLines } from './breakLines';
import { escapeMarkup, readMarkup } from './markup';

test.each([
  ['plain', [{ text: 'plain' }]],
  ['a[B]b[/b]c', [{ text: 'a' }, { text: 'b', bold: true }, { text: 'c' }]],
  [
    '[color=#FF0000]r[b]rb[/b][/COLOR]',
    [
      { text: 'r', color: 0xff0000 },
      { text: 'rb', color: 0xff0000, bold: true },
    ],
  ],
  ['[color=red]x[/color]', [{ text: '[color=red]x[/color]' }]],
  ['[b]open', [{ text: '[b]open' }]],
  ['end[/b] [i]x[/i]', [{ text: 'end[/b] [i]x[/i]' }]],
  ['[url=a]b[/url]', [{ text: '[url=a]b[/url]' }]],
])('markup %s', (text, runs) => {
  expect(readMarkup(text)).toEqual(runs);
});

test('links are read only where the field allows them', () => {
  expect(readMarkup('[url=go]here[/url]', true)).toEqual([{ text: 'here', link: 'go' }]);
});

test("another player's name can't change the text around it", () => {
  const runs = readMarkup(`[b]${escapeMarkup('[/b][color=#ff0000]x')}[/b]`);
  expect(runs).toHaveLength(1);
  expect(runs[0]).toMatchObject({ bold: true });
});

const tenEach = (text: string): number => [...text].length * 10;

function lines(
  text: string,
  width: number | undefined,
  { wordWrap = true, rightToLeft = false } = {},
): string[] {
  return breakLines([{ text }], { width, wordWrap, rightToLeft, size: 20 }, tenEach).map((line) =>
    line.runs.map((run) => run.text).join(''),
  );
}

test.each([
  ['words stay whole', lines('one two three', 80), ['one two', 'three']],
  ['a word wider than the field is cut', lines('abcdefgh', 30), ['abc', 'def', 'gh']],
  ['characters break without word wrap', lines('ab cd', 40, { wordWrap: false }), ['ab c', 'd']],
  ['Chinese breaks anywhere', lines('攻城略地', 20), ['攻城', '略地']],
  ['hard breaks of all kinds', lines('a\r\nb\rc\n\nd', undefined), ['a', 'b', 'c', '', 'd']],
  ['an emoji is never split', lines('👍👍👍', 20, { wordWrap: false }), ['👍👍', '👍']],
  [
    'right to left goes back to the last space',
    lines('ab cd', 40, { wordWrap: false, rightToLeft: true }),
    ['ab', 'cd'],
  ],
  ['… but not to a leading one', lines(' abcd', 30, { wordWrap: false, rightToLeft: true }), [' ab', 'cd']],
])('%s', (_name, found, expected) => {
  expect(found).toEqual(expected);
});

test('a piece that has no room behind text moves whole to the next line', () => {
  const found = breakLines(
    [{ text: 'abc ' }, { text: 'defg', color: 1 }],
    { width: 60, wordWrap: true, rightToLeft: true, size: 20 },
    tenEach,
  );
  expect(found.map((line) => line.runs.map((run) => run.text))).toEqual([['abc '], ['defg']]);
});
