// Which stage of a contest runs, and until when: its table has a row for each day.
import { CGame } from '#core/hub/CGame';
import type { Row } from '#core/tables/Tables';
import type { Time } from '#protocol/index';
import { ZQWZData } from './ZQWZData';

const DAY = 86_400;

export interface StageNow {
  /** Of today, or of the last day once that is over. */
  readonly row: Row<'BestOwner'>;
  /** 0 once all are over. */
  readonly number: number;
  readonly ends: Time | null;
}

/** Null for contests without stages. */
export function stageNow(contest: number | string, opened: Time): StageNow | null {
  const store = ZQWZData.it();
  const begins = CGame.time.getZeroTime(opened);
  const day = Math.ceil((CGame.time.serverTime - begins) / DAY);
  const today = store.getZQWZBestOwnerDayCfg(contest, day);
  const row = today ?? store.getZQWZBestOwnerMaxDayCfg(contest);
  const runs = Object.values(store.getZQWZBestOwnerData(contest)).find(
    ({ StartDay, OverDay }) => StartDay <= day && day <= OverDay,
  );
  return row && { row, number: today ? today.Stage : 0, ends: runs ? begins + DAY * runs.OverDay : null };
}
