// How far the bar of the pass is filled beside a level: from the middle of the way that leads to it to the middle of the
// way that leads on.
import type { Row } from '#core/tables/Tables';

export function fillOf(
  rows: readonly Row<'GangTaskForbes'>[],
  row: Row<'GangTaskForbes'>,
  points: number,
): number {
  const place = row.AwardLevel;
  const at = (other: number): number | null => {
    const found = rows.find(({ AwardLevel }) => AwardLevel === other);
    return found ? found.Lev : null;
  };
  const [before, here, after] = [at(place - 1), row.Lev, at(place + 1)];
  if (before === null && after === null) return 0;
  if (points >= here) return after === null ? 0.5 : Math.min(1, 0.5 + (points - here) / (after - here));
  return before === null ? (0.5 * points) / here : Math.max(0, (points - before) / (here - before) - 0.5);
}
