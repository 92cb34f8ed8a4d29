// What the events of equipment carry.
import type { EquipSelectInfo } from '#data/bag/equipFilter';
import type { e } from '../events';

declare module '../eventArgs' {
  interface EventArgs {
    [e.e23009]: [filter: EquipSelectInfo];
    [e.e37001]: [rewards: Rewards];
    [e.e37002]: [treeLine: number];
    [e.e37005]: [stone: number];
    [e.e37007]: [socket: number, stoneId: number];
    [e.e37008]: [socket: number];
    [e.e37009]: [qualities: readonly boolean[], armies: readonly boolean[]];
    [e.e37011]: [itemId: string];
    [e.e37012]: [itemId: string];
    [e.e37013]: [itemId: string];
    [e.e37014]: [itemId: string];
    [e.e37016]: [itemId: string];
    /** 1 to the moulds, 2 to the stones. */
    [e.e37017]: [page: 1 | 2];
    [e.e540234]: [equipment: Reply<'S2C_GetEquipData'>];
  }
}
