// What the events of research carry.
import type { CollegeType } from '../CollegeType';
import type { e } from '../events';

declare module '../eventArgs' {
  interface EventArgs {
    [e.e25001]: [type?: CollegeType];
    [e.e25002]: [army: number, slot: number, itemId: number];
    [e.e25003]: [researchId: number];
    [e.e25004]: [type: CollegeType];
  }
}
