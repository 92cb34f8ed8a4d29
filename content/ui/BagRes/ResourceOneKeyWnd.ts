// Opens all chests of resources at once, and tells what they will bring.
import { ButtonBig, ComCostIcon, CommonWindow } from '../CommonRes';
import {
  actions,
  component,
  dialog,
  FILL,
  GAP,
  inPanel,
  list,
  mask,
  pages,
  picture,
  row,
  stack,
  text,
} from '../form';

/**
 * Lists resources with their amounts and asks for a yes or no. A row always shows the amount, and
 * on the page 'more' also the gain with an upward arrow, which has 40 kept free at the right. The
 * colour of the amount is bound to page number 0, which is 'more', so changing the order of the
 * names would move the colour but not the gain.
 */
export const ResourceOneKeyCell = component(
  'uym51a',
  {
    isPromote: pages('more', 'same'),
    desStr: text,
    costIcon: ComCostIcon,
    allValueStr: text,
    addValueStr: text,
  },
  (m) =>
    stack(
      { w: 570, h: 72 },
      picture('CommonRes/row')(FILL),
      row(
        { ...FILL, left: 18, right: 18, gap: GAP.near },
        m.costIcon,
        m.desStr({ w: 120 }),
        picture('CommonRes/arrow')({ w: 30, h: 30 }),
        m.allValueStr({ w: 130, by: m.isPromote.changes({ color: { 0: 0x24653f } }) }),
        stack(
          { grow: true, h: 40 },
          m.addValueStr({ style: 'number', at: 'right', ...FILL, right: 40, show: m.isPromote('more') }),
          picture('CommonRes/arrow')({
            w: 28,
            h: 28,
            right: 0,
            rotation: -90,
            color: 0x5fd158,
            show: m.isPromote('more'),
          }),
        ),
      ),
    ),
);

/**
 * The list is handed over uncalled because inPanel places it. It shares a stack with its backdrop,
 * and that stack grows, so the spare height of the 860 goes to the list rather than the texts.
 */
export const ResourceOneKeyWnd = component(
  'uym519',
  {
    bgMask: mask,
    comWindow: CommonWindow,
    cancelBtn: ButtonBig,
    sureBtn: ButtonBig,
    list: list(ResourceOneKeyCell),
    tipStr: text,
    desStr: text,
  },
  (m) =>
    dialog(
      { h: 860, frame: m.comWindow, behind: m.bgMask },
      m.tipStr({ lines: 2, at: 'center' }),
      m.desStr({ style: 'small', at: 'center' }),
      stack({ grow: true, h: 400 }, picture('CommonRes/nightPanel')(FILL), inPanel(m.list)),
      actions(m.cancelBtn, m.sureBtn),
    ),
);
