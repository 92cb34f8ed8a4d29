// What became of the troops on both sides: as tables, and for each who took part.
import { ButtonSmall, ComArmyIcon, ComHeroIcon, TabButton } from '../CommonRes';
import {
  button,
  COLOR,
  column,
  component,
  drawing,
  FILL,
  list,
  type Part,
  type Piece,
  pages,
  picture,
  row,
  stack,
  type TextOptions,
  text,
  title,
} from '../form';
import { INNER, ribbon, WHOLE, WIDTH } from './report';

/**
 * Shows the troops of a fight in two ways, which MailFightArmyList switches by its ViewModel page:
 * a table for each side, or a list with an entry for each ruler. Captions and rows of a table take
 * their widths from COLUMNS by position, which keeps them in line. An entry for a ruler holds his
 * heroes and one cell for each kind of troops. Tables and entries name their list in followHeight,
 * as their length depends on its rows.
 */
const COLUMNS = [118, 88, 82, 96, 76, 150] as const;

/**
 * A part gets the width at its own position, so the order of arguments matters and there can be at
 * most six. The first is set to the left, the others are centred. The widths add up to 118 + 88 +
 * 82 + 96 + 76 + 150 = 610, which is INNER less 8 on both sides.
 */
const cells = (lines: number, ...parts: Piece<TextOptions>[]): Part[] =>
  parts.map((cell, i) =>
    cell({ style: 'small', lines, middle: true, w: COLUMNS[i], at: i === 0 ? 'left' : 'center' }),
  );

/** Long names take three lines. */
const LINE = 66;

/** A ruler's name; a tap tells more of him. */
export const NameButton = button('ma1lnb', {}, () =>
  stack(
    { w: COLUMNS[5], h: LINE },
    title({ size: 22, color: 0x1d5a8c, at: 'center', lines: 3, lineSpacing: 2, middle: true, ...FILL }),
  ),
);

/**
 * Five texts fill the first five widths, and the button takes the sixth, COLUMNS[5], by hand. The
 * inset of 8 has to equal the padding of the caption row in MailBattleInfoBase, or the columns
 * shift against their captions.
 */
export const BattleInfoTextCell = component(
  'l7fimb',
  {
    IsLight: pages('no', 'yes'),
    btnUser: NameButton,
    txtName: text,
    txtTotal: text,
    txtKills: text,
    txtHurt: text,
    txtDead: text,
  },
  (m) =>
    stack(
      { w: INNER, h: LINE },
      drawing({ ...FILL, fill: COLOR.brown, fillAlpha: 0.12, radius: 6, show: m.IsLight('yes') }),
      row(
        { ...FILL, left: 8, right: 8 },
        ...cells(2, m.txtName, m.txtTotal, m.txtKills, m.txtHurt, m.txtDead),
        m.btnUser({ w: COLUMNS[5], h: LINE }),
      ),
    ),
);

/**
 * Captions have one line where rows have two, hence 34 instead of LINE. The list starts as high as
 * a single row.
 */
export const MailBattleInfoBase = component(
  'mcoo7a',
  {
    txtTitle: text,
    txtInfo_1: text,
    txtInfo_2: text,
    txtInfo_3: text,
    txtInfo_4: text,
    txtInfo_5: text,
    txtInfo_6: text,
    lstInfo: list(BattleInfoTextCell),
  },
  (m) =>
    column(
      { w: INNER, gap: 4 },
      m.txtTitle({ style: 'heading', size: 24 }),
      row(
        { h: 34, pad: [0, 8] },
        ...cells(1, m.txtInfo_1, m.txtInfo_2, m.txtInfo_3, m.txtInfo_4, m.txtInfo_5, m.txtInfo_6),
      ),
      m.lstInfo({ h: LINE, ...WHOLE }),
    ),
  { followHeight: 'lstInfo' },
);

/**
 * A caption with its figure: 230 less 120 and the gap of 6 leaves 104 for the figure. Equal widths
 * make the pairs stand exactly below each other in ArmyInfoMoreCell.
 */
const fate = (caption: typeof text, value: typeof text): Part =>
  row({ w: 230, gap: 6 }, caption({ style: 'small', w: 120 }), value({ size: 22, bold: true, grow: true }));

