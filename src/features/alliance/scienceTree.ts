// How the sciences stand on their pages, and which of them can be learnt.
import { App } from '#core/hub/App';
import { csvMgr } from '#core/tables/csvMgr';
import type { ScienceRow, ScienceShownRow } from '#data/alliance/tables';

/** An empty place is 0. */
export type ScienceLine = (ScienceShownRow | 0)[];

/** Pages of a science's look. */
export const enum Lock {
  Learnt = 0,
  /** It can be begun. */
  Free = 1,
  Locked = 2,
}

/** The rows come line by line; `Sort` 1 is the first page, 2 the second. */
export function treePages(rows: readonly ScienceShownRow[]): [ScienceLine[], ScienceLine[]] {
  const pages: [ScienceLine[], ScienceLine[]] = [[], []];
  let last = '';
  for (const row of rows) {
    const page = pages[Number(row.Sort) - 1 === 0 ? 0 : 1];
    const place = `${row.Sort} ${row.LocalH}`;
    if (place !== last) page.push([0, 0, 0]);
    last = place;
    const line = page.at(-1);
    if (line) line[Number(row.LocalV)] = row;
  }
  return pages;
}

/** Nothing has to be known before it, or enough of that is. */
export const isFree = ({ Unlock }: ScienceRow): boolean =>
  Number(Unlock) === 0 || App.F.getGangSkillById(Number(Unlock)) >= Number(Unlock);

export function lockOf({ Id, SkillType }: ScienceShownRow): Lock {
  if (App.F.getGangSkillByType(Number(SkillType)) !== -1) return Lock.Learnt;
  const row = csvMgr.getDataById('GangScienceSkill', Id);
  return row && isFree(row) ? Lock.Free : Lock.Locked;
}
