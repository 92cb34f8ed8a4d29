// What the servers' messages change here, for `../messages.test.ts`.
import { App } from '#core/hub/App';
import { e } from '#types/events';
import type { Change } from '../testingMessages';

const line = { Type: 3, CId: 3002, Time: 0 };

/**
 * An entry holds the message, its content, a reading of the store, the value expected from it and
 * the events that go out. The last has none, as updateMaxNum is followed by no event.
 */
export const changes: readonly Change[] = [
  ['S2C_College', { CollegeObj: line }, () => App.C.getData(3)?.CId, 3002, [e.e25001]],
  ['S2C_CollegeLevel', { Ret: 1, CollegeObj: line }, () => App.C.getData(3)?.CId, 3002, [e.e25001, e.e25004]],
  [
    'S2C_ArmPart',
    { Ret: 1, Flag: 1, Slot: 4, CId: 180201 },
    () => App.C.getArmyPartItem(1, 4),
    180201,
    [e.e25002],
  ],
  ['S2C_CollegeMaxNum', { MaxNum: 3 }, () => App.C.getArmyCollegeTeamCount(), 3, []],
];
