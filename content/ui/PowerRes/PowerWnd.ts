// The player's power: how far it reaches, where it comes from, and how he has fought.
import { ButtonSmall, CommonFullScreenWnd, ComPlayerHeadIcon } from '../CommonRes';
import {
  type Box,
  COLOR,
  column,
  component,
  FILL,
  fullScreen,
  list,
  onSilk,
  type Part,
  pages,
  picture,
  row,
  stack,
  text,
} from '../form';

/**
 * Lays out three captioned blocks of name and value rows below a strip with the player's head,
 * name, server and level. PowerIR draws one row, and the three lists of PowerWnd are all built
 * from it. The function block sizes a sheet from a fixed number of rows, so LINE ties the height
 * of a row to the height of its block.
 */
const LINE = 44;

/**
 * The well behind the row shows on page 'yes' of ShowBackground, so the code that fills a list
 * picks which rows are shaded.
 */
export const PowerIR = component(
  'schi19',
  { ShowBackground: pages('no', 'yes'), nameLabel: text, valueLabel: text },
  (m) =>
    stack(
      { w: 640, h: LINE },
      picture('CommonRes/well')({ ...FILL, show: m.ShowBackground('yes') }),
      row(
        { ...FILL, left: 18, right: 18 },
        m.nameLabel({ size: 22, grow: true }),
        m.valueLabel({ size: 22, color: COLOR.jade, at: 'right', w: 260 }),
      ),
    ),
);

/**
 * The height comes from count, not from the data: 3 rows give 62 + 132 + 14 = 208. Inside, the
 * insets 14 and 8 and the gap 6 leave 48 for the caption. A list that gains a row needs a higher
 * count here. The parameter caption hides the constant of that name.
 */
const block = (caption: Part, rows: (options: object) => Box, count: number): Box =>
  stack(
    { h: 62 + count * LINE + 14 },
    picture('CommonRes/sheet')(FILL),
    column(
      { ...FILL, left: 24, right: 24, top: 14, bottom: 8, gap: 6 },
      caption,
      rows({ h: count * LINE, gap: 0, selection: 'none' }),
    ),
  );
/**
 * One look for the three headings; PowerWnd applies it before it hands the finished captions to
 * block.
 */
const caption = { style: 'heading', size: 24, at: 'center' } as const;

export const PowerWnd = component(
  'schi5',
  {
    comWnd: CommonFullScreenWnd,
    headIcon: ComPlayerHeadIcon,
    btnEdit: ButtonSmall,
    txtInfo_1: text,
    txtInfo_2: text,
    txtInfo_3: text,
    txtInfo_4: text,
    serverName: text,
    nameLabel: text,
    level: text,
    infoList: list(PowerIR),
    powerList: list(PowerIR),
    statusList: list(PowerIR),
  },
  (m) =>
    fullScreen(
      onSilk(m.comWnd),
      stack(
        { h: 136 },
        picture('CommonRes/sheet')(FILL),
        row(
          { ...FILL, left: 22, right: 22, gap: 18 },
          m.headIcon,
          column(
            { grow: true, gap: 6, justify: 'center' },
            row(
              { h: 52, gap: 8 },
              m.nameLabel({ style: 'heading', grow: true }),
              m.btnEdit({ w: 120, h: 52 }),
            ),
            row(
              { gap: 8 },
              m.txtInfo_4({ style: 'small', w: 100 }),
              m.serverName({ size: 22, grow: true }),
              m.level({ style: 'heading', size: 26, color: COLOR.vermilion, at: 'right', w: 170 }),
            ),
          ),
        ),
      ),
      block(m.txtInfo_1(caption), m.infoList, 3),
      block(m.txtInfo_2(caption), m.powerList, 7),
      block(m.txtInfo_3(caption), m.statusList, 8),
    ),
);
