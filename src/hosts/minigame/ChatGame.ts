// The mini-game of the chat platform.
import { ChannelMgr } from '#core/channel/ChannelMgr';
import type { Goods } from '#core/channel/Host';
import { page } from '#core/channel/page';
import {
  type ChatChannel,
  type ChatLogin,
  type LaunchData,
  mayReadProfile,
  type Placement,
  type Profile,
  platform,
  type SystemInfo,
} from '#core/channel/platform';
import { GameConfig } from '#core/config/GameConfig';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { service } from '#core/hub/services';
import { LMgr } from '#core/language/LMgr';
import { TimerManager } from '#core/runtime/TimerManager';
import { WXShareData } from '#data/sharing/WXShareData';
import type { Component } from '#kit/index';
import { LoginMgr } from '#login/LoginMgr';
import { e } from '#types/events';
import { CommonTip } from '#ui/common/CommonTip';
import { safeArea } from '#ui/utils/safeArea';
import { payInfo } from '../PayInfo';
import { createdRole, enteredRole } from '../roleRecord';
import { MiniGame } from './MiniGame';

/**
 * Key for `GameConfig.getError`; `tellNoLogin` shows the text found under it when the platform
 * hands back no login.
 */
const NO_LOGIN = 11001;
/**
 * Goes to `LMgr.Targs` with the server's Id to build the `sid` text that customer service
 * receives.
 */
const SERVER_NUMBER = 51623;
/** Where the game was opened from. */
const OFFICIAL_ACCOUNT = 1035;
/**
 * Has to hold numbers: `onLaunch` turns the scene into a number first, and `includes` compares
 * strictly, so '1089' would not match.
 */
const FAVOURITES = [1089, 1001];

/** A rectangle of the stage, or the part of a window that lies there. */
type Place = Partial<Placement> & { btnGropu?: Component; callbackAc?: (profile: Profile) => void };

/** Variants with an identity of their own, by the setting `wxGameType`. */
const VARIANTS: Record<number, { followers: boolean; logo?: string }> = {
  2: { followers: true },
  3: { followers: false, logo: 'login_logo_1_png' },
};

/**
 * Nearly everything here turns on `variant`. With one, the game has its own login, sends full
 * orders and reports the player's entry. Without one, `identify` gives null, so the inherited
 * `login` stops after `listen`, and `pay` sends the platform an empty request.
 */
export class ChatGame extends MiniGame {
  /** Of the platform's login and of its channel, for orders and ranks. */
  sdkLoginData: ChatLogin | null = null;
  /**
   * Starts as an empty object because an order may be made before `onChannel` has run; the fields
   * are then missing and `getOrderExtension` fills in its defaults.
   */
  sdkInintShareData: ChatChannel = {};

  /**
   * Undefined for a `wxGameType` that `VARIANTS` doesn't list: 2 and 3 give an entry, 1 gives
   * none. It is looked up anew at each access, so the settings have to be there first.
   */
  private get variant(): (typeof VARIANTS)[number] | undefined {
    return VARIANTS[GameConfig.get('wxGameType')];
  }

  override inintSdk(): void {
    // Variant 3 brings its own logo; variant 2 and builds without a variant keep the one already
    // set.
    CGame.LOGO_URL = this.variant?.logo ?? CGame.LOGO_URL;
    page.hostLoadingPage?.setVersion(GameConfig.getVerSionStr());
  }

  // ---- login ---------------------------------------------------------------------------------------------------------

  protected identify() {
    // Null tells the inherited `login` not to call `platformLogin`.
    if (!this.variant) return null;
    // For type 2 the ids are looked up under `chat2` and `chat2Game`, so a new variant needs both
    // names in the settings.
    const name = `chat${GameConfig.get('wxGameType')}`;
    // `login` copies this object into the shared `userInfo`; `getOrderExtension` reads `gameId`
    // back from there.
    const loginData = { appid: GameConfig.appId(name), gameId: GameConfig.appId(`${name}Game`) };
    return { agent: 'kvxWX', loginData };
  }

  /**
   * Runs once per session, since the inherited `login` guards it; otherwise the wheel callback
   * would be registered again with each login.
   */
  protected override listen(): void {
    super.listen();
    if (this.variant) showRewards(this.variant.followers);
    else void platform.showShareMenu({});
    void platform.onWheel({ callback: (wheel) => CGame.dispatchEvent(e.e11012, wheel) });
  }

  protected override onSystemInfo(info: SystemInfo): void {
    // Stores the info in `userInfo` first, so that it is already there when the top of the UI is
    // synced.
    super.onSystemInfo(info);
    safeArea.syncUIRootTop(true);
  }

