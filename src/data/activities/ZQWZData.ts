// The contest for the best ruler: stages of some days, each with goals that bring points, and awards for points.
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { type Groups, grouped } from '#core/runtime/grouped';
import { fromTable } from '#core/tables/fromTable';
import { listCell } from '#core/tables/listCell';
import type { Row } from '#core/tables/Tables';
import type { ItemPair } from '#protocol/index';
import { storeOf } from '../stores';

export interface ZQWZBestOwnerData {
  /** Title and text. */
  Des_1: string;
  Des_2: string;
  /** For each goal: what scores how much, and its name. */
  Des_3: (readonly [what: string, points: string])[][];
  /**
   * One title for each row, in the order of Des_3, so one index fits both.
   */
  Des_4: string[];
  StartDay: number;
  OverDay: number;
}

const awardOf = (cfg: Row<'BestOwnerScoreAward'>) => ({ cfg, sortReward: listCell<ItemPair>(cfg.Reward) });
type ZQWZScoreAwardData = ReturnType<typeof awardOf>;

/**
 * By SwitchId, then by stage or by day.
 */
type Contests<Value> = Readonly<Record<string, Readonly<Record<string, Value>>>>;

const byContest = <Row extends { SwitchId: string }, Made>(
  rows: readonly Row[],
  make: (ofContest: readonly Row[]) => Made,
): Record<string, Made> =>
  Object.fromEntries(
    Object.entries(grouped(rows, ({ SwitchId }) => SwitchId)).map(([id, ofContest]) => [id, make(ofContest)]),
  );

/**
 * A row without Des_2 gives an empty list instead of being left out, so the goals keep their
 * places beside the titles in Des_4.
 */
function scoring({ Des_2, Score }: Row<'BestOwner'>): ZQWZBestOwnerData['Des_3'][number] {
  if (!Des_2) return [];
  const template = LMgr.TC(Des_2);
  // Each pair fills the template once: [[1, 10], [2, 20]] makes two texts. Each text is then read
  // as a list cell of its own, and flatMap joins their pairs into one list.
  const pairs = listCell<[string | number, string | number]>(Score);
  const filled = pairs.map(([what, points]) => LMgr.TargsStr(template, what, points));
  // A list that stands in the table itself has nothing to fill: once is enough.
  return (filled[0] === Des_2 ? [Des_2] : filled).flatMap((list) =>
    listCell<readonly [string, string]>(list),
  );
}

/**
 * Texts and StartDay come from the first row of the stage, so the order of the table matters for
 * them. OverDay is the latest EndDay of all its rows: 3, 5 and 4 give 5.
 */
const stageOf = (rows: readonly Row<'BestOwner'>[]): ZQWZBestOwnerData => ({
  Des_1: LMgr.TC(rows[0]?.Lab ?? ''),
  Des_2: LMgr.TC(rows[0]?.Dsc ?? ''),
  Des_3: rows.map(scoring),
  Des_4: rows.map(({ Title }) => LMgr.TC(Title)),
  StartDay: rows[0]?.Day ?? 0,
  OverDay: Math.max(...rows.map(({ EndDay }) => EndDay)),
});

/**
 * Grouped twice, by SwitchId and then by Stage, so that a lookup reads stages()[switchId][stage].
 */
const stages = fromTable('BestOwner', {} as Contests<ZQWZBestOwnerData>, ({ list }) =>
  byContest(list, (rows) =>
    Object.fromEntries(
      Object.entries(grouped(rows, ({ Stage }) => Stage)).map(([stage, of]) => [stage, stageOf(of)]),
    ),
  ),
);

/** The first row of each day. */
const days = fromTable('BestOwner', {} as Contests<Row<'BestOwner'>>, ({ list }) =>
  byContest(list, (rows) => Object.fromEntries(rows.toReversed().map((row) => [row.Day, row]))),
);

/**
 * The rows go through awardOf before they are grouped, so the stage has to be read from `cfg`.
 */
const awards = fromTable(
  'BestOwnerScoreAward',
  {} as Readonly<Record<string, Groups<ZQWZScoreAwardData>>>,
  ({ list }) => byContest(list, (rows) => grouped(rows.map(awardOf), ({ cfg }) => cfg.Stage)),
);

/**
 * Both find the same entry, since an object turns the key 3 into '3'.
 */
type Key = number | string;

export class ZQWZData {
  static {
    register('ZQWZData', this);
  }

  static it(): ZQWZData {
    return storeOf(ZQWZData);
  }

  /**
   * An unknown contest or stage gives an empty list, so callers can loop without a check; the
   * lookups of a single stage or day give null instead.
   */
  getZQLZScoreJieDuanData(switchId: Key, stage: Key): readonly ZQWZScoreAwardData[] {
    return awards()[switchId]?.[stage] ?? [];
  }

  getZQWZBestOwnerJieDuanData(switchId: Key, stage: Key): ZQWZBestOwnerData | null {
    return stages()[switchId]?.[stage] ?? null;
  }

  getZQWZBestOwnerData(switchId: Key): Readonly<Record<string, ZQWZBestOwnerData>> {
    return stages()[switchId] ?? {};
  }

  getZQWZBestOwnerDayCfg(switchId: Key, day: Key): Row<'BestOwner'> | null {
    return days()[switchId]?.[day] ?? null;
  }

  /** Of the last day, when there is a row for every day. */
  getZQWZBestOwnerMaxDayCfg(switchId: Key): Row<'BestOwner'> | null {
    // The count of different days is taken for the last day: rows for days 1, 2 and 3 look up day
    // 3. An unknown contest counts 0 days, finds no row and gives null.
    return this.getZQWZBestOwnerDayCfg(switchId, Object.keys(days()[switchId] ?? {}).length);
  }
}
