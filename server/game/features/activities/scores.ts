// Contests: what players do brings points, points bring rewards, and everybody is ranked by them.

import type { GameReplies } from '#protocol/catalogue';
import type { ItemPair } from '#protocol/common';
import { type ActivityProgress, ActivitySwitchType } from '#protocol/records/activity';
import type { GangRankNode } from '#protocol/records/alliance';
import type { RankData } from '#protocol/records/player';
import { MapObjType } from '#protocol/records/world';
import { weeklyTables } from '../../../../content/activities';
import type { Activity, Columns, Pairs } from '../../../../content/activities/form';
import type { Answers, Push } from '../../answers';
import { now, type Player } from '../../players';
import { earn } from '../../purse';
import { cityOf } from '../../world/land';
import { homeWorldOf, type World } from '../../world/World';
import type { Services } from '../index';
import { reward } from '../mail';
import {
  defineKind,
  findActivity,
  type Kind,
  type Moment,
  progressOf,
  roundOf,
  tellProgress,
} from './calendar';

const scoreIn = (progress?: ActivityProgress, stage = 0, none = 0): number =>
  progress?.InNode?.InV?.[stage] ?? none;

/** Counts the `points` of an activity. */
export const points: Kind = {
  start: () => ({ InNode: { InV: [0] }, FlagMap: {} }),
  hear({ activity, progress }, { feat, count }) {
    const worth = feat ? (activity.points?.[feat] ?? 0) : 0;
    if (worth > 0) progress.InNode = { InV: [scoreIn(progress) + worth * count] };
    return worth > 0;
  },
  enrich({ progress }) {
    progress.InNode = { InV: [987_654_321] };
  },
};

/**
 * Pays for a score that is reached, once; `table` has a row for each, and `scoreFor` tells which of the scores it asks for.
 * Nothing for any other.
 */
export function claimScore(
  player: Player,
  { AwardID, SwitchId }: { AwardID: number; SwitchId: string },
  table: string,
  push: Push,
  scoreFor: (row: Columns) => number = () => 0,
): ItemPair[] | undefined {
  const activity = findActivity(player, SwitchId);
  const progress = activity && progressOf(player, activity);
  const goal = weeklyTables[table]?.find((row) => row.Id === AwardID && row.SwitchId === activity?.id);
  if (!progress || !goal || progress.FlagMap?.[AwardID]) return undefined;
  const needed = Number(goal.Value ?? goal.Ok);
  if (!(scoreIn(progress, scoreFor(goal), -1) >= needed)) return undefined;
  progress.FlagMap = { ...progress.FlagMap, [AwardID]: 1 };
  const reward = ((goal.Reward ?? goal.Award) as Pairs).map(([item, amount]): ItemPair => [item, amount]);
  earn(player, reward, push);
  tellProgress(player, activity, push);
  return reward;
}

// ---- who is first ------------------------------------------------------------------------------------------------------

const DAY = 86_400;
/** Shown, and ranked. */
const LISTED = 50;
const RANKED = 100;

type Contender = RankData & { gang?: Omit<GangRankNode, 'SumPower'> };

/** Rulers whom nobody plays go for the highest reward, too, each at a pace of his own. */
function paceOf(player: Player, activity: Activity, stage: number, isOver: boolean): (id: number) => number {
  const { opens, closes } = roundOf(player, activity);
  // The first score is that of all days; each of the others has a day of its own.
  const [from, to] = stage === 0 ? [opens, closes] : [opens + (stage - 1) * DAY, opens + stage * DAY];
  const passed = isOver ? 1 : Math.min(1, Math.max(0, (now() - from) / (to - from)));
  const awards = Object.values(weeklyTables)
    .flat()
    .filter((row) => row.SwitchId === activity.id && row.Reward);
  const highest = Math.max(100, ...awards.map(({ Value }) => Number(Value)));
  return (id) => Math.floor(highest * passed * (((id * 7919) % 89) / 89));
}

