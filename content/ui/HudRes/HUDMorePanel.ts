// HUDMorePanel: what has no button of its own on the main screen.
import { CommonWindow, ComRedDot } from '../CommonRes';
import { button, component, dialog, list, mask, pages, picture, row, stack, text, title } from '../form';

/**
 * Shared by the button's own box and the four places of a line, so the two can't drift apart.
 */
const CELL = { w: 138, h: 150 } as const;

/**
 * The name starts where the picture ends: the picture reaches 2 + 96 = 98, and the title's 50 from
 * the bottom of 150 begin at 100.
 */
export const BtnActExtend = button(
  'ni9i1pt',
  { ShowRedDot: pages('off', 'on'), ButtonType: pages(13), IsDisabled: pages('no', 'yes') },
  (m) =>
    stack(
      CELL,
      picture('HudRes/more0')({ w: 96, h: 96, top: 2, by: m.ButtonType.pictures('HudRes/more') }),
      title({ style: 'small', at: 'center', lines: 2, middle: true, left: 2, right: 2, bottom: 0, h: 50 }),
      ComRedDot({ right: 14, top: 0, w: 32, h: 32, show: m.ShowRedDot('on') }),
    ),
);

/**
 * Four cells and three gaps take 4 * 138 + 3 * 12 = 588 of the 600, so a wider cell or gap soon
 * overflows the line.
 */
export const HUDMoreLine = component(
  'h8yn1rz',
  { cell_1: BtnActExtend, cell_2: BtnActExtend, cell_3: BtnActExtend, cell_4: BtnActExtend },
  ({ cell_1, cell_2, cell_3, cell_4 }) =>
    row(
      { w: 600, h: 162, gap: 12, justify: 'start' },
      cell_1(CELL),
      cell_2(CELL),
      cell_3(CELL),
      cell_4(CELL),
    ),
);

/**
 * The list grows into whatever height the description below it leaves.
 */
export const HUDMorePanel = component(
  'ni9i1pk',
  { bgMask: mask, comPanel: CommonWindow, lstMenu: list(HUDMoreLine), txtDesc: text },
  (m) =>
    dialog(
      { h: 730, frame: m.comPanel, behind: m.bgMask },
      m.lstMenu({ grow: true }),
      m.txtDesc({ style: 'small', at: 'center' }),
    ),
);
