// The native app around the page: what it tells of itself, and what it does for the client.
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { type Goods, Host, type ShareRequest } from '#core/channel/Host';
import { identity } from '#core/channel/identity';
import { Statistics } from '#core/channel/Statistics';
import { callShell, onShell, readValue } from '#core/channel/shell';
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { parseJson } from '#core/runtime/parseJson';
import { SceneManager } from '#core/scenes/SceneManager';
import { CheckVersion, UpdatePage } from '#core/update/CheckVersion';
import { LoginMgr } from '#login/LoginMgr';
import { AccData_State } from '#protocol/index';
import { e } from '#types/events';
import { CommonTip } from '#ui/common/CommonTip';
import { channelLogin, pageQuery } from '../channelLogin';
import { payInfo } from '../PayInfo';
import { Sharing } from '../Sharing';
import type { ChannelKit } from './ChannelKit';
import { channelOf, type NativeChannel } from './channels';
import { StoreBuild } from './StoreBuild';

/** Told to apps that want to hear of it. */
const enum Report {
  RoleCreated = 7,
  LevelUp = 9,
  VipUp = 10,
}

/**
 * The last level that counts: reaching 30 is still sent to the statistics, 31 is not.
 */
const LAST_COUNTED_LEVEL = 30;
/**
 * For other agents `createRole` does nothing at all, neither for the kit nor as a report.
 */
const ROLE_AGENTS = ['deraderEDI', 'zarazerAdadura'];
/**
 * `showProgress` takes exactly this value as the end of loading.
 */
const LOADED = 100;
/** A picture was chosen. */
const CHOSEN = '6';

/**
 * Talks to the app in messages: `callShell` sends a `c2n_` question, and the answer comes later
 * through the handler registered for its `n2c_` name. Since answers come in any order, steps that
 * need several of them check for all and are tried again at each arrival. Store builds go through
 * `store`, other apps through the `kit` of their channel.
 */
export class NativeSDK extends Host {
  private settingsRead = false;
  /**
   * Null until both settings and channel name are known, or until `login` needs it; hence the
   * optional calls below.
   */
  private kit: ChannelKit | null = null;
  private readonly store = new StoreBuild();
  /**
   * The reward of the video asked for last; a new request replaces it.
   */
  private onVideoWatched: (() => void) | null = null;
  /**
   * Waits for the app's answer to `c2n_chooseImgBase64`.
   */
  private onPicture: ((picture: string, state: string) => void) | null = null;

  constructor() {
    super();
    // Keyed by the names the app calls. Each handler gets plain text, so numbers and objects have
    // to be read out of it.
    const answers: Record<string, (text: string) => void> = {
      // Decides which way payment, videos and statistics go; until it comes, `isStoreBuild` keeps
      // the value it had.
      n2c_pkgname: (name) => {
        identity.isStoreBuild = name === StoreBuild.PKG_NAME;
      },
      n2c_channelName: (name) => this.onChannelName(name),
      n2c_version: (version) => this.onPhoneVersion(Number(version)),
      // A version also shows that the app answers such calls: `showStartText` and `choosePicture`
      // depend on it.
      n2c_pkgVersion: (text) => {
        this.packageVersion = readValue(text, 'versionName');
        this.showLoadingScreen();
      },
      n2c_loginImgPosX: (position) => {
        CGame.LoginImgPosX = Number(position);
      },
      n2c_login: (text) => this.store.onLogin(text),
      n2c_bind: (text) => withUserId(text, (uid) => this.store.onBind(uid)),
      n2c_switch: (text) => this.onSwitch(text),
      n2c_code: (text) => CGame.dispatchEvent(e.e70001, [text]),
      // Proofs of payment matter to the store alone; in other builds they are dropped.
      n2c_pay: (proof) => identity.isStoreBuild && this.store.onPaid(proof),
      n2c_video: (state) => this.onVideo(state),
      n2c_chooseImgBase64: (text) => this.onPictureChosen(text),
      n2c_error: (text) => CommonTip.showTip({ text }),
    };
    // Registered before the first question goes out, so that an app that answers at once finds its
    // handler.
    for (const [name, answer] of Object.entries(answers)) onShell(name, answer);
    for (const question of ['c2n_pkgname', 'c2n_channelName', 'c2n_pkgVersion', 'c2n_getloginImgPosX'])
      callShell(question);
  }

  /**
   * Looked up by name at each access, so it follows `channelName` as soon as that is set.
   */
  private get channel(): NativeChannel {
    return channelOf(this.channelName);
  }

