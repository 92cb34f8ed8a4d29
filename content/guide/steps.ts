// What the tutorial teaches, step by step. A node is a lesson; a row is one thing that the player is asked to do, with a
// line in `texts/guide.tsv` that says why.
import { BuildType } from '../../src/protocol/records/city';
import {
  GuideActType as Act,
  GuideModel,
  GuideType,
  GuideKey as Key,
  GuideSoftType as Soft,
} from '../../src/types/guide';
import { MenuCode, menuButtonName } from '../../src/types/menuCode';
import { lockedAreas } from '../city/areas';
import { rowOf } from '../city/buildings';
import { finds, OPEN_AT_FIRST } from '../city/tables';
import { troopRow } from '../city/troops';

/**
 * Only what a step needs is written down: rowsOf fills in the rest from EMPTY. The helpers below
 * return such steps, and a lesson adds to them by spreading.
 */
interface Step {
  Type: Act;
  /**
   * The class name of a window: steps.test.ts finds its view by it. The city menu's mapTileOption
   * is the exception.
   */
  PanelName?: string;
  /**
   * A part and the button in it are joined by #, as in comStar#btnUpgrade, and never more than two
   * names.
   */
  BtnName?: string;
  BuildBtn?: string;
  /**
   * What this number means depends on Type: a building's type, the row of a building for repairs,
   * a row of soldiers for merging, or the id of an area.
   */
  BuildType?: number;
  /**
   * Also read by Type: for tips it is the time they stay, in ms.
   */
  Value?: number;
  /**
   * No step sets this itself: it comes from the about of the news.
   */
  PlotTask?: number;
  /**
   * 1 in the city, 2 in the world; left at 0 where the step isn't tied to either.
   */
  MapType?: number;
  IsPrimary?: 1;
  LockDrag?: 1;
  ShowHand?: 1;
  HandAngle?: number;
  RoleName?: string;
  TalkText?: string;
  /**
   * 0 shows no balloon; tip and tipAbove choose between the two other values used here.
   */
  ShowTip?: number;
  TipText?: string;
  ClearUI?: 1;
  IsCanAction?: 1;
  ShowJump?: 0;
}

// ---- what steps are made of --------------------------------------------------------------------------------------------

const IN_CITY = { MapType: 1 } as const;
/**
 * For steps on the world map, as the search for monsters and resources.
 */
const IN_WORLD = { MapType: 2 } as const;
/**
 * Belongs on the closing step. The test of lessons wants it in each one of the main tutorial and
 * of the features, or they would never count as done.
 */
const LAST = { IsPrimary: 1 } as const;
/**
 * Used in the main tutorial alone, where the map must not be dragged away from the place that is
 * shown.
 */
const STILL = { LockDrag: 1 } as const;

/** Balloons: above or below the place, whichever has room. */
const tip = (text: string) => ({ ShowTip: 2, TipText: `guide.${text}` });

/** Below the signs of areas stands what they hold and cost. */
const tipAbove = (text: string) => ({ ShowTip: 3, TipText: `guide.${text}` });

/** Over the buttons at the foot of the screen the hand comes from above. */
const FROM_ABOVE = { ShowHand: 1, HandAngle: 180 } as const;

/**
 * Speaker and words are both keys of texts: say('steward', 'house') needs guide.steward and
 * guide.house in all five languages.
 */
const say = (who: 'steward' | 'captain' | 'bandit', text: string): Step => ({
  Type: Act.TYPE_TALK,
  RoleName: `guide.${who}`,
  TalkText: `guide.${text}`,
});

/**
 * Without a text nothing is spread, and the row keeps the ShowTip of 0 from EMPTY. Window and
 * button are plain strings that no type checks; steps.test.ts looks them up.
 */
const tap = (PanelName: string, BtnName: string, text?: string): Step => ({
  Type: Act.TYPE_CLICK_BTN,
  PanelName,
  BtnName,
  ...(text && tip(text)),
});
/**
 * The buttons at the foot belong to HudWnd, so only the button has to be named. It isn't bound to
 * a map: a step that needs one adds IN_CITY or IN_WORLD.
 */
const tapMenu = (button: string, text?: string): Step => ({
  ...tap('HudWnd', button, text),
  ...FROM_ABOVE,
});
/**
 * Takes the type of the building as it is, whatever its level, unlike mend, which needs a row. The
 * button's name comes from the menu code.
 */
