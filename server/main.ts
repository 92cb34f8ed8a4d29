// The stand-in servers for development and tests. What players do is kept in a folder and goes on after a restart.

import { type GameServer, startGameServer } from './game/gameServer';
import { openPlayers } from './game/players';
import { openAccounts } from './login/accounts';
import { type LoginKeys, startLoginServer } from './login/loginServer';
import type { MessageServer } from './messageServer';
import { startReservationService } from './reservation';

/** Fixed, since the client remembers its account for each address. */
const PORT = 7410;

export interface Servers {
  readonly loginPort: number;
  readonly gamePort: number;
  readonly httpPort: number;
  /** Hooks for tests: `login.refuse = true`, `game.closeSockets()`. */
  readonly login: MessageServer;
  readonly game: GameServer;
  stop(): Promise<void>;
}

/** `port`: of the login server, the others follow it; 0 takes any free ones. */
export async function startServers({ port = PORT, dataFolder = '.data' } = {}): Promise<Servers> {
  const accounts = openAccounts(dataFolder);
  const players = openPlayers(dataFolder);
  const keys: LoginKeys = new Map();
  const game = await startGameServer(port && port + 1, keys, players);
  const login = await startLoginServer(port, { gamePort: game.port, accounts, keys, players });
  const reservation = await startReservationService(port && port + 2);

  return {
    loginPort: login.port,
    gamePort: game.port,
    httpPort: reservation.port,
    login,
    game,
    async stop() {
      await Promise.all([login.stop(), game.stop(), reservation.stop()]);
      accounts.flush();
      players.flush();
    },
  };
}
