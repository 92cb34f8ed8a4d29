// The week of activities: what runs at the moment, and how far each player is. What an activity is stands in
// `content/activities/`; a kind that keeps its progress in a way of its own says so with `defineKind`.
import type { ById, Time } from '#protocol/common';
import type { ActivityProgress, ActivitySwitchData, ActivitySwitchType } from '#protocol/records/activity';
import { activities } from '../../../../content/activities';
import { type Activity, type Feat, WEEK } from '../../../../content/activities/form';
import type { Push } from '../../answers';
import { dayOf, secondsToMidnight } from '../../day';
import { type Done, deedOf } from '../../deeds';
import { kept, now, type Player } from '../../players';

const DAY = 86_400;
/** The first Monday of all days that are counted. */
const MONDAY = 4;

// ---- the calendar ------------------------------------------------------------------------------------------------------

/** Of a player: how many seconds his calendar is ahead, and the week of each activity's progress. */
const memory = (player: Player) =>
  kept(player, 'calendar', () => ({ ahead: 0, weeks: {} as Record<number, number> }));

/** The moment by the player's calendar. */
export const momentOf = (player: Player): Time => now() + memory(player).ahead;

const weekOf = (player: Player): number => Math.floor((dayOf(momentOf(player)) - MONDAY) / 7);

export interface Round {
  opens: Time;
  closes: Time;
  ends: Time;
}

/** When this week of the player's began. */
function mondayOf(player: Player): Time {
  const moment = momentOf(player);
  const weekday = dayOf(moment) - MONDAY - weekOf(player) * 7;
  return now() - (DAY - secondsToMidnight(moment)) - weekday * DAY;
}

/** This week's. */
export function roundOf(player: Player, { days = WEEK }: Activity): Round {
  const monday = mondayOf(player);
  const [opens, closes, ends] = days;
  return { opens: monday + opens * DAY, closes: monday + closes * DAY, ends: monday + ends * DAY };
}

export type Phase = 'before' | 'running' | 'claiming' | 'over';

export function phaseOf(player: Player, activity: Activity): Phase {
  const { opens, closes, ends } = roundOf(player, activity);
  const time = now();
  if (time < opens) return 'before';
  if (time < closes) return 'running';
  return time < ends ? 'claiming' : 'over';
}

/**
 * For tests and developers: it's this moment of this week for the player, in days from Monday's first hour. Set before he
 * enters, or followed by any request of his.
 */
export function setCalendar(player: Player, day: number): void {
  memory(player).ahead += Math.round(mondayOf(player) + day * DAY - now());
}

const isThere = (player: Player, activity: Activity): boolean =>
  ['running', 'claiming'].includes(phaseOf(player, activity));

// ---- what runs ---------------------------------------------------------------------------------------------------------

const others: (() => readonly ActivitySwitchData[])[] = [];
/** Activities with a calendar of their own. */
export const alsoRuns = (list: () => readonly ActivitySwitchData[]): void => void others.push(list);

export function runningFor(player: Player): ById<ActivitySwitchData> {
  const weekly = activities
    .filter((activity) => isThere(player, activity))
    .map((activity): ActivitySwitchData => {
      const { opens, closes, ends } = roundOf(player, activity);
      const times = { OpenTime: opens, CloseTime: closes, RewardTime: ends };
      return { Id: String(activity.id), ActivityType: activity.family, ...times };
    });
  return Object.fromEntries([...others.flatMap((list) => list()), ...weekly].map((one) => [one.Id, one]));
}

/** One that runs or takes claims; with `isOpen` it must still run. */
export function findActivity(player: Player, id: string | number, isOpen = false): Activity | undefined {
  const activity = activities.find((one) => one.id === Number(id));
  if (!activity) return undefined;
  const phase = phaseOf(player, activity);
  return phase === 'running' || (phase === 'claiming' && !isOpen) ? activity : undefined;
}

// ---- kinds -------------------------------------------------------------------------------------------------------------

export interface Moment {
  player: Player;
  activity: Activity;
  progress: ActivityProgress;
  push: Push;
}

export interface Event {
  /** What the player has done, as goals count it; nothing for what only may have changed his city. */
  feat?: Feat;
  count: number;
  done?: Done;
}

export interface Kind {
  /** The progress that a round begins with, beside its `Id`. */
  start(activity: Activity, player: Player): Partial<ActivityProgress>;
  /** Something has happened while it runs. True if that changes the progress. */
  hear?(moment: Moment, event: Event): boolean;
  /** For pictures: the progress of somebody in the middle of it. */
  enrich?(moment: Omit<Moment, 'push'>): void;
}

const kinds = new Map<number, Kind>();
let common: Kind = { start: () => ({}) };

/** `ActivityType` of an activity leads to its kind. */
export const defineKind = (family: ActivitySwitchType, kind: Kind): void => void kinds.set(family, kind);
/** For all that have none of their own. */
export const defineCommonKind = (kind: Kind): void => {
  common = kind;
};
const kindOf = ({ family }: Activity): Kind => kinds.get(family) ?? common;

// ---- progress ----------------------------------------------------------------------------------------------------------

function listOf({ user }: Player, { family }: Activity): ById<ActivityProgress> {
  const node = user.ActivityCommMap[family] ?? {};
  node.List ??= {};
  user.ActivityCommMap[family] = node;
  return node.List;
}

export const progressOf = (player: Player, activity: Activity): ActivityProgress | undefined =>
  listOf(player, activity)[activity.id];

/** Sends the progress in all activities of the same family, once the reply is out. */
export function tellProgress(player: Player, { family }: Activity, push: Push): void {
  push.after('S2C_SendActivityComm', {
    TypeStr: String(family),
    Node: player.user.ActivityCommMap[family] ?? {},
  });
}

/** Begins what has opened and forgets what is over. True if anything has. */
export function renew(player: Player): boolean {
  const { weeks } = memory(player);
  const week = weekOf(player);
  let isChanged = false;
  for (const activity of activities) {
    const known = weeks[activity.id];
    const current = isThere(player, activity) ? week : undefined;
    if (known === current) continue;
    isChanged = true;
    const list = listOf(player, activity);
    if (current === undefined) {
      delete weeks[activity.id];
      delete list[activity.id];
    } else {
      weeks[activity.id] = current;
      list[activity.id] = { Id: String(activity.id), ...kindOf(activity).start(activity, player) };
    }
  }
  return isChanged;
}

/** Lets all that runs know; for what isn't seen in requests, such as payments. */
export function report(player: Player, event: Event, push: Push): void {
  const families = new Map<number, Activity>();
  for (const activity of activities) {
    const progress = progressOf(player, activity);
    if (!progress || phaseOf(player, activity) !== 'running') continue;
    if (kindOf(activity).hear?.({ player, activity, progress, push }, event))
      families.set(activity.family, activity);
  }
  for (const activity of families.values()) tellProgress(player, activity, push);
}

export function follow(player: Player, done: Done, push: Push): void {
  if (renew(player)) {
    push('S2C_ActivitySwitch', { RunMap: runningFor(player) });
    const first = new Map(activities.map((activity) => [activity.family, activity]));
    for (const activity of first.values()) tellProgress(player, activity, push);
  }
  const [feat, count] = deedOf(done) ?? [undefined, 0];
  report(player, { feat, count, done }, push);
}

export function enrich(player: Player): void {
  renew(player);
  for (const activity of activities) {
    const progress = progressOf(player, activity);
    if (progress) kindOf(activity).enrich?.({ player, activity, progress });
  }
}
