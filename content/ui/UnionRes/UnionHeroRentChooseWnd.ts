// Chooses the two heroes whom the player lends to his allies.
import { ButtonBig, CloseButton, ComAttrCell_5, ComAwardIcon, ComHeroIcon, CommonWindow } from '../CommonRes';
import {
  actions,
  column,
  component,
  dialog,
  FILL,
  list,
  listPanel,
  loader,
  mask,
  picture,
  row,
  spare,
  stack,
  text,
} from '../form';

/**
 * Shows two large hero cards side by side, a line of text, and below them a list to choose from,
 * closed by one button. A card stacks a hero, a text and a list of attributes that takes the
 * height left over. The list is built from lines of five icons instead of single ones, so code
 * that fills it has to split the heroes into groups of five.
 */
export const UnionHeroRentChooseCell = component(
  'noz0k7',
  { attrList: list(ComAttrCell_5), desStr: text, heroCell: ComHeroIcon },
  (m) =>
    stack(
      { w: 294, h: 330 },
      picture('CommonRes/row')(FILL),
      column(
        { ...FILL, left: 12, right: 12, top: 12, bottom: 14, gap: 4 },
        m.heroCell({ w: 150, h: 191, align: 'center' }),
        m.desStr({ style: 'small', at: 'center' }),
        m.attrList({ grow: true, gap: 0 }),
      ),
    ),
);

/**
 * The cells are named one by one because the fields run from 5 down to 1, while the row must run
 * from 1 to 5. Four gaps of 23 take 92 of the 612, leaving 520, or 104 for each icon. Counted from
 * 1, the seventh hero stands in cell_2 of the second line.
 */
export const UnionHeroSmallLine = component(
  'xcae1r2',
  {
    cell_5: ComAwardIcon,
    cell_4: ComAwardIcon,
    cell_3: ComAwardIcon,
    cell_2: ComAwardIcon,
    cell_1: ComAwardIcon,
  },
  (m) =>
    row(
      { w: 612, h: 150, gap: 23 },
      ...[m.cell_1, m.cell_2, m.cell_3, m.cell_4, m.cell_5].map((cell) => cell({ align: 'start' })),
    ),
);

/**
 * The two cards need 294 + 14 + 294 = 602 and are centred in the dialog of 730. The empty text is
 * given to listPanel as an option, so this window has no page for it.
 */
export const UnionHeroRentChooseWnd = component(
  'noz0jx',
  {
    bgTop: spare(loader),
    bgMask: mask,
    comWindow: CommonWindow,
    btnOK: ButtonBig,
    closeBtn: spare(CloseButton),
    lstHero: list(UnionHeroSmallLine),
    heroChooseCell_1: UnionHeroRentChooseCell,
    heroChooseCell_0: UnionHeroRentChooseCell,
    desStr: text,
  },
  (m) =>
    dialog(
      { w: 730, h: 1120, frame: m.comWindow, behind: m.bgMask },
      row({ gap: 14, h: 330, justify: 'center' }, m.heroChooseCell_0, m.heroChooseCell_1),
      m.desStr({ style: 'small', at: 'center' }),
      listPanel(m.lstHero, { empty: '@21214' }),
      actions(m.btnOK),
    ),
);
