// The stand-in servers for development and tests. What players do is kept in a folder and goes on after a restart.
import { randomUUID } from 'node:crypto';
import { AccData_State } from '#protocol/login';
import { stopClock } from './clock';
import { SETTLED } from './game/beginnings';
import { nameRole } from './game/features/account/entry';
import { setCalendar } from './game/features/activities/calendar';
import { findFeatures } from './game/features/index';
import { type GameServer, startGameServer } from './game/gameServer';
import { openPlayers, type Player } from './game/players';
import { openAccounts } from './login/accounts';
import { type LoginKeys, startLoginServer } from './login/loginServer';
import type { MessageServer } from './messageServer';
import { heads } from './web/heads';
import { payment } from './web/payment';
import { reservation } from './web/reservation';
import { updates } from './web/updates';
import { serveWeb, type WebServer } from './web/webServer';
import { VETERANS, WORLDS } from './worlds';

/** Fixed, since the client remembers its account for each address. */
const PORT = 7410;
/** Where players of tests and pictures stand in the week of activities, whatever day it is: Wednesday noon. */
const MIDWEEK = 2.5;

export interface Servers {
  readonly loginPort: number;
  readonly gamePort: number;
  readonly httpPort: number;
  /** Hooks for tests: `login.refuse = true`, `game.closeSockets()`. */
  readonly login: MessageServer;
  readonly game: GameServer;
  readonly web: WebServer;
  /**
   * A player with a name, to go straight into the city. `rich`: a veteran, and all he has looks as bad as it can.
   * `isNew`: the tutorial still waits for him.
   */
  newPlayer(options?: { rich?: boolean; isNew?: boolean }): Guest;
  /** One whom earlier servers have made in the same folder. */
  knownPlayer(account: Pick<Guest, 'name' | 'password'>): Guest;
  stop(): Promise<void>;
}

/** A player made by the servers, with the account that enters as him. */
export interface Guest {
  readonly name: string;
  readonly password: string;
  readonly player: Player;
}

/**
 * `port`: of the login server, the others follow it; 0 takes any free ones. `dataFolder`: null keeps nothing for the next
 * start.
 */
export async function startServers({
  port = PORT,
  dataFolder = '.data' as string | null,
} = {}): Promise<Servers> {
  const accounts = openAccounts(dataFolder);
  const features = await findFeatures();
  const players = openPlayers(dataFolder, features);
  const keys: LoginKeys = new Map();
  const game = await startGameServer(port && port + 1, keys, players, accounts, features);
  const login = await startLoginServer(port, { gamePort: game.port, accounts, keys, players });
  const web = await serveWeb(port && port + 2, {
    '/prlk_pay/SDK': payment,
    '/prlk_pay/WXAppointTest': reservation,
    '/update': updates,
    '/heads': heads,
  });

  return {
    loginPort: login.port,
    gamePort: game.port,
    httpPort: web.port,
    login,
    game,
    web,
    newPlayer({ rich = false, isNew = false } = {}) {
      const password = randomUUID();
      const account = accounts.add(`player-${password.slice(0, 8)}`, password, AccData_State.Register);
      const player = players.enter(
        account.id,
        rich ? VETERANS : (WORLDS[0]?.Id ?? 1),
        isNew ? undefined : SETTLED,
      );
      nameRole(player, `Lin ${account.id}`);
      setCalendar(player, MIDWEEK);
      if (rich) for (const feature of features.values()) feature.enrich?.(player);
      return { name: account.name, password, player };
    },
    knownPlayer({ name, password }) {
      const account = accounts.find(name);
      if (!account) throw new Error(`Nobody is called ${name}.`);
      return { name, password, player: players.enter(account.id, WORLDS[0]?.Id ?? 1) };
    },
    async stop() {
      await Promise.all([login.stop(), game.stop(), web.stop()]);
      stopClock();
      accounts.flush();
      players.flush();
    },
  };
}
