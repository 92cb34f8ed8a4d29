// Tests that play the built game in a browser, against stand-in servers that the tests of a file share. They stand in
// files called x.game.test.ts. A test of a window begins in the city, as a new player whom it may prepare:
//
//   gameTest('the gifts of a folder are claimed at once', async ({ enter }) => {
//     const game = await enter((player) => { player.user.Tokens[TokenType.Cash] = 0; });
//     await game.openWindow('MailMainWnd');
//     await game.tap('MailMainWnd', 'readAllBtn');
//     …
//
// Where several players meet, each borrows a page. They stay loaded, since that takes longer than most tests; who tests the
// loading itself, what a device remembers, or changes the game's own functions, opens one as on a device of its own.
import type { Browser } from 'playwright';
import { expect, inject, type TestContext, test } from 'vitest';
import type { Player } from '../server/game/players';
import { type Servers, startServers } from '../server/main';
import { GamePage, launchBrowser } from './GamePage';
import { serveTestPage, type TestPage } from './testPage';

export interface Surroundings {
  /** These four are there for all files of a worker. */
  browser: Browser;
  site: TestPage;
  /** Pages that nobody uses at the moment: at the login screen, or without the game. */
  loaded: GamePage[];
  empty: GamePage[];
  servers: Servers;
  /** Address of the page. */
  url: string;
  /** Opens the page as on a device of its own; "host=chat" puts a host around it. */
  openFresh: (query?: string) => Promise<GamePage>;
  /** Lends a page at the login screen that others have used before. */
  borrow: () => Promise<GamePage>;
  /** The one into which `enter` puts players. */
  sharedPage: GamePage;
  /** Puts a new player into the city, in the place of the one before. */
  enter: (prepare?: (player: Player) => void) => Promise<GamePage>;
  /** As `openFresh`, until the test ends. */
  open: (query?: string) => Promise<GamePage>;
}

const UNWATCHED = { draws: false, watched: false };

/** What players have asked for, and got where they couldn't see it, or not at all. A failed test has said enough. */
async function openedInVain(games: readonly GamePage[], { result }: TestContext['task']): Promise<string[]> {
  if (result?.state === 'fail') return [];
  const lists = games.map((game) => game.ask(({ vainOpenings }) => vainOpenings()));
  return (await Promise.all(lists)).flat();
}

export const gameTest = test.extend<Surroundings>({
  browser: [
    // biome-ignore lint/correctness/noEmptyPattern: the test runner reads here what is needed
    async ({}, use) => {
      const browser = await launchBrowser(true);
      await use(browser);
      await browser.close();
    },
    { scope: 'worker' },
  ],
  site: [
    // biome-ignore lint/correctness/noEmptyPattern: as above
    async ({}, use) => {
      const built = inject('page');
      if (!built) throw new Error('A test that plays the game stands in a file called x.game.test.ts.');
      const site = await serveTestPage(built);
      await use(site);
      await site.close();
    },
    { scope: 'worker' },
  ],
  // biome-ignore lint/correctness/noEmptyPattern: as above
  loaded: [async ({}, use) => use([]), { scope: 'worker' }],
  // biome-ignore lint/correctness/noEmptyPattern: as above
  empty: [async ({}, use) => use([]), { scope: 'worker' }],
  servers: [
    // biome-ignore lint/correctness/noEmptyPattern: as above
    async ({}, use) => {
      const servers = await startServers({ port: 0, dataFolder: null });
      servers.game.newsLag = Number(process.env.NEWS_LAG ?? 0);
      await use(servers);
      await servers.stop();
    },
    { scope: 'file' },
  ],
  url: [
    async ({ servers, site }, use) => {
      Object.assign(site.addresses, { login: `localhost:${servers.loginPort}`, web: servers.httpPort });
      await use(site.url);
    },
    { scope: 'file' },
  ],
  openFresh: async ({ browser, empty, loaded, url }, use) => {
    await use(async (query) => {
      const address = query ? `${url}?${query}` : url;
      const known = empty.pop() ?? (await loaded.pop()?.leave());
      if (!known) return GamePage.open(address, { ...UNWATCHED, browser });
      await known.openAnew(address);
      return known;
    });
  },
  borrow: async ({ loaded, openFresh, task }, use) => {
    const games: GamePage[] = [];
    await use(async () => {
      const known = loaded.pop();
      await known?.beginAnew();
      const game = known ?? (await openFresh());
      games.push(game);
      return game;
    });
    const vain = await openedInVain(games, task);
    for (const game of games) {
      // What a failed test has left mustn't trouble the next.
      if (task.result?.state === 'fail') await game.close();
      else {
        await game.rest();
        loaded.push(game);
      }
    }
    expect(vain).toEqual([]);
  },
  sharedPage: async ({ borrow }, use) => use(await borrow()),
  enter: async ({ servers, sharedPage }, use) => {
    await use(async (prepare) => {
      const guest = servers.newPlayer();
      prepare?.(guest.player);
      await sharedPage.enterAs(guest);
      // Late news would write over what the test changes.
      if (servers.game.newsLag > 0) await sharedPage.page.waitForTimeout(2 * servers.game.newsLag);
      sharedPage.errors.length = 0;
      return sharedPage;
    });
  },
  open: async ({ empty, openFresh, task }, use) => {
    const games: GamePage[] = [];
    await use(async (query) => {
      const game = await openFresh(query);
      games.push(game);
      return game;
    });
    const vain = await openedInVain(games, task);
    for (const game of games) {
      if (task.result?.state === 'fail') await game.close();
      else empty.push(await game.leave());
    }
    expect(vain).toEqual([]);
  },
});
