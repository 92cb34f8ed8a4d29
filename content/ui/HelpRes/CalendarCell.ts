// A day of the calendar: up to six things that go on.
import { button, column, component, drawing, FILL, GAP, grid, pages, picture, stack, text } from '../form';

/**
 * The size belongs to the outer stack and `isData` hides just the inner one. A cell without data
 * is therefore blank but still takes its 172 by 66, and the cells after it keep their places in
 * the grid.
 */
export const CalendarNumCell = button(
  'pftjx9',
  { chooseState: pages('no', 'yes'), isData: pages('no', 'yes'), desStr: text, desStr_2: text },
  (m) =>
    stack(
      { w: 172, h: 66 },
      stack(
        { ...FILL, show: m.isData('yes') },
        picture('CommonRes/row')(FILL),
        column(
          { ...FILL, left: 8, right: 8, justify: 'center' },
          m.desStr({ size: 22, at: 'center' }),
          m.desStr_2({ style: 'small', size: 22, at: 'center' }),
        ),
      ),
    ),
);

/**
 * Six cells in three columns make two rows. They take 3 × 172 = 516 of the width, so with 14 kept
 * free at the right they begin at 130 less two gaps, while the words at the left end at 14 + 90 =
 * 104. A gap over 13 would push the cells into the words. The tint of `today` comes before the
 * words and cells, so it lies under them.
 */
export const CalendarCell = component(
  'p336lj',
  {
    chooseState: pages('no', 'today'),
    numState: pages(6),
    desStr_0: text,
    numCell_0: CalendarNumCell,
    numCell_1: CalendarNumCell,
    numCell_2: CalendarNumCell,
    numCell_3: CalendarNumCell,
    numCell_4: CalendarNumCell,
    numCell_5: CalendarNumCell,
  },
  (m) =>
    stack(
      { w: 660, h: 156 },
      picture('CommonRes/row')(FILL),
      drawing({
        ...FILL,
        left: 8,
        right: 8,
        top: 8,
        bottom: 10,
        fill: 0xe2ad55,
        fillAlpha: 0.3,
        show: m.chooseState('today'),
      }),
      m.desStr_0({ style: 'heading', size: 24, lines: 2, at: 'center', middle: true, left: 14, w: 90 }),
      grid(
        3,
        { right: 14, gap: GAP.tight },
        ...[m.numCell_0, m.numCell_1, m.numCell_2, m.numCell_3, m.numCell_4, m.numCell_5],
      ),
    ),
);
