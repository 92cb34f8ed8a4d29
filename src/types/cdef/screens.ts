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
  Type_1 = 1, // super shop
  Type_2 = 2, // world boss
  Type_3 = 3, // welfare
  Type_4 = 4, // activities
  Type_5 = 5, // famous cities
  Type_6 = 6, // auctions
  Type_7 = 7, // server-day gift
  Type_8 = 8, // shop
  Type_9 = 9, // questionnaire
  Type_10 = 10, // hero gift
  Type_11 = 11, // team group activity
  Type_12 = 12, // ruins activity
  Type_13 = 13, // online gift
  Type_14 = 14, // first recharge
  Type_15 = 15, // automatic monster battle
  Type_16 = 16, // automatic rally
  Type_17 = 17, // army research, first queue
  Type_18 = 18, // red packets
  Type_19 = 19, // triggered gift
  Type_20 = 20, // capture
  Type_21 = 21, // client repair
  Type_22 = 22, // emperor's city
  Type_23 = 23, // army research, second queue
  Type_24 = 24, // leave the cross-server map
  Type_25 = 25, // help
  Type_26 = 26, // battle ranks
  Type_27 = 27, // army list
  Type_28 = 28, // hospital
  Type_29 = 29, // leap gift
  Type_30 = 30, // shop
  Type_31 = 31, // daily gift
  Type_32 = 32, // experience road
  Type_33 = 33, // big wheel
  Type_34 = 34, // send to desktop
  Type_35 = 35, // other payment
  Type_100 = 100, // next feature unlock
}

/** What the help window is opened as: a list, or a warning before a battle. */
export const enum HelpForm {
  List = 0,
  Warning = 2,
}

/** Entries of the help list. */
export const enum HelpCellType {
  TYPE_ORE = 1, // ore (building type 15)
  TYPE_MONSTER = 2, // world monsters
  TYPE_GOLD = 3, // gold (building type 10)
  TYPE_TAX = 4, // tax (building type 14)
  TYPE_MINGCHEN = 5, // famous cities
  TYPE_YIJIWAJUE = 6, // ruins digging
  TYPE_YIJISHILIAN = 7, // ruins trial
  TYPE_DARKFORTRESS = 8, // dark fortress
  TYPE_DRAGCOMMING = 9, // world boss
  TYPE_ARENA = 10, // arena
  TYPE_EXPEDITION = 11, // expedition
  TYPE_GANGHUNTING = 12, // alliance hunting
  TYPE_BuildType_9 = 13, // building type 9
  TYPE_BuildType_19 = 14, // building type 19
  TYPE_Hero = 15, // heroes
  BuildType_1 = 16, // building type 1
  BuildType_2 = 17, // building type 2
  BuildType_3 = 18, // building type 3
  BuildType_18 = 19, // building type 18
  BuildType_25 = 20, // building type 25
}

/** Whether a hero already has a skill. */
export const enum SkillLearnModel {
  LEARN_NONE = 0,
  LEARN_YES = 1,
  LEARN_NO = 2,
}

/** What the talent selection is opened for. */
export const enum TalentChangeType {
  Type_0_DefaultTalent = 1, // default talent, text 20967
  Type_1_CityDefineTalent = 2, // city-defence talent, text 20965
  Type_2_BattleTalent = 3, // battle talent, text 20966
  Type_3_FightTeam = 4, // talent of a saved team
}

/** `Type` of today's functions: type 1 shows its description, others their rewards. */
export const enum TodayFunType {
  Type_1 = 1,
  Type_2 = 2,
  Type_3 = 3,
}

/** `Type` of the game hall: 1 memory cards, 2 magic ball. */
export const enum MiniGameType {
  TYPE_1 = 1,
  TYPE_2 = 2,
  TYPE_3 = 3,
}

/** Kinds of network failure. */
export const enum NetErrorType {
  None = 0,
  ServerError = 1,
  SocketClose = 2,
}
