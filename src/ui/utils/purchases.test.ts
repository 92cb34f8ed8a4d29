// Buying what is missing ends in the action that lacked it.
import { beforeEach, expect, test, vi } from 'vitest';
import '#data/index';
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { MessageCenter } from '#core/net/MessageCenter';
import { Net } from '#core/net/Net';
import { BagMgr } from '#data/bag/BagMgr';
import { takeLogin } from '#data/player/newRecord';
import { resetStores } from '#data/stores';
import { forgetTables, useService, useTables } from '#data/testing';
import { stepFrame } from '#engine/index';
import { type GameReplies, Item_Type, TokenType } from '#protocol/index';
import { sampleBag, sampleItem, sampleTokens, sampleUser } from '#protocol/samples/user';
import { MergeEventType } from '#types/cdef/items';
import { e } from '#types/events';
import { CommonTip, type TipRequest, TipType } from '../common/CommonTip';
import { purchases } from './purchases';
import { shortages } from './shortages';

const CASH = 1;
const TEA = 2;
const FOOD = 3;
const ROCK = 4;

const ui = {
  showPanelByName: vi.fn(),
  showPanel: (name: string, ...args: unknown[]) => ui.showPanelByName(name, args),
  showDelayPanel: vi.fn(),
  hiddenDelayPanel: vi.fn(),
  getUINameClass: () => null,
};
useService('UIManage', ui);
const asked = vi.spyOn(CommonTip, 'showTip');
const told = vi.spyOn(CommonTip, 'showLabelTip');

beforeEach(() => {
  vi.clearAllMocks();
  resetStores();
  forgetTables();
  vi.spyOn(Net, 'sendMsg').mockImplementation(() => {});
  asked.mockReturnValue(null);
  told.mockImplementation(() => {});
  BagMgr.it().registerMsg();
  useTables({
    Item: [
      { Id: CASH, Type: Item_Type.Token, ItemType: TokenType.Cash, Name: 'cash' },
      { Id: TEA, Type: Item_Type.Mate, Name: 'tea', BuyId: 7, JumpUI: [40001] },
      { Id: FOOD, Type: Item_Type.Token, ItemType: TokenType.Food, Name: 'food', JumpUI: [40002] },
      { Id: ROCK, Type: Item_Type.Mate, Name: 'rock' },
    ],
    MergeItem: [{ Id: 7, Cost: [[CASH, 5]], Item: [[TEA, 1]] }],
  });
  const Tokens = sampleTokens({ [TokenType.Cash]: 50, [TokenType.Food]: 0 });
  takeLogin(sampleUser({ Tokens, Bags: sampleBag({ [TEA]: 2 }) }));
});

const receive = <Name extends keyof GameReplies>(name: Name, message: Partial<GameReplies[Name]>): void => {
  MessageCenter.it().dispatch(name, message);
  stepFrame();
};
const question = (): TipRequest => asked.mock.lastCall?.[0] as TipRequest;

test('the shortfall is bought after a question, and the bought item used at once', () => {
  App.B.speedBuyItem = TEA;
  purchases.speedyBuyByUse(TEA, 2, MergeEventType.BUY_AND_USE);
  expect(asked).not.toHaveBeenCalled();

  App.B.speedBuyItem = TEA;
  purchases.speedyBuyByUse(TEA, 5, MergeEventType.BUY_AND_USE);
  expect(Net.sendMsg).not.toHaveBeenCalled();
  question().onOk?.(false);
  const purchase = { ConfId: 7, Num: 3, Event: MergeEventType.BUY_AND_USE };
  expect(vi.mocked(Net.sendMsg).mock.calls).toEqual([['C2S_MergeItem', purchase]]);

  const bought: number[] = [];
  CGame.event.on(e.e23006, (action) => bought.push(action), App.B);
  receive('S2C_ItemUp', { Items: { 1: sampleItem(TEA, 5) } });
  receive('S2C_MergeItem', { Ret: 1, Event: MergeEventType.BUY_AND_USE, Rewards: [[TEA, 3]] });
  expect(vi.mocked(Net.sendMsg).mock.lastCall).toEqual(['C2S_BagUseItem', { Id: '1', Num: 1, Choice: 0 }]);
  expect([bought, App.B.speedBuyItem]).toEqual([[MergeEventType.BUY_AND_USE], 0]);
  expect(ui.hiddenDelayPanel).toHaveBeenCalledOnce();
});

test('what is bought to be used is used once it comes, also when another purchase has begun', () => {
  const buy = (): void => {
    App.B.speedBuyItem = TEA;
    purchases.speedyBuyByUse(TEA, 5, MergeEventType.BUY_AND_USE);
  };
  takeLogin(sampleUser({ Tokens: sampleTokens({ [TokenType.Cash]: 50 }), Bags: {} }));
  buy();
  question().onOk?.(false);
  receive('S2C_MergeItem', { Ret: 1, Event: MergeEventType.BUY_AND_USE, Rewards: [[TEA, 5]] });
  buy();
  vi.mocked(Net.sendMsg).mockClear();
  for (const amount of [5, 4]) receive('S2C_ItemUp', { Items: { 1: sampleItem(TEA, amount) } });
  expect(vi.mocked(Net.sendMsg).mock.calls).toEqual([['C2S_BagUseItem', { Id: '1', Num: 1, Choice: 0 }]]);
});

