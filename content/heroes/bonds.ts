// Heroes who belong together: whoever has them gains by their stars and levels.
/** Tabs, by the names that the settings give them. */
const [COURT, KIN, FRIENDS, MASTERS, RIVALS] = [1, 2, 3, 4, 5];

/** What they add: for each star, and for a hundred levels. */
const GAINS = {
  war: { AAtt: 50, ADef: 50 },
  growth: { ResSpeed: 100, CollegeSpeed: 50 },
  support: { AHp: 50, MarchSpeed: 50 },
} as const;
type Gain = keyof typeof GAINS;

const BONDS: readonly (readonly [type: number, gain: Gain, ...heroes: number[]])[] = [
  [KIN, 'war', 1001, 1010, 1019],
  [KIN, 'war', 1004, 1013, 1022],
  [FRIENDS, 'growth', 1002, 1005, 1006],
  [MASTERS, 'support', 1003, 1009],
  [MASTERS, 'growth', 1008, 1017, 1023],
  [FRIENDS, 'war', 1007, 1016, 1018],
  [COURT, 'growth', 1011, 1014, 1020],
  [RIVALS, 'support', 1019, 1021, 1024],
];

/** Rows of table Attribute. */
const FIRST = 700;
const kinds = Object.keys(GAINS) as Gain[];
const Attribute = kinds.map((gain, i) => ({ Id: FIRST + i, ...GAINS[gain] }));
export const rowOfGain = (gain: Gain): number => FIRST + kinds.indexOf(gain);

const HeroJB = BONDS.map(([Type, gain, ...HeroList], i) => ({
  Id: i + 1,
  Name: `bond.${i + 1}`,
  Type,
  HeroList,
  StarAttrId: FIRST + kinds.indexOf(gain),
  LvAttrId: FIRST + kinds.indexOf(gain),
  Desc: `bond.${gain}`,
}));

export const bondTables = { HeroJB, Attribute };
