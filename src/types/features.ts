// Features that open with the progress of the player: rows of table FunOpen.

export const enum FunOpenType {
  /** The cavalry camp. */
  TYPE_1001 = 1001,
  /** The archer camp. */
  TYPE_1002 = 1002,
  /** Heroes. */
  TYPE_1003 = 1003,
  /** Alliance. */
  TYPE_1004 = 1004,
  /** Founding an alliance. */
  TYPE_1005 = 1005,
  /** World map. */
  TYPE_1006 = 1006,
  /** Chat bar of the main screen. */
  TYPE_1007 = 1007,
  /** Rank lists. */
  TYPE_1008 = 1008,
  /** The main screen's icon of the welfare. */
  TYPE_1009 = 1009,
  /** Activity icons. */
  TYPE_1010 = 1010,
  /** The mine. */
  TYPE_1011 = 1011,
  /** Appointing heroes. */
  TYPE_1012 = 1012,
  /** Double speed in battles. */
  TYPE_1013 = 1013,
  /** Skipping battles. */
  TYPE_1014 = 1014,
  /** Selecting several tiles of the city. */
  TYPE_1015 = 1015,
  /** Army parts. */
  TYPE_1016 = 1016,
  /** Research upgrades. */
  TYPE_1017 = 1017,
  /** Training grounds. */
  TYPE_1018 = 1018,
  /** The expedition. */
  TYPE_1019 = 1019,
  /** Recruiting heroes. */
  TYPE_1020 = 1020,
  /** Drawing skills. */
  TYPE_1021 = 1021,
  /** Bag. */
  TYPE_1022 = 1022,
  /** Mail. */
  TYPE_1023 = 1023,
  /** Plot tasks. */
  TYPE_1024 = 1024,
  /** Talents. */
  TYPE_1025 = 1025,
  /** The beast altar. */
  TYPE_1026 = 1026,
  /** The arena. */
  TYPE_1027 = 1027,
  /** Today's features on entering the city. */
  TYPE_1028 = 1028,
  TYPE_1029 = 1029,
  TYPE_1030 = 1030,
  TYPE_1031 = 1031,
  /** Red packets and the broadcast push. */
  TYPE_1032 = 1032,
  /** The game hall. */
  TYPE_1033 = 1033,
  /** The gift shop. */
  TYPE_1034 = 1034,
  /** Resource buildings in one step. */
  TYPE_1035 = 1035,
  /** Main tasks. */
  TYPE_1036 = 1036,
  /** Daily tasks. */
  TYPE_1037 = 1037,
  /** Red points of hero plans. */
  TYPE_1038 = 1038,
  /** Sending world chat. */
  TYPE_1039 = 1039,
  /** Using resources in one step. */
  TYPE_1040 = 1040,
  /** Friends. */
  TYPE_1041 = 1041,
  /** Upgrading buildings from the city menus. */
  TYPE_1042 = 1042,
  /** Effects of new tiles. */
  TYPE_1043 = 1043,
  /** The server milestones. */
  TYPE_1044 = 1044,
  /** Automatic monster battles. */
  TYPE_1045 = 1045,
  /** Automatic selection in mining. */
  TYPE_1046 = 1046,
  /** The prison. */
  TYPE_1047 = 1047,
  /** Training from the city menus. */
  TYPE_1048 = 1048,
  /** Research of equipment. */
  TYPE_1049 = 1049,
  /** Arrival of new troops. */
  TYPE_1050 = 1050,
  TYPE_1051 = 1051,
  TYPE_1052 = 1052,
  TYPE_1053 = 1053,
  TYPE_1054 = 1054,
  TYPE_1055 = 1055,
  TYPE_1056 = 1056,
  /** Recruiting with friendship. */
  TYPE_1057 = 1057,
  /** First recharge. */
  TYPE_1058 = 1058,
  /** Daily gift. */
  TYPE_1059 = 1059,
  /** A purchase icon of the main screen. */
  TYPE_1060 = 1060,
  /** A purchase icon of the main screen. */
  TYPE_1061 = 1061,
  /** Alliance hunting. */
  TYPE_1062 = 1062,
  /** Adding the game to the desktop. */
  TYPE_1064 = 1064,
}
