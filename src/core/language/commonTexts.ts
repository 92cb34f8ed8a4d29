// Numbers of texts that many places use. What only one file says stays there.

// ---- buttons and titles ------------------------------------------------------------------------------------------------

export const OK = 10102;
/** Also reads "OK". */
export const SURE = 23135;
export const CANCEL = 10101;
/** The title of questions. */
export const NOTICE = 10105;
export const BUY = 10204;
export const USE = 20728;
export const EXCHANGE = 51210;
export const CLAIM = 20128;
export const CLAIMED = 20448;
/** "Go there" */
export const GO = 30110;
/** "More" */
export const DETAILS = 51311;

// ---- people, places and numbers ----------------------------------------------------------------------------------------

/** "Level {0}" */
export const LEVEL = 10130;
/** "Lv {0}" */
export const LV = 10132;
/** "Lv {0}", in Arabic a single letter. */
export const LV_SHORT = 10112;
/** "Power" */
export const POWER = 50016;
/** "Power: {0}" */
export const POWER_IS = 10133;
/** "Alliance: {0}" */
export const ALLIANCE_IS = 10134;
/** "[{0}] {1}": the alliance's letters, and who belongs to it. */
export const TAGGED = 20643;
/** "({0}, {1})" */
export const PLACE = 20648;
/** "At {0}, {1}" */
export const AT_PLACE = 20435;
/** What something costs in money. */
export const PRICE = 50302;
/** War, growth and support, the attributes of heroes. */
export const HERO_ATTRIBUTES = [20517, 20518, 20519] as const;
export const SMALL_CITY = 20758;
export const GREAT_CITY = 20757;
/** From Sunday on. */
export const WEEKDAYS = [10041, 10042, 10043, 10044, 10045, 10046, 10047] as const;

// ---- what is missing ---------------------------------------------------------------------------------------------------

/** "Nothing here yet" */
export const NOTHING_YET = 52536;
export const UNRANKED = 20879;
export const SOLD_OUT = 30052;
/** "Not enough {0}" */
export const NOT_ENOUGH = 10208;
/** "This is the highest level" */
export const HIGHEST = 20203;
/** "Highest level reached" */
export const HIGHEST_REACHED = 54104;
/** "You’re in no alliance yet" */
export const NO_ALLIANCE = 54172;
/** "Only leaders and deputies may do this" */
export const ONLY_OFFICERS = 50123;
/** "You can’t go there during the war between servers" */
export const NOT_IN_WAR = 21650;
/** "That didn’t work. Try again." */
export const FAILED = 'alliance.refused';
/** The same after a purchase, or when two things were to be merged. */
export const NOT_BOUGHT = 20310;
