import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { TimerMgr } from './TimerMgr';

const clock = TimerMgr.it();
/** 2023-11-15 06:13:20, a Wednesday, in the game's zone. */
const NOW = 1_700_000_000;
const DAY = 86_400;

beforeEach(() => {
  vi.useFakeTimers();
  clock.syncServerTime(NOW, NOW - DAY);
});
afterEach(() => vi.useRealTimers());

test('the clock goes on from the last word of the server, in whole seconds', () => {
  vi.advanceTimersByTime(1400);
  expect([clock.serverTime, clock.serverUTime]).toEqual([NOW + 1, NOW * 1000 + 1400]);
  vi.advanceTimersByTime(100);
  expect([clock.serverTime, clock.openDay]).toEqual([NOW + 2, 2]);
  expect([clock.getLastSec(NOW), clock.getLastSec(NOW, false)]).toEqual([0, -2]);
});

test('days begin at the midnight of the game’s zone', () => {
  expect(clock.zeroServerTime).toBe(1_699_977_600);
  expect(clock.getDayHour(NOW)).toBe(6);
  expect(clock.getCurDayResiduaTime()).toEqual({ hours: '17', minute: '46', second: '39' });
  const midnight = clock.zeroServerTime;
  expect([3, 4, 1].map((weekday) => (clock.getNextWeekDayTime(weekday) - midnight) / DAY)).toEqual([7, 1, 5]);
});

test('times and durations as texts', () => {
  expect(clock.formatDataString(NOW, 'yyyy.mm.dd HH:MM')).toBe('2023.11.15 06:13');
  const cases: [seconds: number, long: string, short: string][] = [
    [3723, '01:02:03', '1:02:03'],
    [123, '00:02:03', '02:03'],
    [36_000, '10:00:00', '10:00:00'],
    [3388.57, '00:56:28', '56:28'],
  ];
  for (const [seconds, long, short] of cases)
    expect([clock.formatSec(seconds), clock.formatSec(seconds, true)]).toEqual([long, short]);
});
