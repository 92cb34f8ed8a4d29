// What the events of captives carry.
import type { e } from '../events';

declare module '../eventArgs' {
  interface EventArgs {
    [e.e20077]: [captureId: string];
    [e.e20079]: [userId: number];
    [e.e20081]: [prisonId: string, amount: number];
    [e.e20084]: [captureId: string];
  }
}
