// Records that stores put together from several tables, or from a table and the player's own progress.
import type { ItemPair } from '#protocol/index';

/** No red point is `false` and 0. */
export interface RedPoint {
  redState: boolean;
  redNum: number;
}

export const redPoint = (redNum: number): RedPoint => ({ redState: redNum > 0, redNum });

/** An enemy's line-up, by row of table Monster. */
export interface MonsterData<HeroRow = unknown> {
  sortHero: readonly (readonly number[])[];
  sortArms: readonly ItemPair[];
  sortArmAdd: readonly ItemPair[];
  sortAddPart: readonly ItemPair[];
  sortHeroData: { heroId: number; heroLv: number; heroStar: number; cfg: HeroRow }[];
  /** Four for each hero; 0 and 0 where he has none. */
  sortHeroSkillData: { skillId: number; skillLv: number }[][];
  godBeastID: number;
  godBeastLev: number;
}

/** One stage of the expedition, by row of table Expedition. */
export interface ExpeditionCfgData<Row = unknown> {
  expeditionCfg: Row;
  sortFirstAward: readonly ItemPair[];
  sortChapterAward: readonly ItemPair[];
  /** Level of the main city, and the chapter of the story that must be over. */
  limitData: readonly number[];
  /** What may drop. */
  sortGItem: readonly Readonly<ItemPair>[];
  sortGRare: readonly Readonly<ItemPair>[];
  sortGToken: readonly Readonly<ItemPair>[];
  monsterHeroData: MonsterData | null;
  sortArms: readonly ItemPair[];
}

/** One chapter of the expedition. */
export interface ExpeditionData<Row = unknown> {
  /** By stage, from 1. */
  cfgData: Readonly<Record<number, ExpeditionCfgData<Row>>>;
  /** The last stage. */
  sortChapterData: ExpeditionCfgData<Row>;
  chapterRPData: RedPoint;
}

/** One chapter of the plot tasks. */
export interface TaskPlotData<Task = unknown, Row = unknown> {
  /** The chapter's own task. */
  zjServerTaskData: Task;
  serverTaskData: Record<number, Task>;
  cfgData: Record<number, { cfg: Row; sortReward: readonly ItemPair[] }>;
  overTaskNum: number;
  rpData: RedPoint;
}

/** One stage of the contest for the best ruler. */
export interface ZQWZBestOwnerData {
  /** Title and text. */
  Des_1: string;
  Des_2: string;
  /** For each goal: what scores how much, and its name. */
  Des_3: (readonly [what: string, points: string])[][];
  Des_4: string[];
  StartDay: number;
  OverDay: number;
}

/** An offer of the exchange shop. */
export interface ExchangeShop<Row = unknown> {
  cfg: Row;
  sortItem: readonly ItemPair[];
}
