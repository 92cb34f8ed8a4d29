// Stages of a contest: which one runs, until when, and what stays when all are over.
import { beforeEach, expect, test, vi } from 'vitest';
import { CGame } from '#core/hub/CGame';
import { resetStores } from '../stores';
import { forgetTables, useTables } from '../testing';
import { stageNow } from './stages';

const DAY = 86_400;
const OPENED = 1_700_000_000;

beforeEach(() => {
  forgetTables();
  resetStores();
  // Removes the mocked server time of the case before.
  vi.restoreAllMocks();
  const row = (Day: number, Stage: number) => ({
    Id: Day,
    SwitchId: 5,
    Stage,
    Day,
    EndDay: Day,
    Lab: `stage ${Stage}`,
  });
  useTables({ BestOwner: [row(1, 1), row(2, 1), row(3, 2)] });
});

// Seconds since the opening day's midnight, the stage, and its last day. One second past two days
// rounds up to day 3, which is stage 2.
test.each([
  ['the first hour', 3600, 1, 2],
  ['the last second of a stage', 2 * DAY - 1, 1, 2],
  ['the next stage', 2 * DAY + 1, 2, 3],
  ['afterwards', 3 * DAY + 1, 0, null],
])('%s', (_, passed, number, lastDay) => {
  // Days count from midnight, not from the hour of opening.
  const begins = CGame.time.getZeroTime(OPENED);
  vi.spyOn(CGame.time, 'serverTime', 'get').mockReturnValue(begins + passed);
  const now = stageNow(5, OPENED);
  expect([now?.number, now?.ends]).toEqual([number, lastDay && begins + lastDay * DAY]);
  // After the end the number is 0, yet the row is still that of day 3, in stage 2.
  expect(now?.row.Stage, 'the last one stays').toBe(number || 2);
  expect(stageNow(6, OPENED)).toBeNull();
});
