// Lets an expert find out what a piece of equipment can do.
import { component, dialog, FILL, loader, pages, picture, row, stack, text } from '../form';
import { CommGreenBar } from './bars';
import { ButtonBig, ButtonSmall } from './buttons';
import { CommonWindow } from './frames';
import { ComItemIcon } from './itemIcons';

/**
 * IsComplete decides only about btnJump, which goes away on 'yes', while btnOK stays on both
 * pages. In the box at the top the order matters: bgLoader fills the same area as the panel and
 * lies over it, and the icon comes last so that neither covers it.
 */
export const ComEquipAppraisalPanel = component(
  'qlk76a',
  {
    IsComplete: pages('no', 'yes'),
    barAmount: CommGreenBar,
    bgLoader: loader,
    btnJump: ButtonSmall,
    btnOK: ButtonBig,
    comWindow: CommonWindow,
    itemIcon: ComItemIcon,
    txtDesc: text,
    txtTip: text,
  },
  (m) =>
    dialog(
      { frame: m.comWindow },
      stack({ h: 190 }, picture('CommonRes/nightPanel')(FILL), m.bgLoader(FILL), m.itemIcon),
      m.txtDesc({ lines: 3, at: 'center', middle: true }),
      m.barAmount({ align: 'center', w: 420, h: 36 }),
      m.txtTip({ style: 'small', lines: 2, at: 'center' }),
      row(
        { gap: 30, justify: 'center', h: 84 },
        m.btnJump({ w: 200, h: 76, show: m.IsComplete('no') }),
        m.btnOK,
      ),
    ),
);
