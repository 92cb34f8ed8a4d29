// What players do is counted, paid for and kept.
import { afterEach, expect, test, vi } from 'vitest';
import { TokenType } from '#protocol/records/item';
import { TaskState } from '#protocol/records/task';
import { MapObjType } from '#protocol/records/world';
import { sampleBag, sampleTokens } from '#protocol/samples/user';
import { kinds } from '../../../content/city/buildings';
import { VETERANS } from '../../worlds';
import { countResearch } from '../city/research';
import { countEquipment } from '../equipment';
import { now } from '../players';
import { playWith } from '../testing';
import * as veteran from './account/veteran';
import * as invitations from './activities/invitations';
import * as onlineGifts from './activities/onlineGifts';
import * as bag from './bag';
import * as city from './city/city';
import * as taxes from './city/taxes';
import * as profile from './profile';
import * as research from './research';
import * as shops from './shops/shops';
import * as talents from './talents';
import * as tasks from './tasks';

/**
 * The item that goods 201 put into the bag, ten for each one bought: the test of the shop buys two
 * and finds 20.
 */
const SPEED_UP = 100013;

// Several tests set the date with setSystemTime. Without this reset a date set in one test would
// still hold in the next.
afterEach(() => void vi.useRealTimers());

test('tasks follow what the player does, and pay once', () => {
  const { user, ask, did, pushed } = playWith([tasks], {
    MainLv: 1,
    MainCity: { Unlock: [55], List: {}, Square: {} },
  });
  // The record itself is kept here, not its state, so the later check of Do holds only if the
  // feature changes the same object in place.
  const train = user.MTaskDatas.find(({ Id }) => Id === 2);
  expect([train?.Do, ask('C2S_MTaskOk', { MTaskId: 2 })?.Ret]).toEqual([TaskState.Running, 0]);
  // Nothing here trains an army: did reports a request together with an answer made up by the
  // test. One refused training comes first, then three that succeeded, and after these the task is
  // done.
  did('C2S_ArmMakeEx', {}, { Ret: 0 });
  for (let i = 0; i < 3; i++) did('C2S_ArmMakeEx', {}, { Ret: 1 });
  expect(train?.Do).toBe(TaskState.Done);
  expect(pushed.map(([name]) => name)).toContain('S2C_NMTask');
  // Gold is read before the claim, so the comparison at the end shows that the reward was really
  // paid, not only that the task changed its state.
  const gold = user.Tokens[TokenType.Gold] ?? 0;
  expect(ask('C2S_MTaskOk', { MTaskId: 2 })).toMatchObject({
    Ret: 1,
    TaskData: { Id: 2, Do: TaskState.Rewarded },
  });
  expect(ask('C2S_MTaskOk', { MTaskId: 2 })?.Ret).toBe(0);
  expect(user.Tokens[TokenType.Gold]).toBeGreaterThan(gold);

  // The user is changed by hand, and the successful unlock that follows makes the tasks look at
  // him again. Task 2 is missing from the expected list because it is Rewarded by now, no longer
  // Done.
  user.MainCity.Unlock?.push(56);
  user.MainLv = 2;
  did('C2S_MCUnlock', {}, { Ret: 1 });
  const done = user.MTaskDatas.filter(({ Do }) => Do === TaskState.Done).map(({ Id }) => Id);
  expect(done).toEqual([1, 4]);
});

test('the chapter ends when its steps are claimed, and the next one opens', () => {
  const { user, ask, pushed } = playWith([tasks], { MainLv: 8 });
  const attack = user.Attr.AAtt ?? 0;
  // The tasks numbered below 109 are the steps. Number 109 stands for the chapter as a whole and
  // can be claimed after them.
  const steps = user.PTaskDatas.filter(({ Id }) => Id < 109);
  for (const step of steps) step.Do = TaskState.Done;
  // The steps are Done but not yet claimed, which isn't enough: the chapter is refused until each
  // of them has been claimed in the loop below.
  expect(ask('C2S_PTaskOk', { PTaskId: 109 })?.Ret).toBe(0);
  for (const { Id } of steps) expect(ask('C2S_PTaskOk', { PTaskId: Id })?.Ret).toBe(1);
  expect([ask('C2S_PTaskOk', { PTaskId: 109 })?.Ret, user.Plot]).toEqual([1, 2]);
  expect(pushed).toContainEqual(['S2C_NPlot', { Plot: 2 }]);
  expect(user.Attr.AAtt).toBe(attack + 100);
});

