// A chapter of the road: its steps, the row that stands for all of it, and what it sells.
import { csvMgr } from '#core/tables/csvMgr';
import type { Row } from '#core/tables/Tables';
import { RechargeMgr } from '#data/recharge/RechargeMgr';

import { RechType } from '#protocol/index';

export const chapterRow = (chapter: number): Row<'TaskRoad'> | null =>
  csvMgr.getDataBy('TaskRoad', { PlotB: chapter, PlotOk: 1 });

export const stepsOf = (chapter: number): readonly Row<'TaskRoad'>[] =>
  csvMgr.getDataArr('TaskRoad', { PlotB: chapter, PlotOk: 0 });

export const offerOf = (chapter: number): Row<'RechargeShop'> | null =>
  RechargeMgr.it().getRechargeCfg(RechType.RoadTask, chapter)[0] ?? null;
