// What the events of shops and offers carry.
import type { e } from '../events';

declare module '../eventArgs' {
  interface EventArgs {
    [e.e16001]: [ret: number];
    [e.e34002]: [offerId: number];
    [e.e61002]: [kind: number, giftId: number];
  }
}
