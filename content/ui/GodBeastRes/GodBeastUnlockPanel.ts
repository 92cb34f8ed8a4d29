// Hatches a divine beast, or finishes it at once.
import { ButtonBig, CommonWindow } from '../CommonRes';
import { component, dialog, gap, mask, pages, richText, row, stack, text } from '../form';
import { ExpProgressBar } from './shared';

export const GodBeastUnlockPanel = component(
  'kd9qq',
  {
    ViewType: pages('short', 'ready', 'hatching', 'free'),
    bgMask: mask,
    comPanel: CommonWindow,
    timeBar: ExpProgressBar,
    txtUnlockDesc1: richText,
    txtUnlockDesc2: richText,
    txtCost: text,
    desStr_0: text,
    btnFast: ButtonBig,
    btnUnlock: ButtonBig,
  },
  (m) =>
    dialog(
      { h: 520, frame: m.comPanel, behind: m.bgMask },
      m.desStr_0({ style: 'heading', size: 26, at: 'center' }),
      m.txtUnlockDesc1({ at: 'center', lines: 2, middle: true }),
      m.txtUnlockDesc2({ at: 'center', lines: 2, middle: true }),
      m.timeBar({ align: 'center', show: m.ViewType('hatching') }),
      gap(),
      row(
        { h: 40, justify: 'center', show: m.ViewType('short', 'hatching') },
        m.txtCost({ style: 'heading', at: 'center', w: 300 }),
      ),
      stack(
        { h: 80 },
        m.btnUnlock({ show: m.ViewType('short', 'ready', 'free') }),
        m.btnFast({ start: { ButtonColor: 1 }, show: m.ViewType('hatching') }),
      ),
    ),
);
