import { expect } from 'vitest';
import { gameTest } from '../../../tools/gameTest';

gameTest('heroes are drawn, raised, and promoted with exchanged fragments', async ({ open, servers }) => {
  const game = await open();
  await game.enterAs(servers.newPlayer({ rich: true }));
  /** Notices of the main screen may come at any time. */
  const show = async (window: string, ...args: unknown[]): Promise<void> => {
    await game.closeWindows();
    await game.openWindow(window, ...args);
    await game.settle();
    await game.ask(({ CGame }) => CGame.ui.hidePanelByName('TipPanel'));
  };

  await show('HeroPubWnd', 0);
  const left = (): Promise<number | undefined> =>
    game.ask(({ App }) => App.P.getHeroData().getHeroGetData()?.LowNum);
  expect(await left()).toBe(0);
  await game.tap('HeroPubWnd', 'comPub/comNormalSingle/btn');
  await game.waitFor('HeroGetAwardPanel');
  expect(await left()).toBe(1);

  await show('HeroInfoMainWnd', 1007, [1007]);
  const hero = (): Promise<[number, number, number]> =>
    game.ask(({ App }) => {
      const { level = 0, exp = 0, star = 0 } = App.P.getHeroData().getDataByID(1007) ?? {};
      return [level, exp, star];
    });
  const [level, exp, star] = await hero();
  await game.tap('HeroInfoMainWnd', 'btnPage2');
  await game.tap('HeroInfoMainWnd', 'HeroInfoLevelObject/lstItems/HeroExpItemIcon');
  await expect.poll(async () => (await hero()).slice(0, 2)).not.toEqual([level, exp]);

  await game.tap('HeroInfoMainWnd', 'btnPage3');
  await game.tap('HeroInfoMainWnd', 'HeroInfoStarObject/btnExchange');
  await game.tap('HeroFragmentExchangePanel', 'btnCheckRank');
  await game.tap('HeroFragmentExchangePanel', 'btnUpgrade');
  await game.waitFor('HeroUpgradeStarResultPanel');
  expect((await hero())[2]).toBe(star + 1);
  expect(game.errors).toEqual([]);
});
