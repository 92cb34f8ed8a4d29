// What the war for the famous cities brings, before it begins.
import { CMTitleLabel, CommonWindow, TabButton, TeShuMCAwardCell } from '../CommonRes';
import {
  component,
  dialog,
  FILL,
  group,
  inPanel,
  list,
  mask,
  pages,
  picture,
  spare,
  stack,
  tabs,
  text,
} from '../form';
import { MCAwardCell, MCBuffListCell } from './cityAwards';

/**
 * Shows awards on three tabs, each with its own list in the same panel. The cell here lets one
 * list mix headings and awards: hideType names the part that is shown, not one that is hidden. Its
 * height of 328 is that of an award, also on the two heading pages.
 */
export const CheckMCAwardCell = component(
  'egbbe0',
  {
    hideType: pages('award', 'title', 'second'),
    awardCell: MCAwardCell,
    titleCell: CMTitleLabel,
    titleCell_2: CMTitleLabel,
  },
  (m) =>
    stack(
      { w: 570, h: 328 },
      m.awardCell({ ...FILL, show: m.hideType('award') }),
      m.titleCell({ top: 4, show: m.hideType('title') }),
      m.titleCell_2({ top: 4, w: 300, start: { bgType: 2 }, show: m.hideType('second') }),
    ),
);

/**
 * The order given to tabs() matches the pages: tab_gzAward opens treasures, tab_ptAward awards and
 * tab_buffAward buffs. The members are declared the other way round, so go by the call.
 */
export const CheckMcAwardWnd = component(
  'egbbdz',
  {
    tabType: pages('treasures', 'awards', 'buffs'),
    bgMask: mask,
    comWindow: CommonWindow,
    tab_buffAward: TabButton,
    tab_ptAward: TabButton,
    tab_gzAward: TabButton,
    tabGroup: group,
    ptList: list(CheckMCAwardCell),
    txList: list(TeShuMCAwardCell),
    buffList: list(MCBuffListCell),
    desStr_0: text,
    noDataDes: spare(text),
    txtBuffDesc: text,
  },
  (m) => {
    // Both descriptions fill the same place and must look alike.
    const about = { style: 'small', at: 'center', lines: 2, middle: true, ...FILL } as const;
    // The first two tabs share desStr_0, so its text must change with the tab; buffs has a text of
    // its own.
    return dialog(
      { h: 1120, frame: m.comWindow, behind: m.bgMask },
      m.tabGroup(tabs(m.tabType, m.tab_gzAward, m.tab_ptAward, m.tab_buffAward)),
      stack(
        { h: 60 },
        m.desStr_0({ ...about, show: m.tabType('treasures', 'awards') }),
        m.txtBuffDesc({ ...about, show: m.tabType('buffs') }),
      ),
      stack(
        { grow: true },
        picture('CommonRes/nightPanel')(FILL),
        inPanel(m.txList, { show: m.tabType('treasures') }),
        inPanel(m.ptList, { show: m.tabType('awards') }),
        inPanel(m.buffList, { show: m.tabType('buffs') }),
      ),
    );
  },
);
