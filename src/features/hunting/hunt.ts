// The rules of a hunt: what comes in which order, and what a shot brings.
import type { Row } from '#core/tables/Tables';

const LONGEST = 200;

/** One of the pairs, as often as its weight says; `roll` gives a number from 0 up to 1. */
function draw(pairs: readonly (readonly [id: number, weight: number])[], roll: () => number): number | null {
  const total = pairs.reduce((sum, [, weight]) => sum + weight, 0);
  const drawn = Math.floor(roll() * total) + 1;
  let sum = 0;
  for (const [id, weight] of pairs) {
    sum += weight;
    if (sum >= drawn && weight > 0) return id;
  }
  return null;
}

/** The animals of a hunt, of each kind at most as many as its row allows. */
export function queueOf(rows: readonly Row<'UnionHuntingMonster'>[], roll = Math.random): number[] {
  const queue: number[] = [];
  const counts = new Map<number, number>();
  for (let i = 0; i < LONGEST; i++) {
    const left = rows.filter(({ Id, Limit }) => (counts.get(Id) ?? 0) < Limit);
    const id = draw(
      left.map(({ Id, Probability }) => [Id, Probability]),
      roll,
    );
    if (id === null) break;
    counts.set(id, (counts.get(id) ?? 0) + 1);
    queue.push(id);
  }
  return queue;
}

/** What an arrow has hit. */
export interface Hit {
  isHead: boolean;
  isDead: boolean;
  score: number;
  arrows: number;
}

/** Pages that tell of a shot. */
export const enum Feat {
  None = 0,
  Arrows = 1,
  HeadShot = 2,
  Two = 3,
  Three = 4,
}

export interface Shot {
  points: number;
  arrows: number;
  feat: Feat;
}

export function countHits(hits: readonly Hit[]): Shot {
  const dead = hits.filter(({ isDead }) => isDead);
  const sum = (of: 'score' | 'arrows'): number => dead.reduce((all, hit) => all + hit[of], 0);
  const arrows = sum('arrows');
  return { points: sum('score'), arrows, feat: featOf(dead, arrows) };
}

function featOf(dead: readonly Hit[], arrows: number): Feat {
  if (arrows > 0) return Feat.Arrows;
  if (dead.length >= 3) return Feat.Three;
  if (dead.length === 2) return Feat.Two;
  return dead[0]?.isHead ? Feat.HeadShot : Feat.None;
}
