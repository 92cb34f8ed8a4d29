// What the attributes of heroes are for.
import { ButtonBig, CommonWindow } from '../CommonRes';
import { type Box, column, component, dialog, FILL, type Part, picture, row, stack, text } from '../form';

/**
 * The two texts come in ready made, so this function settles only the place and the sign. `name`
 * and `use` are its parameters here and hide the constants of the same names below. `grow` lets
 * the lines share the height of the window evenly.
 */
const line = (sign: string, name: Part, use: Part): Box =>
  stack(
    { grow: true, h: 100 },
    picture('CommonRes/well')(FILL),
    row(
      { ...FILL, left: 16, right: 16, gap: 14 },
      picture(`CommonRes/${sign}`)({ w: 48, h: 48, align: 'center' }),
      column({ grow: true, justify: 'center', gap: 2 }, name, use),
    ),
  );
/**
 * Options for the first text of a line, not a part; the panel passes them to each `txtAttrib`.
 */
const name = { style: 'heading', size: 24 } as const;
/**
 * Three lines at most, as the text shares a line's height with the name above it.
 */
const use = { style: 'small', lines: 3 } as const;

/**
 * Names and descriptions pair by number. The fourth sign is `army0`, as there the row of `type`
 * pictures is left.
 */
export const HeroAttribDescPanel = component(
  'ydvxhu',
  {
    comPanel: CommonWindow,
    txtAttrib1: text,
    txtAttrib2: text,
    txtAttrib3: text,
    txtAttrib4: text,
    txtDesc1: text,
    txtDesc2: text,
    txtDesc3: text,
    txtDesc4: text,
    btnOK: ButtonBig,
  },
  (m) =>
    dialog(
      { h: 800, frame: m.comPanel },
      line('type1', m.txtAttrib1(name), m.txtDesc1(use)),
      line('type2', m.txtAttrib2(name), m.txtDesc2(use)),
      line('type3', m.txtAttrib3(name), m.txtDesc3(use)),
      line('army0', m.txtAttrib4(name), m.txtDesc4(use)),
      m.btnOK({ align: 'center' }),
    ),
);
