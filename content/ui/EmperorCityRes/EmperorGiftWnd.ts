// The emperor's gifts: what is in them, and how many are left to give.
import { ButtonBig, ButtonSmall, CMTitleLabel, ComItemIcon, CommonFullScreenWnd } from '../CommonRes';
import {
  besideText,
  column,
  component,
  FILL,
  fullScreen,
  GAP,
  list,
  listPanel,
  loader,
  pages,
  picture,
  row,
  stack,
  text,
} from '../form';

/**
 * Shows gifts as cards in a full screen list: a picture and button on the left of a card, its
 * awards and count on the right. Card and window have separate 'look' and 'give' pages: hideBtn
 * brings up btnUse on 'give', and isCheck does the same for the window's record button. Nothing
 * here links the two, so both must be set when the gifts can be given.
 */
export const EmperorGiftCell = component(
  'bhtzx4',
  {
    hideBtn: pages('look', 'give'),
    btnUse: ButtonBig,
    loadBox: loader,
    lstAwards: list(ComItemIcon),
    titleCell: CMTitleLabel,
    txtCount: text,
  },
  (m) =>
    stack(
      { w: 660, h: 256 },
      picture('CommonRes/row')(FILL),
      m.titleCell({ top: 12 }),
      row(
        { left: 20, right: 20, top: 68, bottom: 16, gap: GAP.far },
        column(
          { w: 220, justify: 'center' },
          m.loadBox({ w: 96, h: 96, align: 'center' }),
          m.btnUse({ w: 200, h: 70, align: 'center', show: m.hideBtn('give') }),
        ),
        column(
          { grow: true, gap: 4, justify: 'center' },
          m.lstAwards({ layout: 'row', gap: 8, h: 112 }),
          m.txtCount({ style: 'heading', size: 24, markup: true }),
        ),
      ),
    ),
);

/**
 * With btnRecord at a fixed 210, the growing desStr takes the rest of its line, in two lines at
 * most.
 */
export const EmperorGiftWnd = component(
  'e8vp6y',
  {
    isCheck: pages('look', 'give'),
    btnRecord: ButtonSmall,
    comPanel: CommonFullScreenWnd,
    desStr: text,
    lstGift: list(EmperorGiftCell),
  },
  (m) =>
    fullScreen(
      m.comPanel,
      besideText(
        m.desStr({ style: 'body', lines: 2, middle: true, grow: true }),
        m.btnRecord({ w: 210, show: m.isCheck('give') }),
      ),
      listPanel(m.lstGift),
    ),
);
