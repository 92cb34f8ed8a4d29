// Invites the player to move his city to his alliance.
import { ButtonBig, CommonWindow, ComPlayerHeadIcon, EMoneyButton } from '../CommonRes';
import { actions, column, component, dialog, pages, row, text } from '../form';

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
      { h: 480, frame: m.comPanel },
      row(
        { grow: true, gap: 24 },
        m.headIR(),
        column({ grow: true, gap: 6 }, m.titleStr({ style: 'heading' }), m.desStr({ lines: 4, grow: true })),
      ),
      actions(m.moveBtn({ show: m.moveType('next') }), m.costBtn({ show: m.moveType('invited') })),
    ),
);
