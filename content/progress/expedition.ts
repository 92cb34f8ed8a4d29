// The expedition: six far passes with six checkpoints each, who holds them, and what they yield.
import { curve, LEVELS } from '../city/buildings';
import { troopRow } from '../city/troops';

const GOLD = 400001;
const JADE = 420001;
const CHAPTERS = 6;
const STAGES = 6;
const GREAT_CHAPTERS = [2, 4, 6];

/** Rows of Monster and dropItem that nothing else uses. */
const MONSTERS = 5000;
const DROPS = 5000;
const HEROES = [1001, 1004, 1007, 1010, 1013, 1016];

const stages = Array.from({ length: CHAPTERS * STAGES }, (_, i) => ({
  id: i + 1,
  chapter: 1 + Math.floor(i / STAGES),
  stage: 1 + (i % STAGES),
}));

/** Recruits know what research has reached, which begins with soldiers of the fifth level. */
const FIRST_LEVEL = 4;
const STAGES_A_LEVEL = 9;
const troops = curve(30, 1.045, 5);
const armyOf = (id: number): [row: number, amount: number][] => {
  const level = Math.min(LEVELS, FIRST_LEVEL + Math.floor(id / STAGES_A_LEVEL));
  const kinds = id < 4 ? [0] : id < 8 ? [0, 1] : [0, 1, 2];
  return kinds.map((kind) => [troopRow(kind, level), troops(id)]);
};

const Monster = stages.map(({ id, chapter, stage }) => ({
  Id: MONSTERS + id,
  Hero: stage === STAGES ? [[HEROES[chapter - 1], 10 * chapter, chapter, 0, 0, 0]] : [],
  Arms: armyOf(id),
  ArmAdd: [],
  AddPart: [],
  GodBeast: id > 30 ? [1, 10] : [],
}));

const income = curve(20, 1.12, 5);
const [TOKENS, ITEMS, RARE] = [0, 1, 2];
const dropOf = (id: number, kind: number): number => DROPS + id * 10 + kind;
const dropItem = stages.flatMap(({ id, chapter }) => [
  { Id: dropOf(id, TOKENS), Reward: [[GOLD, income(id)]], DropList: [0] },
  {
    Id: dropOf(id, ITEMS),
    Reward: [
      [110021, 1],
      [110026, 1],
    ],
    DropList: [0],
  },
  {
    Id: dropOf(id, RARE),
    Reward: [
      [110020 + Math.min(5, chapter), 1],
      [110019, 1],
    ],
    DropList: [0],
  },
]);

const Expedition = stages.map(({ id, chapter, stage }) => ({
  Id: id,
  Chapter: chapter,
  Stage: stage,
  Name: `pass.${chapter}`,
  Desc: `pass.${chapter}.text`,
  FirstAward: [
    [GOLD, income(id) * 50],
    [110021, 2 + chapter],
  ],
  ChapterAward:
    stage === STAGES
      ? [
          [JADE, 50 * chapter],
          [110019, chapter],
        ]
      : [],
  MingAward: stage === STAGES && GREAT_CHAPTERS.includes(chapter) ? [[JADE, 30 * chapter]] : [],
  Limit: [Math.min(LEVELS, 2 + chapter), 0],
  GItem: dropOf(id, ITEMS),
  GRare: dropOf(id, RARE),
  GToken: dropOf(id, TOKENS),
  MonsterID: MONSTERS + id,
  Arms: armyOf(id),
  ArmMax: 300 + 100 * id,
  JianJun: 200 + 60 * id,
}));

export const expeditionTables = { Expedition, Monster, dropItem };
