// What the events of the hunt carry.
import type { e } from '../events';

declare module '../eventArgs' {
  interface EventArgs {
    [e.e33001]: [ranks: Field<'S2C_HuntingRank', 'List'>];
  }
}
