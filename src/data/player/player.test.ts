// A login reply becomes a player whose record and stores always tell the same.
import { beforeEach, expect, test, vi } from 'vitest';
import '../index';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { MessageCenter } from '#core/net/MessageCenter';
import { Net } from '#core/net/Net';
import { forgetLastGame } from '#core/start/beforeRecord';
import { GiftOffers } from '#data/shops/GiftOffers';
import { stepFrame } from '#engine/index';
import { LoginMgr } from '#login/LoginMgr';
import { type GameReplies, S2C_Auth, TokenType, TriggerGiftType, type Wish } from '#protocol/index';
import { sampleHero, sampleItem, sampleUser, task } from '#protocol/samples/user';
import { e } from '#types/events';
import { UnionMgr } from '../alliance/UnionMgr';
import { ExpeditionMgr } from '../expedition/ExpeditionMgr';
import { FunUnlock } from '../progress/FunUnlock';
import { SuperShopData } from '../shops/SuperShopData';
import { resetStores } from '../stores';
import { forgetTables, useService, useTables } from '../testing';
import { takeLogin } from './newRecord';
import { PlayerMgr } from './PlayerMgr';

const receive = <Name extends keyof GameReplies>(name: Name, message: Partial<GameReplies[Name]>): void => {
  MessageCenter.it().dispatch(name, message);
  stepFrame();
};

const windows = { showPanel: vi.fn(), getPanelByName: vi.fn() };
useService('UIManage', windows);

beforeEach(() => {
  vi.clearAllMocks();
  forgetTables();
  resetStores();
  PlayerMgr.it().registerMsg();
  vi.spyOn(Net, 'sendMsg').mockImplementation(() => {});
});

test('before the first login everything is empty, and writers do nothing', () => {
  App.P.setGangId(5);
  App.P.setVip(3);
  expect([App.P.getUserData(), App.P.getGangId(), App.P.getVip(), App.P.getStrength()]).toEqual([
    null,
    0,
    0,
    0,
  ]);
  expect([App.P.getAllMoney(), App.B.getItemNum(1), App.F.getHasFamily()]).toEqual([0, 0, false]);
});

test('stores write into the record that the server sent', () => {
  const user = sampleUser({ Bags: {}, Tokens: [1, 2, 3] });
  takeLogin(user);
  App.B.itemUpdate({ 11: sampleItem(2001, 5) });
  App.P.getTokenData().setToken(TokenType.BindGold, 20);
  App.P.getTokenData().setToken(TokenType.Food, 9);
  App.P.setVip(4);
  expect(user).toMatchObject({ Bags: { 11: { ProData: [2001, 5] } }, Tokens: [1, 20, 3], Vip: 4 });
  expect(App.P.getAllMoney()).toBe(21);
});

test('the first login of a page forgets nothing that the server has sent ahead of it', async () => {
  vi.resetModules();
  const { takeLogin: takeFirst } = await import('./newRecord');
  const { FamilyData } = await import('../alliance/FamilyData');
  const before = FamilyData.it();
  takeFirst(sampleUser({ UserID: 1 }));
  expect(FamilyData.it()).toBe(before);
  takeFirst(sampleUser({ UserID: 2 }));
  expect(FamilyData.it()).not.toBe(before);
});

test('each login keeps what the server has sent ahead of the record, and nothing else', () => {
  for (const manager of [LoginMgr.it(), UnionMgr.it()]) manager.registerMsg();
  vi.spyOn(LoginMgr.it(), 'goGame').mockImplementation(() => {});
  for (const [UserID, Name] of [
    [1, 'Lin'],
    [2, ''],
    [2, 'Mei'],
  ] as const) {
    // Who has no name yet gets his record twice.
    if (UserID === 1 || !Name) receive('S2C_Auth', { Err: S2C_Auth.OK });
    if (UserID === 1 || !Name) receive('S2C_NGWish', { Wish: { Id: `of ${UserID}` } as Wish, Do: 1 });
    receive('S2C_User', { User: sampleUser({ UserID, Name }) });
  }
  expect(Object.keys(App.F.getWishListData())).toEqual(['of 2']);
  receive('S2C_Auth', { Err: S2C_Auth.OK });
  receive('S2C_User', { User: sampleUser({ UserID: 3 }) });
  expect(App.F.getWishListData()).toEqual({});
});

