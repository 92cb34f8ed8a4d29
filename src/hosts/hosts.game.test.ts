// What hosts have of their own, walked by tapping in a real browser: accounts, rewards, updates, late payments.
import { expect } from 'vitest';
import { SETTLED } from '../../server/game/beginnings';
import type { GamePage } from '../../tools/GamePage';
import { gameTest } from '../../tools/gameTest';
import { answer, buy, enter, recharged } from './testing';

/** A visitor who has the tutorial behind him, without the gifts of the day over his main screen. */
async function visit(game: GamePage): Promise<string> {
  await enter(game);
  await game.waitFor('HudWnd');
  // The gift window comes up by itself. Closing windows before it is there would leave it to open
  // over the main screen later.
  await game.waitFor('ServerDayGiftWnd');
  await game.closeWindows();
  return game.ask(({ App }) => App.P.getName());
}

interface Login {
  it(): { getAccount(): string };
}

/**
 * The void keeps the result of share from being sent back to the test.
 */
const share = (game: GamePage, shareType: number): Promise<void> =>
  game.ask(({ ChannelMgr }, type) => void ChannelMgr.it().share({ shareType: type }), shareType);

/**
 * Indexed by the kind of share: entry 4 counts the shares of kind 4.
 */
const shares = (game: GamePage): Promise<number[]> => game.ask(({ App }) => App.P.getWXShareList());

gameTest(
  'chat platform: straight into the city; a video and a share earn their rewards, a hasty one doesn’t',
  async ({ open }) => {
    const game = await open('host=chat');
    await game.reachCity();
    await share(game, 4);
    await answer(game, 'Watch to the end');
    // The count changes only with the server's answer, so it is polled, not read once.
    await expect.poll(async () => (await shares(game))[4]).toBe(1);
    // The clock stands still, however long a busy machine takes.
    await game.ask(() => {
      // From here on the page's Date.now gives one fixed time. The share of kind 2 then lasts 0
      // ms, below the 1500 that Sharing asks for.
      const at = Date.now();
      Date.now = () => at;
    });
    await share(game, 2);
    await game.ask(() => void dispatchEvent(new Event('standInReturn')));
    await answer(game, 'Back to the game');
    await share(game, 3);
    // The clock may move only after the host has taken the share. Moved earlier, both its start
    // and its end would be 1600 later, and the difference would be 0.
    await game.page.locator('dialog').waitFor();
    await game.ask(() => {
      // This now is the frozen clock from above, so the share of kind 3 lasts exactly 1600 ms and
      // counts.
      const { now } = Date;
      Date.now = () => now() + 1600;
    });
    await answer(game, 'Back to the game');
    // Entry 2, the hasty share, is still 0; entries 3 and 4 hold one each.
    await expect.poll(async () => (await shares(game)).slice(0, 5)).toEqual([0, 0, 0, 1, 1]);
  },
);

gameTest('chat platform: a video that outlasts the line earns its reward', async ({ open, servers }) => {
  const game = await open('host=chat');
  await game.reachCity();
  await share(game, 4);
  // Refusing comes before closing, or the client could connect again at once and the line would
  // never stay lost.
  servers.game.refuse = true;
  servers.game.closeSockets();
  // The video may end only once the client knows it is away; otherwise the reward wouldn't have to
  // wait for the line.
  await game.until('The lost line', ({ journey }) => journey.isAway);
  await answer(game, 'Watch to the end');
  // With the server open again the client finds its way back, and the reward that waited is asked
  // for.
  servers.game.refuse = false;
  await expect.poll(async () => (await shares(game))[4]).toBe(1);
});

gameTest('app store: logs in though its page has cost the line', async ({ open, servers }) => {
  const game = await open('host=store');
  await game.tap('LoginWindow', 'btnRegister');
  // Cuts the line to the login server while the store's own login is open; the login must still go
  // through after the error panel has shown.
  servers.login.closeSockets();
  await game.waitFor('ComNetErrorPanel');
  await answer(game, 'Log in');
  await game.see('LoginWindow', 'btnCurrentServer');
});

gameTest('app store: an account that was bound as the line broke leads back', async ({ open, servers }) => {
  // Set before the page opens, so that the new player already begins with the tutorial behind him.
  servers.game.beginning = SETTLED;
  const game = await open('host=store');
  await game.tap('LoginWindow', 'btnChangeUser');
  const name = await visit(game);
  await game.openWindow('AccountSetWnd');
  await game.tap('AccountSetWnd', 'googleBindBtn');
  // Armed only now, just before the answer that sets off the binding, so the line breaks at this
  // very message.
  servers.game.breaksAt = 'C2S_YKBindSDK';
  await answer(game, 'Yes');
  // The client must take over the bound account even though the line broke during the binding; the
  // same name after the way back proves it is the same player.
  await expect.poll(() => game.ask(({ login }) => login().getAccount())).toBe('google-7');
  await game.until('The way back', ({ journey }) => !journey.isAway);
  expect(await game.ask(({ App }) => App.P.getName())).toBe(name);
});

