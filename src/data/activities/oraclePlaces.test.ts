/*
 * Feeds `placesOf` descending numbers of rounds and checks that the first three places need 35,
 * with null for a free place.
 */
import { expect, test } from 'vitest';
import { placesOf } from './oraclePlaces';

const LEAST = 35;

test.each([
  [[], []],
  [
    [40, 20],
    [40, null, null, 20],
  ],
  [
    [50, 36, 35, 34, 3],
    [50, 36, 35, 34, 3],
  ],
  [[34], [null, null, null, 34]],
])('rounds %j hold the places %j', (rounds, places) => {
  const ranked = rounds.map((V) => ({ V }));
  expect(placesOf(ranked, LEAST).map((entry) => entry?.V ?? null)).toEqual(places);
});