const overBuilding = (type: BuildType, code: MenuCode, text?: string): Step => ({
  Type: Act.TYPE_BUILD_BTN,
  BuildType: type,
  BuildBtn: menuButtonName(code),
  ...IN_CITY,
  ...(text && tip(text)),
});
/**
 * Points at one row, that of the first level, not at the type: rowOf(type, 1) makes the id. A text
 * is required here.
 */
const mend = (type: BuildType, text: string): Step => ({
  Type: Act.TYPE_REPAIR,
  BuildType: rowOf(type, 1),
  BuildBtn: menuButtonName(MenuCode.Repair),
  ...IN_CITY,
  ...tip(text),
});

// ---- a new ruler's first steps -----------------------------------------------------------------------------------------

/** The areas whose mist is cleared first, by their order. */
const areaAt = (order: number): number => lockedAreas.find((area) => area.order === order)?.id ?? 0;
/**
 * The next area after those open from the start. The lessons of the mist and of the battle both
 * use it: the first clears what the second fights for. An order that no area has would give 0.
 */
const FIRST_AREA = areaAt(OPEN_AT_FIRST + 1);

/**
 * The place in this list is the lesson's number and makes its ids, so a lesson put in between
 * would renumber those behind it. Within a step what is spread later wins: additions such as LAST
 * or ShowJump stand after the helper.
 */
const MAIN: readonly (readonly Step[])[] = [
  [{ Type: Act.TYPE_NEW_GUIDE }, { Type: Act.TYPE_STORY, Value: 1, ...LAST }],
  [
    { ...say('captain', 'soldiers'), ...STILL, ClearUI: 1 },
    {
      Type: Act.TYPE_CREATE_ARMY,
      BuildType: BuildType.InfantryCamp,
      // Buttons may also be named by their place: behind the one that raises the camp.
      BuildBtn: 'btnTwo',
      ...IN_CITY,
      ...STILL,
      ...tip('soldiers.train'),
    },
    {
      Type: Act.TYPE_DRAG_ARMY,
      BuildType: troopRow(0, 1),
      ...IN_CITY,
      ...tip('soldiers.merge'),
      ...LAST,
      IsCanAction: 1,
    },
  ],
  [
    { ...say('steward', 'house'), ...STILL, ClearUI: 1 },
    { ...tapMenu('btnBuild', 'house.list'), ...IN_CITY, ...STILL },
    { ...tap('HudWnd', `createCell_${BuildType.House}`, 'house.choose'), ...FROM_ABOVE, ...STILL },
    {
      Type: Act.TYPE_CITY_MENU,
      PanelName: 'mapTileOption',
      BtnName: 'btnYes',
      BuildType: BuildType.House,
      ...IN_CITY,
      ...STILL,
      ...tip('house.place'),
      ...LAST,
    },
  ],
  [
    { ...say('steward', 'cart'), ...STILL, ClearUI: 1 },
    { ...mend(BuildType.Harvester, 'cart.mend'), ...STILL, ...LAST },
  ],
  [
    { ...say('captain', 'mist'), ...STILL, ClearUI: 1 },
    {
      Type: Act.TYPE_MAP_UNLOCK,
      BuildType: FIRST_AREA,
      BuildBtn: 'btnUnlock',
      ...IN_CITY,
      ...STILL,
      ...tipAbove('mist.clear'),
      ...LAST,
    },
  ],
  [
    { ...say('bandit', 'battle'), ...STILL, ClearUI: 1 },
    {
      Type: Act.TYPE_MAP_UNLOCK_COMPLETE,
      BuildType: FIRST_AREA,
      BuildBtn: 'btnDuplicate',
      ...IN_CITY,
      ...STILL,
      ...tipAbove('battle.answer'),
    },
    tap('BuildUnlockInfoPanel', 'btnBattle'),
    { ...tap('FightNewPlanWnd', 'btnAuto', 'battle.all'), ...FROM_ABOVE },
    { ...tap('FightNewPlanWnd', 'btnBattle', 'battle.go'), ...FROM_ABOVE },
    // "Skip" would lie in the victory's wreath.
    { ...tap('FightVictoryWnd', 'BtnBack', 'battle.home'), ...FROM_ABOVE, ...LAST, ShowJump: 0 },
  ],
  [
    { ...say('steward', 'academy'), ...STILL, ClearUI: 1 },
    { ...mend(BuildType.Research, 'academy.mend'), ...STILL, ...LAST },
  ],
  [
    { ...say('steward', 'palace'), ...STILL, ClearUI: 1 },
    { ...overBuilding(BuildType.MainCity, MenuCode.Upgrade, 'palace.raise'), ...STILL, Value: 2 },
    {
      ...tap('BuildUpgradePanel', 'btnStart'),
      ...FROM_ABOVE,
      BuildType: BuildType.MainCity,
      Value: 2,
      ...LAST,
    },
  ],
  [
    { ...say('captain', 'tasks'), ...STILL, ClearUI: 1 },
    { ...tapMenu('btnTaskInfo', 'tasks.next'), ...LAST },
  ],
  [{ ...say('steward', 'end'), ClearUI: 1, ...LAST }],
];

