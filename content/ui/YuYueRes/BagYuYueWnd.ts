// The bag of rewards that wait for the game's opening.
import { ComAwardIcon, CommonWindow } from '../CommonRes';
import { component, dialog, FILL, list, listPanel, mask, text } from '../form';

/**
 * Lays the rewards out in a grid of four columns inside the common window's frame; noDes goes to
 * the same panel as a centred text that takes no touches.
 */
export const BagYuYueWnd = component(
  'qao64',
  { bgMask: mask, comWindow: CommonWindow, awardList: list(ComAwardIcon), noDes: text },
  (m) =>
    dialog(
      { h: 900, frame: m.comWindow, behind: m.bgMask },
      listPanel(
        m.awardList,
        { layout: 'grid', columns: 4, gap: 14 },
        m.noDes({ ...FILL, style: 'light', at: 'center', middle: true, untouchable: true }),
      ),
    ),
);
