// Buying, selling and choosing in the running game: what is paid, what comes, and what is refused.
import { expect } from 'vitest';
import { TokenType } from '#protocol/records/item';
import type { GamePage } from '../../../../tools/GamePage';
import { gameTest } from '../../../../tools/gameTest';
import { holdRequests } from '../../../../tools/heldRequests';

const CASH = 420001;
const GOLD = 400001;
const SPEED_UP = 100013;
const PRICE = 6;
const PART = 180101;
const CHOICE_BOX = 130005;
const CALL = 110019;
/** ms in which the servers have surely answered. */
const ANSWER = 500;

const owned = (game: GamePage, ...items: number[]): Promise<number[]> =>
  game.ask(({ App }, ids) => ids.map((id) => App.U.getTotalAmount(id)), items);

gameTest(
  'goods cost their price once, however fast the taps; dear ones are refused',
  async ({ borrow, servers }) => {
    const game = await borrow();
    const guest = servers.newPlayer();
    await game.enterAs(guest);

    const [cash = 0, speedUps = 0] = await owned(game, CASH, SPEED_UP);
    await game.openWindow('CommonMergeBuyPanel', SPEED_UP);
    await game.doubleTap('CommonMergeBuyPanel', 'btnBuy');
    await expect.poll(() => owned(game, CASH, SPEED_UP)).toEqual([cash - PRICE, speedUps + 1]);
    await game.page.waitForTimeout(ANSWER);
    expect(await owned(game, CASH, SPEED_UP)).toEqual([cash - PRICE, speedUps + 1]);

    // The client doesn't know yet that the money is gone.
    guest.player.user.Tokens[TokenType.Cash] = 0;
    await game.closeWindows();
    await game.openWindow('CommonMergeBuyPanel', SPEED_UP);
    await game.tap('CommonMergeBuyPanel', 'btnBuy');
    // The window stays for another try.
    await game.page.waitForTimeout(ANSWER);
    await game.see('CommonMergeBuyPanel', 'btnBuy');
    expect(await owned(game, SPEED_UP)).toEqual([speedUps + 1]);
    await game.closeWindows();

    const [gold = 0, parts = 0] = await owned(game, GOLD, PART);
    await game.openWindow('CommonItemUsePanel', PART, 2);
    await game.tap('CommonItemUsePanel', 'btnShell');
    await game.waitFor('TipPanel');
    await game.tap('TipPanel', 'btnYes');
    await expect.poll(() => owned(game, PART, GOLD)).toEqual([0, gold + 10 * parts]);

    const [calls = 0] = await owned(game, CALL);
    await game.openWindow('CommonItemSelectPanel', CHOICE_BOX, false);
    await game.tap('CommonItemSelectPanel', 'btnUse');
    await expect.poll(() => owned(game, CALL, CHOICE_BOX)).toEqual([calls + 5, 0]);
    expect(game.errors).toEqual([]);
  },
);

gameTest(
  'on a slow line a second try pays nothing, though nothing covers the button any more',
  async ({ enter, servers }) => {
    const game = await enter();
    const [cash = 0, speedUps = 0] = await owned(game, CASH, SPEED_UP);
    const purchases = holdRequests(servers, 'C2S_MergeItem');
    await game.openWindow('CommonMergeBuyPanel', SPEED_UP);
    await game.tap('CommonMergeBuyPanel', 'btnBuy');
    // Whatever opens takes the waiting panel away.
    await game.openWindow('MailMainWnd');
    await game.ask(({ CGame }) => CGame.ui.hidePanelByName('MailMainWnd'));
    await game.tap('CommonMergeBuyPanel', 'btnBuy');
    expect(await owned(game, CASH)).toEqual([cash]);
    await expect.poll(() => purchases.count).toBeGreaterThan(0);
    purchases.letGo();
    await expect.poll(() => owned(game, CASH, SPEED_UP)).toEqual([cash - PRICE, speedUps + 1]);
    await game.page.waitForTimeout(ANSWER);
    expect(await owned(game, CASH, SPEED_UP)).toEqual([cash - PRICE, speedUps + 1]);
    expect(game.errors).toEqual([]);
  },
);
