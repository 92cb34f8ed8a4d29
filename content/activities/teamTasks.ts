// Teams of up to five: each member does one task after the other, and all of them fill a box that they share.

import { ActivitySwitchType } from '../../src/protocol/records/activity';
import { DTaskType } from '../../src/protocol/records/task';
import { ItemId } from '../../src/protocol/samples/items';
import { ActivityPage } from '../../src/types/activities';
import { award, type Pairs } from '../rules/award';
import type { Deed } from '../rules/tasks';
import { Way } from '../rules/ways';
import type { Activity } from './form';

const ID = 2901;

/** What the full box of a team holds. */
export const BOX_AWARD = [
  ...award(ItemId.GoldenSummons, 8, ItemId.Jade, 400),
  ...award(ItemId.SpeedUp8H, 4, ItemId.BronzeChest, 4),
];

export const activities: readonly Activity[] = [
  {
    id: ID,
    page: ActivityPage.TeamTask,
    family: ActivitySwitchType.TeamTask,
    name: 'activity.team',
    columns: {
      AcTypeBg: 'activityTeam_png',
      MainIcon: 'activityTeam_sign_png',
      RuleId: 10_087,
      ShowAward: BOX_AWARD.map(([item]) => item),
    },
  },
];

interface TeamTask {
  id: number;
  feat: Deed;
  count: number;
  /** -1 leads as for a daily task of the type. */
  jump: Way | -1;
  type?: DTaskType;
  reward: Pairs;
}

export const TASKS: readonly TeamTask[] = [
  {
    id: 1,
    feat: 'train',
    count: 10,
    jump: -1,
    type: DTaskType.MArms,
    reward: award(ItemId.SpeedUp1H, 1, ItemId.Gold, 5000),
  },
  {
    id: 2,
    feat: 'recruit',
    count: 3,
    jump: Way.Recruiting,
    reward: award(ItemId.Summons, 1, ItemId.Jade, 10),
  },
  {
    id: 3,
    feat: 'research',
    count: 1,
    jump: Way.Research,
    reward: award(ItemId.SpeedUp1H, 2, ItemId.Jade, 10),
  },
  { id: 4, feat: 'tax', count: 2, jump: Way.Taxes, reward: award(ItemId.Gold, 10_000) },
  { id: 5, feat: 'duel', count: 3, jump: Way.Arena, reward: award(ItemId.Jade, 20) },
  {
    id: 6,
    feat: 'advance',
    count: 2,
    jump: Way.Expedition,
    reward: award(ItemId.BronzeChest, 1, ItemId.Jade, 10),
  },
  { id: 7, feat: 'chat', count: 2, jump: Way.Chat, reward: award(ItemId.Gold, 5000) },
  { id: 8, feat: 'buy', count: 1, jump: Way.Shop, reward: award(ItemId.Summons, 1) },
];

/** What a finished task adds to the box, and how much fills it. */
export const TASK_POINTS = 20;
export const BOX = 600;

export const tables = {
  ActivityTeamTask: [{ Id: ID, SumExp: BOX, Award: BOX_AWARD }],
  ActivityTeamTaskDay: TASKS.map(({ id, feat, count, jump, type = 0, reward }) => ({
    Id: id,
    Describe: `task.${feat}`,
    Condition: count,
    Jump: jump,
    Type: type,
    TarId: 0,
    Award: reward,
  })),
};
