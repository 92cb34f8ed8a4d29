// Offers a stone for another one in the alliance's chat.
import { ButtonBig, ComItemIcon, CommonWindow } from '../CommonRes';
import {
  column,
  component,
  dialog,
  emptyText,
  list,
  listPanel,
  mask,
  pages,
  picture,
  row,
  text,
} from '../form';

/**
 * One list serves below both stones, so the four-column grid has to suit what is given and what is
 * wanted alike. Unlike the lists that only show things, it doesn't turn selection off, because a
 * stone is picked in it. Both columns are 200 wide with the same gap, which keeps the icons level
 * and the arrow in the middle: 200 + 30 + 56 + 30 + 200 = 516.
 */
export const MiningExchangeWnd = component(
  'ukwe9',
  {
    chooseIndex: pages('give', 'want'),
    bgMask: mask,
    titleBg: CommonWindow,
    sureBtn: ButtonBig,
    haveItem: ComItemIcon,
    needItem: ComItemIcon,
    lstItems: list(ComItemIcon),
    hitLabel1: text,
    hitLabel2: text,
    noneTip: text,
    hitLabel3: text,
  },
  (m) =>
    dialog(
      { h: 900, frame: m.titleBg, behind: m.bgMask },
      row(
        { h: 170, justify: 'center', gap: 30 },
        column(
          { w: 200, gap: 6 },
          m.hitLabel1({ style: 'heading', size: 24, at: 'center' }),
          m.haveItem({ align: 'center' }),
        ),
        picture('CommonRes/arrow')({ w: 56, h: 56 }),
        column(
          { w: 200, gap: 6 },
          m.hitLabel2({ style: 'heading', size: 24, at: 'center' }),
          m.needItem({ align: 'center' }),
        ),
      ),
      m.hitLabel3({ at: 'center', lines: 2, middle: true }),
      listPanel(m.lstItems, { layout: 'grid', columns: 4, gap: 24 }, emptyText(m.noneTip)),
      m.sureBtn({ align: 'center' }),
    ),
);
