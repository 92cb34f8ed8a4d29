// The reservation: a phone number, the code sent to it, and what it brings.
import { ButtonBig, ButtonSmall, CloseButton, ComAwardIcon } from '../CommonRes';
import {
  column,
  component,
  FILL,
  field,
  group,
  input,
  list,
  loader,
  mask,
  pages,
  picture,
  row,
  SCREEN,
  stack,
  text,
} from '../form';

/**
 * Lays a panel of fixed size over a mask and fills it from top to bottom with picture, rewards and
 * a form. The controller isYuYue swaps the form for a single button: the fields show on 'open',
 * noYuYueBtn on 'reserved'. Both inputs share these options, which keep the typed text 18 px off
 * the ends of the field drawn behind it.
 */
const typed = { ...FILL, left: 18, right: 18, size: 26 } as const;

/**
 * The column is 690 - 2 * 48 = 594 px wide, so the code's field gets 594 - 190 - 12 = 392 px
 * beside getCodeBtn. The column doesn't close up, so noYuYueBtn keeps its place below the form
 * even while that is hidden.
 */
export const YuYueMainWnd = component(
  'zbnq5',
  {
    isYuYue: pages('reserved', 'open'),
    sprMask: mask,
    loadBg: loader,
    awardList: list(ComAwardIcon),
    getBtn: ButtonBig,
    yuYueNum: text,
    noYuYueBtn: ButtonSmall,
    getCodeBtn: ButtonSmall,
    yuYueBtn: ButtonSmall,
    desStr_1: text,
    desStr_2: text,
    curNum: input,
    curCode: input,
    yuYueGroup: group,
    closeBtn: CloseButton,
  },
  (m) =>
    stack(
      SCREEN,
      m.sprMask,
      stack(
        { w: 690, h: 1000 },
        picture('CommonRes/panel')(FILL),
        column(
          { left: 48, right: 48, top: 48, bottom: 44, gap: 16 },
          m.loadBg({ w: 470, h: 160, align: 'center' }),
          m.yuYueNum({ style: 'heading', at: 'center' }),
          m.desStr_1({ style: 'small', at: 'center', lines: 2, middle: true }),
          m.awardList({ h: 120, w: 244, align: 'center', gap: 12, layout: 'row', rowsAt: 'center' }),
          m.getBtn({ align: 'center' }),
          m.yuYueGroup(
            column(
              { gap: 14, show: m.isYuYue('open') },
              stack({ h: 66 }, field(FILL), m.curNum(typed)),
              row(
                { gap: 12, h: 66 },
                stack({ grow: true }, field(FILL), m.curCode(typed)),
                m.getCodeBtn({ w: 190, h: 66 }),
              ),
              m.yuYueBtn({ align: 'center', w: 240, h: 76, purpose: 'main' }),
              m.desStr_2({ style: 'small', at: 'center', lines: 2, middle: true }),
            ),
          ),
          m.noYuYueBtn({ align: 'center', w: 240, h: 76, show: m.isYuYue('reserved') }),
        ),
        m.closeBtn({ right: -6, top: -18 }),
      ),
    ),
);
