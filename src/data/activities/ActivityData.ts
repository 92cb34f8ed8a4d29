// The activities that run now, by the windows that show them, with the player's progress in each.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { register } from '#core/registry';
import { csvMgr } from '#core/tables/csvMgr';
import type { Row } from '#core/tables/Tables';
import type { ActivityProgress, ActivitySwitchData, ById, Time } from '#protocol/index';
import { ActivityPage } from '#types/activities';
import { changed } from '../counted';
import { type RedPoint, redPoint } from '../redPoint';
import { storeOf } from '../stores';
import type { Entry, Leaf, Part, Parts } from './entries';
import { GroupReds } from './GroupReds';
import { waitingIn } from './leafReds';
import { type NewFlags, NewTabs } from './newTabs';
import { TroopGift } from './TroopGift';

/**
 * A key may come as 3 or as '3': both give the same text in `tabOf`, but strict comparisons with
 * table fields need `Number`.
 */
type Key = number | string;
type Running = ById<ActivitySwitchData>;

const DAY = 86_400;

/** Their progress stands in the player's daily recharges. */
const RECHARGE_PAGES: readonly number[] = [
  ActivityPage.Offer1,
  ActivityPage.Offer2,
  ActivityPage.Offer3,
  ActivityPage.Offer4,
  ActivityPage.DailyRecharge,
  ActivityPage.TreasureBowl,
  ActivityPage.LeapGift,
];

/**
 * Several activities can share one place. `acData` is the entry that came first, while
 * `serverData` gathers the progress of those that have some.
 */
class GrowingLeaf implements Leaf {
  readonly serverData: ActivityProgress[] = [];
  private readonly counts: (() => number)[] = [];

  constructor(readonly acData: Entry) {}

  add(entry: Entry, progress: ActivityProgress): void {
    this.serverData.push(progress);
    // `waitingIn` returns a function, which is called at each reading of `waiting` instead of
    // keeping a sum.
    this.counts.push(waitingIn(entry, progress));
  }

  get waiting(): number {
    let sum = 0;
    for (const count of this.counts) sum += count();
    return sum;
  }

  get rpData(): RedPoint {
    return redPoint(this.waiting);
  }
}

type GrowingPart = Part & { listData: Record<string, GrowingLeaf> };

function waitingInPart(part: GrowingPart | undefined): number {
  let sum = 0;
  // For an undefined part the loop has no rounds, so the result is 0.
  for (const third in part?.listData) sum += part.listData[third]?.waiting ?? 0;
  return sum;
}

const tabOf = (group: Key, page: Key, activity: Key): string => `${group}/${page}/${activity}`;
const placeOf = ({ IsMain, UIMaxType, ActivityId }: Row<'ActivitySwitch'>): string =>
  tabOf(IsMain, UIMaxType, ActivityId);

/**
 * Works in two steps. `setAllActivityData` sorts the running activities into groups and tabs;
 * `countActivityCommMap` then builds the tree of tab, part and leaf from them, with the player's
 * progress. The first step leaves the old tree standing, so the second has to follow before
 * progress and red points match the new list.
 */
export class ActivityData {
  static {
    register('ActivityData', this);
  }

  readonly troopGift = new TroopGift();
  private readonly reds = new GroupReds(this);
  private readonly newTabs = new NewTabs();
  /** By `ActivityId`: not opened since it first ran. It's forgotten with the page. */
  readonly firstSights: Record<string, boolean> = {};

  /** The first row of each tab. */
  tabRows: readonly Row<'ActivitySwitch'>[] = [];

  /**
   * By activity id, including those that have no row in the table.
   */
  private running: Running = {};
  /**
   * By `IsMain`; the entries keep the order of their ids.
   */
  private groups: Record<string, Entry[]> = {};
  /** Entries and parts by tab. */
  private entries: Record<string, Entry[]> = {};
  /**
   * By the text of `tabOf`, then by `UIMinType`; the leaves below go by `UIThreeType`.
   */
  private tabs: Record<string, Record<string, GrowingPart>> = {};
  /** The parts are counted anew after that. */
  private goodUntil: Time = Number.POSITIVE_INFINITY;

  static it(): ActivityData {
    return storeOf(ActivityData);
  }

  // ---- what runs -----------------------------------------------------------------------------------------------------

