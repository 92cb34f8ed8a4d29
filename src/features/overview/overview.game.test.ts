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