  /**
   * Runs for the first launch and for each return to the game. The flags are set before the
   * inherited part, which may dispatch an event in the city, so its listeners find them up to
   * date. They are only switched on here: a later return from another scene leaves them as they
   * are.
   */
  protected override onLaunch(launch: LaunchData, isFirst = true): void {
    // A scene that is missing becomes NaN, which matches neither constant.
    const scene = Number(launch.scene);
    if (scene === OFFICIAL_ACCOUNT) ChannelMgr.it().setAttentionRequire(true);
    if (FAVOURITES.includes(scene)) ChannelMgr.it().setWxCollectGoGame(true);
    super.onLaunch(launch, isFirst);
  }

  protected platformLogin(): void {
    void platform.login({
      callback: (_: unknown, login: ChatLogin | undefined, device: number) => {
        // Has to come before the channel is asked for: this sets the iOS flag to true or false,
        // while `onChannel` can only switch it on. In the other order a false from here would wipe
        // out the channel's 'ios'.
        this.setDevice(device);
        // Not waited for, so `enter` may run before the channel's data has arrived.
        void platform.inintShareSdkAc({ callback: (channel) => this.onChannel(channel) });
        if (login) this.enter(login);
        else this.tellNoLogin();
      },
    });
  }

  /** As often as it takes: there is no other way on. */
  private tellNoLogin(): void {
    // The tip's button leads to `askAgain`, which asks for the login data alone. Device and
    // channel are not asked for twice, and another empty answer brings the tip back.
    CommonTip.showNetErrorTip(GameConfig.getError(NO_LOGIN), this.askAgain, this);
  }

  private askAgain(): void {
    void platform.getSdkLoginInfo({ callback: (login) => (login ? this.enter(login) : this.tellNoLogin()) });
  }

  private enter(login: ChatLogin): void {
    // Kept before the login goes out, because `referrer` and `getOrderExtension` take the uid from
    // here.
    this.sdkLoginData = login;
    // Either the reservation service logs the player in or the login server does, never both. For
    // uid 7 and token abc the server gets `uid=7&token=abc`.
    if (ChannelMgr.it().isYuYueAc()) service('YuYueMgr')?.requireYuYueLogin();
    else LoginMgr.it().C2SSDKLogin(ChannelMgr.it().agent, `uid=${login.uid}&token=${login.token}`);
  }

  private onChannel(channel: ChatChannel): void {
    this.sdkInintShareData = channel;
    if (this.variant) this.playersGroup = channel.qqgroup ?? '';
    // `Number` accepts both 1 and '1' from the channel.
    if (this.variant && Number(channel.kf) === 1) ChannelMgr.it().setHideKeFuBtn(true);
    // Holds without a variant too. Any other value leaves the flag as `setDevice` set it.
    if (channel.ispay === 'ios') ChannelMgr.it().setIsIOSOpen(true);
  }

  /**
   * Asks first whether the profile may be read. If so, it is only fetched into `wxUserInfo` and no
   * button is needed; if not, a platform button is laid over `place`, so that the player's own tap
   * gives consent.
   */
  override isShouQuanAc(place: Place, destroyButton = false): void {
    void mayReadProfile().then((allowed) => {
      if (allowed) void this.fetchProfile();
      // Windows ask while they open: a frame later they stand at their place.
      else TimerManager.it().doFrame(1, 1, () => this.coverWithButton(place, destroyButton), place);
    });
  }

  /**
   * Taking `btnGropu` out of `place` keeps the UI component itself from being handed to the
   * platform; only its measurements go there.
   */
  private coverWithButton({ btnGropu: button, ...place }: Place, destroyButton: boolean): void {
    // Its window may be closed again.
    if (button && !button.displayObject.stage) return;
    // The stage's size goes along because the rectangle is given in stage units.
    const otherData = { ...place, stageWidth: CGame.stageWidth, stageHeight: CGame.stageHeight };
    if (button) {
      // The component's own position replaces any x and y in `place`: a button of 80 by 40 at
      // (100, 200) on the stage gives x 100, y 200, btnWidth 80 and btnHeight 40.
      const { x, y } = button.localToGlobal(0, 0);
      Object.assign(otherData, { x, y, btnWidth: button.width, btnHeight: button.height });
    }
    // On consent the profile is stored before the caller hears of it. A refusal reaches the caller
    // only with `destroyButton`; otherwise `callbackAc` stays silent until a tap brings consent.
    const callback = (profile: Profile): void => {
      const allowed = profile.errMsg === 'getUserInfo:ok';
      if (allowed) this.isRequireWxInfo(profile);
      if (allowed || destroyButton) place.callbackAc?.(profile);
    };
    void platform.createUserInfoButton({ otherData, destroyBtnStata: destroyButton, callback });
  }

