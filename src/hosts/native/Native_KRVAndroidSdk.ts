// The main publisher's kit.
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { callShell, onShell, readValue } from '#core/channel/shell';
import { GameConfig } from '#core/config/GameConfig';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { DeviceText, LocalStorageMgr } from '#core/storage/LocalStorageMgr';
import { LoginMgr } from '#login/LoginMgr';
import type { PayInfo } from '../PayInfo';
import { ChannelKit, type LoginParam } from './ChannelKit';

/**
 * Language ids are text here, because they are compared with === to what the storage returns.
 */
const ENGLISH = '2';
const ARABIC = '4';

/** Answers to a login. */
const enum LoginCode {
  OK = 1,
  /** The player has logged out or changed his account in the kit. */
  LoggedOut = 2,
  Switched = 3,
}

export class Native_KRVAndroidSdk extends ChannelKit {
  /**
   * The object itself stays for the kit's whole life. Each successful login writes a new sortUrl
   * into it.
   */
  readonly loginParam: LoginParam;

  constructor(agent: string) {
    super();
    this.loginParam = { agent };
    // Listening starts in the constructor, so it is in place before Init() makes its first call to
    // the app.
    onShell('loginSdkInfoAc', (text) => this.onLogin(text));
    // Told after a share, a list of friends and a push token, none of which the game uses.
    for (const answer of ['shareCBAc', 'sdkFriendCBAc', 'sdkPushTokenAc']) onShell(answer, () => {});
  }

  Init(): void {
    this.setSwitches(ChannelMgr.it());
    const storage = LocalStorageMgr.it();
    // The default is stored before the language is read, so a first start gives 'ar'. Only a
    // stored '2' gives 'en'; whatever else is stored also ends as 'ar'.
    if (!storage.get(DeviceText.DEFAULT_LANGUAGE)) storage.set(DeviceText.DEFAULT_LANGUAGE, ARABIC);
    const isEnglish = storage.get(DeviceText.DEFAULT_LANGUAGE) === ENGLISH;
    callShell('qeltInitSdkAc', { languageStr: isEnglish ? 'en' : 'ar' });
  }

  /**
   * Init() calls this before it starts the kit, and subclasses replace it to show other buttons.
   */
  protected setSwitches(channel: ChannelMgr): void {
    channel.setHideKeFuBtn(true);
    channel.setIsShowSDKSet(true);
    channel.setIsShowArea(false);
    channel.setIsShowNotic(false);
  }

  protected override requestLogin(): void {
    callShell('getSdkLoginInfo');
  }

  private onLogin(text: string): void {
    // A code that is missing or isn't a number matches none of the branches, so such an answer
    // changes nothing.
    const code = Number(readValue(text, 'errorCode'));
    if (code === LoginCode.OK) {
      // The query must be complete before loggedIn(), so that what it starts finds the token of
      // this login and not of the one before.
      this.loginParam.sortUrl = `gameappid=${GameConfig.appId('krv')}&accesstoken=${readValue(text, 'tokenStr')}`;
      this.loggedIn();
    } else if (code === LoginCode.LoggedOut || code === LoginCode.Switched) {
      this.forgetLogin();
      ChannelMgr.it().loginInit();
    }
  }

  Pay({ playerId, serverId, orderid, cpId, id, money }: PayInfo): void {
    callShell('c2n_pay', {
      roleId: playerId,
      gameServerId: serverId,
      cpno: orderid,
      cptime: CGame.time.serverTime,
      sku: cpId,
      pointId: id,
      amount: money,
    });
  }

  override upSdkRoleInfo(): void {
    callShell('upSdkRoleInfo', {
      roleId: App.P.getUserId(),
      roleName: App.P.getName(),
      roleLevel: App.P.getRoleLev(),
      roleVipLevel: App.P.getVip(),
      gameServerId: String(LoginMgr.it().getServerInfo()?.Id ?? ''),
      roleCastleLevel: App.P.getMainCityLev(),
    });
  }

  override setShowKeFuUI(): void {
    callShell('openKeFuAc', this.player);
  }

  override showSdkSetUI(): void {
    callShell('openSetAc', this.player);
  }

  /**
   * Read anew at each call, so that the app gets the present role and server. Without a server the
   * id is an empty text.
   */
  private get player(): object {
    return { roleIde: App.P.getUserId(), serverId: LoginMgr.it().getServerInfo()?.Id ?? '' };
  }
}

/** The same kit on the other maker's phones. It has languages, and keeps the notices. */
export class Native_KRVIosSdk extends Native_KRVAndroidSdk {
  /**
   * Replaces the parent's switches without calling super, so setIsShowNotic() isn't called here. A
   * switch added to the parent has to be added here as well if this kit needs it.
   */
  protected override setSwitches(channel: ChannelMgr): void {
    channel.setHideKeFuBtn(true);
    channel.setIsShowSwitchLanguage(true);
    channel.setIsShowSDKSet(true);
    channel.setIsShowArea(false);
  }
}
