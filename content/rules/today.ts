// Lists that tell the player what he can do: on each of a server's first seven days, in a week of activities, and what
// would make him stronger.
import { BuildType } from '../../src/protocol/records/city';
import { ItemId } from '../../src/protocol/samples/items';
import { HelpCellType as Help, TodayFunType } from '../../src/types/cdef/screens';
import { Way } from './ways';

type Row = Readonly<Record<string, string | number | readonly number[]>>;

/** Where it's done, what must be open for it, and what it gives; with rewards the text is only its name. */
interface Function {
  jump: Way;
  /**
   * Left out, it becomes a FunOpenID of 0.
   */
  feature?: number;
  /**
   * Items without amounts. Whether there are any also decides the Type of the row.
   */
  awards?: readonly number[];
}

/**
 * The order of the keys gives the Ids, so a new function belongs at the end if the others are to
 * keep theirs. `satisfies` checks each entry but keeps the exact keys, from which `Today` is made.
 */
const FUNCTIONS = {
  build: { jump: Way.BuildHouses },
  train: { jump: Way.TrainInfantry },
  recruit: { jump: Way.Recruiting, feature: 1020 },
  hunt: { jump: Way.Bandits, feature: 1006 },
  alliance: { jump: Way.Alliance, feature: 1004 },
  research: { jump: Way.Research },
  taxes: { jump: Way.Taxes, awards: [ItemId.Gold] },
  mine: { jump: Way.Mine, awards: [ItemId.Bluestone, ItemId.RawJadeite, ItemId.PhoenixStone] },
  arena: { jump: Way.Arena, awards: [ItemId.ArenaPoint] },
  expedition: { jump: Way.Expedition, feature: 1019, awards: [ItemId.ExpeditionMerit, ItemId.Summons] },
  tasks: { jump: Way.Tasks, awards: [ItemId.Jade, ItemId.SpeedUp5Min] },
  beasts: { jump: Way.Beasts, feature: 1026 },
  equipment: { jump: Way.Equipment },
  fortress: { jump: Way.Fortresses, feature: 1006, awards: [ItemId.SpeedUp5Min, ItemId.Gold] },
  games: { jump: Way.GameHall, awards: [ItemId.GameLantern] },
} as const satisfies Record<string, Function>;

export type Today = keyof typeof FUNCTIONS;
/**
 * Keys that aren't whole numbers come in the order they were written, so both tables below can
 * count on the same places.
 */
const names = Object.keys(FUNCTIONS) as Today[];

/**
 * The first list is for day 1. A name that FUNCTIONS lacks doesn't compile, which is why the
 * search for its place further down needs no check for a miss.
 */
const DAYS: readonly (readonly Today[])[] = [
  ['build', 'train', 'recruit', 'tasks'],
  ['hunt', 'research', 'recruit', 'taxes'],
  ['alliance', 'train', 'games', 'tasks'],
  ['mine', 'fortress', 'hunt', 'research'],
  ['arena', 'equipment', 'alliance', 'taxes'],
  ['beasts', 'fortress', 'arena', 'mine'],
  ['expedition', 'equipment', 'beasts', 'games'],
];

/**
 * Each function has one row, however many days show it. `recruit` gets Id 3 and Type_1, as it
 * lists no awards; `taxes` gets Id 7 and Type_2.
 */
const TodayFunList: Row[] = names.map((name, i) => {
  // The wider type is needed: the exact types of some entries have no `feature` or `awards`, and
  // taking those out of the union wouldn't compile.
  const { jump, feature = 0, awards = [] }: Function = FUNCTIONS[name];
  return {
    Id: i + 1,
    Image: `today_${name}`,
    Desc: `today.${name}`,
    Awards: awards,
    Type: awards.length > 0 ? TodayFunType.Type_2 : TodayFunType.Type_1,
    JumpID: jump,
    FunOpenID: feature,
  };
});

/**
 * Turns names into the Ids of TodayFunList, which are places plus 1. Day 1 becomes 1, 2, 3 and 11,
 * since `tasks` is the eleventh key.
 */
const TodayFunUI: Row[] = DAYS.map((day, i) => ({
  Id: i + 1,
  View: day.map((name) => names.indexOf(name) + 1),
}));

