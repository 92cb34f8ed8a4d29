// CreateBuildOneKeyPanel.
import { ButtonBig, ComCostIcon, CommonWindow, GroupSlider } from '../CommonRes';
import { component, loader, mask, pages, text } from '../form';

export const CreateBuildOneKeyPanel = component('p35c1g2', {
  ResCount: pages(9),
  bgMask: mask,
  comPanel: CommonWindow,
  numBar: GroupSlider,
  btnBuild: ButtonBig,
  resIcon1: ComCostIcon,
  resIcon2: ComCostIcon,
  resIcon3: ComCostIcon,
  resIcon4: ComCostIcon,
  imgLoader: loader,
  txtName: text,
  txtDesc: text,
  desStr: text,
});