  setAllActivityData(running: Running | readonly ActivitySwitchData[] = {}): void {
    // Sorted by number, so the entry with the lowest id is the first of its tab and supplies the
    // row in `tabRows`.
    const records = Object.values(running).toSorted((a, b) => Number(a.Id) - Number(b.Id));
    this.running = Object.fromEntries(records.map((record) => [record.Id, record]));
    this.groups = {};
    this.entries = {};
    const rows = csvMgr.getCsvData('ActivitySwitch') ?? {};
    for (const serverData of records) {
      const cfg = rows[serverData.Id];
      // An activity without a row can't be placed in a window, but `getActivityIdData` still finds
      // it.
      if (!cfg) {
        console.warn('没有活动id:', serverData.Id);
        continue;
      }
      const entry = { serverData, cfg };
      const tab = placeOf(cfg);
      this.groups[cfg.IsMain] = [...(this.groups[cfg.IsMain] ?? []), entry];
      this.entries[tab] = [...(this.entries[tab] ?? []), entry];
    }
    const known = Object.values(this.groups).flat();
    this.tabRows = Object.values(this.entries).flatMap(([first]) => first?.cfg ?? []);
    for (const { ActivityId } of this.newTabs.meet(known.map(({ cfg }) => cfg)))
      this.firstSights[ActivityId] = true;
    changed('activities');
  }

  getAllActivityData(): Running {
    return this.running;
  }

  getActivityIdData(switchId: Key): ActivitySwitchData | undefined {
    return this.running[switchId];
  }

  getAllMainBtnTypeAcData(): Readonly<Record<string, readonly Entry[]>> {
    return this.groups;
  }

  getMainBtnTypeAcData(group: Key): readonly Entry[] | null {
    return this.groups[group] ?? null;
  }

  getUITypeAllAcData(group: Key, page: Key): Entry[] {
    return (this.groups[group] ?? []).filter(({ cfg }) => cfg.UIMaxType === Number(page));
  }

  getCurTypeAcData(group: Key, page: Key, activity: Key, part: Key): Entry | null {
    const ofTab = this.entries[tabOf(group, page, activity)] ?? [];
    // If several entries share the part, the one with the lowest id is returned; `UIThreeType`
    // plays no role.
    return ofTab.find(({ cfg }) => cfg.UIMinType === Number(part)) ?? null;
  }

  // ---- the player's progress -----------------------------------------------------------------------------------------

  countActivityCommMap(): void {
    this.tabs = {};
    for (const ofTab of Object.values(this.entries)) for (const entry of ofTab) this.addEntry(entry);
    // Set with each full count. Before the first one it is infinite, so `keepUpWithTime` doesn't
    // count before there was a count at all.
    this.goodUntil = this.nextTurn();
    changed('activities');
  }

  private keepUpWithTime(): void {
    // The comparison is strict, to match `nextTurn`: for an end at 1000 nothing happens at 1000
    // itself, and at 1001 the count is made and that end is filtered out. So the same end doesn't
    // cause a count twice.
    if (CGame.time.serverTime > this.goodUntil) this.countActivityCommMap();
  }

  /** What waits changes with the day, and when an activity closes or ends. */
  private nextTurn(): Time {
    const now = CGame.time.serverTime;
    const ends = Object.values(this.running).flatMap(({ CloseTime, RewardTime }) => [CloseTime, RewardTime]);
    // Ends that have passed, and a time of 0, drop out. If the day began at 86400 and it is now
    // 100000, the day's end is 172800; an activity that closes at 120000 brings the next count
    // forward to 120000.
    return Math.min(CGame.time.getZeroTime(now) + DAY, ...ends.filter((time) => time >= now));
  }

  countActivityTypeCommMap(group: Key, page: Key, activity: Key): void {
    const tab = tabOf(group, page, activity);
    // The old leaves have to go first, or the same progress would be added to them again.
    // `goodUntil` stays as it is, so the next full count still comes in time.
    delete this.tabs[tab];
    for (const entry of this.entries[tab] ?? []) this.addEntry(entry);
    changed('activities');
  }

  initRPData(): void {
    // The entries stay, so a later count can build the tree again; until then the readers find no
    // leaves.
    this.tabs = {};
    changed('activities');
  }

  private addEntry(entry: Entry): void {
    const { cfg } = entry;
    // These pages get no place in the tree, so `leafOf` returns undefined for their rows.
    if (RECHARGE_PAGES.includes(cfg.UIMaxType)) return;
    const place = placeOf(cfg);
    this.tabs[place] ??= {};
    const parts = this.tabs[place];
    parts[cfg.UIMinType] ??= { acData: entry, listData: {} };
    const leaves = parts[cfg.UIMinType]?.listData ?? {};
    leaves[cfg.UIThreeType] ??= new GrowingLeaf(entry);
    // An entry without progress still has its leaf, with nothing waiting, so a window can show it.
    const progress = App.P.getActivityCommMap()?.[cfg.ActivityType]?.List?.[cfg.Id];
    if (progress) leaves[cfg.UIThreeType]?.add(entry, progress);
  }

