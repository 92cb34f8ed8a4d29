// How far the bar of the pass is filled beside a level: from the middle of the way that leads to it to the middle of the
// way that leads on.
import type { PassLevelRow } from '#data/tasks/tables';

export function fillOf(rows: readonly PassLevelRow[], row: PassLevelRow, points: number): number {
  const place = Number(row.AwardLevel);
  const at = (other: number): number | null => {
    const found = rows.find(({ AwardLevel }) => Number(AwardLevel) === other);
    return found ? Number(found.Lev) : null;
  };
  const [before, here, after] = [at(place - 1), Number(row.Lev), at(place + 1)];
  if (before === null && after === null) return 0;
  if (points >= here) return after === null ? 0.5 : Math.min(1, 0.5 + (points - here) / (after - here));
  return before === null ? (0.5 * points) / here : Math.max(0, (points - before) / (here - before) - 0.5);
}
