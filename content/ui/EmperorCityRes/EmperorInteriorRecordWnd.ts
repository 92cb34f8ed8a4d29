// The chronicle of the realm: who reigned, what was decreed, who made trouble.
import { CommonTabWindow, EmperorGiftRecordCell, TabButton } from '../CommonRes';
import { component, dialog, list, listPanel, pages, tabs } from '../form';

export const EmperorInteriorRecordWnd = component(
  'cmwyze',
  {
    PageIndex: pages('decrees', 'trouble'),
    btnPage1: TabButton,
    btnPage2: TabButton,
    comPanel: CommonTabWindow,
    list: list(EmperorGiftRecordCell),
  },
  (m) =>
    dialog(
      { h: 1000, w: 740, frame: m.comPanel },
      tabs(m.PageIndex, m.btnPage1, m.btnPage2),
      listPanel(m.list, { empty: '@23088', left: 4, right: 4 }),
    ),
);
