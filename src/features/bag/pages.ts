// The pages of the bag and what lies on each.
import { BagSortData, type SubType } from '#data/bag/BagSortData';
import { FuncType, Item_Type } from '#protocol/index';
import type { TextKey } from '#ui/bindings/texts';

export const enum BagPage {
  Special = 0,
  Parts = 3,
  Treasure = 4,
  Resources = 5,
  Artifacts = 7,
}

const SPEED_UPS: SubType[] = [1, 2, 3, 4].map((kind) => [0, kind]);
const RESOURCE_BOXES: SubType[] = [1, 2, 3, 4].map((kind) => [kind, 0]);
const CHOICE_BOX: SubType[] = [[FuncType.ChoiceBox, 1]];

const all = (...types: Item_Type[]): BagSortData[] => types.map((type) => new BagSortData(type));
const only = (type: Item_Type, kinds: SubType[]): BagSortData => new BagSortData(type, kinds);
const allBut = (type: Item_Type, kinds: SubType[]): BagSortData => new BagSortData(type, null, kinds);

/** In the order of the tabs. */
export const TABS: readonly { page: BagPage; title: TextKey; filters: readonly BagSortData[] }[] = [
  {
    page: BagPage.Special,
    title: 53156,
    filters: [
      allBut(Item_Type.Mate, SPEED_UPS),
      allBut(Item_Type.Box, RESOURCE_BOXES),
      allBut(Item_Type.Function, CHOICE_BOX),
      ...all(Item_Type.MoveCity, Item_Type.Arm, Item_Type.HeroMate),
      only(Item_Type.Mate, SPEED_UPS),
      ...all(Item_Type.EquipStone, Item_Type.MarchSpeed, Item_Type.MarchBack),
      ...all(Item_Type.FixedReel, Item_Type.FindUser),
    ],
  },
  {
    page: BagPage.Resources,
    title: 21043,
    filters: [only(Item_Type.Box, RESOURCE_BOXES), only(Item_Type.Function, CHOICE_BOX)],
  },
  { page: BagPage.Treasure, title: 53157, filters: all(Item_Type.TreasureS, Item_Type.TreasureM) },
  { page: BagPage.Parts, title: 53159, filters: all(Item_Type.ArmPart) },
  { page: BagPage.Artifacts, title: 21424, filters: all(Item_Type.Equip, Item_Type.EquipMould) },
];
