// A ruler who earns everything himself, an hour on the first day and less on the others, with a clock that runs ahead:
// each day brings him something, and after a week there's still much to want.
import { beforeAll, expect, test } from 'vitest';
import { fight } from '#battle/field/testing';
import { useTables } from '#data/testing';
import type { BattleArm, BattleInfoEx } from '#protocol/records/battle';
import { ArmState, BuildType, type MainCityObj } from '#protocol/records/city';
import { TokenType } from '#protocol/records/item';
import { TaskState } from '#protocol/records/task';
import { CollectType, MapObjType } from '#protocol/records/world';
import { lockedAreas } from '../../../content/city/areas';
import { LEVELS } from '../../../content/city/buildings';
import { cityTables } from '../../../content/city/tables';
import { now, pass } from '../../clock';
import { NEWCOMER } from '../beginnings';
import { beginDay } from '../day';
import { capacityOf } from '../features/battle/battle';
import { findFeatures } from '../features/index';
import { playWith } from '../testing';
import { placeNear, unitsOf } from './board';
import { building, troops } from './rows';

const DAYS = 7;
/** s: between two looks at everything, and of play on the first day and on the others. */
const ROUND = 600;
/**
 * Play runs in whole rounds of ROUND: 3600 s make 6 of them, and 2700 s make 5, since the fifth
 * starts at 2400 s. A later day therefore plays for 3000 s.
 */
const PLAYED = { first: 3600, later: 2700 };
const HOUR = 3600;
const CAMPS = [BuildType.InfantryCamp, BuildType.CavalryCamp, BuildType.ArcherCamp];

beforeAll(() => {
  const { Arms, ArmAttr } = cityTables;
  useTables({ Arms, ArmAttr });
});

const features = [...(await findFeatures()).values()];
/**
 * The clone keeps the shared NEWCOMER unchanged while the week alters this user. All helpers below
 * act on this one player, so each day goes on from the last.
 */
const { player, user, ask, push } = playWith(features, structuredClone(NEWCOMER));

const units = (): MainCityObj[] => Object.values(unitsOf(player));
/**
 * A unit whose State isn't 0 is passed over, so a damaged building counts as not there.
 */
const find = (type: BuildType): MainCityObj | undefined =>
  units().find((unit) => unit.Type === MapObjType.Build && building(unit.CId)?.Type === type && !unit.State);
const build = (Type: BuildType): unknown => {
  const place = placeNear(player, { X: 12, Y: 50 }, 4);
  return place && ask('C2S_MCBuild', { Type, Pos: [place] });
};

/**
 * Each filter makes a new array before the first request, so the loops hold even if an answer
 * changes the task lists.
 */
function claim(): void {
  const isDone = ({ Do }: { Do: TaskState }): boolean => Do === TaskState.Done;
  for (const { Id } of user.MTaskDatas.filter(isDone)) ask('C2S_MTaskOk', { MTaskId: Id });
  for (const { Id } of user.PTaskDatas.filter(isDone)) ask('C2S_PTaskOk', { PTaskId: Id });
  for (const { Id } of user.DTaskDatas.filter(isDone)) ask('C2S_DTaskOk', { DTaskId: Id });
  ask('C2S_Harveste', {});
  ask('C2S_HarvesterHuiFu', {});
  // The loop counts on each C2S_Tax raising TaxTHit; nothing else ends it before 5.
  if (find(BuildType.TaxHall)) while (user.TaxTHit < 5) ask('C2S_Tax', {});
}

function heal(): void {
  for (const { Id, ArmState: state } of units()) if (state === ArmState.Hurt) ask('C2S_HospitalHurt', { Id });
  ask('C2S_HospitalRepair', { Type: -1 });
}

