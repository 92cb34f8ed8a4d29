// Every message by its name on the wire: what the client may send, and what its handlers get.
import type { BagReplies, BagRequests } from './game/bag';
import type { EntryReplies, EntryRequests } from './game/entry';
import type { StateReplies, StateRequests } from './game/state';

export type { LoginReplies, LoginRequests } from './login';
export type { PosReplies, PosRequests } from './reservation';

export interface GameRequests extends BagRequests, EntryRequests, StateRequests {}
export interface GameReplies extends BagReplies, EntryReplies, StateReplies {}
