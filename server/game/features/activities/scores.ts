// Contests: what players do brings points, points bring rewards, and everybody is ranked by them.
import type { ItemPair } from '#protocol/common';
import { type ActivityProgress, ActivitySwitchType } from '#protocol/records/activity';
import { weeklyTables } from '../../../../content/activities';
import type { Columns } from '../../../../content/activities/form';
import type { Pairs } from '../../../../content/rules/award';
import type { Answers, Push } from '../../answers';
import type { Player } from '../../players';
import { earn, pairsOf } from '../../purse';
import type { Services } from '../index';
import { findActivity, type Kind, progressOf, tellProgress } from './calendar';
import { defineContest, type PrizesFor, rankingOf } from './ranking';

/**
 * Keeps the score of a contest, pays the goals it reaches and works out the prizes for the final
 * places. The score lies in InV and the marks of paid goals in FlagMap, both in the player's
 * progress. A claim by the player and the collection of what is left over both go through
 * takeScore, so a goal paid in one way is not paid again in the other. Calling answers also
 * registers the contest with its way of counting and its prizes.
 */
const GOALS = 'ActivityCZGScoreAward';

/**
 * A progress can hold several scores side by side; stage picks one, and none is returned where
 * that place is empty.
 */
const scoreIn = (progress?: ActivityProgress, stage = 0, none = 0): number =>
  progress?.InNode?.InV?.[stage] ?? none;

/** Which of the scores a goal asks for. */
type ScoreFor = (goal: Columns) => number;

/** What a score that is reached pays, once. */
function takeScore(progress: ActivityProgress, goal: Columns, scoreFor: ScoreFor): ItemPair[] | undefined {
  const id = Number(goal.Id);
  // The fallback of -1 keeps a missing score from reaching a goal of 0. Tables name their
  // threshold either Value or Ok.
  const isReached = scoreIn(progress, scoreFor(goal), -1) >= Number(goal.Value ?? goal.Ok);
  if (!isReached || progress.FlagMap?.[id]) return undefined;
  // The mark is set here, before anything is handed out, so whoever calls this must pass the
  // returned items on or they are lost.
  progress.FlagMap = { ...progress.FlagMap, [id]: 1 };
  return pairsOf((goal.Reward ?? goal.Award) as Pairs);
}

/** What nobody has claimed, of the goals in a table. */
export const restOf =
  (table: string, scoreFor: ScoreFor = () => 0): Kind['takeRest'] =>
  ({ id }, progress) =>
    (weeklyTables[table] ?? []).flatMap((goal) =>
      goal.SwitchId === id ? (takeScore(progress, goal, scoreFor) ?? []) : [],
    );

/** Counts the `points` of an activity. */
export const points: Kind = {
  start: () => ({ InNode: { InV: [0] }, FlagMap: {} }),
  hear({ activity, progress }, { feat, count }) {
    // A feat that the activity does not list is worth 0, changes nothing and gives false. If it is
    // worth 5 and comes 3 times, a score of 10 becomes 25.
    const worth = feat ? (activity.points?.[feat] ?? 0) : 0;
    if (worth > 0) progress.InNode = { InV: [scoreIn(progress) + worth * count] };
    return worth > 0;
  },
  takeRest: restOf(GOALS),
  enrich({ progress }) {
    progress.InNode = { InV: [987_654_321] };
  },
};

/** Pays for a score that is reached, once; `table` has a row for each. Nothing for any other. */
export function claimScore(
  player: Player,
  { AwardID, SwitchId }: { AwardID: number; SwitchId: string },
  table: string,
  push: Push,
  scoreFor: ScoreFor = () => 0,
): ItemPair[] | undefined {
  const activity = findActivity(player, SwitchId);
  const progress = activity && progressOf(player, activity);
  // The row must fit both the award and the activity, so an award id of another contest finds
  // nothing.
  const goal = weeklyTables[table]?.find((row) => row.Id === AwardID && row.SwitchId === activity?.id);
  const reward = progress && goal && takeScore(progress, goal, scoreFor);
  if (!reward) return undefined;
  earn(player, reward, push);
  tellProgress(player, activity, push);
  return reward;
}

/** For the player's place, and for that of his alliance. */
const prizesFor: PrizesFor = (activity, { SelfRank, GangArrs }, { GangId }) => {
  // Position of the player's alliance in the first list, or -1 if it is not there.
  const ownAlliance = GangArrs[0]?.findIndex(({ Id }) => Id === GangId) ?? -1;
  const rows = (weeklyTables.ActivityCZGRankAward ?? []).filter(({ SwitchId }) => SwitchId === activity.id);
  // Places count from 0 and the table's bands from their own MinNum: index 2 is looked up as 3 and
  // fits a band of 3 to 5. A missing place of -1 becomes 0, which lies below a band that starts at
  // 1.
  const bandOf = (place: number) =>
    rows.find(({ MinNum, MaxNum }) => Number(MinNum) <= place + 1 && place + 1 <= Number(MaxNum));
  const won = [bandOf(SelfRank[0] ?? -1)?.PAward, bandOf(ownAlliance)?.GAward] as (Pairs | undefined)[];
  return won.flatMap((pairs) => pairsOf(pairs));
};

export function answers(services: Services): Answers {
  defineContest(services, ActivitySwitchType.CZG, points, prizesFor);
  return {
    C2S_ActivitySwitchDInfo(player, { SwitchId }) {
      const activity = findActivity(player, SwitchId);
      const refused = { Ret: 0, SwitchId, Arrs: [], SelfRank: [], GangArrs: [] };
      return activity ? { Ret: 1, SwitchId, ...rankingOf(services, player, activity) } : refused;
    },
    C2S_ActivityCZGAward(player, claim, push) {
      const reward = claimScore(player, claim, GOALS, push);
      return { Ret: reward ? 1 : 0, AwardID: claim.AwardID };
    },
  };
}
