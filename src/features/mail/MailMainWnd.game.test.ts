/*
 * Plays through the mail windows in a running game and checks what the player would see. Each test
 * gets a game with a player, opens a window by name, taps or scrolls, and reads values back from
 * the panel inside the game. Since the windows fill only after a while, most expectations poll
 * until the values match. Two of the tests write the mails into the player's data before the game
 * is entered.
 */
import { expect } from 'vitest';
import { MailFlag } from '#protocol/records/mail';
import { mailsOf, write } from '../../../server/game/features/mail';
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
  // One mail with the red point on. After claiming, the count is still 1: the gift goes, the mail
  // stays.
  await expect.poll(folder).toEqual([1, true]);
  await game.tap('MailMainWnd', 'readAllBtn');
  await game.waitFor('CommonGetRewardPanel');
  await expect.poll(folder).toEqual([1, false]);
  expect(game.errors).toEqual([]);
});

gameTest('arrows lead through the mails as they are listed, also while these are read', async ({ enter }) => {
  const quiet = Object.assign(() => {}, { after() {}, all() {} }) as never;
  const game = await enter((player) => {
    for (const title of ['One', 'Two', 'Three']) write(player, title, 'Words', MailFlag.Save, quiet);
    const sent = Object.values(mailsOf(player)).filter(({ title }) => title.Flag === MailFlag.Save);
    // Sets the mails a minute apart, adding 0, 60 and 120, so the order by time is certain: Three
    // is the latest and comes first.
    for (const [minutes, { title }] of sent.entries()) title.Time += minutes * 60;
  });
  await game.openWindow('MailMainWnd');
  await game.tap('MailMainWnd', 'btnPage4');
  await game.tapText('MailMainWnd', 'Three');
  const shown = () =>
    game.ask(({ CGame }) => {
      const { txtCount, comTextMailInfo } = CGame.ui.getPanel('MailContentWnd')?.view ?? {};
      return [txtCount?.text, comTextMailInfo?.txtTitle.text];
    });
  await expect.poll(shown).toEqual(['1/3', 'Three']);
  await game.tap('MailContentWnd', 'btnNext');
  await expect.poll(shown).toEqual(['2/3', 'Two']);
  await game.tap('MailContentWnd', 'btnNext');
  await expect.poll(shown).toEqual(['3/3', 'One']);
  expect(game.errors).toEqual([]);
});

gameTest('who reads a long letter stays where he is when another one comes', async ({ enter }) => {
  let [id, other] = ['', ''];
  const quiet = Object.assign(() => {}, { after() {}, all() {} }) as never;
  const game = await enter((player) => {
    const send = (title: string) => write(player, title, 'Word by word. '.repeat(900), MailFlag.SYS, quiet);
    [id, other] = [send('One'), send('Two')];
  });
  await game.openWindow('MailContentWnd', MailFlag.SYS, id);
  // Without an argument it only reads the position; with one it scrolls there first.
  const place = (to = 0) =>
    game.ask(({ CGame }, to) => {
      const pane = CGame.ui.getPanel('MailContentWnd')?.view.comTextMailInfo.comInfo.scrollPane;
      if (to > 0) pane?.setPos(0, to);
      return pane?.posY;
    }, to);
  // Polled, because the letter has to be there before it can scroll. Each try sets 300 again.
  await expect.poll(() => place(300)).toBe(300);
  await game.ask(({ CGame }) => CGame.dispatchEvent(13001));
  // Read without scrolling again, so 300 can only be left from before the event.
  expect(await place()).toBe(300);
  await game.openWindow('MailContentWnd', MailFlag.SYS, other);
  // Another one begins at its top.
  await expect.poll(() => place()).toBe(0);
});
