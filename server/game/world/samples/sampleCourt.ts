// A court in the middle of its business, for pictures: the player reigns, and every list has something in it.
import type { ItemPair } from '#protocol/common';
import { ItemId } from '#protocol/samples/items';
import { courtTables, EMPEROR, Matter } from '../../../../content/rules/court';
import { now, type Player } from '../../players';
import type { World } from '../World';
import { courtierOf, courtOf, enthrone } from '../wars/court';

const HOUR = 3600;
const LONG_NOTICE = 'Bring what you can spare: the treasury is empty!';
const GIVEN: ItemPair[] = [
  [ItemId.Gold, 12_000],
  [ItemId.Wood, 4_500_000],
  [ItemId.Food, 98_765],
  [ItemId.Iron, 0],
];

/** Everybody else keeps his office. */
export function holdCourt(world: World, player: Player): void {
  const court = courtOf(world);
  const officials = Object.values(court.PosList).filter(({ Pos }) => Pos !== EMPEROR);
  enthrone(court, courtierOf(player));
  court.OwnerCur.Notice = LONG_NOTICE;
  for (const official of officials) court.PosList[official.UId] = official;

  const { UName, GCode, UId, UHead, GId } = court.OwnerCur;
  const ago = (hours: number): number => now() - hours * HOUR;
  const others = officials.map((one) => ({ UName: one.UName, GCode: one.GCode }));
  const [first = { UName, GCode }] = others;
  court.GCZLMap[Matter.Harvest] = {
    Id: Matter.Harvest,
    State: 0,
    Money: 1850,
    MaxMoney: 3000,
    KeepTime: 0,
    CDTime: 0,
    TUid: 0,
  };
  court.GCZLMap[Matter.HouseArrest] = {
    Id: Matter.HouseArrest,
    State: 1,
    Money: 0,
    MaxMoney: 0,
    TUid: officials[0]?.UId ?? 0,
    KeepTime: now() + HOUR,
    CDTime: now() + 3 * HOUR,
  };
  court.GCZLLog.push(
    ...courtTables.EmperorCityGCZL.map(({ Id }, i) => ({
      Id,
      Time: ago(i + 1),
      UName,
      GCode,
      TUName: first.UName,
      TGCode: first.GCode,
      TPos: { X: 120, Y: 1480 },
    })),
  );
  for (const [i, one] of others.entries())
    court.DLPHLogs.push({
      DLPH: 1,
      ...one,
      Pos: { X: 90 + i, Y: 1200 },
      Ex: i % 2 === 0 ? 0 : 90,
      Time: ago(i + 2),
    });
  court.DLPHData[2] = { Money: 1350, Time: 0 };
  court.DLPHData[3] = { Money: 0, Time: now() + HOUR };
  court.BoxLogs.push(
    ...others.map((one, i) => ({ Items: GIVEN, Time: ago(i + 1), Event: 0, Name1: UName, Name2: one.UName })),
  );
  court.GiftLogs[1] = Object.fromEntries(
    officials.slice(0, 3).map((one, i) => [one.UId, { Gift: 1, UName: one.UName, Time: ago(i + 1) }]),
  );
  court.BattleLogs = [{ UName, UHead, GId, GCode }, ...officials.map((one) => ({ ...one, GId: 0 }))];
  court.donors = Object.fromEntries(
    [{ UId, UName, UHead }, ...officials].map((one, i) => [
      one.UId,
      { U: one.UId, N: one.UName, H: one.UHead, V: 9_876_543_210 / 7 ** i, T: ago(i) },
    ]),
  );
}
