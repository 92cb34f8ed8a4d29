// Rewards for the points of a contest.
import type { Row } from '#core/tables/Tables';
import { ActivityMgr } from '#data/activities/ActivityMgr';
import { ActivityCZGScoreAwardData } from '#data/activities/awards';
import { type Goal, scoreGoals } from '#data/activities/goals';
import { GoalList, notYet } from '../parts/GoalList';

const claim = ({ id, switchId }: Goal): unknown => ActivityMgr.it().C2SActivityCZGAward(id, switchId);

export const pointGoals = (activity: Row<'ActivitySwitch'>): Goal[] => {
  // The awards come wrapped; scoreGoals wants the bare table rows, hence the unwrapping of cfg
  // below.
  const awards = ActivityCZGScoreAwardData.it().getActivityCZGScoreAwardCfg(activity.Id);
  return scoreGoals(
    awards.map(({ cfg }) => cfg),
    activity,
  );
};

export class PointGoals extends GoalList {
  override onInit(): void {
    // The claim and the looks are fixed here, so a page needs to pass nothing but the list to
    // PointGoals.on. The empty progress text leaves the points to be told by the page itself.
    super.onInit(claim, { progress: () => '', button: notYet });
  }
}
