// All heroes: the player's own, and those that he has yet to meet.
import { ButtonSmall, CommonFullScreenWnd, ComRedDot, TabButton } from '../CommonRes';
import {
  actions,
  button,
  component,
  FILL,
  fullScreen,
  list,
  listPanel,
  pages,
  picture,
  stack,
  tabs,
  title,
} from '../form';
import { SubHeroLine } from './shared';

/**
 * The label is inset by 14 on both sides, which leaves it 192 of the 220. The dot shows only on
 * the 'on' page of ShowRedDot, and its negative offsets push it 6 beyond the top right corner.
 */
export const BtnTJUpgrade = button(
  'x2l13e',
  { ShowRedDot: pages('off', 'on'), redDot: ComRedDot },
  ({ ShowRedDot, redDot }) =>
    stack(
      { w: 220, h: 66 },
      picture('CommonRes/button1')(FILL),
      title({ style: 'button', size: 24, at: 'center', ...FILL, left: 14, right: 14 }),
      redDot({ right: -6, top: -6, show: ShowRedDot('on') }),
    ),
);

/**
 * PageIndex has four pages and tabs takes four buttons in the same order, so a new tab needs a
 * page, a member and an argument here.
 */
export const HeroMainListWnd = component(
  'sml4ae',
  {
    PageIndex: pages(4),
    comPanel: CommonFullScreenWnd,
    lstHero: list(SubHeroLine),
    heroTJBtn: BtnTJUpgrade,
    skillKuBtn: ButtonSmall,
    btnPage1: TabButton,
    btnPage2: TabButton,
    btnPage3: TabButton,
    btnPage4: TabButton,
  },
  (m) =>
    fullScreen(
      m.comPanel,
      tabs(m.PageIndex, m.btnPage1, m.btnPage2, m.btnPage3, m.btnPage4),
      listPanel(m.lstHero, { gap: 12, selection: 'none' }),
      actions(m.skillKuBtn({ w: 220 }), m.heroTJBtn),
    ),
);
