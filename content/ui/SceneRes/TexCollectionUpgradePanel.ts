// A better wheel for the collector's office.
import { CommonWindow, EMoneyButton } from '../CommonRes';
import { column, component, dialog, mask, picture, row, text } from '../form';

/**
 * Compares two levels, the current one above the divider and the next one below, with a button
 * that names the price at the bottom. Both blocks put the delay in large type over a description
 * of up to two lines, so they read alike. The title and level share the first line in equal halves
 * of 260, meeting in the middle.
 */
export const TexCollectionUpgradePanel = component(
  'hmfxvy',
  {
    bgMask: mask,
    comPanel: CommonWindow,
    txtTitle: text,
    txtLevel: text,
    txtDesc: text,
    txtInfo_1: text,
    txtCurDelay: text,
    txtNextDesc: text,
    txtNextDelay: text,
    btnUpgrade: EMoneyButton,
  },
  (m) =>
    dialog(
      { frame: m.comPanel, behind: m.bgMask, gap: 12 },
      row(
        { gap: 12, justify: 'center' },
        m.txtTitle({ at: 'right', w: 260 }),
        m.txtLevel({ style: 'heading', w: 260 }),
      ),
      column(
        { gap: 2 },
        m.txtCurDelay({ style: 'heading', at: 'center' }),
        m.txtDesc({ at: 'center', lines: 2 }),
      ),
      picture('CommonRes/divider'),
      m.txtInfo_1({ style: 'small', at: 'center' }),
      column(
        { gap: 2 },
        m.txtNextDelay({ style: 'heading', at: 'center' }),
        m.txtNextDesc({ at: 'center', lines: 2 }),
      ),
      m.btnUpgrade({ align: 'center' }),
    ),
);
