import { expect } from 'vitest';
import { gameTest } from '../../../tools/gameTest';

gameTest('the gifts of a folder are claimed at once, and its red point goes', async ({ borrow, servers }) => {
  const game = await borrow();
  await game.enterAs(servers.newPlayer());
  await game.openWindow('MailMainWnd');
  await game.tap('MailMainWnd', 'btnPage1');
  const folder = (): Promise<unknown[]> =>
    game.ask(({ CGame }) => {
      const window = CGame.ui.getPanel('MailMainWnd');
      return [window?.view.lstMails.itemCount, window?.view.btnPage1.ShowRedDot.isOn];
    });
  await expect.poll(folder).toEqual([1, true]);
  await game.tap('MailMainWnd', 'readAllBtn');
  await game.waitFor('CommonGetRewardPanel');
  await expect.poll(folder).toEqual([1, false]);
  expect(game.errors).toEqual([]);
});
