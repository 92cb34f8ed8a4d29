// The mini-game of the short-video platform. Guests may play there, but not pay.
import { ChannelMgr } from '#core/channel/ChannelMgr';
import type { Goods } from '#core/channel/Host';
import { mayReadProfile, platform } from '#core/channel/platform';
import { GameConfig } from '#core/config/GameConfig';
import { App } from '#core/hub/App';
import { LMgr } from '#core/language/LMgr';
import { LoginMgr } from '#login/LoginMgr';
import { payInfo } from '../PayInfo';
import { MiniGame } from './MiniGame';

/**
 * `touTiaoGameType` 1 gives the full path: consent, platform login, login server. Any other value
 * ends after `listen`; `isAccount` then keeps its initial true, so `refusesPayment` lets the
 * player through and `pay` sends an empty request.
 */
export class ShortVideoGame extends MiniGame {
  /** Logged into an account of the platform, not a guest. */
  private isAccount = true;
  /**
   * Tells the platform's button whether the player has pressed it before in this session.
   */
  private hasPressedButton = false;

  private get hasLogin(): boolean {
    return GameConfig.get('touTiaoGameType') === 1;
  }

  protected identify() {
    if (!this.hasLogin) return null;
    return { agent: 'yktaTT', loginData: { appid: GameConfig.appId('shortVideo') } };
  }

  protected override listen(): void {
    super.listen();
    void platform.showShareMenu({});
  }

  protected platformLogin(): void {
    void this.askForProfile();
  }

  private async askForProfile(): Promise<void> {
    // With consent the login goes straight on. Without it, the login waits for the player to press
    // the button.
    if (await mayReadProfile()) {
      await this.getTouTiaoSdkLoginData();
      return;
    }
    const settingData = await platform.getSetting();
    void platform.createUserInfoButton({
      fisrtChuFaShouQuanstate: this.hasPressedButton,
      ...(settingData && { settingData }),
      // Goes on whatever the player chose, since `getTouTiaoSdkLoginData` asks for the permission
      // again itself.
      callbackAc: () => {
        this.hasPressedButton = true;
        void this.getTouTiaoSdkLoginData();
      },
    });
  }

  private async getTouTiaoSdkLoginData(): Promise<void> {
    const allowed = await mayReadProfile();
    const account = await platform.toutiaoIsLoginAccount({ force: false });
    // Needs both: a player who is logged in but withholds his profile counts as a guest, and so
    // does one for whom no answer comes.
    this.isAccount = allowed && account?.isLogin === true;
    // Guests are logged in as well; the flag merely tells the platform which kind of login it is.
    void platform.login({
      isShouQuanState: this.isAccount,
      callback: (login: { userId: string }) => {
        // Stored before the login server is called, so that the platform's data is in `userInfo`
        // by the time of its answer.
        ChannelMgr.it().userInfo.loginData['sdkData'] = login;
        void this.fetchProfile();
        LoginMgr.it().C2SSDKLogin(ChannelMgr.it().agent, `userId=${login.userId}`);
        // The device is known only after this answer; until then `refusesPayment` goes by the iOS
        // flag as it was.
        void platform.getPlatform({ callback: (device) => this.setDevice(device) });
      },
    });
  }

  override gotoGame(): void {
    const server = LoginMgr.it().getServerInfo();
    const player = { serverId: String(server?.Id), serverName: server?.Name, role: App.P.getName() };
    void platform.gotoGame({ needData: this.hasLogin ? player : {} });
  }

  protected override writer() {
    // `checkText` adds both to its request, so the text is checked under the player's name.
    return { ticket: ChannelMgr.it().getTicket(), userId: App.P.getUserId() };
  }

  override refusesPayment(): boolean {
    // Accounts pay freely, and with the iOS flag set guests aren't stopped either.
    if (this.isAccount || ChannelMgr.it().getIsIOSOpen()) return false;
    void platform.showModalAc({
      titleStr: LMgr.TN('当前是游客账号，需要登录之后才能支付'),
      showCancel: true,
      // Runs `enterAnew` when the platform's login calls back, which doesn't yet say that the
      // player has logged in.
      callbackAc: () => void platform.ttLoGinUIAc({ callbackAc: () => void this.enterAnew() }),
    });
    // Returned at once, while the dialog is still open: this payment is off, and the player has to
    // start it again after logging in.
    return true;
  }

  /** With his account; who has closed the platform's login stays in his game. */
  private async enterAnew(): Promise<void> {
    const account = await platform.toutiaoIsLoginAccount({ force: false });
    // Only a clear false keeps him in his game; a missing answer starts the login anew.
    // `getTouTiaoSdkLoginData` is stricter and wants a clear true.
    if (account?.isLogin !== false) ChannelMgr.it().loginInit();
  }

  override pay(goods: Goods, orderId: string): void {
    const needData = {};
    if (!this.hasLogin) {
      void platform.pay({ needData });
      return;
    }
    const info = payInfo(goods, orderId);
    // The order id goes out twice, as `trade_no` and as `attach`. The amount is evened out to
    // plain text, '6.00' to '6'.
    void platform.pay({
      needData,
      trade_no: info.orderid,
      amount: String(Number(info.money)),
      goodsname: info.name,
      serverId: info.serverId,
      serverName: info.serverName,
      role: info.playerName,
      attach: info.orderid,
      ticket: info.ticket,
      payUrl: info.url,
      ...this.answers,
    });
  }
}
