import { expect } from 'vitest';
import { gameTest } from './gameTest';

gameTest('a tap on a covered button fails soon, and tells what covers it', async ({ enter }) => {
  const game = await enter();
  await game.openWindow('MailMainWnd');
  const start = Date.now();
  await expect(game.tap('HudWnd', 'btnBag')).rejects.toThrow(/is covered by .* of MailMainWnd/);
  expect(Date.now() - start).toBeLessThan(60_000);
});
