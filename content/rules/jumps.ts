// The ways that "go to" buttons know. Each has a text (`jump.<id>`) that lists its window and its title.
import { BuildType } from '../../src/protocol/records/city';
import { MTaskType } from '../../src/protocol/records/task';
import { ItemId } from '../../src/protocol/samples/items';
import { ActivityPage, ActivityTab } from '../../src/types/activities';
import { JumpKind } from '../../src/types/jumps';
import city from '../settings/limits/city.json' with { type: 'json' };
import { Way } from './ways';

type Row = readonly [id: number, kind: JumpKind, need: readonly number[], icon: string, feature?: number];

const sign = (type: BuildType): string => `buildType_${type}_png`;

/** Buildings of the city by their choice, and the page on which their window opens. */
const toBuilding = (id: number, type: BuildType, choice: number, page?: number): Row => [
  id,
  JumpKind.Building,
  page === undefined ? [choice] : [choice, page],
  sign(type),
];

/** The hub of activities, and the line of tasks whose guides lead there. */
const [HUB, MAIN] = [0, 1] as const;

/** To the list of buildings, where one can be put up. */
const toNew = (id: number, type: BuildType): Row => [
  id,
  JumpKind.TaskGuide,
  [MAIN, MTaskType.MBuild, type],
  sign(type),
];

/** The VIP level that adds a march: who wants one is led to what it gives. */
const [[MARCH_VIP = 1] = []] = city.AddQueue.VipQueue;

