// What the activity hub of a busy week costs: opening it, and going from tab to tab.
import { rmSync } from 'node:fs';
import { startServers } from '../server/main';
import type { Row } from '../src/core/tables/Tables';
import type { ActivityData } from '../src/data/activities/ActivityData';
import { GamePage } from '../tools/GamePage';
import { buildTestPage, serveTestPage } from '../tools/testPage';
import { quickest } from './measure';
import type { BenchRow } from './row';

const ROUNDS = 7;
const ACTIVITIES = 40;
const FRAME = 16;

/** More of what runs anyway, until each of so many activities has a tab. */
const fill = (game: GamePage): Promise<number> =>
  game.ask(({ classOf, csvMgr }, wanted) => {
    const data = (classOf('ActivityData') as unknown as typeof ActivityData).it();
    const rows = csvMgr.getCsvData('ActivitySwitch') as Record<string, Row<'ActivitySwitch'>>;
    const running = Object.values(data.getAllActivityData());
    const tabs = data.tabRows.filter(({ IsMain }) => IsMain === 0);
    const more = Array.from({ length: Math.max(0, wanted - tabs.length) }, (_, i) => {
      const row = tabs[i % tabs.length] as (typeof tabs)[number];
      const Id = `${900_000 + i}`;
      rows[Id] = { ...row, Id, ActivityId: Number(Id) };
      return { ...running.find((one) => one.Id === row.Id), Id } as (typeof running)[number];
    });
    data.setAllActivityData([...running, ...more]);
    data.countActivityCommMap();
    return data.tabRows.filter(({ IsMain }) => IsMain === 0).length;
  }, ACTIVITIES);

/**
 * ms of script in the second that opening takes, and in one without the hub. `isMeant`: it had no files to load, which
 * go when nobody has used them for a while.
 */
const measureOpening = (game: GamePage) =>
  game.ask(({ CGame, stepFrame }) => {
    CGame.ui.hideAllPanel();
    for (let i = 0; i < 60; i++) stepFrame();
    const start = performance.now();
    for (let i = 0; i < 60; i++) stepFrame();
    const middle = performance.now();
    const hub = CGame.ui.showPanel('ActivityMainWnd');
    const isMeant = hub?.isInited === true;
    for (let i = 0; i < 60; i++) stepFrame();
    return { isMeant, without: middle - start, opening: performance.now() - middle };
  });

/** ms from the tap to the end of the next frame. */
const measureChange = (game: GamePage, tab: number): Promise<number> =>
  game.ask(({ CGame, stepFrame }, index) => {
    const hub = CGame.ui.getPanelByName('ActivityMainWnd') as unknown as { choose(tab: number): void };
    const start = performance.now();
    hub.choose(index);
    stepFrame();
    return performance.now() - start;
  }, tab);

export default {
  async run(): Promise<BenchRow[]> {
    const servers = await startServers({ port: 0, dataFolder: null });
    const folder = await buildTestPage();
    const site = await serveTestPage(folder, `localhost:${servers.loginPort}`, servers.httpPort);
    const game = await GamePage.open(site.url, { draws: false });
    await game.enterAs(servers.newPlayer({ rich: true }));
    await game.openWindow('ActivityMainWnd');
    await game.settle();
    const tabs = Array.from({ length: await fill(game) }, (_, i) => i);
    const openings: Awaited<ReturnType<typeof measureOpening>>[] = [];
    /** Of each tab: when its page is made, and later. */
    const [first, again]: [number[], number[]] = [[], []];
    for (let round = 0; round < ROUNDS; round++) {
      const opening = await measureOpening(game);
      if (opening.isMeant) openings.push(opening);
      await game.waitFor('ActivityMainWnd');
      for (const times of [first, again])
        for (const tab of tabs.toReversed())
          times[tab] = quickest([times[tab] ?? Number.POSITIVE_INFINITY, await measureChange(game, tab)]);
    }
    await game.close();
    await site.close();
    await servers.stop();
    rmSync(folder, { recursive: true });
    const opening =
      quickest(openings.map((one) => one.opening)) - quickest(openings.map((one) => one.without));
    return [
      { label: 'opening the hub', ours: opening, limit: 30 },
      { label: 'the slowest tab for the first time', ours: Math.max(...first) },
      { label: 'the same again', ours: Math.max(...again), limit: FRAME },
    ];
  },
};