test('the story goes on for who had finished it before it grew', () => {
  const { player, user } = playWith([tasks], { MainLv: 8 });
  user.Plot = 2;
  // This rebuilds an older state: chapter 2 is under way and the tasks from 300 on don't exist
  // yet.
  user.PTaskDatas = user.PTaskDatas.filter(({ Id }) => Id < 300);
  tasks.newDay(player);
  // A new day alone doesn't move the story on. The chapter changes only after the tasks below 300
  // have been rewarded.
  expect(user.Plot).toBe(2);
  for (const task of user.PTaskDatas) if (task.Id < 300) task.Do = TaskState.Rewarded;
  tasks.newDay(player);
  // Counting task 301 instead of just finding it also catches a chapter whose tasks were added
  // twice.
  expect([user.Plot, user.PTaskDatas.filter(({ Id }) => Id === 301).length]).toEqual([3, 1]);
});

test('daily tasks open boxes by their number, each once', () => {
  const { user, ask } = playWith([tasks]);
  const [first, second] = user.DTaskDatas;
  // The first daily task can be claimed at once, with nothing done by the test. One claimed task
  // doesn't open box 1 yet, two do.
  expect(ask('C2S_DTaskOk', { DTaskId: first?.Id ?? 0 })?.Ret).toBe(1);
  expect(ask('C2S_DTaskBox', { DTaskBoxId: 1 })?.Ret).toBe(0);
  if (second) second.Do = TaskState.Done;
  ask('C2S_DTaskOk', { DTaskId: second?.Id ?? 0 });
  // The same box is asked for twice in a row: the first request opens it, the second is refused.
  expect([1, 1].map((DTaskBoxId) => ask('C2S_DTaskBox', { DTaskBoxId })?.Ret)).toEqual([1, 0]);
});

test('goods cost what they say, and run out', () => {
  const { user, ask } = playWith([shops], {
    Vip: 0,
    Tokens: sampleTokens({ [TokenType.Cash]: 300 }),
    Bags: {},
  });
  const buy = (ConfId: number, Num: number, Idx = 0) =>
    ask('C2S_NewShop', { ConfId, Num, Idx, Event: 0 })?.Ret;
  // Ten speed-ups for 60; then a tea that is sold ten times a day.
  expect([buy(201, 2), user.Tokens[TokenType.Cash]]).toEqual([1, 180]);
  // Two lots of ten make 20 in a single entry of the bag, and 300 - 2 * 60 leaves 180 cash.
  expect(Object.values(user.Bags)).toMatchObject([{ ProData: [SPEED_UP, 20] }]);
  // Eleven of 212 are more than the ten of a day, and 99 of 201 would cost 5940 with 180 in hand.
  // Zero and a half aren't amounts that can be bought. The cash is compared afterwards because a
  // refused order mustn't take anything.
  expect([buy(212, 11), buy(201, 99), buy(201, 0), buy(201, 0.5), buy(301, 1), buy(999, 1)]).toEqual([
    0, 0, 0, 0, 0, 0,
  ]);
  expect(user.Tokens[TokenType.Cash]).toBe(180);

  // The goods in ShopUpdate are bought by their place as well as their number. The first one sits
  // at place 0, so asking for it at place 1 fails, and once bought it is sold out.
  const [wanted = 0] = user.ShopUpdate.Shops ?? [];
  user.Tokens[TokenType.Cash] = 1000;
  expect([buy(wanted, 1, 1), buy(wanted, 1, 0), buy(wanted, 1, 0)]).toEqual([0, 1, 0]);

  const merge = (ConfId: number, Num: number) => ask('C2S_MergeItem', { ConfId, Num, Event: 3 });
  user.Tokens[TokenType.Cash] = 130;
  // Two cost 120 of the 130, which is 60 each. The 10 left don't pay for a third, and the refused
  // request leaves them alone.
  expect(merge(110019, 2)).toEqual({ Ret: 1, Event: 3, Rewards: [[110019, 2]] });
  expect([merge(110019, 1)?.Ret, user.Tokens[TokenType.Cash]]).toEqual([0, 10]);
});

