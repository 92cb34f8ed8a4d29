// What the bag holds after pushes, and what windows find in it.
import { beforeEach, expect, test, vi } from 'vitest';
import '../index';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { Item_Type } from '#protocol/index';
import { sampleItem, sampleUser } from '#protocol/samples/user';
import { e } from '#types/events';
import { takeLogin } from '../player/newRecord';
import { resetStores } from '../stores';
import { forgetTables, useTables } from '../testing';
import { BagSortData } from './BagSortData';
import { EquipView, showAllEquipment } from './equipFilter';

const TEA = 2001;
const PART = 3001;

beforeEach(() => {
  forgetTables();
  resetStores();
  useTables({
    Item: [
      { Id: TEA, Type: Item_Type.Mate, ItemType: 0, SkillType: 1 },
      { Id: PART, Type: Item_Type.ArmPart, MergeId: 1 },
      { Id: 3002, Type: Item_Type.ArmPart, MergeId: 2 },
      { Id: 4001, Type: Item_Type.Equip, ItemType: 0, SkillType: 2, Quality: 3 },
      { Id: 4002, Type: Item_Type.EquipMould, ItemType: 1, Quality: 5 },
    ],
    MergeItem: [
      { Id: 1, Item: [[3002, 1]], Cost: [[PART, 3]] },
      { Id: 2, Cost: '[[3002,' },
    ],
  });
  takeLogin(sampleUser({ Bags: {} }));
});

test('stacks of one kind count together, however they change', () => {
  const { B } = App;
  B.itemUpdate({ 11: sampleItem(TEA, 5), 12: sampleItem(TEA, 3) });
  expect(B.getItemNum(TEA)).toBe(8);
  B.itemUpdate({ 12: sampleItem(TEA, 1) });
  expect(B.getItemNum(TEA)).toBe(6);
  B.itemUpdate({ 12: sampleItem(PART, 4) });
  expect([B.getItemNum(TEA), B.getItemNum(PART)]).toEqual([5, 4]);
  B.itemDel([12, 99]);
  expect([B.getItemNum(TEA), B.getItemNum(PART)]).toEqual([5, 0]);
});

test('tells which items changed once they are in the bag', () => {
  const told: unknown[] = [];
  CGame.event.on(e.e23001, (ids) => told.push([ids, App.B.getItemNum(TEA)]), told);
  CGame.event.on(e.e23002, (ids) => told.push([ids, App.B.getItemNum(TEA)]), told);
  App.B.itemUpdate({ 12: sampleItem(TEA, 3), 11: sampleItem(TEA, 5) });
  App.B.itemDel(['11', '77']);
  App.B.itemUpdate({});
  CGame.event.clear(told);
  expect(told).toEqual([
    [['11', '12'], 8],
    [['11'], 3],
    [[], 3],
  ]);
});

test('items are new when there are more of them, army parts only the first time', () => {
  const { B } = App;
  const isNew = (id: string): boolean | undefined => B.getDataByID(id)?.isNewItem;
  B.itemUpdate({ 11: sampleItem(TEA, 7), 12: sampleItem(PART, 1) });
  expect([isNew('11'), isNew('12'), B.hasNewItems([new BagSortData(Item_Type.Mate)])]).toEqual([
    true,
    true,
    true,
  ]);
  B.clearNewFlag('11');
  B.itemUpdate({ 11: sampleItem(TEA, 6), 12: sampleItem(PART, 2) });
  expect([isNew('11'), isNew('12'), B.hasNewItems()]).toEqual([false, false, false]);
});

test('a filter takes one kind, with or without some of its sorts', () => {
  const { B } = App;
  B.itemUpdate({ 11: sampleItem(TEA), 12: sampleItem(PART), 13: sampleItem(999_999) });
  const found = (...filter: ConstructorParameters<typeof BagSortData>): string[] =>
    B.getItemsByType([new BagSortData(...filter)]).map(({ id }) => id);
  expect(found(Item_Type.Mate)).toEqual(['11']);
  expect(found(Item_Type.Mate, [[0, 1]])).toEqual(['11']);
  expect(found(Item_Type.Mate, [[0, 2]])).toEqual([]);
  expect(found(Item_Type.Mate, null, [[0, 1]])).toEqual([]);
});

test('a part can be merged when its recipe is met; an unreadable recipe costs one line and nothing else', () => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  App.B.itemUpdate({ 11: sampleItem(PART, 2), 12: sampleItem(PART, 1), 13: sampleItem(TEA, 9) });
  expect(App.B.getBagArmPartIsMerget()).toBe(true);
  App.B.itemDel(['12']);
  expect(App.B.getBagArmPartIsMerget()).toBe(false);
  App.B.getMergeConfig(2);
  expect(warn).toHaveBeenCalledTimes(1);
});

test('the choice of equipment tells pieces apart by slot only when moulds are left out', () => {
  const worn = sampleItem(4001, 1, { EData: { SId: 0, SLv: 0 }, Bind: 1 });
  App.B.itemUpdate({ 21: worn, 22: sampleItem(4002) });
  const found = (changes: Partial<ReturnType<typeof showAllEquipment>>): string[] =>
    App.B.getSelectEquipArtiface({ ...showAllEquipment(), ...changes }).map(({ id }) => id);
  const lstSlot = [true, true, false];
  expect(found({ lstSlot })).toEqual(['21', '22']);
  expect(found({ lstSlot, viewModel: EquipView.Equipment })).toEqual([]);
  expect(found({ viewModel: EquipView.Equipment, bindModel: 2, skillModel: 1 })).toEqual(['21']);
  expect(found({ viewModel: EquipView.Moulds })).toEqual(['22']);
  expect(found({ lstQuality: [true, true, true, false] })).toEqual(['21']);
});
