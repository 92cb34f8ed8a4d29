// Research colleges: `Type` of the college table.

export const enum CollegeType {
  TYPE_1 = 1,
  /** Highest group level of infantry. */
  TYPE_2 = 2,
  /** Highest group level of cavalry. */
  TYPE_3 = 3,
  /** Highest group level of ranged armies. */
  TYPE_4 = 4,
  /** Highest group level of houses. */
  TYPE_5 = 5,
  /** Highest group level of infantry camps. */
  TYPE_6 = 6,
  /** Highest group level of cavalry camps. */
  TYPE_7 = 7,
  /** Highest group level of archer camps. */
  TYPE_8 = 8,
  /** Lets the player build more houses. */
  TYPE_9 = 9,
  /** Lets the player build more infantry camps. */
  TYPE_10 = 10,
  /** Lets the player build more cavalry camps. */
  TYPE_11 = 11,
  /** Lets the player build more archer camps. */
  TYPE_12 = 12,
  /** Extra building queues. */
  TYPE_13 = 13,
  TYPE_14 = 14,
  TYPE_15 = 15,
  /** Hospital. */
  TYPE_16 = 16,
  TYPE_101 = 101,
  TYPE_102 = 102,
  TYPE_103 = 103,
  TYPE_104 = 104,
  TYPE_105 = 105,
  TYPE_106 = 106,
  TYPE_107 = 107,
  TYPE_108 = 108,
  TYPE_109 = 109,
  TYPE_110 = 110,
  TYPE_111 = 111,
  TYPE_112 = 112,
}
