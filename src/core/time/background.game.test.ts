// Pages in the background hear the servers, but get no frames in which they could take the news in.
import { expect } from 'vitest';
import { gameTest } from '../../../tools/gameTest';

gameTest('who was elsewhere at midnight comes back to the right time', async ({ enter, servers }) => {
  const game = await enter();
  const turn = (pause: number) =>
    game.ask((_, ms) => {
      window.pause = ms;
      document.dispatchEvent(new Event('visibilitychange'));
    }, pause);
  await turn(3500);
  await game.page.waitForTimeout(300);
  servers.game.newDay();
  await game.page.waitForTimeout(3500);
  await turn(100);
  const behind = async (): Promise<number> =>
    (Date.now() - (await game.ask(({ CGame }) => CGame.time.serverUTime))) / 1000;
  await expect.poll(behind, { timeout: 5000 }).toBeLessThan(2);
});
