// A beaten ruler is taken captive: played by taps from both sides. One pays, the other fights his way out.
import { expect } from 'vitest';
import { ArmType } from '#protocol/records/battle';
import { BuildType } from '#protocol/records/city';
import { TokenType } from '#protocol/records/item';
import { MapObjType } from '#protocol/records/world';
import { MenuCode, menuButtonName } from '#types/menuCode';
import { rowOf } from '../../../content/city/buildings';
import { troopRow } from '../../../content/city/troops';
import { addUnit, placeNear, sizeOf, unitsOf } from '../../../server/game/city/board';
import { itemOf, owned } from '../../../server/game/purse';
import type { Servers } from '../../../server/main';
import { arrive } from '../../../tools/arrive';
import type { GamePage } from '../../../tools/GamePage';
import { gameTest } from '../../../tools/gameTest';

/**
 * Plays two captures from start to end, with one page for the captor and one for the captive. Both
 * tests begin with playCapture, which edits the server's records, lets one player attack the other
 * by taps and returns once a captive is listed. The first test then sends guards home and pays the
 * ransom; the second questions the captive and lets him fight. Results are read from the server's
 * records and from the pages, and polled where they take time to arrive.
 */
const ROW = troopRow(ArmType.Infantry, 7);
const SOLDIERS = 9000;
const GOLD = itemOf(TokenType.Gold);

/**
 * A new object at each call, so that captor and captive don't share one count. All the soldiers
 * are at home: none is out or hurt.
 */
const garrison = () => ({ [ROW]: { CId: ROW, Num: SOLDIERS, Standby: SOLDIERS, SetOut: 0, Hurt: 0 } });

/**
 * The attack, the first guards and the captive's revolt all go through the same planning window.
 */
async function sendArmy(game: GamePage): Promise<void> {
  await game.tap('FightNewPlanWnd', 'btnAuto');
  await game.tap('FightNewPlanWnd', 'btnBattle');
}

/** One attacks the other's city and holds him. */
async function playCapture(borrow: () => Promise<GamePage>, servers: Servers) {
  const [game, other] = await Promise.all([borrow(), borrow()]);
  const [captor, captive] = [servers.newPlayer(), servers.newPlayer()];
  const { user } = captor.player;
  user.MainCity.Square = garrison();
  const prison = { Type: MapObjType.Build, CId: rowOf(BuildType.Prison, 1) };
  const hall = Object.values(unitsOf(captor.player)).find(({ CId }) => CId === rowOf(BuildType.MainCity, 1));
  // The prison goes near the main building. Without room for a captive, btnYes would end in a
  // message instead of the planning window.
  const place = placeNear(captor.player, hall?.Pos ?? { X: 0, Y: 0 }, sizeOf(prison));
  if (place) addUnit(captor.player, { ...prison, Pos: place });
  // payRansom refuses a captive who owns less than his ransom.
  captive.player.user.Tokens[TokenType.Gold] = 500_000;
  captive.player.user.CoverTime = 0;
  // Entering comes after the edits to the records, so both pages start with the troops, the prison
  // and the gold in place.
  await Promise.all([game.enterAs(captor), other.enterAs(captive)]);

  await game.tap('HudWnd', 'btnWorld');
  await game.see('HudWnd', 'btnSearch');
  const { X = 0, Y = 0 } = captive.player.user.WorldMap.Obj?.Pos ?? {};
  // Asks for the captive's tile directly instead of looking for his city on the map. The
  // coordinates go in as an argument, as do the values for the other functions here that run in
  // the page.
  await game.ask(
    ({ classOf }, [x, y]) => {
      const { it } = classOf('MapMgr') as never as { it(): { sendWorldMapInfo(...place: unknown[]): void } };
      it().sendWorldMapInfo(x, y, true);
    },
    [X, Y] as const,
  );
  await game.tap('WorldPlayerInfoPanel', 'comInfo/btnAct2');
  await sendArmy(game);
  // The offer follows the battle, so the army has to arrive before btnYes can be tapped. The army
  // sent after that is the guard.
  await arrive(captor);
  await game.tap('CaptureOccupyInfoPanel', 'btnYes');
  await sendArmy(game);
  await expect.poll(() => Object.keys(user.Capture.List ?? {})).toHaveLength(1);
  return { game, other, user, captor, captive };
}

const isFree = (game: GamePage): Promise<boolean> =>
  game.ask(({ CMapData }) => !CMapData.it().selfCaptureMaster);