test('goods come back each morning, those for tokens on Monday', () => {
  // This is a Friday. The two later dates are the Sunday and the Monday after it, so a change of
  // day and a change of week are seen apart.
  vi.setSystemTime(Date.UTC(2024, 5, 7, 2));
  const { user, ask } = playWith([shops], { Vip: 1 });
  // There is enough of both tokens for all three days, so a refusal below comes from the limit and
  // not from an empty purse.
  Object.assign(user.Tokens, { [TokenType.Cash]: 9000, [TokenType.ArenaPoint]: 9000 });
  const buy = (ConfId: number, Num: number) => ask('C2S_NewShop', { ConfId, Num, Idx: 0, Event: 0 })?.Ret;
  const [daily, weekly] = [301, 604];
  // Each call tries to go one beyond both limits: one of the daily goods and then another, two of
  // the weekly goods and then another.
  const all = () => [buy(daily, 1), buy(daily, 1), buy(weekly, 2), buy(weekly, 1)];
  expect(all()).toEqual([1, 0, 1, 0]);
  // Sunday, then Monday.
  vi.setSystemTime(Date.UTC(2024, 5, 9, 2));
  // On Sunday the daily goods are back, but the two weekly ones bought on Friday still count.
  expect(all()).toEqual([1, 0, 0, 0]);
  vi.setSystemTime(Date.UTC(2024, 5, 10, 2));
  expect(all()).toEqual([1, 0, 1, 0]);
});

test('talents take points and their order', () => {
  const { user, ask } = playWith([talents], {
    IdentityLv: 15,
    Vip: 0,
    Tokens: sampleTokens({ [TokenType.Cash]: 150 }),
  });
  const learn = (CId: number, Type = 2) => ask('C2S_PlayerCollegeLearn', { CId, Idx: 0, Type });
  // The calls run in order. Talent 102 is refused until 101 has been learned, which brings the
  // points used to 10. After that 102 is taken twice, once with each Type, and the total stands at
  // 12.
  expect([learn(102)?.Ret, learn(101, 1)?.UsePoint, learn(102)?.Ret, learn(102, 1)?.UsePoint]).toEqual([
    0, 10, 1, 12,
  ]);
  expect(learn(102)?.Ret).toBe(0);
  expect([ask('C2S_PlayerCollegeActivate', {})?.Ret, ask('C2S_PlayerCollegeReset', { Idx: 0 })?.Ret]).toEqual(
    [1, 1],
  );
  // The reset gives back all points of the first set, and by now the 150 cash is spent.
  expect([user.PlayerCollege.Arr?.[0]?.UsePoint, user.Tokens[TokenType.Cash]]).toEqual([0, 0]);
});

test('a veteran finds a grown city and rewards to claim', () => {
  const { user, ask } = playWith([shops, city, talents, tasks, veteran], { Name: '' }, VETERANS);
  const kindsBuilt = Object.values(user.MainCity.List ?? {}).filter(({ Type }) => Type === MapObjType.Build);
  // Dividing by 1000 strips the level from a building's row, so 5001 and 5002 count as one kind.
  // The set then has to be as large as the list of all kinds.
  expect(new Set(kindsBuilt.map(({ CId }) => Math.floor(CId / 1000))).size).toBe(kinds.length);
  expect([user.MainLv, user.IdentityLv]).toEqual([7, 45]);
  const due = user.MTaskDatas.filter(({ Do }) => Do === TaskState.Done);
  expect(due).toHaveLength(3);
  expect(ask('C2S_MTaskOk', { MTaskId: due[0]?.Id ?? 0 })?.Ret).toBe(1);
});

test("a veteran's research and equipment add to his attributes from the first day", () => {
  const { player, user } = playWith([shops, city, research, talents, tasks, veteran], { Name: '' }, VETERANS);
  // A copy is needed, since the recounts below write to the same attributes.
  const before = { ...user.Attr };
  countResearch(player);
  countEquipment(player);
  // Counting again must change nothing. If the start had left research or equipment out, the
  // recount would add it now and the two would differ.
  expect(user.Attr).toEqual(before);
  // Without any research the comparison above would hold even if nothing were counted.
  expect(player.features.research).not.toEqual({});
});

