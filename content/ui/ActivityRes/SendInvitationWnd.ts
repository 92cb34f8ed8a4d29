// The player's own code for friends.
import { ButtonBig, ButtonSmall, CMTitleLabel, CommonWindow } from '../CommonRes';
import { component, dialog, FILL, GAP, mask, pages, picture, row, stack, text } from '../form';

export const SendInvitationWnd = component(
  'p5evpt',
  {
    minGame: pages('minigame', 'others'),
    bgMask: mask,
    comWindow: CommonWindow,
    copyBtn: ButtonSmall,
    btn: ButtonBig,
    desCell_0: CMTitleLabel,
    desCell_1: CMTitleLabel,
    desStr_0: text,
    desStr_1: text,
  },
  (m) =>
    dialog(
      { frame: m.comWindow, behind: m.bgMask, gap: GAP.far },
      m.desStr_0({ at: 'center', lines: 3, middle: true }),
      m.desCell_0({ align: 'center' }),
      row(
        { h: 68, gap: GAP.near },
        stack(
          { grow: true, h: 60 },
          picture('CommonRes/input')(FILL),
          m.desStr_1({ style: 'heading', size: 30, at: 'center', ...FILL, left: 12, right: 12 }),
        ),
        m.copyBtn({ w: 170 }),
      ),
      m.desCell_1({ align: 'center' }),
      m.btn({ w: 280, align: 'center', purpose: 'main' }),
    ),
);
