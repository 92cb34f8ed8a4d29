// The alliance: who may do what, its buildings and vault, lost bids, help and wishes, and rallies.
import { beforeEach, expect, test, vi } from 'vitest';
import '../index';
import '#ui/utils/UIUtils';
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { Net } from '#core/net/Net';
import {
  ArrowType,
  type AuctionItem,
  type GangLandObj,
  GangPosition,
  GangScienceSkill,
  GHelp,
  type MarchData,
  MarchType,
  TokenType,
} from '#protocol/index';
import { sampleTokens, sampleUser } from '#protocol/samples/user';
import { e } from '#types/events';
import { takeLogin } from '../player/newRecord';
import { resetStores } from '../stores';
import { forgetTables, useTables } from '../testing';
import { useWindows } from '../testingWindows';
import { management } from './messages/management';
import { UnionMgr } from './UnionMgr';
import { UnionTaskData } from './UnionTaskData';

/**
 * Drives the alliance data through App.F, and its messages through the handlers, with spies in
 * place of the network and the map. Before each test the tables and stores are emptied, the clock
 * is set to NOW, and player 7 logs in as a member of an alliance. Small builders make the records.
 * Many tests gather answers in an array while the state changes and compare them at once, so a
 * place in the expected array stands for a step of the test.
 */
const NOW = 1_700_000_000;
const PLAYER = 7;

const seen = useWindows();

beforeEach(() => {
  forgetTables();
  resetStores();
  vi.restoreAllMocks();
  CGame.time.syncServerTime(NOW);
  // Comes after the resets, because the login has to fill the new stores, and after the clock, so
  // that it already runs at NOW.
  takeLogin(sampleUser({ UserID: PLAYER, GangName: 'Jade Gate', GangId: 20_000 }));
});

const member = (Position: GangPosition) => ({
  MemberId: PLAYER,
  Position,
  HuntingDayPoint: 0,
  HuntingDayFood: 0,
  MemberGiftBox: 0,
});

// The rights stand in the order of the calls below. Without a member record the name alone makes
// the first one true, but the position is -1 and fails both checks. Managing begins at 3, so the
// elder with 2 falls just short.
test.each([
  ['nobody yet', null, [true, false, -1, false, false]],
  ['an elder', GangPosition.Tanger, [true, true, 2, false, false]],
  ['a deputy', GangPosition.Elders, [true, true, 3, true, false]],
  ['the leader', GangPosition.Owner, [true, true, 4, true, true]],
])('what %s may do', (_, position, rights) => {
  App.F.setMyFamilyMemberInfo(position === null ? null : member(position));
  const { F } = App;
  expect([
    F.getHasFamily(),
    F.getHasFamily(true),
    F.getMyUnionJob(),
    F.IsUnionManageUser(),
    F.IsUnionMaster(),
  ]).toEqual(rights);
});

test('who leaves keeps nothing of the alliance', () => {
  vi.spyOn(Net, 'sendMsg').mockImplementation(() => {});
  // A position, a box and a piece of land are put in first, so that the empty answers below come
  // from leaving and not from a fresh store.
  App.F.setMyFamilyMemberInfo(member(GangPosition.Owner));
  App.F.updateGangBoxInfo({ Box: [[1, 5]], ResSupply: [[1, 5]] });
  App.F.setMyGangLandInfo({ List: { 101: { CId: 101 } as GangLandObj } });
  UnionMgr.it().leave();
  expect(App.F.getMyGangLandInfo().List).toEqual({});
  expect([App.F.getHasFamily(), App.F.getMyUnionJob(), App.P.getGangId(), App.F.getGangVaultList()]).toEqual([
    false,
    -1,
    0,
    [],
  ]);
});

