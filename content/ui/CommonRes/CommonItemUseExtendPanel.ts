// Items that fill up experience, stamina or sweeps.
import { component, dialog, FILL, group, list, mask, pages, picture, row, stack, text } from '../form';
import { CommGreenBar } from './bars';
import { CommonWindow } from './frames';
import { ItemUseCell } from './itemRows';

/**
 * Lists usable items under a row with a level and its bar. WinType shows txtDesc at the page
 * refills. Level and bar sit together in groupPanel, so they can be handled as one; no page
 * condition is set on that group here, so a change of WinType alone doesn't hide it.
 */
export const CommonItemUseExtendPanel = component(
  'x4o07r',
  {
    WinType: pages('level', 'refills'),
    barExp: CommGreenBar,
    bgMask: mask,
    comPanel: CommonWindow,
    groupPanel: group,
    lstItems: list(ItemUseCell),
    txtDesc: text,
    txtLevel: text,
  },

  (m) =>
    dialog(
      { h: 880, frame: m.comPanel, behind: m.bgMask },
      m.groupPanel(
        stack(
          { h: 70 },
          picture('CommonRes/row')(FILL),
          row(
            { ...FILL, left: 20, right: 20, gap: 16 },
            m.txtLevel({ style: 'heading', size: 26, w: 170 }),
            m.barExp({ grow: true, w: 100 }),
          ),
        ),
      ),
      m.txtDesc({ at: 'center', show: m.WinType('refills') }),
      m.lstItems({ grow: true, rowsAt: 'center', selection: 'none' }),
    ),
);
