// What one writes to somebody whose friend one wants to be.
import { ButtonBig, CommonWindow } from '../CommonRes';
import { component, dialog, FILL, field, input, mask, pages, stack, text } from '../form';

export const FriendsApplyWnd = component(
  'kgmh9',
  {
    ShowPromptInfo: pages('no', 'yes'),
    maskBg: mask,
    titleBg: CommonWindow,
    sendBtn: ButtonBig,
    inputField: input,
    hitLabel: text,
    desStr: text,
  },
  (m) =>
    dialog(
      { h: 460, frame: m.titleBg, behind: m.maskBg, gap: 24 },
      m.desStr({ lines: 2, middle: true, at: 'center' }),
      stack(
        { grow: true },
        field(FILL),
        m.hitLabel({
          style: 'small',
          lines: 3,
          ...FILL,
          left: 18,
          right: 18,
          top: 14,
          bottom: 14,
          untouchable: true,
          show: m.ShowPromptInfo('yes'),
        }),
        m.inputField({ lines: 3, ...FILL, left: 18, right: 18, top: 14, bottom: 14 }),
      ),
      m.sendBtn({ align: 'center' }),
    ),
);
