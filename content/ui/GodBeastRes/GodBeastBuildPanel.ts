// The lair is built of two materials.
import { ButtonBig, CommonWindow } from '../CommonRes';
import {
  type Box,
  column,
  component,
  dialog,
  FILL,
  loader,
  mask,
  type Part,
  picture,
  richText,
  row,
  spare,
  stack,
  text,
} from '../form';

/**
 * Lays out a dialog with two wells side by side, each holding an icon, a name, an amount and a
 * button. A local helper builds a well from four finished parts, and both calls take the same
 * option objects, so left and right differ only in the members they place.
 */
export const GodBeastBuildPanel = component(
  'hrzq0',
  {
    imgBg: spare(loader),
    bgMask: mask,
    comPanel: CommonWindow,
    imgLeft: loader,
    imgRight: loader,
    btnLeft: ButtonBig,
    btnRight: ButtonBig,
    txtLeftName: richText,
    txtRightName: richText,
    txtLeftAmount: text,
    txtRightAmount: text,
  },
  (m) => {
    // Both wells grow, so they share the width of the row. Margins of 20 above and 18 below leave
    // 322 of the 360 for the four parts, which 'between' spreads out.
    const side = (icon: Part, name: Part, amount: Part, button: Part): Box =>
      stack(
        { grow: true, h: 360 },
        picture('CommonRes/well')(FILL),
        column(
          { ...FILL, left: 12, right: 12, top: 20, bottom: 18, gap: 12, justify: 'between' },
          icon,
          name,
          amount,
          button,
        ),
      );
    const icon = { w: 110, h: 110, align: 'center' } as const;
    const name = { style: 'heading', size: 22, lines: 2, middle: true, at: 'center' } as const;
    const amount = { style: 'small', at: 'center' } as const;
    const button = { align: 'center', w: 250 } as const;
    return dialog(
      { frame: m.comPanel, behind: m.bgMask },
      row(
        { gap: 16 },
        side(m.imgLeft(icon), m.txtLeftName(name), m.txtLeftAmount(amount), m.btnLeft(button)),
        side(m.imgRight(icon), m.txtRightName(name), m.txtRightAmount(amount), m.btnRight(button)),
      ),
    );
  },
);
