// Who has visited the player's city.
import { CommonWindow } from '../CommonRes';
import { component, dialog, FILL, list, mask, pages, picture, stack, text } from '../form';

export const FriendLogCell = component(
  'xphpo',
  { IsDoubleLine: pages('odd', 'even'), txtInfo: text },
  ({ IsDoubleLine, txtInfo }) =>
    stack(
      { w: 590, h: 72 },
      picture('CommonRes/well')({ ...FILL, show: IsDoubleLine('even') }),
      txtInfo({ size: 22, lines: 2, middle: true, markup: true, ...FILL, left: 14, right: 14 }),
    ),
);

export const FriendLogPanel = component(
  'xphpn',
  { bgMask: mask, comPanel: CommonWindow, desStr: text, lstLog: list(FriendLogCell) },
  (m) =>
    dialog(
      { h: 860, frame: m.comPanel, behind: m.bgMask },
      m.desStr({ style: 'small', at: 'center', lines: 2, middle: true }),
      m.lstLog({ grow: true, gap: 4, rowsAt: 'center' }),
    ),
);
