// What the servers' messages change here, for `../messages.test.ts`.
import type { Names } from '../testingMessages';

/** Their requests cover the screen. */
export const covers: Names = ['S2C_WMRecall', 'S2C_WMMarchFast'];
