// What the places among the mightiest win.
import { ButtonBig, CommonWindow, ComRankAwardCell } from '../CommonRes';
import { component, dialog, list, listPanel, mask, text } from '../form';

/**
 * Stacks a list of rewards, a centred text of up to two lines and a button in a dialog 742 wide.
 * The list can't be selected from, and the text and the button stay in place below it.
 */
export const TopKingRankAwardPanel = component(
  'f3czv3',
  {
    bgMask: mask,
    comWindow: CommonWindow,
    closeBtn: ButtonBig,
    awardList: list(ComRankAwardCell),
    desStr: text,
  },
  (m) =>
    dialog(
      { w: 742, h: 1000, frame: m.comWindow, behind: m.bgMask },
      listPanel(m.awardList, { selection: 'none' }),
      m.desStr({ style: 'small', at: 'center', lines: 2, middle: true }),
      m.closeBtn({ align: 'center', purpose: 'yes' }),
    ),
);
