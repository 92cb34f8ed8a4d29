// What the events of the time before the game's opening carry.
import type { PosReplies, Received } from '#protocol/index';
import type { e } from '../events';

declare module '../eventArgs' {
  interface EventArgs {
    [e.e66002]: [bag: Rewards];
    [e.e66003]: [reply: Received<PosReplies['C2S_ShareQuery']>];
    [e.e66004]: [shares: number];
    [e.e66005]: [reply: Received<PosReplies['C2S_ShareAward']>];
    [e.e66006]: [reply: Received<PosReplies['C2S_TeamQuery']>];
    [e.e66007]: [reply: Received<PosReplies['C2S_GameQuery']>];
  }
}
