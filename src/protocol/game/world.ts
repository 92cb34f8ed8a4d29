// The world map: what is fixed of its messages. The rest is in `supplement/world.ts`.
import type { Point, Result } from '../common';
import type { WorldMapData } from '../records/world';

declare module '../catalogue' {
  interface GameRequests {
    /** The objects around a tile. */
    C2S_WMList: { Pos: Point };
    /** Items of the cross-server map: find a player, hold a city in its place. */
    C2S_WMFindUser: { CId: number };
    C2S_WMFixedReel: { Id: string; CId: number };
  }

  interface GameReplies {
    /** `Type` 1: the player is in the world now, else out of it. */
    S2C_WMEnter: { Ret: number; Type: number };
    /** `GList`: the alliances' buildings. */
    S2C_WMList: { Ret: number; Pos: Point; List: WorldMapData[]; GList: WorldMapData[] };
    S2C_WMFindUser: { Ret: number; Pos: Point };
    S2C_WMFixedReel: Result;
  }
}
