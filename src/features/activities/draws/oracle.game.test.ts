// The oracle by taps: what is paid for happens once, and is shown.
import { expect } from 'vitest';
import { activities } from '../../../../content/activities/divination';
import { progressOf, renew, setCalendar } from '../../../../server/game/features/activities/calendar';
import type { Player } from '../../../../server/game/players';
import { gameTest } from '../../../../tools/gameTest';
import { decide } from '../../recharge/testing';

const HUB = 'ActivityMainWnd';
const CARD = 'DivinationGroupCard/DivinationCardCell';
const STICK = 110_093;
const TWELVE = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12];

// Plays one round from choosing the prize to opening the box, and counts the sticks after the
// steps that may cost or give some.
gameTest('the last card wins the chosen prize, and the round opens a box', async ({ enter }) => {
  let player: Player | undefined;
  const game = await enter((entering) => {
    player = entering;
    setCalendar(entering, 2);
    renew(entering);
    entering.user.Bags[900] = { ProData: [STICK, 3], Bind: 0 };
    const [oracle] = activities;
    const progress = oracle && progressOf(entering, oracle);
    // Only the first card lies face down, and one round is missing to the first box.
    const cards = TWELVE.map((card) => (card === 1 ? 0 : card));
    // The third list lacks 12, the last of the twelve. The first number is the count of finished
    // rounds, which the end of the test expects to have gone from 1 to 2.
    if (progress) progress.InNode = { InV: [1, 0], InF: [[1], cards, TWELVE.slice(0, -1)] };
  });
  const sticks = () => game.ask(({ App }, id) => App.U.getTotalAmount(id), STICK);
  await game.openWindow(HUB, null, { UIMaxType: 20 });
  // No prize is chosen yet, so this tap must cost nothing: the count is still 3 after the choice
  // below.
  await game.tap(HUB, CARD);
  await game.tap(HUB, 'loadBg_2');
  await game.tap('DivinationChooseAwardWnd', 'list/CItemIcon');
  await game.tap('DivinationChooseAwardWnd', 'btn');
  await game.seeClosed('DivinationChooseAwardWnd');
  expect(await sticks()).toBe(3);

  // Two quick taps on the same card must be paid as one: 3 sticks become 2, not 1.
  await game.doubleTap(HUB, CARD);
  await game.waitFor('CommonGetRewardPanel');
  expect(await sticks()).toBe(2);
  await game.tap('CommonGetRewardPanel', 'btnRevice');
  const box = await game.see(HUB, 'DivinationBoxCell');
  // The page ignores taps on a box while the cards are busy, so the click is repeated until it
  // counts. The box brings 3 sticks, from 2 to 5.
  await expect
    .poll(async () => {
      await game.page.mouse.click(box.x, box.y);
      return sticks();
    })
    .toBe(5);
  expect(player?.user.ActivityCommMap[47]?.List?.[2701]?.InNode?.InV?.[0]).toBe(2);
  await game.tap('CommonGetRewardPanel', 'btnRevice');
  // Still 5 after the repeated clicks: the box was paid out once.
  expect([await sticks(), game.errors]).toEqual([5, []]);
});

gameTest('a pack of sticks is paid once, and the page counts them', async ({ enter }) => {
  let player: Player | undefined;
  const game = await enter((entering) => {
    player = entering;
    setCalendar(entering, 2);
  });
  await decide(game, true);
  await game.openWindow(HUB, null, { UIMaxType: 20 });
  await game.tap(HUB, 'getBtn');
  // Tapped twice on purpose. The purchase must be booked once, which the count of 1 in RechArr
  // confirms below.
  await game.doubleTap('DivinationBuyWnd', 'DivinationBuyCell/btn');
  // Reads the text on the page rather than the bag, so it also proves that showOwned has run after
  // the purchase.
  const counted = () =>
    game.ask(({ CGame }, name) => {
      const text = CGame.ui.getPanelByName(name)?.find('hasValue');
      return (text as { text?: string } | null)?.text;
    }, HUB);
  // Polled, as the page learns of the new sticks only some time after the tap.
  await expect.poll(counted).toBe('10');
  await game.waitFor('CommonGetRewardPanel');
  expect(player?.user.RechArr?.map(([, count]) => count)).toEqual([1]);
  expect(game.errors).toEqual([]);
});
