// Awards and strengths of the famous cities, as several windows show them.
import { ButtonSmall, CMTitleLabel, ComAwardIcon, CommGreenBar } from '../CommonRes';
import {
  type Box,
  column,
  component,
  FILL,
  GAP,
  gap,
  list,
  loader,
  type PageSet,
  type Part,
  type Piece,
  pages,
  picture,
  row,
  spare,
  stack,
  strip,
  type TextOptions,
  text,
} from '../form';

/** What a famous city gives the alliance that holds it. */
export const MCCityBuffCell = component(
  'bjlb1p6',
  { txtCityName: text, txtCityBuff: text, imgCity: loader },
  (m) =>
    strip(
      { w: 570, h: 128, picture: m.imgCity({ w: 120, h: 100 }), title: m.txtCityName },
      m.txtCityBuff({ style: 'small', lines: 2, markup: true }),
    ),
);

export const MCBuffListCell = component(
  'bjlb1p7',
  { CityType: pages('small', 'great'), titleCell: CMTitleLabel, buffList: list(MCCityBuffCell) },
  (m) =>
    column(
      { w: 570, gap: 8 },
      m.titleCell({ align: 'center' }),
      m.buffList({ h: 128, gap: 8, selection: 'none' }),
    ),
  { followHeight: 'buffList' },
);

/** An award: its icon, what it is, time to wait, and what is in it if it's a box. Code sets its height. */
export const awardRow = (
  w: number,
  {
    icon,
    title,
    about,
    bar,
    button,
    inside,
    drops,
  }: Record<'icon' | 'button' | 'drops', Part> &
    Record<'title' | 'about' | 'inside', Piece<TextOptions>> & { bar: Part },
  show: PageSet,
): Box =>
  stack(
    { ...FILL, show },
    picture('CommonRes/row')(FILL),
    {
      ...row(
        { left: 18, top: 14, w: w - 36, h: 154, gap: GAP.near },
        // As wide as the name below it.
        stack({ w: 128, h: 154 }, icon),
        {
          ...column(
            { grow: true, gap: GAP.tight },
            title({ style: 'heading', size: 24 }),
            about({ style: 'small', lines: 2, h: 58 }),
            bar,
          ),
          closes: true,
        },
        button,
      ),
    },
    inside({ style: 'small', left: 34, top: 172, w: 300 }),
    drops,
  );

/** Where the list of what is in a box stands in an award's row. */
export const DROPS = { left: 32, top: 206, h: 112, layout: 'row', gap: 14, selection: 'none' } as const;

export const MCAwardCell = component(
  'mq1xdr',
  {
    awardType: pages('award', '1', '2', 'soon', 'countdown', 'later'),
    fenPeibtn: ButtonSmall,
    awIcon: ComAwardIcon,
    proBar: CommGreenBar,
    ptList: list(ComAwardIcon),
    txList: spare(list(ComAwardIcon)),
    desStr_0: text,
    desStr_1: spare(text),
    desStr_2: text,
    desStr_3: spare(text),
    desStr_4: text,
    titleStr_0: text,
    titleStr_1: spare(text),
    titleStr_2: text,
  },
  (m) =>
    stack(
      { w: 570, h: 328 },
      awardRow(
        570,
        {
          icon: m.awIcon({ top: 0 }),
          title: m.titleStr_0,
          about: m.desStr_0,
          bar: gap(1),
          button: m.fenPeibtn({ w: 120 }),
          inside: m.desStr_4,
          drops: m.ptList({ ...DROPS, w: 520 }),
        },
        m.awardType('award'),
      ),
      stack(
        { ...FILL, show: m.awardType('soon', 'countdown', 'later') },
        picture('CommonRes/row')(FILL),
        column(
          { left: 24, right: 24, top: 14, gap: GAP.tight },
          m.titleStr_2({ style: 'heading', size: 24, at: 'center' }),
          stack(
            { h: 36 },
            m.proBar({ left: 40, right: 40, show: m.awardType('countdown') }),
            m.desStr_2({ style: 'small', at: 'center', ...FILL, show: m.awardType('soon', 'later') }),
          ),
        ),
      ),
    ),
);
