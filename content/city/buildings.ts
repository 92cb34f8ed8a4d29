// The kinds of buildings: what they cost, what they do and how many levels they have.
import { BuildType } from '../../src/protocol/records/city';

export const LEVELS = 8;

export interface Kind {
  type: BuildType;
  /** Tiles that it covers. */
  size: 4 | 9;
  /** How it grows: paid for level by level, by merging two alike, or not at all. */
  grows?: 'paid' | 'merged';
  /** Role level from which the player can build it himself; the others are found as ruins. */
  from?: number;
  /** The feature that opens it, and the level of the main city for that. */
  feature?: { id: number; city: number };
  /** What a level of it is worth. */
  value?: (level: number) => number;
  /** Its text tells the value. */
  told?: string;
  /** Rows that only look different, and are chosen by what goes on inside. */
  states?: number;
  /** Levels that look alike; each of them has a picture of its own when absent. */
  looks?: readonly number[];
}

const TIERS = [1, 1, 3, 3, 5, 5, 7, 7];

/** The amount grows by this share from level to level. */
export const curve =
  (start: number, growth: number, step = 1) =>
  (level: number): number =>
    Math.round((start * growth ** (level - 1)) / step) * step;

const camp = (type: BuildType, from: number, feature?: Kind['feature']): Kind => ({
  type,
  feature,
  size: 4,
  grows: 'paid',
  from,
  value: curve(240, 1.3, 20),
  told: 'camp',
  looks: TIERS,
});
const ground = (type: BuildType): Kind => ({
  type,
  feature: { id: 1018, city: 4 },
  size: 4,
  grows: 'paid',
  from: 6,
  value: curve(40, 1.4, 10),
  told: 'ground',
  looks: TIERS,
});

export const kinds: readonly Kind[] = [
  camp(BuildType.InfantryCamp, 1),
  camp(BuildType.CavalryCamp, 3, { id: 1001, city: 2 }),
  camp(BuildType.ArcherCamp, 4, { id: 1002, city: 4 }),
  { type: BuildType.House, size: 4, grows: 'merged', from: 1, value: curve(5, 2), told: 'house' },
  {
    type: BuildType.Hospital,
    size: 4,
    grows: 'paid',
    value: (level) => 10_000 * (20 + level * 15),
    told: 'hospital',
    looks: TIERS,
  },
  ground(BuildType.InfantryGround),
  ground(BuildType.CavalryGround),
  ground(BuildType.ArcherGround),
  { type: BuildType.Research, size: 4 },
  { type: BuildType.TaxHall, size: 4 },
  { type: BuildType.MainCity, size: 9, grows: 'paid', value: (level) => 40 + 20 * level, told: 'hall' },
  { type: BuildType.SupplyHall, size: 4 },
  {
    type: BuildType.WarHall,
    size: 4,
    grows: 'paid',
    value: (level) => 1000 * level,
    told: 'war',
    looks: TIERS,
  },
  { type: BuildType.Harvester, size: 4 },
  { type: BuildType.Mine, size: 4, from: 5, feature: { id: 1011, city: 4 } },
  { type: BuildType.MagicBox, size: 4 },
  { type: BuildType.Arena, size: 4, from: 8, feature: { id: 1027, city: 5 } },
  { type: BuildType.BeastAltar, size: 9, from: 12 },
  { type: BuildType.HeroPub, size: 9 },
  { type: BuildType.Milestone, size: 4, from: 7, feature: { id: 1044, city: 5 } },
  { type: BuildType.GiftShop, size: 4, from: 5, feature: { id: 1034, city: 3 }, states: 2 },
  { type: BuildType.GameHall, size: 4, from: 4, feature: { id: 1033, city: 3 } },
  { type: BuildType.Expedition, size: 4, from: 10 },
  { type: BuildType.Prison, size: 4, from: 9, feature: { id: 1047, city: 6 } },
  { type: BuildType.EquipResearch, size: 4, from: 11, feature: { id: 1049, city: 6 } },
];

/** Rows of one kind follow each other by level. */
export const rowOf = (type: BuildType, level: number): number => type * 1000 + level;

export const levelsOf = ({ grows, states = 1 }: Kind): number => (grows ? LEVELS : states);
