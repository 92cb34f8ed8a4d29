// Land of alliances, played by taps: officers build and demolish on it, and members march against others together.
import { expect } from 'vitest';
import { ArmType } from '#protocol/records/battle';
import { ArrowType, MapObjType } from '#protocol/records/world';
import { troopRow } from '../../../content/city/troops';
import type { Player } from '../../../server/game/players';
import { allianceSeats } from '../../../server/game/world/alliances/alliances';
import { depositOf } from '../../../server/game/world/alliances/warehouse';
import { arrive, marchOf } from '../../../tools/arrive';
import type { GamePage } from '../../../tools/GamePage';
import { gameTest } from '../../../tools/gameTest';

const ROW = troopRow(ArmType.Infantry, 8);
const SOLDIERS = 300;
/**
 * The id has to be one that `allianceSeats` knows: `visit` looks up the home of the alliance by
 * it, and would otherwise go to 0, 0.
 */
const OURS = { GangId: 20_002, GangName: 'Iron Lotus', GangCode: 'LOT' };

/**
 * Writes straight into the server's record of the player, before he enters. The whole Square is
 * replaced: one row of 300 soldiers, with everybody on standby, nobody out or hurt.
 */
function enlist({ user }: Player): void {
  Object.assign(user, OURS);
  user.MainCity.Square = { [ROW]: { CId: ROW, Num: SOLDIERS, Standby: SOLDIERS, SetOut: 0, Hurt: 0 } };
}

/** Looks at a place of the world, or at what stands there. */
const goTo = (game: GamePage, x: number, y: number): Promise<void> =>
  game.ask(
    ({ classOf }, place) => {
      // The cast describes just the one method that is used. `it` is taken off the class and
      // called by itself, so it has to work without `this`.
      const { it } = classOf('MapMgr') as never as { it(): { sendWorldMapInfo(...where: unknown[]): void } };
      it().sendWorldMapInfo(...place, true);
    },
    [x, y] as const,
  );

/** The first building of that kind around, of the player's alliance or of another. */
const find = (game: GamePage, type: MapObjType, isOurs: boolean): Promise<{ x: number; y: number } | null> =>
  game.ask(
    ({ App, CMapData }, [kind, ours]) => {
      // Searches what the page has been told of so far, in the order of the map and not by
      // distance. A unit of no alliance counts as another's too, since only equality with the
      // player's own id is asked.
      const all = [...CMapData.it().getWorldUnits().values()];
      const unit = all.find((one) => one.type === kind && (one.gangId === App.P.getGangId()) === ours);
      return unit ? { x: unit.xTile, y: unit.yTile } : null;
    },
    [type, isOurs] as const,
  );

/**
 * Opens the world, goes to the seat of an alliance and from there to a building of the wanted
 * kind, so that the building's own card is what opens last. The card of the seat is awaited and
 * closed first, or it could be taken for that of the building.
 */
async function visit(game: GamePage, type: MapObjType, isOurs: boolean): Promise<{ x: number; y: number }> {
  await game.tap('HudWnd', 'btnWorld');
  await game.see('HudWnd', 'btnSearch');
  const home = allianceSeats.find(({ gang }) => (gang.Id === OURS.GangId) === isOurs)?.seat ?? { X: 0, Y: 0 };
  await goTo(game, home.X, home.Y);
  await game.waitFor('WorldGangBuildInfoPanel');
  await game.closeWindows();
  // Units reach the page some time after the view has moved, hence the poll. It hands back no
  // value, so the place is asked for once more below; the fallback there just satisfies the type.
  await expect.poll(() => find(game, type, isOurs)).not.toBeNull();
  const place = (await find(game, type, isOurs)) ?? { x: 0, y: 0 };
  await goTo(game, place.x, place.y);
  return place;
}

