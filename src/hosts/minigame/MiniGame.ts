// What the mini-games of the chat platform and of the short-video platform have in common.
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { Host, type ShareRequest } from '#core/channel/Host';
import { type LaunchData, type Profile, platform, type SystemInfo } from '#core/channel/platform';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { Http } from '#core/net/Http';
import { Net } from '#core/net/Net';
import { SceneManager } from '#core/scenes/SceneManager';
import { e } from '#types/events';
import { SceneConsts } from '#types/screens';
import { CommonTip } from '#ui/common/CommonTip';
import { Sharing } from '../Sharing';

/**
 * The device code that `setDevice` takes for iOS.
 */
const APPLE = 2;

/**
 * `login` sets the order: `identify` says who the build is, `listen` registers the callbacks once,
 * and `platformLogin` follows only where there is an identity. Subclasses fill in these steps and
 * call the inherited ones first or last, as their data needs it.
 */
export abstract class MiniGame extends Host {
  override canShare = true;
  /**
   * Turns true with the first `login` and stays so.
   */
  private isFirstSkdState = false;
  /**
   * Stays true until the profile has been sent; it keeps `isRequireWxInfo` from sending twice.
   */
  private getWxInfoRequire = true;

  /** Who this build is for the login server; null where it has no login of its own. */
  protected abstract identify(): { agent: string; loginData: Record<string, unknown> } | null;
  protected abstract platformLogin(): void;

  override login(): void {
    const identity = this.identify();
    // A player may log in again in the same session. Registering the callbacks a second time would
    // handle each launch and return twice.
    if (!this.isFirstSkdState) {
      this.isFirstSkdState = true;
      // Has to come before `listen`, as `onLaunch` writes into `loginData`. That is why a build
      // without an identity still gets an empty object there.
      Object.assign(ChannelMgr.it().userInfo, identity ?? { agent: '', loginData: {} });
      this.listen();
    }
    if (identity) this.platformLogin();
  }

  protected listen(): void {
    void platform.getWXSystemInfo({ callback: (info) => this.onSystemInfo(info) });
    void platform.onshowData({ callback: (launch) => this.onLaunch(launch) });
    // A return to the game passes false, so the launch data is stored but `readLaunch` doesn't run
    // again. `isRequireShareAc` comes after that, once the new data is in place.
    void platform.onShow({
      callback: (launch) => {
        this.onLaunch(launch, false);
        Sharing.it().isRequireShareAc();
      },
    });
  }

  protected onSystemInfo(info: SystemInfo): void {
    ChannelMgr.it().userInfo.wxSystemInfo = info;
  }

  protected onLaunch(launch: LaunchData, isFirst = true): void {
    ChannelMgr.it().userInfo.loginData['onShowData'] = launch;
    if (isFirst) Sharing.it().readLaunch(launch);
    // Elsewhere than in the city nothing is told; the launch data stays in `loginData` for later
    // readers.
    if (SceneManager.it().getCurSceneConst() === SceneConsts.City) CGame.dispatchEvent(e.e10028);
  }

  protected setDevice(code: number): void {
    ChannelMgr.it().setIsIOSOpen(code === APPLE);
  }

  // ---- the player's profile ------------------------------------------------------------------------------------------

  protected async fetchProfile(): Promise<void> {
    // Only stores the profile, and sends nothing to the game. No answer clears the stored one to
    // null.
    this.wxUserInfo = (await platform.getUserInfo()) ?? null;
  }

  override getWxUserInfoAc(): void {
    // Unlike `fetchProfile`, this goes through `isRequireWxInfo` and so may send the profile on;
    // no answer leaves the stored one untouched.
    void platform.getUserInfo().then((profile) => profile && this.isRequireWxInfo(profile));
  }

