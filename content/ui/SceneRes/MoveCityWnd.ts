// Invites the player to move his city to his alliance.
import { ButtonBig, CommonWindow, ComPlayerHeadIcon, EMoneyButton } from '../CommonRes';
import { column, component, dialog, pages, row, stack, text } from '../form';

/**
 * Sets the player's head beside a title and up to four lines of text, in a window 400 high. Both
 * buttons share one place below, and moveType decides between them: 'next' shows moveBtn,
 * 'invited' shows costBtn, so they never overlap.
 */
export const MoveCityWnd = component(
  'iperjc',
  {
    moveType: pages('next', 'invited'),
    comPanel: CommonWindow,
    titleStr: text,
    desStr: text,
    headIR: ComPlayerHeadIcon,
    moveBtn: ButtonBig,
    costBtn: EMoneyButton,
  },
  (m) =>
    dialog(
      { h: 400, frame: m.comPanel },
      row(
        { grow: true, gap: 24 },
        m.headIR(),
        column({ grow: true, gap: 6 }, m.titleStr({ style: 'heading' }), m.desStr({ lines: 4, grow: true })),
      ),
      stack({ h: 84 }, m.moveBtn({ show: m.moveType('next') }), m.costBtn({ show: m.moveType('invited') })),
    ),
);
