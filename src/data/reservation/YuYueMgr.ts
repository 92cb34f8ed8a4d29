// Speaks with the reservation service while the game hasn't opened yet.
import { ChannelMgr } from '#core/channel/ChannelMgr';
import type { ChatLogin } from '#core/channel/platform';
import { CGame } from '#core/hub/CGame';
import { service } from '#core/hub/services';
import { LMgr } from '#core/language/LMgr';
import { Http } from '#core/net/Http';
import { register } from '#core/registry';
import { journey } from '#core/start/journey';
import type { Received } from '#protocol/index';
import { type PosReplies, ReservationState } from '#protocol/reservation';
import { e } from '#types/events';
import type { TextKey } from '#ui/bindings/texts';
import { inform, showAwards } from '../tell';
import { reservationSettings, YuYueData } from './YuYueData';

type Replies = { [Name in keyof PosReplies]: Received<PosReplies[Name]> };

const OK = 1;
const NO_SERVICE = 53825;
const CODE_REFUSED = 53827;
/** By `Ret`. */
const CODE_REFUSALS: Record<number, TextKey> = { 2: 53829, 3: 53828 };
/** The host's loading page of the open game. */
const OPEN_GAME = 2;

/** What a yes brings, and the text of a no. */
const ANSWERS: { [Name in keyof Replies]?: [refused: TextKey, take: (reply: Replies[Name]) => void] } = {
  C2S_GetPhoneCode: [
    53826,
    ({ Time = 0 }) => {
      YuYueData.codeTime = Time;
    },
  ],
  C2S_PhoneCodeAward: [
    53869,
    ({ State = 0 }) => {
      // The state is stored and announced before the awards are shown.
      setState(State);
      showAwards(reservationSettings()?.PhoneCode.Award);
    },
  ],
  C2S_QueryBag: [53830, ({ Bags = [] }) => CGame.dispatchEvent(e.e66002, Bags)],
  C2S_ShareQuery: [53831, (reply) => CGame.dispatchEvent(e.e66003, reply)],
  C2S_Share: [53832, ({ ShareNum = 0 }) => CGame.dispatchEvent(e.e66004, ShareNum)],
  C2S_ShareAward: [
    53833,
    (reply) => {
      CGame.dispatchEvent(e.e66005, reply);
      showAwards(reservationSettings()?.ShareAward.Conf[reply.CId ?? '']);
    },
  ],
  C2S_TeamQuery: [53834, (reply) => CGame.dispatchEvent(e.e66006, reply)],
  C2S_WXInfo: [53835, () => {}],
  C2S_GameQuery: [53837, (reply) => CGame.dispatchEvent(e.e66007, reply)],
  C2S_GameStart: [53838, (reply) => CGame.dispatchEvent(e.e28006, reply)],
  C2S_GameRank: [53836, ({ Arrs = [] }) => CGame.dispatchEvent(e.e28003, Arrs)],
};

function setState(state: number): void {
  // Before a login there is no data to hold the state, so nothing is stored, but both events go
  // out all the same.
  YuYueData.it().setYuYueState(state);
  CGame.dispatchEvent(e.e66001);
  CGame.dispatchEvent(e.e66000);
}

export class YuYueMgr {
  /**
   * Static parts run from top to bottom, so `instance` isn't set yet at this point. The registry
   * can keep the class now, but `it()` gives nothing until the class is complete.
   */
  static {
    register('YuYueMgr', this);
  }

  private static readonly instance = new YuYueMgr();
  private isListening = false;
  /** Score of the last small game. */
  curMinGamePoint = 0;

  static it(): YuYueMgr {
    return YuYueMgr.instance;
  }

  registerMsg(): void {
    // A second call would add every listener again, and each reply would then be handled twice.
    if (this.isListening) return;
    this.isListening = true;
    const { posmsg } = CGame;
    // Replies that need no more than a yes or a no share this one path: OK runs the action, any
    // other Ret shows the text of the refusal.
    for (const [name, [refused, take]] of Object.entries(ANSWERS)) {
      const onReply = (reply: Received<{ Ret: number }>): void => {
        if (reply.Ret === OK) take(reply);
        else inform(refused);
      };
      // Object.entries gives plain strings, so one name stands in the cast to satisfy the types.
      // At run time each listener is added under its own name.
      posmsg.on(name as 'C2S_Share', onReply, this);
    }
    // These four don't fit the pairs in ANSWERS: onState passes over other flags in silence,
    // onLogin stops the start, onCode picks its text by Ret, and onGameEnd needs the score kept
    // from the request.
    posmsg.on('C2S_Appoint', this.onState, this);
    posmsg.on('C2S_Login', this.onLogin, this);
    posmsg.on('C2S_SubPhoneCode', this.onCode, this);
    posmsg.on('C2S_GameEnd', this.onGameEnd, this);
  }

  hasReserved(): boolean {
    // Without login data the state counts as Open, so the answer is false until a login has
    // succeeded.
    return (YuYueData.it().getLoginData()?.State ?? ReservationState.Open) !== ReservationState.Open;
  }

  // ---- login ---------------------------------------------------------------------------------------------------------

