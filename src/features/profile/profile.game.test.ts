// The profile in the running game, by taps: who the player is, what he wears, and what blesses his city.
import { expect } from 'vitest';
import { TokenType } from '#protocol/records/item';
import type { Player } from '../../../server/game/players';
import { gameTest } from '../../../tools/gameTest';

/**
 * Put in the bag at the start of the second test and used up by buff_2, so the bag can be empty at
 * the end.
 */
const BANNER = 130_121;

gameTest('name, gender, region and head change, the first time for free', async ({ enter }) => {
  let player!: Player;
  const game = await enter((it) => {
    it.user.Tokens[TokenType.Cash] = 100;
    // ReName, ReSex and RePlace at 0 leave the first change of each free. Sex 0 and an empty Pos
    // differ from what is awaited below, so the polls can't pass before the taps have had their
    // effect.
    Object.assign(it.user, { Sex: 0, ReName: 0, ReSex: 0, RePlace: 0, Pos: '' });
    player = it;
  });
  await game.openWindow('RoleInfoWnd');
  await game.tap('RoleInfoWnd', 'BtnName');
  await game.tap('RoleInfoSecondWnd', 'txtInput');
  await game.page.keyboard.type('Zhao');
  await game.tap('RoleInfoSecondWnd', 'btnName');
  await expect.poll(() => player.user.Name).toBe('Zhao');
  await game.tap('RoleInfoWnd', 'BtnSex');
  await game.tap('RoleInfoSecondWnd', 'btnFemale');
  await game.tap('RoleInfoSecondWnd', 'btnSex');
  await expect.poll(() => player.user.Sex).toBe(1);
  await game.tap('RoleInfoWnd', 'BtnPlace');
  await game.tap('RoleInfoSecondWnd', 'placeList/PlaceCell');
  await game.tap('RoleInfoSecondWnd', 'btnPlace');
  await expect.poll(() => player.user.Pos).not.toBe('');
  // The full 100 is left after name, gender and region have changed, so none of the three took
  // Cash.
  expect(player.user.Tokens[TokenType.Cash]).toBe(100);
  // The second time costs.
  await game.tap('RoleInfoWnd', 'BtnSex');
  await game.tap('RoleInfoSecondWnd', 'btnMale');
  await game.tap('RoleInfoSecondWnd', 'btnSex');
  // Gender and Cash are polled as one pair, so the test waits until both have arrived: Sex back
  // from 1 to 0, and Cash from 100 to 0.
  await expect.poll(() => [player.user.Sex, player.user.Tokens[TokenType.Cash]]).toEqual([0, 0]);
  expect(game.errors).toEqual([]);
});

gameTest('a look is bought and worn, and a blessing used; both strengthen', async ({ enter }) => {
  let player!: Player;
  const game = await enter((it) => {
    it.user.Tokens[TokenType.Cash] = 1500;
    it.user.Bags = { 1: { ProData: [BANNER, 1], Bind: 0 } };
    player = it;
  });
  // Read from the client's own data, while `player` is the server's record; the gain must have
  // reached the client to be seen here.
  const attack = () => game.ask(({ App }) => App.P.getAttrib().getAttr('AAtt'));
  // Must be read before anything is worn, as the check further down expects exactly 300 more than
  // this.
  const before = await attack();
  await game.openWindow('RoleInfoWnd');
  await game.tap('RoleInfoWnd', 'skinGetBtn');
  // Without the look in the bag this button leads to the ways of getting it. The same button,
  // tapped again after the purchase, puts it to use.
  await game.tap('RoleBuildSkinWnd', 'list/useBtn');
  await game.tap('CommonAccessPanel', 'lstAccess/btnUse');
  await game.tap('CommonBuyPanel', 'btnBuy');
  await game.seeClosed('CommonBuyPanel');
  await game.dismiss('CommonAccessPanel');
  // Beside the banner.
  const stacks = () => game.ask(({ App }) => Object.keys(App.P.getUserData()?.Bags ?? {}).length);
  // The client has to know of the bought stack before useBtn is tapped again, or the tap would
  // lead back to the purchase.
  await expect.poll(stacks).toBe(2);
  await game.tap('RoleBuildSkinWnd', 'list/useBtn');
  // An EndTime of 0 means that the look is owned forever.
  await expect.poll(() => player.user.CastleInfos[1]).toEqual({ CId: 1, State: 0, EndTime: 0 });
  await game.seeClosed('RoleBuildSkinWnd');
  await game.tap('RoleInfoWnd', 'useBtn');
  await expect.poll(attack).toBe(before + 300);
  await game.openWindow('RoleInfoWnd', 1);
  await game.tap('RoleInfoWnd', 'lstBuff/buff_2/btnOpen');
  await game.tap('RoleInfoWnd', 'lstBuff/buff_2/btnUse');
  await game.tap('TipPanel', 'btnYes');
  await expect.poll(() => player.user.Buff.List?.[2]?.Time ?? 0).toBeGreaterThan(0);
  // Both stacks are gone: the bought look went when it was used, the banner with the blessing.
  expect(Object.keys(player.user.Bags)).toEqual([]);
  expect(game.errors).toEqual([]);
});

gameTest('a touch anywhere closes the notice of a new level', async ({ enter }) => {
  const game = await enter();
  await game.openWindow('PlayerUpgradePanel', 9, 12);
  expect(await game.isOpen('PlayerUpgradePanel')).toBe(true);
  // A bare click at a point of the page, not on a named child, because any place has to do.
  await game.page.mouse.click(20, 600);
  await game.seeClosed('PlayerUpgradePanel');
  expect(game.errors).toEqual([]);
});
