// Gifts of the chat platform: there the hub has their tabs, and each pays once; in a plain page it has none of them.
import { expect } from 'vitest';
import { SETTLED } from '../../../../server/game/beginnings';
import type { GamePage } from '../../../../tools/GamePage';
import { gameTest } from '../../../../tools/gameTest';

const [REMINDERS, DAILY_SHARE, VIDEOS] = [7, 9, 14];
const NAMES = ['Reminders', 'Follow us', 'Daily share', 'Keep the game', 'Video rewards', 'Players’ group'];
/** The stand-in host starts the game from the player's favourites, which earns that gift. */
const DONE = 'Keep the game';
const JADE = 420_001;

interface Hub {
  tabs: { title: string }[];
}

const tabs = async (game: GamePage): Promise<string[]> => {
  const titles = await game.ask(({ CGame }) =>
    (CGame.ui.getPanelByName('ActivityMainWnd') as unknown as Hub).tabs.map(({ title }) => title),
  );
  return titles.filter((title) => NAMES.includes(title)).sort();
};

const jadeOf = (game: GamePage) => () => game.ask(({ App }, id) => App.U.getTotalAmount(id), JADE);

gameTest('the chat platform’s gifts are there only, and come once', async ({ enter, open, servers }) => {
  const plain = await enter();
  await plain.openWindow('ActivityMainWnd');
  expect(await tabs(plain)).toEqual([]);

  servers.game.beginning = SETTLED;
  const game = await open('host=chat');
  await game.reachCity();
  await game.waitFor('ServerDayGiftWnd');
  await game.closeWindows();
  const jade = jadeOf(game);
  // What the first gifts have brought may still be on its way.
  await game.page.waitForTimeout(2 * servers.game.newsLag);
  const before = await jade();
  await game.openWindow('ActivityMainWnd', REMINDERS);
  expect(await tabs(game)).toEqual(NAMES.filter((name) => name !== DONE).sort());
  await game.tap('ActivityMainWnd', 'getBtn');
  await game.tap('TipPanel', 'btnYes');
  const isSubscribed = () => game.ask(({ App }) => App.P.getSub()?.Subscribe);
  await expect.poll(isSubscribed).toBe(1);
  await game.doubleTap('ActivityMainWnd', 'getBtn');
  await expect.poll(jade).toBe(before + 50);

  await game.closeWindows();
  await game.openWindow('ActivityMainWnd', VIDEOS);
  await game.doubleTap('ActivityMainWnd', 'getBtn');
  await expect.poll(jade).toBe(before + 60);

  await game.closeWindows();
  await game.openWindow('ActivityMainWnd', DAILY_SHARE);
  await game.tap('ActivityMainWnd', 'getBtn');
  await game.page.locator('dialog').waitFor();
  await game.ask(() => {
    const { now } = Date;
    Date.now = () => now() + 1600;
  });
  await game.page.locator('dialog button', { hasText: 'Back to the game' }).click();
  await expect.poll(jade).toBe(before + 70);
  expect(game.errors).toEqual([]);
});
