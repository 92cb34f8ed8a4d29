// The stand-in game server: checks the login key, then hands each request to the feature that answers it.
import type { GameReplies, GameRequests } from '#protocol/catalogue';
import { S2C_Auth } from '#protocol/game/entry';
import { S2C_Close } from '#protocol/login';
import type { Accounts } from '../login/accounts';
import type { LoginKeys } from '../login/loginServer';
import { type Connection, type MessageServer, type Session, serveMessages } from '../messageServer';
import { warnOnce } from '../warnings';
import { WORLDS } from '../worlds';
import type { Answers, Push } from './answers';
import { type Beginning, NEWCOMER } from './beginnings';
import { beginDay, secondsToMidnight } from './day';
import { type Done, withoutRequest } from './deeds';
import { welcome } from './features/account/entry';
import { answersOf, type Features, type Services, tendWorlds } from './features/index';
import { now, type Player, type Players, whereIs } from './players';

type Client = Connection<GameReplies>;
type Handler = (player: Player, request: unknown, push: Push) => object | undefined;

export interface GameServer extends MessageServer {
  /** What happens at midnight; tests and developers can bring it forward. */
  newDay(): void;
  /**
   * A bad line, for tests: milliseconds until a request by this name arrives, or what it waits for; with `Infinity` it
   * never does.
   */
  delayOf: (request: string) => number | Promise<unknown>;
  /** For tests: requests that are turned down, as if the player's page didn't know of something yet. */
  refuses: (request: string) => boolean;
  /** How new rulers begin, for tests: with `SETTLED` no tutorial takes their first taps. */
  beginning: Beginning;
}

const replyTo = (request: string) => request.replace('C2S', 'S2C') as keyof GameReplies;

export async function startGameServer(
  port: number,
  keys: LoginKeys,
  players: Players,
  accounts: Accounts,
  features: Features,
): Promise<GameServer> {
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

  function openSession(client: Client): Session {
    let player: Player | undefined;
    return {
      receive(name, message) {
        if (name === 'C2S_Auth') player = enter(client, message as GameRequests['C2S_Auth']);
        else if (player) arrive(player, name, message);
        else client.close();
      },
      closed() {
        if (player && online.get(player) === client) online.delete(player);
      },
    };
  }

  function enter(client: Client, { Key, ServerId }: GameRequests['C2S_Auth']): Player | undefined {
    const account = keys.get(Key);
    if (!account) {
      client.send('S2C_Auth', { Err: S2C_Auth.AccInvalid });
      return undefined;
    }
    if (!WORLDS.some((world) => world.Id === ServerId)) {
      client.send('S2C_Close', { Err: S2C_Close.ServerId });
      client.close();
      return undefined;
    }
    keys.delete(Key);
    const player = players.enter(account, ServerId, server.beginning);
    const elsewhere = online.get(player);
    elsewhere?.send('S2C_Close', { Err: S2C_Close.LoginRepeated });
    elsewhere?.close();
    online.set(player, client);
    client.send('S2C_Auth', { Err: S2C_Auth.OK });
    welcome(player, players, (name, message) => send(player, name, message));
    players.save();
    return player;
  }

  function arrive(player: Player, name: string, request: unknown): void {
    const delay = server.delayOf(name);
    if (delay === 0) answer(player, name, request);
    else if (typeof delay !== 'number') void delay.then(() => answer(player, name, request));
    else if (delay < Number.POSITIVE_INFINITY) setTimeout(() => answer(player, name, request), delay).unref();
  }

  function answer(player: Player, name: string, request: unknown): void {
    const handler = Object.hasOwn(answers, name) && (answers[name as keyof Answers] as Handler);
    if (!handler) {
      warnOnce(`The game server has no answer to ${name}`);
      return;
    }
    if (server.refuses(name)) {
      send(player, replyTo(name), { Ret: 0 } as never);
      return;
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
  }

  function follow(player: Player, done: Done, push: Push): void {
    for (const feature of features.values()) feature.follow?.(player, done, push, services);
  }

  function pushTo(player: Player, afterReply: (sendIt: () => void) => void): Push {
    const push: Push = (name, message) => send(player, name, message);
    push.after = (name, message) => afterReply(() => send(player, name, message));
    push.all = (name, message) => {
      for (const other of online.keys()) if (whereIs(other) === whereIs(player)) send(other, name, message);
    };
    return push;
  }

  function send<Name extends keyof GameReplies>(
    player: Player,
    name: Name,
    message: GameReplies[Name],
  ): void {
    online.get(player)?.send(name, message);
  }

  function newDay(): void {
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
  }

  function waitForMidnight(): void {
    const midnight = setTimeout(() => {
      newDay();
      waitForMidnight();
    }, secondsToMidnight(now()) * 1000);
    midnight.unref();
  }

  waitForMidnight();
  const server: GameServer = Object.assign(await serveMessages<GameReplies>(port, openSession), {
    newDay,
    delayOf: () => 0,
    refuses: () => false,
    beginning: NEWCOMER,
  });
  return server;
}
