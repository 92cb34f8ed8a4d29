// What the events of the main screen carry.
import type { Point } from '#engine/index';
import type { e } from '../events';

/** From a point of the stage; without a target to the player's head. */
type Flight = [x: number, y: number, count?: number, target?: Point];

declare module '../eventArgs' {
  interface EventArgs {
    [e.e10010]: [x: number, y: number, target?: Point];
    [e.e10011]: Flight;
    [e.e10012]: Flight;
    [e.e10013]: [rewards: Rewards, from: Point];
    [e.e10015]: [...centre: Tile, x: number, y: number];
    /** The way to the own city; `pointer` is a point of the stage. */
    [e.e10016]: [distance: string, angle: number, pointer: [x: number, y: number], isFar: boolean];
    [e.e10018]: [buildType: number];
    /** Empty after a tap on free ground. */
    [e.e10021]: [marchId: string];
    [e.e10026]: [mailId: string, title: Field<'S2C_MailEvent', 'TitleD'>];
    [e.e10033]: [rallyId: string];
  }
}
