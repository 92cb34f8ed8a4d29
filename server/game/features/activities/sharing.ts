// Rewards for sharing the game, for watching videos and for keeping the game at hand.
import { WXShareType } from '#protocol/game/invitation';
import { shareTables } from '../../../../content/rules/shares';
import settings from '../../../../content/settings/limits/hosts.json' with { type: 'json' };
import type { Answers, Push } from '../../answers';
import { now, type Player } from '../../players';
import { earn, pairsOf } from '../../purse';

/** Counts one share of the day. */
function count({ user }: Player, kind: WXShareType, push: Push): void {
  for (let i = 0; i < WXShareType.Max; i++) user.WXShareList[i] ??= 0;
  user.WXShareList[kind] = (user.WXShareList[kind] ?? 0) + 1;
  user.WXShareListTime[kind] = now();
  push('S2C_NWXShareList', { ShareList: user.WXShareList, ShareListTime: user.WXShareListTime });
}

/** For whatever is had for a share or a video: each kind counts so many times a day. */
export function takeShare(player: Player, kind: WXShareType, push: Push): boolean {
  const share = shareTables.WXShare.find(({ Id }) => Id === kind);
  if (!share || (player.user.WXShareList[kind] ?? 0) >= share.Count) return false;
  count(player, kind, push);
  return true;
}

/** Of the rewards of the day, by their type. */
function reached({ user: { WXShareList: shares } }: Player, type: number): number {
  const videos = shareTables.WXShare.filter(({ ShareType }) => ShareType === 1);
  const counted = [[], [], videos.map(({ Id }) => Id), [WXShareType._6], [WXShareType._4]][type] ?? [];
  return type === 1 ? 1 : counted.reduce((sum, kind) => sum + (shares[kind] ?? 0), 0);
}

export const answers: Answers = {
  C2S_WXShare(player, { ShareId }, push) {
    const share = shareTables.WXShare.find(({ Id }) => Id === ShareId);
    if (!share || !takeShare(player, ShareId, push)) return { Ret: 2, ShareId };
    earn(player, pairsOf(share.Award), push);
    return { Ret: 1, ShareId };
  },
  C2S_WXAdRes(player, { WXAdResId }, push) {
    const offer = shareTables.WxShareRes.find(({ Id }) => Id === WXAdResId);
    if (!offer || !takeShare(player, WXShareType._8, push)) return { Ret: 2, WXAdResId };
    earn(player, pairsOf(offer.Award), push);
    return { Ret: 1, WXAdResId };
  },
  C2S_WXInfo: () => undefined,
  /** Reminders are the platform's matter. */
  C2S_WXFollow: () => ({ Ret: 1 }),
  C2S_KVXFollow: () => ({ Ret: 1 }),
  C2S_Follow({ user }) {
    user.Sub.Follow = 1;
    return { Ret: 1, Follow: 1 };
  },
  C2S_FollowGet(player, _, push) {
    const { Sub } = player.user;
    const Award = pairsOf(settings.OfficialAccountsItem);
    if (Sub.Follow !== 1 || Sub.FollowGet === 1) return { Ret: 0, FollowGet: Sub.FollowGet, Award: [] };
    Sub.FollowGet = 1;
    earn(player, Award, push);
    return { Ret: 1, FollowGet: 1, Award };
  },
  C2S_Subscribe({ user }) {
    user.Sub.Subscribe = 1;
    return { Ret: 1, Subscribe: 1 };
  },
  C2S_SubscribeGet(player, _, push) {
    const { Sub } = player.user;
    const Award = pairsOf(settings.SubscribeItem);
    if (Sub.Subscribe !== 1 || Sub.SubscribeGet === 1)
      return { Ret: 0, SubscribeGet: Sub.SubscribeGet, Award: [] };
    Sub.SubscribeGet = 1;
    earn(player, Award, push);
    return { Ret: 1, SubscribeGet: 1, Award };
  },
  /** What was watched and shared today. */
  C2S_LookAd(player, { AwardId }, push) {
    const { user } = player;
    const goal = shareTables.LookAd.find(({ Id }) => Id === AwardId);
    if (!goal || user.LookAd[AwardId] || reached(player, goal.Type) < goal.Ok) return { Ret: 0, AwardId };
    user.LookAd[AwardId] = now();
    earn(player, pairsOf(goal.Award), push);
    return { Ret: 1, AwardId };
  },
  /** The game is on the desktop, or among the favourites: once a gift. */
  C2S_WeiDuan(player, _, push) {
    if (player.user.WeiDuan === 0) earn(player, pairsOf(settings.WeiDuan.Award), push);
    player.user.WeiDuan = 1;
    return undefined;
  },
};
