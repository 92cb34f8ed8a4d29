// Files that are missing or damaged, on the way into the game and in it.
import { expect } from 'vitest';
import type { GamePage } from '../../tools/GamePage';
import { gameTest } from '../../tools/gameTest';

/** The first requests for a file get another answer: status 404, or a text with status 200. */
async function spoil(game: GamePage, file: string, answer: 404 | string, times = 1): Promise<void> {
  await game.page.route(
    file,
    (route) => route.fulfill(answer === 404 ? { status: 404 } : { status: 200, body: answer }),
    { times },
  );
}

gameTest(
  'the start goes on when its files can be had at last, and without those it can spare',
  async ({ open }) => {
    const game = await open();
    await spoil(game, '**/index.js', 404);
    await spoil(game, '**/config.json*', '{"error":"busy"}', 2);
    await spoil(game, '**/default.res.json*', '{"error":"busy"}', 2);
    await spoil(game, '**/language_en.res.json*', '[]', 99);
    await spoil(game, '**/CommonRes.json*', '{}', 2);
    await spoil(game, '**/CommonRes_atlas0.json*', 404, 2);
    await spoil(game, '**/movies/yun.json*', '{}', 99);
    await game.page.reload();
    await game.enterAsVisitor();
  },
);

gameTest('a window whose files are missing says so, and opens at the next tap', async ({ open, servers }) => {
  const game = await open();
  await game.enterAs(servers.newPlayer());
  for (const [window, file] of [
    ['DisplaySetWnd', '**/settings-*.js*'],
    ['AppointMainWnd', '**/AppointRes.json*'],
  ] as const) {
    const show = () => game.ask(({ CGame }, name) => void CGame.ui.showPanel(name), window);
    await spoil(game, file, 404, 99);
    await show();
    await game.seeClosed(window);
    await game.page.unroute(file);
    await show();
    await game.waitFor(window);
  }
});

gameTest('a browser that can’t read or draw the game says what helps', async ({ open }) => {
  const game = await open();
  const isOld = await game.page.addInitScript(() => Reflect.deleteProperty(Array.prototype, 'toSorted'));
  await game.page.reload();
  await expect.poll(() => game.page.textContent('#gameText')).toMatch(/update it/);
  await game.page.locator('#gameBg').waitFor();
  await isOld.dispose();
  const fault = await game.page.addInitScript(() => {
    HTMLCanvasElement.prototype.getContext = () => null;
    OffscreenCanvas.prototype.getContext = () => null;
    Object.defineProperty(window, 'localStorage', {
      get() {
        throw new DOMException('denied', 'SecurityError');
      },
    });
    location.hash = 'language=2';
  });
  await game.page.reload();
  await expect.poll(() => game.page.textContent('#gameText')).toMatch(/hardware acceleration/);
  await fault.dispose();
});
