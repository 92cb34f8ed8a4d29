// What tests of hosts have in common: the way in through a channel, and its shop.
import type { Response } from 'playwright';
import { expect } from 'vitest';
import type { GamePage } from '../../tools/GamePage';
import { pause } from '../features/recharge/testing';

export const answer = (game: GamePage, text: string): Promise<void> =>
  game.page.locator('dialog button', { hasText: text }).click();

/** From the channel's login on: choose the server, name the ruler. */
export async function enter(game: GamePage): Promise<void> {
  await game.see('LoginWindow', 'btnCurrentServer');
  await game.tap('LoginWindow', 'btnLogin');
  await game.createRuler();
}

interface Shop {
  it(): { requireRechangeAc(row: unknown): void };
}

/** What a shop's button does. */
export const buy = (game: GamePage, id: number): Promise<void> =>
  game.ask(({ classOf, csvMgr }, row) => {
    const shop = classOf('RechargeMgr') as unknown as Shop;
    shop.it().requireRechangeAc(csvMgr.getDataById('RechargeShop', row));
  }, id);

export const recharged = (game: GamePage): Promise<number> => game.ask(({ App }) => App.P.getSumCash());

/** The player reads what has become of his purchase: in the game, or from his host. */
async function thanks(game: GamePage): Promise<boolean> {
  const fromHost = game.page.locator('dialog', { hasText: /cancelled|failed/ });
  if ((await fromHost.count()) > 0) {
    await fromHost.locator('button').click();
    return true;
  }
  return game.isOpen('TipPanel');
}

/** The store sells goods of its own. */
const GOODS = { usual: [1, 60], store: [102, 300] } as const;

/** The channel logs in, and takes the money for what is paid, once. */
export async function playPayments(game: GamePage, host: string): Promise<void> {
  const [goods, worth] = GOODS[host === 'store' ? 'store' : 'usual'];
  let payments = 0;
  const count = (response: Response): void => {
    if (response.request().postData()?.includes('paid=')) payments++;
  };
  game.page.on('response', count);
  // News that come with the app's updates open by themselves.
  if (host === 'ads') await game.tap('NoticWnd', 'closeBtn');
  if (host === 'shortVideo') await answer(game, 'Allow');
  if (host === 'store') {
    await game.tap('LoginWindow', 'btnRegister');
    await answer(game, 'Log in');
  }
  if (host === 'chat' || host === 'packs') await game.reachCity();
  else await enter(game);
  const before = await recharged(game);
  const bought = [1, 1, 1, 2, 3].map((times) => times * worth);
  for (const [i, way] of ['Pay', 'Cancel', 'Let it fail', 'Settle it late', 'Settle it twice'].entries()) {
    await pause(game);
    await buy(game, goods);
    await answer(game, way);
    // The goods and the thanks come in messages of their own: a frame may lie between them.
    await expect.poll(() => thanks(game)).toBe(true);
    await expect.poll(async () => [way, (await recharged(game)) - before]).toEqual([way, bought[i]]);
  }
  // The last one has been settled twice, but nothing comes twice.
  await expect.poll(() => payments).toBe(4);
  game.page.off('response', count);
  expect((await recharged(game)) - before).toBe(3 * worth);
  expect(game.errors).toEqual([]);
}
