// What the servers' messages change here, for `../messages.test.ts`.
import { PlanFor } from '#protocol/index';
import { e } from '#types/events';
import type { Change } from '../testingMessages';
import { AutoBattData } from './AutoBattData';
import { FightData } from './FightData';

export const changes: readonly Change[] = [
  [
    'S2C_PlanNum',
    { Ret: 1, CIds: [1001, 0], Num: 450, Flag: PlanFor.AutoMonster, Sec: 3 },
    // The plan that the player makes has a number of its own.
    () => [FightData.it().getPlanNum(), AutoBattData.it().IsCanAutoBattleMarch()],
    [0, true],
    [e.e10027],
  ],
  [
    'S2C_AutoMonsterUp',
    { AutoMonster: { Open: 1, MarchId: 'm' } },
    () => AutoBattData.it().HasTeamBattle(),
    true,
    [e.e10027],
  ],
];
