// A goal of the whole world, with arrows to the others; below, the player's own part in it.
import { ButtonSmall, CloseButton, ComItemIcon, CommGreenBar, ComRedDot, TitleLabel_2 } from '../CommonRes';
import {
  area,
  type Box,
  button,
  column,
  component,
  FILL,
  GAP,
  list,
  loader,
  mask,
  movie,
  type PagesPiece,
  type Part,
  pages,
  picture,
  place,
  row,
  SCENE,
  spare,
  stack,
  text,
} from '../form';

/** What comes with the goal once it's reached. */
export const MilestoneLockBtn = button(
  'gmp2o',
  { loadIcon: loader, loadTitle: spare(loader), loadLv: spare(loader) },
  (m) => stack({ w: 88, h: 88 }, picture('CommonRes/dark')(FILL), m.loadIcon({ w: 68, h: 68 })),
);

/**
 * One arrow picture serves both directions: the page 'last' shows it turned by half a circle. The
 * red dot hangs 6 units over the corner and shows on the second page of ShowRedDot, as pages given
 * by number count from 0.
 */
export const MilestoneNextBtn = button(
  'bz88t',
  { ShowRedDot: pages(2), Arrow: pages('next', 'last'), redDot: ComRedDot },
  (m) =>
    stack(
      { w: 72, h: 72 },
      picture('CommonRes/dark')(FILL),
      picture('CommonRes/arrow')({ w: 40, h: 40, show: m.Arrow('next') }),
      picture('CommonRes/arrow')({ w: 40, h: 40, rotation: 180, show: m.Arrow('last') }),
      m.redDot({ right: -6, top: -6, show: m.ShowRedDot(1) }),
    ),
);

/**
 * Side of a chest's square, also the height of the place around it; the award lists beside it are
 * 112, so the chest decides how tall the row is.
 */
const CHEST = 116;
/**
 * Both award lists use this, so the world's row and the player's stay alike. The list grows into
 * what the 164 wide chest place leaves. Without "as const", 'row' and 'none' would widen to plain
 * strings.
 */
const AWARDS = { layout: 'row', grow: true, h: 112, gap: 12, selection: 'none' } as const;

/** A chest that shines while it can be opened. */
const chest = (state: PagesPiece, light: Part, look: Part[], tap: Part, point: Part): Box =>
  stack({ w: CHEST, h: CHEST }, light, ...look, tap, {
    ...stack({ w: 32, h: 32, right: 0, top: 0, show: state(1) }, point),
  });

/**
 * Each half has its own state, getState for the world's chest and getState_2 for the player's, so
 * one can be taken while the other is still ready. Members marked spare (loadTitle, desStr_3) are
 * declared but get no place in the layout below.
 */
