// The stand-in reservation service: one post a message, answered by the request's own name. Players reserve with a
// phone number, share, form teams and play for points before the game opens. It forgets them when it stops.
import { openEnvelope } from '#protocol/frame';
import type { ItemPair } from '#protocol/index';
import { type PosReplies, type PosRequests, ReservationState, type TeamMem } from '#protocol/reservation';
import settings from '../../content/settings/WXAppoint.json' with { type: 'json' };
import { now } from '../game/players';
import { sparse } from '../sparse';
import { warnOnce } from '../warnings';
import type { WebService } from './webServer';

/**
 * One player, kept in memory under his id. `state` only moves forward, from Open through Reserved
 * to Rewarded.
 */
interface Guest {
  readonly id: string;
  /** Id of the one who leads the team: the guest himself until he accepts an invitation. */
  readonly leader: string;
  readonly profile: TeamMem;
  state: ReservationState;
  /**
   * Stays empty until a code is asked for.
   */
  phoneCode: string;
  /**
   * One pair of item id and amount for each item; `reward` keeps it so.
   */
  bag: ItemPair[];
  shares: number;
  /**
   * Holds the ids of the share awards already handed out.
   */
  readonly shareAwards: Record<string, 1>;
  /**
   * Plays that are left, counted down from `PLAYS`.
   */
  plays: number;
  /**
   * The sum over all games, while `best` is the highest single result and decides the ranking.
   */
  points: number;
  best: number;
}

/**
 * No entry is optional, so a new name in `PosRequests` doesn't compile until it has an answer
 * here.
 */
type Answers = {
  [Name in keyof PosRequests]: (request: PosRequests[Name], guest: Guest) => PosReplies[Name];
};

/**
 * A value of `Ret`, like `FAILED` and `WRONG_CODE`.
 */
const OK = 1;
const OPEN_FOR_ALL = 1;
/**
 * In seconds, like `now()`.
 */
const DAY = 86_400;
const FAILED = 0;
const WRONG_CODE = 2;
/** Seconds between two codes. */
const CODE_PAUSE = 60;
const PLAYS = 5;

/**
 * The key is both the award's id and the number of shares it takes.
 */
const SHARE_AWARDS: Readonly<Record<string, readonly (readonly number[])[]>> = settings.ShareAward.Conf;

/**
 * A map keeps the order of insertion, so teams are listed in the order of their first login.
 */
const guests = new Map<string, Guest>();

/** The guest's id serves as his token: nobody else is on this machine. */
function enter(id: string, inviter: string): Guest {
  // A later login changes nothing, so an invitation counts only at the first one.
  const known = guests.get(id);
  if (known) return known;
  // The guest isn't in the map yet, so an unknown inviter, or his own id, makes him his own
  // leader.
  const guest: Guest = {
    id,
    leader: guests.has(inviter) ? inviter : id,
    profile: { Head: '', Name: id },
    state: ReservationState.Open,
    phoneCode: '',
    bag: [],
    shares: 0,
    shareAwards: {},
    plays: PLAYS,
    points: 0,
    best: 0,
  };
  guests.set(id, guest);
  return guest;
}

/** What the player was promised. */
function reward({ bag }: Guest, award: readonly (readonly number[])[]): void {
  // Amounts of the same item add up: a bag of [7, 10] with an award of [7, 5] and [8, 1] becomes
  // [7, 15] and [8, 1]. New pairs are built, so later additions don't change the settings.
  for (const [item = 0, amount = 0] of award) {
    const held = bag.find(([id]) => id === item);
    if (held) held[1] += amount;
    else bag.push([item, amount]);
  }
}

const reserved = (): number =>
  [...guests.values()].filter(({ state }) => state !== ReservationState.Open).length;

/**
 * `replyTo` picks the entry by name and passes the guest. `C2S_Appoint` and `C2S_Login` may run
 * without one, so they must not use that parameter.
 */
