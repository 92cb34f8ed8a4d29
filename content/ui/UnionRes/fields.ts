// What an alliance is described by, as its founder and its leader fill it in.
import { BtnNext_2, ButtonSmall, ComUnionIcon, SwithBtn } from '../CommonRes';
import {
  type Box,
  column,
  component,
  FILL,
  field,
  GAP,
  input,
  loader,
  type Piece,
  pages,
  row,
  spare,
  stack,
  text,
} from '../form';

/**
 * Lays out the rows of a form about an alliance: two text fields, a level limit with buttons on
 * both sides, a switch and the flag. FORM names the members, Form gives their types, and formParts
 * turns them into rows in order. The fixed label width lines up what follows the labels.
 */
const LABEL = { style: 'heading', size: 24, w: 150 } as const;
/**
 * Insets for text inside a field: of its 56 height, 44 remain.
 */
const WRITTEN = { ...FILL, left: 16, right: 16, top: 6, bottom: 6 } as const;

/**
 * The prompt has the same place as the input but comes before it, so it lies behind what is typed,
 * and it takes no touches. The layout shows it by ShowPrompt alone, not by whether the input is
 * empty.
 */
export const NameEditUnionCell = component(
  'lhku9',
  {
    iconTypeChange: pages(2),
    ShowPrompt: pages('no', 'yes'),
    dagou: spare(loader),
    dacha: spare(loader),
    showDes: text,
    editBg: field,
    nameStr: text,
    editTextStr: input,
  },
  (m) =>
    row(
      { w: 600, h: 60, gap: GAP.near },
      m.nameStr(LABEL),
      stack(
        { grow: true, h: 56 },
        m.editBg(FILL),
        m.showDes({ ...WRITTEN, style: 'small', middle: true, untouchable: true, show: m.ShowPrompt('yes') }),
        m.editTextStr(WRITTEN),
      ),
    ),
);

/**
 * Both buttons are of one kind; only the left one is given another start page for its Arrow.
 */
export const LvLimitUnionCell = component(
  'lhku8',
  { editBg: field, leftBtn: BtnNext_2, rightBtn: BtnNext_2, nameStr: text, editTextStr: input },
  (m) =>
    row(
      { w: 600, h: 64, gap: GAP.near },
      m.nameStr(LABEL),
      m.leftBtn({ start: { Arrow: 2 } }),
      stack({ grow: true, h: 56 }, m.editBg(FILL), m.editTextStr({ ...WRITTEN, at: 'center' })),
      m.rightBtn,
    ),
);

export const FORM = {
  unionNameEditCell: NameEditUnionCell,
  unionDaiHaoEditCell: NameEditUnionCell,
  unionLvLimitCell: LvLimitUnionCell,
  chooseBtn: ButtonSmall,
  iconIR: ComUnionIcon,
  desStr_1: text,
  desStr_2: text,
  desStr_3: text,
  zhaoMuBtn: SwithBtn,
} as const;

/**
 * Takes its names from FORM, so a member added there appears here by itself, but formParts must
 * still place it. An entry that is no Piece becomes never.
 */
type Form = { [Name in keyof typeof FORM]: (typeof FORM)[Name] extends Piece<infer O> ? Piece<O> : never };

/** Name and tag, whom it lets in, and its flag. */
export const formParts = (m: Form): Box[] => [
  m.unionNameEditCell({ align: 'fill' }),
  m.unionDaiHaoEditCell({ align: 'fill' }),
  m.unionLvLimitCell({ align: 'fill' }),
  row(
    { h: 72, gap: GAP.near },
    column(
      { grow: true, justify: 'center' },
      m.desStr_2({ style: 'heading', size: 24 }),
      m.desStr_3({ style: 'small' }),
    ),
    m.zhaoMuBtn,
  ),
  row({ h: 112, gap: GAP.near }, m.desStr_1(LABEL), m.iconIR({ w: 104, h: 104 }), m.chooseBtn),
];
