// What the bag offers for an item, and what it tells before boxes are opened.
import { beforeEach, expect, test } from 'vitest';
import '#data/index';
import { App } from '#core/hub/App';
import { BagItemData } from '#data/bag/BagItemData';
import { takeLogin } from '#data/player/newRecord';
import { resetStores } from '#data/stores';
import { forgetTables, useTables } from '#data/testing';
import { FuncType, Item_Type } from '#protocol/index';
import { sampleItem, sampleTokens, sampleUser } from '#protocol/samples/user';
import { Actions, actionsFor } from './actions';
import { gainsOf } from './gains';
import { BagPage } from './pages';
import { spelledOut } from './speedUps';

const [TEA, TOY, PART, CHEST, PACKET, SPEED_UP, MAP] = [1, 2, 3, 4, 5, 6, 7];
const [GRAIN, GOLD] = [500, 400001];

const bagItem = (id: number, amount = 1): BagItemData => {
  const item = new BagItemData(String(id));
  item.update(sampleItem(id, amount));
  return item;
};

beforeEach(() => {
  forgetTables();
  resetStores();
  useTables({
    Item: [
      { Id: TEA, Type: Item_Type.Function, ItemType: FuncType.Strength },
      { Id: TOY, Type: Item_Type.Function, ItemType: FuncType.Strength, Price: 5 },
      { Id: PART, Type: Item_Type.ArmPart, Price: 5 },
      { Id: CHEST, Type: Item_Type.Box, UseGain: 1 },
      { Id: PACKET, Type: Item_Type.Function, ItemType: FuncType.GangRed },
      { Id: SPEED_UP, Type: Item_Type.Mate, ItemType: 0, SkillType: 2 },
      { Id: MAP, Type: Item_Type.TreasureS },
      { Id: GRAIN, Type: Item_Type.Mate },
      { Id: GOLD, Type: Item_Type.Token, ItemType: 2 },
    ],
    dropItem: [{ Id: 1, Reward: [[GRAIN, 20]] }],
  });
  takeLogin(sampleUser({ Bags: { 9: sampleItem(GRAIN, 100) }, Tokens: sampleTokens({}) }));
});

test.each([
  [TEA, Actions.Use],
  [TOY, Actions.UseAndSell],
  [PART, Actions.ComposeAndSell],
  [PACKET, Actions.None],
  [SPEED_UP, Actions.SpeedUpTotal],
  [MAP, Actions.Repair],
])('item %i can be used, sold, merged or followed as its kind says', (id, actions) => {
  const state = { page: BagPage.Special, canUseAll: true, canMerge: false };
  expect(actionsFor(bagItem(id), state)).toBe(actions);
});

test('boxes are opened one by one, or all at once where the page holds several', () => {
  const state = { page: BagPage.Resources, canMerge: false };
  const actions = [true, false].map((canUseAll) => actionsFor(bagItem(CHEST), { ...state, canUseAll }));
  expect(actions).toEqual([Actions.UseAndUseAll, Actions.Use]);
  expect(actionsFor(null, { page: BagPage.Parts, canUseAll: false, canMerge: true })).toBe(
    Actions.ComposeAll,
  );
});

test('boxes tell what they bring, on top of what the player has', () => {
  const grain = gainsOf([bagItem(CHEST, 3), bagItem(TEA, 9), bagItem(CHEST, 2)]).find(
    ({ itemId }) => itemId === GRAIN,
  );
  expect(grain).toEqual({ itemId: GRAIN, have: App.B.getItemNum(GRAIN), after: 200, gain: 100 });
});

test('times leave out what is zero', () => {
  const [hour, minute, second] = ['21055', '21056', '21057'];
  expect([3605, 7200, 61, 0].map(spelledOut)).toEqual([hour + second, hour, minute + second, second]);
});
