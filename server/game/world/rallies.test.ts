// Rallies: allies gather at a ruler's city, march and fight together, and come home one by one.
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { ArmType } from '#protocol/records/battle';
import { TokenType } from '#protocol/records/item';
import { ArrowType, MapObjType, MarchType, type WorldMapData } from '#protocol/records/world';
import { sampleUser } from '#protocol/samples/user';
import { troopRow } from '../../../content/city/troops';
import { RALLY } from '../../../content/world/tables';
import * as rallies from '../features/alliance/rallies';
import * as mail from '../features/mail';
import * as marches from '../features/world/marches';
import * as world from '../features/world/world';
import { now, type Player } from '../players';
import { itemOf, owned } from '../purse';
import { giveTroops, playWith } from '../testing';
import { armyOf } from './armies';
import { driveOut, takeCommand } from './fights';
import { setOut, stay } from './marches';
import { worldOf } from './World';

const INFANTRY = troopRow(ArmType.Infantry, 8);
const OURS = 20002;
const army = (Num: number) => ({ Plan: [{ CId: INFANTRY, Num, Hp: 0 }], GodId: 0 });
const [SPEED_UP, RECALL] = [100_005, 110_035];
const FIVE_MINUTES = 0;
const ANY = -1;

let game: ReturnType<typeof playWith>;
let ally: Player;
let horde: WorldMapData;

function drill(player: Player): void {
  player.user.Attr.MarchQueue = 3;
  // Together they beat what's too strong for each.
  player.user.MonsterLv = 0;
  giveTroops(player, INFANTRY, 60);
}

beforeEach(() => {
  vi.useFakeTimers();
  vi.setSystemTime(1_800_000_000_000);
  game = playWith([world, marches, mail, rallies], { UserID: 100_001, Name: 'Mira', GangId: OURS });
  const user = sampleUser({ UserID: 100_002, Name: 'Tarn', GangId: OURS }, now());
  ally = { world: 1, user, features: {}, lastSeen: now() };
  world.begin(ally);
  game.others.push(ally);
  for (const player of [game.player, ally]) drill(player);
  const { Pos } = game.ask('C2S_WMSearch', { Type: MapObjType.Monster, SType: RALLY, CId: ANY });
  const { List } = game.ask('C2S_WMList', { Pos });
  horde = List.find((one) => one.Pos.X === Pos.X && one.Pos.Y === Pos.Y) as WorldMapData;
});
afterEach(() => void vi.useRealTimers());

const wait = (seconds: number): void => void vi.advanceTimersByTime(seconds * 1000);
const march = ({ user }: Player) => Object.values(user.WorldMap.Marches ?? {})[0];
const rally = () => game.ask('C2S_MusterUpdate', {}).List[0];
const start = () => game.ask('C2S_MusterStart', { Pos: horde.Pos, Info: army(40), Idx: FIVE_MINUTES }).Ret;
const join = (Num = 40) =>
  game.askAs(ally, 'C2S_MusterJoin', { Id: rally()?.Obj?.Id ?? '', Info: army(Num) }).Ret;

test('who has come in time marches along, shares the fight and the spoils, and comes home to his own city', () => {
  expect([start(), start(), join(), join()]).toEqual([1, 0, 1, 0]);
  expect(rally()?.Obj).toMatchObject({ LUid: 100_001, Num: 80, State: 1 });
  wait((march(ally)?.ETime ?? 0) - now() + 1);
  const told = game.news('S2C_MusterUpdateChange').at(-1)?.List[0];
  expect(told?.Marches?.[march(ally)?.Id ?? ''], 'everybody hears that he is there').toMatchObject({
    Arrow: ArrowType.Stop,
  });
  wait((rally()?.Obj?.ETime ?? 0) - now() + 1);
  expect([march(game.player)?.Arrow, march(ally)?.Arrow]).toEqual([ArrowType.MusterGo, ArrowType.MusterGo]);
  wait((march(game.player)?.ETime ?? 0) - now() + 1);
  expect(rally()).toBeUndefined();
  const [own, his] = [march(game.player), march(ally)];
  expect([own?.Arrow, his?.Arrow]).toEqual([ArrowType.Return, ArrowType.Return]);
  expect(his?.Items).toEqual(own?.Items);
  expect(own?.Items?.length).toBeGreaterThan(0);
  expect([own?.Info?.MArm, his?.Info?.MArm, his?.End]).toEqual([40, 40, ally.user.WorldMap.Obj?.Pos]);
  wait(600);
  expect([march(game.player), march(ally)]).toEqual([undefined, undefined]);
});

