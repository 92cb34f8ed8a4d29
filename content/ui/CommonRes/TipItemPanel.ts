// Asks whether these items may be spent.
import { column, component, dialog, group, list, mask, pages, row, text } from '../form';
import { ButtonBig, CheckButton } from './buttons';
import { CommonWindow } from './frames';
import { ComItemIcon } from './itemIcons';

export const TipItemPanel = component(
  'iuxf24',
  {
    Model: pages(3),
    bgMask: mask,
    commonPanel: CommonWindow,
    btnCancel: ButtonBig,
    btnOK: ButtonBig,
    btnCheck: CheckButton,
    lstItems: list(ComItemIcon),
    label: text,
    desStr: text,
    groupTip: group,
  },

  (m) =>
    dialog(
      { h: 520, frame: m.commonPanel, behind: m.bgMask },
      m.groupTip(
        column(
          { gap: 8 },
          m.label({ size: 26, lines: 2, at: 'center', markup: true }),
          m.desStr({ style: 'small', at: 'center' }),
        ),
      ),
      m.lstItems({ layout: 'row', grow: true, h: 140, rowsAt: 'center' }),
      m.btnCheck({ align: 'center', show: m.Model(1) }),
      row(
        { gap: 40, justify: 'center' },
        m.btnCancel({ start: { ButtonColor: 2 } }),
        m.btnOK({ start: { ButtonColor: 3 } }),
      ),
    ),
);
