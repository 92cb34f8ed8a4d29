// Messages of activities: what runs, the player's progress, his team, and claims and purchases of the shared panels.
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { Net } from '#core/net/Net';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import type { ItemPair } from '#protocol/index';
import { ActivityTab } from '#types/activities';
import { e } from '#types/events';
import { manager } from '../manager';
import { showAwards, tell } from '../tell';
import { ActivityData } from './ActivityData';
import { tabsOf } from './changedTabs';
import { hidePayActivity } from './GroupReds';
import { TeamTasks } from './teamTasks';

const NOT_BOUGHT = 20310;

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

function setTeam(switchId: string, teamId: string): void {
  const row = csvMgr.getCsvData('ActivitySwitch')?.[switchId];
  if (!row) return;
  const { IsMain, UIMaxType, ActivityId, UIMinType, UIThreeType } = row;
  ActivityData.it().setTamTaskActivityAc(IsMain, UIMaxType, ActivityId, UIMinType, UIThreeType, teamId);
}

export const ActivityMgr = manager(
  'ActivityMgr',
  {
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

    S2C_ActivityTeamTaskShow(team) {
      if (team.Ret !== 1) return;
      TeamTasks.it().update(team.SwitchId ?? '', team);
      CGame.dispatchEvent(e.e50002, team);
    },
    S2C_NActivityTeamTask({ TeamID = '', SwitchId = '' }) {
      setTeam(SwitchId, TeamID);
      if (TeamID) Net.ask('C2S_ActivityTeamTaskShow', { TeamID, SwitchId });
      else {
        TeamTasks.it().update(SwitchId);
        CGame.dispatchEvent(e.e50002);
      }
    },

    S2C_ArmValGet({ Ret, Idx = 0, Award }) {
      if (Ret !== 1) return;
      App.P.setArmValGet(Idx, 1);
      showAwards(Award);
      ActivityData.it().troopGift.countArmGetRP(true);
    },
    S2C_NWXShareList({ ShareList = [], ShareListTime = [] }) {
      App.P.setWXShareList(ShareList);
      App.P.setWXShareListTime(ShareListTime);
      CGame.dispatchEvent(e.e50003);
    },
    S2C_Follow({ Ret, Follow = 0 }) {
      if (Ret !== 1) return;
      App.P.setFollow(Follow);
      ChannelMgr.it().setAttentionRequire(false);
      ChannelMgr.it().countSubscribeRP();
    },
    S2C_LookAd({ Ret, AwardId = 0 }) {
      const row = csvMgr.getCsvData('LookAd')?.[AwardId];
      if (Ret !== 1 || !row) return;
      App.P.setLookAd(AwardId);
      showAwards(listCell<ItemPair>(row.Award));
      CGame.dispatchEvent(e.e50004, ActivityTab.LookAd, true);
      CGame.dispatchEvent(e.e10019);
    },

    S2C_ActivityHZLHAward({ Ret, AwardID = 0 }) {
      const row = Ret === 1 && csvMgr.getDataById('ActivityHZLH', AwardID);
      if (row) showAwards(listCell<ItemPair>(row.Reward));
    },
    S2C_ActivityHeroLineBuy({ Ret, Reward = [] }) {
      CGame.ui.hiddenDelayPanel();
      if (Ret !== 1) {
        tell(NOT_BOUGHT);
        return;
      }
      App.U.tipIconAc(Reward);
      CGame.dispatchEvent(e.e32022);
      CGame.ui.hidePanelByName('CommonBuyPanel_2');
    },
  },
  {
    hidePayActivity,
    /** The player has come from the game's official account. */
    C2SFollow: () => Net.ask('C2S_Follow', {}),
    C2SLookAd: (AwardId: number) => Net.ask('C2S_LookAd', { AwardId }),
    C2SArmValGet: (Idx: number) => Net.ask('C2S_ArmValGet', { Idx }),
    C2SActivityHZLHAward: (AwardID: number, SwitchId: string) =>
      Net.ask('C2S_ActivityHZLHAward', { AwardID, SwitchId }),
    /** The server knows the price, too, and checks it. */
    C2SActivityHeroLineBuy: (SwitchId: string, Cost: ItemPair[], Reward: ItemPair[]) => {
      CGame.ui.showDelayPanel();
      Net.askAlone('C2S_ActivityHeroLineBuy', { SwitchId, Cost, Reward });
    },
    /** The player wants reminders of a kind; `answer` is what the platform says of it. */
    C2SWXFollow(kind: number, answer: string): void {
      Net.ask('C2S_WXFollow', { Type: kind, Para: answer });
    },
  },
);
