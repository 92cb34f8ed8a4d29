// What the events of the arena carry.
import type { e } from '../events';

declare module '../eventArgs' {
  interface EventArgs {
    [e.e52001]: [rank: number];
    [e.e52002]: [opponents?: Field<'S2C_ArenaOL', 'ArenaObjs'>];
    [e.e52003]: [fights?: Field<'S2C_ArenaLog', 'Logs'>];
  }
}
