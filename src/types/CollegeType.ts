// Research colleges: `Type` of the college table.

export const enum CollegeType {
  TYPE_1 = 1,
  TYPE_2 = 2, // highest group level of infantry
  TYPE_3 = 3, // highest group level of cavalry
  TYPE_4 = 4, // highest group level of ranged armies
  TYPE_5 = 5, // highest group level of buildings of type 4
  TYPE_6 = 6, // … of type 1
  TYPE_7 = 7, // … of type 2
  TYPE_8 = 8, // … of type 3
  TYPE_9 = 9, // research offered from the build list for buildings of type 4
  TYPE_10 = 10, // … of type 1
  TYPE_11 = 11, // … of type 2
  TYPE_12 = 12, // … of type 3
  TYPE_13 = 13, // extra building queues
  TYPE_14 = 14,
  TYPE_15 = 15,
  TYPE_16 = 16, // hospital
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