test('sciences count up to the level that was learnt', () => {
  const Type = GangScienceSkill._22CTA;
  useTables({
    GangScienceSkill: [
      { Id: 122001, Type, Add: 1, UpExp: 10, Num2: 3 },
      { Id: 122002, Type, Add: 2, UpExp: 20, Num2: 3 },
      { Id: 122003, Type, Add: 3, UpExp: 30, Num2: 3 },
    ],
  });
  Global.it().setData({ Family: { PagodaNum: 2 } });
  // Taken before anything is learnt, so it is the plain 2 of PagodaNum. The later 4 adds the 2 of
  // level 122002; adding up the levels would have given 5.
  const towers = [App.F.getMaxGangFlagCount()];
  App.F.setAllGangSkills([{ ConfID: 122001, CurExp: 10, CD: 0 }]);
  // False because 10 of 10 experience is full.
  const canDonate = [App.F.IsCanFreeUpgradeSkill(Type)];
  // Takes the place of 122001 with its experience back at 0, which makes a donation possible
  // again.
  App.F.setGangSkill({ ConfID: 122002, CurExp: 0, CD: 0 });
  // Another science, which must not push out the one above. It has no row in the table, so it
  // can't allow a donation either.
  App.F.setGangSkill({ ConfID: 121001, CurExp: 0, CD: 0 });
  towers.push(App.F.getMaxGangFlagCount());
  canDonate.push(App.F.IsCanFreeUpgradeSkill(Type));
  // Three used donations reach Num2, so even the question for any type is now answered with false.
  App.P.setMemberSkillFree(3);
  canDonate.push(App.F.IsCanFreeUpgradeSkill());
  expect([towers, canDonate]).toEqual([
    [2, 4],
    [false, true, false],
  ]);
  // The held level is 122002: the one below counts as learnt, the one above doesn't.
  expect([122001, 122003].map((id) => App.F.isStudyGangSkillState(id))).toEqual([true, false]);
});

test('the vault adds up what its towns bring', () => {
  Global.it().setData({ WorldMap: { WorldResTownInfo: [['1', '']], WorldBuffTownInfo: [['2', '']] } });
  const towns = [
    {
      SupplyId: 1,
      Num: 3,
      SupplyVauitItems: [
        [101, 10],
        [100, 7],
      ] as [number, number][],
    },
    { SupplyId: 2, Num: 1, SupplyVauitItems: [[101, 5]] as [number, number][] },
    { SupplyId: 9, Num: 4 },
  ];
  // Supply 1 is set up as a resource town and 2 as a buff town, while 9 is in neither list, so its
  // 4 must not show in the counts.
  App.F.updateGangBoxInfo({ Detail: towns, ResSupply: [[101, 0]] });
  expect([App.F.getTotalGangResTownCount(), App.F.getTotalGangBuffTownCount()]).toEqual([3, 1]);
  // Item 101 gets 10 + 5 = 15, so Num doesn't multiply what a town brings. The result is ordered
  // by item id, though 100 was given after 101.
  expect(App.F.getGangValutAddSpeed()).toEqual([
    [100, 7],
    [101, 15],
  ]);
  const calls = [App.F.IsShowVaultResourceRedFlag()];
  // There is something to take now, but one second is missing from the hour. The first answer was
  // false because the amount was 0, and the last is true at exactly 3600 seconds.
  App.F.updateGangBoxInfo({ ResSupply: [[101, 4]], ResSupplyTime: NOW - 3599 });
  calls.push(App.F.IsShowVaultResourceRedFlag());
  App.F.syncLastResSupplyTime(NOW - 3600);
  expect([...calls, App.F.IsShowVaultResourceRedFlag()]).toEqual([false, false, true]);
});

