// The way of an item, from the bag to the server and back.
import { expect } from 'vitest';
import { sampleBag } from '#protocol/samples/user';
import type { UI_BagLine } from '#ui/bindings/BagRes';
import type { GamePage } from '../../../tools/GamePage';
import { gameTest } from '../../../tools/gameTest';
import type { BagWnd } from './BagWnd';
import { BagPage } from './pages';
import type { ResourceOneKeyWnd } from './ResourceOneKeyWnd';

/**
 * Follows items through a running game: boxes used in part, the bag of a prepared player, and
 * parts merged before all boxes are opened at once. Each test taps as a player would, then polls
 * until the amounts have changed, since that takes a while. Amounts come either from the game's
 * data through `owned` or from the drawn label through `amountOfFirstItem`.
 */
const FOOD_BOX = 120001;
/** Three of the first become one of the second. */
const [PART, BETTER_PART] = [180101, 180102];
const FOOD = 430001;

/**
 * The ids are passed along as an argument instead of being taken from the enclosing scope; the
 * answer keeps their order.
 */
const owned = (game: GamePage, ...items: number[]): Promise<number[]> =>
  game.ask(({ App }, ids) => ids.map((id) => App.U.getTotalAmount(id)), items);

const amountOfFirstItem = (game: GamePage): Promise<number> =>
  game.ask(({ CGame }) => {
    const { view } = CGame.ui.getPanelByName('BagWnd') as BagWnd;
    const { awIcon1 } = view.lstItem.builtRows()[0] as UI_BagLine;
    // Works for plain digits only: a shortened amount such as "25K" would become NaN.
    return Number(awIcon1.itemIcon.numLabel.text);
  });

gameTest('a box that is opened leaves the bag', async ({ enter }) => {
  const game = await enter();
  await game.openWindow('BagWnd', BagPage.Resources);
  await game.tap('BagWnd', 'lstItem/awIcon1');
  const before = await amountOfFirstItem(game);
  await game.tap('BagWnd', 'btnUse');
  // Takes one off the amount to use, so that one box stays behind and the label still has
  // something to show.
  await game.tap('CommonItemUsePanel', 'btnDel');
  await game.tap('CommonItemUsePanel', 'btnUse');
  await expect.poll(() => amountOfFirstItem(game)).toBe(1);
  // With a single box at the start the poll above would pass although nothing had been used.
  expect(before).toBeGreaterThan(1);
  expect(game.errors).toEqual([]);
});

gameTest('who logs in next finds his own things', async ({ enter }) => {
  const game = await enter(({ user }) => {
    user.Bags = sampleBag({ [FOOD_BOX]: 7 });
  });
  await game.openWindow('BagWnd', BagPage.Resources);
  // The amount must be the 7 given to this very player, not one left from whoever played before.
  expect(await amountOfFirstItem(game)).toBe(7);
  expect(game.errors).toEqual([]);
});

gameTest(
  'parts are merged, and all boxes are opened at once: each brings what was told',
  async ({ enter }) => {
    const game = await enter(({ user }) => {
      user.Bags = sampleBag({ [PART]: 7, [FOOD_BOX]: 5 });
    });
    await game.openWindow('BagWnd', BagPage.Parts);
    await game.tap('BagWnd', 'lstItem/awIcon1');
    await game.tap('BagWnd', 'btnComp');
    await game.tap('CommonItemUsePanel', 'btnGroup');
    // Seven parts make two better ones, using 2 x 3 = 6, and one is left over.
    await expect.poll(() => owned(game, PART, BETTER_PART)).toEqual([1, 2]);

    await game.closeWindows();
    // Noted before the boxes are opened, since the player may own food already and only the gain
    // is tested.
    const [food = 0] = await owned(game, FOOD);
    await game.openWindow('BagWnd', BagPage.Resources);
    await game.tap('BagWnd', 'btnUseOneKey');
    await game.see('ResourceOneKeyWnd', 'sureBtn');
    // Read before the button is tapped, while the list of promised amounts is still open.
    const told = await game.ask(({ CGame }) => {
      const { view } = CGame.ui.getPanelByName('ResourceOneKeyWnd') as ResourceOneKeyWnd;
      return view.list.builtRows().map((row) => row.addValueStr.text);
    });
    // Tapped twice in a row: the boxes must still bring their content only once.
    await game.doubleTap('ResourceOneKeyWnd', 'sureBtn');
    // Five boxes add 25,000 food, which is 5,000 each; the window tells the same sum as "+25K".
    await expect.poll(() => owned(game, FOOD_BOX, FOOD)).toEqual([0, food + 25_000]);
    expect(told).toContain('+25K');
    expect(game.errors).toEqual([]);
  },
);
