// What the events of talents carry.
import type { e } from '../events';

declare module '../eventArgs' {
  interface EventArgs {
    [e.e15003]: [talentTree: number];
    [e.e26013]: [talentPage: number];
  }
}
