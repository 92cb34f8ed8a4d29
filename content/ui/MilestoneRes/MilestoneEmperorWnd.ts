// MilestoneEmperorWnd.
import { CommonWindow, ComPlayerHeadIcon, ComUnionIcon } from '../CommonRes';
import { component, loader, mask, pages, text } from '../form';

export const MilestoneEmperorWnd = component('ikc8nq', {
  State: pages(3),
  bgMask: mask,
  comWindow: CommonWindow,
  loadBg: loader,
  loadEmperorIcon: loader,
  loadBg_2: loader,
  loadName: loader,
  playerCell: ComPlayerHeadIcon,
  gangIcon: ComUnionIcon,
  des: text,
  desStr: text,
});
