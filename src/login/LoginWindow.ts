// The login screen: one page at a time, from the first tap to the game server.
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { GameConfig } from '#core/config/GameConfig';
import { CGame } from '#core/hub/CGame';
import { service } from '#core/hub/services';
import { LMgr } from '#core/language/LMgr';
import { journey } from '#core/start/journey';
import { delay, resources } from '#engine/index';
import type { Button } from '#kit/index';
import { AccData_State, LONGEST, type LoginReplies, type ServerInfo } from '#protocol/index';
import { ColorDef } from '#types/ColorDef';
import { ConstUI } from '#types/ConstUI';
import { e } from '#types/events';
import { UI_LoginWnd } from '#ui/bindings/LoginRes';
import type { TextKey } from '#ui/bindings/texts';
import { UIWindow } from '#ui/framework/UIWindow';
import { notices } from '#ui/utils/notices';
import { LoginChangeUser, LoginRegister } from './LoginForm';
import { LoginMgr } from './LoginMgr';
import { groupServers, LoginServerList } from './LoginServerList';
import { nameRuler } from './nameRuler';
import { PanningPicture } from './PanningPicture';
import { ReservationPage } from './ReservationPage';
import { LoginCurrentServer } from './serverViews';

/** Pages of the view. */
const enum LoginPage {
  /**
   * The numbers are indices into the view's Page controller, which `page` reads and writes
   * directly, so they must follow the order of the pages there.
   */
  PAGE_GUEST = 0,
  PAGE_USER = 1,
  PAGE_CURRENT_SERVER = 2,
  PAGE_SERVER_LIST = 3,
  PAGE_CREATE_USER = 4,
  /** The channel logs the player in, by itself or after a tap. */
  PAGE_SDK_LOGIN = 5,
  PAGE_SDK_BTN_LOGIN = 6,
  PAGE_YUYUE = 7,
  /** Of the store build: without and with a visitor's account. */
  PAGE_NATIVE_GUEST = 8,
  PAGE_NATIVE_USER = 9,
}

/** ms of waiting that need no circle. */
const SHORT_WAIT = 1000;
const CONNECTING = 20001;
const ACCOUNT = 10010;
const START = 10025;
const ENTER = 10028;

export class LoginWindow extends UIWindow<UI_LoginWnd> {
  static {
    this.register(UI_LoginWnd, { name: 'LoginWindow', is: ['background', 'lasting'] });
  }

  private background!: PanningPicture;
  private changeUser!: LoginChangeUser;
  private registerForm!: LoginRegister;
  private currentServer!: LoginCurrentServer;
  private serverList!: LoginServerList;
  /**
   * Made by the first beginReservation and then kept. While it's null, the listeners that ask for
   * it do nothing.
   */
  private reservation: ReservationPage | null = null;
  /**
   * Ids rather than a count: a finger that reports both touchEnd and releaseOutside is taken out
   * once, where a count would fall below zero.
   */
  private readonly touches = new Set<number>();

  override onInit(): void {
    const { view } = this;
    for (const [button, text] of this.buttonTexts()) button.title = LMgr.TN(text);
    view.txtCreateName.maxChars = LONGEST.ruler;
    // Read before anything turns it red, so that the next change of the text can bring the normal
    // colour back.
    const ink = view.txtTip.color;
    view.txtCreateName.onChange(() => {
      view.txtTip.color = ink;
    }, this);
    view.txtCreateName.onCut(() => {
      view.txtTip.color = ColorDef.red;
    }, this);
    view.txtTip.text = LMgr.Targs('login.ruler', LONGEST.ruler);
    view.txtVerInfo.text = GameConfig.getVerSionStr();
    view.bgTitle.url = CGame.LOGO_URL;
    this.changeUser = this.own(LoginChangeUser.on(view.comChangeUser));
    this.registerForm = this.own(LoginRegister.on(view.comRegister));
    this.currentServer = this.own(LoginCurrentServer.on(view.btnCurrentServer));
    // Going back only returns to the page of the current server; the choice changes through
    // onServerChosen alone.
    this.serverList = this.own(
      LoginServerList.on(view.comServerList, this.onServerChosen.bind(this), () => this.showServer()),
    );
    this.background = new PanningPicture(view.comBg.bgLoader, (continues) => {
      if (!continues) view.showBg.play();
      // PanningPicture reads this flag just before it calls back. Set any earlier, it would keep
      // the picture from continuing that of the screen before; once set, a later picture starts in
      // the middle.
      CGame.IsOpenLoginUI = true;
    });
    this.begin();
  }