/** Events with a calendar of their own. `TabType`: 1 are the large ones. */
const Calendar: Row[] = [
  {
    Id: 2,
    Name: '20746',
    InfoDes: 'today.cities',
    ViewImage: 'today_cities',
    ShowAward: [ItemId.GildedChest, ItemId.GoldenSummons, ItemId.Jade],
    TabType: 1,
  },
  {
    Id: 3,
    Name: 'ruins.trial',
    InfoDes: 'today.trial',
    ViewImage: 'today_trial',
    ShowAward: [ItemId.GildedChest, ItemId.GoldenSummons, ItemId.Jade, ItemId.Summons],
    TabType: 1,
  },
];

// ---- what would make him stronger ------------------------------------------------------------------------------------------

const sign = (type: BuildType): string => `buildType_${type}_png`;

/** What opens a row that is still locked. */
const [BUILD, RISE, EVENT, JOIN] = ['help.build', 'help.rise', 'help.event', 'help.join'];

/** In the order of the list. */
const WAYS: readonly (readonly [kind: Help, text: string, image: string, jump: Way, unlock?: string])[] = [
  [Help.BuildType_1, 'infantry', 'item_infantry', Way.TrainInfantry],
  [Help.BuildType_2, 'cavalry', 'item_cavalry', Way.TrainCavalry],
  [Help.BuildType_3, 'archers', 'item_archer', Way.TrainArchers],
  [Help.TYPE_Hero, 'heroes', 'item_fragment', Way.Heroes, RISE],
  [Help.TYPE_BuildType_19, 'recruit', 'item_heroCall', Way.Recruiting],
  [Help.TYPE_BuildType_9, 'research', sign(BuildType.Research), Way.Research],
  [Help.BuildType_25, 'equipment', sign(BuildType.EquipResearch), Way.Equipment],
  [Help.BuildType_18, 'beasts', sign(BuildType.BeastAltar), Way.Beasts],
  [Help.TYPE_GOLD, 'taxes', sign(BuildType.TaxHall), Way.Taxes],
  [Help.TYPE_TAX, 'harvest', sign(BuildType.Harvester), Way.Harvester],
  [Help.TYPE_ORE, 'mine', sign(BuildType.Mine), Way.Mine],
  [Help.TYPE_MONSTER, 'monsters', 'item_sword', Way.Bandits, RISE],
  [Help.TYPE_YIJIWAJUE, 'ruins', 'item_spyglass', Way.Ruins, RISE],
  [Help.TYPE_DARKFORTRESS, 'fortress', 'item_medal', Way.Fortresses, RISE],
  [Help.TYPE_ARENA, 'arena', sign(BuildType.Arena), Way.Arena],
  [Help.TYPE_EXPEDITION, 'expedition', sign(BuildType.Expedition), Way.Expedition, RISE],
  [Help.TYPE_GANGHUNTING, 'hunting', 'item_bait', Way.AllianceHunt, JOIN],
  [Help.TYPE_MINGCHEN, 'cities', 'item_moveCity', Way.FamousCities, EVENT],
  [Help.TYPE_YIJISHILIAN, 'trial', 'item_horn', Way.RuinsTrial, RISE],
  [Help.TYPE_DRAGCOMMING, 'boss', 'item_beastFood', Way.WorldBoss, EVENT],
];

/**
 * The Id is the kind of help and doesn't depend on the place, while SortId does: moving a line in
 * WAYS changes only the order shown. A line without a fifth entry gets the text for building, so
 * `cavalry` has `help.build` and SortId 2, and `heroes` has `help.rise` and SortId 4.
 */
const helpConfig: Row[] = WAYS.map(([Id, text, Image, JumpId, unlock = BUILD], i) => ({
  Id,
  SortId: i + 1,
  Content: `help.${text}`,
  Image,
  JumpId,
  UnlockDesc: unlock ?? '',
}));

/**
 * The constants' names become the keys of the tables, so renaming one renames its table for
 * whoever reads this object.
 */
export const todayTables = { TodayFunList, TodayFunUI, Calendar, helpConfig };
