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
  PlayArmyLogin = 'playArmyLogin', // the armies run from the main building to their places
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
