// How the sciences stand on their pages, and which of them can be learnt.
import { App } from '#core/hub/App';
import { csvMgr } from '#core/tables/csvMgr';
import type { Row } from '#core/tables/Tables';

/** An empty place is 0. */
export type ScienceLine = (Row<'GangScienceListUI'> | 0)[];

/** Pages of a science's look. */
export const enum Lock {
  Learnt = 0,
  /** It can be begun. */
  Free = 1,
  Locked = 2,
}

/** The rows come line by line; `Sort` 1 is the first page, 2 the second. */
export function treePages(rows: readonly Row<'GangScienceListUI'>[]): [ScienceLine[], ScienceLine[]] {
  const pages: [ScienceLine[], ScienceLine[]] = [[], []];
  let last = '';
  for (const row of rows) {
    const page = pages[row.Sort - 1 === 0 ? 0 : 1];
    const place = `${row.Sort} ${row.LocalH}`;
    if (place !== last) page.push([0, 0, 0]);
    last = place;
    const line = page.at(-1);
    if (line) line[row.LocalV] = row;
  }
  return pages;
}

/** Nothing has to be known before it, or enough of that is. */
export const isFree = ({ Unlock }: Row<'GangScienceSkill'>): boolean =>
  Unlock === 0 || App.F.getGangSkillById(Unlock) >= Unlock;

export function lockOf({ Id, SkillType }: Row<'GangScienceListUI'>): Lock {
  if (App.F.getGangSkillByType(SkillType) !== -1) return Lock.Learnt;
  const row = csvMgr.getDataById('GangScienceSkill', Id);
  return row && isFree(row) ? Lock.Free : Lock.Locked;
}
