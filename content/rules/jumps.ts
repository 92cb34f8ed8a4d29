// The ways that "go to" buttons know. Each has a text (`jump.<id>`) that lists its window and its title.
import { BuildType } from '../../src/protocol/records/city';
import { MTaskType } from '../../src/protocol/records/task';
import { ItemId } from '../../src/protocol/samples/items';
import { ActivityPage, ActivityTab } from '../../src/types/activities';
import { JumpKind } from '../../src/types/jumps';
import city from '../settings/limits/city.json' with { type: 'json' };

type Way = readonly [id: number, kind: JumpKind, need: readonly number[], icon: string, feature?: number];

const sign = (type: BuildType): string => `buildType_${type}_png`;

/** Buildings of the city by their choice, and the page on which their window opens. */
const toBuilding = (id: number, type: BuildType, choice: number, page?: number): Way => [
  id,
  JumpKind.Building,
  page === undefined ? [choice] : [choice, page],
  sign(type),
];

/** The hub of activities, and the line of tasks whose guides lead there. */
const [HUB, MAIN] = [0, 1] as const;

/** The VIP level that adds a march: who wants one is led to what it gives. */
const [[MARCH_VIP = 1] = []] = city.AddQueue.VipQueue;

const WAYS: readonly Way[] = [
  [1, JumpKind.WindowWithArgument, [Number(MARCH_VIP)], 'item_vip'],
  [40001, JumpKind.Building, [0], sign(BuildType.MainCity)],
  [40002, JumpKind.WorldSearch, [0], 'item_map', 1006],
  toBuilding(40003, BuildType.TaxHall, 1),
  toBuilding(40004, BuildType.Mine, 2),
  toBuilding(40005, BuildType.Harvester, 3),
  toBuilding(40006, BuildType.Hospital, 4),
  toBuilding(40007, BuildType.Research, 6, 0),
  toBuilding(40008, BuildType.Arena, 7),
  toBuilding(40009, BuildType.BeastAltar, 8),
  toBuilding(40010, BuildType.WarHall, 9),
  toBuilding(40011, BuildType.EquipResearch, 10, 0),
  toBuilding(40012, BuildType.GameHall, 13),
  toBuilding(40013, BuildType.Expedition, 14),
  toBuilding(40014, BuildType.SupplyHall, 5),
  toBuilding(40015, BuildType.InfantryCamp, 16),

  [40020, JumpKind.WorldSearch, [1], 'item_sword', 1006],
  [40021, JumpKind.WorldSearch, [7, 1], 'item_food', 1006],
  [40022, JumpKind.WorldSearch, [7, 2], 'item_wood', 1006],
  [40023, JumpKind.WorldSearch, [7, 3], 'item_iron', 1006],
  [40024, JumpKind.WorldSearch, [7, 4], 'item_gold', 1006],
  [40025, JumpKind.WorldSearch, [3], 'item_beastFood', 1006],
  [40026, JumpKind.WorldSearch, [6], 'item_spyglass', 1006],
  [40027, JumpKind.WorldSearch, [4], 'item_medal', 1006],

  // Pages of the gift shop: bought with jade, for VIPs, jade itself. Then its goods, from the list of sources.
  [40030, JumpKind.WindowWithArgument, [2], 'item_chest'],
  [40031, JumpKind.WindowWithArgument, [1], 'item_richChest'],
  [40032, JumpKind.WindowWithArgument, [3], 'item_cash'],
  [40033, JumpKind.BuyInShop, [2], 'item_chest'],

  [40040, JumpKind.Window, [], 'item_contribution', 1004],
  [40041, JumpKind.Window, [], 'item_contribution', 1004],
  [40042, JumpKind.WindowWithArgument, [0], 'item_key', 1004],
  [40043, JumpKind.Window, [0], 'item_contribution', 1004],
  [40045, JumpKind.Window, [], 'item_bait', 1004],
  [40046, JumpKind.Window, [], 'item_manual', 1004],

  [40047, JumpKind.Window, [], 'item_map', 1004],
  [40048, JumpKind.Window, [], 'item_contribution', 1004],

  [40050, JumpKind.Window, [], 'item_heroCall', 1020],
  [40051, JumpKind.Window, [], 'item_fragment', 1003],
  [40052, JumpKind.WindowWithArgument, [1], 'item_skillCall', 1021],
  [40060, JumpKind.Window, [], 'item_manual'],
  [40061, JumpKind.Window, [], 'item_horn', 1007],
  [40062, JumpKind.Window, [], 'item_friendship', 1041],
  [40063, JumpKind.Window, [], 'item_exp', 1012],
  [40064, JumpKind.Tab, [HUB, ActivityTab.mingCheng], 'item_moveCity'],
  [40065, JumpKind.Tab, [HUB, ActivityTab.DragonComming], 'item_beastFood'],
  [40066, JumpKind.Tab, [HUB, ActivityTab.yiJiShiNian], 'item_horn'],
  // Rewards of main tasks pile up while nobody looks.
  [40067, JumpKind.WindowWithArgument, [1], 'item_manual', 1036],
  [40068, JumpKind.Tab, [HUB, ActivityTab.ExchangeShop], 'item_medal'],
  [40069, JumpKind.Activity, [HUB, ActivityPage.LevelPass, 0], 'item_mark'],
  [40070, JumpKind.BuildList, [], sign(BuildType.House)],
  [40080, JumpKind.Window, [], 'item_sword'],
  // To the camps, by kind of troops.
  [40081, JumpKind.TaskGuide, [MAIN, MTaskType.MArms, 0], 'item_infantry'],
  [40082, JumpKind.TaskGuide, [MAIN, MTaskType.MArms, 1], 'item_cavalry'],
  [40083, JumpKind.TaskGuide, [MAIN, MTaskType.MArms, 2], 'item_archer'],
  [40084, JumpKind.TaskGuide, [MAIN, MTaskType.MBuild, BuildType.House], sign(BuildType.House)],

  // Chests that the player may have.
  [40101, JumpKind.UseItem, [ItemId.GranaryChest], 'item_foodBox'],
  [40102, JumpKind.UseItem, [ItemId.TimberChest], 'item_woodBox'],
  [40103, JumpKind.UseItem, [ItemId.IronChest], 'item_ironBox'],
  [40104, JumpKind.UseItem, [ItemId.GoldChest], 'item_goldBox'],
  [70001, JumpKind.BuyWithCash, [1], 'item_cash'],
];

const RECOMMENDED = [40033, 40050, 70001];

const NewJump = WAYS.map(([Id, HandleType, NeedData, Icon, LvId = 0]) => ({
  Id,
  UI: `jump.${Id}`,
  NeedData,
  LvId,
  HandleType,
  FlagRec: RECOMMENDED.includes(Id) ? 1 : 0,
  Icon,
}));

export const jumpTables = { NewJump };
