// EmperorResDistributionWnd and the parts that only it uses.
import { ButtonBig, ComCostIcon, CommonFullScreenWnd, GroupSlider } from '../CommonRes';
import { component, list, text } from '../form';
import { EmperorResCell_2 } from './shared';

export const EmperorResDistributionCell = component('vq97p9', {
  costCell: ComCostIcon,
  nameStr: text,
  sliderCell: GroupSlider,
});

export const EmperorResDistributionWnd = component('bzpgeh', {
  comPanel: CommonFullScreenWnd,
  titleStr: text,
  desStr: text,
  costCell_0: EmperorResCell_2,
  costCell_1: EmperorResCell_2,
  costCell_2: EmperorResCell_2,
  costCell_3: EmperorResCell_2,
  list: list(EmperorResDistributionCell),
  getPlayerStr: text,
  btn: ButtonBig,
});
