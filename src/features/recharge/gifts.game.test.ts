// What waits for the player every day comes once, however fast the taps, and he sees it come.
import { expect } from 'vitest';
import { RechType } from '#protocol/index';
import { pass } from '../../../server/clock';
import { gameTest } from '../../../tools/gameTest';
import type { FirstRechargWnd } from './offers/FirstRechargWnd';
import type { HeroGiftActivityPanel } from './offers/HeroGiftActivityPanel';
import type { VipMainWnd } from './vip/VipMainWnd';

gameTest('experience of the day moves the bar of the VIP level', async ({ enter }) => {
  const game = await enter(({ user }) => {
    // The bar has to start from a known 70, and LCATime 0 leaves the experience of the day still
    // to be claimed.
    Object.assign(user, { Vip: 1, VipExp: 70, LCATime: 0 });
  });
  const experience = (): Promise<number> => game.ask(({ App }) => App.P.getVipExp());
  await game.openWindow('VipMainWnd');
  // Reads the bar itself and not the data behind it, so the test notices a window that isn't
  // redrawn.
  const shown = (): Promise<number> =>
    game.ask(({ CGame }) => (CGame.ui.getPanelByName('VipMainWnd') as VipMainWnd).view.vipProgress.value);
  const before = await shown();
  await game.tap('VipMainWnd', 'dayGetBtn');
  await expect.poll(experience).toBeGreaterThan(70);
  await game.tap('VipGetExpWnd', 'sprMask');
  // The expected value is read once, before the polling begins. That works because the poll above
  // has already waited for the new experience.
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
  // Two quick taps must count as one levy, which the exact 1 below checks.
  await game.doubleTap('TaxHallWnd', 'btnFreeBuy');
  await expect.poll(gold).toBeGreaterThan(before);
  await expect.poll(levies).toBe(1);
  // A separate tap after the first levy has been counted must work again: the guard against double
  // taps may not block the button for good.
  await game.tap('TaxHallWnd', 'btnFreeBuy');
  await expect.poll(levies).toBe(2);
  expect(game.errors).toEqual([]);
});

gameTest('gift packs stand side by side while they are on offer', async ({ enter }) => {
  const now = Math.floor(Date.now() / 1000);
  const game = await enter(({ user }) => {
    user.HeroGiftTime = now + 3600;
    // Pack 3 ended a second ago and must not be shown. With the gift of heroes in front, the tabs
    // are heroes, 2 and 4.
    const offers = { 2: now + 3600, 3: now - 1, 4: now + 3600 };
    user.TriggerGift.List = Object.fromEntries(
      Object.entries(offers).map(([id, Time]) => [id, { CId: Number(id), Time }]),
    );
  });
  // Tabs, selection, worth and rewards come in one reading, so a poll can't mix the state before a
  // change with that after it.
  const shown = (): Promise<unknown> =>
    game.ask(({ CGame }) => {
      const { view } = CGame.ui.getPanelByName('HeroGiftActivityPanel') as HeroGiftActivityPanel;
      return [
        view.tabList.itemCount,
        view.tabList.selectedIndex,
        view.txtTotal.text,
        view.lstAwards.itemCount,
      ];
    });
  await game.openWindow('HeroGiftActivityPanel', RechType.TriggerGift, 4);
  // Three tabs with pack 4 at index 2, its worth, and two rewards besides the jade, which is shown
  // apart from the list.
  await expect.poll(shown).toEqual([3, 2, '480', 2]);
  // The path finds the first tab, that of the heroes, so the selection goes to 0 and worth and
  // rewards change with it.
  await game.tap('HeroGiftActivityPanel', 'tabList/TabButton');
  await expect.poll(shown).toEqual([3, 0, '1280', 1]);
  // The window goes with the pack that it shows.
  await game.ask(({ App }) => {
    // Second 1 of Unix time is long past. Only the client's copy is changed, and the window has to
    // notice by itself.
    App.P.getHeroData().heroGiftTime = 1;
  });
  await game.seeClosed('HeroGiftActivityPanel');
  expect(game.errors).toEqual([]);
});

gameTest(
  'who waits for midnight can claim the next gift of the first purchase',
  async ({ enter, servers }) => {
    const game = await enter(({ user }) => {
      // Bought today, with the first of three gifts taken: the second is next, but not before
      // another day begins.
      Object.assign(user.Recharge2, { Time: Math.floor(Date.now() / 1000), Gift: [1, 0, 0] });
    });
    const isGrey = (): Promise<boolean> =>
      game.ask(
        ({ CGame }) =>
          (CGame.ui.getPanelByName('FirstRechargWnd') as FirstRechargWnd).view.comInfo.btnGet.grayed,
      );
    await game.openWindow('FirstRechargWnd');
    await game.tap('FirstRechargWnd', 'comInfo/btnPage2');
    // Checked before the clock moves; otherwise the button could have been free all along.
    expect(await isGrey()).toBe(true);
    // The clock goes forward by 86,400 seconds, one day, before the server starts its new day. The
    // window stays open meanwhile, so the button has to change without being opened again.
    pass(86_400);
    servers.game.newDay();
    await expect.poll(isGrey).toBe(false);
  },
);
