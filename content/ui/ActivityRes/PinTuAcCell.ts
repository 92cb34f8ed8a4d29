// A picture under pieces: each is a goal; a box for each line, and one for the whole picture.
import { ComItemIcon, ComRedDot, RuleButton } from '../CommonRes';
import {
  button,
  column,
  component,
  FILL,
  GAP,
  grid,
  list,
  loader,
  movie,
  pages,
  picture,
  row,
  SCENE,
  sheetPage,
  stack,
  text,
} from '../form';

/**
 * Builds a square picture covered by sixteen pieces, with boxes for its rows on the right, boxes
 * for its columns below, and one box for the whole in the corner. The sizes of the board come from
 * a few constants, so pieces, picture and boxes stay in line when one changes. Pieces and boxes
 * keep their own getState, which code outside sets; nothing here works out whether a line is
 * complete.
 */
const SIDES = 4;
const PIECE = 140;
/**
 * 4 * 140 = 560, so the grid of pieces covers the picture exactly.
 */
const PICTURE = SIDES * PIECE;
/** Of the boxes beside and below the picture. */
const SIDE = 96;
/**
 * The margin between the edge of the board and its contents, on all four sides.
 */
const EDGE = 14;
/**
 * 560 + 28 = 588. The stack adds the 96 of the boxes to this, which makes 684 each way.
 */
const BOARD = PICTURE + 2 * EDGE;

/**
 * Centred in the 84 by 84 button: 6 + 72 + 6. The three states of the box share it, so the box
 * doesn't jump when its state changes.
 */
const BOX = { left: 6, top: 6, w: 72, h: 72 } as const;

/** What the whole picture brings: code shows how far it is. */
export const BoxGetState = button(
  'tj1ee6',
  { getState: pages('locked', 'ready', 'claimed'), loadIcon: loader },
  (m) =>
    stack(
      { w: SIDE, h: SIDE },
      picture('CommonRes/glow')({ ...FILL, show: m.getState('ready') }),
      m.loadIcon({ left: 8, right: 8, top: 8, bottom: 8 }),
    ),
);

/** Covers a part of the picture until its goal is reached; then it can be turned over. */
export const BtnTuKuai = button(
  'xorj3s',
  {
    getState: pages('covered', 'ready', 'claimed', 'turning'),
    loadIcon: loader,
    redDot: ComRedDot,
    titleStr: text,
    fanzhuan: movie,
  },
  (m) =>
    stack(
      { w: PIECE, h: PIECE },
      picture('ActivityRes/piece')({ ...FILL, show: m.getState('covered') }),
      picture('ActivityRes/pieceReady')({ ...FILL, show: m.getState('ready', 'turning') }),
      m.loadIcon(FILL),
      m.titleStr({ style: 'number', size: 40, at: 'center', ...FILL }),
      m.redDot({ right: 4, top: 4, show: m.getState('ready') }),
      m.fanzhuan(
        { property: 'scaleX', at: 0, lasts: 280, from: 1, to: 0, ease: 'cubicIn' },
        { property: 'alpha', at: 200, lasts: 80, from: 1, to: 0 },
      ),
    ),
  { pivot: [0.5, 0.5] },
);

/**
 * Gives the button a fixed square in the grid. Both declare getState with the same four pages, but
 * the pictures and the red dot follow the button's own, so setting the page here alone doesn't
 * change them. The button turns around its middle, as its pivot is at half its width and height,
 * and narrows within this square.
 */
export const TuKuaiCell = component(
  'nmv6fu',
  { getState: pages('covered', 'ready', 'claimed', 'turning'), tukuaiIR: BtnTuKuai },
  (m) => stack({ w: PIECE, h: PIECE }, m.tukuaiIR(FILL)),
);

/** The box of a line. */
export const BtnGetState = button(
  'uayns7',
  { getState: pages('locked', 'ready', 'claimed'), redDot: ComRedDot },
  (m) =>
    stack(
      { w: 84, h: 84 },
      picture('CommonRes/glow')({ ...FILL, show: m.getState('ready') }),
      picture('ActivityRes/boxLocked')({ ...BOX, show: m.getState('locked') }),
      picture('ActivityRes/boxReady')({ ...BOX, show: m.getState('ready') }),
      picture('ActivityRes/boxOpen')({ ...BOX, show: m.getState('claimed') }),
      m.redDot({ right: 0, top: 0, show: m.getState('ready') }),
    ),
);

/**
 * The number in a name is its position: pieces count along the rows from the top left, boxes 0 to
 * 3 belong to the rows and 4 to 7 to the columns. Code that fills them must use the same order.
 */