test('gifts for being online come with time, also over several lines', () => {
  const { user, ask, did, pushed } = playWith([onlineGifts]);
  const join = () => did('C2S_JoinGame', {}, {});
  const claim = (...ids: number[]) => ask('C2S_OnlineAward', { AwardId: ids.map(String) })?.Ret;
  vi.setSystemTime(Date.UTC(2024, 5, 1, 2));
  join();
  expect(claim(1)).toBe(0);
  vi.setSystemTime(Date.UTC(2024, 5, 1, 2, 4));
  // Four minutes are enough for the first gift, which comes once, but not for the second.
  expect([claim(1), claim(1), claim(2)]).toEqual([1, 0, 0]);
  vi.setSystemTime(Date.UTC(2024, 5, 1, 8));
  join();
  // He joins again six hours later without having left. Only the 240 seconds up to his last
  // request at 2:04 are kept, not the hours in between.
  expect(user.OnlineSecs).toBe(240);
  vi.setSystemTime(Date.UTC(2024, 5, 1, 8, 1));
  // One more minute makes 300 seconds, enough for gift 2. Gift 1, claimed before, may stand in the
  // same request without spoiling it.
  expect(claim(1, 2)).toBe(1);
  vi.setSystemTime(Date.UTC(2024, 5, 2, 2));
  // A request that has nothing to do with gifts is enough to notice the new day, which sets the
  // time and the list of claimed gifts back.
  ask('C2S_TaxOpen', {});
  expect(pushed.at(-1)).toEqual(['S2C_NOnline', { OnlineSecs: 0, OnlineStart: now(), OnlineLs: {} }]);
});

test('items do what they say when they are used', () => {
  const stock = { 130001: 2, 130002: 1, 130004: 1, 130005: 1, 130121: 2, 120005: 1, 120001: 1 };
  const { user, ask, pushed } = playWith([bag]);
  user.Bags = sampleBag(stock);
  Object.assign(user, { Exp: 0, IdentityLv: 30, CoverTime: 0, VipExp: 0 });
  // A request names the entry in the bag, not the item, so the entry is looked up by its item
  // first.
  const use = (item: number, Num = 1, Choice = 0) => {
    const [Id = ''] = Object.entries(user.Bags).find(([, { ProData }]) => ProData[0] === item) ?? [];
    return ask('C2S_BagUseItem', { Id, Num, Choice })?.Rewards;
  };
  // These four hand out no goods. What they do shows in the user's own fields, which are checked
  // next.
  expect([use(130001, 2), use(130002), use(130121, 2), use(120005)]).toEqual([[], [], [], []]);
  expect([user.Exp, user.CoverKeep, user.Vip]).toEqual([500, 8 * 3600, 2]);
  expect(user.Buff.List?.[2]).toEqual({ CId: 2, Time: now() + 16 * 3600, Idx: 0 });
  expect(pushed.map(([name]) => name)).toEqual(
    expect.arrayContaining(['S2C_Exp', 'S2C_Cover', 'S2C_BuffUp']),
  );
  // Here the item lets the player choose, and what he gets does come back as Rewards.
  expect(use(130005, 1, 1)).toEqual([[100015, 2]]);
});

test('taxes are free at first each day, then cost ever more, and luck fills up', () => {
  const { user, player, push, ask } = playWith([city, taxes], {
    Tokens: sampleTokens({ [TokenType.Cash]: 15 }),
  });
  const levies = Array.from({ length: 9 }, () => ask('C2S_Tax', {}));
  // Seven of nine levies go through, the free ones and those that the 15 cash can pay for. The
  // last two are refused.
  expect(levies.map((levy) => levy?.Ret)).toEqual([1, 1, 1, 1, 1, 1, 1, 0, 0]);
  // With the counter at 9 the next levy pays tenfold and sets it back to 0.
  user.TaxLHit = 9;
  user.Tokens[TokenType.Cash] = 50;
  expect(ask('C2S_Tax', {})).toMatchObject({ Ret: 1, Bei: 10 });
  expect(user.TaxLHit).toBe(0);
  taxes.newDay(player, push);
  expect(user.TaxTHit).toBe(0);
  ask('C2S_Tax', {});
  taxes.newDay(player, push);
  // The second newDay falls on the same day, so the levy made in between must still be counted.
  // Otherwise logging in again would bring the free levies back.
  expect(user.TaxTHit, 'who logs in again').toBe(1);
});

