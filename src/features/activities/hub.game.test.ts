// The activity hub by taps: its pages come and go, one that fails leaves the rest alone, and what is claimed comes once.
import { expect } from 'vitest';
import { TokenType } from '#protocol/index';
import type { GamePage } from '../../../tools/GamePage';
import { gameTest } from '../../../tools/gameTest';
import type { ActivityMainWnd } from './ActivityMainWnd';

const PASS = { UIMaxType: '12' };

/** The hub's tabs, and the one that is open. */
const tabs = (game: GamePage) =>
  game.ask(({ CGame }) => {
    const { tabList, State } = (CGame.ui.getPanelByName('ActivityMainWnd') as ActivityMainWnd).view;
    return { count: tabList.itemCount, open: tabList.selectedIndex, fails: State.isOn };
  });

async function doubleTap(game: GamePage, window: string, button: string): Promise<void> {
  const { x, y } = await game.see(window, button);
  await game.page.mouse.dblclick(x, y);
}

gameTest(
  'every page opens, and one that fails leaves tabs and the way out as they are',
  async ({ enter }) => {
    const game = await enter();
    await game.openWindow('ActivityMainWnd');
    const { count } = await tabs(game);
    expect(count).toBeGreaterThan(5);
    await game.ask(({ CGame }) => {
      const hub = CGame.ui.getPanelByName('ActivityMainWnd') as ActivityMainWnd;
      for (let i = 0; i < hub.view.tabList.itemCount; i++)
        (hub as unknown as { choose(index: number): void }).choose(i);
    });
    expect(game.errors).toEqual([]);

    await game.closeWindows();
    await game.ask(({ classOf }) => {
      const page = classOf('KMActivityCell') as unknown as { prototype: { upData(): void } };
      const { upData } = page.prototype;
      page.prototype.upData = () => {
        page.prototype.upData = upData;
        throw new Error('This page fails.');
      };
    });
    await game.openWindow('ActivityMainWnd', null, PASS);
    expect((await tabs(game)).fails).toBe(true);
    await game.ask(({ CGame }) =>
      (CGame.ui.getPanelByName('ActivityMainWnd') as ActivityMainWnd).view.tabList.showRow(0),
    );
    await game.tap('ActivityMainWnd', 'tabList/TabButton');
    await expect.poll(async () => (await tabs(game)).fails).toBe(false);
    await game.tap('ActivityMainWnd', 'closeBtn');
    await expect
      .poll(() => game.ask(({ CGame }) => CGame.ui.getPanelByName('ActivityMainWnd') === null))
      .toBe(true);
  },
);

gameTest('levels of the manual are bought, and their rewards come once', async ({ enter }) => {
  const game = await enter(({ user }) => {
    user.Tokens[TokenType.Cash] = 1000;
  });
  const jade = () => game.ask(({ App }) => App.U.getTotalAmount(420001));
  await game.openWindow('ActivityMainWnd', null, PASS);
  await game.tap('ActivityMainWnd', 'btnBuy');
  await doubleTap(game, 'KMBuyLevelPanel', 'btnBuy');
  await expect.poll(jade).toBe(933);
  await game.tap('KMBuyLevelPanel', 'closeBtn');
  const gold = () => game.ask(({ App }) => App.U.getTotalAmount(400001));
  const before = await gold();
  await doubleTap(game, 'ActivityMainWnd', 'oneKeyBtn');
  await expect.poll(gold).toBe(before + 10_000);
  await game.openWindow('KMUpgradePanel');
  expect([await gold(), game.errors]).toEqual([before + 10_000, []]);
});
