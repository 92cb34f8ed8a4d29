// Who has given most to the realm, and what that brings.
import { CommonTabWindow, ComRankCell_2, ComRankCell_3, TabButton } from '../CommonRes';
import { column, component, dialog, FILL, list, listPanel, pages, stack, tabs, text } from '../form';

/**
 * Switches between two pages in one window. Both columns fill the same stack and PageIndex shows
 * one of them, so changing tabs moves nothing else. Each page has a list of its own with its own
 * kind of cell, and the player's own rank uses the cell of the ranking and is seen only there.
 */
export const EmperorDonateRandWnd = component(
  'cyqn61',
  {
    PageIndex: pages('ranking', 'rewards'),
    btnPage1: TabButton,
    btnPage2: TabButton,
    comPanel: CommonTabWindow,
    desStr: text,
    lstAwards: list(ComRankCell_3),
    lstRank: list(ComRankCell_2),
    myRankCell: ComRankCell_2,
  },
  (m) =>
    dialog(
      { h: 1120, w: 740, frame: m.comPanel },
      tabs(m.PageIndex, m.btnPage1, m.btnPage2),
      stack(
        { grow: true },
        column(
          { ...FILL, gap: 8, show: m.PageIndex('ranking') },
          listPanel(m.lstRank, { empty: '@court.noDonors', left: 4, right: 4 }),
          m.myRankCell({ align: 'center' }),
        ),
        column(
          { ...FILL, gap: 8, show: m.PageIndex('rewards') },
          m.desStr({ style: 'small', at: 'center', lines: 2, middle: true }),
          listPanel(m.lstAwards, { left: 4, right: 4 }),
        ),
      ),
    ),
);
