// Who loses his city's defence may be held captive: his captor gains by it, until he pays, fights or is let go.
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { GameReplies } from '#protocol/catalogue';
import type { Point } from '#protocol/common';
import { ArmType } from '#protocol/records/battle';
import { BuildType } from '#protocol/records/city';
import { TokenType } from '#protocol/records/item';
import { MailCapture, MailType } from '#protocol/records/mail';
import { ArrowType, MapObjType, type MarchData } from '#protocol/records/world';
import { sampleUser } from '#protocol/samples/user';
import { rowOf } from '../../../content/city/buildings';
import { cityTables } from '../../../content/city/tables';
import { troopRow } from '../../../content/city/troops';
import { addUnit } from '../city/board';
import * as captives from '../features/captives';
import { allHouses } from '../features/city/houses';
import * as mail from '../features/mail';
import * as marches from '../features/world/marches';
import * as world from '../features/world/world';
import { now, type Player } from '../players';
import { itemOf, owned } from '../purse';
import { playWith } from '../testing';
import { moveCity } from './relocation';
import { worldBy } from './World';

const ROW = troopRow(ArmType.Infantry, 7);
const GOLD = itemOf(TokenType.Gold);
const army = (Num: number) => ({ Plan: [{ CId: ROW, Num, Hp: 0 }], GodId: 0 });
const HOME = 50_000;

let game: ReturnType<typeof playWith>;
let victim: Player;

beforeEach(() => {
  vi.useFakeTimers();
  game = playWith([world, marches, mail, captives], { UserID: 100_001, Name: 'Mira' });
  victim = {
    world: 1,
    user: sampleUser({ UserID: 100_002, Name: 'Tom' }, now()),
    features: {},
    lastSeen: now(),
  };
  world.begin(victim);
  game.others.push(victim);
  for (const { user } of [game.player, victim]) user.MainCity.List = {};
  game.user.MainCity.Square = { [ROW]: { CId: ROW, Num: HOME, Standby: HOME, SetOut: 0, Hurt: 0 } };
  addUnit(game.player, { Type: MapObjType.Build, CId: rowOf(BuildType.Prison, 1), Pos: { X: 1, Y: 1 } });
  victim.user.Tokens[TokenType.Gold] = 100_000;
});
afterEach(() => {
  vi.useRealTimers();
});

const waiting = () => game.user.MainCity.Square?.[ROW]?.Standby;
const last = <Name extends keyof GameReplies>(name: Name) => game.news(name).at(-1);
const captive = () => Object.values(game.user.Capture.List ?? {})[0];

/** Beats him at home, and waits until the army is back. */
function beat(): void {
  const Pos = victim.user.WorldMap.Obj?.Pos ?? { X: 0, Y: 0 };
  expect(game.ask('C2S_WMAttack', { Pos, Info: army(1000) }).Ret).toBe(1);
  for (const arrow of [ArrowType.Go, ArrowType.Return]) {
    const march = Object.values(game.user.WorldMap.Marches ?? {})[0] as MarchData;
    expect(march.Arrow).toBe(arrow);
    vi.advanceTimersByTime((march.ETime - now() + 1) * 1000);
  }
}

const worthOfVictim = (): number =>
  cityTables.Capture.find(({ Id }) => Id === victim.user.MainLv)?.Money[0]?.[1] ?? 0;

const take = (Gold: number) =>
  game.ask('C2S_CaptureSet', { UId: 100_002, Gold, MailId: '', Info: army(500) }).Ret;

test('a ransom is fair; its payment frees the captive and sends the guards home', () => {
  expect(take(500), 'he was never beaten').toBe(0);
  beat();
  expect(last('S2C_CaptureTrigger')).toMatchObject({
    Player: { UId: 100_002, UName: 'Tom' },
    MailId: expect.stringMatching(/./),
  });
  const worth = worthOfVictim();
  addUnit(victim, { Type: MapObjType.Build, CId: rowOf(BuildType.House, 6), Pos: { X: 1, Y: 1 } });
  const yielded = allHouses(victim);
  expect([take(worth * 2), take(worth), waiting()]).toEqual([0, 1, HOME - 500]);
  expect(allHouses(victim), 'his captor takes part of it').toBeLessThan(0.8 * yielded);
  expect(victim.user.Capture.Master).toMatchObject({ Obj: { UId: 100_001 }, Money: [[GOLD, worth]] });
  expect(victim.user.WorldMap.Obj?.Master).toMatchObject({ UId: 100_001 });

  vi.advanceTimersByTime(10 * 60_000);
  const [prison = ''] = Object.keys(game.user.Capture.List ?? {});
  expect(game.ask('C2S_CaptureTax', { BId: prison })).toMatchObject({
    Ret: 1,
    Gold: 10 * (captive()?.Tax ?? 0),
  });
  const before = [owned(game.player, GOLD), owned(victim, GOLD)];
  // His captor may be at war elsewhere.
  game.player.abroad = -1;
  const pay = captives.answers(game.services).C2S_CaptureTurnIn;
  expect(pay?.(victim, {}, game.push)).toEqual({ Ret: 1 });
  expect([owned(game.player, GOLD), owned(victim, GOLD)]).toEqual([before[0]! + worth, before[1]! - worth]);
  expect([captive(), victim.user.Capture.Master, waiting()]).toEqual([undefined, undefined, HOME]);
  expect(allHouses(victim)).toBe(yielded);

  const told = game
    .news('S2C_MailEvent')
    .flatMap(({ TitleD: { Type, SType, Title } }) => (Type === MailType.Capture ? [[SType, Title]] : []));
  expect(told, 'both hear how it began and ended').toEqual([
    [MailCapture.Win, 'captive.title.1|#Tom'],
    [MailCapture.Hit, 'captive.title.2|#Mira'],
    [MailCapture.Loss, 'captive.title.3|#Tom'],
    [MailCapture.TLoss, 'captive.title.4|#Mira'],
  ]);
});