  /** With the chat platform's login; elsewhere with the one for tests. */
  requireYuYueLogin(): void {
    // Not every host has this field, hence the cast to a type where it is optional.
    const { sdkLoginData } = ChannelMgr.it().host as { sdkLoginData?: ChatLogin | null };
    const { Referrer = '' } = service('Sharing')?.yuYueInviteTeamData ?? {};
    const guest = reservationSettings()?.CeShiData;
    // The platform's login goes first, with its ids turned into strings. The guest from the
    // settings uses one uid for both ids. With neither, nothing is sent and no error is shown.
    if (sdkLoginData) this.C2SLogin(String(sdkLoginData.openid), String(sdkLoginData.uid), Referrer);
    else if (guest) this.C2SLogin(guest.uid, guest.uid, guest.inviteId);
  }

  C2SLogin(OpenId: string, UId: string, InviteId = ''): void {
    // Set when asking and not when answered, so the id stays even if the login is refused.
    // `noService` is handed over for a lost request and is also called by onLogin on a refusal, so
    // both end the same way.
    YuYueData.it().userId = UId;
    Http.it().send('C2S_Login', { OpenId, UId, InviteId }, noService);
  }

  private onLogin(reply: Replies['C2S_Login']): void {
    if (reply.Ret !== OK) {
      noService();
      return;
    }
    const { Ret, Token = '', State = 0, AppointNum = 0 } = reply;
    // The missing fields are filled in here, so readers of the login data needn't do it.
    YuYueData.it().setLoginData({ Ret, Token, State, AppointNum });
    // Handed over before the event, so that a listener which sends a request at once finds the
    // token in place.
    ChannelMgr.it().setPostTokey(Token);
    CGame.dispatchEvent(e.e66000);
    ChannelMgr.it().getWxUserInfoAc();
  }

  /** Whether reservations have ended. */
  C2SAppoint(Flag: 0 | 1 = 0, lost?: () => void): void {
    Http.it().send('C2S_Appoint', { Flag }, lost);
  }

  /** The start asks the same and goes on by itself. */
  private onState({ Flag, State = 0, SvrTime = 0, EndTime = 0 }: Replies['C2S_Appoint']): void {
    // Only replies with Flag 1 are acted on; a missing flag is passed over too.
    if (Flag !== 1) return;
    CGame.time.setServerTime(SvrTime);
    // State and end time have to be in ChannelMgr before loginInit below, and the clock is set
    // before both, since the end time is measured against it.
    ChannelMgr.it().setServerYuYue(State);
    ChannelMgr.it().setYuYueEndTime(EndTime);
    if (State === 0) service('LoginMgr')?.setSubPackageLoading(false, OPEN_GAME);
    ChannelMgr.it().loginInit();
  }

  // ---- phone ---------------------------------------------------------------------------------------------------------

  C2SGetPhoneCode(Phone: number, GameId: string): void {
    Http.it().send('C2S_GetPhoneCode', { Phone, GameId });
  }

  C2SSubPhoneCode(PhoneCode: string, GameId: string): void {
    Http.it().send('C2S_SubPhoneCode', { PhoneCode, GameId });
  }

  private onCode({ Ret = 0, State = 0 }: Replies['C2S_SubPhoneCode']): void {
    // Ret 2 and 3 have texts of their own; any other value, a missing one included, gets the
    // general refusal.
    if (Ret === OK) setState(State);
    else inform(CODE_REFUSALS[Ret] ?? CODE_REFUSED);
  }

  C2SPhoneCodeAward(): void {
    Http.it().send('C2S_PhoneCodeAward', {});
  }

  // ---- bag, shares, team, small game -----------------------------------------------------------------------------------

  C2SQueryBag(): void {
    Http.it().send('C2S_QueryBag', {});
  }

  C2SShareQuery(): void {
    Http.it().send('C2S_ShareQuery', {});
  }

  C2SShare(): void {
    Http.it().send('C2S_Share', {});
  }

  C2SShareAward(CId: string): void {
    Http.it().send('C2S_ShareAward', { CId });
  }

  C2STeamQuery(): void {
    Http.it().send('C2S_TeamQuery', {});
  }

  C2SGameQuery(): void {
    Http.it().send('C2S_GameQuery', {});
  }

  C2SGameStart(lost?: () => void): void {
    Http.it().send('C2S_GameStart', {}, lost);
  }

  C2SGameEnd(Point: number, Ex: number, CId: string, lost?: () => void): void {
    // Kept because onGameEnd shows this score and not one from the reply. It must be set before
    // sending, and a second call before the answer would replace it.
    this.curMinGamePoint = Point;
    Http.it().send('C2S_GameEnd', { Point, Ex, CId }, lost);
  }

  private onGameEnd(reply: Replies['C2S_GameEnd']): void {
    // A missing Ex counts as 0 pairs; the number of pairs, not the score, decides in
    // showResultInfo between victory and defeat.
    YuYueData.it().showResultInfo(this.curMinGamePoint, reply.Ex ?? 0, reply.GameMaxPoint ?? 0);
    CGame.dispatchEvent(e.e28007, reply);
  }

  C2SGameRank(): void {
    Http.it().send('C2S_GameRank', {});
  }
}

function noService(): void {
  // Stops the start with a text and passes loginInit as the callback, so that the login can begin
  // again from there.
  journey.stop(LMgr.TN(NO_SERVICE), () => ChannelMgr.it().loginInit());
}
