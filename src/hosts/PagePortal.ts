// A game portal: the page's boot loader passes each call on to the portal's adapter.
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { type Goods, Host, type ShareRequest } from '#core/channel/Host';
import type { UserInfo } from '#core/channel/identity';
import type { IosPurchase, PaymentAccess, Portal, ShareMessage } from '#core/channel/Portal';
import { page } from '#core/channel/page';
import { App } from '#core/hub/App';
import { LMgr } from '#core/language/LMgr';
import { parseJson } from '#core/runtime/parseJson';
import { CommonTip } from '#ui/common/CommonTip';
import { channelLogin, pageQuery } from './channelLogin';
import { payInfo } from './PayInfo';
import { createdRole, enteredRole, risenRole, roleRecord } from './roleRecord';
import { Sharing } from './Sharing';

/**
 * Turns the Host calls of the game into calls of a Portal object, adding the role, payment or
 * player data that each needs. Most answers are ignored; login, payment and sharing act on theirs.
 * News of a share can come by the portal's callback, by a function put on the page or by a window
 * message, and all three end in Sharing. Calls that a portal may lack are skipped when it doesn't
 * have them.
 */
const PAY_RESULTS: Record<number, string> = { 1: '恭喜你支付成功!', 2: '支付失败!', 3: '支付已取消!' };
/** Its players are known by what the portal puts on the page. */
const OPEN_DATA_AGENT = 'wanba';

/**
 * Passed where a portal method takes a callback but its answer isn't used.
 */
const nothing = (): void => {};

export class PagePortal extends Host {
  override canShare = true;

  constructor(private readonly portal: Portal & ShareMessage) {
    super();
    // For windows and scripts of the portal that reach into the page.
    const isShared = (): void => Sharing.it().shareRet(true);
    Object.assign(globalThis, { gorvaShareRequireAc: isShared });
    // If the page has no h5sdkTmv, the members go to a throwaway object and nothing is published
    // there.
    Object.assign(page.h5sdkTmv ?? {}, {
      channel: ChannelMgr.it(),
      GorvaShareRequireAc: isShared,
      // Gives a whole number whatever the portal returns: '12.7' becomes 12, while a missing
      // method or a text such as 'abc' gives NaN and then 0.
      GorvaPidAc: () => Math.trunc(Number(portal.GorvaPidAc?.())) || 0,
      // The access data is read anew at each call and follows the caller's own arguments.
      IosPurchaseAc: (...sold: IosPurchase) => portal.IosPurchaseAc?.(...sold, paymentAccess()),
    });
  }

  override inintSdk(): void {
    this.portal.initDataAc?.({}, nothing);
  }

  override login(): void {
    this.portal.Login((user: UserInfo) => channelLogin(user, queryOf(user)));
  }

  override logout(): void {
    this.portal.Logout({}, nothing);
  }

  override startGame(): void {
    // Assigning onmessage replaces a handler set that way before, so it is done just for portals
    // that define shared.
    if (this.portal.shared) window.onmessage = (event) => this.onMessage(event);
    this.portal.StartGame({}, nothing);
  }

  /** Some portals tell of a share by a message to the page. */
  private onMessage({ data, origin }: MessageEvent): void {
    const { shared, origin: own } = this.portal;
    if (own && own !== origin) return;
    // An object in shared is a pattern for JSON data: { type: 'share' } also accepts { type:
    // 'share', id: 4 }. Anything else must equal the data exactly.
    const isShared = typeof shared === 'object' ? hasMembers(parseJson(data), shared) : data === shared;
    if (isShared) Sharing.it().shareRet(true);
  }

  override createRole(): void {
    this.portal.CreateRole(createdRole(), nothing);
  }

  override gotoGame(): void {
    this.portal.GotoGame(enteredRole(), nothing);
  }

  override RoleLevelUp(): void {
    this.portal.RoleLevelUp(risenRole(), nothing);
  }

  override RoleVipUp(): void {
    this.portal.RoleVipUp?.(risenRole(), nothing);
  }

  override pay(goods: Goods, orderId: string): void {
    this.portal.Pay(payInfo(goods, orderId), (result: number) => {
      // A result without an entry in PAY_RESULTS shows no tip.
      const text = PAY_RESULTS[result];
      if (text) CommonTip.showTip({ text: LMgr.TC(text) });
    });
  }

  /** The portal doesn't tell what was shared, so nothing is earned. */
  override share(request: ShareRequest): void {
    // Begun before the portal is called, so a portal that answers at once finds the request
    // already noted.
    Sharing.it().begin(request);
    const player = { playerId: String(App.P.getUserId()), accId: String(App.P.getAccId()) };
    this.portal.Share(player, (ok: boolean) => Sharing.it().shareRet(ok));
  }

  override JumpKeFu(): void {
    this.portal.JumpKeFu?.({}, nothing);
  }

  override openSDKSetAc(): void {
    this.portal.ShowSdkSetUI?.({}, nothing);
  }

  override JumpBindAccount(data: object = {}): void {
    this.portal.JumpBindAccount?.(data, nothing);
  }

  override ChangeLanguageAC(data: object = {}): void {
    this.portal.ChangeLanguageAC?.(data, nothing);
  }

  override EventData(event: object): void {
    this.portal.EventData(event, nothing);
  }

  override SendToDesktop(): void {
    this.portal.SendToDesktop({}, nothing);
  }
}

function paymentAccess(): PaymentAccess {
  const { url, ticket, playerId } = roleRecord();
  return { url, ticket, playerId, chanName: '' };
}

/**
 * The query is the page's OPEN_DATA as JSON for that one agent. For others it is sortUrl, and
 * pageQuery is asked when that is null or undefined.
 */
const queryOf = ({ agent, sortUrl }: UserInfo): string =>
  agent === OPEN_DATA_AGENT ? JSON.stringify(page.OPEN_DATA) : (sortUrl ?? pageQuery());

/**
 * Null is ruled out separately because its typeof is 'object' too. Further members of the value
 * are ignored, and an empty pattern accepts any object. Members are compared by identity, so a
 * nested object in the pattern wouldn't match a parsed one.
 */
const hasMembers = (value: unknown, wanted: Record<string, unknown>): boolean =>
  typeof value === 'object' &&
  value !== null &&
  Object.entries(wanted).every(([name, member]) => (value as Record<string, unknown>)[name] === member);
