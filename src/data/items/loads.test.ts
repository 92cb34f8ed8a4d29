// What is carried to the warehouse, or out of the emperor's box, shares one limit by weight.
import { beforeEach, expect, test } from 'vitest';
import '#ui/utils/UIUtils';
import { Global } from '#core/config/Global';
import { forgetTables, useTables } from '#data/testing';
import { Item_Type, TokenType } from '#protocol/index';
import { choose, type Load } from './loads';

/**
 * Checks how `choose` shares one room among several loads, with `chosen` as what is taken and
 * `most` as what could be taken while the other loads stay as they are. The item table and the
 * weights are set before each test, wood weighing 10 and food 50.
 */
const [WOOD, FOOD] = [1, 2];
const load = (itemId: number, owned = 5000): Load => ({ itemId, owned, chosen: 0, most: 0 });

beforeEach(() => {
  forgetTables();
  useTables({
    Item: [
      { Id: WOOD, Type: Item_Type.Token, ItemType: TokenType.Wood },
      { Id: FOOD, Type: Item_Type.Token, ItemType: TokenType.Food },
    ],
  });
  Global.it().setData({ Collection: { Weight: [0, 50, 10, 100, 1] } });
});

test('the more of one resource, the less of the others', () => {
  // 60 wood weigh 600 of 1000, which leaves 400, or 8 food.
  const first = choose([load(WOOD), load(FOOD)], WOOD, 60, 1000);
  expect(first.map(({ chosen, most }) => [chosen, most])).toEqual([
    [60, 100],
    [0, 8],
  ]);
  // Of 20 food only 8 fit beside the wood. The room is then full, so wood can't go beyond its 60.
  const second = choose(first, FOOD, 20, 1000);
  expect(second.map(({ chosen, most }) => [chosen, most])).toEqual([
    [60, 60],
    [8, 8],
  ]);
});

test('nobody brings more than he has, nor anything while it is full', () => {
  expect(choose([load(WOOD, 3)], WOOD, 9, 1000)[0]).toMatchObject({ chosen: 3, most: 3 });
  expect(choose([load(WOOD)], WOOD, 9, 0)[0]).toMatchObject({ chosen: 0, most: 0 });
});

test('what weighs nothing is limited by what there is of it, and takes no room', () => {
  // This id has no item row, so it weighs 0 and wood keeps its full 100 / 10 = 10.
  const CASH = 3;
  expect(choose([load(WOOD), load(CASH, 7)], CASH, 9, 100).map(({ chosen, most }) => [chosen, most])).toEqual(
    [
      [0, 10],
      [7, 7],
    ],
  );
});