test('the pass calls while a level that was reached is unclaimed', () => {
  useTables({ GangTaskForbes: [10, 30, 50].map((Lev, i) => ({ Id: i + 1, Lev })) });
  // Logs in again to bring 30 points, which reach the levels 10 and 30 but not 50.
  takeLogin(sampleUser({ Tokens: sampleTokens({ [TokenType.GangForbesLev]: 30 }) }));
  const pass = UnionTaskData.it();
  // Each call overwrites the whole state of the pass, so the four cases don't influence each
  // other. No tasks are given, so the answer rests on the pass alone.
  const calls = (flag: number, normal: number, special: number): boolean => {
    pass.initForbesInfo(flag, 0, normal, special);
    return pass.IsHasTaskRedFlag();
  };
  // Without a pass nothing calls. Flag 1 looks at the normal level only: 10 leaves level 30 open,
  // 30 leaves nothing, whatever the special level is. Flag 2 looks at the special level, which is
  // already 30.
  expect([calls(0, 0, 0), calls(1, 10, 30), calls(1, 30, 10), calls(2, 10, 30)]).toEqual([
    false,
    true,
    false,
    false,
  ]);
});

const bid = (UserId: number, DoTime: number) => ({ UserId, UserName: '', Price: [], DoTime });

/** The player's last bid, and who leads. */
const auctioned = (id: number, time: number, leader = 9): AuctionItem => ({
  AuctionId: id,
  ShopItem: [],
  StartPrice: [],
  BuyPrice: [],
  End: 0,
  EndTime: 0,
  UserIn: { [PLAYER]: { Last: 0 } },
  LogAuctionDo: [bid(PLAYER, time)],
  CurAuctionDo: bid(leader, time + 1),
});

test('a lost bid calls until it was seen, and again when the next one is lost', () => {
  const { auction } = App.F;
  const called = () => auction.hasNewLostBid;
  // The player leads auction 200, so only 100 counts as lost.
  auction.setAuctionList([auctioned(100, 5), auctioned(200, 6, PLAYER)], true);
  const seen = [called()];
  const raised = vi.spyOn(CGame, 'dispatchEvent');
  auction.seeLostBids(100);
  expect(raised, 'the red points hear of it').toHaveBeenCalledWith(e.e33017);
  // The same bid with the same time comes again and must stay seen.
  auction.setAuctionList([auctioned(100, 5)], false);
  seen.push(called());
  // A bid at 9 is later than the one seen at 5, so auction 100 calls again. Auction 300 isn't
  // held, and an update with false doesn't add it, nor does it drop 200, as the ids below show.
  auction.setAuctionList([auctioned(100, 9), auctioned(300, 9)], false);
  seen.push(called());
  expect(seen).toEqual([true, false, true]);
  expect(auction.getAuctionList().map(({ AuctionId }) => AuctionId)).toEqual([100, 200]);
  auction.setAuctionList(
    Array.from({ length: 25 }, (_, i) => auctioned(1000 + i, i)),
    true,
  );
  // Of the ids 1000 to 1024 the twenty newest are 1005 to 1024. All but 1005 are seen first, and
  // that one alone still calls. Once it is seen too, 1000 to 1004 are silent although nobody has
  // looked at them.
  const [last, ...newest] = Array.from({ length: 20 }, (_, i) => 1005 + i);
  for (const id of newest) auction.seeLostBids(id);
  expect(called()).toBe(true);
  auction.seeLostBids(last);
  expect(called(), 'older ones don’t call').toBe(false);
});

/**
 * The changes are spread last, so they win over the defaults.
 */
const call = (HId: string, UId: number, changes = {}) => ({
  HId,
  UId,
  Name: '',
  Head: '',
  Type: GHelp.Hospital,
  Status: 0,
  Secs: 1,
  ...changes,
});