const answers: Answers = {
  /** Only builds made for the time before the opening ask this. */
  C2S_Appoint: ({ Flag }) => ({ Flag, State: OPEN_FOR_ALL, SvrTime: now(), EndTime: now() + DAY }),
  C2S_Login({ UId, InviteId }) {
    const { id, state } = enter(UId, InviteId);
    return { Ret: OK, Token: id, State: state, AppointNum: reserved() };
  },
  C2S_GetPhoneCode({ Phone }, guest) {
    // A phone number that ends in 1234 gives the code '1234'.
    guest.phoneCode = String(Phone).slice(-4);
    console.log(`The code for ${guest.id} is the end of the phone number.`);
    return { Ret: OK, Time: now() + CODE_PAUSE };
  },
  C2S_SubPhoneCode({ PhoneCode }, guest) {
    // Without the first check an empty entry would fit before any code was asked for.
    const fits = guest.phoneCode !== '' && PhoneCode === guest.phoneCode;
    // Entering the code again must not take a rewarded guest back to Reserved, or he could collect
    // the award twice.
    if (fits && guest.state === ReservationState.Open) guest.state = ReservationState.Reserved;
    return { Ret: fits ? OK : WRONG_CODE, State: guest.state };
  },
  C2S_PhoneCodeAward(_, guest) {
    if (guest.state !== ReservationState.Reserved) return { Ret: FAILED, State: guest.state };
    // Leaving Reserved is what makes a second request fail.
    guest.state = ReservationState.Rewarded;
    reward(guest, settings.PhoneCode.Award);
    return { Ret: OK, State: guest.state };
  },
  C2S_QueryBag: (_, { bag }) => ({ Ret: OK, Bags: bag }),
  C2S_ShareQuery: (_, { shares, shareAwards }) => ({ Ret: OK, ShareNum: shares, Share: shareAwards }),
  C2S_Share: (_, guest) => ({ Ret: OK, ShareNum: ++guest.shares }),
  C2S_ShareAward({ CId }, guest) {
    const award = SHARE_AWARDS[CId];
    // An unknown id has no award. With one share, '1' is due until it is marked below, and any
    // higher number is not.
    const isDue = award !== undefined && guest.shares >= Number(CId) && !guest.shareAwards[CId];
    if (isDue) {
      guest.shareAwards[CId] = 1;
      reward(guest, award);
    }
    return { Ret: isDue ? OK : FAILED, CId, ShareNum: guest.shares, Share: guest.shareAwards };
  },
  C2S_TeamQuery(_, { leader }) {
    // The guest himself is among them, as he shares his own leader.
    const team = [...guests.values()].filter((guest) => guest.leader === leader);
    return { Ret: OK, List: team.map(({ profile }) => profile) };
  },
  C2S_WXInfo({ Head, Name }, { profile }) {
    Object.assign(profile, { Head, Name });
    return { Ret: OK };
  },
  C2S_GameQuery: (_, { plays, points }) => ({ Ret: OK, GameNum: plays, GamePoint: points }),
  C2S_GameStart(_, guest) {
    // At 0 the count stays there and the reply is a failure.
    const mayPlay = guest.plays > 0;
    if (mayPlay) guest.plays--;
    return { Ret: mayPlay ? OK : FAILED, GameNum: guest.plays };
  },
  C2S_GameEnd({ Point, Ex }, guest) {
    // Games of 40 and then 25 points give a sum of 65 and a best of 40.
    guest.points += Point;
    guest.best = Math.max(guest.best, Point);
    return { Ret: OK, Ex, GameMaxPoint: guest.best, GamePoint: guest.points };
  },
  C2S_GameRank() {
    // Guests without points are left out, and equal results keep the order of first login.
    // `filter` has made a new array, so sorting it in place is harmless.
    const ranked = [...guests.values()].filter(({ best }) => best > 0).sort((a, b) => b.best - a.best);
    return {
      Ret: OK,
      Arrs: ranked.map(({ id, profile, best }) => ({
        U: 0,
        H: profile.Head,
        N: profile.Name,
        V: best,
        J: id,
      })),
    };
  },
};

/** Only these may come before the login. */
const OPEN_TO_ALL = ['C2S_Appoint', 'C2S_Login'];

export const reservation: WebService = {
  answer({ body }) {
    const reply = replyTo(body);
    // `sparse` drops fields that are 0 or empty, so a `Ret` of `FAILED` doesn't appear in `data`.
    return reply ? { success: true, data: JSON.stringify(sparse('', reply)) } : { success: false };
  },
};

function replyTo(body: string): object | null {
  const [name, request] = openEnvelope(decode(body)) ?? ['', null];
  // Inherited names such as `toString` must not count as answers.
  if (!Object.hasOwn(answers, name)) {
    warnOnce(`The reservation service has no answer to ${name || 'a post without a message'}`);
    return null;
  }
  const guest = guests.get((request as { Token?: string } | null)?.Token ?? '');
  // A missing or unknown token ends here, so the other answers can rely on a guest.
  if (!guest && !OPEN_TO_ALL.includes(name)) return null;
  return (answers[name as keyof Answers] as (request: unknown, guest?: Guest) => object)(request, guest);
}

function decode(body: string): string {
  try {
    // Throws on malformed escapes such as `%zz`, which would otherwise fail the whole request.
    return decodeURIComponent(body);
  } catch {
    return '';
  }
}
