// What the events of divine beasts carry.
import type { e } from '../events';

declare module '../eventArgs' {
  interface EventArgs {
    [e.e29004]: [beast: Field<'S2C_GodBeastEat', 'Obj'> | null, crits: Field<'S2C_GodBeastEat', 'CritArr'>];
    [e.e29005]: [beastId: number, level: number];
    [e.e29006]: [event: number];
  }
}