test('help: each call once, and only for what needs it', () => {
  // The map reports a hospital at work and two collections, m1 and m2, that could be helped.
  const map = { IsHospitalWork: () => true, isHasMyHelpCollectRes: () => new Set(['m1', 'm2']) };
  vi.spyOn(App, 'M', 'get').mockReturnValue(map as never);
  const canAsk = () =>
    [GHelp.Hospital, GHelp.ArmEnhance, GHelp.Collection].map((type) => App.F.isHelping(type));
  expect(canAsk()).toEqual([true, false, true]);
  // The hospital has its call now and can't ask twice. Collection still can, because m2 hasn't
  // been called for. Both calls are the player's own, so they raise no red point.
  App.F.setGangHelpMaps({ x: call('x', PLAYER), m1: call('m1', PLAYER, { Type: GHelp.Collection }) });
  expect([canAsk(), App.F.canHelpCollectIdData(), App.F.checkHelpRp()]).toEqual([
    [false, false, true],
    ['m2'],
    false,
  ]);
  App.F.setGangHelp(call('y', 9));
  expect(App.F.checkHelpRp()).toBe(true);
  // The same call again, now with the player among those who helped. It replaces the earlier one,
  // so y is listed once and stops calling.
  App.F.setGangHelp(call('y', 9, { Arr: [PLAYER] }));
  expect([App.F.checkHelpRp(), App.F.getGangHelpList().map(({ HId }) => HId)]).toEqual([
    false,
    ['x', 'm1', 'y'],
  ]);
});

test('wishes call while others have some and the player may grant them', () => {
  Global.it().setData({ Family: { GodNum: 2 } });
  const wish = (UId: number) => ({ Id: `${UId}`, UId, Name: '', Head: '', Lv: 1, Need: [] });
  // Two grants are left but there is no wish, so the number is 2 while the state stays false.
  const points = [App.F.wishPoolRP];
  App.F.setWishListData([wish(PLAYER), wish(9)]);
  points.push(App.F.wishPoolRP);
  // Both grants are used up, so the other player's wish no longer calls.
  App.P.setGodNum(2);
  points.push(App.F.wishPoolRP);
  expect(points).toEqual([
    { redState: false, redNum: 2 },
    { redState: true, redNum: 2 },
    { redState: false, redNum: 0 },
  ]);
});

const march = (changes: Partial<MarchData>): MarchData =>
  ({
    Id: '1',
    Type: MarchType.Null,
    Arrow: ArrowType.Go,
    STime: NOW,
    ETime: 0,
    Sec: 100,
    UId: 9,
    ...changes,
  }) as MarchData;

/**
 * Marches are keyed by their index. A target is there only when losing is given: a building with
 * 100 points at most, whose present points and change come from the caller.
 */
const rally = (id: string, marches: MarchData[], losing?: { HpCur: number; Do: number }) => ({
  Pos: { X: 1, Y: 1 },
  Obj: { Id: id, LId: `l${id}`, LUid: 9, GangId: 1, State: 1, ETime: 0, Num: 0, MNum: 0, XNum: 0 },
  Marches: Object.fromEntries(marches.map((one, i) => [i, one])),
  ...(losing && { Tar: { Gang: { Land: { BuildInfo: { HpMax: 100, DoTime: NOW, ...losing } } } } as never }),
});

test('an attack on an ally is news once, until it is over, and so is another’s rally', () => {
  const attack = (Id: string) => ({ Pos: { X: 1, Y: 1 }, Marches: { [Id]: march({ Id }) } });
  const isNew = (...attacks: string[]) => {
    // The player's own rally is in each of these lists and must not count as news.
    const own = rally('own', [march({ Id: 'r1' })]);
    own.Obj.LUid = PLAYER;
    App.F.syncMusterList([own, ...attacks.map(attack)]);
    return App.F.showFightRedFlag;
  };
  // An attack stays news while it goes on and nobody has looked, hence true twice, and it stops
  // when it is gone from the list.
  expect([isNew(), isNew('a'), isNew('a'), isNew()]).toEqual([false, true, true, false]);
  isNew('a');
  // Clearing the set is how news counts as seen. After it the same attack a is silent, while b,
  // which is new, calls.
  App.F.newFights.clear();
  expect([isNew('a'), isNew('a', 'b'), isNew()]).toEqual([false, true, false]);
  // A rally led by player 9 is news even without a march.
  App.F.syncMusterList([rally('theirs', [])]);
  expect(App.F.showFightRedFlag).toBe(true);
});

