// The dragon's page by taps: damage opens a box, once.
import { expect } from 'vitest';
import { latestBegin } from '../../../../server/game/world/dragon';
import { gameTest } from '../../../../tools/gameTest';

const HUB = 'ActivityMainWnd';
const TAB = 4;
const MEDALS = 400011;

gameTest('damage opens a box, and what is in it comes once', async ({ enter }) => {
  const game = await enter((player) => {
    player.features.dragon = { visit: latestBegin(), damage: 2500, attacks: [], boxes: [] };
  });
  const medals = () => game.ask(({ App }, id) => App.U.getTotalAmount(id), MEDALS);
  await game.openWindow(HUB, TAB);
  const { x, y } = await game.see(HUB, 'ACTComBoxCell');
  await game.page.mouse.dblclick(x, y);
  await expect.poll(medals).toBe(100);
  await game.tap(HUB, 'btnDamageRank');
  await game.waitFor('WorldBossDamageRankPanel');
  expect([await medals(), game.errors]).toEqual([100, []]);
});
