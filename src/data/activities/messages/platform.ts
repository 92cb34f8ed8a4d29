// Gifts at hours of the day, and for what the player does on the platform: videos, shares, reminders, following.
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { Net } from '#core/net/Net';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import { BuildType, type ItemPair } from '#protocol/index';
import { ActivityTab } from '#types/activities';
import { e } from '#types/events';
import type { TextKey } from '#ui/bindings/texts';
import type { Topic } from '../../manager';
import { showAwards, tell } from '../../tell';
import { ActivityData } from '../ActivityData';

/** Troops need the camp of their kind. */
const NO_CAMP: { readonly [Type in BuildType]?: TextKey } = {
  [BuildType.InfantryCamp]: 53905,
  [BuildType.CavalryCamp]: 53906,
  [BuildType.ArcherCamp]: 53907,
};

/** The tab in the hub follows, and with a reward the main screen's point. */
function refresh(tab: ActivityTab, isClaimed = false): void {
  ChannelMgr.it().countSubscribeRP();
  CGame.dispatchEvent(e.e50004, tab, true);
  if (isClaimed) CGame.dispatchEvent(e.e10019);
}

export const platform = {
  handlers: {
    S2C_ArmValGet({ Ret, Idx = 0, Award, Type = [] }) {
      if (Ret === 1) {
        App.P.setArmValGet(Idx, 1);
        showAwards(Award);
        ActivityData.it().troopGift.countArmGetRP(true);
      }
      const missing = Type.map((type) => NO_CAMP[type]).find(Boolean);
      if (Ret === 2 && missing) tell(missing);
    },

    S2C_LookAd({ Ret, AwardId = 0 }) {
      const row = csvMgr.getCsvData('LookAd')?.[AwardId];
      if (Ret !== 1 || !row) return;
      App.P.setLookAd(AwardId);
      showAwards(listCell<ItemPair>(row.Award));
      CGame.dispatchEvent(e.e50004, ActivityTab.LookAd, true);
      CGame.dispatchEvent(e.e50016);
      CGame.dispatchEvent(e.e10019);
    },

    S2C_Subscribe({ Ret, Subscribe = 0 }) {
      if (Ret !== 1) return;
      App.P.setSubscribe(Subscribe);
      refresh(ActivityTab.Subscribe);
    },
    S2C_SubscribeGet({ Ret, SubscribeGet = 0, Award }) {
      ChannelMgr.subscribeRP = false;
      if (Ret !== 1) return;
      App.P.setSubscribeGet(SubscribeGet);
      showAwards(Award);
      refresh(ActivityTab.Subscribe, true);
    },
    S2C_Follow({ Ret, Follow = 0 }) {
      if (Ret !== 1) return;
      App.P.setFollow(Follow);
      ChannelMgr.it().setAttentionRequire(false);
      refresh(ActivityTab.GZH);
    },
    S2C_FollowGet({ Ret, FollowGet = 0, Award }) {
      ChannelMgr.attentionGZHRP = false;
      if (Ret !== 1) return;
      App.P.setFollowGet(FollowGet);
      showAwards(Award);
      refresh(ActivityTab.GZH, true);
    },
    S2C_WXFollow() {
      ChannelMgr.subscribeRP = false;
    },
    S2C_KVXFollow() {
      ChannelMgr.subscribeRP = false;
    },
  },
  requests: {
    /** `hours`: which of the day's. */
    C2SArmValGet: (hours: number) => Net.ask('C2S_ArmValGet', { Idx: hours }),
    C2SLookAd: (AwardId: number) => Net.ask('C2S_LookAd', { AwardId }),
    C2SSubscribe: () => Net.ask('C2S_Subscribe', {}),
    C2SSubscribeGet: () => Net.ask('C2S_SubscribeGet', {}),
    /** The player has come from the game's official account. */
    C2SFollow: () => Net.ask('C2S_Follow', {}),
    C2SFollowGet: () => Net.ask('C2S_FollowGet', {}),
    /** The player wants reminders of a kind; `answer` is what the platform says of it. */
    C2SWXFollow: (kind: number, answer: string) => Net.ask('C2S_WXFollow', { Type: kind, Para: answer }),
    C2SKVXFollow: (kind: number, answer: string) => Net.ask('C2S_KVXFollow', { Type: kind, Para: answer }),
  },
} satisfies Topic;
