// What one famous city brings those who take and hold it.
import { CommonWindow, TabButton } from '../CommonRes';
import {
  column,
  component,
  dialog,
  FILL,
  group,
  inPanel,
  list,
  mask,
  pages,
  picture,
  stack,
  tabs,
  text,
} from '../form';
import { MCAwardCell, MCBuffListCell } from './cityAwards';

/**
 * Spreads three tabs over two lists. The pages 'taken' and 'held' share scList, so its rows must
 * be replaced when switching between them, while 'buffs' hides it and shows a description with
 * buffList below. The buttons are passed in the order of the pages, which differs from the order
 * in which the parts are declared.
 */
export const McAwardAllWnd = component(
  'egbbdx',
  {
    tabType: pages('taken', 'held', 'buffs'),
    bgMask: mask,
    comWindow: CommonWindow,
    tab_buffAward: TabButton,
    tab_zlAward: TabButton,
    tab_scAward: TabButton,
    tabGroup: group,
    scList: list(MCAwardCell),
    buffList: list(MCBuffListCell),
    txtBuffDesc: text,
  },
  (m) =>
    dialog(
      { h: 1120, frame: m.comWindow, behind: m.bgMask },
      m.tabGroup(tabs(m.tabType, m.tab_scAward, m.tab_zlAward, m.tab_buffAward)),
      stack(
        { grow: true },
        picture('CommonRes/nightPanel')(FILL),
        inPanel(m.scList, { show: m.tabType('taken', 'held') }),
        column(
          { ...FILL, show: m.tabType('buffs') },
          m.txtBuffDesc({ style: 'light', at: 'center', lines: 2, middle: true, h: 76 }),
          stack({ grow: true }, inPanel(m.buffList, { top: 0 })),
        ),
      ),
    ),
);
