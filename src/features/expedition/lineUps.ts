// Whose line-up is inspected, and what it's made of.
import type { ExpeditionCfgData } from '#data/expedition/checkpoints';
import type { GameReplies, Received } from '#protocol/index';

export const enum LineUpOf {
  /** Who holds a checkpoint. */
  checkType_cfg = 1,
  checkType_rankPlayer = 2,
}

export type RankedLineUp = { readonly rankQuery: Received<GameReplies['S2C_ExpeditionRankQuery']> };
export type Inspected = ExpeditionCfgData | RankedLineUp;