gameTest('an officer builds a tower on free land of his alliance, and takes it down', async ({ enter }) => {
  const game = await enter(enlist);
  const { x, y } = await visit(game, MapObjType.GangLand, true);
  await game.waitFor('WorldGangBuildInfoPanel');
  await game.closeWindows();
  const free = await game.ask(
    ({ CMapData }, [left, top]) => {
      // The 11 by 11 tiles around the given one, row by row: index 0 is 5 to the left and 5 up,
      // index 60 the tile itself, index 120 is 5 to the right and 5 down.
      const near = Array.from({ length: 121 }, (_, i) => [left + (i % 11) - 5, top + Math.floor(i / 11) - 5]);
      return near.find(([column = 0, row = 0]) => CMapData.it().IsCanPutGangFlag(column, row)) ?? [0, 0];
    },
    [x, y] as const,
  );
  const [column = 0, row = 0] = free;
  await goTo(game, column, row);
  await game.tapOnMap('btnPlace');
  // The alliance has two towers: the next is offered first.
  await game.tap('UnionBuildWnd', 'slot_22');
  await game.tap('WorldBuildCostPanel', 'btnOK');
  // Gives nothing as long as no tower is known on the tile, so the polls below go on until the
  // page has heard of it. After building the pair is false, false; after demolishing is confirmed,
  // `Check` has risen above 0 and the second turns true.
  const tower = (): Promise<unknown> =>
    game.ask(
      ({ CMapData }, [left, top]) => {
        const unit = CMapData.it().getWorldUnitByPos(left, top);
        const info = unit?.gangPagoda?.BuildInfo;
        return info && [info.BGood, (info.Check ?? 0) > 0];
      },
      [column, row] as const,
    );
  await expect.poll(tower).toEqual([false, false]);

  // The same tile is visited again because a tower stands there now: this time its card opens,
  // where free land had offered the menu with `btnPlace`.
  await goTo(game, column, row);
  await game.tap('WorldGangBuildInfoPanel', 'comInfo/btnAct3');
  await game.tap('TipPanel', 'btnYes');
  await expect.poll(tower).toEqual([false, true]);
  expect(game.errors).toEqual([]);
});

async function sendAll(game: GamePage): Promise<void> {
  await game.tap('FightNewPlanWnd', 'btnAuto');
  await game.tap('FightNewPlanWnd', 'btnBattle');
}

gameTest('a member brings goods to the warehouse and fetches them', async ({ borrow, servers }) => {
  const guest = servers.newPlayer({ rich: true });
  enlist(guest.player);
  const game = await borrow();
  await game.enterAs(guest);
  const place = await visit(game, MapObjType.GangBag, true);
  // The page's own count of armies, while `marchOf` reads the server's record. Both are awaited in
  // each round, as the page learns of a change later.
  const armiesOut = () => game.ask(({ CMapData }) => CMapData.it().getSelfMarchList().size);
  // A button of the card, and how many of the item lie in the deposit after that march: one is
  // brought, then the same one is fetched. The item keeps its entry with a count of 0, so the
  // second round expects [0] and not an empty list.
  for (const [button, left] of [
    ['btnAct2', 1],
    ['btnAct3', 0],
  ] as const) {
    await game.tap('WorldGangBagInfoPanel', `comInfo/${button}`);
    await game.tap('UnionBagSaveWnd', 'list/btnAdd');
    await game.tap('UnionBagSaveWnd', 'btn');
    await expect.poll(() => marchOf(guest)?.Arrow).toBe(ArrowType.Go);
    await expect.poll(armiesOut).toBe(1);
    // The first arrival is at the warehouse, the second at home; after that the page counts no
    // army out.
    await arrive(guest);
    await arrive(guest);
    expect(Object.values(depositOf(guest.player).items)).toEqual([left]);
    await expect.poll(armiesOut).toBe(0);
    // Opens the card of the warehouse again, which the next round taps first.
    await goTo(game, place.x, place.y);
  }
  expect(game.errors).toEqual([]);
});

gameTest('an ally joins a rally; they set off together', async ({ borrow, servers }) => {
  const [leader, ally] = [servers.newPlayer(), servers.newPlayer()];
  for (const { player } of [leader, ally]) enlist(player);
  const [game, other] = await Promise.all([borrow(), borrow()]);
  await Promise.all([game.enterAs(leader), other.enterAs(ally)]);

  await visit(game, MapObjType.GangPagoda, false);
  await game.tap('WorldGangBuildInfoPanel', 'comInfo/btnAct3');
  await game.tap('CommonFightGroupPlanWnd', 'btnBattle');
  await sendAll(game);
  // The leader's army exists already but stays where it is, with `Stop`, until the rally sets off.
  await expect.poll(() => marchOf(leader)?.Arrow).toBe(ArrowType.Stop);

  await other.tap('HudWnd', 'btnGuild');
  await other.tap('UnionMainWnd', 'fightBtn');
  await other.tap('UnionNewFightListWnd', 'lstInfo/lstTop/free');
  await other.tap('UnionNewFightInfoPanel', 'btnAdd');
  await sendAll(other);
  // `LId` ties the march of the ally to that of the leader. The leader's march has been seen
  // above, so this can't pass by comparing two undefined values.
  await expect.poll(() => marchOf(ally)?.LId).toBe(marchOf(leader)?.Id);

  // He arrives, and the leader waits no longer.
  for (const guest of [ally, leader]) await arrive(guest);
  await expect
    .poll(() => [leader, ally].map((guest) => marchOf(guest)?.Arrow))
    .toEqual([ArrowType.MusterGo, ArrowType.MusterGo]);

  // All of the alliance read how it ended.
  await arrive(leader);
  await other.openWindow('UnionFightListWnd');
  await other.see('UnionFightListWnd', 'list/resultIconIR');
  expect([game.errors, other.errors]).toEqual([[], []]);
});