test('a login as somebody else finds nothing of the last player', () => {
  takeLogin(sampleUser({ UserID: 1, GangName: 'Jade Gate', FuncUnlock: [1, 1] }));
  const onSecond = vi.fn();
  CGame.event.on(e.e99999, onSecond, App.F);
  expect(App.F.getHasFamily()).toBe(true);

  takeLogin(sampleUser({ UserID: 1, GangName: 'Jade Gate', FuncUnlock: [0] }));
  expect(FunUnlock.it().IsFunOpen(1), 'the same player keeps what the new record leaves out').toBe(true);

  takeLogin(sampleUser({ UserID: 2, GangName: '', FuncUnlock: [0] }));
  CGame.dispatchEvent(e.e99999);
  expect([App.F.getHasFamily(), FunUnlock.it().IsFunOpen(1)]).toEqual([false, false]);
  expect(onSecond).not.toHaveBeenCalled();

  takeLogin(sampleUser({ UserID: 2, ServerId: 5, GangName: 'Night Watch' }));
  const alliance = App.F;
  takeLogin(sampleUser({ UserID: 2, ServerId: 6, GangName: '' }));
  expect(App.F, 'the same player on another server').not.toBe(alliance);
});

test('offers, auctions and chosen heroes of the last game are gone when the same player comes back', () => {
  const hero = TriggerGiftType.hero;
  useTables({ TriggerGift: [{ Id: hero, Type: hero, Des: '', Rewards: '[]' }] });
  takeLogin(sampleUser());
  forgetLastGame();
  GiftOffers.it().take({ Obj: { CId: hero, Time: 1 } });
  App.F.auction.end = App.F.worldAuction.end = 9;
  ExpeditionMgr.it().setSaveHeroData([5]);
  const held = () => [App.F.auction.end, App.F.worldAuction.end, ExpeditionMgr.it().getSaveHeroData()];
  expect(held()).toEqual([9, 9, [5]]);
  forgetLastGame();
  expect([held(), GiftOffers.it().showWaiting(hero)]).toEqual([[0, 0, []], false]);
});

test('the record of a war server keeps the alliance and asks for the mails again', () => {
  const asked = vi.fn();
  const mails = { sendQueryMailList: () => asked('mails'), sendQueryQuestionInfo: () => asked('questions') };
  useService('MailMgr', mails);
  takeLogin(sampleUser({ GangName: 'Jade Gate' }));
  receive('S2C_CrossWarJoin', { Ret: 0, User: sampleUser({ Vip: 1 }) });
  receive('S2C_CrossWarJoin', { Ret: 1, User: sampleUser({ ServerId: 900, GangName: '', Vip: 9 }) });
  expect([App.P.getVip(), App.F.getFamilyName()]).toEqual([9, 'Jade Gate']);
  expect(asked.mock.calls).toEqual([['mails'], ['questions']]);
});

test('changes more than one plain value', () => {
  const user = sampleUser({ PTaskDatas: [task(1)], VipAward: [4] });
  user.RechArr = undefined as never;
  takeLogin(user);
  expect(App.P.getRechargeNum(5)).toBe(0);
  App.P.setRechargeNum(5, 2);
  App.P.setRechargeNum(5, 3);
  App.P.setVipAward(4);
  App.P.setVipAward(6);
  App.P.setPTaskDatas([{ ...task(1), CurC: 7 }, task(9)]);
  expect(user).toMatchObject({ RechArr: [[5, 3]], VipAward: [4, 6], PTaskDatas: [{ Id: 1, CurC: 7 }] });
  expect(user.PTaskDatas).toHaveLength(1);
});

test('heroes and their packs come as a list or by id', () => {
  const heroes = [sampleHero(4), sampleHero(6)];
  const pack = { CId: 3, State: 1, ETime: 0, GTime: 0 };
  for (const isList of [true, false]) {
    const as = (all: object[]) => (isList ? all : { ...all });
    const user = { Hero: { List: as(heroes) }, SHeroGift: { List: as([pack]) } };
    takeLogin(sampleUser(user as never));
    App.P.initBaseData();
    expect(App.P.getHeroData().getDataByID(6)).not.toBeNull();
    expect(SuperShopData.it().getAllShopList()).toEqual([pack]);
  }
});

test('private messages are filed under both players and counted until they are read', () => {
  const user = sampleUser({ UserID: 3 });
  user.ChatToChatWait = undefined as never;
  takeLogin(user);
  const person = (Userid: number) => ({ Userid, Name: '', Head: '', Vip: 0, Sex: 0 });
  const hello = { SendUser: person(7), ReceUser: person(3), Txt: 'hello', ChatTime: 1 } as never;
  expect([App.P.setChatToChatLog(hello), App.P.setChatToChatLog(structuredClone(hello))]).toEqual([
    true,
    false,
  ]);
  App.P.setChatToChatWait(7);
  App.P.setChatToChatWait(7);
  expect([Object.keys(App.P.GetChatToChatList()), App.P.getChatToChatWait()]).toEqual([['3', '7'], { 7: 2 }]);
  App.P.setChatToChatWait(7, false);
  expect(App.P.getChatToChatWait()).toEqual({});
});

