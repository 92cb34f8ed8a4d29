// A running activity: what the server says of it, and its row of table ActivitySwitch.
import type { Row } from '#core/tables/Tables';
import type { ActivityProgress, ActivitySwitchData } from '#protocol/index';
import type { RedPoint } from '../redPoint';

export interface Entry {
  readonly serverData: ActivitySwitchData;
  readonly cfg: Row<'ActivitySwitch'>;
}

/** One part of an activity's page, with the player's progress in it. */
export interface Leaf {
  readonly serverData: ActivityProgress[];
  readonly acData: Entry;
  readonly rpData: RedPoint;
}

export interface Part {
  readonly acData: Entry;
  /** By `UIThreeType`. */
  readonly listData: Readonly<Record<string, Leaf>>;
}

/** Parts of an activity by `UIMinType`. */
export type Parts = Readonly<Record<string, Part>>;
