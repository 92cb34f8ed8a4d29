// Edges and sizes that follow the parent or a neighbour.
import type { RelationDescription } from './description';
import type { KitObject } from './KitObject';

export interface Relation {
  follower: KitObject;
  sides: RelationDescription['sides'];
  /** The target holds the follower: its own place doesn't matter, only its size. */
  isParent: boolean;
}

type Side = RelationDescription['sides'][number];

/** How much of the target's growth moves the follower: all of it, half, or nothing. */
const SHARES: Partial<Record<Side, { x?: number; y?: number }>> = {
  'left-center': { x: 0.5 },
  'left-right': { x: 1 },
  center: { x: 0.5 },
  'right-right': { x: 1 },
  'top-middle': { y: 0.5 },
  'top-bottom': { y: 1 },
  middle: { y: 0.5 },
  'bottom-bottom': { y: 1 },
};

const isAcross = (side: Side): boolean => /left|right|center|width/.test(side);

export function resized(target: KitObject, wider: number, higher: number): void {
  for (const { follower, sides } of target.ties) {
    for (const side of sides) {
      const share = SHARES[side];
      if (side === 'width') follower.width += wider;
      else if (side === 'height') follower.height += higher;
      else if (share)
        follower.setXY(follower.x + wider * (share.x ?? 0), follower.y + higher * (share.y ?? 0));
    }
  }
}

export function moved(target: KitObject, right: number, down: number): void {
  for (const { follower, sides, isParent } of target.ties) {
    if (isParent) continue;
    const follows = (across: boolean): boolean =>
      sides.some((side) => side !== 'width' && side !== 'height' && isAcross(side) === across);
    follower.setXY(follower.x + (follows(true) ? right : 0), follower.y + (follows(false) ? down : 0));
  }
}