test('he is held for half a day at most, and is then left alone for a while', () => {
  beat();
  expect(take(worthOfVictim())).toBe(1);
  vi.advanceTimersByTime(12 * 3_600_000 + 2000);
  expect([captive(), victim.user.Capture.Master]).toEqual([undefined, undefined]);
  game.pushed.length = 0;
  beat();
  expect(last('S2C_CaptureTrigger')).toBeUndefined();
});

test('whose city moves is found there by his captor', () => {
  const moveTo = (place: Point): void => moveCity(worldBy(game.services, 1), victim, place, game.push);
  beat();
  const refuge = { X: 100, Y: 280 };
  moveTo(refuge);
  expect(take(worthOfVictim())).toBe(1);
  expect(captive()?.Obj.Pos, 'also before he was taken').toEqual(refuge);
  const place = { X: 130, Y: 300 };
  moveTo(place);
  expect([captive()?.Obj.Pos, last('S2C_CaptureUp')?.Obj.Obj.Pos]).toEqual([place, place]);
});

test('who pulls down the prison sets him free, and has his guards back', () => {
  beat();
  expect(take(worthOfVictim())).toBe(1);
  const Ids = Object.keys(game.user.Capture.List ?? {});
  game.did('C2S_MCDel', { Id: Ids[0] }, { Ret: 1, Ids });
  expect([captive(), victim.user.Capture.Master, waiting()]).toEqual([undefined, undefined, HOME]);
});

test('of a captor who does not play one is free, too, by gold, arms or time', () => {
  const { user, player } = game;
  user.Tokens[TokenType.Gold] = 100_000;
  user.MainCity.Square = { [ROW]: { CId: ROW, Num: HOME, Standby: HOME, SetOut: 0, Hurt: 0 } };
  const beHeld = (): void => {
    captives.enrich(player);
    const { Master } = user.Capture;
    if (Master) Master.Info = { Plan: [{ Arm: { CId: ROW, Num: 300, Alive: 300 } }] };
  };
  const isFree = (): boolean => !user.Capture.Master;
  beHeld();
  expect([game.ask('C2S_CaptureTurnIn', {}).Ret, isFree(), owned(player, GOLD)]).toEqual([1, true, 46_000]);
  beHeld();
  const fight = (Num: number): unknown => game.ask('C2S_CaptureFightBack', { Info: army(Num) }).Win;
  expect([fight(20), isFree(), fight(1000), isFree()]).toEqual([false, false, true, true]);
  beHeld();
  vi.advanceTimersByTime(12 * 3_600_000);
  expect(isFree()).toBe(true);
});

test('an ally who beats the guards frees him; others may not try', () => {
  beat();
  expect(take(worthOfVictim())).toBe(1);
  const ally: Player = {
    world: 1,
    features: {},
    lastSeen: now(),
    user: sampleUser({ UserID: 100_003, Name: 'Ida', Attr: { MarchQueue: 2 } }, now()),
  };
  world.begin(ally);
  game.others.push(ally);
  ally.user.MainCity.Square = { [ROW]: { CId: ROW, Num: HOME, Standby: HOME, SetOut: 0, Hurt: 0 } };
  const help = (): number => {
    const Pos = victim.user.WorldMap.Obj?.Pos ?? { X: 0, Y: 0 };
    game.askAs(ally, 'C2S_WMCaptureHelp', { Pos, Info: army(5000) });
    return Object.keys(ally.user.WorldMap.Marches ?? {}).length;
  };
  expect(help()).toBe(0);
  for (const { user } of [ally, victim]) Object.assign(user, { GangId: 7, GangCode: 'ABC' });
  expect(help()).toBe(1);
  vi.advanceTimersByTime(3_600_000);
  expect([captive(), victim.user.Capture.Master, waiting()]).toEqual([undefined, undefined, HOME]);
});
