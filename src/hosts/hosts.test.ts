// The client in each kind of host, walked by tapping in a real browser: from the channel's login to paid goods.
import { mkdtempSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, afterEach, beforeAll, expect, test } from 'vitest';
import { SceneConsts } from '#types/screens';
import { type Servers, startServers } from '../../server/main';
import { GamePage } from '../../tools/GamePage';
import { serveTestPage, type TestPage } from '../../tools/pageServer';

/**
 * Servers and page are shared by all the tests, while each test opens a game of its own, which is
 * closed after it.
 */
let servers: Servers;
let page: TestPage;
let game: GamePage;

beforeAll(async () => {
  // Port 0 lets the system pick a free one, and the new folder keeps players of earlier runs out.
  // The page is served second because it needs the ports chosen here.
  servers = await startServers({ port: 0, dataFolder: mkdtempSync(join(tmpdir(), 'players-')) });
  page = await serveTestPage(`localhost:${servers.loginPort}`, servers.httpPort);
}, 30_000);

afterEach(() => game.close());

afterAll(async () => {
  await page.close();
  await servers.stop();
});

const open = async (query: string): Promise<void> => {
  game = await GamePage.open(`${page.url}?${query}`);
};

/**
 * The click waits until a dialog with such a button is there, so callers needn't wait for it
 * themselves.
 */
const answer = (text: string): Promise<void> => game.page.locator('dialog button', { hasText: text }).click();

async function reachCity(): Promise<void> {
  // Loading can outlast the usual limit of a poll, hence the 15 seconds.
  await expect.poll(() => game.scene(), { timeout: 15_000 }).toBe(SceneConsts.City);
}

/** From the channel's login on: choose the server, name the ruler. */
async function enter(): Promise<void> {
  await game.see('LoginWindow', 'btnCurrentServer');
  await game.tap('LoginWindow', 'btnLogin');
  await game.tap('LoginWindow', 'btnCreate');
  await reachCity();
}

/**
 * Names just the one method used here; the class itself is fetched by name inside the page and
 * cast to this.
 */
interface Shop {
  it(): { requireRechangeAc(row: unknown): void };
}

interface Login {
  it(): { getAccount(): string };
}

/** What a shop's button does. */
const buy = (id: number): Promise<void> =>
  game.ask(({ classOf, csvMgr }, row) => {
    const shop = classOf('RechargeMgr') as unknown as Shop;
    // Only the row's number crosses into the page, where it is looked up in the game's own table.
    shop.it().requireRechangeAc(csvMgr.getDataById('RechargeShop', row));
  }, id);

/** What a new player has recharged already. */
const START = 100;

/**
 * A new player reads as 0 this way: after a purchase of 60 the sum is 160, and this gives 60.
 */
const recharged = async (): Promise<number> => (await game.ask(({ App }) => App.P.getSumCash())) - START;

const share = (shareType: number): Promise<void> =>
  game.ask(({ ChannelMgr }, type) => void ChannelMgr.it().share({ shareType: type }), shareType);

const shares = (): Promise<number[]> => game.ask(({ App }) => App.P.getWXShareList());

test.each(['portal', 'native', 'ads', 'quick', 'shortVideo'])(
  '%s: the channel logs in and takes the money',
  async (host) => {
    await open(`host=${host}`);
    // News that come with the app's updates open by themselves.
    if (host === 'ads') await game.tap('NoticWnd', 'closeBtn');
    // This host asks for leave first, and the login window comes only after the answer.
    if (host === 'shortVideo') await answer('Allow');
    await enter();
    await buy(1);
    await answer('Pay');
    await expect.poll(recharged).toBe(60);
    // Errors of the page don't stop the steps above, so they are checked for on their own.
    expect(game.errors).toEqual([]);
  },
  60_000,
);

test('chat platform: straight into the city; a video and a share earn their rewards, a hasty one doesn’t', async () => {
  await open('host=chat');
  await reachCity();
  await share(4);
  await answer('Watch to the end');
  await expect.poll(async () => (await shares())[4]).toBe(1);
  await share(2);
  // The return has to come less than 1500 ms after the share for it to count as hasty.
  await game.ask(() => void dispatchEvent(new Event('standInReturn')));
  await answer('Back to the game');
  await share(3);
  // Real time passes here, 1600 ms against the 1500 needed, so the share of kind 3 earns its
  // reward.
  await game.page.waitForTimeout(1600);
  await answer('Back to the game');
  // Entry 2 stays 0 for the hasty share, while the share of kind 3 and the video of kind 4 count
  // one each.
  await expect.poll(async () => (await shares()).slice(0, 5)).toEqual([0, 0, 0, 1, 1]);
}, 60_000);

test('app store: a paid purchase arrives, even when the payment service was away', async () => {
  await open('host=store');
  await game.tap('LoginWindow', 'btnRegister');
  await answer('Log in');
  await enter();
  // Switched on before the purchase, so that the first attempt to deliver it already fails.
  servers.web.failWith = 503;
  await buy(102);
  await answer('Pay');
  // Leaves the first attempt time to be refused; read at once, the 0 below would prove nothing.
  await game.page.waitForTimeout(500);
  expect(await recharged()).toBe(0);
  servers.web.failWith = 0;
  // The purchase is delivered without another tap, so the limit leaves room for the client's next
  // tries.
  await expect.poll(recharged, { timeout: 10_000 }).toBe(300);
}, 60_000);

test('app store: a visitor who binds his account finds his game again', async () => {
  await open('host=store');
  await game.tap('LoginWindow', 'btnChangeUser');
  await enter();
  const name = await game.ask(({ App }) => App.P.getName());
  // Asks the host directly, without the way through the settings window.
  await game.ask(({ ChannelMgr }) => ChannelMgr.it().host.c2nBind('google'));
  await answer('Yes');
  const account = (): Promise<string> =>
    game.ask(({ classOf }) => (classOf('LoginMgr') as unknown as Login).it().getAccount());
  await expect.poll(account).toBe('google-7');
  // Starting anew drops all that was only in memory: the bound account must come from storage and
  // lead to the same ruler.
  await game.page.reload();
  await game.tap('LoginWindow', 'btnLogin');
  await reachCity();
  expect(await game.ask(({ App }) => App.P.getName())).toBe(name);
}, 60_000);

test('updates: a good one starts the page anew, a damaged one can be tried again or left, a hostile one is ignored', async () => {
  await open('host=native&update=damaged');
  // The panel comes back after each failed try; only its other button leaves the game.
  for (let tries = 0; tries < 3; tries++) await game.tap('CheckVersionTipPanel', 'btnYes');
  await game.tap('CheckVersionTipPanel', 'sureBtn');
  await game.page.locator('dialog', { hasText: 'closed' }).waitFor();
  for (const update of ['good', 'hostile', 'none']) {
    // Each address starts a fresh page, so the updates don't affect one another.
    await game.page.goto(`${page.url}?host=native&update=${update}`);
    await game.see('LoginWindow', 'btnCurrentServer');
  }
}, 60_000);
