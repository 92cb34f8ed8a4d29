// The ransom of a captive, as a share of what a ruler like him is worth.
import { ButtonSmall, CommonWindow, ComPlayerHeadIcon, GroupSlider } from '../CommonRes';
import { component, dialog, mask, picture, row, text } from '../form';
import { price, ruler } from './captives';

/**
 * Shows the captive's details, then the ransom with its slider and a note, and a single button to
 * save. The helpers ruler and price arrange the pieces handed to them. The coin is a fixed
 * picture, not a member, so the currency can't be changed by name. Nothing in this layout ties
 * barAmount to txtMoney, so a change to either has to keep the two in step.
 */
export const CaptureChangeMoneyPanel = component(
  'oejwue',
  {
    comPanel: CommonWindow,
    userIcon: ComPlayerHeadIcon,
    txtUserName: text,
    txtGangName: text,
    txtPower: text,
    txtLocal: text,
    txtTitle: text,
    txtMoney: text,
    barAmount: GroupSlider,
    desStr: text,
    btnSave: ButtonSmall,
  },
  (m) =>
    dialog(
      { frame: m.comPanel, behind: mask(), gap: 18 },
      ruler(m.userIcon, m.txtUserName, m.txtPower, m.txtGangName, m.txtLocal),
      price(
        m.txtTitle({ style: 'heading', grow: true }),
        picture('CommonRes/cost1')({ w: 40, h: 40 }),
        m.txtMoney({ style: 'number', size: 30, w: 180 }),
      ),
      m.barAmount({ align: 'fill' }),
      m.desStr({ style: 'small', at: 'center', lines: 2 }),
      row({ justify: 'center', h: 76 }, m.btnSave({ w: 220, h: 72 })),
    ),
);
