// What the events of the game hall carry.
import type { PosReplies, Received } from '#protocol/index';
import type { e } from '../events';

declare module '../eventArgs' {
  interface EventArgs {
    [e.e28003]: [ranks: PosReplies['C2S_GameRank']['Arrs']];
    [e.e28004]: [gameId: number];
    [e.e28005]: [gameId: number];
    [e.e28006]: [reply: Received<PosReplies['C2S_GameStart']>];
    [e.e28007]: [reply: Received<PosReplies['C2S_GameEnd']>];
  }
}
