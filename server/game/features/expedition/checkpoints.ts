// The expedition's rows as the server needs them.
import type { ItemPair } from '#protocol/common';
import { tables } from '../../tables';

const rows = new Map(tables.Expedition.map((row) => [row.Id, row]));
const drops = new Map(tables.dropItem.map((row) => [row.Id, row]));

export const checkpoint = (id: number) => rows.get(id);

export const readPairs = (cell: string | undefined): ItemPair[] => JSON.parse(cell || '[]') as ItemPair[];

export const dropOf = (id = 0): ItemPair[] => readPairs(drops.get(id)?.Reward);

/** Whose first conquerors are remembered. */
export const famous: readonly number[] = [...rows].flatMap(([id, { MingAward }]) =>
  readPairs(MingAward).length > 0 ? [id] : [],
);

/** The last checkpoint of each chapter: its row bears the chapter's award. */
export const isLastOfChapter = (id: number): boolean => readPairs(rows.get(id)?.ChapterAward).length > 0;
