// Takes the player from the login screen into the city: account, game server, ruler's name, joining.
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { page } from '#core/channel/page';
import { Statistics } from '#core/channel/Statistics';
import { GameConfig } from '#core/config/GameConfig';
import { CGame } from '#core/hub/CGame';
import { service } from '#core/hub/services';
import { LMgr } from '#core/language/LMgr';
import type { ServerMessages } from '#core/net/MessageCenter';
import { registerManager } from '#core/net/managers';
import { Net } from '#core/net/Net';
import { questions } from '#core/net/questions';
import { ResourceMgr } from '#core/resources/ResourceMgr';
import { attempt } from '#core/runtime/attempt';
import { SceneManager } from '#core/scenes/SceneManager';
import { SoundControl } from '#core/sound/SoundControl';
import { backToLogin } from '#core/start/backToLogin';
import { forgetLastGame } from '#core/start/beforeRecord';
import { journey, Step, startOver } from '#core/start/journey';
import { MainControl } from '#core/start/MainControl';
import { applyPlayerSettings } from '#core/start/playerSettings';
import { whenBack } from '#core/start/whenBack';
import { AccountText, LocalStorageMgr } from '#core/storage/LocalStorageMgr';
import { tell } from '#data/tell';
import {
  AccData_State,
  type GameReplies,
  type LoginReplies,
  type Received,
  S2C_AccBind,
  S2C_Auth,
  S2C_Login,
  S2C_Register,
  S2C_Visitor,
  type ServerInfo,
} from '#protocol/index';
import { e } from '#types/events';
import { SceneConsts } from '#types/screens';
import type { TextKey } from '#ui/bindings/texts';
import { CommonTip, TipType } from '#ui/common/CommonTip';
import { freeWaiting } from '#ui/common/dialogs/CommonDelayPanel';
import { nameRuler } from './nameRuler';
import { newNames } from './newNames';
import {
  AUTH_TEXTS,
  BIND_CHANNEL_TEXTS,
  BIND_TEXTS,
  BOUND,
  CLOSE_TEXTS,
  LOGIN_TEXTS,
  NOT_BOUND,
  REGISTER_TEXTS,
  VISITOR_TEXTS,
} from './refusals';

type LoginReply = Received<LoginReplies['S2C_Login']>;

const LOADING_SERVERS = 20024;
const ENTERING = 20025;

/** What channels hear of the login. */
const enum Report {
  Entered = 3,
  NotEntered = 4,
  LoggedIn = 5,
  NotLoggedIn = 6,
}

const NO_ACCOUNT = 10003;
const REGISTER = 23472;
const LOST = 10019;

interface Account {
  name: string;
  password: string;
  state: AccData_State;
}

const NO_ONE: Account = { name: '', password: '', state: AccData_State._0 };

/**
 * What leads into the game, and the heartbeat. All else that the game server sends ahead of the player's record waits for
 * it, since the record clears away what the last game has left.
 */
const WAY_IN: ReadonlySet<string> = new Set<keyof ServerMessages>([
  ...(['S2C_Visitor', 'S2C_Register', 'S2C_AccBind', 'S2C_Login', 'S2C_YKBindSDK'] as const),
  ...([
    'S2C_Auth',
    'S2C_SDKTicket',
    'S2C_Create',
    'S2C_User',
    'S2C_JoinGame',
    'S2C_Close',
    'S2C_WG',
  ] as const),
]);

export class LoginMgr {
  static {
    registerManager('LoginMgr', this);
  }

  private static readonly instance = new LoginMgr();

