// Gifts at hours of the day: which is open, which was missed, and when the next one begins.
import { beforeEach, expect, test } from 'vitest';
import { Global } from '#core/config/Global';
import { CGame } from '#core/hub/CGame';
import { takeLogin } from '#data/player/newRecord';
import { resetStores } from '#data/stores';
import { sampleUser } from '#protocol/samples/user';
import { giftHours, nextHour, Phase, phaseOf } from './hours';

/**
 * Checks the phases of three gift hours, and the start of the next one, at five times of the day.
 * Before each case the stores are reset and a login is taken in which only the first gift was
 * claimed.
 */
const HOUR = 3600;
/** Midnight by the game's clock. */
const MIDNIGHT = 1_699_977_600;

beforeEach(() => {
  resetStores();
  takeLogin(sampleUser({ ArmValGet: [1, 0, 0] }));
  const hours = [9, 12, 20].map((from) => [from * HOUR, (from + 1) * HOUR]);
  Global.it().setData({
    SubscribeLimid: { ArmTimeGet: hours, ArmTimeGetItems: [[[1, 5]], [[2, 5]], [[3, 5]]] },
  });
});

// The last column counts hours from midnight, so 33 is 9 o'clock tomorrow. At 8 the first gift is
// Ahead although its flag is set, and at 13 the second is still Open because the end belongs to
// the hour.
test.each([
  [8, [Phase.Ahead, Phase.Ahead, Phase.Ahead], 9],
  [9.5, [Phase.Taken, Phase.Ahead, Phase.Ahead], 12],
  [13, [Phase.Taken, Phase.Open, Phase.Ahead], 20],
  [13.5, [Phase.Taken, Phase.Missed, Phase.Ahead], 20],
  [21.5, [Phase.Taken, Phase.Missed, Phase.Missed], 33],
])('at %f', (hour, phases, next) => {
  CGame.time.syncServerTime(MIDNIGHT + hour * HOUR);
  const hours = giftHours();
  expect(hours.map(phaseOf)).toEqual(phases);
  expect(nextHour(hours)).toBe(MIDNIGHT + next * HOUR);
});
