// What the servers' messages change here, for `../messages.test.ts`.
import { App } from '#core/hub/App';
import { e } from '#types/events';
import type { Change, Names } from '../testingMessages';
import { TeamTasks } from './teamTasks';

/**
 * Lists plain data about server messages, with nothing run here. A row of `changes` pairs a
 * message and its body with a function that reads the data, the value to be read and some events.
 * The functions look the store up when called, not while this list is built.
 */
export const changes: readonly Change[] = [
  ['S2C_ArmValGet', { Ret: 1, Idx: 1 }, () => App.P.getArmValGet(), [0, 1, 0], [e.e50004, e.e10019]],
  ['S2C_Follow', { Ret: 1, Follow: 1 }, () => App.P.getSub()?.Follow, 1, [e.e50004]],
  [
    'S2C_ActivityTeamTaskAddSend',
    { Ret: 1, AUId: 12 },
    () => TeamTasks.it().invited.has(12),
    true,
    [e.e50007],
  ],
];

/** Their rewards are shown. */
export const rewards: Names = [
  'S2C_OnlineAward',
  'S2C_ArmValGet',
  'S2C_SupplyGet',
  'S2C_Activation',
  'S2C_ActivityCommAward',
  'S2C_ForbesAward',
  'S2C_DZPGet',
  'S2C_SubscribeGet',
  'S2C_FollowGet',
];

/** Their requests cover the screen. */
export const covers: Names = ['S2C_ActivityHeroLineBuy', 'S2C_LookAttr'];
