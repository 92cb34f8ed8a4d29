// Walls fall piece by piece, mend by themselves, and save a ruler from being robbed for ever.
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { ArmType } from '#protocol/records/battle';
import { MapObjType } from '#protocol/records/world';
import { troopRow } from '../../../content/city/troops';
import * as mail from '../features/mail';
import * as marches from '../features/world/marches';
import * as world from '../features/world/world';
import type { Player } from '../players';
import { playWith } from '../testing';
import { worldOf } from './World';

const ROW = troopRow(ArmType.Infantry, 7);
const HALF_AN_HOUR = 1_800_000;
const army = { Plan: [{ CId: ROW, Num: 900, Hp: 0 }], GodId: 0 };

let game: ReturnType<typeof playWith>;
let victim: Player;

beforeEach(() => {
  vi.useFakeTimers();
  game = playWith([world, marches, mail], { UserID: 100_001, Name: 'Mira' });
  victim = game.welcome({ UserID: 100_002, Name: 'Tom' });
  for (const { user } of [game.player, victim]) user.MainCity.List = {};
  game.user.MainCity.Square = { [ROW]: { CId: ROW, Num: 5000, Standby: 5000, SetOut: 0, Hurt: 0 } };
});
afterEach(() => void vi.useRealTimers());

const home = () => victim.user.WorldMap.Obj?.Pos ?? { X: 0, Y: 0 };
const walls = () => victim.user.WorldMap.Obj?.Def;

/** Time stands still for the walls meanwhile: the army is there at once. */
function beat(times: number): void {
  for (let i = 0; i < times; i++) {
    expect(game.ask('C2S_WMAttack', { Pos: home(), Info: army }).Ret).toBe(1);
    // Two passes: the first ends the way to the city, the second the way back, so that the army is
    // home before the next attack.
    for (let way = 0; way < 2; way++) {
      // A march that ends when it started is already due, so the request below settles it without
      // moving the clock. If time passed here, pieces would mend between the attacks and the
      // counts in the tests would be off.
      for (const march of Object.values(game.user.WorldMap.Marches ?? {})) march.ETime = march.STime;
      game.ask('C2S_WMMarchList', {});
    }
  }
}

test('each lost battle costs a piece, which is back after half an hour', () => {
  // Three defeats put the moment of being whole three recovery times ahead, which leaves 10 - 3 =
  // 7 pieces.
  beat(3);
  expect(walls()).toBe(7);
  expect(game.news('S2C_WMObjUp').at(-1)?.List[0]).toMatchObject({ UId: 100_002, Def: 7 });
  vi.advanceTimersByTime(HALF_AN_HOUR + 1000);
  expect(walls()).toBe(8);
  vi.advanceTimersByTime(2 * HALF_AN_HOUR);
  expect(walls()).toBe(10);
});

test('whose last piece falls stands far away behind new walls, and is told', () => {
  const before = home();
  // Nine defeats leave the last piece standing and the city in its place; only the tenth brings
  // the count to 0 and drives the ruler out.
  beat(9);
  expect([walls(), home()]).toEqual([1, before]);
  beat(1);
  expect(walls()).toBe(10);
  expect(home()).not.toEqual(before);
  expect(game.news('S2C_HitFly')).toMatchObject([{ Pos: home(), UName: 'Mira' }]);
  expect(game.news('S2C_MailEvent').at(-1)?.TitleD.Title).toBe('world.drivenOff');
});

test('whose armies are out stays until they are home', () => {
  const before = home();
  // An entry in the list of marches is enough to keep the city where it is, so its content doesn't
  // matter. The repair time is then capped at nine recovery times, which is why eleven defeats
  // still leave 1 piece.
  victim.user.WorldMap.Marches = { away: {} as never };
  beat(11);
  expect([walls(), home()]).toEqual([1, before]);
  victim.user.WorldMap.Marches = {};
  beat(1);
  expect(home()).not.toEqual(before);
});

test('other rulers have walls, too', () => {
  const land = worldOf(game.services, game.player);
  const lord = land.land.all().find(({ Type, MLv }) => Type === MapObjType.Player && MLv === 1);
  // Checked before the defaults below come into play, since they would send the army to the
  // victim's city instead.
  expect(lord).toBeDefined();
  const { Id = '', Pos = home() } = lord ?? {};
  game.ask('C2S_WMAttack', { Pos, Info: army });
  // This march travels by the fake clock. A piece counts as missing until its recovery time has
  // fully passed, so the walls still show 9 here.
  vi.advanceTimersByTime(HALF_AN_HOUR / 2);
  expect(land.cityById(Id)).toMatchObject({ Pos, Def: 9 });
  vi.advanceTimersByTime(HALF_AN_HOUR * 2);
  expect(land.cityById(Id)?.Def).toBe(10);
});
