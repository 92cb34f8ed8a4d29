// A beaten ruler can be taken captive: what he would bring, and for which ransom he goes free.
import {
  ButtonBig,
  CheckButton,
  ComCostIcon,
  CommonWindow,
  ComPlayerHeadIcon,
  GroupSlider,
} from '../CommonRes';
import { actions, component, dialog, mask, row, text } from '../form';
import { price, ruler } from './captives';

/**
 * Shows the beaten ruler, two sums of money in rows of the same build, then a slider, a check
 * button and the choice to cancel or agree. Both price rows share these options, so that their
 * signs and amounts stand in line under each other while the titles take the rest of the width.
 */
const AMOUNT = { style: 'number', size: 28, w: 180 } as const;
/**
 * Both signs start with Type at 1, so they agree until something sets them apart.
 */
const SIGN = { w: 40, h: 40, start: { Type: 1 } } as const;

/**
 * txtCheckTip stays a member but is hidden and 1 wide, so it hardly shifts btnCheck from the
 * middle.
 */
export const CaptureOccupyInfoPanel = component(
  'te281nf',
  {
    bgMask: mask,
    comPanel: CommonWindow,
    iconMoney1: ComCostIcon,
    iconMoney2: ComCostIcon,
    userIcon: ComPlayerHeadIcon,
    btnYes: ButtonBig,
    btnCancel: ButtonBig,
    btnCheck: CheckButton,
    barAmount: GroupSlider,
    txtUserName: text,
    txtPower: text,
    txtGangName: text,
    desStr: text,
    txtTitle1: text,
    txtTitle2: text,
    txtMoney1: text,
    txtMoney2: text,
    txtTipInfo: text,
    txtCheckTip: text,
  },
  (m) =>
    dialog(
      { frame: m.comPanel, behind: m.bgMask(), gap: 14 },
      ruler(m.userIcon, m.txtUserName, m.txtPower, m.txtGangName),
      price(m.txtTitle1({ style: 'small', size: 24, grow: true }), m.iconMoney1(SIGN), m.txtMoney1(AMOUNT)),
      price(m.txtTitle2({ style: 'small', size: 24, grow: true }), m.iconMoney2(SIGN), m.txtMoney2(AMOUNT)),
      m.desStr({ style: 'heading', at: 'center' }),
      m.barAmount({ align: 'fill' }),
      m.txtTipInfo({ style: 'small', at: 'center', lines: 2 }),
      row(
        { h: 64, gap: 8, justify: 'center' },
        m.btnCheck({ w: 300 }),
        m.txtCheckTip({ w: 1, hidden: true }),
      ),
      actions(m.btnCancel(), m.btnYes),
    ),
);
