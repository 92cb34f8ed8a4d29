// Parts that several windows of TeamTreasureRes use.
import { button, column, FILL, loader, picture, stack, title } from '../form';

/** A chest, and what it's called below it. */
export const TeamTreasureMaxBtn = button('s1bq8', { loadIcon: loader }, ({ loadIcon }) =>
  stack(
    { w: 260, h: 176 },
    column(
      FILL,
      loadIcon({ h: 130, align: 'fill' }),
      stack(
        { h: 42 },
        picture('CommonRes/dark')(FILL),
        title({ style: 'light', size: 22, at: 'center', ...FILL, left: 10, right: 10 }),
      ),
    ),
  ),
);
