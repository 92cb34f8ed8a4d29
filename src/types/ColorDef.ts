// Text colours, and templates that colour a text in marked-up fields ("{0}" is the text).

const colour = (hex: string) => `[color=#${hex}]{0}[/color]`;
/**
 * Only the hex digits are filled in here; `{0}` has no dollar sign, so it stays in the string as a
 * literal placeholder for the text.
 */
const bold = (hex: string) => `[color=#${hex}][b]{0}[/b][/color]`;

/**
 * Plain colours are numbers, while the two groups hold template strings, so they can't be swapped.
 * Names don't match across them: `yellow` is 0xeaff05 as a number, but the `yellow` templates use
 * ffae00, the number called `orange`.
 */
export const ColorDef = {
  btn_colorType_0: 0,
  btn_colorType_1: 1,
  btn_colorType_2: 2,

  white: 0xffffff,
  green: 0x00ff48,
  blue: 0x01d1fe,
  violet: 0xee7dd5,
  yellow: 0xeaff05,
  orange: 0xffae00,
  red: 0xfe0101,
  grayA: 0x424242,
  grayB: 0x2b2b2b,
  equip_green: 0x52ff71,
  equip_blue: 0x4afff0,
  equip_purple: 0xfd58ff,
  equip_orange: 0xf9ff4a,

  bold_type: {
    white: bold('ffffff'),
    green: bold('00ff48'),
    blue: bold('01d1fe'),
    violet: bold('ee7dd5'),
    yellow: bold('ffae00'),
    yellow_2: bold('fcde4f'),
    red: bold('fe0101'),
    grey: bold('666666'),
  },
  defaule_type: {
    white: colour('ffffff'),
    black: colour('424242'),
    green: colour('00ff48'),
    green_2: colour('0ff23a'),
    green_3: colour('199B07'),
    blue: colour('01d1fe'),
    violet: colour('ee7dd5'),
    yellow: colour('ffae00'),
    yellow_2: colour('fcde4f'),
    red: colour('fe0101'),
    grey: colour('666666'),
  },
} as const;
