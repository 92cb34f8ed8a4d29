// The treasure bowl: filled while it's sold, emptied afterwards.
import { ButtonBig, ComAwardIcon } from '../CommonRes';
import {
  column,
  component,
  FILL,
  GAP,
  inPanel,
  list,
  loader,
  picture,
  row,
  SCENE,
  spare,
  stack,
  text,
} from '../form';
import { PAGE, REWARDS } from './shared';

/**
 * The name and two lines of text take their own heights and the last row grows into what remains
 * of the 262. In that row the button keeps its 230 and the list grows into the rest. REWARDS
 * brings the list its direction, gap and height of 104; the width and growth are added here.
 */
export const JuBaoPenAwardCell = component(
  'gn2zo',
  {
    loadBg: spare(loader),
    giftName: text,
    buyBtn: ButtonBig,
    list: list(ComAwardIcon),
    desStr: text,
    desStr_2: text,
    buyDesStr: text,
  },
  (m) =>
    stack(
      { w: 660, h: 262 },
      picture('CommonRes/row')(FILL),
      column(
        { left: 20, right: 20, top: 14, bottom: 14, gap: 4 },
        row(
          { h: 36 },
          m.giftName({ style: 'heading', grow: true }),
          m.desStr_2({ style: 'small', at: 'right', w: 180 }),
        ),
        m.buyDesStr({ size: 22 }),
        m.desStr({ style: 'small' }),
        row(
          { grow: true, gap: GAP.near },
          m.list({ ...REWARDS, grow: true, w: 200 }),
          m.buyBtn({ w: 230, purpose: 'pay' }),
        ),
      ),
    ),
);

/**
 * The picture has a fixed height of 330 and the two texts take what they need, so the list of
 * offers gets the rest of the page. The two texts at the top of the picture can't meet: the left
 * one ends at 26 + 300 = 326, the right one starts at 694 - 26 - 300 = 368.
 */
export const JuBaoPenCell = component(
  'gn2zj',
  {
    timeStr_1: spare(text),
    loadBg: loader,
    list: list(JuBaoPenAwardCell),
    desStr: text,
    titleStr: text,
    buyGiftTime: text,
    desStr_2: text,
    timeStr_0: text,
  },
  (m) =>
    column(
      { ...PAGE, gap: GAP.near },
      stack(
        { h: 330 },
        picture('CommonRes/nightPanel')(FILL),
        m.loadBg({ ...FILL, left: 10, right: 10, top: 10, bottom: 10, ...SCENE }),
        m.buyGiftTime({ style: 'title', left: 26, top: 20, w: 300 }),
        m.timeStr_0({ style: 'light', at: 'right', right: 26, top: 24, w: 300 }),
        m.titleStr({ style: 'number', at: 'center', left: 26, right: 26, bottom: 20, markup: true }),
      ),
      m.desStr({ size: 22, lines: 2, at: 'center' }),
      m.desStr_2({ style: 'small', lines: 2, at: 'center' }),
      stack({ grow: true }, picture('CommonRes/nightPanel')(FILL), inPanel(m.list)),
    ),
);
