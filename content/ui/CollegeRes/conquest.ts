// Tiers of conquest: points lead from one to the next, and each has buffs of its own. Nothing leads there yet.
import { ButtonBig, CommGreenBar } from '../CommonRes';
import {
  button,
  COLOR,
  column,
  component,
  drawing,
  FILL,
  list,
  loader,
  pages,
  picture,
  row,
  stack,
  text,
} from '../form';

/**
 * ConquerBuffGroupCell takes its height and, together with LINE, its width from this size.
 */
const BUFF = { w: 126, h: 176 } as const;
/**
 * A short bar between two buffs. It is also the size of the stack in ConquerLineCell, so the cell
 * and the width of the group stay in step.
 */
const LINE = { w: 28, h: 8 } as const;

/**
 * Page 1, 'locked', fades the line to an alpha of 0.3. Page 0 has no entry, so nothing is changed
 * for an open line.
 */
export const ConquerLineCell = component('ei2xrh', { isLock: pages('open', 'locked') }, ({ isLock }) =>
  stack(LINE, drawing({ ...FILL, fill: COLOR.gold, radius: 4, by: isLock.changes({ alpha: { 1: 0.3 } }) })),
);

/**
 * The icon of 76 starts at 12 and the frame of 100 at 0, so both have their middle at 50. The dark
 * strip takes the lowest 70, with the name from 110 to 140 and the level from 142 to 172.
 */
export const ConquerBuffCell = button('lwl97j', { loadIcon: loader, buffName: text, lvStr: text }, (m) =>
  stack(
    BUFF,
    picture('CommonRes/quality3')({ w: 100, h: 100, top: 0 }),
    m.loadIcon({ w: 76, h: 76, top: 12 }),
    picture('CommonRes/dark')({ left: 0, right: 0, bottom: 0, h: 70 }),
    m.buffName({ style: 'light', size: 22, at: 'center', left: 6, right: 6, bottom: 36, h: 30 }),
    m.lvStr({ style: 'number', size: 22, at: 'center', left: 6, right: 6, bottom: 4, h: 30 }),
  ),
);

/**
 * Line n stands before buff n, so a group begins with a line that ties it to the group before. The
 * width counts four buffs and four lines, 4 * (126 + 28) = 616, and stays the same for the first
 * group, whose lineCell_0 is hidden.
 */
export const ConquerBuffGroupCell = component(
  'e6av1v',
  {
    /** The first of all has no line before it. */
    isFirst: pages('yes', 'no'),
    lineCell_0: ConquerLineCell,
    lineCell_1: ConquerLineCell,
    lineCell_2: ConquerLineCell,
    lineCell_3: ConquerLineCell,
    buffCell_0: ConquerBuffCell,
    buffCell_1: ConquerBuffCell,
    buffCell_2: ConquerBuffCell,
    buffCell_3: ConquerBuffCell,
  },
  (m) =>
    row(
      { h: BUFF.h, w: 4 * (BUFF.w + LINE.w), justify: 'center' },
      m.lineCell_0({ show: m.isFirst('no') }),
      ...[m.buffCell_0, m.lineCell_1, m.buffCell_1, m.lineCell_2],
      ...[m.buffCell_2, m.lineCell_3, m.buffCell_3],
    ),
);

/**
 * Each row of buffList is a whole group of four buffs. The groups are 616 wide and the column 674,
 * so rowsAt centres them.
 */
export const ConquerCelll = component(
  'a4ngmr',
  {
    progress: CommGreenBar,
    loadIcon: loader,
    buffList: list(ConquerBuffGroupCell),
    getBtn: ButtonBig,
    nameStr: text,
    desStr: text,
  },
  (m) =>
    column(
      { w: 674, h: 800, gap: 12 },
      row(
        { h: 120, gap: 16 },
        m.loadIcon({ w: 110, h: 110 }),
        column(
          { grow: true, w: 320, gap: 8, justify: 'center' },
          m.nameStr({ style: 'title' }),
          m.progress({ h: 34 }),
        ),
        m.getBtn({ w: 180 }),
      ),
      m.desStr({ style: 'light', at: 'center' }),
      m.buffList({ grow: true, gap: 12, rowsAt: 'center' }),
    ),
);
