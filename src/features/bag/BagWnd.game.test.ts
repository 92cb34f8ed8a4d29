// The way of an item, from the bag to the server and back.
import { expect } from 'vitest';
import { sampleBag } from '#protocol/samples/user';
import type { UI_BagLine } from '#ui/bindings/BagRes';
import type { GamePage } from '../../../tools/GamePage';
import { gameTest } from '../../../tools/gameTest';
import type { BagWnd } from './BagWnd';
import { BagPage } from './pages';

const FOOD_BOX = 120001;

const amountOfFirstItem = (game: GamePage): Promise<number> =>
  game.ask(({ CGame }) => {
    const { view } = CGame.ui.getPanelByName('BagWnd') as BagWnd;
    const { awIcon1 } = view.lstItem.builtRows()[0] as UI_BagLine;
    return Number(awIcon1.itemIcon.numLabel.text);
  });

gameTest('a box that is opened leaves the bag', async ({ enter }) => {
  const game = await enter();
  await game.openWindow('BagWnd', BagPage.Resources);
  await game.tap('BagWnd', 'lstItem/awIcon1');
  const before = await amountOfFirstItem(game);
  await game.tap('BagWnd', 'btnUse');
  await expect.poll(() => amountOfFirstItem(game)).toBe(before - 1);
  expect(game.errors).toEqual([]);
});

gameTest('who logs in next finds his own things', async ({ enter }) => {
  const game = await enter(({ user }) => {
    user.Bags = sampleBag({ [FOOD_BOX]: 7 });
  });
  await game.openWindow('BagWnd', BagPage.Resources);
  expect(await amountOfFirstItem(game)).toBe(7);
  expect(game.errors).toEqual([]);
});
