// The tutorial and the stories that the city and world maps play.

/** `GuideType` of the tutorial table. */
export const enum GuideType {
  NONE = 0,
  GUIDE_TYPE_MAIN = 1,
  GUIDE_TYPE_SOFT = 2,
  GUIDE_TYPE_FUN = 3,
  GUIDE_TYPE_PLOT = 4,
  GUIDE_TYPE_TASK_COMPLETE = 5,
  GUIDE_TYPE_TIP = 6,
  GUIDE_TYPE_MAP_UNLOCK = 7,
  GUIDE_TYPE_TILE_UNLOCK = 8,
  GUIDE_TYPE_CITY_LEVEL_UP = 9,
}

/** `Model` of the tutorial table. */
export const enum GuideModel {
  SOFT = 0,
  COMPEL = 1,
}

/** `Type` of the tutorial table: what a step asks of the player. */
export const enum GuideActType {
  NONE = 0,
  /** Any touch goes on. */
  TYPE_TALK = 1,
  TYPE_CLICK_BTN = 2,
  /** Over when its window closes. */
  TYPE_CLICK_UI = 3,
  TYPE_GUIDE_BATTLE = 4,
  /** A button over a building. */
  TYPE_BUILD_BTN = 5,
  TYPE_TIP_INFO = 6,
  TYPE_MAP_UNLOCK = 7,
  TYPE_DRAG_ARMY = 8,
  TYPE_REPAIR = 9,
  /** A button that floats over the city. */
  TYPE_CITY_MENU = 10,
  TYPE_DRAG_BUILD = 11,
  TYPE_CREATE_BUILD = 12,
  TYPE_CREATE_ARMY = 13,
  TYPE_COMP_ARMY = 14,
  TYPE_COMP_BUILD = 15,
  TYPE_UPGRADE_COLLEGE = 16,
  TYPE_SOFT_UNLOCK_MAP = 17,
  TYPE_MAP_UNLOCK_COMPLETE = 18,
  TYPE_AUTO_UNLOCK = 20,
  TYPE_AUTO_BATTLE_INTO = 21,
  TYPE_GOTO_DUPLICATE = 22,
  /** Only the hand; any touch goes on. */
  TYPE_CLICK_ALPHA_BTN = 23,
  TYPE_DRAG_SLIDER = 24,
  TYPE_TASK_COMPLETE = 25,
  TYPE_MATCH_RETURN = 26,
  /** One that stands in the city. */
  TYPE_OPEN_BOX = 27,
  TYPE_SHOW_PLOT_OPEN = 97,
  TYPE_STORY = 98,
  TYPE_NEW_GUIDE = 99,
}

/** Nodes of the soft guidance, and what else shares their numbers. */
export const enum GuideSoftType {
  /** Idle: a hint at the next task. */
  BASE = 9999,
  GOTO_WORLD_SCENE = 88,
  GOTO_CITY_SCENE = 99,
  CREATE_BUILD = 100,
  CREATE_ARMY = 101,
  GROUP_ARMY = 102,
  GROUP_BUILD = 103,
  UPGRADE_COLLEGE = 104,
  UPGRADE_BUILD = 105,
  UNLOCK_TILE = 106,
  BATTLE_MONSTER = 107,
  BATTLE_RESOURCE = 108,
  GET_GOLD = 109,
  DUPLICATE = 110,
  HOSTOPAL = 111,
  HERO_UPGRADE_LEV = 112,
  HERO_SPECIAL_PUB = 113,
  BATTLE_MONSTER_EX = 114,
  WORLD_TALK = 115,
  /** A hint in the tasks' window. */
  TASK_PLOT_BASE = 999,
  DESKTOP_ICON = 995,
  /** Added to the id of a row that has been shown. */
  GUIDE_STEP_HEAD = 990000,
}

