// What the ranks of a war between servers win.
import { ButtonBig, CommonWindow, ComRankAwardCell, TabButton } from '../CommonRes';
import { actions, component, dialog, group, list, listPanel, mask, pages, tabs, text } from '../form';

/**
 * Puts two tabs, a line of explanation and a list of awards in a window. No part but the tabs
 * depends on PageIndex: both pages share the one list and text, so their content has to be set
 * anew when the page changes.
 */
export const CSScuffleRankAwardPanel = component(
  'c3re1',
  {
    PageIndex: pages('round', 'war'),
    bgMask: mask,
    comWindow: CommonWindow,
    btnOK: ButtonBig,
    btnPage1: TabButton,
    btnPage2: TabButton,
    groupPage: group,
    lstRankAward: list(ComRankAwardCell),
    desStr_0: text,
  },
  (m) =>
    dialog(
      { h: 1060, frame: m.comWindow, behind: m.bgMask },
      m.groupPage(tabs(m.PageIndex, m.btnPage1, m.btnPage2)),
      m.desStr_0({ style: 'small', at: 'center', lines: 2, middle: true, h: 60 }),
      listPanel(m.lstRankAward),
      actions(m.btnOK({ w: 230 })),
    ),
);
