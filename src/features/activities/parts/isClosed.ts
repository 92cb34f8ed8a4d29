// Between its close and its end an activity only rewards. Who would still play is told so.
import { CGame } from '#core/hub/CGame';
import { ActivityData } from '#data/activities/ActivityData';
import type { Entry } from '#data/activities/entries';
import { tell } from '#data/tell';
import type { Time } from '#protocol/index';

const OVER = 53544;
/** Stands on buttons that can't do anything any more. */
export const IS_OVER = 'activity.over';

export const isPast = (closes: Time | undefined): boolean =>
  Number(closes) > 0 && Number(closes) <= CGame.time.serverTime;

/** Nothing counts for its goals any more. */
export const hasClosed = (switchId: string): boolean =>
  isPast(ActivityData.it().getActivityIdData(switchId)?.CloseTime);

export function isClosed({ serverData }: Pick<Entry, 'serverData'>): boolean {
  const isOver = isPast(serverData.CloseTime);
  if (isOver) tell(OVER);
  return isOver;
}
