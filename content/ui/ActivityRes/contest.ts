// Pages of contests: a poster, tabs, the goals with the player's score above them, and the ranking with his own row below it.
import {
  type Box,
  type ComponentPiece,
  column,
  FILL,
  GAP,
  type GroupPiece,
  type ListOptions,
  listPanel,
  type loader,
  type PageSet,
  type PagesPiece,
  type Part,
  type Piece,
  row,
  sheetPage,
  stack,
  type TextOptions,
  tabs as tabRow,
} from '../form';
import { poster } from './poster';

/**
 * Puts together the page of a contest from the members that a caller hands over, so that contests
 * share one layout. The poster comes first, then the tabs, then a stack of layers. The goals are
 * always among them; a ranking joins them when `ranks` is given, and then the tab decides which
 * one shows. Optional members that are left out take no room.
 */
interface Contest {
  picture: typeof loader;
  sign?: typeof loader;
  rules: () => Box;
  /** What brings points. */
  about?: Piece<TextOptions>;
  /**
   * Goes last into the poster's texts, so it stands below `about`.
   */
  left: Piece<TextOptions>;
  page: PagesPiece;
  /**
   * In the order of the pages: the first belongs to the goals.
   */
  tabs: ComponentPiece[];
  /**
   * Fills the strip behind the buttons and so has to come before them.
   */
  tabGround?: typeof loader;
  tabGroup?: GroupPiece;
  score?: Piece<TextOptions>;
  goals: Piece<ListOptions>;
  /** On all pages but the first. */
  ranks?: { list: Piece<ListOptions>; own: () => Box; prizes: ComponentPiece };
}

export function contest(layout: Contest): Box {
  // What isn't named here stays in `top` and goes on to the poster: picture, sign, rules and left.
  // A new field of Contest has to be named here unless the poster is to receive it.
  const { page, tabs, tabGround, tabGroup, score, goals, ranks, about, ...top } = layout;
  const buttons = tabRow(page, ...tabs);
  const pages: Part[] = [
    column(
      { ...FILL, gap: GAP.near, ...(ranks && { show: page(0) }) },
      ...(score ? [row({ h: 44 }, score({ style: 'heading', size: 26, at: 'center', grow: true }))] : []),
      listPanel(goals, { selection: 'none' }),
    ),
  ];
  // All tabs after the first lead to the ranking: four tabs give page(1, 2, 3). A single tab would
  // give no page at all, so `ranks` needs at least two. Without `ranks` the goals get no condition
  // and stay visible on each tab.
  if (ranks) pages.push(rankPage(ranks, page(...tabs.slice(1).map((_, i) => i + 1))));
  return sheetPage(
    poster(
      { h: 250, ...top },
      ...(about ? [about({ style: 'light', lines: 2, middle: true })] : []),
      top.left({ style: 'number' }),
    ),
    stack(
      { h: 66 },
      ...(tabGround ? [tabGround(FILL)] : []),
      column(FILL, tabGroup ? tabGroup(buttons) : buttons),
    ),
    stack({ grow: true }, ...pages),
  );
}

/**
 * As a constant it exists only once this line has run, so contest can't be called with `ranks`
 * while the module is still loading.
 */
const rankPage = ({ list, own, prizes }: NonNullable<Contest['ranks']>, show: PageSet): Box =>
  column(
    { ...FILL, gap: GAP.near, show },
    listPanel(list, { empty: '@21757', selection: 'none' }),
    stack({ h: 118 }, own()),
    stack({ h: 68 }, prizes({ w: 240 })),
  );
