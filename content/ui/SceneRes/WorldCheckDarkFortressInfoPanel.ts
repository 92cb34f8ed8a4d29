// Who defends a dark fortress that nobody has taken yet.
import { CMTitleLabel, ComAwardIcon, ComHeroIcon, CommonWindow } from '../CommonRes';
import { component, dialog, list, mask, row } from '../form';

/**
 * The first title stands over the two heroes, the second over the awards. The award grid is the
 * one part that grows, so it takes what the titles and heroes leave of the 780 units, in four
 * columns, and its items can't be selected.
 */
export const WorldCheckDarkFortressInfoPanel = component(
  'c9r5pf',
  {
    comPanel: CommonWindow,
    titleCell_1: CMTitleLabel,
    titleCell_2: CMTitleLabel,
    list: list(ComAwardIcon),
    heroIconCell_0: ComHeroIcon,
    heroIconCell_1: ComHeroIcon,
  },
  (m) =>
    dialog(
      { h: 780, frame: m.comPanel, behind: mask(), gap: 14 },
      m.titleCell_1({ align: 'center' }),
      row({ gap: 40, justify: 'center' }, m.heroIconCell_0, m.heroIconCell_1),
      m.titleCell_2({ align: 'center' }),
      m.list({
        layout: 'grid',
        columns: 4,
        gap: 10,
        rowGap: 10,
        grow: true,
        selection: 'none',
        rowsAt: 'center',
      }),
    ),
);
