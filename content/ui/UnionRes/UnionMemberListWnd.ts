// The members of an alliance by their posts.
import { BtnNext_2, ButtonSmall, CommonFullScreenWnd, ComPlayerHeadIcon } from '../CommonRes';
import {
  column,
  component,
  drawing,
  FILL,
  fullScreen,
  GAP,
  group,
  list,
  listPanel,
  loader,
  onSilk,
  pages,
  picture,
  row,
  stack,
  text,
} from '../form';
import { JobNameIconUnionCell } from './shared';

/**
 * Lists posts and the members who hold them in one list with a single type of cell. That cell
 * carries both a heading and a member's row, and hideCell shows one of the two, so the order of
 * the entries is what puts members under their post. The width here is shared by the cell and the
 * row nested in it, which keeps their edges together.
 */
const W = 650;

/**
 * The tint that marks the player's own row is drawn after the background and before the contents,
 * so it colours the row without covering name or picture. It is a quarter opaque and stays 8 to 10
 * inside the edges. Picture and button have fixed widths, and the column with the name takes the
 * rest.
 */
export const MemberUnionBaseCell = component(
  'fl85p',
  {
    isMyState: pages('other', 'me'),
    iconIR: ComPlayerHeadIcon,
    sortBtn: ButtonSmall,
    sextIconIR: loader,
    playerNameStr: text,
    powerStr: text,
    offtimeStr: text,
  },
  (m) =>
    stack(
      { w: W, h: 124 },
      picture('CommonRes/row')(FILL),
      drawing({
        ...FILL,
        left: 8,
        right: 8,
        top: 8,
        bottom: 10,
        fill: 0xe2ad55,
        fillAlpha: 0.25,
        show: m.isMyState('me'),
      }),
      row(
        { ...FILL, left: 18, right: 18, bottom: 8, gap: GAP.near, closes: true },
        m.iconIR({ w: 92, h: 92 }),
        column(
          { grow: true, gap: 2, justify: 'center' },
          row(
            { gap: GAP.tight, h: 34 },
            m.sextIconIR({ w: 28, h: 28 }),
            m.playerNameStr({ style: 'heading', size: 26, grow: true }),
          ),
          m.powerStr({ style: 'small' }),
          m.offtimeStr({ style: 'small' }),
        ),
        m.sortBtn({ w: 150 }),
      ),
    ),
);

/** The heading of a post, or one of its members. */
export const ShrinkMemberUnionCell = component(
  'fl85n',
  {
    shrinkType: pages(2),
    hideCell: pages('post', 'member'),
    jobNameIR: JobNameIconUnionCell,
    jobNameStr: text,
    nextBtn: BtnNext_2,
    numStr: text,
    titleGroup: group,
    memberBaseCell: MemberUnionBaseCell,
  },
  (m) =>
    stack(
      { w: W, h: 124 },
      m.titleGroup(
        stack(
          { left: 0, right: 0, top: 0, h: 64, show: m.hideCell('post') },
          picture('CommonRes/ribbonBlue')(FILL),
          row(
            { ...FILL, left: 40, right: 24, gap: GAP.near },
            m.jobNameIR({ w: 44, h: 44 }),
            m.jobNameStr({ style: 'number', w: 220 }),
            m.numStr({ style: 'number', grow: true }),
            m.nextBtn({ w: 48, h: 48 }),
          ),
        ),
      ),
      m.memberBaseCell({ top: 0, left: 0, show: m.hideCell('member') }),
    ),
);

/**
 * The window has no pages of its own; what an entry looks like is decided in its cell.
 */
export const UnionMemberListWnd = component(
  'teggl',
  { comWindow: CommonFullScreenWnd, list: list(ShrinkMemberUnionCell) },
  (m) => fullScreen(onSilk(m.comWindow), listPanel(m.list)),
);
