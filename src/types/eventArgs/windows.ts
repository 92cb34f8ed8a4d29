// What the events of windows and the tutorial carry.
import type { e } from '../events';

declare module '../eventArgs' {
  interface EventArgs {
    [e.e21001]: [windowName: string];
    [e.e21002]: [windowName: string];
    [e.e21019]: [viewName: string];
    [e.e21020]: [windowName: string];
  }
}
