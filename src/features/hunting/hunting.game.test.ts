import { expect } from 'vitest';
import { allianceSeats } from '../../../server/game/world/alliances';
import { gameTest } from '../../../tools/gameTest';

gameTest('a hunt begins with a hero, takes arrows and ends once', async ({ enter }) => {
  let hunts = (): number => 0;
  const game = await enter(({ user }) => {
    const { Id: GangId = 0, Name: GangName, Code: GangCode } = allianceSeats[0]?.gang ?? {};
    Object.assign(user, { GangId, GangName, GangCode, IdentityLv: 20, MainLv: 6 });
    hunts = () => user.HuntingNum;
  });
  await game.openWindow('HuntingMainWnd');
  await game.tap('HuntingMainWnd', 'btnLogin');
  await game.tap('HuntingSelectHeroWnd', 'btnEnter');
  await game.waitFor('HuntingBattleWnd');
  const arrows = () =>
    game.ask(({ CGame }) => CGame.ui.getPanel('HuntingBattleWnd')?.view.txtArrow.text.replace(/\D/g, ''));
  await expect.poll(arrows, { timeout: 30_000 }).toBe('20');
  const { mouse } = game.page;
  await mouse.move(150, 300);
  await mouse.down();
  await mouse.move(200, 320);
  await mouse.up();
  await expect.poll(arrows).toBe('19');

  // Who leaves early has what he has shot so far.
  await game.closeWindows();
  await game.waitFor('FightVictoryWnd');
  expect(hunts()).toBe(1);
  expect(game.errors).toEqual([]);
});
