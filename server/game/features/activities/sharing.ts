// Rewards for sharing the game, for watching videos and for keeping the game at hand.
import { WXShareType } from '#protocol/game/invitation';
import { shareTables } from '../../../../content/rules/shares';
import settings from '../../../../content/settings/limits/hosts.json' with { type: 'json' };
import type { Answers, Push } from '../../answers';
import { costOf } from '../../city/rows';
import { now, type Player } from '../../players';
import { earn } from '../../purse';

/** Counts one share of the day. */
function count({ user }: Player, kind: WXShareType, push: Push): void {
  for (let i = 0; i < WXShareType.Max; i++) user.WXShareList[i] ??= 0;
  user.WXShareList[kind] = (user.WXShareList[kind] ?? 0) + 1;
  user.WXShareListTime[kind] = now();
  push('S2C_NWXShareList', { ShareList: user.WXShareList, ShareListTime: user.WXShareListTime });
}

export const answers: Answers = {
  C2S_WXShare(player, { ShareId }, push) {
    const share = shareTables.WXShare.find(({ Id }) => Id === ShareId);
    if (!share || (player.user.WXShareList[ShareId] ?? 0) >= share.Count) return { Ret: 2, ShareId };
    count(player, ShareId, push);
    earn(player, costOf(share.Award), push);
    return { Ret: 1, ShareId };
  },
  C2S_WXAdRes(player, { WXAdResId }, push) {
    count(player, WXShareType._8, push);
    return { Ret: 1, WXAdResId };
  },
  C2S_WXInfo: () => undefined,
  /** Reminders are the platform's matter. */
  C2S_WXFollow: () => ({ Ret: 1 }),
  C2S_Follow({ user }) {
    user.Sub.Follow = 1;
    return { Ret: 1, Follow: 1 };
  },
  /** The game is on the desktop, or among the favourites: once a gift. */
  C2S_WeiDuan(player, _, push) {
    if (player.user.WeiDuan === 0) earn(player, costOf(settings.WeiDuan.Award), push);
    player.user.WeiDuan = 1;
    return undefined;
  },
};
