// Contests with several scores: stages of a day each, what makes a ruler mighty, and fortresses. In the end places are paid.
import type { ItemPair } from '#protocol/common';
import { ActivitySwitchType } from '#protocol/records/activity';
import type { Power } from '#protocol/records/player';
import { weeklyTables } from '../../../../content/activities';
import { type Activity, TOP_KING } from '../../../../content/activities/form';
import type { Pairs } from '../../../../content/rules/award';
import type { Answers } from '../../answers';
import { now } from '../../players';
import { pairsOf } from '../../purse';
import type { Services } from '../index';
import { defineKind, findActivity, type Kind, type Moment, roundOf } from './calendar';
import { defineContest, type PrizesFor } from './ranking';
import { claimScore, restOf } from './scores';

const DAY = 86_400;

type Row = Readonly<Record<string, unknown>>;

const partFor = ({ Type }: Row): number => Number(Type);
const kindFor = ({ Type }: Row): number => Number(Type) - 1;

/** Counts each of the activity's scores by itself. */
const scores: Kind = {
  takeRest: restOf('QZBL', kindFor),
  start: ({ scores: all = [] }) => ({ InNode: { InV: all.map(() => 0) }, FlagMap: {} }),
  hear({ activity, progress }, { feat, count }) {
    const gains = (activity.scores ?? []).map((worth) => (feat ? (worth[feat] ?? 0) * count : 0));
    if (!gains.some((gain) => gain > 0)) return false;
    progress.InNode = { InV: gains.map((gain, i) => gain + (progress.InNode?.InV?.[i] ?? 0)) };
    return true;
  },
  enrich({ activity, progress }) {
    progress.InNode = { InV: (activity.scores ?? []).map((_, i) => 20 + i) };
  },
};

/** From 1. */
const dayOf = ({ player, activity }: Pick<Moment, 'player' | 'activity'>): number =>
  1 + Math.floor((now() - roundOf(player, activity).opens) / DAY);

/** Each day asks for something else; the first score is the sum. */
const stages: Kind = {
  takeRest: restOf('BestOwnerScoreAward', ({ Stage }) => Number(Stage)),
  start: ({ scores: days = [] }) => ({ InNode: { InV: [0, ...days.map(() => 0)] }, FlagMap: {} }),
  hear(moment, { feat, count }) {
    const { activity, progress } = moment;
    const day = dayOf(moment);
    const gain = feat ? (activity.scores?.[day - 1]?.[feat] ?? 0) * count : 0;
    if (gain === 0) return false;
    const before = progress.InNode?.InV ?? [];
    progress.InNode = { InV: before.map((value, i) => (i === 0 || i === day ? value + gain : value)) };
    return true;
  },
  enrich({ activity, progress }) {
    progress.InNode = { InV: [987_654_321, ...(activity.scores ?? []).map((_, i) => 150 * (i + 1))] };
  },
};

/** What the player's might is made of at the moment. */
const might = (...parts: readonly (keyof Power)[]): Kind => ({
  takeRest: restOf('ActivityPowerScoreAward', partFor),
  start: (_, { user }) => ({
    InNode: { InV: parts.map((part) => user.Power[part] ?? 0) },
    FlagMap: {},
    DaysMap: { 0: user.Power.Sum },
  }),
  hear({ player, progress }) {
    const values = parts.map((part) => player.user.Power[part] ?? 0);
    if (values.every((value, i) => value === progress.InNode?.InV?.[i])) return false;
    Object.assign(progress, { InNode: { InV: values }, DaysMap: { 0: player.user.Power.Sum } });
    return true;
  },
});

/** Rows for places: of the whole contest, or of a stage. */
const PRIZES: { readonly [Family: number]: { table: string; isFor?: (row: Row, stage: number) => boolean } } =
  {
    [ActivitySwitchType.BestOwner]: {
      table: 'BestOwnerRankAward',
      isFor: ({ Type }, stage) => (Type === 1) === stage > 0,
    },
    [ActivitySwitchType.Power]: { table: 'ActivityPowerRankAward' },
    [TOP_KING]: { table: 'ActivityPowerRankAward' },
  };

function prizeFor({ id, family }: Activity, stage: number, place: number): ItemPair[] {
  const prizes = PRIZES[family];
  const row = weeklyTables[prizes?.table ?? '']?.find(
    (one) =>
      one.SwitchId === id &&
      (prizes?.isFor?.(one, stage) ?? true) &&
      Number(one.MinNum) <= place &&
      place <= Number(one.MaxNum),
  );
  return pairsOf(row?.Award as Pairs | undefined);
}

const prizesFor: PrizesFor = (activity, { SelfRank }) =>
  SelfRank.flatMap((place, stage) => (place < 0 ? [] : prizeFor(activity, stage, place + 1)));

export function answers(services: Services): Answers {
  defineContest(services, ActivitySwitchType.BestOwner, stages, prizesFor);
  defineContest(services, ActivitySwitchType.Power, might('Sum'), prizesFor);
  defineContest(services, TOP_KING as ActivitySwitchType, might('Sum', 'Build', 'College'), prizesFor);
  defineKind(ActivitySwitchType.QZBL, scores);

  return {
    /** Only today's goals can be claimed. */
    C2S_ActivityBestOwnerAward(player, claim, push) {
      const activity = findActivity(player, claim.SwitchId);
      const day = activity ? dayOf({ player, activity }) : 0;
      const paid = claimScore(player, claim, 'BestOwnerScoreAward', push, ({ Stage }) =>
        Stage === day ? day : -1,
      );
      return { Ret: paid ? 1 : 0, AwardID: claim.AwardID };
    },
    C2S_ActivityPowerAward(player, claim, push) {
      const paid = claimScore(player, claim, 'ActivityPowerScoreAward', push, partFor);
      return { Ret: paid ? 1 : 0, AwardID: claim.AwardID };
    },
    C2S_QZBLAward(player, claim, push) {
      const Reward = claimScore(player, claim, 'QZBL', push, kindFor);
      return { Ret: Reward ? 1 : 0, Reward: Reward ?? [] };
    },
  };
}
