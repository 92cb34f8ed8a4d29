// What is bought, for jade and for money: it costs what was shown, and everything arrives.
import { expect } from 'vitest';
import { TokenType } from '#protocol/records/item';
import type { UserData } from '#protocol/records/player';
import { ActivityTab } from '#types/activities';
import { GiftShopPage } from '#types/shops';
import type { GamePage } from '../../../tools/GamePage';
import { gameTest } from '../../../tools/gameTest';
import { decide, pause } from '../recharge/testing';
import type { GiftShopWnd } from './GiftShopWnd';

const JADE = 420001;
/** The smallest heap, which is double the first time, and what the week card brings a day. */
const [HEAP, DAILY] = [60, 30];

/** A row of the shop, and the jade that one costs. */
const [GOODS, PRICE] = [204, 50];

/**
 * Asks the running game anew each time. A purchase takes a while to arrive, so the tests poll this
 * where they expect a change.
 */
const jade = (game: GamePage): Promise<number> =>
  game.ask(({ App }, item) => App.U.getTotalAmount(item), JADE);

// The price is read from the button and not written down here, so the test holds for whatever
// goods stand first in the shop.
gameTest('goods for jade cost what stands on them', async ({ enter }) => {
  const game = await enter(({ user }) => {
    user.Tokens[TokenType.Cash] = 1000;
  });
  await game.openWindow('GiftShopWnd', GiftShopPage.PAGE_USUAL);
  await game.see('GiftShopWnd', 'itemBoxList2/BtnCostIcon_2');
  const price = await game.ask(({ CGame }) => {
    const { view } = CGame.ui.getPanelByName('GiftShopWnd') as GiftShopWnd;
    // Without a built row this is NaN, which no amount of jade can match, so the test fails
    // instead of passing by chance.
    return Number(view.itemBoxList2.builtRows()[0]?.costBtn.title);
  });
  await game.tap('GiftShopWnd', 'itemBoxList2/BtnCostIcon_2');
  await game.tap('CommonBuyPanel', 'btnBuy');
  await expect.poll(() => jade(game)).toBe(1000 - price);
  // With a price of 0 the poll above would succeed before anything was bought, so this rules that
  // out.
  expect(price).toBeGreaterThan(0);
  expect(game.errors).toEqual([]);
});

// Starts with no jade, so buying leads by way of a question to the shop with the heaps. The buying
// panel stays open underneath and has to take notice of the new jade: 120 pays for two at 50 each.
gameTest('whoever fetches jade for dear goods can buy as many as it pays for', async ({ enter }) => {
  const game = await enter(({ user }) => {
    user.Tokens[TokenType.Cash] = 0;
  });
  await decide(game, true);
  await game.openWindow('CommonBuyPanel', GOODS, 0);
  await game.tap('CommonBuyPanel', 'btnBuy');
  await game.tap('TipPanel', 'btnYes');
  await game.tap('GiftShopWnd', 'itemCoinList2/itemIcon');
  await expect.poll(() => jade(game)).toBe(2 * HEAP);
  // Both windows above the buying panel have to go before its buttons can be tapped again.
  await game.dismiss('TipPanel');
  await game.dismiss('GiftShopWnd');
  await game.tap('CommonBuyPanel', 'CommonGroupSlider/btnAdd');
  await game.tap('CommonBuyPanel', 'btnBuy');
  // The slider went up by one, so two are bought: 120 - 100 leaves 20.
  await expect.poll(() => jade(game)).toBe(2 * HEAP - 2 * PRICE);
});

gameTest('what is paid for arrives, and nothing comes for what isn’t', async ({ enter }) => {
  const game = await enter();
  const before = await jade(game);
  await decide(game, true);
  await game.openWindow('GiftShopWnd', GiftShopPage.PAGE_EMONEY);
  await game.tap('GiftShopWnd', 'itemCoinList2/itemIcon');
  await expect.poll(() => jade(game)).toBe(before + 2 * HEAP);
  await game.waitFor('TipPanel');

  // Lets what the first purchase set off come to rest, so that it isn't mistaken for an effect of
  // the next one.
  await pause(game);
  await decide(game, false);
  await game.openWindow('WelfareMainWnd', ActivityTab.weekCard);
  await game.tap('WelfareMainWnd', 'buyBtn');
  // The amount is expected to stay the same, and polling would be content at once. The pause gives
  // jade that shouldn't come the time to show up.
  await pause(game);
  expect(await jade(game)).toBe(before + 2 * HEAP);

  await decide(game, true);
  await game.openWindow('WelfareMainWnd', ActivityTab.weekCard);
  await game.tap('WelfareMainWnd', 'buyBtn');
  await game.waitFor('TipPanel');
  await pause(game);
  await game.openWindow('WelfareMainWnd', ActivityTab.weekCard);
  // Now the same button claims the gift of the day.
  await game.doubleTap('WelfareMainWnd', 'buyBtn');
  await expect.poll(() => jade(game)).toBe(before + 2 * HEAP + DAILY);
  // The poll stops as soon as 30 has arrived. A second claim from the double tap would come later,
  // so the amount is read once more after a pause.
  await pause(game);
  expect([await jade(game), game.errors]).toEqual([before + 2 * HEAP + DAILY, []]);
});

gameTest('packs of heroes that are over aren’t sold', async ({ enter }) => {
  // Kept from the setup so that the player's records can be read after the tap.
  let user = {} as UserData;
  const game = await enter((player) => {
    user = player.user;
    // A time long past, so each unbought pack counts as over.
    for (const pack of user.SHeroGift?.List ?? []) pack.ETime = 1;
  });
  await decide(game, true);
  await game.openWindow('SuperShopWnd');
  await game.tap('SuperShopWnd', 'btnAction');
  expect(await game.ask(({ CGame }) => CGame.ui.getPanel('SuperShopWnd')?.view.btnAction.grayed)).toBe(true);
  await pause(game);
  expect([user.RechArr, game.errors]).toEqual([[], []]);
});

gameTest('a double tap on the free renewal doesn’t pay for another one', async ({ borrow, servers }) => {
  const game = await borrow();
  await game.enterAs(servers.newPlayer({ rich: true }));
  await game.openWindow('GiftShopWnd', GiftShopPage.PAGE_LIMIT_TIME);
  const before = await jade(game);
  const used = () => game.ask(({ App }) => App.P.getShopData().getTimeLimitRefreshTime());
  // The place of the button is measured once, and both clicks go to that point. The second one
  // therefore lands there whatever the button has turned into by then.
  const { x, y } = await game.see('GiftShopWnd', 'btnFree');
  await game.page.mouse.click(x, y);
  await expect.poll(used).toBe(1);
  await game.page.mouse.click(x, y);
  await game.tap('GiftShopWnd', 'btnRefresh');
  await expect.poll(used).toBe(2);
  // Two renewals and 25 jade: the free one cost nothing, the one from btnRefresh was paid for, and
  // the repeated click added neither a renewal nor a cost.
  expect([before - (await jade(game)), game.errors]).toEqual([25, []]);
});
