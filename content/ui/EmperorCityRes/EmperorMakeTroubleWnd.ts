// EmperorMakeTroubleWnd and the parts that only it uses.
import {
  BtnCostIcon_2,
  ButtonBig,
  CMTitleLabel,
  CommGreenBar,
  CommonWindow,
  EMoneyButton,
} from '../CommonRes';
import { component, list, pages, text } from '../form';
import { EmperorResSmall, EmperorSkillIcon } from './shared';

export const EmperorMakeTroubleCell = component('h04y5b', {
  showProgressBar: pages(2),
  costBtn: BtnCostIcon_2,
  costBtn_2: EMoneyButton,
  desStr: text,
  nameStr: text,
  progressBar: CommGreenBar,
  skillIcon: EmperorSkillIcon,
});

export const EmperorMakeTroubleWnd = component('n12ad5', {
  allMoneyStr: text,
  btnOK: ButtonBig,
  comPanel: CommonWindow,
  costCell_0: EmperorResSmall,
  costCell_1: EmperorResSmall,
  list: list(EmperorMakeTroubleCell),
  makeTroubleCell: EmperorMakeTroubleCell,
  myMoneyStr: text,
  titleCell: CMTitleLabel,
});
