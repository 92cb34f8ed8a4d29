// Two heroes side by side.
import { ButtonBig, ComAttrCell_3, ComAttrCell_4, CommonWindow } from '../CommonRes';
import { component, dialog, list, row, text } from '../form';

/**
 * `comAttrCell_3` stands outside `list`, so it keeps its place between the names and the list
 * while the list scrolls.
 */
export const ComCheckHeroAttribInfoComPareWnd = component(
  'f4tgtu',
  {
    comPanel: CommonWindow,
    list: list(ComAttrCell_4),
    comAttrCell_3: ComAttrCell_3,
    closeBtn: ButtonBig,
    desStr: text,
    nameStr_0: text,
    nameStr_1: text,
  },
  (m) => {
    // Both names use the same 160, so the two heroes get columns of equal width; a long name goes
    // on to a second line.
    const hero = { style: 'heading', size: 22, at: 'right', w: 160, lines: 2, middle: true } as const;
    // `desStr` takes the width that the names leave. Likewise `list` takes the height left of the
    // 1000, which keeps the button at the foot.
    return dialog(
      { h: 1000, frame: m.comPanel },
      row(
        { h: 60 },
        m.desStr({ style: 'small', grow: true, align: 'center' }),
        m.nameStr_0(hero),
        m.nameStr_1(hero),
      ),
      m.comAttrCell_3({ align: 'center' }),
      m.list({ grow: true, gap: 18, selection: 'none' }),
      m.closeBtn({ align: 'center' }),
    );
  },
);