  /** Of the last request; remembered once the server accepts it. */
  private pending: Account = NO_ONE;
  private current: Account = NO_ONE;
  /** The remembered account that the server has refused: it no longer exists. */
  private refused = '';
  /** One that the visitor has asked for: the server may know him by it. */
  private trial: Account | null = null;
  /** The name whose password was wrong. */
  private mistyped = '';
  private reply: LoginReply = {};
  private readonly servers = new Map<number, ServerInfo>();
  private server: ServerInfo | null = null;
  private chosen: ServerInfo | null = null;
  /** The last channel login, for reconnecting. */
  private channelLogin: { channel: string; query: string } | null = null;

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
    msg.on('S2C_Create', nameRuler.S2CCreate, nameRuler);
    msg.on('S2C_User', this.S2CUser, this);
    msg.on('S2C_Close', this.S2CClose, this);
    msg.on('S2C_JoinGame', this.S2CJoinGame, this);
    msg.on('S2C_YKBindSDK', this.S2CYKBindSDK, this);
  }

  // ---- the login server ------------------------------------------------------------------------------------------

  getLoginIpPort(): [host: string, port: number | undefined] {
    const entry = GameConfig.useSdk() || ChannelMgr.it().isMiniGame() ? 1 : 0;
    return [GameConfig.getIps()[entry] ?? '', GameConfig.getPorts()[entry]];
  }

  /** Also in place of a line that is open but silent. */
  loginConnect(): void {
    Statistics.sendEvt(Statistics.login_user_server);
    this.connect(() => {
      journey.go(Step.Resting);
      MainControl.it().setLoginPingState(true);
      Statistics.sendEvt(Statistics.login_user_server_complete);
      if (ChannelMgr.it().isWxGameAc()) ChannelMgr.it().login();
      else CGame.dispatchEvent(e.e67000);
    });
  }

  /** The way into the game broke off: log in again with the same account, without the player's help. */
  autoConnect(): void {
    this.connect(() => {
      const { name, password } = this.current;
      if (this.channelLogin) this.C2SSDKLogin(this.channelLogin.channel, this.channelLogin.query);
      else if (name && password) this.C2SLogin(name, password);
      else journey.stop(GameConfig.getError(LOST), backToLogin);
    });
  }

  private connect(onOpen: () => void): void {
    journey.go(Step.DialsLogin);
    MainControl.it().setWGNum(0);
    if (Net.getConnection().getIsConnect()) Net.getConnection().closeSocket(false);
    const [host, port = 0] = this.getLoginIpPort();
    Net.getConnection().connect(host, port, onOpen, this);
  }

  C2SLogin(name: string, password: string): void {
    if (!name || !password) return;
    this.channelLogin = null;
    this.setLoginTempAcc(name, password);
    journey.go(Step.LogsIn);
    Net.askEach('C2S_Login', { Acc: name, Pass: password });
  }

  /** With what the channel says of the player; the login server asks the channel whether it's true. */
  C2SSDKLogin(channel: string, query: string, account = '', password = ''): void {
    this.channelLogin = { channel, query };
    if (!journey.isReturning) this.pending = NO_ONE;
    this.withLine(() => {
      journey.go(Step.LogsIn);
      Statistics.sendEvt(Statistics.user_login);
      Net.sendMsg('C2S_SDKLogin', { ChanName: channel, Url: query, YName: account, Pass: password });
    });
  }

  /** The login server hangs up once it has shown the servers, and phones cut the line when something covers the app. */
  private withLine(ask: () => void): void {
    if (Net.getConnection().getIsConnect()) ask();
    else this.connect(ask);
  }

  /** Ties a visitor's account to his account at the channel. */
  C2SYKBindSDK(channel: string, userId: string | number, account: string, password: string): void {
    newNames.ask({ name: String(userId), password: String(userId), channel });
    const request = { ChanName: channel, ChanID: userId, YName: account, Pass: password };
    Net.askEach('C2S_YKBindSDK', request);
  }

  private S2CYKBindSDK({ Ret = 0 }: Received<GameReplies['S2C_YKBindSDK']>): void {
    const bound = newNames.answered();
    if (Ret === 1 && bound) {
      newNames.settle();
      if (bound.channel) this.channelLogin = { channel: bound.channel, query: storeQuery(bound.name) };
      this.saveLocalData(bound.name, bound.password, AccData_State.Bind);
    }
    tell(Ret === 1 ? BOUND : (BIND_CHANNEL_TEXTS[Ret] ?? NOT_BOUND));
  }

  /** With the account that another window may have got meanwhile, else with a new one. */
  async startAsVisitor(): Promise<void> {
    journey.go(Step.LogsIn);
    await LocalStorageMgr.it().refreshAccount();
    this.init();
    if (this.current.name === this.refused) this.current = NO_ONE;
    if (this.hasLocalAccount()) this.C2SLogin(this.current.name, this.current.password);
    else if (!this.tryNewName()) this.C2SVisitor();
  }

  C2SVisitor(channel = ''): void {
    journey.go(Step.LogsIn);
    Net.askEach('C2S_Visitor', { ChanName: channel });
    CGame.dispatchEvent(e.e67006);
  }

  /** A visitor's account takes the new name; anyone else gets a new account. */
  C2SRegister(name: string, password: string, channel = ''): void {
    this.withLine(() => {
      journey.go(Step.LogsIn);
      this.setLoginTempAcc(name, password);
      const { name: OldAcc, password: OldPass, state } = this.current;
      if (state === AccData_State.YK) {
        newNames.ask({ name, password });
        Net.askEach('C2S_AccBind', { OldAcc, OldPass, NewAcc: name, NewPass: password });
      } else Net.askEach('C2S_Register', { Acc: name, Pass: password, ChanName: channel });
    });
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
    newNames.answered();
    if (Err === S2C_AccBind.OK) {
      // The visitor's own name is gone from now on, whatever becomes of the login.
      this.saveLocalData(Acc, Pass, AccData_State.Bind);
      this.C2SLogin(Acc, Pass);
    } else if (Err === S2C_AccBind.NoHave) {
      this.leaveAccount();
      if (!this.tryNewName()) this.forgetAccount();
    } else this.refuse(BIND_TEXTS[Err]);
  }

  private refuse(text: TextKey | undefined): void {
    journey.go(Step.Resting);
    CGame.dispatchEvent(e.e67007);
    if (text) CGame.dispatchEvent(e.e67005, LMgr.TN(text));
  }

  /** The server no longer knows the visitor's old name, maybe since it has given him one that he asked for. */
  private tryNewName(): boolean {
    const { latest } = newNames;
    if (!latest) return false;
    const { name, password, channel } = latest;
    if (channel) {
      this.C2SSDKLogin(channel, storeQuery(name));
      this.setLoginTempAcc(name, password);
    } else this.C2SLogin(name, password);
    this.trial = this.pending;
    return true;
  }

  /** The remembered visitor no longer exists. */
  private forgetAccount(): void {
    journey.go(Step.Resting);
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
    Statistics.sendEvt(Statistics.get_server_list);
    const isIn = Err === S2C_Login.OK;
    ChannelMgr.it().report({ type: isIn ? Report.LoggedIn : Report.NotLoggedIn, code: Err });
    if (!isIn) {
      this.onRefused(Err);
      return;
    }
    newNames.settle();
    this.mistyped = '';
    const wanted = journey.isReturning ? this.server : this.chosen;
    this.server = List.find(({ Id }) => Id === wanted?.Id) ?? this.getCurChooseServerData(reply);
    const entersAtOnce = ChannelMgr.it().isWxGameAc() || ChannelMgr.it().isEuropean();
    if (entersAtOnce) ChannelMgr.it().setNewPlayerAuthLogin(true);
    CGame.dispatchEvent(e.e67008, entersAtOnce ? GameConfig.getError(LOADING_SERVERS) : '');
    const { name, password } = this.pending;
    if (!journey.isReturning || name !== this.current.name) this.changeAccount(name, password, State);
    if (journey.isReturning) {
      Net.getConnection().closeSocket(false, this.OnClickGoGame, this);
      return;
    }
    if (ChannelMgr.it().getNewPlayerAuthLogin()) {
      Net.getConnection().closeSocket(false, this.enterAtOnce, this);
      return;
    }
    journey.go(Step.Resting);
    CGame.dispatchEvent(e.e67001, reply as LoginReplies['S2C_Login']);
    Net.getConnection().closeSocket(false);
  }

  /** The login then offers a new start; the next page tries this account again. */
  private leaveAccount(): void {
    this.refused = this.current.name;
    this.current = NO_ONE;
  }

  private onRefused(reason: S2C_Login): void {
    const isGone = reason === S2C_Login.NoHave && this.pending.name === this.current.name;
    const isNotHis = this.pending === this.trial && reason !== S2C_Login.NoLogin;
    if (isGone) this.leaveAccount();
    else if (isNotHis) newNames.answered();
    else if (reason === S2C_Login.PassError) this.mistyped = this.pending.name;
    const isLost = isGone || isNotHis;
    if (isLost && this.tryNewName()) return;
    this.failLogin(LOGIN_TEXTS[isLost ? S2C_Login.NoHave : reason]);
  }

  private failLogin(text: TextKey | undefined): void {
    if (text) journey.stop(LMgr.TN(text), backToLogin);
  }

  /** The server played last, else the newest. */
  getCurChooseServerData({ List = [], Last = 0 }: LoginReply): ServerInfo | null {
    const servers = [...List].sort((a, b) => a.Id - b.Id);
    return servers.find((server) => server.Id === Last) ?? servers.at(-1) ?? null;
  }

  // ---- the game server -------------------------------------------------------------------------------------------

  private enterAtOnce(): void {
    this.OnClickGoGame();
    CGame.dispatchEvent(e.e67008, GameConfig.getError(ENTERING));
  }

  OnClickGoGame(): void {
    const isHeard = !journey.isReturning && !ChannelMgr.it().isWxGameAc();
    if (isHeard) SoundControl.playSoundE(SoundControl.sound_initMusic, false, true);
    Statistics.sendEvt(Statistics.start_auto_login);
    MainControl.it().connectGameServer();
  }

  /** The connection to the game server is open. */
  authenticate(): void {
    const request = { Key: this.getLoginKey(), ServerId: this.server?.Id ?? 0, CliType: '', CliId: '' };
    const { Referrer, AccID } = service('Sharing')?.inviteGiftNeedData ?? {};
    const invitation = { Referrer: Number(Referrer) || 0, AccID: Number(AccID) || 0 };
    Net.askEach('C2S_Auth', { ...request, ChannelId: 0, ...invitation });
  }

  private S2CAuth({ Err = 0 }: Received<GameReplies['S2C_Auth']>): void {
    const isIn = Err === S2C_Auth.OK;
    const type = isIn ? Report.Entered : Report.NotEntered;
    ChannelMgr.it().report({ type, code: Err, serverId: this.server?.Id });
    if (isIn) {
      CGame.msg.holdAllBut(WAY_IN);
      ChannelMgr.it().startGame();
      Net.askEach('C2S_SDKTicket', { Type: 0, ConfID: 0, SType: 0 });
      return;
    }
    this.failLogin(AUTH_TEXTS[Err]);
  }

  private S2CUser({ User, NowTime = 0, OpenTime = 0 }: Received<GameReplies['S2C_User']>): void {
    Statistics.sendEvt(Statistics.get_user_info);
    this.cleanGoGameData();
    // What was sent ahead of the record is handled with it.
    CGame.time.syncServerTime(NowTime, OpenTime);
    if (User) service('GameStart')?.takeLogin(User);
    if (!User?.Name) {
      journey.go(Step.Resting);
      nameRuler.askForName();
      return;
    }
    journey.go(Step.Loads);
    attempt(() => applyPlayerSettings(User.UserID));
    ChannelMgr.it().setPlayerInfoState(true);
    ChannelMgr.it().getWxUserInfoAc();
    // Stores are filled from the record when he goes on: what comes meanwhile is newer.
    if (ChannelMgr.it().host.holdsPlayerBack()) CGame.msg.holdAllBut(WAY_IN);
    else this.goGame();
  }

  /** In the city all files are there already. */
  goGame(): void {
    if (SceneManager.it().getCurSceneConst() === SceneConsts.City) this.C2SJoinGame();
    else ResourceMgr.it().setConnectComplete();
    CGame.msg.release();
  }

  /** What an earlier game of this page left behind. */
  cleanGoGameData(): void {
    CGame.initCityMapSuccess = false;
    SceneManager.it().isLoginGame = false;
    forgetLastGame();
  }

  sendResLoadingTime(ms: number): void {
    Net.sendMsg('C2S_LoadTime', { LoadTime: Math.ceil(ms / 1000) });
  }

  C2SJoinGame(): void {
    journey.go(Step.Joins);
    Statistics.sendEvt(Statistics.join_game);
    Net.askEach('C2S_JoinGame', {});
  }

  private S2CJoinGame(): void {
    if (journey.comesBack) {
      freeWaiting();
      whenBack(() => Net.askAgain());
    } else questions.drop();
    journey.go(Step.Plays);
    // From now on the login server knows where he has played last.
    this.chosen = null;
    CGame.ui.hiddenDelayPanel();
    Statistics.sendEvt(Statistics.join_game_complete);
    SceneManager.it().runScene(SceneConsts.City, !CGame.guild?.isNewUser);
  }

  private S2CClose({ Err = 0 }: Received<GameReplies['S2C_Close']>): void {
    const text = CLOSE_TEXTS[Err];
    if (!text) return;
    // The server hangs up next: that news would take the place of the reason.
    Net.getConnection().closeSocket(false);
    journey.stop(GameConfig.getError(text), startOver);
  }

  // ---- account and servers ---------------------------------------------------------------------------------------

  setLoginTempAcc(name: string, password: string): void {
    this.pending = { name, password, state: AccData_State._0 };
  }

  /** To somebody else's account, after which a visitor can still come back to his city. */
  changeAccount(name: string, password: string, state: AccData_State): void {
    const { current } = this;
    if (current.state === AccData_State.YK && current.name !== name)
      LocalStorageMgr.it().setVisitor(current.name, current.password);
    this.saveLocalData(name, password, state);
  }

  /** The visitor who played here before the present account; null for none. */
  getFormerVisitor(): { name: string; password: string } | null {
    const storage = LocalStorageMgr.it();
    const name = storage.getAccountText(AccountText.VISITOR) ?? '';
    const password = storage.getAccountText(AccountText.VISITOR_PASSWORD) ?? '';
    return name && password && name !== this.current.name ? { name, password } : null;
  }

  /** Whoever has mistaken his password needn't type his name again. */
  getMistypedName(): string {
    return this.mistyped;
  }

  saveLocalData(name: string, password: string, state: AccData_State): void {
    this.current = { name, password, state };
    void LocalStorageMgr.it()
      .setAccount(name, password, state)
      .then((isKept) => {
        if (!isKept && state === AccData_State.YK) askToBind();
      });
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

  /** The server that the player picks holds until he plays there. */
  chooseServer(server: ServerInfo | null): void {
    this.server = this.chosen = server;
    if (server) ChannelMgr.it().report({ type: Report.Entered, serverId: server.Id });
  }

  getServerInfoByIndex(id: number): ServerInfo | null {
    return this.servers.get(id) ?? null;
  }

  /** The host's own loading screen: a plain page has none. */
  setSubPackageLoading(close: boolean, number = 2): void {
    if (close) page.hostLoadingPage?.close();
    else page.hostLoadingPage?.showPage(number);
  }
}

/** How the login server is told of a store's account. */
export const storeQuery = (userId: string): string => `data=${userId}`;

/** The device forgets the visitor's account with the page: a name and a password bring him back. */
function askToBind(): void {
  CommonTip.showTip({
    text: LMgr.TN('login.forgotten'),
    type: TipType.TIP_TYPE_2,
    okName: LMgr.TN(REGISTER),
    onOk: () => CGame.ui.getPanel('LoginWindow')?.openRegister(),
  });
}
