// What two rulers write each other. Those whom nobody plays answer with a few words.
import type { ById } from '#protocol/common';
import type { ChatToChatLog, ChatToChatUser } from '#protocol/records/social';
import { MapObjType } from '#protocol/records/world';
import settings from '../../../../content/settings/limits/chat.json' with { type: 'json' };
import type { Answers } from '../../answers';
import { now, type Player } from '../../players';
import { sexOf } from '../../world/portraits';
import { homeWorldOf, worldOf } from '../../world/World';
import type { Services } from '../index';
import { blockedBy } from './friends';

/** Messages of a conversation that are kept. */
const KEPT = 100;
/** ms until somebody whom nobody plays answers. */
const THINKING = 2000;
/**
 * The reply is picked by the length of the text it answers, so the same words get the same reply.
 */
const ANSWERS = [
  'Well said.',
  'Greetings from my city!',
  'Let us talk at the next full moon.',
  '哈哈，有道理！',
];

/** `Ret`: the other one doesn't take his messages; he doesn't take the other one's. */
const [REFUSED, SENT, IS_BLOCKED, HAS_BLOCKED] = [0, 1, 2, 3];
/**
 * `Do` with this value empties the lists before they are told; with another value they are just
 * read.
 */
const DELETE = 1;

/**
 * Gives the stored record itself, keyed by the other one's user id, so what `note` and `clear`
 * change is changed in the player's own data.
 */
const talksOf = ({ user }: Player): ById<ChatToChatLog[]> => user.ChatToChatList;
const unreadOf = ({ user }: Player): ById<number> => user.ChatToChatWait;

const asUser = ({ user }: Player): ChatToChatUser => ({
  Userid: user.UserID,
  Name: user.Name,
  Head: user.Head,
  Vip: user.Vip,
  Sex: user.Sex,
  GangCode: user.GangCode,
  Lv: user.IdentityLv,
  Area: user.Pos,
});

/**
 * Files a message under the other one's id without counting it as unread. With 100 held, the next
 * one pushes out the oldest.
 */
function note(player: Player, other: number, message: ChatToChatLog): void {
  const talks = talksOf(player);
  talks[other] = [...(talks[other] ?? []), message].slice(-KEPT);
}

