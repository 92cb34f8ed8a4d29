// The academy in the running game, by taps: research, weapons and parts, and what they change elsewhere.
import { expect } from 'vitest';
import { BuildType } from '#protocol/records/city';
import { TokenType } from '#protocol/records/item';
import { rowOf } from '../../../content/city/buildings';
import { addUnit } from '../../../server/game/city/board';
import { research } from '../../../server/game/city/rows';
import type { Player } from '../../../server/game/players';
import { itemOf, owned } from '../../../server/game/purse';
import { gameTest } from '../../../tools/gameTest';

/**
 * Plays three flows of the academy, with taps in the windows on one side and the player's record
 * on the server on the other. Each test fills the record before the game is entered, acts through
 * taps, and polls until the record or the game's attributes show the outcome. The list of errors
 * is checked last, so a flow that ends well but raised an error on the way still fails.
 */
const SPEEDUP = 100007;
const SPEAR = 180101;

/** A palace that allows it all, and an academy. */
function settle(player: Player): void {
  const { user } = player;
  user.MainLv = 8;
  // The type is part of X, so the three buildings stand on different places.
  for (const type of [BuildType.Research, BuildType.CavalryCamp, BuildType.ArcherCamp])
    addUnit(player, { Type: 1, CId: rowOf(type, 1), Pos: { X: 5 + type, Y: 5 }, Time: 0 });
  // Flags that the player already has are kept; the two added ones open the features of the weapon
  // and part pages.
  user.OpenFlag = { ...user.OpenFlag, 1016: 1, 1017: 1 };
}

gameTest('research is paid once, raises what it says, and leads on to its next level', async ({ enter }) => {
  // Assigned in the callback below, before the first line that reads it.
  let player!: Player;
  const game = await enter((it) => {
    settle(it);
    // With no bound gold, the whole stock is the 10,000 that the price is later taken from.
    Object.assign(it.user.Tokens, { [TokenType.Gold]: 10_000, [TokenType.BindGold]: 0 });
    it.user.Tokens[TokenType.Iron] = 10_000;
    player = it;
  });
  const attribute = () => game.ask(({ App }) => App.P.getAttrib().getAttr('ResSpeed'));
  // Taken before the research, so the test checks the gain of 300 and doesn't depend on what the
  // player starts with.
  const before = await attribute();
  await game.openWindow('CollegeWnd');
  await game.tap('CollegeWnd', 'ColegeCell_17');
  // Two quick taps must count as one purchase: a second step would break the check of the level, a
  // second payment that of the gold.
  await game.doubleTap('CollegeUpgradeWnd', 'btnUpgrade');
  await expect.poll(attribute).toBe(before + 300);
  expect(player.user.College.List?.[17]?.CId).toBe(17_001);
  // The price is read from the row of the level that was left, so the check of the gold follows
  // the table.
  const [[, gold = 0] = []] = research(17_000)?.LvCost ?? [];
  expect(owned(player, itemOf(TokenType.Gold))).toBe(10_000 - gold);
  expect(game.errors).toEqual([]);
});

gameTest('smiths take their time, which items shorten and cash ends', async ({ enter }) => {
  let player!: Player;
  const game = await enter((it) => {
    settle(it);
    Object.assign(it.user.Tokens, { [TokenType.Gold]: 1e6, [TokenType.Iron]: 1e6, [TokenType.Cash]: 50 });
    // The weapon stands at 101_010, with a Time of 0 because no work is under way.
    it.user.College.List = { ...it.user.College.List, 101: { Type: 101, CId: 101_010, Time: 0 } };
    it.user.Bags = { 1: { ProData: [SPEEDUP, 3], Bind: 0 } };
    player = it;
  });
  const line = () => player.user.College.List?.[101];
  await game.openWindow('CollegeArmyUpgradeWnd', 101_010);
  await game.tap('CollegeArmyUpgradeWnd', 'btnStart');
  await expect.poll(() => line()?.Time).toBeGreaterThan(0);
  // The end of the work before any item is used; one speedup must bring it exactly 300 nearer.
  const ends = line()?.Time ?? 0;
  await game.tap('CollegeArmyUpgradeWnd', 'lstSpeedItem/ItemCell_0');
  await expect.poll(() => line()?.Time).toBe(ends - 300);
  // Looked at from another weapon's window, their work stays on show also after a question.
  await game.openWindow('CollegeArmyUpgradeWnd', 102_010);
  await game.tap('CollegeArmyUpgradeWnd', 'ArmyCollegeUpgraceCell/btnFast');
  await game.tap('CollegeArmyUpgradeWnd', 'btnAddSpeedFast');
  // The first question is dismissed and the second accepted, so the button has to work again after
  // a refusal.
  await game.dismiss('TipItemPanel');
  await game.tap('CollegeArmyUpgradeWnd', 'btnAddSpeedFast');
  await game.tap('TipItemPanel', 'btnOK');
  // Finished work shows in both fields: the id is one higher and Time is back at 0.
  await expect.poll(() => line()).toEqual({ Type: 101, CId: 101_011, Time: 0 });
  await expect.poll(() => game.ask(({ App }) => App.P.getAttrib().getAttr('BAtt'))).toBeGreaterThan(0);
  expect(game.errors).toEqual([]);
});

gameTest('a part is fitted, and taken out again', async ({ enter }) => {
  let player!: Player;
  const game = await enter((it) => {
    settle(it);
    it.user.Bags = { 1: { ProData: [SPEAR, 1], Bind: 0 } };
    player = it;
  });
  // The parts of army 0: five slots, in which 0 is an empty one.
  const slots = () => player.user.College.ArmPart?.[0];
  await game.openWindow('CollegeWnd', 1);
  await game.tap('CollegeWnd', 'CollegePartGroup/CCollegePartIcon');
  await game.tap('CollegeInstertPartWnd', 'partList/CCollegePartIcon');
  // Gold may come at any time.
  await game.ask(({ CGame }, T) => CGame.msg.dispatch('S2C_Token', { T, N: 5 }), TokenType.Gold);
  // The choice made in the list must outlast the message about gold just before this tap, or the
  // slot would stay empty.
  await game.tap('CollegeInstertPartWnd', 'btnInsert');
  await expect.poll(slots).toEqual([SPEAR, 0, 0, 0, 0]);
  await game.tap('CollegeWnd', 'CollegePartGroup/CCollegePartIcon');
  await game.tap('CollegeInstertPartWnd', 'btnRemove');
  await expect.poll(slots).toEqual([0, 0, 0, 0, 0]);
  // Only the values are compared, since the part may come back under another key of the bag.
  expect(Object.values(player.user.Bags)).toEqual([{ ProData: [SPEAR, 1], Bind: 0 }]);
  expect(game.errors).toEqual([]);
});
