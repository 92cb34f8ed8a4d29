// The way from the page to the city, walked by tapping in a real browser against the stand-in servers.
import { expect } from 'vitest';
import type { GamePage } from '../../tools/GamePage';
import { gameTest } from '../../tools/gameTest';

/**
 * Walks through the login screen as a player would: starting as a visitor, registering, mistyping
 * a password, changing the language, and playing on devices that store nothing. The helper fills
 * in one field and confirms it with Enter; the tests share it but no state, as each opens its own
 * game. A reload stands for a later visit, so what is still known afterwards had to be kept
 * somewhere. Scripts that break the storage act only from the next page load, which is why a
 * reload follows them.
 */
async function type(game: GamePage, field: string, text: string): Promise<void> {
  await game.tap('LoginWindow', field);
  await game.page.keyboard.type(text);
  await game.page.keyboard.press('Enter');
}

gameTest(
  'a new player starts as a visitor, picks a server, names a ruler and comes back after a reload',
  async ({ open }) => {
    const game = await open();
    await game.enterAsVisitor();
    await game.page.reload();
    await game.tap('LoginWindow', 'btnLogin');
    await game.see('LoginWindow', 'btnCurrentServer');
    // The same button as before, but on the server page it enters the game.
    await game.tap('LoginWindow', 'btnLogin');
    await game.reachCity();
    expect(game.errors).toEqual([]);
  },
);

gameTest('registers an account, and gets a way on when the password is wrong', async ({ open }) => {
  const game = await open();
  await game.tap('LoginWindow', 'btnRegister');
  await type(game, 'LoginRegister/txtUserName', 'lin');
  await type(game, 'LoginRegister/txtPassword', 'lantern');
  await game.tap('LoginWindow', 'LoginRegister/btnRegister');
  // This button belongs to the server page, so reaching it shows that registering has also logged
  // the player in.
  await game.tap('LoginWindow', 'btnCurrentServer');
  await game.page.reload();
  await game.tap('LoginWindow', 'btnChangeUser');
  await game.tap('LoginWindow', 'LoginChangeUser/txtUserName');
  await game.page.keyboard.type('lin');
  // Tab must lead to the password field: the next text is typed without tapping there first.
  await game.page.keyboard.press('Tab');
  await game.page.keyboard.type('wrong');
  await game.tap('LoginWindow', 'LoginChangeUser/btnLogin');
  await game.tap('ComNetErrorPanel', 'sureBtn');
  // His name is still there.
  await game.tap('LoginWindow', 'btnChangeUser');
  await type(game, 'LoginChangeUser/txtPassword', 'lantern');
  await game.tap('LoginWindow', 'LoginChangeUser/btnLogin');
  await game.tap('LoginWindow', 'btnCurrentServer');
});

gameTest('where the browser keeps nothing the address tells the next page its language', async ({ open }) => {
  const game = await open();
  const ban = await game.page.addInitScript(() => {
    Object.defineProperty(window, 'localStorage', {
      // Throws on mere access, before any method is called, so code that only checks whether
      // storage exists meets the error too.
      get() {
        throw new DOMException('denied', 'SecurityError');
      },
    });
  });
  await game.page.reload();
  await game.tap('LoginWindow', 'btnLanguage');
  await game.tapText('LoginSwitchLanguageWnd', '日本语');
  await game.tap('LoginSwitchLanguageWnd', 'sureBtn');
  await game.tap('TipPanel', 'btnYes');
  // While the page is being replaced, evaluate rejects. The empty string lets the poll go on until
  // the new page answers.
  const language = (): Promise<string> =>
    game.page.evaluate(() => document.documentElement.lang).catch(() => '');
  await expect.poll(language).toBe('ja');
  await game.see('LoginWindow', 'btnLogin');
  await ban.dispose();
});

gameTest(
  'after a friend has played on his device, a visitor finds his account filled in',
  async ({ open, servers }) => {
    // An account that the server knows but this device doesn't.
    const friend = servers.newPlayer();
    const account = (): Promise<string> => game.ask(({ login }) => login().getAccount());
    const game = await open();
    await game.tap('LoginWindow', 'btnLogin');
    await game.see('LoginWindow', 'btnCurrentServer');
    // Noted before the friend logs in, since his account then takes its place.
    const visitor = await account();
    await game.page.reload();
    await game.tap('LoginWindow', 'btnChangeUser');
    await type(game, 'LoginChangeUser/txtUserName', friend.name);
    await type(game, 'LoginChangeUser/txtPassword', friend.password);
    await game.tap('LoginWindow', 'LoginChangeUser/btnLogin');
    await expect.poll(account).toBe(friend.name);
    await game.page.reload();
    await game.tap('LoginWindow', 'btnChangeUser');
    // Nothing is typed here: the login can succeed only with what the form has filled in by
    // itself.
    await game.tap('LoginWindow', 'LoginChangeUser/btnLogin');
    await expect.poll(account).toBe(visitor);
  },
);

gameTest('a visitor whom the device forgets is told, and takes a name while he can', async ({ open }) => {
  const game = await open();
  const fault = await game.page.addInitScript(() => {
    // Replaced on the prototype, so that writing fails for localStorage and sessionStorage alike,
    // while reading still works.
    Storage.prototype.setItem = () => {
      throw new Error('full');
    };
  });
  await game.page.reload();
  await game.tap('LoginWindow', 'btnLogin');
  await game.waitFor('TipPanel');
  // Yes leads straight to the register form; btnRegister isn't tapped in this test.
  await game.tap('TipPanel', 'btnYes');
  await type(game, 'LoginRegister/txtUserName', 'mei');
  await type(game, 'LoginRegister/txtPassword', 'lantern');
  await game.tap('LoginWindow', 'LoginRegister/btnRegister');
  await expect.poll(() => game.ask(({ login }) => login().getAccount())).toBe('mei');
  await game.see('LoginWindow', 'btnCurrentServer');
  await fault.dispose();
});
