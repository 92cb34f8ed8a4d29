// The city's rules as a player meets them: what he asks for, what comes back, and what he has afterwards.
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { GameRequests } from '#protocol/catalogue';
import { ArmType } from '#protocol/records/battle';
import { ArmState, BuildType } from '#protocol/records/city';
import { TokenType } from '#protocol/records/item';
import { MapObjType } from '#protocol/records/world';
import { lockedAreas } from '../../../content/city/areas';
import { LEVELS, rowOf } from '../../../content/city/buildings';
import { troopRow } from '../../../content/city/troops';
import { talentTables } from '../../../content/rules/talents';
import { openAccounts } from '../../login/accounts';
import type { Answers, Push } from '../answers';
import { SETTLED } from '../beginnings';
import { answersOf, findFeatures } from '../features/index';
import { now, openPlayers, type Player } from '../players';
import { itemOf, owned } from '../purse';
import { comeHome } from '../world/armies';
import { addUnit, placeNear, roomIn, sizeOf, unitsOf } from './board';
import { building } from './rows';
import { countPower, learn } from './standing';

/**
 * The process number keeps test runs that go on side by side out of each other's folder.
 */
const folder = join(tmpdir(), `city-${process.pid}`);
const features = await findFeatures();
const players = openPlayers(folder, features);
/**
 * For functions that are called directly, and for messages outside a request: they go nowhere, so
 * `pushed` holds just what `ask` recorded.
 */
const silent: Push = Object.assign(() => {}, { after: () => {}, all: () => {} });
const answers = answersOf(features, {
  players,
  accounts: openAccounts(folder),
  isOnline: () => true,
  pushTo: () => silent,
  did: () => {},
});
let player: Player;
let pushed: string[];
/**
 * Counted up and not reset between tests, so that each one enters with an account of its own.
 */
let accounts = 0;

beforeEach(() => {
  // Before the player enters, so that the times written into his new city come from the same clock
  // that `wait` moves on.
  vi.useFakeTimers();
  player = players.enter(++accounts, 1, SETTLED);
  pushed = [];
});
afterEach(() => {
  vi.useRealTimers();
});

/** Asks as the client does; `Ret` 1 is yes. */
function ask<Name extends keyof GameRequests & keyof Answers>(name: Name, request: GameRequests[Name]) {
  // It looks up the variable `pushed` at each call. A handler that keeps this push for later
  // therefore writes into whichever list is current then, even after a test has put a new one
  // there.
  const push = ((message: string) => pushed.push(message)) as unknown as Push;
  // Messages meant to follow the reply land in the same list, in the order in which they were
  // sent.
  push.after = push;
  // The map has optional entries, so the type has to be asserted; a name that no feature answers
  // fails at the call below.
  const answer = answers[name] as (
    player: Player,
    request: GameRequests[Name],
    push: Push,
  ) => ReturnType<NonNullable<Answers[Name]>>;
  return answer(player, request, push) as NonNullable<ReturnType<NonNullable<Answers[Name]>>>;
}

const GOLD = itemOf(TokenType.Gold);
const gold = (): number => owned(player, GOLD);
/**
 * Timers that fall due within this time run before it returns.
 */
const wait = (seconds: number): void => void vi.advanceTimersByTime(seconds * 1000);
/**
 * The first one of its type, whatever its level; undefined while there is none.
 */
const unitOf = (type: BuildType) =>
  Object.values(unitsOf(player)).find(
    (unit) => unit.Type === MapObjType.Build && building(unit.CId)?.Type === type,
  );
/**
 * Looked up anew each time, since each test has another player.
 */
const palace = () => unitOf(BuildType.MainCity);
/**
 * The same place comes back until something stands on it, so two calls in a row name one tile.
 * With no room at all it falls back to 0, 0.
 */
const free = (size: number) => placeNear(player, palace()?.Pos ?? { X: 0, Y: 0 }, size) ?? { X: 0, Y: 0 };
/**
 * Puts a soldier straight into the city, without camp, supplies or price. What it returns is the
 * unit in the player's own list, so a test can read his later state from it.
 */
const recruit = (level = 1, state = ArmState.Standby) =>
  addUnit(player, {
    Type: MapObjType.Arm,
    CId: troopRow(ArmType.Infantry, level),
    Pos: free(1),
    ArmState: state,
  });

