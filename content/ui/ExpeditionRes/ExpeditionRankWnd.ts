// Who has come farthest, and who took the famous checkpoints first.
import {
  ButtonSmall,
  CMTitleLabel,
  ComItemIcon,
  CommonFullScreenWnd,
  ComPlayerHeadIcon,
  TabButton,
} from '../CommonRes';
import { laurel } from '../CommonRes/labels';
import {
  column,
  component,
  emptyText,
  FILL,
  fullScreen,
  group,
  list,
  listPanel,
  loader,
  pages,
  picture,
  row,
  stack,
  tabs,
  text,
} from '../form';

/**
 * A window with two tabs shows either a ranking, with the player's own row beneath it, or a list
 * of first victories. This cell serves the ranking and the own row alike. rankindex drives both
 * the laurel and the frame of the own row, and as it holds one page at a time, a cell marked 'own'
 * is not marked 'first' as well. Inside, 614 less the fixed parts and three gaps leaves 266 for
 * the names, which is why a name may take two lines.
 */
export const ExpeditionAllRankCell = component(
  'u1581b',
  {
    rankindex: pages('others', 'first', 'second', 'third', 'own'),
    cellBg: loader,
    indexIcon: loader,
    userIcon: ComPlayerHeadIcon,
    indexLabel: text,
    nameLabel: text,
    checkPointStr: text,
    timeStr: text,
    chapterNameStr: text,
  },
  (m) =>
    stack(
      { w: 650, h: 146 },
      picture('CommonRes/row')(FILL),
      m.cellBg(FILL),
      picture('CommonRes/selected')({ ...FILL, show: m.rankindex('own') }),
      row(
        { ...FILL, left: 16, right: 20, top: 8, bottom: 12, gap: 8 },
        stack(
          { w: 78, h: 76 },
          m.indexIcon({ w: 2, h: 2 }),
          laurel(m.rankindex),
          m.indexLabel({ style: 'number', size: 24, at: 'center', ...FILL }),
        ),
        m.userIcon({ w: 96, h: 96 }),
        column(
          { grow: true, gap: 2, justify: 'center' },
          m.nameLabel({ style: 'heading', size: 24, lines: 2, middle: true, h: 54 }),
          m.chapterNameStr({ style: 'small' }),
          m.timeStr({ style: 'small' }),
        ),
        m.checkPointStr({ style: 'heading', size: 24, w: 150, at: 'right', lines: 2, middle: true }),
      ),
    ),
);

/**
 * The insets leave 164 of the height; the row takes 108 and the gap 8, so the title has 48. The
 * name grows between the portrait and the items, and a long one wraps without moving the items or
 * the button. The item list is just 104 wide, so it has no room for a second icon of that size.
 */
export const FirstPassRankCell = component(
  'u1581e',
  {
    userIcon: ComPlayerHeadIcon,
    titleCell: CMTitleLabel,
    getBtn: ButtonSmall,
    list: list(ComItemIcon),
    playerNameStr: text,
  },
  (m) =>
    stack(
      { w: 650, h: 190 },
      picture('CommonRes/row')(FILL),
      column(
        { ...FILL, left: 18, right: 18, top: 10, bottom: 16, gap: 8 },
        m.titleCell({ align: 'center' }),
        row(
          { gap: 14, h: 108 },
          m.userIcon({ w: 92, h: 92 }),
          m.playerNameStr({ style: 'heading', size: 24, lines: 2, middle: true, grow: true }),
          m.list({ w: 104, h: 104, layout: 'row', gap: 8, selection: 'none' }),
          m.getBtn({ purpose: 'claim' }),
        ),
      ),
    ),
);

/**
 * Both views fill the same stack, and uiType shows one of them, so neither needs room beside the
 * other. The own row sits in the column of the ranks and vanishes with it. The text for an empty
 * ranking is bound to the page 'ranks' too, since it must not appear over the other list. The tabs
 * are handed over as tButton1, then tButton2, the reverse of the order in the record; swapping
 * them would swap the tabs on screen.
 */
export const ExpeditionRankWnd = component(
  'u1581a',
  {
    uiType: pages('ranks', 'fame'),
    comPanel: CommonFullScreenWnd,
    myRankCell: ExpeditionAllRankCell,
    allRankList: list(ExpeditionAllRankCell),
    firstPassList: list(FirstPassRankCell),
    noDateStr: text,
    tButton2: TabButton,
    tButton1: TabButton,
    menuGroup: group,
  },
  (m) =>
    fullScreen(
      m.comPanel,
      m.menuGroup(tabs(m.uiType, m.tButton1, m.tButton2)),
      stack(
        { grow: true },
        column(
          { ...FILL, gap: 16, show: m.uiType('ranks') },
          listPanel(m.allRankList, {}, emptyText(m.noDateStr, m.uiType('ranks'))),
          m.myRankCell({ align: 'center' }),
        ),
        column({ ...FILL, show: m.uiType('fame') }, listPanel(m.firstPassList)),
      ),
    ),
);
