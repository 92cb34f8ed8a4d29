// What the servers' messages change here, for `../messages.test.ts`.
import { FamousCityState, type MarchData } from '#protocol/index';
import { e } from '#types/events';
import type { Change } from '../testingMessages';
import { MCData } from './MCData';

/**
 * An entry holds a message's name, its payload, a function that reads the store, the value
 * expected from it and the events expected with it. The store is read only when that function is
 * called, not when this list is built.
 */
export const changes: readonly Change[] = [
  [
    'S2C_FCState',
    { Ret: 1, State: FamousCityState.Battle, Time: 9e9 },
    () => MCData.it().IsBattleState(),
    true,
    [e.e32002],
  ],
  [
    'S2C_FCRewardQuery',
    { Ret: 1, Infos: [{ CId: 3, NextRewardTime: 9e9, Rewards: [{ Reward: [110019, 4] }] }] },
    () => MCData.it().getCityAwardInfoByID(3)?.attSplitRewardCount,
    4,
    [e.e32004],
  ],
  [
    'S2C_FCNowOwner',
    {
      Ret: 1,
      Owners: [{ CId: 3, UName: 'Mira', UHead: '', GCode: 'LOT', GId: 5, Num: 1, Time: 0 }],
    },
    () => MCData.it().getCityNowOwnerByID(3)?.UName,
    'Mira',
    [e.e32006],
  ],
  // The last army that helped there has gone home.
  ['S2C_FCGoList', { Ret: 1, CId: 3, List: [] }, () => MCData.it().getGoList(3), [], [e.e32009]],
];

/**
 * City 3 starts with one army, so that the empty `List` of `S2C_FCGoList` has something to take
 * away.
 */
export const prepare = (): void => MCData.it().updateGoList(3, [{ Id: 'helper' } as MarchData]);
