// Parts that several windows of AppointRes use.
import { CloseButton, ComHeroIconSmall } from '../CommonRes';
import { button, FILL, pages, picture, stack, text } from '../form';

/** A place at a post. */
export const AppointHeroIcon = button(
  'hbdzc',
  {
    testType: pages(2),
    addIcon: picture('CommonRes/add'),
    noClickIcon: picture('CommonRes/lock'),
    iconType: pages('closed', 'free', 'taken'),
    hasCanCelBtn: pages('no', 'yes'),
    heroIcon: ComHeroIconSmall,
    cancelBtn: CloseButton,
    txtInfo: text,
  },
  (m) =>
    stack(
      { w: 130, h: 168 },
      stack(
        { w: 104, h: 104, top: 6, show: m.iconType('closed', 'free') },
        picture('CommonRes/dark')(FILL),
        m.noClickIcon({ show: m.iconType('closed') }),
        m.addIcon({ w: 56, h: 56, show: m.iconType('free') }),
      ),
      m.heroIcon({ top: 6, show: m.iconType('taken') }),
      m.txtInfo({ style: 'small', at: 'center', lines: 2, left: 0, right: 0, bottom: 0, h: 54 }),
      m.cancelBtn({ right: -6, top: -8, w: 50, h: 50, show: m.hasCanCelBtn('yes') }),
    ),
);
