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

interface Contest {
  picture: typeof loader;
  sign?: typeof loader;
  rules: () => Box;
  left: Piece<TextOptions>;
  page: PagesPiece;
  tabs: ComponentPiece[];
  tabGround?: typeof loader;
  tabGroup: GroupPiece;
  score: Piece<TextOptions>;
  goals: Piece<ListOptions>;
  /** On the second page. */
  ranks?: { list: Piece<ListOptions>; own: () => Box; prizes: ComponentPiece };
}

export function contest({ page, tabs, tabGround, tabGroup, score, goals, ranks, ...top }: Contest): Box {
  const pages: Part[] = [
    column(
      { ...FILL, gap: GAP.near, ...(ranks && { show: page(0) }) },
      row({ h: 44 }, score({ style: 'heading', size: 26, at: 'center', grow: true })),
      listPanel(goals, { selection: 'none' }),
    ),
  ];
  if (ranks) pages.push(rankPage(ranks, page));
  return sheetPage(
    poster({ h: 250, ...top }, top.left({ style: 'number' })),
    stack({ h: 66 }, ...(tabGround ? [tabGround(FILL)] : []), column(FILL, tabGroup(tabRow(page, ...tabs)))),
    stack({ grow: true }, ...pages),
  );
}

const rankPage = ({ list, own, prizes }: NonNullable<Contest['ranks']>, page: PagesPiece): Box =>
  column(
    { ...FILL, gap: GAP.near, show: page(1) },
    listPanel(list, { selection: 'none' }),
    stack({ h: 118 }, own()),
    stack({ h: 68 }, prizes({ w: 240 })),
  );
