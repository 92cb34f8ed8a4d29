// What channels are told about the player: when his role is made, when he enters the game, when he rises.
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { GameConfig } from '#core/config/GameConfig';
import { App } from '#core/hub/App';
import { LoginMgr } from '#login/LoginMgr';

/** The beginning of each record. */
export function roleRecord() {
  // Before a server is chosen its id and name are empty texts, so the record keeps all its fields.
  const server = LoginMgr.it().getServerInfo();
  return {
    serverId: String(server?.Id ?? ''),
    serverName: server?.Name ?? '',
    playerName: App.P.getName(),
    playerId: String(App.P.getUserId()),
    chanName: ChannelMgr.it().agent,
    ticket: ChannelMgr.it().getTicket(),
    url: GameConfig.get('payUrl'),
  };
}

export const createdRole = () => ({
  ...roleRecord(),
  creTime: String(App.P.getCreTime()),
  maiDianRequire: ChannelMgr.it().isMaiDianRequireAc(),
});

/**
 * The fields after the spread win, so chanName is emptied here on purpose of order: moved above
 * the spread, it would be overwritten by the agent.
 */
export const risenRole = () => ({
  ...roleRecord(),
  chanName: '',
  playerLv: String(App.P.getRoleLev()),
  serverTime: '',
  vipLv: App.P.getVip(),
  cashValue: App.P.getEMoney(),
  weiDuanValue: String(App.P.getWeiDuan()),
  identityLv: String(App.P.getRoleLev()),
  accId: String(App.P.getAccId()),
  mainCityLev: String(App.P.getMainCityLev()),
});

/**
 * Builds on risenRole() and fills what that leaves empty, so both fields must follow the spread.
 * The time is in whole seconds: 1700000000999 ms becomes '1700000000'.
 */
export const enteredRole = () => ({
  ...risenRole(),
  chanName: ChannelMgr.it().agent,
  creTime: String(App.P.getCreTime()),
  serverTime: String(Math.floor(Date.now() / 1000)),
});
