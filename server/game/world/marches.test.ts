// Armies go out into the world, do what they came for, and bring it home.
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { GameReplies } from '#protocol/catalogue';
import { ArmType } from '#protocol/records/battle';
import { ArmState } from '#protocol/records/city';
import { HeroState } from '#protocol/records/hero';
import { ArrowType, MapObjType, type MarchData, type WorldMapData } from '#protocol/records/world';
import { troopRow } from '../../../content/city/troops';
import { worldTables } from '../../../content/world/tables';
import { unitsOf } from '../city/board';
import type { Done } from '../deeds';
import * as mail from '../features/mail';
import * as marches from '../features/world/marches';
import * as world from '../features/world/world';
import { owned } from '../purse';
import { giveTroops, playWith } from '../testing';
import { seenBy } from './marches';

const INFANTRY = troopRow(ArmType.Infantry, 6);
const RECALL = 110_035;
const SPEED_UP = 100_004;
const MOVE = 170_001;
const army = { Plan: [{ CId: INFANTRY, Num: 8, Hp: 0 }], GodId: 0 };

let game: ReturnType<typeof playWith>;
/** That came about without a request. */
let deeds: Done['deed'][] = [];

beforeEach(() => {
  vi.useFakeTimers();
  deeds = [];
  const witness = { follow: (_: unknown, { deed }: Done) => void (deed && deeds.push(deed)) };
  game = playWith([world, marches, mail, witness], { UserID: 100_001, Name: 'Mira', MonsterLv: 3 });
  const { user, player } = game;
  giveTroops(player, INFANTRY, 16);
  user.Bags = {
    1: { ProData: [RECALL, 1], Bind: 0 },
    2: { ProData: [SPEED_UP, 5], Bind: 0 },
    3: { ProData: [MOVE, 2], Bind: 0 },
  };
  user.Strength = { Value: 12, Max: 100, Time: Math.floor(Date.now() / 1000) };
});
afterEach(() => {
  vi.useRealTimers();
});

const wait = (seconds: number): void => void vi.advanceTimersByTime(seconds * 1000);
const nearest = (type: MapObjType, kind = 0): WorldMapData['Pos'] =>
  game.ask('C2S_WMSearch', { Type: type, SType: kind, CId: -1 }).Pos;
const attack = (Pos = nearest(MapObjType.Monster, 1)) => game.ask('C2S_WMAttack', { Pos, Info: army }).Ret;
const own = (): MarchData[] => Object.values(game.user.WorldMap.Marches ?? {});
const march = (): MarchData => own()[0] as MarchData;
const away = (): number =>
  Object.values(unitsOf(game.player)).filter((unit) => unit.ArmState === ArmState.SetOut).length;
const told = (name: keyof GameReplies): number => game.news(name).length;
const arrive = (): void => wait(march().ETime - Date.now() / 1000 + 1);

test('bandits are beaten: their camp is gone for a while, and the spoils come home with the army', () => {
  const Pos = nearest(MapObjType.Monster, 1);
  const gold = owned(game.player, 400_001);
  expect([attack(Pos), away(), game.user.Strength.Value]).toEqual([1, 8, 7]);
  arrive();
  expect([march().Arrow, told('S2C_WMAttackAnim'), told('S2C_WMObjDel')]).toEqual([ArrowType.Return, 1, 1]);
  expect(owned(game.player, 400_001), 'not before it is home').toBe(gold);
  arrive();
  expect([own(), away(), told('S2C_MailEvent')]).toEqual([[], 0, 1]);
  expect(owned(game.player, 400_001)).toBeGreaterThan(gold);
  wait(120);
  expect(nearest(MapObjType.Monster, 1)).toEqual(Pos);
});

