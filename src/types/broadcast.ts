// The line of news that rolls over the screen: its kinds, channels and queues.

export const enum BCST_TYPE {
  _ = 0,
  Bcst_Type_Base = 1,
  Bcst_Type_Hit = 2,
  Bcst_Type_Insert1 = 3,
  Bcst_Type_Insert3 = 4,
}

export const enum BROADCAST {
  /** The only channel that is shown. */
  TYPE_0 = 0,
  TYPE_1 = 1,
  TYPE_2 = 2,
  TYPE_3 = 3,
  TYPE_10001 = 10001,
  TYPE_10002 = 10002,
  TYPE_10003 = 10003,
  TYPE_10004 = 10004,
}

/** How often a server's broadcast of a kind crosses the screen. */
export function rollCount(type: BCST_TYPE): number {
  return type === BCST_TYPE.Bcst_Type_Base || type === BCST_TYPE.Bcst_Type_Insert3 ? 3 : 1;
}

export interface BroadcastEntry {
  text: string;
  rollNum: number;
  type?: BCST_TYPE;
  bcstFlag: BROADCAST;
}

/** What is being shown on a channel. */
export interface PlayingBroadcast {
  serverData?: BroadcastEntry;
  /** The entry was handed to the window. */
  playState?: boolean;
}

/** Queues by channel, oldest first; the priority queue is served first. */
export const rollContendData: Record<number, BroadcastEntry[]> = {};
export const priorityrollContendData: Record<number, BroadcastEntry[]> = {};
export const playData: Record<number, PlayingBroadcast | null> = {};
