// The player is held captive: by whom, until when, and the ways out.
import { ButtonSmall, ComCostIcon, CommonWindow, ComPlayerHeadIcon } from '../CommonRes';
import { component, dialog, grid, mask, text } from '../form';
import { price, ruler } from './captives';

/**
 * Shows the captor, the time left beside the ransom, and six ways to act in a grid of two columns.
 * One size serves all six buttons: 284 twice and a gap of 14 make 582 across, in three rows.
 */
const BUTTON = { w: 284, h: 68 } as const;

/**
 * The buttons fill the grid by rows, so btnAct1 and btnAct2 share the first. No page chooses among
 * them here: any that doesn't apply has to be hidden by whoever fills the panel. The price row
 * carries the time as its growing part.
 */
export const CapturePlayerInfoPanel = component(
  'm4kk1nc',
  {
    bgMask: mask,
    comPanel: CommonWindow,
    userIcon: ComPlayerHeadIcon,
    iconMoney: ComCostIcon,
    btnAct1: ButtonSmall,
    btnAct2: ButtonSmall,
    btnAct3: ButtonSmall,
    btnAct4: ButtonSmall,
    btnAct5: ButtonSmall,
    btnAct6: ButtonSmall,
    txtUserName: text,
    txtPower: text,
    txtGangName: text,
    txtLocal: text,
    txtTitle: text,
    txtMoney: text,
    txtLastTime: text,
  },
  (m) =>
    dialog(
      { frame: m.comPanel, behind: m.bgMask(), gap: 16 },
      m.txtTitle({ style: 'heading', at: 'center' }),
      ruler(m.userIcon, m.txtUserName, m.txtPower, m.txtGangName, m.txtLocal),
      price(
        m.txtLastTime({ size: 24, grow: true }),
        m.iconMoney({ w: 40, h: 40, start: { Type: 1 } }),
        m.txtMoney({ style: 'number', size: 30, w: 180 }),
      ),
      grid(
        2,
        { gap: 14, justify: 'center' },
        m.btnAct1(BUTTON),
        m.btnAct2(BUTTON),
        m.btnAct3(BUTTON),
        m.btnAct4(BUTTON),
        m.btnAct5(BUTTON),
        m.btnAct6(BUTTON),
      ),
    ),
);
