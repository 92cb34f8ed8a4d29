// The week's calendar: which day is which, and which parts are one activity.
import { afterEach, expect, test } from 'vitest';
import '#data/index';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { forgetTables, useTables } from '#data/testing';
import { ActivityCalendarType as Kind } from '#protocol/index';
import { entriesOf, thisWeek, weekdayOf } from './calendar';

/**
 * Checks the calendar's helpers against a fixed server time and small tables made for the test.
 * The first test runs the same Wednesday through both ways of counting a week, the second feeds
 * raw calendar parts to entriesOf and looks at the spans that come out.
 */
const DAY = 86_400;
/** A Wednesday at noon. */
const WEDNESDAY = CGame.time.getZeroTime(1_700_000_000) + DAY / 2;

afterEach(() => {
  // The text direction and the tables are shared by all tests, so both are put back after each.
  App.isRTFModel = false;
  forgetTables();
});

test.each([
  ['from Monday', false, 3, -2 * DAY],
  ['from Sunday, where texts run from the right', true, 4, -3 * DAY],
])('weeks run %s', (_, isRTFModel, wednesday, first) => {
  App.isRTFModel = isRTFModel;
  CGame.time.syncServerTime(WEDNESDAY);
  // Three days before the Wednesday is a Sunday: the last day, 7, or the first, 1.
  expect([weekdayOf(WEDNESDAY), weekdayOf(WEDNESDAY - 3 * DAY)]).toEqual([wednesday, isRTFModel ? 1 : 7]);
  const week = thisWeek();
  expect([week.length, (week[0] ?? 0) - WEDNESDAY]).toEqual([7, first]);
});

test('parts of an activity are one entry; events stay apart, and what is not shown is left out', () => {
  // Rows 1 and 2 differ only in Id, while row 3 is another activity and not shown.
  const activity = { UIMaxType: 9, ActivityId: 5, IsShow: 1, UIMaxTitle: 'draws', ShowAward: [110_019] };
  useTables({
    ActivitySwitch: [
      { Id: 1, ...activity },
      { Id: 2, ...activity },
      { Id: 3, ...activity, ActivityId: 6, IsShow: 0 },
    ],
    Calendar: [{ Id: Kind.FamousCity, Name: 'cities', ShowAward: [] }],
  });
  const part = (Type: Kind, CId: number, OTime: number, ETime: number) => ({ Type, CId, OTime, ETime });
  const entries = entriesOf([
    part(Kind.Common, 1, 500, 600),
    part(Kind.FamousCity, 0, 100, 200),
    part(Kind.Common, 2, 400, 550),
    part(Kind.Common, 3, 1, 2),
    part(Kind.FamousCity, 0, 300, 400),
    part(Kind.RuinsProbe, 0, 1, 2),
  ]);
  // The spans 500 to 600 and 400 to 550 join into 400 to 600. The two city events stay separate,
  // and the part without a Calendar row gives nothing.
  expect(entries.map(({ startTime, endTime }) => [startTime, endTime])).toEqual([
    [400, 600],
    [100, 200],
    [300, 400],
  ]);
  expect(entries[0]?.awards).toEqual([110_019]);
});
