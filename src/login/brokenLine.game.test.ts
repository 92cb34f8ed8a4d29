// A player whose line breaks, or who is thrown out, in a real browser against the stand-in servers.
import { expect } from 'vitest';
import { S2C_Close } from '#protocol/index';
import { SceneConsts } from '#types/screens';
import { allianceSeats } from '../../server/game/world/alliances/alliances';
import { gameTest } from '../../tools/gameTest';

// Breaks the connection in different ways and checks that the player ends up where he should, with
// his name and his plays intact. Each test starts a game, drives it by taps and causes the trouble
// through the switches on `servers`. The client recovers in its own time, so the tests poll or
// wait for a state before they compare final values.
gameTest(
  'a broken line heals by itself; one that stays broken asks the player',
  async ({ open, servers }) => {
    const game = await open();
    await game.enterAsVisitor();
    servers.game.closeSockets();
    await expect.poll(() => servers.game.connections).toBe(1);
    // Set before the sockets are closed, so that this time the return fails and the panel has to
    // ask the player.
    servers.login.refuse = true;
    servers.game.closeSockets();
    await game.tap('ComNetErrorPanel', 'sureBtn');
    servers.login.refuse = false;
    await expect.poll(() => game.scene()).toBe(SceneConsts.Login);
  },
);

gameTest(
  'a server that freezes is noticed, and the game goes on when it wakes',
  async ({ open, servers }) => {
    const game = await open();
    await game.enterAsVisitor();
    const isReturning = () => game.ask(({ journey }) => journey.isReturning);
    servers.game.silent = true;
    await expect
      .poll(async () => {
        // Each poll lets another second pass in the game, as the silence is noticed only after a
        // while.
        await game.pass(1000);
        return isReturning();
      })
      .toBe(true);
    servers.game.silent = false;
    await expect.poll(isReturning).toBe(false);
    // The return must not leave a second connection beside the first.
    expect(servers.game.connections).toBe(1);
    expect(game.errors).toEqual([]);
  },
);

gameTest('a player who is thrown out reads why', async ({ open, servers }) => {
  const game = await open();
  await game.enterAsVisitor();
  servers.game.closeSockets(S2C_Close.LoginRepeated);
  await game.see('ComNetErrorPanel', 'sureBtn');
  const reason = await game.ask(({ CGame }) => CGame.ui.getPanel('ComNetErrorPanel')?.view.label.text);
  expect(reason).toMatch(/^Repeat login/);
});

gameTest(
  'a visitor’s new name whose answer is lost with the line leads back to his city',
  async ({ open, servers }) => {
    const game = await open();
    await game.enterAsVisitor();
    const ruler = (): Promise<string> => game.ask(({ App }) => App.P.getName());
    // Read before the reload and compared at the very end: the same ruler means that the new
    // account leads to the same city.
    const name = await ruler();
    await game.page.reload();
    await game.tap('LoginWindow', 'btnRegister');
    for (const [field, text] of [
      ['txtUserName', 'mira'],
      ['txtPassword', 'lantern'],
    ] as const) {
      await game.tap('LoginWindow', `LoginRegister/${field}`);
      await game.page.keyboard.type(text);
      await game.page.keyboard.press('Enter');
    }
    // Armed only once the form is filled in, so that the line breaks at the binding of the account
    // and not earlier.
    servers.login.breaksAt = 'C2S_AccBind';
    await game.tap('LoginWindow', 'LoginRegister/btnRegister');
    await game.tap('ComNetErrorPanel', 'sureBtn');
    await game.tap('LoginWindow', 'btnLogin');
    await game.see('LoginWindow', 'btnCurrentServer');
    // The device must hold the new name although the answer to the binding was lost.
    expect(await game.ask(({ login }) => login().getAccount())).toBe('mira');
    await game.tap('LoginWindow', 'btnLogin');
    await game.reachCity();
    expect(await ruler()).toBe(name);
  },
);

/**
 * The request at which the line breaks, the window and button that send it, then the window and
 * part that show the game has begun.
 */
const GAMES = [
  ['C2S_CircusTroupeStart', 'GameMemoryCardWnd', 'btnStart', 'GameHelpPanel', 'imgLoader'],
  ['C2S_MiningStart', 'MiningGameWnd', 'btnPos3', 'MiningGameWnd', 'comRole'],
  ['C2S_HuntingStart', 'HuntingSelectHeroWnd', 'btnEnter', 'HuntingBattleWnd', 'comArrow'],
] as const;

gameTest.for(GAMES)(
  '%s: plays that were spent as the line broke aren’t lost',
  async ([request, window, button, ...begun], { enter, servers }) => {
    // Replaced once `user` is at hand in the callback below.
    let spent = (): number[] => [];
    const game = await enter(({ user }) => {
      const { Id: GangId = 0, Name: GangName, Code: GangCode } = allianceSeats[0]?.gang ?? {};
      Object.assign(user, { GangId, GangName, GangCode, IdentityLv: 20, MainLv: 6, MiningNum: 0 });
      spent = () => [user.CircusTroupeMap[1]?.Free ?? 0, user.MiningNum, user.HuntingNum];
    });
    await game.openWindow(window);
    servers.game.breaksAt = request;
    await game.tap(window, button);
    await game.until(
      'The game',
      ({ CGame }, [name, part]) => CGame.ui.getPanelByName(name)?.find(part)?.isShown,
      begun,
    );
    // Exactly one of the three counters may have risen, and by one: [0, 1, 0] passes, while a play
    // counted twice gives [0, 2, 0] and fails.
    expect(spent().filter((plays) => plays > 0)).toEqual([1]);
    expect(game.errors).toEqual([]);
  },
);
