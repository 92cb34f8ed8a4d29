// What is bought, for jade and for money: it costs what was shown, and everything arrives.
import { expect } from 'vitest';
import { TokenType } from '#protocol/records/item';
import { ActivityTab } from '#types/activities';
import { GiftShopPage } from '#types/shops';
import type { GamePage } from '../../../tools/GamePage';
import { gameTest } from '../../../tools/gameTest';
import type { GiftShopWnd } from './GiftShopWnd';

const JADE = 420001;
/** The smallest heap, which is double the first time, and what the week card brings a day. */
const [HEAP, DAILY] = [60, 30];

const jade = (game: GamePage): Promise<number> =>
  game.ask(({ App }, item) => App.U.getTotalAmount(item), JADE);

const answer = (game: GamePage, text: string): Promise<void> =>
  game.page.locator('dialog button', { hasText: text }).click();

/** Orders that follow too fast are refused. */
async function pause(game: GamePage): Promise<void> {
  const time = (): Promise<number> => game.ask(({ CGame }) => CGame.time.serverTime);
  const start = await time();
  await expect.poll(time).toBeGreaterThan(start + 1);
  await game.closeWindows();
}

gameTest('goods for jade cost what stands on them', async ({ enter }) => {
  const game = await enter(({ user }) => {
    user.Tokens[TokenType.Cash] = 1000;
  });
  await game.openWindow('GiftShopWnd', GiftShopPage.PAGE_USUAL);
  await game.see('GiftShopWnd', 'itemBoxList2/BtnCostIcon_2');
  const price = await game.ask(({ CGame }) => {
    const { view } = CGame.ui.getPanelByName('GiftShopWnd') as GiftShopWnd;
    return Number(view.itemBoxList2.builtRows()[0]?.costBtn.title);
  });
  await game.tap('GiftShopWnd', 'itemBoxList2/BtnCostIcon_2');
  await game.tap('CommonBuyPanel', 'btnBuy');
  await expect.poll(() => jade(game)).toBe(1000 - price);
  expect(price).toBeGreaterThan(0);
  expect(game.errors).toEqual([]);
});

gameTest('what is paid for arrives, and nothing comes for what isn’t', async ({ open }) => {
  const game = await open('host=packs');
  await game.reachCity();
  // It greets newcomers.
  await game.waitFor('ServerDayGiftWnd');
  await game.closeWindows();
  const before = await jade(game);
  await game.openWindow('GiftShopWnd', GiftShopPage.PAGE_EMONEY);
  await game.tap('GiftShopWnd', 'itemCoinList2/itemIcon');
  await answer(game, 'Pay');
  await expect.poll(() => jade(game)).toBe(before + 2 * HEAP);

  await pause(game);
  await game.openWindow('WelfareMainWnd', ActivityTab.weekCard);
  await game.tap('WelfareMainWnd', 'buyBtn');
  await answer(game, 'Cancel');
  await answer(game, 'Close');
  await pause(game);
  await game.openWindow('WelfareMainWnd', ActivityTab.weekCard);
  expect(await jade(game)).toBe(before + 2 * HEAP);
  await game.tap('WelfareMainWnd', 'buyBtn');
  await answer(game, 'Pay');
  await game.waitFor('TipPanel');
  await game.tap('TipPanel', 'btnYes');
  // Now the same button claims the gift of the day.
  const { x, y } = await game.see('WelfareMainWnd', 'buyBtn');
  await game.page.mouse.dblclick(x, y);
  await expect.poll(() => jade(game)).toBe(before + 2 * HEAP + DAILY);
  expect(game.errors).toEqual([]);
});
