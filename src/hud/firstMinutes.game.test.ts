// What a new player does first, by taps alone: he takes the story's reward, builds a house and frees an area.
import { expect } from 'vitest';
import { TokenType } from '#protocol/index';
import { itemOf } from '../../server/game/purse';
import type { GamePage } from '../../tools/GamePage';
import { gameTest } from '../../tools/gameTest';

/** Buttons that float over the city's ground. */
type Floating = [menu: 'nextArea' | 'mapTileOption', button: string];

/**
 * The buttons are drawn on the game's stage, so their place is asked from the game and clicked
 * with the mouse.
 */
async function tapOnGround(game: GamePage, floating: Floating): Promise<void> {
  const place = () =>
    game.ask(({ CGame, city }, [menu, button]) => {
      const at =
        menu === 'nextArea'
          ? city().getMapUnlockTileButtonGlobalPos(0, button, true)
          : city().getSpecialMenuPos(menu, button);
      // Stage coordinates become page coordinates: at a scale of 0.5 and a left margin of 20, an x
      // of 300 is clicked at 170.
      const { scale, left, top } = CGame.stageMain.layout;
      // Negative while the view still moves there.
      return at && at.x >= 0 ? { x: at.x * scale + left, y: at.y * scale + top } : null;
    }, floating);
  // Waits until the button has a place. Polling hands back no value, so the place is asked once
  // more afterwards.
  await expect.poll(place, { message: floating.join('/') }).not.toBeNull();
  const at = await place();
  if (at) await game.page.mouse.click(at.x, at.y);
}

gameTest('the first minutes: a reward, a house, an area won in battle', async ({ enter }) => {
  const game = await enter();
  const gold = () => game.ask(({ App }, item) => App.U.getTotalAmount(item), itemOf(TokenType.Gold));
  const houses = () => game.ask(({ CMapData }) => CMapData.it().getBuildAmountByID(4001));
  // The id of the area on offer, or undefined when there is none.
  const isOffered = () => game.ask(({ CMapData }) => CMapData.it().getMapCurrentUnlockConfig()?.Id);

  // Read before the tap, as the reward is judged by the difference and not by a fixed sum.
  const poor = await gold();
  await game.tap('HudWnd', 'mainMenu/btnTaskInfo');
  // The gold may arrive some time after the tap, so it is polled.
  await expect.poll(gold).toBeGreaterThan(poor);

  const before = await houses();
  await game.tap('HudWnd', 'mainMenu/btnBuild');
  await game.tap('HudWnd', 'createList/lstCreate/CreateListCell');
  // The house chosen from the list is put down once this button on the ground confirms it.
  await tapOnGround(game, ['mapTileOption', 'btnYes']);
  await expect.poll(houses).toBe(before + 1);

  // Remembered before the battle, since winning is recognised by the offer moving on from this
  // area.
  const area = await isOffered();
  await tapOnGround(game, ['nextArea', 'btnUnlock']);
  await tapOnGround(game, ['nextArea', 'btnDuplicate']);
  // The troops are filled in before the battle starts; the next tap relies on it.
  await game.tap('FightNewPlanWnd', 'btnAuto');
  await game.tap('FightNewPlanWnd', 'btnBattle');
  await game.tap('FightVictoryWnd', 'BtnBack');
  await expect.poll(isOffered).not.toBe(area);
  // Comes last, so that errors from any of the steps above make the test fail.
  expect(game.errors).toEqual([]);
});
