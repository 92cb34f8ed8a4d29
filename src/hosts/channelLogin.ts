// The last step of every channel's login: the login server asks the channel whether the player is who he says.
import { ChannelMgr } from '#core/channel/ChannelMgr';
import type { UserInfo } from '#core/channel/identity';
import { CGame } from '#core/hub/CGame';
import { LoginMgr } from '#login/LoginMgr';
import { e } from '#types/events';

/** Without its first parameter, which names the channel. */
export const pageQuery = (): string => location.search.slice(1).split('&').slice(1).join('&');

export function channelLogin(user: Pick<UserInfo, 'agent' | 'sortUrl'>, query: string): void {
  const channel = ChannelMgr.it();
  channel.userInfo = { ...channel.userInfo, ...user };
  if (channel.getLogin_Sdk()) LoginMgr.it().C2SSDKLogin(user.agent, query);
  else CGame.dispatchEvent(e.e67004);
}
