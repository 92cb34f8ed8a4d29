// The board on which alliances register for famous cities: the land, and a place for each city.
import { BOARD, capitalSite, SITE, sites } from '../../journey/cityBoard';
import { CAPITAL } from '../../world/looks';
import { ButtonBig, CommonWindow } from '../CommonRes';
import {
  actions,
  COLOR,
  component,
  dialog,
  FILL,
  type Look,
  loader,
  mask,
  type Part,
  type Piece,
  pages,
  picture,
  row,
  spare,
  stack,
  text,
} from '../form';

/**
 * Draws a board with eight city cells, each centred on a point taken from cityBoard, and two
 * buttons below it. A cell stacks its pictures behind a shade that begins at 144, where kind, name
 * and state are written one below the other. Its controllers mark a registered city and colour the
 * state text gold when IsOccupy is on page 1, 'ours'. The cells use SITE as their size, and so
 * does the function that positions them, which keeps cell and point together.
 */
export const McCitySelectCell = component(
  'pd56e8',
  {
    ActStatue: pages('free', 'chosen', 'taken'),
    JoinStatue: pages('no', 'registered'),
    IsOccupy: pages('no', 'ours'),
    loadIcon: loader,
    imgStatue: loader,
    imgNameBg: spare(loader),
    imgName: spare(loader),
    txtName: text,
    txtKind: text,
    txtStatue: text,
  },
  (m) =>
    stack(
      SITE,
      m.imgStatue({ w: 196, h: 110, top: 44 }),
      m.loadIcon({ w: 176, h: 140, top: 0 }),
      picture('UnionRes/registered')({ w: 52, h: 52, right: 20, top: 24, show: m.JoinStatue('registered') }),
      picture('CommonRes/shade')({ left: 2, right: 2, top: 144, bottom: 0 }),
      m.txtKind({ style: 'light', size: 22, at: 'center', left: 8, right: 8, top: 146, h: 28 }),
      m.txtName({ style: 'number', at: 'center', left: 8, right: 8, top: 172, h: 30 }),
      m.txtStatue({
        style: 'light',
        at: 'center',
        lines: 2,
        middle: true,
        left: 8,
        right: 8,
        top: 202,
        h: 58,
        by: m.IsOccupy.changes({ color: { 1: COLOR.gold } }),
      }),
    ),
);

/**
 * Turns a centre point into the upper left corner of a box of SITE's size. If SITE were 200 wide,
 * a centre at x = 300 would give left = 200.
 */
const around = ([x, y]: readonly [number, number]) => ({
  left: x - SITE.w / 2,
  top: y - SITE.h / 2,
  ...SITE,
});

/**
 * ViewModel changes only the sending button; the cells and the board look the same on both pages.
 */
export const McBaoMingWnd = component(
  'pd56e5',
  {
    ViewModel: pages('read', 'choose'),
    bgMask: mask,
    comWindow: CommonWindow,
    btnOK: ButtonBig,
    btnSend: ButtonBig,
    loadBg: loader,
    desStr_0: text,
    desStr_1: text,
    cityCell_0: McCitySelectCell,
    cityCell_1: McCitySelectCell,
    cityCell_2: McCitySelectCell,
    cityCell_3: McCitySelectCell,
    cityCell_4: McCitySelectCell,
    cityCell_5: McCitySelectCell,
    cityCell_6: McCitySelectCell,
    cityCell_7: McCitySelectCell,
    imgEmperor: loader,
  },
  (m) => {
    // The position in this array is the cell's index into sites, so the order matters: cityCell_0
    // takes the first point, cityCell_1 the second.
    const cells: readonly Piece<Look>[] = [
      ...[m.cityCell_0, m.cityCell_1, m.cityCell_2, m.cityCell_3],
      ...[m.cityCell_4, m.cityCell_5, m.cityCell_6, m.cityCell_7],
    ];
    // An index beyond the end of sites falls back to the capital's point. Should sites hold fewer
    // than seven points, several cells would land there on top of each other.
    const placed = cells.map((cell, i): Part => cell(around(sites[i] ?? capitalSite)));
    // The capital's picture comes before the cells in the stack and has the same box as a cell on
    // capitalSite, so that cell is drawn over it. On page 0 of ViewModel, 'read', btnSend is
    // grayed; the condition is used there only to reach its controller. The registered mark below
    // the board repeats the one in the cells and serves as their key.
    return dialog(
      { frame: m.comWindow, behind: m.bgMask },
      m.desStr_0({ style: 'heading', size: 24, at: 'center', lines: 2, middle: true, h: 60 }),
      stack(
        { ...BOARD, align: 'center' },
        m.loadBg(FILL),
        m.imgEmperor({ ...around(capitalSite), url: `city_${CAPITAL.city}_png` }),
        ...placed,
      ),
      row(
        { h: 48, gap: 8, justify: 'center' },
        picture('UnionRes/registered')({ w: 44, h: 44 }),
        m.desStr_1({ style: 'small', lines: 2, middle: true, w: 380 }),
      ),
      actions(
        m.btnOK({ w: 230, purpose: 'other' }),
        m.btnSend({
          w: 230,
          purpose: 'main',
          by: { controller: m.ViewModel('read').controller, grayed: [0] },
        }),
      ),
    );
  },
);
