// TeamTreasureExploreWnd and the parts that only it uses.
import { ButtonSmall, CommonWindow } from '../CommonRes';
import { button, component, loader, mask, pages, text } from '../form';

export const TeamTreasureMinBtn = button('hvlqo', { boxType: pages(2) });

export const TeamTreasureExploreWnd = component('hvlqh', {
  bgMask: mask,
  comWindow: CommonWindow,
  loadBg: loader,
  box_0: TeamTreasureMinBtn,
  box_1: TeamTreasureMinBtn,
  box_2: TeamTreasureMinBtn,
  useBtn_0: ButtonSmall,
  useBtn_1: ButtonSmall,
  posStr: text,
  desStr: text,
  typeStr: text,
  savaValue: text,
  hasNumDesStr: text,
  hasNum_0: text,
  hasNum_1: text,
  useDesStr_0: text,
  useDesStr_1: text,
});
