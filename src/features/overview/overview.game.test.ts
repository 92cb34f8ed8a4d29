/*
 * Both tests enter the game, open the world map by two taps in HudWnd and judge a jump by the view
 * position that CMapData holds. The first taps a marked city, the second free land and then the
 * button that names the spot. Positions are polled, so the view may take a while to arrive, and
 * each run must end without collected errors.
 */
import { expect } from 'vitest';
import { gameTest } from '../../../tools/gameTest';

gameTest('the map of the whole world marks places, and a tap on one leads there', async ({ enter }) => {
  const game = await enter();
  await game.tap('HudWnd', 'btnWorld');
  await game.tap('HudWnd', 'btnMap');
  await game.waitFor('WorldMapNewWnd');
  const home = await game.ask(({ CMapData }) => CMapData.it().getCurrentViewPos());
  await game.tapOnMap('btnCityName');
  await expect.poll(() => game.ask(({ CMapData }) => CMapData.it().getCurrentViewPos())).not.toEqual(home);
  expect(game.errors).toEqual([]);
});

gameTest('a tap on free land tells where it is, the next one leads there', async ({ enter }) => {
  const game = await enter();
  await game.tap('HudWnd', 'btnWorld');
  await game.tap('HudWnd', 'btnMap');
  await game.waitFor('WorldMapNewWnd');
  await game.tapFound('Free land', ({ CGame, onPage }) => {
    // Tries y from 500 to 860 at x 375 until the hit is the map itself and not a mark lying on it.
    for (let y = 500; y < 900; y += 40)
      if (CGame.stageMain.hitTest(375, y)?.name === 'worldOverview') return onPage({ x: 375, y });
    return null;
  });
  await game.see('WorldMapNewWnd', 'btnGoto');
  const goal = await game.ask(({ CGame }) => CGame.ui.getPanel('WorldMapNewWnd')?.view.btnGoto.txtPos.text);
  await game.tap('WorldMapNewWnd', 'btnGoto');
  const seen = (): Promise<string> =>
    game.ask(({ CMapData }) => {
      const { x, y } = CMapData.it().getCurrentViewPos();
      return `${x},${y}`;
    });
  // Leaves only digits and commas of the label, so a text like "(12,34)" compares as "12,34".
  await expect.poll(seen).toBe(goal?.replace(/[^\d,]/g, ''));
  expect(game.errors).toEqual([]);
});
