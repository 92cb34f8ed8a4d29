// What the servers' messages change here, for `../messages.test.ts`.
import type { Names } from '../testingMessages';

/** Their rewards are shown. */
export const rewards: Names = ['S2C_RoadTaskOk', 'S2C_DTaskOk', 'S2C_DTaskBox', 'S2C_PTaskOk'];
