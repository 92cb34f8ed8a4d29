// What the events of battles and their planning carry.
import type { Side } from '#battle/field/FormationDefine';
import type { BattleEvent, e } from '../events';

declare module '../eventArgs' {
  interface EventArgs {
    [e.e26003]: [slot: number, heroId: number];
    [e.e26004]: [hero: Field<'S2C_GangRHQuery', 'List'>[number] | null];
    [e.e26005]: [plan: [Field<'S2C_WarHallPlan', 'Info'>]];
    [e.e26007]: [count: Reply<'S2C_WarHallGoNum'>];
    [e.e26011]: [teamId: number];
    [e.e26012]: [teamId: number, name: string];
    [BattleEvent.UPDATE_HP]: [side: Side];
    [BattleEvent.UPDATE_TIME]: [secondsLeft: number];
    [BattleEvent.MAP_BATTLE_END]: [isWon: boolean];
  }
}
