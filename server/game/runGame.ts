// The game behind the lines: hands each request to the feature that answers it, and tells those who are there what follows.
import type { GameReplies } from '#protocol/catalogue';
import type { Accounts } from '../login/accounts';
import { warnOnce } from '../warnings';
import type { Answers, Push, Send } from './answers';
import { beginDay } from './day';
import { type Done, withoutRequest } from './deeds';
import { answersOf, type Features, type Services, tendWorlds } from './features/index';
import { now, type Player, type Players, whereIs } from './players';

type Handler = (player: Player, request: unknown, push: Push) => object | undefined;

/** On which a player hears of things. */
export interface Line {
  send: Send;
}

export const replyTo = (request: string) => request.replace('C2S', 'S2C') as keyof GameReplies;

/** Who is muted doesn't hear of other people's words instead. */
export const refusalOf = (request: string) => (request === 'C2S_Chat' ? 'S2C_NoChat' : replyTo(request));

/** Without its heroes an answer can't be shown: they come before it from every server. */
const FIRST: keyof GameReplies = 'S2C_Hero';

/** `newsLag`: ms after an answer in which the goods and units that go with it arrive; at 0 they come before it. */
export function runGame<Client extends Line>(
  players: Players,
  accounts: Accounts,
  features: Features,
  newsLag = () => 0,
) {
  const online = new Map<Player, Client>();
  const services: Services = {
    players,
    accounts,
    isOnline: (player) => online.has(player),
    pushTo: (player) => pushTo(player, (sendIt) => sendIt()),
    did: (player, deed, count) => follow(player, withoutRequest(deed, count), services.pushTo(player)),
  };
  const answers = answersOf(features, services);
  tendWorlds(features, services);

  const send: (player: Player, ...message: Parameters<Send>) => void = (player, name, message) =>
    online.get(player)?.send(name, message);

  /** With `newsLag` it comes later, as things stand then, and only to whoever is on the line now. */
  const bring: typeof send = (player, name, message) => {
    const line = online.get(player);
    const lag = name === FIRST ? 0 : newsLag();
    if (lag === 0) line?.send(name, message);
    else if (line) setTimeout(() => line.send(name, message), lag);
  };

  function pushTo(player: Player, afterReply: (sendIt: () => void) => void): Push {
    const push: Push = (name, message) => bring(player, name, message);
    push.after = (name, message) => afterReply(() => send(player, name, message));
    push.all = (name, message) => {
      for (const other of online.keys()) if (whereIs(other) === whereIs(player)) bring(other, name, message);
    };
    return push;
  }

  function follow(player: Player, done: Done, push: Push): void {
    for (const feature of features.values()) feature.follow?.(player, done, push, services);
  }

  return {
    services,
    online,

    /** Answers the reply, too. */
    answer(player: Player, name: string, request: unknown): object | undefined {
      const handler = Object.hasOwn(answers, name) && (answers[name as keyof Answers] as Handler);
      if (!handler) {
        warnOnce(`The game server has no answer to ${name}`);
        return undefined;
      }
      const waiting: (() => void)[] = [];
      let replied = false;
      const push = pushTo(player, (sendIt) => (replied ? sendIt() : waiting.push(sendIt)));
      const reply = handler(player, request, push);
      if (reply) send(player, replyTo(name), reply as never);
      replied = true;
      for (const sendIt of waiting) sendIt();
      follow(player, { name, request, reply }, push);
      players.save();
      return reply;
    },

    /** Midnight, for who is there. */
    newDay(): void {
      for (const player of online.keys()) {
        player.lastSeen = now();
        beginDay(player.user);
        send(player, 'S2C_NotiyTime', { Time: now() });
        send(player, 'S2C_NGangDTask', { NTaskDatas: player.user.GangDTaskDatas, Flag: 0 });
        const { WXShareList, WXShareListTime } = player.user;
        send(player, 'S2C_NWXShareList', { ShareList: WXShareList, ShareListTime: WXShareListTime });
        for (const feature of features.values()) feature.newDay?.(player, services.pushTo(player));
      }
      if (online.size > 0) players.save();
    },
  };
}
