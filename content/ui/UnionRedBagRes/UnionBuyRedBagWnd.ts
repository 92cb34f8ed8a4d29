// The red packets that a member can send: of his bag, or bought for the occasion.
import { ButtonBig, CloseButton, EMoneyButton, RuleButton } from '../CommonRes';
import {
  column,
  component,
  FILL,
  GAP,
  list,
  loader,
  mask,
  pages,
  picture,
  row,
  spare,
  stack,
  text,
} from '../form';
import { redPaper } from './envelope';

/**
 * Lists red packets on red paper, each row with one button that either uses a packet in stock or
 * buys one. The page hasNum chooses between them: useBtn and costBtn share one place of 190 by 76
 * and are never seen together. Both exist in every row, so whoever fills a row must set the page
 * as well as the button's text.
 */
export const UnionBuyRedBagCell = component(
  'cbj8d',
  {
    hasNum: pages('has', 'buys'),
    loadIcon: loader,
    costBtn: EMoneyButton,
    useBtn: ButtonBig,
    hasNumStr: text,
    nameStr: text,
    desStr: text,
    getValueStr: text,
  },
  (m) =>
    stack(
      { w: 590, h: 164 },
      picture('CommonRes/row')(FILL),
      row(
        { ...FILL, left: 18, right: 18, bottom: 6, gap: GAP.near },
        m.loadIcon({ w: 110, h: 110 }),
        column(
          { grow: true, gap: 4, justify: 'center' },
          m.nameStr({ style: 'heading', size: 26, lines: 2, middle: true, h: 66 }),
          row(
            { gap: GAP.tight, h: 34 },
            m.desStr({ style: 'small', w: 70 }),
            picture('CommonRes/cost2')({ w: 32, h: 32 }),
            m.getValueStr({ style: 'heading', size: 24, grow: true }),
          ),
          m.hasNumStr({ style: 'small' }),
        ),
        stack(
          { w: 190, h: 76 },
          m.useBtn({ w: 190, purpose: 'main', show: m.hasNum('has') }),
          m.costBtn({ w: 190, show: m.hasNum('buys') }),
        ),
      ),
    ),
);

/**
 * The paper keeps 44 free at each side, so 690 leaves 602 for rows of 590. In height 720 - 50 - 44
 * = 626 remain; the heading of 64 and a gap of 12 leave 550 for the list, a little over three rows
 * of 164. loadBg is declared as spare and isn't placed.
 */
export const UnionBuyRedBagWnd = component(
  'cbj85',
  {
    loadBg: spare(loader),
    bgMask: mask,
    list: list(UnionBuyRedBagCell),
    closeBtn: CloseButton,
    ruleBtn: RuleButton,
    desStr: text,
  },
  (m) =>
    redPaper(
      { w: 690, h: 720, behind: m.bgMask, close: m.closeBtn },
      row({ h: 64 }, m.desStr({ style: 'title', size: 38, grow: true }), m.ruleBtn),
      m.list({ grow: true, rowsAt: 'center' }),
    ),
);
