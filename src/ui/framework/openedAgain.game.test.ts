// Windows that are open already, or lie beneath others, when something opens them again.
import { expect } from 'vitest';
import { BuildType } from '#protocol/records/city';
import { Item_Type } from '#protocol/records/item';
import { MapObjType } from '#protocol/records/world';
import { ItemId } from '#protocol/samples/items';
import { FunOpenType } from '#types/features';
import { rowOf } from '../../../content/city/buildings';
import type { GamePage } from '../../../tools/GamePage';
import { gameTest } from '../../../tools/gameTest';

const SOON = { timeout: 8000 };
const NEWS = 'CommonFunOpenUnlockPanel';
/** Rows of tables. */
const [GOODS, CHOICE_BOX] = [105, 130005];
/** The kind of rewards that the wheel brings. */
const WHEEL = 4;

const textOf = (game: GamePage, window: string, text: string): Promise<string> =>
  game.ask(
    ({ CGame }, [name, member]) => {
      const found = CGame.ui.getPanelByName(name)?.find(member);
      return String((found as unknown as { text: unknown } | null)?.text);
    },
    [window, text] as const,
  );

const isSeen = (game: GamePage, window: string): Promise<boolean> =>
  game.ask(({ CGame }, name) => CGame.ui.getPanelByName(name)?.visible === true, window);

/** On the card of a new one. */
const shownHero = (game: GamePage): Promise<number> =>
  game.ask(({ CGame }) => {
    const card = CGame.ui.getPanel('HeroGetNewPanel') as unknown as { heroId: number } | null;
    return card?.heroId ?? 0;
  });

gameTest('they show what they are opened with again', async ({ enter }) => {
  const game = await enter();
  const cases = [
    ['TipAwardInfoPanel', 'txtName', [ItemId.Jade], [ItemId.Wood], 'Wood'],
    ['CommonAccessPanel', 'txtName', [ItemId.Food, 5], [ItemId.Iron], 'Iron'],
    // He lacked the jade for the first goods, and has found others on his way to it.
    ['CommonBuyPanel', 'txtName', [GOODS], [GOODS + 1], 'City move'],
    // From the first level to the last.
    ['PlayerUpgradePanel', 'txtPrevLev', [9, 10], [10, 12], '9'],
  ] as const;
  for (const [window, text, first, second, shown] of cases) {
    await game.openWindow(window, ...first);
    await game.openWindow(window, ...second);
    expect(await textOf(game, window, text)).toBe(shown);
    if (window === 'PlayerUpgradePanel') expect(await textOf(game, window, 'txtNewLev')).toBe('12');
    await game.dismiss(window);
  }
  // A box that lies in another leads back to it.
  const box = 'CommonItemSelectPanel';
  await game.openWindow(box, CHOICE_BOX, false);
  await game.openWindow(box, CHOICE_BOX, true);
  await game.tap(box, 'btnOK');
  await game.see(box, 'btnUse');
});

gameTest('news of features wait behind windows until they are read', async ({ enter }) => {
  const game = await enter();
  const count = () =>
    game.ask(({ CGame }) => CGame.ui.getPanel('CommonFunOpenUnlockPanel')?.view.lstFunOpen.itemCount);
  await game.openWindow('BagWnd');
  await game.openWindow(NEWS, [FunOpenType.TYPE_1004]);
  await game.openWindow(NEWS, [FunOpenType.TYPE_1004, FunOpenType.TYPE_1006]);
  expect([await count(), await isSeen(game, NEWS)]).toEqual([2, false]);
  // As "Go" does.
  await game.ask(({ CGame }) => {
    CGame.ui.hideAllPanel();
    CGame.ui.showPanel('TaskWnd');
  });
  await game.waitFor('TaskWnd');
  expect(await isSeen(game, NEWS)).toBe(false);
  // A battle ends, and he's back in the window from which he went.
  await game.ask(({ CGame }) => CGame.ui.setFullPanelVisible(true));
  expect(await isSeen(game, NEWS)).toBe(false);
  await game.dismiss('TaskWnd');
  await expect.poll(() => isSeen(game, NEWS), SOON).toBe(true);
  // Whoever has no alliance is led to one; who looks for alliances himself needn't be told of them.
  await game.tap(NEWS, 'lstFunOpen/imgLoader');
  await game.waitFor('RandomJoinUnionWnd');
  expect([await game.isOpen(NEWS), await game.isOpen('TipPanel')]).toEqual([false, false]);
  await game.closeWindows();
  await game.openWindow(NEWS, [FunOpenType.TYPE_1004]);
  await game.tap(NEWS, 'btnOK');
  await game.waitFor('TipPanel');
});