  // ---- start ---------------------------------------------------------------------------------------------------------

  override inintSdk(): void {
    this.settingsRead = true;
    // Does nothing yet if the app hasn't told its name; `onChannelName` then tries again.
    this.startKit();
    this.showLoadingScreen();
  }

  /** Over the app's own launch screen, as soon as the settings are there. */
  private showLoadingScreen(): void {
    // Called from both sides, by the settings and by the version, so the later one opens the
    // screen. Once a scene is up it stays away, or a late answer would cover the game.
    if (this.settingsRead && this.packageVersion && !SceneManager.it().getCurScene())
      CheckVersion.it().setCheckVersionUIType(UpdatePage.Starting);
  }

  private onChannelName(name: string): void {
    this.channelName = name;
    this.playsVideos = this.channel.playsVideos === true;
    this.hasResourcePacks = this.channel.hasResourcePacks === true;
    if (this.channel.logo) CGame.LOGO_URL = this.channel.logo;
    // Asked only now, because `onPhoneVersion` compares the answer with a limit that belongs to
    // the channel.
    callShell('c2n_version');
    this.startKit();
  }

  /** Once both the settings and the app's name are there, whichever comes last. */
  private startKit(): void {
    // The check for `kit` keeps a repeated answer from making and initialising a second one.
    if (!this.settingsRead || !this.channelName || this.kit) return;
    this.kit = this.channel.makeKit();
    this.kit.Init();
  }

  private onPhoneVersion(version: number): void {
    // With a limit of 9, system 8 loses the full effects and 9 keeps them. A channel without a
    // limit counts as 0, and a version that isn't a number compares as false, so both leave the
    // effects on.
    if (version < (this.channel.firstSystemWithEffects ?? 0)) CGame.IsOpenFullEffect = false;
  }

  override showProgress(percent: number): void {
    callShell('c2n_progress', String(percent));
    // Lower values are only passed on. At 100 the client's loading screen goes first, then the
    // app's dialog.
    if (percent !== LOADED) return;
    CheckVersion.it().onDestroyVersionLoadingUI();
    callShell('c2n_closeDialog');
  }

  override reload(): void {
    callShell('c2n_reloadgame');
    callShell('n2c_exiGameState', '0');
    // Comes last, after the app has been told of the reload.
    super.reload();
  }

  /** On the update screen, which stays until the login. */
  override showStartText(text: string): void {
    if (this.packageVersion) CGame.dispatchEvent(e.e73002, text);
  }

  // ---- login and the player ------------------------------------------------------------------------------------------

  override login(): void {
    this.kit ??= this.channel.makeKit();
    // The kit calls back at once if it has logged in already, else later. The page's own query
    // serves where the kit names no `sortUrl`.
    this.kit.Login((user) => channelLogin(user, user.sortUrl ?? pageQuery()));
  }

  /**
   * With an account the store logs in directly. Without one the app is asked, and its answer
   * reaches `store.onLogin` through `n2c_login`.
   */
  override loginToStore(account = ''): void {
    if (account) this.store.nativeLogin(account);
    else callShell('c2n_login');
  }

  override c2nBind(account: string): void {
    callShell('c2n_bind', account);
  }

  override c2nSwitch(account: string): void {
    callShell('c2n_switch', account);
  }

  private onSwitch(text: string): void {
    // The kit has to forget its login before `loginInit`: otherwise `Login` would hand the old
    // account straight back instead of waiting for the new one.
    if (this.playsVideos) {
      this.kit?.forgetLogin();
      ChannelMgr.it().loginInit();
      callShell('c2n_switch');
    } else {
      // The account is changed first, so that the login that follows already uses it. An answer
      // without an id changes nothing.
      withUserId(text, (uid) => {
        LoginMgr.it().changeAccount(String(uid), String(uid), AccData_State.Bind);
        ChannelMgr.it().loginInit();
      });
    }
  }

  /** Players who have come far need the packs that others load while they play. */
  override holdsPlayerBack(): boolean {
    const isSenior = App.P.getMainCityLev() >= Global.it().getSeniorPlayerMainLv();
    // Only a senior player with packs still to load is held back; the download starts here, and
    // true tells the caller to wait.
    if (!isSenior || !CheckVersion.it().exdownZipStr()) return false;
    CheckVersion.it().seniorPlayerDownAc();
    return true;
  }

  override createRole(): void {
    if (!ROLE_AGENTS.includes(ChannelMgr.it().agent)) return;
    this.kit?.upSdkRoleInfo();
    this.report({ type: Report.RoleCreated });
  }