  private buttonTexts(): [Button, TextKey][] {
    const { btnLogin, btnRegister, btnChangeUser, btnNotice, btnLanguage, btnCreate } = this.view;
    return [
      [btnLogin, START],
      [btnRegister, 23466],
      [btnChangeUser, 23470],
      [btnNotice, 23479],
      [btnLanguage, 53208],
      [btnCreate, 23480],
    ];
  }

  /** The player has come back from the game. */
  ResetToLogin(): void {
    // A window that isn't initialised needs no reset, as onInit calls begin itself.
    if (this.isInited) this.begin();
  }

  /** Until the server listens, a tap would be lost. */
  private begin(): void {
    if (ChannelMgr.it().isYuYueAc()) {
      this.beginReservation();
      // Leaves out loginConnect: during reservations the login goes through ReservationPage.
      return;
    }
    if (GameConfig.useSdk()) this.showChannelLogin(false);
    else this.showAccount();
    this.setReady(false);
    // A circle may still be turning from the attempt before.
    this.stopWaiting();
    ChannelMgr.it().setPlayerInfoState(false);
    LoginMgr.it().loginConnect();
  }

  /** The game hasn't opened yet. */
  private beginReservation(): void {
    // Kept when the player returns: the constructor adds click handlers to the view's buttons, and
    // a second instance would make each tap count twice.
    this.reservation ??= new ReservationPage(this.view);
    this.showChannelLogin(false);
    // showChannelLogin returns early without an SDK, so the page has to be set here for that case.
    this.page = reservationPage();
    this.stopWaiting();
    void this.reservation.login();
  }

  private setReady(ready: boolean): void {
    const { btnLogin, btnRegister, btnChangeUser } = this.view;
    for (const button of [btnLogin, btnRegister, btnChangeUser]) button.enabled = ready;
  }

  protected override regEvent(): void {
    const { view } = this;
    view.btnLogin.onClick(this.onStart, this);
    view.btnChangeUser.onClick(this.onChangeUser, this);
    view.btnRegister.onClick(this.onRegister, this);
    view.btnRandom.onClick(this.onRandomName, this);
    view.btnCreate.onClick(this.onCreate, this);
    view.btnNotice.onClick(() => CGame.ui.showPanel('NoticWnd'), this);
    view.btnLanguage.onClick(() => CGame.ui.showPanel('LoginSwitchLanguageWnd'), this);
    view.btnCurrentServer.onClick(this.onOpenServers, this);
    view.on('touchBegin', (touch) => this.touches.add(touch.touchId), this);
    // Both ways of lifting a finger must take its id out. One left behind would keep the picture
    // standing still.
    view.on('touchEnd', (touch) => this.touches.delete(touch.touchId), this);
    view.on('releaseOutside', (touch) => this.touches.delete(touch.touchId), this);
    view.on('frame', this.pan, this);
    this.listen(e.e66000, () => this.reservation?.showState());
    this.listen(e.e67000, this.onConnected);
    this.listen(e.e67001, this.onServers);
    this.listen(e.e67002, this.onNameNeeded);
    this.listen(e.e67003, this.showChannelLogin);
    this.listen(e.e67004, this.onAccountLost);
    this.listen(e.e67005, this.onMessage);
    this.listen(e.e67006, this.showWaiting);
    this.listen(e.e67007, this.stopWaiting);
    this.listen(e.e67008, this.onChannelStatus);
    this.listen(e.e99999, this.checkWaiting);
  }

  protected override onDestroyChildren(): void {
    // Besides freeing the picture, this takes the size listener off its parent and keeps a load
    // that ends late from showing anything.
    this.background.remove();
  }

  private get page(): LoginPage {
    return this.view.Page.selectedIndex;
  }

  private set page(page: LoginPage) {
    // Change pages through this setter, not through the controller: the notice and language
    // buttons are brought up to date only here.
    this.view.Page.selectedIndex = page;
    const showsExtras = page === LoginPage.PAGE_CURRENT_SERVER || page === LoginPage.PAGE_SERVER_LIST;
    this.view.btnNotice.visible = showsExtras && ChannelMgr.it().getIsShowNotic();
    // A new language begins with a fresh page, which would cut short what an app still has to load.
    this.view.btnLanguage.visible =
      ChannelMgr.it().getIsShowSwitchLanguage() && !service('CheckVersion')?.exdownZipStr();
  }

