// Parts that several windows of RoleInfoRes use.
import { strokes } from '../CommonRes';
import {
  type Box,
  button,
  component,
  FILL,
  loader,
  type PagesPiece,
  type Part,
  type Piece,
  pages,
  picture,
  row,
  stack,
  type TextOptions,
  text,
} from '../form';

/**
 * Builds a talent icon, the cell that holds it, and small rows and stacks that other windows fill
 * with their own pieces. The icon's Model pages decide its look: a glow when open, a lock and a
 * faded picture when closed. The cell sets that icon over the strokes chosen by LineModel and can
 * leave it out, keeping its own size either way. In plans the index of an icon is also its page,
 * so the order of the array must match the order of the pages.
 */
export const TALENT_CELL = { w: 208, h: 190 } as const;

/** A talent: closed, open to learn, or learned. */
export const PlayerCollegeIcon = button(
  'rv9u2a',
  {
    Model: pages('closed', 'open', 'learned'),
    bgLoader: loader,
    iconLoader: loader,
    txtName: text,
    txtLevel: text,
  },
  (m) =>
    stack(
      { w: 190, h: 170 },
      picture('CommonRes/glow')({ w: 180, h: 180, top: -36, untouchable: true, show: m.Model('open') }),
      m.bgLoader({ w: 108, h: 108, top: 0 }),
      m.iconLoader({ w: 80, h: 80, top: 14, by: m.Model.changes({ alpha: { 0: 0.45 } }) }),
      picture('CommonRes/lock')({ w: 40, h: 40, top: 30, show: m.Model('closed') }),
      picture('CommonRes/footing')({ w: 84, h: 30, top: 76 }),
      m.txtLevel({ style: 'number', size: 22, at: 'center', w: 84, top: 76, h: 30 }),
      picture('CommonRes/dark')({ left: 0, right: 0, top: 110, h: 58 }),
      m.txtName({
        style: 'light',
        size: 22,
        lines: 2,
        lineSpacing: 1,
        at: 'center',
        middle: true,
        left: 8,
        right: 8,
        top: 111,
        h: 56,
      }),
    ),
);

/**
 * The strokes come before the icon, so the icon lies over them. With ShowSkill at 'no' only the
 * strokes remain, which lets lines run through an empty cell. The icon is 170 high and starts at
 * 12, so it ends at 182 of 190.
 */
export const PlayerCollegeCell = component(
  'rv9u2b',
  { ShowSkill: pages('no', 'yes'), LineModel: pages(16), collegeIcon: PlayerCollegeIcon },
  (m) =>
    stack(
      TALENT_CELL,
      ...strokes(m.LineModel, TALENT_CELL.w),
      m.collegeIcon({ top: 12, show: m.ShowSkill('yes') }),
    ),
);

/** Something about the player: what it is, and how it stands with him. */
export const fact = (label: Piece<TextOptions>, ...values: Part[]): Box =>
  row({ grow: true, w: 280, h: 52, gap: 8 }, label({ style: 'small', w: 104 }), ...values);
/**
 * Options for the values that stand beside the label of a fact. In a row of 280, the label's 104
 * and two gaps of 8 leave 160, so two values of basic width 60 fit and can still grow.
 */
export const value: TextOptions = { size: 22, grow: true, w: 60 };

/** The plans of talents, of which one is shown. */
export const plans = (page: PagesPiece, icons: Piece<object>[], scale = 1): Part[] =>
  icons.map((icon, i) =>
    stack(
      { w: 96 * scale, h: 104 * scale },
      picture('CommonRes/selected')({ ...FILL, show: page(i) }),
      (icon as (options: object) => Box)({ scale: 0.74 * scale, tab: page(i) }),
    ),
  );
