// The goals of a page of the catalogue, and what each brings.
import {
  ButtonBig,
  ButtonSmall,
  ComAwardIcon,
  CommonFullScreenWnd,
  SecondTabButton,
  TabButton,
} from '../CommonRes';
import {
  type Box,
  column,
  component,
  FILL,
  fullScreen,
  gap,
  list,
  listPanel,
  loader,
  type Part,
  pages,
  picture,
  row,
  spare,
  stack,
  tabs,
  text,
} from '../form';

const STATE = pages('waiting', 'open', 'taken');

export const HeroTJTypeAwardListCell = component(
  'gqvrgo',
  {
    Normal: STATE,
    Special: STATE,
    hasNumStr: text,
    lstNormal: list(ComAwardIcon),
    lstSpecial: list(ComAwardIcon),
    btnNormal: ButtonSmall,
    btnSpecial: ButtonSmall,
  },
  (m) => {
    const side = (state: typeof m.Normal, prizes: Part, button: Part): Box =>
      stack(
        { grow: true, h: 196 },
        picture('CommonRes/well')(FILL),
        column({ ...FILL, left: 10, right: 10, top: 10, bottom: 8 }, prizes, gap(), button),
        picture('CommonRes/checkOn')({ right: 8, top: 8, show: state('taken') }),
      );
    const prizes = { layout: 'row', h: 110, gap: 14, rowsAt: 'center', selection: 'none' } as const;
    const claim = { align: 'center', w: 150, h: 58, purpose: 'claim' } as const;
    return stack(
      { w: 660, h: 262 },
      picture('CommonRes/row')(FILL),
      column(
        { ...FILL, left: 16, right: 16, top: 12, bottom: 12, gap: 6 },
        m.hasNumStr({ style: 'heading', size: 24 }),
        row(
          { gap: 12 },
          side(m.Normal, m.lstNormal(prizes), m.btnNormal({ ...claim, show: m.Normal('open') })),
          side(m.Special, m.lstSpecial(prizes), m.btnSpecial({ ...claim, show: m.Special('open') })),
        ),
      ),
    );
  },
);

export const HeroTJTypeAwardListWnd = component(
  'wmfpgn',
  {
    heroType: pages(2),
    loadBg: spare(loader),
    typeName: spare(text),
    hasHeroStr: spare(text),
    hasStarStr: spare(text),
    desStr_0: spare(text),
    tabType: pages('heroes', 'stars'),
    isBuy: pages('no', 'yes'),
    comPanel: CommonFullScreenWnd,
    tabBtn_0: SecondTabButton,
    tabBtn_1: SecondTabButton,
    tabList: list(TabButton),
    buyBtn: ButtonBig,
    oneKeyBtn: ButtonBig,
    list: list(HeroTJTypeAwardListCell),
    hasHeroNumStr: text,
    hasStarNumStr: text,
    checkInfo: ButtonSmall,
    buyStr: text,
    desStr_1: text,
    desStr_2: text,
  },
  (m) => {
    const half = { style: 'heading', size: 24, at: 'center', grow: true, w: 200 } as const;
    return fullScreen(
      m.comPanel,
      m.tabList({ layout: 'row', h: 66, gap: 6 }),
      tabs(m.tabType, m.tabBtn_0, m.tabBtn_1),
      row(
        { h: 62, gap: 8 },
        m.hasHeroNumStr({ ...half, align: 'center' }),
        m.hasStarNumStr({ ...half, align: 'center' }),
        m.checkInfo({ w: 150, h: 58, align: 'center', purpose: 'other' }),
      ),
      row({ h: 34 }, m.desStr_1(half), m.desStr_2(half)),
      listPanel(m.list, { selection: 'none' }),
      row(
        { h: 84, gap: 24, justify: 'center' },
        stack(
          { w: 340, h: 84 },
          m.buyBtn({ w: 330, purpose: 'pay', show: m.isBuy('no') }),
          m.buyStr({
            ...FILL,
            style: 'heading',
            size: 24,
            lines: 2,
            at: 'center',
            middle: true,
            show: m.isBuy('yes'),
          }),
        ),
        m.oneKeyBtn({ purpose: 'claim' }),
      ),
    );
  },
);
