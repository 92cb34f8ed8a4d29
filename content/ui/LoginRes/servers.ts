// How servers are offered, on the login screen and in the game.
import {
  type Box,
  COLOR,
  type ComponentPiece,
  column,
  FILL,
  type ListOptions,
  type PagesPiece,
  type Part,
  type Piece,
  picture,
  row,
  SCREEN,
  selected,
  stack,
  type TextOptions,
  title,
} from '../form';

type Text = Piece<TextOptions>;

/**
 * Takes the page pieces without their names, so pages are addressed by number here: isSelected
 * must have 'yes' as page 1, and page 0 turns the white name brown. The status changes colour on
 * pages 1 and 2 of state and keeps that of its style on others, which for the login screen means
 * 'none' and 'repair'.
 */
export const serverRow = (state: PagesPiece, isSelected: PagesPiece, name: Text, status: Text): Box =>
  stack(
    { w: 420, h: 72 },
    picture('CommonRes/row')(FILL),
    picture('CommonRes/tabOn')({ ...FILL, show: isSelected(1) }),
    row(
      { ...FILL, left: 22, right: 22, gap: 10 },
      name({
        style: 'heading',
        size: 26,
        grow: true,
        color: COLOR.white,
        by: isSelected.changes({ color: { 0: COLOR.brown } }),
      }),
      status({
        style: 'light',
        w: 90,
        at: 'right',
        by: state.changes({ color: { 1: 0xffc14d, 2: 0xa8ecc0 } }),
      }),
    ),
  );

/**
 * The two pictures fill the same area and take turns by the button's selected state.
 */
export const groupTab = (): Box =>
  stack(
    { w: 150, h: 66 },
    picture('CommonRes/tabOff')({ ...FILL, show: selected('no') }),
    picture('CommonRes/tabOn')({ ...FILL, show: selected('yes') }),
    title({ style: 'light', size: 22, at: 'center', ...FILL, left: 10, right: 10 }),
  );

/**
 * Lists just what serverPicker uses. A caller may pass an object with more members, as ServerList
 * does, but these names have to match.
 */
interface Picker {
  bgMask: Part;
  btnClose: ComponentPiece;
  chooseNameStr: Text;
  lstGroup: Piece<ListOptions>;
  lstServer: Piece<ListOptions>;
}

/** Groups on the left, their servers beside them, and below what the pictures mean. */
export function serverPicker(m: Picker, isNew: Text, isOpen: Text, isClosed: Text): Box {
  // Returns a picture and its caption as two loose parts. They are spread into the row, so the
  // row's gap of 10 also separates a picture from its own text.
  const meaning = (name: string, text: Text): Part[] => [
    picture(`CommonRes/${name}`)({ w: 24, h: 24 }),
    text({ style: 'small', size: 22, w: 110 }),
  ];
  // The panel starts 24 below the top while the title picture starts at 0 with a height of 72, so
  // the title stands out by 24 and overlaps the panel by 48. The close button reaches 6 beyond the
  // right edge.
  return stack(
    SCREEN,
    m.bgMask,
    stack(
      { w: 690, h: 940 },
      picture('CommonRes/panel')({ ...FILL, top: 24 }),
      picture('CommonRes/title')({ w: 440, top: 0, h: 72 }),
      m.chooseNameStr({ style: 'title', at: 'center', w: 300, top: 14 }),
      m.btnClose({ right: -6, top: 6 }),
      column(
        { left: 40, right: 40, top: 96, bottom: 50, gap: 14 },
        row(
          { gap: 14, grow: true },
          m.lstGroup({ w: 154, gap: 8 }),
          stack(
            { grow: true },
            picture('CommonRes/well')(FILL),
            m.lstServer({ ...FILL, left: 10, right: 10, top: 10, bottom: 10, gap: 8 }),
          ),
        ),
        row(
          { gap: 10, justify: 'center' },
          ...meaning('redDot', isNew),
          ...meaning('star', isOpen),
          ...meaning('starOff', isClosed),
        ),
      ),
    ),
  );
}
