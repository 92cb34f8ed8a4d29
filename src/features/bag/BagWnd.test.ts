// The way of an item, from the bag to the server and back.
import { mkdtempSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, test } from 'vitest';
import type { UI_BagLine } from '#ui/bindings/BagRes';
import { startServers } from '../../../server/main';
import { enterAsVisitor } from '../../../tools/enterAsVisitor';
import { GamePage } from '../../../tools/GamePage';
import { serveTestPage } from '../../../tools/pageServer';
import type { BagWnd } from './BagWnd';
import { BagPage } from './pages';

test('a box that a new player opens leaves the bag', async () => {
  const servers = await startServers({ port: 0, dataFolder: mkdtempSync(join(tmpdir(), 'players-')) });
  const page = await serveTestPage(`localhost:${servers.loginPort}`);
  const game = await GamePage.open(page.url);
  try {
    await enterAsVisitor(game);
    await game.waitFor('BagWnd');
    await game.ask(({ CGame }, page) => {
      CGame.ui.hidePanelByName('BagWnd');
      CGame.ui.showPanelByName('BagWnd', [page]);
    }, BagPage.Resources);
    const firstItem = (): Promise<number> =>
      game.ask(({ CGame }) => {
        const { view } = CGame.ui.getPanelByName('BagWnd') as BagWnd;
        const { awIcon1 } = view.lstItem.builtRows()[0] as UI_BagLine;
        return Number(awIcon1.itemIcon.numLabel.text);
      });
    await game.tap('BagWnd', 'lstItem/awIcon1');
    const before = await firstItem();
    await game.tap('BagWnd', 'btnUse');
    await expect.poll(firstItem).toBe(before - 1);
    expect(game.errors).toEqual([]);
  } finally {
    await game.close();
    await page.close();
    await servers.stop();
  }
}, 120_000);