gameTest('app store: a visitor whose login there was cut finds his game again', async ({ open, servers }) => {
  servers.game.beginning = SETTLED;
  const game = await open('host=store');
  await game.tap('LoginWindow', 'btnChangeUser');
  const name = await visit(game);
  await game.page.reload();
  await game.tap('LoginWindow', 'btnRegister');
  // The login server breaks off at the store's login. The visitor's saved account must survive
  // this, as the steps below go back to it.
  servers.login.breaksAt = 'C2S_SDKLogin';
  await answer(game, 'Log in');
  await game.tap('ComNetErrorPanel', 'sureBtn');
  await game.tap('LoginWindow', 'btnChangeUser');
  await game.see('LoginWindow', 'btnCurrentServer');
  await game.tap('LoginWindow', 'btnLogin');
  await game.reachCity();
  expect(await game.ask(({ App }) => App.P.getName())).toBe(name);
});

gameTest('app store: a visitor who binds his account finds his game again', async ({ open, servers }) => {
  servers.game.beginning = SETTLED;
  const game = await open('host=store');
  await game.tap('LoginWindow', 'btnChangeUser');
  const name = await visit(game);
  await game.ask(({ CGame }) => void CGame.ui.showPanel('AccountSetWnd'));
  await game.tap('AccountSetWnd', 'emailBindBtn');
  // A tap gives the field the focus, the keys go to whatever has it, and Enter ends the input
  // before the next field.
  for (const [field, text] of [
    ['txtInputEmail', 'lin@example.com'],
    ['txtInputPass', 'lantern'],
  ] as const) {
    await game.tap('AccountBindWnd', field);
    await game.page.keyboard.type(text);
    await game.page.keyboard.press('Enter');
  }
  await game.tap('AccountBindWnd', 'emailBtn');
  await answer(game, 'Yes');
  const account = (): Promise<string> =>
    game.ask(({ classOf }) => (classOf('LoginMgr') as unknown as Login).it().getAccount());
  await expect.poll(account).toBe('email-7');
  // The new page knows only what was stored, so logging in without registering shows that the
  // bound account was kept.
  await game.page.reload();
  await game.tap('LoginWindow', 'btnLogin');
  await game.reachCity();
  expect(await game.ask(({ App }) => App.P.getName())).toBe(name);
});

gameTest(
  'app store: a visitor who changes to another account finds the way back to his city',
  async ({ open, servers }) => {
    servers.game.beginning = SETTLED;
    const game = await open('host=store');
    await game.tap('LoginWindow', 'btnChangeUser');
    const name = await visit(game);
    await game.openWindow('AccountSetWnd');
    await game.tap('AccountSetWnd', 'fbSwithchBtn');
    await game.tap('TipPanel', 'btnYes');
    // The other account has a game of its own and names another ruler. A name equal to the first
    // would mean the change had not happened.
    expect(await visit(game), 'gifts greet him, too').not.toBe(name);
    await game.openWindow('AccountSetWnd');
    await game.tap('AccountSetWnd', 'btnVisitor');
    await game.tap('TipPanel', 'btnYes');
    await game.tap('LoginWindow', 'btnChangeUser');
    await game.see('LoginWindow', 'btnCurrentServer');
    await game.tap('LoginWindow', 'btnLogin');
    await game.reachCity();
    expect(await game.ask(({ App }) => App.P.getName())).toBe(name);
  },
);

gameTest(
  'updates: a good one starts the page anew, a damaged one can be tried again or left, a hostile one is ignored',
  async ({ open, url }) => {
    const game = await open('host=native&update=damaged');
    // Each try fails on the same damaged update and brings the panel back, so the button can be
    // tapped three times.
    for (let tries = 0; tries < 3; tries++) await game.tap('CheckVersionTipPanel', 'btnYes');
    await game.tap('CheckVersionTipPanel', 'sureBtn');
    await game.page.locator('dialog', { hasText: 'closed' }).waitFor();
    // All three must end at the login window: after a fresh start for the good one, and without an
    // update for the others.
    for (const update of ['good', 'hostile', 'none']) {
      await game.page.goto(`${url}?host=native&update=${update}`);
      await game.see('LoginWindow', 'btnCurrentServer');
    }
  },
);

gameTest(
  'app store: a paid purchase arrives, even when the payment service was away',
  async ({ open, servers }) => {
    const game = await open('host=store');
    await game.tap('LoginWindow', 'btnRegister');
    await answer(game, 'Log in');
    await enter(game);
    // Taken as the base, so the test needs no fixed starting sum.
    const before = await recharged(game);
    servers.web.failWith = 503;
    await buy(game, 102);
    // The wait is set up before paying; begun afterwards, it could miss a quick refusal and hang.
    const refusal = game.page.waitForResponse((response) => response.status() === 503);
    await answer(game, 'Pay');
    await refusal;
    expect(await recharged(game)).toBe(before);
    servers.web.failWith = 0;
    // Nobody taps again: the purchase has to be delivered by the client's own further tries,
    // adding its 300.
    await expect.poll(() => recharged(game)).toBe(before + 300);
  },
);