// ---- features, when they become useful ---------------------------------------------------------------------------------

/** To a building, and what it's for. */
const visit = (type: BuildType, code: MenuCode, who: 'steward' | 'captain', text: string): Step[] => [
  overBuilding(type, code, 'look'),
  { ...say(who, text), ...LAST },
];

/**
 * The way to a hero is the same for each lesson: the list, the first hero, a tab, then the button.
 * Only the last tap explains what is taught; button may name a part, as comLevel#btnOneKey does.
 */
const toHero = (tab: string, button: string, text: string): Step[] => [
  tapMenu('btnRole', 'hero'),
  tap('HeroMainWnd', 'heroIcon0'),
  { ...tap('HeroInfoMainWnd', tab), ...FROM_ABOVE },
  { ...tap('HeroInfoMainWnd', button, text), ...FROM_ABOVE, ...LAST },
];

/**
 * Ids come from the place in this list, not from the node: the third lesson, on a hero's stars,
 * has rows 1020 to 1023. New features therefore go to the end. The icon for the desktop is
 * numbered by the other enum but is a feature like its neighbours.
 */
const FEATURES: readonly [node: number, steps: readonly Step[]][] = [
  [Key.FUN_GANG, [{ ...tap('RandomJoinUnionWnd', 'joinBtn', 'alliance.join'), ...LAST }]],
  [Key.FUN_HERO_LEVEL_UP, toHero('btnPage2', 'comLevel#btnOneKey', 'hero.level')],
  [Key.FUN_HERO_STAR_UP, toHero('btnPage3', 'comStar#btnUpgrade', 'hero.star')],
  [Key.FUN_HERO_SKILL_LEARN, toHero('btnPage4', 'skill_icon_2#btnLearn', 'hero.skill')],
  [Key.FUN_GUIDE_GIFT, [{ ...say('steward', 'alliance.gift'), ...LAST }]],
  [Key.FUN_BUY_FREE_GOLD, visit(BuildType.TaxHall, MenuCode.TaxHall, 'steward', 'taxes')],
  [
    Key.FUN_GET_FREE_GIFT,
    [
      overBuilding(BuildType.SupplyHall, MenuCode.Supply, 'look'),
      { ...tap('SupllyHallPanel', 'supllyCell_0#btnEnter', 'supply'), ...LAST },
    ],
  ],
  [Key.FUN_AUTO_GET_GOLD, visit(BuildType.Harvester, MenuCode.Harvester, 'steward', 'cart.again')],
  [Key.FUN_WAR_HALL_INSET, visit(BuildType.WarHall, MenuCode.WarHall, 'captain', 'warHall')],
  [Key.FUN_PLAYER_COLLEGE, [{ ...tap('RoleInfoWnd', 'BtnPlayerCollege', 'talents'), ...LAST }]],
  [Key.FUN_DUPLICATE, visit(BuildType.Expedition, MenuCode.Expedition, 'captain', 'expedition')],
  [Key.FUN_HERO_AUTO_IN, [{ ...tap('FightNewPlanWnd', 'heroGroup#heroIcon1', 'battle.hero'), ...LAST }]],
  [Key.FUN_HOSPITAL_FIRST, visit(BuildType.Hospital, MenuCode.Heal, 'captain', 'hospital')],
  [Key.FUN_ARENA, visit(BuildType.Arena, MenuCode.Arena, 'captain', 'arena')],
  [Key.FUN_ARMY_SCHOOL, [{ ...say('captain', 'grounds'), ...LAST }]],
  [Key.FUN_GOD_BEAST_UNLOCK, visit(BuildType.BeastAltar, MenuCode.Beast, 'steward', 'beast')],
  [Key.FUN_GOD_BEAST_UPGRADE, [{ ...tap('GodBeastMainWnd', 'btnRaise', 'beast.raise'), ...LAST }]],
  [Key.FUN_GAME_HALL, visit(BuildType.GameHall, MenuCode.Games, 'steward', 'games')],
  [Key.FUN_TRAVEL_SHOP, visit(BuildType.GiftShop, MenuCode.Shop, 'steward', 'shop')],
  [
    Key.FUN_UNION_TASK,
    [say('captain', 'alliance.tasks'), { ...tap('UnionMainWnd', 'taskBtn'), ...FROM_ABOVE, ...LAST }],
  ],
  [Soft.DESKTOP_ICON, [{ ...tap('HudWnd', 'HudMenu_34', 'desktop'), ...LAST }]],
  [Key.FUN_OPEN_BOX, [{ Type: Act.TYPE_OPEN_BOX, ...IN_CITY, ...tip('box'), ...LAST }]],
];