test('the first change of name is free, skins are brought by items and worn', () => {
  const [FOR_GOOD, FOR_WEEK] = [130_201, 130_202];
  const { user, ask, pushed } = playWith([profile, bag], {});
  // The keys 1 and 2 are the entries that C2S_BagUseItem names further down.
  user.Bags = { 1: { ProData: [FOR_GOOD, 2], Bind: 0 }, 2: { ProData: [FOR_WEEK, 3], Bind: 0 } };
  const rename = (Name: string) => ask('C2S_ReName', { Name })?.Ret;
  // A name with brackets is refused and doesn't use up the free change, which Wei then takes. Lin
  // comes too late.
  expect([rename('[b]'), rename('Wei'), rename('Lin')]).toEqual([0, 1, 0]);
  expect(user.Name).toBe('Wei');
  const [forGood, forWeek] = [1, 2];
  const buy = (ConfId: number) => ask('C2S_ToCastle', { ConfId })?.Ret;
  const ends = () => user.CastleInfos[1]?.EndTime ?? 0;
  buy(forWeek);
  const week = ends();
  buy(forWeek);
  // Buying a skin that still runs adds seven days to its end instead of starting again from now.
  // Using the item from the bag does the same.
  expect(ends()).toBe(week + 7 * 86_400);
  expect(ask('C2S_BagUseItem', { Id: '2', Num: 1, Choice: 0 })?.Ret).toBe(1);
  expect(ends()).toBe(week + 14 * 86_400);
  // Of three items for a week, two purchases and one use have gone through, so the next purchase
  // answers 2. Owning the skin for good is shown by an EndTime of 0, and it can't be bought again.
  expect([buy(forWeek), buy(forGood), buy(forGood), ends()]).toEqual([2, 1, 0, 0]);
  expect(ask('C2S_BagUseItem', { Id: '1', Num: 1, Choice: 0 })?.Ret, 'owned for good').toBe(0);
  const attack = user.Attr.AAtt ?? 0;
  expect(ask('C2S_CastleState', { ConfId: 1, State: 1 })?.Ret).toBe(1);
  expect(pushed).toContainEqual(['S2C_Castle', { Castle: { CId: 1, MCId: 0 } }]);
  expect([user.CastleInfos[1]?.State, (user.Attr.AAtt ?? 0) - attack]).toEqual([1, 300]);
});

test('who invites and who is invited are both rewarded, each once', () => {
  const host = playWith([invitations], { UserID: 1, AccID: 1, Referrer: 0, ReferrerAwardPrevious: {} });
  const guest = playWith([invitations], {
    UserID: 2,
    AccID: 2,
    Referrer: 0,
    ReferrerAward: 0,
    IdentityLv: 12,
  });
  // Each game knows only its own player, so the two are introduced to each other by hand.
  host.others.push(guest.player);
  guest.others.push(host.player);
  const bind = (Referrer: number) => guest.ask('C2S_ReferrerBind', { Referrer })?.Ret;
  const claim = ({ ask }: typeof host, AwardId: number, Flag: number, Flag1User: number) =>
    ask('C2S_ReferrerAward', { AwardId, Flag, Flag1User })?.Ret;
  // An unknown player answers 3, oneself 0, and a successful bond 2. The reward can't be claimed
  // before there is a bond, and a second bond is refused.
  expect([bind(9), bind(2), claim(guest, 101, 2, 2), bind(1), bind(1)]).toEqual([3, 0, 0, 2, 0]);
  expect(host.ask('C2S_ReferrerList', {})).toMatchObject({ ReferrerList: { 2: { AccID: 2, Level: 12 } } });
  // For the number of friends; for level 10 and 20 of the friend; for somebody else.
  const asHost = [
    [1, 1],
    [1, 1],
    [101, 2],
    [101, 2],
    [102, 2],
    [101, 7],
  ] as const;
  // The friend's level of 12 reaches the goal for 10 but not the one for 20. Account 7 was never
  // invited, and repeated claims get nothing.
  expect(asHost.map(([goal, account]) => claim(host, goal, 1, account))).toEqual([1, 0, 1, 0, 0, 0]);
  // The guest claims under his own account. The same claim naming the host is refused.
  expect([claim(guest, 101, 2, 2), claim(guest, 101, 2, 2), claim(guest, 101, 2, 1)]).toEqual([1, 0, 0]);
  const bonus = () => guest.ask('C2S_ReferrerBindAward', {})?.Ret;
  expect([bonus(), bonus()]).toEqual([1, 0]);
});
