// The expedition: ten far places with thirty checkpoints each, who holds them, and what they yield.
import { ItemId } from '../../src/protocol/samples/items';
import { curve, LEVELS } from '../city/buildings';
import { troopRow } from '../city/troops';
import { researchTables, weaponsAt } from './research';

const CHAPTERS = 10;
export const STAGES = 30;
const LAST = CHAPTERS * STAGES;

/** Rows of Monster and dropItem that nothing else uses. */
const MONSTERS = 5000;
const DROPS = 5000;

const stages = Array.from({ length: LAST }, (_, i) => ({
  id: i + 1,
  chapter: 1 + Math.floor(i / STAGES),
  stage: 1 + (i % STAGES),
}));

/** From 0 at the first checkpoint to 1 at the last. */
const wayOf = (id: number): number => (id - 1) / (LAST - 1);
const between = (from: number, to: number, share: number): number => Math.round(from + (to - from) * share);

// ---- who holds them ------------------------------------------------------------------------------------------------------

/** The player leads soldiers as good as his research allows; each of its levels carries him so far. */
export const SOLDIERS = researchTables.College.filter(
  ({ Type, MainLv }) => Type === 2 && MainLv <= LEVELS,
).map(({ Level }) => Level);
export const STAGES_A_LEVEL = LAST / SOLDIERS.length;
/** As many as two heroes lead who have grown on the way. */
const ledBy = (id: number): number => between(128, 480, wayOf(id));
/** Of those, from the first checkpoint with such soldiers to the last. */
const SHARE = { first: 0.3, last: 0.78 };

/** The road's thieves are on foot; further on riders and archers join them. */
const KINDS = [[0], [0, 1], [0, 2], [1, 2], [0, 1, 2]];
const ON_FOOT = 5;
const kindsAt = (id: number): number[] => KINDS[id <= ON_FOOT ? 0 : id % KINDS.length] ?? [];

export function armyOf(id: number): [row: number, amount: number][] {
  const band = Math.floor((id - 1) / STAGES_A_LEVEL);
  const share = SHARE.first + (SHARE.last - SHARE.first) * ((id - 1) / STAGES_A_LEVEL - band);
  const kinds = kindsAt(id);
  const each = Math.round((ledBy(id) * share) / kinds.length);
  return kinds.map((kind) => [troopRow(kind, SOLDIERS[band] ?? 1), each]);
}

/** Captains hold each tenth checkpoint, and two of them the last of a place. */
const CAPTAINS = [1001, 1004, 1007, 1010, 1013, 1016, 1019, 1022];
const captainsOf = ({ id, chapter, stage }: (typeof stages)[number]): number[][] => {
  const count = stage === STAGES ? 2 : stage % 10 === 0 ? 1 : 0;
  return Array.from({ length: count }, (_, i) => [
    CAPTAINS[(chapter + 3 * i) % CAPTAINS.length] ?? 0,
    between(5, 100, wayOf(id)),
    Math.min(20, 2 * chapter - 2),
    ...[0, 0, 0],
  ]);
};

/** One of each kind for every army, and better ones from the middle of the way on. */
const PARTS = [180101, 180201, 180301];
const partsAt = (chapter: number): number[][] =>
  PARTS.map(() => PARTS.map((part) => part + (chapter > CHAPTERS / 2 ? 1 : 0)));

const Monster = stages.map((stage) => ({
  Id: MONSTERS + stage.id,
  Hero: captainsOf(stage),
  Arms: armyOf(stage.id),
  ArmAdd: weaponsAt(stage.chapter),
  AddPart: partsAt(stage.chapter),
  GodBeast: stage.stage === STAGES && stage.chapter > 4 ? [1, 5 * (stage.chapter - 4)] : [],
}));

// ---- what they yield -----------------------------------------------------------------------------------------------------

const gold = curve(20, 1.013, 5);
const [ITEMS, RARE] = [1, 2];
const dropOf = (chapter: number, kind: number): number => DROPS + chapter * 10 + kind;
const byMinute = (id: number): number => DROPS + 1000 + id;
/** Items come in five sizes. */
const sized = (item: number, chapter: number): number => item + Math.floor((chapter - 1) / 2);

const drop = (Id: number, Reward: number[][]) => ({ Id, Reward, DropList: [0] });
const dropItem = [
  ...stages.map(({ id }) =>
    drop(byMinute(id), [
      [ItemId.ExpeditionMerit, 1 + Math.floor(id / 60)],
      [ItemId.Gold, gold(id)],
    ]),
  ),
  ...Array.from({ length: CHAPTERS }, (_, i) => i + 1).flatMap((chapter) => [
    drop(dropOf(chapter, ITEMS), [
      [sized(ItemId.RiceWine, chapter), 1],
      [sized(ItemId.PrimerOfWar, chapter), 1],
      [ItemId.SpeedUp5Min, 1],
      [ItemId.ExpeditionSoldier, 2],
      [ItemId.BronzeChest, 1],
    ]),
    drop(dropOf(chapter, RARE), [
      [ItemId.Summons, 1],
      [ItemId.SpeedUp1H, 1],
      [ItemId.FineFragment, 1],
      ...(chapter > 5 ? [[ItemId.GoldenSummons, 1]] : []),
    ]),
  ]),
];

/** The level of the city that a place asks for, and the chapter of the story that must be over. */
const limitOf = (chapter: number): number[] => {
  const [level, story] = [3 + Math.floor(chapter / 2), Math.floor((chapter - 1) / 2)];
  return story > 0 ? [level, story] : [level];
};

/** What is said of a checkpoint: the place itself at its gate, else what one meets on the way. */
const SIGHTS = ['ford', 'camp', 'village', 'hills', 'bridge', 'forest', 'tower'];
const sightOf = ({ id, chapter, stage }: (typeof stages)[number]): string =>
  stage === 1 || stage === STAGES ? `pass.${chapter}.text` : `pass.${SIGHTS[id % SIGHTS.length]}`;

const Expedition = stages.map((place) => {
  const { id, chapter, stage } = place;
  const isGate = stage === STAGES;
  return {
    Id: id,
    Chapter: chapter,
    Stage: stage,
    Name: `pass.${chapter}`,
    Desc: sightOf(place),
    FirstAward: [
      [ItemId.Gold, gold(id) * 50],
      [ItemId.ExpeditionMerit, 20 + 5 * chapter],
      [sized(ItemId.RiceWine, chapter), 2],
      // Who loses many soldiers on the way gets the most of them back.
      [ItemId.ExpeditionSoldier, Math.round(ledBy(id) / 4)],
      ...(stage % 10 === 0 ? [[ItemId.Summons, 1]] : []),
    ],
    ChapterAward: isGate
      ? [
          [ItemId.Jade, 100 + 50 * chapter],
          [ItemId.Summons, 2 + chapter],
          [ItemId.ExpeditionSoldier, 100 + 20 * chapter],
          [ItemId.SpeedUp1H, 5],
        ]
      : [],
    MingAward: stage % 10 === 0 ? [[ItemId.Jade, isGate ? 50 : 20]] : [],
    Limit: limitOf(chapter),
    GItem: dropOf(chapter, ITEMS),
    GRare: dropOf(chapter, RARE),
    GToken: byMinute(id),
    MonsterID: MONSTERS + id,
    Arms: armyOf(id),
    ArmMax: 400 + 8 * id,
    JianJun: 150 + 6 * id,
  };
});

export const expeditionTables = { Expedition, Monster, dropItem };
