// The one place that knows in which kind of build the client runs, and that speaks to the distribution channel.
import { capabilities, type Runtime } from '#engine/index';
import { ActivityTab } from '#types/activities';
import { e } from '#types/events';
import { SceneConsts } from '#types/screens';
import { GameConfig } from '../config/GameConfig';
import { Global } from '../config/Global';
import { CGame } from '../hub/CGame';
import { service } from '../hub/services';
import { Net } from '../net/Net';
import { SceneManager } from '../scenes/SceneManager';
import { backToLogin } from '../start/backToLogin';
import type { ShareRequest } from './Host';
import { identity, type UserInfo } from './identity';
import { ChannelOperations } from './operations';
import { page } from './page';

/** Review builds hide payment for good, others for the player's first minutes. */
const DELAYED = 1;

const isInCity = (): boolean => SceneManager.it().getCurSceneConst() === SceneConsts.City;

const runsAs = (runtime: Runtime): boolean => capabilities.runtime === runtime;

export class ChannelMgr extends ChannelOperations {
  private static readonly instance = new ChannelMgr();
  /** The main screen has yet to tell a minor that the time is over. */
  static isShowFangChengMiTip = false;
  /** Red points of what the chat platform rewards: reminders, following, favourites. */
  static subscribeRP = false;
  static attentionGZHRP = false;
  static firstGoGameAttentionRP = true;
  static firstGoGameCollectionRP = true;

  static it(): ChannelMgr {
    return ChannelMgr.instance;
  }

  get userInfo(): UserInfo {
    return identity.user;
  }

  set userInfo(user: UserInfo) {
    identity.user = user;
  }

  get agent(): string {
    return this.userInfo.agent;
  }

  set agent(name: string) {
    this.userInfo.agent = name;
  }

  getUserInfo(): UserInfo {
    return this.userInfo;
  }

  // ---- the build -----------------------------------------------------------------------------------------------------

  /** The chat platform's mini-game. */
  isWxGameAc(): boolean {
    return runsAs('minigame') && page.ZorvGameType === undefined;
  }

  /** The short-video platform's. */
  isTouTiaoGameAc(): boolean {
    return runsAs('minigame') && page.ZorvGameType === 1;
  }

  isXiaomiGameAc(): boolean {
    return runsAs('quickgame1');
  }

  isOppoGameAc(): boolean {
    return runsAs('quickgame2');
  }

  isMeiZuGameAc(): boolean {
    return page.mz !== undefined;
  }

  isQuickGame(): boolean {
    return this.isXiaomiGameAc() || this.isOppoGameAc() || this.isMeiZuGameAc();
  }

  isMiniGame(): boolean {
    return this.isWxGameAc() || this.isTouTiaoGameAc() || this.isQuickGame();
  }

  /** An app with rewarded videos. */
  isNativeAd(): boolean {
    return this.host.playsVideos;
  }

  isNativeSDK(): boolean {
    return runsAs('native');
  }

  /** The publisher's own build in the app store. */
  isMirtashen(): boolean {
    return identity.isStoreBuild;
  }

  isEuropean(): boolean {
    return identity.isEuropean();
  }

  /** Empty until the shell has told it. */
  isNativeChannelName(): string {
    return this.host.channelName;
  }

  /** Reservation before the game opens. */
  isYuYueAc(): boolean {
    return GameConfig.getYuYue() && this.getServerYuYue() !== 0;
  }

  isMaiDianRequireAc(): boolean {
    return GameConfig.get('maidainRequire');
  }

  // ---- payment in sight ----------------------------------------------------------------------------------------------

  private get paymentMayHide(): boolean {
    return this.getIsIOSOpen() || GameConfig.get('hideAndroidPay');
  }

  hidePayAc(): boolean {
    return GameConfig.get('tiShenType') && this.paymentMayHide;
  }

  delayHidePayAc(): boolean {
    if (!this.paymentMayHide || GameConfig.get('delayPayType') !== DELAYED) return false;
    return Global.it().getDelayPayTime() > (service('Player')?.getUserData()?.OnlineSecond ?? 0);
  }

  /** No way to spend money may be seen. */
  hidesPayment(): boolean {
    return this.hidePayAc() || this.delayHidePayAc();
  }

  // ---- the channel's operations --------------------------------------------------------------------------------------

  login(): void {
    this.setPlayerInfoState(false);
    this.sdk.login();
  }

  /** Of the channel where it has a login, then back to the login screen. */
  logoutAc(): void {
    this.sdk.logout();
  }

  loginInit(): void {
    backToLogin();
  }

  /** Then also the profile that the player has at the host may come along. */
  gotoGame(): void {
    this.sdk.gotoGame();
    this.sdk.getWxUserInfoAc();
  }

  firstGoWorld(): void {
    this.sdk.firstGoWorld();
  }

  share(request: ShareRequest = {}): void {
    this.sdk.share(request);
  }

  /** For who pays a kind's price instead of sharing, too. */
  shareRet(ok: boolean, kind?: number): void {
    service('Sharing')?.shareRet(ok, kind);
  }

  setClickShareNeedData(request: ShareRequest): void {
    service('Sharing')?.setClickShareNeedData(request);
  }

  // ---- rewards of the chat platform ----------------------------------------------------------------------------------

  countSubscribeRP(): void {
    const player = service('Player')?.getSub();
    if (!player) return;
    const isChat = this.isWxGameAc();
    if (isChat && this.getSubscribeState()) ChannelMgr.subscribeRP = player.SubscribeGet !== 1;
    if (isChat && this.getAttentionGZHState())
      ChannelMgr.attentionGZHRP = player.FollowGet !== 1 && player.Follow === 1;
    if (!isChat || player.FollowGet === 1) ChannelMgr.firstGoGameAttentionRP = false;
  }

  countWeiDuanRP(): void {
    const hasReward = service('Player')?.getWeiDuan() === 1;
    if (!this.isWxGameAc() || hasReward) ChannelMgr.firstGoGameCollectionRP = false;
  }

  /** The player has added the game to his favourites. */
  weiDuanRet(success: boolean): void {
    const player = service('Player');
    if (!success || !player) return;
    player.setWeiDuan(1);
    this.setWeiDuanState(false);
    this.setWxCollectGoGame(false);
    Net.sendMsg('C2S_WeiDuan', { Userid: player.getUserId() });
    CGame.dispatchEvent(e.e50004, ActivityTab.collectionGame, true);
    CGame.dispatchEvent(e.e10019);
  }

  // ---- front and back ------------------------------------------------------------------------------------------------

  onActivateAc(): void {
    const { sound } = CGame;
    if (sound?.bgOn) sound.setBgOn(true);
    // News that waited meanwhile tell when they were sent, and somebody may have set the device's clock.
    if (isInCity()) Net.askEach('C2S_ServerTime', {});
  }

  onDeActivateAc(): void {
    if (isInCity()) this.setQuitBackGroupTime(CGame.time.serverTime);
    CGame.sound?.stopBg();
  }

  /** A message on the host's own loading screen. */
  showHostMessage(text: string, onOk: () => void): void {
    page.hostLoadingPage?.showModal(text, onOk, this);
  }
}
