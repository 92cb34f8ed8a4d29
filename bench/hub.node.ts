// What the activity hub of a busy week costs: opening it, and going from tab to tab.
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { startServers } from '../server/main';
import type { ActivityData } from '../src/data/activities/ActivityData';
import type { ActivityMainWnd } from '../src/features/activities/ActivityMainWnd';
import { GamePage } from '../tools/GamePage';
import { buildTestPage, serveTestPage } from '../tools/pageServer';
import { quickest } from './measure';
import type { BenchRow } from './row';

const ROUNDS = 7;
const ACTIVITIES = 40;
const FRAME = 1000 / 60;

/** More of what runs anyway, until each of so many activities has a tab. */
const fill = (game: GamePage): Promise<number> =>
  game.ask(({ classOf, csvMgr }, wanted) => {
    const data = (classOf('ActivityData') as unknown as typeof ActivityData).it();
    const rows = csvMgr.getCsvData('ActivitySwitch') as Record<string, { Id: string; ActivityId: string }>;
    const running = Object.values(data.getAllActivityData());
    const tabs = data.tabRows.filter(({ IsMain }) => Number(IsMain) === 0);
    const more = Array.from({ length: Math.max(0, wanted - tabs.length) }, (_, i) => {
      const row = tabs[i % tabs.length] as (typeof tabs)[number];
      const Id = `${900_000 + i}`;
      rows[Id] = { ...row, Id, ActivityId: Id };
      return { ...running.find((one) => one.Id === row.Id), Id } as (typeof running)[number];
    });
    data.setAllActivityData([...running, ...more]);
    data.countActivityCommMap();
    return data.tabRows.filter(({ IsMain }) => Number(IsMain) === 0).length;
  }, ACTIVITIES);

interface Times {
  opening: number;
  /** Of each tab: the first time, which makes its page, and the second. */
  first: number[];
  again: number[];
}

/** ms of script; what each frame costs anyway doesn't count for the opening. */
const measure = (game: GamePage): Promise<Times> =>
  game.ask(({ CGame, stepFrame }) => {
    const timed = (run: () => unknown): number => {
      const start = performance.now();
      run();
      return performance.now() - start;
    };
    CGame.ui.hideAllPanel();
    for (let i = 0; i < 60; i++) stepFrame();
    const idle = Array.from({ length: 30 }, () => timed(stepFrame)).sort((a, b) => a - b)[15] ?? 0;
    let opening = timed(() => CGame.ui.showPanel('ActivityMainWnd'));
    const hub = CGame.ui.getPanelByName('ActivityMainWnd') as ActivityMainWnd;
    for (let i = 0; i < 60; i++) opening += Math.max(0, timed(stepFrame) - idle);
    const change = (tab: number) =>
      timed(() => {
        (hub as unknown as { choose(tab: number): void }).choose(tab);
        stepFrame();
      });
    const tabs = Array.from({ length: hub.view.tabList.itemCount }, (_, i) => i);
    return { opening, first: tabs.toReversed().map(change), again: tabs.map(change) };
  });

export default {
  async run(): Promise<BenchRow[]> {
    const dataFolder = mkdtempSync(join(tmpdir(), 'players-'));
    const servers = await startServers({ port: 0, dataFolder });
    const folder = await buildTestPage();
    const site = await serveTestPage(folder, `localhost:${servers.loginPort}`, servers.httpPort);
    const game = await GamePage.open(site.url, { draws: false });
    await game.enterAs(servers.newPlayer({ rich: true }));
    await game.openWindow('ActivityMainWnd');
    await game.settle();
    await fill(game);
    const rounds: Times[] = [];
    for (let round = 0; round < ROUNDS; round++) rounds.push(await measure(game));
    await game.close();
    await site.close();
    await servers.stop();
    for (const made of [folder, dataFolder]) rmSync(made, { recursive: true });
    /** The slowest tab, each in its best round. */
    const slowest = (of: 'first' | 'again'): number =>
      Math.max(
        ...(rounds[0]?.[of] ?? []).map((_, tab) => quickest(rounds.map((times) => times[of][tab] ?? 0))),
      );
    return [
      { label: 'opening the hub', ours: quickest(rounds.map(({ opening }) => opening)), limit: 30 },
      { label: 'the slowest tab for the first time', ours: slowest('first') },
      { label: 'the same again', ours: slowest('again'), limit: FRAME },
    ];
  },
};
