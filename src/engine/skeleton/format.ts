// The file of a skeletal animation: parts that hang on each other, and actions that move them. Its pictures are the
// frames of an atlas beside it.
import type { EaseName } from './eases';

export interface SkeletonFile {
  /** Later parts are drawn over earlier ones, each together with the parts that hang on it. */
  parts: SkeletonPart[];
  /** By name; the first one plays when none is asked for. */
  actions: Record<string, SkeletonAction>;
}

/** A part at rest. Without a picture it only carries others. */
export interface SkeletonPart {
  name: string;
  /** The part that it hangs on: it moves, turns, grows and fades with that one. */
  parent?: string;
  /** A frame of the atlas; an empty name where only actions show one. */
  picture?: string;
  /** The point of the picture that lies on the part's place, as shares of its size; the middle when absent. */
  anchor?: [x: number, y: number];
  x?: number;
  y?: number;
  /** Degrees, clockwise. */
  rotation?: number;
  scaleX?: number;
  scaleY?: number;
  alpha?: number;
  /** Light: its colours are added to what lies below. */
  glows?: boolean;
}

export interface SkeletonAction {
  /** ms */
  duration: number;
  /** How often it plays when the game doesn't say; without end when absent. */
  times?: number;
  /** By part. */
  tracks: Record<string, SkeletonTrack>;
}

/** Changes against the part at rest: places and angles are added, scales and opacity multiplied. */
export interface SkeletonTrack {
  x?: Key[];
  y?: Key[];
  rotation?: Key[];
  /** Both scales. */
  scale?: Key[];
  scaleX?: Key[];
  scaleY?: Key[];
  alpha?: Key[];
  /** Frames of the atlas from a time on; an empty name shows none. */
  picture?: [ms: number, frame: string][];
}

/** A value at a time, and how it changes towards the next one. */
export type Key = [ms: number, value: number, ease?: EaseName];
