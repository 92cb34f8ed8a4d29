// What the events of profile and ranks carry.
import type { Rank_Type } from '#protocol/index';
import type { e } from '../events';

declare module '../eventArgs' {
  interface EventArgs {
    [e.e59001]: [ranks: Reply<'S2C_Rank'>];
    [e.e59002]: [ranks: Field<'S2C_Rank', 'List'>, kind: Rank_Type];
    /** 0 skins of the city, 4 of marches. */
    [e.e63000]: [tab: 0 | 4];
    [e.e63002]: [sex: number];
    [e.e63003]: [place: string];
    [e.e63004]: [head: string];
  }
}
