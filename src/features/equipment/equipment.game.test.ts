// The workshop in the running game, by taps: from a mould to a piece that makes its army stronger.
import { expect } from 'vitest';
import { BuildType } from '#protocol/records/city';
import { TokenType } from '#protocol/records/item';
import { rowOf } from '../../../content/city/buildings';
import { addUnit } from '../../../server/game/city/board';
import { makePiece } from '../../../server/game/equipment';
import type { Player } from '../../../server/game/players';
import { gameTest } from '../../../tools/gameTest';

const MOULD = 212_002;
const SOUL = 110_099;
const [ROUGH, THUNDER] = [110_068, 110_071];
/** Row of the smiths' talents that opens the stones, and the places before it. */
const STONES = 13;

/**
 * Gives a player plenty of gold and iron, a level 1 building for equipment, and a bag with exactly
 * these items.
 */
function settle(player: Player, items: readonly [id: number, amount: number][]): void {
  const { user } = player;
  Object.assign(user.Tokens, { [TokenType.Gold]: 1e7, [TokenType.Iron]: 1e7 });
  // Replaces the whole bag, so that the tests can count its places. They start at 1: [[SOUL, 90]]
  // becomes place 1 with 90 souls.
  user.Bags = Object.fromEntries(items.map((pair, i) => [i + 1, { ProData: [...pair], Bind: 0 }]));
  addUnit(player, { Type: 1, CId: rowOf(BuildType.EquipResearch, 1), Pos: { X: 5, Y: 5 }, Time: 0 });
}

gameTest('a mould is cast once, however fast the taps', async ({ enter }) => {
  // Filled inside the callback of enter(), and used only after enter() has been awaited.
  let player!: Player;
  const game = await enter((it) => {
    settle(it, []);
    player = it;
  });
  await game.openWindow('EquipMainWnd');
  // Two quick taps must count as one. The single bag place, the energy of 1400 and the talent
  // value of 10 below would differ after a second cast.
  await game.doubleTap('EquipMainWnd', 'btnMouldMake');
  await game.waitFor('CommonGetRewardPanel');
  expect(player.user.EquipEnergy.Value).toBe(1400);
  expect([Object.keys(player.user.Bags).length, player.user.EquipMod.TalentVal]).toEqual([1, 10]);
  expect(game.errors).toEqual([]);
});

gameTest('a piece is made, worn, improved and taken off, and its army feels it', async ({ enter }) => {
  let player!: Player;
  const game = await enter((it) => {
    settle(it, [[MOULD, 1]]);
    player = it;
  });
  // The server's record of the first slot of the first army, read anew at each call.
  const slot = () => player.user.EquipMod.Equips?.[0]?.[0];
  // Asked from the running client, not the server, so it changes only once the client has heard of
  // it. That's why the checks poll.
  const health = () => game.ask(({ App }) => App.P.getAttrib().getAttr('BHp'));
  const before = await health();
  await game.openWindow('EquipMainWnd', 1);
  await game.tap('EquipMainWnd', 'btnMouldSelected');
  await game.tap('EquipMainWnd', 'EquipMainArtifacePage/btnMouldMake');
  await game.tap('ComEquipGetNewPanel', 'btnOK');
  await game.openWindow('EquipWearWnd');
  await game.tap('EquipWearWnd', 'lstEquip/CItemIcon');
  await game.tap('ComEquipInfoPanel', 'btnEquip');
  await expect.poll(health).toBeGreaterThan(before);
  // A second baseline: the training below must add health beyond what the piece alone gave.
  const worn = await health();
  await game.tap('EquipWearWnd', 'btnTrain');
  for (let payments = 0; payments < 4; payments++) {
    // Taken before the tap, to tell afterwards that this payment was counted.
    const { EnhanceExp = 0, Enhance = 0 } = slot() ?? {};
    await game.tap('EquipSlotUpgradeWnd', 'btnUpgradeLev');
    // Waits until at least one of the two values differs. Experience alone isn't enough to look
    // at, since a payment that fills the bar may raise the level as well.
    await expect.poll(() => slot()).not.toMatchObject({ EnhanceExp, Enhance });
    // The client has to catch up before the next tap, or it would pay by the state from before.
    await game.hearAnswers();
  }
  await expect.poll(health).toBeGreaterThan(worn);
  // With the upgrade window gone, the window below must show the power that the server now holds.
  await game.ask(({ CGame }) => CGame.ui.hidePanelByName('EquipSlotUpgradeWnd'));
  await expect
    .poll(() => game.ask(({ CGame }) => CGame.ui.getPanel('EquipWearWnd')?.view.powerStr.text))
    .toContain(String(slot()?.Power));
  await game.tap('EquipWearWnd', 'btnDown');
  // Back to exactly the first value: what the slot gained counts only while a piece is in it.
  await expect.poll(health).toBe(before);
  expect(game.errors).toEqual([]);
});