test('the first city stands on open ground, nothing on top of another', () => {
  // Each unit is left out of the reckoning while its own place is tested, or it would stand in its
  // own way.
  const overlapping = Object.values(unitsOf(player)).filter(
    (unit) => !roomIn(player, [unit.Id])(unit.Pos, sizeOf(unit)),
  );
  expect(overlapping).toEqual([]);
});

test('a house is paid for, stands before it is announced, and gives gold every minute', () => {
  const before = gold();
  const reply = ask('C2S_MCBuild', { Type: BuildType.House, Pos: [free(4)] });
  expect(reply).toMatchObject({ Ret: 1, Id: expect.stringMatching(/\d/) });
  expect(pushed).toContain('S2C_MCUp');
  // The second number of the first cost entry is the amount of gold.
  const [, price = 0] = building(rowOf(BuildType.House, 1))?.Cost[0] ?? [];
  expect(gold()).toBe(before - price);
  // No full minute has passed, so there is nothing to fetch and the request is refused.
  expect(ask('C2S_HouseGet', { BId: reply.Id })).toMatchObject({ Ret: 0, Gold: 0 });
  wait(60);
  expect(ask('C2S_HouseGet', { BId: reply.Id })).toMatchObject({ Ret: 1, Gold: 5 });
  expect(gold()).toBe(before - price + 5);
});

// The requests are functions because this table is built when the tests are collected, before
// `beforeEach` has made a player whose city `palace` and `free` could look at.
test.each<[string, () => { Type: BuildType; Pos: { X: number; Y: number }[] }]>([
  ['on the palace', () => ({ Type: BuildType.House, Pos: [palace()?.Pos ?? free(4)] })],
  ['in the mist', () => ({ Type: BuildType.House, Pos: [{ X: 4, Y: 40 }] })],
  ['twice on one place', () => ({ Type: BuildType.House, Pos: [free(4), free(4)] })],
  ['a second camp', () => ({ Type: BuildType.InfantryCamp, Pos: [free(4)] })],
  ['what the city is too small for', () => ({ Type: BuildType.Arena, Pos: [free(4)] })],
  ['what is only found', () => ({ Type: BuildType.Research, Pos: [free(4)] })],
])('nothing is built %s, and nothing is paid', (_, request) => {
  // Both are compared, since a refusal that had already taken the gold or placed a unit would be
  // as wrong as a yes.
  const before = [gold(), Object.keys(unitsOf(player)).length];
  expect(ask('C2S_MCBuild', request())).toMatchObject({ Ret: 0 });
  expect([gold(), Object.keys(unitsOf(player)).length]).toEqual(before);
});

test('each new ruler has a purse of his own', () => {
  const [one, other] = [players.enter(++accounts, 1), players.enter(++accounts, 1)];
  // Emptied in place: if both had been handed the same array of tokens, the other's purse would be
  // empty now as well.
  one.user.Tokens.fill(0);
  expect(owned(other, GOLD)).toBeGreaterThan(0);
});

test('who joins two houses or soldiers is stronger than before, on every level', () => {
  const powerWith = (
    row: (level: number) => { Type: MapObjType; CId: number },
    level: number,
    amount: number,
  ): number => {
    // `free` is asked again for each unit, after the one before it has been added, so they stand
    // on different tiles.
    const units = Array.from({ length: amount }, () => addUnit(player, { Pos: free(1), ...row(level) }));
    countPower(player);
    const power = player.user.Power.Sum;
    // Power is the sum over the city, so the units have to go before the next measurement; what
    // else stands there then weighs the same on both sides of the comparison.
    for (const { Id } of units) delete unitsOf(player)[Id];
    return power;
  };
  const house = (level: number) => ({ Type: MapObjType.Build, CId: rowOf(BuildType.House, level) });
  const rider = (level: number) => ({ Type: MapObjType.Arm, CId: troopRow(ArmType.Cavalry, level) });
  for (const row of [house, rider])
    for (let level = 1; level < LEVELS; level++)
      expect(powerWith(row, level + 1, 1)).toBeGreaterThan(powerWith(row, level, 2));
});

test('a ruler learns until the last level that there is', () => {
  const { user } = player;
  const last = talentTables.Identity.length;
  // One level below the last, so the huge gain has to cross the final step and then stop:
  // experience ends at the last row's amount instead of running past it.
  Object.assign(user, { IdentityLv: last - 1, Exp: 0 });
  learn(player, 1e12, silent);
  expect([user.IdentityLv, user.Exp]).toEqual([last, talentTables.Identity.at(-1)?.Exp]);
});

