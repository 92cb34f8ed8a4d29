// What the server's calendar tells of a week, as lists show it.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import type { Row } from '#core/tables/Tables';
import { zoneDate } from '#core/time/serverZone';
import { TodayActData } from '#data/records/TodayActData';
import { type ActivityCalendar, ActivityCalendarType, type Time } from '#protocol/index';

const DAY = 86_400;
const WEEK = 7;

export type Found =
  | { key: string; activity: Row<'ActivitySwitch'>; event?: undefined }
  | { key: string; event: Row<'Calendar'>; activity?: undefined };

/** Null: it isn't to be listed. Entries with the same key are one. */
export function found({ Type, CId, OTime }: ActivityCalendar): Found | null {
  if (Type === ActivityCalendarType.Common) {
    const activity = csvMgr.getDataById('ActivitySwitch', CId);
    if (activity?.IsShow !== 1 || !activity) return null;
    return { key: `act_${activity.UIMaxType}_${activity.ActivityId}`, activity };
  }
  const event = csvMgr.getDataById('Calendar', Type);
  return event && { key: `nor_${Type}_${OTime}`, event };
}

const entryOf = (one: Found): Partial<CalendarEntry> => {
  const { ViewImage, ShowAward } = one.activity ?? one.event;
  const [name, desc] = one.activity
    ? [one.activity.UIMaxTitle, one.activity.Desc]
    : [one.event.Name, one.event.InfoDes];
  return {
    index: one.key,
    name: LMgr.TC(name),
    desc: LMgr.TC(desc),
    viewImage: ViewImage,
    awards: listCell<number>(ShowAward),
    tab: one.event?.TabType ?? Tab.Daily,
    place: one.activity?.SortType ?? 0,
  };
};

/** Tabs of the calendar's page, and `TabType` of table Calendar. */
export const enum Tab {
  Daily = 0,
  Large = 1,
}

export class CalendarEntry extends TodayActData {
  tab = Tab.Daily;
  /** Events stand before activities. */
  place = 0;
}

/** Parts of one activity run from the first beginning to the last end. */
export function entriesOf(calendar: readonly ActivityCalendar[]): CalendarEntry[] {
  const entries = new Map<string, CalendarEntry>();
  for (const part of calendar) {
    const one = found(part);
    if (!one) continue;
    const { OTime: startTime, ETime: endTime } = part;
    const known = entries.get(one.key);
    if (known) {
      known.startTime = Math.min(known.startTime, startTime);
      known.endTime = Math.max(known.endTime, endTime);
    } else entries.set(one.key, Object.assign(new CalendarEntry(), entryOf(one), { startTime, endTime }));
  }
  return [...entries.values()];
}

/** As the calendar's page lists them. */
export const timetableOf = (calendar: readonly ActivityCalendar[]): CalendarEntry[] =>
  entriesOf(calendar).sort((a, b) => a.place - b.place);

// ---- days --------------------------------------------------------------------------------------------------------------

/** 1 to 7: from Monday on; where texts run from the right, from Sunday. */
export function weekdayOf(time: Time): number {
  const day = zoneDate(time * 1000).getUTCDay();
  if (App.isRTFModel) return day + 1;
  return day === 0 ? WEEK : day;
}

/** Answers whether another day has begun since it was asked last. */
export function dayWatch(): () => boolean {
  const today = (): Time => CGame.time.getZeroTime(CGame.time.serverTime);
  let seen = today();
  return () => {
    const isNew = today() !== seen;
    seen = today();
    return isNew;
  };
}

/** A moment on each day of this week. */
export const thisWeek = (): Time[] => {
  const { serverTime } = CGame.time;
  const today = weekdayOf(serverTime);
  return Array.from({ length: WEEK }, (_, i) => serverTime - DAY * (today - (i + 1)));
};

/** The same for the server's first seven days. */
export const firstDays = (): Time[] =>
  Array.from({ length: WEEK }, (_, i) => CGame.time.serverOpenTime + DAY * i + 1);
