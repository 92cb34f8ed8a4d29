// Fallen troops that the alliance could bring back.
import { ButtonBig, ButtonSmall, CommonWindow, EMoneyButton } from '../CommonRes';
import { component, dialog, FILL, list, loader, mask, picture, row, stack, text } from '../form';
import { SchoolYardNewCell } from './shared';

/**
 * Shows a banner with two counts at its foot, the fallen troops in a grid of three columns, and a
 * row of three buttons. The window has a fixed height of 900 because the list grows: it takes what
 * the banner's 180, the gaps and the buttons leave over. Cells can't be selected, so the buttons
 * speak for the whole list.
 */
export const DeadsoldiersInfoWnd = component(
  'd2li6c',
  {
    comPanel: CommonWindow,
    loadBg: loader,
    mask,
    list: list(SchoolYardNewCell),
    helpNumStr: text,
    restoreNumStr: text,
    helpBtn: ButtonSmall,
    sureBtn: ButtonBig,
    costBtn: EMoneyButton,
  },
  (m) =>
    dialog(
      { h: 900, frame: m.comPanel, behind: m.mask(), gap: 16 },
      stack(
        { h: 180 },
        picture('CommonRes/well')(FILL),
        m.loadBg({ ...FILL, fill: 'width' }),
        m.helpNumStr({ style: 'light', left: 20, w: 300, bottom: 14 }),
        m.restoreNumStr({ style: 'light', at: 'right', right: 20, w: 260, bottom: 14 }),
      ),
      m.list({ grow: true, layout: 'grid', columns: 3, gap: 20, selection: 'none' }),
      row({ gap: 14, justify: 'center' }, m.helpBtn, m.costBtn({ w: 190 }), m.sureBtn({ w: 190 })),
    ),
);