  // ---- the player ----------------------------------------------------------------------------------------------------

  override createRole(): void {
    void platform.createRole(createdRole());
  }

  override gotoGame(): void {
    // Unlike `createRole`, this is reported only by variants.
    if (this.variant) void platform.gotoGame(enteredRole());
  }

  protected override referrer(): string[] {
    if (!ChannelMgr.it().isYuYueAc()) return super.referrer();
    // Links then carry the platform's uid and no `AccID`. Before the login the list is empty, so
    // `shareQuery` adds nothing.
    return this.sdkLoginData ? [`Referrer=${this.sdkLoginData.uid}`] : [];
  }

  override isShareAd(kind: number): boolean {
    return WXShareData.it().getHasAds(kind);
  }

  // ---- payment -------------------------------------------------------------------------------------------------------

  override getOrderExtension(goods: Goods): Record<string, string> {
    // Without a variant the order carries no extra fields, and `loginData` has no `gameId` to
    // offer.
    if (!this.variant) return {};
    const { chid = '', subchid = '' } = this.sdkInintShareData;
    const { loginData, wxSystemInfo } = ChannelMgr.it().userInfo;
    // All values are sent as text. `appid` carries the `gameId` from `identify`, not its `appid`.
    // The detour through `Number` evens out the price: '6.00' becomes '6'.
    return {
      who: String(App.P.getUserId()),
      deviceid: String(this.sdkLoginData?.uid ?? ''),
      appid: String(loginData['gameId']),
      serverid: String(LoginMgr.it().getServerInfo()?.Id ?? ''),
      level: String(App.P.getRoleLev()),
      transactionid: '',
      wid: String(goods.CpID),
      currencyamount: String(Number(goods.Money)),
      virtualcoinamount: String(goods.Cash),
      channelid: `xcx${chid}`,
      subchid: String(subchid),
      system: wxSystemInfo?.platform ?? '',
      ip: '',
    };
  }

  override pay(goods: Goods, orderId: string): void {
    const needData = {};
    // Without a variant the platform gets neither order nor price, just the empty `needData`.
    if (!this.variant) {
      void platform.pay({ needData });
      return;
    }
    const info = payInfo(goods, orderId);
    // Evened out as in `getOrderExtension`, so '6.00' is sent as '6', and the same text fills both
    // price fields below.
    const price = String(Number(info.money));
    void platform.pay({
      needData,
      serverid: info.serverId,
      level: App.P.getRoleLev(),
      transactionid: info.orderid,
      wid: info.cpId,
      currencyamount: price,
      money: price,
      virtualcoinamount: info.cfgCash,
      vip: info.vipLv,
      playerName: info.playerName,
      userid: info.playerId,
      goodsname: info.name,
      ticket: info.ticket,
      payUrl: info.url,
      maiDianRequire: info.maiDianRequire,
      ...this.answers,
    });
  }

  // ---- services ------------------------------------------------------------------------------------------------------

  override JumpKeFu(): void {
    void platform.clickOnLineKeFuAc({
      vip: App.P.getVip(),
      sid: LMgr.Targs(SERVER_NUMBER, LoginMgr.it().getServerInfo()?.Id ?? ''),
      userid: App.P.getUserId(),
      nickname: App.P.getName(),
      level: App.P.getRoleLev(),
      ispay: 0,
    });
  }

  override copyText(textStr: string): boolean {
    void platform.setClipboardData({ textStr });
    // Answers at once, without waiting for the platform to finish copying.
    return true;
  }

  override setMinGameFPSAc(fps: number): void {
    void platform.setFramesAc(Number(fps));
  }

  override setValidLevel(): void {
    void platform.gotoValidlevel({ maiDianRequire: ChannelMgr.it().isMaiDianRequireAc() });
  }

  override setMinGameVibrateLong(): void {
    void platform.setVibrateLong({});
  }
}

/** Players' groups are on every variant; reminders, the official account and favourites only where it has followers. */
function showRewards(followers: boolean): void {
  const channel = ChannelMgr.it();
  channel.setOneKeyJoinQun(true);
  channel.setSubscribeState(followers);
  channel.setAttentionGZHState(followers);
  channel.setWeiDuanState(followers);
  // `&&=` can only switch the flag off: true stays true with followers and becomes false without
  // them, while false stays false in either case.
  ChannelMgr.firstGoGameAttentionRP &&= followers;
  ChannelMgr.firstGoGameCollectionRP &&= followers;
  WXShareData.DayShareUI = true;
}