test('a unit moves where there is room, and changes places only with one of its size', () => {
  const [soldier, other] = [recruit(), recruit()];
  // `from` is the very object that the soldier holds. Moving has to give him another one, for if
  // it were changed in place, the last check of this test would fail.
  const [from, to] = [soldier.Pos, free(1)];
  expect(ask('C2S_MCMove', { Id: soldier.Id, Pos: to, ActKey: 7 })).toMatchObject({
    Ret: 1,
    Pos: to,
    ActKey: 7,
  });
  // A refusal names the place where the unit still stands, which is `to` after the move before.
  expect(ask('C2S_MCMove', { Id: soldier.Id, Pos: other.Pos, ActKey: 8 })).toMatchObject({ Ret: 0, Pos: to });
  expect(ask('C2S_MCSwap', { Id: soldier.Id, TId: other.Id, ActKey: 9 }).Ret).toBe(1);
  // The soldier stood on `to`, so that is where the other one is after the exchange.
  expect(other.Pos).toEqual(to);
  // The palace covers more tiles than a soldier, so these two can't change places.
  expect(ask('C2S_MCSwap', { Id: soldier.Id, TId: palace()?.Id ?? '', ActKey: 9 }).Ret).toBe(0);
  expect(from).not.toEqual(soldier.Pos);
});

test('five alike make two of the next level and one that stays; others are refused', () => {
  const five = Array.from({ length: 5 }, () => recruit());
  const places = five.map(({ Pos }) => Pos);
  const Ids = five.map(({ Id }) => Id);
  // Three places for the units that remain, two for those that become free.
  const request = { Ids, Pos: places.slice(0, 3), FreePos: places.slice(3), ActKey: 3 };
  const { Objs, Dels, Ret } = ask('C2S_MCMerge', request);
  expect(Ret).toBe(1);
  // The last three digits of a troop's CId are its level: two pairs of level 1 became two of level
  // 2, and the fifth stayed as he was.
  expect(Objs.map(({ CId }) => CId % 1000)).toEqual([2, 2, 1]);
  expect(Dels).toHaveLength(2);

  // These three are of levels 2, 2 and 1, so they are no longer alike.
  const again = { ...request, Ids: Objs.map(({ Id }) => Id), ActKey: 4 };
  expect(ask('C2S_MCMerge', again)).toMatchObject({ Ret: 0, ActKey: 4 });
  // Alike, but of level 5: being alike isn't enough here.
  const best = [recruit(5), recruit(5)];
  const beyond = { Ids: best.map(({ Id }) => Id), Pos: [best[0]?.Pos ?? free(1)], FreePos: [], ActKey: 5 };
  expect(ask('C2S_MCMerge', beyond).Ret).toBe(0);
});

test('the palace grows when the camp has kept up, and the player with it', () => {
  const CId = palace()?.CId ?? 0;
  // The camp is still on level 1 and holds the palace back; once it has grown, the same request is
  // granted.
  expect(ask('C2S_BuildLevel', { Type: 0, CId }).Ret).toBe(0);
  expect(ask('C2S_BuildLevel', { Type: 0, CId: rowOf(BuildType.InfantryCamp, 1) }).Ret).toBe(1);
  expect(ask('C2S_BuildLevel', { Type: 0, CId })).toMatchObject({ Ret: 1, CId: CId + 1 });
  expect(player.user.MainLv).toBe(3);
  // The camp can't outgrow the palace.
  for (const level of [2, 3]) ask('C2S_BuildLevel', { Type: 0, CId: rowOf(BuildType.InfantryCamp, level) });
  // The step from 2 to 3 was granted, the one from 3 to 4 refused, as the palace is on 3.
  expect(unitOf(BuildType.InfantryCamp)?.CId).toBe(rowOf(BuildType.InfantryCamp, 3));
});

test('above level 5 a camp grows as far as research allows', () => {
  const CId = rowOf(BuildType.InfantryCamp, 5);
  // Camp, palace level and purse are set by hand, so that research is the one thing left that can
  // refuse.
  Object.assign(unitOf(BuildType.InfantryCamp) ?? {}, { CId });
  player.user.MainLv = LEVELS;
  Object.assign(player.user.Tokens, { [TokenType.Gold]: 1e7, [TokenType.Wood]: 1e7, [TokenType.Iron]: 1e7 });
  const grow = (from: number) => ask('C2S_BuildLevel', { Type: 0, CId: from }).Ret;
  expect(grow(CId)).toBe(0);
  for (const line of [2001, 6001]) expect(ask('C2S_CollegeLevel', { CId: line, Type: 0 }).Ret).toBe(1);
  // Evaluated from left to right: the camp goes from 5 to 6, and the step from 6 to 7 is refused,
  // for each line of research has been raised just once.
  expect([grow(CId), grow(CId + 1)]).toEqual([1, 0]);
});

