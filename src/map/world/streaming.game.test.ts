// The world comes piece by piece, and nobody sees it come: not even when the server takes its time.
import { expect } from 'vitest';
import type { GamePage } from '../../../tools/GamePage';
import { gameTest } from '../../../tools/gameTest';

const LAG = 2000;

declare global {
  interface Window {
    /** What came or went before the player's eyes. */
    surprises: string[];
  }
}

function watch(game: GamePage): Promise<void> {
  return game.ask(({ CMapData }) => {
    window.surprises = [];
    let known = new Map<string, { xTile: number; yTile: number }>();
    let centre = CMapData.it().getCurrentViewPos();
    window.setInterval(() => {
      const world = CMapData.it();
      const [from, to] = [centre, world.getCurrentViewPos()];
      const wasSeen = ({ xTile, yTile }: { xTile: number; yTile: number }): boolean =>
        [from, to].every(({ x, y }) => Math.abs(xTile - x) <= 3 && Math.abs(yTile - y) <= 20);
      const units = world.getWorldUnits();
      for (const [id, unit] of known)
        if (!units.has(id) && wasSeen(unit)) window.surprises.push(`${id} vanished`);
      for (const [id, unit] of units)
        if (!known.has(id) && known.size > 0 && wasSeen(unit)) window.surprises.push(`${id} appeared`);
      known = new Map([...units].map(([id, { xTile, yTile }]) => [id, { xTile, yTile }]));
      centre = to;
    }, 50);
  });
}

gameTest(
  'on a slow line the world follows the finger, and is there before it’s seen',
  async ({ open, servers }) => {
    const game = await open();
    await game.enterAs(servers.newPlayer());
    await game.tap('HudWnd', 'btnWorld');
    await game.see('HudWnd', 'btnSearch');
    const view = (): Promise<{ x: number; y: number }> =>
      game.ask(({ CMapData }) => CMapData.it().getCurrentViewPos());
    const home = await view();
    await watch(game);
    servers.game.lag = LAG;
    const { mouse } = game.page;
    for (let times = 0; times < 10; times++) {
      await mouse.move(300, 420);
      await mouse.down();
      await mouse.move(150, 300, { steps: 8 });
      await mouse.up();
      await game.page.waitForTimeout(LAG / 2);
    }
    const there = await view();
    expect(Math.hypot(there.x - home.x, (there.y - home.y) / 4)).toBeGreaterThan(10);
    await game.page.waitForTimeout(2 * LAG);
    expect(await game.page.evaluate(() => window.surprises)).toEqual([]);
    expect(game.errors).toEqual([]);
  },
);