test('whoever can’t be taken in stays among the applicants, and the reason is told', () => {
  const ask = vi.spyOn(Net, 'ask').mockReturnValue(true);
  App.F.setUnionApplyListData({ 9: { ApplyId: 9 } as never });
  // Count has reached Limit, so there is no place left for the applicant.
  App.F.setGangDataBase({ Count: 50, Limit: 50 } as never);
  // Emptied in place, as the object is shared by the tests and only what this handler tells is to
  // be compared.
  seen.told.length = 0;
  management.handlers.S2C_GangDoApply({ Ret: 0, ApplyId: 9 });
  expect([seen.told, Object.keys(App.F.getUnionApplyListData())]).toEqual([['50175'], ['9']]);
  expect(ask.mock.lastCall?.[0]).toBe('C2S_GangApplyList');
});

test('what another officer has decided before is refused, and the members come anew', () => {
  const ask = vi.spyOn(Net, 'ask').mockReturnValue(true);
  const refused = { Ret: 0, MemberId: 9, Position: 0 };
  const { S2C_GangPos, S2C_GangKickOut, S2C_GangDemise } = management.handlers;
  // One refusal fits all three handlers. Each has to tell the player once and ask for the alliance
  // again, which makes three of both.
  for (const refuse of [S2C_GangPos, S2C_GangKickOut, S2C_GangDemise]) refuse(refused);
  expect(seen.told).toHaveLength(3);
  expect(ask.mock.calls.map(([name]) => name)).toEqual(Array(3).fill('C2S_GangShow'));
});

test('a notice that the server only says to have taken is the one that was sent', () => {
  vi.spyOn(Net, 'ask').mockReturnValue(true);
  const save = vi.spyOn(Net, 'askAlone').mockReturnValue(true);
  App.F.setGangDataBase({ Notice: 'Old' } as never);
  const saved = (text: string) => {
    management.requests.C2SGangModifyFlag(text);
    // The answer carries no text, so the new notice can only come from what was kept when the
    // request was made.
    management.handlers.S2C_GangModifyFlag({ Ret: 1 });
    return App.F.getGangDataBase()?.Notice;
  };
  // An empty notice is a valid one: it has to replace the earlier text, and the next line shows
  // that it is sent as well.
  expect([saved('To the pass!'), saved('')]).toEqual(['To the pass!', '']);
  expect(save).toHaveBeenCalledTimes(2);
});

test('rallies: threatened buildings first, then what ends soonest; who is gone is told first', () => {
  const standing = march({ Arrow: ArrowType.Stop });
  // Given in exactly the reverse of the expected order, so an unsorted list would fail. Both
  // buildings have 90 points, but fast loses 3 at a time and slow only 1, so fast falls first. Of
  // the marches, 20 seconds end before 50.
  const list = [
    rally('late', [march({ Sec: 50 })]),
    rally('soon', [march({ Sec: 20 })]),
    rally('slow', [standing], { HpCur: 90, Do: -1 }),
    rally('fast', [standing], { HpCur: 90, Do: -3 }),
  ];
  App.F.syncMusterList(list);
  expect(App.F.getGangFigghtList().map(({ Obj }) => Obj?.Id)).toEqual(['fast', 'slow', 'soon', 'late']);
  const raised = vi.spyOn(CGame, 'dispatchEvent');
  // Leaves out the first rally, late. Its land id llate is told before the general event, and that
  // one comes once, not for each remaining rally.
  App.F.syncMusterList(list.slice(1));
  const told = raised.mock.calls.filter(([event]) => event === e.e33023 || event === e.e33020);
  expect(told).toEqual([[e.e33023, 'llate'], [e.e33020]]);
});
