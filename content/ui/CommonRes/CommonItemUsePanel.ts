// Uses, composes or sells an amount of an item.
import { column, component, dialog, FILL, pages, picture, row, stack, text } from '../form';
import { GroupSlider } from './bars';
import { ButtonBig } from './buttons';
import { CommonWindow } from './frames';
import { ComItemIcon } from './itemIcons';

/**
 * Shows one item and lets an amount of it be used, composed or sold. ActType picks one of three
 * buttons that share a box 88 high: btnUse, btnGroup for compose, btnShell for sell. ResNeed
 * brings in txtNeed, which reads markup, and ShowSingle the choice of an amount; neither depends
 * on ActType, so all three pages have to be set.
 */
export const CommonItemUsePanel = component(
  'nuflpc',
  {
    ActType: pages('use', 'compose', 'sell'),
    ResNeed: pages('no', 'yes'),
    ShowSingle: pages('amount', 'single'),
    barAmount: GroupSlider,
    btnGroup: ButtonBig,
    btnShell: ButtonBig,
    btnUse: ButtonBig,
    comPanel: CommonWindow,
    desStr: text,
    itemIcon: ComItemIcon,
    txtDesc: text,
    txtName: text,
    txtNeed: text,
  },

  (m) => {
    // One condition for both the label and the slider, so the two come and go together.
    const amount = m.ShowSingle('amount');
    return dialog(
      { frame: m.comPanel, gap: 14 },
      stack(
        { h: 156 },
        picture('CommonRes/row')(FILL),
        row(
          { ...FILL, left: 20, right: 20, gap: 20 },
          m.itemIcon,
          column(
            { grow: true, gap: 4, justify: 'center' },
            m.txtName({ style: 'heading' }),
            m.txtDesc({ style: 'small', lines: 3 }),
          ),
        ),
      ),
      m.txtNeed({ at: 'center', markup: true, show: m.ResNeed('yes') }),
      m.desStr({ at: 'center', show: amount }),
      m.barAmount({ align: 'center', show: amount }),
      stack(
        { h: 88 },
        m.btnUse({ show: m.ActType('use') }),
        m.btnGroup({ show: m.ActType('compose') }),
        m.btnShell({ purpose: 'other', show: m.ActType('sell') }),
      ),
    );
  },
);
