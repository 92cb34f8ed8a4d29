// The step of a research to its next level: what must come first, what it costs, and the way to what is missing.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import type { Row } from '#core/tables/Tables';
import { getTotalAmount } from '#data/items/amounts';
import { tell } from '#data/tell';
import { type Shortfall, shortfallOf } from '#features/city/shortfall';
import { CMapData } from '#map/data/CMapData';
import { BuildType, type ItemPair } from '#protocol/index';
import type { Cost, CResLine } from '#ui/common/rows/CResLine';

const NO_RESEARCH = 20447;
/** What `LvCost` counts as in a purchase. */
const RESEARCH_COST = 2;
/** Page of `ResCount` at the highest level. */
export const HIGHEST = 8;

export interface Step {
  row: Row<'College'>;
  next: Row<'College'>;
  /** The palace and the research before it are as far. */
  isOpen: boolean;
  shortfall: Shortfall;
  costs: readonly Cost[];
}

export const researchRow = (id: number | string): Row<'College'> | null =>
  Number(id) > 0 ? csvMgr.getDataById('College', id) : null;

const isPalaceReady = ({ MainLv }: Row<'College'>): boolean => App.P.getMainCityLev() >= MainLv;

/** Null at the highest level. */
export function stepOf(row: Row<'College'>): Step | null {
  const next = researchRow(row.NextId);
  if (!next) return null;
  const pairs = listCell<ItemPair>(row.LvCost).filter((pair) => pair.length >= 2);
  const prices = listCell<number>(row.FinishCost);
  return {
    row,
    next,
    isOpen: isPalaceReady(row) && App.C.checkIsUnLocked(next.Id, false),
    shortfall: shortfallOf(pairs, prices, getTotalAmount),
    costs: pairs.map(([itemId, needed], index) => {
      const price = prices[index] ?? 0;
      return { kind: RESEARCH_COST, index, cfgId: row.Id, itemId, needed, price };
    }),
  };
}

/** A line for each thing that the step needs; tells how many. */
export function showNeeds({ row, next, costs }: Step, lines: readonly CResLine[], jump: () => void): number {
  const draws = [
    ...(row.MainLv > 0 ? [(line: CResLine) => line.setBuildData(BuildType.MainCity, row.MainLv, jump)] : []),
    ...(next.OpenLimit > 0 ? [(line: CResLine) => line.setCollectData(next.OpenLimit, jump)] : []),
    ...costs.map((cost) => (line: CResLine) => line.setData(cost)),
  ].slice(0, lines.length);
  for (const [i, line] of lines.entries()) draws[i]?.(line);
  return draws.length;
}

/** To the palace if it's too small, else to the research that must come first. */
export function goToMissing({ row, next }: Step, open: (researchId: number) => void): void {
  const city = CMapData.it();
  if (!city.getBuildUnitByType(BuildType.Research)) {
    tell(NO_RESEARCH);
    return;
  }
  if (!isPalaceReady(row)) {
    CGame.ui.showPanel('BuildUpgradePanel', city.getBuildID(BuildType.MainCity));
    return;
  }
  const before = App.C.getConfigByType(researchRow(next.OpenLimit)?.Type ?? 0);
  if (before) open(before.Id);
}
