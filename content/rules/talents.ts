// The player's talents in three branches, the skills among them, and the points that levels give.
import { treeLines } from '../progress/treeLines';

/** Ways of talents: what one level gives, the highest level, and which talent must be complete before. */
type Talent = readonly [
  attribute: string,
  icon: string,
  name: number,
  perLevel: number,
  most: number,
  before?: number,
];

/**
 * A talent's place in its branch, counted from 1, is its number: the Ids, the attribute rows,
 * `before` and the cells of SHAPE all rest on it. Putting a talent in the middle shifts every one
 * after it, so those references must move along.
 */
const BRANCHES: readonly (readonly Talent[])[] = [
  // War
  [
    ['AAtt', 'item_sword', 20667, 50, 10],
    ['BAtt', 'item_infantry', 20658, 80, 10, 1],
    ['QAtt', 'item_cavalry', 20661, 80, 10, 1],
    ['YAtt', 'item_archer', 20664, 80, 10, 1],
    ['ADef', 'item_armour', 20668, 50, 10, 2],
    ['AHp', 'item_token', 20669, 50, 10, 3],
    ['Dam', 'item_fireStone', 20670, 40, 10, 5],
    ['MarchNum', 'item_horn', 20679, 10, 10, 7],
  ],
  // Growth
  [
    ['Gold', 'item_gold', 20684, 100, 10],
    ['Food', 'item_food', 20686, 100, 10, 1],
    ['Wood', 'item_wood', 20685, 100, 10, 1],
    ['Iron', 'item_iron', 20687, 100, 10, 1],
    ['ResSpeed', 'item_goldBox', 21807, 80, 10, 2],
    ['CollegeSpeed', 'item_manual', 51421, 60, 10, 3],
    ['Weight', 'item_chest', 20693, 100, 10, 5],
    ['Warehouse', 'item_key', 20692, 2000, 10, 6],
  ],
  // Support
  [
    ['MarchSpeed', 'item_march', 20683, 60, 10],
    ['ArmSpeed', 'item_speedArmy', 20682, 80, 10, 1],
    ['HospitalSpeed', 'item_speed', 51401, 80, 10, 1],
    ['Hospital', 'item_wine', 20681, 200_000, 10, 2],
    ['CityDef', 'item_cover', 20677, 80, 10, 3],
    ['DamDef', 'item_helmet', 20671, 40, 10, 4],
    ['AHp', 'item_token', 20669, 50, 10, 5],
    ['ADef', 'item_armour', 20668, 50, 10, 6],
  ],
];

/** Learned at one level at the end of a branch: seconds at work, and until it can be used again. */
const SKILLS = [
  { icon: 'item_sword', keeps: 1800, waits: 86_400, inBattle: true, gives: { AAtt: 1000 } },
  { icon: 'item_goldBox', keeps: 3600, waits: 172_800, inBattle: false, gives: { ResSpeed: 2500 } },
  { icon: 'item_march', keeps: 1800, waits: 86_400, inBattle: false, gives: { MarchSpeed: 3000 } },
] as const;

/**
 * Leaves each branch a hundred Ids: the talents of the second are 201 to 208, and its skill is
 * 290.
 */
const BRANCH = 100;
/**
 * Must stay above the number of talents in a branch, or the skill would share an Id with one of
 * them.
 */
const SKILL = 90;
/** Rows of table Attribute that no building uses. */
const ATTRIBUTES = 900_000;

/**
 * `before` counts within the branch, so adding `first` makes an Id of it: the 7 of MarchNum in the
 * first branch becomes 107. A talent without it gets an empty OpenLimit.
 */
const PlayerCollege = BRANCHES.flatMap((talents, branch) => {
  const first = (branch + 1) * BRANCH;
  const rows = talents.map(([, icon, name, , most, before], i) => ({
    Id: first + i + 1,
    Type: branch + 1,
    Level: most,
    Name: String(name),
    Desc: `talent.about.${branch + 1}`,
    Icon: icon,
    AttrId: ATTRIBUTES + first + i + 1,
    PlayerBuff: 0,
    OpenLimit: before ? [first + before] : [],
  }));
  // Opens after the last talent of the branch, 108 in the first. It has no attribute row of its
  // own here; `PlayerBuff` names the row below that carries its AttrId, so SKILLS must keep the
  // order of the branches.
  const skill = {
    Id: first + SKILL,
    Type: branch + 1,
    Level: 1,
    Name: `skill.${branch + 1}`,
    Desc: `skill.${branch + 1}.text`,
    Icon: SKILLS[branch]?.icon ?? '',
    AttrId: 0,
    PlayerBuff: branch + 1,
    OpenLimit: [first + talents.length],
  };
  return [...rows, skill];
});

/**
 * Talents have the gain of a single level here, under 900101 and up. Skills take 900001 to 900003,
 * below the first branch, so the two never meet.
 */
const Attribute = [
  ...BRANCHES.flatMap((talents, branch) =>
    talents.map(([attribute, , , perLevel], i) => ({
      Id: ATTRIBUTES + (branch + 1) * BRANCH + i + 1,
      [attribute]: perLevel,
    })),
  ),
  ...SKILLS.map(({ gives }, i) => ({ Id: ATTRIBUTES + i + 1, ...gives })),
];

const PlayerBuff = SKILLS.map(({ icon, keeps, waits, inBattle }, i) => ({
  Id: i + 1,
  UIType: inBattle ? 3 : 1,
  // 5 plays a movie in the city.
  Type: icon === 'item_goldBox' ? 5 : 1,
  AttrId: ATTRIBUTES + i + 1,
  KeepTime: keeps,
  CDTime: waits,
  Name: `skill.${i + 1}`,
  Desc: `skill.${i + 1}.text`,
  Icon: icon,
}));

/** Three cells a line; 0 is empty. */
const SHAPE = [
  [0, 1, 0],
  [2, 3, 4],
  [5, 0, 6],
  [0, 7, 0],
  [0, 8, 0],
  [0, SKILL, 0],
];
const PlayerCollegeUI = BRANCHES.flatMap((_, branch) => {
  const first = (branch + 1) * BRANCH;
  const cells = SHAPE.map((line) => line.map((cell) => (cell > 0 ? first + cell : 0)));
  // Needs PlayerCollege to be built already, since the lines follow its OpenLimit. An Id without a
  // row counts as having no condition.
  const strokes = treeLines(cells, (id) => PlayerCollege.find(({ Id }) => Id === id)?.OpenLimit ?? []);
  return cells.map((CollegePos, line) => ({
    Id: first + line + 1,
    Type: branch + 1,
    LinePos: strokes[line],
    CollegePos,
  }));
});

const MOST_LEVELS = 60;
/**
 * Level 1 has Exp 100 and level 2 has 130. Points stay at 0 up to level 9, then level 10 has 2 and
 * level 60 has 102.
 */
const Identity = Array.from({ length: MOST_LEVELS }, (_, i) => ({
  Id: i + 1,
  Exp: 90 + 10 * (i + 1) ** 2,
  PlayerCollegePoint: Math.max(0, i - 8) * 2,
}));

export const talentTables = { PlayerCollege, Attribute, PlayerBuff, PlayerCollegeUI, Identity };
