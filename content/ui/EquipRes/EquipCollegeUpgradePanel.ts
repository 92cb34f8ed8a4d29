// Learns a talent of the smiths, one level or as many as there are points.
import { ButtonBig, ButtonSmall, CommGreenBar, CommonWindow } from '../CommonRes';
import { actions, component, dialog, FILL, mask, pages, picture, row, stack, text } from '../form';
import { EquipCollegeIcon, hint } from './shared';

export const EquipCollegeUpgradePanel = component(
  '6zi57',
  {
    ViewModel: pages('open', 'highest', 'closed'),
    IsBuff: pages(2),
    bgMask: mask,
    comPanel: CommonWindow,
    bar: CommGreenBar,
    btnOneKey: ButtonSmall,
    btnUpgrade: ButtonBig,
    btnOK: ButtonBig,
    iconCollege: EquipCollegeIcon,
    txtDesc: text,
    txtCurLev: text,
    txtNextLev: text,
    txtUnlock: text,
  },
  (m) =>
    dialog(
      { frame: m.comPanel, behind: m.bgMask },
      stack({ h: 176 }, m.iconCollege({ untouchable: true })),
      m.txtDesc({ lines: 3, at: 'center', middle: true }),
      row(
        { gap: 16, justify: 'center', show: m.ViewModel('open') },
        m.txtCurLev({ style: 'heading', w: 150, at: 'right' }),
        picture('CommonRes/arrow')({ w: 44, h: 44 }),
        m.txtNextLev({ style: 'heading', w: 150 }),
      ),
      stack({ h: 36 }, m.bar(FILL)),
      m.txtUnlock({ ...hint, show: m.ViewModel('highest', 'closed') }),
      actions(
        m.btnOneKey({ w: 200, h: 76, show: m.ViewModel('open') }),
        m.btnUpgrade({ show: m.ViewModel('open') }),
        m.btnOK({ purpose: 'other', show: m.ViewModel('highest', 'closed') }),
      ),
    ),
);
