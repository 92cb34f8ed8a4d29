// The tabs of the activity hub: a fixed one for what is always there, and one for each activity that runs.
import { LMgr } from '#core/language/LMgr';
import type { Row } from '#core/tables/Tables';
import { ActivityData } from '#data/activities/ActivityData';
import { ActivityMgr } from '#data/activities/ActivityMgr';
import type { Entry } from '#data/activities/entries';
import { fixedNews } from '#data/activities/fixedNews';
import { countedIn } from '#data/activities/goals';
import { AwardStatu } from '#protocol/index';
import { ActivityGroup, ActivityPage, type ActivityTab } from '#types/activities';
import { activityPages, type FixedKind, fixedPages, type PageKind, type Subject } from './hubPages';

export interface HubTab {
  title: string;
  /** Of a fixed tab. */
  type: ActivityTab | null;
  /** Which of several events of a fixed tab's kind. */
  key: number;
  /** Of an activity that runs. */
  row: Row<'ActivitySwitch'> | null;
  /** How much waits, where it's counted. */
  news(): number | boolean;
  /** The player hasn't opened it yet. */
  isNew(): boolean;
  /** Tabs of one kind share the page. Null while nobody has written it. */
  kind: PageKind<Subject> | null;
  /** What its page shows now. */
  shown(): Subject;
}

// ---- fixed tabs --------------------------------------------------------------------------------------------------------

const ONE = [0];
const never = (): boolean => false;

function fixedTabs(): HubTab[] {
  return [...fixedNews].flatMap(([type, news]) => {
    const kind = fixedPages.get(type);
    if (!kind || kind.isOpen?.() === false) return [];
    return (kind.keys?.() ?? ONE).map((key) => fixedTab(type, kind, key, news));
  });
}

const fixedTab = (type: ActivityTab, kind: FixedKind, key: number, news: HubTab['news']): HubTab => ({
  type,
  key,
  row: null,
  isNew: never,
  title: LMgr.TN(kind.title),
  news: () => kind.hasNews?.(key) ?? news(),
  kind,
  shown: () => key,
});

// ---- activities --------------------------------------------------------------------------------------------------------

/** The goals of a growing city are worked off: nothing is left to claim or to do. */
function isWorkedOff(row: Row<'ActivitySwitch'>): boolean {
  const leaf = row.UIMaxType === ActivityPage.CityUpgrade ? ActivityData.it().leafOf(row) : undefined;
  return leaf !== undefined && countedIn(leaf).every(({ AwardStatu: state }) => state === AwardStatu.Claimed);
}

function activityTab(entry: Entry): HubTab {
  const { cfg } = entry;
  const data = ActivityData.it();
  const place = [cfg.IsMain, cfg.UIMaxType, cfg.ActivityId] as const;
  return {
    type: null,
    key: 0,
    row: cfg,
    title: LMgr.TC(cfg.UIMaxTitle),
    news: () => data.isHubTabRed(cfg),
    isNew: () => data.getCurNewActivityValue(...place) === 1,
    kind: activityPages.get(cfg.UIMaxType) ?? null,
    // The server may have told its times anew since the hub opened.
    shown: () => data.getCurTypeAcData(...place, cfg.UIMinType) ?? entry,
  };
}

function activityTabs(): HubTab[] {
  const shown = new Set<string>();
  const entries = ActivityData.it().getMainBtnTypeAcData(ActivityGroup.Hub) ?? [];
  return entries
    .filter(({ cfg }) => {
      const tab = `${cfg.UIMaxType}/${cfg.ActivityId}`;
      if (shown.has(tab) || isWorkedOff(cfg) || ActivityMgr.it().hidePayActivity(cfg.UIMaxType)) return false;
      shown.add(tab);
      return true;
    })
    .sort((a, b) => a.cfg.SortType - b.cfg.SortType)
    .map(activityTab);
}

/** Those with news first, activities before the fixed ones. */
export function hubTabs(): HubTab[] {
  const all = [...activityTabs(), ...fixedTabs()];
  const isFirst = new Set(all.filter((tab) => tab.news() || tab.isNew()));
  return [...isFirst, ...all.filter((tab) => !isFirst.has(tab))];
}

interface Wanted {
  type: ActivityTab | null;
  row: Row<'ActivitySwitch'> | null;
  /** The first with news, whatever else is wanted. */
  newsFirst: boolean;
  key: number;
}

/** The place of the tab that somebody opens the hub for; otherwise the first one. */
export function wantedTab(tabs: readonly HubTab[], { type, row, newsFirst, key }: Wanted): number {
  const isOfKind = (tab: HubTab): boolean => row !== null && tab.row?.UIMaxType === row.UIMaxType;
  const rules: ((tab: HubTab) => boolean)[] = [
    (tab) => newsFirst && Boolean(tab.news()),
    (tab) => type !== null && tab.type === type && (key === 0 || tab.key === key),
    (tab) => isOfKind(tab) && tab.row?.ActivityId === row?.ActivityId,
    isOfKind,
  ];
  for (const rule of rules) {
    const place = tabs.findIndex(rule);
    if (place >= 0) return place;
  }
  return 0;
}
