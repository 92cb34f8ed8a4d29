// What the shops sell, and when they say that something is within reach.
import { beforeEach, expect, test } from 'vitest';
import '#data/index';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { takeLogin } from '#data/player/newRecord';
import { resetStores } from '#data/stores';
import { forgetTables, useTables } from '#data/testing';
import { storage } from '#engine/index';
import { Item_Type, TokenType } from '#protocol/index';
import { sampleBag, sampleItem, sampleTokens, sampleUser } from '#protocol/samples/user';
import { type Goods, goodsByType, leftOf, priceOf } from './goods';
import { NewShopData } from './NewShopData';
import { SuperShopData } from './SuperShopData';

const MEDAL = 5;
const CASH = 6;

beforeEach(() => {
  forgetTables();
  resetStores();
  useTables({
    Item: [
      { Id: MEDAL, Type: Item_Type.Mate },
      { Id: CASH, Type: Item_Type.Token, ItemType: TokenType.Cash },
    ],
    ExchangeShop: [{ Id: 9, ItemId: [MEDAL] }, { Id: 10 }],
    NewShop: [
      { Id: 1, Type: 9, Cost: [[MEDAL, 99]], Discount: 85, Limit: 2, LimitType: 1 },
      { Id: 2, Type: 9, Cost: [[MEDAL, 90]], Discount: 100, Vip: 9, Limit: 9 },
      { Id: 3, Type: 10, Cost: [[CASH, 50]], Discount: 100, Limit: 0, LimitType: 0 },
    ],
  });
  takeLogin(
    sampleUser({
      Bags: sampleBag({ [MEDAL]: 84 }),
      Tokens: sampleTokens({ [TokenType.Cash]: 0 }),
      NewShop: { List: { 1: { Num: 1 } } },
    }),
  );
  NewShopData.it().setCurCacheAc();
});

test('an exchange shop lights up when the player can pay for something that he may buy', () => {
  const shop = NewShopData.it();
  const isLit = () => [shop.exChangeRP[9]?.redState, shop.exChangeRP[10]?.redState, shop.exChangeMainRP];
  expect(isLit()).toEqual([false, false, false]);
  App.B.itemUpdate({ 1: sampleItem(MEDAL, 85) });
  expect(isLit()).toEqual([true, false, true]);
  App.P.getShopData().setData({ List: { 1: { Num: 2 } } });
  expect(isLit()).toEqual([false, false, false]);
  App.P.getTokenData().setToken(TokenType.Cash, 50);
  expect(isLit()).toEqual([false, true, true]);
  shop.setCuriXingExhangeData(10, 3, 0);
  shop.setCuriXingExhangeData(10, 77, 1);
  expect(isLit()).toEqual([false, false, false]);
});

test('what the merchant and exchanges offer comes again; other things are sold only once', () => {
  const types = [1, 9, 2];
  useTables({ NewShop: types.map((Type) => ({ Id: Type, Type, Limit: 1, LimitType: 0 })) });
  App.P.getShopData().setData({ List: { 1: { Num: 1 }, 9: { Num: 1 }, 2: { Num: 1 } } });
  const left = types.map((type) => leftOf(goodsByType()[type]?.[type] as Goods) > 0);
  expect(left).toEqual([true, true, false]);
});

test('what the player switched off reminds no more after a restart; new goods do', () => {
  storage.set('exchangeShop', '{"7":{"9":{"1":0}},"10001":{"9":{"1":1}}}');
  NewShopData.it().setCurCacheAc();
  NewShopData.it().setCuriXingExhangeData(9, 1, 0);
  resetStores();
  takeLogin(sampleUser());
  NewShopData.it().setCurCacheAc();
  expect(JSON.parse(storage.get('exchangeShop') ?? '')).toEqual({
    7: { 9: { 1: 0 } },
    10001: { 9: { 1: 0, 2: 1 }, 10: { 3: 1 } },
  });
});

test('damaged reminders on the device stop nobody', () => {
  storage.set('exchangeShop', '{"7":');
  NewShopData.it().setCurCacheAc();
  expect(JSON.parse(storage.get('exchangeShop') ?? '')).toEqual({
    10001: { 9: { 1: 1, 2: 1 }, 10: { 3: 1 } },
  });
});

test.each([
  [99, 85, 85],
  [100, 7, 7],
  [100, 55, 55],
  [99, 50, 50],
])('%i at %i percent costs %i', (cost, Discount, price) => {
  useTables({ NewShop: [{ Id: 1, Type: 1, Cost: [[MEDAL, cost]], Discount }] });
  expect(priceOf(goodsByType()[1]?.[1] as never)?.amount).toBe(price);
});

test('the shop that opens for a while is new once for each opening', () => {
  const shop = App.P.getShopData();
  const open = (OTime: number, Flag: 0 | 1 = 1) => {
    shop.setUpgradeData({ Flag, OTime, ETime: 9, Num: 0, Shops: [1, 2], Status: [0, 1] });
    const isNew = shop.IsShowTimeLimitRedHotFlag();
    shop.SetTimeLimitClicked();
    return isNew;
  };
  expect([open(5), open(5), open(6), open(7, 0)]).toEqual([true, false, true, false]);
  expect(shop.getTimeLimitShopList()).toEqual([
    { index: 0, shopCfgID: 1, isSell: false },
    { index: 1, shopCfgID: 2, isSell: true },
  ]);
});

test('hero packs stay until their second payout, which comes at its time', () => {
  CGame.time.syncServerTime(1000);
  const packs = SuperShopData.it();
  packs.syncShopList({
    List: [
      { CId: 1, State: 3, ETime: 900, GTime: 0 },
      { CId: 2, State: 2, ETime: 900, GTime: 1001 },
    ],
  });
  expect([packs.getAllShopList().map(({ CId }) => CId), packs.IsCanShowIcon(), packs.IsShowRedHot()]).toEqual(
    [[2], true, false],
  );
  CGame.time.syncServerTime(1001);
  expect(packs.IsCanGetReward(2)).toBe(true);
  packs.syncShopList({ List: [{ CId: 1, State: 1, ETime: 900, GTime: 0 }] });
  expect([packs.IsCanShowIcon(), packs.IsShowRedHot()]).toEqual([true, true]);
  packs.syncShopList({ List: [{ CId: 1, State: 0, ETime: 900, GTime: 0 }] });
  expect(packs.IsCanShowIcon()).toBe(false);
});