gameTest('who is beaten is held for a ransom until he pays it', async ({ borrow, servers }) => {
  const { game, other, user, captor, captive } = await playCapture(borrow, servers);
  const { UserID } = captive.player.user;
  // The server's count of guards, against which the captor's page is checked.
  const all = Object.values(user.Capture.List ?? {})[0]?.Info?.Plan?.[0]?.Arm?.Num ?? 0;
  /** As his captor sees them. */
  const guards = () =>
    game.ask(
      ({ CMapData }, id) => CMapData.it().getCaptureDataByUserID(id)?.Info?.Plan?.[0]?.Arm?.Num,
      UserID,
    );
  await expect.poll(guards).toBe(all);
  await game.openWindow('CaptureArmyInfoPanel', UserID);
  // Soldiers go home one by one.
  for (const left of [all - 1, all - 2]) {
    // Each round opens the planner again, takes one soldier off and sends the rest: from 100
    // guards the page must show 99, then 98. Polling keeps the next round from starting with the
    // old count.
    await game.tap('CaptureArmyInfoPanel', 'btnChange');
    await game.tap('FightNewPlanWnd', 'lstArms/ArmyCell_0/btnDel');
    await game.tap('FightNewPlanWnd', 'btnBattle');
    await expect.poll(guards).toBe(left);
  }
  await other.tap('HudWnd', 'HudMenu_20');
  const gold = owned(captor.player, GOLD);
  // The fifth button is the payment; nothing is sent until the dialog is confirmed.
  await other.tap('CapturePlayerInfoPanel', 'btnAct5');
  await other.tap('TipItemPanel', 'btnOK');
  await expect.poll(() => user.Capture.List).toEqual({});
  expect(owned(captor.player, GOLD)).toBeGreaterThan(gold);
  await expect.poll(() => isFree(other)).toBe(true);
  // It was opened on the captor's page before the rounds and has to close by itself once the
  // captive is gone.
  await game.seeClosed('CaptureArmyInfoPanel');
  expect([...game.errors, ...other.errors]).toEqual([]);
});

/** Where the prison offers to question who sits in it. */
const questionButton = (game: GamePage): Promise<[x: number, y: number] | null> =>
  game.ask(
    ({ CGame, city }, [prison, button]) => {
      // Null until the button is found at a place that isn't negative, so callers can poll. Scale
      // and offsets turn stage units into page pixels: x = 100 with scale 0.5 and left 20 gives
      // 70.
      const at = city().getBuildButtonGlobalPosByType(prison, button, true);
      if (!at || at.x < 0 || at.y < 0) return null;
      const { scale, left, top } = CGame.stageMain.layout;
      return [at.x * scale + left, at.y * scale + top];
    },
    [BuildType.Prison, menuButtonName(MenuCode.Question)] as const,
  );

gameTest('a captive tells of gold, and fights his way out', async ({ borrow, servers }) => {
  const { game, other, user, captor, captive } = await playCapture(borrow, servers);
  await game.tap('HudWnd', 'btnCityMain');
  await game.see('HudWnd', 'btnWorld');
  const gold = owned(captor.player, GOLD);
  await expect.poll(() => questionButton(game)).not.toBeNull();
  await game.settle();
  // Asked again after settling, as the place found while polling may have moved. The pair of zeros
  // only satisfies the type.
  await game.page.mouse.click(...((await questionButton(game)) ?? [0, 0]));
  await expect.poll(() => owned(captor.player, GOLD)).toBeGreaterThan(gold);

  // Later he has soldiers again, and few guards are left.
  captive.player.user.MainCity.Square = garrison();
  // He enters again so that his page loads the soldiers just given to him on the server.
  await other.enterAs(captive);
  await other.dismiss('CommonNewArmyPanel');
  // One soldier alive in each guard arm leaves the captive's 9000 a sure win.
  for (const { Info } of Object.values(user.Capture.List ?? {}))
    for (const { Arm } of Info?.Plan ?? []) Arm.Alive = 1;
  await other.tap('HudWnd', 'HudMenu_20');
  await other.tap('CapturePlayerInfoPanel', 'btnAct4');
  await other.tap('CaptureArmyInfoPanel', 'btnBattle');
  await sendArmy(other);
  await expect.poll(() => user.Capture.List).toEqual({});
  await expect.poll(() => isFree(other)).toBe(true);
  expect([...game.errors, ...other.errors]).toEqual([]);
});