test('premium currency pays only for what is missing', () => {
  const CId = rowOf(BuildType.InfantryCamp, 1);
  Object.assign(player.user.Tokens, { [TokenType.Gold]: 300, [TokenType.BindGold]: 0 });
  const cash = player.user.Tokens[TokenType.Cash] ?? 0;
  expect(ask('C2S_BuildLevel', { Type: 0, CId }).Ret).toBe(0);
  // Type 1 spends the 300 gold first and takes 2 of the premium currency for the rest, where Type
  // 0 was refused.
  expect(ask('C2S_BuildLevel', { Type: 1, CId }).Ret).toBe(1);
  expect([gold(), player.user.Tokens[TokenType.Cash]]).toEqual([0, cash - 2]);
});

test('areas open in their order, and what lies in them can be repaired once their guards are beaten', () => {
  // Areas are numbered by their order from 1, so the next one is the number already open plus one.
  // The battle for it goes by this number, the unlocking by the area's id.
  const order = (player.user.MainCity.Unlock?.length ?? 0) + 1;
  const [next, later] = [order, order + 1].map((n) => lockedAreas.find((area) => area.order === n)?.id ?? 0);
  expect(ask('C2S_MCUnlock', { Idx: later ?? 0 }).Ret).toBe(0);
  expect(ask('C2S_MCUnlock', { Idx: next ?? 0 })).toMatchObject({
    Ret: 1,
    Unlock: expect.arrayContaining([next]),
  });
  expect(unitOf(BuildType.Research)).toBeUndefined();
  const soldier = recruit(1);
  const plan = (Num: number) => ({ GodId: 0, Plan: [{ CId: soldier.CId, Num }] });
  // Refused, since he doesn't have 999 such soldiers.
  expect(ask('C2S_ChapterBattleEx', { CId: order, Info: plan(999) }).Ret).toBe(0);
  const { BattleToken } = ask('C2S_ChapterBattleEx', { CId: order, Info: plan(1) });
  const report = { CId: order, BattleToken, Win: true, Loss: {} };
  // A wrong token leaves the open fight as it is, so the true report still counts afterwards.
  expect(ask('C2S_ChapterBattleRet', { ...report, BattleToken: 'made up' }).Ret).toBe(0);
  expect(ask('C2S_ChapterBattleRet', report)).toEqual({ Ret: 1, Win: true });
  // Whose line broke before the answer came asks again: he hears it, and is paid once.
  const paid = gold();
  // `endFight` knows the token as the one last reported and repeats the answer it kept, without
  // concluding the fight again.
  expect(ask('C2S_ChapterBattleRet', report)).toEqual({ Ret: 1, Win: true });
  expect(gold()).toBe(paid);
  const academy = unitOf(BuildType.Research);
  expect(academy?.State).toBe(1);
  const power = () => player.user.Power.Build;
  // Counted afresh, so that the comparison starts from the city with the ruin in it. After the
  // repair nothing is counted here: the request has to do that itself.
  countPower(player);
  const before = power();
  expect(ask('C2S_MCRepair', { BId: academy?.Id ?? '' }).Ret).toBe(1);
  expect(power(), 'ruins add nothing yet').toBeGreaterThan(before);
  expect(ask('C2S_MCRepair', { BId: academy?.Id ?? '' }).Ret).toBe(0);
});

test('a camp makes troops while supplies last, and gathers new ones', () => {
  const BId = unitOf(BuildType.InfantryCamp)?.Id ?? '';
  let made = 0;
  // The tile is asked for in each round, since the soldier just made stands on the last one.
  while (ask('C2S_ArmMakeEx', { BId, Pos: free(1) }).Ret === 1) made++;
  expect(made).toBe(24);
  wait(29);
  // One second too early. This refusal mustn't set the gathering back, or the single second that
  // follows wouldn't be enough.
  expect(ask('C2S_ArmMakeEx', { BId, Pos: free(1) }).Ret).toBe(0);
  wait(1);
  expect(ask('C2S_ArmMakeEx', { BId, Pos: free(1) }).Ret).toBe(1);
  expect(ask('C2S_ArmFastEx', { Type: BuildType.InfantryCamp, Idx: 0, Num: 1 }).Ret).toBe(1);
  expect(player.user.ArmVal.List?.[BuildType.InfantryCamp]?.Cur).toBe(100);
});