  override gotoGame(): void {
    this.kit?.upSdkRoleInfo();
  }

  override firstGoWorld(): void {
    this.kit?.firstGoWorld();
  }

  override RoleLevelUp(): void {
    const level = App.P.getRoleLev();
    // Only store builds count levels; the report and the kit below hear of every one.
    if (identity.isStoreBuild && level <= LAST_COUNTED_LEVEL) Statistics.sendEvt(Statistics.elv(level));
    this.report({ type: Report.LevelUp, playerLv: level });
    this.kit?.upSdkRoleInfo();
  }

  override cityLevelUp(): void {
    this.kit?.upSdkRoleInfo();
  }

  override renamed(): void {
    this.kit?.upSdkRoleInfo();
  }

  override RoleVipUp(): void {
    this.report({ type: Report.VipUp, vipLv: App.P.getVip() });
    this.kit?.upSdkRoleInfo();
  }

  override report(event: object): void {
    // Channels that don't set `hearsReports` get nothing. `sendEvent` uses the same message but
    // depends on the store build instead.
    if (this.channel.hearsReports) callShell('c2n_af', event);
  }

  override sendEvent(name: string): void {
    if (identity.isStoreBuild) callShell('c2n_af', name);
  }

  // ---- payment and videos --------------------------------------------------------------------------------------------

  override getOrderExtension(goods: Goods): Record<string, string> {
    return this.kit?.getC2SOrderExt(goods) ?? {};
  }

  override pay(goods: Goods, orderId: string): void {
    // The store gets the goods as they are, while a kit gets the full `payInfo` record.
    if (identity.isStoreBuild) this.store.pay(goods, orderId);
    else this.kit?.Pay(payInfo(goods, orderId));
  }

  override isShareAd(): boolean {
    return identity.isStoreBuild || this.playsVideos;
  }

  /** Nothing is shared from apps: the same rewards are earned by videos. */
  override share(request: ShareRequest): void {
    // Comes before the check, so the request is registered with `Sharing` even where no video
    // follows.
    const kind = Sharing.it().begin(request);
    if (kind === null || !this.isShareAd()) return;
    // Set before the video is asked for, so that it is ready when the app reports the reward.
    // Nothing is credited until then.
    this.onVideoWatched = () => Sharing.it().succeed(kind, request.needData);
    if (identity.isStoreBuild) this.store.playVideo(kind);
    else if (Sharing.it().isVideo(kind))
      callShell('c2n_video', { adType: 1, adUnitId: Sharing.it().pickVideo(kind) });
  }

  private onVideo(state: string): void {
    // Cleared after use, so a second 'reward' for the same video credits nothing. Other states
    // leave it waiting.
    if (state === 'reward') {
      this.onVideoWatched?.();
      this.onVideoWatched = null;
    }
    // The store hears of every state, not just of rewards, and after the player has been credited.
    if (identity.isStoreBuild) this.store.onVideo(state);
  }

  // ---- services ------------------------------------------------------------------------------------------------------

  override JumpKeFu(): void {
    this.kit?.setShowKeFuUI();
  }

  override openSDKSetAc(): void {
    this.kit?.showSdkSetUI();
  }

  override copyText(text: string): boolean {
    callShell('c2n_copy', text);
    // Says yes without waiting for the app, which sends no result for this.
    return true;
  }

  override choosePicture(done: (picture: string) => void, onRefusal?: (why: number) => void): void {
    // An app that hasn't told its version isn't asked; the inherited way is used instead.
    if (!this.packageVersion) {
      super.choosePicture(done, onRefusal);
      return;
    }
    // The state comes as text and is compared as such; the caller gets it as a number, as in the
    // mini-games.
    this.onPicture = (picture, state) => (state === CHOSEN ? done(picture) : onRefusal?.(Number(state)));
    callShell('c2n_chooseImgBase64', { chooseType: 10_000, exData: null });
  }

  private onPictureChosen(text: string): void {
    this.onPicture?.(readValue(text, 'base64Str'), readValue(text, 'imageState'));
    // One answer per request: a repeated one finds no callback and is ignored.
    this.onPicture = null;
  }
}

/** Runs with the id that the app names; damaged answers are ignored. */
function withUserId(text: string, run: (uid: string | number) => void): void {
  const answer = parseJson(text) as { uid?: string | number } | undefined;
  // An id of 0 or '' counts as missing too. The text {"uid":"42"} runs the callback with '42'.
  if (answer?.uid) run(answer.uid);
}
