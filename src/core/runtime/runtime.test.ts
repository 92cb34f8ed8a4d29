/*
 * Checks the number, geometry and text helpers with small cases worked out by hand, chiefly at
 * their limits: shared edges, goals of zero, damaged escapes and shifts longer than the list. The
 * tests don't depend on one another.
 */
import { expect, test } from 'vitest';
import { CMath } from './CMath';
import { CommonUtils } from './CommonUtils';
import { OBB } from './OBB';

const utils = CommonUtils.it();

test('large numbers in the short forms of both number systems', () => {
  // 1050 with one digit gives 1K, not 1.1K: surplus digits are cut off, and a trailing zero is
  // dropped.
  const cases: [value: number, digits: number, english: boolean, text: string][] = [
    [999, 1, true, '999'],
    [1050, 1, true, '1K'],
    [1234, 1, true, '1.2K'],
    [-1_500_000, 1, true, '-1.5M'],
    [2e18, 1, true, '2000P'],
    [12_345, 1, false, '1.210103'],
    [5.25, 2, false, '5.25'],
    [123_456_789_012, 1, false, '1234.510104'],
  ];
  for (const [value, digits, english, text] of cases)
    expect(CMath.numToString(value, digits, english)).toBe(text);
});

test('a goal is reached in part, at most once, and at once if it asks for nothing', () => {
  // 9 of 4 is capped at 100, and 0 of 0 counts as reached instead of dividing by zero.
  expect([CMath.percentOf(3, 4), CMath.percentOf(9, 4), CMath.percentOf(0, 0)]).toEqual([75, 100, 100]);
});

test('a shuffle moves every element and loses none', () => {
  const list = CMath.getRandomSortArray(20);
  expect(list.every((value, place) => value !== place)).toBe(true);
  // Sorting needs the comparison by number, because the default order is by text and puts 10
  // before 2.
  expect([...list].sort((a, b) => a - b)).toEqual(CMath.getNumberArray(20));
});

test('points of triangles, polygons and curves', () => {
  // The x values come first, then the y values: the triangle is (0,0), (10,0), (0,10). The corner
  // (0,0) and the point (5,5) on its long side count as outside.
  const corners = [
    [0, 10, 0],
    [0, 0, 10],
  ] as const;
  expect(
    [
      [2, 2],
      [0, 0],
      [5, 5],
      [9, 9],
    ].map(([x = 0, y = 0]) => CMath.isInsideTriangle(x, y, ...corners)),
  ).toEqual([true, false, false, false]);
  const square = (left: number): OBB => {
    const box = new OBB();
    for (const [i, [x, y]] of (
      [
        [0, 0],
        [1, 0],
        [1, 1],
        [0, 1],
      ] as const
    ).entries())
      box.setVertex(i, left + x, y);
    return box;
  };
  // Squares that share an edge collide; a gap of 0.001 is enough to part them.
  expect([1, 1.001].map((left) => square(0).isCollidWithOBB(square(left)))).toEqual([true, false]);
  expect(
    [
      [10, 0],
      [0, 10],
      [0, -10],
    ].map(([x = 0, y = 0]) => CMath.getArrowAngle(0, 0, x, y)),
  ).toEqual([0, 270, 90]);
  // Two steps give three points; halfway, y is 0.5 * 20 = 10.
  const [start, middle, end] = CMath.CreateBezierPoints(
    [
      { x: 0, y: 0 },
      { x: 10, y: 20 },
      { x: 20, y: 0 },
    ],
    2,
  );
  expect([start, middle, end]).toMatchObject([
    { x: 0, y: 0 },
    { x: 10, y: 10 },
    { x: 20, y: 0 },
  ]);
});

test('copies, query texts, values of an address and rotated lists', () => {
  const rows = [{ id: 1, items: [5] }];
  const copy = utils.copyDataHandler(rows);
  copy[0]?.items.push(6);
  expect(rows).toEqual([{ id: 1, items: [5] }]);
  expect(utils.sortLetter({ b: 2, a: 'x y', c: null }, true)).toBe('a=x%20y&b=2&c=');
  expect(utils.getURLValue('gameid', '?uid=7&gameid=abc%20d')).toBe('abc d');
  // The last of two equal names wins, and a lone % that can't be decoded stays as it is.
  expect(utils.getURLValue('a', 'a=1&b=2&a=3%')).toBe('3%');
  expect(utils.getURLValue('c', 'a=1')).toBeNull();
  const list = [1, 2, 3, 4, 5];
  // Seven places in a list of five are the same as two.
  utils.rightShift(list, 5, 7);
  expect(list).toEqual([4, 5, 1, 2, 3]);
});
