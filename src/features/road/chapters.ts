// A chapter of the road: its steps, the row that stands for all of it, and what it sells.
import { csvMgr } from '#core/tables/csvMgr';
import type { Tables } from '#core/tables/Tables';
import { RechargeMgr, type RechargeShopRow } from '#data/recharge/RechargeMgr';

import { RechType } from '#protocol/index';

type Row = Tables['TaskRoad'];

export const chapterRow = (chapter: number): Row | null =>
  csvMgr.getDataBy('TaskRoad', { PlotB: chapter, PlotOk: 1 });

export const stepsOf = (chapter: number): readonly Row[] =>
  csvMgr.getDataArr('TaskRoad', { PlotB: chapter, PlotOk: 0 });

export const offerOf = (chapter: number): RechargeShopRow | null =>
  RechargeMgr.it().getRechargeCfg(RechType.RoadTask, chapter)[0] ?? null;
