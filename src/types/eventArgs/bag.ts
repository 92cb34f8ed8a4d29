// What the events of the bag carry.
import type { e } from '../events';

declare module '../eventArgs' {
  interface EventArgs {
    [e.e23001]: [itemIds: string[]];
    [e.e23002]: [itemIds: string[]];
    [e.e23003]: [rewards: Rewards];
    /** Empty where no item is. */
    [e.e23004]: [itemId: string];
    [e.e23006]: [event: number];
    [e.e23007]: [ret: number];
    [e.e23008]: [itemCfgId: number];
  }
}
