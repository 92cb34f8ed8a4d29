// Edges and sizes that follow the parent or a neighbour.
import type { RelationDescription } from './description';
import type { Placed } from './Placed';

type Side = RelationDescription['sides'][number];

export interface Relation {
  follower: Placed;
  sides: readonly Side[];
  /** The target holds the follower: its own place doesn't matter, only its size. */
  isParent: boolean;
}

/** How much of the target's growth moves the follower, across or down. */
const SHARES: Record<Exclude<Side, 'width' | 'height'>, { x?: number; y?: number }> = {
  'left-left': { x: 0 },
  'left-center': { x: 0.5 },
  'left-right': { x: 1 },
  center: { x: 0.5 },
  'right-right': { x: 1 },
  'right-left': { x: 0 },
  'top-top': { y: 0 },
  'top-middle': { y: 0.5 },
  'top-bottom': { y: 1 },
  middle: { y: 0.5 },
  'bottom-bottom': { y: 1 },
  'bottom-top': { y: 0 },
};

/** A component can follow a child that follows the component: whose growth began it isn't stretched again. */
const growing = new Set<Placed>();

export function resized(target: Placed, wider: number, higher: number): void {
  growing.add(target);
  for (const { follower, sides } of target.ties) {
    if (growing.has(follower)) continue;
    let [right, down, width, height] = [0, 0, 0, 0];
    for (const side of sides) {
      if (side === 'width') width += wider;
      else if (side === 'height') height += higher;
      else {
        right += wider * (SHARES[side].x ?? 0);
        down += higher * (SHARES[side].y ?? 0);
      }
    }
    if (right !== 0 || down !== 0) follower.carry(right, down);
    if (width !== 0 || height !== 0) follower.stretch(width, height);
  }
  growing.delete(target);
}

export function moved(target: Placed, right: number, down: number): void {
  for (const { follower, sides, isParent } of target.ties) {
    if (isParent) continue;
    let [followsX, followsY] = [false, false];
    for (const side of sides) {
      if (side === 'width' || side === 'height') continue;
      followsX ||= 'x' in SHARES[side];
      followsY ||= 'y' in SHARES[side];
    }
    follower.carry(followsX ? right : 0, followsY ? down : 0);
  }
}
