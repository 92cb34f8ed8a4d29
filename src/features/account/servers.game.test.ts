// Moving to another server from inside the game.
import { expect } from 'vitest';
import type { GamePage } from '../../../tools/GamePage';
import { gameTest } from '../../../tools/gameTest';

/** Taps the row of a list of the window, by its place, once the list shows what was chosen last. */
const tapRow = (game: GamePage, list: 'lstGroup' | 'lstServer', index: number): Promise<void> =>
  game.tapFound(
    `row ${index} of ${list}`,
    ({ CGame, middleOf }, [name, place]) => {
      const row = CGame.ui.getPanel('ChooseServerListWnd')?.view.chooseServerCell[name].getChildAt(place);
      return row ? middleOf(row) : null;
    },
    [list, index] as const,
    2,
  );

gameTest('a player moves to another server; his own is refused', async ({ enter }) => {
  const game = await enter();
  const here = await game.ask(({ login }) => login().getServerInfo()?.Id);
  await game.openWindow('ChooseServerListWnd');
  await tapRow(game, 'lstServer', 0);
  expect(await game.isOpen('TipPanel')).toBe(false);
  await tapRow(game, 'lstGroup', 1);
  const names = await game.ask(({ login }) =>
    login()
      .getLoginAllData()
      .List?.map(({ Id }) => Id),
  );
  const shown = [...(names ?? [])].sort((a, b) => b - a);
  const other = shown.findIndex((id) => id !== here);
  await tapRow(game, 'lstServer', other);
  await game.waitFor('TipPanel');
  await game.tap('TipPanel', 'btnYes');
  await game.see('LoginWindow', 'btnLogin');
  expect(await game.ask(({ login }) => login().getServerInfo()?.Id)).toBe(shown[other]);
});
