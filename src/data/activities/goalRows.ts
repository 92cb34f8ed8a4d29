// Rows that name a goal and what reaching it brings.
import { LMgr } from '#core/language/LMgr';
import { listCell } from '#core/tables/listCell';
import type { ItemPair } from '#protocol/index';

interface Goal {
  /** Text key; what must be reached stands in it. */
  Txt: string;
  Ok: number;
}

export const goalText = ({ Txt, Ok }: Goal): string => LMgr.TargsStr(LMgr.TC(Txt), Ok);

export const goalOf = <Cells extends Goal & { Award: string }>(cfg: Cells) => ({
  cfg,
  awardData: listCell<ItemPair>(cfg.Award),
  sortTxt: goalText(cfg),
});