  getUITypeDatas(group: Key, page: Key): Readonly<Record<string, Parts>> {
    // The empty activity leaves a slash at the end: "1/2/" matches "1/2/5" but not "1/20/5". The
    // same length is then cut off, which leaves "5" as the key.
    const start = tabOf(group, page, '');
    const ofPage = Object.entries(this.tabs).filter(([tab]) => tab.startsWith(start));
    return Object.fromEntries(ofPage.map(([tab, parts]) => [tab.slice(start.length), parts]));
  }

  getUITypeData(group: Key, page: Key, activity: Key): Parts | undefined {
    return this.tabs[tabOf(group, page, activity)];
  }

  getUITypeTwoData(group: Key, page: Key, activity: Key, part: Key): Part['listData'] | undefined {
    return this.getUITypeData(group, page, activity)?.[part]?.listData;
  }

  getUITypeThreeData(group: Key, page: Key, activity: Key, part: Key, third: Key = 0): Leaf | undefined {
    return this.getUITypeTwoData(group, page, activity, part)?.[third];
  }

  /** Where an activity stands; others may stand there, too. */
  leafOf({ IsMain, UIMaxType, ActivityId, UIMinType, UIThreeType }: Row<'ActivitySwitch'>): Leaf | undefined {
    return this.getUITypeThreeData(IsMain, UIMaxType, ActivityId, UIMinType, UIThreeType);
  }

  setTamTaskActivityAc(group: Key, page: Key, activity: Key, part: Key, third: Key = 0, teamId = ''): void {
    // Changes the first progress record of the leaf in place and tells no one through `changed`;
    // without progress nothing happens.
    const progress = this.getUITypeThreeData(group, page, activity, part, third)?.serverData[0];
    if (progress) progress.Str = teamId;
  }

  // ---- red points ----------------------------------------------------------------------------------------------------

  getMainNewAcRP(group: Key, page: Key, activity: Key): boolean {
    const parts = this.tabs[tabOf(group, page, activity)];
    // Stops at the first part in which something waits, as the number isn't needed.
    for (const part in parts) if (waitingInPart(parts[part]) > 0) return true;
    return false;
  }

  getUITypeAcTwoRP(group: Key, page: Key, activity: Key, part: Key = 0): RedPoint {
    return redPoint(waitingInPart(this.tabs[tabOf(group, page, activity)]?.[part]));
  }

  getUITypeAcThreeRP(group: Key, page: Key, activity: Key, part: Key = 0, third: Key = 0): RedPoint {
    // A place without a leaf gives a red point of 0 instead of undefined.
    return this.getUITypeThreeData(group, page, activity, part, third)?.rpData ?? redPoint(0);
  }

  getSuperManRP({ IsMain, UIMaxType, ActivityId, UIMinType }: Row<'ActivitySwitch'>): boolean {
    return this.getUITypeAcTwoRP(IsMain, UIMaxType, ActivityId, UIMinType).redState;
  }

  getTopKingRP(row: Row<'ActivitySwitch'>): boolean {
    return this.reds.isTopKingRed(row);
  }

  getAcTypeRPData(row: Row<'ActivitySwitch'>): RedPoint {
    // The tab is either red or not, so 1 isn't a count here; `getMainBtnTypeRPData` passes on a
    // real one.
    return redPoint(this.reds.isTabRed(row) ? 1 : 0);
  }

  isHubTabRed(row: Row<'ActivitySwitch'>): boolean {
    // Brings the tree up to date first if a day or an activity has ended, so a mere question can
    // lead to a full count and to `changed`.
    this.keepUpWithTime();
    return this.reds.isHubTabRed(row);
  }

  getMainBtnTypeRPData(group: number): RedPoint {
    this.keepUpWithTime();
    return redPoint(this.reds.count(group));
  }

  // ---- tabs that the player hasn't opened ----------------------------------------------------------------------------

  getAllActivityIsNewData(): NewFlags {
    return this.newTabs.flags;
  }

  getCurNewActivityValue(group: Key, page: Key, activity: Key): 0 | 1 {
    return this.newTabs.isNew(group, page, activity);
  }

  setCurNewActivityValue(group: Key, page: Key, activity: Key): void {
    // `firstSights` isn't touched by this: the two marks are kept apart.
    this.newTabs.see(group, page, activity);
  }

  getMainActivityTypeNewValue(group: Key): 0 | 1 {
    return this.newTabs.hasNew(group) ? 1 : 0;
  }
}

/** Order of the tabs in a window. */
export const sortAcData = (a: { acData: Entry }, b: { acData: Entry }): number =>
  a.acData.cfg.SortType - b.acData.cfg.SortType;
