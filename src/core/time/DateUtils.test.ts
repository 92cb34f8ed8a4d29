// Texts that aren't loaded show as their number, so units are seen as `<number>`.
import { afterEach, expect, test } from 'vitest';
import { identity } from '../channel/identity';
import { DateUtils } from './DateUtils';

const dates = DateUtils.it();
const at = (utc: string): number => Date.parse(`${utc}Z`) / 1000;
const DAY = 86_400;

afterEach(() => {
  identity.user.agent = '';
});

test('durations', () => {
  const cases: [style: number, seconds: number, text: string][] = [
    [1, 3723, '01:02:03'],
    [1, 360_000, '100:00:00'],
    [1, -1, '00:00:00'],
    [3, 3723, '02:03'],
    [5, 3605, '1<16610>05<16608>'],
    [5, 3660, '1<16610>01<16609>'],
    [5, DAY + 3661, '1<11117>01<16610>'],
    [5, 0, ''],
    [5, 300, '5<16609>'],
    [11, 305, '5<76100>5<16608>'],
    [8, 45, '00<11116>01<11115>'],
    [8, DAY + 7200, '01<10508>02<11116>'],
    [11, 3660, '1<16610>1<76100>'],
    [12, DAY + 3661, '1天01时01分01秒'],
    [12, 3600, '01时0分0秒'],
    [12, 5, '00分05秒'],
    [14, 30, '刚刚'],
  ];
  const UNITS = /16610|16609|16608|11117|11116|11115|10508|76100/g;
  for (const [style, seconds, text] of cases) {
    expect(dates.getFormatBySecond(seconds, style).replace(UNITS, '<$&>')).toBe(text);
  }
  expect(dates.getFormatBySecond(11 * DAY + 7384, 15)).toEqual({
    endDay: 11,
    endHour: '02',
    endMinute: '03',
    endSecond: '04',
  });
  expect(DateUtils.countTimeAc_2(DAY + 7384).sortTimeStr).toBe('26:03:04');
});

test('dates show the game’s zone, which is another one on the European channels', () => {
  const evening = at('2024-03-05T16:30:00');
  expect(dates.getFormatBySecond2(evening)).toBe('2024-3-6 00:30:00');
  expect(dates.getFormatBySecond9(evening * 1000)).toMatchObject({ month: '03', days: '06', day: '3' });
  expect(dates.getFormatBySecond7(at('2023-11-15T16:00:00') * 1000)).toBe('111113115' + '1050824:00');
  expect(dates.isSameDay(evening, evening - 1801)).toBe(false);
  identity.user.agent = 'zarazerAdadura';
  expect(dates.getFormatBySecond2(evening)).toBe('2024-3-5 18:30:00');
  expect(dates.isSameDay(evening, evening - 1801)).toBe(true);
});

test('schedules', () => {
  expect(dates.parseTimeStr('30 20 * 3 2024')).toEqual({ y: 2024, m: 2, d: 1, h: 20, minute: 30, s: 0 });
  expect(dates.parseTimeStr('* *', 2)).toMatchObject({ y: 2070, m: 0, d: 1, h: 8, minute: 0 });
});
