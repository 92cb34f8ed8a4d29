// How a file of this folder tells of activities. It exports them as `activities`, and tables of its own as `tables`.
import type { ActivitySwitchType } from '../../src/protocol/records/activity';
import type { ActivityGroup, ActivityPage } from '../../src/types/activities';
import type { Pairs } from '../rules/award';
import type { Deed } from '../rules/tasks';
import type { Way } from '../rules/ways';

/** `ActivityType` of the contest for the mightiest ruler. */
export const TOP_KING = 51;
/** The same of the oracle. */
export const ORACLE = 47;

export type Columns = Readonly<Record<string, string | number | readonly unknown[]>>;

/** What the player has done since the activity began, and what he has at the moment. */
export type Feat =
  | Deed
  /** Days on which he plays. */
  | 'days'
  /** His level, and his power. */
  | 'rule'
  | 'power'
  /** Jade that he pays for. */
  | 'pay'
  /** Fortresses that he takes, and minutes that he holds them. */
  | 'seize'
  | 'hold'
  /** Rewards of goals that he has taken: of the goals at the places `of`, or of all on the page. */
  | 'claims';

export interface Goal {
  feat: Feat;
  count: number;
  /** A building, or the level of a house. */
  target?: number;
  of?: readonly number[];
  reward: Pairs;
  /** Text that says what to do; without it, that of the feat. */
  label?: string;
  /** Where it can be done. */
  jump?: Way;
  columns?: Columns;
}

export interface Activity {
  /** Its row of table ActivitySwitch. Goals are numbered from a hundred times as much. */
  id: number;
  page: ActivityPage;
  /** How its progress is kept; what has no kind of its own has goals. */
  family: ActivitySwitchType | number;
  /** The hub, if nothing is said. */
  group?: ActivityGroup;
  /** Text with the name of its tab. */
  name: string;
  /** The same one puts several on one page; alone it's the activity's own id. */
  tab?: number;
  part?: number;
  third?: number;
  /** Days of the week, from Monday's first hour, at which it opens, closes, and takes its rewards away. */
  days?: readonly [opens: number, closes: number, ends: number];
  goals?: readonly Goal[];
  /** What a feat is worth where points are counted. */
  points?: { readonly [Name in Feat]?: number };
  /** The same where several scores are counted: by kind, or by day. */
  scores?: readonly { readonly [Name in Feat]?: number }[];
  /** Which of its scores are ranked, by their places in `InV`. The first, if nothing is said. */
  ranked?: readonly number[];
  /** Table of the goals. */
  goalsIn?: string;
  /** Further columns of its row. */
  columns?: Columns;
}

/** All week; the last evening is for rewards that have been forgotten. */
export const WEEK = [0, 6.75, 7] as const;
export const GOALS = 'ActivityComm';

export const goalId = ({ id }: Activity, place: number): number => id * 100 + place + 1;

/** Texts are those of the tasks, where a task asks for the same. */
export function labelOf({ label, feat, target = 0 }: Goal): string {
  if (label) return label;
  return feat === 'raise' || feat === 'own' ? `task.${feat}.${target}` : `task.${feat}`;
}
