// The furnace's chances, what old pieces give back, and the smiths' research.
import { beforeEach, expect, test } from 'vitest';
import '../index';
import '#ui/utils/UIUtils';
import { Global } from '#core/config/Global';
import type { Item } from '#protocol/index';
import { sampleUser } from '#protocol/samples/user';
import { takeLogin } from '../player/newRecord';
import { resetStores } from '../stores';
import { forgetTables, useTables } from '../testing';
import { EquipData } from './EquipData';
import { getEquipArtifaceSplitItems } from './yields';

const [EQUIPMENT, MOULD] = [17, 18];
/**
 * Holds just the fields that these tests need, hence the cast. With the defaults a piece has no
 * known skill: that takes an SId and an SLv above 0 and an SJd of 1.
 */
const piece = (id: number, SId = 0, SJd = 0): Item =>
  ({ ProData: [id, 1], Bind: 0, EData: { SId, SLv: 1, SJd, Lock: 0, Power: 0 } }) as unknown as Item;

// Tables and stores outlive a single test, so both are emptied first. The tables are filled before
// the login puts pieces into the bag that refer to them.
beforeEach(() => {
  forgetTables();
  resetStores();
  // The last drop of the mould has no weight and must not count: the others make 30 + 50 + 20 =
  // 100.
  useTables({
    Item: [
      { Id: 5001, Type: EQUIPMENT, Quality: 4 },
      { Id: 5002, Type: EQUIPMENT, Quality: 6 },
      { Id: 71, Type: MOULD, ItemType: 0 },
      { Id: 72, Type: MOULD, ItemType: 1 },
      { Id: 100, Type: 1 },
    ],
    EquipMake: [
      { Id: 5001, Split: [[100, 3]] },
      {
        Id: 5002,
        Split: [
          [100, 1],
          [200, 2],
        ],
      },
    ],
    EquipMould: [
      {
        Id: 1,
        Type: 2,
        DropItem: [
          [71, 1, 30],
          [72, 1, 50],
          [100, 1, 20],
          [100, 1],
        ],
      },
    ],
    EquipCollege: [
      { Id: 1000, UIType: 1, Level: 0, OpenLimit: [] },
      { Id: 1001, UIType: 1, Level: 1, OpenLimit: [] },
      { Id: 2000, UIType: 2, Level: 0, OpenLimit: [1001] },
      { Id: 3000, UIType: 3, Level: 0, OpenLimit: [0] },
    ],
  });
  // Only bag entry 2 has a known skill; entry 3 has an SId, but its SJd is 0. Entry 4 is no
  // equipment.
  takeLogin(sampleUser({ Bags: { 1: piece(5001), 2: piece(5002, 4, 1), 3: piece(5001, 4), 4: piece(100) } }));
});

test('research adds to the chance of an army’s moulds', () => {
  const store = EquipData.it();
  store.syncEquipCollegeAttr({ StoneLock: 1, Artifact: [1, 2, 3, 4], ArmMouldOdds: [[], [], [10, 0, 0]] });
  // For army 0 the table gives 30 and research 10, so 40. The total is 100 from the table plus 10,
  // so 110.
  expect([store.getCurArmyMouldAddos(2, 0), store.getMaxArmyMouldAddos(2)]).toEqual([40, 110]);
  // Nothing is cast of the first kind.
  expect([store.getCurArmyMouldAddos(0, 0), store.getMaxArmyMouldAddos(0)]).toEqual([0, 0]);
  // Quality 4 reads index 2, which is 3. Quality 6 has no entry of its own and reads index 0,
  // which is 1. Item 9 is not in the table and gives 0.
  expect([5001, 5002, 9].map((id) => store.getTalentAddByArtifac(id))).toEqual([3, 1, 0]);
});

test('pieces taken apart give their material, and more for known skills', () => {
  Global.it().setData({ Equip: { SkillSplit: [[300, 20]] } });
  const given = getEquipArtifaceSplitItems(['1', '2', '3', '4', 'gone']);
  // Two pieces of 5001 give 3 each and the one of 5002 gives 1 more, so 7 of item 100. The 20 of
  // item 300 come once, for the single known skill. The plain item and the id that is not in the
  // bag add nothing.
  expect(given.map(({ itemCfgID, amount }) => [itemCfgID, amount])).toEqual([
    [100, 7],
    [200, 2],
    [300, 20],
  ]);
});

test('a node opens once one before it is learned', () => {
  const store = EquipData.it();
  const open = () => [1, 2, 3, 4].map((place) => store.getCollegeIsUnlock(place));
  // Place 1 has no limits, place 2 waits for row 1001, the 0 of place 3 sets no condition, and
  // place 4 has no row at all.
  expect(open()).toEqual([true, false, true, false]);
  store.updateCollegeInfo({ UIType: 1, CId: 1001, Lv: 1 });
  // Lv 1 reaches the level of row 1001, which opens place 2. Place 1 is now judged by row 1001
  // itself, whose list is empty too.
  expect(open()).toEqual([true, true, true, false]);
  expect(store.getCollegeMaxLevel(1)).toBe(1);
});

test('a login without equipment keeps what is there', () => {
  EquipData.it().updateSlotStar(0, 1, 4);
  // Writing to a slot that the army does not have must neither throw nor disturb the others.
  EquipData.it().updateSlotStar(0, 9, 4);
  EquipData.it().initData(undefined);
  expect(EquipData.it().getEquipSlotInfo(0, 1)?.Star).toBe(4);
});