test.each([
  ['what its ruler has learned decides', 300, 0, 1],
  ['walls help who is at home', 300, 1500, 0],
  ['who catches up on the way has it with him', 2000, 1500, 1],
])('between equal armies %s', (_, AAtt, CityDef, wins) => {
  const plain = { MarchQueue: 2, ADef: 500 };
  const foe = game.welcome({
    UserID: 100_003,
    Name: 'Foe',
    GangId: 0,
    CoverTime: 0,
    WarHall: {},
    Attr: { ...plain, CityDef },
  });
  giveTroops(foe, INFANTRY, 8);
  Object.assign(game.user.Attr, { ...plain, AAtt: 0 });
  expect(attack(foe.user.WorldMap.Obj?.Pos)).toBe(1);
  game.user.Attr.AAtt = AAtt;
  arrive();
  const attacks = game.news('S2C_WMAttackAnim').filter(({ Obj }) => Obj?.UId === foe.user.UserID);
  expect(attacks.map(({ Ret }) => Ret)).toEqual([wins]);
});

test('nobody leads two armies: the second goes without him, and its return doesn’t bring him home', () => {
  game.user.Attr.MarchQueue = 2;
  const [hero] = Object.values(game.user.Hero.List ?? {});
  const Info = { ...army, Hero: [{ CId: hero?.Id ?? 0 }] };
  const free = nearest(MapObjType.Resource, 1);
  expect(game.ask('C2S_WMAttack', { Pos: free, Info }).Ret).toBe(1);
  arrive();
  expect(game.ask('C2S_WMAttack', { Pos: nearest(MapObjType.Monster, 1), Info }).Ret).toBe(1);
  expect(own().map(({ Info }) => Info?.Hero?.length)).toEqual([1, 0]);
  wait((own()[1]?.ETime ?? 0) - Date.now() / 1000 + 1);
  wait((own()[1]?.ETime ?? 0) - Date.now() / 1000 + 1);
  expect([own().length, hero?.State]).toEqual([1, HeroState.SetOut]);
});

test('a report agrees with itself: each side beats as many as the other loses', () => {
  attack();
  arrive();
  const { Id = '' } = game.news('S2C_MailEvent')[0] ?? {};
  const { Report } = game.ask('C2S_MailLook', { Id }).TextD;
  const [own, foes] = [Report?.AttInfo, Report?.DefInfo].map((side) => {
    const arms = side?.flatMap(({ Arms = [] }) => Arms) ?? [];
    const sum = (count: (arm: (typeof arms)[number]) => number) =>
      arms.reduce((all, arm) => all + count(arm), 0);
    return { beaten: sum(({ Kill }) => Kill), lost: sum(({ Loss, Hurt }) => Loss + Hurt) };
  });
  expect(own).toEqual({ beaten: foes?.lost, lost: foes?.beaten });
  expect(own?.beaten).toBeGreaterThan(0);
  expect(Report?.Win).toBe(true);
});

test('who is tired, has no army left or no march free stays at home', () => {
  expect([attack(), attack(), away()]).toEqual([1, 1, 16]);
  expect([attack(), own().length]).toEqual([0, 2]);
  for (const { ETime } of own()) wait(ETime - Date.now() / 1000 + 1);
  wait(90);
  expect([own().length, attack()], 'stamina for two only').toEqual([0, 0]);
  wait(15 * 60);
  const before = told('S2C_Strength');
  game.ask('C2S_WMList', { Pos: { X: 0, Y: 0 } });
  expect(told('S2C_Strength'), 'he hears that he has rested').toBe(before + 1);
  expect(attack()).toBe(1);
});

test('an army gathers until it is called back, and brings what it has', () => {
  const wood = owned(game.player, 450_001);
  const Pos = nearest(MapObjType.Resource, 2);
  expect(attack(Pos)).toBe(1);
  arrive();
  const field = () =>
    game.ask('C2S_WMList', { Pos }).List.find((one) => `${one.Pos.X},${one.Pos.Y}` === `${Pos.X},${Pos.Y}`);
  const full = field()?.Castle ?? 0;
  expect([march().Arrow, field()?.FTime]).toEqual([ArrowType.Stop, 100_001]);
  wait(300);
  expect(game.ask('C2S_WMRecall', { Id: march().Id, CId: 0 }).Ret).toBe(1);
  expect([march().Sta, march().End], 'it walks home').toEqual([Pos, game.user.WorldMap.Obj?.Pos]);
  expect(deeds).toEqual([]);
  arrive();
  const gathered = owned(game.player, 450_001) - wood;
  expect(gathered).toBeGreaterThan(0);
  expect(deeds).toEqual([['gatherWood', gathered]]);
  expect([field()?.Castle, field()?.FTime]).toEqual([full - gathered, undefined]);
});

