// What the events of the dragon's visit carry.
import type { e } from '../events';

declare module '../eventArgs' {
  interface EventArgs {
    [e.e35003]: [ranks: Field<'S2C_DragonComingRank', 'UserRank'>];
    [e.e35004]: [ranks: Field<'S2C_DragonComingRank', 'GangRank'>];
  }
}
