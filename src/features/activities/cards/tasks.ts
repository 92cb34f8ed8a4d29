// Tasks that bring scouts: chains, of which only the step is shown that is due.

import { grouped } from '#core/runtime/grouped';
import { csvMgr } from '#core/tables/csvMgr';
import type { Entry } from '#data/activities/entries';
import { byId, type Goal, goalOf, inClaimOrder, progressOf, unitOf } from '#data/activities/goals';
import { AwardStatu } from '#protocol/index';

/** What can be claimed comes first, what is done last; else chains keep their order. */
export function cardTasks({ cfg }: Pick<Entry, 'cfg'>): Goal[] {
  const rows = csvMgr.getCsvData('ActivityHeroLineTaskAward') ?? {};
  const known = Object.values(progressOf(cfg)?.Datas ?? {}).flatMap(
    ({ DataID, Value, AwardStatu: state }) => {
      const row = rows[DataID];
      return row ? [{ row, goal: goalOf(row, Value, state, unitOf(row)) }] : [];
    },
  );
  const chains = Object.values(grouped(known, ({ row }) => row.Do));
  const due = chains
    .map((chain) => chain.toSorted((a, b) => byId(a.goal, b.goal)))
    .sort(([a], [b]) => Number(a?.row.SortType) - Number(b?.row.SortType))
    .flatMap((chain) => chain.find(({ goal }) => goal.state !== AwardStatu.Claimed) ?? chain.at(-1) ?? [])
    .map(({ goal }) => goal);
  return inClaimOrder(due);
}
