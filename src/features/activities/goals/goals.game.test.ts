// Activities played by taps: what the player has reached is claimed, comes once, and the page shows it.
import { expect } from 'vitest';
import type { List, TextView } from '#kit/index';
import { AwardStatu } from '#protocol/index';
import { activities } from '../../../../content/activities';
import { goalId } from '../../../../content/activities/form';
import { progressOf, renew, setCalendar } from '../../../../server/game/features/activities/calendar';
import type { Player } from '../../../../server/game/players';
import type { GamePage } from '../../../../tools/GamePage';
import { gameTest } from '../../../../tools/gameTest';

const [FIREWORK, CHEST, SPEED_UP, JADE] = [110_301, 120_011, 100_014, 420_001];
const [LONG_SPEED_UP, HIGH_SUMMONS] = [100_015, 110_020];

const owned = (game: GamePage, item: number) => () =>
  game.ask(({ App }, id) => App.U.getTotalAmount(id), item);

/** They are shown when the answer comes, a little after the player has them. */
async function putAwardsAway(game: GamePage): Promise<void> {
  await game.waitFor('CommonGetRewardPanel');
  await game.closeWindows();
}

const openPage = (game: GamePage, page: number) =>
  game.openWindow('ActivityMainWnd', null, { UIMaxType: page });

gameTest('gifts for logins, levels and points come once, however fast one taps', async ({ enter }) => {
  const game = await enter((player) => {
    player.user.MainLv = 2;
    renew(player);
    const queen = activities.find(({ id }) => id === 2401);
    Object.assign((queen && progressOf(player, queen)) ?? {}, { InNode: { InV: [60] } });
  });
  const jade = owned(game, JADE);
  const speedUps = owned(game, SPEED_UP);
  const [jadeBefore, speedUpsBefore] = [await jade(), await speedUps()];

  await openPage(game, 7);
  await game.doubleTap('ActivityMainWnd', 'getBtn');
  await expect.poll(jade).toBe(jadeBefore + 20);
  await putAwardsAway(game);
  await openPage(game, 28);
  await game.doubleTap('ActivityMainWnd', 'getBtn');
  await expect.poll(jade).toBe(jadeBefore + 40);
  await putAwardsAway(game);
  await openPage(game, 21);
  await game.doubleTap('ActivityMainWnd', 'getBtn');
  await expect.poll(speedUps).toBe(speedUpsBefore + 4);
  await putAwardsAway(game);
  await game.openWindow('SupllyHallPanel');
  await game.ask(({ CGame }) => {
    const rows = CGame.ui.getPanelByName('SupllyHallPanel')?.find('lstActity') as List;
    const door = rows.rowAt(1)?.find('btnEnter');
    if (door) door.name = 'dailyGifts';
  });
  await game.tap('SupllyHallPanel', 'dailyGifts');
  await game.doubleTap('DailySignInWnd', 'getBtn');
  await expect.poll(jade).toBe(jadeBefore + 50);
  await expect.poll(speedUps).toBe(speedUpsBefore + 5);
  expect(game.errors).toEqual([]);
});

gameTest(
  'seven days: a goal fills the chest, which opens in the end; the market takes fireworks',
  async ({ enter }) => {
    let player: Player | undefined;
    const game = await enter((entering) => {
      player = entering;
      setCalendar(entering, 0.5);
      entering.user.Bags[900] = { ProData: [FIREWORK, 3], Bind: 0 };
    });
    const fireworks = owned(game, FIREWORK);
    const chests = owned(game, CHEST);
    const speedUps = owned(game, SPEED_UP);
    await openPage(game, 5);
    await game.doubleTap('ActivityMainWnd', 'getBtn');
    await expect.poll(fireworks).toBe(5);
    await putAwardsAway(game);
    await openPage(game, 5);
    const before = await speedUps();
    await game.tap('ActivityMainWnd', 'exchangeIcon');
    await game.doubleTap('SevenDayExChangeWnd', 'list/getBtn');
    await expect.poll(fireworks).toBe(0);
    await expect.poll(speedUps).toBe(before + 3);

    await putAwardsAway(game);
    const unopened = await chests();
    if (player) setCalendar(player, 6.8);
    await openPage(game, 21); // asks for a ranking, and hears of the new day
    await game.closeWindows();
    await openPage(game, 5);
    const opensIn = () =>
      game.ask(
        ({ CGame }) =>
          (CGame.ui.getPanelByName('ActivityMainWnd')?.find('getTimeStr') as TextView | undefined)?.text,
      );
    await expect.poll(opensIn).toBe('');
    await game.doubleTap('ActivityMainWnd', 'boxIcon');
    await expect.poll(chests).toBe(unopened + 1);
    expect(game.errors).toEqual([]);
  },
);

gameTest(
  'a piece of the jigsaw is turned over and gone; a task leads to where it is done',
  async ({ enter }) => {
    const game = await enter();
    const speedUps = owned(game, SPEED_UP);
    const before = await speedUps();
    await openPage(game, 8);
    await game.tap('ActivityMainWnd', 'tuKuaiBtn_0');
    await game.doubleTap('ComCheckJinDuWnd', 'jumpBtn');
    await expect.poll(speedUps).toBe(before + 1);
    await putAwardsAway(game);

    await openPage(game, 13);
    await game.tap('ActivityMainWnd', 'getBtn');
    await game.seeClosed('ActivityMainWnd');
    expect(game.errors).toEqual([]);
  },
);

gameTest('the last piece fills lines and the picture, which pay once each', async ({ enter }) => {
  const LAST = 3;
  const game = await enter((player) => {
    renew(player);
    const jigsaw = activities.find(({ id }) => id === 2301);
    const goals = jigsaw && progressOf(player, jigsaw)?.Datas;
    for (let piece = 0; jigsaw && piece < 16; piece++)
      Object.assign(goals?.[goalId(jigsaw, piece)] ?? {}, {
        AwardStatu: piece === LAST ? AwardStatu.Claimable : AwardStatu.Claimed,
      });
  });
  const purse = () =>
    game.ask(
      ({ App }, items) => items.map((item) => App.U.getTotalAmount(item)),
      [JADE, LONG_SPEED_UP, HIGH_SUMMONS],
    );
  const [jade = 0, speedUps = 0, summons = 0] = await purse();
  await openPage(game, 8);
  await game.tap('ActivityMainWnd', `tuKuaiBtn_${LAST}`);
  await game.tap('ComCheckJinDuWnd', 'jumpBtn');
  await expect.poll(purse).toEqual([jade + 15, speedUps, summons]);

  await putAwardsAway(game);
  await openPage(game, 8);
  await game.tap('ActivityMainWnd', 'BtnGetState');
  await game.doubleTap('ComCheckAwardWnd', 'btn');
  await expect.poll(purse).toEqual([jade + 45, speedUps + 1, summons]);

  await putAwardsAway(game);
  await openPage(game, 8);
  await game.doubleTap('ActivityMainWnd', 'boxGetStateBtn');
  await expect.poll(purse).toEqual([jade + 345, speedUps + 1, summons + 2]);
  expect(game.errors).toEqual([]);
});
