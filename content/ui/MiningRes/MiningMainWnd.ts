// The mine: games that win stones, and what can be made of them.
import { ButtonBig, CheckButton, ComAwardLine, CommonFullScreenWnd, RuleButton } from '../CommonRes';
import {
  column,
  component,
  FILL,
  GAP,
  list,
  listPanel,
  loader,
  row,
  SCREEN,
  SHEET,
  stack,
  text,
} from '../form';

/**
 * The column holds what scrolls and what doesn't: the list sits between the texts and the buttons,
 * so the count, the check box and both buttons stay in view however many lines there are. btnBg is
 * only present as a hidden piece of 1 by 1, so it takes no room and changes nothing on screen. The
 * rule button comes last so that the picture at the top can't cover it.
 */
export const MiningMainWnd = component(
  '9spf0',
  {
    titleBg: CommonFullScreenWnd,
    btnBg: loader,
    bgImage: loader,
    btnMake: ButtonBig,
    btnGame: ButtonBig,
    btnRule: RuleButton,
    btnOnce: CheckButton,
    itemList: list(ComAwardLine),
    titleLabel: text,
    txtCount: text,
    txtDesc: text,
  },
  (m) =>
    stack(
      SCREEN,
      m.titleBg(FILL),
      column(
        SHEET,
        stack({ h: 300 }, m.bgImage(FILL)),
        m.txtDesc({ at: 'center', lines: 2, middle: true }),
        m.titleLabel({ style: 'heading', at: 'center' }),
        listPanel(m.itemList, { gap: 8 }),
        column(
          { gap: GAP.near },
          m.txtCount({ style: 'heading', at: 'center' }),
          m.btnOnce({ align: 'center', w: 420 }),
          row(
            { gap: GAP.far, justify: 'center', h: 96 },
            m.btnMake({ w: 290, h: 88, purpose: 'other' }),
            m.btnGame({ w: 290, h: 88 }),
          ),
        ),
      ),
      m.btnBg({ w: 1, h: 1, left: 0, top: 0, hidden: true }),
      m.btnRule({ left: 12, top: 12 }),
    ),
);
