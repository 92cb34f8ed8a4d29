// Takes the player from the login screen into the city: account, game server, ruler's name, joining.
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { GameConfig } from '#core/config/GameConfig';
import { CGame } from '#core/hub/CGame';
import { service } from '#core/hub/services';
import { LMgr } from '#core/language/LMgr';
import { Net } from '#core/net/Net';
import { register } from '#core/registry';
import { ResourceMgr } from '#core/resources/ResourceMgr';
import { SceneManager } from '#core/scenes/SceneManager';
import { backToLogin } from '#core/start/backToLogin';
import { MainControl } from '#core/start/MainControl';
import { applyPlayerSettings } from '#core/start/playerSettings';
import { AccountText, LocalStorageMgr } from '#core/storage/LocalStorageMgr';
import { csvMgr } from '#core/tables/csvMgr';
import { takeLogin } from '#data/player/newRecord';
import {
  AccData_State,
  type GameReplies,
  type LoginReplies,
  type Received,
  S2C_AccBind,
  S2C_Auth,
  S2C_Close,
  S2C_Create,
  S2C_Login,
  S2C_Register,
  S2C_Visitor,
  type ServerInfo,
} from '#protocol/index';
import { e } from '#types/events';
import { SceneConsts } from '#types/screens';
import { freeWaiting } from '#ui/common/CommonDelayPanel';
import { CommonTip, TipType } from '#ui/common/CommonTip';
import { randomRulerName } from './randomRulerName';

type LoginReply = Received<LoginReplies['S2C_Login']>;

/** Texts of refusals, by message and code; what isn't listed is silent. */
const LOGIN_TEXTS: Partial<Record<S2C_Login, number>> = {
  [S2C_Login.AccInvalid]: 10002,
  [S2C_Login.NoHave]: 10003,
  [S2C_Login.PassError]: 10004,
  [S2C_Login.NoLogin]: 10023,
};
const AUTH_TEXTS: Partial<Record<S2C_Auth, number>> = {
  [S2C_Auth.AccInvalid]: 10002,
  [S2C_Auth.NoHave]: 10135,
  [S2C_Auth.PassError]: 10004,
};
const VISITOR_TEXTS: Partial<Record<S2C_Visitor, number>> = {
  [S2C_Visitor.AccInvalid]: 10002,
  [S2C_Visitor.Have]: 10001,
};
const REGISTER_TEXTS: Partial<Record<S2C_Register, number>> = {
  [S2C_Register.AccInvalid]: 10002,
  [S2C_Register.Have]: 10001,
};
const BIND_TEXTS: Partial<Record<S2C_AccBind, number>> = {
  [S2C_AccBind.AccInvalid]: 10002,
  [S2C_AccBind.Have]: 10001,
  [S2C_AccBind.PassError]: 10004,
  [S2C_AccBind.NoYK]: 10005,
};
const CREATE_TEXTS: Partial<Record<S2C_Create, number>> = {
  [S2C_Create.Have]: 10001,
  [S2C_Create.NameInvalid]: 10002,
};
/** Start-up texts, since a close can come before the tables. */
const CLOSE_TEXTS: Partial<Record<S2C_Close, number>> = {
  [S2C_Close.LoginRepeated]: 10018,
  [S2C_Close.WG]: 10020,
  [S2C_Close.SDKError]: 11002,
};
const CREATE_FAILED = 10008;
const NO_ACCOUNT = 10003;
const LOST = 10019;

interface Account {
  name: string;
  password: string;
  state: AccData_State;
}

const NO_ONE: Account = { name: '', password: '', state: AccData_State._0 };

export class LoginMgr {
  static {
    register('LoginMgr', this);
  }

  private static readonly instance = new LoginMgr();

  /** Of the last request; remembered once the server accepts it. */
  private pending: Account = NO_ONE;
  private current: Account = NO_ONE;
  private reply: LoginReply = {};
  private readonly servers = new Map<number, ServerInfo>();
  private server: ServerInfo | null = null;
  private chosen: ServerInfo | null = null;
  private reconnecting = false;

  static it(): LoginMgr {
    return LoginMgr.instance;
  }

  /** Reads the account that is remembered for this login server. */
  init(): void {
    const storage = LocalStorageMgr.it();
    this.current = {
      name: storage.getAccountText(AccountText.ACCOUNT) ?? '',
      password: storage.getAccountText(AccountText.PASSWORD) ?? '',
      state: Number(storage.getAccountText(AccountText.ACCOUNT_STATE)) || AccData_State._0,
    };
  }

  registerMsg(): void {
    const { msg } = CGame;
    msg.on('S2C_Visitor', this.S2CVisitor, this);
    msg.on('S2C_Register', this.S2CRegister, this);
    msg.on('S2C_AccBind', this.S2CAccBind, this);
    msg.on('S2C_Login', this.S2CLogin, this);
    msg.on('S2C_Auth', this.S2CAuth, this);
    msg.on('S2C_Create', this.S2CCreate, this);
    msg.on('S2C_User', this.S2CUser, this);
    msg.on('S2C_Close', this.S2CClose, this);
    msg.on('S2C_JoinGame', this.S2CJoinGame, this);
  }

