// The orders of teams that fight on their own.
import { expect } from 'vitest';
import { gameTest } from '../../../tools/gameTest';

gameTest('orders stay while the player changes the team that gets them', async ({ enter }) => {
  const game = await enter();
  await game.openWindow('AutoBattleMonsterSetPanel');
  for (const choice of ['btnInfo2', 'btnLimit']) await game.tap('AutoBattleMonsterSetPanel', choice);
  const chosen = (): Promise<boolean[]> =>
    game.ask(({ CGame }) => {
      CGame.dispatchEvent(10031);
      const view = CGame.ui.getPanel('AutoBattleMonsterSetPanel')?.view;
      return [view?.btnInfo2.selected === true, view?.btnLimit.selected === true];
    });
  expect(await chosen()).toEqual([false, false]);
});

gameTest('a start without a target or a team leads to what is missing', async ({ enter }) => {
  const game = await enter();
  await game.openWindow('AutoBattleMonsterSetPanel');
  await game.tap('AutoBattleMonsterSetPanel', 'btnStart');
  await game.tap('WorldMonsterSelectPanel', 'btnOK');
  await game.seeClosed('WorldMonsterSelectPanel');
  await game.tap('AutoBattleMonsterSetPanel', 'btnStart');
  await game.waitFor('FightNewPlanWnd');
  expect(game.errors).toEqual([]);
});
