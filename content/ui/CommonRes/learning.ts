// The panel in which a talent is learned, one level or as many as there are points: the player's, or the smiths'.
import {
  actions,
  type Box,
  type ComponentPiece,
  dialog,
  FILL,
  mask,
  pages,
  picture,
  row,
  stack,
  text,
} from '../form';
import { ButtonBig, ButtonSmall, CommGreenBar, CommonWindow } from './index';

/**
 * Keeps the members and the layout of the learning panel apart, so that a window can declare this
 * map and hand the resulting members to learningDialog together with its own emblem. ViewModel
 * then switches between the two states: 'open' offers the step to the next level, 'highest' and
 * 'closed' explain and offer btnOK.
 */
export const learningMembers = {
  ViewModel: pages('open', 'highest', 'closed'),
  bgMask: mask,
  comPanel: CommonWindow,
  bar: CommGreenBar,
  btnOneKey: ButtonSmall,
  btnUpgrade: ButtonBig,
  btnOK: ButtonBig,
  txtDesc: text,
  txtCurLev: text,
  txtNextLev: text,
  txtUnlock: text,
};

/**
 * The emblem is a separate argument because it is not in the shared map. Picture, description and
 * bar stay on every page, while txtUnlock and btnOK replace the levels and both learning buttons.
 */
export const learningDialog = (m: typeof learningMembers, iconCollege: ComponentPiece): Box =>
  dialog(
    { frame: m.comPanel, behind: m.bgMask },
    stack({ h: 176 }, iconCollege({ untouchable: true })),
    m.txtDesc({ lines: 3, at: 'center', middle: true }),
    row(
      { gap: 16, justify: 'center', show: m.ViewModel('open') },
      m.txtCurLev({ style: 'heading', w: 150, at: 'right' }),
      picture('CommonRes/arrow')({ w: 44, h: 44 }),
      m.txtNextLev({ style: 'heading', w: 150 }),
    ),
    stack({ h: 36 }, m.bar(FILL)),
    m.txtUnlock({
      style: 'small',
      at: 'center',
      lines: 2,
      middle: true,
      show: m.ViewModel('highest', 'closed'),
    }),
    actions(
      m.btnOneKey({ w: 200, h: 76, show: m.ViewModel('open') }),
      m.btnUpgrade({ show: m.ViewModel('open') }),
      m.btnOK({ purpose: 'other', show: m.ViewModel('highest', 'closed') }),
    ),
  );