gameTest('a skill is found out and passed on; the piece that taught it is gone', async ({ enter }) => {
  let player!: Player;
  const game = await enter((it) => {
    settle(it, [[SOUL, 90]]);
    // A piece with a skill that isn't found out yet: `SJd` is 0 here and 1 after the appraisal.
    const piece = (SId: number) => {
      const made = makePiece(211_002, []);
      Object.assign(made.EData ?? {}, { SId, SLv: 1, SJd: 0 });
      return made;
    };
    // Place 1 holds the souls from settle(), so the pieces go to 2 and 3. The first has skill 1
    // and is to learn skill 2 from the other.
    Object.assign(it.user.Bags, { 2: piece(1), 3: piece(2) });
    // The slot names its piece by the bag place, as a string.
    Object.assign(it.user.EquipMod.Equips?.[0]?.[0] ?? {}, { Id: '2' });
    player = it;
  });
  const piece = () => player.user.Bags[2]?.EData;
  await game.openWindow('EquipWearWnd');
  await game.tap('EquipWearWnd', 'btnSkillForging');
  await game.tap('ComEquipAppraisePanel', 'btnOK');
  // The appraisal is sent only after this question is confirmed.
  await game.tap('TipPanel', 'btnYes');
  await game.tap('ComEquipAppraiseSuccessPanel', 'btnOK');
  expect(piece()?.SJd).toBe(1);
  // The client must know it too before the next tap. While the skill counts as hidden there, the
  // same button would open the appraisal again.
  await expect.poll(() => game.ask(({ App }) => App.B.getDataByID('2')?.equpInfo?.SJd)).toBe(1);
  await game.tap('EquipWearWnd', 'btnSkillForging');
  await game.tap('EquipSkillUpgradeWnd', 'lstEquip/CItemIcon');
  await game.tap('EquipSkillUpgradeWnd', 'btnEQSelected');
  await game.tap('EquipSkillUpgradeWnd', 'btnWork');
  await expect.poll(() => piece()?.SId).toBe(2);
  // The teaching piece is used up, and the 90 souls are spent to the last one.
  expect([player.user.Bags[3], player.user.Bags[1]]).toEqual([undefined, undefined]);
  expect(game.errors).toEqual([]);
});

gameTest(
  'stones are learned, refined from a mix, and a held button adds faster and faster',
  async ({ enter }) => {
    let player!: Player;
    const game = await enter((it) => {
      settle(it, [
        [ROUGH, 50],
        [THUNDER, 50],
      ]);
      // The talent's row at level 1: 13 * 1000 + 1 = 13001.
      const row = STONES * 1000 + 1;
      const tree = it.user.EquipMod.College;
      if (tree?.Attr) tree.Attr.StoneLock = 1;
      Object.assign(tree ?? {}, { List: { [STONES]: { UIType: STONES, CId: row, Lv: 1 } } });
      player = it;
    });
    await game.openWindow('EquipMainWnd', 2);
    // A tap would let go at once, so the mouse is moved to the button and held down by hand.
    const { x, y } = await game.see('EquipMainWnd', 'stone_4/btnAdd');
    await game.page.mouse.move(x, y);
    await game.page.mouse.down();
    const used = () =>
      game.ask(({ CGame }) => CGame.ui.getPanel('EquipMainWnd')?.view.stonePage.stItem4.txtCount.text);
    // A HeldButton makes its first step on frame 21 and the second 11 frames later, then the
    // pauses shrink until it steps every second frame. Polling leaves it time to reach 20.
    await expect.poll(used).toBe('20');
    await game.page.mouse.up();
    await game.tap('EquipMainWnd', 'EquipMainStonePage/btnWork');
    await game.waitFor('CommonGetRewardPanel');
    // Place 2 held 50 and 20 went into the mix, so 30 are left. Letting go of the button added
    // nothing beyond the 20.
    expect(player.user.Bags[2]?.ProData[1]).toBe(30);
    // Both kinds of stone are still there, and the refined result takes a third place.
    expect(Object.keys(player.user.Bags)).toHaveLength(3);
    expect(game.errors).toEqual([]);
  },
);
