// TeamTreasureBoxInfoWnd.
import { ComItemIcon, CommonWindow, TabButton } from '../CommonRes';
import { component, list, pages, text } from '../form';
import { TeamTreasureMaxBtn } from './shared';

export const TeamTreasureBoxInfoWnd = component('osodnj', {
  tabType: pages(3),
  comWindow: CommonWindow,
  boxBtn: TeamTreasureMaxBtn,
  desStr: text,
  desStr_2: text,
  tabList: list(TabButton),
  list: list(ComItemIcon),
});