test.each([
  ['the leader’s strength isn’t that of all', 1500, -1000, 0],
  ['who joins brings his own', 0, 1500, 1],
])('in a rally %s', (_, leads, joins, wins) => {
  const user = sampleUser({ UserID: 100_003, Name: 'Foe', GangId: 0, CoverTime: 0, WarHall: {} }, now());
  const foe: Player = { world: 1, user, features: {}, lastSeen: now() };
  world.begin(foe);
  game.others.push(foe);
  drill(foe);
  const guards = Object.values(user.MainCity.List ?? {});
  for (const { Id } of guards.slice(0, -40)) delete user.MainCity.List?.[Id];
  const Pos = user.WorldMap.Obj?.Pos ?? { X: 0, Y: 0 };
  expect(game.ask('C2S_MusterStart', { Pos, Info: army(20), Idx: FIVE_MINUTES }).Ret).toBe(1);
  expect(join(20)).toBe(1);
  game.user.Attr.AAtt = leads;
  ally.user.Attr.AAtt = joins;
  wait(301);
  wait((march(game.player)?.ETime ?? 0) - now() + 1);
  const attacks = game.news('S2C_WMAttackAnim').filter(({ Obj }) => Obj?.UId === user.UserID);
  expect(attacks.map(({ Ret }) => Ret)).toEqual([wins]);
});

test('what a beaten player loses is shared among those who have beaten him', () => {
  const user = sampleUser({ UserID: 100_003, Name: 'Foe', GangId: 0, CoverTime: 0 }, now());
  const foe: Player = { world: 1, user, features: {}, lastSeen: now() };
  world.begin(foe);
  game.others.push(foe);
  user.MainCity.List = {};
  user.CoverTime = 0;
  user.Attr.Warehouse = 12_000;
  user.Tokens[TokenType.Gold] = 20_000;
  const item = itemOf(TokenType.Gold);
  const Pos = user.WorldMap.Obj?.Pos ?? { X: 0, Y: 0 };
  expect(game.ask('C2S_MusterStart', { Pos, Info: army(40), Idx: FIVE_MINUTES }).Ret).toBe(1);
  expect(join()).toBe(1);
  const warnings = () => {
    game.askAs(foe, 'C2S_WMMarchList', {});
    return game
      .news('S2C_FlashScreenUp')
      .at(-1)
      ?.List.map(({ Arrow }) => Arrow);
  };
  expect(warnings(), 'who comes back later knows of it, too').toEqual([ArrowType.Muster, ArrowType.Go]);
  wait(301);
  expect(warnings()).toEqual([ArrowType.MusterGo, ArrowType.MusterGo]);
  const arrivals = (): number[] => [game.player, ally].map((one) => march(one)?.ETime ?? 0);
  const [planned = 0] = arrivals();
  ally.user.Bags = { 1: { ProData: [SPEED_UP, 1], Bind: 0 } };
  const speedUp = { Id: march(ally)?.Id ?? '', CId: SPEED_UP };
  expect(game.askAs(ally, 'C2S_WMMarchFast', speedUp).Ret).toBe(1);
  const [first = 0, second] = arrivals();
  expect([first, second], 'one member hurries them all').toEqual([second, first]);
  expect(first).toBeLessThan(planned);
  wait(first - now() + 1);
  expect(warnings()).toEqual([]);
  const shares = [game.player, ally].map((one) => march(one)?.Items?.find(([id]) => id === item)?.[1]);
  expect([owned(foe, item), ...shares], 'a twentieth of what the warehouse has no room for').toEqual([
    19_600, 200, 200,
  ]);
});

