// Scenes, and the kinds of pages and rows of some windows.

export const enum SceneConsts {
  Login = 1,
  City = 2,
  Version = 3,
}

/** What the editing window of the role profile edits. */
export const enum ConstRoleInfoSecondType {
  Type_0_Name = 0,
  Type_1_Sex = 1,
  Type_2_Place = 2,
  Type_3_Head = 3,
}

/** Pages of the alliance science window. */
export const enum SCIENCE_TYPE {
  ScienceType0 = 0,
  ScienceType1 = 1,
}

/** Rows of the famous-city reward lists. */
export const enum MCViewType {
  RED_TITLE = 1,
  GRAY_TITLE = 2,
  TXT_TITLE = 3,
  BLACK_TITLE = 4,
  AWARD = 5,
  /** With the countdown to the next payout. */
  NEXT_REWARD = 6,
  DESC_FREE = 7,
}
