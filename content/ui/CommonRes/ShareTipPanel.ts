// Offers to share for a reward.
import { component, dialog, mask, row, text } from '../form';
import { ButtonBig } from './buttons';
import { CommonWindow } from './frames';
import { BtnShare_2 } from './signs';

export const ShareTipPanel = component(
  'hm81aq',
  {
    bgMask: mask,
    btnCancel: ButtonBig,
    commonPanel: CommonWindow,
    label: text,
    shareBtn: BtnShare_2,
  },

  (m) =>
    dialog(
      { h: 400, frame: m.commonPanel, behind: m.bgMask },
      m.label({ size: 26, lines: 4, at: 'center', grow: true, markup: true }),
      row({ gap: 40, justify: 'center' }, m.btnCancel(), m.shareBtn({ w: 220, h: 76 })),
    ),
);
