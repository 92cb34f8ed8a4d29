// What the events of heroes carry.
import type { ExpItemType } from '../cdef/items';
import type { e } from '../events';

declare module '../eventArgs' {
  interface EventArgs {
    [e.e31001]: [pub: number, heroId: number];
    [e.e31002]: [pub: number, rewards: Rewards];
    [e.e31003]: [heroId: number, isNew: boolean];
    [e.e31004]: [heroId: number];
    [e.e31006]: [heroId: number, isSelectModel: boolean];
    [e.e31007]: [skillItemId: number];
    [e.e31008]: [rewards: Rewards];
    [e.e31010]: [index: number, count: number, type: ExpItemType];
    [e.e31011]: [heroId: number];
    [e.e31016]: [heroId: number, slot: number];
    [e.e31017]: [skills: Field<'S2C_SkillGetShow', 'List'>];
  }
}
