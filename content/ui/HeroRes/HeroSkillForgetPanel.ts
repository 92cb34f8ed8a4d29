// What a forgotten skill gives back.
import { ButtonBig, ComAwardIcon, CommonWindow } from '../CommonRes';
import { component, dialog, list, row, text } from '../form';

/**
 * The award list grows, so it takes the height that the title and the 80 high button row leave in
 * the 540 high dialog. Cancel stands left of OK.
 */
export const HeroSkillForgetPanel = component(
  's2aq2v',
  {
    commonPanel: CommonWindow,
    lstAwards: list(ComAwardIcon),
    btnOK: ButtonBig,
    btnCancel: ButtonBig,
    txtTitle: text,
  },
  (m) =>
    dialog(
      { h: 540, frame: m.commonPanel },
      m.txtTitle({ style: 'heading', size: 26, lines: 2, middle: true, at: 'center' }),
      m.lstAwards({ layout: 'row', grow: true, gap: 46, rowsAt: 'center', selection: 'none' }),
      row({ h: 80, gap: 30, justify: 'center' }, m.btnCancel(), m.btnOK()),
    ),
);
