// What the servers' messages change here, for `../messages.test.ts`.
import { e } from '#types/events';
import type { Change } from '../testingMessages';
import { EmperorData } from './EmperorData';

export const changes: readonly Change[] = [
  [
    'S2C_EmperorCityInfo',
    { State: 0, StartTime: 9e9 },
    () => EmperorData.it().emperorOpenActivity.endTime,
    9e9,
    [e.e71003, e.e71005],
  ],
];
