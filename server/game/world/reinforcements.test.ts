// Allies' armies guard a city beside its own soldiers, and go home when they're beaten, called or sent away.
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { ArmType } from '#protocol/records/battle';
import { BuildType } from '#protocol/records/city';
import { ArrowType, MapObjType, type MarchData } from '#protocol/records/world';
import { sampleUser } from '#protocol/samples/user';
import { rowOf } from '../../../content/city/buildings';
import { troopRow } from '../../../content/city/troops';
import { addUnit } from '../city/board';
import * as warHall from '../features/battle/warHall';
import * as mail from '../features/mail';
import * as marches from '../features/world/marches';
import * as world from '../features/world/world';
import { now, type Player } from '../players';
import { giveTroops, playWith } from '../testing';

/**
 * `troopRow` gives the row id, which stands both as the troop's `CId` and as its key in the city's
 * `Square`.
 */
const INFANTRY = troopRow(ArmType.Infantry, 8);
const OURS = 20_002;
const army = (Num: number) => ({ Plan: [{ CId: INFANTRY, Num, Hp: 0 }], GodId: 0 });

let game: ReturnType<typeof playWith>;
let host: Player;
let enemy: Player;

/**
 * Puts each city on the same row of the map, 10 tiles from the next, and overwrites whatever place
 * the sample ruler had.
 */
function settle(player: Player, soldiers: number, X: number): void {
  const { WorldMap, Attr } = player.user;
  Attr.MarchQueue = 2;
  if (WorldMap.Obj) WorldMap.Obj.Pos = { X, Y: 240 };
  giveTroops(player, INFANTRY, soldiers);
}

// The clock must be faked before anyone is created: sample users and marches take their times from
// `now()`, and `arrive` moves that same clock.
beforeEach(() => {
  vi.useFakeTimers();
  game = playWith([world, marches, mail, warHall], { UserID: 100_001, Name: 'Mira', GangId: OURS });
  const player = (UserID: number, GangId: number): Player => ({
    world: 1,
    user: sampleUser({ UserID, GangId, Name: 'Lin' }, now()),
    features: {},
    lastSeen: now(),
  });
  host = player(100_002, OURS);
  // Alliance 0 means none: `reinforce` asks for a `GangId` above 0, so this ruler can't be helped
  // by anyone.
  enemy = player(100_003, 0);
  game.others.push(host, enemy);
  settle(game.player, 40, 110);
  settle(host, 10, 120);
  settle(enemy, 40, 130);
});
afterEach(() => void vi.useRealTimers());

const placeOf = ({ user }: Player) => user.WorldMap.Obj?.Pos ?? { X: 0, Y: 0 };
const marchOf = ({ user }: Player): MarchData | undefined => Object.values(user.WorldMap.Marches ?? {})[0];
/**
 * `ETime` is in seconds, the timers in milliseconds. One second is added to pass the moment of
 * arrival: 40 seconds to go advance the clock by 41,000 ms.
 */
const arrive = (player: Player): void =>
  void vi.advanceTimersByTime(((marchOf(player)?.ETime ?? now()) - now() + 1) * 1000);
const help = (to: Player, soldiers: number) =>
  game.ask('C2S_WarHallGo', { Pos: placeOf(to), Info: army(soldiers) }).Ret;
const storm = (): void => {
  game.askAs(enemy, 'C2S_WMAttack', { Pos: placeOf(host), Info: army(40) });
  arrive(enemy);
};
/**
 * Gives 0 for a missing march as well as for an army without survivors.
 */
const left = (march?: MarchData): number =>
  (march?.Info?.Plan ?? []).reduce((sum, { Arm }) => sum + (Arm.Alive ?? 0), 0);

test('with an ally’s army a city holds out against whom it couldn’t stand alone', () => {
  // The third army is refused although the second is still on its way, as `helpersFor` counts
  // armies from the moment they set out.
  expect([help(enemy, 30), help(host, 30), help(host, 5)], 'one army, to allies only').toEqual([0, 1, 0]);
  arrive(game.player);
  expect(game.askAs(host, 'C2S_WarHallGoNum', { Pos: placeOf(host) }).Num).toBe(30);
  storm();
  // 10 soldiers and 30 helpers withstand 40. The helpers stay where they are, and 4 attackers walk
  // home.
  expect([marchOf(game.player)?.Arrow, left(marchOf(enemy))]).toEqual([ArrowType.Stop, 4]);
  expect(left(marchOf(game.player))).toBeLessThan(30);
});

test('beaten helpers go home, and so do those whom the host sends away', () => {
  // Only 5 helpers beside 10 soldiers, too few against 40, so the city falls.
  help(host, 5);
  arrive(game.player);
  storm();
  expect(marchOf(game.player)?.Arrow).toBe(ArrowType.Return);
  arrive(game.player);
  expect(help(host, 5)).toBe(1);
  arrive(game.player);
  const Id = marchOf(game.player)?.Id ?? '';
  expect(game.ask('C2S_WarHallReturn', { Id }).Ret, 'not a matter of the guest').toBe(0);
  expect(game.askAs(host, 'C2S_WarHallReturn', { Id }).Ret).toBe(1);
  expect(marchOf(game.player)?.Arrow).toBe(ArrowType.Return);
  // Both arrivals are logged; neither defeat nor dismissal strikes an entry out.
  expect(game.askAs(host, 'C2S_WarHallGoRecord', {}).Records).toHaveLength(2);
});

test('a greater war hall has room for more', () => {
  const TOO_MANY = 1001;
  const SetOut = 0;
  game.user.MainCity.Square = { [INFANTRY]: { CId: INFANTRY, Num: 0, Standby: TOO_MANY, SetOut, Hurt: 0 } };
  // `roomAt` goes by the highest hall, so the list is emptied first to leave just the one under
  // test.
  const build = (level: number): void => {
    host.user.MainCity.List = {};
    addUnit(host, { Type: MapObjType.Build, CId: rowOf(BuildType.WarHall, level), Pos: { X: 0, Y: 0 } });
  };
  build(1);
  // Nothing but the hall differs between the two attempts, so it's the room that decides: 1001
  // don't fit at level 1, but do within the 2000 of level 2.
  expect(help(host, TOO_MANY)).toBe(0);
  build(2);
  expect(game.ask('C2S_WarHallGoNum', { Pos: placeOf(host) }).MNum).toBe(2000);
  expect(help(host, TOO_MANY)).toBe(1);
});
