// How windows name and picture the famous cities.
import { LMgr } from '#core/language/LMgr';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import type { Row } from '#core/tables/Tables';
import { ConstUI } from '#types/ConstUI';
import { MingChenType } from '#types/cdef/world';

export type CityRow = Row<'FamousCity'>;

const SMALL = 20795;
const GREAT = 20796;

/** As windows list them. */
export const CITY_TYPES = [MingChenType.TYPE_2, MingChenType.TYPE_1] as const;

export const isSmall = (row: CityRow): boolean => row.Type === MingChenType.TYPE_1;

export const citiesOfType = (type: MingChenType): CityRow[] =>
  (csvMgr.getCsvDataArray('FamousCity') ?? []).filter((row) => row.Type === type);

export const cityRow = (id: number): CityRow | null => csvMgr.getDataById('FamousCity', id);

export const cityPicture = (row: CityRow | null): string =>
  row ? ConstUI.getWorldCityResPath(row.MapResId) : '';

/** Its name, and whether it's a small or a great one. */
export const cityTitle = (row: CityRow | null): string =>
  row ? LMgr.Targs(isSmall(row) ? SMALL : GREAT, LMgr.TC(row.Name)) : '';

/** The hero who guards it while nobody governs it. */
export function guardOf(row: CityRow | null): Row<'Hero'> | null {
  const [[hero = 0] = []] = listCell<readonly number[]>(row?.Hero);
  return hero > 0 ? csvMgr.getDataById('Hero', hero) : null;
}
