// What the events of the city carry.
import type { Point } from '#engine/index';
import type { e } from '../events';

declare module '../eventArgs' {
  interface EventArgs {
    [e.e20004]: [buildCfgId: number];
    [e.e20005]: [campId: string];
    [e.e20006]: [unitId: string];
    [e.e20010]: [unitId: string];
    [e.e20011]: [unitId: string];
    [e.e20012]: [unitId: string, actionKey: number];
    [e.e20013]: [unitId: string, otherId: string, actionKey: number];
    [e.e20014]: [merge: Reply<'S2C_MCMerge'>];
    /** Without units the answer didn't name any. */
    [e.e20015]: [units: readonly string[]];
    [e.e20016]: [build: { Type: number; CId: number }];
    [e.e20017]: [buildType: number];
    [e.e20018]: [box: { Id: string; Award: Rewards; Obj?: Field<'S2C_MCMerge', 'Objs'>[number] }];
    [e.e20019]: [unitId: string];
    /** Without a unit any of them may have changed. */
    [e.e20020]: [unitId?: string | null, isAddExp?: boolean, isHealed?: boolean, isMerged?: boolean];
    [e.e20023]: [unitId: string];
    /** Without a tile all masks are drawn again. */
    [e.e20025]: Tile | [];
    [e.e20027]: [houseId: string, amount: number];
    [e.e20028]: [unitId: string];
    [e.e20031]: [from: Point | null];
    [e.e20033]: [amount: number];
    [e.e20058]: [story: number];
    [e.e20072]: [visits: Field<'S2C_VisitRecord', 'List'>];
    /** Row of table MapUnlock. */
    [e.e20088]: [unlockId: number];
    [e.e20090]: [cityLevel: number];
    [e.e21006]: [merged: Field<'S2C_MCMerge', 'Objs'>];
    [e.e21007]: [buildId: string];
    /** Row of table MapMask. */
    [e.e21008]: [maskId: number];
    [e.e21009]: [maskId: number];
  }
}
