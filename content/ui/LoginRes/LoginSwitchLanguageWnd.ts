// The choice of the language.
import { COLOR, component, dialog, FILL, list, pages, picture, row, stack, text } from '../form';
import { ButtonBig, CommonWindow } from './shared';

/**
 * A row carries two independent marks. isChoose lights the background and sets the name's colour:
 * white is the base, and page 0, 'no', changes it to brown. IsCurrent shows only the check mark,
 * so a row can be chosen without being current. The name keeps 70 free on both sides, which clears
 * the mark and leaves the text centred.
 */
export const LoginLanguageCell = component(
  'cd5xad',
  { isChoose: pages('no', 'yes'), IsCurrent: pages('no', 'yes'), nameStr: text },
  ({ isChoose, IsCurrent, nameStr }) =>
    stack(
      { w: 540, h: 72 },
      picture('CommonRes/row')(FILL),
      picture('CommonRes/tabOn')({ ...FILL, show: isChoose('yes') }),
      picture('CommonRes/checkOn')({ left: 18, show: IsCurrent('yes') }),
      nameStr({
        style: 'heading',
        at: 'center',
        ...FILL,
        left: 70,
        right: 70,
        color: COLOR.white,
        by: isChoose.changes({ color: { 0: COLOR.brown } }),
      }),
    ),
  { opaque: true },
);

/**
 * Only the list grows, so it takes whatever height the label above and the row of buttons below
 * leave of the 900.
 */
export const LoginSwitchLanguageWnd = component(
  'x7rx50',
  {
    comWindow: CommonWindow,
    list: list(LoginLanguageCell),
    curLabel: text,
    cancelBtn: ButtonBig,
    sureBtn: ButtonBig,
  },
  (m) =>
    dialog(
      { w: 650, h: 900, frame: m.comWindow, gap: 16 },
      m.curLabel({ style: 'heading', at: 'center' }),
      m.list({ grow: true, gap: 10, rowsAt: 'center' }),
      row({ gap: 30, justify: 'center' }, m.cancelBtn(), m.sureBtn),
    ),
);
