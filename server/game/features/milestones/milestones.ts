// The goals that a world reaches together. What all its players do counts; each has tasks of his own on the way.
import type { GameReplies } from '#protocol/catalogue';
import { MILESTONE_GAINS, milestoneTables } from '../../../../content/rules/milestones';
import type { Answers, Push } from '../../answers';
import { giveBonus } from '../../bonuses';
import { type Done, deedOf } from '../../deeds';
import { News, spreadNews } from '../../news';
import { kept, now, type Player } from '../../players';
import { earn, pairsOf } from '../../purse';
import { homeWorldOf, type World } from '../../world/World';
import type { Services } from '../index';
import { claim, fresh } from '../tasks';
import { awardOf, countDeed, goOn, rowOf, type Stage, stagesOf, standingsOf } from './stages';

/**
 * Counts deeds towards the goals of a player's home world, lets time end them, and pays awards to
 * those who may claim. Deeds come in through follow and time through everySecond; both pass the
 * changed stages to tell, which informs the world, and then renew the bonus of the goal before.
 * The requests first bring the stages up to the present and then read them. Progress, times and
 * claims lie in each stage's record, which is also what players are sent.
 */
const { TaskMilestone } = milestoneTables;

export function begin({ user }: Player): void {
  user.MSTaskDatas = TaskMilestone.map(fresh);
}

const tell = (world: World, stages: readonly Stage[]): void => {
  for (const { record } of stages) world.tell('S2C_NMilestoneInfo', { MilestoneData: record });
  const { length } = stagesOf(world);
  const reached = stagesOf(world).flatMap(({ record }) => (record.OkTime > 0 ? record.Id : []));
  // On the first call this takes the present state as known, so goals that were already open or
  // reached make no news.
  const known = kept(world, 'milestoneNews', () => ({ opened: length, reached }));
  // Bound to its world, as tell would lose its this when handed over as a plain function.
  const spread = spreadNews.bind(null, world.tell.bind(world));
  for (const id of reached) if (!known.reached.includes(id)) spread(News.MilestoneReached, id);
  // With 1 known and 2 there now, slice(1) leaves the second. This relies on new stages being
  // added at the end.
  for (const { record } of stagesOf(world).slice(known.opened)) spread(News.MilestoneOpens, record.Id);
  // Last, or the comparisons above would find nothing new.
  Object.assign(known, { opened: length, reached });
};

/** What the last goal that was reached gives while the next one runs. */
function bless(player: Player, world: World, push: Push): void {
  const before = stagesOf(world).at(-2)?.record;
  // With stages 1, 2 and 3, it's 2 that counts. If that one only ran out of time, or there is just
  // one stage, the gains are empty.
  giveBonus(player, 'milestones', before?.OkTime ? (MILESTONE_GAINS[before.Id] ?? {}) : {}, push);
}

export function follow(player: Player, done: Done, push: Push, services: Services): void {
  const world = homeWorldOf(services, player);
  // A request that is no deed counts for nothing, but the bonus is still renewed.
  const [deed, count = 0] = deedOf(done) ?? [];
  if (deed) tell(world, countDeed(world, deed, count, player.user.UserID, player.user.GangId));
  bless(player, world, push);
}

/** Everybody once the world has done it; else those whom the ranks reward. */
function mayClaim(stage: Stage, user: number): boolean {
  const { OkTime, OkMap, UserArr } = stage.record;
  // OkMap holds the time of each player's claim, so an entry there means that he has been paid.
  const isOpen = OkTime > 0 && OkTime <= now() && !OkMap[user];
  return isOpen && (rowOf(stage)?.AFlag === 0 || UserArr.includes(user));
}

export function everySecond(world: World): void {
  // Before the bonuses, which depend on which stage is now the last.
  tell(world, goOn(world));
  for (const player of world.citizens) bless(player, world, world.push(player));
}

export function answers(services: Services): Answers {
  const stagesFor = (player: Player): Stage[] => {
    const world = homeWorldOf(services, player);
    // Without this, a goal whose time has just run out would be answered as still running until
    // the next tick.
    goOn(world);
    return stagesOf(world);
  };
  const stageFor = (player: Player, id: number): Stage | undefined =>
    stagesFor(player).find(({ record }) => record.Id === id);

  return {
    C2S_MilestoneInfo: (player) => ({
      Ret: 1,
      MilestoneDataArr: stagesFor(player).map(({ record }) => record),
    }),

    C2S_MilestoneAward(player, { Id }, push) {
      const stage = stageFor(player, Id);
      const user = player.user.UserID;
      if (!stage || !mayClaim(stage, user)) return { Ret: 0, Id, Award: [] };
      // This entry is what makes mayClaim refuse a second time.
      stage.record.OkMap[user] = now();
      const Award = pairsOf(awardOf(stage, user));
      earn(player, Award, push);
      return { Ret: 1, Id, Award };
    },

    C2S_MSTaskOk(player, { MSTaskId }, push) {
      const task = TaskMilestone.find(({ Id }) => Id === MSTaskId);
      // A task needs the stage of its goal to exist, whether that still runs or is over. An
      // unknown task or a goal not begun gives Ret 0 and no award, without calling claim.
      const claimed =
        task && stageFor(player, task.Milestone)
          ? claim(player, player.user.MSTaskDatas, TaskMilestone, MSTaskId, push)
          : undefined;
      return { Ret: claimed ? 1 : 0, MSTaskId, Award: claimed?.Award ?? [] };
    },

    C2S_MilestoneRank(player, { Id }): GameReplies['S2C_MilestoneRank'] {
      const stage = stageFor(player, Id);
      if (!stage) return { Ret: 0, Id, UserRank: [], GangRank: [] };
      const { UserRank, GangRank } = standingsOf(homeWorldOf(services, player), stage);
      return { Ret: 1, Id, UserRank, GangRank };
    },
  };
}
