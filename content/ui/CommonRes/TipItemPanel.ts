// Asks whether these items may be spent.
import { component, dialog, FILL, group, list, mask, pages, picture, row, stack, text } from '../form';
import { ButtonBig } from './buttons';
import { CommonWindow } from './frames';
import { ComAwardIcon } from './itemIcons';
import { CheckButton_2 } from './tabs';

export const TipItemPanel = component(
  'iuxf24',
  {
    Model: pages('plain', 'silence'),
    bgMask: mask,
    commonPanel: CommonWindow,
    btnCancel: ButtonBig,
    btnOK: ButtonBig,
    btnCheck: CheckButton_2,
    lstItems: list(ComAwardIcon),
    label: text,
    desStr: text,
    groupTip: group,
  },

  (m) =>
    dialog(
      { h: 620, frame: m.commonPanel, behind: m.bgMask },
      m.label({ size: 26, lines: 3, at: 'center', middle: true, markup: true }),
      stack(
        { grow: true, h: 196 },
        picture('CommonRes/dark')(FILL),
        m.lstItems({
          ...FILL,
          left: 20,
          right: 20,
          top: 14,
          layout: 'flow',
          gap: 36,
          rowsAt: 'center',
          selection: 'none',
        }),
      ),
      m.groupTip(
        row({ gap: 8, justify: 'center', h: 56, show: m.Model('silence') }, m.btnCheck, m.desStr({ w: 320 })),
      ),
      row({ gap: 40, justify: 'center' }, m.btnCancel(), m.btnOK()),
    ),
);
