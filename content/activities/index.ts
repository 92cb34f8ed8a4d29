// The activities that begin anew each week: what the files of this folder tell, as a list and as tables.
import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { pathToFileURL } from 'node:url';
import { ItemId } from '../../src/protocol/samples/items';
import { type Activity, type Columns, GOALS, goalId, labelOf } from './form';

/**
 * Loads the modules of its folder, joins their activities into one list, and turns that into rows
 * by the name of their table. An activity gives one switch row and a row for each goal; the
 * modules' own tables follow. It all runs once, at import, and the top-level await makes importers
 * wait until it's done.
 */
interface Chapter {
  activities?: readonly Activity[];
  tables?: Readonly<Record<string, readonly Columns[]>>;
}

const FOLDER = import.meta.dirname;
/**
 * A second dot rules a name out, as in `form.test.ts`. This file must stay out too: waiting for
 * itself, it would never finish loading.
 */
const files = readdirSync(FOLDER).filter((file) => /^[^.]+\.ts$/.test(file) && file !== 'index.ts');
/**
 * Sorted, because the order of files decides `SortType` further down. `form.ts` is loaded as well
 * and exports neither field, so both are optional.
 */
const chapters: Chapter[] = await Promise.all(
  files.sort().map((file) => import(pathToFileURL(join(FOLDER, file)).href)),
);

export const activities = chapters.flatMap((chapter) => chapter.activities ?? []);

const ids = activities.map(({ id }) => id);
/**
 * `indexOf` finds the first place of an id, so an id met at a later place is a repeat. Its goals
 * would share ids too.
 */
const twice = ids.find((id, i) => ids.indexOf(id) !== i);
if (twice) throw new Error(`Two activities are numbered ${twice}.`);

const MOST_SHOWN = 4;
/** Where places are what counts. */
const PRIZES = [ItemId.Jade, ItemId.GildedChest, ItemId.GoldenSummons];

/** How the calendar shows it: its poster, and some of what its goals give. */
function calendarOf({ name, columns = {}, goals = [] }: Activity): Columns {
  const about = `${name}.today`;
  const poster = String(columns.AcTypeBg ?? 'today_wheel_png');
  const rewards = new Set(goals.toReversed().flatMap(({ reward }) => reward.map(([item]) => item)));
  return {
    IsShow: 1,
    Desc: about,
    InfoDes: about,
    ViewImage: poster.replace(/_png$/, ''),
    ShowAward: rewards.size > 0 ? [...rewards].slice(0, MOST_SHOWN) : PRIZES,
  };
}

/**
 * The activity's own columns come last, so they replace what the calendar worked out, such as
 * `ShowAward`.
 */
const switchOf = (activity: Activity, i: number): Columns => ({
  Id: activity.id,
  IsMain: activity.group ?? 0,
  UIMaxType: activity.page,
  UIMinType: activity.part ?? 0,
  UIThreeType: activity.third ?? 0,
  ActivityId: activity.tab ?? activity.id,
  ActivityType: activity.family,
  SortType: i + 1,
  UIMaxTitle: activity.name,
  ...calendarOf(activity),
  ...activity.columns,
});

const goalsOf = (activity: Activity): Columns[] =>
  (activity.goals ?? []).map((goal, i) => ({
    Id: goalId(activity, i),
    SwitchId: activity.id,
    Value: goal.count,
    Reward: goal.reward,
    Lab: labelOf(goal),
    [activity.goalsIn ? 'JumpData' : 'Jump']: goal.jump ?? 0,
    ...goal.columns,
  }));

const sets: Record<string, readonly Columns[]>[] = [
  { ActivitySwitch: activities.map(switchOf) },
  ...activities.map((activity) => ({ [activity.goalsIn ?? GOALS]: goalsOf(activity) })),
  ...chapters.map(({ tables = {} }) => tables),
];

/**
 * Many activities write to the same table, so rows are appended to those already there.
 */
export const weeklyTables: Record<string, Columns[]> = {};
for (const [name, rows] of sets.flatMap(Object.entries<readonly Columns[]>))
  weeklyTables[name] = [...(weeklyTables[name] ?? []), ...rows];
