// Messages of what runs and how far the player is in it, and the notices by which open windows follow.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { csvMgr } from '#core/tables/csvMgr';
import type { Row } from '#core/tables/Tables';
import type { ActivityTab } from '#types/activities';
import { e } from '#types/events';
import type { Topic } from '../../manager';
import { ActivityData } from '../ActivityData';
import { tabsOf } from '../changedTabs';
import { hidePayActivity } from '../GroupReds';

/** Activities that have ended count as seen. */
function seeEnded(running: readonly { Id: string }[]): void {
  const activities = ActivityData.it();
  const ids = new Set(running.map(({ Id }) => String(Id)));
  const rows = csvMgr.getCsvData('ActivitySwitch') ?? {};
  for (const id of Object.keys(activities.getAllActivityData())) {
    const row = ids.has(id) ? undefined : rows[id];
    if (row) activities.setCurNewActivityValue(row.IsMain, row.UIMaxType, row.ActivityId);
  }
}

export const running = {
  handlers: {
    S2C_ActivitySwitch({ RunMap }) {
      const activities = ActivityData.it();
      if (RunMap) seeEnded(Object.values(RunMap));
      activities.setAllActivityData(RunMap);
      activities.countActivityCommMap();
    },
    S2C_SendActivityComm({ TypeStr = '', Node = {} }) {
      App.P.setActivityCommMap(Number(TypeStr), Node);
      const tabs = tabsOf(Object.keys(Node.List ?? {}));
      for (const [group, pages] of Object.entries(tabs))
        for (const [page, activities] of Object.entries(pages))
          for (const id of Object.keys(activities))
            ActivityData.it().countActivityTypeCommMap(group, page, id);
      CGame.dispatchEvent(e.e50000, tabs);
    },
  },
  requests: {
    hidePayActivity,
    /** The news of a tab may have changed: of the hub, or of the welfare window. */
    upActivityNoAcTabTypeRedAc: (tab: ActivityTab) => CGame.dispatchEvent(e.e50004, tab, true),
    upActivityAcTabTypeRedAc: (row: Row<'ActivitySwitch'>) => CGame.dispatchEvent(e.e50005, row, true),
    upWelfareNoAcTabTypeRedAc: (tab: ActivityTab) => CGame.dispatchEvent(e.e51000, tab, true),
    upWelfareAcTabTypeRedAc: (row: Row<'ActivitySwitch'>) => CGame.dispatchEvent(e.e51001, row, true),
    upMainActivityBtnAc: () => CGame.dispatchEvent(e.e10019),
  },
} satisfies Topic;
