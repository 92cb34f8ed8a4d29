// An alliance invites somebody who has none.
import { ButtonSmall, CommonWindow, ComPlayerHeadIcon } from '../CommonRes';
import { actions, component, dialog, mask, text } from '../form';
import { who } from './who';

/**
 * Hands a head, a heading and a text of two lines to the shared who() block and puts one main
 * button below it. The mask lies behind the dialog, and the common window serves as its frame.
 */
export const RandomJoinUnionWnd = component(
  'f3dodq',
  {
    bgMask: mask,
    comWindow: CommonWindow,
    joinBtn: ButtonSmall,
    headIR: ComPlayerHeadIcon,
    desStr_0: text,
    desStr_1: text,
  },
  (m) =>
    dialog(
      { frame: m.comWindow, behind: m.bgMask },
      who(m.headIR, m.desStr_0({ style: 'heading' }), m.desStr_1({ lines: 2 })),
      actions(m.joinBtn({ purpose: 'main' })),
    ),
);
