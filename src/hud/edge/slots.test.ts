/*
 * Checks where placeIcons puts icons, using bare objects that carry a buttonType. The helper turns
 * each place into its column, its row and the types that share it, so that the expected layouts
 * read as small tables.
 */
import { expect, test } from 'vitest';
import { HUDMenuType as Icon } from '#types/cdef/screens';
import { placeIcons } from './slots';

const placed = (...types: Icon[]) =>
  placeIcons(types.map((buttonType) => ({ buttonType }))).map(({ column, row, icons }) => [
    column,
    row,
    icons.map(({ buttonType }) => buttonType),
  ]);

test('the shop heads the first column and the first recharge the second', () => {
  // Places are numbered down the columns: 0 to 2 are filled, 3 stays empty, and the recharge waits
  // at 4, the top of column 1.
  expect(placed(Icon.Type_3, Icon.Type_4, Icon.Type_14, Icon.Type_8)).toEqual([
    [0, 0, [8]],
    [0, 1, [3]],
    [0, 2, [4]],
    [1, 0, [14]],
  ]);
});

test('without a shop the next icon stands at the top', () => {
  expect(placed(Icon.Type_3, Icon.Type_1)).toEqual([
    [0, 0, [3]],
    [0, 1, [1]],
  ]);
});

test('activities take turns in the place of their icon, gifts in one of their own', () => {
  const icons = [
    Icon.Type_4,
    Icon.Type_10,
    Icon.Type_11,
    Icon.Type_1,
    Icon.Type_19,
    Icon.Type_22,
    Icon.Type_14,
  ];
  // Place 0 is empty without a shop and takes no row. Type_10 opens the gifts' place and Type_19
  // joins it, though other icons come between them.
  expect(placed(...icons)).toEqual([
    [0, 0, [4, 11, 22]],
    [0, 1, [10, 19]],
    [0, 2, [1]],
    [1, 0, [14]],
  ]);
});