test('city buffs: the cover is told by the record, the others by their list', () => {
  useTables({
    CityBuff: [
      { Id: 1, Items: [130002, 130003] },
      { Id: 3, Items: [5, 6] },
    ],
  });
  const Buff = { List: { 3: { CId: 3, Time: 500, Idx: 7 } } };
  takeLogin(sampleUser({ CoverKeep: 43_200, CoverTime: 90, CoverCD: 99, Buff }));
  const { P } = App;
  expect([P.getCityBuffUseItem(1), P.getCityBuffEndTimeByType(1), P.getCityBuffCDTimeByType(1)]).toEqual([
    130003, 90, 99,
  ]);
  expect([P.getCityBuffUseItem(3), P.getCityBuffEndTimeByType(3), P.getCityBuffCDTimeByType(3)]).toEqual([
    0, 500, 0,
  ]);
  P.setWorldCoverTotalSec(36_000);
  expect(P.getCityBuffUseItem(1)).toBe(130002);
});

test('pushes are written before they are told', () => {
  takeLogin(sampleUser({ IdentityLv: 2, Tokens: [5, 0, 0] }));
  const seen: unknown[] = [];
  CGame.event.on(e.e11000, (type) => seen.push(['token', type, App.P.getNoBindMoney()]), App.P);
  CGame.event.on(e.e63007, () => seen.push(['level', App.P.getRoleLev()]), App.P);
  CGame.event.on(e.e10000, () => seen.push(['marches', App.P.getAttrib().getAttr('MarchQueue')]), App.P);
  receive('S2C_Token', { T: TokenType.Gold, N: 80 });
  receive('S2C_Token', { N: 70 });
  receive('S2C_Exp', { IdentityLv: 2, Exp: 50 });
  receive('S2C_Exp', { IdentityLv: 3, Exp: 0 });
  receive('S2C_Strength', {});
  receive('S2C_Attr', { Attr: { MarchQueue: 2, AAtt: 900 } });
  receive('S2C_Attr', { Attr: { MarchQueue: 3 } });
  expect(seen).toEqual([
    ['token', 0, 80],
    ['token', 0, 70],
    ['level', 3],
    ['marches', 3],
  ]);
  expect(App.P.getStrength()).toBe(100);
  expect(windows.showPanel.mock.calls).toEqual([['PlayerUpgradePanel', 2, 3]]);
});

test('what a level opens is told at once where no panel celebrates it', () => {
  useTables({ FunOpen: [{ Id: 1003, PLevel: 2 }] });
  takeLogin(sampleUser({ IdentityLv: 1, OpenFlag: {} }));
  const send = vi.spyOn(Net, 'sendMsg').mockImplementation(() => {});
  receive('S2C_Exp', { IdentityLv: 2, Exp: 0 });
  expect(send).toHaveBeenCalledWith('C2S_OpenFlag', { Ids: ['1003'] });
});

test('a new day clears what counts by day', () => {
  const user = sampleUser({
    WishNum: 3,
    GodNum: 3,
    HuntingNum: 3,
    TotalDay: 8,
    ArmValGet: [1, 1, 0],
    GangName: 'Jade Gate',
    GangId: 20_000,
  });
  const hires = { RentHeroNum: 0, RentHeroFree: 0, RentHeroBuy: 0, RentHeroUse: 0 };
  Object.assign(user.GangInfo, { RentHeroNum: 3, RentHeroFree: 3, RentHeroBuy: 3, RentHeroUse: 3 });
  if (user.Expedition) user.Expedition.FastNum = 3;
  takeLogin(user);
  App.F.setWishListData([{ Id: 'yesterday', MemId: 5 }] as never);
  receive('S2C_NotiyTime', { Time: 1_700_000_000 });
  expect(App.F.getWishListData()).toEqual({});
  expect(App.P.getUserData()).toMatchObject({
    WishNum: 0,
    GodNum: 0,
    HuntingNum: 0,
    TotalDay: 9,
    ArmValGet: [0, 0, 0],
    GangInfo: hires,
    Expedition: { FastNum: 0 },
  });
  expect(Net.sendMsg).toHaveBeenCalledWith('C2S_GangShow', { GangId: 20_000 });
});

test('what makes the player stronger while he plans a battle is shown afterwards, once', () => {
  const tips = { showPowerTip: vi.fn() };
  useService('CommonTip', tips);
  const user = sampleUser();
  takeLogin(user);
  const { Sum } = user.Power;
  const rise = (by: number): void => receive('S2C_Power', { Power: { ...user.Power, Sum: Sum + by } });
  windows.getPanelByName.mockReturnValue({});
  rise(10);
  rise(30);
  expect(tips.showPowerTip).not.toHaveBeenCalled();
  windows.getPanelByName.mockReturnValue(null);
  PlayerMgr.it().hasFightOverTipAc();
  PlayerMgr.it().hasFightOverTipAc();
  expect(tips.showPowerTip.mock.calls).toEqual([[Sum, Sum + 30]]);
});
