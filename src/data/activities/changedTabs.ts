// The tabs of windows that some activities belong to: what windows hear when progress has come.
import { csvMgr } from '#core/tables/csvMgr';
import type { Row } from '#core/tables/Tables';

/** By `IsMain`, `UIMaxType` and `ActivityId`. */
export type Tabs = Record<string, Record<string, Record<string, true>>>;

export function tabsOf(switchIds: readonly string[]): Tabs {
  const tabs: Tabs = {};
  const rows = csvMgr.getCsvData('ActivitySwitch') ?? {};
  for (const { IsMain, UIMaxType, ActivityId } of switchIds.flatMap((id) => rows[id] ?? [])) {
    tabs[IsMain] ??= {};
    const ofGroup = tabs[IsMain];
    ofGroup[UIMaxType] = { ...ofGroup[UIMaxType], [ActivityId]: true };
  }
  return tabs;
}

/** Whether what has come is of this activity's tab. */
export const isAmong = (
  tabs: Tabs,
  tab: Pick<Row<'ActivitySwitch'>, 'IsMain' | 'UIMaxType' | 'ActivityId'> | undefined,
): boolean => tab !== undefined && tabs[tab.IsMain]?.[tab.UIMaxType]?.[tab.ActivityId] === true;