test('the second army at a fortress finds the first one there, and goes home', () => {
  const Pos = nearest(MapObjType.DarkFortress);
  const row = troopRow(ArmType.Infantry, 7);
  game.user.Strength.Value = 20;
  game.user.MainCity.Square = { [row]: { CId: row, Standby: 9000, SetOut: 0, Hurt: 0 } } as never;
  const strong = { Plan: [{ CId: row, Num: 4000, Hp: 0 }], GodId: 0 };
  const send = () => game.ask('C2S_WMDarkFortress', { Pos, Info: strong } as never).Ret;
  expect([send(), send()]).toEqual([1, 1]);
  const [first, second] = own();
  arrive();
  expect([first?.Arrow, second?.Arrow]).toEqual([ArrowType.Stop, ArrowType.Return]);
  const mails = game.news('S2C_MailEvent').map(({ TitleD }) => TitleD.Text);
  expect(mails, 'nobody was beaten, and he reads why').toEqual([
    '',
    expect.stringMatching(/^world.back.held/),
  ]);
  expect(send(), 'not once it is held').toBe(0);
});

test('each stage of a fortress is earned once, also by who comes back to it, and the last one gives the rest', () => {
  const Pos = nearest(MapObjType.DarkFortress);
  const row = troopRow(ArmType.Infantry, 7);
  game.user.Strength.Value = 30;
  game.user.MainCity.Square = { [row]: { CId: row, Standby: 9000, SetOut: 0, Hurt: 0 } } as never;
  const info = () => game.ask('C2S_DarkFortressShowInfo', { Pos });
  const [first = [], second = [], last = []] = worldTables.WorldMapDarkFortress[0]?.Reward ?? [];
  const hold = () => {
    game.ask('C2S_WMDarkFortress', { Pos, Info: { Plan: [{ CId: row, Num: 4000, Hp: 0 }], GodId: 0 } });
    wait(march().ETime - Date.now() / 1000);
  };
  /** Of what is sure, and what is only possible. */
  const spoils = () => (march().Items ?? []).length;
  const leave = () => game.ask('C2S_WMRecall', { Id: march().Id, CId: 0 });

  expect(info()).toMatchObject({ Time: 0, Num: 3, MarchId: '' });
  hold();
  wait((first[0] ?? 0) + 100);
  leave();
  expect([spoils() > 0, info()]).toEqual([true, expect.objectContaining({ Num: 2, MarchId: '' })]);
  const { Time } = info();
  expect(Time).toBeGreaterThan(first[0] ?? 0);
  arrive();

  hold();
  wait(100);
  leave();
  expect([spoils(), info().Num]).toEqual([0, 2]);
  arrive();

  hold();
  const { SpecialReward = [] } = worldTables.WorldMapDarkFortress[0] ?? {};
  wait((last[0] ?? 0) - Time - 90);
  const sure = [second, last].map(([, drop]) => worldTables.dropItem.find(({ Id }) => Id === drop)?.Reward);
  const least = new Map<number, number>();
  for (const [item = 0, amount = 0] of [...sure.flatMap((goods = []) => goods), ...SpecialReward])
    least.set(item, (least.get(item) ?? 0) + amount);
  const got = new Map(march().Items ?? []);
  expect([...least].filter(([item, amount]) => (got.get(item) ?? 0) < amount)).toEqual([]);
  expect(info().Ret, 'it is empty').toBe(0);
});

