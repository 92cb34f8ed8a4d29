// Armies on the world map, played by taps: they go out, are followed and hurried, and come home with what they have won.
import { expect } from 'vitest';
import { ArmType } from '#protocol/records/battle';
import { BuildType } from '#protocol/records/city';
import { ArrowType, CollectType, MapObjType } from '#protocol/records/world';
import { rowOf } from '../../../content/city/buildings';
import { troopRow } from '../../../content/city/troops';
import { addUnit } from '../../../server/game/city/board';
import type { Guest, Servers } from '../../../server/main';
import { arrive, marchOf } from '../../../tools/arrive';
import type { GamePage } from '../../../tools/GamePage';
import { gameTest } from '../../../tools/gameTest';

const ROW = troopRow(ArmType.Infantry, 6);
const [HURRY, RECALL] = [100_004, 110_035];
const SOLDIERS = 900;
/** Hundredths of a percent: so slow that there's time to play. */
const TIRED = -9500;

/**
 * A new player whose record is prepared on the server before he enters: 900 soldiers on standby, a
 * slow march, and a bag with 40 items to hurry and 2 to recall an army.
 */
function ruler(servers: Servers): Guest {
  const guest = servers.newPlayer();
  const { user } = guest.player;
  user.MainCity.Square = { [ROW]: { CId: ROW, Num: SOLDIERS, Standby: SOLDIERS, SetOut: 0, Hurt: 0 } };
  // -9500 hundredths are minus 95 percent. At full speed an army could arrive before the taps that
  // follow it are done.
  user.Attr.MarchSpeed = TIRED;
  user.Bags[901] = { ProData: [HURRY, 40], Bind: 0 };
  user.Bags[902] = { ProData: [RECALL, 2], Bind: 0 };
  return guest;
}

/** Sends everybody to what its card tells of. */
async function sendTo(game: GamePage, card: string, go: string): Promise<void> {
  await game.tap(card, `comInfo/${go}`);
  // Which of the two windows is ready, if either. The question stands first in the list, so it
  // wins when both are there and gets its answer before the plan is touched.
  const opened = (): Promise<string | undefined> =>
    game.ask(({ CGame }) =>
      ['TipPanel', 'FightNewPlanWnd'].find((name) => CGame.ui.getPanelByName(name)?.isInited),
    );
  await expect.poll(opened).toBeDefined();
  // Other rulers may be on their way there.
  if ((await opened()) === 'TipPanel') await game.tap('TipPanel', 'btnYes');
  await game.tap('FightNewPlanWnd', 'btnAuto');
  await game.tap('FightNewPlanWnd', 'btnBattle');
  // Waits until the page itself knows of the army, as the tests go on to tap its entry in the HUD.
  await game.until('The army', ({ CMapData }) => CMapData.it().getSelfMarchList().size > 0);
}

/** Twice: each takes a quarter of what is left. */
async function hurry(game: GamePage, guest: Guest): Promise<void> {
  await game.tap('HudWnd', 'lstTeam/btnAddSpeed');
  for (let times = 0; times < 2; times++) {
    // Read anew in each round. Waiting until the end has moved forward makes sure that the first
    // item has worked before the second is tapped: with 80 left, one brings it to 60, the next to
    // 45. Without a march the poll fails.
    const due = marchOf(guest)?.ETime ?? 0;
    await game.tap('WorldAddSpeedItemPanel', 'lstItems/btnUse');
    await expect.poll(() => marchOf(guest)?.ETime).toBeLessThan(due);
  }
  await game.closeWindows();
}

gameTest('an army hunts bandits, is hurried, and brings home the spoils', async ({ borrow, servers }) => {
  const game = await borrow();
  const guest = ruler(servers);
  await game.enterAs(guest);
  await game.tap('HudWnd', 'btnWorld');
  await game.tap('HudWnd', 'btnSearch');
  await game.tap('WorldSearchPanel', 'btnSearch');
  await sendTo(game, 'WorldMonsterInfoPanel', 'btnBattle');
  await expect.poll(() => marchOf(guest)?.Arrow).toBe(ArrowType.Go);

  // The view goes with it.
  await game.tap('HudWnd', 'lstTeam/btnBg');
  const view = (): Promise<{ x: number; y: number }> =>
    game.ask(({ CMapData }) => CMapData.it().getCurrentViewPos());
  const before = await view();
  // The view is compared with itself a moment later: it has to keep moving, not just to have
  // jumped to the army.
  await expect.poll(view).not.toEqual(before);

  await hurry(game, guest);
  await arrive(guest);
  await expect.poll(() => marchOf(guest)?.Arrow).toBe(ArrowType.Return);
  // The first kind of goods the army carries, as item and amount. If it carries nothing both are
  // 0, and the check of the amount below fails.
  const [[item = 0, amount = 0] = []] = marchOf(guest)?.Items ?? [];
  const owned = (): Promise<number> => game.ask(({ App }, id) => App.U.getTotalAmount(id), item);
  // Has to be read while the army is still on its way, before the spoils are added to what the
  // player owns.
  const had = await owned();
  await hurry(game, guest);
  await arrive(guest);
  // The server keeps no march once the army is home.
  await expect.poll(() => marchOf(guest)).toBeUndefined();
  // With an amount of 0 the comparison after this would hold even if nothing had been brought.
  expect(amount).toBeGreaterThan(0);
  await expect.poll(owned).toBeGreaterThanOrEqual(had + amount);
  expect(game.errors).toEqual([]);
});