test('the wounded wait for a bed, are healed one after the other, and sooner for an item', () => {
  const wounded = [recruit(1, ArmState.Hurt), recruit(1, ArmState.Hurt)];
  const Id = wounded[0]?.Id ?? '';
  // There is no infirmary yet, so nobody can be taken in.
  expect(ask('C2S_HospitalHurt', { Id }).Ret).toBe(0);
  addUnit(player, { Type: MapObjType.Build, CId: rowOf(BuildType.Hospital, 1), Pos: free(4) });
  // Attributes count in ten-thousandths, so this makes two beds, one for each of the wounded.
  player.user.Attr.Hospital = 20_000;
  for (const one of wounded) expect(ask('C2S_HospitalHurt', { Id: one.Id }).Ret).toBe(1);
  // Both are infantry, so there is no rider to heal; -1 stands for no particular kind.
  expect(ask('C2S_HospitalRepair', { Type: ArmType.Cavalry }).Ret).toBe(0);
  expect(ask('C2S_HospitalRepair', { Type: -1 }).Ret).toBe(1);
  // Forgets what the requests sent, so that the list below holds just what the timer sends when
  // the first one is healed.
  pushed = [];
  wait(31);
  // The second one's healing begins when the first is done, so after 31 seconds he still lies
  // there.
  expect(wounded.map((one) => one.ArmState)).toEqual([ArmState.Standby, ArmState.Hospital]);
  // Who has lain outside since the city was new takes the free bed.
  expect(pushed).toEqual(['S2C_MCUp', 'S2C_HospitalDel', 'S2C_Hospital', 'S2C_MCUp']);
  expect(player.user.Hospital.Wait).toHaveLength(1);
  expect(ask('C2S_HospitalFast', { Idx: 3, Num: 1 }).Ret).toBe(1);
  expect(wounded[1]?.ArmState).toBe(ArmState.Standby);
});

test('with the card for life a drill ground takes everybody', () => {
  const Type = BuildType.InfantryGround;
  addUnit(player, { Type: MapObjType.Build, CId: rowOf(Type, 1), Pos: free(4) });
  // This attribute counts whole places, unlike the one for beds: 1 lets in one soldier.
  player.user.Attr.BSquare = 1;
  for (let i = 0; i < 3; i++) recruit();
  const held = () => Object.values(player.user.MainCity.Square ?? {}).reduce((sum, { Num }) => sum + Num, 0);
  ask('C2S_SquareIn', { Type });
  // `held` is read before the second request goes out: one is in, and the ground is full.
  expect([held(), ask('C2S_SquareIn', { Type }).Ret]).toEqual([1, 0]);
  player.user.LifeTime = 1;
  expect(ask('C2S_SquareIn', { Type }).Ret).toBe(1);
  // More than the three recruited here, as soldiers whom the city had from the start go in too.
  expect(held()).toBeGreaterThan(3);
});

test('who falls at home or away lies in the infirmary, and beside it once its beds are taken', () => {
  addUnit(player, { Type: MapObjType.Build, CId: rowOf(BuildType.Hospital, 1), Pos: free(4) });
  // One is for the soldier who lies in every new city.
  player.user.Attr.Hospital = 30_000;
  // Three on the map and two of the reserve are away, which makes the five who come back hurt
  // below.
  const fallen = [recruit(1, ArmState.SetOut), recruit(1, ArmState.SetOut), recruit(1, ArmState.SetOut)];
  const CId = fallen[0]?.CId ?? 0;
  const reserve = { CId, Num: 4, Standby: 2, SetOut: 2, Hurt: 0 };
  player.user.MainCity.Square = { [CId]: reserve };
  const Arm = { CId, Num: 5, Alive: 0, Hurt: 5, Loss: 0 };
  comeHome(player, { Plan: [{ Arm }] }, silent);
  // Nobody could heal him on the drill ground.
  expect(reserve).toMatchObject({ Standby: 4, SetOut: 0, Hurt: 0 });
  const states = fallen.map((one) => one.ArmState);
  // Three beds less the one already taken leave two; the third of the fallen stays hurt outside.
  expect(states).toEqual([ArmState.Hospital, ArmState.Hospital, ArmState.Hurt]);
  expect(player.user.Hospital.Wait).toHaveLength(3);
});

