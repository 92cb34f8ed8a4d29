// A beaten ruler is taken captive, pays and goes free: played by taps from both sides.
import { expect } from 'vitest';
import { ArmType } from '#protocol/records/battle';
import { BuildType } from '#protocol/records/city';
import { TokenType } from '#protocol/records/item';
import { MapObjType } from '#protocol/records/world';
import { rowOf } from '../../../content/city/buildings';
import { troopRow } from '../../../content/city/troops';
import { addUnit } from '../../../server/game/city/board';
import { gameTest } from '../../../tools/gameTest';

const ROW = troopRow(ArmType.Infantry, 7);
const SOLDIERS = 9000;
const FAST = 200_000;

gameTest('who is beaten is held for a ransom until he pays it', async ({ open, servers }) => {
  const [game, other] = await Promise.all([open(), open()]);
  const [captor, captive] = [servers.newPlayer(), servers.newPlayer()];
  const { user } = captor.player;
  user.MainCity.Square = { [ROW]: { CId: ROW, Num: SOLDIERS, Standby: SOLDIERS, SetOut: 0, Hurt: 0 } };
  user.Attr.MarchSpeed = FAST;
  addUnit(captor.player, { Type: MapObjType.Build, CId: rowOf(BuildType.Prison, 1), Pos: { X: 1, Y: 1 } });
  captive.player.user.Tokens[TokenType.Gold] = 500_000;
  captive.player.user.CoverTime = 0;
  await Promise.all([game.enterAs(captor), other.enterAs(captive)]);

  await game.tap('HudWnd', 'btnWorld');
  await game.see('HudWnd', 'btnSearch');
  const { X = 0, Y = 0 } = captive.player.user.WorldMap.Obj?.Pos ?? {};
  await game.ask(
    ({ classOf }, [x, y]) => {
      const { it } = classOf('MapMgr') as never as { it(): { sendWorldMapInfo(...place: unknown[]): void } };
      it().sendWorldMapInfo(x, y, true);
    },
    [X, Y] as const,
  );
  await game.tap('WorldPlayerInfoPanel', 'comInfo/btnAct2');
  await game.tap('FightNewPlanWnd', 'btnAuto');
  await game.tap('FightNewPlanWnd', 'btnBattle');

  await game.tap('CaptureOccupyInfoPanel', 'btnYes');
  await game.tap('FightNewPlanWnd', 'btnAuto');
  await game.tap('FightNewPlanWnd', 'btnBattle');
  await expect.poll(() => Object.keys(user.Capture.List ?? {})).toHaveLength(1);

  await other.tap('HudWnd', 'HudMenu_20');
  const gold = user.Tokens[TokenType.Gold] ?? 0;
  await other.tap('CapturePlayerInfoPanel', 'btnAct5');
  await other.tap('TipItemPanel', 'btnOK');
  await expect.poll(() => user.Capture.List).toEqual({});
  expect(user.Tokens[TokenType.Gold]).toBeGreaterThan(gold);
  const isFree = (): Promise<boolean> => other.ask(({ CMapData }) => !CMapData.it().selfCaptureMaster);
  await expect.poll(isFree).toBe(true);
  expect([...game.errors, ...other.errors]).toEqual([]);
});
