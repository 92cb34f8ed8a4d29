// A player who comes back stands where he left off, whatever the server has forgotten of the way there.
import { expect, test } from 'vitest';
import { GuideKey, GuideSoftType, GuideType } from '#types/guide';
import { GuidePosition } from './GuidePosition';

/**
 * Rebuilds a position from lists of finished ids and checks where it puts the player, then lets a
 * soft guide and a main lesson follow each other on one position. A row that was seen is told by
 * an id above GUIDE_STEP_HEAD.
 */
const seen = (row: number): number => GuideSoftType.GUIDE_STEP_HEAD + row;
const END = GuideKey.MAIN_GUIDE_END_IDX;

// The highest lesson decides: 5, 1 and 3 lead to 6, and the missing ones are not gone back to.
test.each<[what: string, ids: number[], node: number, isMain: boolean, isNew: boolean]>([
  ['nothing yet', [], 1, true, true],
  ['only the first steps', [seen(1), seen(2)], 1, true, true],
  ['three lessons', [1, 2, 3, seen(30)], 4, true, false],
  ['lessons in any order, one missing', [5, 1, 3], 6, true, false],
  ['also a feature’s guide', [1, 2, GuideKey.FUN_ARENA], 3, true, false],
  ['everything', Array.from({ length: END }, (_, i) => i + 1), 0, false, false],
])('he has behind him: %s', (_, ids, node, isMain, isNew) => {
  const position = new GuidePosition();
  expect(position.restore(ids)).toBe(node === 0);
  expect([position.node, position.isMain, position.isNew]).toEqual([node, isMain, isNew]);
});

test('a guide to a task ends without touching the main tutorial', () => {
  const position = new GuidePosition();
  position.restore([1, 2]);
  position.beginSoft(GuideSoftType.CREATE_ARMY, 7);
  expect([position.isSoft, position.target]).toEqual([true, 7]);
  // This leaves softNode as it was; rest clears it and, in the main tutorial, keeps node 3.
  position.begin(GuideType.GUIDE_TYPE_MAIN, 3);
  position.rest();
  expect([position.isMain, position.node, position.softNode]).toEqual([true, 3, 0]);
});
