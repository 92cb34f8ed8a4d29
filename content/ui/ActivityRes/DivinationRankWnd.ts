// Who has finished the most rounds of the oracle.
import { ButtonSmall, CommonWindow, ComRankCell_2 } from '../CommonRes';
import { actions, component, dialog, emptyText, list, listPanel, mask, stack, text } from '../form';

/**
 * Stacks the ranking, the player's own row and a button in a dialog over a mask. The own row
 * stands outside the list, so it stays in sight while the list scrolls.
 */
export const DivinationRankWnd = component(
  'e3yasu',
  {
    bgMask: mask,
    comPanel: CommonWindow,
    myRankCell: ComRankCell_2,
    lstRank: list(ComRankCell_2),
    checkBtn: ButtonSmall,
    noDataStr: text,
  },
  (m) =>
    dialog(
      { w: 740, h: 1100, frame: m.comPanel, behind: m.bgMask },
      listPanel(m.lstRank, { selection: 'none' }, emptyText(m.noDataStr)),
      stack({ h: 118 }, m.myRankCell()),
      actions(m.checkBtn({ w: 240 })),
    ),
);
