import { expect, test } from 'vitest';
import { breakLines } from './breakLines';
import { colorOf, isLight } from './ink';
import { limitTyping } from './limitTyping';
import { escapeMarkup, readMarkup } from './markup';
import { withSigns } from './pieces';
import { Strip } from './Strip';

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
  ['… but no line begins with a closing mark', lines('攻城，略地', 20), ['攻', '城，', '略地']],
  ['… or ends with an opening one', lines('加速（早い）', 40), ['加速', '（早い）']],
  ['… numbers stay with what they count', lines('加速（12時間）', 60), ['加速', '（12時間）']],
  ['… and no letter stands alone at the end', lines('保存した部隊', 50), ['保存した', '部隊']],
  ['… unless two have no room there', lines('保存、た。', 30), ['保存、', 'た。']],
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

test('a line tells its length, and whether the text itself ends it', () => {
  const found = breakLines(
    [{ text: 'ab cd\nef' }],
    { width: 30, wordWrap: true, rightToLeft: false, size: 20 },
    tenEach,
  );
  expect(found.map(({ length, endsHard }) => [length, endsHard])).toEqual([
    [2, false],
    [3, true],
    [2, false],
  ]);
});

test.each([
  ['typed at the end', '12345', 5, '1234', 4],
  ['typed or pasted in the middle: the text behind it stays', '1xyz23', 4, '123', 1],
  ['what comes before the caret is cut', '129934', 4, '1234', 2],
  ['an emoji is never cut in half', '1😀', 3, '1😀', 3],
  ['… but goes whole', '123😀', 5, '123', 3],
])('an input takes four signs of "0-9" and emoji: %s', (_name, typed, caret, text, newCaret) => {
  expect(limitTyping(typed, caret, { maxChars: 4, restrict: '0-9\ud83d\ude00' })).toEqual({
    text,
    caret: newCaret,
  });
});

test('ground of the atlas: neighbours that nobody uses make room, used ones never', () => {
  const dropped: string[] = [];
  const strip = new Strip<{ name: string; start: number; size: number; users: number }>(100, ({ name }) =>
    dropped.push(name),
  );
  const add = (name: string, size: number, users: number): number => {
    const atEnd = strip.roomAtEnd(size);
    const start = atEnd < 0 ? strip.makeRoom(size) : atEnd;
    if (start >= 0) strip.put({ name, start, size, users });
    return start;
  };
  expect([add('a', 30, 1), add('b', 20, 0), add('c', 20, 0), add('d', 30, 1)]).toEqual([0, 30, 50, 70]);
  expect(add('too wide', 41, 1)).toBe(-1);
  expect([add('e', 35, 1), dropped]).toEqual([30, ['b', 'c']]);
  expect(strip.all.map(({ name }) => name)).toEqual(['a', 'e', 'd']);
});

test('light colours become ink on light paper, and keep their hue', () => {
  const paper = {
    font: '',
    size: 20,
    bold: false,
    color: 0x2b1d14,
    stroke: 0,
    strokeColor: 0,
    onPaper: true,
  };
  const green = 0x00ff48;
  const written = (changes: object): number => colorOf({ text: '', color: green }, { ...paper, ...changes });
  const ink = written({});
  const jade = colorOf({ text: '', color: 0x3f8f5f }, paper); // light enough to be hard to read
  expect(jade).toBeLessThan(0x2f7050);
  expect([isLight(ink), (ink >> 16) & 255, ((ink >> 8) & 255) > 3 * (ink & 255)]).toEqual([false, 0, true]);
  expect([written({ onPaper: false }), written({ stroke: 5 })]).toEqual([green, green]);
  expect(colorOf({ text: '' }, paper)).toBe(paper.color);
});

test('signs stay before their numbers in texts from right to left, and what a hyphen joins keeps its order', () => {
  const shown = (text: string): string => withSigns(text).replaceAll('\u200e', '|');
  expect(['+1%', 'x -2.5', 'for ¥6', 'on 2026-12-24', '12-24 08:00', '1.5-2', 'a-b'].map(shown)).toEqual([
    ...['|+1%', 'x |-2.5', 'for |¥6', 'on |2026-12-24', '|12-24 08:00', '|1.5-2', 'a-b'],
  ]);
  expect(shown('Black Sands 4-5')).toBe('Black Sands |4-5');
  expect(shown('10%-20%')).toBe('10%-20%');
  // The mark turns them round: the first day or hour stands on the right, whatever is written before.
  expect(['2026-12-24 – 2026-12-31', '08:00-10:00', '12/24-12/31'].map(shown)).toEqual([
    ...['|2026-12-24 –\u200f |2026-12-31', '08:00-\u200f10:00', '12/24-\u200f12/31'],
  ]);
});
