// The publisher's own build in the app store: its login, purchases and videos go through the app.
import { ChannelMgr } from '#core/channel/ChannelMgr';
import type { Goods } from '#core/channel/Host';
import { Statistics } from '#core/channel/Statistics';
import { callShell } from '#core/channel/shell';
import { GameConfig } from '#core/config/GameConfig';
import { App } from '#core/hub/App';
import { parseJson } from '#core/runtime/parseJson';
import { whenBack } from '#core/start/whenBack';
import { DeviceText, LocalStorageMgr } from '#core/storage/LocalStorageMgr';
import { LoginMgr, storeQuery } from '#login/LoginMgr';
import { newNames } from '#login/newNames';
import { AccData_State, WXShareType } from '#protocol/index';
import { orderRecord, postPayment } from '../postPayment';

const ChanName = 'mirtashen';

/** What statistics call the products. */
const PRICES: Record<string, string> = {
  'com.mirtashen.quorvalen.gp.10006': '0.99package',
  'com.mirtashen.quorvalen.gp.10030': '4.99package',
  'com.mirtashen.quorvalen.gp.10098': '14.99package',
  'com.mirtashen.quorvalen.gp.10198': '29.99package',
  'com.mirtashen.quorvalen.gp.10328': '49.99package',
  'com.mirtashen.quorvalen.gp.10448': '69.99package',
  'com.mirtashen.quorvalen.gp.10648': '99.99package',
};

/**
 * A kind that isn't listed still plays, but leaves no trace in the statistics.
 */
const VIDEOS: Partial<Record<number, string>> = {
  [WXShareType._4]: 'diamondstore',
  [WXShareType._5]: 'expedition',
  [WXShareType._6]: 'adsshop',
};
const VIDEO_STATES: Record<string, string> = {
  reward: 'reward',
  show: 'show',
  close: 'adfail',
  error: 'adfail_ad_not_ready',
};

/**
 * Midnight of the current day in the phone's own time zone, in ms. It is text so that it can be
 * compared with what the storage returns.
 */
const today = (): string => String(new Date().setHours(0, 0, 0, 0));

/** The account is known to the login server by the store's user id. */
const hasStoreAccount = (): boolean => {
  // Decides in onLogin() whether the visitor's account goes along, and in onBind() whether there
  // is anything left to bind.
  const state = LoginMgr.it().getAccountState();
  return state === AccData_State.Register || state === AccData_State.Bind;
};

export class StoreBuild {
  static readonly PKG_NAME = 'com.mirtashen.quorvalen.gp';
  private product = '';
  private video: string | undefined;

  // ---- login ---------------------------------------------------------------------------------------------------------

  /** The answer to the app's login page. */
  onLogin(text: string): void {
    // Text that can't be parsed, a missing uid, 0 and an empty uid all count as a failed login.
    const uid = (parseJson(text) as { uid?: string | number } | undefined)?.uid;
    if (!uid) {
      Statistics.sendEvt(Statistics.act_login_failed);
      return;
    }
    const login = LoginMgr.it();
    // An account that is the store's already logs in by uid alone. Otherwise the visitor's name
    // and password go along, so that the server can join the two.
    if (hasStoreAccount()) this.nativeLogin(String(uid));
    else this.nativeLogin(String(uid), login.getAccount(), login.getPassword());
  }

  /** A visitor's account becomes the store's. */
  nativeLogin(uid: string, account = '', password = ''): void {
    // Only a login that brings a visitor's account asks here; a plain store login skips it.
    if (account) newNames.ask({ name: uid, password: uid, channel: ChanName });
    LoginMgr.it().C2SSDKLogin(ChanName, storeQuery(uid), account, password);
    LoginMgr.it().setLoginTempAcc(uid, uid);
    // The stored day makes act_login_first go out at most once a day: a second login on the same
    // day finds today's midnight and sends only act_login_succeed.
    const lastDay = LocalStorageMgr.it().get(DeviceText.LOGIN_TIME);
    if (lastDay !== today()) {
      LocalStorageMgr.it().set(DeviceText.LOGIN_TIME, today());
      Statistics.sendEvt(Statistics.act_login_first);
    }
    Statistics.sendEvt(Statistics.act_login_succeed);
  }

  /** A visitor has bound his account. */
  onBind(uid: string | number): void {
    whenBack(() => {
      // Checked inside the callback and not before it, because the account may have become the
      // store's by the time the callback runs.
      if (hasStoreAccount()) return;
      const login = LoginMgr.it();
      login.C2SYKBindSDK(ChanName, uid, login.getAccount(), login.getPassword());
      login.setLoginTempAcc(String(uid), String(uid));
    });
  }

  // ---- purchases -----------------------------------------------------------------------------------------------------

  pay({ CpID }: Goods, orderId: string): void {
    // Kept because the proof that comes to onPaid() doesn't name the product to sendPurchase(). A
    // new purchase overwrites it.
    this.product = CpID;
    callShell('c2n_pay', `${orderId}&${CpID}`);
    this.sendPurchase('click_success');
  }

  /** The store's proof of a paid purchase goes to the payment service, which brings the goods. */
  onPaid(proof: string): void {
    const player = { chanName: ChanName, playerId: App.P.getUserId(), ticket: ChannelMgr.it().getTicket() };
    // No number of tries is given, so postPayment() repeats for as long as the service doesn't
    // answer or answers with 500 and above, with pauses that grow from 1 to 30 seconds. The
    // statistic below doesn't wait for the result.
    postPayment(GameConfig.get('payUrl'), orderRecord(player, proof), () => {});
    this.sendPurchase('buy_success');
  }

  private sendPurchase(step: string): void {
    // For the product that ends in 10030 a click sends iap_4.99package_click_success. Products
    // without a listed price send nothing.
    const price = PRICES[this.product];
    if (price) Statistics.sendEvt(`iap_${price}_${step}`);
  }

  // ---- videos --------------------------------------------------------------------------------------------------------

  playVideo(kind: number): void {
    // Set for unlisted kinds as well: undefined then clears the video before, so that later states
    // aren't counted under its name.
    this.video = VIDEOS[kind];
    callShell('c2n_video');
    this.sendVideo('click');
  }

  onVideo(state: string): void {
    // Both 'close' and 'error' count as failures, in different words. States that aren't listed
    // are ignored.
    const word = VIDEO_STATES[state];
    if (word) this.sendVideo(word);
  }

  private sendVideo(word: string): void {
    if (!this.video) return;
    // Each step is counted twice, for its place and for all places together: a reward for kind _5
    // sends iaa_expedition_reward and iaa_rwdall_reward.
    Statistics.sendEvt(`iaa_${this.video}_${word}`);
    Statistics.sendEvt(`iaa_rwdall_${word}`);
  }
}
