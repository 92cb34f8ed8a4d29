// The stand-in game server: checks the login key, then hands each request to the game.
import type { GameReplies, GameRequests } from '#protocol/catalogue';
import { S2C_Auth } from '#protocol/game/entry';
import { S2C_Close } from '#protocol/login';
import type { Accounts } from '../login/accounts';
import type { LoginKeys } from '../login/loginServer';
import { type Connection, type MessageServer, type Session, serveMessages } from '../messageServer';
import { WORLDS } from '../worlds';
import { type Beginning, NEWCOMER } from './beginnings';
import { secondsToMidnight } from './day';
import { welcome } from './features/account/entry';
import type { Features } from './features/index';
import { now, type Player, type Players } from './players';
import { refusalOf, runGame } from './runGame';

type Client = Connection<GameReplies>;

export interface GameServer extends MessageServer {
  /** What happens at midnight; tests and developers can bring it forward. */
  newDay(): void;
  /**
   * A bad line, for tests: milliseconds until a request by this name arrives, or what it waits for; with `Infinity` it
   * never does.
   */
  delayOf: (request: string) => number | Promise<unknown>;
  /** Of a server that answers first: ms until the goods and units that go with an answer arrive. */
  newsLag: number;
  /** For tests: requests that are turned down, as if the player's page didn't know of something yet. */
  refuses: (request: string) => boolean;
  /** How new rulers begin, for tests: with `SETTLED` no tutorial takes their first taps. */
  beginning: Beginning;
}

export async function startGameServer(
  port: number,
  keys: LoginKeys,
  players: Players,
  accounts: Accounts,
  features: Features,
): Promise<GameServer> {
  const game = runGame<Client>(players, accounts, features, () => server.newsLag);
  const { online } = game;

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
    welcome(player, players, game.services.pushTo(player).after);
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
    if (server.refuses(name)) online.get(player)?.send(refusalOf(name), { Ret: 0 } as never);
    else game.answer(player, name, request);
  }

  function waitForMidnight(): void {
    const midnight = setTimeout(() => {
      game.newDay();
      waitForMidnight();
    }, secondsToMidnight(now()) * 1000);
    midnight.unref();
  }

  waitForMidnight();
  const server: GameServer = Object.assign(await serveMessages<GameReplies>(port, openSession), {
    newDay: game.newDay,
    delayOf: () => 0,
    newsLag: 0,
    refuses: () => false,
    beginning: NEWCOMER,
  });
  return server;
}
