// What the events of the world map carry.
import type { WorldAttackMovieData } from '#map/data/WorldAttackMovieData';
import type { WorldMarchData } from '#map/data/WorldMarchData';
import type { Tile } from '../eventArgs';
import type { e } from '../events';

/** A building that is placed: `recordId` is empty for a new one. */
type Placement = [cfgId: number, recordId: string, ...Tile];

declare module '../eventArgs' {
  interface EventArgs {
    [e.e20035]: [marchSeconds: number];
    /** An empty id selects none. */
    [e.e20008]: [marchId: string, goesThere?: boolean];
    [e.e20036]: Tile;
    [e.e20037]: [march: WorldMarchData];
    [e.e20038]: [march: WorldMarchData];
    /** Without a record when it was unknown. */
    [e.e20039]: [marchId: string, march: WorldMarchData | null];
    [e.e20040]: [marchIds: readonly string[]];
    /** A battle begins, and is over: both tell whose marches it hides meanwhile. */
    [e.e20044]: [attack: WorldAttackMovieData];
    [e.e20045]: [attack: WorldAttackMovieData];
    [e.e20049]: Tile;
    [e.e20050]: [objectId: string];
    [e.e20051]: [objectId: string];
    [e.e20062]: [isPlaced: boolean];
    [e.e20063]: Placement;
    [e.e20067]: [cfgId: number, ...tile: Tile, fits: boolean];
    [e.e20070]: [objectType: number];
    [e.e20100]: [marchId: string];
    [e.e21004]: [objectType: number, cfgId: number];
  }
}
