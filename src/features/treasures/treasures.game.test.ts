// Two allies and one treasure, each in a browser of his own: found by a map, explored, dug out together.
import { expect } from 'vitest';
import { ArmType } from '#protocol/records/battle';
import type { TreasureData } from '#protocol/records/world';
import { troopRow } from '../../../content/city/troops';
import { allianceSeats } from '../../../server/game/world/alliances/alliances';
import type { Guest, Servers } from '../../../server/main';
import { arrive } from '../../../tools/arrive';
import type { GamePage } from '../../../tools/GamePage';
import { gameTest } from '../../../tools/gameTest';

/**
 * Plays two allies in two browser pages against the same servers. Each test first writes the
 * players' records on the server, then lets them enter, and from there works through taps on the
 * windows. What comes of it is checked on both sides: owned reads the bags in the server's record,
 * while treasureOf asks a page what its client knows. Since news takes time to reach a page, most
 * checks poll until the expected value is there.
 */
const ROW = troopRow(ArmType.Infantry, 6);
const [GRAIN, TIMBER, MAP] = [120_001, 120_002, 220_001];
const PIECES = [220_011, 220_012, 220_013] as const;

/**
 * Prepares a player by writing straight into his record, so it has to run before enterAs. Both
 * players get the gang of the first alliance seat, which makes them allies, and 900 troops of one
 * row, all on standby.
 */
function ally(servers: Servers, items: readonly number[]): Guest {
  const guest = servers.newPlayer();
  const { user } = guest.player;
  const { Id: GangId = 0, Name: GangName, Code: GangCode } = allianceSeats[0]?.gang ?? {};
  Object.assign(user, { GangId, GangName, GangCode, IdentityLv: 20, MainLv: 6 });
  user.MainCity.Square = { [ROW]: { CId: ROW, Num: 900, Standby: 900, SetOut: 0, Hurt: 0 } };
  // Slots are numbered from 1 and hold nine of each item: [MAP, GRAIN] becomes slot 1 with
  // [220001, 9] and slot 2 with [120001, 9].
  user.Bags = Object.fromEntries(items.map((id, i) => [`${i + 1}`, { ProData: [id, 9], Bind: 0 }]));
  return guest;
}

/**
 * Adds up the amounts over all slots, as ProData is a pair of item and amount; an item in no slot
 * gives 0.
 */
const owned = ({ player: { user } }: Guest, item: number): number =>
  Object.values(user.Bags).reduce((sum, { ProData }) => sum + (ProData[0] === item ? ProData[1] : 0), 0);

/**
 * The callback gets the client's App from the page, and the finder's id goes in as an argument
 * instead of through the closure. Gives undefined as long as this client has no treasure of that
 * finder.
 */
const treasureOf = (game: GamePage, { player }: Guest): Promise<TreasureData | undefined> =>
  game.ask(
    ({ App }, finder) =>
      Object.values(App.F.getTeamTreasureListData()).find(({ UserId }) => UserId === finder),
    player.user.UserID,
  );

