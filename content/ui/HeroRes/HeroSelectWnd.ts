// Chooses the hero for whom a pub should look.
import { ButtonBig, CommonFullScreenWnd, TabButton } from '../CommonRes';
import { actions, component, fullScreen, list, listPanel, pages, tabs } from '../form';
import { SubHeroLine } from './shared';

/**
 * The four pages of PageIndex and the four tab buttons correspond by order. The list has its
 * selection off, as in HeroMainListWnd, although this window ends in an OK button.
 */
export const HeroSelectWnd = component(
  'rxztn5',
  {
    PageIndex: pages(4),
    comPanel: CommonFullScreenWnd,
    lstHero: list(SubHeroLine),
    btnPage1: TabButton,
    btnPage2: TabButton,
    btnPage3: TabButton,
    btnPage4: TabButton,
    btnOK: ButtonBig,
  },
  (m) =>
    fullScreen(
      m.comPanel,
      tabs(m.PageIndex, m.btnPage1, m.btnPage2, m.btnPage3, m.btnPage4),
      listPanel(m.lstHero, { gap: 12, selection: 'none' }),
      actions(m.btnOK),
    ),
);
