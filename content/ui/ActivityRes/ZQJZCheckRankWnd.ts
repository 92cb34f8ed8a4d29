// What the places of a contest win: players, and their alliances.
import { ButtonBig, CommonWindow, TabButton } from '../CommonRes';
import { component, dialog, group, list, listPanel, mask, pages, tabs, text } from '../form';
import { ZQJZCheckRankCell } from './shared';

/**
 * Builds a dialog with two tabs, one list, a note and a button. tabType only marks which tab is
 * on: players and alliances share the list and the note, and no layer is hidden or shown. Turning
 * the tab therefore needs both filled anew.
 */
export const ZQJZCheckRankWnd = component(
  'nr3xi5',
  {
    tabType: pages('players', 'alliances'),
    bgMask: mask,
    comWindow: CommonWindow,
    closeBtn: ButtonBig,
    btnType_1: TabButton,
    btnType_0: TabButton,
    tabGroup: group,
    list: list(ZQJZCheckRankCell),
    desStr: text,
  },
  (m) =>
    dialog(
      { h: 1060, frame: m.comWindow, behind: m.bgMask },
      m.tabGroup(tabs(m.tabType, m.btnType_0, m.btnType_1)),
      listPanel(m.list),
      m.desStr({ style: 'small', at: 'center', lines: 2, middle: true }),
      m.closeBtn({ align: 'center', purpose: 'yes' }),
    ),
);
