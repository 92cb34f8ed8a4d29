/*
 * Checks the rules of a hunt without any window: how the queue is drawn from limits and weights,
 * and which points, arrows and page a shot brings.
 */
import { expect, test } from 'vitest';
import { countHits, Feat, type Hit, queueOf } from './hunt';

const row = (Id: number, Limit: number, Probability: number) => ({
  Id,
  Limit,
  Probability,
  MoveSpeed: 5,
  Arrows: 0,
  Score: 1,
});

test('a hunt has as many of each kind as its row allows, and none without a weight', () => {
  const queue = queueOf([row(1, 3, 1), row(2, 2, 9), row(3, 5, 0)]);
  expect(queue.toSorted()).toEqual([1, 1, 1, 2, 2]);
  expect(queueOf([row(1, 150, 1), row(2, 150, 1)])).toHaveLength(200);
  // The lowest roll takes the first kind, the highest the last.
  expect(queueOf([row(1, 1, 1), row(2, 1, 9)], () => 0.05)).toEqual([1, 2]);
  // 0.11 of a total weight of 10 draws number 2, past the first kind's weight of 1, so kind 2
  // comes first. Its limit is then reached, and only kind 1 is left.
  expect(queueOf([row(1, 1, 1), row(2, 1, 9)], () => 0.11)).toEqual([2, 1]);
});

test.each<[string, Partial<Hit>[], number, number, Feat]>([
  ['wounded only', [{ isDead: false }], 0, 0, Feat.None],
  ['in the body', [{}], 8, 0, Feat.None],
  ['in the head', [{ isHead: true }], 8, 0, Feat.HeadShot],
  ['two, and a third that lives', [{}, { score: 5 }, { isDead: false }], 13, 0, Feat.Two],
  ['three', [{}, {}, {}], 24, 0, Feat.Three],
  ['a bird among them', [{}, { arrows: 3, score: 5 }], 13, 3, Feat.Arrows],
])('a shot: %s', (_, hits, points, arrows, feat) => {
  // Unless a case says otherwise, a hit is a kill in the body worth 8 points.
  const whole = hits.map((hit): Hit => ({ isHead: false, isDead: true, score: 8, arrows: 0, ...hit }));
  expect(countHits(whole)).toEqual({ points, arrows, feat });
});
