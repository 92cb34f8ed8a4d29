// What the events of the expedition carry.
import type { e } from '../events';

declare module '../eventArgs' {
  interface EventArgs {
    [e.e54005]: [sweep: Reply<'S2C_ExpeditionFast'>];
    [e.e54008]: [found: Reply<'S2C_ExpeditionFastGet'>];
    [e.e54011]: [team: Reply<'S2C_ExpeditionRankQuery'>];
    [e.e54015]: [heroes: Field<'S2C_GangRHQuery', 'List'>];
    [e.e54016]: [heroes: Field<'S2C_GangRHQuery', 'List'>];
  }
}
