// What the events of the hub, the start and the player carry.
import type { KitObject } from '#kit/index';
import type { e } from '../events';

declare module '../eventArgs' {
  interface EventArgs {
    [e.e96666]: [button: KitObject];
    [e.e10006]: [playedToday: number];
    [e.e11000]: [tokenType: number];
    [e.e11002]: [name: string];
    [e.e11010]: [pingMs: number];
    [e.e11012]: [wheel: { deltaY: number }];
    [e.e12002]: [loadMs: number];
    [e.e12003]: [percent: number];
    [e.e12004]: [tip: string];
  }
}
