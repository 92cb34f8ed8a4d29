// What the events of the emperor's city carry.
import type { e } from '../events';

declare module '../eventArgs' {
  interface EventArgs {
    [e.e71001]: [ranks: Field<'S2C_EmperorCityMoneyRank', 'UserRank'>];
    [e.e71004]: [count: Reply<'S2C_EmperorCityGoNum'>];
    /** A tower shoots; the places are in pixels of the map. */
    [e.e71006]: [from: { X: number; Y: number }, to: { X: number; Y: number }, towerId: number];
    [e.e71007]: [guards: Reply<'S2C_EmperorCityGoList'>];
  }
}
