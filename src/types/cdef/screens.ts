// Windows and the main screen: button colours, menus, panel modes.

/** View type of a window. Full-screen windows cover the map and the main screen. */
export const enum UI {
  Normal = 0,
  FullScreen = 1,
  Tip = 2,
}

/** Pages of a button's colour controller. */
export const enum ButtonColor {
  BTN_COLOR_RED = 0,
  BTN_COLOR_YELLOW = 1,
  BTN_COLOR_BLUE = 2,
  BTN_COLOR_GREEN = 3,
}

/** Mark on a menu icon of the main screen. */
export const enum HUDMenuFlag {
  NONE = 0,
  NEW = 1,
  REWARD = 2,
  REDHOT = 3,
}

/** Buttons of the main screen's menus; the value is the page of the icon's `ButtonType`. */
export const enum HUDMenuType {
  Type_0 = 0,
  /** Super shop. */
  Type_1 = 1,
  /** World boss. */
  Type_2 = 2,
  /** Welfare. */
  Type_3 = 3,
  /** Activities. */
  Type_4 = 4,
  /** Famous cities. */
  Type_5 = 5,
  /** Auctions. */
  Type_6 = 6,
  /** Server-day gift. */
  Type_7 = 7,
  /** Shop. */
  Type_8 = 8,
  /** Questionnaire. */
  Type_9 = 9,
  /** Hero gift. */
  Type_10 = 10,
  /** Team group activity. */
  Type_11 = 11,
  /** Ruins activity. */
  Type_12 = 12,
  /** Online gift. */
  Type_13 = 13,
  /** First recharge. */
  Type_14 = 14,
  /** Automatic monster battle. */
  Type_15 = 15,
  /** Automatic rally. */
  Type_16 = 16,
  /** Army research, first queue. */
  Type_17 = 17,
  /** Red packets. */
  Type_18 = 18,
  /** Triggered gift. */
  Type_19 = 19,
  /** Capture. */
  Type_20 = 20,
  /** Client repair. */
  Type_21 = 21,
  /** Emperor's city. */
  Type_22 = 22,
  /** Army research, second queue. */
  Type_23 = 23,
  /** Leave the cross-server map. */
  Type_24 = 24,
  /** Help. */
  Type_25 = 25,
  /** Battle ranks. */
  Type_26 = 26,
  /** Army list. */
  Type_27 = 27,
  /** Hospital. */
  Type_28 = 28,
  /** Leap gift. */
  Type_29 = 29,
  /** Shop. */
  Type_30 = 30,
  /** Daily gift. */
  Type_31 = 31,
  /** Experience road. */
  Type_32 = 32,
  /** Big wheel. */
  Type_33 = 33,
  /** Send to desktop. */
  Type_34 = 34,
  /** Other payment. */
  Type_35 = 35,
  /** Next feature unlock. */
  Type_100 = 100,
}

/** What the help window is opened as: a list, or a warning before a battle. */
export const enum HelpForm {
  List = 0,
  Warning = 2,
}

/** Entries of the help list. */
export const enum HelpCellType {
  /** The mine. */
  TYPE_ORE = 1,
  /** World monsters. */
  TYPE_MONSTER = 2,
  /** The tax hall. */
  TYPE_GOLD = 3,
  /** The harvester. */
  TYPE_TAX = 4,
  /** Famous cities. */
  TYPE_MINGCHEN = 5,
  /** Ruins digging. */
  TYPE_YIJIWAJUE = 6,
  /** Ruins trial. */
  TYPE_YIJISHILIAN = 7,
  /** Dark fortress. */
  TYPE_DARKFORTRESS = 8,
  /** World boss. */
  TYPE_DRAGCOMMING = 9,
  /** Arena. */
  TYPE_ARENA = 10,
  /** Expedition. */
  TYPE_EXPEDITION = 11,
  /** Alliance hunting. */
  TYPE_GANGHUNTING = 12,
  /** Research. */
  TYPE_BuildType_9 = 13,
  /** The heroes' pub. */
  TYPE_BuildType_19 = 14,
  /** Heroes. */
  TYPE_Hero = 15,
  /** The infantry camp. */
  BuildType_1 = 16,
  /** The cavalry camp. */
  BuildType_2 = 17,
  /** The archer camp. */
  BuildType_3 = 18,
  /** The beast altar. */
  BuildType_18 = 19,
  /** Research of equipment. */
  BuildType_25 = 20,
}

/** Whether a hero already has a skill. */
export const enum SkillLearnModel {
  LEARN_NONE = 0,
  LEARN_YES = 1,
  LEARN_NO = 2,
}

/** What the talent selection is opened for. */
export const enum TalentChangeType {
  /** Default talent, text 20967. */
  Type_0_DefaultTalent = 1,
  /** City-defence talent, text 20965. */
  Type_1_CityDefineTalent = 2,
  /** Battle talent, text 20966. */
  Type_2_BattleTalent = 3,
  /** Talent of a saved team. */
  Type_3_FightTeam = 4,
}

/** `Type` of today's functions. */
export const enum TodayFunType {
  /** Shows its description. */
  Type_1 = 1,
  /** Shows its rewards. */
  Type_2 = 2,
  Type_3 = 3,
}

/** `Type` of the game hall. */
export const enum MiniGameType {
  /** Memory cards. */
  TYPE_1 = 1,
  /** The magic ball. */
  TYPE_2 = 2,
  TYPE_3 = 3,
}

/** Kinds of network failure. */
export const enum NetErrorType {
  None = 0,
  ServerError = 1,
  SocketClose = 2,
}
