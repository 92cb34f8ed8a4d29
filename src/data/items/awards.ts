// Lists of rewards and costs: the order in which they are shown, and what drops hold.
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import type { Row } from '#core/tables/Tables';
import { Item_Type, type ItemPair } from '#protocol/index';
import type { AwardData } from './AwardData';
import { type ItemInfo, itemInfo } from './itemInfo';

type Pair = Readonly<ItemPair>;

const byWorth = (a: ItemInfo, b: ItemInfo): number => b.quality - a.quality || b.id - a.id;

/** The best first; what the item table lacks is left out. */
function sorted<Entry>(entries: readonly Entry[], idOf: (entry: Entry) => number): [Entry, ItemInfo][] {
  const known = entries.flatMap((entry): [Entry, ItemInfo][] => {
    const item = itemInfo(Number(idOf(entry)));
    return item ? [[entry, item]] : [];
  });
  return known.sort(([, a], [, b]) => byWorth(a, b));
}

const idOfPair = ([id]: Pair): number => id;

/** Where there is nothing to sort the list stays as it is, unknown items too. */
export function getSortAwardList(pairs: readonly Pair[]): readonly Pair[] {
  const known = sorted(pairs, idOfPair);
  return known.length > 1 ? known.map(([pair]) => pair) : pairs;
}

export function getSortAwardList_2(awards: readonly AwardData[]): readonly AwardData[] {
  const known = sorted(awards, ({ itemCfgID }) => itemCfgID);
  return known.length > 1 ? known.map(([award]) => award) : awards;
}

export const getSortAwardList_3 = (pairs: readonly Pair[]): { cfg: Row<'Item'>; awardData: Pair }[] =>
  sorted(pairs, idOfPair).map(([awardData, { row }]) => ({ cfg: row, awardData }));

export const getSortAwardList_4 = (ids: readonly number[]): Row<'Item'>[] =>
  sorted(ids, (id) => id).map(([, { row }]) => row);

/** Compares entries with an item row: the best first. */
export const sortItemCfg = (a: { cfg: Row<'Item'> }, b: { cfg: Row<'Item'> }): number =>
  b.cfg.Quality - a.cfg.Quality || b.cfg.Id - a.cfg.Id;

/** Compares stacks of the bag: quality first, then older items before newer ones. */
export const sortBagList = (
  a: { quality: number; itemCfgID: number },
  b: { quality: number; itemCfgID: number },
): number => b.quality - a.quality || a.itemCfgID - b.itemCfgID;

/** The same for rewards; unknown ones stay where they are. */
export function sortAwardList(a: AwardData, b: AwardData): number {
  const [itemA, itemB] = [itemInfo(a.itemCfgID), itemInfo(b.itemCfgID)];
  return itemA && itemB ? itemB.quality - itemA.quality || itemA.id - itemB.id : 0;
}

/** Heroes are shown apart from everything else. */
export function getHeroAndAwardData(pairs: readonly Pair[]): { heroData: Pair[]; ptAwardData: Pair[] } {
  const isHero = ([id]: Pair): boolean => itemInfo(Number(id))?.type === Item_Type.Hero;
  return { heroData: pairs.filter(isHero), ptAwardData: pairs.filter((pair) => !isHero(pair)) };
}

/** The rewards of drops and of the drops in them, level by level; the limit ends drops that hold each other. */
export function dropAwardAndDrop(dropList: string, awards: readonly Pair[] = [], levels = 10): Pair[] {
  const all = [...awards];
  let drops = listCell<number>(dropList);
  for (let level = 0; level < levels && isDropping(drops); level++) {
    const rows = drops.flatMap((id) => csvMgr.getDataById('dropItem', id) ?? []);
    all.push(...rows.flatMap(({ Reward }) => listCell<Pair>(Reward)).filter(([id]) => id > 0));
    drops = rows.flatMap(({ DropList }) => {
      const inner = listCell<number>(DropList);
      return isDropping(inner) ? inner : [];
    });
  }
  return all;
}

const isDropping = (drops: readonly number[]): boolean => Number(drops[0] ?? 0) !== 0;