/** The palace leads; the camps keep up with it. */
function grow(): void {
  // Repairs come first because find overlooks damaged units: the loop below would ask for a second
  // building of that type instead of raising the first.
  for (const { Id } of units().filter(({ State }) => State === 1)) ask('C2S_MCRepair', { BId: Id });
  // The order decides who gets scarce goods: the palace asks first, and the house after the loop
  // gets what remains.
  for (const type of [BuildType.MainCity, ...CAMPS, BuildType.Hospital]) {
    const unit = find(type);
    if (unit) ask('C2S_BuildLevel', { Type: 0, CId: unit.CId });
    else build(type);
  }
  build(BuildType.House);
}

/** While the next area is paid for: soldiers grow only as far as research goes, and after a week they would be too weak. */
function learn(): void {
  if (Object.keys(user.Chapter.List ?? {}).length === 0) return;
  // CId is read once for each line, so both requests name the same row even if the first one moves
  // the line on.
  for (const { CId } of Object.values(user.College.List ?? {})) {
    ask('C2S_CollegeLevel', { CId, Type: 0 });
    ask('C2S_ArmEnhance', { CId, Type: 0, Conf: 0, Num: 0 });
  }
}

const isReady = ({ Type, ArmState: state, State }: MainCityObj): boolean =>
  state === ArmState.Standby && State === 0 && (Type === MapObjType.Arm || Type === MapObjType.Build);

/** All that are alike join two by two. */
function merge(): void {
  const alike = new Map<string, MainCityObj[]>();
  for (const unit of units().filter(isReady)) {
    // Troops and buildings have rows with the same numbers, so the key needs Type as well as CId.
    const kind = `${unit.Type}_${unit.CId}`;
    alike.set(kind, [...(alike.get(kind) ?? []), unit]);
  }
  for (const all of alike.values()) {
    // An odd one stays out: of 5 alike, 2 pairs use the first 4, whose first 2 places go out as
    // Pos and the other 2 as FreePos.
    const pairs = Math.floor(all.length / 2);
    const places = all.slice(0, 2 * pairs).map(({ Pos }) => Pos);
    const Ids = all.slice(0, 2 * pairs).map(({ Id }) => Id);
    if (pairs > 0)
      ask('C2S_MCMerge', { Ids, Pos: places.slice(0, pairs), FreePos: places.slice(pairs), ActKey: 0 });
  }
}

function train(): void {
  // Types without a standing camp drop out. The place is looked up anew after each soldier, until
  // none is free near the camp or a request is refused.
  for (const camp of CAMPS.flatMap((type) => find(type) ?? []))
    for (let place = placeNear(player, camp.Pos, 1); place; place = placeNear(player, camp.Pos, 1))
      if (ask('C2S_ArmMakeEx', { BId: camp.Id, Pos: place }).Ret !== 1) break;
  // Merging waits until all camps have trained, so soldiers of this round can pair up too.
  merge();
}

/** The best soldiers who are at home, as many as may go. */
function army(most: number): BattleArm[] {
  const amounts = new Map<number, number>();
  const soldiers = units().filter((unit) => unit.Type === MapObjType.Arm && isReady(unit));
  soldiers.sort((a, b) => (troops(b.CId)?.Level ?? 0) - (troops(a.CId)?.Level ?? 0));
  // The map keeps the order of insertion, so the highest levels stay in front for the cut to six
  // kinds below. That cut can leave fewer than `most` soldiers.
  for (const { CId } of soldiers.slice(0, most)) amounts.set(CId, (amounts.get(CId) ?? 0) + 1);
  return [...amounts].slice(0, 6).map(([CId, Num]) => ({ CId, Num, Hp: 0, Type: troops(CId)?.Type ?? 0 }));
}

const powerOf = ({ Info: { Plan = [] } }: BattleInfoEx): number =>
  Plan.reduce((sum, { CId, Num }) => sum + (troops(CId)?.Power ?? 0) * Num, 0);