/** `final`: the player's progress at the end. */
function contenders(
  world: World,
  player: Player,
  activity: Activity,
  stage: number,
  final?: ActivityProgress,
): Contender[] {
  const pace = paceOf(player, activity, stage, final !== undefined);
  const players = world.citizens.map((one) => ({
    ...{
      city: cityOf(one),
      vip: one.user.Vip,
      score: scoreIn((one === player && final) || progressOf(one, activity), stage),
    },
  }));
  const lords = world.land
    .all()
    .filter(({ Type, UId }) => Type === MapObjType.Player && UId)
    .map((city) => ({ city, vip: 0, score: pace(city.UId ?? 0) }));
  return [...players, ...lords]
    .map(({ city, vip, score }) => ({
      ...{ U: city.UId ?? 0, N: city.Name ?? '', H: city.Head ?? '', L: city.Lv ?? 1, I: vip, V: score },
      gang: city.Gang,
    }))
    .filter(({ V }) => V > 0)
    .sort((a, b) => b.V - a.V);
}

function alliancesOf(all: readonly Contender[]): GangRankNode[] {
  const found = new Map<number, GangRankNode>();
  for (const { gang, V } of all) {
    if (!gang || gang.Id <= 0) continue;
    const { Id, Name, Code, Flag, Color } = gang;
    const known = found.get(Id) ?? { Id, Name, Code, Flag, Color, SumPower: 0 };
    known.SumPower += V;
    found.set(Id, known);
  }
  return [...found.values()].sort((a, b) => b.SumPower - a.SumPower).slice(0, LISTED);
}

/** One for each of the scores that count. */
export function rankingOf(
  services: Services,
  player: Player,
  activity: Activity,
  final?: ActivityProgress,
): GameReplies['S2C_ActivitySwitchDInfo'] {
  const { ranked = [0] } = activity;
  const all = ranked.map((stage) =>
    contenders(homeWorldOf(services, player), player, activity, stage, final),
  );
  return {
    ...{ Ret: 1, SwitchId: String(activity.id) },
    Arrs: all.map((list) => list.slice(0, LISTED).map(({ gang, ...row }) => row)),
    SelfRank: all.map((list) => list.slice(0, RANKED).findIndex(({ U }) => U === player.user.UserID)),
    GangArrs: all.map(alliancesOf),
  };
}

/** By mail, when the contest is over: for the player's place, and for that of his alliance. */
function payForRanks(services: Services, { player, activity, progress, push }: Moment): void {
  const { SelfRank, GangArrs } = rankingOf(services, player, activity, progress);
  const ownAlliance = GangArrs[0]?.findIndex(({ Id }) => Id === player.user.GangId) ?? -1;
  const rows = (weeklyTables.ActivityCZGRankAward ?? []).filter(({ SwitchId }) => SwitchId === activity.id);
  const bandOf = (place: number) =>
    rows.find(({ MinNum, MaxNum }) => Number(MinNum) <= place + 1 && place + 1 <= Number(MaxNum));
  const won = [bandOf(SelfRank[0] ?? -1)?.PAward, bandOf(ownAlliance)?.GAward] as (Pairs | undefined)[];
  const items = won.flatMap((pairs) => (pairs ?? []).map(([item, amount]): ItemPair => [item, amount]));
  if (items.length > 0) reward(player, 'activity.mail.ranks', items, push);
}

export function answers(services: Services): Answers {
  defineKind(ActivitySwitchType.CZG, { ...points, close: (moment) => payForRanks(services, moment) });
  return {
    C2S_ActivitySwitchDInfo(player, { SwitchId }) {
      const activity = findActivity(player, SwitchId);
      const refused = { Ret: 0, SwitchId, Arrs: [], SelfRank: [], GangArrs: [] };
      return activity ? rankingOf(services, player, activity) : refused;
    },
    C2S_ActivityCZGAward(player, claim, push) {
      const reward = claimScore(player, claim, 'ActivityCZGScoreAward', push);
      return { Ret: reward ? 1 : 0, AwardID: claim.AwardID };
    },
  };
}