  // ---- account ---------------------------------------------------------------------------------------------------

  private showAccount(): void {
    // A known account changes the page, the title of the button and the name together; without one
    // the name is emptied, so that no earlier one stays.
    const known = LoginMgr.it().hasLocalAccount();
    this.page = known ? LoginPage.PAGE_USER : LoginPage.PAGE_GUEST;
    this.view.btnLogin.title = LMgr.TN(known ? ENTER : START);
    this.view.txtUserName.text = known ? LMgr.Targs(ACCOUNT, LoginMgr.it().getAccount()) : '';
  }

  private onConnected(): void {
    this.setReady(true);
    this.stopWaiting();
    // For who measures the start: by the next frame the buttons have been drawn.
    delay(0, () => performance.mark?.('login'));
    // The store build is asked about first, so it wins even where useSdk is true as well.
    if (ChannelMgr.it().isMirtashen()) this.showStoreAccount();
    else if (GameConfig.useSdk()) ChannelMgr.it().login();
    else this.showAccount();
  }

  private onAccountLost(isUnknown?: 1): void {
    // With 1 the register form gives way to the account page; otherwise an open form is left as it
    // is.
    if (isUnknown) this.registerForm.hide();
    this.showAccount();
  }

  /** Impatient taps ask for nothing twice. */
  private onStart(): void {
    const login = LoginMgr.it();
    if (journey.isUnderWay) return;
    if (this.page === LoginPage.PAGE_SDK_BTN_LOGIN) {
      ChannelMgr.it().login();
      // Leaves before showWaiting: on this page the tap only hands over to the channel.
      return;
    }
    // Shown at once, without the delay of checkWaiting. If no journey gets under way, the next
    // check takes the circle away again.
    this.showWaiting();
    if (this.page === LoginPage.PAGE_GUEST) void login.startAsVisitor();
    else if (this.page === LoginPage.PAGE_USER) login.C2SLogin(login.getAccount(), login.getPassword());
    else login.OnClickGoGame();
  }

  private onChangeUser(): void {
    const login = LoginMgr.it();
    if (journey.isUnderWay) return;
    // On the two store pages this button is the one that starts: showStoreAccount has given it the
    // START title. On other pages it opens the form for changing the account.
    if (this.page === LoginPage.PAGE_NATIVE_GUEST) void login.startAsVisitor();
    else if (this.page === LoginPage.PAGE_NATIVE_USER)
      login.C2SLogin(login.getAccount(), login.getPassword());
    else this.changeUser.show();
  }

  private onRegister(): void {
    if (ChannelMgr.it().isMirtashen()) ChannelMgr.it().host.loginToStore();
    else this.openRegister();
  }

  /**
   * Unlike onRegister this doesn't ask for the store build, so it opens the form in each case.
   */
  openRegister(): void {
    this.registerForm.show();
  }

  // ---- the channel's login ---------------------------------------------------------------------------------------

  /** `needsTap`: the channel wants to be asked by the player. */
  private showChannelLogin(needsTap: boolean): void {
    // This also answers an event, which must not move a build without SDK to a channel page.
    if (!GameConfig.useSdk()) return;
    if (ChannelMgr.it().isYuYueAc()) this.page = reservationPage();
    else this.page = needsTap ? LoginPage.PAGE_SDK_BTN_LOGIN : LoginPage.PAGE_SDK_LOGIN;
    this.view.autoLoginDes.text = GameConfig.getError(CONNECTING);
  }

  private onChannelStatus(text: string): void {
    // A status that arrives after the page has changed is dropped.
    if (this.page === LoginPage.PAGE_SDK_LOGIN) this.view.autoLoginDes.text = text;
  }

  /** The store's account logs in by itself; a visitor may go on as one. */
  private showStoreAccount(): void {
    const login = LoginMgr.it();
    // States below YK count as visitors too.
    const isVisitor = login.getAccountState() <= AccData_State.YK;
    // Where there is a local account that isn't a visitor's, no page is set: the login is handed
    // to the store, and the page stays as it was.
    if (!login.hasLocalAccount()) this.page = LoginPage.PAGE_NATIVE_GUEST;
    else if (isVisitor) this.page = LoginPage.PAGE_NATIVE_USER;
    else ChannelMgr.it().host.loginToStore(login.getAccount());
    this.view.txtUserName.text = isVisitor ? LMgr.Targs(ACCOUNT, login.getAccount()) : '';
    this.view.btnChangeUser.title = LMgr.TN(START);
  }

