// The week of activities: what runs at the moment, and how far each player is. What an activity is stands in
// `content/activities/`; a kind that keeps its progress in a way of its own says so with `defineKind`.
import { summed } from '#data/items/summed';
import type { ById, Time } from '#protocol/common';
import { ActivityCalendarType } from '#protocol/game/activity';
import type { ActivityProgress, ActivitySwitchData, ActivitySwitchType } from '#protocol/records/activity';
import { activities } from '../../../../content/activities';
import { type Activity, type Feat, WEEK } from '../../../../content/activities/form';
import type { Pairs } from '../../../../content/rules/award';
import type { Answers, Push, Send } from '../../answers';
import { dayOf, secondsToMidnight } from '../../day';
import { type Done, deedOf } from '../../deeds';
import { kept, now, type Player } from '../../players';
import { reward } from '../mail';

const DAY = 86_400;
/** The first Monday of all days that are counted. */
const MONDAY = 4;

// ---- the calendar ------------------------------------------------------------------------------------------------------

const memory = (player: Player) =>
  kept(player, 'calendar', () => ({
    /** Seconds that the player's calendar is ahead. */
    ahead: 0,
    /** He hasn't heard of it yet. */
    isMoved: false,
    /** By activity: the week of the progress, and the last one that was closed. */
    weeks: {} as Record<number, number>,
    closed: {} as Record<number, number>,
    /** Progress of weeks that ended while he was away. */
    missed: [] as ActivityProgress[],
    /** Progress that is over for good; older saves have none. */
    dropped: undefined as ActivityProgress[] | undefined,
  }));

/** The moment by the player's calendar. */
export const momentOf = (player: Player): Time => now() + memory(player).ahead;

export const weekOf = (player: Player): number => Math.floor((dayOf(momentOf(player)) - MONDAY) / 7);

export interface Round {
  opens: Time;
  closes: Time;
  ends: Time;
}

/** Tells weeks apart. Who lives by another calendar has weeks of his own. */
export const weekName = (player: Player, week = weekOf(player)): number =>
  week * 7 * DAY - memory(player).ahead;

/** When this week of the player's began. */
function mondayOf(player: Player): Time {
  const moment = momentOf(player);
  const weekday = dayOf(moment) - MONDAY - weekOf(player) * 7;
  return now() - (DAY - secondsToMidnight(moment)) - weekday * DAY;
}

