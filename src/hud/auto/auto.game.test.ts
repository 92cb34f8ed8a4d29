// The orders of teams that fight on their own.
import { expect } from 'vitest';
import type { Player } from '../../../server/game/players';
import { gameTest } from '../../../tools/gameTest';
import { holdRequests } from '../../../tools/heldRequests';

const PANEL = 'AutoBattleMonsterSetPanel';

gameTest('orders stay while the player changes the team that gets them', async ({ enter }) => {
  const game = await enter();
  await game.openWindow(PANEL);
  for (const choice of ['btnInfo2', 'btnLimit']) await game.tap(PANEL, choice);
  const chosen = (): Promise<boolean[]> =>
    game.ask(({ CGame }) => {
      CGame.dispatchEvent(10031);
      const view = CGame.ui.getPanel('AutoBattleMonsterSetPanel')?.view;
      return [view?.btnInfo2.selected === true, view?.btnLimit.selected === true];
    });
  expect(await chosen()).toEqual([false, false]);
});

gameTest('a start leads to the target and the team that are missing, then to the hunt', async ({ enter }) => {
  let player!: Player;
  const game = await enter((it) => {
    player = it;
    it.user.IdentityLv = 18;
  });
  await game.openWindow(PANEL);
  await game.tap(PANEL, 'btnStart');
  await game.tap('WorldMonsterSelectPanel', 'btnOK');
  await game.seeClosed('WorldMonsterSelectPanel');
  await game.tap(PANEL, 'btnStart');
  await game.tap('FightNewPlanWnd', 'btnAuto');
  await game.tap('FightNewPlanWnd', 'btnBattle');
  await game.seeClosed('FightNewPlanWnd');
  const { x, y } = await game.see(PANEL, 'btnStart', 1);
  await game.page.mouse.click(x, y);
  await game.until(
    'The hunt',
    ({ CGame }) => CGame.ui.getPanel('AutoBattleMonsterSetPanel')?.view.ViewType.isOn,
  );
  // One can stop it there by now.
  await game.page.mouse.click(x, y);
  await game.hearAnswers();
  expect(player.user.AutoMonsterCom?.Open).toBe(1);
  expect(game.errors).toEqual([]);
});

gameTest(
  'a start follows the choice that is on its way; if that is refused, the player may start again',
  async ({ enter, servers }) => {
    const game = await enter(({ user }) => {
      user.IdentityLv = 18;
    });
    /** Taps "Start" before the new target has arrived. */
    const startEarly = async (isRefused: boolean): Promise<void> => {
      const held = holdRequests(servers, 'C2S_AutoMonsterComTar');
      servers.game.refuses = (request) => isRefused && request === 'C2S_AutoMonsterComTar';
      await game.tap(PANEL, 'btnMonster');
      await game.tap('WorldMonsterSelectPanel', 'btnOK');
      await game.seeClosed('WorldMonsterSelectPanel');
      await game.tap(PANEL, 'btnStart');
      expect(await isGrey()).toBe(true);
      held.letGo();
      await expect.poll(isGrey).toBe(false);
    };
    const isGrey = () =>
      game.ask(({ CGame }) => CGame.ui.getPanel('AutoBattleMonsterSetPanel')?.view.btnStart.grayed);
    await game.openWindow(PANEL);
    await startEarly(true);
    expect(await game.isOpen('WorldMonsterSelectPanel')).toBe(false);
    await startEarly(false);
    await game.waitFor('FightNewPlanWnd');
    expect(game.errors).toEqual([]);
  },
);