gameTest('an army that goes to gather is seen by others, and called home', async ({ borrow, servers }) => {
  const [game, other] = await Promise.all([borrow(), borrow()]);
  const guest = ruler(servers);
  await Promise.all([game.enterAs(guest), other.enterAs(ruler(servers))]);
  await other.tap('HudWnd', 'btnWorld');
  await game.tap('HudWnd', 'btnWorld');
  await game.see('HudWnd', 'btnSearch');
  // Sends the search for wood directly, without the search window. The card of the field that is
  // found opens by itself, and `sendTo` takes over from there.
  await game.ask(
    ({ classOf }, [field, wood]) => {
      const { it } = classOf('MapMgr') as never as { it(): { sendWorldSearch(...what: number[]): void } };
      it().sendWorldSearch(field, wood, -1);
    },
    [MapObjType.Resource, CollectType.Wood] as const,
  );
  await sendTo(game, 'WorldRescourceInfoPanel', 'btnStart');
  await expect.poll(() => marchOf(guest)?.Arrow).toBe(ArrowType.Go);

  // What the second ruler's page knows of the march, looked up by the id the server gave it. It
  // gives nothing until the news has reached that page; then the name of the owner is there, while
  // `battleInfo` is null.
  const seen = (): Promise<unknown> =>
    other.ask(({ CMapData }, id) => {
      const march = CMapData.it().getWorldMarchByID(id);
      return march && [march.userName, march.battleInfo];
    }, marchOf(guest)?.Id ?? '');
  await expect.poll(seen).toEqual([guest.player.user.Name, null]);

  // Brings the army into view first, since `btnReturn` is tapped on the map and not in a window.
  await game.tap('HudWnd', 'lstTeam/btnBg');
  await game.tapOnMap('btnReturn');
  await game.tap('TipItemPanel', 'btnOK');
  await expect.poll(() => marchOf(guest)?.Arrow).toBe(ArrowType.Return);
  await arrive(guest);
  await expect.poll(() => marchOf(guest)).toBeUndefined();
  // The full 900 are on standby again: calling the army back costs no soldiers.
  expect(guest.player.user.MainCity.Square?.[ROW]?.Standby).toBe(SOLDIERS);
  expect(game.errors).toEqual([]);
});

gameTest('who was away is warned of an army on its way to him', async ({ borrow, servers }) => {
  const [foe, guest] = [ruler(servers), ruler(servers)];
  // Done for both and before either enters, so that the page starts out with these values.
  for (const { user } of [foe.player, guest.player]) {
    user.CoverTime = 0;
    Object.assign(user.WorldMap.Obj ?? {}, { Time: 0 });
  }
  const game = await borrow();
  await game.enterAs(foe);
  await game.tap('HudWnd', 'btnWorld');
  await game.see('HudWnd', 'btnSearch');
  await game.ask(({ classOf }, { X, Y }) => {
    const { it } = classOf('MapMgr') as never as { it(): { sendWorldMapInfo(...where: unknown[]): void } };
    it().sendWorldMapInfo(X, Y, true);
  }, guest.player.user.WorldMap.Obj?.Pos ?? { X: 0, Y: 0 });
  await sendTo(game, 'WorldPlayerInfoPanel', 'btnAct2');
  await expect.poll(() => marchOf(foe)?.Arrow).toBe(ArrowType.Go);
  const march = marchOf(foe);
  // `march` is the server's own object, so this changes the running march. Both numbers grow by
  // the same 900, which keeps their difference; the army is then still on its way when the guest
  // has entered and looked at it.
  if (march) Object.assign(march, { ETime: march.ETime + 900, Sec: march.Sec + 900 });

  // The same page changes from the attacker to the attacked, who was not in the game when the army
  // set out.
  await game.enterAs(guest);
  await game.tap('HudWnd', 'btnAtkFlag');
  await game.tap('FSAttackListWnd', 'lstPlayer/btnView');

  // He has seen enough of it, but it stays in his list.
  await game.tap('FSAttackInfoPanel', 'btnCancel');
  await game.seeClosed('FSAttackInfoPanel');
  await game.tap('FSAttackListWnd', 'lstPlayer/btnView');
  // Awaits the reopened panel before its button is read. Were the panel not there, `ignores` would
  // be undefined and the check for false would fail.
  await game.see('FSAttackInfoPanel', 'btnPos');
  const ignores = await game.ask(
    ({ CGame }) => CGame.ui.getPanel('FSAttackInfoPanel')?.view.btnCancel.visible,
  );
  expect([ignores, game.errors]).toEqual([false, []]);
});

gameTest('who wants one more march is shown where it comes from', async ({ servers, sharedPage: game }) => {
  // The same tap leads to different windows: at `Vip` 0 to that of the VIP ranks, at 4 to the
  // academy's. A new player is made for each case, so nothing carries over from the first.
  for (const [Vip, window] of [
    [0, 'VipMainWnd'],
    [4, 'CollegeWnd'],
  ] as const) {
    const guest = servers.newPlayer();
    Object.assign(guest.player.user, { Vip, MainLv: 8, OpenFlag: {} });
    // Placed in both rounds, although just the second one ends at a window for it.
    const academy = { Type: MapObjType.Build, CId: rowOf(BuildType.Research, 1) };
    addUnit(guest.player, { ...academy, Pos: { X: 14, Y: 5 } });
    await game.enterAs(guest);
    await game.tap('HudWnd', 'btnWorld');
    await game.see('HudWnd', 'btnSearch');
    await game.tap('HudWnd', 'lstTeam/btnOpen');
    await game.tap('TipPanel', 'btnYes');
    await game.waitFor(window);
    // The page is used again in the next round, which has to begin without an open window.
    await game.closeWindows();
  }
  expect(game.errors).toEqual([]);
});
