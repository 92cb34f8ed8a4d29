// What the servers' messages change here, for `../messages.test.ts`.
import type { Names } from '../testingMessages';

/** Their requests cover the screen. */
export const covers: Names = [
  'S2C_HarvesterUp',
  'S2C_ArmFastEx',
  'S2C_SquareOut',
  'S2C_HospitalRepair',
  'S2C_HospitalFast',
];