test('ruins give more, the longer one digs, and after hours a piece of a map', () => {
  const dig = (Idx: number) => {
    game.ask('C2S_WMRuins', { Pos: nearest(MapObjType.Ruins), Info: army, Idx });
    arrive();
    arrive();
    const found = new Map(march().Items ?? []);
    arrive();
    return [found.get(400_001) ?? 0, (found.get(220_011) ?? 0) + (found.get(220_012) ?? 0)];
  };
  const [[little = 0, none], [much = 0, one]] = [dig(0), dig(3)];
  expect([little > 0, none, much > little, one]).toEqual([true, 0, true, 1]);
});

test('who takes a field is warned of those who were on their way there, until he leaves it', () => {
  const foe = game.welcome({ UserID: 100_002, Name: 'Foe', GangId: 0 });
  foe.user.MainCity.Square = { [INFANTRY]: { CId: INFANTRY, Standby: 8, SetOut: 0, Hurt: 0 } } as never;
  const Pos = nearest(MapObjType.Resource, 2);
  const warnings = () => {
    game.ask('C2S_WMMarchList', {});
    return game
      .news('S2C_FlashScreenUp')
      .at(-1)
      ?.List.map(({ UName }) => UName);
  };
  attack(Pos);
  game.askAs(foe, 'C2S_WMAttack', { Pos, Info: army });
  const [his] = Object.values(foe.user.WorldMap.Marches ?? {});
  Object.assign(his ?? {}, { ETime: march().ETime + 600 });
  expect(warnings()).toEqual([]);
  arrive();
  expect([march().Arrow, warnings()]).toEqual([ArrowType.Stop, ['Foe']]);
  game.ask('C2S_WMRecall', { Id: march().Id, CId: 0 });
  expect(warnings()).toEqual([]);
});

test('others see an army go, not what it consists of or brings', () => {
  attack();
  const { UserID, GangId } = game.user;
  const seen = (user: object) => seenBy({ user } as never, march());
  expect([seen({ UserID, GangId }).Info, seen({ UserID: 7, GangId: 0 }).Info]).toEqual([
    march().Info,
    undefined,
  ]);
  expect(seen({ UserID: 7, GangId: 0 })).toMatchObject({ Id: march().Id, End: march().End, UName: 'Mira' });
});

test('a march is sped up, and turns round where it is', () => {
  attack();
  const { Id, ETime, End } = march();
  wait(2);
  expect(game.ask('C2S_WMMarchFast', { Id, CId: SPEED_UP }).Ret).toBe(1);
  expect(march().ETime).toBeLessThan(ETime);
  expect(game.ask('C2S_WMRecall', { Id, CId: 0 }).Ret, 'not for free').toBe(0);
  expect(game.ask('C2S_WMRecall', { Id, CId: RECALL }).Ret).toBe(1);
  expect([march().Arrow, march().End]).toEqual([ArrowType.Return, game.user.WorldMap.Obj?.Pos]);
  expect(march().Sta, 'not from the target').not.toEqual(End);
});

test('a city moves to free ground, but not onto others or while its armies are out', () => {
  const home = game.user.WorldMap.Obj?.Pos;
  const move = (Pos: WorldMapData['Pos']) => game.ask('C2S_WMMoveCity', { CId: MOVE, Pos }).Ret;
  const other = game
    .ask('C2S_WMList', { Pos: home ?? { X: 0, Y: 0 } })
    .List.find((one) => one.Type === MapObjType.Player && one.UId !== 100_001);
  expect([move(other?.Pos ?? { X: 0, Y: 0 }), game.user.WorldMap.Obj?.Pos]).toEqual([0, home]);
  const free = Array.from({ length: 600 }, (_, i) => ({
    X: (home?.X ?? 0) + (i % 20) - 10,
    Y: (home?.Y ?? 0) + Math.floor(i / 20) - 15,
  }));
  const place = free.find((one) => move(one) === 1);
  expect(game.user.WorldMap.Obj?.Pos).toEqual(place);
  expect([place && move(place), owned(game.player, MOVE)], 'where it stands already').toEqual([0, 1]);
  attack();
  expect(move(home ?? { X: 0, Y: 0 })).toBe(0);
});
