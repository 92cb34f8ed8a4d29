// Gifts that members' deeds bring to all, the level that opening them raises, and the box of the alliance.
import {
  ButtonBig,
  ButtonSmall,
  ComCostIcon,
  ComDesCell,
  CommGreenBar,
  CommonFullScreenWnd,
  ComRedDot,
  RuleButton,
  TabButton,
} from '../CommonRes';
import {
  actions,
  area,
  column,
  component,
  emptyText,
  FILL,
  fullScreen,
  GAP,
  list,
  listPanel,
  loader,
  mask,
  pages,
  picture,
  row,
  spare,
  stack,
  strip,
  tabs,
  text,
} from '../form';

/**
 * Shows gifts under two tabs in a full-screen window, with a level bar and a box above them and a
 * claim button below. Both tabs share one list, so a change of tabType has to be followed by
 * filling the list again and setting hasAny to match. In a row, giftType shows the line with the
 * time for timed gifts, and a guide gift goes without it. The page checkIcon opens a description
 * over a mask; both stand outside the full-screen part, so they cover all of it.
 */
export const UnionGiftCell = component(
  'vb1u1v',
  {
    desStr: spare(text),
    giftType: pages('guide', 'timed'),
    getBtn: ButtonBig,
    iconStr: loader,
    giftNameStr: text,
    timeStr: text,
    desStr_1: text,
  },
  (m) =>
    strip(
      {
        w: 650,
        h: 124,
        picture: m.iconStr({ w: 88, h: 88 }),
        title: m.giftNameStr,
        end: m.getBtn({ w: 170 }),
      },
      row(
        { gap: GAP.tight, show: m.giftType('timed') },
        m.desStr_1({ style: 'small', w: 150 }),
        m.timeStr({ style: 'small', grow: true }),
      ),
    ),
);

/**
 * The texts of the header must stay on the shade to be readable: it runs from 20 to 440, and the
 * column from 40 to 420, which leaves 20 on both sides. In the box, the area lies over the picture
 * to take its presses, and the dot comes last so that it isn't covered. The mask and the
 * description follow the same condition; if they had separate ones, the screen could stay dimmed
 * with nothing to read. giftNumStr is bound as spare and isn't placed.
 */
export const UnionGiftWnd = component(
  'rq7e1q',
  {
    giftNumStr: spare(text),
    tabType: pages('common', 'rare'),
    checkIcon: pages('no', 'yes'),
    hasAny: pages('no', 'yes'),
    comWindow: CommonFullScreenWnd,
    loadBg: loader,
    lvProgressBar: CommGreenBar,
    puTongTabBtn: TabButton,
    xiYouTabBtn: TabButton,
    curLvStr: text,
    list: list(UnionGiftCell),
    oneKeyBtn: ButtonSmall,
    refreshTimeStr: text,
    boxIcon: loader,
    boxArea: area,
    boxDot: ComRedDot,
    getNumStr: text,
    ruleBtn: RuleButton,
    costIcon: ComCostIcon,
    costValue: text,
    sprMask: mask,
    checkDesIR: ComDesCell,
    txtNone: text,
  },
  (m) =>
    stack(
      fullScreen(
        m.comWindow,
        stack(
          { h: 230 },
          m.loadBg({ ...FILL, fill: 'width' }),
          picture('CommonRes/shade')({ left: 20, top: 20, bottom: 20, w: 420 }),
          column(
            { left: 40, top: 34, bottom: 34, w: 380, gap: GAP.tight, justify: 'center' },
            m.curLvStr({ style: 'number', size: 28 }),
            m.lvProgressBar({ h: 34 }),
            row(
              { gap: GAP.tight, h: 40 },
              m.costIcon({ w: 38, h: 38 }),
              m.costValue({ style: 'light', size: 24, grow: true }),
            ),
          ),
          stack(
            { right: 96, top: 44, w: 150, h: 150 },
            m.boxIcon({ ...FILL, url: 'ui://UnionRes/box' }),
            m.boxArea,
            m.boxDot({ right: 4, top: 4 }),
          ),
          m.ruleBtn({ right: 12, top: 12 }),
        ),
        tabs(m.tabType, m.puTongTabBtn, m.xiYouTabBtn),
        listPanel(m.list, {}, emptyText(m.txtNone, m.hasAny('no'))),
        row(
          { gap: GAP.near, h: 32 },
          m.getNumStr({ style: 'light', grow: true }),
          m.refreshTimeStr({ style: 'light', at: 'right', grow: true }),
        ),
        actions(m.oneKeyBtn({ w: 260, h: 76, purpose: 'claim' })),
      ),
      m.sprMask({ fillAlpha: 0.4, show: m.checkIcon('yes') }),
      m.checkDesIR({ show: m.checkIcon('yes') }),
    ),
);