/** Everybody goes to battle. */
const SEND_ALL: readonly Step[] = [
  { ...tap('FightNewPlanWnd', 'btnAuto'), ...FROM_ABOVE },
  { ...tap('FightNewPlanWnd', 'btnBattle'), ...FROM_ABOVE, ...LAST },
];

// ---- ways to tasks -----------------------------------------------------------------------------------------------------

const SOFT: readonly [node: number, steps: readonly Step[]][] = [
  [0, [tapMenu('btnTaskInfo')]],
  [Soft.TASK_PLOT_BASE, [tap('TaskWnd', 'PlotCell_0#getBtn')]],
  [Soft.GOTO_WORLD_SCENE, [tapMenu('btnWorld', 'toWorld')]],
  [Soft.GOTO_CITY_SCENE, [tapMenu('btnCityMain', 'toCity')]],
  [
    Soft.CREATE_BUILD,
    [
      { ...tapMenu('btnBuild'), ...IN_CITY },
      { Type: Act.TYPE_CREATE_BUILD, PanelName: 'HudWnd', BtnName: 'createCell_', ...FROM_ABOVE },
    ],
  ],
  [Soft.CREATE_ARMY, [{ Type: Act.TYPE_CREATE_ARMY, BuildBtn: menuButtonName(MenuCode.Train), ...IN_CITY }]],
  [Soft.GROUP_ARMY, [{ Type: Act.TYPE_COMP_ARMY, ...IN_CITY, ...tip('merge') }]],
  [Soft.GROUP_BUILD, [{ Type: Act.TYPE_COMP_BUILD, ...IN_CITY, ...tip('merge') }]],
  [Soft.UPGRADE_COLLEGE, [overBuilding(BuildType.Research, MenuCode.Research)]],
  [
    Soft.UPGRADE_BUILD,
    [
      { Type: Act.TYPE_CREATE_ARMY, BuildBtn: menuButtonName(MenuCode.Upgrade), ...IN_CITY },
      { ...tap('BuildUpgradePanel', 'btnStart'), ...FROM_ABOVE },
    ],
  ],
  [Soft.UNLOCK_TILE, [{ Type: Act.TYPE_SOFT_UNLOCK_MAP, BuildBtn: 'btnUnlock', ...IN_CITY }]],
  [Soft.BATTLE_MONSTER, [{ ...tapMenu('btnSearch'), ...IN_WORLD }, tap('WorldSearchPanel', 'btnSearch')]],
  [Soft.BATTLE_RESOURCE, [{ ...tapMenu('btnSearch'), ...IN_WORLD }, tap('WorldSearchPanel', 'btnPage2')]],
  [Soft.GET_GOLD, [overBuilding(BuildType.TaxHall, MenuCode.TaxHall)]],
  [
    Soft.DUPLICATE,
    [
      { Type: Act.TYPE_GOTO_DUPLICATE, BuildBtn: 'btnDuplicate', ...IN_CITY },
      { ...tap('BuildUnlockInfoPanel', 'btnBattle'), ...FROM_ABOVE },
      ...SEND_ALL,
    ],
  ],
  [Soft.HOSTOPAL, [overBuilding(BuildType.Hospital, MenuCode.Heal)]],
  [Soft.HERO_UPGRADE_LEV, [tapMenu('btnRole'), tap('HeroMainWnd', 'heroIcon0')]],
  [
    Soft.HERO_SPECIAL_PUB,
    [overBuilding(BuildType.HeroPub, MenuCode.HeroPub), tap('HeroPubWnd', 'comPub#comNormalSingle')],
  ],
  [Soft.BATTLE_MONSTER_EX, [{ ...tapMenu('btnSearch'), ...IN_WORLD }, tap('WorldSearchPanel', 'btnSearch')]],
  [Soft.WORLD_TALK, [tapMenu('chatInfo')]],
];