  /** The profile goes to the game once, as soon as the player's record is there. */
  protected isRequireWxInfo(profile: Profile): void {
    const user = profile.userInfo;
    if (!user) return;
    // Stored on every call, even when the profile has already been sent.
    this.wxUserInfo = profile;
    const { nickName, avatarUrl, city = '' } = user;
    const reserves = ChannelMgr.it().isYuYueAc();
    // With reservations it is sent right away; otherwise `getPlayerInfoState` has to be true. A
    // call that comes too early leaves the flag up, so a later one can still send.
    if (!this.getWxInfoRequire || !(reserves || ChannelMgr.it().getPlayerInfoState())) return;
    this.getWxInfoRequire = false;
    // The two receivers use different field names, and only this one takes the city.
    if (reserves) Http.it().send('C2S_WXInfo', { Head: avatarUrl, Name: nickName, Area: city });
    else Net.sendMsg('C2S_WXInfo', { WXName: nickName, WXIcon: avatarUrl });
  }

  // ---- sharing and videos --------------------------------------------------------------------------------------------

  override share(request: ShareRequest): void {
    const kind = Sharing.it().begin(request);
    const maiDianRequire = ChannelMgr.it().isMaiDianRequireAc();
    // Without a kind there is no video to pick, so the request becomes an ordinary share.
    if (kind !== null && Sharing.it().isVideo(kind)) {
      // A video is rewarded straight from its callback. A share is only marked in its own;
      // `isRequireShareAc` is called when the player comes back to the game.
      const callback = (): void => Sharing.it().succeed(kind, request.needData);
      const adUnitId = Sharing.it().pickVideo(kind);
      void platform.createRewardedVideoAd({ maiDianRequire, adUnitId, callback });
    } else {
      const callback = (): void => Sharing.it().markShared();
      void platform.shareAppMessage({ maiDianRequire, query: this.shareQuery(kind, request), callback });
    }
  }

  /** What the link tells the client of who opens it. */
  private shareQuery(kind: number | null, { needData }: ShareRequest): string {
    // For kind 3, data {id: 5} and account 7 the result is
    // `ShareType=3&ShareData={"id":5}&Referrer=7&AccID=7`. Kind 0 is kept, since only null is left
    // out.
    const parts: string[] = [];
    if (kind !== null) parts.push(`ShareType=${kind}`);
    if (needData !== undefined) parts.push(`ShareData=${JSON.stringify(needData)}`);
    return [...parts, ...this.referrer()].join('&');
  }

  protected referrer(): string[] {
    const account = App.P.getAccId();
    return [`Referrer=${account}`, `AccID=${account}`];
  }

  // ---- services ------------------------------------------------------------------------------------------------------

  /** For payments: how the platform's answers reach the player. */
  protected readonly answers = {
    // Success and failure change nothing here; only the platform's tips reach the player.
    success: (): void => {},
    fail: (): void => {},
    showTip: (text: string): void => void CommonTip.showTip({ text }),
  };

  override checkText(
    text: string,
    onPass: () => void,
    onRefusal: (text: string) => void = this.answers.showTip,
  ): void {
    // Just one of the two callbacks carries text: `showTip` gets the reason for a refusal, by
    // default shown as a tip.
    void platform.createNameCheckAc({
      ...this.writer(),
      needData: { content: text },
      showTip: onRefusal,
      callback: onPass,
    });
  }

  /**
   * Fields that name the author of a checked text. Empty here; a platform that needs them
   * overrides this.
   */
  protected writer(): { ticket?: string; userId?: number } {
    return {};
  }

  override choosePicture(done: (picture: string) => void, onRefusal?: (why: number) => void): void {
    // The one state that comes with a picture; any other is passed to `onRefusal` as the reason.
    const CHOSEN = 6;
    void platform.chooseImage({
      callback: ({ imageState, base64Str }) =>
        imageState === CHOSEN ? done(base64Str) : onRefusal?.(imageState),
    });
  }

  override closeWxGameAc(): void {
    void platform.exitMiniProgram({});
  }

  override sendEvent(name: string): void {
    void platform.sendEvent(name);
  }
}