gameTest('allies explore a treasure and dig it out together', async ({ borrow, servers }) => {
  const [first, second] = await Promise.all([borrow(), borrow()]);
  const ada = ally(servers, [MAP, GRAIN]);
  const ben = ally(servers, [TIMBER]);
  await Promise.all([first.enterAs(ada), second.enterAs(ben)]);

  // A map of the bag leads to it, and the alliance hears where.
  servers.game.newsLag = 50;
  await first.openWindow('BagWnd', 4);
  await first.tap('BagWnd', 'lstItem/awIcon1');
  await first.tap('BagWnd', 'btnUse');
  await first.tap('BagWnd', 'btnCheck');
  // Set back to 0 once the map has been used and checked, so that the lag covers those steps
  // alone.
  servers.game.newsLag = 0;
  await first.tap('TreasureLimitTaskWnd', 'miningBtn');
  await first.tap('WorldTeamTreasurePanel', 'comInfo/btnAct2');
  await second.openWindow('TeamTreasureListWnd', 0);
  await second.tap('TeamTreasureListWnd', 'list/btn');
  await second.tap('WorldTeamTreasurePanel', 'comInfo/btnAct2');

  // One has the grain, the other the timber.
  const given = async (): Promise<number> =>
    ((await treasureOf(second, ada))?.TSCost ?? []).reduce((sum, [, amount]) => sum + amount, 0);
  // Waits after each tap until the ally's page counts the piece as well. So no tap overtakes the
  // one before, and the news is proven to reach the other browser.
  for (let grain = 1; grain <= 5; grain++) {
    await first.tap('TeamTreasureExploreWnd', 'useBtn_0');
    await expect.poll(given).toBe(grain);
  }
  await second.tap('TeamTreasureExploreWnd', 'useBtn_1');
  await expect.poll(given).toBe(6);
  await second.tap('TeamTreasureExploreWnd', 'useBtn_1');
  await expect.poll(given).toBe(7);
  // The eighth piece, after five grain and two timber, ends the exploring. That is why the closed
  // window is awaited here and not a sum of 8.
  await second.tap('TeamTreasureExploreWnd', 'useBtn_1');
  await first.seeClosed('TeamTreasureExploreWnd');
  // Of nine each, five grain and three timber are spent: 9 - 5 = 4 and 9 - 3 = 6.
  expect([owned(ada, GRAIN), owned(ben, TIMBER)]).toEqual([4, 6]);

  // Both send troops, and each sees the other dig.
  await second.dismiss('CommonGetRewardPanel');
  await second.closeWindows();
  const id = (await treasureOf(first, ada))?.Id;
  for (const game of [first, second]) {
    await game.openWindow('TeamTreasureMiningInfoWnd', id);
    // The first player joins at digger_0, so the second has to take digger_1.
    const free = game === first ? 0 : 1;
    await game.tap('TeamTreasureMiningInfoWnd', `digger_${free}/joinBtn`);
    await game.tap('FightNewPlanWnd', 'btnAuto');
    await game.tap('FightNewPlanWnd', 'btnBattle');
    await arrive(game === first ? ada : ben);
    await expect.poll(async () => (await treasureOf(game, ada))?.Arms ?? 0).toBeGreaterThan(0);
  }
  const diggers = async (game: GamePage): Promise<number> =>
    Object.values((await treasureOf(game, ada))?.UserMap ?? {}).filter(({ MarchesLog }) => MarchesLog).length;
  // Counts the entries of UserMap that have a MarchesLog, as the first page knows them. It becomes
  // 2 only when the ally's digging has arrived there too.
  await expect.poll(() => diggers(first)).toBe(2);
  await first.openWindow('TeamTreasureMiningInfoWnd', id);
  await first.see('TeamTreasureMiningInfoWnd', 'digger_1/btn');
  expect([...first.errors, ...second.errors]).toEqual([]);
});

gameTest('a missing piece of a map is asked for in the chat, and given', async ({ borrow, servers }) => {
  const [first, second] = await Promise.all([borrow(), borrow()]);
  // The first two pieces go to one player and the third to the other, so neither can make the map
  // from his own bag.
  const ada = ally(servers, PIECES.slice(0, 2));
  const ben = ally(servers, PIECES.slice(2));
  await Promise.all([first.enterAs(ada), second.enterAs(ben)]);
  await first.openWindow('TeamTreasureDemandWnd', { itemCfgID: PIECES[0] });
  await first.tap('TeamTreasureDemandWnd', 'piece_2/CItemIcon');
  await first.tap('TeamTreasureDemandWnd', 'btn');
  await second.openWindow('ChatWnd');
  await second.tap('ChatWnd', 'btnPage2');
  await second.tap('ChatWnd', 'chatList/otherWishBtn');
  // One piece changes hands: the asker goes from 0 to 1 of the third piece and keeps nine of the
  // others, while the giver falls from 9 to 8.
  await expect.poll(() => PIECES.map((piece) => owned(ada, piece))).toEqual([9, 9, 1]);
  expect(owned(ben, PIECES[2])).toBe(8);

  // Now they make a map.
  await expect.poll(() => first.ask(({ App }, id) => App.U.getTotalAmount(id), PIECES[2])).toBe(1);
  await first.closeWindows();
  // Opened anew, now that the page itself counts the third piece; the same button that asked the
  // alliance before now makes the map.
  await first.openWindow('TeamTreasureDemandWnd', { itemCfgID: PIECES[0] });
  await first.tap('TeamTreasureDemandWnd', 'btn');
  // The only third piece is used up, from 1 to 0, and one map stands in the bag for it.
  await expect.poll(() => [owned(ada, MAP), owned(ada, PIECES[2])]).toEqual([1, 0]);
  expect([...first.errors, ...second.errors]).toEqual([]);
});
