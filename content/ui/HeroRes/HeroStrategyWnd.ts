// Who a hero is, and which skills suit him.
import { CMTitleLabel, ComHeroSkillIcon, CommonWindow } from '../CommonRes';
import { column, component, dialog, list, mask, text } from '../form';

/**
 * The skill list grows into what the two titles and the four lines of text leave of the 600. Four
 * columns with three gaps of 50 leave 440 of the width, or 110 for each icon.
 */
export const HeroStrategyCell = component(
  'j192m7',
  { titleCell_0: CMTitleLabel, titleCell_1: CMTitleLabel, desStr: text, skillList: list(ComHeroSkillIcon) },
  (m) =>
    column(
      { w: 590, h: 600, gap: 14 },
      m.titleCell_0({ align: 'center' }),
      m.desStr({ lines: 4 }),
      m.titleCell_1({ align: 'center' }),
      m.skillList({ layout: 'grid', columns: 4, grow: true, gap: 50, rowGap: 8, selection: 'none' }),
    ),
);

/**
 * The dialog gets no height here, unlike the cell inside it.
 */
export const HeroStrategyWnd = component(
  'y7rrhr',
  { bgMask: mask, comPanel: CommonWindow, heroStrategyCell: HeroStrategyCell },
  (m) => dialog({ frame: m.comPanel, behind: m.bgMask }, m.heroStrategyCell({ align: 'center' })),
);
