// The dragon by taps: an army leaves for it from its page, damage opens a box, once, and in the end ranks are paid.
import { afterEach, beforeEach, expect, vi } from 'vitest';
import { ArmType } from '#protocol/records/battle';
import { troopRow } from '../../../../content/city/troops';
import type { Player } from '../../../../server/game/players';
import { latestBegin } from '../../../../server/game/world/wars/dragon';
import { arrive } from '../../../../tools/arrive';
import { gameTest } from '../../../../tools/gameTest';

const HUB = 'ActivityMainWnd';
const TAB = 4;
const MEDALS = 400_011;
const ROW = troopRow(ArmType.Infantry, 6);
/** ms after its beginning at which the dragon itself is there, and at which the visit is over. */
const [THERE, OVER] = [20 * 60_000, 110 * 60_000];

const clock = Date.now;
/** How far the servers' clock is ahead, in ms. */
let ahead = 0;

/** So long after a visit began. */
function goTo(moment: number): void {
  ahead += latestBegin() * 1000 + moment - Date.now();
}

beforeEach(() => {
  vi.spyOn(Date, 'now').mockImplementation(() => clock() + ahead);
  goTo(THERE);
});
afterEach(() => void vi.restoreAllMocks());

const deeds = (player: Player) => player.features.dragon as { damage: number } | undefined;

gameTest('damage opens a box, and what is in it comes once', async ({ enter }) => {
  const game = await enter((player) => {
    player.features.dragon = { visit: latestBegin(), damage: 2500, attacks: [], boxes: [] };
  });
  const medals = () => game.ask(({ App }, id) => App.U.getTotalAmount(id), MEDALS);
  await game.openWindow(HUB, TAB);
  await game.doubleTap(HUB, 'ACTComBoxCell');
  await expect.poll(medals).toBe(100);
  await game.tap(HUB, 'btnDamageRank');
  await game.waitFor('WorldBossDamageRankPanel');
  expect([await medals(), game.errors]).toEqual([100, []]);
});

gameTest(
  'the page leads an army to the dragon; who has hurt it gets a letter in the end',
  async ({ borrow, servers }) => {
    const game = await borrow();
    const guest = servers.newPlayer();
    const { player } = guest;
    player.user.MainCity.Square = { [ROW]: { CId: ROW, Num: 900, Standby: 900, SetOut: 0, Hurt: 0 } };
    await game.enterAs(guest);
    await game.openWindow(HUB, TAB);
    await game.tap(HUB, 'btnJump');
    await game.tap('WorldBossListPanel', 'btnJump');
    await game.tap('WorldBossInfoPanel', 'btnAct3');
    await game.tap('FightNewPlanWnd', 'btnAuto');
    await game.tap('FightNewPlanWnd', 'btnBattle');
    await arrive(guest);
    await expect.poll(() => deeds(player)?.damage).toBeGreaterThan(0);
    goTo(OVER);
    await expect.poll(() => JSON.stringify(player.features.mails)).toContain('dragon.mail');
    expect(game.errors).toEqual([]);
  },
);
