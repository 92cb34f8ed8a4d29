// Rewards for sharing the game and for watching videos.
import { WXShareType } from '#protocol/game/invitation';
import type { Answers, Push } from '../answers';
import { now, type Player } from '../players';

/** Counts one share of the day. */
function count({ user }: Player, kind: WXShareType, push: Push): void {
  // Fills the gaps up to `Max`, so the list that is pushed has a number for each kind.
  for (let i = 0; i < WXShareType.Max; i++) user.WXShareList[i] ??= 0;
  user.WXShareList[kind] = (user.WXShareList[kind] ?? 0) + 1;
  user.WXShareListTime[kind] = now();
  push('S2C_NWXShareList', { ShareList: user.WXShareList, ShareListTime: user.WXShareListTime });
}

export const answers: Answers = {
  C2S_WXShare(player, { ShareId }, push) {
    count(player, ShareId, push);
    return { Ret: 1, ShareId };
  },
  C2S_WXAdRes(player, { WXAdResId }, push) {
    // Videos share one counter, whichever `WXAdResId` was watched; the id is just sent back.
    count(player, WXShareType._8, push);
    return { Ret: 1, WXAdResId };
  },
  // Nothing is counted or changed for this request.
  C2S_WXInfo: () => undefined,
};