test('allies hear of an attack on one of them when it sets out, and when it is over', () => {
  const user = sampleUser({ UserID: 100_003, Name: 'Foe', GangId: 0 }, now());
  const foe: Player = { world: 1, user, features: {}, lastSeen: now() };
  world.begin(foe);
  game.others.push(foe);
  drill(foe);
  const heard = () => game.news('S2C_MusterUpdateChange').map(({ List }) => List.length);
  wait(2);
  ally.user.CoverTime = 0;
  const Pos = ally.user.WorldMap.Obj?.Pos ?? { X: 0, Y: 0 };
  Object.assign(ally.user.WorldMap.Obj ?? {}, { Gang: { Id: OURS } });
  expect([heard(), game.askAs(foe, 'C2S_WMAttack', { Pos, Info: army(40) }).Ret]).toEqual([[], 1]);
  wait(2);
  // Both members.
  expect(heard()).toEqual([1, 1]);
  wait((march(foe)?.ETime ?? 0) - now() + 2);
  expect(heard()).toEqual([1, 1, 0, 0]);
});

test('who leads it can give it up, and sends the others home; they can leave by themselves', () => {
  start();
  join();
  const Id = rally()?.Obj?.Id ?? '';
  expect(game.askAs(ally, 'C2S_MusterDel', { Id }).Ret).toBe(0);
  expect(game.askAs(ally, 'C2S_MusterReturn', { Id, MarchId: march(ally)?.Id ?? '' }).Ret).toBe(1);
  expect([march(ally)?.Arrow, rally()?.Obj?.Num]).toEqual([ArrowType.Return, 40]);
  expect(game.ask('C2S_MusterDel', { Id }).Ret).toBe(1);
  expect([march(game.player), rally()]).toEqual([undefined, undefined]);
});

test('on the way a member leaves alone, the leader calls back whoever is left', () => {
  start();
  join();
  wait(301);
  const recall = (player: Player): unknown => {
    player.user.Bags = { 1: { ProData: [RECALL, 1], Bind: 0 } };
    return game.askAs(player, 'C2S_WMRecall', { Id: march(player)?.Id ?? '', CId: RECALL }).Ret;
  };
  const arrows = () => [game.player, ally].map((one) => march(one)?.Arrow);
  expect([recall(ally), ...arrows()]).toEqual([1, ArrowType.MusterGo, ArrowType.Return]);
  expect(rally()?.Obj?.Num).toBe(40);
  expect([recall(game.player), rally(), ...arrows()]).toEqual([
    ...[1, undefined],
    ...[ArrowType.Return, ArrowType.Return],
  ]);
});

test('who joins friends leaves them the command of a place', () => {
  const land = worldOf(game.services, game.player);
  const throne = (): WorldMapData => land.land.objects.get('capital') as WorldMapData;
  const { Pos: at } = throne();
  for (const player of [game.player, ally]) {
    const army = setOut(land, player, { type: MarchType.EmperorCity, at });
    stay(land, army, 0);
    takeCommand(land, throne(), army);
  }
  expect(throne()).toMatchObject({ Name: 'Mira', FTime: 100_001 });
});

test('all armies that hold a place fight for it as one, and each ruler reads how it went', () => {
  const land = worldOf(game.services, game.player);
  const throne = land.land.objects.get('capital') as WorldMapData;
  const camp = (player: Player, soldiers: number) => {
    const where = { type: MarchType.EmperorCity, at: throne.Pos, army: armyOf([[INFANTRY, soldiers]]) };
    return setOut(land, player, where);
  };
  const holders = [camp(game.player, 40), camp(ally, 30), camp(ally, 10)];
  const foe = { ...ally, user: sampleUser({ UserID: 100_009, Name: 'Foe' }, now()) };
  game.pushed.length = 0;
  expect(driveOut(land, camp(foe, 60), throne, holders, null), 'stronger than each of them').toBe(false);
  expect(holders.map(({ record }) => record.Info?.Plan?.[0]?.Arm.Alive)).not.toContain(40);
  expect(game.news('S2C_MailEvent')).toHaveLength(3);
});

test('a rally whose target is gone before it sets off ends', () => {
  start();
  join();
  wait(200);
  worldOf(game.services, game.player).land.remove(horde.Id);
  wait(101);
  expect([rally(), march(ally)?.Arrow]).toEqual([undefined, ArrowType.Return]);
});
