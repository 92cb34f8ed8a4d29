// The main screen as players use it: no button leads nowhere, and what they choose in the settings stays theirs.
import { expect } from 'vitest';
import { HUDMenuType } from '#types/cdef/screens';
import { gameTest } from '../../tools/gameTest';

/** Seconds. */
const TURN = 5;

/** Of the main screen and of the board at its foot, with what they open. */
const BUTTONS: readonly [button: string, window: string][] = [
  ['btnRole', 'HeroMainWnd'],
  ['btnBag', 'BagWnd'],
  ['btnMail', 'MailMainWnd'],
  ['btnMore', 'HUDMorePanel'],
  ['btnTask', 'TaskWnd'],
  ['btnBuff', 'HUDBuffPanel'],
  ['btnStrength', 'CommonItemUseExtendPanel'],
  ['btnPlayerExp', 'CommonItemUseExtendPanel'],
];

gameTest('each button that a busy player sees opens its window', async ({ servers, sharedPage: game }) => {
  await game.enterAs(servers.newPlayer({ rich: true }));
  for (const [button, window] of BUTTONS) {
    await game.tap('HudWnd', button);
    await game.waitFor(window);
    await game.closeWindows();
  }
  await game.tap('HudWnd', 'btnHidden');
  await game.tapText('HudWnd', 'Taxes');
  await game.waitFor('TaxHallWnd');
  await game.closeWindows();
  // Icons that share a place take turns by the clock, which stays within one.
  const turn = TURN * Math.floor((await game.ask(({ CGame }) => CGame.time.serverTime)) / TURN);
  const stay = () => game.ask(({ CGame }, time) => CGame.time.setServerTime(time), turn);
  await stay();
  await game.pass(1000);
  const icons = await game.ask(({ CGame }, most) => {
    const names = Array.from({ length: most + 1 }, (_, type) => `HudMenu_${type}`);
    return names.filter((name) => CGame.ui.getPanelByName('HudWnd')?.find(name)?.visible);
  }, HUDMenuType.Type_100);
  expect(icons.length).toBeGreaterThan(1);
  for (const icon of icons) {
    await stay();
    await game.tap('HudWnd', icon);
    await expect.poll(() => game.ask(({ CGame }) => CGame.ui.hasPanelOpen()), { timeout: 60_000 }).toBe(true);
    await game.closeWindows();
  }
});

gameTest(
  'settings work at once, and each player finds his own again',
  async ({ servers, sharedPage: game }) => {
    const [one, other] = [servers.newPlayer(), servers.newPlayer()];
    const settings = () =>
      game.ask(({ CGame }) => [CGame.IsShowMapTile, CGame.stageMain.frameRate, CGame.IsOpenMusic]);
    await game.enterAs(one);
    await game.openWindow('DisplaySetWnd');
    for (const button of ['btnTileVisible', 'btnFrame', 'musicBtn']) await game.tap('DisplaySetWnd', button);
    expect(await settings()).toEqual([false, 30, false]);
    await game.enterAs(other);
    expect(await settings()).toEqual([true, 60, true]);
    await game.enterAs(one);
    expect(await settings()).toEqual([false, 30, false]);
  },
);

gameTest('what was played earlier today counts, also for who must stop in time', async ({ enter }) => {
  const game = await enter(({ user }) => {
    user.OnlineSecs = 6000;
  });
  await game.until('The time played', ({ CGame }) => {
    const before = CGame.ui.getPanel('HudWnd')?.['playTime']['before'] ?? 0;
    return before >= 6000;
  });
});
