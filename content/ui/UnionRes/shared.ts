// Parts that several windows of UnionRes use.
import { BtnNext_2, CMTitleLabel, ComAwardIcon, ComPlayerHeadIcon } from '../CommonRes';
import {
  type Box,
  button,
  column,
  component,
  FILL,
  GAP,
  list,
  loader,
  type Part,
  pages,
  picture,
  row,
  stack,
  text,
} from '../form';

const POSTS = 5;

/** A post's badge and name. */
export const JobNameUnionCell = component('9qe115', { Type: pages(POSTS), typeNameStr: text }, (m) =>
  row(
    { w: 200, h: 52, gap: 8 },
    picture('UnionRes/post0')({ w: 44, h: 44, by: m.Type.pictures('UnionRes/post') }),
    m.typeNameStr({ style: 'heading', size: 24, grow: true }),
  ),
);

/** By page: those of the posts, and of the kinds of buildings. */
const BADGES = Object.fromEntries([
  ...[0, 1, 2, 3, 4].map((post) => [post, `UnionRes/post${post}`]),
  ...[1, 2, 3, 4].map((kind) => [7 + kind, `UnionRes/kind${kind}`]),
]);

/** The badge of a post or a kind of building alone. */
export const JobNameIconUnionCell = component('v7ubfv', { Type: pages(12), imgTitle: loader }, (m) =>
  stack(
    { w: 52, h: 52 },
    picture('UnionRes/post0')({ ...FILL, by: m.Type.changes({ icon: BADGES }) }),
    m.imgTitle(FILL),
  ),
);

/** A place in a fight: somebody's, free, closed, or one to call for help from. */
export const FightListPlayerIcon = button(
  'ebmtn0',
  { ActModel: pages('taken', 'free', 'closed', 'call'), imgLoader: loader },
  (m) =>
    stack(
      { w: 70, h: 70 },
      picture('CommonRes/dark')(FILL),
      m.imgLoader({ ...FILL, left: 5, right: 5, top: 5, bottom: 5, show: m.ActModel('taken') }),
      picture('CommonRes/add')({ w: 44, h: 44, show: m.ActModel('free') }),
      // Nobody can join any more: the way to the armies.
      picture('CommonRes/arrow')({ w: 44, h: 44, show: m.ActModel('closed') }),
      picture('UnionRes/bottom0')({ w: 44, h: 44, show: m.ActModel('call') }),
    ),
);

/** A member at a building of the alliance. He unfolds. */
export const MEMBER = {
  shouSuoState: pages('open', 'folded').from(1),
  headIcon: ComPlayerHeadIcon,
  nextBtn: BtnNext_2,
  titleCell: CMTitleLabel,
  list: list(ComAwardIcon),
  playerName: text,
  curNum: text,
  desStr: text,
} as const;

export const memberRow = (m: typeof MEMBER, ...inside: Part[]): Box =>
  stack(
    { w: 576, h: 120 },
    picture('CommonRes/row')(FILL),
    row(
      { left: 18, right: 18, top: 8, h: 104, gap: GAP.near },
      m.headIcon({ w: 88, h: 88 }),
      column(
        { grow: true, justify: 'center' },
        m.playerName({ style: 'heading' }),
        row({}, m.curNum({ style: 'small', grow: true }), m.desStr({ style: 'small', at: 'right', w: 130 })),
      ),
      m.nextBtn,
    ),
    stack(
      { left: 20, right: 20, top: 118, h: 210, show: m.shouSuoState('open') },
      m.titleCell({ top: 0 }),
      ...inside,
    ),
  );

/** Below the name of an unfolded member. */
export const BELOW_TITLE = 58;
