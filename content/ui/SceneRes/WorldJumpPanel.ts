// Goes to a place of the world map by its two numbers.
import { ButtonSmall, CommonWindow } from '../CommonRes';
import { component, dialog, FILL, field, input, mask, row, stack, text } from '../form';

/**
 * The input takes digits only and at most four, so nothing above 9999 and no minus sign can be
 * typed; it can still be left empty. The field comes first so that it lies behind the digits.
 */
const number = (name: typeof text, value: typeof input) =>
  row(
    { gap: 8, h: 64 },
    name({ style: 'heading', at: 'right', w: 48 }),
    stack(
      { w: 190, h: 64 },
      field({ ...FILL }),
      value({ ...FILL, left: 16, right: 16, size: 30, at: 'center', restrict: '0-9', maxChars: 4 }),
    ),
  );

/**
 * Both pairs are 48 + 8 + 190 = 246 wide, 516 together with the gap.
 */
export const WorldJumpPanel = component(
  'r86mmn',
  {
    bgMask: mask,
    comPanel: CommonWindow,
    txtInfo_1: text,
    txtPosX: input,
    txtInfo_2: text,
    txtPosY: input,
    btnJump: ButtonSmall,
  },
  (m) =>
    dialog(
      { frame: m.comPanel, behind: m.bgMask, gap: 30 },
      row(
        { gap: 24, justify: 'center', h: 90 },
        number(m.txtInfo_1, m.txtPosX),
        number(m.txtInfo_2, m.txtPosY),
      ),
      m.btnJump({ align: 'center', w: 240, h: 76, purpose: 'main' }),
    ),
);
