// What the main screen of a busy player costs while nothing happens, and when ten things change at once.
import { rmSync } from 'node:fs';
import { startServers } from '../server/main';
import { GamePage } from '../tools/GamePage';
import { buildTestPage, serveTestPage } from '../tools/testPage';
import { median } from './measure';
import type { BenchRow } from './row';

const ROUNDS = 9;

/** ms of a second's refresh. */
const measureRest = (game: GamePage): Promise<number> =>
  game.ask(({ CGame }) => {
    const hud = CGame.ui.getPanelByName('HudWnd') as unknown as { eachSecond(): void };
    const start = performance.now();
    for (let i = 0; i < 100; i++) hud.eachSecond();
    return (performance.now() - start) / 100;
  });

/** ms until everybody has heard of new numbers, items and warnings. */
const measureNews = (game: GamePage): Promise<number> =>
  game.ask(({ App, CGame }) => {
    const user = App.P.getUserData();
    const start = performance.now();
    for (let i = 0; i < 20; i++) {
      const [Power, Strength] = [
        { ...user?.Power, Sum: 1000 + i },
        { ...user?.Strength, Value: i },
      ];
      Object.assign(user ?? {}, { Exp: i, Vip: i % 9, Power, Strength });
      for (const news of [11001, 63004, 63005, 63006, 63007, 10000, 10023, 23001, 25001, 17001])
        CGame.dispatchEvent(news as 10000);
    }
    return (performance.now() - start) / 20;
  });

export default {
  async run(): Promise<BenchRow[]> {
    const servers = await startServers({ port: 0, dataFolder: null });
    const folder = await buildTestPage();
    const site = await serveTestPage(folder, `localhost:${servers.loginPort}`, servers.httpPort);
    const game = await GamePage.open(site.url, { draws: false });
    await game.enterAs(servers.newPlayer({ rich: true }));
    await game.settle();
    const [rest, news]: [number[], number[]] = [[], []];
    for (let round = 0; round < ROUNDS; round++) {
      rest.push(await measureRest(game));
      news.push(await measureNews(game));
    }
    await game.close();
    await site.close();
    await servers.stop();
    rmSync(folder, { recursive: true });
    return [
      { label: 'a second in which nothing happens', ours: median(rest), limit: 0.5 },
      { label: 'ten things change', ours: median(news), limit: 2 },
    ];
  },
};
