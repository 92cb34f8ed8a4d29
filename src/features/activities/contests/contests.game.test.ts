// Contests by taps: what the player's points have earned comes once on each of their pages, and his place is shown.
import { expect } from 'vitest';
import { activities } from '../../../../content/activities';
import { hourOf } from '../../../../server/game/day';
import { progressOf, renew, setCalendar } from '../../../../server/game/features/activities/calendar';
import { now, type Player } from '../../../../server/game/players';
import { gameTest } from '../../../../tools/gameTest';

const HUB = 'ActivityMainWnd';
const SPEED_UP = 100_014;

/** Pages with the button of the first reward, and how many speed-ups it brings. */
const CONTESTS = [
  { id: 2801, page: 10, button: 'getBtn', worth: 2 },
  { id: 2802, page: 14, button: 'getBtn', worth: 3 },
  { id: 2803, page: 27, button: 'ACTComBoxCell', worth: 3 },
  { id: 2804, page: 16, button: 'getBtn', worth: 3 },
];

/** Enough for the first reward of each, and not for the second. */
function prepare(player: Player): void {
  // The second day, at this hour: pages count days from midnight to midnight.
  setCalendar(player, 1 + hourOf(now()) / 24);
  player.user.Power.Sum = 4500;
  renew(player);
  const scores: Readonly<Record<number, number[]>> = { 2801: [30, 0, 30], 2804: [1, 0] };
  for (const activity of activities) {
    const [InV, progress] = [scores[activity.id], progressOf(player, activity)];
    if (InV && progress) progress.InNode = { InV };
  }
}

gameTest('each contest rewards points once, and knows the player’s place', async ({ enter }) => {
  const game = await enter(prepare);
  const speedUps = () => game.ask(({ App }, id) => App.U.getTotalAmount(id), SPEED_UP);
  let expected = await speedUps();
  for (const { page, button, worth } of CONTESTS) {
    await game.openWindow(HUB, null, { UIMaxType: page });
    await game.doubleTap(HUB, button);
    expected += worth;
    await expect.poll(speedUps).toBe(expected);
    await game.waitFor('CommonGetRewardPanel');
    await game.closeWindows();
  }
  await game.openWindow(HUB, null, { UIMaxType: 14 });
  await game.tap(HUB, 'tabBtn_1');
  const ownPlace = () =>
    game.ask(
      ({ CGame }) =>
        (CGame.ui.getPanelByName('ActivityMainWnd') as unknown as Hub).page.view.myRankCell.txtRank.text,
    );
  await expect.poll(ownPlace).toMatch(/^\d/);
  expect([await speedUps(), game.errors]).toEqual([expected, []]);
});

interface Hub {
  page: { view: { myRankCell: { txtRank: { text: string } } } };
}