/** This week's. */
export function roundOf(player: Player, { days = WEEK }: Pick<Activity, 'days'>): Round {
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
  const state = memory(player);
  state.ahead += Math.round(mondayOf(player) + day * DAY - now());
  state.isMoved = true;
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

export interface Ended {
  player: Player;
  activity: Activity;
  week: number;
}

export interface Kind {
  /** The progress that a round begins with, beside its `Id`. */
  start(activity: Activity, player: Player): Partial<ActivityProgress>;
  /** Something has happened while it runs. True if that changes the progress. */
  hear?(moment: Moment, event: Event): boolean;
  /** Somebody's round has ended. The first who comes afterwards settles for all what depends on others. */
  settle?(ended: Ended): void;
  /** The activity has closed, once a week: time for what nobody claims, such as rewards for ranks. */
  close?(moment: Moment): void;
  /** Its time is over for good: what he has earned and not taken, which comes by mail. Whatever can be claimed is in it. */
  takeRest?(activity: Activity, progress: ActivityProgress): Pairs;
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

/** This week's, or that of an earlier one while he hasn't come since. */
export const progressOf = (
  player: Player,
  activity: Activity,
  week = weekOf(player),
): ActivityProgress | undefined =>
  memory(player).weeks[activity.id] === week ? listOf(player, activity)[activity.id] : undefined;

/** Sends the progress in all activities of the same family, once the reply is out. */
export const tellProgress = (player: Player, activity: Activity, push: Push): void =>
  showProgress(player, activity, push.after);

/** The same at once, for windows that look at it when the reply comes. */
export const showProgress = (player: Player, { family }: Activity, send: Send): void =>
  send('S2C_SendActivityComm', {
    TypeStr: String(family),
    Node: player.user.ActivityCommMap[family] ?? {},
  });

/** Begins what has opened and forgets what is over; answers both. */
export function renew(player: Player): Activity[] {
  const state = memory(player);
  const { weeks, closed, missed } = state;
  state.dropped ??= [];
  const { dropped } = state;
  const week = weekOf(player);
  return activities.filter((activity) => {
    const current = isThere(player, activity) ? week : undefined;
    if (weeks[activity.id] === current) return false;
    const list = listOf(player, activity);
    const last = list[activity.id];
    const ended = weeks[activity.id];
    if (last && ended !== undefined && closed[activity.id] !== ended) {
      kindOf(activity).settle?.({ player, activity, week: ended });
      missed.push(last);
    }
    if (last && ended !== undefined) dropped.push(last);
    if (current === undefined) {
      delete weeks[activity.id];
      delete list[activity.id];
    } else {
      weeks[activity.id] = current;
      list[activity.id] = { Id: String(activity.id), ...kindOf(activity).start(activity, player) };
    }
    return true;
  });
}

/** Brings the player's record up to date before he gets it; answers what runs. */
export function enterWeek(player: Player): ById<ActivitySwitchData> {
  renew(player);
  memory(player).isMoved = false;
  return runningFor(player);
}

const activityOf = ({ Id }: ActivityProgress): Activity | undefined =>
  activities.find(({ id }) => String(id) === Id);

function closeOver(player: Player, push: Push): void {
  const { closed, missed, dropped } = memory(player);
  const week = weekOf(player);
  for (const activity of activities) {
    const progress = progressOf(player, activity);
    if (!progress || closed[activity.id] === week || phaseOf(player, activity) !== 'claiming') continue;
    closed[activity.id] = week;
    kindOf(activity).settle?.({ player, activity, week });
    missed.push(progress);
  }
  for (const progress of missed.splice(0)) {
    const activity = activityOf(progress);
    if (activity) kindOf(activity).close?.({ player, activity, progress, push });
  }
  const rest = (dropped?.splice(0) ?? []).flatMap((progress) => {
    const activity = activityOf(progress);
    return (activity && kindOf(activity).takeRest?.(activity, progress)) ?? [];
  });
  if (rest.length > 0) reward(player, 'activity.mail.rest', summed(rest), push);
}

/** Those whose progress changes with it. Rewards are counted to the end. */
function heardBy(player: Player, event: Event, push: Push): Activity[] {
  return activities.filter((activity) => {
    const progress = progressOf(player, activity);
    const isOpen = event.feat === 'claims' || phaseOf(player, activity) === 'running';
    return progress && isOpen && kindOf(activity).hear?.({ player, activity, progress, push }, event);
  });
}

function tellAll(player: Player, changed: readonly Activity[], push: Push): void {
  const families = new Map(changed.map((activity) => [activity.family, activity]));
  for (const activity of families.values()) tellProgress(player, activity, push);
}

/** Lets all that runs know; for what isn't seen in requests, such as payments. */
export const report = (player: Player, event: Event, push: Push): void =>
  tellAll(player, heardBy(player, event, push), push);

export function follow(player: Player, done: Done, push: Push): void {
  const state = memory(player);
  const renewed = state.isMoved ? [...activities] : [];
  renewed.push(...renew(player));
  state.isMoved = false;
  if (renewed.length > 0) push('S2C_ActivitySwitch', { RunMap: runningFor(player) });
  closeOver(player, push);
  const [feat, count] = deedOf(done) ?? [undefined, 0];
  tellAll(player, [...renewed, ...heardBy(player, { feat, count, done }, push)], push);
}

export function enrich(player: Player): void {
  renew(player);
  for (const activity of activities) {
    const progress = progressOf(player, activity);
    if (progress) kindOf(activity).enrich?.({ player, activity, progress });
  }
}

export const answers: Answers = {
  /** What goes on this week, as the day's events show it. */
  C2S_ActivityCalendar(player) {
    const first = new Map<number, Activity>();
    for (const activity of activities) {
      const tab = activity.tab ?? activity.id;
      if (!first.has(tab)) first.set(tab, activity);
    }
    const List = [...first.values()].map((activity) => {
      const { opens: OTime, closes: ETime } = roundOf(player, activity);
      return { Type: ActivityCalendarType.Common, CId: activity.id, OTime, ETime };
    });
    // Alliances fight for the famous cities all week, and stand a trial at the ruins each day.
    const OTime = mondayOf(player);
    const events = [ActivityCalendarType.FamousCity, ActivityCalendarType.RuinsProbe].map((Type) => ({
      Type,
      CId: 0,
      OTime,
      ETime: OTime + 7 * DAY - 1,
    }));
    return { Ret: 1, List: [...events, ...List] };
  },
};
