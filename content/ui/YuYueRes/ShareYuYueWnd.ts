// Rewards for sharing the game before it opens.
import { ButtonBig, ButtonSmall, ComItemIcon, CommonWindow } from '../CommonRes';
import { actions, component, dialog, list, listPanel, mask, strip, text } from '../form';

/**
 * Builds a list of reward cells above one action button in the common window's frame; a cell puts
 * its button at the end of a strip of item icons. The cell must be declared first, since the
 * window uses it while the module loads.
 */
export const ShareAwardCell = component(
  'qao63',
  { list: list(ComItemIcon), des: text, getBtn: ButtonBig },
  (m) =>
    strip(
      { w: 560, h: 190, title: m.des, end: m.getBtn({ w: 150 }) },
      m.list({ h: 110, gap: 8, layout: 'row' }),
    ),
);

export const ShareYuYueWnd = component(
  'qao62',
  { bgMask: mask, comWindow: CommonWindow, awardList: list(ShareAwardCell), shareBtn: ButtonSmall },
  (m) =>
    dialog(
      { h: 900, frame: m.comWindow, behind: m.bgMask },
      listPanel(m.awardList, { gap: 10 }),
      actions(m.shareBtn({ w: 240, h: 76 })),
    ),
);
