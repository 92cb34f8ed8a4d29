// Lists that tell the player what he can do: on each of a server's first seven days, in a week of activities, and what
// would make him stronger.
import { BuildType } from '../../src/protocol/records/city';
import { ItemId } from '../../src/protocol/samples/items';
import { HelpCellType as Help, TodayFunType } from '../../src/types/cdef/screens';

type Row = Readonly<Record<string, string | number | readonly number[]>>;

/** Where it's done, what must be open for it, and what it gives; with rewards the text is only its name. */
interface Function {
  jump: number;
  feature?: number;
  awards?: readonly number[];
}

const FUNCTIONS = {
  build: { jump: 40084 },
  train: { jump: 40081 },
  recruit: { jump: 40050, feature: 1020 },
  hunt: { jump: 40020, feature: 1006 },
  alliance: { jump: 40040, feature: 1004 },
  research: { jump: 40007 },
  taxes: { jump: 40003, awards: [ItemId.Gold] },
  mine: { jump: 40004, awards: [ItemId.Bluestone, ItemId.RawJadeite, ItemId.PhoenixStone] },
  arena: { jump: 40008, awards: [ItemId.ArenaPoint] },
  expedition: { jump: 40013, feature: 1019, awards: [ItemId.ExpeditionMerit, ItemId.Summons] },
  tasks: { jump: 40060, awards: [ItemId.Jade, ItemId.SpeedUp5Min] },
  beasts: { jump: 40009, feature: 1026 },
  equipment: { jump: 40011 },
  fortress: { jump: 40027, feature: 1006, awards: [ItemId.SpeedUp5Min, ItemId.Gold] },
  games: { jump: 40012, awards: [ItemId.GameLantern] },
} as const satisfies Record<string, Function>;

export type Today = keyof typeof FUNCTIONS;
const names = Object.keys(FUNCTIONS) as Today[];

const DAYS: readonly (readonly Today[])[] = [
  ['build', 'train', 'recruit', 'tasks'],
  ['hunt', 'research', 'recruit', 'taxes'],
  ['alliance', 'train', 'games', 'tasks'],
  ['mine', 'fortress', 'hunt', 'research'],
  ['arena', 'equipment', 'alliance', 'taxes'],
  ['beasts', 'fortress', 'arena', 'mine'],
  ['expedition', 'equipment', 'beasts', 'games'],
];

const TodayFunList: Row[] = names.map((name, i) => {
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
const WAYS: readonly (readonly [kind: Help, text: string, image: string, jump: number, unlock?: string])[] = [
  [Help.BuildType_1, 'infantry', 'item_infantry', 40081],
  [Help.BuildType_2, 'cavalry', 'item_cavalry', 40082],
  [Help.BuildType_3, 'archers', 'item_archer', 40083],
  [Help.TYPE_Hero, 'heroes', 'item_fragment', 40051, RISE],
  [Help.TYPE_BuildType_19, 'recruit', 'item_heroCall', 40050],
  [Help.TYPE_BuildType_9, 'research', sign(BuildType.Research), 40007],
  [Help.BuildType_25, 'equipment', sign(BuildType.EquipResearch), 40011],
  [Help.BuildType_18, 'beasts', sign(BuildType.BeastAltar), 40009],
  [Help.TYPE_GOLD, 'taxes', sign(BuildType.TaxHall), 40003],
  [Help.TYPE_TAX, 'harvest', sign(BuildType.Harvester), 40005],
  [Help.TYPE_ORE, 'mine', sign(BuildType.Mine), 40004],
  [Help.TYPE_MONSTER, 'monsters', 'item_sword', 40020, RISE],
  [Help.TYPE_YIJIWAJUE, 'ruins', 'item_spyglass', 40026, RISE],
  [Help.TYPE_DARKFORTRESS, 'fortress', 'item_medal', 40027, RISE],
  [Help.TYPE_ARENA, 'arena', sign(BuildType.Arena), 40008],
  [Help.TYPE_EXPEDITION, 'expedition', sign(BuildType.Expedition), 40013, RISE],
  [Help.TYPE_GANGHUNTING, 'hunting', 'item_bait', 40045, JOIN],
  [Help.TYPE_MINGCHEN, 'cities', 'item_moveCity', 40064, EVENT],
  [Help.TYPE_YIJISHILIAN, 'trial', 'item_horn', 40066, RISE],
  [Help.TYPE_DRAGCOMMING, 'boss', 'item_beastFood', 40065, EVENT],
];

const helpConfig: Row[] = WAYS.map(([Id, text, Image, JumpId, unlock = BUILD], i) => ({
  Id,
  SortId: i + 1,
  Content: `help.${text}`,
  Image,
  JumpId,
  UnlockDesc: unlock ?? '',
}));

export const todayTables = { TodayFunList, TodayFunUI, Calendar, helpConfig };
