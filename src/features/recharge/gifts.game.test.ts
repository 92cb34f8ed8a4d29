// What waits for the player every day comes once, however fast the taps, and he sees it come.
import { expect } from 'vitest';
import type { GamePage } from '../../../tools/GamePage';
import { gameTest } from '../../../tools/gameTest';
import type { VipMainWnd } from './vip/VipMainWnd';

async function doubleTap(game: GamePage, window: string, button: string): Promise<void> {
  const { x, y } = await game.see(window, button);
  await game.page.mouse.dblclick(x, y);
}

gameTest('experience of the day moves the bar of the VIP level', async ({ enter }) => {
  const game = await enter(({ user }) => {
    Object.assign(user, { Vip: 1, VipExp: 70, LCATime: 0 });
  });
  const experience = (): Promise<number> => game.ask(({ App }) => App.P.getVipExp());
  await game.openWindow('VipMainWnd');
  const shown = (): Promise<number> =>
    game.ask(({ CGame }) => (CGame.ui.getPanelByName('VipMainWnd') as VipMainWnd).view.vipProgress.value);
  const before = await shown();
  await game.tap('VipMainWnd', 'dayGetBtn');
  await expect.poll(experience).toBeGreaterThan(70);
  await game.tap('VipGetExpWnd', 'sprMask');
  await expect.poll(shown).toBe(await experience());
  expect(before).toBe(70);
  expect(game.errors).toEqual([]);
});

gameTest('a levy brings gold, and is counted once', async ({ enter }) => {
  const game = await enter();
  const gold = (): Promise<number> => game.ask(({ App }) => App.U.getTotalAmount(400001));
  const levies = (): Promise<number> => game.ask(({ App }) => App.P.getTaxTHit());
  const before = await gold();
  await game.openWindow('TaxHallWnd');
  await doubleTap(game, 'TaxHallWnd', 'btnFreeBuy');
  await expect.poll(gold).toBeGreaterThan(before);
  expect(await levies()).toBe(1);
  await game.tap('TaxHallWnd', 'btnFreeBuy');
  await expect.poll(levies).toBe(2);
  expect(game.errors).toEqual([]);
});
