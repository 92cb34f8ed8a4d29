// WorldSearchPanel.
import { ButtonSmall, CommonWindow, GroupSlider, TabButton } from '../CommonRes';
import { component, group, list, mask, pages, text } from '../form';
import { WorldSearchInfoCell } from './shared';

export const WorldSearchPanel = component('ml5x93', {
  SearchPage: pages(2),
  hideSearch: pages(2),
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
});
