// Who digs in the alliance's mine, and what the player has gathered there.
import { ButtonSmall, CMTitleLabel, ComHeroIcon, CommonWindow, RuleButton } from '../CommonRes';
import {
  actions,
  column,
  component,
  dialog,
  emptyText,
  GAP,
  list,
  listPanel,
  loader,
  mask,
  pages,
  row,
  text,
} from '../form';
import { BELOW_TITLE, MEMBER, memberRow } from './shared';

/**
 * Shows the player's own digging at the top, the members at the mine in a list below, and two
 * buttons at the foot. A member's cell takes the fields and frame common to such rows from MEMBER
 * and memberRow and adds two heroes and a grid.
 */
const HERO = { w: 116, h: 157, top: BELOW_TITLE } as const;

/**
 * The heroes cover 0 to 116 and 124 to 240, and the grid starts at 266, so a wider hero needs all
 * three places moved. The grid's field, list, comes from MEMBER.
 */
export const UnionMineHeroCell = component(
  'k1ipfj',
  { ...MEMBER, heroIconCell_0: ComHeroIcon, heroIconCell_1: ComHeroIcon },
  (m) =>
    memberRow(
      m,
      m.heroIconCell_0({ ...HERO, left: 0 }),
      m.heroIconCell_1({ ...HERO, left: 124 }),
      m.list({
        layout: 'grid',
        columns: 2,
        left: 266,
        right: 0,
        top: BELOW_TITLE,
        h: 150,
        gap: 30,
        rowGap: 8,
        selection: 'none',
      } as const),
    ),
);

/**
 * While the player rests, speed and gathered amount are hidden, but the line for the time stays.
 * The text for an empty list depends on hasAny, which has to be set along with the list.
 */
export const UnionMineInfoWnd = component(
  'av3qfg',
  {
    collectState: pages('digs', 'rests'),
    hasAny: pages('no', 'yes'),
    bgMask: mask,
    comWindow: CommonWindow,
    titleCell: CMTitleLabel,
    collectBtn: ButtonSmall,
    btnRule: RuleButton,
    delBtn: ButtonSmall,
    loadIcon: loader,
    list: list(UnionMineHeroCell),
    playerName: text,
    overTimeDest: text,
    collectSpeed: text,
    hasCollectValue: text,
    txtNone: text,
  },
  (m) =>
    dialog(
      { h: 1080, frame: m.comWindow, behind: m.bgMask },
      row(
        { h: 190, gap: GAP.near },
        m.loadIcon({ w: 180, h: 140 }),
        column(
          { grow: true, gap: GAP.tight, justify: 'center' },
          m.playerName({ style: 'heading' }),
          m.overTimeDest,
          m.collectSpeed({ show: m.collectState('digs') }),
          m.hasCollectValue({ show: m.collectState('digs') }),
        ),
        m.btnRule,
      ),
      m.titleCell({ align: 'center' }),
      listPanel(m.list, {}, emptyText(m.txtNone, m.hasAny('no'))),
      actions(m.delBtn({ purpose: 'danger' }), m.collectBtn({ purpose: 'main' })),
    ),
);
