// Items that fill up stamina or experience.
import { column, component, dialog, group, list, mask, pages, row, text } from '../form';
import { CommGreenBar } from './bars';
import { CommonWindow } from './frames';
import { ItemUseCell } from './rows';

export const CommonItemUseExtendPanel = component(
  'x4o07r',
  {
    WinType: pages(2),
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
      { h: 960, frame: m.comPanel, behind: m.bgMask },
      m.groupPanel(
        column(
          { gap: 8, show: m.WinType(1) },
          row({ gap: 12, justify: 'center' }, m.txtLevel({ style: 'heading', w: 120 }), m.barExp({ w: 420 })),
        ),
      ),
      m.txtDesc({ at: 'center' }),
      m.lstItems({ grow: true, rowsAt: 'center' }),
    ),
);
