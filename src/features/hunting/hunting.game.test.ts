/*
 * Plays a hunt in the running game: it opens the windows, shoots the first animal in the head,
 * breaks the connection and closes the window early. At the end the server must have counted
 * exactly one hunt.
 */
import { expect } from 'vitest';
import { allianceSeats } from '../../../server/game/world/alliances/alliances';
import { gameTest } from '../../../tools/gameTest';
import type { UI_HuntingMonster } from '../../ui/bindings/UnionRes';

gameTest('a hunt begins with a hero, takes arrows and ends once', async ({ enter, servers }) => {
  // Replaced inside `enter`, where the server's user is at hand, so the count can be read at the
  // end.
  let hunts = (): number => 0;
  const game = await enter(({ user }) => {
    const { Id: GangId = 0, Name: GangName, Code: GangCode } = allianceSeats[0]?.gang ?? {};
    // The hunting windows are registered for members only, so the player needs an alliance before
    // they open.
    Object.assign(user, { GangId, GangName, GangCode, IdentityLv: 20, MainLv: 6 });
    hunts = () => user.HuntingNum;
  });
  await game.openWindow('HuntingMainWnd');
  await game.tap('HuntingMainWnd', 'btnLogin');
  await game.tap('HuntingSelectHeroWnd', 'btnEnter');
  await game.waitFor('HuntingBattleWnd');
  const arrows = () =>
    game.ask(({ CGame }) => CGame.ui.getPanel('HuntingBattleWnd')?.view.txtArrow.text.replace(/\D/g, ''));
  // The arrows are set only after the start movie, hence the long wait.
  await expect.poll(arrows, { timeout: 30_000 }).toBe('20');
  // The first animal stands still, and the arrow goes into its head.
  const head = () =>
    game.ask(({ CGame, middleOf }) => {
      const space = CGame.ui.getPanel('HuntingBattleWnd')?.view.comSpace;
      const animal = space?.getChildAt(0) as UI_HuntingMonster | undefined;
      if (!animal) return null;
      animal.setXY(300, 300);
      // A fixed getter and an empty setter keep the animal at 300 though each frame adds to its x,
      // so the arrow still finds it after its flight.
      Object.defineProperty(animal, 'x', { get: () => 300, set: () => {}, configurable: true });
      return middleOf(animal.comHead);
    });
  await expect.poll(head).not.toBeNull();
  const { x = 0, y = 0 } = (await head()) ?? {};
  const { mouse } = game.page;
  await mouse.move(x - 40, y);
  await mouse.down();
  // The finger comes down beside the head and is drawn onto it; the place of the release is what
  // counts.
  await mouse.move(x, y);
  await mouse.up();
  const points = () => game.ask(({ CGame }) => CGame.ui.getPanel('HuntingBattleWnd')?.view.txtBaseScore.text);
  // Matches a lone 0 at the end only: a score of 10 has a digit before its 0 and passes.
  await expect.poll(points).not.toMatch(/\D0$/);

  // A line that breaks ends nothing.
  await game.loseLine(servers);
  expect(await points()).not.toMatch(/\D0$/);

  // Who leaves early has what he has shot so far.
  await game.closeWindows();
  await game.waitFor('FightVictoryWnd');
  // Closing the window is what ended this hunt.
  expect(hunts()).toBe(1);
  expect(game.errors).toEqual([]);
});