gameTest('what waits to be seen outlives a broken line', async ({ enter, servers }) => {
  const game = await enter();
  await game.openWindow('CommonGetRewardPanel', [[ItemId.Jade, 1]]);
  await game.openWindow(NEWS, [FunOpenType.TYPE_1006]);
  await game.ask(
    ({ CGame }, buildings) => {
      CGame.msg.dispatch('S2C_NPlot', { Plot: 2 });
      for (const Type of buildings) CGame.msg.dispatch('S2C_NewBuildTypeGet', { Type });
    },
    [BuildType.TaxHall, BuildType.HeroPub] as const,
  );
  const login = await game.ask(({ login }) => login().getLoginKey());
  servers.game.closeSockets();
  await game.until(
    'The way back',
    ({ journey, login }, old) => login().getLoginKey() !== old && !journey.isAway,
    login,
  );
  await game.tap('PlotTaskOpenWnd', 'sprMask');
  // The first one was there when the line broke.
  await game.waitFor('CommonNewBuildPanel');
  expect(await isSeen(game, NEWS)).toBe(false);
  await game.tap('CommonNewBuildPanel', 'bgMask');
  await expect.poll(() => isSeen(game, NEWS), SOON).toBe(true);
});

gameTest('a new building waits for a new level, and goes with a tap anywhere', async ({ enter }) => {
  const game = await enter();
  await game.openWindow('PlayerUpgradePanel', 9, 10);
  await game.openWindow('CommonNewBuildPanel', MapObjType.Build, rowOf(BuildType.TaxHall, 1));
  const isShown = () => game.ask(({ CGame }) => CGame.ui.getPanel('CommonNewBuildPanel')?.view.visible);
  expect(await isShown()).toBe(false);
  await game.dismiss('PlayerUpgradePanel');
  await expect.poll(isShown, SOON).toBe(true);
  await game.tapText('CommonNewBuildPanel', await textOf(game, 'CommonNewBuildPanel', 'txtName'));
  await game.seeClosed('CommonNewBuildPanel');
});

gameTest('rewards wait for a new level, also when more of them come', async ({ enter, servers }) => {
  const game = await enter();
  const rewards = 'CommonGetRewardPanel';
  await game.openWindow(rewards, [[ItemId.Jade, 1]]);
  await game.openWindow('PlayerUpgradePanel', 9, 10);
  await game.openWindow(rewards, [[ItemId.Wood, 1]]);
  expect(await isSeen(game, rewards)).toBe(false);
  await game.dismiss('PlayerUpgradePanel');
  await expect.poll(() => isSeen(game, rewards), SOON).toBe(true);

  await game.openWindow('PlayerUpgradePanel', 10, 11);
  await game.loseLine(servers);
  await game.dismiss(rewards);
  await game.dismiss(rewards);
});

gameTest('a double tap opens a window, and nothing in it', async ({ enter }) => {
  const game = await enter();
  await game.openWindow('HeroMainWnd');
  await game.closeWindows();
  // Where the books of skills lie then.
  await game.doubleTap('HudWnd', 'btnRole');
  await game.waitFor('HeroMainWnd');
  expect(await game.isOpen('HeroSkillLearnPanel')).toBe(false);
});

gameTest('nothing flashes up between two rewards', async ({ enter }) => {
  const game = await enter();
  const rewards = 'CommonGetRewardPanel';
  for (const item of [ItemId.Jade, ItemId.Wood]) await game.openWindow(rewards, [[item, 1]]);
  await game.openWindow(NEWS, [FunOpenType.TYPE_1006]);
  await game.doubleTap(rewards, 'btnRevice');
  await game.pass(200);
  expect([await isSeen(game, rewards), await isSeen(game, NEWS)]).toEqual([true, false]);
  await game.tap(rewards, 'btnRevice');
  await expect.poll(() => isSeen(game, NEWS), SOON).toBe(true);
});

gameTest('heroes of the wheel come one after the other, before the rest', async ({ enter }) => {
  const game = await enter();
  const heroes = await game.ask(
    ({ csvMgr }, [type, ...items]) => {
      const ids = (csvMgr.getCsvDataArray('Hero') ?? []).slice(0, items.length).map(({ Id }) => Id);
      const lines = (csvMgr.txt.item_txt ?? '').split('\n').map((line) => {
        const [id, , ...cells] = line.split(',');
        const hero = ids[items.indexOf(Number(id))];
        return hero ? [id, type, ...cells.slice(0, 5), hero, ...cells.slice(6)].join(',') : line;
      });
      csvMgr.txt.item_txt = lines.join('\n');
      delete csvMgr.tables.item_txt;
      return ids;
    },
    [Item_Type.Hero, ItemId.SpeedUp5Min, ItemId.BronzeChest] as const,
  );
  const rewards = [ItemId.SpeedUp5Min, ItemId.BronzeChest, ItemId.Jade].map((item) => [item, 1]);
  await game.openWindow('CommonGetRewardPanel', rewards, '', WHEEL);
  const shown: number[] = [];
  for (const _ of heroes) {
    await game.waitFor('HeroGetNewPanel');
    expect(await isSeen(game, 'CommonGetRewardPanel')).toBe(false);
    const hero = await shownHero(game);
    shown.push(hero);
    await game.tap('HeroGetNewPanel', 'btnOK');
    await expect.poll(() => shownHero(game)).not.toBe(hero);
  }
  expect(shown).toEqual(heroes);
  await expect.poll(() => isSeen(game, 'CommonGetRewardPanel'), SOON).toBe(true);
});