// ---- news of the city --------------------------------------------------------------------------------------------------

/** Rows of the story: the first reward, and that of the first chapter. */
const REWARDS = { task: 102, chapter: 109 };
/** Features that a level opens, of the palace or the ruler; of each level one is shown. */
const LEVELS = { merchant: 1034, archers: 1002, arena: 1027, forge: 1049, groups: 1015 };

/**
 * One piece of news becomes one lesson. What it is about is written into each of its rows, beside
 * the values all free lessons share.
 */
interface News {
  /**
   * Decides which event it belongs to, and whether about is a task, a feature or the order of an
   * area.
   */
  kind: GuideType;
  /**
   * Must be unique among all news, whatever the kind. Areas take 130 and their order, so the fifth
   * gets 135, and an order of 20 would run into the 150 used below.
   */
  node: number;
  /** The task, area or feature that it's about. */
  about: { PlotTask: number } | { Value: number };
  /**
   * Spread after about, so a step with its own Value or PlotTask would hide what the news is
   * about.
   */
  steps: readonly Step[];
}

/** Buildings that are found in areas, by the order in which these are opened. */
const foundIn = ([order, type]: [string, BuildType]): News => ({
  kind: GuideType.GUIDE_TYPE_MAP_UNLOCK,
  node: 130 + Number(order),
  about: { Value: Number(order) },
  steps: [{ ...mend(type, 'found'), ...LAST }],
});
/** The main tutorial teaches the first one: only who has skipped it needs to be told. */
const isTaught = ([order]: [string, BuildType]): boolean => Number(order) === OPEN_AT_FIRST + 1;
/**
 * Object.entries gives the orders as text, which is why foundIn and isTaught turn them into
 * numbers.
 */
const FOUND = Object.entries(finds);

/**
 * One sentence from the steward or captain is the whole lesson, so its only step also ends it. The
 * feature goes into PlotTask, where news of areas uses Value.
 */
const levelNews = (node: number, feature: number, who: 'steward' | 'captain', text: string): News => ({
  kind: GuideType.GUIDE_TYPE_CITY_LEVEL_UP,
  node,
  about: { PlotTask: feature },
  steps: [{ ...say(who, text), ...LAST }],
});

/**
 * Ids follow the place in the list: the first reward is 3000, the chapter 3010 and 3011, and the
 * finds begin at 3020. The find that the main tutorial teaches stands last, since among the others
 * it would move the ids of all news behind it. One more find in the middle would shift them too.
 */
const NEWS: readonly News[] = [
  {
    kind: GuideType.GUIDE_TYPE_TASK_COMPLETE,
    node: 160,
    about: { PlotTask: REWARDS.task },
    steps: [{ ...tapMenu('btnTaskInfo', 'tasks.reward'), ...LAST }],
  },
  {
    kind: GuideType.GUIDE_TYPE_TASK_COMPLETE,
    node: 161,
    about: { PlotTask: REWARDS.chapter },
    steps: [
      tapMenu('btnTaskInfo', 'tasks.chapter'),
      { ...tap('TaskWnd', 'zjGetBtn'), ...FROM_ABOVE, ...LAST },
    ],
  },
  ...FOUND.filter((found) => !isTaught(found)).map(foundIn),
  {
    kind: GuideType.GUIDE_TYPE_TILE_UNLOCK,
    node: 150,
    about: { Value: OPEN_AT_FIRST + 2 },
    steps: [
      {
        Type: Act.TYPE_MAP_UNLOCK_COMPLETE,
        BuildType: areaAt(OPEN_AT_FIRST + 2),
        BuildBtn: 'btnDuplicate',
        ...IN_CITY,
        ...tipAbove('held'),
      },
      { ...tap('BuildUnlockInfoPanel', 'btnBattle', 'held'), ...FROM_ABOVE },
      ...SEND_ALL,
    ],
  },
  levelNews(Key.FIRST_RECHARGE_GUILD, LEVELS.merchant, 'steward', 'level.merchant'),
  levelNews(120, LEVELS.archers, 'captain', 'level.archers'),
  levelNews(121, LEVELS.arena, 'captain', 'level.arena'),
  levelNews(122, LEVELS.forge, 'steward', 'level.forge'),
  levelNews(123, LEVELS.groups, 'captain', 'level.groups'),
  ...FOUND.filter(isTaught).map(foundIn),
];

