// The second publisher's kit, of the apps with rewarded videos. The app pushes the login by itself.
import { ChannelMgr } from '#core/channel/ChannelMgr';
import type { Goods } from '#core/channel/Host';
import { callShell, onShell, readValue } from '#core/channel/shell';
import { App } from '#core/hub/App';
import { parseJson } from '#core/runtime/parseJson';
import { LoginMgr } from '#login/LoginMgr';
import type { PayInfo } from '../PayInfo';
import { ChannelKit, type LoginParam } from './ChannelKit';

const GAME_TITLE = 'Tessaroon';

export class Native_KVXAndroidSdk extends ChannelKit {
  readonly loginParam: LoginParam;
  /**
   * The text of the latest login, replaced whole by onLogin(). Payments and order records read the
   * uid and the channels from it through known(), so they need a login first.
   */
  private loginData = '';

  constructor(agent: string) {
    super();
    this.loginParam = { agent };
    onShell('loginSdkInfoAc', (text) => this.onLogin(text));
  }

  Init(): void {
    callShell('qeltInitSdkAc', { isShiMing: false });
  }

  private known(name: string): string {
    return readValue(this.loginData, name);
  }

  private onLogin(text: string): void {
    // Must come first: each known() below reads from this field and would otherwise give the
    // values of the login before.
    this.loginData = text;
    ChannelMgr.it().setFangChenMiAga(Number(this.known('userage')));
    // The field loginUrl holds JSON as text inside the login text, so it is parsed on its own. If
    // it can't be read or has no unionid, the query carries an empty one.
    const answer = parseJson(this.known('loginUrl')) as { data?: { unionid?: string } } | undefined;
    // An array of pairs keeps the order of the query fixed. The uid stands for the device, too:
    // for uid 7 it begins with uid=7&deviceid=7.
    const query: [name: string, value: string][] = [
      ['uid', this.known('uid')],
      ['deviceid', this.known('uid')],
      ['appid', this.known('gameid')],
      ['channelid', this.known('main_channel')],
      ['subchid', this.known('sub_channel')],
      ['system', 'android'],
      ['ip', ''],
      ['unionid', answer?.data?.unionid ?? ''],
    ];
    this.loginParam.sortUrl = query.map(([name, value]) => `${name}=${value}`).join('&');
    this.loggedIn();
  }

  Pay(info: PayInfo): void {
    // The order id goes twice, as cporderid and as userdata. The amount is sent as a number,
    // unlike in getC2SOrderExt(), where it is text.
    callShell('c2n_pay', {
      uid: this.known('uid'),
      amount: Number(info.money),
      roleid: info.playerId,
      rolename: info.playerName,
      rolelv: info.playerLv,
      viplv: info.vipLv,
      serverid: info.serverId,
      servername: info.serverName,
      cporderid: info.orderid,
      wareid: info.id,
      pname: GAME_TITLE,
      payname: info.name,
      userdata: info.orderid,
    });
  }

  override firstGoWorld(): void {
    // Before a server is chosen both of its fields are undefined; the call is made all the same.
    const server = LoginMgr.it().getServerInfo();
    callShell('c2n_af', {
      server_id: server?.Id,
      server_name: server?.Name,
      role_id: App.P.getUserId(),
      role_name: App.P.getName(),
      role_level: App.P.getRoleLev(),
      balance: 0,
      ectype_name: '',
      eventName: 'startPlay',
    });
  }

  override getC2SOrderExt(goods: Goods): Record<string, string> {
    // Every value is text. The price passes through Number first, which evens out its form: '4.90'
    // becomes '4.9'.
    return {
      who: String(App.P.getUserId()),
      deviceid: this.known('uid'),
      appid: this.known('gameid'),
      serverid: String(LoginMgr.it().getServerInfo()?.Id ?? ''),
      level: String(App.P.getRoleLev()),
      transactionid: '',
      wid: String(goods.CpID),
      currencyamount: String(Number(goods.Money)),
      virtualcoinamount: String(goods.Cash),
      channelid: this.known('main_channel'),
      subchid: this.known('sub_channel'),
      system: 'android',
      ip: '',
    };
  }
}