test('who falls in the battle for an area lies in the infirmary, and no building or box that has his number', () => {
  addUnit(player, { Type: MapObjType.Build, CId: rowOf(BuildType.Hospital, 1), Pos: free(4) });
  // A hundred beds, so that nobody has to stay outside for want of one.
  player.user.Attr.Hospital = 1_000_000;
  const { CId } = recruit(1);
  const area = (player.user.MainCity.Unlock?.length ?? 0) + 1;
  ask('C2S_MCUnlock', { Idx: lockedAreas.find(({ order }) => order === area)?.id ?? 0 });
  const Info = { GodId: 0, Plan: [{ CId, Num: 1 }] };
  const { BattleToken } = ask('C2S_ChapterBattleEx', { CId: area, Info });
  // Far more losses than the one soldier who was sent.
  ask('C2S_ChapterBattleRet', { CId: area, BattleToken, Win: false, Loss: { [CId]: 99 } });
  // Picked by number alone, whatever the type, since buildings and boxes can bear the same CId as
  // a troop. The comparison below then shows that only the armies among them lie in the infirmary.
  const known = Object.values(player.user.MainCity.List ?? {}).filter((unit) => unit.CId === CId);
  const lying = known.filter((unit) => unit.ArmState === ArmState.Hospital);
  expect(lying.length).toBeGreaterThan(0);
  expect(lying).toEqual(known.filter(({ Type }) => Type === MapObjType.Arm));
  expect(Object.keys(player.user.Chapter.List ?? {}), 'it is still to be won').toEqual([`${area}`]);
});

test('reserves go in as far as there is room, join, and come out on free tiles', () => {
  const Type = BuildType.InfantryGround;
  for (let i = 0; i < 3; i++) recruit();
  expect(ask('C2S_SquareIn', { Type }).Ret).toBe(0);
  addUnit(player, { Type: MapObjType.Build, CId: rowOf(Type, 1), Pos: free(4) });
  player.user.Attr.BSquare = 5;
  expect(ask('C2S_SquareIn', { Type }).Ret).toBe(1);
  const amounts = () =>
    Object.fromEntries(Object.values(player.user.MainCity.Square ?? {}).map((kind) => [kind.CId, kind.Num]));
  // Five places, though just three were recruited: troops already in the city fill the rest, one
  // of them of level 2.
  expect(amounts()).toEqual({ 1002: 1, 1001: 4 });
  // Four of level 1 make two of level 2. With the one already there that is three, of which two
  // make one of level 3 and one is left over.
  expect(ask('C2S_SquareMerge', { Type })).toMatchObject({ Ret: 1, Arms: { 1003: 1 } });
  expect(amounts()).toEqual({ 1002: 1, 1003: 1 });
  // The palace stands on that tile. The refusal takes nothing from the reserve, so the same
  // soldier can come out on a free one.
  expect(ask('C2S_SquareOut', { Type, Arms: { 1003: 1 }, Pos: [palace()?.Pos ?? free(1)] }).Ret).toBe(0);
  expect(ask('C2S_SquareOut', { Type, Arms: { 1003: 1 }, Pos: [free(1)] }).Ret).toBe(1);
  expect(ask('C2S_SquareDel', { Arms: { 1002: 2 } }).Ret).toBe(0);
  // A kind of which none is left disappears from the list instead of staying with 0, and the
  // refused dismissal took nobody.
  expect(amounts()).toEqual({ 1002: 1 });
});

test('the collector gathers while his wheel turns, and keeps it when it stops', () => {
  // The wheel hasn't been set going yet, so nothing has been gathered.
  expect(ask('C2S_Harveste', {}).Ret).toBe(0);
  expect(ask('C2S_HarvesterHuiFu', {})).toMatchObject({ Ret: 1, HarvesteTime: now() });
  wait(3600 * 10);
  // Setting the wheel going again mustn't wipe out what was gathered before it stopped.
  ask('C2S_HarvesterHuiFu', {});
  const { Gold } = ask('C2S_Harveste', {});
  const aMinute = 5 + 5 + 10;
  // Ten hours have passed, but the wheel turns for four: 20 a minute for 240 minutes makes 4800.
  expect(Gold).toBe(aMinute * 4 * 60);
  // The fetch before took everything, and no time has passed since.
  expect(ask('C2S_Harveste', {}).Ret).toBe(0);
});
