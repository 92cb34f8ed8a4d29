// The ranks of a contest of servers, and what they win.
import { ButtonBig, CommonWindow, ComRankCell_4, TabButton } from '../CommonRes';
import {
  column,
  component,
  dialog,
  FILL,
  group,
  list,
  listPanel,
  mask,
  pages,
  stack,
  tabs,
  text,
} from '../form';
import { ZQJZCheckRankCell } from './shared';

/**
 * Switches one window between two lists that fill the same space, with tabType as the shared
 * state. The names of the lists don't follow the pages: awardList belongs to 'ranking', with the
 * player's own place below it, and list belongs to 'rewards', under a line of text. Button 0 is
 * given first to match the first page, though it's declared second.
 */
export const KuaFuCheckRankWnd = component(
  'rcjtui',
  {
    tabType: pages('ranking', 'rewards'),
    bgMask: mask,
    comWindow: CommonWindow,
    myRankCell: ComRankCell_4,
    closeBtn: ButtonBig,
    btnType_1: TabButton,
    btnType_0: TabButton,
    tabGroup: group,
    list: list(ZQJZCheckRankCell),
    awardList: list(ComRankCell_4),
    desStr: text,
  },
  (m) =>
    dialog(
      { h: 1120, w: 740, frame: m.comWindow, behind: m.bgMask },
      m.tabGroup(tabs(m.tabType, m.btnType_0, m.btnType_1)),
      stack(
        { grow: true },
        column(
          { ...FILL, gap: 8, show: m.tabType('ranking') },
          listPanel(m.awardList, { left: 4, right: 4 }),
          m.myRankCell({ align: 'center' }),
        ),
        column(
          { ...FILL, gap: 8, show: m.tabType('rewards') },
          m.desStr({ style: 'small', at: 'center' }),
          listPanel(m.list, { left: 4, right: 4 }),
        ),
      ),
      m.closeBtn({ align: 'center', purpose: 'yes' }),
    ),
);
