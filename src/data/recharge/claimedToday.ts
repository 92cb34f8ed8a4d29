// What can be had once a day is noted by the time of the last claim.
import { CGame } from '#core/hub/CGame';
import { DateUtils } from '#core/time/DateUtils';
import type { Time } from '#protocol/index';

export const claimedToday = (claim: Time): boolean =>
  claim > 0 && DateUtils.it().isSameDay(claim, CGame.time.serverTime);