/** Nodes with a name, by what they teach. */
export const enum GuideKey {
  NEW_ROLE_GUILD = 2,
  UNLOCK_TILE = 4,
  FirstDuplicateCheckIdx = 6,
  MAIN_GUIDE_END_IDX = 10,
  FUN_GANG = 201,
  FUN_HERO_LEVEL_UP = 202,
  FUN_HERO_STAR_UP = 203,
  FUN_HERO_SKILL_LEARN = 204,
  FUN_GUIDE_GIFT = 205,
  FUN_BUY_FREE_GOLD = 206,
  FUN_GET_FREE_GIFT = 207,
  FUN_AUTO_GET_GOLD = 208,
  FUN_WAR_HALL_INSET = 209,
  FUN_PLAYER_COLLEGE = 211,
  FUN_DUPLICATE = 212,
  FUN_HERO_AUTO_IN = 213,
  FUN_HOSPITAL_FIRST = 214,
  FUN_ARENA = 215,
  FUN_ARMY_SCHOOL = 216,
  FUN_GOD_BEAST_UNLOCK = 217,
  FUN_GOD_BEAST_UPGRADE = 218,
  FUN_GAME_HALL = 219,
  FUN_TRAVEL_SHOP = 220,
  FUN_OPEN_BOX = 221,
  FIRST_RECHARGE_GUILD = 226,
  TIP_ARMY = 301,
  TIP_JOIN_GUIDE = 302,
  FUN_UNION_TASK = 401,
  FIRST_RUN_GAME_1 = 999001,
  FIRST_RUN_GAME_2 = 999002,
}

/** One step of a story. */
export type StoryStep =
  | { actType: StoryActType.MOVE_SCREEN; actData: ViewMove; blockModel: 0 | 1 }
  | { actType: StoryActType.SHOW_TALK; actData: [talk: number]; blockModel: 0 | 1 }
  | { actType: StoryActType.PLAY_MOVIE; actData: [movie: number, wait: number]; blockModel: 0 | 1 }
  | { actType: StoryActType.PLAY_APP_EVENT; actData: [key: AppEventKey]; blockModel: 0 | 1 };

/** Without `ms` at once; `overlay` 1 dims the big map. */
export type ViewMove = [x: number, y: number, ms?: number, overlay?: number];

export const enum StoryActType {
  MOVE_SCREEN = 1,
  SHOW_TALK = 2,
  PLAY_MOVIE = 3,
  PLAY_APP_EVENT = 4,
}

/** Members of a movie, applied in this order; the last two do nothing. */
export const enum StoryActKey {
  SHOW_BUILD = 'showBuild',
  CREATE_ARMY = 'createArmy',
  MOVE_ARMY = 'moveArmy',
  PLAY_ARMY_MOVIE = 'playArmyMovie',
  PLAY_EFFECT = 'playEffect',
  DELETE_ARMY = 'deleteArmy',
  DELETE_EFFECT = 'deleteEffect',
  DELETE_ALL_ARMY = 'deleteAllArmy',
  DELETE_ALL_EFFECT = 'deleteAllEffect',
}

/** What a movie does, by member: the arguments of each action. */
export interface StoryMovie {
  showBuild?: [buildType: number, state: number][];
  createArmy?: [key: string, movie: number, x: number, y: number, direction: number, scale: number][];
  moveArmy?: [key: string, x: number, y: number, ms: number, direction: number][];
  playArmyMovie?: [key: string, action: CMovieActionType, direction: number][];
  playEffect?: [key: string, animation: string, x: number, y: number, times: number][];
  deleteArmy?: string[][];
  deleteEffect?: string[][];
}

export const enum AppEventKey {
  /** The armies run from the main building to their places. */
  PlayArmyLogin = 'playArmyLogin',
}

/** One line of a talk. */
export interface GuideTalkData {
  /** 0 narration, 1 speaker on the left, else on the right. */
  arrow: number;
  /** Portrait, without "_png". */
  faceUrl: string;
  name: string;
  info: string;
  /** Voice, without "_mp3". */
  soundUrl: string;
  /** ms until the next line comes by itself; 0 waits for a tap. */
  autoPlayDelayTime: number;
}

/** Kinds of frame movies; the file prefixes are `CMovie2D`'s own. */
export const enum CMovieUnitType {
  ARMY = 'Army',
  EFFECT = 'Effect',
  MONSTER = 'Monster',
  SKIN = 'skin',
  GOD_BEAST = 'godbeast',
  ANIMAL = 'Animal',
}

/** Actions of frame movies; part of the file names. */
export const enum CMovieActionType {
  HIT = 'hit',
  ATTACKEFF = 'attackeff',
  ATTACK = 'attack',
  RUN = 'run',
  DIE = 'die',
  STAND = 'stand',
}
