// What the servers' messages change here, for `../messages.test.ts`.
import { App } from '#core/hub/App';
import { HeroState } from '#protocol/index';
import { sampleHero } from '#protocol/samples/user';
import { e } from '#types/events';
import type { Change } from '../testingMessages';

export const changes: readonly Change[] = [
  [
    'S2C_Appoint',
    {
      Ret: 1,
      Appoints: { 9: { 0: 1001 } },
      NewHero: sampleHero(1001, { Appoint: 9, State: HeroState.Standby }),
    },
    () => [App.P.getAppoints()[9]?.[0], App.P.getHeroData().getDataByID(1001)?.appoint],
    [1001, 9],
    [e.e22001],
  ],
];