export const PinTuAcCell = component(
  'iostf1',
  {
    loadBg: loader,
    boxGetStateBtn: BoxGetState,
    list: list(ComItemIcon),
    ruleBtn: RuleButton,
    timeStr_0: text,
    desStr: text,
    timeStr_1: text,
    tuKuaiBtn_0: TuKuaiCell,
    tuKuaiBtn_1: TuKuaiCell,
    tuKuaiBtn_2: TuKuaiCell,
    tuKuaiBtn_3: TuKuaiCell,
    tuKuaiBtn_4: TuKuaiCell,
    tuKuaiBtn_5: TuKuaiCell,
    tuKuaiBtn_6: TuKuaiCell,
    tuKuaiBtn_7: TuKuaiCell,
    tuKuaiBtn_8: TuKuaiCell,
    tuKuaiBtn_9: TuKuaiCell,
    tuKuaiBtn_10: TuKuaiCell,
    tuKuaiBtn_11: TuKuaiCell,
    tuKuaiBtn_12: TuKuaiCell,
    tuKuaiBtn_13: TuKuaiCell,
    tuKuaiBtn_14: TuKuaiCell,
    tuKuaiBtn_15: TuKuaiCell,
    awardBtn_0: BtnGetState,
    awardBtn_1: BtnGetState,
    awardBtn_2: BtnGetState,
    awardBtn_3: BtnGetState,
    awardBtn_4: BtnGetState,
    awardBtn_5: BtnGetState,
    awardBtn_6: BtnGetState,
    awardBtn_7: BtnGetState,
  },
  (m) => {
    // Row by row, as the grid breaks after every four. Piece 6 falls in row 1, column 2, so it
    // starts at 14 + 2 * 140 = 294 from the left and 14 + 140 = 154 from the top.
    const pieces = [
      ...[m.tuKuaiBtn_0, m.tuKuaiBtn_1, m.tuKuaiBtn_2, m.tuKuaiBtn_3],
      ...[m.tuKuaiBtn_4, m.tuKuaiBtn_5, m.tuKuaiBtn_6, m.tuKuaiBtn_7],
      ...[m.tuKuaiBtn_8, m.tuKuaiBtn_9, m.tuKuaiBtn_10, m.tuKuaiBtn_11],
      ...[m.tuKuaiBtn_12, m.tuKuaiBtn_13, m.tuKuaiBtn_14, m.tuKuaiBtn_15],
    ];
    // Each box gets a slot as high as a piece, so box 2 begins at 14 + 2 * 140 = 294, level with
    // the pieces of row 2.
    const rows = [m.awardBtn_0, m.awardBtn_1, m.awardBtn_2, m.awardBtn_3];
    // Here the slots are as wide as a piece. The box for column 2 is number 4 + 2 = 6.
    const columns = [m.awardBtn_4, m.awardBtn_5, m.awardBtn_6, m.awardBtn_7];
    // The picture comes before the grid, so the pieces lie over it. The boxes start at 684 - 14 -
    // 96 = 574, where the picture ends, both across and down; that leaves a corner of 96 by 96 for
    // the box of the whole.
    return sheetPage(
      row(
        { gap: GAP.near, h: 104, pad: [0, 12] },
        column(
          { grow: true, gap: 2 },
          m.desStr({ style: 'heading', size: 24, lines: 2, middle: true }),
          row(
            { gap: GAP.near },
            m.timeStr_0({ style: 'small', grow: true }),
            m.timeStr_1({ style: 'small', at: 'right', grow: true }),
          ),
        ),
        m.ruleBtn(),
      ),
      stack(
        { w: BOARD + SIDE, h: BOARD + SIDE, align: 'center' },
        picture('CommonRes/nightPanel')(FILL),
        m.loadBg({ left: EDGE, top: EDGE, w: PICTURE, h: PICTURE, ...SCENE }),
        grid(SIDES, { left: EDGE, top: EDGE }, ...pieces.map((piece) => piece())),
        column({ right: EDGE, top: EDGE }, ...rows.map((box) => stack({ w: SIDE, h: PIECE }, box()))),
        row({ left: EDGE, bottom: EDGE }, ...columns.map((box) => stack({ w: PIECE, h: SIDE }, box()))),
        m.boxGetStateBtn({ right: EDGE, bottom: EDGE }),
      ),
      stack(
        { h: 128 },
        picture('CommonRes/dark')(FILL),
        m.list({ ...FILL, left: 16, right: 16, layout: 'row', gap: 16, rowsAt: 'center', selection: 'none' }),
      ),
    );
  },
);
