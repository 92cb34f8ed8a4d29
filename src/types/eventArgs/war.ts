// What the events of the war between servers carry.
import type { e } from '../events';

declare module '../eventArgs' {
  interface EventArgs {
    [e.e100100]: [warId: number, round: number];
    [e.e100101]: [warId: number];
    [e.e100102]: [warId: number];
    [e.e100103]: [place: { X: number; Y: number }];
    [e.e100106]: [warId: number, cities: Field<'S2C_CW1Map', 'List'>];
  }
}
