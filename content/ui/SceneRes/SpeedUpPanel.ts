// Shortens the healing of everybody in the infirmary.
import { ComItemIcon, CommonWindow, EMoneyButton, speedUps } from '../CommonRes';
import { component, dialog, list, mask, pages, row, text } from '../form';
import { ComFastUsee } from './shared';

/**
 * Stacks a line of information, the items that save time, a note and a button with a price. The
 * two texts on top are 250 wide each, the first aligned right, so they meet in the middle. The
 * item list, comFast and the 'yes' page of ShowTipButton go to speedUps together.
 */
export const SpeedUpPanel = component(
  'ez4kfd',
  {
    ShowTipButton: pages('no', 'yes'),
    comBg: CommonWindow,
    titleStr: text,
    txtInfo_1: text,
    txtInfo_2: text,
    lstSpeedItem: list(ComItemIcon),
    btnFast: EMoneyButton,
    comFast: ComFastUsee,
  },
  (m) =>
    dialog(
      { frame: m.comBg, behind: mask(), gap: 16 },
      row(
        { gap: 12, justify: 'center' },
        m.txtInfo_1({ at: 'right', w: 250 }),
        m.titleStr({ style: 'heading', w: 250 }),
      ),
      speedUps(m.lstSpeedItem, m.comFast, m.ShowTipButton('yes')),
      m.txtInfo_2({ style: 'small', at: 'center' }),
      m.btnFast({ align: 'center' }),
    ),
);
