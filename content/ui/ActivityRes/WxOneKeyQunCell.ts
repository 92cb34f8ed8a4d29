// The way into the players' group.
import { BtnNext_2, ButtonBig, ComAwardIcon } from '../CommonRes';
import {
  component,
  FILL,
  GAP,
  list,
  loader,
  pages,
  picture,
  row,
  SCENE,
  sheetPage,
  stack,
  text,
} from '../form';
import { poster } from './poster';

/**
 * Builds a page with a poster, a viewer for three pictures, a shelf of awards and one main button.
 * The viewer has a single loader, loadBg2, with an arrow at each side and three dots below.
 * chooseIndex lights the dot of the current page but doesn't reach the loader, so the picture and
 * the page have to be changed together.
 */
export const WxOneKeyQunCell = component(
  'y7esom',
  {
    chooseIndex: pages(3),
    loadBg: loader,
    btn: ButtonBig,
    rightBtn: BtnNext_2,
    leftBtn: BtnNext_2,
    loadBg2: loader,
    chooseCell_0: loader,
    chooseCell_1: loader,
    chooseCell_2: loader,
    awardList: list(ComAwardIcon),
    desStr: text,
  },
  (m) => {
    // Makes one dot: a dark ground that is always there, and a glow over it that shows only on its
    // own page. Pages count from 0, so on page 1 the middle dot glows and the other two stay dark.
    const dot = (cell: typeof m.chooseCell_0, page: number) =>
      stack(
        { w: 26, h: 26 },
        picture('CommonRes/dark')(FILL),
        cell({ ...FILL, url: 'ui://CommonRes/glow', show: m.chooseIndex(page) }),
      );
    // The arrows and the dots come after the picture in the stack, so they lie on top of it. The
    // picture keeps 10 clear on each side, which leaves the panel behind it visible as a frame.
    return sheetPage(
      poster({ picture: m.loadBg, h: 216 }, m.desStr({ style: 'light', size: 24, lines: 3 })),
      stack(
        { h: 380 },
        picture('CommonRes/nightPanel')(FILL),
        m.loadBg2({ ...FILL, left: 10, right: 10, top: 10, bottom: 10, ...SCENE }),
        m.leftBtn({ left: 20 }),
        m.rightBtn({ right: 20 }),
        row(
          { bottom: 22, h: 26, gap: GAP.near },
          dot(m.chooseCell_0, 0),
          dot(m.chooseCell_1, 1),
          dot(m.chooseCell_2, 2),
        ),
      ),
      stack(
        { h: 150 },
        picture('CommonRes/dark')(FILL),
        m.awardList({
          ...FILL,
          left: 16,
          right: 16,
          layout: 'row',
          gap: 24,
          rowsAt: 'center',
          selection: 'none',
        }),
      ),
      m.btn({ w: 280, align: 'center', purpose: 'main' }),
    );
  },
);