/** ms that they stay. */
const TIP_TIME = 9000;
/**
 * A tip is a single sentence, so it takes one id instead of room for ten: 4000, then 4001. It has
 * no closing mark, and goes away by its time.
 */
const TIPS: readonly [node: number, step: Step][] = [
  [Key.TIP_ARMY, { ...say('captain', 'tip.army'), Value: TIP_TIME }],
  [Key.TIP_JOIN_GUIDE, { ...say('captain', 'tip.alliance'), Value: TIP_TIME }],
];

// ---- rows --------------------------------------------------------------------------------------------------------------

const EMPTY = {
  PanelName: '',
  BtnName: '',
  BuildBtn: '',
  BuildType: 0,
  Value: 0,
  PlotTask: 0,
  MapType: 0,
  IsPrimary: 0,
  LockDrag: 0,
  Model: GuideModel.SOFT as number,
  ShowJump: 0,
  ShowHand: 0,
  HandAngle: 0,
  MaskAlpha: 0,
  RoleName: '',
  TalkText: '',
  ShowTip: 0,
  TipText: '',
  ClearUI: 0,
  IsCanAction: 0,
};

/**
 * Later spreads win: EMPTY gives each column a value, all adds what the lesson shares, and the
 * step has the last word. So the victory's ShowJump of 0 beats the 1 of HELD. Ids count up from
 * first, while Step begins at 1 in each lesson.
 */
const rowsOf = (
  first: number,
  GuideType: GuideType,
  NodeIndex: number,
  steps: readonly Step[],
  all: object,
) =>
  steps.map((step, i) => ({ Id: first + i, GuideType, NodeIndex, Step: i + 1, ...EMPTY, ...all, ...step }));

/** Whoever knows his way can skip; what isn't meant is half dark. */
const HELD = { Model: GuideModel.COMPEL, ShowJump: 1, MaskAlpha: 54 };
/** Of lessons besides the main tutorial only the hand and the words are seen. */
const FREE = { MaskAlpha: 29 };

/** Ids stay: players are remembered by them. Each lesson has room for ten. */
const ROOM = 10;

/**
 * Each list has its own range of ids: the main tutorial below 1000, features from 1000, soft
 * lessons from 2000, news from 3000 and tips from 4000. With ten ids to a lesson, a hundred
 * lessons fit into a range of a thousand before it meets the next. A lesson of more than ten steps
 * would run into its neighbour.
 */
export const guideTables = {
  Guide: [
    ...MAIN.flatMap((steps, i) => {
      // Lessons count from 1, the list from 0.
      const node = i + 1;
      // The first lesson begins at id 1, not 10; the others at ten times their number. Its rows
      // are 1 and 2, those of the second lesson 20 to 22, and the tenth has just 100.
      const first = node === 1 ? 1 : node * ROOM;
      // The opening story isn't held: it keeps the soft model of EMPTY, with no skipping and no
      // dark mask. From the second lesson on HELD applies, unless a step says otherwise.
      return rowsOf(first, GuideType.GUIDE_TYPE_MAIN, node, steps, node === 1 ? {} : HELD);
    }),
    ...FEATURES.flatMap(([node, steps], i) =>
      rowsOf(1000 + i * ROOM, GuideType.GUIDE_TYPE_FUN, node, steps, FREE),
    ),
    ...SOFT.flatMap(([node, steps], i) =>
      rowsOf(2000 + i * ROOM, GuideType.GUIDE_TYPE_SOFT, node, steps, {}),
    ),
    ...NEWS.flatMap(({ kind, node, about, steps }, i) =>
      rowsOf(3000 + i * ROOM, kind, node, steps, { ...FREE, ...about }),
    ),
    ...TIPS.flatMap(([node, step], i) => rowsOf(4000 + i, GuideType.GUIDE_TYPE_TIP, node, [step], {})),
  ],
};
