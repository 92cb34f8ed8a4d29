// Uses, composes or sells an amount of an item.
import { column, component, dialog, group, pages, row, text } from '../form';
import { GroupSlider } from './bars';
import { ButtonBig, ButtonSmall } from './buttons';
import { CommonWindow } from './frames';
import { ComItemIcon } from './itemIcons';

export const CommonItemUsePanel = component(
  'nuflpc',
  {
    ActType: pages(3),
    ResNeed: pages(2),
    ShowSingle: pages(2),
    barAmount: GroupSlider,
    btnGroup: group,
    btnShell: ButtonSmall,
    btnUse: ButtonBig,
    comPanel: CommonWindow,
    desStr: text,
    itemIcon: ComItemIcon,
    txtDesc: text,
    txtName: text,
    txtNeed: text,
  },

  (m) =>
    dialog(
      { h: 580, frame: m.comPanel, gap: 16 },
      row(
        { gap: 20 },
        m.itemIcon,
        column(
          { grow: true, gap: 6 },
          m.txtName({ style: 'heading' }),
          m.txtDesc({ style: 'small', lines: 3 }),
        ),
      ),
      m.txtNeed({ at: 'center', show: m.ResNeed(1) }),
      m.desStr({ at: 'center' }),
      m.barAmount({ align: 'center', show: m.ShowSingle(0) }),
      m.btnGroup(
        row(
          { gap: 40, justify: 'center' },
          m.btnShell({ w: 220, h: 76, show: m.ActType(2) }),
          m.btnUse({ show: m.ActType(0, 1) }),
        ),
      ),
    ),
);
