// Parts that several windows of UnionRes use.
import { BtnNext_2, ComAwardIcon, ComPlayerHeadIcon } from '../CommonRes';
import {
  button,
  column,
  component,
  FILL,
  GAP,
  type ListOptions,
  list,
  loader,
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

/** A post's badge alone. */
export const JobNameIconUnionCell = component('v7ubfv', { Type: pages(POSTS), imgTitle: loader }, (m) =>
  stack(
    { w: 52, h: 52 },
    picture('UnionRes/post0')({ ...FILL, by: m.Type.pictures('UnionRes/post') }),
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

/** What a member has in the alliance's buildings. It unfolds. */
export const memberGoods = (id: string, goods: ListOptions) =>
  component(
    id,
    {
      shouSuoState: pages('open', 'folded').from(1),
      headIcon: ComPlayerHeadIcon,
      nextBtn: BtnNext_2,
      list: list(ComAwardIcon),
      playerName: text,
      curNum: text,
    },
    (m) =>
      stack(
        { w: 576, h: 270 },
        picture('CommonRes/row')(FILL),
        row(
          { left: 18, right: 18, top: 8, h: 104, gap: GAP.near },
          m.headIcon({ w: 88, h: 88 }),
          column(
            { grow: true, justify: 'center' },
            m.playerName({ style: 'heading' }),
            m.curNum({ style: 'small' }),
          ),
          m.nextBtn,
        ),
        m.list({
          ...{ left: 20, right: 20, top: 120, h: 140, gap: 16, selection: 'none', ...goods },
          show: m.shouSuoState('open'),
        }),
      ),
  );
