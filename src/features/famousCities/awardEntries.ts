// What lists of the awards for famous cities show, row by row: titles, awards, and the time until the next one.
import { LMgr } from '#core/language/LMgr';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import { itemInfo } from '#data/items/itemInfo';
import { FCRewardType, type ItemPair } from '#protocol/index';
import type { TextKey } from '#ui/bindings/texts';
import { cityRow } from './cities';

export const enum MCViewType {
  /** Titles, by the colour of their silk. */
  RedTitle = 1,
  GrayTitle = 2,
  TxtTitle = 3,
  BlackTitle = 4,
  Award = 5,
  /** An award with the time until it comes again. */
  NextReward = 6,
  /** Stands where awards will be. */
  DescFree = 7,
}

export interface MCViewAwardData {
  viewType: MCViewType;
  title: string;
  awards: readonly Readonly<ItemPair>[];
  desc: string;
  cityID: number;
  /** What the leader can hand out. */
  fenPeiAwardType: FCRewardType;
  fenPeiAwardAmount: number;
}

export const entry = (
  viewType: MCViewType,
  title: TextKey | 0 = 0,
  rest: Partial<MCViewAwardData> = {},
): MCViewAwardData => ({
  viewType,
  title: LMgr.TN(title),
  awards: [],
  desc: '',
  cityID: 0,
  fenPeiAwardType: FCRewardType.AttSplitReward,
  fenPeiAwardAmount: 0,
  ...rest,
});

export const nameOfCity = (id: number): string => LMgr.TC(cityRow(id)?.Name ?? '');

/** What only this city yields. */
export const treasureOf = (id: number): readonly ItemPair[] => listCell<ItemPair>(cityRow(id)?.SpecialReward);

/** Nothing for what isn't a box. */
export function contentOfBox(item: number): readonly ItemPair[] {
  const gain = itemInfo(item)?.row.UseGain ?? 0;
  return gain > 0 ? listCell<ItemPair>(csvMgr.getDataById('dropItem', gain)?.Reward) : [];
}

/** Heights of the rows. */
export const HEIGHT = { title: 56, free: 84, wait: 108, award: 188, box: 328 } as const;