  // ---- the login server ------------------------------------------------------------------------------------------

  getLoginIpPort(): [host: string, port: number | undefined] {
    const entry = GameConfig.useSdk() ? 1 : 0;
    return [GameConfig.getIps()[entry] ?? '', GameConfig.getPorts()[entry]];
  }

  loginConnect(): void {
    this.reconnecting = false;
    this.connect(() => {
      MainControl.it().setLoginPingState(true);
      CGame.dispatchEvent(e.e67000);
    });
  }

  /** The game connection broke: log in again with the same account, without the player's help. */
  autoConnect(): void {
    this.reconnecting = true;
    this.connect(() => {
      const { name, password } = this.current;
      if (name && password) this.C2SLogin(name, password);
      else CommonTip.showNetErrorTip(GameConfig.getError(LOST), backToLogin, this);
    });
  }

  private connect(onOpen: () => void): void {
    MainControl.it().setWGNum(0);
    const [host, port = 0] = this.getLoginIpPort();
    Net.getConnection().connect(host, port, onOpen, this);
  }

  C2SLogin(name: string, password: string): void {
    if (!name || !password) return;
    this.setLoginTempAcc(name, password);
    Net.sendMsg('C2S_Login', { Acc: name, Pass: password });
  }

  C2SVisitor(channel = ''): void {
    Net.sendMsg('C2S_Visitor', { ChanName: channel });
    CGame.dispatchEvent(e.e67006);
  }

  /** A visitor's account takes the new name; anyone else gets a new account. */
  C2SRegister(name: string, password: string, channel = ''): void {
    const { name: OldAcc, password: OldPass, state } = this.current;
    if (state === AccData_State.YK) {
      Net.sendMsg('C2S_AccBind', { OldAcc, OldPass, NewAcc: name, NewPass: password });
    } else Net.sendMsg('C2S_Register', { Acc: name, Pass: password, ChanName: channel });
  }

  private S2CVisitor({ Err = 0, Acc = '', Pass = '' }: Received<LoginReplies['S2C_Visitor']>): void {
    if (Err === S2C_Visitor.OK) this.C2SLogin(Acc, Pass);
    else this.refuse(VISITOR_TEXTS[Err]);
  }

  private S2CRegister({ Err = 0, Acc = '', Pass = '' }: Received<LoginReplies['S2C_Register']>): void {
    if (Err === S2C_Register.OK) this.C2SLogin(Acc, Pass);
    else this.refuse(REGISTER_TEXTS[Err]);
  }

  private S2CAccBind({ Err = 0, Acc = '', Pass = '' }: Received<LoginReplies['S2C_AccBind']>): void {
    if (Err === S2C_AccBind.OK) this.C2SLogin(Acc, Pass);
    else if (Err === S2C_AccBind.NoHave) this.forgetAccount();
    else this.refuse(BIND_TEXTS[Err]);
  }

  private refuse(text: number | undefined): void {
    CGame.dispatchEvent(e.e67007);
    if (text) CGame.dispatchEvent(e.e67005, LMgr.TN(text));
  }

  /** The remembered visitor no longer exists. */
  private forgetAccount(): void {
    const onOk = (): void => {
      this.saveLocalData('', '', AccData_State._0);
      CGame.dispatchEvent(e.e67004, 1);
    };
    CommonTip.showTip({ text: LMgr.TN(NO_ACCOUNT), type: TipType.TIP_TYPE_4, onOk });
  }

  private S2CLogin(reply: LoginReply): void {
    const { Err = 0, List = [], State = AccData_State._0 } = reply;
    this.reply = reply;
    for (const server of List) this.servers.set(server.Id, server);
    ChannelMgr.it().setPlayerInfoState(false);
    if (Err !== S2C_Login.OK) {
      this.failLogin(LOGIN_TEXTS[Err]);
      return;
    }
    this.server = List.find((server) => server.Id === this.chosen?.Id) ?? this.getCurChooseServerData(reply);
    CGame.dispatchEvent(e.e67008, '');
    if (this.reconnecting) {
      Net.getConnection().closeSocket(false, this.OnClickGoGame, this);
      return;
    }
    this.saveLocalData(this.pending.name, this.pending.password, State);
    CGame.dispatchEvent(e.e67001, reply as LoginReplies['S2C_Login']);
    Net.getConnection().closeSocket(false);
  }

  private failLogin(text: number | undefined): void {
    if (text) CommonTip.showNetErrorTip(LMgr.TN(text), backToLogin, this);
  }

  /** The server played last, else the newest. */
  getCurChooseServerData({ List = [], Last = 0 }: LoginReply): ServerInfo | null {
    const servers = [...List].sort((a, b) => a.Id - b.Id);
    return servers.find((server) => server.Id === Last) ?? servers.at(-1) ?? null;
  }