export const MilestoneMainCell = component(
  '9rwk5',
  {
    isLock: pages('none', 'ahead', 'open'),
    jinDuState: pages('counts', 'ranks', 'unused', 'over', 'ahead'),
    taskType: pages('deeds', 'ranks'),
    getState: pages('none', 'ready', 'taken'),
    getState_2: pages('none', 'ready', 'taken'),
    loadTitle: spare(loader),
    loadBg: loader,
    addAttrIcon: loader,
    awardList: list(ComItemIcon),
    awardList_2: list(ComItemIcon),
    loadGetIcon: loader,
    animotionGroup: place,
    clickGetGroup: area,
    redDot: ComRedDot,
    animotionGroup_2: place,
    clickGetGroup_2: area,
    redDot_2: ComRedDot,
    progressbar: CommGreenBar,
    progressbar_2: CommGreenBar,
    lockBtn: MilestoneLockBtn,
    leftBtn: MilestoneNextBtn,
    rightBtn: MilestoneNextBtn,
    checkAwardBtn: ButtonSmall,
    closeBtn: CloseButton,
    titleCell: TitleLabel_2,
    titleCell_2: TitleLabel_2,
    desStr_0: text,
    desStr_1: text,
    desStr_2: text,
    desStr_3: spare(text),
    desStr_4: text,
    checkRank: ButtonSmall,
    titleStr: text,
    jinDuStr: text,
  },
  (m) => {
    // The order matters: the shade lies over the backdrop and under the texts, which keeps light
    // letters readable on a bright picture. The texts are held at the bottom, so a second line of
    // desStr_0 pushes upwards, not out of the scene.
    const scene = stack(
      { h: 300 },
      m.loadBg({ ...FILL, ...SCENE }),
      picture('CommonRes/shade')({ left: 0, right: 0, bottom: 0, h: 112 }),
      m.addAttrIcon({ left: 16, top: 16, w: 76, h: 76, url: 'milestoneGift_png' }),
      m.lockBtn({ right: 16, top: 16, show: m.isLock('ahead', 'open') }),
      column(
        { left: 24, right: 24, bottom: 14, gap: 4 },
        m.desStr_0({ style: 'light', lines: 2, middle: true, at: 'center' }),
        m.desStr_1({ style: 'number', size: 26, at: 'center' }),
      ),
    );
    // Page 1 of Arrow is 'last', the turned arrow, so the left button starts out pointing back,
    // while the right one is given no start page. Both are 72 wide, which keeps the text between
    // them in the middle.
    const ways = row(
      { h: 76, gap: GAP.near },
      m.leftBtn({ start: { Arrow: 1 } }),
      m.jinDuStr({ style: 'heading', size: 26, at: 'center', grow: true }),
      m.rightBtn,
    );
    // The bar and the ranks button share one place, and taskType decides: the bar belongs to
    // 'deeds', the button to 'ranks'. The bar also depends on jinDuState, which leaves it out on
    // 'unused' and 'ahead'. In the chest, the light and the touch area exist only while getState
    // is 'ready', and the area comes after the icon so that it lies on top. The icon gets no
    // picture here, unlike the player's chest.
    const world = column(
      { gap: GAP.near },
      m.titleCell({ align: 'center' }),
      m.desStr_2({ lines: 2, middle: true, at: 'center' }),
      stack(
        { h: 66 },
        m.progressbar({ w: 600, show: [m.taskType('deeds'), m.jinDuState('counts', 'ranks', 'over')] }),
        m.checkRank({ w: 240, title: '@21082', show: m.taskType('ranks') }),
      ),
      row(
        { gap: GAP.near },
        m.awardList(AWARDS),
        stack(
          { w: 164, h: CHEST },
          chest(
            m.getState,
            m.animotionGroup({ show: m.getState('ready') }),
            [m.loadGetIcon({ w: 96, h: 96 })],
            m.clickGetGroup({ show: m.getState('ready') }),
            m.redDot(FILL),
          ),
          m.checkAwardBtn(),
        ),
      ),
    );
    // The player's chest has a picture for each state: three loaders stand in one spot and the
    // page number picks both name and visibility, so page 2, 'taken', shows milestoneGet_2_png. A
    // new page in getState_2 would need a picture of its own and a place in this array.
    const own = column(
      { gap: GAP.near },
      m.titleCell_2({ align: 'center' }),
      m.desStr_4({ at: 'center' }),
      m.progressbar_2({ w: 600, align: 'center' }),
      row(
        { gap: GAP.near },
        m.awardList_2(AWARDS),
        stack(
          { w: 164, h: CHEST },
          chest(
            m.getState_2,
            m.animotionGroup_2({ show: m.getState_2('ready') }),
            [0, 1, 2].map((page) =>
              loader({ w: 96, h: 96, url: `milestoneGet_${page}_png`, show: m.getState_2(page) }),
            ),
            m.clickGetGroup_2({ show: m.getState_2('ready') }),
            m.redDot_2(FILL),
          ),
        ),
      ),
    );
    // The panel starts 24 down so that the title, 76 high from the top, straddles its edge. The
    // title reaches 12 units into the column, which starts at 64, and therefore has to come after
    // it.
    return stack(
      { w: 700, h: 1130 },
      picture('CommonRes/panel')({ ...FILL, top: 24 }),
      column({ left: 40, right: 40, top: 64, bottom: 40, gap: GAP.near }, scene, ways, world, own),
      picture('CommonRes/title')({ w: 480, top: 0, h: 76 }),
      m.titleStr({ style: 'title', at: 'center', w: 360, top: 16 }),
      m.closeBtn({ right: -6, top: 8 }),
    );
  },
);

/**
 * Only the cell fades in, over 200 ms; the mask behind it is there at once.
 */
export const MilestoneMainWnd = component(
  '9rwk0',
  { sprMask: mask, milestoneMainCell: MilestoneMainCell, playMove: movie },
  (m) => {
    // Made once and used twice, so that the fade acts on the very piece that stands in the stack.
    const cell = m.milestoneMainCell();
    return stack(
      { w: 750, h: 1334 },
      m.sprMask,
      cell,
      m.playMove({ box: cell, property: 'alpha', at: 0, lasts: 200, from: 0, to: 1 }),
    );
  },
);
