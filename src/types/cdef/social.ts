// Alliance, chat and sharing.

/** `Type` of the alliance building table. */
export const enum UnionBuildType {
  /** Alliance land. */
  GangLand = 1,
  GangWarehouse = 2,
  /** Alliance resource point. */
  GangResours = 3,
  GangFlag = 4,
  GangFireTown = 5,
}

/** `ProbeType` of the alliance probe table. */
export const enum GangProbeType {
  TYPE_TASK = 1,
  TYPE_STORY = 2,
  TYPE_ANSWER = 3,
}

/** Which table an alliance task belongs to. */
export const enum UnionTaskModel {
  MAIN_TASK = 1,
  DAY_TASK = 2,
  WEEK_TASK = 3,
}

/** Why the player's city moves to his allies: the one free move, or an officer's invitation. */
export const enum CityMove {
  NextToAlliance = 0,
  Invited = 1,
}

/** `SysMsgId` of the chat records that the client makes itself. */
export const enum ExChatType {
  /** Kill notice. */
  CS_CHAT_10000 = 100000,
  /** Debuff notice. */
  CS_CHAT_10001 = 100001,
}

/** Share kinds of the pre-registration, outside the share table. */
export const enum WX_SHARE_TYPE {
  /** Daily share. */
  YYDAYSHARE = 100001,
  /** Team share. */
  YYTeamSHARE = 100002,
}

/** `ShareType` of the share table. */
export const enum WX_SHARE_TYPE_2 {
  QUNSHARE = 0,
  ADSHARE = 1,
}

/** What the member list was opened for. */
export const enum MemberListFor {
  Looking = 0,
  /** Choosing the next leader. */
  HandingOver = 1,
  Managing = 2,
  /** Inviting somebody to move his city to a place. */
  Inviting = 3,
}
