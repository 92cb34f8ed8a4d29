// How many awards wait in one part of an activity. The rule depends on the family of the activity.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { type ActivityProgress, ActivitySwitchType, AwardStatu, type ItemPair } from '#protocol/index';
import { ActivityPage } from '#types/activities';
import { counted } from '../counted';
import { getTotalAmount } from '../items/amounts';
import { ActivityDZPData } from './ActivityDZPData';
import { ActivityForbesData } from './ActivityForbesData';
import { ActivityCZGScoreAwardData, ActivityPowerRankAwardData, ActivityVipData } from './awards';
import type { Entry } from './entries';
import { QZBLData } from './QZBLData';
import { TeamTasks } from './teamTasks';
import { ZQWZData } from './ZQWZData';

/**
 * A rule gives the number of waiting awards for one entry. It runs only when progress exists, so
 * it need not handle a player without any.
 */
type Rule = (entry: Entry, progress: ActivityProgress) => number;

const DAY = 86_400;
/** Of the seven days: their last page is open only between the end and the time for awards. */
const AFTER_THE_END = -1;

type Award = { readonly cfg: { readonly Id: number; readonly Value: number } };

/**
 * An award is taken once FlagMap holds anything for its Id, even 0; without a FlagMap none is
 * taken. Exactly enough points suffice: with a score of 200, awards at 100, 200 and 300, and a
 * flag on the first, the result is 1.
 */
const reached = (awards: readonly Award[], score: number, { FlagMap }: ActivityProgress): number =>
  awards.filter(({ cfg }) => FlagMap?.[cfg.Id] == null && score >= cfg.Value).length;

const scoreOf = ({ InNode }: ActivityProgress, index = 0): number => InNode?.InV?.[index] ?? 0;

/**
 * An empty cost counts as paid, so a free pack passes.
 */
const isPaid = (cost: readonly ItemPair[]): boolean =>
  cost.every(([item, amount]) => getTotalAmount(item) >= amount);

/**
 * Here the flag is a number held against the row's Value, not a mere mark: with Value 3, a flag of
 * 2 still leaves the pack waiting and 3 does not.
 */
const packs: Rule = ({ cfg }, { FlagMap }) =>
  Object.values(ActivityVipData.it().getActivityVipData(cfg.Id)).filter(
    ({ activityVipCfg: { Id, Value, Vip }, sortCost }) =>
      (FlagMap?.[Id] ?? 0) < Value && App.P.getVip() >= Vip && isPaid(sortCost),
  ).length;

const bestRuler: Rule = ({ cfg, serverData }, progress) => {
  const time = CGame.time;
  // Rounding up makes the first day 1: 90,000 seconds after the zero time gives 1.04, hence day 2,
  // while exactly 86,400 is still day 1.
  const day = Math.ceil((time.serverTime - time.getZeroTime(serverData.OpenTime)) / DAY);
  const stage = ZQWZData.it().getZQWZBestOwnerDayCfg(cfg.Id, day)?.Stage;
  if (stage === undefined) return 0;
  const awards = ZQWZData.it().getZQLZScoreJieDuanData(cfg.Id, stage);
  // The stage picks both the awards and the index of the points in InV, so the two must stay in
  // step.
  return reached(awards, scoreOf(progress, stage), progress);
};

/** Goals of the seven days end with the activity. */
const goals: Rule = ({ cfg, serverData: { CloseTime, RewardTime } }, { Datas = {} }) => {
  const now = CGame.time.serverTime;
  const page = cfg.UIMinType;
  const isSevenDays = cfg.UIMaxType === ActivityPage.SevenDays;
  const isForRewards = cfg.ActivityType === ActivitySwitchType.Comm;
  // For Comm only page -1 can be over. With CloseTime 1000 and RewardTime 2000 it counts from 1000
  // to 2000, both included, and is over before and after. If RewardTime is not later than
  // CloseTime, it is over at any time. Other types lose their pages from 0 up once CloseTime has
  // passed.
  const isOver = isForRewards
    ? page === AFTER_THE_END && !(RewardTime > CloseTime && CloseTime <= now && now <= RewardTime)
    : page >= 0 && now > CloseTime;
  if (isSevenDays && isOver) return 0;
  return Object.values(Datas).filter(({ AwardStatu: state }) => state === AwardStatu.Claimable).length;
};

const nothing =
  (count: (entry: Entry, progress: ActivityProgress) => void): Rule =>
  (entry, progress) => {
    // The call matters for its effect alone; whatever it returns is dropped so that it does not
    // enter this count.
    count(entry, progress);
    return 0;
  };

/** Those that count `nothing` here keep red points of their own. */
const RULES: { readonly [Family in ActivitySwitchType]?: Rule } = {
  [ActivitySwitchType.BestOwner]: bestRuler,
  [ActivitySwitchType.Power]: ({ cfg }, progress) =>
    reached(
      ActivityPowerRankAwardData.it().getActivityPowerScoreAwardCfg(cfg.Id),
      scoreOf(progress),
      progress,
    ),
  [ActivitySwitchType.CZG]: ({ cfg }, progress) =>
    reached(ActivityCZGScoreAwardData.it().getActivityCZGScoreAwardCfg(cfg.Id), scoreOf(progress), progress),
  [ActivitySwitchType.QZBL]: nothing(({ cfg }, progress) => QZBLData.it().countRPAc(cfg, progress)),
  [ActivitySwitchType.DZP]: nothing(({ cfg }, progress) => ActivityDZPData.it().countRPAc(cfg, progress)),
  [ActivitySwitchType.TeamTask]: nothing(({ cfg }, { Str }) => TeamTasks.it().ask(cfg, Str)),
  [ActivitySwitchType.Forbes]: nothing(({ cfg }, progress) => {
    // Tasks are counted only when the progress brings Datas; the awards of the pass are counted
    // either way.
    const pass = ActivityForbesData.it();
    if (progress.Datas) pass.countTaskRPAc(cfg, progress.Datas);
    pass.countAwardRPAc(cfg, progress);
  }),
};

/** What the player owns decides only about packs; everything else changes with the progress alone. */
export function waitingIn(entry: Entry, progress: ActivityProgress): () => number {
  const family: ActivitySwitchType = entry.cfg.ActivityType;
  // Packs depend on amounts and VIP level, which can change without new progress, so the function
  // is handed over instead of a finished number.
  if (family === ActivitySwitchType.Vip)
    return counted(['items', 'tokens', 'player'], () => packs(entry, progress));
  // Counted once, now: the returned function repeats this number, and new progress needs a new
  // call. Families without a rule are counted as goals.
  const waiting = (RULES[family] ?? goals)(entry, progress);
  return () => waiting;
}
