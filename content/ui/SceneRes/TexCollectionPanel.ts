// The collector's office: its wheel gathers the gold of all houses while it turns.
import { ButtonBig, CommonWindow } from '../CommonRes';
import { column, component, dialog, FILL, mask, pages, picture, place, row, stack, text } from '../form';

/**
 * Shows a moving figure with the time left over it, then the level, a description, the current and
 * the next delay, and the buttons. CanUpgrade governs both the column of the next delay and
 * btnUpgrade, so an upgrade is never offered without its effect; btnStart does not depend on it.
 * The figure hangs on a place of only 10 by 10 whose top is 150, half the height of the well, and
 * the time comes last in that stack so that it stays readable in front.
 */
export const TexCollectionPanel = component(
  'yvm7j5',
  {
    CanUpgrade: pages('no', 'yes'),
    bgMask: mask,
    comPanel: CommonWindow,
    loadArmature: place,
    txtLevel: text,
    txtDesc: text,
    txtInfo_1: text,
    txtCurDelay: text,
    txtInfo_2: text,
    txtNextDelay: text,
    txtLastTime: text,
    btnStart: ButtonBig,
    btnUpgrade: ButtonBig,
  },
  (m) =>
    dialog(
      { frame: m.comPanel, behind: m.bgMask, gap: 12 },
      stack(
        { h: 300 },
        picture('CommonRes/well')(FILL),
        picture('CommonRes/glow')({ w: 420, h: 280 }),
        m.loadArmature({ w: 10, h: 10, left: 300, top: 150 }),
        m.txtLastTime({ style: 'number', size: 32, at: 'center', left: 0, right: 0, bottom: 10 }),
      ),
      m.txtLevel({ style: 'heading', at: 'center' }),
      m.txtDesc({ at: 'center', lines: 2 }),
      row(
        { gap: 10, justify: 'center' },
        column(
          { w: 280 },
          m.txtInfo_1({ style: 'small', at: 'center' }),
          m.txtCurDelay({ style: 'heading', at: 'center' }),
        ),
        column(
          { w: 280, show: m.CanUpgrade('yes') },
          m.txtInfo_2({ style: 'small', at: 'center' }),
          m.txtNextDelay({ style: 'heading', at: 'center' }),
        ),
      ),
      row(
        { gap: 30, justify: 'center' },
        m.btnUpgrade({ show: m.CanUpgrade('yes'), purpose: 'other' }),
        m.btnStart,
      ),
    ),
);