test('an action goes on once what it lacked is there, whether that or the news of it comes first', () => {
  const fed: number[] = [];
  CGame.event.on(e.e29006, (meal) => fed.push(meal), App.B);
  const [once, ten] = [MergeEventType.BUY_GODBEAST_EXP_ONCE, MergeEventType.BUY_GODBEAST_EXP_TEN];
  const buy = (amount: number, meal: MergeEventType): void => {
    purchases.speedyBuyByUse(TEA, amount, meal, TipType.TIP_TYPE_2);
    question().onOk?.(false);
  };
  const bring = (amount: number) => receive('S2C_ItemUp', { Items: { 1: sampleItem(TEA, amount) } });
  const tell = (meal: MergeEventType) => receive('S2C_MergeItem', { Ret: 1, Event: meal });

  buy(4, once);
  tell(once);
  receive('S2C_ItemUp', { Items: { 2: sampleItem(ROCK, 9) } });
  expect(fed).toEqual([]);
  bring(4);
  expect(fed).toEqual([once]);

  buy(6, ten);
  bring(6);
  tell(ten);
  bring(7);
  expect(fed).toEqual([once, ten]);

  // Too late: by then he does something else.
  buy(9, once);
  tell(once);
  stepFrame(10_000);
  bring(9);
  expect(fed).toEqual([once, ten]);
});

test('a refused purchase resumes nothing, now or after the next one', () => {
  App.B.speedBuyItem = TEA;
  receive('S2C_MergeItem', { Ret: 0, Event: MergeEventType.BUY_AND_USE });
  expect(Net.sendMsg).not.toHaveBeenCalled();
  expect([App.B.speedBuyItem, ui.hiddenDelayPanel.mock.calls.length]).toEqual([0, 1]);
});

test('a purchase whose question was closed leaves nothing that the next one would use', () => {
  App.B.speedBuyItem = TEA;
  purchases.speedyBuyByUse(TEA, 5, MergeEventType.BUY_AND_USE);
  // Closed without an answer. The next buyer wants the item in his bag.
  purchases.speedyBuyByUse(TEA, 5, MergeEventType.BUY_AND_USE);
  question().onOk?.(false);
  receive('S2C_ItemUp', { Items: { 1: sampleItem(TEA, 5) } });
  receive('S2C_MergeItem', { Ret: 1, Event: MergeEventType.BUY_AND_USE, Rewards: [[TEA, 3]] });
  expect(vi.mocked(Net.sendMsg).mock.calls.map(([name]) => name)).toEqual(['C2S_MergeItem']);
});

test('"do not ask again" holds for one family of actions', () => {
  purchases.speedyBuyByUse(TEA, 3, MergeEventType.HERO_NORMAL_ONCE);
  question().onOk?.(true);
  purchases.speedyBuyByUse(TEA, 12, MergeEventType.HERO_NORMAL_TEN);
  purchases.speedyBuyByUse(TEA, 3, MergeEventType.WORLD_MARCH_RETURN, TipType.TIP_TYPE_2);
  expect([asked.mock.calls.length, vi.mocked(Net.sendMsg).mock.calls.length]).toEqual([2, 2]);
  purchases.setSpeedyBuyTypeCache(true, MergeEventType.HERO_NORMAL_TEN);
});

test.each([
  ['the currency', () => purchases.speedyBuyByUse(TEA, 20, MergeEventType.CHANGE_NAME), 'GiftShopWnd', 3],
  ['cash itself', () => shortages.showItemNotEnoughTip(CASH), 'GiftShopWnd', 3],
  ['what has sources', () => shortages.showItemNotEnoughTip(FOOD), 'CommonAccessPanel', FOOD],
  [
    'what has none',
    () => purchases.speedyBuyByUse(ROCK, 1, MergeEventType.CHANGE_NAME),
    undefined,
    undefined,
  ],
])('lacking %s leads to where it can be had', (_, lack, window, argument) => {
  lack();
  // "Buy it?", then "Go to the shop?"
  question()?.onOk?.(false);
  question()?.onOk?.(false);
  expect(ui.showPanelByName.mock.lastCall).toEqual(window && [window, [argument]]);
  expect(Net.sendMsg).not.toHaveBeenCalled();
});

test('a share stands in for a missing resource, while some are left', () => {
  const share = vi.spyOn(ChannelMgr.it(), 'share').mockImplementation(() => {});
  vi.spyOn(ChannelMgr.it(), 'isShareAd').mockReturnValue(true);
  useTables({
    WXShare: [{ Id: 8, ShareType: 1, Count: 2, CDTime: 60, Cost: [[TEA, 9]] }],
    WxShareRes: [
      { Id: 1, ResType: 3, MinNum: 1, MaxNum: 4, Award: [[FOOD, 10]] },
      { Id: 2, ResType: 3, MinNum: 5, MaxNum: 9, Award: [[FOOD, 2500]] },
    ],
  });
  const used = [0, 0, 0, 0, 0, 0, 0, 0, 1];
  App.P.setWXShareList(used);
  shortages.showItemNotEnoughTip(FOOD);
  const [name, [, , kind, onShare, owner, , , row]] = ui.showPanelByName.mock.lastCall as [string, unknown[]];
  expect([name, kind, row]).toEqual(['ShareTipPanel', 8, 2]);
  (onShare as (kind: unknown, row: unknown) => void).call(owner, kind, row);
  expect(share).toHaveBeenCalledWith({ shareType: 8, needData: 2 });

  CGame.time.syncServerTime(1000);
  App.P.setWXShareListTime([0, 0, 0, 0, 0, 0, 0, 0, 990]);
  ui.showPanelByName.mockClear();
  shortages.showItemNotEnoughTip(FOOD);
  expect([told.mock.lastCall, ui.showPanelByName.mock.calls]).toEqual([['53862'], []]);

  used[8] = 2;
  shortages.showItemNotEnoughTip(FOOD);
  expect(ui.showPanelByName).toHaveBeenCalledWith('CommonAccessPanel', [FOOD]);
});
