// Rankings of activities as rows: as many places as the activity lists, also those that are still free, and the player's own.
import { App } from '#core/hub/App';
import { TAGGED, UNRANKED } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { CMath } from '#core/runtime/CMath';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import type { Row } from '#core/tables/Tables';
import type { GameReplies, ItemPair, Received } from '#protocol/index';

export type Ranking = Received<GameReplies['S2C_ActivitySwitchDInfo']>;

export interface Ranked {
  /** From 1; -1 for none. */
  readonly place: number;
  readonly placeText: string;
  readonly name: string;
  readonly score: string;
  /** Of a player. */
  readonly head?: string;
  readonly vip?: number;
  /** Of an alliance: sign and colour. */
  readonly emblem?: readonly [sign: number, colour: number];
}

interface Ranks {
  readonly rows: readonly Ranked[];
  readonly own: Ranked;
}

const FREE = 52007;
const PLACE = 52010;
const PLACES = 52011;

type Known = Omit<Ranked, 'place' | 'placeText'>;
/** How many places are shown, and how many are ranked at all. */
type Places = Pick<Row<'ActivitySwitch'>, 'RankShowUsers' | 'RankActUsers'>;

function rowsOf({ RankShowUsers }: Places, known: readonly Known[]): Ranked[] {
  const free = { name: LMgr.TN(FREE), score: '' };
  return Array.from({ length: RankShowUsers }, (_, i) => ({
    ...(known[i] ?? free),
    place: i + 1,
    placeText: `${i + 1}`,
  }));
}

/** Who stands behind a full list is told how many are ranked at all. */
function placeText({ RankShowUsers, RankActUsers }: Places, place: number, listed: number): string {
  if (place > 0) return `${place}`;
  return listed < RankShowUsers ? LMgr.TN(UNRANKED) : `${RankActUsers}+`;
}

/** `list`: 0 the whole contest, then one for each stage. `score`: the player's own. */
export function playerRanks(activity: Places, ranking: Ranking | null, score: number, list = 0): Ranks {
  const players = ranking?.Arrs?.[list] ?? [];
  const place = (ranking?.SelfRank?.[list] ?? -1) + 1 || -1;
  return {
    rows: rowsOf(
      activity,
      players.map(({ H, N, V, I = 0 }) => ({ head: H, name: N, score: CMath.numToString(V), vip: I })),
    ),
    own: {
      place,
      placeText: placeText(activity, place, players.length),
      head: App.P.getHeadUrl(),
      name: App.P.getName(),
      vip: App.P.getVip(),
      score: CMath.numToString(score),
    },
  };
}

const allianceName = (code: string, name: string): string => LMgr.Targs(TAGGED, code, name);

export function allianceRanks(activity: Places, ranking: Ranking | null, list = 0): Ranks {
  const alliances = ranking?.GangArrs?.[list] ?? [];
  const own = App.P.getGangId() > 0 ? App.F.getGangDataBase() : null;
  const place = alliances.findIndex(({ Id }) => own !== null && Id === App.P.getGangId()) + 1 || -1;
  const points = alliances[place - 1]?.SumPower ?? 0;
  return {
    rows: rowsOf(
      activity,
      alliances.map(({ Code, Name, Flag, Color, SumPower }) => ({
        name: allianceName(Code, Name),
        emblem: [Flag, Color],
        score: CMath.numToString(SumPower),
      })),
    ),
    own: {
      place,
      placeText: placeText(activity, place, alliances.length),
      name: own ? allianceName(own.Code ?? '', own.Name ?? '') : '–',
      score: own ? CMath.numToString(points) : '',
      ...(own && { emblem: [own.Flag ?? 0, own.Color ?? 0] }),
    },
  };
}

/** What ranks win: a row for each range. */
export interface RankPrize {
  readonly rankStr: string;
  readonly awards: readonly ItemPair[];
}

interface PlaceRow {
  SwitchId: string;
  MinNum: number;
  MaxNum: number;
}

const prizeOf = ({ MinNum, MaxNum }: PlaceRow, awards: string): RankPrize => ({
  rankStr: MinNum === MaxNum ? LMgr.Targs(PLACE, MaxNum) : LMgr.Targs(PLACES, MinNum, MaxNum),
  awards: listCell<ItemPair>(awards),
});

const prizesIn = (table: 'ActivityPowerRankAward' | 'ActivityStarRankAward') => (switchId: string) =>
  (csvMgr.getCsvDataArray(table) ?? [])
    .filter(({ SwitchId }) => SwitchId === switchId)
    .map((row): RankPrize => prizeOf(row, row.Award));

export const powerPrizes = prizesIn('ActivityPowerRankAward');
export const oraclePrizes = prizesIn('ActivityStarRankAward');

/** Of the best ruler: of a stage, or in all. */
export const rulerPrizes = (switchId: string, ofStage: boolean): RankPrize[] =>
  (csvMgr.getCsvDataArray('BestOwnerRankAward') ?? [])
    .filter(({ SwitchId, Type }) => SwitchId === switchId && (Type === 1) === ofStage)
    .map((row) => prizeOf(row, row.Award));

/** `column`: of a player's own rewards, or of his alliance's. */
export const rankPrizes = (switchId: string, column: 'PAward' | 'GAward'): RankPrize[] =>
  Object.values(csvMgr.getCsvData('ActivityCZGRankAward') ?? {})
    .filter(({ SwitchId }) => SwitchId === switchId)
    .map((row) => prizeOf(row, row[column]));
