// A player whose line breaks, or who is thrown out, in a real browser against the stand-in servers.
import { expect } from 'vitest';
import { S2C_Close } from '#protocol/index';
import { SceneConsts } from '#types/screens';
import { gameTest } from '../../tools/gameTest';

gameTest(
  'a broken line heals by itself; one that stays broken asks the player',
  async ({ open, servers }) => {
    const game = await open();
    await game.enterAsVisitor();
    servers.game.closeSockets();
    await expect.poll(() => servers.game.connections).toBe(1);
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
        await game.pass(1000);
        return isReturning();
      })
      .toBe(true);
    servers.game.silent = false;
    await expect.poll(isReturning).toBe(false);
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
