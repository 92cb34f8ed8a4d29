// Looks for enemies, fields and other places of the world map.
import { ButtonSmall, CommonWindow, GroupSlider, TabButton } from '../CommonRes';
import { component, dialog, group, list, mask, pages, stack, tabs, text } from '../form';
import { chooseLevel, WorldSearchInfoCell } from './shared';

/**
 * Offers a row of tabs, the things to look for, a level slider and the search button. SearchPage
 * has three pages for the three tab buttons, and the two counts must stay equal. Over the slider
 * stand txtLevelTitle, seen on 'levels' only, and txtValue, which carries no condition. txtMaxTip
 * and txtExInfo lie on the same spot below it, so texts in both at once would cover each other.
 */
export const WorldSearchPanel = component(
  'ml5x93',
  {
    SearchPage: pages(3),
    hideSearch: pages('levels', 'names'),
    bgMask: mask,
    comPanel: CommonWindow,
    btnSearch: ButtonSmall,
    btnPage1: TabButton,
    btnPage2: TabButton,
    btnPage3: TabButton,
    groupTab: group,
    lstItems: list(WorldSearchInfoCell),
    sliderCount: GroupSlider,
    txtLevelTitle: text,
    txtMaxTip: text,
    txtValue: text,
    hideSearchGroup: group,
    txtExInfo: text,
  },
  (m) =>
    dialog(
      { frame: m.comPanel, behind: m.bgMask, gap: 14 },
      m.groupTab(tabs(m.SearchPage, m.btnPage1, m.btnPage2, m.btnPage3)),
      m.lstItems({ h: 192, layout: 'flow', gap: 16, rowsAt: 'center', selection: 'none' }),
      chooseLevel(
        m.sliderCount,
        stack(
          { h: 30 },
          m.txtMaxTip({ style: 'small', at: 'center', w: 500 }),
          m.txtExInfo({ style: 'small', at: 'center', w: 500 }),
        ),
        m.hideSearchGroup(m.txtLevelTitle({ at: 'right', w: 120, h: 40, show: m.hideSearch('levels') })),
        m.txtValue({ style: 'heading', w: 180, h: 40 }),
      ),
      m.btnSearch({ align: 'center', w: 240, h: 76, purpose: 'main' }),
    ),
);
