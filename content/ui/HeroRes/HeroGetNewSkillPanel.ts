// Books that were drawn, or bound of their pages.
import { ButtonBig, CMTitleLabel } from '../CommonRes';
import { column, component, FILL, list, mask, picture, richText, SCREEN, stack, strip } from '../form';
import { HeroSkillListCell } from './shared';

/**
 * The icon goes to the strip as its `picture`, and the words are the strip's content. At 600 wide
 * the cell fits the 660 − 40 = 620 that the list below has.
 */
export const HeroGetNewSkillCell = component(
  'k561i3',
  { skillIcon: HeroSkillListCell, txtDesc: richText },
  (m) =>
    strip(
      { w: 600, h: 190, picture: m.skillIcon({ align: 'center' }) },
      m.txtDesc({ lines: 2, middle: true }),
    ),
);

/**
 * The mask and the title are placed directly rather than declared as members, so the title's words
 * are fixed here. The middle part grows: it takes what the title and the button leave of the 800,
 * and `rowsAt` keeps a single book in the middle of it.
 */
export const HeroGetNewSkillPanel = component(
  's20ycw',
  { lstSkills: list(HeroGetNewSkillCell), btnOK: ButtonBig },
  (m) =>
    stack(
      SCREEN,
      mask(),
      column(
        { w: 660, h: 800, gap: 16 },
        CMTitleLabel({ title: '@54730', align: 'center', start: { bgType: 1 } }),
        stack(
          { grow: true },
          picture('CommonRes/nightPanel')(FILL),
          m.lstSkills({ left: 20, right: 20, top: 20, bottom: 20, rowsAt: 'center', selection: 'none' }),
        ),
        m.btnOK({ align: 'center' }),
      ),
    ),
);
