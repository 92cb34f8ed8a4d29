// Learns a talent, one level or as many as there are points.
import { ButtonBig, ButtonSmall, CommGreenBar, CommonWindow } from '../CommonRes';
import { component, dialog, FILL, mask, pages, picture, row, stack, text } from '../form';
import { PlayerCollegeIcon } from './shared';

export const PlayerCollegeUpgradePanel = component(
  'ho4o2g',
  {
    ViewModel: pages('open', 'highest', 'closed'),
    IsPlayerSkill: pages('no', 'yes'),
    bgMask: mask,
    comPanel: CommonWindow,
    bar: CommGreenBar,
    btnOneKey: ButtonSmall,
    btnUpgrade: ButtonBig,
    btnOK: ButtonBig,
    iconCollege: PlayerCollegeIcon,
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
      m.txtUnlock({
        style: 'small',
        at: 'center',
        lines: 2,
        middle: true,
        show: m.ViewModel('highest', 'closed'),
      }),
      stack(
        { h: 84 },
        row(
          { ...FILL, gap: 24, justify: 'center', show: m.ViewModel('open') },
          m.btnOneKey({ w: 200, h: 76 }),
          m.btnUpgrade,
        ),
        m.btnOK({ purpose: 'other', show: m.ViewModel('highest', 'closed') }),
      ),
    ),
);
