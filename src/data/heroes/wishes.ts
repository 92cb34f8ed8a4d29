// Whom the pubs can bring.
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import { Item_Type } from '#protocol/index';
import { itemInfo } from '../items/itemInfo';

/** A hero comes once for each prize that brings him; type 0 is every type. */
export function heroesInPub(pub: number, type: number): number[] {
  const rows = (csvMgr.getCsvDataArray('HeroGet') ?? []).filter((row) => row.Type === pub);
  const prizes = rows.flatMap(({ Rewards }) => listCell<readonly number[]>(Rewards));
  return prizes.flatMap(([itemId = 0]) => {
    const item = itemInfo(itemId);
    if (item?.type !== Item_Type.Hero) return [];
    const heroId = item.row.UseGain;
    const fits = type === 0 || csvMgr.getCsvData('Hero')?.[heroId]?.Type === type;
    return fits ? [heroId] : [];
  });
}
