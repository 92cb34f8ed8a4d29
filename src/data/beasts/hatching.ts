// What it costs in cash to hatch a divine beast before all is there, and to wait no longer.

const MINUTE = 60;

/** The cells of its row, read. */
export interface Needs {
  HatchCost: readonly (readonly (number | undefined)[])[];
  /** For all of the items together. */
  HatchCostCash: readonly number[];
  /** Another beast, and the level that it must have. */
  HatchLimit: readonly number[];
  /** For each missing level. */
  HatchLimitCash: number;
}

export function hatchPrice(
  { HatchCost, HatchCostCash, HatchLimit, HatchLimitCash }: Needs,
  owned: (item: number) => number,
  levelOf: (beast: number) => number,
): number {
  const [[item = 0, needed = 0] = []] = HatchCost;
  const [whole = 0] = HatchCostCash;
  const [other = 0, level = 0] = HatchLimit;
  const missing = item > 0 ? Math.max(0, needed - owned(item)) : 0;
  const below = other > 0 ? Math.max(0, level - levelOf(other)) : 0;
  return Math.ceil((missing * whole) / (needed || 1)) + below * HatchLimitCash;
}

/** `left`: seconds. */
export const hurryPrice = (left: number, aMinute: number): number => Math.ceil(left / MINUTE) * aMinute;
