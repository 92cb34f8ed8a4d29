// What the events of tasks carry.
import type { e } from '../events';

declare module '../eventArgs' {
  interface EventArgs {
    [e.e17005]: [isPlotPage: boolean];
    [e.e38002]: [stepId: number];
    [e.e70001]: [answer: [text: string]];
  }
}
