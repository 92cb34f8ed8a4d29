// All that a hero adds, and where it comes from.
import { ButtonBig, ComAttrCell_2, CommonWindow } from '../CommonRes';
import { component, dialog, list, row, text } from '../form';
import { HeroStarCom } from './shared';

/**
 * Only the name grows in the top row: the level has a fixed 130 and the stars keep their own
 * width, so a longer name can't move them. The list takes the height that the row and the button
 * leave, and a long list scrolls inside it instead of stretching the window.
 */
export const ComCheckHeroAttribInfoPanel = component(
  'shlv72',
  {
    comPanel: CommonWindow,
    list: list(ComAttrCell_2),
    closeBtn: ButtonBig,
    txtHeroName: text,
    txtHeroLevel: text,
    comHeroStar: HeroStarCom,
  },
  (m) =>
    dialog(
      { h: 1000, frame: m.comPanel },
      row(
        { h: 44, gap: 14 },
        m.txtHeroName({ style: 'heading', grow: true, align: 'center' }),
        m.txtHeroLevel({ w: 130, align: 'center' }),
        m.comHeroStar({ align: 'center' }),
      ),
      m.list({ grow: true, gap: 18, selection: 'none' }),
      m.closeBtn({ align: 'center' }),
    ),
);
