// What the events of famous cities carry.
import type { e } from '../events';

declare module '../eventArgs' {
  interface EventArgs {
    [e.e32005]: [owners: Field<'S2C_FCOwner', 'Owners'>];
    [e.e32007]: [losses: Field<'S2C_GangFCLoss', 'Loss'>];
    [e.e32008]: [shares: Field<'S2C_GangFCSplit', 'Split'>];
    [e.e32009]: [cityId: number];
    [e.e32010]: [count: Reply<'S2C_FCGoNum'>];
    [e.e32011]: [cityId: number];
    [e.e32027]: [cityId: number];
    [e.e32028]: [cityId?: number];
  }
}
