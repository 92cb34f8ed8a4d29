// Talents in the running game, by taps.
import { expect } from 'vitest';
import { TokenType } from '#protocol/records/item';
import type { Player } from '../../../server/game/players';
import { gameTest } from '../../../tools/gameTest';

/**
 * Plays through talents as a player would: learning, resetting, buying and naming a plan, the free
 * plan of a high VIP level, and using a skill. Each test prepares the player's record in the
 * callback of enter, taps through the windows, and then checks the record or the running game.
 * Results are polled where they come some time after the tap.
 */
const FIRST = 101;
const DRUMS = 190;

/**
 * Gives every test the same start: VIP level 0, so that nothing is free by rank, and 150 cash to
 * pay from. OpenFlag is copied and extended, so flags already set remain.
 */
function settle({ user }: Player): void {
  Object.assign(user, { IdentityLv: 15, Vip: 0 });
  user.OpenFlag = { ...user.OpenFlag, 1025: 1 };
  user.Tokens[TokenType.Cash] = 150;
}

gameTest('a talent is learned and reset; a further plan is bought and named', async ({ enter }) => {
  let player!: Player;
  const game = await enter((it) => {
    settle(it);
    // The record is kept so that the test can later read what the taps changed in it.
    player = it;
  });
  const plans = () => player.user.PlayerCollege.Arr ?? [];
  const attack = () => game.ask(({ App }) => App.P.getAttrib().getAttr('AAtt'));
  const before = await attack();
  await game.openWindow('PlayerCollegeWnd');
  await game.tap('PlayerCollegeWnd', `cellege_${FIRST}/PlayerCollegeIcon`);
  await game.tap('PlayerCollegeUpgradePanel', 'btnOneKey');
  // The bonus must have arrived before the reset, or the later return to the first value would
  // prove nothing.
  await expect.poll(attack).toBeGreaterThan(before);
  await game.tap('PlayerCollegeUpgradePanel', 'btnOK');
  await game.tap('PlayerCollegeWnd', 'btnReset');
  await game.tap('TipItemPanel', 'btnOK');
  await expect.poll(attack).toBe(before);
  // The reset gives back all points of the first plan. Of the 150 cash, 100 has been spent by now.
  expect([plans()[0]?.UsePoint, player.user.Tokens[TokenType.Cash]]).toEqual([0, 50]);
  await game.tap('PlayerCollegeWnd', 'btnModel_2');
  await game.tap('TipItemPanel', 'btnOK');
  // The second plan has to exist before its button is tapped again, as that tap is meant to choose
  // it for renaming.
  await expect.poll(() => plans().length).toBe(2);
  await game.tap('PlayerCollegeWnd', 'btnModel_2');
  await game.tap('PlayerCollegeWnd', 'BtnEdit');
  await game.tap('PlayerTalentRenamePanel', 'txtInput');
  await game.page.keyboard.type('Harvest');
  await game.tap('PlayerTalentRenamePanel', 'btnOK');
  await expect.poll(() => plans()[1]?.Name).toBe('Harvest');
  expect(game.errors).toEqual([]);
});

gameTest('a plan that the VIP level brings has no price', async ({ enter }) => {
  const game = await enter((player) => {
    settle(player);
    // Must follow settle, which sets Vip to 0.
    player.user.Vip = 9;
  });
  await game.openWindow('PlayerCollegeWnd');
  const next = () =>
    game.ask(({ CGame }) => CGame.ui.getPanel('PlayerCollegeWnd')?.view.btnModel_2.desStr_0.text);
  await expect.poll(next).toBe('Free');
  expect(game.errors).toEqual([]);
});

gameTest('a skill is used once it is learned, and then rests', async ({ enter }) => {
  let player!: Player;
  const game = await enter((it) => {
    settle(it);
    // One plan with one skill at level 1. Being the first in the list, it is chosen without a tap,
    // and its level lets btnUse work.
    it.user.PlayerCollege.Arr = [{ Name: '', UsePoint: 1, List: { [DRUMS]: { CId: DRUMS, Lv: 1 } } }];
    player = it;
  });
  await game.openWindow('PlayerSkillListPanel');
  await game.tap('PlayerSkillListPanel', 'btnUse');
  // Until the skill is used there may be no entry in the list, which reads as 0 here.
  await expect.poll(() => player.user.PlayerBuff.List?.[1]?.KeepTime ?? 0).toBeGreaterThan(0);
  await expect
    .poll(() => game.ask(({ CGame }) => CGame.ui.getPanel('PlayerSkillListPanel')?.view.btnUse.enabled))
    .toBe(false);
  expect(game.errors).toEqual([]);
});