/**
 * The well and the row on it both start 4 down. Lists set with WHOLE have no gap, so these 4 are
 * what separates one cell from the next. Each numbered caption is tied to its figure by the calls
 * of fate; swapping two arguments would put a figure under the wrong caption.
 */
export const ArmyInfoMoreCell = component(
  'qnz1ra',
  {
    armyIcon: ComArmyIcon,
    txtInfo_1: text,
    txtInfo_2: text,
    txtInfo_3: text,
    txtInfo_4: text,
    txtName: text,
    txtLev: text,
    txtCount: text,
    txtLive: text,
    txtKill: text,
    txtDead: text,
    txtHurt: text,
  },
  (m) =>
    stack(
      { w: INNER, h: 128 },
      picture('CommonRes/well')({ ...FILL, top: 4 }),
      row(
        { ...FILL, left: 12, right: 12, top: 4, gap: 14 },
        m.armyIcon,
        column(
          { grow: true, gap: 4, justify: 'center' },
          row(
            { gap: 10 },
            m.txtName({ style: 'heading', size: 24, grow: true }),
            m.txtLev({ style: 'small', w: 70 }),
            m.txtCount({ style: 'small', at: 'right', w: 170 }),
          ),
          row({ gap: 12 }, fate(m.txtInfo_1, m.txtLive), fate(m.txtInfo_2, m.txtKill)),
          row({ gap: 12 }, fate(m.txtInfo_3, m.txtDead), fate(m.txtInfo_4, m.txtHurt)),
        ),
      ),
    ),
);

/**
 * Two ribbons share one place and Type shows one of them, so the colour tells the side. The title
 * comes last in the stack to lie over either. At 128 the list starts as high as one
 * ArmyInfoMoreCell.
 */
export const MailFightArmyInfo = component(
  'yxzk7k',
  {
    Type: pages('attack', 'defence'),
    heroLeft: ComHeroIcon,
    heroRight: ComHeroIcon,
    lstArmy: list(ArmyInfoMoreCell),
    btnMoreInfo: ButtonSmall,
    txtTitle: text,
    txtName: text,
    txtCount: text,
  },
  (m) =>
    column(
      { w: INNER, gap: 8 },
      stack(
        { h: 40 },
        picture('CommonRes/ribbon')({ ...FILL, show: m.Type('attack') }),
        picture('CommonRes/ribbonBlue')({ ...FILL, show: m.Type('defence') }),
        m.txtTitle({ style: 'number', at: 'center', ...FILL }),
      ),
      row(
        { gap: 12 },
        m.heroLeft,
        m.heroRight,
        column(
          { grow: true, gap: 10, justify: 'center' },
          m.txtName({ style: 'heading', lines: 2 }),
          m.txtCount,
          m.btnMoreInfo,
        ),
      ),
      m.lstArmy({ h: 128, ...WHOLE }),
    ),
  { followHeight: 'lstArmy' },
);

/**
 * Each tab button gets the same ViewModel page as the content it stands for: btnAct1 the tables,
 * btnAct2 the rulers. atkInfo and lstPlayer both start at 146, since they are never shown
 * together. Ribbon and gap end at 14 + 44 + 10 = 68, which leaves 78 for the tabs and the space
 * below them.
 */
export const MailFightArmyList = component(
  't2w7xi',
  {
    ViewModel: pages('tables', 'rulers'),
    atkInfo: MailBattleInfoBase,
    defInfo: MailBattleInfoBase,
    lstPlayer: list(MailFightArmyInfo),
    btnAct1: TabButton,
    btnAct2: TabButton,
    txtTitle: text,
  },
  (m) =>
    stack(
      { w: WIDTH, h: 400 },
      picture('CommonRes/row')(FILL),
      column(
        { left: 20, right: 20, top: 14, gap: 10 },
        ribbon(m.txtTitle),
        row(
          { gap: 8 },
          m.btnAct1({ grow: true, tab: m.ViewModel('tables') }),
          m.btnAct2({ grow: true, tab: m.ViewModel('rulers') }),
        ),
      ),
      m.atkInfo({ left: 20, top: 146, show: m.ViewModel('tables') }),
      m.defInfo({ left: 20, top: 266, show: m.ViewModel('tables') }),
      m.lstPlayer({ left: 20, right: 20, top: 146, h: 200, ...WHOLE, gap: 14, show: m.ViewModel('rulers') }),
    ),
);