/** Opens the next area, and fights for it as soon as he is as strong as its guards. */
function conquer(): void {
  // With 3 areas unlocked, the next has order 4. Past the last area, find gives undefined and no
  // unlocking is asked for.
  const order = (user.MainCity.Unlock?.length ?? 0) + 1;
  const area = lockedAreas.find((one) => one.order === order);
  const [open] = Object.values(user.Chapter.List ?? {});
  if (!open && area) ask('C2S_MCUnlock', { Idx: area.id });
  // `open` was read before C2S_MCUnlock, so an area unlocked just now isn't in it; its order
  // stands in for the CId.
  const CId = open?.CId ?? order;
  const Plan = army(capacityOf(player, []));
  const { Ret, BattleToken, AttInfo, DefInfo } = ask('C2S_ChapterBattleEx', {
    CId,
    Info: { Plan, GodId: 0 },
  });
  // Equal power is enough to fight. Otherwise no result is reported, and the next round tries
  // again with whatever army there is then.
  if (Ret !== 1 || powerOf(AttInfo as BattleInfoEx) < powerOf(DefInfo as BattleInfoEx)) return;
  const { isWon: Win, left } = fight(AttInfo, DefInfo, 7919 * order);
  // `left` is the share that survives: of 10 soldiers with 0.7 left, 3 are lost.
  const Loss = Object.fromEntries(Plan.map((arm) => [arm.CId, Math.round(arm.Num * (1 - left))]));
  ask('C2S_ChapterBattleRet', { BattleToken, CId, Win, Loss });
}

/** Each army fetches over night what there's least of. */
function gather(): void {
  const fields = [CollectType.Food, CollectType.Wood, CollectType.Iron];
  const stock = [TokenType.Food, TokenType.Wood, TokenType.Iron].map((type) => user.Tokens[type] ?? 0);
  // Indexing by a - 1 needs Food, Wood and Iron to be 1, 2 and 3 in CollectType, in the order of
  // `stock`. Stocks of 500, 200 and 900 give wood, food, iron.
  const rarest = fields.sort((a, b) => (stock[a - 1] ?? 0) - (stock[b - 1] ?? 0));
  for (const SType of rarest) {
    const { Pos } = ask('C2S_WMSearch', { Type: MapObjType.Resource, SType, CId: user.MainLv });
    // The army is picked anew for each field, so the rarest good has first choice of the soldiers
    // at home.
    ask('C2S_WMAttack', { Pos, Info: { Plan: army(8), GodId: 0 } });
  }
}

function play(seconds: number): void {
  for (let time = 0; time < seconds; time += ROUND) {
    // Claiming comes first so that grow, learn and train can spend the income; training comes
    // before conquer so that new soldiers can march at once.
    for (const act of [claim, heal, grow, learn, train, conquer]) act();
    pass(ROUND);
  }
  // Gathering waits for the end of play, when conquer no longer needs the soldiers that day.
  gather();
}

test('each day of the first week brings something, and leaves something to want', () => {
  const days = Array.from({ length: DAYS }, (_, day) => {
    const begun = now();
    play(day === 0 ? PLAYED.first : PLAYED.later);
    // The first day takes 23 more hours. A later one takes 24 after its 3000 s, as 23 would end at
    // 85,800 s, short of the 86,400 s of a day.
    while (now() < begun + 24 * HOUR) pass(HOUR);
    beginDay(user);
    for (const { newDay } of features) newDay?.(player, push);
    return { palace: user.MainLv, areas: user.MainCity.Unlock?.length ?? 0, ruler: user.IdentityLv };
  });
  const reached = days.map(({ palace, areas, ruler }) => palace + areas + ruler);
  // One quiet day is allowed, two in a row aren't: sums of 10, 12, 12, 13 pass, while 10, 12, 12,
  // 12 fail on the last day.
  const idle = reached.filter((sum, day) => day > 1 && sum === reached[day - 2]);
  expect(idle, 'two days that brought nothing').toEqual([]);
  const [first, last] = [days[0], days.at(-1)];
  expect(first?.palace).toBeLessThan(6);
  expect(first?.areas).toBeGreaterThan(7);
  expect(last?.palace).toBeLessThan(LEVELS);
  expect(last?.areas).toBeLessThan(lockedAreas.length);
});
