// Where a store forbids payments, or puts them off, nobody sees that there are any.
import { expect } from 'vitest';
import type { Container, DisplayObject } from '#engine/index';
import { GiftShopPage } from '#types/shops';
import type { GamePage } from '../../../tools/GamePage';
import { gameTest } from '../../../tools/gameTest';

/** All that can be read on the screen and speaks of money. */
const pricesSeen = (game: GamePage): Promise<string[]> =>
  game.ask(({ CGame }) => {
    // Walks the display tree from a node down. An invisible node ends the walk there, so texts
    // inside hidden parents don't count as seen.
    const read = (node: DisplayObject): string[] => {
      if (!node.visible) return [];
      const { text } = node as DisplayObject & { text?: unknown };
      // A currency sign must be followed by a digit, with or without space: '¥328' and '$ 5'
      // count, a lone '¥' doesn't.
      const own = typeof text === 'string' && /[¥$]\s*\d/.test(text) ? [text] : [];
      return [...own, ...((node as Container).children ?? []).flatMap(read)];
    };
    return read(CGame.stageMain);
  });

/**
 * Each entry is the name of a window followed by the arguments for opening it.
 */
const WINDOWS = [
  ['GiftShopWnd', GiftShopPage.PAGE_EMONEY],
  ['VipMainWnd'],
  ['WelfareMainWnd'],
  ['HeroMainWnd'],
] as const;

/**
 * Closes what is open before each window, so a price is found in the window under test and not in
 * one left from before.
 */
async function pricesIn(game: GamePage): Promise<string[]> {
  const seen: string[] = [];
  for (const [name, ...args] of WINDOWS) {
    await game.closeWindows();
    await game.openWindow(name, ...args);
    seen.push(...(await pricesSeen(game)));
  }
  return seen;
}

gameTest('where payment is hidden, no price in money is seen', async ({ open, servers }) => {
  const game = await open();
  await game.enterAs(servers.newPlayer({ rich: true }));
  // Proves that the reader finds prices while they are shown; without this, the empty results
  // below would mean nothing.
  expect(await pricesIn(game)).toEqual(expect.arrayContaining(['¥328', '¥98']));
  // Each switch is tried alone, with the other one off, so either must be enough to hide the
  // prices.
  for (const hidden of ['hidePayAc', 'delayHidePayAc']) {
    await game.ask(({ ChannelMgr }, name) => {
      const isHidden = (other: string) => () => other === name;
      const delayHidePayAc = isHidden('delayHidePayAc');
      // Both methods are replaced on the instance in every round, which also takes back the switch
      // of the round before.
      Object.assign(ChannelMgr.it(), { hidePayAc: isHidden('hidePayAc'), delayHidePayAc });
    }, hidden);
    expect(await pricesIn(game), hidden).toEqual([]);
  }
  expect(game.errors).toEqual([]);
});
