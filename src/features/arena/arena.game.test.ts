// The arena by taps: a challenge won, its line in the log, and one more challenge bought.
import { expect } from 'vitest';
import { TokenType } from '#protocol/records/item';
import type { GamePage } from '../../../tools/GamePage';
import { gameTest } from '../../../tools/gameTest';

/**
 * Plays the arena in a running game: one fight won, a look at the log, and a challenge bought for
 * the next fight. `rank` reads the place from the game's own data, and `fight` goes from the
 * planning window into the battle. The test's last checks read the same `user` object that it
 * prepared at the start, so they show what the purchase did to the player's record.
 */
const rank = (game: GamePage): Promise<number> =>
  game.ask(({ classOf }) => {
    const arena = classOf('ArenaMgr') as unknown as { it(): { getMyArenaData(): { Rank: number } | null } };
    // -1 stands for data that is not there yet, which keeps it apart from 0, the rank of a player
    // without a place.
    return arena.it().getMyArenaData()?.Rank ?? -1;
  });

async function fight(game: GamePage): Promise<void> {
  await game.tap('FightNewPlanWnd', 'btnAuto');
  await game.tap('FightNewPlanWnd', 'btnBattle');
  // The battle has to be open before its mode is switched below.
  await game.waitFor('FightPVEWnd');
  await game.ask(({ classOf }) => {
    const battles = classOf('BattleMgr') as unknown as { it(): { setJumpModel(isOn: boolean): void } };
    battles.it().setJumpModel(true);
  });
}

gameTest('who wins climbs, and buys one more challenge when none is left', async ({ borrow, servers }) => {
  const guest = servers.newPlayer({ rich: true });
  const { user } = guest.player;
  user.MainLv = 8;
  // Leaves one attempt: the first challenge goes straight to planning, and the second has to be
  // bought.
  user.ArenaUseFree = 9;
  // Enough for one purchase: 100 are spent and 50 remain, as checked at the end.
  user.Tokens[TokenType.Cash] = 150;
  const game = await borrow();
  await game.enterAs(guest);
  await game.closeWindows();
  await game.openWindow('ArenaMainWnd');
  expect(await rank(game)).toBe(0);
  await game.tap('ArenaMainWnd', 'ArenaCell_4/challengeBtn');
  await fight(game);
  await game.tap('FightVictoryWnd', 'BtnBack');
  // Polled, because the new place need not be known at once when the victory window closes.
  await expect.poll(() => rank(game)).toBe(50);
  // The page still shows a place from which others have driven him meanwhile.
  const shownRank = (stale = 0) =>
    game.ask(({ CGame }, rank) => {
      // With a rank above 0 the event makes the page show that rank; the default of 0 only reads
      // what is shown.
      if (rank > 0) CGame.dispatchEvent(52001, rank);
      return CGame.ui.getPanel('ArenaMainWnd')?.view.rankStr.text;
    }, stale);
  expect(await shownRank(49)).toBe('Rank: 49');
  await game.tap('ArenaMainWnd', 'recordBtn');
  await game.see('ArenaRecordWnd', 'list/desStr');
  // Opening the log also asks for the player's own place, and the answer puts the page below right
  // again.
  await expect.poll(() => shownRank()).toBe('Rank: 50');
  await game.tap('ArenaRecordWnd', 'closeBtn');

  // Two quick taps on yes buy one.
  await game.tap('ArenaMainWnd', 'ArenaCell_0/challengeBtn');
  await game.doubleTap('TipPanel', 'btnYes');
  await game.waitFor('FightNewPlanWnd');
  expect([user.ArenaBuyNum, user.Tokens[TokenType.Cash]]).toEqual([1, 50]);
  expect(game.errors).toEqual([]);
});
