// Wars between servers: which there are and when, which one the player fights in, and what he has done there.
import { CGame } from '#core/hub/CGame';
import { csvMgr } from '#core/tables/csvMgr';
import { type Hits, ScuffleActivityData } from '#data/records/ScuffleActivityData';
import {
  type CrossWarData,
  CrossWarType,
  type CrossWarUser,
  type GameReplies,
  type RankData,
  type Received,
} from '#protocol/index';
import { mapFiles } from './mapFiles';

type War = Received<CrossWarData>;
type Round = NonNullable<War['Round']>[number];
type Scores = Received<GameReplies['S2C_CW1Update']>;

interface Tile {
  x: number;
  y: number;
}

const known = new Map<number, War>();
const scores = new Map<number, ScuffleActivityData>();
let state: Received<CrossWarUser> | null = null;
let chart: ReadonlyMap<number, Tile> = new Map();

const isScuffle = ({ Base }: War): boolean => Number(Base?.Type) === CrossWarType._1;
const currentRound = (war: War | null): Round | null => war?.Round?.[Number(war.Base?.Round)] ?? null;
const inOrder = (): War[] => [...known.entries()].sort(([a], [b]) => a - b).map(([, war]) => war);

const hitsOf = ({ HitSum = 0, HitKill = 0, HitCity = 0, HitFly = 0 }: Scores): Hits => ({
  sum: Number(HitSum),
  kill: Number(HitKill),
  city: Number(HitCity),
  fly: Number(HitFly),
});

function scoresFor(id: number): ScuffleActivityData {
  const own = scores.get(id) ?? new ScuffleActivityData(id);
  scores.set(id, own);
  return own;
}

export const wars = {
  /** The protection of the player's city there: its end, when another can begin, and its length in seconds. */
  selfCoverTime: 0,
  selfCoverCDTime: 0,
  selfCoverTotalSec: 0,

  cleanWars(): void {
    known.clear();
    scores.clear();
    chart = new Map();
  },

  // ---- the war that the player is in -----------------------------------------------------------------------------

  get crossWarStatue(): Received<CrossWarUser> | null {
    return state;
  },
  setWarState(war: Received<CrossWarUser> | null = null): void {
    state = war;
  },

  /** Whatever map is shown. */
  get InCSMap(): boolean {
    return Number(state?.CId ?? 0) > 0;
  },
  /** From the sea on which servers fight, places of the home world can't be seen. */
  isBeyondSea(x: number, y: number): boolean {
    const { mapRow, mapCol } = mapFiles.scuffleMapData;
    return wars.InCSMap && mapRow > 0 && (x >= mapRow || y >= mapCol);
  },
  get IsInCrossServiceSucffleMap(): boolean {
    const row = wars.InCSMap ? csvMgr.getDataById('CrossWar', Number(state?.CId)) : null;
    return row?.Type === CrossWarType._1;
  },

  /** Where everybody's city stands there, by ruler. It may come before the main screen does. */
  get chart(): ReadonlyMap<number, Tile> {
    return chart;
  },
  syncChart(cities: NonNullable<Received<GameReplies['S2C_CW1Map']>['List']>): void {
    chart = new Map(
      cities.map(({ UId, Pos }) => [Number(UId ?? 0), { x: Number(Pos?.X ?? 0), y: Number(Pos?.Y ?? 0) }]),
    );
  },

  // ---- which there are -------------------------------------------------------------------------------------------

  syncCSActivityList(list: readonly War[] = []): void {
    for (const war of list) wars.syncCSActivityInfo(war);
  },
  syncCSActivityInfo(war: War): void {
    if (war.Base) known.set(Number(war.Base.CId), war);
  },

  getCSActivityInfoByID: (id: number): War | null => known.get(id) ?? null,

  /** Those that are announced or fought now. */
  getScuffleBattleActivityList(): War[] {
    const now = CGame.time.serverTime;
    return inOrder().filter(
      (war) => isScuffle(war) && Number(war.Base?.FrontTime) < now && now < Number(war.Base?.AfterTime),
    );
  },

  /** The next round hasn't begun. */
  getActivityRedFlag(war: War | null): boolean {
    const round = currentRound(war);
    const now = CGame.time.serverTime;
    return round !== null && now <= Number(round.StartTime) && now < Number(round.EndTime);
  },

  getCurrentOpenActivity: (): War | null => known.get(Number(state?.CId ?? 0)) ?? null,
  /** Of the current round; 0 without one. */
  roundEnd: (war: War | null): number => Number(currentRound(war)?.EndTime ?? 0),
  getCurrentOpenActivityEndTime: (): number => wars.roundEnd(wars.getCurrentOpenActivity()),

  /** The one whose round runs. */
  getCurrentCSActivity(): War | null {
    const now = CGame.time.serverTime;
    const runs = (round: Round | null): boolean =>
      round !== null && Number(round.StartTime) <= now && now < Number(round.EndTime);
    return inOrder().find((war) => isScuffle(war) && runs(currentRound(war))) ?? null;
  },

  // ---- what the player has done ----------------------------------------------------------------------------------

  /** In this round. */
  updateScuffleActivityInfo(change: Scores): void {
    if (Number(change.CId) > 0) scoresFor(Number(change.CId)).current = hitsOf(change);
  },

  /** In the whole war. */
  syncSucffleQueryInfo(reply: Received<GameReplies['S2C_CW1Query']>): void {
    if (!(Number(reply.CId) > 0)) return;
    const own = scoresFor(Number(reply.CId));
    own.total = hitsOf(reply);
    own.curRankIdx = Number(reply.Rank ?? 0);
  },

  syncScuffleRankList({ CId, Round = 0, List }: Received<GameReplies['S2C_CW1Rank']>): void {
    if (Number(CId) > 0) scoresFor(Number(CId)).updateRankList(Round, List as RankData[]);
  },

  getScuffleActivityData: (id: number): ScuffleActivityData | null => scores.get(id) ?? null,
  getScuffleRankList: (id: number, round: number): readonly RankData[] =>
    scores.get(id)?.getRankList(round) ?? [],
};
