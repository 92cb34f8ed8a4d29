// Tests that play the built game in a browser, against stand-in servers that the tests of a file share. They stand in
// files called x.game.test.ts. A test of a window begins in the city, as a new player whom it may prepare:
//
//   gameTest('the gifts of a folder are claimed at once', async ({ enter }) => {
//     const game = await enter((player) => { player.user.Tokens[TokenType.Gold] = 0; });
//     await game.openWindow('MailMainWnd');
//     await game.tap('MailMainWnd', 'readAllBtn');
//     …
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { inject, test } from 'vitest';
import type { Player } from '../server/game/players';
import { type Servers, startServers } from '../server/main';
import { GamePage } from './GamePage';
import { serveTestPage } from './pageServer';

interface Surroundings {
  servers: Servers;
  /** Address of the page. */
  url: string;
  /** A page that stays loaded for all tests of the file. */
  sharedPage: GamePage;
  /** Puts a new player into the city. It's the same page for all tests of a file: they can't run side by side. */
  enter: (prepare?: (player: Player) => void) => Promise<GamePage>;
  /** Opens the page in a browser of its own, which closes with the test; "host=chat" puts a host around it. */
  open: (query?: string) => Promise<GamePage>;
}

export const gameTest = test.extend<Surroundings>({
  servers: [
    // biome-ignore lint/correctness/noEmptyPattern: the test runner reads here what is needed
    async ({}, use) => {
      const dataFolder = mkdtempSync(join(tmpdir(), 'players-'));
      const servers = await startServers({ port: 0, dataFolder });
      await use(servers);
      await servers.stop();
      rmSync(dataFolder, { recursive: true });
    },
    { scope: 'file' },
  ],
  url: [
    async ({ servers }, use) => {
      const built = inject('page');
      if (!built) throw new Error('A test that plays the game stands in a file called x.game.test.ts.');
      const page = await serveTestPage(built, `localhost:${servers.loginPort}`, servers.httpPort);
      await use(page.url);
      await page.close();
    },
    { scope: 'file' },
  ],
  sharedPage: [
    async ({ url }, use) => {
      const game = await GamePage.open(url, { draws: false });
      await use(game);
      await game.close();
    },
    { scope: 'file' },
  ],
  enter: async ({ servers, sharedPage }, use) => {
    await use(async (prepare) => {
      const guest = servers.newPlayer();
      prepare?.(guest.player);
      await sharedPage.enterAs(guest);
      sharedPage.errors.length = 0;
      return sharedPage;
    });
  },
  open: async ({ url }, use) => {
    const games: GamePage[] = [];
    await use(async (query = '') => {
      const game = await GamePage.open(`${url}?${query}`, { draws: false });
      games.push(game);
      return game;
    });
    await Promise.all(games.map((game) => game.close()));
  },
});
