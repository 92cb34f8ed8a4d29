// The phone makers' quick games: one portal logs players in and takes their money.
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { type Goods, Host } from '#core/channel/Host';
import { page, type QuickGameKit, type QuickGameLogin } from '#core/channel/page';
import { GameConfig } from '#core/config/GameConfig';
import { CGame } from '#core/hub/CGame';
import { CommonUtils } from '#core/runtime/CommonUtils';
import { LoginMgr } from '#login/LoginMgr';
import { e } from '#types/events';
import { payInfo } from '../PayInfo';
import { orderRecord, postPayment } from '../postPayment';

/**
 * Used both in `userInfo` and for the login call, which have to name the same agent.
 */
const AGENT = 'ykta';
/** The player waits for the payment to open: later it would startle him. */
const TRIES = 4;

/**
 * Sent in this order, ahead of the time and the signature; a field that the portal left out goes
 * as an empty value.
 */
const LOGIN_FIELDS = ['vexluid', 'channelid', 'channeluid', 'vexlnickname', 'cpgameid', 'ext'];
/** In the order in which the kit takes them. */
const ORDER_FIELDS = [
  'cpgameid',
  'cpguid',
  'vexluid',
  'channelid',
  'channeluid',
  'order',
  'fee',
  'goodsname',
  'ext',
  'timestamp',
] as const;

export class QuickGame extends Host {
  /**
   * Empty until `enter`, so that `known` in `pay` finds '' and not an error.
   */
  private user: QuickGameLogin = {};

  /**
   * The kit lies on the page under one of two names that differ only in their first letter. Where
   * it is missing, login and payment do nothing.
   */
  private get kit(): QuickGameKit | undefined {
    return ChannelMgr.it().isMeiZuGameAc() ? page.quasksdk : page.Quasksdk;
  }

  override login(): void {
    ChannelMgr.it().userInfo = { agent: AGENT, loginData: { cpguid: GameConfig.appId('quickGame') } };
    // Failure dispatches `e67003` with true, and `enter` takes that back with false once a later
    // attempt succeeds.
    this.kit?.gameLogin(
      (user) => this.enter(user),
      () => CGame.dispatchEvent(e.e67003, true),
    );
  }

  private enter(user: QuickGameLogin): void {
    CGame.dispatchEvent(e.e67003, false);
    this.user = user;
    ChannelMgr.it().userInfo.loginData['sdkData'] = user;
    // One of the stores names its time field differently, but the server gets it as
    // `vexltimestamp` in either case.
    const time = ChannelMgr.it().isOppoGameAc() ? user['timestamp'] : user['vexltimestamp'];
    const query = LOGIN_FIELDS.map((name) => `${name}=${user[name] ?? ''}`);
    query.push(`vexltimestamp=${time ?? ''}`, `sign=${user['sign'] ?? ''}`);
    LoginMgr.it().C2SSDKLogin(AGENT, query.join('&'));
  }

  /** The payment service signs the order, and the portal's kit takes it from there. */
  override pay(goods: Goods, orderId: string): void {
    const info = payInfo(goods, orderId);
    const known = (name: string): string => this.user[name] ?? '';
    // `cpguid` falls back with `||` because `known` gives '' for a missing field, which `??` would
    // let through. The timestamp is in whole seconds: 1700000000999 ms becomes '1700000000'.
    const order = {
      order: info.orderid,
      cpgameid: known('cpgameid'),
      vexluid: known('vexluid'),
      channelid: known('channelid'),
      channeluid: known('channeluid'),
      cpguid: known('cpguid') || String(ChannelMgr.it().userInfo.loginData['cpguid']),
      goodsname: info.name,
      fee: Number(info.money),
      ext: known('ext'),
      timestamp: String(Math.floor(Date.now() / 1000)),
    };
    // The kit opens only on `Ret` 1. It takes its arguments by position, hence the mapping through
    // `ORDER_FIELDS`, with signature and user token last.
    const sign = ({ Ret, Sign = '' }: { Ret?: number; Sign?: string }): void => {
      const fields = ORDER_FIELDS.map((name) => order[name]);
      if (Ret === 1) this.kit?.gamePay(...fields, Sign, known('usertoken'));
    };
    postPayment(info.url, orderRecord(info, CommonUtils.it().sortLetter(order)), sign, TRIES);
  }
}
