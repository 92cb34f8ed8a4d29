// The way from the page to the city, walked by tapping in a real browser against the stand-in servers.
import { mkdtempSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, afterEach, beforeAll, expect, test } from 'vitest';
import { S2C_Close } from '#protocol/index';
import { SceneConsts } from '#types/screens';
import { type Servers, startServers } from '../../server/main';
import { enterAsVisitor as goAsVisitor } from '../../tools/enterAsVisitor';
import { GamePage } from '../../tools/GamePage';
import { serveTestPage, type TestPage } from '../../tools/pageServer';

let servers: Servers;
let page: TestPage;
let game: GamePage;

beforeAll(async () => {
  servers = await startServers({ port: 0, dataFolder: mkdtempSync(join(tmpdir(), 'players-')) });
  page = await serveTestPage(`localhost:${servers.loginPort}`);
}, 30_000);

afterEach(() => game.close());

afterAll(async () => {
  await page.close();
  await servers.stop();
});

async function reachCity(): Promise<void> {
  await expect.poll(() => game.scene(), { timeout: 30_000 }).toBe(SceneConsts.City);
  await expect.poll(() => game.ask(({ CGame }) => CGame.initConfigRes)).toBe(true);
}

async function enterAsVisitor(): Promise<void> {
  await goAsVisitor(game);
  await reachCity();
}

test('a new player starts as a visitor, picks a server, names a ruler and comes back after a reload', async () => {
  game = await GamePage.open(page.url);
  await enterAsVisitor();
  await game.page.reload();
  await game.tap('LoginWindow', 'btnLogin');
  await game.see('LoginWindow', 'btnCurrentServer');
  await game.tap('LoginWindow', 'btnLogin');
  await reachCity();
  expect(game.errors).toEqual([]);
}, 120_000);

test('registers an account, and gets a way on when the password is wrong', async () => {
  game = await GamePage.open(page.url);
  const type = async (field: string, text: string): Promise<void> => {
    await game.tap('LoginWindow', field);
    await game.page.keyboard.type(text);
    await game.page.keyboard.press('Enter');
  };
  await game.tap('LoginWindow', 'btnRegister');
  await type('LoginRegister/txtUserName', 'lin');
  await type('LoginRegister/txtPassword', 'lantern');
  await game.tap('LoginWindow', 'LoginRegister/btnRegister');
  await game.tap('LoginWindow', 'btnCurrentServer');
  await game.page.reload();
  await game.tap('LoginWindow', 'btnChangeUser');
  await type('LoginChangeUser/txtUserName', 'lin');
  await type('LoginChangeUser/txtPassword', 'wrong');
  await game.tap('LoginWindow', 'LoginChangeUser/btnLogin');
  await game.tap('ComNetErrorPanel', 'sureBtn');
  await game.tap('LoginWindow', 'btnLogin');
  await game.tap('LoginWindow', 'btnCurrentServer');
}, 120_000);

test('a broken connection heals by itself; a second one asks the player', async () => {
  game = await GamePage.open(page.url);
  await enterAsVisitor();
  servers.game.closeSockets();
  await expect.poll(() => servers.game.connections, { timeout: 5_000 }).toBe(1);
  servers.login.refuse = true;
  servers.game.closeSockets();
  await game.tap('ComNetErrorPanel', 'sureBtn');
  servers.login.refuse = false;
  await expect.poll(() => game.scene(), { timeout: 30_000 }).toBe(SceneConsts.Login);
}, 120_000);

test('a player who is thrown out reads why', async () => {
  game = await GamePage.open(page.url);
  await enterAsVisitor();
  servers.game.closeSockets(S2C_Close.LoginRepeated);
  await game.see('ComNetErrorPanel', 'sureBtn');
  const reason = await game.ask(({ CGame }) => CGame.ui.getPanel('ComNetErrorPanel')?.view.label.text);
  expect(reason).toMatch(/^Repeat login/);
}, 120_000);
