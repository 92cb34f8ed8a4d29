// The way of an item, from the bag to the server and back.
import { expect } from 'vitest';
import type { UI_BagLine } from '#ui/bindings/BagRes';
import { gameTest } from '../../../tools/gameTest';
import type { BagWnd } from './BagWnd';
import { BagPage } from './pages';

// Goes through the first use of a box as a visitor with a fresh account, taking the bag as the
// game gives it. The number on the first item is read before and after, so the test relies on no
// fixed amount.
gameTest('a box that a new player opens leaves the bag', async ({ open }) => {
  const game = await open();
  await game.enterAsVisitor();
  await game.ask(({ CGame }, page) => {
    CGame.ui.showPanelByName('BagWnd', [page]);
  }, BagPage.Resources);
  await game.waitFor('BagWnd');
  // A function, so that the poll below reads the label anew on every try.
  const firstItem = (): Promise<number> =>
    game.ask(({ CGame }) => {
      const { view } = CGame.ui.getPanelByName('BagWnd') as BagWnd;
      const { awIcon1 } = view.lstItem.builtRows()[0] as UI_BagLine;
      return Number(awIcon1.itemIcon.numLabel.text);
    });
  await game.tap('BagWnd', 'lstItem/awIcon1');
  const before = await firstItem();
  await game.tap('BagWnd', 'btnUse');
  // One tap on the button uses exactly one box here; no amount is asked for.
  await expect.poll(firstItem).toBe(before - 1);
  expect(game.errors).toEqual([]);
});