  // ---- servers ---------------------------------------------------------------------------------------------------

  private onServers(reply: LoginReplies['S2C_Login']): void {
    this.stopWaiting();
    // groupServers needs rising ids. The copy leaves the reply, which is passed on below, in its
    // own order; a reply without a list counts as an empty one.
    const servers = [...(reply.List ?? [])].sort((a, b) => a.Id - b.Id);
    this.view.btnLogin.title = LMgr.TN(ENTER);
    // The groups go in before the current server is set, so that the refresh in setCurrentServerID
    // draws the new rows with the right mark.
    this.serverList.setData(groupServers(servers, reply.LoginList ?? []));
    this.updateCurrentServer(LoginMgr.it().getCurChooseServerData(reply));
    this.showServer();
    notices.showNoticAC();
  }

  private showServer(): void {
    this.page = LoginPage.PAGE_CURRENT_SERVER;
  }

  private onOpenServers(): void {
    // The list opens at the first group with servers, not at the one the player last looked at.
    this.serverList.resetPage();
    this.page = LoginPage.PAGE_SERVER_LIST;
  }

  private onServerChosen(server: ServerInfo): void {
    this.showServer();
    this.updateCurrentServer(server);
  }

  private updateCurrentServer(server: ServerInfo | null): void {
    // LoginMgr, the button and the list are told together here, so that the server shown is the
    // one that will be entered. With null the first two are still told, but the list keeps its
    // last mark.
    LoginMgr.it().chooseServer(server);
    this.currentServer.setData(server);
    if (server) this.serverList.setCurrentServerID(server.Id);
  }

  // ---- the ruler's name ------------------------------------------------------------------------------------------

  private onNameNeeded(): void {
    this.stopWaiting();
    this.page = LoginPage.PAGE_CREATE_USER;
    this.onRandomName();
    // His kingdom welcomes him with it: it comes while he thinks of a name.
    resources.load(ConstUI.newGuideTopImage);
  }

  private onRandomName(): void {
    // Replaces whatever the field holds, a name typed by the player included.
    this.view.txtCreateName.text = nameRuler.getRandomUserName();
  }

  private onCreate(): void {
    // While a journey is under way further taps are dropped, so the name isn't sent twice.
    if (!journey.isUnderWay) nameRuler.createNameRequire(this.view.txtCreateName.text);
  }

  // ---- messages and waiting --------------------------------------------------------------------------------------

  private onMessage(text: string, done?: () => void, owner?: object): void {
    // Without `done` the window gets undefined, which it accepts as no callback. `call` gives the
    // callback its owner as `this`.
    CGame.ui.showPanel('LoginTipWnd', text, done && (() => done.call(owner)));
  }

  private showWaiting(): void {
    // The index doubles as the state of the circle: checkWaiting reads it, so that the animation
    // isn't started anew every second.
    this.view.ShowWaiting.selectedIndex = 1;
    this.view.movWaiting.play(undefined, undefined, -1);
  }

  private stopWaiting(): void {
    this.view.ShowWaiting.selectedIndex = 0;
    this.view.movWaiting.stop();
  }

  /** Every second. */
  private checkWaiting(): void {
    if (ChannelMgr.it().isYuYueAc()) this.reservation?.check();
    // A journey that has waited 400 ms at one check shows no circle yet; at the next, with about
    // 1400 ms, it does. When the journey ends, the circle goes at the following check.
    if (!journey.isUnderWay) this.stopWaiting();
    else if (journey.waited >= SHORT_WAIT && this.view.ShowWaiting.selectedIndex === 0) this.showWaiting();
  }

  /** Not while a finger is down. */
  private pan(): void {
    // Runs every frame, but `step` keeps its own pace and returns early between moves.
    if (this.touches.size === 0) this.background.step();
  }
}

/** The service decides whether players may reserve at this time. */
const reservationPage = (): LoginPage =>
  ChannelMgr.it().getServerYuYue() === 1 ? LoginPage.PAGE_YUYUE : LoginPage.PAGE_SDK_LOGIN;
