// What the hunt of the dragon brings: for damage, by luck and by rank.
import { ComItemIcon, CommonWindow, ComRankBg, TabButton } from '../CommonRes';
import {
  column,
  component,
  dialog,
  FILL,
  GAP,
  group,
  list,
  listPanel,
  mask,
  pages,
  picture,
  row,
  stack,
  tabs,
  text,
} from '../form';

/**
 * Builds a dialog with three tabs over two lists, one with cells that have a title and one with
 * cells that have a rank. PageIndex shows the first list for both `damage` and `luck`, and the
 * second for `ranks`. Both kinds of cell lay out their awards with these options, so a change here
 * reaches both; `as const` keeps values such as `row` as literal types when they're spread.
 */
const AWARDS = { layout: 'row', grow: true, h: 112, gap: GAP.near, selection: 'none' } as const;

/**
 * The awards stand in a column here, so the list also names its width: 520 of the 528 that the
 * margins of 22 leave in a cell of 572.
 */
export const WorldBossAwardCell = component('lv8smr', { lstAward: list(ComItemIcon), strTitle: text }, (m) =>
  stack(
    { w: 572, h: 184 },
    picture('CommonRes/row')(FILL),
    column(
      { ...FILL, left: 22, right: 22, top: 12, bottom: 16, gap: GAP.tight },
      m.strTitle({ style: 'heading', size: 24 }),
      m.lstAward({ ...AWARDS, w: 520 }),
    ),
  ),
);

/**
 * The rank keeps a place of 96 by 76 whether its text shows or not, so the awards begin at the
 * same point in each cell. ShowRankText governs only the text; bgRank lies under it without a
 * condition.
 */
export const WorldBossDamageAwardCell = component(
  'lv8sms',
  { ShowRankText: pages('medal', 'text'), bgRank: ComRankBg, lstAward: list(ComItemIcon), txtRank: text },
  (m) =>
    stack(
      { w: 572, h: 138 },
      picture('CommonRes/row')(FILL),
      row(
        { ...FILL, left: 18, right: 18, bottom: 6, gap: GAP.near },
        stack(
          { w: 96, h: 76 },
          m.bgRank,
          m.txtRank({ style: 'number', size: 28, at: 'center', ...FILL, show: m.ShowRankText('text') }),
        ),
        m.lstAward(AWARDS),
      ),
    ),
);

/**
 * As `damage` and `luck` share lstAwards, turning the tab between them changes nothing in the
 * layout: the list itself has to be filled anew. Going to `ranks` swaps the lists.
 */
export const WorldBossAwardViewPanel = component(
  'lv8smq',
  {
    PageIndex: pages('damage', 'luck', 'ranks'),
    bgMask: mask,
    comWindow: CommonWindow,
    btnPage3: TabButton,
    btnPage2: TabButton,
    btnPage1: TabButton,
    groupTab: group,
    lstAwards: list(WorldBossAwardCell),
    lstRankAwards: list(WorldBossDamageAwardCell),
  },
  (m) =>
    dialog(
      { h: 1000, frame: m.comWindow, behind: m.bgMask() },
      m.groupTab(tabs(m.PageIndex, m.btnPage1, m.btnPage2, m.btnPage3)),
      stack(
        { grow: true },
        column(
          { ...FILL, show: m.PageIndex('damage', 'luck') },
          listPanel(m.lstAwards, { selection: 'none' }),
        ),
        column({ ...FILL, show: m.PageIndex('ranks') }, listPanel(m.lstRankAwards, { selection: 'none' })),
      ),
    ),
);
