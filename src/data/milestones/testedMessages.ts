// What the servers' messages change here, for `../messages.test.ts`.
import { e } from '#types/events';
import type { Change, Names } from '../testingMessages';
import { MilestoneData } from './MilestoneData';

export const changes: readonly Change[] = [
  [
    'S2C_NMilestoneInfo',
    { MilestoneData: { Id: 4, OpenTime: 0, CloseTime: 0, OkTime: 5, InMapSum: 0 } },
    () => MilestoneData.it().getOverMilestoneId(),
    4,
    [e.e69001],
  ],
];

/** Their rewards are shown. */
export const rewards: Names = ['S2C_MilestoneAward', 'S2C_MSTaskOk'];
