// Players and servers as ranks and labels show them.
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { App } from '#core/hub/App';
import { service } from '#core/hub/services';
import { tell } from '#data/tell';
import type { RankData } from '#protocol/index';

const OWN_SERVER = 22116;

export const people = {
  /** The player's own line of a ranking. */
  getBaseRankData(): RankData {
    if (ChannelMgr.it().isYuYueAc()) return visitor();
    const { P, F } = App;
    return {
      U: P.getUserId(),
      H: P.getUserHead(),
      N: P.getName(),
      J: F.getFamilyName(),
      L: P.getRoleLev(),
      G: P.getGangId(),
      C: P.getGangCode(),
      V: 0,
      I: P.getVip(),
      S: people.getCurrentServerIdx(),
    };
  },

  /** His reply opens the profile. */
  showUserInfoPanel(userId: number): void {
    if (userId > 0) service('FriendsMgr')?.C2SShowBaseInfo(userId);
  },

  // ---- servers ---------------------------------------------------------------------------------------------------------

  getServerName: (id: number): string => service('LoginMgr')?.getServerInfoByIndex(id)?.Name ?? '',

  getCurrentServerIdx: (): number => Number(service('LoginMgr')?.getServerInfo()?.Id ?? 0),

  getIsSameServerId(id: number, isTold = false): boolean {
    const isSame = Number(id) === people.getCurrentServerIdx();
    if (isSame && isTold) tell(OWN_SERVER);
    return isSame;
  },

  /** Each server of a war has a colour. */
  getServerColorIndex(warId: number, serverId: number, colours = 4): number {
    const place = App.CS?.getCSActivityInfoByID(warId)?.SvrArr?.indexOf(serverId) ?? -1;
    return place < 0 ? 0 : place % colours;
  },

  getServerColorIndex_2: (serverId: number, colours = 4): number => serverId % colours,
};

/** Before the game opens there is only the player of the channel. */
function visitor(): RankData {
  const none: RankData = { U: 0, H: '', N: '', J: '', L: 1, G: 0, V: 0, I: 0 };
  const channel = ChannelMgr.it();
  if (!channel.isWxGameAc()) return none;
  const { avatarUrl = '', nickName = '' } = channel.host.wxUserInfo?.userInfo ?? {};
  return { ...none, H: avatarUrl, N: nickName, J: String(channel.userInfo.loginData.uid ?? '') };
}
