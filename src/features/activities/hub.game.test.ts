// The activity hub by taps: its pages come and go, one that fails leaves the rest alone, and what is claimed comes once.

import { expect } from 'vitest';
import type { ActivityData } from '#data/activities/ActivityData';
import type { Button, TextView } from '#kit/index';
import { TokenType } from '#protocol/index';
import type { UI_ExchangeAwardCell } from '#ui/bindings/ActivityRes';
import { setCalendar } from '../../../server/game/features/activities/calendar';
import type { Player } from '../../../server/game/players';
import type { GamePage } from '../../../tools/GamePage';
import { gameTest } from '../../../tools/gameTest';
import type { ActivityMainWnd } from './ActivityMainWnd';
import type { ExchangeShopPanel } from './exchanges/ExchangeShopPanel';

const [EXCHANGE, AUCTION] = [6, 16];
const PASS = { UIMaxType: 12 };
/** All activities run then. */
const WEDNESDAY = 2.5;

/** The hub's tabs, and the one that is open. */
const tabs = (game: GamePage) =>
  game.ask(({ CGame }) => {
    const { tabList, State } = (CGame.ui.getPanelByName('ActivityMainWnd') as ActivityMainWnd).view;
    return { count: tabList.itemCount, open: tabList.selectedIndex, fails: State.isOn };
  });

gameTest(
  'every page opens, and one that fails leaves tabs and the way out as they are',
  async ({ enter }) => {
    const game = await enter((player) => setCalendar(player, WEDNESDAY));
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
    await game.seeClosed('ActivityMainWnd');
  },
);

gameTest('a page that is open when the week changes begins anew', async ({ enter, servers }) => {
  const [SUNDAY_EVENING, NEXT_MONDAY] = [6.8, 7.1];
  let player: Player | undefined;
  const game = await enter((entering) => {
    player = entering;
    setCalendar(entering, SUNDAY_EVENING);
  });
  const texts = () =>
    game.ask(({ CGame }) => {
      const hub = CGame.ui.getPanelByName('ActivityMainWnd') as ActivityMainWnd;
      const { text } = hub.find('timeDes_2') as TextView;
      return [(hub.find('getBtn') as Button).title, text.replace(/\d/g, '')];
    });
  await game.openWindow('ActivityMainWnd', null, { UIMaxType: 13 });
  await expect.poll(texts).toEqual(['Over', 'Rewards only:  d ::']);
  if (player) setCalendar(player, NEXT_MONDAY);
  // The server tells of it after any request; of the player's progress first.
  servers.game.newsLag = 50;
  await game.ask(({ Net }) => Net.ask('C2S_ActivityCalendar', {}));
  await expect.poll(texts).toEqual(['Go there', ' d :: left']);
  servers.game.newsLag = 0;
  expect(game.errors).toEqual([]);
});

gameTest('levels of the manual are bought, and their rewards come once', async ({ enter }) => {
  const game = await enter((player) => {
    setCalendar(player, WEDNESDAY);
    player.user.Tokens[TokenType.Cash] = 1000;
  });
  const jade = () => game.ask(({ App }) => App.U.getTotalAmount(420001));
  await game.openWindow('ActivityMainWnd', null, PASS);
  await game.tap('ActivityMainWnd', 'btnBuy');
  // Two levels stay chosen, whatever else is counted meanwhile.
  await game.tap('KMBuyLevelPanel', 'list/btnAdd');
  const total = () => game.ask(({ CGame }) => CGame.ui.getPanel('KMBuyLevelPanel')?.view.txtTotal.text);
  const two = await total();
  await game.ask(({ CGame, classOf }, { UIMaxType }) => {
    const { it } = classOf('ActivityData') as never as typeof ActivityData;
    const pass = it().getUITypeAllAcData(0, UIMaxType)[0]?.cfg.ActivityId ?? 0;
    CGame.dispatchEvent(50000, { 0: { [UIMaxType]: { [pass]: true } } });
  }, PASS);
  expect(await total()).toBe(two);
  await game.tap('KMBuyLevelPanel', 'list/btnDel');
  expect(await total()).not.toBe(two);
  await game.doubleTap('KMBuyLevelPanel', 'btnBuy');
  await expect.poll(jade).toBe(933);
  await game.tap('KMBuyLevelPanel', 'closeBtn');
  const gold = () => game.ask(({ App }) => App.U.getTotalAmount(400001));
  const before = await gold();
  await game.doubleTap('ActivityMainWnd', 'oneKeyBtn');
  await expect.poll(gold).toBe(before + 10_000);
  await game.openWindow('KMUpgradePanel');
  expect([await gold(), game.errors]).toEqual([before + 10_000, []]);
});

gameTest('seals buy goods, as many as there are seals for', async ({ enter }) => {
  const [SEALS, DEAR, CHEAP] = [400004, 110061, 120011];
  const game = await enter(({ user }) => {
    user.Tokens[TokenType.LZYJ] = 120;
  });
  const owned = () =>
    game.ask(({ App }, items) => items.map((item) => App.U.getTotalAmount(item)), [SEALS, DEAR, CHEAP]);
  const [, dear = 0, cheap = 0] = await owned();
  await game.openWindow('ActivityMainWnd', EXCHANGE);
  await game.tap('ActivityMainWnd', 'ExchangeShopListCell/loadIcon');
  await game.tap('ExchangeShopPanel', 'closeBtn');
  await game.openWindow('ExchangeShopPanel', 10);
  await game.tap('ExchangeShopPanel', 'ExchangeAwardCell/BtnCostIcon_3');
  await game.doubleTap('CommonBuyPanel', 'btnBuy');
  await expect.poll(owned).toEqual([40, dear + 1, cheap]);
  // What's too dear now stands behind the rest.
  await game.tap('ExchangeShopPanel', 'ExchangeAwardCell/BtnCostIcon_3');
  await game.tap('CommonBuyPanel', 'btnBuy');
  await expect.poll(owned).toEqual([10, dear + 1, cheap + 1]);
  // New seals may come at any time, also after the answer to a purchase.
  const isOffered = () =>
    game.ask(({ CGame }) => {
      const { list } = (CGame.ui.getPanelByName('ExchangeShopPanel') as ExchangeShopPanel).view;
      return !(list.children[0] as UI_ExchangeAwardCell).exChangeBtn.grayed;
    });
  await expect.poll(isOffered).toBe(false);
  await game.ask(({ CGame }, T) => CGame.msg.dispatch('S2C_Token', { T, N: 1000 }), TokenType.LZYJ);
  await expect.poll(isOffered).toBe(true);
  expect(game.errors).toEqual([]);
});

gameTest('a lot of the auction is bought at once, and once', async ({ enter }) => {
  const game = await enter(({ user }) => {
    user.Tokens[TokenType.Cash] = 5000;
  });
  const owned = () => game.ask(({ App }) => [420001, 110020].map((item) => App.U.getTotalAmount(item)));
  const [jade = 0, summons = 0] = await owned();
  await expect.poll(() => game.ask(({ App }) => App.F.worldAuction.isRunning)).toBe(true);
  await game.openWindow('ActivityMainWnd', AUCTION);
  await game.tap('ActivityMainWnd', 'allList/BtnCostIcon_3');
  await game.doubleTap('AuctionPriceBuyPanel', 'btnBuy');
  await expect.poll(owned).toEqual([jade - 900, summons + 5]);
  expect(game.errors).toEqual([]);
});
