// Between its close and its end an activity only rewards. Who would still play is told so.
import { CGame } from '#core/hub/CGame';
import type { Entry } from '#data/activities/entries';
import { tell } from '#data/tell';

const OVER = 53544;

export function isClosed({ serverData }: Pick<Entry, 'serverData'>): boolean {
  const isOver = Number(serverData.CloseTime) <= CGame.time.serverTime;
  if (isOver) tell(OVER);
  return isOver;
}
