// Tasks that bring scouts for the cards.
import { ButtonBig, ComAwardIcon, CommonWindow } from '../CommonRes';
import {
  column,
  component,
  dialog,
  FILL,
  GAP,
  list,
  listPanel,
  loader,
  mask,
  pages,
  picture,
  row,
  stack,
  text,
} from '../form';

/**
 * Lays out a window of tasks, in which each row joins a name, its rewards and one button. The cell
 * is 572 wide with 18 at each side, so 536 is left for the rewards and the 160 of the button; the
 * list of rewards grows into what the button leaves. Neither list keeps a selection, so a tap
 * marks nothing.
 */
export const HeroKeepTaskCell = component(
  'jlr2rp',
  {
    Model: pages('running', 'ready', 'claimed'),
    btn: ButtonBig,
    lstReward: list(ComAwardIcon),
    txtName: text,
  },
  (m) =>
    stack(
      { w: 572, h: 178 },
      picture('CommonRes/row')(FILL),
      column(
        { ...FILL, left: 18, right: 18, top: 10, bottom: 14, gap: GAP.tight },
        m.txtName({ style: 'heading', size: 24 }),
        row(
          { grow: true, gap: GAP.near },
          m.lstReward({ grow: true, layout: 'row', gap: 10, selection: 'none' }),
          stack({ w: 160, h: 76, align: 'center' }, m.btn({ w: 160 })),
        ),
      ),
    ),
);

/**
 * The window stands 1040 high, with the tasks above a row of 80 for the title, an icon, a value
 * and the buy button. The value grows, which keeps the button at the right end.
 */
export const HeroKeepTaskPanel = component(
  'jlr2ro',
  {
    bgMask: mask,
    comWindow: CommonWindow,
    btnBuy: ButtonBig,
    lstTask: list(HeroKeepTaskCell),
    iconLoader: loader,
    txtTitle: text,
    txtValue: text,
  },
  (m) =>
    dialog(
      { h: 1040, frame: m.comWindow, behind: m.bgMask },
      listPanel(m.lstTask, { selection: 'none' }),
      row(
        { h: 80, gap: GAP.near },
        m.txtTitle({ style: 'heading', size: 24, w: 130 }),
        m.iconLoader({ w: 64, h: 64 }),
        m.txtValue({ style: 'heading', size: 26, grow: true }),
        m.btnBuy({ w: 200 }),
      ),
    ),
);