  // ---- the game server -------------------------------------------------------------------------------------------

  OnClickGoGame(): void {
    MainControl.it().connectGameServer();
  }

  /** The connection to the game server is open. */
  authenticate(): void {
    const request = { Key: this.getLoginKey(), ServerId: this.server?.Id ?? 0, CliType: '', CliId: '' };
    Net.sendMsg('C2S_Auth', { ...request, ChannelId: 0, Referrer: 0, AccID: 0 });
  }

  private S2CAuth({ Err = 0 }: Received<GameReplies['S2C_Auth']>): void {
    if (Err === S2C_Auth.OK) return;
    this.reconnecting = false;
    this.failLogin(AUTH_TEXTS[Err]);
  }

  private S2CUser({ User, NowTime = 0, OpenTime = 0 }: Received<GameReplies['S2C_User']>): void {
    this.cleanGoGameData();
    if (User) takeLogin(User);
    CGame.time.syncServerTime(NowTime, OpenTime);
    if (!User?.Name) {
      CGame.dispatchEvent(e.e67002);
      return;
    }
    applyPlayerSettings(User.UserID);
    ChannelMgr.it().setPlayerInfoState(true);
    if (this.reconnecting) this.C2SJoinGame();
    else ResourceMgr.it().setConnectComplete();
  }

  /** What an earlier game of this page left behind. */
  cleanGoGameData(): void {
    CGame.initCityMapSuccess = false;
    service('CMapData')?.cleanData(true);
    service('CSMapData')?.cleanData();
    SceneManager.it().isLoginGame = false;
    service('BattleMgr')?.exitBattle();
  }

  createNameRequire(name: string): void {
    this.C2SCreate(name);
  }

  private C2SCreate(name: string): void {
    const pick = <T>(rows: readonly T[] | null): T | undefined =>
      rows?.[Math.floor(Math.random() * rows.length)];
    const head = pick(csvMgr.getCsvDataArray('Head'));
    const city = pick(csvMgr.getCsvDataArray('City'));
    Net.sendMsg('C2S_Create', { Name: name, Head: head?.Head ?? '', Pos: city?.Province ?? '' });
    CGame.dispatchEvent(e.e67006);
  }

  getRandomUserName(withNumber = false): string {
    return randomRulerName(withNumber);
  }

  /** Only another name can help where the name was refused; anything else leads back to the login. */
  private S2CCreate({ Err = 0 }: Received<GameReplies['S2C_Create']>): void {
    if (Err === S2C_Create.OK) return;
    CGame.dispatchEvent(e.e67007);
    const text = CREATE_TEXTS[Err];
    if (text) CGame.dispatchEvent(e.e67005, LMgr.TN(text));
    else CommonTip.showNetErrorTip(LMgr.TN(CREATE_FAILED), backToLogin, this);
  }

  sendResLoadingTime(ms: number): void {
    Net.sendMsg('C2S_LoadTime', { LoadTime: Math.ceil(ms / 1000) });
  }

  C2SJoinGame(): void {
    Net.sendMsg('C2S_JoinGame', {});
  }

  private S2CJoinGame(): void {
    if (this.reconnecting) freeWaiting();
    this.reconnecting = false;
    SceneManager.it().runScene(SceneConsts.City, !CGame.guild?.isNewUser);
  }

  private S2CClose({ Err = 0 }: Received<GameReplies['S2C_Close']>): void {
    const text = CLOSE_TEXTS[Err];
    if (text) CommonTip.showNetErrorTip(GameConfig.getError(text), this.leave, this);
  }

  private leave(): void {
    service('CMapManage')?.clear();
    backToLogin();
  }

  // ---- account and servers ---------------------------------------------------------------------------------------

  setLoginTempAcc(name: string, password: string): void {
    this.pending = { name, password, state: AccData_State._0 };
  }

  saveLocalData(name: string, password: string, state: AccData_State): void {
    this.current = { name, password, state };
    LocalStorageMgr.it().setAccount(name, password, state);
  }

  hasLocalAccount(): boolean {
    return this.current.name !== '' && this.current.password !== '';
  }

  getAccount(): string {
    return this.current.name;
  }

  getPassword(): string {
    return this.current.password;
  }

  getAccountState(): AccData_State {
    return this.current.state;
  }

  getLoginKey(): string {
    return this.reply.Key ?? '';
  }

  getLoginAllData(): LoginReply {
    return this.reply;
  }

  getServerInfo(): ServerInfo | null {
    return this.server;
  }

  /** The server that the player picks holds for the page's life. */
  chooseServer(server: ServerInfo | null): void {
    this.server = this.chosen = server;
  }

  getServerInfoByIndex(id: number): ServerInfo | null {
    return this.servers.get(id) ?? null;
  }

  /** The host's own loading screen: a plain page has none. */
  setSubPackageLoading(_close: boolean, _page = 2): void {}
}
