// A prison: who sits in it, for what ransom and how long, and what can be done with him.
import { ButtonSmall, CommGreenBar, CommonWindow, ComPlayerHeadIcon } from '../CommonRes';
import {
  column,
  component,
  dialog,
  FILL,
  grid,
  list,
  loader,
  mask,
  pages,
  picture,
  row,
  stack,
  text,
} from '../form';
import { ruler } from './captives';

/** One digit on a coin plate. */
export const CaptureMoneyCell = component(
  'vur33n',
  { ViewModel: pages('none', 'currency', 'digit', 'other', 'last'), txtMoney: text },
  ({ ViewModel, txtMoney }) =>
    stack(
      { w: 52, h: 64 },
      picture('CommonRes/rowDark')({ ...FILL, show: ViewModel('digit') }),
      picture('CommonRes/cost1')({ w: 48, h: 48, show: ViewModel('currency') }),
      txtMoney({ style: 'number', size: 34, at: 'center', ...FILL, top: 10, show: ViewModel('digit') }),
    ),
);

/**
 * One size for the four buttons, so that the grid's columns match: two of 284 and a gap of 14 make
 * 582.
 */
const BUTTON = { w: 284, h: 68 } as const;

/**
 * The ruler lies over both pictures because its row comes last in the stack; imgTopBg, inset by 58
 * above and below, forms a band 144 high behind that row of 120. lstMoney is a plain row of plates
 * that can't be selected: each takes 52 and a gap of 4, so seven need 388. The grid fills by rows,
 * btnView and btnGoto first, then btnChange and btnFree, which spreads BUTTON to add its own
 * purpose. The mask is made in place and isn't a member, so it has no name to be reached by.
 */
export const CaptureBuildInfoPanel = component(
  'e61j4u',
  {
    comPanel: CommonWindow,
    imgBg: loader,
    imgTopBg: loader,
    playerIcon: ComPlayerHeadIcon,
    barTime: CommGreenBar,
    txtTitle: text,
    txtUserName: text,
    txtGangName: text,
    txtPower: text,
    lstMoney: list(CaptureMoneyCell),
    btnChange: ButtonSmall,
    btnFree: ButtonSmall,
    btnGoto: ButtonSmall,
    btnView: ButtonSmall,
  },
  (m) =>
    dialog(
      { frame: m.comPanel, behind: mask(), gap: 16 },
      stack(
        { h: 260 },
        m.imgBg({ ...FILL, fill: 'cover' }),
        m.imgTopBg({ ...FILL, left: 20, right: 20, top: 58, bottom: 58 }),
        row(
          { left: 40, right: 40, h: 120 },
          column({ grow: true }, ruler(m.playerIcon, m.txtUserName, m.txtPower, m.txtGangName)),
        ),
      ),
      column(
        { gap: 8 },
        m.txtTitle({ style: 'heading', at: 'center' }),
        m.lstMoney({ h: 68, layout: 'row', gap: 4, rowsAt: 'center', selection: 'none' }),
      ),
      m.barTime({ h: 40, align: 'fill' }),
      grid(
        2,
        { gap: 14, justify: 'center' },
        m.btnView(BUTTON),
        m.btnGoto(BUTTON),
        m.btnChange(BUTTON),
        m.btnFree({ ...BUTTON, purpose: 'danger' }),
      ),
    ),
);
