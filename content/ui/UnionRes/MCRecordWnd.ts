// The chronicle of the alliance and its famous cities: what it lost with them, and what was handed out.
import { CommonWindow, EmperorGiftRecordCell, TabButton } from '../CommonRes';
import { component, dialog, emptyText, group, list, listPanel, mask, pages, tabs, text } from '../form';

export const MCRecordWnd = component(
  'r5b9eu',
  {
    tabType: pages('lost', 'given'),
    ShowList: pages('no', 'yes'),
    bgMask: mask,
    comWindow: CommonWindow,
    tab_fpBtn: TabButton,
    tab_sxBtn: TabButton,
    tabGroup: group,
    list: list(EmperorGiftRecordCell),
    noDataStr: text,
  },
  (m) =>
    dialog(
      { h: 980, frame: m.comWindow, behind: m.bgMask },
      m.tabGroup(tabs(m.tabType, m.tab_sxBtn, m.tab_fpBtn)),
      listPanel(m.list, {}, emptyText(m.noDataStr, m.ShowList('no'))),
    ),
);
