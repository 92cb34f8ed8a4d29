// One office: who holds it, what it brings him, and when it can be given again.
import { ButtonSmall, ComAttrCell_0, CommonWindow } from '../CommonRes';
import { column, component, dialog, GAP, list, pages, row, text } from '../form';
import { EmperorOfficalIcon } from './shared';

/**
 * Shows an office in a dialog: its icon beside a text and a list of attributes, then a line for
 * the time and the buttons. Type decides which buttons appear: 'held' brings up playerInfoBtn,
 * chatBtn and outgoingBtn, while appointBtn has no condition and stays on the other pages too. The
 * upper row is 210 high, which holds the 202 high icon, and the 76 + 114 = 190 of text and list
 * with 20 left for the gap.
 */
export const EmperorOfficeInfoWnd = component(
  'f9l9qm',
  {
    Type: pages('vacant', 'held', 'unused', 'unused_2'),
    appointBtn: ButtonSmall,
    chatBtn: ButtonSmall,
    comPanel: CommonWindow,
    desStr: text,
    jobCell: EmperorOfficalIcon,
    list: list(ComAttrCell_0),
    outgoingBtn: ButtonSmall,
    playerInfoBtn: ButtonSmall,
    timeStr: text,
  },
  (m) =>
    dialog(
      { frame: m.comPanel },
      row(
        { gap: GAP.far, h: 210 },
        m.jobCell,
        column(
          { grow: true, gap: GAP.tight, justify: 'center' },
          m.desStr({ style: 'heading', lines: 2, middle: true, h: 76 }),
          m.list({ w: 400, h: 114, gap: 0, selection: 'none' }),
        ),
      ),
      m.timeStr({ style: 'small', at: 'center' }),
      row(
        { gap: GAP.near, justify: 'center', h: 72, show: m.Type('held') },
        m.playerInfoBtn({ w: 190 }),
        m.chatBtn({ w: 190 }),
      ),
      row(
        { gap: GAP.near, justify: 'center', h: 72 },
        m.outgoingBtn({ w: 190, purpose: 'danger', show: m.Type('held') }),
        m.appointBtn({ w: 190, purpose: 'yes' }),
      ),
    ),
);
