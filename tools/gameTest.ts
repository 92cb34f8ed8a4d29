// Tests that play the built game in a browser, against stand-in servers that the tests of a file share:
//
//   gameTest('a box leaves the bag', async ({ open }) => {
//     const game = await open();
//     await game.enterAsVisitor();
//     …
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { test, vi } from 'vitest';
import { type Servers, startServers } from '../server/main';
import { GamePage } from './GamePage';
import { serveTestPage } from './pageServer';

vi.setConfig({ testTimeout: 120_000, hookTimeout: 60_000 });

interface Surroundings {
  servers: Servers;
  /** Address of the page. */
  url: string;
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
      const page = await serveTestPage(`localhost:${servers.loginPort}`, servers.httpPort);
      await use(page.url);
      await page.close();
    },
    { scope: 'file' },
  ],
  open: async ({ url }, use) => {
    const games: GamePage[] = [];
    await use(async (query = '') => {
      const game = await GamePage.open(`${url}?${query}`);
      games.push(game);
      return game;
    });
    await Promise.all(games.map((game) => game.close()));
  },
});
