// What the servers' messages change here, for `../messages.test.ts`.
import { e } from '#types/events';
import type { Change } from '../testingMessages';
import { DragonComingData } from './DragonComingData';

export const changes: readonly Change[] = [
  [
    'S2C_NDragonComingChange',
    { MonsterStatus: [{ Id: 'm', BossId: 1, CurHp: 5, MaxHp: 9 }], MonType: 1, ComeTime: 9 },
    () => [DragonComingData.it().IsHaveMonster(), DragonComingData.it().getNextStepRefrethTime()],
    [true, 9],
    [e.e35002],
  ],
];