export function answers(services: Services): Answers {
  // `player` is whoever gets the message: the other player, or the writer himself when a lord
  // answers him. The talk is filed under the sender's id.
  function receive(player: Player, message: ChatToChatLog): void {
    const from = message.SendUser.Userid;
    note(player, from, message);
    unreadOf(player)[from] = (unreadOf(player)[from] ?? 0) + 1;
    services.pushTo(player)('S2C_NChatToChat', { ChatLog: message });
  }

  /** From the sea one writes home, too. */
  const lordBy = (player: Player, id: number): ChatToChatUser | undefined => {
    const isHe = ({ Type, UId }: { Type: MapObjType; UId?: number }) =>
      Type === MapObjType.Player && UId === id;
    // The world where he stands is searched first, then his home; the first match counts. Without
    // a match the message is refused.
    const worlds = [worldOf(services, player), homeWorldOf(services, player)];
    const lord = worlds.flatMap(({ land }) => land.all()).find(isHe);
    return (
      lord && {
        Userid: id,
        Name: lord.Name ?? '',
        Head: lord.Head ?? '',
        Vip: 0,
        Sex: sexOf(lord.Head ?? ''),
        GangCode: lord.Gang?.Code ?? '',
        Lv: lord.Lv ?? 1,
        Area: '',
      }
    );
  };

  return {
    C2S_ChatToChatList(player, { Do }) {
      // Clears the talks with everybody at once, but just on this player's side: the others hold
      // lists of their own.
      if (Do === DELETE) for (const held of [talksOf(player), unreadOf(player)]) clear(held);
      return { Ret: 1, ChatToChatList: talksOf(player), ChatToChatWait: unreadOf(player) };
    },
    C2S_ChatRead(player, { UserId }) {
      // Only the count goes, the messages stay. Reading a talk twice does no harm, as deleting a
      // missing key does nothing.
      delete unreadOf(player)[UserId];
      return { Ret: 1, UserId };
    },
    C2S_ChatToChat(player, { ChatUserId, Txt }) {
      // Trimmed before it's cut, so blanks in front don't use up the length, and a text of nothing
      // but blanks becomes empty and is refused below.
      const text = Txt.trim().slice(0, settings.ChatTextLength);
      const other = services.players.all().find(({ user }) => user.UserID === ChatUserId);
      const lord = other ? undefined : lordBy(player, ChatUserId);
      const ReceUser = other ? asUser(other) : lord;
      // Built before the checks because refusals send it back as well.
      const ChatLog = {
        SendUser: asUser(player),
        ReceUser: ReceUser as ChatToChatUser,
        Txt: text,
        ChatTime: now(),
      };
      if (!text || !ReceUser || ChatUserId === player.user.UserID) return { Ret: REFUSED, ChatLog };
      // His own block is told first when both have blocked each other. All refusals come before
      // `note`, so a refused message is kept by neither.
      if (blockedBy(player).includes(ChatUserId)) return { Ret: HAS_BLOCKED, ChatLog };
      if (other && blockedBy(other).includes(player.user.UserID)) return { Ret: IS_BLOCKED, ChatLog };
      note(player, ChatUserId, ChatLog);
      // The answer is made when the timer fires, so its time is that of answering. `unref` keeps a
      // waiting answer from holding up the end of the process.
      if (other) receive(other, ChatLog);
      else if (lord) setTimeout(() => receive(player, answerOf(lord, ChatLog)), THINKING).unref();
      return { Ret: SENT, ChatLog };
    },
  };
}

/**
 * Empties the object in place, since the player's record refers to it. The list of keys is taken
 * beforehand, so deleting during the loop skips none.
 */
function clear(held: Record<number, unknown>): void {
  for (const id of Object.keys(held)) delete held[Number(id)];
}

/**
 * Sender and receiver change places. "Hello" has 5 characters, and 5 % 4 = 1 picks the second
 * answer.
 */
const answerOf = (lord: ChatToChatUser, { SendUser, Txt }: ChatToChatLog): ChatToChatLog => ({
  SendUser: lord,
  ReceUser: SendUser,
  ChatTime: now(),
  Txt: ANSWERS[Txt.length % ANSWERS.length] ?? '',
});

/** A long talk, and one with somebody whose words have no end. */
export function enrich(player: Player): void {
  const speaker = (Userid: number, Name: string): ChatToChatUser => ({
    Userid,
    Name,
    Head: '',
    Vip: 7,
    Sex: 1,
    GangCode: 'CRN',
    Lv: 99,
    Area: 'Wintermoonshire',
  });
  const self = asUser(player);
  const others = [speaker(50_001, 'Maximiliana of the Golden Mountains'), speaker(50_006, 'Bo')];
  for (const [i, other] of others.entries())
    for (let n = 0; n < 12; n++) {
      // The other one begins, and they take turns: six messages from each side.
      const [SendUser, ReceUser] = n % 2 ? [self, other] : [other, self];
      // Every third text is one unbroken word of 2, 62, 122 or 182 letters, which has no place to
      // wrap; the others repeat a sentence up to 11 times.
      const Txt = n % 3 ? `${'And so we marched on. '.repeat(n)}` : 'W'.repeat(n * 20 + 2);
      // The first talk begins 5000 seconds ago, the second 10,000, with a message a minute.
      note(player, other.Userid, { SendUser, ReceUser, Txt, ChatTime: now() - 5000 * (i + 1) + n * 60 });
    }
  // Set by hand, since `note` doesn't count unread messages.
  unreadOf(player)[50_001] = 3;
}