const WAYS: readonly Row[] = [
  [1, JumpKind.WindowWithArgument, [Number(MARCH_VIP)], 'item_vip'],
  [Way.Palace, JumpKind.Building, [0], sign(BuildType.MainCity)],
  [Way.World, JumpKind.WorldSearch, [0], 'item_map', 1006],
  toBuilding(Way.Taxes, BuildType.TaxHall, 1),
  toBuilding(Way.Mine, BuildType.Mine, 2),
  toBuilding(Way.Harvester, BuildType.Harvester, 3),
  toBuilding(Way.Hospital, BuildType.Hospital, 4),
  toBuilding(Way.Research, BuildType.Research, 6, 0),
  toBuilding(Way.Arena, BuildType.Arena, 7),
  toBuilding(Way.Beasts, BuildType.BeastAltar, 8),
  toBuilding(Way.WarHall, BuildType.WarHall, 9),
  toBuilding(Way.Equipment, BuildType.EquipResearch, 10, 0),
  toBuilding(Way.GameHall, BuildType.GameHall, 13),
  toBuilding(Way.Expedition, BuildType.Expedition, 14),
  toBuilding(Way.SupplyHall, BuildType.SupplyHall, 5),
  toBuilding(Way.SpeedUps, BuildType.InfantryCamp, 16),

  [Way.Bandits, JumpKind.WorldSearch, [1], 'item_sword', 1006],
  [Way.FoodFields, JumpKind.WorldSearch, [7, 1], 'item_food', 1006],
  [Way.WoodFields, JumpKind.WorldSearch, [7, 2], 'item_wood', 1006],
  [Way.IronFields, JumpKind.WorldSearch, [7, 3], 'item_iron', 1006],
  [Way.GoldFields, JumpKind.WorldSearch, [7, 4], 'item_gold', 1006],
  [Way.Boss, JumpKind.WorldSearch, [3], 'item_beastFood', 1006],
  [Way.Ruins, JumpKind.WorldSearch, [6], 'item_spyglass', 1006],
  [Way.Fortresses, JumpKind.WorldSearch, [4], 'item_medal', 1006],

  // Pages of the gift shop: bought with jade, for VIPs, jade itself. Then its goods, from the list of sources.
  [Way.Shop, JumpKind.WindowWithArgument, [2], 'item_chest'],
  [Way.VipShop, JumpKind.WindowWithArgument, [1], 'item_richChest'],
  [Way.GetJade, JumpKind.WindowWithArgument, [3], 'item_cash'],
  [Way.BuyIt, JumpKind.BuyInShop, [2], 'item_chest'],

  [Way.Alliance, JumpKind.Window, [], 'item_contribution', 1004],
  [Way.AllianceHelp, JumpKind.Window, [], 'item_contribution', 1004],
  [Way.AllianceGifts, JumpKind.WindowWithArgument, [0], 'item_key', 1004],
  [Way.AllianceWishes, JumpKind.Window, [0], 'item_contribution', 1004],
  [Way.AllianceHunt, JumpKind.Window, [], 'item_bait', 1004],
  [Way.AllianceScience, JumpKind.Window, [], 'item_manual', 1004],

  [Way.AllianceTreasures, JumpKind.Window, [], 'item_map', 1004],
  [Way.AllianceShop, JumpKind.Window, [], 'item_contribution', 1004],

  [Way.Recruiting, JumpKind.Window, [], 'item_heroCall', 1020],
  [Way.Heroes, JumpKind.Window, [], 'item_fragment', 1003],
  [Way.DrawingSkills, JumpKind.WindowWithArgument, [1], 'item_skillCall', 1021],
  [Way.Tasks, JumpKind.Window, [], 'item_manual'],
  [Way.Chat, JumpKind.Window, [], 'item_horn', 1007],
  [Way.Friends, JumpKind.Window, [], 'item_friendship', 1041],
  [Way.Posts, JumpKind.Window, [], 'item_exp', 1012],
  [Way.FamousCities, JumpKind.Tab, [HUB, ActivityTab.mingCheng], 'item_moveCity'],
  [Way.WorldBoss, JumpKind.Tab, [HUB, ActivityTab.DragonComming], 'item_beastFood'],
  [Way.RuinsTrial, JumpKind.Tab, [HUB, ActivityTab.yiJiShiNian], 'item_horn'],
  // Rewards of main tasks pile up while nobody looks.
  [Way.MainTaskRewards, JumpKind.WindowWithArgument, [1], 'item_manual', 1036],
  [Way.ExchangeShops, JumpKind.Tab, [HUB, ActivityTab.ExchangeShop], 'item_medal'],
  [Way.Pass, JumpKind.Activity, [HUB, ActivityPage.LevelPass, 0], 'item_mark'],
  [Way.BuildList, JumpKind.BuildList, [], sign(BuildType.House)],
  [Way.OldWar, JumpKind.Window, [], 'item_sword'],
  // To the camps, by kind of troops.
  [Way.TrainInfantry, JumpKind.TaskGuide, [MAIN, MTaskType.MArms, 0], 'item_infantry'],
  [Way.TrainCavalry, JumpKind.TaskGuide, [MAIN, MTaskType.MArms, 1], 'item_cavalry'],
  [Way.TrainArchers, JumpKind.TaskGuide, [MAIN, MTaskType.MArms, 2], 'item_archer'],
  toNew(Way.BuildHouses, BuildType.House),
  // Features that have just opened: what they happen in is still to be built.
  toNew(Way.BuildAltar, BuildType.BeastAltar),
  toNew(Way.BuildExpedition, BuildType.Expedition),
  [Way.Talents, JumpKind.Window, [], 'item_manual', 1025],

  // Chests that the player may have.
  [Way.GranaryChest, JumpKind.UseItem, [ItemId.GranaryChest], 'item_foodBox'],
  [Way.TimberChest, JumpKind.UseItem, [ItemId.TimberChest], 'item_woodBox'],
  [Way.IronChest, JumpKind.UseItem, [ItemId.IronChest], 'item_ironBox'],
  [Way.GoldChest, JumpKind.UseItem, [ItemId.GoldChest], 'item_goldBox'],
  [Way.PayWithJade, JumpKind.BuyWithCash, [1], 'item_cash'],
];

const RECOMMENDED = [Way.BuyIt, Way.Recruiting, Way.PayWithJade];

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
