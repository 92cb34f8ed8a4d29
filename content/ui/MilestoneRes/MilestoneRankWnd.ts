// Who is ahead in a goal that ranks decide.
import { CommonWindow, ComPlayerHeadIcon, ComUnionIcon } from '../CommonRes';
import { laurel } from '../CommonRes/labels';
import {
  component,
  dialog,
  emptyText,
  FILL,
  GAP,
  list,
  listPanel,
  mask,
  pages,
  picture,
  row,
  stack,
  text,
} from '../form';

/**
 * Also used by MilestoneAwardRankWnd, which keeps the width and sets a height of its own; a new
 * width here changes both windows.
 */
export const RANK_ROW = { w: 570, h: 112 } as const;
/**
 * How the number of a place looks on its laurel, shared with the award rows so that a place looks
 * the same in both windows.
 */
export const RANK_PLACE = { style: 'number', size: 26, at: 'center' } as const;

/**
 * The number of the place lies over the laurel in one box, so it must come second. RankType
 * chooses between head and emblem, which share a square of 88, and a name thus starts at the same
 * spot for players and alliances. Of the 570 units, 228 less the gaps remain for the name, hence
 * its three lines.
 */
export const MilestoneRankCell = component(
  'gmp2f',
  {
    RankIndex: pages(5),
    RankType: pages('player', 'alliance'),
    gangImgLoader: ComUnionIcon,
    userIcon: ComPlayerHeadIcon,
    txtRank: text,
    txtName: text,
    txtScore: text,
  },
  (m) =>
    stack(
      RANK_ROW,
      picture('CommonRes/row')(FILL),
      row(
        { ...FILL, left: 14, right: 18, bottom: 4, gap: GAP.near },
        stack({ w: 72, h: 72 }, laurel(m.RankIndex), m.txtRank({ ...RANK_PLACE, ...FILL })),
        stack(
          { w: 88, h: 88 },
          m.userIcon({ ...FILL, show: m.RankType('player') }),
          m.gangImgLoader({ ...FILL, show: m.RankType('alliance') }),
        ),
        m.txtName({ style: 'heading', size: 22, grow: true, lines: 3, middle: true }),
        m.txtScore({ style: 'heading', size: 24, at: 'right', w: 150 }),
      ),
    ),
);

/**
 * Shows desStr_0 in place of the rows when the list is empty. Rows can't be selected.
 */
export const MilestoneRankWnd = component(
  'gmp2n',
  { bgMask: mask, comWindow: CommonWindow, list: list(MilestoneRankCell), desStr_0: text },
  (m) =>
    dialog(
      { h: 1000, frame: m.comWindow, behind: m.bgMask() },
      listPanel(m.list, { selection: 'none' }, emptyText(m.desStr_0)),
    ),
);
