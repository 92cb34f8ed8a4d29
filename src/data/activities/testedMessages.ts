// What the servers' messages change here, for `../messages.test.ts`.
import { App } from '#core/hub/App';
import { e } from '#types/events';
import type { Change, Names } from '../testingMessages';

export const changes: readonly Change[] = [
  ['S2C_ArmValGet', { Ret: 1, Idx: 1 }, () => App.P.getArmValGet(), [0, 1, 0], [e.e50004, e.e10019]],
];

/** Their rewards are shown. */
export const rewards: Names = ['S2C_OnlineAward', 'S2C_ArmValGet', 'S2C_SupplyGet', 'S2C_Activation'];

/** Their requests cover the screen. */
export const covers: Names = ['S2C_ActivityHeroLineBuy', 'S2C_LookAttr'];
